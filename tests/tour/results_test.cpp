// The end of a match: victory or defeat, its details, and the results page.

#include "net/round_record.h"
#include "tests/tour/tour.h"

using engine::List;

namespace {

class ResultsTour : public Tour {
protected:
    VKR_07_结算画面代码& page() { return scene().staging.结算画面; }

    // In the first shop of a match, the local player finishes in that place with these many cards and a full kit.
    结束画面& finish(int place, int cards)
    {
        auto& dealer = *match().玩家卡牌数据调用;
        for (int i = 0; i < cards; ++i)
            dealer.玩家卡牌存储(100, 30, {match().当前可用流派[i % 3], i % 4 ? match().当前可用流派[3 + i % 5] : 18 + i % 5});
        match().流派信息获取->当前玩家主流派 = match().当前可用流派[0];
        match().流派信息获取->当前玩家副流派 = match().当前可用流派[1];
        if (cards > 0) {
            match().玩家全局信息存储[0].zbxz = {3, 4, 5, 6};
            match().玩家全局信息存储[0].ywxz = {1, 2, 3, -1, -1, -1};
        }
        auto& own = match().战况(0);
        own.出局排名第几 = place, own.当前玩家总胜次 = 15 - place, own.当前玩家总败次 = 4 + place;
        own.玩家总经济 = 18640, own.玩家卡牌经济 = 16200;
        match().本场战斗胜利判定 = place == 1;
        match().胜利调用传递数据使用(place);
        结束画面& screen = place == 1 ? static_cast<结束画面&>(scene().staging.游戏胜利) : scene().staging.游戏失败;
        wait_until([&] { return screen.画面.visible(); });
        return screen;
    }

    void wait_for_the_whole_page()
    {
        wait_until([&] { return page().返回按钮.visible(); });
        wait(6);
    }

    // The first shop of a room in which the player is the guest, in seat 1.
    void join_a_match()
    {
        server_options.ticks = time_stands_still; // the host sends no heartbeat
        set_date(2026, 5, 6, 19, 5);
        log_in([](账号信息& account) { account.cjxt = List<int>::of(33, 1); }); // all perks may be chosen
        match().成就激活设置存档[1] = 成就号::生存者;
        host.emplace(port());
        host_id = host->log_in("neighbour").ID;
        host->ask("OL_CJ", std::to_string(host_id), "OL_CJfh");
        press(scene().tournament.框框变化尺寸);
        press(scene().tournament.按钮1);
        host->ask("OL_KS", "0", "OL_KSFH");
        play_until([&] { return bool(scene().staging.选人页面.提示其他玩家选择.active); });
        host->send("OL_JSXZ", R"({"stsz":["x","翼"],"intsz":[1,1,0,0,0]})");
        play_rounds(0);
        press(scene().texts.裁判简介.关闭按钮);
    }

    void host_gets_ready(int life, List<int> pairs)
    {
        网络_回合信息_数据传递 round;
        round.fjh = match().OL_当前房间号, round.ID = host_id, round.DQHH = match().当前战斗回合数;
        round.WJSM = life, round.ZJ_PPSX = std::move(pairs);
        host->say("OL_ZD_TBHH", round);
        host->catch_up();
    }

    // Life and maximum of each fighter, then the players' lives.
    void host_decides(const List<int>& fighters, const List<int>& lives)
    {
        host->say("OL_ZD_TBSM", 网络_战斗数据传递{match().OL_当前房间号, host_id, fighters});
        host->say("OL_ZD_QWJS", List<List<int>>{{match().OL_当前房间号, 0}, lives, List<int>::of(8, 300)});
        host->catch_up();
    }

    void go_home()
    {
        wait_for_the_whole_page();
        press(page().返回按钮, 8);
        EXPECT_TRUE(AutoPlayer(scene(), hand()).in_lobby());
    }

