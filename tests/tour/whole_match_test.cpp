#include "tests/tour/tour.h"

TEST_P(Tour, ASeasonedAccountGetsPastItsDailyChallengeAndPlaysToTheEnd)
{
    log_in([this](账号信息& account) { account.jf = english() ? 8200 : 6500, account.pwjlcs = 1; });
    AutoPlayer player(scene(), hand());
    ASSERT_TRUE(player.play_match()) << player.problem;
    EXPECT_EQ(match().本局帐号信息.jrzdcs, 1);
}

TEST_P(Tour, TheEndOfAMatchLeadsThroughTheResultsToTheLobby)
{
    log_in([this](账号信息& account) { account.jf = english() ? 1300 : 3000; }); // a beginner's opponents are easy to beat
    auto& pages = scene().staging;
    结束画面* end = nullptr;
    play_until([&] {
        for (结束画面* screen : std::initializer_list<结束画面*>{&pages.游戏胜利, &pages.游戏失败})
            if (screen->画面.active)
                end = screen;
        return end != nullptr;
    });
    wait(6);
    stop("match-end", end->返回按钮);
    press(end->查看战斗按钮);
    stop("match-end-battlefield", end->正常战斗主页面按钮);
    press(end->正常战斗主页面按钮, 25);
    stop("results", pages.结算画面.返回按钮);
    leave_results();
}
