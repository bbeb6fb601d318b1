/*
 * Checks online matches from one device: rooms and seats, purchases that reach the other devices,
 * and fights in which a guest follows the host's results. There are two numberings to keep apart.
 * Seats are the same on all devices and seat 0 is the host's; slots belong to one device, where
 * slot 0 is its own player. For a guest in seat 3, numbers 0 and 3 therefore trade places and the
 * others stay. The fight tests deal a match, choose a seat, hand over the host's pair list and
 * then feed in the host's messages by hand.
 */
#include "battle/fighter.h"
#include "cards/dealer.h"
#include "engine/calendar.h"
#include "hud/standings_bar.h"
#include "net/room.h"
#include "staging/hero_pick.h"
#include "tests/net/scripted_server.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

// A device whose account is 7, in a room with others.
struct Online : testing::Test {
    World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& 总控 = scene.controller();
    KX_client& 端 = scene.net.网络信息传递模块;
    VKR_000_联机对战功能开发模块& 房间 = *端.联机模块;

    void SetUp() override
    {
        总控.玩家登录账号ID = 7;
        总控.确认网络对战激烈的已经开始();
        总控.玩家全局信息存储 = {};
    }
    void seat(int number) // 0 is the host's
    {
        总控.联网对战判定 = number == 0 ? 1 : 2;
        总控.OL_自身分配的位次 = number;
    }
    int markers() const
    {
        return int(std::ranges::count_if(房间.当前参与人数, [](const Node& marker) -> bool { return marker.active; }));
    }
    bool toast(std::string_view text)
    {
        return run_game_until(world, [&] {
            return std::ranges::any_of(
                scene.texts.提示书写.提示, [&](auto& place) { return place.提示内容.text.find(text) != std::string::npos; });
        });
    }
    void deal_a_match()
    {
        总控.玩家卡牌数据调用->战斗最初开始初始化(false, {}, {});
        总控.初始化祈愿转化可用流派();
        for (int slot = 0; slot < 8; ++slot) {
            auto& record = 总控.玩家全局信息存储[slot];
            record.jsmc = "翼";
            // A place holding -1 is free; purchases are expected to fill these from the front.
            record.ywxz = List<int>::of(6, -1);
            record.zbxz = List<int>::of(4, -1);
            record.tfsxz = List<int>::of(3, -1);
        }
        总控.设置为鸡总裁模式();
        // Leaves the device as host, so a guest's test calls seat() after this and not before.
        总控.联网对战判定 = 房间主机;
        总控.进入初始界面_设置初始界面(false, 0);
    }
    void take_pairs(List<int> host_list)
    {
        总控.OL_收到服务器信息更新8组对战数据排布(std::move(host_list), 总控.OL_自身分配的位次);
    }
    // A guest's fight, against the host.
    void fight_the_host()
    {
        deal_a_match();
        seat(3);
        // Seats, two by two: the host in 0 meets this guest in 3, then 1 meets 2 and so on.
        const List<int> pairs{0, 3, 1, 2, 4, 5, 6, 7};
        scene.net.房间.收到回合记录({{.ZJ_PPSX = pairs}});
        scene.net.房间.准备时金币 = 300;
        scene.net.房间.准备时生命 = 50;
        总控.当前战斗回合数 = 1;
        总控.战斗中判定 = true;
        take_pairs(pairs);
    }
    // Which the host has won.
    void close_the_round()
    {
        // Life and full life for each fighter in the order of the pairs: the host has 5 of 9 and
        // this guest 0 of 9, so the guest has lost.
        scene.net.房间.收到生命报告({5, 9, 0, 9, 5, 9, 0, 9, 5, 9, 0, 9, 5, 9, 0, 9});
        // Lives are listed by seat: 46 at index 3 belongs to this guest and goes to his slot 0,
        // while the host's 50 goes to slot 3. Everybody gets 700 gold.
        scene.net.房间.收到权威数据({50, 50, 47, 46, 50, 47, 50, 47}, List<int>::of(8, 700));
        run_game(world, 0.1);
    }
    std::vector<List<int>> groups() const
    {
        std::vector<List<int>> all;
        for (const auto* group : {&总控.第1组信息, &总控.第2组信息, &总控.第3组信息, &总控.第4组信息})
            if (!group->empty())
                all.push_back(*group);
        return all;
    }
};

using Groups = std::vector<List<int>>;

