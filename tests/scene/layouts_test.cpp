// The layout files that the game ships, held against its scene and its sources.

#include "engine/layout.h"
#include "engine/resources.h"
#include "scene/scene.h"
#include "window/frame.h"
#include "window/icons.h"
#include "window/sparks.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <set>
#include <sstream>

namespace {

using engine::json::Value;

// Visits all fields of one default record and compares their names. The visit is not cut short, so
// `found` has to keep an earlier hit.
template <class Record>
bool has_field(std::string_view name)
{
    // Made once for each record type, however many names are asked for.
    static const Record record;
    bool found = false;
    Record::visit_fields(record, [&](const char* field, const auto&) { found = found || name == field; });
    return found;
}

bool is_one_of(std::string_view value, std::initializer_list<std::string_view> known)
{
    // An empty value passes, as the property was then left out.
    return value.empty() || std::ranges::find(known, value) != known.end();
}

bool has_chinese(std::string_view text)
{
    // In UTF-8 these are the first bytes of U+4000 to U+9FFF. Following bytes lie between 0x80 and
    // 0xBF and cannot be mistaken for them. The byte has to be unsigned, or the comparison would
    // fail where char is signed.
    return std::ranges::any_of(text, [](unsigned char byte) { return byte >= 0xE4 && byte <= 0xE9; });
}

// The keys of a file's outer object as they are written: a parser keeps only one of two that are the same.
std::vector<std::string> written_keys(std::string_view text)
{
    // {"a": {"b": 1}, "a": {}} gives a, a: the b stands at depth 2. Every string at depth 1 is
    // taken for a key, so the outer object's values have to be objects, not strings.
    std::vector<std::string> keys;
    int depth = 0;
    for (std::size_t i = 0; i < text.size(); ++i) {
        // Braces inside strings are not counted, since the loop below steps over each string
        // whole.
        depth += (text[i] == '{') - (text[i] == '}');
        if (text[i] != '"')
            continue;
        const std::size_t begin = ++i;
        // A backslash skips the character after it, so an escaped quote does not end the string.
        // Afterwards i is on the closing quote, and the outer loop moves past it.
        for (; i < text.size() && text[i] != '"'; ++i)
            i += text[i] == '\\';
        if (depth == 1)
            keys.emplace_back(text.substr(begin, i - begin));
    }
    return keys;
}

// The text of the files directly in one folder of src, all of them or those with the given stem,
// which takes in a header together with its .cpp.
std::string sources(const std::filesystem::path& folder, const std::string& stem = "")
{
    std::string all;
    // With an error code, a folder that does not exist gives an empty text instead of an
    // exception.
    std::error_code none;
    for (const auto& file : std::filesystem::directory_iterator(engine::asset_folder() / ("../src" / folder), none))
        if (file.is_regular_file() && (stem.empty() || file.path().stem() == stem)) {
            std::ifstream in(file.path());
            all.append(std::istreambuf_iterator<char>(in), {});
        }
    return all;
}

std::string all_sources()
{
    std::string all;
    const std::filesystem::path src = engine::asset_folder() + "/../src";
    // sources() does not go into subfolders, so each folder below src is read by itself. Files
    // lying directly in src are not among them.
    for (const auto& entry : std::filesystem::recursive_directory_iterator(src))
        if (entry.is_directory())
            all += sources(entry.path().lexically_relative(src));
    return all;
}

// The members of a class that is in the scene are there too; so such a class can lack only what it spawns.
bool names_a_node(std::string_view source, const std::string& name, bool members_count)
{
    // The name comes with its opening quote but without a closing one. So "row matches "row" and
    // "row[, but not "rows". A name followed by "} is how a member is initialized, and counts only
    // if members_count is set.
    for (auto at = source.find(name); at != source.npos; at = source.find(name, at + 1)) {
        const std::string_view rest = source.substr(at + name.size());
        if (rest.starts_with('[') || (rest.starts_with('"') && (members_count || !rest.starts_with("\"}"))))
            return true;
    }
    return false;
}

bool has_area(const engine::Node& node)
{
    // A node without an area of its own still has one if any node below it does.
    return (node.look
               && (!node.look->shapes.empty() || node.look->veil > 0 || node.look->press == "area"
                   || node.look->press == "screen"))
        || dynamic_cast<const engine::Skeleton*>(&node)
        || std::ranges::any_of(node.children, [](const engine::Node* part) { return has_area(*part); });
}

// With its `at`, a part of a button would stay behind when somebody moves the button.
bool stays_behind(const engine::Node& part)
{
    // Looks upwards through the engine's own nodes for a button that has a place, and stops before
    // the first node of a game class.
    if (!part.look || part.look->at.empty())
        return false;
    // The nearest game class is what `at` is measured on.
    for (const engine::Node* node = part.parent; node && node->class_name().starts_with("engine::"); node = node->parent)
        if (node->on_click && node->look && node->look->has_place())
            return true;
    return false;
}

bool can_be_met(const engine::Node& control)
{
    // "through" rules out a press on the control itself and on everything below it. `whole` does
    // so only when it is set on a node above the control.
    for (const engine::Node* node = &control; node; node = node->parent)
        if (node->look && (node->look->press == "through" || (node->look->whole && node != &control)))
            return false;
    return has_area(control);
}

// collect() walks the finished scene first and fills `nodes` and `hidden_handlers`. check_file()
// then holds each layout file against them and gathers `seen`, `likes` and `states`, which can be
// judged only after the last file. Faults go into a set, so that one run shows them all, each
// once.
class ShippedLayouts : public testing::Test {
protected:
    void collect(engine::Node& node)
    {
        const auto keys = engine::layout_keys(node);
        // A node is entered under every key that fits it, and one key may stand for many nodes.
        for (const std::string& key : keys)
            nodes.emplace(key, &node);
        // From a hidden node down, handlers are noted instead of being tested for reach. The
        // node's own keys are already entered, so collect_hidden() enters only those of its
        // children.
        if (node.look && !node.look->hides.empty())
            return collect_hidden(node);
        if (node.on_click && !can_be_met(node))
            faults.insert(engine::layout_key(node) + " has a handler that no press can reach");
        if (stays_behind(node))
            faults.insert(engine::layout_key(node) + " lies on a button and needs a place `within` it");
        for (engine::Node* child : node.children)
            collect(*child);
    }

