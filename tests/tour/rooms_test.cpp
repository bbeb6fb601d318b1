// The league sign, a room with a second player, and the chat.

#include "chat/chat_bubble.h"
#include "tests/tour/tour.h"

namespace {

// A second player who has joined the open room, or opened one.
std::unique_ptr<Player> seat_somebody(int port)
{
    auto other = std::make_unique<Player>(port);
    other->ask("OL_CJ", std::to_string(other->log_in("neighbour").ID), "OL_CJfh");
    return other;
}

} // namespace

TEST_P(Tour, RoomOfTheEveningLeagueFromItsSignToTheFirstReady)
{
    server_options.ticks = time_stands_still; // the second player sends no heartbeat
    log_in();
    auto& league = scene().tournament;
    auto& room = scene().room;
    press(league.框框变化尺寸);
    stop("league-closed", league.收起按钮);
    press(league.收起按钮);

    set_date(2026, 5, 6, 19, 5);
    press(league.框框变化尺寸);
    stop("league-open", league.按钮1);
    press(league.按钮1);
    auto guest = seat_somebody(port());
    wait_until([&] { return match().OL_当前玩家数字 == 2; });
    stop("room-host", room.确认按钮);
    press(room.确认按钮);

    auto& pick = scene().staging.选人页面;
    play_until([&] { return bool(pick.提示其他玩家选择.active); });
    wait(1);
    stop("pick-waiting", pick.本局可用流派显示[0]);
    const int school = match().破限卡流派[0];
    for (int place : {0, 5})
        hand().press(pick.本局可用流派显示[place]);
    EXPECT_EQ(match().破限卡流派[0], school) << "the room holds this card now";
    guest->send("OL_JSXZ", R"({"stsz":["x","翼"],"intsz":[1,1,0,0,0]})");
    play_rounds(0);
    EXPECT_EQ(match().战况(1).当前玩家生命值, 50);

    auto& card = scene().cards.发牌总控.卡片展开控制.四张卡牌控制[0];
    press(scene().texts.裁判简介.关闭按钮);
    ASSERT_TRUE(hand().spot_of(card));
    press(scene().ready_button);
    hand().press(card);
    EXPECT_FALSE(card.已售馨判定) << "the shop is closed until the round starts";

    auto& window = scene().chat.聊天窗口;
    press(scene().match_buttons.chat);
    stop("chat-in-a-match", window.局内对战button返回);
    press(window.局内对战button返回);
    stop("room-waiting", scene().match_buttons.chat);
}

TEST_P(Tour, RoomByTheChatsCommandUntilItsHostLeavesDuringThePick)
{
    server_options.ticks = time_stands_still;
    log_in();
    auto host = seat_somebody(port());
    auto& window = scene().chat.聊天窗口;
    auto& room = scene().room;
    press(scene().profile.聊天室button);
    type(window.输入框, "松风竹影");
    press(window.发送按钮);
    stop("room-empty", room.关闭按钮);
    press(room.创建房间按钮);
    stop("room-guest", room.断开连接按钮);

    host->ask("OL_KS", "0", "OL_KSFH");
    wait_until([&] { return scene().staging.选人页面.visible(); });
    host->ask("OL_DKLJ", "[1,1]");
    wait_until([&] { return hand().spot_of(scene().lobby.匹配排位选择.开始按钮).has_value(); });
    EXPECT_FALSE(scene().staging.选人页面.visible());
    EXPECT_EQ(match().联网对战判定, 0);
}

TEST_P(Tour, RoomOfOneWaitsForNobodyAlsoAfterAReselection)
{
    server_options.ticks = time_stands_still;
    log_in();
    set_date(2026, 5, 6, 19, 5);
    press(scene().tournament.框框变化尺寸);
    press(scene().tournament.按钮1);
    press(scene().room.确认按钮);
    auto& pick = scene().staging.选人页面;
    press(pick.角色模块[0]);
    press(pick.选择按钮);
    press(pick.本局可用流派显示[0]);
    press(pick.本局可用流派显示[1]);
    press(pick.破限卡重选);
    press(pick.坡限卡确认);
    wait_until([&] { return pick.进入裁判选择阶段界面.visible(); });
    play_rounds(0);
    EXPECT_EQ(match().联网对战判定, 1);
}

TEST_P(Tour, ChatInAnOfflineMatchHasWhatWasSaidAndHearsOn)
{
    log_in();
    begin_match();
    wait(30); // the line has closed
    auto& window = scene().chat.聊天窗口;
    const auto speak = [&](const std::string& account) {
        Player other(port());
        other.log_in(account);
        other.send("Vkr_ltxx", R"({"ltnr":"你好","jspf":-1})");
        other.catch_up();
    };
    speak("neighbour1");
    press(scene().match_buttons.chat, 30);
    EXPECT_EQ(window.展开保留数字, 1);
    speak("neighbour2");
    wait_until([&] { return window.展开保留数字 == 2; });
}

TEST_P(Tour, ChatInTheLobby)
{
    log_in([](账号信息& account) { account.jszhcj[27] = 64; });
    auto& window = scene().chat.聊天窗口;
    press(scene().profile.聊天室button);
    stop("chat-empty", window.大厅返回按钮);
    wait(30); // who only listens still hears the others

    Player other(port());
    other.log_in("neighbour");
    other.send("Vkr_ltxx", R"({"ltnr":"这是一条正好二十个字的聊天消息你看看吧啊","jspf":-1})");
    other.ask("Vkr_ltxx_gx", "0", "Vkr_ltxx_10"); // by now the line has gone out
    wait_until([&] { return window.展开保留数字 == 1; });
    const auto heard = [&] {
        聊天信息分享卡牌发送服务器 line;
        engine::read_json(other.wait_for("Vkr_ltxx_kpfh"), line);
        return line;
    };

    press(window.表情按钮);
    stop("chat-emotes", window.大厅返回按钮);
    press(window.表情text[15], 5.5);
    EXPECT_EQ(heard().ltnr, "老板大气！～");
    press(window.分享按钮);
    stop("chat-sharing", window.大厅返回按钮);
    press(window.所有单例[27], 5.5);
    EXPECT_EQ(window.展开聊天窗口保留控制[2]->分享角色卡牌评分.text, "64");
    type(window.输入框, "hello");
    wait(0.1);
    EXPECT_FALSE(window.输入提示.visible());
    press(window.发送按钮);
    stop("chat-lines", window.大厅返回按钮);
    for (const char* line : {"你好", "gg", "到我登场了", "Who is up for a match?"})
        window.有其他玩家输入聊天信息("neighbour", 3, line, 4200, 0, "", -1);
    window.有其他玩家输入聊天信息("neighbour", 3, "", 4200, 0, "克苏鲁之眼", 120);
    wait(1);
    stop("chat-full", window.大厅返回按钮);

    press(window.大厅返回按钮);
    press(scene().chat_summary);
    EXPECT_TRUE(window.visible());
}
