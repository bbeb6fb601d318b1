// What each hero's ultimate does to a plain opponent.

#include "fight.h"

namespace {

constexpr int 普通箭 = VKR_LP_Yao专属::普通, 中毒箭 = VKR_LP_Yao专属::中毒, 破甲箭 = VKR_LP_Yao专属::破甲;

struct Ultimates : Fight {
    // Only the ultimate lands: the attacks that follow it are held back.
    void cast(const std::string& hero, const std::function<void()>& prepare = {})
    {
        stand(hero);
        // Enough life to outlast the heaviest ultimate in the tables, so the whole damage can be
        // read from what is left.
        two.当前生命值 = float(two.生命上限 = 5000);
        // Doubles the strength, which is where the factor 2 in the expected values comes from.
        one.大招提升百分比 = 100;
        one.变更为攻击回篮 = two.变更为攻击回篮 = 1; // no energy comes by itself
        two.运气值 = 50;                             // and no hook is dodged
        two.角色_spine动画.on_event = [](const std::string&, int&) {};
        // The capture copies the old handler before the new one takes its place. Calling the
        // member from inside would call this function again without end.
        one.角色_spine动画.on_event = [rules = one.角色_spine动画.on_event](const std::string& event, int& number) {
            if (event == "DaZhaoShangHai")
                rules(event, number);
        };
        // Comes after the defaults above, so a row can replace them, and before the cast, which
        // has to find the preparation in place.
        if (prepare)
            prepare();
        one.角色释放大招通用();
        // Long enough for ultimates that strike several times or whose missiles must first arrive.
        world.run(5, 0.02);
    }
    // A piece counts when it is shown and its picture is one of those that 装备图片返回 gives for 3,
    // whatever the school. A hidden slot may still carry an old picture and is passed over.
    bool is_legendary(const engine::Image& piece)
    {
        auto& items = *governor.装备遗物名称内容调用;
        for (int i = 0; i < items.传说装备流派.size(); ++i)
            if (piece.active && piece.sprite == items.装备图片返回(3, i))
                return true;
        return false;
    }
    void load_arrows(std::initializer_list<int> kinds)
    {
        // Empties the quiver first, so that it holds exactly the given arrows in the given order,
        // or none for an empty list.
        one.耀_专属机制控制.当前箭数量 = 0;
        for (int kind : kinds)
            one.耀_专属机制控制.添加箭矢(kind);
    }
};

} // namespace

TEST_F(Ultimates, DealTheirDamage)
{
    const struct {
        const char* 角色;
        // The factor 2 goes over the extras too. 苍 at 600 of 1000 life adds 10 percent of the
        // missing 400, which makes 2 * (150 + 40) = 380.
        float 伤害; // at twice the strength, with 20 attack and 1000 life
        std::function<void()> 准备 = {};
    } table[] = {
        {"翼", 2 * (5 * 10 + 120), [&] { one.闪避率 = 10; }}, {"克苏鲁之眼", 2 * 3 * 20},
        {"杜苟", 2 * 150, [&] { one.杜苟大招增加伤害 = 150; }}, {"鹿大师", 4 * 30 + 0.4f * (80 + 160 + 240 + 320)},
        {"珂丽娜", 2 * 200 + 70, [&] { one.珂丽娜累计吸收伤害 = 70; }}, {"星月", 3 * 2 * 80, [&] { one.星月释放流行数量 = 3; }},
        {"水人", 2 * (120 + 0.8f * 100), [&] { two.热度值 = -100; }}, {"弗利帝", 2 * 180},
        {"苍", 2 * (150 + 40), [&] { one.当前生命值 = 600, one.大招对敌人额外造成自身损失生命伤害 = 10; }},
        {"屠夫", 2 * 50 + 200}, {"机统", 8 * 2 * 20}, {"白夜", 2 * 240, [&] { one.运气值 = -100; }},
        {"爱丽丝", 300, [&] { one.回溯自身生命记录 = {1000}, one.回溯对方生命记录 = {5300}; }},
        {"大比兜之祖", 2 * 600, [&] { one.大比兜当前距离 = 3; }}, {"恶将", 2 * (2 * (20 + 15) + 20 + 100)},
        {"恶将", 2 * (2 * (20 + 15) + 4 * 20 + 400), [&] { one.滚刀肉最后一击重伤 = 1; }}, {"灵敏", 2 * (3 * 50 + 75)},
        {"耀", 3 * 2 * 20,
            [&] {
                load_arrows({普通箭, 普通箭, 普通箭});
            }},
        {"黛丝", 3 * 2 * 60, [&] { one.黛丝失误概率 = 200, one.失误掉血变成回血 = 1; }}, // no note is played a second time
    };
    for (auto& row : table) {
        // cast() sets up both fighters anew, so a preparation does not reach the next row.
        cast(row.角色, row.准备);
        EXPECT_NEAR(5000 - two.当前生命值, row.伤害, 1) << row.角色;
    }
}