    std::optional<Player> host;
    int host_id = 0;
};

TEST_P(ResultsTour, AFirstVictoryWithAllThatItBrings)
{
    log_in([](账号信息& account) { account.jf = 3100; });
    begin_match(9, 1);
    match().匹配模式 = false;
    match().祈愿流派[0] = match().当前可用流派[2];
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
    wait_for_the_whole_page();
    stop("results-first", page().返回按钮);
    EXPECT_TRUE(page().首次第一.visible());
    EXPECT_TRUE(page().成就结算位置.成就预制体[4].visible()) << "the achievements stay beside the cards";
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
    log_in([](账号信息& account) { account.jf = 5010; });
    begin_match(9, 0);
    match().匹配模式 = false;
    match().今日累计战斗次数 = 3;
    结束画面& screen = finish(7, 0);
    wait(2);
    EXPECT_EQ(scene().staging.游戏失败.失败_骨骼动画.current(), "ShiBai");
    wait(4);
    stop("defeat", screen.返回按钮);
    EXPECT_NE(screen.外部常规显示数据.text.find("最终排名：7"), std::string::npos);
    EXPECT_NE(screen.常规数据英文.text.find("Place: 7"), std::string::npos);
    press(screen.详细数据按钮);
    stop("defeat-details", screen.关闭开启数据);
    press(screen.关闭开启数据);
    press(screen.查看战斗按钮);
    stop("defeat-battlefield", screen.正常战斗主页面按钮);
    EXPECT_TRUE(match().玩家卡牌数据调用->卡片展开控制.数据统计最外部控制.visible()) << "the last fight, not the shop";
    press(screen.正常战斗主页面按钮);
    wait_for_the_whole_page();
    stop("results-loss", page().返回按钮);
    EXPECT_EQ(page().段位评价.text, "钻石.Lv5");
    EXPECT_FALSE(page().挑战擂主按钮.visible());
}

TEST_P(ResultsTour, ACasualMatchHasNoPoints)
{
    log_in();
    begin_match(鼠裁判, 2); // the mouse's items stand where the relics do
    match().本局转化流派[0] = match().当前可用流派[4];
    press(finish(3, 11).返回按钮);
    wait_for_the_whole_page();
    stop("results-casual", page().返回按钮);
    EXPECT_FALSE(page().积分结算位置.visible());
    press(page().遗物设置[1]);
    stop("results-mouse-item", match().装备遗物单独展示栏->关闭按钮);
    press(match().装备遗物单独展示栏->关闭按钮);
    press(page().返回按钮, 8);
    expect_next_match_as_new();
}

TEST_P(ResultsTour, TheDailyChallengeAndThePoolPayOut)
{
    log_in([](账号信息& account) { account.jf = 8200; });
    begin_match();
    match().匹配模式 = false;
    auto& account = match().本局帐号信息;
    account.pwjlcs = 1, account.pwlscs = 4, account.ljnl = 100;
    page().基础奖励模块.VIP判定 = 1; // its extra item fills the row
    press(finish(1, 18).返回按钮);
    wait_for_the_whole_page();
    stop("results-bonuses", page().返回按钮);
    EXPECT_EQ(page().基础奖励模块.获奖预制体[5].获得数量, 6400);
    EXPECT_TRUE(page().双倍积分奖励中.visible());
    press(page().返回按钮, 8);
    expect_next_match_as_new();
}

TEST_P(ResultsTour, ANewcomersFirstMatchLeavesNothingBehind)
{
    log_in([](账号信息& account) { account.jf = 1000; });
    play_rounds(2);
    ASSERT_TRUE(match().新手教程判定);
    press(finish(8, 0).返回按钮);
    play_until([&] { return page().返回按钮.visible(); }); // the guide has something to say first
    go_home();
    expect_next_match_as_new();
}

TEST_P(ResultsTour, AMatchWhoseHostLeavesTakesItsPagesAlong)
{
    join_a_match();
    press(scene().match_buttons.codex);
    scene().items.流派选择.幸运草(0); // as when the relic is taken
    match().时光回溯特效.on = true;
    wait(1);
    host->ask("OL_DKLJ", engine::write_json(List<int>{match().OL_当前房间号, host_id}));
    wait(9);
    stop("home-after-a-room", scene().lobby.匹配排位选择.开始按钮);
    EXPECT_TRUE(AutoPlayer(scene(), hand()).in_lobby());
    EXPECT_FALSE(match().时光回溯特效.on);
    EXPECT_FALSE(scene().items.流派选择.visible());
    EXPECT_EQ(match().成就激活设置存档[1], 成就号::生存者) << "the room only did without the perk";
    EXPECT_FALSE(scene().resume_button.active) << "a room's match cannot be resumed";
    expect_next_match_as_new();
}

TEST_P(ResultsTour, AHostWhoIsOutWatchesTheRoomGoOn)
{
    server_options.ticks = time_stands_still; // the guest sends no heartbeat
    set_date(2026, 5, 6, 19, 5);
    log_in();
    press(scene().tournament.框框变化尺寸);
    press(scene().tournament.按钮1);
    Player guest(port());
    const int id = guest.log_in("neighbour").ID;
    guest.ask("OL_CJ", std::to_string(id), "OL_CJfh");
    wait_until([&] { return match().OL_当前玩家数字 == 2; });
    press(scene().room.确认按钮);
    play_until([&] { return bool(scene().staging.选人页面.提示其他玩家选择.active); });
    guest.send("OL_JSXZ", R"({"stsz":["x","翼"],"intsz":[1,1,0,0,0]})");
    play_rounds(0);
    guest.ask("OL_DKLJ", engine::write_json(List<int>{match().OL_当前房间号, id})); // so nobody is waited for

    match().战况(0).当前玩家生命值 = 1;
    auto& screen = scene().staging.游戏失败;
    play_until([&] { return bool(screen.画面.active); });
    wait(6);
    stop("host-defeat", screen.返回按钮);
    EXPECT_EQ(screen.state, "") << "the only guest has left, so nobody needs the host";
    press(screen.查看战斗按钮);
    stop("host-base", screen.正常战斗主页面按钮);
    press(scene().ready_button, 9);
    stop("host-watches", screen.正常战斗主页面按钮);
    press(screen.正常战斗主页面按钮);
    go_home();
}

TEST_P(ResultsTour, AGuestWhoIsOutWatchesWithoutGettingReady)
{
    join_a_match();
    match().战况(0).当前玩家生命值 = 1;
    host_gets_ready(50, {0, 1, 2, 3, 4, 5, 6, 7});
    press(scene().ready_button, 8);
    host_decides({9, 900, 0, 900, 9, 900, 0, 900, 9, 900, 0, 900, 9, 900, 0, 900}, {50, 0, 50, 47, 50, 47, 50, 47});
    auto& screen = scene().staging.游戏失败;
    wait_until([&] { return bool(screen.画面.active); });
    wait(6);
    stop("guest-defeat", screen.返回按钮);
    EXPECT_EQ(screen.state, "");
    press(screen.查看战斗按钮);
    EXPECT_FALSE(hand().spot_of(scene().ready_button));
    host_gets_ready(50, {0, 2, 3, 4, 5, 6, 7, 0});
    wait_until([&] { return scene().fighter(0).开始战斗判定; });
    stop("guest-watches", screen.正常战斗主页面按钮);
    press(screen.正常战斗主页面按钮);
    go_home();
}

TEST_P(ResultsTour, AGuestWhoBeatsTheHostKeepsTheVictoryWhenTheHostLeaves)
{
    join_a_match();
    for (int slot = 2; slot < 8; ++slot)
        match().战况(slot).当前玩家生命值 = 0, match().战况(slot).出局排名第几 = slot + 1;
    match().总局战斗出局玩家累计 = 6;
    host_gets_ready(1, {0, 1});
    press(scene().ready_button, 8);
    host_decides({0, 900, 9, 900}, {0, 50, 0, 0, 0, 0, 0, 0});
    auto& screen = scene().staging.游戏胜利;
    wait_until([&] { return bool(screen.画面.active); });
    EXPECT_EQ(match().战况(0).当前玩家总胜次, 1) << "the last fight counts too";
    host->ask("OL_DKLJ", engine::write_json(List<int>{match().OL_当前房间号, host_id}));
    wait(4);
    stop("guest-victory", screen.返回按钮);
    press(screen.返回按钮);
    go_home();
    EXPECT_GT(match().本局帐号信息.jf, 3000);
}

TEST_P(ResultsTour, ThePreviewsWayBackSkipsTheRewards)
{
    log_in();
    begin_match();
    finish(1, 3);
    const int stars = match().玩家当前星能;
    scene().staging.游戏胜利.测试胜利返回问题();
    wait(7);
    EXPECT_TRUE(AutoPlayer(scene(), hand()).in_lobby());
    EXPECT_EQ(match().玩家当前星能, stars);
}

INSTANTIATE_TEST_SUITE_P(
    In, ResultsTour, testing::Values(0, 1), [](const auto& info) { return info.param ? "English" : "Chinese"; });

} // namespace