TEST_F(Online, ARoomGivesSeatsAndShowsWhoComesAndGoes)
{
    房间.初始化();
    房间.返回玩家现在数量(1, true);
    EXPECT_EQ(总控.联网对战判定, 1);
    EXPECT_EQ(总控.OL_自身分配的位次, 0);
    EXPECT_TRUE(房间.确认按钮.active);
    房间.有玩家加入();
    EXPECT_EQ(markers(), 2);
    房间.有其他玩家退出(1);
    EXPECT_EQ(markers(), 1);

    房间.初始化();
    // The third to arrive gets seat 2 and role 2, a guest, without the button that the host has.
    房间.返回玩家现在数量(3, true);
    EXPECT_EQ(总控.联网对战判定, 2);
    EXPECT_EQ(总控.OL_自身分配的位次, 2);
    EXPECT_FALSE(房间.确认按钮.active);
    总控.OL_当前房间号 = 12;
    房间.有其他玩家退出(0);
    EXPECT_FALSE(房间.active);
    EXPECT_EQ(总控.OL_当前房间号, -1);
    EXPECT_EQ(总控.联网对战判定, 0);
    EXPECT_TRUE(toast("房主退出，游戏中断！～"));
}

TEST_F(Online, TheHostHasTheOwnSlotOfAGuestsSeat)
{
    for (int slot = 0; slot < 8; ++slot)
        总控.玩家全局信息存储[slot].wjmc = "玩家" + std::to_string(slot);
    seat(2);
    // The leaver's seat and the slot it means here. This guest sits in 2, so 0 and 2 change places
    // and 5 stays 5.
    const int slots[][2] = {{0, 2}, {2, 0}, {5, 5}};
    for (const auto& [leaver, slot] : slots) {
        房间.战斗中有玩家淘汰(leaver);
        EXPECT_TRUE(toast("[" + 总控.玩家全局信息存储[slot].wjmc + "]</color>被淘汰！～")) << leaver;
    }

    seat(3);
    List<角色整局信息存储字典> records;
    for (int number = 0; number < 8; ++number) {
        角色整局信息存储字典 record;
        record.wjmc = "座位" + std::to_string(number);
        record.jsmc = "翼";
        record.sjbh = 100 + number;
        if (number >= 4) // a stored record
            record.ywxz = List<int>::of(6, -1);
        records.add(record);
    }
    端.OL_更新数据位置信息(records);
    EXPECT_EQ(总控.玩家全局信息存储[0].wjmc, "座位3");
    EXPECT_EQ(总控.玩家全局信息存储[3].wjmc, "座位0");
    // The own number 103 comes to the front and the host's 100 goes to slot 3. Stored records have
    // no player behind them and get -1.
    EXPECT_EQ(总控.OL_定好其他玩家网络ID, (Array<int, 8>{{103, 101, 102, 100, -1, -1, -1, -1}}));
}

TEST_F(Online, TheTournamentOpensForAnHour)
{
    auto& 联赛 = *房间.联赛模块调用;
    run_game(world, 0.1);
    // 19:00 is already inside the hour and 20:00 is outside again.
    const struct {
        int hour, minute;
        const char* text;
    } cases[] = {{18, 59, "( 暂 未 开 始 )"}, {19, 0, "( 0 / 8 )"}, {20, 0, "( 暂 未 开 始 )"}};
    for (auto [hour, minute, text] : cases) {
        set_today(2026, 5, 4, hour, minute);
        联赛.点击联赛状态切换();
        run_game(world, 0.6);
        EXPECT_EQ(联赛.提示内容1.text, text);
        EXPECT_EQ(联赛.隐藏显示按钮.active, hour == 19);
        联赛.点击联赛状态切换();
        联赛.更新玩家人数情况(5);
        EXPECT_EQ(联赛.提示内容1.text, hour == 19 ? "排位争霸赛" : "排位争霸赛……未开启");
        run_game(world, 0.6);
    }
}

