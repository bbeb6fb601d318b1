#include "tests/tour/tour.h"

TEST_P(Tour, ASeasonedAccountGetsPastItsDailyChallengeAndPlaysToTheEnd)
{
    log_in([this](账号信息& account) { account.jf = english() ? 8200 : 6500, account.pwjlcs = 1; });
    AutoPlayer player(scene(), hand());
    ASSERT_TRUE(player.play_match()) << player.problem;
    EXPECT_EQ(match().本局帐号信息.jrzdcs, 1);
}
