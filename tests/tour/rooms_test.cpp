// The league sign, a room with a second player, and the chat.

#include "chat/chat_bubble.h"
#include "net/round_record.h"
#include "tests/tour/tour.h"

namespace {

// A second player who has joined the open room, or opened one.
std::unique_ptr<Player> seat_somebody(int port)
{
    auto other = std::make_unique<Player>(port);
    other->ask("OL_CJ", std::to_string(other->log_in("neighbour").ID), "OL_CJfh");
    return other;
}

// The rounds of a room in which the game is one player, and this test the other.
class RoomTour : public Tour {
protected:
    std::unique_ptr<Player> other;

    void enter_room(bool as_host)
    {
        server_options.ticks = time_stands_still;
        log_in();
        set_date(2026, 5, 6, 19, 5);
        if (!as_host)
            other = seat_somebody(port());
        press(scene().tournament.框框变化尺寸);
        press(scene().tournament.按钮1);
        if (as_host) {
            other = seat_somebody(port());
            wait_until([&] { return match().OL_当前玩家数字 == 2; });
            press(scene().room.确认按钮);
        } else {
            other->send("OL_KS", "0");
        }
        play_until([&] { return bool(scene().staging.选人页面.提示其他玩家选择.active); });
        other->send("OL_JSXZ", R"({"stsz":["x","翼"],"intsz":[1,1,0,0,0]})");
        play_rounds(0);
        press(scene().texts.裁判简介.关闭按钮);
    }

    // The own player has one life left, and loses this fight.
    void lose_the_round(engine::List<int> pairs)
    {
        match().战况(0).当前玩家生命值 = 1;
        网络_回合信息_数据传递 round;
        round.DQHH = match().当前战斗回合数;
        round.WJSM = 50;
        round.ZJ_PPSX = std::move(pairs);
        other->say("OL_ZD_TBHH", round);
        press(scene().ready_button);
        wait_until([&] { return scene().arenas[0].clock.开始计时; });
        scene().fighter(0).倒计时结束强制失败方阵亡();
    }

    UI_游戏失败控制& defeat() { return *match().游戏失败调用; }
    void wait_for_defeat()
    {
        wait_until([&] { return hand().spot_of(defeat().查看战斗按钮).has_value(); }, 200);
        wait(4);
    }
    // Does the player read these words there?
    bool reads(const engine::Node& node, const char* chinese, const char* words)
    {
        for (const window::Sheet& sheet : hand().look().sheets)
            for (const window::Item& item : sheet.items)
                if (item.node == &node)
                    for (const engine::Shape& shape : item.stamp->picture)
                        if (shape.text.find(english() ? words : chinese) != std::string::npos)
                            return true;
        return false;
    }
    bool ends_all(const engine::Node& exit) { return reads(exit, "结束所有人的对局", "for everybody"); }
    bool notice(const char* chinese, const char* words)
    {
        wait(0.2);
        return defeat().房间局势.visible() && defeat().房间局势.text.find(english() ? words : chinese) != std::string::npos;
    }
};

INSTANTIATE_TEST_SUITE_P(
    In, RoomTour, testing::Values(0, 1), [](const auto& info) { return info.param ? "English" : "Chinese"; });

} // namespace

TEST_P(RoomTour, ABeatenHostGoesOnForTheOthers)
{
    enter_room(true);
    lose_the_round({});
    wait_for_defeat();
    EXPECT_TRUE(reads(defeat().主机提示, "离开会结束所有人的对局", "leaving ends everybody's match"));
    EXPECT_TRUE(ends_all(defeat().返回按钮));
    stop("room host beaten", defeat().查看战斗按钮);
    press(defeat().查看战斗按钮);
    wait_until([&] { return hand().spot_of(scene().ready_button).has_value(); }, 200);
    EXPECT_TRUE(notice("每回合请点击准备", "Press Ready each round"));
    EXPECT_TRUE(ends_all(defeat().正常战斗主页面按钮));
    stop("room host watching", scene().ready_button);

    other->ask("OL_DKLJ", "[1,1]");
    wait_until([&] { return notice("只剩电脑", "Only bots are left"); });
    EXPECT_FALSE(ends_all(defeat().正常战斗主页面按钮));
    stop("room with bots only", defeat().正常战斗主页面按钮);
    press(defeat().正常战斗主页面按钮, 3);
    EXPECT_TRUE(scene().staging.结算画面.visible());
}