TEST_F(Online, AnEchoGivesAPlayersPurchasesToItsSlot)
{
    deal_a_match();
    seat(2);
    总控.OL_定好其他玩家网络ID = {{7, 12, 11, 13, -1, -1, -1, -1}};
    总控.战况(3).当前玩家生命值 = 0;
    int attack = 总控.战况(2).当前玩家攻击力;

    网络_回合信息_数据传递 host, guest, own, beaten;
    host.ID = 11;
    host.YW = 19;
    host.ZB = 5;
    host.QF = {3};
    host.ML = {2, 1};
    host.LPJ = {1, 4};
    host.JNJ = {16, 9};
    host.WJSM = 40;
    host.JB = 17;
    host.LJXF = 600;
    host.ZJ_PPSX = {0, 1, 2, 3};
    guest.ID = 12;
    guest.QF = {1, 2, 3};
    guest.YW = 99;
    guest.WJSM = 999'999'997;
    beaten.ID = 13;
    beaten.WJSM = 40;
    own.ID = 7;
    own.YW = 3;
    总控.OL_主动发送了内容 = true;
    总控.OL_回合数据整合 = own;
    总控.重制每轮发送的信息内容();
    EXPECT_EQ(总控.OL_回合数据整合, 网络_回合信息_数据传递{});
    总控.联网对战_同步每回合数据({own, guest, host, beaten});

    const auto& record = 总控.玩家全局信息存储[2];
    EXPECT_EQ(record.ywxz, (List<int>{19, -1, -1, -1, -1, -1}));
    EXPECT_EQ(record.zbxz[0], 5);
    EXPECT_EQ(record.tfsxz, (List<int>{2, 1, -1}));
    EXPECT_EQ(record.hqkplpj, (List<int>{1, 4}));
    EXPECT_EQ(record.hqkpjnj, (List<int>{16, 9}));
    EXPECT_EQ(record.hqkpxfcb, (List<int>{100, 100}));
    EXPECT_EQ(record.hqkpsjbsz, (List<int>{400, 400}));
    EXPECT_EQ(总控.战况(2).当前玩家攻击力, attack + 3);
    EXPECT_EQ(总控.死士徽章伤害[2], 1);
    EXPECT_EQ(总控.祈愿流派[2], 3);
    EXPECT_EQ(总控.战况(2).当前玩家生命值, 40);
    EXPECT_EQ(总控.战况(2).当前玩家金币, 17);
    EXPECT_EQ(总控.累计消费提升效果计算[2], 600);
    EXPECT_EQ(总控.战况(1).当前玩家生命值, 50) << "nobody gives himself lives, or a relic that there is not";
    EXPECT_EQ(总控.玩家全局信息存储[1].ywxz[0], -1);
    EXPECT_EQ(总控.战况(3).当前玩家生命值, 0) << "nor comes back into the match";
    EXPECT_EQ(总控.玩家全局信息存储[0].ywxz[0], -1) << "the own purchases are there already";
    // The host's list {0, 1, 2, 3} becomes {2, 1}, {0, 3} when 0 and 2 change places; the own
    // fight is then put first.
    EXPECT_EQ(groups(), (Groups{{0, 3}, {2, 1}}));
}

TEST_F(Online, CardsFromBeforeARelicReachTheSameLevelOnAllDevices)
{
    deal_a_match();
    auto& 发牌 = *总控.玩家卡牌数据调用;
    const int school = 总控.当前可用流派[0];
    const auto take = [&](int slot, int column, int copies) {
        while (copies-- > 0)
            发牌.获取卡牌技能并且提升流派等级({school, column}, "", slot);
    };
    for (int slot : {0, 1}) { // slot 1 plays the part of this player on another device
        take(slot, 16, 2);
        take(slot, 17, 3);
    }
    // From here the record holds just the third copy and the relic. Slot 1 already has the earlier
    // copies, as another device would have from earlier rounds.
    总控.OL_回合数据整合 = {};
    take(0, 16, 1); // during the fight before the merchant
    总控.玩家获得装备or遗物返回("遗物", 1, 33, false);
    ASSERT_EQ(总控.持有遗物(0, 0), 遗物::短小精悍);

    auto record = 总控.OL_回合数据整合;
    总控.OL_定好其他玩家网络ID[1] = record.ID = 12;
    总控.联网对战_同步每回合数据({record});
    for (int slot : {0, 1}) {
        EXPECT_EQ(发牌.本局玩家卡牌等级判定[slot][school * 23 + 16].卡牌等级, 4) << slot;
        EXPECT_EQ(发牌.本局玩家卡牌等级判定[slot][school * 23 + 17].卡牌等级, 3) << slot;
    }
}

