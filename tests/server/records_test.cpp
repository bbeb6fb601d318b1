// The matches that the server makes up itself.

#include "attributes/hero.h"
#include "cards/card.h"
#include "match/shared_tables.h"
#include "server/made_matches.h"

#include <gtest/gtest.h>

namespace {

// Of a player who knows everything about his hero.
constexpr int master = 20000;

// The parameter says whether the match is made as a mouse's, so the test below runs once for each
// of the two.
struct MadeMatches : testing::TestWithParam<bool> {};
INSTANTIATE_TEST_SUITE_P(Mouse, MadeMatches, testing::Bool());

TEST_P(MadeMatches, CouldHaveBeenPlayed)
{
    engine::SeededRandom dice(1);
    for (int hero : playable_heroes()) {
        const bool mouse = GetParam();
        // Even heroes get 1000 and odd ones the master's 20000, so both ends are tried in a single
        // pass.
        const auto record = made_match(dice, {eight_schools(dice), mouse}, hero, hero % 2 == 0 ? 1000 : master);
        auto cleaned = record;
        // The name is filled in only for the clean-up and emptied again, so the comparison also
        // demands that a made match carries no name.
        cleaned.wjmc = "somebody";
        整理对局记录(cleaned);
        cleaned.wjmc.clear();
        EXPECT_TRUE(cleaned == record) << "the clean-up finds nothing";
        EXPECT_EQ(是鼠鼠记录(record), mouse);

        // The purchases are replayed in order with these running totals. A card is checked against
        // the experience before it adds its own, since it cannot unlock itself.
        engine::Array<engine::Array<int, 23>, 16> levels;
        engine::Array<int, 23> experience;
        for (int i = 0; i < record.hqkplpj.size(); ++i) {
            const int school = record.hqkplpj[i], column = record.hqkpjnj[i];
            const 卡牌稀有度& rarity = 返回稀有度(column);
            const int copies = mouse ? rarity.最高等级 : 1;
            ASSERT_TRUE(record.bjlpxx.contains(school) && (!是双流派(column) || record.bjlpxx.contains(column)));
            ASSERT_LE(levels[school][column] += copies, rarity.最高等级);
            ASSERT_GE(experience[school], rarity.解锁经验);
            ASSERT_GE(record.hqkpxfcb[i], mouse ? 0 : rarity.价格);
            // The balance is recorded in tens: 30 means 300 gold, which covers a price of 100.
            ASSERT_GE(10 * record.hqkpsjbsz[i], record.hqkpxfcb[i]);
            experience[school] += copies * rarity.流派经验;
            experience[column] += copies * rarity.流派经验;
        }
        // If the first card cost 100, then 200 of the 300 are left, and the second balance may be
        // 20 at most.
        EXPECT_LE(10 * record.hqkpsjbsz[1], 300 - record.hqkpxfcb[0]) << "the first gold buys two cards";
    }
}

TEST(MadeMatch, AMasterPlaysTheSchoolsThatTheGameRecommends)
{
    engine::SeededRandom dice(1);
    for (int hero : playable_heroes()) {
        engine::List<int> recommended, in_play;
        for (int school : 读取角色信息(std::string(可选角色[hero])).VKR_推荐流派代号)
            if (是流派(school))
                recommended.add(school);
        // Others are added from 0 upwards until eight are in play: if 2 and 5 are recommended,
        // then 0, 1, 3, 4, 6 and 7 join them.
        in_play = recommended;
        for (int school = 0; in_play.size() < 8; ++school)
            if (!in_play.contains(school))
                in_play.add(school);
        const auto match = made_match(dice, {in_play}, hero, master);
        for (int school : recommended)
            EXPECT_TRUE(school == match.hx1 || school == match.hx2) << 可选角色[hero] << ", " << school;
    }
}

} // namespace
