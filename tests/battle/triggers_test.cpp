// What hits, critical hits, ultimates, dodges, wounds and the passing seconds set off.

#include "fight.h"

#include "hud/combat_log.h"

namespace {

using 状态 = 战斗状态;

// What the first fighter has given and got.
struct Outcome {
    // Losses of the opponent are stored as positive numbers, so that an effect of 12 reads as 12
    // in whichever field it lands.
    float poison = 0, frost = 0, broken = 0, fury = 0, armour = 0, healed = 0, energy = 0;
    // Compares all seven fields, so a status that comes along unasked fails a test just as a
    // missing one does.
    friend bool operator==(const Outcome&, const Outcome&) = default;
};

struct Triggers : Fight {
    void ready()
    {
        stand("弗利帝", "弗利帝");
        // Leaves room above the 1000 life that a fighter starts with, or the maximum would swallow
        // the healing.
        one.生命上限 = 5000;
        one.运气值 = 100; // every chance comes up
    }
    // life_lost is what the occasion itself takes from the first fighter. After a wound of 5 the
    // sum is 995 + 5 - 1000 = 0, so only real healing is left in the field.
    Outcome outcome(float life_lost) const
    {
        return {two.中毒值, -two.热度值, -two.护甲值, one.热度值, one.护甲值, one.当前生命值 + life_lost - 1000, one.当前能量值};
    }
};

} // namespace

// Each effect is tried alone at strength 12. The outcome must show 12 in its own field and zero in
// the others, which also catches an effect wired to the wrong status.
TEST_F(Triggers, EachOccasionGivesEachOfItsStatuses)
{
    const struct {
        const char* 说明;
        std::function<void()> 发生;
        // Null where the occasion has no such effect. A row with fewer entries is filled up with
        // nulls, and the loop skips them.
        std::array<int 状态::*, 7> 字段; // in the order of an outcome
        // Goes back to outcome() as life_lost. The 450 of the life-loss row passes 400 once, so
        // its effects come once.
        float 失血 = 0;
    } table[] = {
        {"a hit", [&] { one.攻击目标触发效果(20, false); },
            {&状态::普攻命中40概率中毒, &状态::普攻命中40概率寒冰, &状态::普攻命中40概率破甲, &状态::普攻命中40概率怒火,
                &状态::普攻命中40概率增甲, &状态::普攻命中40概率恢复, &状态::普攻命中60概率回蓝}},
        {"a critical hit",
            [&] { one.前三次攻击必定暴击 = 1, two.最终防御触发护甲不衰减 = 1, two.角色受伤(5, "物理", "测试", -1, -1); },
            {&状态::暴击添加中毒, &状态::每次暴击添加冰冻, &状态::每次暴击添加破甲, &状态::每次暴击添加怒火,
                &状态::每次暴击添加护甲, &状态::暴击恢复生命值, &状态::每次暴击恢复魔法值}},
        {"an ultimate", [&] { one.角色释放大招通用(); },
            {&状态::释放大招添加中毒, &状态::释放大招添加寒冰, &状态::释放大招添加破甲, &状态::释放大招添加怒火,
                &状态::释放大招添加护甲, &状态::释放大招恢复生命值, nullptr}},
        {"a dodge", [&] { one.闪避率 = 100, two.命中率 = -50, one.角色受伤(5, "物理", "测试", -1, -1); },
            {&状态::闪避添加中毒, &状态::闪避释加冰霜, &状态::闪避释加破甲, &状态::闪避释加怒火, &状态::闪避释加护甲,
                &状态::闪避恢复生命值, &状态::每次闪避恢复魔法值}},
        {"a wound", [&] { one.角色受伤(5, "物理", "测试", -1, -1); },
            {&状态::受伤50概率添加中毒, &状态::受伤时百分50概率添加寒霜, nullptr, &状态::受伤时百分50概率添加怒火}, 5},
        {"400 life lost", [&] { one.角色受伤(450, "物理", "测试", -1, -1); },
            {&状态::损失400生命添加中毒, &状态::损失400生命对敌人增加寒霜, &状态::损失400生命对敌人添加破甲,
                &状态::损失400生命提升怒火, &状态::损失400生命增加护甲, nullptr, &状态::损失400生命恢魔法值},
            450},
        {"a summon's attack", [&] { one.宠物每次攻击调用流派通用设定(); },
            {&状态::召唤每次攻击时释加中毒, &状态::召唤每次攻击时释加寒霜, &状态::召唤每次攻击时释加破甲,
                &状态::召唤每次攻击时释加怒火, &状态::召唤每次攻击时释加护甲, &状态::召唤每次攻击时秒恢复生命,
                &状态::召唤每次攻击恢复魔法值}},
    };
    // Must keep the order of 字段, because one index picks both the effect and the field where it
    // has to show.
    constexpr float Outcome::*results[] = {&Outcome::poison, &Outcome::frost, &Outcome::broken, &Outcome::fury, &Outcome::armour,
        &Outcome::healed, &Outcome::energy};
    for (auto& row : table)
        for (std::size_t i = 0; i < row.字段.size(); ++i) {
            if (!row.字段[i])
                continue;
            // Done for each effect, not for each row, so that neither the last effect nor its
            // status is still there.
            ready();
            one.*row.字段[i] = 12;
            row.发生();
            Outcome expected;
            expected.*results[i] = 12;
            EXPECT_EQ(outcome(row.失血), expected) << row.说明 << ", effect " << i;
        }
}

