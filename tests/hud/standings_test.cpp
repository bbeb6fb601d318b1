// The bar of the eight players: who stands where, and when bots shop.

#include "scene/scene.h"

#include <gtest/gtest.h>

#include <set>

namespace {

// Eight players with equal life, so that a test changes just the values it ranks by. Slot 0 is the
// player and the others are bots.
struct Standings : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.controller();
    VKR_角色匹配栏总控制& bar = *governor.获取随机名称;

    Standings()
    {
        for (int slot = 0; slot < 8; ++slot) {
            auto& record = bar.头像数据字典整理[slot];
            // The name is kept twice, in the standings record and in the governor's store. A test
            // that renames a player has to write both.
            record.当前玩家名称 = governor.玩家全局信息存储[slot].wjmc = "玩家" + std::to_string(slot);
            record.当前玩家生命值 = 50;
        }
    }
};

TEST_F(Standings, RanksTheLivingByLifeAndTheOthersByPlace)
{
    const int lives[] = {10, 20, 30, 20};
    for (int slot = 0; slot < 8; ++slot) {
        // The last four get more life than the living ones but also a final place, which shows
        // that life no longer counts once a place is set.
        bar.头像数据字典整理[slot].当前玩家生命值 = slot < 4 ? lives[slot] : 99;
        bar.头像数据字典整理[slot].出局排名第几 = slot < 4 ? 0 : slot + 1;
    }
    // Each position holds a slot: slot 2 leads with 30, slots 3 and 1 tie at 20 with the higher
    // slot first, then slot 0 with 10. The fallen follow by their places, 5 to 8.
    EXPECT_EQ(按血量排名(bar.头像数据字典整理), (engine::Array<int, 8>{{2, 3, 1, 0, 4, 5, 6, 7}}));
    bar.显示正常血量排序状态();
    world.run(0.5);
    // Entries are not in the order of rank. With four living, the leader, slot 2, sits in entry 3
    // and the weakest in entry 0, while the fallen keep the index of their place.
    for (auto [entry, slot] : {std::pair{3, 2}, {2, 3}, {1, 1}, {0, 0}, {5, 5}}) {
        EXPECT_EQ(bar.简化版角色头像控制[entry].当前是玩家几头像, slot);
        EXPECT_EQ(bar.简化版角色头像控制[entry].玩家游戏名称.text, "玩家" + std::to_string(slot));
    }
    EXPECT_FLOAT_EQ(bar.简化版角色头像控制[5].position.x, 1250);
    EXPECT_EQ(bar.简化版角色头像控制[5].排序数字.text, "R ");
}

TEST_F(Standings, EachEntrySetsOutFromWhereItsPlayerStood)
{
    bar.初始设置();
    for (int slot = 0; slot < 8; ++slot)
        bar.头像数据字典整理[slot].当前玩家生命值 = 10 + slot; // the last one leads now
    bar.显示正常血量排序状态();
    // No time has run yet, so the entries still stand at the old places, 250 apart in slot order.
    // Slot 7, now first with 17 life, then glides from 1750 to 0.
    for (auto& entry : bar.简化版角色头像控制)
        EXPECT_FLOAT_EQ(entry.position.x, 250 * float(entry.当前是玩家几头像));
    world.run(0.5);
    for (auto& entry : bar.简化版角色头像控制)
        EXPECT_FLOAT_EQ(entry.position.x, 250 * float(7 - entry.当前是玩家几头像));
}

TEST_F(Standings, EveryBotIsReadyWithinSevenSecondsAndThePlayerNever)
{
    bar.显示正常血量排序状态();
    world.run(1.4);
    for (auto& entry : bar.简化版角色头像控制)
        EXPECT_TRUE(entry.战斗准备中.active);
    world.run(6);
    // By 7.4 seconds the bots are done. Slot 0 is the player, whose mark does not come with time.
    for (auto& entry : bar.简化版角色头像控制)
        EXPECT_EQ(entry.完成布局or对战胜利.active, entry.当前是玩家几头像 != 0);

    governor.擂台比赛模式 = 擂主赛; // stored fighters do not shop
    bar.初始设置();
    world.run(7.5);
    for (auto& entry : bar.简化版角色头像控制)
        EXPECT_FALSE(entry.完成布局or对战胜利.active);
}

TEST_F(Standings, ShowsPairsWithTheirClone)
{
    // The pair 4 and 6 fills entries 2 and 3; the second number goes to the left and bears the
    // clone's prefix. Gold for slot 4 must then be found by the player shown, not by the index.
    bar.设置对战组合位置({4, 6}, 2, false, true);
    auto &left = bar.简化版角色头像控制[2], &right = bar.简化版角色头像控制[3];
    EXPECT_EQ(left.玩家游戏名称.text, "(分身)玩家6");
    EXPECT_EQ(right.玩家游戏名称.text, "玩家4");
    bar.头像数据字典整理[4].当前玩家金币 = 120;
    bar.更新金币数据(4);
    EXPECT_EQ(right.金币.text, "120");
}

TEST_F(Standings, TwoPlayersOfOneNameKeepTheirOwnEntries)
{
    governor.玩家全局信息存储[3].wjmc = bar.头像数据字典整理[3].当前玩家名称 = "玩家0";
    // Network number 77 belongs to slot 3. Gold is matched by slot and readiness by network
    // number; a match by name would hit both entries.
    governor.OL_定好其他玩家网络ID[3] = 77;
    bar.初始设置();
    auto &own = bar.简化版角色头像控制[0], &other = bar.简化版角色头像控制[3];
    bar.头像数据字典整理[0].当前玩家金币 = 250;
    bar.更新金币数据(0);
    EXPECT_EQ(own.金币.text, "250");
    EXPECT_EQ(other.金币.text, "0");
    governor.OL_其他玩家准备信息传回(77);
    EXPECT_TRUE(other.完成布局or对战胜利.active);
    EXPECT_FALSE(own.完成布局or对战胜利.active);
}

TEST_F(Standings, FadesSixSecondsAfterItWasLastShown)
{
    bar.点击显示自身5秒();
    world.run(4);
    // Showing the bar again restarts the wait: 5.9 seconds later, 9.9 after the first press, it is
    // still opaque, and at 6.7 it is gone.
    bar.点击显示自身5秒();
    world.run(5.9);
    EXPECT_FLOAT_EQ(bar.栏.alpha, 1);
    world.run(0.8);
    EXPECT_FLOAT_EQ(bar.栏.alpha, 0);
    EXPECT_FLOAT_EQ(bar.点击显示按钮.alpha, 0.7f);
}

TEST_F(Standings, NamesNeverRunOut)
{
    std::set<std::string> handles;
    for (int i = 0; i < 66; ++i)
        handles.insert(bar.模仿玩家游戏名称());
    EXPECT_EQ(handles.size(), 66u);
    for (int i = 0; i < 300; ++i)
        EXPECT_FALSE(bar.获取随机游戏名称().empty());
    // All 66 handles are used by now, and the next call must still return a name.
    EXPECT_FALSE(bar.模仿玩家游戏名称().empty());
}

} // namespace
