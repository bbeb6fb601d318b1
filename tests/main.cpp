#include "engine/calendar.h"
#include "engine/log.h"
#include "engine/program.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/save_file.h"
#include "engine/settings.h"
#include "engine/store.h"
#include "match/hub.h"
#include "ui_text/language.h"
#include "window/live_pictures.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <unistd.h>

// The font library keeps its tables until the program ends.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\n"; }

namespace {

// Each test begins like a program that has just been started, on a Monday noon, whatever ran before it.
class FreshStart : public testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override
    {
        engine::clear_log();
        engine::seed_random(1);
        engine::set_today(2026, 3, 2);
        engine::settings() = engine::Settings({});
        engine::program() = {};
        engine::store() = {};
        调用脚本::音效声音大小 = 调用脚本::背景声音大小 = 0.5f;
        engine::set_save_folder(saves_.string());
        if (engine::asset_folder() != ASSET_FOLDER)
            engine::set_asset_folder(ASSET_FOLDER);
    }
    void OnTestEnd(const testing::TestInfo&) override { std::filesystem::remove_all(saves_); }

    const std::filesystem::path saves_ = std::filesystem::temp_directory_path() / ("saves" + std::to_string(getpid()));
};

} // namespace

int main(int argc, char** argv)
{
    testing::InitGoogleTest(&argc, argv);
    engine::print_no_log();
    window::LivePictures::painted_word = 场景文字;
    testing::UnitTest::GetInstance()->listeners().Append(new FreshStart);
    return RUN_ALL_TESTS();
}
