// Losing life, escaping death, and the end of a fight.

#include "fight.h"

TEST_F(Fight, EscapesFromDeathLeaveTheirLife)
{
    // Each row meets a blow of 500 at 100 life. The last two columns are the life that must remain
    // and whether the fighter counts as fallen.
    struct {
        const char* 说明;
        std::function<void()> 准备;
        float 剩余;
        bool 阵亡;
    } table[] = {
        {"none", [] {}, 0, true},
        {"immunity at 40 %", [&] { one.百分比40生命免疫伤害 = 1; }, 400, false},
        {"the last defence", [&] { one.最终防御 = 1; }, 1, false},
        {"revival", [&] { one.死亡复活50生命 = 1; }, 1000, false},
        {"revival of a slime, whose life is its maximum", [&] { one.死亡复活50生命 = one.粘液体质 = 1, one.生命上限 = 100; },
            1100, false},
        {"a replayed fighter dies by its record only",
            [&] {
                one.回放血量生命值 = {500, 400, 300};
            },
            100, false},
        {"the lantern holds death off", [&] { one.走马灯 = 1; }, 1, false},
        {"the counter at death", [&] { one.反击能量 = 60; }, 1, false},
    };
    for (auto& row : table) {
        SCOPED_TRACE(row.说明);
        // The order matters: stand() resets the fighter, then the life is lowered, and the row's
        // preparation comes last so that nothing overwrites it. The slime's row relies on this to
        // lower its maximum to 100.
        stand();
        one.当前生命值 = 100;
        row.准备();
        one.通用角色_损失生命值(500, true, "测试");
        EXPECT_NEAR(one.当前生命值, row.剩余, 0.01);
        // For the slime this means the maximum must have risen with the revival, from 100 to at
        // least 1100.
        EXPECT_LE(one.当前生命值, one.生命上限);
        EXPECT_EQ(one.角色阵亡判定, row.阵亡);
        // Emptied by hand, so that the rows after the replay do not fight by its record too.
        one.回放血量生命值.clear();
    }
    stand();
    // With false as the second argument this loss cannot kill: 5000 from 1000 stops at 1.
    one.通用角色_损失生命值(5000, false, "鸡总震荡");
    EXPECT_EQ(one.当前生命值, 1);
}

TEST_F(Fight, AHealThatKillsDoesNotRevive)
{
    stand();
    one.运气值 = 100;
    one.染额外恢复 = -2000; // cursed: it may hurt instead
    // The curse of -2000 outweighs the heal of 50 and the 1000 life, so the heal itself is what
    // kills.
    one.释加恢复(50, true, -1, -1);
    EXPECT_TRUE(one.角色阵亡判定);
    EXPECT_EQ(one.当前生命值, 0);
    one.斗技场计时控制->战斗结束(true, 0);
    EXPECT_FALSE(two.角色阵亡判定);
}

TEST_F(Fight, MaximumLifeHasItsLimits)
{
    stand();
    // The maximum never drops below 1, though the present life falls to 0.
    one.更改生命值并刷新生命上限(-2000);
    EXPECT_EQ(one.生命上限, 1);
    EXPECT_EQ(one.当前生命值, 0);
    stand();
    one.耶稣架 = 1;
    // 1000 + 9500 would be 10500, and both values are cut to 9999.
    one.更改生命值并刷新生命上限(9500);
    EXPECT_EQ(one.生命上限, 9999);
    EXPECT_EQ(one.当前生命值, 9999);
    one.自身流失生命(20000);
    EXPECT_EQ(one.当前生命值, 1);
}

TEST_F(Fight, TheClockOvertakesTheLanternWithOneDeath)
{
    stand();
    one.走马灯 = 1;
    one.通用角色_损失生命值(5000, true, "测试");
    world.run(1.9);
    EXPECT_FALSE(one.角色阵亡判定);
    one.倒计时结束强制失败方阵亡(); // the clock runs out meanwhile
    EXPECT_TRUE(one.角色阵亡判定);
    two.棒槌 = 1;
    world.run(5);
    // The victory pays 5. A result of 10 would mean that the lantern's own end had counted as a
    // second death.
    EXPECT_EQ(governor.局内计算永久提升攻击[1], 5); // one death, one victory
}

