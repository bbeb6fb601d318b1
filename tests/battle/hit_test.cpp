// The way of one hit: known fighters, known draws, exact results.

#include "fight.h"

using 单位 = VKR_战斗UI控制角色;

TEST_F(Fight, DrawsFollowTheSeedTheSideAndAllDrawsBefore)
{
    seat_both("镰刀人", "镰刀人", 5);
    EXPECT_EQ(one.随机数出现次数, 1); // the trace of chance in the attack speed
    // Both sides start from the same state and a count of 0, so only the side can make the results
    // differ. The first side multiplies by 2 and gets 374643 % 101 = 34, the second multiplies by
    // 3 and gets 555643 % 101 = 42.
    one.随机数通用[3] = two.随机数通用[3] = 40;
    one.随机数出现次数 = two.随机数出现次数 = 0;
    EXPECT_EQ(one.获取随机数值("", 3), (40 * 2 * 4525 + 12643) % 101);
    EXPECT_EQ(two.获取随机数值("", 3), (40 * 3 * 4525 + 12643) % 101);
    const int state = one.随机数通用[3];
    // This draw is from another stream, yet it raises the count that all streams share: the next
    // draw from stream 3 adds 2, one for each draw so far, to the state it had before.
    one.获取随机数值("", 4);
    EXPECT_EQ(one.获取随机数值("", 3), (2 + state * 2 * 4525 + 12643) % 101);

    struct {
        int luck, drawn, result;
    } table[] = {{3, 98, 99}, {3, 100, 99}, {3, 50, 53}, {-1, 0, 0}, {-10, 5, 0}};
    // Luck is added to the draw and the sum is held between 0 and 99: 98 with luck 3 gives 99, not
    // 101, and 5 with luck -10 gives 0, not -5.
    for (auto [luck, drawn, result] : table) {
        one.运气值 = luck;
        next_draw(one, 3, drawn);
        EXPECT_EQ(one.获取随机数值("", 3), result);
    }
}

