// The home page and the ways into a match.

#include "tests/tour/tour.h"

using engine::List;

namespace {

// Goes through what a new account meets, from the daily reward to the season road, and logs in
// again at the end to see that the reward is given once a day.
TEST_P(Tour, TheHomePageOfANewcomer)
{
    log_in([](账号信息& account) { account.jf = 1000, account.mrdl = 0; });
    auto& lobby = scene().lobby;
    auto& profile = scene().profile;
    stop("daily-reward", lobby.每日登陆奖励.确认按钮);
    press(lobby.每日登陆奖励.确认按钮);
    stop("home-newcomer", lobby.匹配排位选择.开始按钮);
    // A page that isn't open yet may be pressed, but the home page has to stay the current one.
    press(lobby.常规导航.未开放提示[1]);
    EXPECT_EQ(lobby.常规导航.当前点击页面, lobby.常规导航.主页);

    press(profile.近期战绩button);
    stop("recent-results-empty", profile.返回button);
    EXPECT_FALSE(hand().spot_of(lobby.大页面.签到按钮));
    press(profile.返回button);

    press(lobby.大页面.更新按钮);
    stop("release-notes", lobby.更新内容.关闭按钮);
    EXPECT_FALSE(hand().spot_of(profile.聊天室button));
    // Each older version is chosen from the list once, with version 1 at option 0. The text is
    // noted before each choice, as the index alone wouldn't show that the content has changed with
    // it.
    for (int version = 1; version < 最新版本; ++version) {
        press(lobby.更新内容.版本选择, 0.1);
        if (version == 1)
            stop("release-notes-versions", lobby.更新内容.版本选择);
        const std::string shown_before = lobby.更新内容.更细单例赋予内容[0].更新内容text[0].text;
        // The options can only be found while the list is open, so the view is taken anew between
        // opening it and pressing at the middle of one.
        hand().look();
        hand().press_at(hand().view().options().at(std::size_t(version - 1)).middle(), 0.1);
        EXPECT_EQ(lobby.更新内容.版本选择.index, version - 1);
        EXPECT_NE(lobby.更新内容.更细单例赋予内容[0].更新内容text[0].text, shown_before);
        stop("release-notes-" + std::to_string(version), lobby.更新内容.关闭按钮);
    }
    press(lobby.更新内容.关闭按钮);

    press(lobby.大页面.图鉴按钮);
    press(lobby.图鉴.返回按钮);
    EXPECT_FALSE(lobby.角色相册.visible());

    // The second click must not reach through to the road that is opening: it has to stand at its
    // beginning, with nothing to collect and the daily challenge locked.
    double_click(lobby.匹配排位选择.开始按钮);
    wait(2);
    stop("season-road-newcomer", lobby.赛季路程.关闭按钮);
    EXPECT_EQ(lobby.赛季路程.卷轴移动.position.x, 0) << "the road opened somewhere else";
    EXPECT_FALSE(lobby.赛季路程.领取按钮.active);
    EXPECT_FALSE(lobby.赛季路程.视图按钮[lobby.赛季路程.每日挑战].interactable);

    start();
    log_in_again();
    EXPECT_EQ(match().玩家当前星能, 500 + 每日登录星能);
    EXPECT_FALSE(scene().lobby.每日登陆奖励.active);
}

// Another client plays three matches on the same account before the game logs in. They end at
// places 6, 3 and 1, so newest first reads 1, 3, 6, and the fourth cell stays empty.
TEST_P(Tour, TheRecentResultsShowTheNewestFirst)
{
    log_in([this](账号信息&) {
        Player earlier(port());
        earlier.log_in("traveller");
        for (int place : {6, 3, 1})
            earlier.play(finished_match(place));
    });
    press(scene().profile.近期战绩button);
    stop("recent-results", scene().profile.返回button);
    auto& cells = scene().lobby.近期表现.头像单例控制;
    EXPECT_EQ(cells[0].排名.text + cells[1].排名.text + cells[2].排名.text, "136");
    EXPECT_FALSE(cells[3].active);
    press(scene().profile.返回button);

    // The place is changed in the server's books behind the game's back. Only a page that is
    // filled again from the new login can show the 2.
    books().run("UPDATE records SET place = 2 WHERE place = 1 AND account > 206");
    match().网络信息传递模块->像服务器发送账号密码验证(match().当前登陆账号, match().当前登陆密码); // as after each match
    wait(3);
    press(scene().profile.近期战绩button);
    EXPECT_EQ(cells[0].排名.text, "2");
    press(scene().profile.返回button);
    // Switches to the language this tour doesn't run in, which is why the expected words below
    // look swapped.
    scene().texts.翻译共用.玩家选择调整语言(english() ? 0 : 1);
    press(scene().profile.近期战绩button);
    EXPECT_EQ(cells[0].排名text.text, english() ? "排名" : "Rank");
}

// Chooses the last avatar and the second frame. The account keeps them counted from one, so index
// 头像数量 - 1 is stored as 头像数量 and index 1 as 2.
TEST_P(Tour, AnAvatarAndAFrameAreChosenAndKept)
{
    log_in([](账号信息& account) { account.yytx = {0, 7, 头像数量 - 1}, account.vip = 1, account.vipsyts = 3; });
    auto& profile = scene().profile;
    press(profile.头像);
    stop("avatar-picker", profile.关闭选择按钮);
    press(profile.角色头像设置[头像数量 - 1]);
    press(profile.头像);
    press(profile.角色头像框设置[1]);
    press(profile.头像);
    // A press outside the picker has to close it like its button does, or the home page couldn't
    // be reached at the next stop.
    hand().press_at({-1800, 0}); // beside the window
    wait(1);
    stop("home", scene().lobby.匹配排位选择.开始按钮);

    start();
    log_in_again();
    EXPECT_EQ(match().本局帐号信息.wjtx, 头像数量);
    EXPECT_EQ(match().本局帐号信息.txk, 2);
}

TEST_P(Tour, TheSeasonRoadOfTheTestBuild)
{
    log_in([](账号信息& account) { account.jf = 4500; });
    // The flag is set after the login and before the road is opened, as the road has to show the
    // test build's notices when it appears.
    match().测试BATE版本 = true;
    auto& road = scene().lobby.赛季路程;
    press(scene().lobby.匹配排位选择.开始按钮);
    wait_until([&] { return road.测试版本提示内容.visible(); });
    EXPECT_TRUE(road.测试版本显示内容.visible());
    stop("season-road-test-build", road.关闭按钮);
}

// Follows the road with a seasoned account through the daily challenge, the peak road and the
// rewards. What was collected must be the same after a restart.
TEST_P(Tour, TheSeasonRoadGivesPetsAndAFrame)
{
    log_in([](账号信息& account) { account.jf = 8300, account.pwlscs = 2, account.ljnl = 12; });
    auto& lobby = scene().lobby;
    auto& road = lobby.赛季路程;
    stop("home-seasoned", lobby.匹配排位选择.开始按钮);
    press(lobby.匹配排位选择.领取奖励显示关闭, 3);
    EXPECT_TRUE(hand().spot_of(road.领取按钮));
    press(road.关闭按钮);
    press(lobby.匹配排位选择.开始按钮);
    stop("daily-challenge", road.关闭按钮);
    press(lobby.排位激励.排位积分拇指);
    stop("double-points", road.关闭按钮);
    press(lobby.排位激励.每日挑战拇指);
    press(lobby.排位激励.放弃按钮, 4);
    stop("season-road", road.战斗button);
    EXPECT_TRUE(hand().spot_of(road.终焉之眼按钮));

    press(road.视图按钮[road.巅峰之路], 3); // also when the day's challenge is over
    stop("peak-road", lobby.巅峰之旅.战斗button);
    // Going back to the season road has to undo the choice of the peak road, which leaves the
    // value at -1.
    press(road.视图按钮[road.赛季之路], 4);
    EXPECT_EQ(match().当日巅峰之旅, -1);
    // The road follows the hand one to one: a drag from -1000 to 1000 moves it by 2000, give or
    // take 1. The starting position doesn't matter, as it is read first.
    float before = road.卷轴移动.position.x;
    hand().drag({-1000, 0}, {1000, 0});
    EXPECT_NEAR(road.卷轴移动.position.x, before + 2000, 1);
    // The same button brings up both lists, the schools at the first press and the heroes at the
    // second.
    for (const char* list : {"season-road-schools", "season-road-heroes"}) {
        press(road.列表按钮);
        stop(list, road.关闭按钮);
    }
    press(road.领取按钮, 3);
    stop("season-rewards", lobby.道具奖励.收下按钮);
    press(lobby.道具奖励.收下按钮);
    EXPECT_FALSE(road.领取按钮.active || lobby.匹配排位选择.领取奖励显示关闭.active);

    const int energy = match().玩家当前星能, shards = match().玩家当前英灵碎片;
    const List<int> items = match().玩家道具数量;
    start();
    log_in_again();
    EXPECT_EQ(match().玩家当前星能, energy);
    EXPECT_EQ(match().玩家当前英灵碎片, shards);
    EXPECT_EQ(match().玩家道具数量, items);
    EXPECT_EQ(match().本局帐号信息.cw, (List<int>{1, 2}));
    EXPECT_TRUE(scene().profile.角色头像框设置[2].active);
}

// The training page writes its own locks into the place where the lobby keeps those of the items.
// This checks that closing the page puts the earlier value back.
TEST_P(Tour, ALookAtTheTrainingKeepsTheItemsLocks)
{
    log_in();
    auto& chooser = scene().lobby.匹配排位选择;
    auto& setup = scene().lobby.匹配模式;
    constexpr int hero_lock = 2;
    // Put in by hand as a lock that was there before. Choosing option 3 in each list turns it into
    // 103, and closing has to restore 101.
    match().当前道具使用情况[hero_lock] = 101;
    press(chooser.右按钮);
    stop("home-training", chooser.开始按钮);
    double_click({1000, -750}); // the corner where the next page has the button that begins the match
    for (int list = 0; list < setup.锁定类型图片.size(); ++list) {
        press(setup.锁定类型图片[list]);
        stop("training-list-" + std::to_string(list), setup.返回按钮);
        press(setup.显示内容数量[3]);
    }
    stop("training", setup.关闭按钮);
    EXPECT_EQ(match().当前道具使用情况[hero_lock], 103);
    press(setup.关闭按钮);
    EXPECT_EQ(match().当前道具使用情况[hero_lock], 101);
    EXPECT_TRUE(hand().spot_of(chooser.开始按钮));
}

// The return to the main page comes with a login whose answer may arrive after the player has
// already gone on. That answer must not bring the navigation and the home page back over the
// training page.
TEST_P(Tour, TheLoginAfterAMatchLeavesAnOpenedPageAlone)
{
    log_in();
    auto& lobby = scene().lobby;
    auto& chooser = lobby.匹配排位选择;
    begin_match();
    match().存档读档数据调用->删除存档(); // the server has the result by then
    match().恢复到主页面UI();
    wait_until([&] { return hand().spot_of(chooser.开始按钮).has_value(); });
    press(chooser.开始按钮, 4);
    // An assertion, since the checks after it mean nothing if the page never opened.
    ASSERT_TRUE(lobby.匹配模式.visible());
    EXPECT_FALSE(lobby.常规导航.visible());
    EXPECT_FALSE(lobby.大页面.visible());
    stop("training-after-a-match", lobby.匹配模式.关闭按钮);
}

// The same race as in the test before, but with a tab pressed as soon as it can be reached and
// with the saved match left in place.
TEST_P(Tour, ATabPressedRightAfterAMatchKeepsItsPageOpen)
{
    log_in();
    begin_match();
    match().恢复到主页面UI();
    wait_until([&] { return hand().spot_of(tab(album_tab)).has_value(); });
    press(tab(album_tab), 4);
    EXPECT_TRUE(scene().lobby.角色相册.visible());
}

// All seven days are marked as taken, so no hint is shown at first. A week later the marks have to
// be cleared while the lobby stays open, and Monday, at index 0, is today's again.
TEST_P(Tour, ANewDayComesToAnOpenLobby)
{
    set_date(2026, 3, 2, 23);
    log_in([](账号信息& account) { account.zqd = engine::List<int>::of(7, 1); });
    auto& lobby = scene().lobby;
    EXPECT_FALSE(lobby.大页面.签到提示.visible());
    set_date(2026, 3, 9, 8);
    wait_until([&] { return hand().spot_of(lobby.每日登陆奖励.确认按钮).has_value(); });
    press(lobby.每日登陆奖励.确认按钮);
    EXPECT_TRUE(lobby.大页面.签到提示.visible());
    press(lobby.大页面.签到按钮, 2);
    EXPECT_EQ(lobby.周登录.牌子内容更新[0].state, "today");
    stop("sign-in of a new week", lobby.周登录.牌子内容更新[0]);
}

// The page still shows Monday when Tuesday has begun. A press on Monday's sign must not mark it as
// taken, and once the lobby has caught up, the sign at index 1 is today's.
TEST_P(Tour, ASignInPageLeftOpenOverMidnightGivesNothingOfTheOldDay)
{
    set_date(2026, 3, 2, 23, 59); // a Monday
    log_in();
    auto& lobby = scene().lobby;
    press(lobby.大页面.签到按钮, 2);
    set_date(2026, 3, 3, 0, 1);
    // The short wait matters: the press has to come before the lobby has noticed the new day.
    press(lobby.周登录.牌子内容更新[0], 0.5);
    EXPECT_FALSE(lobby.周登录.牌子内容更新[0].已获取提示.active);
    wait_until([&] { return hand().spot_of(lobby.每日登陆奖励.确认按钮).has_value(); });
    press(lobby.每日登陆奖励.确认按钮);
    press(lobby.大页面.签到按钮, 2);
    EXPECT_EQ(lobby.周登录.牌子内容更新[1].state, "today");
    stop("sign-in after midnight", lobby.周登录.牌子内容更新[1]);
}

TEST_P(Tour, ANewDayComesToAnOpenLobbyAlsoWhereTheServersClockIsBehind)
{
    // Atomic, because the server may ask for the time from another thread while the test switches
    // it.
    std::atomic<bool> behind = false;
    // The previous clock is captured by value before it is replaced. Calling server_options.now
    // inside the lambda instead would make it call itself without end.
    server_options.now = [&behind, now = server_options.now] { return behind ? engine::Date{2026, 3, 2, 23, 59} : now(); };
    set_date(2026, 3, 2, 23, 59);
    log_in();
    behind = true;
    // Long enough to take the game's clock from 23:59 past midnight while the server stays at
    // 23:59. The reward may only appear when the server, too, has reached the new day.
    wait(90);
    EXPECT_FALSE(scene().lobby.每日登陆奖励.visible());
    behind = false;
    wait_until([&] { return hand().spot_of(scene().lobby.每日登陆奖励.确认按钮).has_value(); }, 90);
}

// The same account plays on a second client while the first one sits idle in the lobby. At
// midnight the lobby has to stop with its error page, and the match elsewhere must still be able
// to hand in its result.
TEST_P(Tour, AnOpenLobbyEndsNoMatchThatIsPlayedElsewhereAtMidnight)
{
    set_date(2026, 3, 2, 23, 59);
    log_in();
    wait(15); // its connection closes
    Player elsewhere(port(), 1);
    elsewhere.log_in("traveller");
    elsewhere.begin_match();
    wait_until([&] { return match().重要错误返回调用->visible(); }, 90);
    EXPECT_EQ(elsewhere.ask("Vkr_XinXiChuanShu", engine::write_json(finished_match(1))), "2");
    EXPECT_EQ(elsewhere.log_in("traveller").cj, 1);
}

TEST_P(Tour, AVoteReachesTheServerAsItWasCast)
{
    log_in();
    auto& lobby = scene().lobby;
    press(tab(boards_tab), 2);
    press(lobby.排行榜.按钮image[4]);
    // The schools are filled in some time after the page opens, and the picture is the sign that
    // they can be pressed.
    wait_until([&] { return lobby.平衡投票.流派分类[2].sprite != nullptr; });
    press(lobby.平衡投票.流派分类[2]);
    press(lobby.强弱建议.强);
    // A second account asks for the tally, so the vote is read from the server and not from the
    // client that cast it.
    Player other(port());
    other.log_in("another");
    EXPECT_EQ(other.ask("Vkr_HQ_JY_PM", "", "Vkr_PM_JY"), "[0,2,1,0]"); // school 2: once too strong, never too weak
}

// Items are switched on in the lobby but paid for in the match. The counts are followed from the
// purchase through the match to a new login, where only 天权 may be one lower.
TEST_P(Tour, AnItemIsOnlySpentForWhatItDoes)
{
    // 摇光 and 天枢 begin at zero and have to be bought first. They are the slots 0 and 6 that are
    // switched on further down.
    log_in([](账号信息& account) { account.djcs = {0, 0, 9, 9, 9, 9, 0, 9}, account.xn = 5000; });
    auto& lobby = scene().lobby;
    press(tab(shop_tab));
    for (int item : {物品::摇光, 物品::天枢}) {
        press(lobby.店铺.单例显示关闭控制[item]);
        press(lobby.道具购买.确认按钮);
    }
    const List<int> owned = match().玩家道具数量;
    press(tab(growth_tab), 2);
    auto& items = lobby.道具.预制体更新;
    for (int item : {物品::摇光, 物品::天枢})
        for (int times = 0; times < 2; ++times) { // the second press only says when it will be paid
            press(items[item]);
            EXPECT_TRUE(items[item].开启状态);
            EXPECT_EQ(items[item].道具数量.text, std::to_string(owned[item]));
        }
    // This item shows its price at once, 9 becoming 8, while the choice of the lock is open.
    // Leaving without a choice has to give it back.
    press(items[物品::天权]);
    EXPECT_EQ(items[物品::天权].道具数量.text, "8");
    press(lobby.道具锁定.返回按钮);
    EXPECT_FALSE(items[物品::天权].开启状态) << "nothing was locked";
    EXPECT_EQ(items[物品::天权].道具数量.text, "9");
    EXPECT_EQ(match().当前道具使用情况, (PerSlot<>{{{1, 0, 0, 0, 0, 0, 1, 0}}}));

    press(tab(home_tab));
    begin_with_a_locked_referee(鸡裁判);
    press(scene().texts.裁判简介.关闭按钮);
    auto& dealer = scene().cards.发牌总控;
    // The first refresh is free and the second costs 20. The gold is read just before each press,
    // so other income doesn't disturb the difference.
    for (int paid : {0, 20}) {
        EXPECT_EQ(dealer.刷新_text.text, paid > 0 ? "20" : english() ? "Free" : "免费");
        const int gold = dealer.玩家金币();
        press(dealer.刷新按钮);
        EXPECT_EQ(dealer.玩家金币(), gold - paid);
    }
    start();
    log_in_again();
    // The comparison counts as 1 for 天权 and 0 for the other two, so with nine owned, eight are
    // expected.
    for (int item : {物品::摇光, 物品::天权, 物品::天枢})
        EXPECT_EQ(match().玩家道具数量[item], owned[item] - (item == 物品::天权)) << item;
}

TEST_P(Tour, ASavedMatchStandsBeforeANewOne)
{
    log_in();
    begin_match();
    start();
    log_in_again();
    stop("home-with-a-saved-match", scene().lobby.匹配排位选择.开始按钮);
    press(tab(growth_tab)); // a message says why it stays closed
    EXPECT_FALSE(scene().lobby.局外控制.visible());
    // The place is noted while the button can be reached. The later presses go there blindly,
    // whatever lies on top by then, as those of an impatient player would.
    const auto start_button = hand().spot_of(scene().lobby.匹配排位选择.开始按钮);
    for (int impatient = 0; impatient < 6; ++impatient) {
        hand().press_at(*start_button);
        wait(0.3);
    }
    // Six presses must neither close the dialog again nor open the season road behind it.
    EXPECT_TRUE(hand().spot_of(scene().resume_dialog.载入按钮));
    EXPECT_FALSE(scene().lobby.赛季路程.active);
    press(scene().resume_dialog.返回按钮);
    for (int click = 0; click < 3; ++click) { // on the corner where the dialog then has another button
        hand().press_at({110, -785});
        wait(0.3);
    }
    press(scene().resume_dialog.返回按钮);
    EXPECT_TRUE(match().当前有存档判定);
    EXPECT_TRUE(hand().spot_of(tab(boards_tab)));
}

// Leaves a match while a hero is being chosen, changes the name and then the picture from the
// lobby, and resumes after each. The saved match must take both from the account and not from its
// own file.
TEST_P(Tour, ASavedMatchGoesOnUnderTheNameAndThePictureThatWereChosenSince)
{
    log_in([](账号信息& account) { account.xn = 5000, account.yytx = {0, 7}; });
    play_until([&] { return hand().spot_of(scene().staging.选人页面.角色模块[0]).has_value(); });
    // Used after both changes, so the name is also checked a second time, when only the picture
    // has changed since.
    const auto go_on = [&] {
        press(scene().resume_button, 2);
        press(scene().resume_dialog.载入按钮, 5);
        play_rounds(0);
        EXPECT_EQ(match().玩家全局信息存储[0].wjmc, "Puppet");
        EXPECT_EQ(match().战况(0).当前玩家名称, "Puppet");
    };
    start();
    log_in_again();
    press(tab(shop_tab));
    press(scene().lobby.店铺.单例显示关闭控制[10]);
    type(scene().lobby.改名.当前输入名字, "Puppet");
    // Confirms with the Enter key, where the shop's test uses the button.
    enter(scene().lobby.改名.当前输入名字);
    press(tab(home_tab));
    go_on();
    EXPECT_GE(match().当前匹配难度等级, 3) << "the results page shows it";

    start();
    log_in_again();
    press(scene().profile.头像);
    press(scene().profile.角色头像设置[7]);
    go_on();
    // The picture at index 7 is stored as 8, as in the account.
    EXPECT_EQ(match().战况(0).玩家头像编号, 8);
}

// Follows the points through giving up and buying back: 6050 while the match can go on, 5950 once
// it is given up, 6050 again with the card.
TEST_P(Tour, ARankedMatchGivenUpCostsPointsUntilTheCardIsBought)
{
    constexpr int escape_card = 8;
    log_in([](账号信息& account) { account.jf = 6050, account.xn = 1000, account.pwjlcs = 1, account.pwlscs = 2; });
    begin_with_a_locked_referee(兔裁判);
    start();
    log_in_again();
    EXPECT_EQ(scene().profile.数据更新内容[0].text, "6050") << "it can still go on";
    auto& dialog = scene().resume_dialog;
    press(scene().lobby.匹配排位选择.开始按钮, 2);
    // A ranked match asks once more before it is given up, and only the second button takes the
    // points.
    press(dialog.放弃按钮);
    stop("give-up", dialog.取消放弃按钮);
    press(dialog.确认放弃按钮, 2);
    EXPECT_EQ(scene().profile.数据更新内容[0].text, "5950");
    EXPECT_EQ(match().玩家当前逃跑次数, 1);
    auto& lobby = scene().lobby;
    // The cost follows the points at once: 2 at 5950 and 4 at 6050, so a tier begins between them.
    // Both changes have to show without a new login.
    EXPECT_EQ(lobby.道具.预制体更新[0].当前激活消耗数量, 2) << "of a lower tier";

    press(tab(shop_tab));
    press(lobby.店铺.单例显示关闭控制[escape_card]);
    stop("lobby-shop-escape-card", lobby.道具购买.取消按钮);
    press(lobby.道具购买.确认按钮);
    EXPECT_EQ(scene().profile.数据更新内容[0].text, "6050");
    EXPECT_EQ(lobby.道具.预制体更新[0].当前激活消耗数量, 4);
    start();
    log_in_again();
    EXPECT_EQ(match().玩家当前逃跑次数, 0);
    EXPECT_EQ(match().游戏本局玩家积分, 6050);
    EXPECT_EQ(match().本局帐号信息.pwjlcs, 0) << "the daily challenge is over";
}

// The language is changed while the saved training waits, so the dialog must take its words from
// the new one.
TEST_P(Tour, ASavedTrainingIsShownInTheNewLanguageAndGivenUpWithItsLocks)
{
    log_in();
    begin_match(鼠裁判, 20);
    start();
    log_in_again();
    scene().texts.翻译共用.玩家选择调整语言(english() ? 0 : 1);
    auto& dialog = scene().resume_dialog;
    press(scene().lobby.匹配排位选择.开始按钮, 2);
    EXPECT_EQ(dialog.放弃text.text, english() ? "放弃" : "Quit");
    EXPECT_TRUE(dialog.碎片存储内容.text.starts_with(english() ? "玩家积分" : "Player Points"));
    // Unlike a ranked match, a training goes at the first press. It counts as no escape, and the
    // locks it had set are all cleared.
    press(dialog.放弃按钮);
    EXPECT_FALSE(match().当前有存档判定);
    EXPECT_EQ(match().玩家当前逃跑次数, 0);
    EXPECT_EQ(match().当前道具使用情况, PerSlot<>{});
    wait(1);
    // Nothing of the training that was given up may be left in the match that follows.
    expect_next_match_as_new();
}

} // namespace