TEST_F(Fight, NothingIsEarnedWhileAKillIsShown)
{
    governor.当前是在场地几页面 = 1;
    stand("镰刀人", "骑士长");
    two.机械射击概率掉落金币 = 100;
    two.骑士长永久提升攻击 = 1;
    two.骑士长释放大招提升全队伤害 = 50;
    two.机械枪属性调用.机械初始化(); // it begins to fire after 2 s
    // From here the kill is being shown. The gun, the ultimate and the purse below each try to
    // bring the winner something in that time.
    one.通用角色_损失生命值(5000, true, "测试");
    int stage = 1;
    two.角色_spine动画.on_event("DaZhaoShangHai", stage); // an ultimate that was under way
    two.金币流特效显示调用.获得临时金币(1);
    world.run(2.9);
    // If the fight were already over, the zeros below would prove nothing, hence an assertion that
    // stops the test.
    ASSERT_TRUE(two.开始战斗判定);
    EXPECT_EQ(two.金币流特效显示调用.净金币(), 0);
    EXPECT_EQ(governor.局内计算永久提升攻击[1], 0);
}

TEST_F(Fight, ACopyEarnsNothingForItsPlayer)
{
    stand();
    begin();
    governor.当前是在场地几页面 = 2; // nobody watches
    // The winner is marked as a copy, so the 150 coins in its purse must not reach player 1's
    // gold.
    two.当前数据是分身判定 = true;
    two.金币流特效显示调用.现获得金币数量 = 150;
    const int gold = governor.战况(1).当前玩家金币;
    one.通用角色_损失生命值(50000, true, "测试");
    world.run(2);
    EXPECT_FALSE(two.开始战斗判定);
    EXPECT_EQ(governor.战况(1).当前玩家金币, gold);
}

TEST_F(Fight, ACopyOfThePlayerWinsNothingForHim)
{
    stand();
    begin();
    one.绑定玩家编号 = 1;
    // The bindings are crossed: the winner stands in for player 0 but is a copy. Neither the gain
    // from winning nor the loser's parting penalty may touch that player's lasting values.
    two.绑定玩家编号 = 0;
    two.当前数据是分身判定 = true;
    two.棒槌 = -1;
    one.失败永久降低对手生命上限 = 1;
    one.通用角色_损失生命值(50000, true, "测试");
    world.run(5);
    EXPECT_EQ(governor.局内计算永久提升攻击[0], 0);
    EXPECT_EQ(governor.局内计算永久提升生命[0], 0);
    EXPECT_FALSE(governor.本局是否击杀玩家);
}

TEST_F(Fight, AVictoryPaysAndStopsTheFight)
{
    stand();
    begin();
    governor.当前是在场地几页面 = 2; // nobody watches
    two.金币获取提升百分比 = 20;
    two.富甲天下 = 1;
    one.金币流特效显示调用.现获得金币数量 = 50;
    two.金币流特效显示调用.现获得金币数量 = 150;
    two.金币流特效显示调用.本场战斗累计消费掉金币 = 30;
    auto& purse = governor.战况(1).当前玩家金币;
    // Read only after begin(), so the difference measured below covers the victory alone. purse is
    // a reference and follows the payment, gold keeps the old amount.
    const int gold = purse;
    one.通用角色_损失生命值(50000, true, "测试");
    world.run(2);
    EXPECT_FALSE(one.开始战斗判定);
    EXPECT_FALSE(two.开始战斗判定);
    EXPECT_EQ(purse - gold, 144 + 60); // 1.2 * (150 - 30), and 1.2 * 50 of the loser
    const float life = two.当前生命值;
    // Ten more seconds show that no timer of the ended fight still changes the winner's life.
    world.run(10);
    EXPECT_EQ(two.当前生命值, life);
}