TEST_F(Fight, OneHitLosesLifeByItsRules)
{
    // 准备 changes a fresh pair, then the victim takes 数值 and must keep 剩余 of its 1000 life. For the
    // shield that halves what is above 200, a hit of 300 costs 200 + 100 / 2 = 250 and leaves 750.
    struct 情况 {
        const char* 说明;
        std::function<void(单位& 攻击者, 单位& 受伤者)> 准备;
        const char *类型, *技能;
        float 数值, 剩余;
    };
    const 情况 table[] = {
        {"plain", [](auto&, auto&) {}, "物理", "测试", 100, 900},
        {"armour takes its value", [](auto&, auto& v) { v.护甲值 = 30; }, "物理", "测试", 100, 930},
        {"armour break adds its value", [](auto&, auto& v) { v.护甲值 = -30; }, "物理", "测试", 100, 870},
        {"holy ignores armour", [](auto&, auto& v) { v.护甲值 = 500; }, "神圣", "测试", 100, 900},
        {"armour as high as the hit", [](auto&, auto& v) { v.护甲值 = 100; }, "物理", "测试", 100, 1000},
        {"holy and poison cannot be dodged", [](auto&, auto& v) { v.闪避率 = 100; }, "中毒", "测试", 100, 900},
        {"a dodge", [](auto&, auto& v) { v.闪避率 = 60; }, "物理", "测试", 100, 1000},
        {"the stunned never dodge", [](auto&, auto& v) { v.闪避率 = 60, v.眩晕状态判定 = true; }, "物理", "测试", 100, 900},
        {"magic dodge stops at 80", [](auto&, auto& v) { v.闪避率 = 90, v.魔法闪避率 = 100, next_draw(v, 随机流::受击, 80); },
            "法术", "测试", 100, 900},
        {"a critical hit", [](auto& a, auto&) { a.暴击率 = 100; }, "物理", "测试", 100, 850},
        {"a skill that never crits", [](auto& a, auto&) { a.暴击率 = 100; }, "物理", "无法暴击", 100, 900},
        {"a forced critical hit has no damage of its own", [](auto& a, auto&) { a.皇家镰刀 = 1, a.物理未暴击次数 = 3; }, "物理",
            "测试", 100, 900},
        {"fury of the flame soldier", [](auto& a, auto&) { a.喷火兵怒火提升伤害 = 1, a.热度值 = 90; }, "物理", "普攻", 100, 880},
        {"damage reduction", [](auto&, auto& v) { v.受到物理伤害降低百分比 = 50; }, "物理", "测试", 100, 950},
        {"the blade fury softens magic", [](auto&, auto& v) { v.滚刀肉期间法术伤害降低 = v.滚刀触发状态判定 = 1; }, "法术",
            "测试", 100, 960},
        {"poison knows no reduction", [](auto&, auto& v) { v.受到物理伤害降低百分比 = v.受到魔法伤害降低百分比 = 50; }, "中毒",
            "测试", 100, 900},
        {"everything grows with time", [](auto& a, auto&) { a.随着时间增加整体伤害提升百分比 = 50; }, "中毒", "测试", 100, 850},
        {"full damage reduction never heals", [](auto&, auto& v) { v.受到物理伤害降低百分比 = 150; }, "物理", "测试", 100, 1000},
        {"a share of the maximum at most", [](auto&, auto& v) { v.每次受到伤害不超过百分比 = 15; }, "物理", "测试", 500, 850},
        {"the gourd blocks from 100 on", [](auto&, auto& v) { v.保护葫芦 = 1; }, "物理", "测试", 100, 1000},
        {"but not below", [](auto&, auto& v) { v.保护葫芦 = 1; }, "物理", "测试", 99, 901},
        {"wine soaks half", [](auto&, auto& v) { v.醉酒机制 = 1; }, "物理", "测试", 100, 950},
        {"the shield absorbs half of what is above 200",
            [](auto&, auto& v) { v.珂丽娜被动超过伤害降低 = 200, v.珂丽娜被动降低百分比 = 50; }, "物理", "测试", 300, 750},
        {"invincible", [](auto&, auto& v) { v.无敌状态判定 = true; }, "神圣", "测试", 100, 1000},
        {"a full counter bar absorbs the hit", [](auto&, auto& v) { v.反击能量 = 60; }, "物理", "测试", 100, 1000},
    };
    for (const auto& row : table) {
        SCOPED_TRACE(row.说明);
        stand();
        // The draw is set before 准备 runs, so that a row can replace it with its own. At 50 a dodge
        // of 60 succeeds; the row that sets 80 is hit although its dodge sums to 190, because the
        // chance is cut to 80 and a draw of 80 is not below it.
        next_draw(two, 随机流::受击, 50);
        row.准备(one, two);
        two.角色受伤(row.数值, row.类型, row.技能, -1, -1);
        EXPECT_NEAR(two.当前生命值, row.剩余, 0.01);
    }
}

TEST_F(Fight, AHitPassesThroughAllOfItsSteps)
{
    stand();
    one.暴击率 = 100;
    one.破魔缠身 = 1;
    one.固定破甲增伤效果 = 10;
    one.全部伤害提升百分比 = 10;
    one.暴怒戒指 = 0;
    two.护甲值 = 40;
    two.固定护甲减伤效果 = 6;
    two.受到物理伤害降低百分比 = 20;
    // The critical hit makes 150 and armour takes 30, which leaves 120. Reduction and increase are
    // summed into one factor of 0.9 instead of being multiplied to 0.8 * 1.1 = 0.88, so 108 life
    // is lost.
    two.角色受伤(100, "物理", "测试", -1, -1);
    // (100 * 1.5 - (40 + 6 - 1.6 * 10)) * (1 - 0.2 + 0.1)
    EXPECT_NEAR(two.当前生命值, 1000 - 120 * 0.9, 0.01);
    // Only the 40 wears off, to 40 * 0.7; the fixed 6 is not part of this value.
    EXPECT_NEAR(two.护甲值, 28, 0.01); // armour wears off by 30 %
    EXPECT_EQ(two.生命损失200累计计算, 108);
}