TEST_F(Triggers, LifeLostToHolyDamageSetsNothingOff)
{
    // The same 450 as physical damage does bring armour in the table above. Only the kind of
    // damage differs here.
    ready();
    one.损失400生命增加护甲 = 12;
    one.角色受伤(450, "神圣", "测试", -1, -1);
    EXPECT_EQ(one.当前生命值, 550);
    EXPECT_EQ(one.护甲值, 0);
}

TEST_F(Triggers, AHitsCardsDrawInTheirOrder)
{
    // The first card that a fighter holds takes the first draw; 60 and more sets it off.
    stand();
    // One stack each, so a status reads as 1 or 0 and can be compared directly with whether its
    // draw succeeded.
    one.普攻命中40概率中毒 = one.普攻命中40概率增甲 = one.普攻命中40概率破甲 = one.普攻命中40概率寒冰 = one.普攻命中40概率怒火 =
        1;
    for (int state = 0; state < 12; ++state) {
        // The peek below uses up five draws. The count is kept so that it can be put back together
        // with the state of the stream.
        const int draws = one.随机数出现次数;
        one.随机数通用[随机流::受击] = state;
        float fires[5];
        // Looks ahead at the five draws that the hit is about to make, in the order poison,
        // armour, broken armour, frost, fury. A chance of 40 percent comes up from 60 on.
        for (float& fired : fires)
            fired = one.获取随机数值("", 随机流::受击) >= 60;
        // Rewinds the stream. Without it the hit would draw the sixth to tenth numbers, not those
        // just noted.
        one.随机数通用[随机流::受击] = state;
        one.随机数出现次数 = draws;
        // Only the statuses are cleared. A new stand() would take the cards off as well.
        one.热度值 = one.护甲值 = two.热度值 = two.护甲值 = two.中毒值 = 0;
        one.攻击目标触发效果(20, false);
        // The draws are sorted here from the order of drawing into that of Outcome: poison, frost,
        // broken armour, fury, armour.
        EXPECT_EQ(outcome(0), (Outcome{fires[0], fires[3], fires[2], fires[4], fires[1]})) << state;
    }
}

