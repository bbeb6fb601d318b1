// What a match writes into its record, and what whoever meets that record makes of it.

#include "tests/match/fixture.h"

#include "match/opponent_items.h"
#include "match/whole_match.h"

#include <numeric>

using engine::List;

namespace {

// A match in which slot 1 follows a record written by the test. A test calls begin(), then plan(),
// sets the round where it matters, and lets the opponents spend; levels() tells what came of it.
struct Purchases : Match {
    VKR_发牌总控代码& dealer = *match.玩家卡牌数据调用;

    int levels(int slot)
    {
        int sum = 0;
        for (auto& card : dealer.本局玩家卡牌等级判定[slot])
            sum += card.卡牌等级;
        return sum;
    }
    // Slot 1 is going to do just this, as soon as it has gold.
    void plan(const List<卡牌字典>& cards, const List<int>& costs)
    {
        auto& record = match.玩家全局信息存储[1];
        // The lists run side by side: entry i of each describes the same purchase, so all need the
        // same length. A negative cost is a sale.
        record.hqkpxfcb = costs;
        record.hqkpsjbsz = List<int>::of(costs.size());
        record.hqkplpj = record.hqkpjnj = List<int>();
        for (auto [school, column] : cards) {
            record.hqkplpj.add(school);
            record.hqkpjnj.add(column);
        }
        整理对局记录(record);
        match.本局原有流派[1] = match.本局转化流派[1] = -1;
        // The place in the record from which slot 1 goes on buying. Without the reset, a second
        // plan() in one test would be read from the middle.
        match.AI获得卡牌位次[1] = 0;
    }
    卡牌字典 card(int column) { return {match.当前可用流派[0], column}; }
    // What slot 1 owns after the first round, with a record that gives each card for this.
    int bought_at_once(int cost)
    {
        List<卡牌字典> cards;
        for (int school : match.当前可用流派)
            for (int copy = 0; copy < 5; ++copy)
                cards.add({school, 16});
        plan(cards, List<int>::of(cards.size(), cost));
        match.当前战斗回合数 = 1;
        match.玩家及AI消费判定执行(1);
        return levels(1);
    }
};

TEST_F(Purchases, NoRecordBuysAMatchInOneRound)
{
    begin();
    // At a recorded price of 1, 300 gold would pay for 300 cards, so the recorded price alone must
    // not decide.
    EXPECT_LE(bought_at_once(1), 6) << "with 300 gold";
}

TEST_F(Purchases, NoRecordWinsAMatchInOneRoundOfTheMouse)
{
    begin(&VKR_角色属性总控::设置为鼠鼠模式相关设置, 鼠裁判);
    // A won gamble brings five levels of a card at once, hence six gambles of five.
    EXPECT_LE(bought_at_once(赌中花费), 6 * 5);
}

TEST_F(Purchases, AnArenaFighterKeepsTheLifeThatStandsWhereOthersHaveGold)
{
    begin();
    plan({card(16)}, {100});
    auto& fighter = match.玩家全局信息存储[1];
    fighter.hqkpsjbsz = {0};
    // plan() has already tidied this record as an ordinary opponent's. With true it is taken as an
    // arena fighter's, and the 0 must be left alone.
    整理对局记录(fighter, true);
    EXPECT_EQ(fighter.hqkpsjbsz, (List<int>{0}));
}

TEST_F(Purchases, AForgedFighterHasNoMoreThanAMatchCanBring)
{
    begin();
    plan({card(16)}, {100});
    auto& fighter = match.玩家全局信息存储[1];
    // Both directions count: values that a match can bring, here up to 2000, pass unchanged, while
    // 100000 in every place is cut to 3000 at most.
    const List<int> honest = {1600, 800, 0, 0, 0, 2000, 110, 0, 0, 0, 0, 0, 0, 30};
    fighter.ltsj = honest;
    整理对局记录(fighter, true);
    EXPECT_EQ(fighter.ltsj, honest);
    fighter.ltsj = List<int>::of(擂台数据::项数, 100000);
    整理对局记录(fighter, true);
    EXPECT_LE(*std::ranges::max_element(fighter.ltsj), 3000);
}

TEST_F(Purchases, GoldInBetweenNeverTurnsAPurchaseIntoASaleOrBack)
{
    begin();
    // Each record entry is the price less the gold gained, plus what earlier entries still owe.
    // The first is at least 1, later purchases at least 0, sales at most -1. So 0 becomes 1 and
    // the next 100 becomes 99; 100 - 200 gives 0 and carries -100, which makes the next one 0. The
    // sale, -30 + 60 = 30, is held at -1 and carries 31, so the last is 131. In sum nothing is
    // lost: 370 - 140 = 230.
    const struct {
        int gained, price, recorded;
    } entries[] = {{0, 0, 1}, {0, 100, 99}, {200, 100, 0}, {0, 100, 0}, {-60, -30, -1}, {0, 100, 131}};
    for (auto [gained, price, recorded] : entries) {
        dealer.刷新金币和利息(gained, true);
        dealer.玩家卡牌存储(price, 30, card(16));
        EXPECT_EQ(dealer.获得卡牌消费金币数字.back(), recorded) << gained << ", " << price;
    }
}

TEST_F(Purchases, AGambleThatWonNothingGivesTheOpponentNothing)
{
    begin(&VKR_角色属性总控::设置为鼠鼠模式相关设置, 鼠裁判);
    // The lost gamble is written as card {0, 0} with its own cost. It uses up round 1, so the free
    // card behind it arrives in round 2, with five levels.
    plan({{0, 0}, card(16)}, {赌空花费, 0});
    for (int round : {1, 2}) {
        match.当前战斗回合数 = round;
        match.玩家及AI消费判定执行(1);
        EXPECT_EQ(levels(1), round == 1 ? 0 : 5);
    }
}

TEST_F(Purchases, TheMouseGivesAnOpponentHisCardAlsoWhenThePoolIsEmpty)
{
    begin(&VKR_角色属性总控::设置为鼠鼠模式相关设置, 鼠裁判);
    plan({card(16)}, {0});
    // A reference into the pool, so it follows the count: 2 - 5 + 5 = 2. A count that stopped at
    // zero would end at 5.
    int& left = dealer.流派几技能几卡牌数量[card(16).卡牌流派][16];
    left = 2;
    match.当前战斗回合数 = 1;
    match.玩家及AI消费判定执行(1);
    EXPECT_EQ(levels(1), 5);
    match.第1组信息 = {1, 2};
    // One life and one damage put slot 1 out when the round is settled, which is what sends his
    // cards back.
    match.战况(1).当前玩家生命值 = 1;
    match.玩家几结算掉血计算[1] = 1;
    match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    EXPECT_EQ(left, 2) << "and all five come back";
}

TEST_F(Purchases, AnOpponentSellsAndIsRefusedALegendaryCardTooEarly)
{
    begin();
    plan({card(16), card(16)}, {100, -30});
    match.玩家及AI消费判定执行(1);
    EXPECT_EQ(levels(1), 0);
    // 300 - 100 + 30.
    EXPECT_EQ(match.战况(1).当前玩家金币, 230);

    // The allowed card comes first, because the refusal sets a flag that the first pass must still
    // find unset. The columns differ, 22 and then 21, so the card he already owns does not count
    // in the second pass.
    for (int experience : {20, 19}) {
        const 卡牌字典 legend = card(experience + 2);
        dealer.所有玩家流派等级[1][legend.卡牌流派] = experience;
        plan({legend}, {0});
        match.玩家及AI消费判定执行(1);
        EXPECT_EQ(dealer.返回玩家该张卡牌的技能等级(1, legend), experience == 20);
        EXPECT_EQ(match.每场战斗只反馈一次BUG, experience == 19);
    }
}

TEST_F(Purchases, ThePoolIsWholeAgainOnceABuyerWhoHasAlsoSoldIsOut)
{
    begin();
    const auto pool = dealer.流派几技能几卡牌数量;
    // One card of column 16 goes back with the sale, the one of column 17 when he is out. A sold
    // card returned twice would make the pool too large.
    plan({card(16), card(16), card(17)}, {100, -30, 100});
    match.玩家及AI消费判定执行(1);
    EXPECT_EQ(levels(1), 1);
    match.第1组信息 = {1, 2};
    match.战况(1).当前玩家生命值 = match.玩家几结算掉血计算[1] = 1;
    match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    EXPECT_TRUE(dealer.流派几技能几卡牌数量 == pool);
}

TEST_F(Purchases, TheSameRecordMakesTheSameFighterOnBothSides)
{
    auto record = ghost(1);
    record.hqkpsjbsz = {0};
    record.ltsj[6] = record.ltsj[10] = 8; // one school that the bar shows, and one that it does not
    match.新擂台数据调用->擂台自身数据 = match.新擂台数据调用->擂台对手数据 = record;
    match.擂台比赛模式 = 擂主赛;
    match.进入初始界面_设置初始界面(false, 1);
    EXPECT_TRUE(dealer.所有玩家流派等级[0] == dealer.所有玩家流派等级[1]);

    int spent = 0, bought = 0;
    // Counts by hand what 10000 gold buys from the record: it stops at the first price that no
    // longer fits, and entries of column 17 are passed over without cost. Each card counted stands
    // for one level.
    for (int i = 0; spent + record.hqkpxfcb[i] <= 10000; ++i)
        if (record.hqkpjnj[i] != 17) {
            spent += record.hqkpxfcb[i];
            ++bought;
        }
    EXPECT_EQ(levels(0), bought);
}

// The first purchase says whether cards were free.
TEST_F(Purchases, AMouseRecordIsKnownByItsFirstGambleToo)
{
    for (int first : {0, 赌中花费, 赌空花费}) {
        auto record = ghost(1);
        record.hqkpsjbsz = {0};
        record.hqkpxfcb = {first, 0};
        record.hqkplpj = {first == 赌空花费 ? 0 : 1, 2};
        record.hqkpjnj = {first == 赌空花费 ? 0 : 16, 18};
        match.新擂台数据调用->擂台自身数据 = match.新擂台数据调用->擂台对手数据 = record;
        match.进入初始界面_设置初始界面(false, 1);
        // The second entry brings three levels whatever came first; a first card that was free or
        // won adds five, a lost gamble adds none.
        EXPECT_EQ(levels(0), first == 赌空花费 ? 3 : 5 + 3) << first;
    }
}

TEST_F(Purchases, AnOpponentsGreenhouseSpendsItsPointsOnTheCardsHeOwns)
{
    begin(&VKR_角色属性总控::设置为牛牛模式, 牛裁判);
    plan({card(16)}, {100});
    match.玩家及AI消费判定执行(1);
    // Six points come in each time. The first six raise the card from level 1 to 5 for 4 points
    // and leave 2; the card is then full, so the next six are kept, 2 + 6 = 8.
    for (int left : {2, 8}) {
        match.牛牛模式模拟其他玩家提升效果(6);
        EXPECT_EQ(levels(1), 5);
        EXPECT_EQ(dealer.所有玩家流派等级[1][card(16).卡牌流派], 5);
        EXPECT_EQ(match.牛模式其他玩家积累提升数字[1], left);
    }
}

TEST_F(Purchases, APickThatIsResumedAfterAnArenaFightKeepsNothingOfIt)
{
    match.游戏本局玩家名称 = "自己";
    match.玩家点击进入游戏(false);
    const 对局全貌 saved = 取出全貌(match);
    const auto pool = dealer.流派几技能几卡牌数量;
    match.新擂台数据调用->擂台自身数据 = match.新擂台数据调用->擂台对手数据 = ghost(1);
    match.进入初始界面_设置初始界面(false, 1);

    // The arena fight has dealt from the same pool and put its fighter into slot 0. The saved
    // state goes back first, and the hero pick is then resumed from it.
    放回全貌(match, saved);
    match.玩家进入选人画面读档();
    EXPECT_TRUE(dealer.流派几技能几卡牌数量 == pool);
    EXPECT_EQ(match.玩家全局信息存储[0].wjmc, "自己");
    EXPECT_EQ(match.玩家全局信息存储[0].zbxz, List<int>::of(4, -1));
}

} // namespace