TEST_F(Online, WhatAPlayerTakesInTheShopReachesTheOtherDevices)
{
    deal_a_match();
    总控.战况(0).玩家当前等级 = 5;
    总控.玩家获得装备or遗物返回("装备", 1, 5, false);
    总控.玩家获得装备or遗物返回("遗物", 1, 19, false);
    总控.点击命盘局外属性成长调用(1, 3);
    总控.玩家点击遗物使用流派几(总控.当前可用流派[3], "祈愿流派", -1);

    auto record = 总控.OL_回合数据整合;
    总控.OL_定好其他玩家网络ID[1] = record.ID = 12; // slot 1 plays the part of this player on another device
    总控.联网对战_同步每回合数据({record});
    const auto &own = 总控.玩家全局信息存储[0], &copy = 总控.玩家全局信息存储[1];
    EXPECT_EQ(copy.zbxz, own.zbxz);
    EXPECT_EQ(copy.ywxz, own.ywxz);
    EXPECT_EQ(copy.tfsxz[0], 1);
    EXPECT_EQ(总控.祈愿流派[1], 总控.当前可用流派[3]);
}

TEST_F(Online, OnlyTheHostsClockDecidesAFight)
{
    deal_a_match();
    seat(3);
    总控.第1组信息 = {0, 1};
    总控.四个场地战斗开始(false);
    // Both fighters have to be standing after 60 seconds although the clock runs, since a guest
    // waits for the host's verdict.
    scene.arenas[0].clock.竞技场开始计时();
    run_game(world, 60);
    EXPECT_FALSE(scene.fighter(0).角色阵亡判定 || scene.fighter(1).角色阵亡判定);
}

TEST_F(Online, AGuestFightsFirstInItsOwnArena)
{
    // For seat 2 the list {1, 2, 3, 5} turns into {1, 0}, {3, 5}, and the own number moves to the
    // front of its pair: {0, 1}. A sixth entry that repeats somebody is a copy, so {0, 2, 1, 3, 5,
    // 0} counts 5 players.
    const struct {
        int seat;
        List<int> host_list;
        Groups groups;
        int players;
    } cases[] = {
        {2, {0, 1, 2, 3}, {{0, 3}, {2, 1}}, 4}, {3, {0, 3, 1, 2}, {{0, 3}, {1, 2}}, 4},
        {2, {1, 2, 3, 5}, {{0, 1}, {3, 5}}, 4},                                                       // the host is out
        {2, {1, 3, 2, 5}, {{0, 5}, {1, 3}}, 4}, {2, {0, 2, 1, 3, 5, 0}, {{0, 2}, {1, 3}, {5, 2}}, 5}, // a copy of the host
        {2, {0, 1, 3, 2, 5, 2}, {{0, 3}, {2, 1}, {5, 0}}, 5},                                         // a copy of this guest
    };
    for (const auto& one : cases) {
        seat(one.seat);
        take_pairs(one.host_list);
        EXPECT_EQ(groups(), one.groups);
        EXPECT_EQ(总控.本轮战斗匹配玩家数量, one.players);
    }
    // Once out, this player has no fight to put first: seat 4 is in no pair, and 0 becomes 4 with
    // the host's order kept.
    seat(4);
    总控.OL_自身被淘汰 = true;
    take_pairs({0, 1, 2, 3});
    EXPECT_EQ(groups(), (Groups{{4, 1}, {2, 3}}));
}

TEST_F(Online, AGuestsFightersTakeTheirLifeFromTheHost)
{
    // The report follows the host's pairs and the expected lives follow this guest's fighters. In
    // the last case seats 0 to 3 have 1 to 4; the guest's fights are {0, 2}, {3, 1}, that is seats
    // 3, 2, 0, 1, so the lives are 4, 3, 1, 2. The odd ninth number, 99, belongs to no fighter.
    const struct {
        int seat;
        List<int> host_list, report, lives;
    } cases[] = {
        {3, {0, 3}, {10, 100, 20, 200}, {20, 10}},
        {3, {0, 1, 3, 2}, {1, 100, 2, 100, 3, 100, 4, 100}, {3, 4, 1, 2}},
        {3, {0, 1, 2, 3}, {1, 100, 2, 100, 3, 100, 4, 100, 99}, {4, 3, 1, 2}},
    };
    for (const auto& one : cases) {
        seat(one.seat);
        take_pairs(one.host_list);
        总控.联网对战客户端_传递更新当前所有战场生命依靠数据(one.report);
        // This report covers half of the fighters and must change nothing: its fives show up in
        // none of the lives checked below.
        总控.联网对战客户端_传递更新当前所有战场生命依靠数据(List<int>::of(one.report.size() / 2, 5)); // on some fighters only
        for (int i = 0; i < one.lives.size(); ++i)
            EXPECT_EQ(scene.fighter(i).服务器更新当前生命, one.lives[i]) << i;
    }
    EXPECT_EQ(scene.fighter(0).服务器更新最大生命, 100);
}

