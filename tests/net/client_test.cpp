/*
 * Plays a server's part by script and checks how the game's client connects, repeats requests,
 * blocks input, keeps its connection alive and survives replies it cannot use. Each test builds a
 * fresh server and scene, and after the version test they go through open(), which answers the
 * version check and gives the account a number. From then on a test lets one side speak and waits:
 * reaches() runs the game until a condition holds, while eventually() is used where what has come
 * in must still be unread.
 */
#include "engine/program.h"
#include "tests/net/scripted_server.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

class Client : public testing::Test {
protected:
    // Comes before the world because members are destroyed in reverse order: the scene is built
    // after the server exists and is gone before the server goes.
    ScriptedServer server;
    World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& 总控 = scene.controller();
    KX_client& 端 = scene.net.网络信息传递模块;
    VKR_连接信息未按时回收提示& 等待提示 = scene.net.信息第一时间未收到开启重连模式;

    template <class Condition>
    bool reaches(Condition holds)
    {
        return run_game_until(world, holds);
    }
    // Connected, and past the version check.
    void open()
    {
        ASSERT_TRUE(reaches([&] { return server.count("bbhd") == 1; }));
        server.answer({"bbhd", "1.1"});
        ASSERT_TRUE(reaches([&] { return logged(" 版本号正确!~1.1"); }));
        总控.玩家登录账号ID = 7;
    }
};

TEST_F(Client, OpensWithItsVersionAndStopsForAnotherOne)
{
    ASSERT_TRUE(reaches([&] { return server.count("bbhd") == 1; }));
    EXPECT_EQ(server.lines()[0], R"(Xx {"lx":"bbhd","xx":"\"\""})");
    auto& 错误 = scene.net.重要错误返回调用;
    const struct {
        const char* version;
        int code; // 0: it goes on
    } cases[] = {{"1.0", 0}, {"1.1", 0}, {"1.2", 1}, {"1000", 2}};
    for (auto [version, code] : cases) {
        错误.active = false;
        // An accepted version empties the type of the last request and a refused one raises the
        // error window, so either ends the wait. Both are reset for each case, or the previous
        // result would end it at once.
        端.刚发送的信息内容.lx = "waits";
        server.answer({"bbhd", version});
        ASSERT_TRUE(reaches([&] { return 错误.active || 端.刚发送的信息内容.lx.empty(); })) << version;
        EXPECT_EQ(错误.active ? 错误.当前错误代号 : 0, code) << version;
    }
    错误.点击了确认();
    EXPECT_TRUE(错误.active) << "maintenance stays on screen";
}

TEST_F(Client, ALineThatIsNoMessageIsLoggedAndTheNextOneCounts)
{
    open();
    端.刚发送的信息内容.lx = "waits";
    // The third line is the start of a longer UTF-8 character and the fourth has a stray
    // continuation byte, so both are expected in the log as hex: 61-80 is the letter a and the
    // byte 80. The acknowledgement sent next proves that the client got past all five lines.
    server.answer_lines({"", "DK", "\xE4\xB8", "a\x80", "不是消息"});
    server.answer({"Vkr_ShouDaoShuJu", "0"});
    ASSERT_TRUE(reaches([&] { return 端.刚发送的信息内容.lx.empty(); }));
    for (const char* text : {"空消息直接无视？", "转化失败！～DK", "原始数据: E4-B8", "原始数据: 61-80", "转化失败！～不是消息"})
        EXPECT_TRUE(logged(text)) << text;
    EXPECT_EQ(server.connections(), 1);
}

TEST_F(Client, AFloodOfMessagesIsSpreadOverFramesAndNoneIsLost)
{
    open();
    总控.联网对战判定 = 房间主机;
    constexpr int joins = 1000;
    server.answer_lines(std::vector(joins, write_json(制作消息("OL_qtwj", List<int>{有座位, 玩家加入, 0}))));
    // The whole flood has to be in before the single frame; otherwise the messages pending after
    // it could simply be late ones.
    ASSERT_TRUE(eventually([&] { return 端.线路().is_quiet(); }));
    world.frame(1.0 / 60);
    EXPECT_TRUE(端.有信息待处理());
    EXPECT_TRUE(reaches([&] { return 总控.OL_当前玩家数字 == joins; }));
}

