/*
 * Plays whole matches on the tour's scene, once by an AutoPlayer to the end and once until a
 * result screen opens, from which the way leads over the battlefield and the results to the lobby.
 */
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
    // Victory and defeat have a screen each. The loop keeps the one that opened, so the presses
    // below work whichever way the match went.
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
    const auto& stall = scene().cards.发牌总控.卡片展开控制;
    // The layout changes at the end of a pass, so the first pass sees the layout that the match
    // ended with and the second the other one.
    for (const char* layout : {"", " in the other layout"}) {
        stop(std::string("match-end-battlefield") + layout, end->正常战斗主页面按钮);
        EXPECT_FALSE(stall.左侧卡牌显示按钮控制.visible()) << "there is nothing to buy any more";
        EXPECT_TRUE(stall.数据统计最外部控制.visible());
        change_layout();
    }
    press(end->正常战斗主页面按钮, 25);
    stop("results", pages.结算画面.返回按钮);
    leave_results();
}
