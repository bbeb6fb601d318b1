// The figures of a fight, and the board with its three pages.

#include "tests/tour/tour.h"

TEST_P(Tour, FightStatistics)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& row = scene().cards.发牌总控.卡片展开控制;
    auto& tabs = scene().hud.外部统计总控制;
    auto &right = scene().hud.统计面板01, &left = scene().hud.统计面板02;
    press(row.右侧数据显示按钮控制);
    stop("statistics-before-a-fight", row.左侧卡牌显示按钮控制);
    press(row.左侧卡牌显示按钮控制);

    play_until([&] { return scene().fighter(0).开始战斗判定; });
    wait(3);
    // Nine rows of mixed content: odd schools deal 法术 and even ones 物理, the amounts run from 30 to
    // 270, and the next figure cycles through 0, 110 and -110 for schools 1, 2 and 3.
    for (int school = 1; school < 10; ++school) // more rows than the list shows at once
        right.添加伤害类型战斗数据(
            0, "", school % 2 ? "法术" : "物理", 30.0f * float(school), float(school % 3 - 1) * 110, school, 18);
    press(row.右侧数据显示按钮控制);
    EXPECT_EQ(right.玩家名称.text, match().玩家全局信息存储[0].wjmc);
    EXPECT_TRUE(left.多模块联动内容控制[0].技能名称及累计攻击次数.text.starts_with(english() ? "Attack" : "普攻"));
    stop("statistics-damage", row.左侧卡牌显示按钮控制);

    EXPECT_TRUE(hand().wheel(right.列表, -5));
    // The list stands at 1 before it is scrolled, so a smaller value shows that there was more
    // than fits.
    EXPECT_LT(right.列表.vertical, 1);
    // A tab changes the left panel only, so the right one must still show damage. The switch
    // button then moves the right one.
    press(tabs.位置image[4], 0.2);
    EXPECT_EQ(left.当前点击的是位置几, int(统计类型::治疗));
    EXPECT_EQ(right.当前点击的是位置几, int(统计类型::伤害));
    press(tabs.切换按钮, 0.5);
    EXPECT_EQ(right.当前点击的是位置几, int(统计类型::获得怒火));
    stop("statistics-states", row.左侧卡牌显示按钮控制);
}

TEST_P(Tour, StatisticsBoard)
{
    log_in();
    begin_match(兔裁判, 0);
    play_rounds(1);
    auto& board = scene().hud.统计面板总控制;
    match().当前战斗回合数 = 14; // the others' records already hold what they will wear
    match().当日巅峰之旅 = 3;
    match().玩家全局信息存储[1].zbxz = {0, 1, 2, 3};
    // The last entry is made a player who is out, with no life left and rank 8, so the board has
    // to show that case too.
    auto& last = scene().hud.角色匹配栏总控制.头像数据字典整理[7];
    last.当前玩家生命值 = 0;
    last.出局排名第几 = 8;
    scene().hud.角色匹配栏总控制.头像数据字典整理[1].玩家当前等级 = 12;
    press(scene().match_buttons.statistics);
    stop("board-players", board.关闭按钮);

    // The row is looked up by the player it holds, not by its position, so the order of the board
    // does not matter.
    auto& other = *std::ranges::find(board.列表更新控制, 1, &VKR_05_统计一行列表::锁定玩家几);
    press(other.命数图片);
    stop("board-talents", scene().hud.命数控制展开.关闭按钮);
    press(scene().hud.命数控制展开.关闭按钮);
    press(other.装备图片[0]);
    EXPECT_TRUE(scene().item_popup.visible());
    stop("board-item", scene().item_popup.关闭按钮);
    press(scene().item_popup.关闭按钮);

    auto& grid = board.流派统计显示控制;
    press(board.按钮几image[1]);
    stop("board-members-only", board.关闭按钮);
    // This changes only the running game's copy of the account; the server's record stays as it
    // was.
    match().本局帐号信息.vip = 1;
    press(board.按钮几image[1]);
    press(grid.玩家选择深度提示[1], 2);
    EXPECT_TRUE(grid.所选玩家.text.starts_with(match().玩家全局信息存储[1].wjmc));
    stop("board-grid", board.关闭按钮);

    auto& log = board.历史信息内容控制;
    press(board.按钮几image[2]);
    // The times are texts and are compared as numbers, since as text "10" would come before "9".
    // The earliest event stands first.
    EXPECT_LT(std::stof(log.本轮事件[0].触发时间), std::stof(log.本轮事件.back().触发时间));
    stop("board-log", board.关闭按钮);
    EXPECT_TRUE(hand().wheel(log.创建位置, -5));
    EXPECT_LT(log.创建位置.vertical, 1);
    press(log.筛选按钮[7]);
    stop("board-log-control", board.关闭按钮);
    press(board.关闭按钮);
    EXPECT_FALSE(board.active);
}