TEST_F(Ultimates, ChangeTheirFighters)
{
    const struct {
        const char* 角色;
        std::function<float()> 读取;
        // Negative for broken armour and frost, which share their fields with armour and fury.
        float 结果;
        std::function<void()> 准备 = {};
    } table[] = {
        {"喷火兵", [&] { return one.热度值; }, 2 * 120},
        {"伶", [&] { return one.中毒值; }, 50, [&] { one.中毒值 = 100; }},
        {"骑士长", [&] { return one.基础攻击力; }, 20 + 2 * 15, [&] { one.骑士长释放大招提升全队伤害 = 15; }},
        {"史莱姆王", [&] { return float(one.生命上限); }, 600},
        {"虎喵", [&] { return one.护甲值; }, 2 * 30},
        {"醉酒仙", [&] { return float(one.醉酒仙酒量值); }, 300, [&] { one.醉酒仙酒量值 = 500; }},
        {"醉酒仙", [&] { return float(one.醉酒仙酒量值); }, 0, // a coin of the ultimate has already spent all
            [&] {
                one.醉酒仙酒量值 = 500, one.消耗酒获得金币 = one.购买补充酒池并全部清空 = 1;
                // One coin short of 40, so that a single coin from the cast empties the wine. The
                // ultimate must then leave 0 and not the 300 of the row before.
                one.金币流特效显示调用.现获得金币数量 = 39;
            }},
        {"爱丽丝", [&] { return one.当前生命值; }, 900,
            [&] { one.当前生命值 = 400, one.回溯自身生命记录 = {900}, one.回溯对方生命记录 = {5000}; }},
        {"镰刀人", [&] { return two.护甲值; }, -(2 * 30 + 10)},
        {"灵敏", [&] { return two.热度值; }, -2 * (3 * 20 + 30)},
        {"耀", [&] { return two.中毒值; }, 2 * 15,
            [&] {
                // Only the two poisoned arrows count: 2 * 15 = 30.
                one.耀基础箭效果 = 15, load_arrows({中毒箭, 普通箭, 中毒箭});
            }},
        {"莉莉嗒", [&] { return one.热度值; }, 2 * 10 * 3, [&] { two.特殊BUFF显示调用.莉莉嗒获得层数(3); }},
        {"诅咒勇者", [&] { return float(two.已获得装备[0].active); }, 1},
        {"诅咒勇者", [&] { return float(is_legendary(two.已获得装备[0])); }, 1, [&] { one.诅咒勇者高级诅咒 = 66; }},
        {"克苏鲁之眼", [&] { return float(two.每秒恢复生命值); }, 0,
            [&] {
                // The card is both recorded and granted, with the same numbers. The ultimate has
                // to take back the bonus, so that the healing returns to 0.
                governor.玩家卡牌数据调用->本局玩家卡牌等级判定[1] = {{1, 16, 2}};
                governor.根据卡牌获得角色提升(1, 1, 16, 2, 0);
            }},
    };
    for (auto& row : table) {
        cast(row.角色, row.准备);
        EXPECT_NEAR(row.读取(), row.结果, 0.01) << row.角色;
    }
}

// Covers both ends of the draw, where 100 itself can come up. A split into equal parts that
// forgets this would step past the last kind of arrow.
TEST_F(Ultimates, ARefillGivesAStatusArrowEvenAtTheHighestDraw)
{
    for (auto [draw, kind] : {std::pair<int, int>{0, 中毒箭}, {99, 破甲箭}, {100, 破甲箭}}) {
        stand("耀");
        load_arrows({});
        one.耀箭过少时大招改为增加箭 = one.耀最大箭矢 = 1;
        // Set right before the cast, since any other draw from this stream would use it up.
        next_draw(one, 随机流::大招, draw);
        one.角色释放大招通用();
        // Stops here on an empty quiver, because the next line takes an arrow out.
        ASSERT_EQ(one.耀_专属机制控制.当前箭数量, 1) << draw;
        EXPECT_EQ(one.耀_专属机制控制.使用箭矢(), kind) << draw;
    }
}

TEST_F(Ultimates, TimeTurnsBackToTheOpeningAtMost)
{
    stand("爱丽丝", "克苏鲁之眼");
    one.时间回溯技能 = 2;
    one.开战立即释放大招 = 1;
    two.提升生命上限 = 3000; // he prepares and opens after her
    two.克苏鲁之眼废除自身卡转化为属性 = 1;
    governor.玩家卡牌数据调用->本局玩家卡牌等级判定[1] = {{1, 16, 2}, {1, 17, 2}, {2, 16, 2}};
    begin();
    // 1000 life, 3000 from the raised maximum and 80 for each of the three cards. This must stand
    // before her ultimate lands.
    ASSERT_EQ(two.当前生命值, 4000 + 3 * 80);
    world.run(0.8, 0.02);
    // Only the 100 damage is missing. A record taken before he had prepared would throw him back
    // to a lower life.
    EXPECT_EQ(two.当前生命值, 4000 + 3 * 80 - 100);
}

