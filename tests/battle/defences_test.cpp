// What turns a hit or a status into something else, and what travels back.

#include "fight.h"

#include "hud/statistics.h"

TEST_F(Fight, TheConverterTurnsEachStatusIntoItsOpposite)
{
    // The result is held as a reference to the fighter's field, so the same row reads it before
    // and after. What one would gain is taken from two, so armour given to one appears as -30 on
    // the other side.
    const struct {
        std::function<void()> 释加;
        float& 结果;
        float 变化;
    } table[] = {
        {[&] { two.释加中毒(30, "测试", -1, -1); }, one.当前生命值, 30},
        {[&] { two.释加破甲(30, "测试", -1, -1); }, one.护甲值, 30},
        {[&] { one.释加护甲(30, "测试", -1, -1, false); }, two.护甲值, -30},
        {[&] { two.释加寒冰(30, "测试", -1, -1, false); }, one.热度值, 30},
        {[&] { one.释加怒火(30, "测试", -1, -1, false); }, two.热度值, -30},
    };
    for (auto& row : table) {
        stand();
        one.转化装备 = 1;
        // Poison turned into healing needs room below the maximum; at full life the +30 could not
        // show.
        one.当前生命值 = 500;
        const float before = row.结果;
        row.释加();
        EXPECT_EQ(row.结果 - before, row.变化) << &row - table;
    }
}

TEST_F(Fight, ArmourThatStopsAHitStrikesBack)
{
    stand();
    one.护甲值 = 200;
    one.完美抵挡伤害造成伤害 = 50;
    one.角色受伤(100, "物理", "测试", -1, -1);
    one.角色受伤(100, "物理", "测试", -1, -1); // too soon for another
    EXPECT_EQ(one.当前生命值, 1000);
    // The first hit returns 0.2 * 200 for the armour and 50 more, 90 in all. The second must
    // return nothing, or 820 would remain.
    EXPECT_NEAR(two.当前生命值, 1000 - 0.2 * 200 - 50, 0.01);

    stand();
    one.护甲值 = 400;
    one.中毒值 = 100;
    one.光之盾固值减伤 = 1;
    one.角色受伤(100, "物理", "测试", -1, -1); // wears 120 off
    EXPECT_NEAR(one.中毒值, 70, 0.01);
    // The kinds of statistics count from 1 and the lists from 0.
    EXPECT_NEAR(one.战斗数据传输->各类总数[int(统计类型::抵抗中毒) - 1][0], 30, 0.01);
    EXPECT_NEAR(two.当前生命值, 900, 0.01);
}

TEST_F(Fight, AStarReturnsToHealAndBouncesForTwice)
{
    stand("星月");
    one.当前生命值 = 500;
    one.星月攻击弹射百分比判定 = one.星闪反弹在反弹 = 100;
    // The star lands at 0.4 seconds for 50, heals its owner by 50 on its return, and then bounces
    // out again for 100: 950 becomes 850.
    one.延迟造成伤害外部调用(0.4f, 50, "物理", "测试", "星月");
    world.run(0.8, 0.02);
    EXPECT_EQ(one.当前生命值, 550);
    EXPECT_EQ(two.当前生命值, 950);
    world.run(0.2, 0.02);
    EXPECT_EQ(two.当前生命值, 850);
}

TEST_F(Fight, TheAutomaticBardsNoteComesBackAndIsMissed)
{
    stand("黛丝");
    // Rolls run from 0 to 100, so 101 leaves nothing to chance. The note hurts the opponent for
    // 20, comes back, is missed and costs the bard 20.
    one.NPC黛丝Good概率 = one.黛丝失误概率 = 101;
    one.触发黛丝音符();
    world.run(10, 0.02);
    EXPECT_EQ(two.当前生命值, 980);
    EXPECT_EQ(one.当前生命值, 980);
}

TEST_F(Fight, SummonsAndThePetComeAtTheOpening)
{
    stand();
    governor.当前战斗激活宠物 = 1;
    one.有召唤技能判定 = true;
    one.有召唤2技能判定 = 1;
    one.召唤单位生命值 = 300;
    one.每点攻击提升召唤生命上限 = 5;
    // The opening is what calls the summons, so their figures must be set before it. The first
    // gets 300 + 20 attack * 5 = 400 life, the second half of that, and the pet raises the owner's
    // maximum by 50.
    begin();
    EXPECT_EQ(one.宠物[0].最大生命值, 400);
    EXPECT_EQ(one.宠物[1].最大生命值, 200);
    EXPECT_EQ(one.生命上限, 1050);
}

TEST_F(Fight, AFallenSummonChargesAtTheOpponent)
{
    stand();
    one.召唤阵亡爆炸造成伤害 = 1;
    one.召唤宠物代码(0, 200, 1);
    one.宠物[0].宠物分担伤害(500);
    world.run(0.3, 0.02);
    // The charge deals 100 and a quarter of the summon's 200 life.
    EXPECT_EQ(1000 - two.当前生命值, 100 + 200 / 4);
}

TEST_F(Fight, AMinionBlowsItselfUpAndComesBack)
{
    stand();
    one.召唤机械奴仆 = 1;
    one.召唤宠物代码(0, 200, 1);
    world.run(4.5, 0.02);
    EXPECT_FALSE(one.宠物[0].存活());
    EXPECT_LT(two.当前生命值, 1000);
    EXPECT_TRUE(world.run_until([&] { return one.宠物[0].存活(); }, 4, 0.02));
}