// The host fights seat 3. One scene is the host's device first, and then the guest's.
struct SharedFight : Online {
    VKR_战斗UI控制角色 &one = scene.fighter(0), &two = scene.fighter(1); // of this device's player, and his opponent

    void SetUp() override
    {
        Online::SetUp();
        deal_a_match();
        总控.本轮战斗匹配玩家数量 = 2;
    }
    void fight_at(int number)
    {
        // The seat comes first because take_pairs() translates the host's list by it.
        seat(number);
        scene.net.房间.收到回合记录({{.ZJ_PPSX = {0, 3}}});
        总控.当前战斗回合数 = 1;
        总控.战斗中判定 = true;
        // The same scene plays both devices in turn, so what the host's fight left behind is
        // cleared.
        总控.本局是否击杀玩家 = false;
        总控.玩家回放生命数值 = {};
        take_pairs({0, 3});
        总控.四个场地战斗开始(false);
        总控.四个场地中间阶段数值更新(false);
        总控.四个场地开始战斗控制();
    }
};

TEST_F(SharedFight, EndsTheSameWayForTheGuest)
{
    // On the host's device fighter 0 is the host; on the guest's it is seat 3, and the host has
    // become fighter 1. So the first fighter falls in the first half of a case and the second one
    // in the other half.
    const struct {
        const char* what;
        std::function<void()> end;
        bool kill, in_time;
    } cases[] = {
        {"a kill", [&] { one.通用角色_损失生命值(1e6, true, "测试"); }, true, false},
        {"the referee's quake", [&] { one.通用角色_损失生命值(1e6, true, 技能名::鸡总震荡); }, false, false},
        {"the time limit", [&] { one.斗技场计时控制->战斗结束(true, 0); }, false, true},
    };
    for (const auto& fight : cases) {
        SCOPED_TRACE(fight.what);
        fight_at(0);
        one.当前生命值 = 1;
        fight.end();
        ASSERT_TRUE(one.角色阵亡判定);
        总控.发送一下当前所有玩家的生命状态();
        const auto report = 总控.上传服务器数据;

        fight_at(3);
        scene.net.房间.收到生命报告(report);
        run_game(world, 0.5);
        EXPECT_TRUE(two.角色阵亡判定);
        EXPECT_FALSE(one.角色阵亡判定);
        EXPECT_EQ(总控.本局是否击杀玩家, fight.kill);
        EXPECT_EQ(one.尾随特效.active, fight.in_time);
    }
}

TEST_F(SharedFight, BeginsBeforeTheShopOpensAgain)
{
    seat(3);
    scene.net.房间.显示等待(true);
    总控.联网对战_同步每回合数据({{.ZJ_PPSX = {0, 3}}});
    ASSERT_TRUE(run_game_until(world, [&] { return 总控.控制按钮模式调用->state.empty(); }));
    EXPECT_TRUE(one.开始战斗判定) << "the opening still counts cards and schools";
}

TEST_F(SharedFight, IsReportedOnceItsOpeningHasCounted)
{
    seat(0);
    take_pairs({0, 3});
    总控.四个场地战斗开始(false);
    run_game(world, 1);
    EXPECT_TRUE(总控.上传服务器数据.empty()) << "guests would begin with the lives from before it";
    总控.四个场地中间阶段数值更新(false);
    总控.四个场地开始战斗控制();
    run_game(world, 1);
    EXPECT_FALSE(总控.上传服务器数据.empty());
}

TEST_F(SharedFight, IsADrawForTheGuestToo)
{
    fight_at(3);
    scene.net.房间.收到生命报告({0, 1000, 0, 1000});
    run_game(world, 5);
    EXPECT_TRUE(one.角色阵亡判定 && two.角色阵亡判定);
    EXPECT_EQ(总控.玩家几结算掉血计算, PerSlot<>{}) << "nobody loses lives";
}

