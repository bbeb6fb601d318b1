/*
 * Follows a player through the lobby: changing tabs, music, rewards for points, setting up a match
 * and the gates that open with points or time. Nearly all of it hangs on the points, so tests set
 * these first and then open or refresh the page that reads them. Pages fade in and out, so time
 * has to run before their opacity is checked. Limits are tried with the value on either side.
 */
#include "lobby.h"

#include "engine/calendar.h"

namespace {

TEST_F(Lobby, ATabOpensItsPageAndClosesTheLast)
{
    ASSERT_TRUE(bar.点击按钮字体[2].click());
    world.run(1);
    EXPECT_EQ(bar.当前点击页面, 2);
    EXPECT_EQ(lobby.角色相册.alpha, 1);
    EXPECT_EQ(lobby.大页面.alpha, 0);
    // A faded page still lies in the scene, so it must also stop taking presses.
    EXPECT_FALSE(lobby.大页面.takes_input);
    EXPECT_EQ(scene.lobby_ground.rotation.y, 60);

    bar.点击了位置几(1); // the leaderboard takes the whole screen
    world.run(1);
    EXPECT_TRUE(lobby.排行榜.active);
    EXPECT_EQ(bar.alpha, 0);
    bar.排行榜点击了返回();
    world.run(1);
    EXPECT_EQ(bar.alpha, 1);
    EXPECT_EQ(lobby.大页面.alpha, 1);
}

TEST_F(Lobby, TheLeaderboardComesBackAfterItFadedOut)
{
    open(leaderboard);
    // This leaves the board by the tab instead of its own return button, so the fade has to be
    // undone by the next opening.
    bar.点击了位置几(0); // as the login after a fight in the arena does
    world.run(1);
    open(leaderboard);
    EXPECT_EQ(lobby.排行榜.alpha, 1);
}

TEST_F(Lobby, GrowthIsClosedWhileASavedMatchWaits)
{
    governor.当前有存档判定 = true;
    bar.点击了位置几(3);
    // The press is refused with a message, and the bar must stay on the page it was on.
    world.run(1);
    EXPECT_EQ(toast(), "有存档期间，无法修改局外内容");
    EXPECT_EQ(bar.当前点击页面, 0);
}

TEST_F(Lobby, ShopAndGrowthOpenAbove1000Points)
{
    // Exactly 1000 points is not yet enough.
    for (int value : {1000, 1001}) {
        points(value);
        lobby.大页面.更新当前大页面数据信息();
        EXPECT_EQ(bar.点击按钮字体[3].interactable, value > 1000);
        EXPECT_EQ(scene.profile.NEW_擂台按钮.alpha, value > 1000);
    }
}

TEST_F(Lobby, MusicFollowsThePageAlsoWhenTabsChangeQuickly)
{
    engine::AudioClip regular{"regular"}, shop{"shop"};
    bar.常规背景音乐变化 = &regular;
    bar.进入商店音乐变化 = &shop;
    auto& music = *bar.切换背景音乐;
    bar.切换常规背景音效();
    world.run(5);
    EXPECT_EQ(music.clip, &regular);
    EXPECT_FLOAT_EQ(music.volume, 0.5f);

    bar.切换到商店背景音效();
    // 0.2 seconds is too short for the change of track, so two changes overlap. The later one has
    // to win and bring the volume back to its full 0.5.
    world.run(0.2);
    bar.切换常规背景音效(); // back before the shop's track has come
    world.run(2);
    EXPECT_EQ(music.clip, &regular);
    EXPECT_FLOAT_EQ(music.volume, 0.5f);

    // The position is noted before the shop's music takes over, to compare it after the return. Of
    // the last second, about half is spent on the change.
    float left_at = music.time();
    bar.切换到商店背景音效();
    world.run(3);
    EXPECT_EQ(music.clip, &shop);
    bar.切换常规背景音效();
    world.run(1);
    EXPECT_NEAR(music.time(), left_at + 0.5, 0.1); // goes on where it was left
}

TEST_F(Lobby, TheSeasonRoadPaysEveryOpenRewardOnce)
{
    points(1600);
    auto& road = lobby.赛季路程;
    lobby.匹配排位选择.点击进入玩法战斗();
    // 1600 points open the first three rewards. The request below lists their numbers after the
    // account, 7.
    EXPECT_EQ(governor.实时更新可以获得奖励内容编号, (List<int>{0, 1, 2}));
    EXPECT_TRUE(road.领取按钮.active);
    ASSERT_TRUE(road.领取按钮.click());
    EXPECT_EQ(request(), "Vkr_SJJL[7,0,1,2]");
    EXPECT_EQ(governor.本局帐号信息.sjjl, (List<int>{1, 1, 1}));

    // The last request is wiped so that an empty one proves that the second call sent nothing.
    scene.net.网络信息传递模块.刚发送的信息内容 = {};
    road.点击获取所有可以获取的奖励();
    EXPECT_EQ(request(), "");

    points(10000);
    // 35 rewards are marked as paid, which leaves number 35, the thirty-sixth, as the one still
    // open.
    governor.本局帐号信息.sjjl = List<int>::of(35, 1);
    road.更新可以获得奖励内容();
    EXPECT_EQ(governor.实时更新可以获得奖励内容编号, List<int>{35});
}

TEST_F(Lobby, TheRoadIsAsLongAsThePoints)
{
    struct Row {
        int points;
        float scroll, width;
        int badge;
    };
    // The scroll reaches its end just above 8000 points and stays at -13210, while the bar goes on
    // growing to 14606. The badge stays the last one, 7.
    for (Row row :
        {Row{1000, 0, 115, 0}, Row{8000, -12250, 13115, 7}, Row{8001, -13210, 13115, 7}, Row{16000, -13210, 14606, 7}}) {
        points(row.points);
        lobby.赛季路程.active = true;
        lobby.赛季路程.初始展开动画效果();
        // The road unrolls over time, so its final values are read after four seconds.
        world.run(4);
        EXPECT_EQ(lobby.赛季路程.卷轴移动.position.x, row.scroll) << row.points;
        EXPECT_EQ(lobby.赛季路程.控制当前延展位置.size.x, row.width) << row.points;
        EXPECT_EQ(lobby.赛季路程.所有段位激活控制[row.badge].material.name, "彩虹") << row.points;
    }
}

TEST_F(Lobby, TheDailyChallengePaysItsPoolOnce)
{
    points(6500);
    governor.本局帐号信息.pwjlcs = 1;
    governor.本局帐号信息.pwlscs = 2;
    lobby.匹配排位选择.点击进入玩法战斗();
    EXPECT_TRUE(lobby.排位激励.active);
    // Taken before the press, so that a second payment by the direct call below would show as more
    // than 200.
    int energy = governor.玩家当前星能;
    ASSERT_TRUE(lobby.排位激励.放弃按钮.click());
    EXPECT_EQ(request(), "Vkr_MeiRiFQ[7,6500]");
    lobby.排位激励.放弃直接获取当前星能池子奖励();
    EXPECT_EQ(governor.玩家当前星能, energy + 200);
}

TEST_F(Lobby, TheFieldOfTheDayDependsOnDateAndStreakOnly)
{
    engine::set_today(2026, 12, 26);
    points(8000);
    for (int streak = 0; streak < 10; ++streak) {
        governor.本局帐号信息.pwlscs = streak;
        lobby.巅峰之旅.初始化巅峰之旅();
        // Each win in the streak moves the field on by two, wrapping at ten; 6 is replaced by 0.
        // If the day's number were 4, a streak of 1 would give 6 and so field 0.
        int field = (governor.今日固定随机数(0, 10) + 2 * streak) % 10;
        EXPECT_EQ(governor.当日巅峰之旅, field == 6 ? 0 : field);
    }
}

TEST_F(Lobby, AMatchCanBeLockedAndStarted)
{
    auto& setup = lobby.匹配模式;
    lobby.匹配排位选择.点击向右按钮();
    lobby.匹配排位选择.点击进入玩法战斗();
    setup.点击了锁定位置几(1);
    // The cell's index plus 100 is what gets stored, one place after the lock's number: lock 1
    // with cell 5 puts 105 into place 2.
    ASSERT_TRUE(setup.显示内容数量[5].click());
    setup.点击了锁定位置几(2);
    EXPECT_FALSE(setup.显示内容数量[11].click()); // the pig only comes by itself
    ASSERT_TRUE(setup.显示内容数量[9].click());
    setup.点击了锁定位置几(3);
    // The third lock sets the difficulty, which counts from 1, so cell 0 becomes 1.
    ASSERT_TRUE(setup.显示内容数量[0].click());
    EXPECT_EQ(governor.当前道具使用情况[2], 105);
    EXPECT_EQ(governor.当前道具使用情况[3], 109);
    EXPECT_EQ(governor.匹配模式更改了难度编号, 1);
    EXPECT_EQ(setup.锁定类型名称[3].text, "青铜");

    world.run(1);
    ASSERT_TRUE(setup.战斗按钮.click());
    EXPECT_TRUE(governor.匹配模式);
    // Starting the match must not clear the locks chosen before.
    EXPECT_EQ(governor.当前道具使用情况[2], 105);
    world.run(1);
    EXPECT_EQ(scene.lobby_screen.alpha, 0);
    EXPECT_TRUE(scene.staging.选人页面.takes_input);

    lobby.主页面登陆UI.点击返回主页面();
    world.run(1);
    EXPECT_EQ(scene.lobby_screen.alpha, 1);
    EXPECT_EQ(lobby.大页面.alpha, 1);
    EXPECT_FALSE(lobby.更新内容.takes_input);
}

TEST_F(Lobby, LimitBreakOpensAt5000Points)
{
    points(4999);
    bar.点击了位置几(3);
    // The tab accepts the press even below the limit, so the refusal shows in which page takes
    // input afterwards: the items stay open.
    ASSERT_TRUE(lobby.局外控制.按钮文字[lobby.局外控制.破限页].click());
    EXPECT_FALSE(lobby.破限.takes_input);
    EXPECT_TRUE(lobby.道具.takes_input);
    points(5000);
    ASSERT_TRUE(lobby.局外控制.按钮文字[lobby.局外控制.破限页].click());
    EXPECT_TRUE(lobby.破限.takes_input);
    EXPECT_FALSE(lobby.道具.takes_input);
}

TEST_F(Lobby, TheHintsFollowPointsAndClock)
{
    const struct {
        int points, hour, minute;
        bool lessons, arena;
    } cases[] = {
        {9999, 19, 59, true, false}, {10000, 20, 0, false, true}, {1000, 20, 35, true, true}, {1000, 20, 36, true, false}};
    auto& hints = lobby.活动更新提示;
    for (auto& c : cases) {
        points(c.points);
        engine::set_today(2025, 6, 11, c.hour, c.minute);
        hints.开启提示判定();
        EXPECT_EQ(bool(hints.新手引导提示.active), c.lessons) << c.points;
        EXPECT_EQ(bool(hints.擂台赛提示.active), c.arena) << c.minute;
    }
}

TEST_F(Lobby, PointsHaveATierANameAndStars)
{
    struct Row {
        int points;
        const char* name;
        int level;
    };
    // Up to 7999 a star is worth 200 points within its thousand: 1999 leaves 999, which is 4
    // stars. From 8000 the count starts at 1 and grows every 2000, so 17999 gives 1 + 4 = 5.
    // Negative points stay in the lowest tier.
    for (Row row :
        {Row{-500, "青铜", 0}, {1199, "青铜", 0}, {1999, "青铜", 4}, {2000, "白银", 0}, {6999, "王者", 4}, {7000, "荣耀战神", 0},
            {7999, "荣耀战神", 4}, {8000, "巅峰战神", 1}, {10000, "巅峰战神", 2}, {17999, "巅峰战神", 5}}) {
        EXPECT_EQ(lobby.段位.返回段位名称(row.points), row.name) << row.points;
        EXPECT_EQ(lobby.段位.返回小段位等级(row.points), row.level) << row.points;
    }
    governor.当前设置语言编号 = 1;
    EXPECT_EQ(lobby.段位.返回段位名称(7000), "Glory Ares");
}

} // namespace
