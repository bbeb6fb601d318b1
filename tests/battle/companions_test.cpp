// What stands beside a fighter and fights with him.

#include "fight.h"

#include "battle/hero_effects.h"

TEST_F(Fight, SummonsAreAsStrongAsTheirLife)
{
    stand();
    auto& slime = one.宠物[0];
    one.粘液提升效果翻倍 = 10;
    slime.宠物初始化(2000, VKR_召唤单位控制::攻击史莱姆, 100, 20);
    EXPECT_TRUE(slime.存活());
    EXPECT_NEAR(slime.召唤单位攻击伤害, 220, 0.01);

    auto& stake = one.宠物[1];
    stake.宠物初始化(1000, VKR_召唤单位控制::木桩, 100, 20);
    // The stake loses only half of what is passed on to it: 200 takes it from 1000 to 900.
    stake.宠物分担伤害(200);
    EXPECT_NEAR(stake.当前血量值, 900, 0.01);

    one.提升召唤攻击速度 = 30;
    one.训导师 = 1;
    EXPECT_NEAR(slime.宠物攻击速度计算(), 1, 0.001); // two are alive
    // However large the bonus grows, the result has to stay above 0.
    one.提升召唤攻击速度 = 500;
    EXPECT_GT(slime.宠物攻击速度计算(), 0);
}

TEST_F(Fight, SummonsShareTheDamage)
{
    stand();
    for (int i : {0, 1})
        one.宠物[i].宠物初始化(1000, 1, 100, 20);
    // Half of the 200 stays with the owner and the summons split the rest, 50 each.
    one.角色受伤(200, "物理", "测试", -1, -1);
    EXPECT_NEAR(one.当前生命值, 900, 0.01);
    EXPECT_NEAR(one.宠物[0].当前血量值, 950, 0.01);
    EXPECT_NEAR(one.宠物[1].当前血量值, 950, 0.01);

    one.宠记 = 1;
    one.角色受伤(5000, "物理", "测试", -1, -1);
    EXPECT_FALSE(one.宠物[0].存活());
    // Each of the two fallen summons pays 20.
    EXPECT_EQ(governor.局内计算永久提升生命[0], 40);
    // A heal on its way does not wake the dead.
    one.宠物[0].宠物恢复生命值(100, false);
    world.run(1);
    EXPECT_FALSE(one.宠物[0].当前血量值 > 0);
}

TEST_F(Fight, SummonsThatFallWithTheirOwnerDoNotReviveHim)
{
    stand();
    one.宠物[0].宠物初始化(1000, 1, 100, 20);
    one.宠记 = 1;
    one.倒计时结束强制失败方阵亡();
    world.run(1);
    // The summon still pays its 20 for falling, but that gain in life must not lift the owner
    // above 0 again.
    EXPECT_EQ(governor.局内计算永久提升生命[0], 20);
    EXPECT_EQ(one.当前生命值, 0);
}

TEST_F(Fight, ASummonWhoseLastChargeOutlastsTheFightPaysOnce)
{
    stand();
    one.宠记 = 1;
    one.宠物[0].宠物初始化(1000, VKR_召唤单位控制::自爆奴仆, 100, 20);
    // The run stops while the minion's last charge is still under way. The end of the fight and
    // the arrival of the charge could each count the same death, which would make 40.
    world.run(2.1, 0.02);
    one.战斗结束();
    world.run(1, 0.02);
    EXPECT_EQ(governor.局内计算永久提升生命[0], 20);
}

TEST_F(Fight, ARevivedSlimeLivesOn)
{
    stand();
    one.召唤阵亡复活生命百分比 = 1;
    one.宠物[0].宠物初始化(50, VKR_召唤单位控制::攻击史莱姆, 100, 20);
    // The summon's share of 500 is far more than its 50 life, so it can be alive afterwards only
    // by being revived.
    one.角色受伤(500, "物理", "测试", -1, -1);
    EXPECT_TRUE(one.宠物[0].存活());
}