TEST_F(SharedFight, LeavesEverybodyTheGainsThatTheHostSaw)
{
    fight_at(0);
    总控.局内计算永久提升攻击[0] = 5;
    总控.局内计算永久提升生命[3] = 70;
    总控.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    List<List<int>> result;
    // Takes the result from the messages the host has queued: gains at index 0, then lives, then
    // gold.
    ASSERT_TRUE(read_json(scene.net.房间.待补发.back().xx, result));

    fight_at(3);
    总控.玩家几累计增加攻击 = 总控.玩家几累计增加生命上限 = {};
    // The guest's own reckoning must give way: slot 0 gets the 70 that the host noted for his slot
    // 3, and the host, here in slot 3, gets the 5.
    总控.局内计算永久提升生命[0] = -50; // here he has lost
    scene.net.房间.收到权威数据(result[1], result[2], result[0]);
    总控.start(&VKR_角色属性总控::OL_客户端_等待权威数据更新);
    EXPECT_EQ(总控.玩家几累计增加生命上限[0], 70);
    EXPECT_EQ(总控.玩家几累计增加攻击[3], 5);
}

TEST_F(SharedFight, ShowsTheGuestHowLargeASlimeHasGrown)
{
    总控.玩家全局信息存储[0].jsmc = "史莱姆王";
    fight_at(3);
    const float size = one.体型;
    scene.net.房间.收到生命报告({1000, 1000, 4000, 4000});
    run_game(world, 0.1);
    one.通用角色_损失生命值(1, true, "测试");
    EXPECT_GT(one.体型, size + 1);
}

TEST_F(SharedFight, IsLoggedUnderTheNamesOfStrangersForWhoeverIsOut)
{
    总控.OL_自身被淘汰 = true;
    总控.玩家全局信息存储[3].jsmc = "苍";
    // Seat 5 is in neither place of the pair, so fighter 0 is not this player and no event may say
    // "you".
    fight_at(5);
    run_game(world, 10);
    // A reference, so the check at the end sees the log after the next round has cleared it.
    const auto& events = 总控.添加战斗历史内容调用->本轮事件;
    ASSERT_FALSE(events.empty());
    for (const auto& event : events) {
        EXPECT_NE(event.前方名称, "你");
        EXPECT_NE(event.后方名称, "你");
    }
    总控.联网对战_同步每回合数据({{.ZJ_PPSX = {0, 3}}});
    EXPECT_TRUE(events.empty()) << "each round has a log of its own";
}

TEST_F(Online, AGuestClosesTheRoundOnTheHostsWordHoweverLateItComes)
{
    fight_the_host();
    总控.玩家几结算掉血计算[3] = 3; // here the host's fighter fell
    总控.发放金币(0, -100);         // a card, bought during the fight
    总控.start(&VKR_角色属性总控::OL_客户端_等待权威数据更新);
    // No word from the host for 10 seconds: the round has to stay open.
    run_game(world, 10);
    ASSERT_TRUE(总控.战斗中判定);

    close_the_round();
    EXPECT_FALSE(总控.战斗中判定);
    EXPECT_EQ(总控.战况(0).当前玩家总败次, 1);
    EXPECT_EQ(总控.战况(3).当前玩家总胜次, 1);
    EXPECT_EQ(总控.战况(0).当前玩家生命值, 46);
    EXPECT_TRUE(logged("客户端权威更新生命47=>46"));
    EXPECT_EQ(总控.战况(3).当前玩家金币, 700);
    // 700 from the host, less the 100 spent and the 10 of interest that it would have earned.
    EXPECT_EQ(总控.玩家卡牌数据调用->玩家金币(), 590) << "what was spent stays spent, and earns no interest";
}

TEST_F(Online, TheHostsWordKeepsWhatOnlyTheGuestsDeviceKnows)
{
    fight_the_host();
    总控.玩家卡牌数据调用->所有玩家流派等级[0].fill(传说卡.解锁经验);
    总控.点灵成金 = 1;
    总控.改变生命(0, -15); // for a relic
    总控.start(&VKR_角色属性总控::OL_客户端_等待权威数据更新);
    // A fixed seed, so that the next row holds the rare card the check below counts on.
    engine::seed_random(2);
    close_the_round();
    EXPECT_GT(总控.点灵成金累计获得金币, 0) << "a rare card in the next row";
    EXPECT_EQ(总控.玩家卡牌数据调用->玩家金币(), 700 + 总控.点灵成金累计获得金币);
    // 46 from the host, less the 15 paid on this device.
    EXPECT_EQ(总控.战况(0).当前玩家生命值, 31);
}

