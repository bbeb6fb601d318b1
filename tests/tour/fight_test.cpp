/*
 * Brings matches to a chosen moment of a fight and checks what the screen shows there: the arena
 * watched, the hero's panel, the banners, the clock, the layout and the bard's strip. The tests
 * log in, begin a match and let it run until a condition holds. Then several of them force the
 * outcome, by lowering a fighter's health, striking it directly or moving the clock, so that they
 * needn't wait for chance. Fighter 0 is the player's own and 1 the opponent; fighter 2 stands in
 * the next arena.
 */
#include "tour.h"

TEST_P(Tour, WatchingAnotherArena)
{
    log_in();
    begin_match();
    play_until([&] { return scene().arenas[0].clock.入场光线特效.plays > 0; });
    wait(0.5);
    stop("the way into the arena", scene().match_buttons.settings);
    wait_until([&] { return scene().fighter(0).开始战斗判定; });
    auto& standings = scene().hud.角色匹配栏总控制;
    // Arenas are numbered from 1 as on the page counter, buttons from 0, so watch(2) presses
    // button 1. The bar is unfolded first if that button can't be reached.
    const auto watch = [&](int arena) {
        if (!hand().spot_of(standings.对战连线button[arena - 1]))
            press(standings.点击显示按钮, 0.6);
        press(standings.对战连线button[arena - 1]);
        EXPECT_EQ(match().当前是在场地几页面, arena);
    };
    wait(1);
    stop("own fight", scene().match_buttons.settings);
    EXPECT_TRUE(scene().arenas[0].beside[0].名牌.自己标记.active);

    watch(2);
    stop("another fight", standings.对战连线button[0]);
    EXPECT_FALSE(scene().arenas[1].beside[0].名牌.自己标记.active);
    EXPECT_NE(scene().fighter(2).站台.color, scene().fighter(0).站台.color) << "jade is the player's alone";

    watch(1);
    auto &own = scene().fighter(0), &foe = scene().fighter(1);
    foe.角色受伤(1e6f, "神圣", "普攻", -1, -1);
    // Effect and speech needn't come together, so the picture waits for both.
    wait_until([&] { return own.胜利表现特效.active && !scene().staging.解说员.台词.text.empty(); });
    wait(0.4);
    stop("fight won", scene().match_buttons.settings);
}

TEST_P(Tour, ThePanelShowsTheFightAndThenTheNextOne)
{
    log_in();
    begin_match();
    auto& dealer = scene().cards.发牌总控;
    auto& row = dealer.卡片展开控制;
    auto& panel = scene().hud.右下角角色信息控制;
    auto &own = scene().fighter(0), &foe = scene().fighter(1);
    const auto attack = [&] { return panel.攻击text.number(); };
    play_until([&] { return own.开始战斗判定; });
    press(row.左侧卡牌显示按钮控制, 0.6);
    dealer.刷新金币和利息(500, false);
    // The card is laid into the first place by hand, so the test doesn't hang on the draw; the 500
    // gold above pay for it.
    row.四张卡牌控制[0].显示卡牌(0, 16, 0); // 5 attack from the next fight on
    press(row.四张卡牌控制[0], 0.1);
    EXPECT_EQ(dealer.返回玩家该张卡牌的技能等级(0, {0, 16}), 1);
    // The card is already owned, yet the panel must go on showing the running fight's value
    // without it.
    EXPECT_EQ(attack(), int(own.计算当前攻击伤害()));

    own.闪避3秒内提升攻击 = 6; // and what a dodge has brought ends after the fight
    // A dodge rate of 100 against a hit rate of -100 makes sure that the blow misses, which brings
    // the 6 attack.
    own.闪避率 = 100;
    foe.命中率 = -100;
    own.角色受伤(10, "物理", "普攻", -1, -1);
    EXPECT_EQ(own.闪避提升攻击累计, 6);
    foe.当前生命值 = 1;
    foe.角色受伤(10, "神圣", "普攻", -1, -1);
    wait_until([&] { return !own.开始战斗判定; });
    // Now the card counts, so the panel must lie above the fighter's present value. It is read for
    // five more seconds because a late refresh could put the old number back.
    const int next = attack();
    EXPECT_GT(next, int(own.计算当前攻击伤害()));
    for (int second = 0; second < 5; ++second) {
        wait(1);
        EXPECT_EQ(attack(), next);
    }
}

