// Between the fights: the shop, its merchants, relics and dialogs.

#include "battle/bubble.h"
#include "items/tables.h"
#include "tests/tour/tour.h"
#include "ui_text/language.h"
#include "window/labels.h"

// Both gold checks compare with the sum read before the first purchase, so a charge too many or
// too few at either point shows in them.
TEST_P(Tour, Shop)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    auto& row = dealer.卡片展开控制;
    auto& ready = scene().ready_button;
    stop("shop", ready);

    // Both are read before the press, because the sale itself changes the gold and may change what
    // the slot holds.
    const int gold = dealer.玩家金币(), price = row.四张卡牌控制[0].当前卡牌价格;
    press(row.四张卡牌控制[0]);
    press(dealer.锁定按钮);
    press(dealer.刷新按钮); // refused
    EXPECT_EQ(dealer.玩家金币(), gold - price);
    stop("shop-sold-and-locked", ready);
    // With the lock off the same refresh goes through. Refresh and 随机按钮 together cost 120;
    // ShopInAFight pays 100 for 随机按钮 alone, which leaves 20 for the refresh.
    press(dealer.锁定按钮);
    press(dealer.刷新按钮);
    press(dealer.随机按钮);
    EXPECT_EQ(dealer.玩家金币(), gold - price - 120);
    stop("shop-too-dear", ready);

    auto& popup = scene().cards.流派卡窗口;
    press(main_school());
    stop("school-popup", popup.关闭按钮);
    press(popup.切换按钮, 0.1); // closed while it opens anew, it must leave nothing in the way
    press(popup.关闭按钮);

    press(row.隐藏显示按钮图标);
    stop("shop-folded", row.左侧卡牌显示按钮控制);
    press(row.左侧卡牌显示按钮控制);
    press(ready, 0.5);
    EXPECT_TRUE(match().战斗中判定);
    stop("shop-ready", scene().match_buttons.settings);
}

// What follows is the same for every way in which a card comes as a gift.
TEST_P(Tour, ShopCardThatCameAsAGiftMakesWayForAnother)
{
    log_in();
    // The language also chooses the referee, so the two runs of this test cover both rules: the ox
    // in English, where one copy is the highest level, and the chicken in Chinese, where it takes
    // five.
    begin_match(english() ? 牛裁判 : 鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    auto& card = dealer.卡片展开控制.四张卡牌控制[0];
    // This is a copy, as the slot gets another card below and the last comparison still needs the
    // first one.
    const 卡牌字典 offered = match().当前显示出售卡牌情况[0];
    const auto level = [&] { return dealer.返回玩家该张卡牌的技能等级(0, offered); };
    const int highest = match().牛模式() ? 1 : 5; // a greenhouse needs no copies
    for (int gift = 0; gift < highest; ++gift)
        dealer.玩家免费获得卡牌(0, offered.卡牌流派, offered.卡牌技能几);
    // The rest only means something with a card that can rise no further, so the test ends here if
    // the gifts did not bring it there.
    ASSERT_EQ(level(), highest);
    const int gold = dealer.玩家金币();
    // Pressing a card that is already at its highest level must not sell it: gold and level stay,
    // the slot offers a different card, and it does not count as sold out.
    press(card);
    EXPECT_EQ(dealer.玩家金币(), gold);
    EXPECT_EQ(level(), highest);
    EXPECT_NE(match().当前显示出售卡牌情况[0], offered);
    EXPECT_FALSE(card.已售馨判定);
    stop("shop-card-replaced", scene().ready_button);
}

TEST_P(Tour, ShopGamblerGetsTheLastCardOfARow)
{
    log_in();
    begin_match(鸡裁判, 查找角色编号("杜苟"));
    auto& dealer = scene().cards.发牌总控;
    for (int place = 0; place < 3; ++place) {
        // The chance is set by hand before each press, so luck plays no part: 0 for the first two
        // places and 100 for the third.
        match().杜苟当前概率 = place < 2 ? 0 : 100;
        press(dealer.卡片展开控制.四张卡牌控制[place]);
        // Each press adds exactly one entry, so the count runs 1, 2, 3 whatever the chance was.
        EXPECT_EQ(dealer.玩家本局累计获得流派几.size(), place + 1);
    }
    // The third press started from 100, so it has added 9, and the value may pass 100.
    EXPECT_EQ(match().杜苟当前概率, 109);
}

TEST_P(Tour, ShopSchoolWithManyCards)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& popup = scene().cards.流派卡窗口;
    const int school = match().当前可用流派[0];
    // Gives the school its cards with other schools. Columns 16 to 22 are taken without a check,
    // lower ones only if the match has that school available, and the school is never paired with
    // itself.
    for (int column = 0; column < 23; ++column)
        if (column != school && (column > 15 || std::ranges::count(match().当前可用流派, column)))
            scene().cards.发牌总控.获取卡牌技能并且提升流派等级({school, column}, "", 0);
    wait(1);
    // main_school() picks the school with the most experience at the moment of the call, so it has
    // to come after the gifts.
    press(main_school());
    auto &first = popup.流派获得情况[0], &last = popup.流派获得情况[13];
    // An empty spot means that the pointer cannot reach the entry. The last one starts out of
    // reach, the drag brings it in and pushes the first one out, and the wheel undoes that.
    EXPECT_FALSE(hand().spot_of(last));
    ASSERT_TRUE(hand().drag(popup.流派获得情况[7], {200, 0}));
    stop("school-popup-dragged", last);
    EXPECT_FALSE(hand().spot_of(first));
    ASSERT_TRUE(hand().wheel(last, 5));
    EXPECT_TRUE(hand().spot_of(first));
}

