// Statuses on a fighter, and what a fight does with time.

#include "fight.h"

TEST_F(Fight, StatusesStopAtTheirBound)
{
    // One stand() serves the whole table, because each row sets the field that it tests. The row
    // with 转化装备 comes last, since nothing takes that setting off again.
    stand();
    struct {
        // Read on one in every row. In the last row it is two who receives armour, and 转化装备 turns
        // it into a loss on one.
        float 战斗状态::*字段;
        float 之前;
        std::function<void()> 释加;
        // A push outwards stops at the bound, so 1100 + 300 gives 1200. What already lies beyond
        // may still come back, -1500 to -1400, without being pulled to the bound.
        float 之后;
    } table[] = {
        {&战斗状态::护甲值, 1100, [&] { one.释加护甲(300, "测试", -1, -1, false); }, 1200},
        {&战斗状态::护甲值, -1100.5f, [&] { one.释加破甲(300, "测试", -1, -1); }, -1200.5f},
        {&战斗状态::护甲值, -1500, [&] { one.释加护甲(100, "测试", -1, -1, false); }, -1400},
        {&战斗状态::热度值, 1100, [&] { one.释加怒火(300, "测试", -1, -1, true); }, 1200},
        {&战斗状态::热度值, -1100, [&] { one.释加寒冰(300, "测试", -1, -1, false); }, -1200},
        {&战斗状态::中毒值, 1100.5f, [&] { one.释加中毒(300, "测试", -1, -1); }, 1200},
        {&战斗状态::护甲值, -1100, [&] { two.转化装备 = 1, two.释加护甲(300, "测试", -1, -1, false); }, -1200},
    };
    for (auto& row : table) {
        one.*row.字段 = row.之前;
        row.释加();
        EXPECT_NEAR(one.*row.字段, row.之后, 0.01);
    }
    // Without the lock the same 300 goes through whole.
    governor.是否锁定上限 = false;
    one.护甲值 = 1100;
    one.释加护甲(300, "测试", -1, -1, false);
    EXPECT_EQ(one.护甲值, 1400);
}

TEST_F(Fight, TheStunBarFillsAndGrows)
{
    stand();
    // 0.7 + 0.5 overfills the first bar. The surplus 0.2 is dropped, not carried over, and the
    // limit grows to 1.1.
    one.释加眩晕控制计算 = 0.7f;
    one.释加眩晕控制(0.5f, 0, "测试", -1, -1);
    EXPECT_TRUE(one.眩晕状态判定);
    EXPECT_EQ(one.释加眩晕控制计算, 0);
    EXPECT_NEAR(one.控制条上限, 1.1, 0.001);
    // Lowered by hand, or the flag of the first stun would hide whether the second call stuns.
    one.眩晕状态判定 = false;
    one.释加眩晕控制(1, 0, "测试", -1, -1);
    EXPECT_NEAR(one.释加眩晕控制计算, 1, 0.001);
    EXPECT_FALSE(one.眩晕状态判定) << "what filled the first bar does not fill the grown one";
}

TEST_F(Fight, AStunThatCannotBeRenewedEndsInItsTime)
{
    stand();
    two.释加眩晕控制(1, 0, "测试", -1, -1);
    ASSERT_TRUE(two.眩晕状态判定);
    // Set after the stun has landed, so that it meets only the renewal that 灭陨 would bring.
    two.坚守铠甲 = 2;
    two.角色受伤(10, "法术", "灭陨", -1, -1);
    world.run(1.1);
    EXPECT_FALSE(two.眩晕状态判定);
}

TEST_F(Fight, TwoWhoBeginCalmlyStunEachOther)
{
    stand();
    one.泰然不惊 = two.泰然不惊 = 1;
    begin();
    // The composure row in triggers_test.cpp shows that calm stuns its own holder for about 4.5
    // seconds. A stun seen at 5 seconds is therefore a later one, and it must reach both although
    // both calms end together.
    world.run(5, 0.02);
    EXPECT_TRUE(one.眩晕状态判定);
    EXPECT_TRUE(two.眩晕状态判定);
    world.run(2.5, 0.02);
    EXPECT_FALSE(one.眩晕状态判定 || two.眩晕状态判定);
}