TEST_F(Client, ARequestBlocksInputUntilItsAnswerAndIsSentAgainOnDemand)
{
    open();
    总控.需要一定收到信息的服务器反馈({"Vkr_ZQD", "7"});
    // Input is blocked at once, while the prompt itself stays invisible for two seconds.
    EXPECT_TRUE(等待提示.takes_input);
    EXPECT_EQ(等待提示.alpha, 0);
    double begin = now();
    ASSERT_TRUE(reaches([&] { return 等待提示.alpha > 0; }));
    EXPECT_NEAR(now() - begin, 2, 0.1);
    ASSERT_TRUE(reaches([&] { return bool(等待提示.从新发送按钮.active); }));
    EXPECT_NEAR(now() - begin, 7, 0.1);

    EXPECT_TRUE(等待提示.从新发送按钮.click());
    ASSERT_TRUE(reaches([&] { return server.count("CL") == 1; }));
    EXPECT_EQ(server.connections(), 2);
    auto requests = server.requests();
    // The repeated request goes out ahead of the message that names the account, 7, with -1 for no
    // room.
    EXPECT_EQ(requests[requests.size() - 2], (消息{"Vkr_ZQD", "7"}));
    EXPECT_EQ(requests.back(), (消息{"CL", "[7,-1]"}));

    ASSERT_TRUE(reaches([&] { return bool(等待提示.从新发送按钮.active); }));
    server.answer({"Vkr_ShouDaoShuJu", "0"}); // after the last look
    ASSERT_TRUE(reaches([&] { return 等待提示.alpha == 0; }));
    EXPECT_FALSE(等待提示.takes_input);
    EXPECT_TRUE(端.刚发送的信息内容.lx.empty());

    总控.需要一定收到信息的服务器反馈({"Vkr_ZQD", "7"});
    ASSERT_TRUE(reaches([&] { return bool(等待提示.从新发送按钮.active); }));
    server.answer({"Vkr_ShouDaoShuJu", "0"});
    ASSERT_TRUE(eventually([&] { return 端.有信息待处理(); }));
    EXPECT_TRUE(等待提示.从新发送按钮.click()) << "before the answer is read";
    ASSERT_TRUE(reaches([&] { return server.count("CL") == 2; }));
    // An acknowledged request has an empty type, so repeating it after its answer was read would
    // reach the server as a message of type "".
    EXPECT_EQ(server.count(""), 0);
}

TEST_F(Client, ARequestRightAfterASlowAnswerBlocksInputToo)
{
    open();
    总控.需要一定收到信息的服务器反馈({"Vkr_DD_TZ", "[7,1,1000]"});
    ASSERT_TRUE(reaches([&] { return 等待提示.alpha == 1; }));
    server.answer({"Vkr_ShouDaoShuJu", "0"});
    ASSERT_TRUE(reaches([&] { return 端.刚发送的信息内容.lx.empty(); }));
    总控.需要一定收到信息的服务器反馈({"Vkr_DD_TZ", "[7,1,1000]"});
    // The first answer's fade may run to its end, but it must not give back the input that the
    // second request holds.
    ASSERT_TRUE(reaches([&] { return 等待提示.alpha == 0; }));
    EXPECT_TRUE(等待提示.takes_input);
    server.answer({"Vkr_ShouDaoShuJu", "0"});
    EXPECT_TRUE(reaches([&] { return !等待提示.takes_input; }));
}

TEST_F(Client, AShortConnectionClosesAfterTenSecondsUnlessARequestWaits)
{
    open();
    ASSERT_TRUE(reaches([&] { return 端.当前状态 == 连接状态::连接失败; }));
    总控.需要一定收到信息的服务器反馈({"Vkr_ZQD", "7"});
    ASSERT_TRUE(reaches([&] { return server.count("CL") == 1; }));
    run_game(world, 30);
    EXPECT_EQ(端.当前状态, 连接状态::已连接);

    server.answer_lines({"dk"}); // and the server does not know the account
    ASSERT_TRUE(reaches([&] { return logged("未登陆状态"); }));
    EXPECT_NE(端.当前状态, 连接状态::已连接);
    端.统一发送消息格式({"Vkr_LZ_ZC", ""}, false);
    ASSERT_TRUE(reaches([&] { return server.count("Vkr_LZ_ZC") == 1; }));
}

