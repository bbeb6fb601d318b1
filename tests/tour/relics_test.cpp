// Relics that the player uses by a press on their slot, and what else the stall and the school bar tell.

#include "items/tables.h"
#include "match/shared_tables.h"
#include "tests/tour/tour.h"

namespace {

// The relic comes in the stage of its first appearance; returns its slot.
遗物栏位& take(Scene& scene, 遗物 relic)
{
    // The number of a relic holds its stage in the hundreds and its code in the rest: 203 would be
    // stage 2, code 3, and lie in slot 1.
    const int stage = int(relic) / 100;
    // The relic is handed over directly, without a merchant or a payment, so the gold in these
    // tests changes only by what the relics themselves do.
    scene.governor.玩家获得装备or遗物返回("遗物", stage, int(relic) % 100, false);
    return scene.cards.发牌总控.卡片展开控制.遗物位置.栏位[stage - 1];
}

} // namespace

TEST_P(Tour, RelicsThatAreUsedUpTellWhatTheyDid)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    const int gold = dealer.玩家金币();
    auto& time_machine = take(scene(), 遗物::短暂时光机);
    press(time_machine);
    // The first press uses the relic up. The second opens its description, which is closed again,
    // and must not take another 70.
    press(time_machine, 0.5);
    press(scene().item_popup.关闭按钮, 0.5);
    EXPECT_EQ(dealer.玩家金币(), gold - 70);

    // The earring has two uses, and a press while it waits for a purchase costs neither a use nor gold.
    auto& earring = take(scene(), 遗物::神迹耳环);
    press(earring, 0.5);
    press(earring, 0.5);
    EXPECT_EQ(earring.次数.text, "1");
    // Two presses on the earring, but one use and one payment of 50, on top of the 70 for the time
    // machine.
    EXPECT_EQ(dealer.玩家金币(), gold - 70 - 50);
    stop("relics-used", scene().ready_button);
}

TEST_P(Tour, RelicsThatCostGoldAreRefusedWithoutIt)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    for (const auto& [relic, uses] : {std::pair(遗物::短暂时光机, 1), {遗物::神迹耳环, 2}}) {
        auto& slot = take(scene(), relic);
        // The refused press comes first and has to leave the uses as they were, so that the second
        // pass with credit still finds one to spend.
        for (bool credit : {false, true}) {
            match().信用卡[0] = credit;
            // The function takes a difference, not a total. With 300 in hand it gets -290, which
            // leaves exactly 10.
            dealer.刷新金币和利息(10 - dealer.玩家金币(), false);
            press(slot);
            // With credit the gold may fall below zero: a price of 70 leaves 10 - 70 = -60.
            EXPECT_EQ(dealer.玩家金币(), credit ? 10 - 遗物数值(relic) : 10);
            // The bool counts as 0 or 1, so the earring shows 2 after the refusal and 1 after the
            // paid use.
            EXPECT_EQ(slot.次数.text, std::to_string(uses - credit));
            EXPECT_EQ(slot.主动提示.active, !credit);
        }
    }
}

TEST_P(Tour, RelicsForTheNextPurchasesAreUsedUpByThem)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    auto& row = dealer.卡片展开控制.四张卡牌控制;
    // Enough gold that no purchase below can fail for lack of it.
    dealer.刷新金币和利息(5000, false);
    struct Purchase {
        int cards, paid;
        bool new_row;
    };
    const auto buy = [&] {
        press(dealer.刷新按钮); // a row that sells out is dealt anew in any case
        // Both values are read after the new row is dealt, so the price of dealing it does not
        // count as paid for the card.
        const int cards = dealer.玩家本局累计获得流派几.size(), gold = dealer.玩家金币();
        press(row[1]);
        // If the place just bought from is unsold again, the purchase itself has brought a new
        // row.
        return Purchase{dealer.玩家本局累计获得流派几.size() - cards, gold - dealer.玩家金币(), !row[1].已售馨判定};
    };

    press(take(scene(), 遗物::神迹耳环), 0.5);
    // The earring doubles one purchase: two cards from the first, one from the next.
    EXPECT_EQ(buy().cards, 2);
    EXPECT_EQ(buy().cards, 1);
    press(take(scene(), 遗物::霸王餐卷), 0.5);
    for (int bought = 1; bought <= 遗物数值(遗物::霸王餐卷); ++bought)
        EXPECT_EQ(buy().paid, 0) << bought;
    // The free purchases are used up, so the one after them costs gold again.
    EXPECT_GT(buy().paid, 0);
    press(take(scene(), 遗物::恶魔诱惑), 0.5);
    EXPECT_TRUE(buy().new_row);
    EXPECT_FALSE(buy().new_row);
}

TEST_P(Tour, RelicOfTheTriangleCountsOnTheSchoolBar)
{
    log_in();
    begin_match(鸡裁判, 查找角色编号("杜苟"));
    auto& dealer = scene().cards.发牌总控;
    take(scene(), 遗物::黄金三角);
    press(dealer.随机按钮);
    EXPECT_TRUE(main_school().遗物圈图片[0].visible());
    EXPECT_TRUE(match().杜苟UI概率控制调整.visible());
    stop("triangle-and-gambler", scene().ready_button);
}

TEST_P(Tour, RelicOfTheTrianglePaysForThreeCardsInARowOnly)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    dealer.刷新金币和利息(5000, false);
    take(scene(), 遗物::黄金三角);
    const int one = match().当前可用流派[0], other = match().当前可用流派[1];
    const auto buy = [&](卡牌字典 card) {
        // The card is laid in place 1 and bought there, so the test decides which schools follow
        // one another.
        dealer.卡片展开控制.放上卡牌(1, card);
        press(dealer.卡片展开控制.四张卡牌控制[1]);
    };
    // By first school these are one, one, other, other. No school comes three times in a row yet,
    // although other also stands as the second part of the first card.
    for (const 卡牌字典& card : {卡牌字典{one, other}, {one, 16}, {other, 16}, {other, 17}})
        buy(card);
    EXPECT_EQ(match().黄金三角累计获得金币, 0);
    // The third card of other in a row, so the relic pays, and it pays once.
    buy({other, 16});
    EXPECT_EQ(match().黄金三角累计获得金币, 遗物数值(遗物::黄金三角, 1));
}

TEST_P(Tour, SchoolCardsInBriefTellTheirTextOnAPress)
{
    log_in();
    begin_match(鸡裁判, 0);
    press(scene().cards.发牌总控.随机按钮);
    auto& popup = scene().cards.流派卡窗口;
    auto& line = popup.流派获得情况[0];
    press(main_school());
    press(popup.切换按钮);
    // In the brief view the text is hidden. A press on the picture shows it as a toast, and a
    // press on the line itself opens it in place.
    EXPECT_FALSE(line.具体内容解释.visible());
    stop("school-cards-in-brief", popup.关闭按钮);
    press(line.技能图片, 0.5);
    // Other toasts may be on the screen too, so it is enough that one of them has the text.
    EXPECT_TRUE(std::ranges::any_of(
        scene().texts.提示书写.提示, [&](const 提示栏& toast) { return toast.提示内容.text == line.具体内容; }));
    press(line);
    EXPECT_EQ(line.具体内容解释.text, line.具体内容);
    stop("school-card-opened", popup.关闭按钮);
}