// Whatever happens meanwhile, the strikes must come to the expected number, and ordinary attacks
// must go on afterwards. The second check catches a fighter who stays stuck in the ultimate.
TEST_F(Ultimates, NothingButAStunEndsAnUltimateBeforeItStrikes)
{
    // Hides the fixture's cast(): here attacks must land, nothing is doubled, and the wait decides
    // how far the ultimate gets.
    const auto cast = [&](double then) { one.角色释放大招通用(), world.run(then, 0.02); };
    // Six hits are already counted, so this one is the seventh and starts the pause.
    const auto hold_fast = [&] { one.坚守铠甲 = 1, one.坚守铠甲计算累计攻击次数 = 6, one.攻击目标触发效果(1, false); };
    const struct {
        const char* 说明;
        std::function<void()> 发生;
        int 次数 = 1;
        const char* 英雄 = "弗利帝";
    } table[] = {
        {"the seventh hit of the hold-fast armour", [&] { cast(0.3), hold_fast(); }},
        {"the end of its pause", [&] { hold_fast(), world.run(2.7, 0.02), cast(0); }},
        {"the end of a stun", [&] { one.释加眩晕控制(1, 0, "测试", -1, -1), world.run(0.7, 0.02), cast(0); }},
        {"one that a low life sets off",
            [&] {
                cast(0.3), one.魔精60生命释放大招 = 1, one.当前生命值 = 500;
                // The two wounds may add only one strike to that of the first cast. The first
                // wound falls in the middle of that cast, the second after it.
                for (double wait : {1.5, 0.0})
                    one.角色受伤(1, "神圣", "测试", -1, -1), world.run(wait, 0.02);
            },
            2},
        {"one that a low life sets off while she charges",
            [&] {
                one.珂丽娜大招持续时间 = 1;
                cast(0.3), one.魔精60生命释放大招 = 1, one.当前生命值 = 500;
                for (double wait : {2.5, 0.0})
                    one.角色受伤(1, "神圣", "测试", -1, -1), world.run(wait, 0.02);
            },
            2, "珂丽娜"},
        {"the way back of the wave before it", [&] { one.静蓄反击 = 1, cast(0.9), cast(0); }, 2, "水人"},
    };
    for (auto& row : table) {
        stand(row.英雄);
        one.变更为攻击回篮 = 1; // no energy comes by itself
        int strikes = 0, attacks = 0;
        // Counts and then passes everything on, so the fight runs as it would without the test.
        one.角色_spine动画.on_event = [&, rules = one.角色_spine动画.on_event](const std::string& event, int& number) {
            strikes += event == "DaZhaoShangHai";
            attacks += event == "ShangHai" || event == "TouZhi";
            rules(event, number);
        };
        row.发生();
        world.run(4, 0.02);
        EXPECT_EQ(strikes, row.次数) << row.说明;
        EXPECT_GT(attacks, 0) << row.说明;
    }
}

TEST_F(Ultimates, AChargeThatBeginsBetweenTwoAttacksHoldsNoneBack)
{
    stand("珂丽娜");
    one.珂丽娜大招持续时间 = 2;
    one.静蓄反击 = 1; // rests between them
    // A named variable, because the handler takes the number by reference.
    int attack_ends = 1;
    // Ends an attack by hand, which puts her in the rest between two attacks when the charge
    // begins.
    one.角色_spine动画.on_event("GongJiJieShu", attack_ends);
    one.角色释放大招通用();
    world.run(1.9, 0.02);
    // The charge lasts 2 seconds, so what has been lost by 1.9 comes from attacks during it.
    EXPECT_LT(two.当前生命值, 1000);
    const float before = two.当前生命值;
    world.run(1.2, 0.02);
    // An upper limit only, since attacks may add to the 200 of the ultimate.
    EXPECT_LE(two.当前生命值, before - 200);
}

TEST_F(Ultimates, TheSwordsOfABlowStrengthenThatBlow)
{
    stand("莉莉嗒");
    one.每次攻击提升攻击力上限 = 30;
    int attack = 1;
    one.角色_spine动画.on_event("ShangHai", attack);
    // 30 and not the 20 that she stands with: the swords have to be added before the damage is
    // worked out.
    EXPECT_NEAR(1000 - two.当前生命值, 30 * one.攻击1动画间隔, 0.01);
}

TEST_F(Ultimates, TheSwordArrayFallsLateWithTheFuryOfItsCall)
{
    stand("莉莉嗒");
    one.热度值 = 50;
    one.对敌人释放莉莉嗒大招伤害();
    // Gone before the swords fall. Fury read at that moment would give 200, while the 50 at the
    // call gives 300.
    one.热度值 = 0;
    world.run(2.1, 0.02);
    EXPECT_EQ(two.当前生命值, 1000);
    world.run(0.2, 0.02);
    EXPECT_NEAR(two.当前生命值, 1000 - (200 + 2 * 50), 0.01);
}