TEST_F(Client, OnlineItBeatsAndRenewsItsConnection)
{
    open();
    总控.联网对战判定 = 房间客机;
    总控.OL_当前房间号 = 55;
    端.设置为智能复用方案();
    time_scale() = 0.1f; // as under the hints of a match
    double begin = real_now();
    ASSERT_TRUE(reaches([&] { return server.count("OL_xt") == 1; }));
    // Sixty real seconds are six seconds of the game at this scale, so a beat counted in game time
    // would come ten times as late.
    EXPECT_LT(real_now() - begin, 60) << "the server would have given the seat away";
    EXPECT_EQ(server.requests().back(), (消息{"OL_xt", "[55,7]"}));
    server.answer({"OL_xtqr", ""});
    ASSERT_TRUE(reaches([&] { return 端.心跳包状态 == 心跳::已回应; }));
    int connections = server.connections();
    // Without an answer the next beat reconnects, and another beat finds out whether that helped.
    ASSERT_TRUE(reaches([&] { return server.count("OL_xt") == 3; }));
    EXPECT_EQ(server.connections(), connections + 1);
}

TEST_F(Client, AnotherNetworkBringsANewConnectionThatSaysItsName)
{
    open();
    const Network before = network();
    // Takes whichever kind differs from the present one, so there is a change on any machine.
    set_network(before == Network::mobile ? Network::local : Network::mobile);
    EXPECT_TRUE(reaches([&] { return server.count("CL") == 1; }));
    EXPECT_EQ(server.connections(), 2);
    set_network(before);
}

TEST_F(Client, KeepsPasswordsOutOfTheLog)
{
    open();
    端.像服务器发送账号密码验证("player1", "geheim77");
    ASSERT_TRUE(reaches([&] { return server.count("zhmm") == 1; }));
    EXPECT_EQ(server.requests().back().xx, R"({"zh":"player1","mm":"geheim77"})");
    端.强制重连();
    ASSERT_TRUE(reaches([&] { return server.count("zhmm") == 2; }));
    EXPECT_FALSE(logged("geheim77"));
}

TEST_F(Client, AReplyThatFailsTakesNoOtherWithIt)
{
    open();
    总控.需要一定收到信息的服务器反馈({"Vkr_KaiShiLiuPai", "[]"});
    // The last reply is the sound one: its second record has to land in slot 2 despite the
    // failures before it.
    server.answer_lines({"Xx {}", "[1]", R"({"lx":"Vkr_PM_JS","xx":"{"})", R"({"lx":"VKR_PM_JS","xx":""})", "",
        R"({"lx":"OL_qtwj","xx":"[0]"})", R"({"lx":"Vkr_PiPeiShuJu","xx":"[{\"wjmc\":\"甲\"},{\"wjmc\":\"乙\"}]"})"});
    ASSERT_TRUE(reaches([&] { return 总控.玩家全局信息存储[2].wjmc == "乙"; }));
    EXPECT_TRUE(端.刚发送的信息内容.lx.empty()) << "acknowledged before the copy failed";
}

TEST_F(Client, ReportsHowTheStoredRecordsFaredThatPlayedAlong)
{
    open();
    auto& 头像 = scene.hud.角色匹配栏总控制.头像数据字典整理;
    for (int 位置 = 0; 位置 < 8; ++位置) {
        总控.玩家全局信息存储[位置].sjbh = 位置 == 5 ? -1 : 100 + 位置;
        头像[位置].当前玩家生命值 = 位置 == 2 || 位置 == 3 ? 9 : 0;
    }
    总控.本场战斗击杀玩家编号 = 3;
    // Slots carry 100 plus their number, except slot 5, whose -1 keeps it out of the report; the
    // own slot 0 is left out too. Slot 2 is alive and gets 1, slot 3 is the one killed and gets 2,
    // the others get 0. In mode 1 just the slots with life left are reported, 102 and 103.
    const struct {
        int mode;
        const char* report;
    } cases[] = {{0, "[101,0,102,1,103,2,104,0,106,0,107,0]"}, {1, "[102,1,103,2]"}};
    for (auto [mode, report] : cases) {
        总控.游戏模式 = mode;
        int before = server.count("Vkr_PiPeiShuJuFanHui");
        总控.需要一定收到信息的服务器反馈({"Vkr_XinXiChuanShu", "{}"});
        ASSERT_TRUE(reaches([&] { return server.count("Vkr_XinXiChuanShu") == before + 1; }));
        server.answer({"Vkr_ShouDaoShuJu", "2"});
        ASSERT_TRUE(reaches([&] { return server.count("Vkr_PiPeiShuJuFanHui") == before + 1; }));
        EXPECT_EQ(server.requests().back().xx, report);
    }
    总控.游戏时长简化 = 50;
    头像[0].当前玩家生命值 = 1; // a survivor has nothing to report in this mode: straight to the final screen
    总控.收到服务器信息(2);
    EXPECT_EQ(总控.游戏时长简化, 0);
}

} // namespace