    void collect_hidden(engine::Node& node)
    {
        if (node.on_click || node.on_press || node.on_drag)
            hidden_handlers.insert(&node);
        for (engine::Node* child : node.children) {
            for (const std::string& key : engine::layout_keys(*child))
                nodes.emplace(key, child);
            collect_hidden(*child);
        }
    }

    // Needs `file` to be set. Keys are taken from the written text, as the parsed document would
    // not show one that stands twice.
    void check_file()
    {
        const std::string text = *engine::load_text(file);
        const engine::json::Document document(text);
        for (const std::string& written : written_keys(text)) {
            key = written;
            // `seen` is kept across files, so the same key in two files is a fault too.
            expect(seen.insert(key).second, "stands twice");
            check_key();
            check_entry(document.root().find(key));
        }
        // A parse error belongs to the file and not to the last key.
        key = "";
        expect(document.error.empty(), document.error);
    }

    // What is spawned later is not in the scene; its name has to stand in the sources.
    void check_key()
    {
        // For layout/a/b.json this is a/b.json, so its classes are looked for in the files named b
        // in src/a.
        const auto source = std::filesystem::path(file).lexically_relative("layout");
        if (key.starts_with('@'))
            return;
        std::string owner = key.substr(0, key.find('.'));
        auto node = nodes.find(key);
        // A key may reach a node by another name than its usual one. The class is then taken from
        // the usual key, so that the entry is expected beside that class.
        if (node != nodes.end() && key != owner) {
            const std::string usual = engine::layout_key(*node->second);
            owner = usual.substr(0, usual.find('.'));
        }
        // From "ns::Panel.title" the owner is "ns::Panel" and the kind "Panel", and the sources
        // must contain " Panel :". That finds a class only if it has a base and a space before the
        // colon.
        const std::string own = sources(source.parent_path(), source.stem()), kind = owner.substr(owner.rfind(':') + 1);
        expect(own.find(' ' + kind + " :") != own.npos, "lies in another file than its class");
        if (node != nodes.end() || key == owner)
            return;
        // "Panel.rows[2]" leaves "rows with its opening quote, the form names_a_node() expects.
        // Here the whole folder is searched, as another file in it may do the spawning.
        const std::string field = key.substr(key.find('.') + 1), name = '"' + field.substr(0, field.find('['));
        expect(names_a_node(sources(source.parent_path()), name, !nodes.contains(owner)), "matches no node");
    }