TEST_F(Online, TwoWhoGoOutTogetherGetTheirPlacesBySeat)
{
    deal_a_match();
    seat(3);
    总控.当前战斗回合数 = 5;
    take_pairs({0, 4, 1, 2, 3, 5, 6, 7});
    for (int slot : {0, 3}) // this guest and the host
        总控.玩家几结算掉血计算[slot] = 50;
    总控.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    // The lower seat gets the worse place: the host in seat 0 is 8th and seat 3 is 7th, whichever
    // slots they have here.
    EXPECT_EQ(总控.战况(3).出局排名第几, 8);
    EXPECT_EQ(总控.战况(0).出局排名第几, 7);
}

struct OnlineHost : Online {
    ScriptedServer server;
    template <class T>
    std::vector<T> sent(std::string_view kind)
    {
        std::vector<T> all;
        for (const auto& request : server.requests())
            if (request.lx == kind && !read_json(request.xx, all.emplace_back()))
                ADD_FAILURE() << request.xx;
        return all;
    }
};

TEST_F(OnlineHost, ReportsTheFightsUntilOneReportAfterTheirEnd)
{
    ASSERT_TRUE(run_game_until(world, [&] { return server.count("bbhd") == 1; }));
    server.answer({"bbhd", "1.1"});
    ASSERT_TRUE(run_game_until(world, [&] { return logged("版本号正确"); }));
    seat(0);
    总控.OL_当前房间号 = 3;
    总控.本轮战斗匹配玩家数量 = 5;
    for (int i = 0; i < 8; ++i) {
        scene.fighter(i).生命上限 = 100 + i;
        scene.fighter(i).当前生命值 = 50.9f;
        scene.fighter(i).角色阵亡判定 = i == 1;
    }
    总控.活跃场地数字 = 3;
    总控.每秒几次 = 0;
    总控.主机接受信息判定 = true;
    run_game(world, 1.01);
    // No fight is left: one last report follows and then the flag drops, which makes six with
    // those before.
    总控.活跃场地数字 = 0;
    run_game(world, 1);
    EXPECT_FALSE(总控.主机接受信息判定);
    ASSERT_TRUE(run_game_until(world, [&] { return server.count("OL_ZD_TBSM") == 6; }));
    auto report = sent<网络_战斗数据传递>("OL_ZD_TBSM")[0];
    EXPECT_EQ(report.fjh, 3);
    // Three arenas make six fighters with two numbers each and one number at the end, 13 in all.
    // 50.9 is sent as 50, and fighter 1 has fallen, so his life goes out as 0.
    EXPECT_EQ(report.nr, (List<int>{50, 100, 0, 101, 50, 102, 50, 103, 50, 104, 50, 105, 0}));

    端.强制重连();
    EXPECT_TRUE(run_game_until(world, [&] { return server.count("OL_ZD_TBSM") == 7; })) << "no later one replaces the last";
}

TEST_F(OnlineHost, IsNotBlamedWhereAGuestHasLostHisSeat)
{
    房间.初始化();
    房间.返回玩家现在数量(2, true);
    ASSERT_TRUE(run_game_until(world, [&] { return server.count("bbhd") == 1; }));
    server.answer({"OL_qtwj", "[1,0,0]"});
    EXPECT_TRUE(toast("你已不在房间内，游戏中断！～"));
}

TEST_F(OnlineHost, LeavingNamesTheRoomThatWas)
{
    房间.初始化();
    房间.返回玩家现在数量(2, true);
    总控.OL_当前房间号 = 31;
    房间.断开连接();
    ASSERT_TRUE(run_game_until(world, [&] { return server.count("OL_DKLJ") == 1; }));
    // Leaving sets the room number to -1, yet the message must still carry 31.
    EXPECT_EQ(sent<List<int>>("OL_DKLJ")[0], (List<int>{31, 7}));
    EXPECT_EQ(总控.OL_当前房间号, -1);
    EXPECT_EQ(总控.联网对战判定, 0);
    EXPECT_EQ(markers(), 0);
    EXPECT_TRUE(房间.创建房间按钮.interactable);

    server.answer({"OL_CJfh", "[1,31]"}); // a new seat, which was on its way
    // Its log entry shows that the seat offered just before has been read, and the role has to be
    // 0 still.
    server.answer({"bbhd", "1.1"});
    ASSERT_TRUE(run_game_until(world, [&] { return logged("版本号正确"); }));
    EXPECT_EQ(总控.联网对战判定, 0);
}

} // namespace
