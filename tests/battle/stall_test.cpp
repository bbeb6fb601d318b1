// Every fight goes on to its end: no chain runs for ever, and nobody is left standing.

#include "late_fights.h"

#include "hud/statistics.h"

#include <ctime>
#include <random>

TEST_F(LateFights, NoneOfThemStalls)
{
    // All seeds run in one game, one after the other, so this also shows that a round can begin on
    // what the last one left behind.
    for (int seed = 0; seed < 75; ++seed)
        ASSERT_EQ(fight(seed), "");
}

// A measurement for an optimised build; `--gtest_also_run_disabled_tests --gtest_repeat=25` makes 100,000 fights.
TEST_F(LateFights, DISABLED_FourThousandMore)
{
    // The start is random so that each run covers other fights; a failure names its seed, with
    // which it can be played again.
    const int first = int(std::random_device{}() % 1'000'000'000);
    std::clock_t longest = 0;
    int seed = first, seed_of_longest = 0;
    frame = [&] {
        const std::clock_t begin = std::clock();
        world.frame(step);
        // The clock measures processor time of a single frame. seed is captured by reference, so
        // it is the one being played.
        if (const std::clock_t took = std::clock() - begin; took > longest)
            longest = took, seed_of_longest = seed;
    };
    for (; seed < first + 1000; ++seed)
        ASSERT_EQ(fight(seed), "");
    fmt::print("The longest frame took {:.2f} ms, in seed {}\n", 1e3 * double(longest) / CLOCKS_PER_SEC, seed_of_longest);
}

TEST_F(LateFights, ABuildThatHealsWithoutEndFightsOn)
{
    before_the_start = [this] { give_endless_healing(); };
    for (int seed = 0; seed < 3; ++seed)
        ASSERT_EQ(fight(seed), "");
}

TEST_F(Fight, HealingThatFeedsItselfComesToAnEnd)
{
    stand();
    one.当前生命值 = 1;
    one.转化装备 = 1; // poison given is life gained
    one.恢复生命30概率中毒 = 2;
    one.概率50额外恢复 = 1;
    one.运气值 = 100;
    one.释加恢复(2, true, -1, -1);
    const float healed = one.当前生命值 - 1;
    // More than ten heals of 2 prove that the chain did run before the limit stopped it.
    EXPECT_GT(healed, 20);
    EXPECT_LE(healed, 2 * 连锁::上限);
    // The count of links must be back at its start once a chain is over, or this heal would bring
    // less.
    one.释加恢复(2, true, -1, -1); // the next chain is as long as the first
    EXPECT_EQ(one.当前生命值, 1 + 2 * healed);
}

TEST_F(Fight, PoisonThatBurstsItselfCountsOneLifeOnly)
{
    stand();
    one.损失400生命结算中毒 = -1;
    one.中毒值 = 1200;
    one.损失200生命增加攻击 = 1;
    one.角色受伤(450, "物理", "测试", -1, -1);
    EXPECT_TRUE(one.角色阵亡判定);
    // The blow and the poison sum to 1650, which would bring 8 attack at 1 for each 200. Only the
    // 1000 life that was there may count, so 5 is the most.
    EXPECT_LE(one.基础攻击力, 20 + 1000 / 200);
    for (const auto& damage : two.战斗数据传输->数据存储(统计类型::伤害, 0))
        EXPECT_NE(damage.技能名称, "测试") << "the poison took the life, not the blow";
}

TEST_F(Fight, ACursedSummonDoesNotTakeItsOwnersLastLife)
{
    stand();
    one.召唤宠物代码(0, 100, 1);
    one.宠记 = -1;
    one.当前生命值 = 15;
    one.宠物[0].宠物阵亡();
    EXPECT_EQ(one.当前生命值, 1);
}

TEST_F(Fight, CursedEquipmentLeavesItsHolderAlive)
{
    for (int tier = 1; tier <= 3; ++tier)
        for (int piece = 0; piece < 35; ++piece)
            for (int sign : {-1, 1}) {
                // A fresh pair for each of the 210 cases, or the effects of earlier pieces would
                // add up.
                stand();
                one.当前生命值 = 5;
                governor.更新所有玩家装备属性提升反向(tier, piece, one, sign, true);
                EXPECT_GE(one.当前生命值, 1) << tier << " " << piece << " " << sign;
            }
}

TEST_F(Fight, AStunWhoseDamageIsCounteredStillEnds)
{
    stand();
    one.反击能量 = two.反击能量 = 60;
    one.洞察宝石 = -1; // its own counter does not shield it
    one.眩晕造成魔法伤害 = 200;
    one.反击添加控制 = 7;
    one.控制时间提升百分比 = 0.6f;
    one.运气值 = 100;
    two.释加眩晕控制(1, 0, "测试", -1, -1);
    ASSERT_TRUE(two.眩晕状态判定);
    // Each filling brings 1 * 0.6 s, and two of them make 1.2 s, so the 2 s that follow are enough
    // for the stun to end.
    EXPECT_NEAR(two.控制条上限, 1.2, 0.001); // the bar was filled twice
    world.run(2);
    EXPECT_FALSE(two.眩晕状态判定);
}

TEST_F(Fight, TheColdBodyOutlastsAnAnsweredBlow)
{
    stand("鹿大师");
    one.受到伤害百分之40概率释加寒霜 = 40;
    one.内含体质造成寒霜百分比伤害 = 10;
    one.运气值 = 100;
    two.受伤有100概率反击攻击一次 = 5;
    one.角色受伤(10, "物理", "测试", -1, -1);
    ASSERT_EQ(two.热度值, -80); // once for the blow, once for the answer
    one.角色受伤(10, "物理", "测试", -1, -1);
    // A second blow in the same moment adds no cold. After 0.1 s it works again, but for one step
    // of 40 only.
    EXPECT_EQ(two.热度值, -80);
    world.run(0.1);
    one.角色受伤(10, "物理", "测试", -1, -1);
    EXPECT_EQ(two.热度值, -120);
}