TEST_P(RoomTour, AHostHearsWhoHasWon)
{
    enter_room(true);
    for (int slot = 2; slot < 8; ++slot)
        match().战况(slot).当前玩家生命值 = 0, match().战况(slot).出局排名第几 = 10 - slot;
    match().总局战斗出局玩家累计 = 6;
    lose_the_round({});
    wait_for_defeat();
    stop("room lost to a guest", defeat().返回按钮);
    press(defeat().查看战斗按钮);
    EXPECT_TRUE(notice("赢得了这场对局", "has won the match"));
    EXPECT_FALSE(ends_all(defeat().正常战斗主页面按钮)) << "nobody needs this host any more";
    stop("room won by a guest", defeat().正常战斗主页面按钮);
    other->catch_up();
    press(defeat().正常战斗主页面按钮);
    EXPECT_EQ(other->wait_for("OL_qtwj"), "[0,0,0]") << "he has left while he reads his results";
}

TEST_P(RoomTour, ABeatenGuestWatchesUntilTheRoomCloses)
{
    enter_room(false);
    lose_the_round({0, 1, 2, 3, 4, 5, 6, 7});
    other->say("OL_ZD_TBSM", 网络_战斗数据传递{1, 1, {100, 100, 0, 100, 0, 100, 100, 100, 0, 100, 100, 100, 0, 100, 100, 100}});
    other->send("OL_ZD_QWJS", "[[1,0],[50,0,50,50,50,50,50,50],[100,100,100,100,100,100,100,100]]");
    wait_for_defeat();
    stop("room guest beaten", defeat().查看战斗按钮);
    press(defeat().查看战斗按钮);
    EXPECT_TRUE(notice("正在观战", "watching the others"));
    stop("room guest watching", defeat().正常战斗主页面按钮);
    const auto& panel = scene().hud.右下角角色信息控制;
    const auto own_panel = [&] { return panel.玩家账号名称.text + panel.攻击text.text + panel.暴击率text.text; };
    const std::string at_home = own_panel();
    other->say("OL_ZD_TBHH", 网络_回合信息_数据传递{.DQHH = 1, .WJSM = 50, .ZJ_PPSX = {0, 2, 3, 4, 5, 6, 7, 0}});
    wait_until([&] { return scene().arenas[0].clock.开始计时; });
    stop("room guest watches a fight", defeat().正常战斗主页面按钮);
    EXPECT_NE(own_panel(), at_home);
    EXPECT_FALSE(scene().cards.发牌总控.金币模块开关.visible()) << "who is out buys nothing";
    other->ask("OL_DKLJ", "[1,1]");
    wait_until([&] { return notice("房间已关闭", "the room is closed"); });
    EXPECT_EQ(own_panel(), at_home);
    stop("room closed", defeat().正常战斗主页面按钮);
}

TEST_P(Tour, ASavedRankedMatchStandsBeforeARoom)
{
    log_in();
    play_rounds(0);
    start();
    log_in_again();
    set_date(2025, 6, 11, 19, 5);
    auto& league = scene().tournament;
    auto& dialog = scene().resume_dialog;
    press(league.框框变化尺寸);
    press(league.按钮1, 2);
    EXPECT_EQ(match().OL_当前玩家数字, 0) << "no room is entered yet";
    stop("saved-match-before-a-room", dialog.返回按钮);
    press(dialog.返回按钮);
    EXPECT_TRUE(scene().resume_button.visible()) << "the match is still there";

    press(league.框框变化尺寸);
    press(league.按钮1, 2);
    press(dialog.放弃按钮);
    press(dialog.确认放弃按钮);
    EXPECT_EQ(match().玩家当前逃跑次数, 1);
    press(league.框框变化尺寸);
    press(league.按钮1);
    EXPECT_EQ(match().OL_当前玩家数字, 1);
}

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