TEST_F(Fight, HealingGoesThroughBonusesAndBlocks)
{
    struct {
        const char* 说明;
        std::function<void()> 准备;
        int 数值;
        // Percentages apply in turn and the flat sum comes last: 100 * 1.5 * 0.8 + 7 = 127, so 500
        // becomes 627.
        float 结果;
    } table[] = {
        {"plain", [] {}, 100, 600},
        {"never above the maximum", [] {}, 700, 1000},
        {"bonuses in their order",
            [&] { one.恢复生命效果提升百分比 = 50, two.抑制对手回复百分比 = 20, one.恢复额外增加恢复数值 = 7; }, 100, 627},
        {"blocked by time", [&] { two.爱丽丝限制对手恢复 = 8; }, 100, 500},
        {"too large to be blocked", [&] { two.爱丽丝限制对手恢复 = 8; }, 1000, 1000},
        {"the echo keeps it for later", [&] { one.生命回响状态中 = 1; }, 100, 500},
    };
    for (auto& row : table) {
        SCOPED_TRACE(row.说明);
        stand();
        one.当前生命值 = 500;
        row.准备();
        one.释加恢复(row.数值, false, -1, -1);
        EXPECT_NEAR(one.当前生命值, row.结果, 0.01);
    }
}

TEST_F(Fight, PoisonAndHeatWearOffEverySecond)
{
    stand();
    begin();
    for (auto* unit : {&one, &two}) {
        unit->冰封状态 = 1; // nobody attacks
        unit->闪避率 = 0;
        // Idling replaces the animation that begin() left running, so no blow adds to the loss of
        // life.
        unit->角色_spine动画.play("DaiJi", true);
    }
    const float life = one.当前生命值;
    one.中毒值 = 200;
    one.热度值 = -150;
    world.run(1.05, 0.01);
    // Poison strikes with its full 200 and only then shrinks to 140. The second tick takes those
    // 140, which makes 340 together.
    EXPECT_NEAR(life - one.当前生命值, 200, 0.01);
    EXPECT_NEAR(one.中毒值, 140, 0.01);
    EXPECT_NEAR(one.热度值, -105, 0.01);
    world.run(1, 0.01);
    EXPECT_NEAR(life - one.当前生命值, 340, 0.01);
}

TEST_F(Fight, SchoolsStrengthenByTheirTier)
{
    const int base = [&] { return seat(0, "镰刀人").生命上限; }();
    // Read after seat() has placed the hero and before a school adds to it, so the rows can
    // compare against the bare value.
    const float attack = one.基础攻击力;
    // Must stay a reference: the loop writes the levels through it into the match data.
    auto& levels = scene.controller().玩家卡牌数据调用->所有玩家流派等级[0];
    governor.第1组信息 = {0, 1};
    struct {
        int 流派, 等级, 祈愿, 精算;
        int 生命;
        std::function<float()> 字段;
        float 加成;
    } table[] = {
        {0, 3, -1, 0, 0, [&] { return one.基础攻击力 - attack; }, 0},
        {0, 40, 0, 0, 600, [&] { return one.基础攻击力 - attack; }, 22.5f},
        {0, 20, 0, 0, 360, [&] { return one.基础攻击力 - attack; }, 13},
        {8, 8, -1, 0, 60, [&] { return float(one.寒霜层数增加百分比); }, 12},
        {8, 8, -1, 1, 180, [&] { return float(one.寒霜层数增加百分比); }, 24},
        {2, 40, 2, 0, 600, [&] { return float(one.中毒数值触发间隔); }, 7},
        {5, 20, -1, 0, 360, [&] { return float(one.召唤单位生命上限提升百分比); }, 25},
        {13, 10, -1, 0, 180, [&] { return one.控制时间提升百分比; }, 0.2f},
    };
    for (auto& row : table) {
        SCOPED_TRACE(std::to_string(row.流派) + " at " + std::to_string(row.等级));
        seat_both("镰刀人", "镰刀人");
        // A leftover that the assignment has to overwrite: school 5 at level 20 must end at 25,
        // not at 75.
        one.召唤单位生命上限提升百分比 = 50;
        levels.fill(0);
        levels[row.流派] = row.等级;
        governor.祈愿流派[0] = row.祈愿;
        // With this set, level 8 of school 8 gives 24 and 180 life instead of 12 and 60.
        governor.精算天才[0] = row.精算;
        one.中间初始属性赋值(false);
        EXPECT_EQ(one.生命上限 - base, row.生命);
        EXPECT_NEAR(row.字段(), row.加成, 0.01);
    }
}
