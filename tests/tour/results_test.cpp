// The end of a match: victory or defeat, its details, and the results page.

#include "tests/tour/tour.h"

using engine::List;

namespace {

// finish() writes the end of a match into the game's state and triggers the end, which saves the
// tests from playing it out. From the victory or defeat screen it returns, a test presses its way
// to the results page, and then to the lobby if it checks what stays behind.
class ResultsTour : public Tour {
protected:
    VKR_07_结算画面代码& page() { return scene().staging.结算画面; }

    // In the first shop of a match, the local player finishes in that place with these many cards and a full kit.
    结束画面& finish(int place, int cards)
    {
        auto& dealer = *match().玩家卡牌数据调用;
        // The cards are spread over three schools. Every fourth one gets a skill from 18 to 22,
        // the rest get another school as second part: card 4 is school 1 with skill 22, card 5 is
        // school 2 with school 3.
        for (int i = 0; i < cards; ++i)
            dealer.玩家卡牌存储(100, 30, {match().当前可用流派[i % 3], i % 4 ? match().当前可用流派[3 + i % 5] : 18 + i % 5});
        match().流派信息获取->当前玩家主流派 = match().当前可用流派[0];
        match().流派信息获取->当前玩家副流派 = match().当前可用流派[1];
        // Without cards the kit stays empty too, so finish(7, 0) shows the pages with nothing in
        // them.
        if (cards > 0) {
            match().玩家全局信息存储[0].zbxz = {3, 4, 5, 6};
            match().玩家全局信息存储[0].ywxz = {1, 2, 3, -1, -1, -1};
        }
        auto& own = match().战况(0);
        // Wins and losses add up to 19 for any place: 14 and 5 for the first, 8 and 11 for the
        // seventh.
        own.出局排名第几 = place, own.当前玩家总胜次 = 15 - place, own.当前玩家总败次 = 4 + place;
        own.玩家总经济 = 18640, own.玩家卡牌经济 = 16200;
        // The standings and this flag are set before the call below, which ends the match on the
        // basis of them.
        match().本场战斗胜利判定 = place == 1;
        match().胜利调用传递数据使用(place);
        // The two screens have different types. The cast to their common base lets the conditional
        // give one reference for both.
        结束画面& screen = place == 1 ? static_cast<结束画面&>(scene().staging.游戏胜利) : scene().staging.游戏失败;
        // The screen takes a while to appear. Callers press its buttons right after this returns.
        wait_until([&] { return screen.画面.visible(); });
        return screen;
    }
};

TEST_P(ResultsTour, AFirstVictoryWithAllThatItBrings)
{
    log_in([](账号信息& account) { account.jf = 3100; });
    begin_match(鸡裁判, 1);
    // This makes the match count for points. The casual match below leaves the mode as it is and
    // has no points section.
    match().匹配模式 = false;
    match().祈愿流派[0] = match().当前可用流派[2];
    // Five achievements, in the order in which the results page lists them: index 3 is 隐身者 and
    // index 4 the last.
    for (auto [number, name] : {std::pair(成就号::孤胆英雄, "孤胆英雄"), {成就号::快速收割, "快速收割"},
             {成就号::遗宝探索者, "遗宝探索者"}, {成就号::隐身者, "隐身者"}, {成就号::连环杀手, "连环杀手"}})
        match().解锁成就(number, name, "没有击杀任何敌人的情况下获得前四名");
    结束画面& screen = finish(1, 40);
    wait(2.5);
    stop("victory", screen.返回按钮);
    EXPECT_NE(scene().staging.游戏胜利.胜利_骨骼动画.current().find("ShengLi"), std::string::npos);
    press(screen.详细数据按钮);
    stop("victory-details", screen.关闭开启数据);
    EXPECT_TRUE(screen.统计MVP.text.starts_with("阿满"));
    press(screen.关闭开启数据);

    press(screen.返回按钮);
    EXPECT_EQ(scene().achievement_banner.alpha, 0) << "it would cover the rewards";
    wait_for_results();
    stop("results-first", page().返回按钮);
    EXPECT_TRUE(page().首次第一.visible());
    EXPECT_TRUE(page().成就结算位置.成就预制体[4].visible()) << "the achievements stay beside the cards";
    // The name was given in Chinese at the unlocking, so the English run also checks that the page
    // translates it.
    EXPECT_EQ(page().成就结算位置.成就预制体[3].成就名称.text, english() ? "Ghost" : "隐身者");

    auto& popup = *match().装备遗物单独展示栏;
    press(page().遗物设置[2]);
    stop("results-relic", popup.关闭按钮);
    press(popup.关闭按钮);
    press(page().挑战擂主按钮, 7);
    EXPECT_TRUE(hand().spot_of(scene().modes.擂主赛.返回按钮显示关闭));
}

TEST_P(ResultsTour, ADefeatThatCostsALevel)
{
    // These points lie close above the border of a level, so a seventh place is enough to fall
    // below it.
    log_in([](账号信息& account) { account.jf = 5010; });
    begin_match(鸡裁判, 0);
    match().匹配模式 = false;
    match().今日累计战斗次数 = 3;
    结束画面& screen = finish(7, 0);
    wait(2);
    EXPECT_EQ(scene().staging.游戏失败.失败_骨骼动画.current(), "ShiBai");
    wait(4);
    stop("defeat", screen.返回按钮);
    EXPECT_NE(screen.外部常规显示数据.text.find(english() ? "Place: 7" : "最终排名：7"), std::string::npos);
    press(screen.详细数据按钮);
    stop("defeat-details", screen.关闭开启数据);
    press(screen.关闭开启数据);
    press(screen.查看战斗按钮);
    stop("defeat-battlefield", screen.正常战斗主页面按钮);
    EXPECT_TRUE(match().玩家卡牌数据调用->卡片展开控制.数据统计最外部控制.visible()) << "the last fight, not the shop";
    press(screen.正常战斗主页面按钮);
    // Looking at the battlefield must not cost the results: the way out of it leads to the same
    // page as the return button.
    wait_for_results();
    stop("results-loss", page().返回按钮);
    EXPECT_EQ(page().段位评价.text, english() ? "Diamond Lv5" : "钻石.Lv5");
    // The way to the challenge is open after the victory above, but not after a defeat.
    EXPECT_FALSE(page().挑战擂主按钮.visible());
}

TEST_P(ResultsTour, ACasualMatchHasNoPoints)
{
    log_in();
    begin_match(鼠裁判, 2); // the mouse's items stand where the relics do
    match().本局转化流派[0] = match().当前可用流派[4];
    press(finish(3, 11).返回按钮);
    wait_for_results();
    stop("results-casual", page().返回按钮);
    EXPECT_FALSE(page().积分结算位置.visible());
    press(page().遗物设置[1]);
    stop("results-mouse-item", match().装备遗物单独展示栏->关闭按钮);
    press(match().装备遗物单独展示栏->关闭按钮);
    press(page().返回按钮, 8);
    // Played to the end through the page and back to the lobby, so that leftovers of this match
    // would show in the next one.
    expect_next_match_as_new();
}

TEST_P(ResultsTour, TheDailyChallengeAndThePoolPayOut)
{
    log_in([](账号信息& account) { account.jf = 8200; });
    begin_match();
    match().匹配模式 = false;
    auto& account = match().本局帐号信息;
    // pwlscs is the winning streak, which stands at 4 before this victory. It is set before the
    // match ends, so that the page counts from it.
    account.pwjlcs = 1, account.pwlscs = 4, account.ljnl = 100;
    page().基础奖励模块.VIP判定 = 1; // its extra item fills the row
    press(finish(1, 18).返回按钮);
    wait_for_results();
    stop("results-bonuses", page().返回按钮);
    // Index 5 is the sixth item of the row.
    EXPECT_EQ(page().基础奖励模块.获奖预制体[5].获得数量, 6400);
    EXPECT_TRUE(page().双倍积分奖励中.visible());
    press(page().返回按钮, 8);
    expect_next_match_as_new();
}

TEST_P(ResultsTour, TheServerBooksWhatThePageShows)
{
    struct Case {
        int points, place;
        bool item, ox;
        int streak;
    };
    // First, fourth and last place, so that the page's sums are checked for gains as well as for
    // losses, with and without the item and the ox.
    for (const Case& c : {Case{6990, 1, true, true, 6}, {7100, 4, false, false, 0}, {6020, 8, true, true, 3}}) {
        log_in([&](账号信息& account) {
            account.jf = c.points, account.ljnl = 30, account.pwjlcs = 1, account.pwlscs = c.streak;
            account.jrzdcs = 3; // the first matches of a day pay more than the page counts
        });
        begin_match(c.ox ? 牛裁判 : 鸡裁判, 1);
        match().匹配模式 = false;
        match().当前道具使用情况[物品::天璇] = c.item;
        press(finish(c.place, 3).返回按钮);
        wait_for_results();
        const std::string points = page().当前积分获得展示.text;
        const int energy = match().玩家当前星能;
        // A copy, because leaving the page replaces the account by the one the server has booked.
        // A reference would compare the booked values with themselves.
        const 账号信息 shown = match().本局帐号信息;
        leave_results();
        const 账号信息& booked = match().本局帐号信息;
        // The text ends with the new total in brackets: for a booked total of 7000 it has to end
        // with "(7000)".
        EXPECT_TRUE(points.ends_with("(" + std::to_string(booked.jf) + ")")) << points << ", but " << booked.jf;
        EXPECT_EQ(energy, booked.xn) << c.place;
        EXPECT_EQ(std::tuple(shown.ljnl, shown.pwjlcs, shown.pwlscs), std::tuple(booked.ljnl, booked.pwjlcs, booked.pwlscs));
    }
}

TEST_P(ResultsTour, ANewcomersFirstMatchLeavesNothingBehind)
{
    log_in([](账号信息& account) { account.jf = 1000; });
    play_rounds(2);
    // The rest of the test is about a match with the guide, so it stops here if the account does
    // not count as a newcomer's.
    ASSERT_TRUE(match().新手教程判定);
    press(finish(8, 0).返回按钮);
    play_until([&] { return page().返回按钮.visible(); }); // the guide has something to say first
    leave_results();
    expect_next_match_as_new();
}

TEST_P(ResultsTour, WhoClosesTheGameOnTheVictoryPageHasHisRewards)
{
    log_in();
    // Read before the match, as the value to beat after the restart.
    const int stars = match().玩家当前星能;
    begin_match();
    finish(1, 3);
    wait(1);
    // The game restarts with no button pressed on the victory page. The rewards must therefore
    // have been booked when the match ended, not when the results page was opened.
    start();
    log_in_again();
    EXPECT_GT(match().玩家当前星能, stars);
}

TEST_P(ResultsTour, ThePreviewsWayBackSkipsTheResults)
{
    log_in();
    begin_match();
    finish(1, 3);
    // This is called directly instead of pressing a button. It has to lead to the lobby without
    // the results page staying open.
    scene().staging.游戏胜利.测试胜利返回问题();
    wait(7);
    EXPECT_TRUE(AutoPlayer(scene(), hand()).in_lobby());
    EXPECT_FALSE(page().visible());
}

INSTANTIATE_TEST_SUITE_P(In, ResultsTour, testing::Values(0, 1), language_name);

} // namespace
