// The growth page and the leaderboards.

#include "tests/tour/tour.h"

namespace {

using Growth = VKR_主页面_局外控制调用;
constexpr int boards_tab = 1, growth_tab = 3;

TEST_P(Tour, GrowthItemsWonSinceTheLoginCanBeSwitchedOn)
{
    log_in();
    auto& lobby = scene().lobby;
    constexpr int hero_lock = 2;
    match().玩家道具数量[hero_lock] = 3;
    press(lobby.常规导航.点击按钮字体[growth_tab], 2);
    press(lobby.道具.预制体更新[hero_lock]);
    stop("growth-lock-list", lobby.道具锁定.返回按钮);
    press(*lobby.道具锁定.创建内容[1]);
    EXPECT_EQ(match().当前道具使用情况[hero_lock], 101);
    EXPECT_EQ(lobby.道具.预制体更新[hero_lock].道具数量.text, "2");
    stop("growth-items", lobby.局外控制.按钮文字[Growth::宠物页]);
}

TEST_P(Tour, GrowthTakesTwoPerksAndOnePet)
{
    log_in([](账号信息& account) { account.cw = {1, 3}, account.cj = 25, account.sc = 120; });
    auto& lobby = scene().lobby;
    for (int perk : {0, 1, 2})
        match().当前成就状态情况.put(12 + perk, 1);
    lobby.成就.外部根据时机调用();
    press(lobby.常规导航.点击按钮字体[growth_tab], 2);
    press(lobby.局外控制.按钮文字[Growth::成就页]);
    for (int perk : {0, 1, 2, 0})
        press(lobby.成就.局内预制体更新[perk]);
    EXPECT_EQ(match().成就激活设置存档[1], -1);
    EXPECT_EQ(match().成就激活设置存档[2], 1);
    scene().achievement_banner.设置显示遗物("大满贯");
    wait(1);
    stop("growth-achievements", lobby.局外控制.按钮文字[Growth::宠物页]);

    press(lobby.局外控制.按钮文字[Growth::宠物页], 5);
    EXPECT_EQ(lobby.宠物.激活宠物名称.text, "");
    press(lobby.宠物.当前宠物数量[2].底部按钮);
    EXPECT_EQ(match().当前战斗激活宠物, 3);
    stop("growth-pets", lobby.局外控制.按钮文字[Growth::道具页]);
}

TEST_P(Tour, GrowthKeepsALimitBreak)
{
    log_in([](账号信息& account) { account.jf = 6500, account.ylsp = 8; });
    auto& lobby = scene().lobby;
    auto& page = lobby.破限;
    press(lobby.常规导航.点击按钮字体[growth_tab], 2);
    press(lobby.局外控制.按钮文字[Growth::破限页]);
    press(page.破限单例[4].提升等级button);
    stop("growth-limit-break-price", page.取消按钮);
    press(page.确认按钮, 3);
    stop("growth-limit-break", page.退回按钮);
    press(page.退回按钮);
    stop("growth-limit-break-refund", page.取消按钮);
    press(page.确认窗口);
    EXPECT_FALSE(page.确认窗口.active);

    start();
    log_in_again();
    EXPECT_EQ(match().本局帐号信息.pxdj.get(4), 2);
}

TEST_P(Tour, BoardsShowEveryTab)
{
    log_in();
    auto& lobby = scene().lobby;
    auto& boards = lobby.排行榜;
    press(lobby.常规导航.点击按钮字体[boards_tab], 2);
    wait_until([&] { return !lobby.玩家排行.天梯排行.前三名[0].玩家名称.text.empty(); });
    stop("boards-ladder", boards.关闭按钮);
    press(lobby.玩家排行.底色[1]);
    wait_until([&] { return lobby.玩家排行.创建预制体.size() > 0; });
    stop("boards-points", boards.关闭按钮);

    press(boards.按钮image[1]);
    wait_until([&] { return lobby.角色排行.创建预制体.size() > 0; });
    stop("boards-heroes", boards.关闭按钮);

    press(boards.按钮image[2]);
    wait_until([&] { return lobby.遗物排行.当前是阶级几 == 1; });
    wait(1);
    stop("boards-relics", boards.关闭按钮);

    press(boards.按钮image[3]);
    wait_until([&] { return lobby.装备排行.当前是阶级几 == 1; });
    press(lobby.装备排行.阶级几text[2]);
    stop("boards-equipment", boards.关闭按钮);
    press(*lobby.装备排行.创建预制体[0]);
    EXPECT_TRUE(scene().item_popup.visible());
}

TEST_P(Tour, BoardsListTheFirstVote)
{
    log_in();
    auto& lobby = scene().lobby;
    auto& page = lobby.平衡投票;
    press(lobby.常规导航.点击按钮字体[boards_tab], 2);
    press(lobby.排行榜.按钮image[4]);
    stop("boards-vote-empty", lobby.排行榜.关闭按钮);
    press(page.流派分类[5]);
    stop("boards-vote-window", lobby.强弱建议.弱);
    press(lobby.强弱建议.弱, 4);
    wait_until([&] { return page.创建预制体[0] != nullptr; });
    EXPECT_EQ(page.创建预制体[0]->点踩次数.text, "1");
    EXPECT_EQ(page.建议次数.text, "4/5");
    stop("boards-vote", lobby.排行榜.关闭按钮);

    press(lobby.排行榜.关闭按钮, 2);
    press(lobby.常规导航.点击按钮字体[boards_tab], 2);
    stop("boards-opened-again", lobby.排行榜.关闭按钮);
    EXPECT_EQ(lobby.排行榜.alpha, 1);
}

} // namespace