TEST_P(Tour, ShopWithALimitBreakCard)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& card = scene().cards.发牌总控.卡片展开控制.四张卡牌控制[1];
    const auto [school, column] = 规范卡牌(match().当前可用流派[0], match().当前可用流派[1]);
    // Index 0 of these three arrays together describes one limit-break card: its school, its
    // column and the 10 levels it adds. They are filled before 刷新卡牌 so that the card finds them
    // when it is set up.
    match().破限卡流派[0] = school;
    match().破限卡技能几[0] = column;
    match().破限卡增加等级[0] = 10;
    for (bool simplified : {false, true}) {
        // The layout flag is switched directly, without the settings panel, so the card has to be
        // set up again after it in each round of the loop.
        match().简化模式 = simplified;
        card.刷新卡牌(school, column, 0);
        wait(1);
        EXPECT_TRUE(card.破限卡提示.visible());
        stop(simplified ? "shop-limit-break-simplified" : "shop-limit-break", card);
    }
}

TEST_P(Tour, ShopOfATestBuild)
{
    log_in();
    // The flag is set before the match begins, so the first shop is already built with it.
    match().测试BATE版本 = true;
    begin_match(鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    press(dealer.增加金币按钮);
    EXPECT_EQ(dealer.玩家金币(), 1300);
    stop("shop-test-build", dealer.猪猪BOSS战按钮);
    press(dealer.裸装对战按钮);
    EXPECT_TRUE(match().测试裸装对战);
    press(scene().ready_button);
    // Being ready is not yet fighting: the test is over only once the player's own fighter has
    // really started.
    wait_until([&] { return scene().fighter(0).开始战斗判定; });
}

TEST_P(Tour, ShopMerchants)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& merchant = scene().items.商人;
    auto& record = match().玩家全局信息存储[0];
    const struct {
        const char *kind, *name;
        // A reference into the player's record, so the loop reads what the confirmed choice has
        // just written and not the value from when the table was built. Mouse and relic share
        // ywxz[0], and the later visit overwrites the earlier.
        int& taken;
    } visits[] = {{"装备", "equipment", record.zbxz[0]}, {"鼠鼠", "mouse", record.ywxz[0]}, {"遗物", "relic", record.ywxz[0]}};
    for (const auto& [kind, name, taken] : visits) {
        merchant.初始商人设置(kind, 1, false);
        scene().cards.发牌总控.卡片展开控制.active = true; // as the ox's deal of devices does
        press(merchant.装备遗迹单项控制[1]);
        EXPECT_FALSE(scene().cards.发牌总控.卡片展开控制.visible());
        stop(std::string("merchant-") + name, merchant.确认按钮);
        press(merchant.确认按钮, 3.5);
        // Item 1 was pressed, so the number at index 1 of the merchant's offer must be the one
        // recorded.
        EXPECT_EQ(taken, merchant.位置编号[1]) << name;
    }
    stop("shop-after-merchants", scene().ready_button);
}

