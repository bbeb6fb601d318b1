// The matches that the server makes up itself.

#include "cards/card.h"
#include "server/made_matches.h"

#include <gtest/gtest.h>

namespace {

TEST(MadeMatches, CouldHaveBeenPlayed)
{
    engine::SeededRandom dice(1);
    for (int hero = 0; hero < 10; ++hero) {
        const auto record = made_match(dice, eight_schools(dice), hero, 1000);
        auto cleaned = record;
        cleaned.wjmc = "somebody";
        整理对局记录(cleaned);
        cleaned.wjmc.clear();
        EXPECT_TRUE(cleaned == record) << "the clean-up finds nothing";

        engine::Array<engine::Array<int, 23>, 16> levels;
        engine::Array<int, 23> experience;
        for (int i = 0; i < record.hqkplpj.size(); ++i) {
            const int school = record.hqkplpj[i], column = record.hqkpjnj[i];
            const 卡牌稀有度& rarity = 返回稀有度(column);
            ASSERT_TRUE(record.bjlpxx.contains(school) && (column > 15 || record.bjlpxx.contains(column)));
            ASSERT_LE(++levels[school][column], rarity.最高等级);
            ASSERT_GE(experience[school], column >= 21 ? 20 : column >= 18 ? 10 : 0);
            ASSERT_GE(10 * record.hqkpsjbsz[i], record.hqkpxfcb[i]);
            experience[school] += rarity.流派经验;
            experience[column] += rarity.流派经验;
        }
        EXPECT_LE(10 * record.hqkpsjbsz[1], 300 - record.hqkpxfcb[0]) << "the first gold buys two cards";
    }
}

} // namespace
