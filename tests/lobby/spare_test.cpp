/*
 * Tries out lobby pieces one by one, each created alone in an empty world without the scene. A
 * test calls the piece directly, lets the world run where something moves or fades, and reads the
 * nodes afterwards.
 */
#include "engine/world.h"
#include "lobby/spare/player_badge.h"
#include "lobby/spare/sale_cell.h"
#include "lobby/spare/start_scroll.h"
#include "lobby/spare/tab_bar.h"
#include "lobby/spare/test_end_panel.h"
#include "lobby/spare/windows.h"

#include <gtest/gtest.h>

namespace {

struct SpareLobby : testing::Test {
    engine::World world;
};

TEST_F(SpareLobby, ATabShowsItsPageAndPutsTheLastOneAway)
{
    auto& bar = world.create<UI_主页上方功能按钮控制>("标签栏");
    bar.点击位置几(2);
    world.run(1);
    EXPECT_EQ(bar.按钮光.position.x, -400);
    EXPECT_EQ(bar.对应UI页面控制[0].alpha, 0);
    EXPECT_TRUE(bar.对应UI页面控制[2].takes_input);
}

TEST_F(SpareLobby, TheScrollUnrollsAndRollsUpAgain)
{
    auto& scroll = world.create<UI_初始页面UI控制>("卷轴");
    scroll.设置转换到主页面();
    world.run(2);
    EXPECT_TRUE(scroll.隐藏初始按键.takes_input);
    EXPECT_FALSE(scroll.假画布.active);
    scroll.设置进入到闯关页面();
    world.run(2);
    EXPECT_EQ(scroll.控制主页面UI.alpha, 1);
    EXPECT_FALSE(scroll.画布展开.active);
}

TEST_F(SpareLobby, AtMostOneMainWindowIsOpen)
{
    auto& windows = world.create<UI_当前主要窗口控制>("窗口");
    engine::Node* all[] = {&windows.神域窗口, &windows.主页面窗口, &windows.副本页面窗口, &windows.战斗页面窗口};
    // Values 0 to 3 each keep one window open; 4 stands for none of them, so all four must be
    // closed.
    for (int kept = 0; kept <= 4; ++kept) {
        windows.保留窗口(kept);
        for (int i = 0; i < 4; ++i)
            EXPECT_EQ(bool(all[i]->active), i == kept);
    }
}

TEST_F(SpareLobby, AFoundPlayerShowsPointsAndNoLine)
{
    auto& badge = world.create<匹配玩家脚本控制>("玩家");
    // The line is switched on first, so that setting the player's data has something to hide.
    badge.设置连线材质并显示({"通话"}, false);
    badge.设置匹配玩家数据(2, 1, 3040);
    EXPECT_FALSE(badge.连线设置.active);
    EXPECT_EQ(badge.积分text.text, "3040");
}

TEST_F(SpareLobby, AThingOnSaleShowsCountAndPrice)
{
    auto& cell = world.create<UI_售卖物品控制>("商品");
    cell.设置装备("药水", 3, 120);
    EXPECT_EQ(cell.数量.text + " " + cell.价格.text, "3 120");
}

TEST_F(SpareLobby, TheEndOfATestVersionLeavesItsPanelOpen)
{
    auto& panel = world.create<VKR_000_游戏测试内容完成提升>("测试结束");
    // The button takes the click, but that must not close the panel.
    EXPECT_TRUE(panel.支持按钮.click());
    EXPECT_TRUE(panel.active);
}

} // namespace