// All cards of an occasion are worn together, and each must answer to its own draw in the order
// listed. A card that draws too early, twice or from another stream shifts the rest and fails for
// some seed.
TEST_F(Triggers, TheOtherOccasionsDrawInTheirOrder)
{
    struct Step {
        std::function<void()> 装上;
        // The step fires on a draw of at least 100 less this number: 50 needs 50 or more, 25 needs
        // 75 or more.
        int 百分比;
        std::function<bool()> 触发了;
    };
    const auto coins = [&] { return one.金币流特效显示调用.现获得金币数量 > 0; };
    // Reads the filling of the bar, since a small amount of control need not stun.
    const auto stunned = [&] { return two.释加眩晕控制计算 > 0; };
    const struct {
        const char* 说明;
        int 随机编号;
        std::function<void()> 发生;
        // Steps that share a status need amounts that can be told apart. The two frost cards of a
        // wound give 1 and 2 stacks: an odd sum means that the first fired, and -2 or lower that
        // the second did.
        std::vector<Step> 各步;
    } table[] = {
        {"a critical hit", 随机流::暴击, [&] { one.前三次攻击必定暴击 = 1, two.角色受伤(5, "物理", "测试", -1, -1); },
            {{[&] { one.每次暴击概率获得金币 = 50; }, 50, coins}, {[&] { one.每次暴击添加控制 = 50; }, 50, stunned},
                {[&] { one.暴击概率神圣伤害300 = 1; }, 25, [&] { return two.当前生命值 < 800; }}}},
        {"an ultimate", 随机流::大招, [&] { one.角色释放大招通用(); },
            {{[&] { one.每次释放大招概率获得金币 = 50; }, 50, coins}, {[&] { one.每次释放大招概率眩晕敌人 = 50; }, 50, stunned}}},
        {"a dodge", 随机流::闪避与反击, [&] { one.闪避率 = 100, two.命中率 = -50, one.角色受伤(5, "物理", "测试", -1, -1); },
            {{[&] { one.每次闪避概率获得金币 = 50; }, 50, coins}, {[&] { one.每次闪避添加控制 = 50; }, 50, stunned}}},
        {"a wound", 随机流::受击, [&] { one.角色受伤(5, "物理", "测试", -1, -1); },
            {{[&] { one.受伤50概率添加中毒 = 1; }, 50, [&] { return two.中毒值 > 0; }},
                {[&] { one.受伤时百分50概率添加寒霜 = 1; }, 50, [&] { return int(-two.热度值) % 2 == 1; }},
                {[&] { one.受到伤害百分之40概率释加寒霜 = 2; }, 60, [&] { return two.热度值 <= -2; }},
                {[&] { one.受伤时百分50概率添加怒火 = 1; }, 50, [&] { return one.热度值 > 0; }}}},
        {"a summon's attack", 随机流::召唤, [&] { one.宠物每次攻击调用流派通用设定(); },
            {{[&] { one.召唤攻击概率添加普通子弹 = 50; }, 50, [&] { return one.机械枪属性调用.当前子弹数 > 0; }},
                {[&] { one.召唤每次攻击时释加控制 = 50; }, 50, stunned}}},
    };
    for (auto& row : table)
        for (int seed = 0; seed < 12; ++seed) {
            // Runs twice for each seed, before the rehearsal and before the real occasion, so that
            // both begin from the same stream. The bullets are emptied because the summon's row
            // takes any bullet as its sign.
            const auto start = [&] {
                stand("弗利帝", "弗利帝");
                one.随机数出现次数 = two.随机数出现次数 = 0;
                one.随机数通用[row.随机编号] = seed;
                one.机械枪属性调用.当前子弹数 = 0;
                for (int& bullet : one.机械枪属性调用.当前子弹)
                    bullet = 0;
            };
            // Without cards, the occasion leaves the stream where the first card would draw.
            start();
            row.发生();
            std::vector<bool> expected, fired;
            // Evaluated in the order of the steps, because every call moves the stream on by one
            // draw.
            for (auto& step : row.各步)
                expected.push_back(one.获取随机数值("", row.随机编号) >= 100 - step.百分比);
            start();
            // The cards go on after start(), which would otherwise undo them, and before the
            // occasion.
            for (auto& step : row.各步)
                step.装上();
            row.发生();
            for (auto& step : row.各步)
                fired.push_back(step.触发了());
            EXPECT_EQ(fired, expected) << row.说明 << ", seed " << seed;
        }
}

