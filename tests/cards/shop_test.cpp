/*
 * Drives the card shop by clicks and direct calls and reads the outcome from the card widgets, the
 * dealer's gold and card levels, and the match controller's record of the row. The fixture sets up
 * the dealer, the schools and 1000 gold and deals a row last. Tests put relics, vouchers or a
 * small card pool in place before the next click or deal, which act on the state they find.
 * Selling the last card replaces the row at once, so facts about the old cards are read before the
 * click.
 */
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

class Shop : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_发牌总控代码& dealer = scene.cards.发牌总控;
    VKR_卡牌展开模块控制& row = dealer.卡片展开控制;
    VKR_角色属性总控& match = scene.controller();

    void SetUp() override
    {
        engine::show(scene.match_screen);
        dealer.战斗最初开始初始化(false, {8, 9, 10, 11, 12, 13, 14, 15}, {});
        for (int i = 0; i < 8; ++i)
            match.当前可用流派[i] = i;
        set_gold(1000);
        row.点击抖动卡牌(false);
    }
    VKR_获得技能卡牌控制& card(int i) { return row.四张卡牌控制[i]; }
    卡牌字典 key(int i) { return {card(i).当前卡牌流派代号, card(i).当前卡牌流派技能代号}; }
    int level(卡牌字典 which) { return dealer.返回玩家该张卡牌的技能等级(0, which); }
    // The dealer takes a change, not a balance: going from 1000 to 199 passes -801. Negative
    // targets work the same way.
    void set_gold(int gold) { dealer.刷新金币和利息(gold - dealer.玩家金币(), false); }
};

TEST_F(Shop, DealsDifferentCardsAndSellsThem)
{
    // One deal could show three different cards by luck, so the draw is repeated.
    for (int deal = 0; deal < 50; ++deal) {
        row.点击抖动卡牌(true);
        EXPECT_NE(key(0), key(1));
        EXPECT_NE(key(0), key(2));
        EXPECT_NE(key(1), key(2));
    }
    EXPECT_FALSE(card(3).active);
    EXPECT_EQ(match.当前显示出售卡牌情况[1], key(1));

    const 卡牌字典 bought = key(1);
    EXPECT_TRUE(card(1).click());
    EXPECT_EQ(level(bought), 1);
    EXPECT_EQ(dealer.玩家金币(), 900);
    EXPECT_TRUE(card(1).已售馨判定);
    card(1).click();
    EXPECT_EQ(dealer.玩家金币(), 900);

    card(0).click();
    card(2).click(); // the last one brings a new row
    card(2).click(); // a double click buys nothing of it
    EXPECT_EQ(dealer.玩家金币(), 700);
    // Place 1 was sold above, so an unsold card there proves that the row was replaced.
    EXPECT_FALSE(card(1).已售馨判定);
    // Each purchase is logged with its cost and with the gold held before it in tens: 1000, 900
    // and 800 become 100, 90 and 80.
    EXPECT_EQ(dealer.获得卡牌消费金币数字, (engine::List<int>{100, 100, 100}));
    EXPECT_EQ(dealer.玩家获取卡牌时金币数字, (engine::List<int>{100, 90, 80}));
}

TEST_F(Shop, TheCardThatFliesToTheHeroIsTheOneBought)
{
    row.当前所在场景 = 1;
    for (int i = 0; i < 3; ++i) { // the last one brings a new row
        // Taken before the click, because after the third one the place already shows a card of
        // the new row.
        const engine::Sprite* bought = card(i).卡牌图片.sprite;
        card(i).click();
        EXPECT_EQ(dealer.技能获得动画.sprite, bought);
    }
}

TEST_F(Shop, PricesFollowRarityPlaceAndVoucher)
{
    // Without reductions column 5 costs 100, 18 costs 200 and 21 costs 300. Place 3 alone gives
    // 90, the voucher alone 270, and both together take 30 off 200: two successive tenths would
    // give 162, not 170.
    struct {
        int column, place, voucher, price;
    } cases[] = {{5, 0, 0, 100}, {18, 0, 0, 200}, {21, 2, 0, 300}, {18, 3, 1, 170}, {17, 3, 0, 90}, {22, 1, 1, 270}};
    for (auto [column, place, voucher, price] : cases) {
        match.折扣卷 = voucher;
        card(place).显示卡牌(3, column, 0);
        EXPECT_EQ(card(place).卡牌费用.text, std::to_string(price));
    }
    match.裁判模式 = 1;
    card(0).显示卡牌(3, 18, 0);
    EXPECT_EQ(card(0).卡牌费用.text, "多选一");
    EXPECT_EQ(card(0).当前卡牌价格, 0);
}