TEST_F(Fight, TwoWhoStrikeBackComeToAnEnd)
{
    stand();
    for (auto* unit : {&one, &two}) {
        unit->反戈一击 = 1;
        // Seating a fighter can draw too, so the counts are cleared to hold nothing but the draws
        // of this chain.
        unit->随机数出现次数 = 0;
        unit->运气值 = 100; // every draw turns the hit back
    }
    two.角色受伤(1, "物理", "测试", -1, -1);
    EXPECT_EQ(one.随机数出现次数 + two.随机数出现次数, 1 + 连锁::上限); // one draw for each turn
    // A hit that is turned back costs its target nothing, and the one still under way when the
    // limit is reached is dropped, so neither side has lost life.
    EXPECT_EQ(one.当前生命值 + two.当前生命值, 2000);
}

TEST_F(Fight, CountersGiveBackTheHitAndTheirBonus)
{
    stand();
    two.反击能量 = 60;
    two.反击增伤 = 150;
    two.剑签 = 1;
    two.角色受伤(100, "法术", "测试", -1, -1);
    // The attacker loses 250, more than the 100 of the hit. One counter empties the bar and brings
    // 反击增伤 down from 150 to 100.
    EXPECT_NEAR(one.当前生命值, 750, 0.01);
    EXPECT_EQ(two.反击能量, 0);
    EXPECT_EQ(two.反击增伤, 100);

    // The strike at the life maximum may kill, too.
    stand();
    two.反击能量 = 60;
    two.反击削减生命上限 = 100;
    one.当前生命值 = 90;
    two.角色受伤(100, "法术", "测试", -1, -1);
    EXPECT_TRUE(one.角色阵亡判定);
}

TEST_F(Fight, EnergyAndSpeedFollowTheHeat)
{
    struct {
        float 热度, 能量;
    } energy[] = {{0, 20}, {750, 40}, {1500, 40}, {-750, 10}, {-9000, 6}};
    // Heat scales the gain of 20 by a factor from 0.3 to 2: 750 already doubles it and 1500 adds
    // no more, -750 halves it, and -9000 stops at 6.
    for (auto [heat, gained] : energy) {
        stand();
        one.热度值 = heat;
        one.恢复蓝量(20);
        EXPECT_NEAR(one.当前能量值, gained, 0.01) << heat;
    }
    one.当前能量值 = 0;
    one.热度值 = 1500;
    one.恢复蓝量(100);
    EXPECT_EQ(one.当前能量值, 60); // the most that one gain brings

    struct {
        float 攻速, 热度, 结果;
    } speeds[] = {
        {0.37f, 0, 0.4f}, {4.56f, 0, 4}, {1.26f, 0, 1.2f}, {1, 1000, 2.5f}, {1, 1999, 2.6f}, {1, 2000, 3.6f}, {1, -500, 0.5f}};
    // Speeds are cut down to whole tenths, so 1.26 gives 1.2, and are kept between 0.4 and 4. One
    // point of heat, from 1999 to 2000, brings a leap of 1.
    for (auto [speed, heat, result] : speeds) {
        one.攻击速度 = speed;
        one.热度值 = heat;
        EXPECT_NEAR(one.动画攻击速度计算调整(), result, 0.001) << speed << " " << heat;
    }
    one.攻击速度 = 1;
    one.热度值 = 0;
    governor.更新所有玩家装备属性提升反向(3, 18, one, 1, false); // 魔能锋刃
    EXPECT_NEAR(one.动画攻击速度计算调整(), 1.3, 0.001);
}