    void check_entry(Value entry)
    {
        // Names are held against the fields that Look itself visits, so a new field there is known
        // here without a change.
        for (int i = 0; i < entry.size(); ++i)
            expect(has_field<engine::Look>(entry.key_at(i)), "has the unknown property " + std::string(entry.key_at(i)));
        const Value shapes = entry.find("shapes");
        for (int shape = 0; shape < shapes.size(); ++shape)
            for (int i = 0; i < shapes.at(shape).size(); ++i) {
                const std::string name(shapes.at(shape).key_at(i));
                expect(has_field<engine::Piece>(name), "has a shape with the unknown property " + name);
            }
        engine::Look look;
        engine::json::Problem problem;
        // A misfit is noted, and the checks below go on with whatever `look` holds by then.
        const bool fits = engine::json::read(entry, look, "", problem);
        expect(fits, problem.text);
        expect(is_one_of(look.layer, {"scene", "stage", "panel", "hud", "page", "dialog", "guide", "alert", "toast"}),
            "has no such layer");
        expect(is_one_of(look.press, {"area", "screen", "through"}), "has no such press");
        expect(look.particles.empty() || window::particle_styles().contains(look.particles), "has no such particles");
        // A motion that is listed but empty counts as missing.
        expect(look.motion.empty() || motions.root().find(look.motion).size() > 0, "has no such motion");
        likes.insert(look.like);
        collect_states(look);
        // The node may be anywhere in the scene; only its name is compared, not its key.
        expect(look.with.empty() || std::ranges::any_of(nodes, [&](auto& entry) { return entry.second->name == look.with; }),
            "has no such node to show with");
        expect(look.enter.empty()
                || std::ranges::any_of(
                    nodes, [&](auto& entry) { return entry.second->name == look.enter && entry.second->on_click; }),
            "has no such button");
        // The test for a reason is just that there is a space, so a single word is not enough.
        expect(look.hides.empty() || look.hides.find(' ') != look.hides.npos, "is hidden without a reason");
        // Every node that the key fits is looked at, since hiding any of them would take the
        // handlers inside it out of reach.
        for (auto [node, end] = nodes.equal_range(key); node != end && !look.hides.empty(); ++node)
            expect(std::ranges::none_of(hidden_handlers, [&](auto* control) { return window::is_within(control, node->second); }),
                "hides a handler");
        for (const engine::Piece& piece : look.shapes)
            check_piece(piece);
    }

    // A template because Look and Piece both have `when` and `unless`. "a,b" and "c" are joined to
    // "a,b,c" and then split. emplace() keeps the first place that names a state, and that is the
    // one reported.
    template <class Said>
    void collect_states(const Said& said)
    {
        std::istringstream list(said.when + ',' + said.unless);
        for (std::string state; std::getline(list, state, ',');)
            states.emplace(state, file + ": " + key);
    }

    void check_piece(const engine::Piece& piece)
    {
        collect_states(piece);
        expect(is_one_of(piece.part,
                   {"text", "color", "picture", "tile", "fill", "glint", "knob", "frame", "ground", "line", "paragraph"}),
            "has the unknown part " + piece.part);
        expect(is_one_of(piece.block, {"plate", "button", "pill", "dialog", "awning", "bubble", "tile"}),
            "has the unknown block " + piece.block);
        expect(is_one_of(piece.align, {"center", "left", "right"}), "has the unknown alignment " + piece.align);
        likes.insert(piece.like);
        expect(piece.icon.empty() || !window::icon_body(piece.icon).empty(), "has the unknown icon " + piece.icon);
        expect(piece.sprite.empty() || engine::has_picture(piece.sprite), "has the unknown sprite " + piece.sprite);
        // Chinese needs a '|' in the text to pass, unless the part is "text".
        expect(piece.part == "text" || !has_chinese(piece.text) || piece.text.find('|') != piece.text.npos,
            "has no English for " + piece.text);
    }

    void expect(bool holds, const std::string& fault)
    {
        // Takes the place from `file` and `key`, so both must be up to date before any check.
        if (!holds)
            faults.insert(file + ": " + key + ' ' + fault);
    }

    engine::World world;
    std::multimap<std::string, const engine::Node*> nodes; // by all keys that fit them
    std::set<const engine::Node*> hidden_handlers;
    std::set<std::string> seen, likes, faults;
    std::map<std::string, std::string> states; // and where each is named
    // Has to stand before `motions`, which is built from it: members are initialized in the order
    // of their declaration.
    const std::string motions_text = *engine::load_text("motions.json");
    const engine::json::Document motions{motions_text};
    std::string file, key;
};

TEST_F(ShippedLayouts, SayOnlyWhatTheGameUnderstands)
{
    auto& scene = world.create<Scene>("场景");
    scene.chat.聊天窗口.玩家输入聊天信息("阿满", 1, "你好", 1000, 1, "", -1); // an own line has looks of its own
    // Comes before the files, since check_key() would otherwise take every node for one that is
    // spawned later.
    collect(scene);
    for (const std::string& each : engine::layout_files()) {
        file = each;
        check_file();
    }
    // Waits for all files, as a shared look may stand in a later file than the one that uses it.
    // The next loop asks the reverse.
    for (const std::string& shared : likes)
        EXPECT_TRUE(shared.empty() || seen.contains(shared)) << "There is no shared look " << shared;
    for (const std::string& each : seen)
        EXPECT_TRUE(!each.starts_with('@') || likes.contains(each)) << "Nothing uses the shared look " << each;
    const std::string code = all_sources();
    for (const auto& [state, place] : states) {
        // "slot12" is looked for as "slot" in quotes, since the code puts the number on only when
        // it runs.
        const std::string name = state.substr(0, state.find_last_not_of("0123456789") + 1); // some are counted
        EXPECT_NE(code.find('"' + name + '"'), code.npos)
            << place << " asks for the state \"" << state << "\", which nothing sets";
    }
    std::string all;
    for (const std::string& fault : faults)
        all += fault + '\n';
    EXPECT_TRUE(faults.empty()) << all;
}

} // namespace