TEST_F(Shop, RefusesWhatCannotBePaid)
{
    // The card costs 200, so 199 is one short. With credit the balance may fall to -1000 exactly:
    // -801 would end at -1001 and is refused, -800 is accepted.
    card(0).显示卡牌(3, 18, 0);
    set_gold(199);
    card(0).click();
    EXPECT_EQ(level({3, 18}), 0);
    match.信用卡[0] = 1;
    set_gold(-801);
    card(0).click();
    EXPECT_EQ(level({3, 18}), 0);
    set_gold(-800);
    card(0).click();
    EXPECT_EQ(level({3, 18}), 1);
    EXPECT_EQ(dealer.玩家金币(), -1000);
}

TEST_F(Shop, ALockedRowSellsNothingAndStaysForTheNextRound)
{
    const auto row_before = match.当前显示出售卡牌情况;
    dealer.点击锁定当前卡牌();
    card(0).click();
    EXPECT_EQ(dealer.玩家金币(), 1000);
    dealer.每回合免费刷新卡牌();
    EXPECT_TRUE(match.当前显示出售卡牌情况 == row_before);
    // The same call unlocks again, after which the free refresh does deal a new row.
    dealer.点击锁定当前卡牌();
    dealer.每回合免费刷新卡牌();
    EXPECT_FALSE(match.当前显示出售卡牌情况 == row_before);
}

TEST_F(Shop, RelicsChangeAPurchase)
{
    match.霸王餐卷 = match.神迹耳环 = match.莫比乌斯环 = 1;
    set_gold(-50); // a free card is for everybody
    EXPECT_EQ(card(0).卡牌费用.text, "免费");
    const 卡牌字典 bought = key(0);
    card(0).click();
    set_gold(1000);
    EXPECT_EQ(level(bought), 2); // copied
    EXPECT_EQ(dealer.玩家金币(), 1000);
    EXPECT_EQ(match.莫比乌斯环累计刷新次数, 1);
    EXPECT_FALSE(card(0).已售馨判定);

    card(0).click(); // too fast after the new row
    EXPECT_EQ(dealer.玩家金币(), 1000);
    // Clicks soon after a new row are ignored; 0.6 seconds is long enough. The free card is used
    // up by then, and the next one costs 100.
    world.run(0.6);
    card(0).click();
    EXPECT_EQ(dealer.玩家金币(), 900);
}

TEST_F(Shop, TheEarringWaitsForACardThatCanRise)
{
    match.神迹耳环 = 1;
    // Four copies bring the card to level 4, so the purchase lifts it to 5, the top, with no room
    // for the earring's extra level. The earring is kept until {3, 5} goes from 0 straight to 2.
    for (int copy = 0; copy < 4; ++copy)
        dealer.获取卡牌技能并且提升流派等级({2, 5}, "", 0);
    card(0).显示卡牌(2, 5, 4);
    card(0).click();
    EXPECT_EQ(level({2, 5}), 5);
    EXPECT_EQ(match.神迹耳环, 1);
    card(1).显示卡牌(3, 5, 0);
    card(1).click();
    EXPECT_EQ(level({3, 5}), 2);
    EXPECT_EQ(match.神迹耳环, 0);
}

TEST_F(Shop, TheMouseGivesOneCardAtItsHighestLevel)
{
    match.裁判模式 = 1;
    row.点击抖动卡牌(false);
    const 卡牌字典 bought = key(2);
    card(2).click();
    EXPECT_EQ(level(bought), 5);
    EXPECT_EQ(dealer.玩家金币(), 1000);
    EXPECT_TRUE(row.当前卡牌为空);
    EXPECT_TRUE(card(0).已售馨判定);
}

TEST_F(Shop, TheGamblerTakesTheOtherCards)
{
    match.杜苟机制提示UI.active = true;
    // At 100 the swap is certain: the click pays 100, the clicked card gains nothing, the other
    // two gain a level each, and the chance drops to its base of 9.
    match.杜苟当前概率 = 100;
    match.杜苟基础概率和叠加概率 = 9;
    const 卡牌字典 clicked = key(0), others[] = {key(1), key(2)};
    card(0).click();
    EXPECT_EQ(level(clicked), 0);
    for (auto other : others)
        EXPECT_EQ(level(other), 1);
    EXPECT_EQ(dealer.玩家金币(), 900);
    EXPECT_EQ(match.杜苟当前概率, 9);

    // Or nothing at all, which raises the odds.
    world.run(0.6);
    match.杜苟当前概率 = 1;
    match.杜苟当前空选概率 = 100;
    const 卡牌字典 missed = key(0);
    const int owned = level(missed);
    card(0).click();
    EXPECT_EQ(level(missed), owned);
    EXPECT_EQ(dealer.玩家金币(), 800);
    EXPECT_EQ(match.杜苟当前概率, 1 + 9);
    EXPECT_EQ(match.杜苟当前空选概率, 9 / 3);
}

