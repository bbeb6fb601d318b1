// A match under each referee, with the pages that only he brings and all active relics (the mouse has mice instead).

#include "tests/tour/tour.h"

namespace {

// Each test calls begin() first, which logs in, starts a match under one referee and leaves it in
// the first shop with the referee's board closed. The helpers below rely on that state: relics are
// used while the shop is open, drag() wants the greenhouse open, and play_to_the_end() hands a
// running match to AutoPlayer. The accessors look the objects up on each call and store no
// references.
class RefereeTour : public Tour {
protected:
    VKR_01_初始战斗裁判简介模块& board() { return *match().显示裁判简介判断控制; }
    VKR_发牌总控代码& dealer() { return *match().玩家卡牌数据调用; }
    VKR_05_牛牛裁判专属玩法设计& greenhouse() { return scene().modes.牛牛耕地; }
    VKR_05_牛牛设备总控& offer() { return scene().modes.牛牛设备; }
    engine::Node& card(int place) { return dealer().卡片展开控制.四张卡牌控制[place]; }
    bool reaches(const engine::Node& control) { return hand().spot_of(control).has_value(); }

    // Up to the first shop, through all pages of the board.
    void begin(int referee, int pages)
    {
        log_in([&](账号信息& account) { account.jf = referee == 猪裁判 ? 8000 : 3000; });
        referee == 猪裁判 ? begin_with_a_locked_referee(referee) : begin_match(referee, 1);
        // Everything after this asks for things that belong to one referee, so a wrong referee
        // ends begin() here.
        ASSERT_EQ(match().本轮裁判选择编号是几, referee);
        board().初始化最初状态(referee); // the self-playing player may have closed it
        wait(3);
        for (int page = 0; page < pages; ++page) {
            press(board().按钮底色[page]);
            stop("referee-" + std::to_string(referee) + "-page-" + std::to_string(page), board().关闭按钮);
        }
        // The fourth page button may be reachable only for a referee with four pages. Mouse and ox
        // pass 4, the others 3.
        EXPECT_EQ(reaches(board().按钮底色[3]), pages == 4);
        // While the board is open it has to cover the shop, so a card cannot be pressed through
        // it.
        EXPECT_FALSE(reaches(card(1)));
        press(board().不再显示按钮);
        EXPECT_TRUE(match().进入游戏_裁判几提示状态判定[referee]);
    }
    // The merchant of the first stage that has the relic comes with it, and it is taken; returns its slot.
    遗物栏位& take(遗物 relic)
    {
        auto& merchant = scene().items.商人;
        // The loop has no upper bound and ends only by the return, so the relic must stand in the
        // table of some stage.
        for (int stage = 1;; ++stage)
            for (int code = 0; code < 遗物总数[stage]; ++code)
                if (返回遗物(stage, code) == relic) {
                    // The wanted code goes to index 1 of the offer, and item 1 is the one pressed
                    // below. The two positions have to stay the same.
                    match().本局遗物编号 = {0, code, 1};
                    merchant.初始商人设置("遗物", stage, true);
                    press(merchant.装备遗迹单项控制[1], 0.6);
                    press(merchant.确认按钮, 3.5);
                    // Stages count from 1 and slots from 0, so a relic of stage 3 lies in slot 2.
                    return dealer().卡片展开控制.遗物位置.栏位[stage - 1];
                }
    }
    // A match has three relics; here each of the nine takes the place of the last one.
    void use_all_active_relics()
    {
        auto& m = match();
        auto& choice = scene().items.流派选择;
        const auto& offered = dealer().卡片展开控制.四张卡牌控制;
        // These values are read once, before the first relic. The later checks compare with them,
        // so a relic that changes gold or life must not stand ahead of the one whose check uses
        // that value.
        const int school = m.转化后流派(0, m.当前可用流派[2]), gold = dealer().玩家金币(), life = m.战况(0).当前玩家生命值;
        const int experience = dealer().所有玩家流派等级[0][school];
        // The order of the rows matters: 祝福法盘 is used on the same school before 流派秘笈, which is why
        // the experience rises by 16 and not by 8.
        const struct {
            遗物 relic;
            // The checks capture by reference and run twice, so they see the state before the
            // press and again after it.
            std::function<bool()> worked;
            bool asks_for_school = false;
        } relics[] = {{遗物::幸运草, [&] { return m.幸运草[0] == school; }, true},
            {遗物::祝福法盘, [&] { return m.祝福法盘[0] == school; }, true},
            {遗物::流派秘笈, [&] { return dealer().所有玩家流派等级[0][school] == experience + 16; }, true}, // blessed: twice 8
            {遗物::短暂时光机, [&] { return dealer().玩家金币() == gold - 70; }},
            {遗物::灵感之器, [&] { return reaches(card(3)); }}, {遗物::神迹耳环, [&] { return m.神迹耳环 == 1; }},
            {遗物::帝王漏斗, [&] { return m.帝王漏斗 == 1; }}, {遗物::霸王餐卷, [&] { return m.霸王餐卷 == 3; }},
            {遗物::恶魔诱惑, [&] { return offered[0].当前卡牌流派技能代号 >= 21 && m.战况(0).当前玩家生命值 == life - 10; }}};
        for (const auto& [relic, worked, asks_for_school] : relics) {
            const std::string name = "referee-" + std::to_string(m.本轮裁判选择编号是几) + "-relic-" + std::to_string(int(relic));
            auto& slot = take(relic);
            EXPECT_TRUE(slot.主动提示.visible()) << name;
            // This has to be false before the press. Otherwise the same check afterwards would
            // prove nothing about the relic.
            EXPECT_FALSE(worked()) << name;
            press(slot, 0.6);
            if (asks_for_school) {
                // Index 2 matches the school computed above from 当前可用流派[2]; the checks look for
                // exactly that one.
                press(choice.主要流派[2], 0.6);
                stop(name + "-school", choice.按钮显示);
                press(choice.按钮显示, 0.6);
            }
            EXPECT_TRUE(worked()) << name;
            stop(name, scene().ready_button);
        }
    }
    void drag(int from, engine::Node& to)
    {
        const engine::Vec3 target = to.world_position();
        ASSERT_TRUE(hand().drag(greenhouse().所有耕地模块[from], {target.x, target.y}));
        wait(1);
    }
    void play_to_the_end()
    {
        const AutoPlayer player(scene(), hand());
        int place = 0; // the lobby forgets it
        play_until([&] {
            // The place is read on each poll and its maximum kept. It is 0 until the player is out
            // or has won, so a final 0 means that no placing was seen.
            place = std::max(place, match().战况(0).出局排名第几);
            return player.in_lobby();
        });
        EXPECT_GE(place, 1);
    }
};
// Each test of the fixture runs twice, with parameter 0 and 1, and language_name names the two
// runs.
INSTANTIATE_TEST_SUITE_P(In, RefereeTour, testing::Values(0, 1), language_name);

TEST_P(RefereeTour, TheMouseTakesEnergyForARefresh)
{
    begin(鼠裁判, 4);
    auto& gauge = scene().modes.鼠鼠刷新;
    stop("mouse-shop", card(0));
    // The first press uses up the energy. The second finds the gauge at 0 and must not take it
    // below that.
    for (int times = 0; times < 2; ++times) {
        press(gauge);
        EXPECT_EQ(gauge.刷新能量值, 0);
    }
    // This item adds a fourth card to the row, so card(3) can be reached afterwards.
    match().玩家获得装备or遗物返回("鼠鼠", 1, int(鼠鼠::灵感鼠), false);
    wait(3);
    stop("mouse-shop-four-cards", card(3));
    press(card(3));
    EXPECT_EQ(dealer().玩家金币(), 300);
    stop("mouse-shop-chosen", scene().ready_button);
    play_to_the_end();
}

TEST_P(RefereeTour, TheOxGrowsCardsBesideDevices)
{
    begin(牛裁判, 4);
    auto& plots = greenhouse().所有耕地模块;
    const auto& schools = scene().attributes.流派控制总控.当前流派控制显示[0];
    press(card(0));
    // Remembered now, because the card is dragged away from plot 0 below and is looked up by its
    // school and skill until the end of the test.
    const 卡牌字典 bought{plots[0].流派, plots[0].技能};
    EXPECT_TRUE(greenhouse().小红点提示.active);
    press(scene().ready_button);
    play_until([&] { return offer().设备页面.takes_input; });
    // A fixed offer makes the result predictable: item 0 is device 10, which is chosen below and
    // checked again in the greenhouse.
    offer().读档设置随机卡({{10, 14, 25}}); // the first gives 2 to the plot above it
    wait(2);
    stop("ox-offer", offer().稍后按钮);
    EXPECT_FALSE(reaches(card(0)));
    press(offer().稍后按钮);
    stop("ox-offer-put-off", card(0));
    press(offer().查看按钮);
    press(offer().设备卡牌调用[0]);

    // Opening the greenhouse may move the school bar. Its position is kept to check that closing
    // brings it back to the same place.
    const float home = schools.parent->position.x;
    press(greenhouse().展开按钮);
    stop("ox-greenhouse-rules", greenhouse().关闭按钮);
    EXPECT_FALSE(greenhouse().小红点提示.active);
    // The card goes from plot 0 to 27 and the device from plot 1 to 35. The device acts on the
    // plot above it, and 35 is 27 plus 8, so the card's level becomes 1 + 2 = 3.
    drag(0, plots[27]);
    drag(1, plots[35]);
    EXPECT_EQ(greenhouse().玩法说明.设备说明.当前是设备几, 10);
    stop("ox-greenhouse-device", greenhouse().关闭按钮);
    press(plots[27]);
    EXPECT_EQ(greenhouse().玩法说明.卡牌等级.text, "Lv.3");
    EXPECT_EQ(dealer().返回玩家该张卡牌的技能等级(0, bought), 3);
    stop("ox-greenhouse", greenhouse().关闭按钮);
    const int gold = dealer().玩家金币();
    const engine::Vec3 bin = greenhouse().回收站调用.world_position();
    // The device is held over the bin, but the pointer is lost instead of being released there.
    // That must not count as a sale, so the gold stays the same.
    hand().pointer().press(hand().view().in_pixels(*hand().spot_of(plots[35])));
    hand().pointer().move(hand().view().in_pixels({bin.x, bin.y}));
    hand().pointer().let_go(); // another window has opened
    EXPECT_EQ(dealer().玩家金币(), gold);
    drag(35, greenhouse().回收站调用);
    EXPECT_EQ(dealer().玩家金币(), gold + 60);
    // With the device sold its 2 levels are gone, and the card itself still counts 1. Selling the
    // card next brings it to 0.
    EXPECT_EQ(dealer().返回玩家该张卡牌的技能等级(0, bought), 1);
    drag(27, greenhouse().回收站调用);
    EXPECT_EQ(dealer().返回玩家该张卡牌的技能等级(0, bought), 0);
    press(greenhouse().关闭按钮);
    EXPECT_EQ(schools.parent->position.x, home);
    stop("ox-shop", scene().match_buttons.codex);
    use_all_active_relics();
    play_to_the_end();

    const auto record = newest_record();
    int sales = 0;
    // The lists of the record run in parallel, one entry per index. The sale of the device is a
    // different entry, so exactly one sale may match the bought card.
    for (int i = 0; i < record.hqkplpj.size(); ++i)
        sales += 是出售(record.hqkpxfcb[i]) && 卡牌字典{record.hqkplpj[i], record.hqkpjnj[i]} == bought;
    EXPECT_EQ(sales, 1) << "or whoever plays from the record keeps the card";
}

TEST_P(RefereeTour, TheRabbitBringsEquipmentEarly)
{
    begin(兔裁判, 3);
    use_all_active_relics();
    play_rounds(3);
    // A value of -1 means that the first place for equipment is still empty. After three rounds it
    // has to be filled.
    EXPECT_NE(match().玩家全局信息存储[0].zbxz[0], -1);
    stop("rabbit-shop", scene().ready_button);
    play_to_the_end();
}

TEST_P(RefereeTour, TheRoosterEndsAMatchWithoutAPurchase)
{
    begin(鸡裁判, 3);
    use_all_active_relics();
    press(dealer().锁定按钮); // a locked row sells nothing
    play_to_the_end();
    // The relics above were used before this check, so none of them may leave an entry in the
    // player's list of cards either.
    EXPECT_TRUE(match().玩家全局信息存储[0].hqkplpj.empty());
}

TEST_P(RefereeTour, ThePigPaysForAnotherHero)
{
    begin(猪裁判, 3);
    use_all_active_relics();
    auto& pig = scene().modes.猪猪选择;
    play_until([&] { return bool(pig.active); });
    wait(2);
    EXPECT_EQ(match().当前战斗回合数, 3);
    stop("pig-offer", pig.拒绝按钮);
    const int gold = dealer().玩家金币();
    // The two language runs take different branches: the English one refuses and loses 200, the
    // Chinese one accepts and gains 200.
    press(english() ? pig.拒绝按钮 : pig.接受按钮);
    EXPECT_EQ(dealer().玩家金币(), gold + (english() ? -200 : 200));
    // Accepting has to clear both the wish and the converted school, which the relics set before.
    // After a refusal at least one of them must still be there.
    EXPECT_EQ(match().祈愿流派[0] == -1 && match().本局转化流派[0] == -1, !english()) << "the new hero has no wish yet";
    EXPECT_EQ(match().战况(0).当前角色名称, match().玩家全局信息存储[0].jsmc) << "the standings show the hero that fights";
    play_to_the_end();
}

} // namespace
