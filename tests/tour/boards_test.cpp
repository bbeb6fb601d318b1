// The growth page and the leaderboards.

#include "tests/tour/tour.h"

#include <fmt/core.h>

namespace {

using Growth = VKR_主页面_局外控制调用;

// The stock is written into the match after the login, so the page has to show what arrived later.
// One of the 3 pieces is spent on the choice, which leaves 2 on the tile; the slot stores 101,
// that is 100 plus the chosen entry 1.
TEST_P(Tour, GrowthItemsWonSinceTheLoginCanBeSwitchedOn)
{
    log_in();
    auto& lobby = scene().lobby;
    constexpr int hero_lock = 2;
    match().玩家道具数量[hero_lock] = 3;
    press(tab(growth_tab), 2);
    press(lobby.道具.预制体更新[hero_lock]);
    stop("growth-lock-list", lobby.道具锁定.返回按钮);
    press(*lobby.道具锁定.创建内容[1]);
    EXPECT_EQ(match().当前道具使用情况[hero_lock], 101);
    EXPECT_EQ(lobby.道具.预制体更新[hero_lock].道具数量.text, "2");
    stop("growth-items", lobby.局外控制.按钮文字[Growth::宠物页]);
}

TEST_P(Tour, GrowthLocksARefereeAndASchoolAtTheTiersPrice)
{
    // Eight slots get five pieces each before the game logs in. At this tier a choice costs four,
    // so the tile must fall to 1.
    log_in([](账号信息& account) { account.jf = 6500, account.djcs = engine::List<int>::of(8, 5); });
    auto& lobby = scene().lobby;
    constexpr int referee_lock = 3, school_lock = 4;
    press(tab(growth_tab), 2);
    for (auto [lock, name, entry] :
        {std::tuple{referee_lock, "growth-lock-referee", 1}, {school_lock, "growth-lock-school", 10}}) {
        press(lobby.道具.预制体更新[lock]);
        stop(name, lobby.道具锁定.返回按钮);
        // The second click of the pair may fall on what lies behind the list. Slot 5 is read below
        // to show that nothing there was switched on.
        double_click(*lobby.道具锁定.创建内容[entry]); // behind the school lies another item
        EXPECT_EQ(match().当前道具使用情况[lock], 100 + entry);
        EXPECT_EQ(match().当前道具使用情况[5], 0);
        EXPECT_EQ(lobby.道具.预制体更新[lock].道具数量.text, "1"); // a king pays four
    }
    stop("growth-items-of-a-king", lobby.局外控制.按钮文字[Growth::宠物页]);
    press(lobby.局外控制.按钮文字[Growth::宠物页]);
    stop("growth-no-pets", lobby.局外控制.按钮文字[Growth::道具页]);
}

TEST_P(Tour, GrowthItemsStayOnOverMidnightIfTheyCanStillBePaid)
{
    set_date(2026, 3, 2, 23, 59);
    log_in([](账号信息& account) { account.jf = 6500, account.djcs = engine::List<int>::of(8, 5); });
    auto& lobby = scene().lobby;
    constexpr int referee_lock = 3, school_lock = 4;
    press(tab(growth_tab), 2);
    for (int lock : {referee_lock, school_lock}) {
        press(lobby.道具.预制体更新[lock]);
        press(*lobby.道具锁定.创建内容[1]);
    }
    const std::string chosen = lobby.道具.预制体更新[referee_lock].激活提示内容显示.text;
    const int switched_on = lobby.常规导航.累计激活数量;
    press(tab(home_tab));
    // Index 4 is the school's slot. Its 3 pieces can't pay the price of 4, while the referee's 5
    // still can, so the new day must keep one choice and clear the other.
    books().run("UPDATE accounts SET record = json_set(record, '$.djcs[4]', 3) WHERE login IS NOT NULL"); // on another device
    wait_until([&] { return hand().spot_of(lobby.每日登陆奖励.确认按钮).has_value(); }, 90);
    press(lobby.每日登陆奖励.确认按钮);

    EXPECT_EQ(match().当前道具使用情况[referee_lock], 101);
    EXPECT_EQ(match().当前道具使用情况[school_lock], 0);
    EXPECT_EQ(lobby.常规导航.累计激活数量, switched_on - 1);
    press(tab(growth_tab), 2);
    EXPECT_EQ(lobby.道具.预制体更新[referee_lock].激活提示内容显示.text, chosen);
    EXPECT_EQ(lobby.道具.预制体更新[referee_lock].道具数量.text, "1");
    stop("growth-items-of-a-new-day", lobby.局外控制.按钮文字[Growth::宠物页]);
}

TEST_P(Tour, GrowthTakesTwoPerksAndOnePet)
{
    log_in([](账号信息& account) { account.cw = {1, 3}, account.cj = 25, account.sc = 120; });
    auto& lobby = scene().lobby;
    for (int perk : {0, 1, 2})
        match().当前成就状态情况.put(12 + perk, 1);
    lobby.成就.外部根据时机调用();
    press(tab(growth_tab), 2);
    press(lobby.局外控制.按钮文字[Growth::成就页]);
    press(lobby.成就.局内预制体更新[0]);
    press(lobby.成就.局内预制体更新[1]);
    // Just 0.1, because the shake that refuses the third perk has to be caught while it runs.
    press(lobby.成就.局内预制体更新[2], 0.1);
    EXPECT_TRUE(engine::tweening(lobby.成就.局内成就统计)) << "the count shakes at a third perk";
    // Pressing a chosen perk again lets it go. The saved settings are one ahead of the tiles:
    // entry 1 belongs to tile 0 and returns to -1, entry 2 belongs to tile 1 and stays 1.
    press(lobby.成就.局内预制体更新[0]);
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

// The level has to outlive the program: it is bought, a refund is asked for but not confirmed, and
// after start() and another login entry 4 must still read 2.
TEST_P(Tour, GrowthKeepsALimitBreak)
{
    log_in([](账号信息& account) { account.jf = 6500, account.ylsp = 8; });
    auto& lobby = scene().lobby;
    auto& page = lobby.破限;
    press(tab(growth_tab), 2);
    press(lobby.局外控制.按钮文字[Growth::破限页]);
    // The second click arrives where the "Yes" comes up. All 8 fragments have to be left, or a
    // hasty double click would have bought the level.
    double_click({576, -156}); // the corner of a button where "Yes" appears
    EXPECT_EQ(match().玩家当前英灵碎片, 8);
    press(page.取消按钮);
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

// Four matches with one hero, one piece of equipment and one relic: a first place and two in the top four.
TEST_P(Tour, BoardsShowWhatTheServerHasCounted)
{
    const 角色整局信息存储字典 played = finished_match(1);
    const int equipment = played.zbxz[0], relic = played.ywxz[0];
    // A separate client plays the matches before the game itself logs in. Places 1, 3, 6 and 8
    // make one win and two top-four finishes out of four.
    log_in([&](账号信息& account) {
        Player earlier(port());
        earlier.log_in("traveller");
        for (int place : {1, 3, 6, 8})
            earlier.play(finished_match(place));
        // The matches of the opponents count too: only these four are left here.
        Database data = books();
        data.run("DELETE FROM uses");
        // Kind 0 is a hero, 1 equipment, 2 a relic. The figures are uses, first places and
        // top-four places: 1 of 4 is 25 %, 2 of 4 is 50 %.
        for (auto [kind, number] : {std::pair{0, 查找角色编号(played.jsmc)}, {1, equipment}, {2, relic}})
            data.run("INSERT INTO uses VALUES (?, ?, 4, 1, 2)", kind, number);
        // This login replaces the whole record with the one that has the matches in it, so name
        // and points can be set only afterwards.
        account = earlier.log_in("traveller");
        account.zhm = "阿满", account.jf = 19990, account.mrdl = 1;
    });
    auto& lobby = scene().lobby;
    auto& boards = lobby.排行榜;
    press(tab(boards_tab), 2);
    stop("boards-ladder", boards.关闭按钮);
    press(lobby.玩家排行.底色[1]);
    stop("boards-points", boards.关闭按钮);
    auto& best = *lobby.玩家排行.创建预制体[0];
    EXPECT_TRUE(best.本地玩家判定.active);
    EXPECT_EQ(best.积分.text + ' ' + best.吃鸡率.text + ' ' + best.前四率.text + ' ' + best.常用英雄使用率[0].text,
        "19990 25% 50% 100%");

    press(boards.按钮image[1]);
    stop("boards-heroes", boards.关闭按钮);
    auto& hero = *lobby.角色排行.创建预制体[查找角色编号(played.jsmc)];
    EXPECT_EQ(hero.使用率.text, "100%");
    // The true rate is 25 %. The 5 points above 20 shrink to 1 here and to 2 on the relic page,
    // which shows 22 %.
    EXPECT_TRUE(hero.吃鸡率.text.ends_with(" 21%")) << "what lies above 20 % is pressed together";
    press(hero);
    stop("boards-hero-vote", lobby.强弱建议.强);
    const engine::Vec2 vote = *hand().spot_of(lobby.强弱建议.强);
    press(lobby.强弱建议);
    // The first click opens the hero's dialog and the second lands on its vote button. The five
    // votes of the day must be untouched; the separate press further down spends the first.
    double_click(vote); // on the hero behind it
    EXPECT_EQ(match().每日剩余建议次数, 5);
    press(lobby.强弱建议);
    press(hero);
    press(lobby.强弱建议.强, 4);

    press(boards.按钮image[2]);
    stop("boards-relics", boards.关闭按钮);
    // From here on the page offers just the relics this player has used: the one from the four
    // matches can be reached, relic 0 can't.
    press(lobby.遗物排行.当前显示内容提示);
    stop("boards-relics-used", boards.关闭按钮);
    EXPECT_EQ(lobby.遗物排行.创建预制体[relic]->吃鸡率text.text, "22%");
    EXPECT_TRUE(hand().spot_of(*lobby.遗物排行.创建预制体[relic]));
    EXPECT_FALSE(hand().spot_of(*lobby.遗物排行.创建预制体[0]));

    press(boards.按钮image[3]);
    EXPECT_EQ(lobby.装备排行.创建预制体[equipment]->前四率text.text, "50%");
    press(lobby.装备排行.阶级几text[2]);
    EXPECT_EQ(lobby.装备排行.创建预制体[equipment]->前四率text.text, "0%");
    stop("boards-equipment", boards.关闭按钮);
    press(*lobby.装备排行.创建预制体[0]);
    stop("boards-item-popup", scene().item_popup.关闭按钮);
    const engine::Vec2 item_vote = *hand().spot_of(scene().item_popup.太弱按钮);
    press(scene().item_popup.关闭按钮);
    double_click(item_vote);
    EXPECT_TRUE(scene().item_popup.visible());
    EXPECT_EQ(match().每日剩余建议次数, 4);
    press(scene().item_popup.关闭按钮);
    press(*lobby.装备排行.创建预制体[0]);
    press(scene().item_popup.太弱按钮, 4);
    hand().press(scene().item_popup.关闭按钮);

    press(boards.按钮image[4]);
    stop("boards-votes", boards.关闭按钮);
    engine::List<std::string> votes; // kind, number, too strong, too weak
    for (auto* row : {lobby.平衡投票.创建预制体[0], lobby.平衡投票.创建预制体[1]})
        if (row)
            votes.add(fmt::format("{} {} {} {}", row->返回建议类型, row->返回建议编号, row->点赞次数.text, row->点踩次数.text));
    // The strong vote went to the hero, who is kind 3 here but 0 in the uses table. The weak one
    // went to the first piece of equipment, listed as number 80.
    EXPECT_TRUE(votes.contains("3 1 1 0") && votes.contains("1 80 0 1"));

    EXPECT_TRUE(lobby.玩家排行.当前玩家排名.text.ends_with("：1"));
    // This beats the player's 19990. The board has to ask the server again when it is reopened, or
    // the place would still read 1.
    books().run("UPDATE accounts SET points = 20000 WHERE id = 1"); // has overtaken the player
    press(boards.关闭按钮, 2);
    press(tab(boards_tab), 2);
    press(lobby.玩家排行.底色[1]);
    EXPECT_TRUE(lobby.玩家排行.当前玩家排名.text.ends_with("：2"));
}

TEST_P(Tour, BoardsListTheFirstVote)
{
    log_in();
    auto& lobby = scene().lobby;
    auto& page = lobby.平衡投票;
    press(tab(boards_tab), 2);
    press(lobby.排行榜.按钮image[2]);
    press(lobby.遗物排行.当前显示内容提示);
    EXPECT_EQ(lobby.遗物排行.state, "blank") << "a new player has used no relic";
    stop("boards-relics-none", lobby.排行榜.关闭按钮);
    press(lobby.排行榜.按钮image[4]);
    stop("boards-vote-empty", lobby.排行榜.关闭按钮);
    press(page.流派分类[5]);
    stop("boards-vote-window", lobby.强弱建议.弱);
    press(lobby.强弱建议.弱, 4);
    wait_until([&] { return page.创建预制体[0] != nullptr; });
    EXPECT_EQ(page.创建预制体[0]->点踩次数.text, "1");
    EXPECT_EQ(page.建议次数.text, "4/5");
    stop("boards-vote", page.创建预制体[0]->强按钮);
    press(page.创建预制体[0]->弱按钮);
    EXPECT_EQ(page.创建预制体[0]->点踩次数.text, "2") << "it counts at once";

    press(lobby.排行榜.关闭按钮, 2);
    Player other(port());
    const int account = other.log_in("other").ID;
    // A second client votes on the same server. Kind and number match the row already listed, so
    // the vote has to raise the other count of row 0.
    other.ask("Vkr_CD_JY", engine::write_json(engine::List<int>{投流派, 5, 太强, account}));
    press(tab(boards_tab), 2);
    press(lobby.排行榜.按钮image[4]);
    wait_until([&] { return page.创建预制体[0]->点赞次数.text == "1"; });
    stop("boards-opened-again", lobby.排行榜.关闭按钮);
    EXPECT_EQ(lobby.排行榜.alpha, 1);
}

// The votes page is opened while empty and then left, so a vote cast from a popup over another
// page has to fill a list that isn't in view.
TEST_P(Tour, BoardsListAFirstVoteFromAnItemsPopup)
{
    log_in();
    auto& lobby = scene().lobby;
    auto& votes = lobby.平衡投票.创建预制体;
    press(tab(boards_tab), 2);
    press(lobby.排行榜.按钮image[4]);
    // This has to stop the test if it fails, since the wait below would end at once with a row
    // already there.
    ASSERT_EQ(votes[0], nullptr);
    press(lobby.排行榜.按钮image[3]);
    press(*lobby.装备排行.创建预制体[0]);
    press(scene().item_popup.太强按钮);
    wait_until([&] { return votes[0] != nullptr; });
    EXPECT_EQ(votes[0]->点赞次数.text, "1");
}

} // namespace