TEST_P(Tour, ShopWish)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& merchant = scene().items.商人;
    auto& choice = scene().items.流派选择;
    merchant.初始商人设置("祈愿", 1, true);
    wait(2);
    stop("merchant-wish", merchant.祈愿按钮);
    press(merchant.商人图片);
    stop("wish-options", choice.返回按钮);
    press(choice.返回按钮);
    press(merchant.祈愿介绍[1]);
    // The swap is begun first and then given up for the other blessing, to see that the half-used
    // page carries nothing over.
    press(choice.祝福选项02);
    press(choice.主要流派[1]);
    EXPECT_FALSE(hand().spot_of(choice.按钮显示)); // a swap needs both schools
    press(choice.禁用流派[0]);
    stop("wish-swap", choice.按钮显示);
    press(choice.祝福选项01);
    press(choice.主要流派[3]);
    stop("wish-school", choice.按钮显示);
    press(choice.按钮显示, 3.5);
    // The wished school is the one pressed last, at index 3. The -1 shows that the swap chosen
    // before it, 主要流派[1] for 禁用流派[0], was not carried out.
    EXPECT_EQ(match().祈愿流派[0], match().当前可用流派[3]);
    EXPECT_EQ(match().本局原有流派[0], -1);
    stop("shop-with-wish", scene().ready_button);
}

TEST_P(Tour, ShopRelicTellsWhatItHasBrought)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& popup = scene().item_popup;
    auto& toast = scene().texts.提示书写.提示[0];
    match().玩家获得装备or遗物返回("遗物", 1, 一阶代号(遗物::金币袋), false);
    // No frame has run since the relic was given, so the toast must be put in place within that
    // very call.
    EXPECT_GT(toast.position.y, 0);
    press(scene().cards.发牌总控.卡片展开控制.遗物位置.栏位[0]);
    // The expected number is read from the relic's own value, and the tags are stripped because
    // the dialog's text may carry markup.
    EXPECT_EQ(engine::without_tags(popup.底子[1].内容.text),
        (english() ? "Gold gained: " : "累计获得金币:") + std::to_string(遗物数值(遗物::金币袋)));
    EXPECT_LT(toast.position.y, -900) << "it makes way for the dialog";
    stop("relic-popup", popup.关闭按钮);
}

TEST_P(Tour, ShopInAFight)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    auto& row = dealer.卡片展开控制;
    // Joins the extents of everything painted for the figure into one box on the canvas. It is a
    // function because he stands elsewhere once the stall is open, and each call measures anew.
    const auto fighter = [&] {
        window::Extent figure;
        for (const window::Item& item : painted(scene().fighter(0).角色_spine动画))
            figure.add(item.stamp->extent.mapped(item.place));
        return figure;
    };
    match().玩家获得装备or遗物返回("遗物", 1, 一阶代号(遗物::灵感之器), false);
    press(scene().ready_button);
    wait_until([&] { return scene().fighter(0).开始战斗判定; });
    EXPECT_LT(fighter().middle().y, 0);
    press(row.左侧卡牌显示按钮控制);
    // A band as wide as the canvas and 500 high, moved by 220. The whole painted figure has to lie
    // in it, not just its middle.
    const auto between_awning_and_bars =
        window::Extent::around({window::canvas_size.x, 500}).mapped(engine::Matrix::move(0, 220));
    EXPECT_TRUE(between_awning_and_bars.holds(fighter())) << "he is seen whole above the stall";
    stop("shop-in-a-fight", row.遗物位置.栏位[0]);
    // The relic is pressed before the card at index 3 is used, and gold and price are read after
    // that, so only the card and the 100 for 随机按钮 count.
    press(row.遗物位置.栏位[0]);
    const int gold = dealer.玩家金币(), price = row.四张卡牌控制[3].当前卡牌价格;
    press(row.四张卡牌控制[3]);
    press(dealer.随机按钮);
    EXPECT_EQ(dealer.玩家金币(), gold - price - 100);
    stop("shop-in-a-fight-four-cards", row.隐藏显示按钮图标);
}