TEST_F(Triggers, TheOpeningAndTheSecondsDoTheirWork)
{
    const struct {
        int 状态::*字段;
        int 数值;
        // Zero shows what begin() alone does. The other times stop half a second or so clear of
        // the next tick, so 30 life a second for 2.5 seconds gives two ticks and 1060.
        double 几秒;
        std::function<float()> 读取;
        float 结果;
    } table[] = {
        {&状态::开战释加寒霜, 50, 0, [&] { return two.热度值; }, -50},
        {&状态::开战获得护甲, 50, 0, [&] { return one.护甲值; }, 50},
        {&状态::开始战斗施加中毒, 100, 0, [&] { return two.中毒值; }, 100},
        {&状态::初始敌人普攻减少固定数值, 6, 0, [&] { return two.基础攻击力; }, 14},
        {&状态::敌方生命上限降低百分比, 10, 0, [&] { return float(two.生命上限); }, 2900},
        {&状态::每秒造成最大生命值百分比物理伤害, 2, 1.5, [&] { return two.当前生命值; }, 2900},
        {&状态::每秒恢复生命值, 30, 2.5, [&] { return one.当前生命值; }, 1060},
        {&状态::每秒获得护甲, 30, 2.5, [&] { return one.护甲值; }, 60},
        {&状态::每秒提升暴击率, 2, 8, [&] { return one.暴击率; }, 10}, // five times at most
        {&状态::每两秒获得怒火, 100, 0.5, [&] { return one.热度值; }, 100},
        {&状态::每3秒恢复40生命, 1, 6.5, [&] { return one.当前生命值; }, 1080},
        {&状态::伤害提升时间, 2, 4.5, [&] { return one.随着时间增加整体伤害提升百分比; }, 10},
    };
    governor.游戏本局玩家积分 = 3000;
    for (auto& row : table) {
        SCOPED_TRACE(&row - table);
        ready();
        // Life and its maximum are raised together, so that the second fighter starts full at
        // 3000.
        two.当前生命值 = float(two.生命上限 = 3000);
        one.*row.字段 = row.数值;
        // Blows would change the life, heat and armour that the rows read.
        one.角色_spine动画.on_event = two.角色_spine动画.on_event = [](const std::string&, int&) {}; // no attack lands
        begin();
        world.run(row.几秒, 0.02);
        EXPECT_NEAR(row.读取(), row.结果, 0.01);
    }
}

// The time runs from the opening, not from the heal. The heal comes at 0.2, nothing has struck by
// 1.4, and the blow has landed by 1.6, which is less than 1.5 seconds after the heal.
TEST_F(Triggers, WhatWasHealedStrikesOnceWithinOneAndAHalfSeconds)
{
    ready();
    for (auto* unit : {&one, &two})
        unit->角色_spine动画.on_event = [](const std::string&, int&) {};
    one.X秒造成期间恢复伤害 = 40;
    begin();
    world.run(0.2, 0.02);
    one.释加恢复(100, false, -1, -1);
    world.run(1.2, 0.02);
    EXPECT_EQ(two.当前生命值, 1000);
    world.run(0.2, 0.02);
    EXPECT_NEAR(two.当前生命值, 1000 - 60, 0.01);
    world.run(1.5, 0.02);
    EXPECT_NEAR(two.当前生命值, 1000 - 60, 0.01) << "without a new heal there is no new blow";
}