TEST_F(Fight, TheGunLoadsAndFiresByKind)
{
    stand();
    auto& gun = one.机械枪属性调用;
    one.提升机械基础攻击力 = 100;
    gun.机械初始化();
    const auto kinds = [&] { return std::vector<int>(gun.当前子弹.begin(), gun.当前子弹.end()); };
    EXPECT_EQ(kinds(), (std::vector<int>{1, 1, 1, 1, 1}));
    gun.添加一发子弹(弹种::中毒);
    gun.添加一发子弹(弹种::普通); // no room for another plain one
    gun.添加一发子弹(12);
    // The magazine holds five. The poison round took the place of the last plain one, and neither
    // the further plain round nor kind 12 changed anything.
    EXPECT_EQ(kinds(), (std::vector<int>{1, 1, 1, 1, 7}));
    EXPECT_EQ(gun.当前子弹数, 5);

    world.run(2.6, 0.01); // the newest flies first: 100 damage and as much poison
    EXPECT_NEAR(two.当前生命值, 900, 0.01);
    EXPECT_NEAR(two.中毒值, 100, 0.01);

    // A jam with an empty magazine must not silence it.
    two.对方机械攻击概率失效 = 101;
    // The list and the counter are kept apart, so a test that loads the magazine by hand has to
    // set both to agree.
    gun.当前子弹 = {1, 0, 0, 0, 0};
    gun.当前子弹数 = 1;
    world.run(3);
    two.对方机械攻击概率失效 = 0;
    const float life = two.当前生命值;
    world.run(5);
    EXPECT_LT(two.当前生命值, life);
}

TEST_F(Fight, LaserShotsGrow)
{
    stand();
    auto& gun = one.机械枪属性调用;
    one.提升机械基础攻击力 = 100;
    one.镭射激光 = 1;
    gun.机械初始化();
    // Stops just short of three seconds, when three hits of 10 have landed. The damage doubles
    // from 100 to 200 within the next 0.05 seconds.
    world.run(2.99, 0.01);
    EXPECT_NEAR(two.当前生命值, 970, 0.01); // three hits of 10
    world.run(0.05, 0.01);
    EXPECT_NEAR(gun.机械枪基础伤害, 200, 0.01);
}

TEST_F(Fight, ATripleShotFiresWhatTheMagazineHolds)
{
    stand();
    auto& gun = one.机械枪属性调用;
    one.提升机械基础攻击力 = 100;
    one.机械攻击概率连续射击3次 = 100;
    one.机械自动装填降低频率 = -8; // no supply meanwhile
    one.机械射击概率掉落金币 = 100;
    gun.机械初始化();
    // Two rounds for a triple shot: two hits of 100 leave 800, yet the chance of coins is taken
    // three times.
    gun.当前子弹 = {1, 1, 0, 0, 0};
    gun.当前子弹数 = 2;
    world.run(4, 0.02);
    EXPECT_NEAR(two.当前生命值, 800, 0.01);
    EXPECT_EQ(one.金币流特效显示调用.净金币(), 3) << "the empty shot has its chances too";
    // The shot that ran dry must not block the gun, so a round added later still flies within a
    // second.
    gun.添加一发子弹(弹种::普通);
    world.run(1, 0.02);
    EXPECT_NEAR(two.当前生命值, 700, 0.01);
}

TEST_F(Fight, CoinsSetOffTheirMilestones)
{
    stand();
    auto& purse = one.金币流特效显示调用;
    one.反击获得金币 = 1;
    one.每次闪避概率获得金币 = 1;
    // The first milestone comes at 5 coins. The other needs a total that lands on a multiple of 7:
    // 5 + 4 = 9 jumps over it and gives nothing, while 9 + 5 = 14 hits it.
    purse.获得临时金币(4);
    EXPECT_EQ(one.反击增伤, 0);
    purse.获得临时金币(1);
    EXPECT_EQ(one.反击增伤, 100);
    purse.获得临时金币(4); // passes 7 by
    EXPECT_EQ(one.闪避率, 0);
    one.获得金币(5);
    EXPECT_EQ(one.闪避率, 1);
    EXPECT_EQ(purse.净金币(), 14);
    // Taking 20 from 14 stops at 0 instead of leaving a debt.
    purse.减少金币数字(20);
    EXPECT_EQ(purse.净金币(), 0);
    two.敌人获得金币概率失败 = 100;
    one.获得金币(3);
    EXPECT_EQ(purse.净金币(), 0);
}

TEST_F(Fight, ThePriestPraysInEveryArena)
{
    stand("大主教");
    governor.当前是在场地几页面 = 3;
    one.弹道控制脚本->角色技能演示(1, "5", "大主教大招释放");
    one.弹道控制脚本->角色技能演示(1, "9", "大主教大招释放"); // hurries the first
    // The second call starts no second prayer but cuts the countdown of the first to 3, so the
    // damage stays at 5 * 25 = 125.
    EXPECT_EQ(one.绑定大主教大招特效->当前倒计时, 3);
    EXPECT_FALSE(two.绑定大主教大招特效);
    world.run(4, 0.01);
    EXPECT_NEAR(two.当前生命值, 1000 - 5 * 25, 0.01);
    EXPECT_FALSE(one.绑定大主教大招特效);

    // A prayer ends with its fight.
    stand("大主教");
    one.弹道控制脚本->角色技能演示(1, "5", "大主教大招释放");
    one.战斗结束();
    stand("大主教");
    world.run(8);
    EXPECT_EQ(two.当前生命值, 1000);
}

