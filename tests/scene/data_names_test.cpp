// What the shipped data names, other than the layouts, which layouts_test.cpp checks.

#include "attributes/hero.h"
#include "engine/error_watch.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "engine/world.h"
#include "match/shared_tables.h"
#include "window/figures.h"
#include "window/icons.h"
#include "window/pictures.h"

#include <gtest/gtest.h>

#include <filesystem>

namespace {

using engine::json::Value;

// The data files below assets/, without the ending.
std::vector<std::string> data_files()
{
    std::vector<std::string> files;
    // A file a/b.json below the asset folder becomes "a/b"; callers that read the text put the
    // ending back.
    for (const auto& file : std::filesystem::recursive_directory_iterator(engine::asset_folder()))
        if (file.path().extension() == ".json")
            files.push_back(file.path().lexically_relative(engine::asset_folder()).replace_extension().string());
    return files;
}

// Goes down through lists and objects alike. `where` grows by each field on the way, as in
// "file/field/field", while a list adds nothing, so a message does not tell which element was
// meant.
void expect_known(Value value, const std::string& where)
{
    for (int i = 0; i < value.size(); ++i) {
        if (value.kind() == Value::list) {
            expect_known(value.at(i), where);
            continue;
        }
        const std::string_view field = value.key_at(i);
        // Any other field leaves the name empty and so passes, as does an icon or puppet that is
        // left blank.
        const std::string name(field == "icon" || field == "puppet" ? value.value_at(i).text() : "");
        const bool known = field == "puppet" ? !window::puppet(name).empty() : !window::icon_body(name).empty();
        EXPECT_TRUE(known || name.empty()) << where << " has no " << field << " \"" << name << '"';
        expect_known(value.value_at(i), where + '/' + std::string(field));
    }
}

} // namespace

TEST(ShippedData, NamesIconsAndPuppetsThatThereAre)
{
    // The document is a temporary, which lives until expect_known() has returned.
    for (const std::string& file : data_files())
        expect_known(engine::json::Document(*engine::load_text(file + ".json")).root(), file);
}

TEST(ShippedData, NamesGesturesAndStepsThatThereAre)
{
    engine::World world;
    // Stands before the first load, so that it is already there for whatever loading, playing and
    // posing report; the last line of the test asks for all of it at once.
    const engine::ErrorWatch errors;
    engine::List<const engine::SkeletonData*> figures;
    for (const std::string& file : data_files())
        for (const char* folder : {"动画/", "召唤物/", "宠物/", "裁判/", "道具/"})
            if (file.starts_with(folder))
                figures.add(engine::load<engine::SkeletonData>(file));
    // The heroes' figures are reached through their own records, not by folder.
    for (std::string_view hero : 可选角色)
        figures.add(&读取角色信息(std::string(hero)).角色Spine);

    // One skeleton serves all figures: reset() gives it the next one before its clips are played.
    auto& skeleton = world.create<engine::Skeleton>("figure");
    for (const engine::SkeletonData* figure : figures) {
        skeleton.reset(figure);
        EXPECT_FALSE(window::figure_of(figure->name).empty()) << figure->name;
        for (const engine::Clip& clip : figure->clips) {
            skeleton.play(clip.name, false);
            // Each clip is posed right after play(), while it is still the one being played.
            window::Figures().pose(skeleton, 0);
        }
    }

    const engine::json::Document motions(*engine::load_text("motions.json"));
    auto& motion = skeleton.spawn<engine::Motion>("motion");
    // The steps are only set, for every motion in the file by its key; no frame is run.
    for (int i = 0; i < motions.root().size(); ++i)
        engine::set_steps(motion, std::string(motions.root().key_at(i)));
    EXPECT_EQ(errors.seen(), "");
}