TEST_F(Triggers, TimedStatesTakeBackWhatTheyGave)
{
    // Holy damage of 1 makes the fight look at the life just set without setting off the effects
    // of lost life. From 1 it takes the last point.
    const auto wound = [&](float life) { one.当前生命值 = life, one.角色受伤(1, "神圣", "测试", -1, -1); };
    const struct {
        const char* 说明;
        std::function<void()> 开始;
        std::function<bool()> 持续中;
        // The state must still hold a tenth of a second before this time and be gone a tenth after
        // it. So a stun of 5 is cut to 3.5, and a renewal of a 2 second stun leaves 0.3, replacing
        // the time that remained instead of adding to it.
        double 几秒;
    } table[] = {
        {"a stun", [&] { one.释加眩晕控制(1.5f, 0, "测试", -1, -1); }, [&] { return one.眩晕状态判定; }, 1.5},
        {"a stun is cut", [&] { one.释加眩晕控制(5, 0, "测试", -1, -1); }, [&] { return one.眩晕状态判定; }, 3.5},
        {"armour shortens a stun", [&] { one.护甲值 = 200, one.护甲降低控制时间 = 4, one.释加眩晕控制(1, 0, "测试", -1, -1); },
            [&] { return one.眩晕状态判定; }, 0.6},
        {"a renewed stun", [&] { one.释加眩晕控制(2, 0, "测试", -1, -1), one.角色受伤(1, "法术", "灭陨", -1, -1); },
            [&] { return one.眩晕状态判定; }, 0.3},
        {"composure", [&] { one.泰然不惊 = 1, begin(); }, [&] { return one.眩晕状态判定 && one.无敌状态判定; }, 4.5},
        {"the freeze", [&] { one.冰封禁咒 = 1, one.免疫控制 = true, begin(), world.run(0.1, 0.02); },
            [&] { return two.冰封状态 == 1; }, 2},
        {"holding fast", [&] { one.坚守铠甲 = 1, one.坚守铠甲计算累计攻击次数 = 6, one.攻击目标触发效果(1, false); },
            [&] { return one.坚守铠甲 == 2; }, 3},
        {"the life echo", [&] { one.生命回响 = 1, wound(300); }, [&] { return one.生命回响状态中 == 1; }, 2.5},
        {"the blade armour", [&] { one.刃铠 = 1, wound(300); }, [&] { return one.刃铠 == 2; }, 2},
        {"refraction", [&] { one.生命低于30触发闪避率提升 = 1, wound(300); }, [&] { return one.闪避率 == 70; }, 3},
        {"the lantern", [&] { one.走马灯 = 1, wound(1); }, [&] { return !one.角色阵亡判定; }, 2},
    };
    for (auto& row : table) {
        SCOPED_TRACE(row.说明);
        ready();
        row.开始();
        world.run(row.几秒 - 0.1, 0.02);
        EXPECT_TRUE(row.持续中());
        world.run(0.2, 0.02);
        EXPECT_FALSE(row.持续中());
    }
}

TEST_F(Triggers, BootsThatComeLateCountTheirTenDodges)
{
    ready();
    one.闪避率 = 100;
    two.命中率 = -50;
    // With 闪避率 at 100 and 命中率 at -50 every blow is dodged, so the number of calls is the number of
    // dodges.
    const auto dodge = [&](int times) {
        for (; times > 0; --times)
            one.角色受伤(5, "物理", "测试", -1, -1);
    };
    // These come before the boots and must not count. If they did, the bonus would arrive before
    // the tenth dodge with the boots on.
    dodge(12);
    one.闪避10次增加1攻击 = 1;
    dodge(9);
    EXPECT_EQ(one.基础攻击力, 20);
    dodge(1);
    EXPECT_EQ(one.基础攻击力, 21);
}

TEST_F(Triggers, ARecordedFightIsReplayedSecondBySecond)
{
    ready();
    // One entry for each second: the second entry holds at 1.32 and the third at 2.32. A recorded
    // life of 0 has to kill the fighter, not just empty the bar.
    one.回放血量生命值 = {900, 700, 0};
    two.回放血量生命值 = {800, 650, 600};
    begin();
    world.run(1.32, 0.02);
    EXPECT_EQ(one.当前生命值, 700);
    EXPECT_EQ(two.当前生命值, 650);
    world.run(1, 0.02);
    EXPECT_TRUE(one.角色阵亡判定);
}

TEST_F(Triggers, TheOpeningIsLoggedAtTimeZero)
{
    // Set before ready() and begin(), one of which has to turn the clock back before the opening
    // frost writes the first event.
    one.斗技场计时控制->精准赛场时间 = 1492; // where the last fight ended
    ready();
    one.开战释加寒霜 = 50;
    begin();
    EXPECT_EQ(governor.添加战斗历史内容调用->本轮事件[0].触发时间, "0.00");
}