TEST_F(Fight, ArrowsFlyLastInFirstOut)
{
    auto& quiver = one.耀_专属机制控制;
    quiver.初始设置箭矢效果();
    quiver.添加箭矢(VKR_LP_Yao专属::寒霜);
    // The quiver starts with two plain arrows, so the added frost arrow leaves first and the plain
    // ones empty it. Adding thirty then stops at the limit of 20.
    EXPECT_EQ(quiver.使用箭矢(), VKR_LP_Yao专属::寒霜);
    EXPECT_EQ(quiver.使用箭矢(), VKR_LP_Yao专属::普通);
    EXPECT_EQ(quiver.使用箭矢(), VKR_LP_Yao专属::普通);
    EXPECT_EQ(quiver.当前箭数量, 0);
    for (int i = 0; i < 30; ++i)
        quiver.添加箭矢(VKR_LP_Yao专属::中毒);
    EXPECT_EQ(quiver.当前箭数量, 20);
}

TEST_F(Fight, TheBardIsPlayedByTaps)
{
    stand("黛丝");
    auto& strip = scene.rhythm;
    // None of these values equals the 50 and 0 expected at the end, so those checks pass only if
    // entries 1 and 5 were really written.
    governor.角色特殊数据存储 = {30, 30, 30, 30, 80, 80, 80, 80};
    governor.当前战斗回合数 = 6;
    one.黛丝机制UI显示判定 = 1;
    auto& clone = seat(3, "黛丝"); // her clone in another arena does not take the strip
    seat(2, "镰刀人");
    clone.绑定玩家编号 = 0;
    clone.黛丝机制UI显示判定 = 1;
    one.角色_spine动画.on_event = [](const std::string&, int&) {}; // only the notes of this test fly
    one.最后属性进行调整();
    clone.最后属性进行调整();
    strip.点击节奏点判定(); // nothing to hit yet
    // A tap with no note in reach costs the bard 0.2 of stun and is counted apart from missed
    // notes.
    EXPECT_NEAR(one.释加眩晕控制计算, 0.2, 0.001);
    EXPECT_EQ(strip.乱点次数, 1);

    strip.射出音符(1);
    auto& note = strip.音符池[0];
    ASSERT_TRUE(note.active);
    const float flight = note.音符速度;
    // A tap counts as perfect around x = 380. The short frames of 0.005 seconds keep the note from
    // leaping past that point between two of them.
    world.run_until([&] { return note.position.x >= 380; }, 5, 0.005);
    EXPECT_LT(two.当前生命值, 1000); // it has hurt half-way
    const float life = two.当前生命值;
    strip.点击节奏点判定();
    EXPECT_EQ(strip.Perfect次数, 1) << flight;
    EXPECT_EQ(one.黛丝音符连击层数, 1);
    world.run(4, 0.01); // flies again, hurts again, and is missed
    EXPECT_LT(two.当前生命值, life);
    EXPECT_EQ(strip.空过次数, 1);
    strip.外部调用放弃点击();
    EXPECT_EQ(governor.角色特殊数据存储[1], 50); // of two notes one was dropped
    EXPECT_EQ(governor.角色特殊数据存储[5], 0);
}

TEST_F(Fight, NotesComeBackToACopyOfThePlayersBard)
{
    auto &foe = seat(2, "镰刀人"), &copy = seat(3, "黛丝");
    copy.绑定玩家编号 = 0;
    copy.黛丝机制UI显示判定 = 1;
    // stand() prepares only the first arena, so these two are set fighting by hand, with a foe who
    // dodges nothing.
    copy.开始战斗判定 = foe.开始战斗判定 = true;
    foe.闪避率 = 0;
    foe.生命上限 = 1000;
    foe.当前生命值 = 1000;
    copy.延迟造成伤害外部调用(0.1f, 1, 伤害::物理, 技能名::普攻, "黛丝");
    // The one hit ordered above lands after 0.1 seconds. Since nothing else is ordered, the later
    // loss of life has to come from the note's return.
    world.run(0.15);
    const float life = foe.当前生命值;
    world.run(4);
    EXPECT_LT(foe.当前生命值, life);
}
