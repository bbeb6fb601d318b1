// What the screen tells of the players: character panels, talents, a fighter's schools and the standings.

#include "tests/tour/tour.h"

// Near the left edge of the canvas, whose middle is the origin. A press here closes an open
// window.
constexpr engine::Vec2 beside_the_windows{-1700, 200};

TEST_P(Tour, PanelDetails)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& panel = scene().hud.右下角角色信息控制;
    auto& dealer = scene().cards.发牌总控;
    press(panel.底板);
    stop("panel-details-empty", panel.关闭详情);
    // While the details are open, the dealer's button behind them must not be within reach.
    EXPECT_FALSE(hand().spot_of(dealer.随机按钮));
    press(panel.关闭详情);

    // A piece stays on the panel from the shop in which it was taken.
    auto& record = match().玩家全局信息存储[0];
    match().当前战斗回合数 = 19;
    record.jsmc = "克苏鲁之眼"; // has the longest texts
    record.zbxz = {10, 7, 5, 9};
    record.ywxz = {1, 2, 3, -1, -1, -1};
    // The record was written directly, so this call has the panel catch up with it before its
    // pictures are checked and pressed.
    match().本地玩家提醒玩家可以更新天赋树了();
    EXPECT_TRUE(panel.装备[3].visible());
    press(panel.底板);
    stop("panel-details", panel.关闭详情);
    for (auto* item : {&panel.装备[2], &panel.遗物图片[1]}) {
        press(*item);
        press(scene().item_popup.关闭按钮);
    }
    hand().press_at(beside_the_windows);
    EXPECT_FALSE(panel.详情.visible());
    panel.自身装备变为诅咒状态();
    wait(0.5);
    stop("panel-cursed", scene().ready_button);
}

TEST_P(Tour, PanelTalents)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& panel = scene().hud.右下角角色信息控制;
    auto& tree = panel.对应天赋树设置;
    // The level is set in the data of the player's head in the bar, and the call after it has the
    // talent tree take notice.
    const auto reach = [&](int level) {
        scene().hud.角色匹配栏总控制.头像数据字典整理[0].玩家当前等级 = level;
        match().本地玩家提醒玩家可以更新天赋树了();
        wait(1);
    };
    reach(12);
    press(panel.命轮);
    // The spot is taken once and pressed twice, so the second click lands where the button was
    // even if the next row has come up meanwhile. Only the first talent may be chosen by it; the
    // second stays at -1.
    const auto choice = hand().spot_of(tree.右侧技能选择button);
    for (int click = 0; click < 2; ++click)
        hand().press_at(*choice);
    wait(1);
    EXPECT_EQ(match().玩家全局信息存储[0].tfsxz[1], -1) << "a double click chose from the row behind";
    stop("talents-offered", tree.关闭按钮);
    press(tree.关闭按钮);
    stop("panel-talent-waiting", panel.命轮);
    press(panel.命轮);
    // Level 12 allows two choices, and this is the second, so the hint goes out. The third waits
    // for level 15. Right, left, right is stored as 2, 1, 2.
    press(tree.左侧技能选择button);
    EXPECT_FALSE(panel.天赋可以获取提示.visible());
    stop("talents-locked", tree.关闭按钮);
    reach(15);
    press(tree.右侧技能选择button);
    stop("talents-complete", tree.关闭按钮);
    EXPECT_EQ(match().玩家全局信息存储[0].tfsxz, (engine::List<int>{2, 1, 2}));
    hand().press_at(beside_the_windows);
    EXPECT_FALSE(tree.开启关闭状态);
}

TEST_P(Tour, PanelsInAFight)
{
    log_in();
    begin_match(鸡裁判, 0);
    play_rounds(1);
    press(scene().ready_button, 4);
    auto& opponent = scene().hud.左下角角色信息控制;
    auto& tooltip = scene().arenas[0].beside[1].角色阵亡信息关闭;
    press(tooltip.调用角色信息->角色_spine动画, 0.5);
    stop("fighter-schools", tooltip);
    // The tooltip was opened by a press on the fighter and is closed by a press on itself.
    press(tooltip, 0.1);
    EXPECT_FALSE(tooltip.visible());

    press(opponent.底板, 0.5);
    stop("opponent-details", opponent.关闭详情);
    press(opponent.关闭详情, 0.3);
    press(opponent.命轮, 0.3);
    stop("opponent-talents", opponent.对应天赋树设置.关闭按钮);
    press(opponent.对应天赋树设置.关闭按钮, 0.3);
    scene().hud.回合显示.播放回合(2);
    wait(0.5);
    stop("round-banner", opponent.命轮);
}

TEST_P(Tour, PanelOfStandings)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& bar = scene().hud.角色匹配栏总控制;
    auto& dealer = scene().cards.发牌总控;
    dealer.刷新金币和利息(1000, false);
    for (int card = 0; card < 4; ++card) {
        // The same card is put up at place 1 and taken four times, which should bring the player's
        // own entry to level 2.
        dealer.卡片展开控制.放上卡牌(1, {match().当前可用流派[0], 16});
        press(dealer.卡片展开控制.四张卡牌控制[1]);
    }
    match().玩家获得装备or遗物返回("鼠鼠", 1, int(鼠鼠::战斗鼠), false);
    const auto& own = *bar.查找玩家头像(0);
    EXPECT_EQ(own.玩家等级.text, "LV.2");
    EXPECT_EQ(own.攻击伤害.text, "5");
    EXPECT_TRUE(own.战斗准备中.active);

    press(scene().ready_button, 12);
    press(bar.点击显示按钮, 0.5);
    press(bar.简化版角色头像控制[4], 0.5);
    EXPECT_EQ(bar.当前所在场地, 3);
    // Heads 2 to 7 get the states 0, 1, 2, 0, 1, 2, so each shows twice in the picture.
    for (int face = 0; face < 6; ++face)
        bar.简化版角色头像控制[2 + face].显示聊天小表情状态(face % 3);
    bar.设置对战组合位置({6, 7}, 4, true, false);
    bar.设置场景几战斗结束(1);
    bar.简化版角色头像控制[2].设置自身为损失血量(12);
    wait(0.5);
    stop("standings-pairs", bar.对战连线button[0]);

    play_rounds(1);
    // A reference to the bar's own data: the streaks, the state and the final place written here
    // count once 显示正常血量排序状态 sorts the heads, so that call comes after them.
    auto& players = bar.头像数据字典整理;
    players[1].当前连胜状态 = 5;
    players[2].当前连胜状态 = -5;
    players[3].玩家状态编号 = 1;
    players[4].出局排名第几 = 8;
    bar.显示正常血量排序状态();
    // One change down and one up, to have both signs in the picture.
    bar.更新玩家几掉血显示(5, -3);
    bar.更新玩家几掉血显示(6, 2);
    wait(1);
    stop("standings-ranked", scene().ready_button);
}