TEST_P(Tour, ShopWithFourCardsInTheSimplifiedLayout)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& dealer = scene().cards.发牌总控;
    auto& row = dealer.卡片展开控制;
    auto& relic = row.遗物位置.栏位[0];
    // Compares the boxes around all that is painted of each node, so nodes overlap here as soon as
    // their boxes do, even if the drawings leave a gap. A node that is not drawn cannot pass as
    // free of overlap, since painted() ends the test for it.
    const auto overlap = [&](const engine::Node& a, const engine::Node& b) {
        window::Extent areas[2];
        for (int i : {0, 1})
            for (const window::Item& item : painted(i == 0 ? a : b))
                areas[i].add(item.stamp->extent.mapped(item.place));
        return !areas[0].within(areas[1]).empty();
    };
    match().玩家获得装备or遗物返回("遗物", 1, 一阶代号(遗物::灵感之器), false);
    change_layout();
    press(relic);
    stop("simplified-four-cards", row.四张卡牌控制[3]);
    EXPECT_FALSE(overlap(dealer.随机按钮, scene().hud.右下角角色信息控制));
    EXPECT_FALSE(overlap(row.遗物位置, row.四张卡牌控制[0].卡牌等级框));
}

TEST_P(Tour, CaptionsStayReadableAboveTheStall)
{
    log_in();
    begin_match(鸡裁判, 0);
    auto& row = scene().cards.发牌总控.卡片展开控制;
    auto& fighter = scene().fighter(0);
    press(scene().ready_button);
    wait_until([&] { return fighter.开始战斗判定; });
    press(row.左侧卡牌显示按钮控制);
    // Both sides get a pet and an effect notice, so the stop meets a full scene, while the sizes
    // below are measured on side 0 alone.
    for (int side : {0, 1}) {
        scene().fighter(side).召唤宠物代码(0, 900, 1);
        scene().fighter(side).装备触发效果显示("布甲", "初级装备", 120, "");
    }
    fighter.对话框内容.text = 双语("看招！", "Take this!");
    弹出(fighter.对话框);
    wait(0.6);
    stop("captions-above-the-stall", row.隐藏显示按钮图标);

    // The stop passes over what moves, as a notice always does.
    const auto size_of = [&](const engine::Node& caption) {
        // The item is copied because painted() returns a temporary vector, and a reference into it
        // would dangle after this line.
        const window::Item words = painted(caption)[0];
        // The size as seen on the canvas: a font of 40 drawn at a scale of 0.5 counts as 20.
        return words.stamp->picture[0].font_size * words.place.scale();
    };
    EXPECT_GE(size_of(fighter.装备效果提示控制->提示控制数量[0].装备显示数据内容), window::smallest_text);
    EXPECT_GE(size_of(fighter.宠物[0].召唤单位血量), window::smallest_text);
    EXPECT_GE(size_of(fighter.对话框内容), window::smallest_text);
}

TEST_P(Tour, ShopUnderTheMouse)
{
    log_in();
    begin_match(鼠裁判, 0);
    auto& ready = scene().ready_button;
    press(ready); // not before the pick
    EXPECT_FALSE(match().战斗中判定);
    stop("mouse-shop", ready);
    press(scene().cards.发牌总控.卡片展开控制.四张卡牌控制[1]);
    stop("mouse-shop-picked", ready);
    // Two changes show the other layout and then the first one again. The pick was card 1, so
    // after each rebuild card 0 must still be blank and the match must still accept that a pick
    // was made.
    for (int change = 0; change < 2; ++change) {
        change_layout();
        EXPECT_EQ(scene().cards.发牌总控.卡片展开控制.四张卡牌控制[0].state, "blank");
    }
    press(ready);
    EXPECT_TRUE(match().战斗中判定);
}
