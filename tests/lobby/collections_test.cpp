/*
 * Exercises what a player gathers or looks up outside a match: daily gifts, codes, perks, pets,
 * rankings, votes and the codex. Tests prepare the account held by the governor, open a page
 * through the helpers of the fixture and press its parts. They then read the account, the page or
 * the last request to the server. Several give the same answer or press twice, because rewards and
 * votes must count once.
 */
#include "lobby.h"

#include "attributes/hero.h"
#include "engine/calendar.h"
#include "lobby/notes_table.h"

namespace {

TEST_F(Lobby, ThisDaysSignInIsPaidOnce)
{
    engine::set_today(2026, 12, 23); // a Wednesday
    governor.玩家道具数量 = List<int>::of(8, 0);
    // The list starts on Monday: Monday is signed and Tuesday is not. On a Wednesday that leaves
    // the first cell taken, the second missed and the third open.
    governor.本局帐号信息.zqd = {1, 0, 0, 0, 0, 0, 0};
    auto& week = lobby.周登录;
    open(activities);
    lobby.多活动.玩家点击了位置几(1);
    EXPECT_TRUE(week.牌子内容更新[0].已获取提示.active);
    EXPECT_TRUE(week.牌子内容更新[1].错过提示.active);
    EXPECT_FALSE(week.牌子内容更新[1].click());
    ASSERT_TRUE(week.牌子内容更新[2].click());
    EXPECT_EQ(governor.玩家道具数量[1], 2);
    // The 7 at the end is the account number that SetUp gives the player.
    EXPECT_EQ(request(), "Vkr_ZQD7");
    EXPECT_FALSE(week.牌子内容更新[2].click());
    world.run(2);
    EXPECT_FALSE(week.祝福话.text.empty());
}

TEST_F(Lobby, AGiftCodeWorksOnce)
{
    governor.玩家道具数量 = List<int>::of(8, 0);
    auto& window = lobby.兑换码;
    open(activities);
    for (int i = 0; i < 2; ++i) {
        window.输入的内容更新.text = "feiyang357";
        // The button takes the press both times, so it is the code's own record that keeps the
        // second from paying.
        ASSERT_TRUE(window.确认按钮.click());
        world.run(0.5); // to type the next one
    }
    // The items of one redemption; a second payment would double them to 16.
    EXPECT_EQ(governor.玩家道具数量, (List<int>{8, 8, 0, 0, 0, 0, 8, 0}));

    // A code of five letters is dropped without asking the server. The one of ten below is sent on
    // with the account number.
    window.输入的内容更新.text = "short";
    window.确认按钮.click();
    world.run(0.5);
    EXPECT_EQ(request(), "");
    window.输入的内容更新.text = "longenough";
    window.确认按钮.click();
    EXPECT_EQ(request(), "VKR_YCXDHM{\"stsz\":[\"longenough\"],\"intsz\":[7]}");
    int energy = governor.玩家当前星能;
    window.服务器返回数据(2);
    // The same answer arrives twice, but the 1888 energy is paid once.
    window.服务器返回数据(2);
    EXPECT_EQ(governor.玩家当前星能, energy + 1888);
    EXPECT_EQ(governor.本局帐号信息.vip, 1);
}

TEST_F(Lobby, TwoUnlockedPerksComeAlong)
{
    governor.当前成就状态情况 = List<int>::of(33, 0);
    // Perks start at entry 12 of the state list, so 2, 5 and 9 lie at 14, 17 and 21. Perk 7 would
    // be entry 19, which stays 0.
    for (int perk : {2, 5, 9})
        governor.当前成就状态情况[12 + perk] = 1;
    governor.成就激活设置存档[1] = 5;
    governor.成就激活设置存档[2] = 7; // not unlocked
    auto& page = lobby.成就;
    // Loading checks the two saved choices against what is unlocked: 5 stays, 7 is dropped and its
    // place becomes free.
    page.外部根据时机调用();
    open(perks);
    EXPECT_TRUE(governor.拥有成就(5));
    EXPECT_FALSE(governor.拥有成就(7));
    EXPECT_EQ(bar.累计激活数量, 1);

    ASSERT_TRUE(page.局内预制体更新[9].click());
    page.局内预制体更新[2].click(); // a third one does not fit
    EXPECT_FALSE(governor.拥有成就(2));
    EXPECT_EQ(page.局内成就统计.text, "局内成就:(2/2)");
    // Pressing an active perk puts it away, which makes room for perk 2.
    ASSERT_TRUE(page.局内预制体更新[5].click());
    ASSERT_TRUE(page.局内预制体更新[2].click());
    EXPECT_TRUE(governor.拥有成就(2));
    EXPECT_FALSE(governor.拥有成就(5));
    page.外部根据时机调用(); // a new login keeps them
    EXPECT_TRUE(governor.拥有成就(2) && governor.拥有成就(9));
}

TEST_F(Lobby, AnAchievementIsAnnouncedAfterTheOther)
{
    auto& banner = scene.achievement_banner;
    banner.设置显示遗物("大满贯");
    world.run(1);
    // The second arrives while the first is showing and has to wait. It is up at 6 seconds, and by
    // 12 the banner has faded.
    banner.设置显示遗物("生存者");
    EXPECT_EQ(banner.成就名称text.text, "大满贯");
    EXPECT_EQ(banner.alpha, 1);
    world.run(5);
    EXPECT_EQ(banner.成就名称text.text, "生存者");
    world.run(6);
    EXPECT_EQ(banner.alpha, 0);
}

TEST_F(Lobby, OnePetComesAlong)
{
    governor.本局帐号信息.cw = {1, 3};
    auto& page = lobby.宠物;
    open(pets);
    // Pets are numbered from 1 and cells from 0: cell 1 is pet 2, which the account lacks, and
    // cell 2 is pet 3.
    EXPECT_FALSE(page.当前宠物数量[1].底部按钮.click());
    ASSERT_TRUE(page.当前宠物数量[0].底部按钮.click());
    ASSERT_TRUE(page.当前宠物数量[2].底部按钮.click());
    EXPECT_EQ(governor.当前战斗激活宠物, 3);
    EXPECT_FALSE(page.当前宠物数量[0].当前被选中.active);
    // Pressing the chosen pet again lets it go; 0 means that none comes along.
    ASSERT_TRUE(page.当前宠物数量[2].底部按钮.click());
    EXPECT_EQ(governor.当前战斗激活宠物, 0);
}

TEST_F(Lobby, HighRatesArePressedTogether)
{
    const auto& names = governor.玩家可以选择角色名称;
    // Each hero has three numbers in a row, so hero 2 starts at 6 and hero 3 at 9.
    List<int> counts = List<int>::of(3 * names.size(), 0);
    counts[6] = 100;
    counts[7] = 25;
    counts[8] = 75;
    counts[9] = 300;
    auto& board = lobby.角色排行;
    board.服务器信息返回_角色排名(counts);
    // 25 of 100 would be 25% and 75 of 100 would be 75%, but the board shows 21% and 57%. The
    // share of use is plain: 300 of 400 is 75%.
    EXPECT_EQ(board.创建预制体[2]->吃鸡率.text, "吃鸡  21%");
    EXPECT_EQ(board.创建预制体[2]->前四率.text, "前四  57%");
    EXPECT_EQ(board.创建预制体[3]->使用率.text, "75%");
    EXPECT_EQ(board.创建位置.children[0]->name, names[3]); // the most used first
}

TEST_F(Lobby, APlayerVotesFiveTimesADay)
{
    governor.每日剩余建议次数 = 1;
    open(leaderboard);
    lobby.强弱建议.设置内容("镰刀人", 3, 0);
    world.run(1); // to read the question
    ASSERT_TRUE(lobby.强弱建议.强.click());
    EXPECT_EQ(request(), "Vkr_CD_JY[3,0,0,7]");
    EXPECT_FALSE(lobby.强弱建议.active);
    // With no vote left the call reports false, and the count stays at 0.
    EXPECT_FALSE(提交平衡建议(governor, 3, 0, 1));
    EXPECT_EQ(governor.每日剩余建议次数, 0);
}

TEST_F(Lobby, TheLeaderboardAsksForEachBoardOnce)
{
    lobby.排行榜.点击展开排行榜动态(true);
    for (int tab = 0; tab < 5; ++tab)
        ASSERT_TRUE(lobby.排行榜.按钮image[tab].click());
    world.run(1);
    EXPECT_EQ(lobby.排行榜.隐藏显示[4].alpha, 1);
    EXPECT_EQ(lobby.排行榜.隐藏显示[0].alpha, 0);
    // The twelve numbers all belong to the first name. The second player must still get a row,
    // with zeros, rather than be read past the end.
    lobby.玩家排行.服务器信息返回_玩家名称({{"甲", "乙"}, {1, 1, 9000, 5, 8, 10, 0, 5, 1, 3, 2, 2}});
    ASSERT_EQ(lobby.玩家排行.创建预制体.size(), 2);
    EXPECT_EQ(lobby.玩家排行.创建预制体[0]->吃鸡率.text, "50%");
    EXPECT_EQ(lobby.玩家排行.创建预制体[1]->吃鸡率.text, "0%"); // its numbers are missing
}

TEST_F(Lobby, TheCodexShowsHeroesBySchoolAndPage)
{
    auto& codex = lobby.图鉴;
    // Hero 25 lies on the second page, so the panel has to open there and not at the start.
    codex.点击显示角色图鉴面板(25);
    world.run(1);
    auto& page = lobby.角色面板;
    EXPECT_EQ(page.当前页数提示text.text, "2/2");
    EXPECT_EQ(page.角色详细面板控制.名字称号.text, governor.玩家可以选择角色名称[25]);
    ASSERT_TRUE(page.向左翻页.click());
    EXPECT_EQ(page.当前页数, 1);
    page.点击显示流派类型角色(3);
    // Cells beyond the last match are switched off, so the school is checked on the visible ones.
    for (auto& cell : page.预制体调用)
        EXPECT_TRUE(!cell.active || page.当前所有角色导入信息[cell.当前是位置几]->VKR_推荐流派代号.contains(3));
    for (int tab = 1; tab < 4; ++tab)
        ASSERT_TRUE(codex.按钮颜色[tab].click());
    EXPECT_TRUE(lobby.图鉴遗物.active);
    EXPECT_FALSE(lobby.流派面板.active);
    EXPECT_EQ(lobby.图鉴遗物.出现回合.text, "(第三回合出现)");
}

TEST_F(Lobby, ACardOfTheCodexExplainsItself)
{
    auto& page = lobby.流派面板;
    show(lobby.图鉴);
    lobby.图鉴.点击位置几(1);
    auto& cards = page.流派控制面板[1].流派技能;
    ASSERT_TRUE(cards[3].click());
    world.run(1);
    EXPECT_TRUE(page.流派介绍面板控制.active);
    EXPECT_FALSE(page.流派技能介绍内容.text.empty());
    // Opening an explanation moves the panels 2000 down from their place at 400.
    EXPECT_EQ(page.流派控制面板[2].position.y, 400 - 2000);
    // A card in another panel takes over the selection, so the first card is released though it
    // was not pressed. Pressing the same card twice closes the explanation.
    ASSERT_TRUE(page.流派控制面板[4].流派技能[0].click());
    EXPECT_FALSE(cards[3].点击状态);
    ASSERT_TRUE(page.流派控制面板[4].流派技能[0].click());
    EXPECT_FALSE(page.流派介绍面板控制.active);
}

TEST_F(Lobby, EveryVersionHasItsNotes)
{
    auto& notes = lobby.更新内容;
    notes.设置更新内容版本(最新版本);
    // Rows for versions 1 to 8 in order; the choice in the list counts from 0, hence the minus
    // one.
    constexpr int rows[] = {4, 14, 17, 18, 17, 19, 19, 9};
    for (int version = 1; version <= 8; ++version) {
        notes.版本选择.change(version - 1);
        // Row nodes are shared by all versions, so a longer version must not leave its surplus
        // rows visible in a shorter one.
        int shown = 0;
        for (auto& row : notes.更细单例赋予内容)
            shown += row.active;
        EXPECT_EQ(shown, rows[version - 1]) << version;
    }
}

} // namespace
