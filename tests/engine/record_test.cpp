/*
 * Structs with a FIELDS line are written to JSON and read back, first straight from text and then
 * through load(), which finds files in an asset folder. The tests fix the exact output, the error
 * messages and what stays untouched when reading fails. Log lines are part of the result for
 * resources, so the log is cleared before they are counted.
 */
#include "engine/engine.h"
#include "engine/resources.h"
#include "engine/save_file.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

using namespace engine;

namespace {

struct Card {
    int school = -1, column = -1;
    FIELDS(school, column)
};

struct Player {
    std::string 名字;
    // Starts absent, unlike gold, which starts empty; the first is written as null and the second
    // as [].
    List<Card> cards = absent;
    List<int> gold;
    Array<int, 3> relics{1, 2, 3};
    float speed = 1.1f;
    bool bot = false;
    FIELDS(名字, cards, gold, relics, speed, bot)
};

TEST(Records, WriteTheirFieldsInOrderAndTellAbsentFromEmpty)
{
    Player player;
    player.名字 = "阿\"满\"\n";
    EXPECT_EQ(write_json(player), R"({"名字":"阿\"满\"\n","cards":null,"gold":[],"relics":[1,2,3],"speed":1.1,"bot":false})");
    // Adding to an absent list makes it a present one.
    player.cards.add({3, 5});
    Player copy;
    ASSERT_TRUE(read_json(write_json(player), copy));
    EXPECT_EQ(copy.名字, player.名字);
    EXPECT_EQ(copy.cards[0].column, 5);
    EXPECT_FALSE(copy.gold.is_absent());
}

TEST(Records, MissingKeysKeepTheirValueAndUnknownOnesAreIgnored)
{
    Player player;
    ASSERT_TRUE(read_json(R"({"gold":null,"new":{"deep":[1]},"relics":[9]})", player));
    EXPECT_TRUE(player.gold.is_absent());
    // A shorter array replaces just the elements it has: 9 takes the place of 1, while 2 and 3
    // stay.
    EXPECT_EQ(player.relics, (Array<int, 3>{9, 2, 3}));
    EXPECT_EQ(player.speed, 1.1f);
}

// Most texts set speed to 2 before the fault, so a speed that is still 1.1 shows that nothing of a
// failed text is kept. 3000000000 is whole but too large for a 32-bit int, which gives the same
// message as 2.5.
TEST(Records, SayWhereAndWhatIsWrongAndStayUntouched)
{
    const struct {
        const char *text, *error;
    } cases[] = {
        {R"({"speed":2,"cards":[{"school":1},{"school":"one"}]})", "cards[1].school: expected a whole number"},
        {R"({"speed":2,"gold":[1,2.5]})", "gold[1]: expected a whole number"},
        {R"({"speed":2,"gold":[1,3000000000]})", "gold[1]: expected a whole number"},
        {"{\"speed\":2,\n  \"gold\":[1,}", "line 2, column 13: syntax error"},
        {R"({"speed":2} x)", "line 1, column 13: extra data"},
        {"[1]", "the whole: expected an object"},
    };
    for (auto [text, expected] : cases) {
        Player player;
        std::string error;
        EXPECT_FALSE(read_json(text, player, &error)) << text;
        EXPECT_EQ(error, expected);
        EXPECT_EQ(player.speed, 1.1f);
    }
    Player player;
    // Nesting this deep must be refused instead of using up the stack.
    EXPECT_FALSE(read_json(std::string(100000, '['), player));
}

TEST(Resources, AreFoundBelowTheAssetFolderOnly)
{
    const std::filesystem::path folder = save_folder();
    std::filesystem::create_directories(folder / "assets" / "hero");
    // This file exists, so the null results below come from its place outside the folder and not
    // from a missing file.
    std::ofstream(folder / "secret.json") << R"({"school":1})";
    std::ofstream(folder / "assets" / "hero" / "one.json") << R"({"school":4,"column":2})";
    std::ofstream(folder / "assets" / "hero" / "bad.json") << R"({"school":4,"column":"two"})";
    std::ofstream(folder / "assets" / "hero" / "slip.json") << R"({"school":4,"colum":2})";
    set_asset_folder((folder / "assets").string());

    ASSERT_NE(load<Card>("hero/one"), nullptr);
    EXPECT_EQ(load<Card>("hero/one")->school, 4);
    // A second load gives the same object, not another copy.
    EXPECT_EQ(load<Card>("hero/one"), load<Card>("hero/one"));
    for (const char* path : {"hero/none", "../secret", "hero/../../secret", "/etc/passwd", ""})
        EXPECT_EQ(load<Card>(path), nullptr) << path;
    // Drops what the failed loads above may have logged, so that the bad file accounts for the one
    // line.
    clear_log();
    EXPECT_EQ(load<Card>("hero/bad"), nullptr);
    ASSERT_EQ(log_lines().size(), 1u);
    EXPECT_EQ(log_lines()[0].text, "hero/bad.json: column: expected a whole number");
    // A misspelt key does not make the load fail; the known keys are read and the unknown one is
    // logged.
    EXPECT_EQ(load<Card>("hero/slip")->school, 4);
    EXPECT_EQ(log_lines().back().text, "hero/slip.json: unknown key colum");
}

} // namespace