TEST_F(Shop, RareCardsTurnToGold)
{
    match.点灵成金 = 1;
    // Only card 18 of three schools is left, so these must fill the three places; they pay 25, 24
    // and 23 gold.
    dealer.流派几技能几卡牌数量 = {};
    for (int school : {1, 2, 3})
        dealer.流派几技能几卡牌数量[school][18] = 9;
    dealer.所有玩家流派等级[0].fill(10);
    row.点击抖动卡牌(false);
    EXPECT_EQ(dealer.玩家金币(), 1000 + 25 + 24 + 23);
}

TEST_F(Shop, ATooSmallPoolLeavesAnEmptyPlace)
{
    dealer.流派几技能几卡牌数量 = {};
    dealer.流派几技能几卡牌数量[0][1] = 3;
    row.点击抖动卡牌(false);
    EXPECT_EQ(key(0), (卡牌字典{0, 1}));
    EXPECT_TRUE(card(1).已售馨判定);
    EXPECT_EQ(match.当前显示出售卡牌情况[1], 无卡牌);
}

TEST_F(Shop, RefreshesOnlyCardsThatCannotRise)
{
    const 卡牌字典 kept = key(0);
    card(1).显示卡牌(2, 21, 0);
    // The row is held both in the widget and in this record, so a card placed by hand has to be
    // entered in both.
    match.当前显示出售卡牌情况[1] = {2, 21};
    row.原地刷新卡牌();
    EXPECT_EQ(key(0), kept);
    EXPECT_NE(key(1), (卡牌字典{2, 21}));
}

TEST_F(Shop, ASavedRowComesBack)
{
    match.当前显示出售卡牌情况 = {{{{0, 3}, {1, 18}, {2, 5}, 无卡牌}}};
    match.当前卡牌购买状态记录 = {{{false, true, false, false}}};
    row.读档卡牌状态();
    EXPECT_EQ(key(0), (卡牌字典{0, 3}));
    EXPECT_TRUE(card(1).已售馨判定);
    EXPECT_FALSE(card(2).已售馨判定);
}

TEST_F(Shop, FoldsAwayAndComesBack)
{
    world.run(0.1);
    const float height = row.position.y;
    row.隐藏显示按钮图标.click();
    world.run(1);
    EXPECT_FLOAT_EQ(row.position.y, height - 400);
    EXPECT_FALSE(row.卡牌显示控制.active);
    row.右侧数据显示按钮控制.click();
    world.run(1);
    EXPECT_FLOAT_EQ(row.position.y, height);
    EXPECT_TRUE(row.数据统计最外部控制.active);
    row.左侧卡牌显示按钮控制.click();
    EXPECT_TRUE(row.卡牌显示控制.active);
    EXPECT_FALSE(row.数据统计最外部控制.active);
}

TEST_F(Shop, ASchoolShowsItsCardsAndWhatIsLeft)
{
    auto& popup = scene.cards.流派卡窗口;
    dealer.获取卡牌技能并且提升流派等级({2, 5}, "", 0);
    dealer.获取卡牌技能并且提升流派等级({5, 18}, "", 0);
    popup.当前流派的经验值 = 8;
    popup.设置显示该流派获得卡(5, false);
    EXPECT_TRUE(popup.流派获得情况[1].active);
    EXPECT_FALSE(popup.流派获得情况[2].active);
    EXPECT_NE(popup.流派成长介绍.text.find("<color=#FFFFFF>10%</color>/17%"), std::string::npos);
    struct {
        // Up to 10 cards the number is written out, above that a share, cut off and not rounded.
        // The labels fit a whole of a little over 230: 115 is just under half, 11 about 4.7%, and
        // 240 is held at 100%.
        int left;
        const char* label;
    } cases[] = {{10, "剩余：10张"}, {11, "剩余：4%"}, {115, "剩余：49%"}, {240, "剩余：100%"}};
    for (auto [left, label] : cases) {
        dealer.统计流派几卡牌数量[5] = left;
        popup.设置显示该流派获得卡(5, false);
        EXPECT_EQ(popup.剩余卡牌数量text.text, label);
    }
    // Only schools 2 and 5 gained cards, so the entry shown for 9 has come over from 5.
    match.玩家流派替换(5, 9);
    popup.设置显示该流派获得卡(9, false);
    popup.切换按钮.click();
    EXPECT_EQ(popup.流派名称.text, scene.cards.卡牌名称._返回流派名称(9));
    EXPECT_TRUE(popup.流派获得情况[1].active);
}

} // namespace
