// Relics and daily fields that act in the course of a match.

#include "tests/match/fixture.h"

#include "match/income.h"

#include <numeric>

namespace {

// Each test starts in the first shop phase of a rooster match, with the player in slot 0. take()
// gives him a relic, lose_round() plays a whole round that he loses, and the rest reads what he
// holds.
struct Relics : Match {
    VKR_发牌总控代码& dealer = *match.玩家卡牌数据调用;

    Relics() { begin(); }
    // A relic's number holds its stage in the hundreds and its code within that stage in the last
    // two digits, so 124 would be code 24 of stage 1.
    void take(遗物 relic) { match.玩家获得装备or遗物返回("遗物", int(relic) / 100, int(relic) % 100, false); }
    void lose_round()
    {
        start_round();
        // The leader's side loses in every arena, not only in the player's.
        finish_round([](int) { return 1; });
    }
    int level(卡牌字典 card) { return dealer.返回玩家该张卡牌的技能等级(0, card); }
    int experience() { return std::accumulate(dealer.所有玩家流派等级[0].begin(), dealer.所有玩家流派等级[0].end(), 0); }
    int school(int place = 0) { return match.当前可用流派[place]; }
};

TEST_F(Relics, KeepTheirChargesWhenAMatchIsResumed)
{
    match.当前战斗回合数 = 13;
    // The straw is held but has no charge, the cloak has one. Resuming, the true below, must
    // neither refill the first nor empty the second.
    match.玩家全局信息存储[1].ywxz[2] = int(遗物::绝命稻草) % 100;
    match.玩家全局信息存储[2].ywxz[2] = int(遗物::古代披风) % 100;
    match.古代披风[2] = 1;
    take(遗物::保护伞);
    dealer.设置遗物次数(1, -1); // as a round leaves an umbrella that has recharged
    match.进入初始界面_设置初始界面(true, 0);
    EXPECT_EQ(match.绝命稻草[1], 0);
    EXPECT_EQ(match.古代披风[2], 1);
    lose_round();
    EXPECT_EQ(match.战况(0).当前玩家生命值, 50);
    EXPECT_EQ(match.战况(0).当前玩家总败次, 1);
}

TEST_F(Relics, TheFunnelTurnsOneDefeatIntoAWin)
{
    take(遗物::帝王漏斗);
    // The funnel has to be clicked before it works, and then covers the first defeat only: the
    // count stays 0 and reaches 1 with the second.
    match.玩家点击遗物几(2);
    for (int defeats : {0, 1}) {
        lose_round();
        EXPECT_EQ(match.战况(0).当前玩家总败次, defeats);
    }
}

TEST_F(Relics, TheSaltedFishClosesTheShopForThreeRoundsAndThenPays)
{
    take(遗物::一条咸鱼);
    match.当前战斗回合数 = 3;
    for (int round = 1; round <= 3; ++round) {
        // Read anew in each round, because the income paid at its end changes the gold.
        const int gold = dealer.玩家金币();
        dealer.点击20刷新卡牌();
        EXPECT_EQ(dealer.玩家金币(), gold) << round;
        发放回合收入(match, 0);
        EXPECT_EQ(match.一条咸鱼累计获得金币[0], round == 3 ? 600 : 0);
    }
    const int gold = dealer.玩家金币();
    dealer.点击20刷新卡牌();
    EXPECT_EQ(dealer.玩家金币(), gold - 20);
}

TEST_F(Relics, OfTwoLoansBothAreRepaid)
{
    for (int stage : {1, 2}) {
        match.玩家获得装备or遗物返回("遗物", stage, stage == 1 ? 一阶代号(遗物::贷款协议) : 20, false);
        // Slot 1 gets the same two loans as the player, and its effects are then set up by the
        // call for other players.
        match.玩家全局信息存储[1].ywxz[stage - 1] = match.玩家全局信息存储[0].ywxz[stage - 1];
        match.设置其他玩家遗物效果更新(stage - 1);
    }
    match.当前战斗回合数 = 8;
    for (int slot : {0, 1}) {
        int rounds = 0;
        // The bound of 9 ends the loop should a loan never run out, so that the test fails and
        // does not hang.
        for (; match.贷款协议剩余次数[slot] > 0 && rounds < 9; ++rounds)
            发放回合收入(match, slot);
        EXPECT_EQ(rounds, 8) << "each round pays for both";
    }
}

TEST_F(Relics, RentIsPaidByAllTheOthers)
{
    match.收租令[1] = 1;
    for (int slot : {1, 2}) {
        // Both purses start empty, so what is in them afterwards is the income alone.
        match.战况(slot).当前玩家金币 = 0;
        发放回合收入(match, slot);
        EXPECT_EQ(match.战况(slot).当前玩家金币, slot == 1 ? 480 : 240);
    }
}

TEST_F(Relics, TheEyeCopiesCardsOfOpponents)
{
    take(遗物::写轮眼);
    // A copy need not come in the first round, so rounds are lost until one does, eight at most.
    // The loop ends with the first, hence exactly one skill counted.
    for (int round = 0; round < 8 && experience() == 0; ++round)
        lose_round();
    EXPECT_GT(experience(), 0);
    EXPECT_EQ(match.写轮眼累计获得技能数量[0], 1);
}

TEST_F(Relics, AnOpponentsEyeCopiesCardsOfThePlayer)
{
    match.写轮眼[1] = 1;
    match.第1组信息 = {0, 1};
    // The player owns a single card, so it is known which one the copy must be.
    dealer.玩家免费获得卡牌(0, school(), 16);
    for (int round = 0; round < 20 && match.写轮眼累计获得技能数量[1] == 0; ++round)
        match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    EXPECT_EQ(dealer.返回玩家该张卡牌的技能等级(1, {school(), 16}), 1);
}

TEST_F(Relics, ATreasureThatWasFoundLeavesItsSchoolInAnyLanguage)
{
    // Counts the schools' relic names that are not empty, one for each treasure still to be found.
    const auto marks = [&] {
        int count = 0;
        for (const auto& school : match.流派信息获取->当前流派控制显示)
            for (const std::string& relic : school.当前遗物名称)
                count += !relic.empty();
        return count;
    };
    for (auto [stage, code] : {std::pair{1, 24}, {2, 17}, {3, 20}}) // the treasure is on offer at each
        match.玩家获得装备or遗物返回("遗物", stage, code, false);
    EXPECT_EQ(marks(), 3);
    // The names were filled in before the language changed. Taking a mark away by comparing it
    // with the translated name would miss it.
    scene.texts.翻译共用.玩家选择调整语言(1);
    dealer.获取卡牌技能并且提升流派等级(match.七星遗宝2卡是, "", 0);
    EXPECT_EQ(marks(), 2) << "the other two are still to be found";
}

TEST_F(Relics, WhatAnOpponentCopiedReturnsToThePoolWithHim)
{
    const auto pool = dealer.流派几技能几卡牌数量;
    match.写轮眼[1] = 1;
    // Gives slot 2 purchases to own, so that slot 1 has something to copy.
    match.AI获得卡牌位次[2] = 5;
    match.第1组信息 = {1, 2};
    for (int round = 0; round < 20 && match.写轮眼累计获得技能数量[1] == 0; ++round)
        match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    // Makes sure that the copy did come out of the pool; otherwise the last comparison would hold
    // without any return.
    EXPECT_FALSE(dealer.流派几技能几卡牌数量 == pool);
    match.战况(1).当前玩家生命值 = match.玩家几结算掉血计算[1] = 1;
    match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    EXPECT_EQ(match.战况(1).出局排名第几, 8);
    EXPECT_TRUE(dealer.流派几技能几卡牌数量 == pool);
}

TEST_F(Relics, TheLampMakesEverySeventhRandomCardRareOnceThereAreAny)
{
    take(遗物::七星灯);
    // Eight draws are more than the seven needed, yet the lamp must wait, because without
    // experience no school has rare cards.
    for (int i = 0; i < 8; ++i)
        EXPECT_TRUE(是卡牌(dealer.玩家几随机获得技能(0, 100)));
    EXPECT_EQ(match.七星灯触发次数, 0) << "no school offers rare cards";
    match.增加流派经验(0, school(), 10);
    // Columns 18 to 20 are the rare ones. The lamp has waited since the seventh draw and acts on
    // the first one possible. The six draws after it stay short of the next seventh, so the count
    // remains 1.
    const int column = dealer.玩家几随机获得技能(0, 100).卡牌技能几;
    EXPECT_TRUE(column >= 18 && column <= 20) << column;
    for (int i = 0; i < 6; ++i)
        dealer.玩家几随机获得技能(0, 100);
    EXPECT_EQ(match.七星灯触发次数, 1);
}

TEST_F(Relics, TheDevicePaysNowAndThenWithoutSpoilingTheRecord)
{
    take(遗物::随机装置);
    // 300 + 9700 = 10000 gold, and 80 draws at 100 leave 2000; whatever is above that must be the
    // device's payments of 200.
    dealer.刷新金币和利息(9700, false);
    for (int i = 0; i < 80; ++i)
        dealer.点击100随机获得卡牌();
    EXPECT_GT(match.随机装置累计获得个数, 0);
    EXPECT_EQ(dealer.玩家金币(), 2000 + 200 * match.随机装置累计获得个数);
    // A payment counted into the price of a draw could push it below zero, where it would read as
    // a sale.
    EXPECT_TRUE(std::ranges::none_of(dealer.获得卡牌消费金币数字, 是出售));
}

TEST_F(Relics, ThreeStarsRaiseRareCardsThreeTimes)
{
    for (int column : {18, 19})
        dealer.玩家免费获得卡牌(0, school(), column);
    take(遗物::三星堆);
    // Both cards start at level 1, so 3 and 2 make two raises and one, three together.
    EXPECT_EQ(level({school(), 18}), 3);
    EXPECT_EQ(level({school(), 19}), 2);
}

TEST_F(Relics, CountAsGoldForTheArenaUpToALimit)
{
    take(遗物::金刚罩);
    // From 100 the sum is 1100. From 1900 it would be 2900, and the limit cuts it to 2000.
    for (auto [before, after] : {std::pair{100, 100 + 300 + 2 * 350}, {1900, 2000}}) { // an empty slot is worth 350
        match.擂台赛数据记录[5] = before;
        match.计算一些其他遗物增加金币计算();
        EXPECT_EQ(match.擂台赛数据记录[5], after);
    }
}

TEST_F(Relics, TheirPopupSaysWhatTheyHaveBrought)
{
    match.招财猫累计获得金币[0] = 90;
    match.折扣卷累计节省金币 = 40;
    match.贷款协议剩余次数[1] = 6;
    const struct {
        遗物 relic;
        int slot;
        const char* said; // nothing where only its holder may know
    } cases[] = {{遗物::招财猫, 0, ">90<"}, {遗物::折扣卷, 0, ">40<"}, {遗物::折扣卷, 1, nullptr}, {遗物::贷款协议, 1, "：6"}};
    for (auto [relic, slot, said] : cases) {
        match.玩家全局信息存储[slot].ywxz[0] = 一阶代号(relic);
        match.外部点击遗物(slot, 0);
        const auto& line = match.装备遗物单独展示栏->底子[1];
        ASSERT_EQ(line.active, said != nullptr) << int(relic);
        EXPECT_TRUE(!said || line.内容.text.find(said) != std::string::npos) << line.内容.text;
    }
}

TEST_F(Relics, TheGamblersLeftTalentsRaiseHisOdds)
{
    match.猪猪模式_强制更换角色(match.返回角色编号("杜苟"));
    EXPECT_EQ(match.杜苟当前概率, 9);
    // Set before the talents are clicked, since the round's online data must hold both clicks at
    // the end.
    match.联网对战判定 = 房间主机;
    match.点击命盘局外属性成长调用(1, 3);
    match.点击命盘局外属性成长调用(1, 1);
    // The odds are read after a refresh: 9 before the talents, 19 now.
    dealer.点击20刷新卡牌();
    EXPECT_EQ(match.杜苟当前概率, 19);
    EXPECT_EQ(match.OL_回合数据整合.ML, (engine::List<int>{1, 1}));
}

TEST_F(Relics, LateInAFightTheRoosterShocksBothAndTheBellPaysItsHolder)
{
    auto& clock = scene.arenas[0].clock;
    clock.设置场景里的裁判形象();
    for (int slot = 1; slot < 8; ++slot)
        match.AI获得卡牌位次[slot] = 200; // nobody has a card
    start_round();
    // A million life on both sides keeps the fight from ending before the clock shows 36.
    for (int side : {0, 1})
        scene.fighter(side).更改生命值并刷新生命上限(1000000);
    scene.fighter(0).童铃 = 1;
    ASSERT_TRUE(world.run_until([&] { return clock.时间 == 36; }, 40, 0.05));
    EXPECT_EQ(scene.fighter(0).金币流特效显示调用.现获得金币数量, 10);
    EXPECT_EQ(scene.fighter(1).金币流特效显示调用.现获得金币数量, 0);

    // Taken right before the shock. Ordinary hits may come on top, so at least 100 must be
    // missing, not exactly 100.
    const float life[] = {scene.fighter(0).当前生命值, scene.fighter(1).当前生命值};
    int number = 0;
    clock.斗技场裁判.on_event("VKR_ZhenShe", number);
    for (int side : {0, 1})
        EXPECT_LE(scene.fighter(side).当前生命值, life[side] - 100) << side;
}

TEST_F(Relics, AnExchangedSchoolStaysExchangedWhenTheRowIsKept)
{
    auto& place = dealer.卡片展开控制.四张卡牌控制[0];
    const int old_school = place.当前卡牌流派代号;
    match.玩家流派替换(old_school, dealer.禁用卡组[0]);
    // A copy taken after the exchange, while place is a reference that shows whatever the refresh
    // puts there.
    const 卡牌字典 shown{place.当前卡牌流派代号, place.当前卡牌流派技能代号};
    dealer.卡片展开控制.原地刷新卡牌();
    EXPECT_TRUE(shown == (卡牌字典{place.当前卡牌流派代号, place.当前卡牌流派技能代号}));
}

TEST_F(Relics, DailyFieldsTeachASchoolOrGiveALegendaryCard)
{
    auto& row = dealer.卡片展开控制;
    match.当日巅峰之旅 = 搓手领域;
    for (int click = 1; click <= 8; ++click) {
        dealer.点击卡牌位置几(0);
        // Whole-number division: clicks 1 to 3 teach nothing, the fourth brings one point and the
        // eighth the second.
        EXPECT_EQ(experience(), click / 4);
    }
    match.当日巅峰之旅 = 愉悦领域;
    // With 40 experience in one school a legendary card, column 21 or above, can be offered; the
    // first place must show one of that school.
    match.增加流派经验(0, school(3), 40);
    row.点击抖动卡牌(true);
    EXPECT_EQ(row.四张卡牌控制[0].当前卡牌流派代号, school(3));
    EXPECT_GE(row.四张卡牌控制[0].当前卡牌流派技能代号, 21);
}

} // namespace