TEST_P(Tour, TheFinisherOfAKill)
{
    log_in();
    begin_match();
    auto &own = scene().fighter(0), &foe = scene().fighter(1);
    play_until([&] { return own.开始战斗判定; });
    wait(1);
    foe.当前生命值 = 1;
    foe.角色受伤(10, "神圣", "普攻", -1, -1); // a great blow would earn an achievement at once
    wait(1);
    const auto& banner = foe.斩杀控制->必杀UI显示->角色名字;
    EXPECT_TRUE(banner.visible());
    stop("finisher", own.角色_spine动画); // the buttons step aside until the banner has passed
    scene().achievement_banner.设置显示遗物("认真一击");
    wait(0.5);
    EXPECT_TRUE(banner.visible() && scene().achievement_banner.成就名称text.visible());
    stop("finisher and achievement", own.角色_spine动画);
    wait_until([&] { return own.胜利表现特效.visible(); });
    stop("after the finisher", scene().match_buttons.settings);
}

TEST_P(Tour, TheEndOfAFightLeavesAnOpenPageAlone)
{
    log_in();
    begin_match();
    auto& own = scene().fighter(0);
    play_until([&] { return own.开始战斗判定; });
    wait(1);
    auto& board = scene().hud.统计面板总控制;
    press(scene().match_buttons.statistics);
    // The result is the index of the first sheet that holds a part of the node; a higher one is
    // painted later and lies on top. A node that isn't painted gives the number of sheets, so the
    // checks below first wait until emblem and tip are well in view.
    const auto depth = [&](const engine::Node& node) { // in how many sheets' depth it is painted
        const auto& sheets = hand().look().sheets;
        const auto holds = [&](const window::Item& item) { return window::is_within(item.node, &node); };
        return std::ranges::find_if(sheets, [&](const auto& sheet) { return std::ranges::any_of(sheet.items, holds); })
            - sheets.begin();
    };
    own.当前生命值 = 1;
    own.角色受伤(10, "神圣", "普攻", -1, -1);
    const auto& emblem = *own.斩杀控制;
    wait_until([&] { return emblem.visible() && emblem.alpha > 0.5f; });
    EXPECT_LT(depth(emblem), depth(board));
    const auto& tip = scene().hud.角色匹配栏总控制.提示点击其他场地查看;
    wait_until([&] { return tip.visible() && tip.scale.x > 0.5f; });
    EXPECT_LT(depth(tip), depth(board));
    stop("statistics over the end of a fight", board.关闭按钮);
}

TEST_P(Tour, AFightThatEndsByTime)
{
    log_in();
    begin_match();
    auto& clock = scene().arenas[0].clock;
    play_until([&] { return clock.开始计时; });
    wait(1);
    // The clock counts up to the total, so this leaves three seconds. It has to stop on the total
    // exactly, not a frame beyond.
    clock.时间 = match().裁判机制_裁判总时间 - 3;
    wait(1);
    stop("the last seconds", scene().match_buttons.settings);
    wait_until([&] { return !clock.开始计时; });
    EXPECT_EQ(clock.时间, match().裁判机制_裁判总时间);
    wait(1);
    stop("time is up", scene().match_buttons.settings);
}

TEST_P(Tour, AFightInTheSimplifiedLayout)
{
    log_in();
    begin_match(兔裁判); // whose own scenery is another
    change_layout();
    play_until([&] { return scene().fighter(0).开始战斗判定; });
    wait(3);
    EXPECT_TRUE(match().简化模式);
    stop("simplified fight", scene().match_buttons.settings);
    auto& stands = scene().arenas[0].scenery.古罗马场景;
    // Exactly one of the two sceneries may show, the whole or the broken one.
    EXPECT_NE(stands.完整场景.visible(), stands.破碎场景.visible());
    for (const auto& seat : stands.场外观众控制)
        EXPECT_TRUE(seat.导入信息);
}

TEST_P(Tour, TheBardsStrip)
{
    constexpr float line = 380;
    log_in();
    begin_match(鸡裁判, 查找角色编号("黛丝"));
    auto& strip = scene().rhythm;
    play_until([&] { return strip.操作激活; });
    wait_until([&] {
        // A note is ripe when it is in play, can be hit and is less than 40 from the line. That
        // may earn either verdict, so the two counts are added, and the press must not count as a
        // stray one.
        return std::any_of(strip.音符池.begin(), strip.音符池.end(), [](const VKR_05_音符调用& note) {
            return note.active && note.是否可以点击触发 && std::abs(note.position.x - line) < 40;
        });
    });
    press(strip.点击区域, 0.1);
    EXPECT_EQ(strip.Perfect次数 + strip.Good次数, 1);
    EXPECT_EQ(strip.乱点次数, 0);
    stop("the bard's strip", scene().match_buttons.settings); // it covers no other control
}
