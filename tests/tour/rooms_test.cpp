// The league sign, a room with a second player, and the chat.

#include "chat/chat_bubble.h"
#include "net/round_record.h"
#include "tests/tour/tour.h"

using engine::List;

namespace {

// A second player who has joined the open room, or opened one.
std::unique_ptr<Player> seat_somebody(int port)
{
    // The request names the player's own ID, and the call waits for the answer, so he has his seat
    // when this returns. He keeps it as long as the returned pointer lives.
    auto other = std::make_unique<Player>(port);
    other->ask("OL_CJ", std::to_string(other->log_in("neighbour").ID), "OL_CJfh");
    return other;
}

// A room in which the game is one player, and this test the other.
class RoomTour : public Tour {
protected:
    // Both settings are made before a test logs in. With the league closed its sign would offer no
    // way into a room.
    RoomTour()
    {
        server_options.ticks = time_stands_still; // the other player sends no heartbeat
        set_date(2026, 5, 6, 19, 5);              // the league is open
    }

    // Owned by the fixture, so the other player stays connected between the helpers. Entering a
    // room again replaces him.
    std::unique_ptr<Player> other;

    // From the lobby to the first shop.
    void enter_room(bool as_host)
    {
        // Whoever comes first is the host. For the game to be the guest, the other player has to
        // open the room before the sign is pressed; as a host, the game opens it and he joins
        // afterwards.
        if (!as_host)
            other = seat_somebody(port());
        press(scene().tournament.框框变化尺寸);
        press(scene().tournament.按钮1);
        if (as_host) {
            other = seat_somebody(port());
            // The host may start only after the second player has been counted, or the match would
            // begin without him.
            wait_until([&] { return match().OL_当前玩家数字 == 2; });
            press(scene().room.确认按钮);
        } else {
            other->send("OL_KS", "0");
        }
        // The game makes its own choice first and then waits. The other player's choice, sent
        // below, lets both go on.
        play_until([&] { return bool(scene().staging.选人页面.提示其他玩家选择.active); });
        other->send("OL_JSXZ", R"({"stsz":["x","翼"],"intsz":[1,1,0,0,0]})");
        play_rounds(0);
        // The referee's page lies over the shop and has to go before anything there can be
        // pressed.
        press(scene().texts.裁判简介.关闭按钮);
    }

    // As a host, the other player also says who meets whom, by seat.
    void other_is_ready(List<int> pairs = {}, int life = 50)
    {
        // The pairs are read two by two: {0, 1, 2, 3} lets seat 0 meet 1 and seat 2 meet 3. When
        // the game is the host it makes the pairs itself, and the list stays empty.
        other->say(
            "OL_ZD_TBHH", 网络_回合信息_数据传递{.DQHH = match().当前战斗回合数, .WJSM = life, .ZJ_PPSX = std::move(pairs)});
        other->catch_up();
    }
    // The host's last words on a round: life and maximum of each fighter, then the players' lives.
    void other_decides(const List<int>& fighters, const List<int>& lives)
    {
        // Two numbers for each fighter, in the order of the pairs: {0, 900, 9, 900} means that the
        // first has fallen and the second has 9 of 900 left.
        other->say("OL_ZD_TBSM", 网络_战斗数据传递{.nr = fighters});
        other->say("OL_ZD_QWJS", List<List<int>>{{}, lives, List<int>::of(8, 300)});
        // The messages have to be through before a test goes on, since the next step often depends
        // on them.
        other->catch_up();
    }
    void other_leaves() { other->ask("OL_DKLJ", "[1,1]"); }

    // The host has one life left, and loses this fight.
    void lose_as_host()
    {
        // With one life left, a single lost fight puts him out. This has to be set before the
        // round starts.
        match().战况(0).当前玩家生命值 = 1;
        press(scene().ready_button);
        // A fight can be ended by force only once its clock is running. The forced end spares the
        // test a real fight, whose winner would depend on chance.
        wait_until([&] { return scene().arenas[0].clock.开始计时; });
        scene().fighter(0).倒计时结束强制失败方阵亡();
    }
    // The guest is out after the first round, and watches the second.
    void watch_as_guest()
    {
        // Slot 0 of the standings is the player at this game, also when he is a guest. The lists
        // in the messages go by seat instead, where the host is 0 and the guest 1.
        match().战况(0).当前玩家生命值 = 1;
        other_is_ready({0, 1, 2, 3, 4, 5, 6, 7});
        press(scene().ready_button, 8);
        // In the first pair the host keeps 9 of 900 and the guest falls. The list of lives agrees:
        // 50 at seat 0 and 0 at seat 1, which puts the guest out.
        other_decides({9, 900, 0, 900, 9, 900, 0, 900, 9, 900, 0, 900, 9, 900, 0, 900}, {50, 0, 50, 47, 50, 47, 50, 47});
        wait_for_defeat();
        EXPECT_EQ(defeat().state, "") << "nobody needs a guest";
        stop("room guest beaten", defeat().查看战斗按钮);
        press(defeat().查看战斗按钮);
        EXPECT_TRUE(notice("正在观战", "watching the others"));
        EXPECT_FALSE(hand().spot_of(scene().ready_button));
        stop("room guest watching", defeat().正常战斗主页面按钮);
        // Taken before the next fight, while the panel still shows the guest himself.
        at_home = own_panel();
        // Seat 1 is out and seven are left, so seat 0 stands in the list twice, against 2 and
        // against 7.
        other_is_ready({0, 2, 3, 4, 5, 6, 7, 0});
        wait_until([&] { return scene().arenas[0].clock.开始计时; });
        // A watcher sees the fight of others, so the panel has to show someone else's values.
        EXPECT_NE(own_panel(), at_home);
        EXPECT_FALSE(scene().cards.发牌总控.金币模块开关.visible()) << "who is out buys nothing";
        stop("room guest watches a fight", defeat().正常战斗主页面按钮);
    }
    // Only host and guest are left, and the host has one life.
    void begin_last_fight_as_guest()
    {
        // Slots 2 to 7 are out with the places 3 to 8, which leaves the first two places open for
        // host and guest.
        for (int slot = 2; slot < 8; ++slot)
            match().战况(slot).当前玩家生命值 = 0, match().战况(slot).出局排名第几 = slot + 1;
        // The counter has to agree with the six slots set above, because the next one out gets his
        // place by it.
        match().总局战斗出局玩家累计 = 6;
        other_is_ready({0, 1}, 1);
        press(scene().ready_button, 8);
    }
    // The host falls in the fight, and by seat his life is 0 while the guest keeps 50. With the
    // others out already, the guest has won.
    void other_falls() { other_decides({0, 900, 9, 900}, {0, 50, 0, 0, 0, 0, 0, 0}); }
    void leave_victory()
    {
        auto& screen = scene().staging.游戏胜利;
        stop("guest-victory", screen.返回按钮);
        press(screen.返回按钮);
        leave_results();
        EXPECT_GT(match().本局帐号信息.jf, 3000);
    }
    std::string at_home; // what the own panel says there
    std::string own_panel()
    {
        // The three texts are joined into one, so that a difference in any of them shows that the
        // panel belongs to another player.
        const auto& panel = scene().hud.右下角角色信息控制;
        return panel.玩家账号名称.text + panel.攻击text.text + panel.暴击率text.text;
    }

    UI_游戏失败控制& defeat() { return *match().游戏失败调用; }
    void wait_for_defeat()
    {
        // The button can be pressed only when the page is fully there. The long limit leaves time
        // for a fight to end.
        wait_until([&] { return hand().spot_of(defeat().查看战斗按钮).has_value(); }, 200);
        wait(4);
    }
    // Does the player read these words there?
    bool reads(const engine::Node& node, const char* chinese, const char* words)
    {
        // This searches what is painted, not the text fields, so words that are hidden or not
        // drawn do not count. They must stand within a single shape; a sentence split over two
        // would not be found.
        return std::ranges::any_of(painted(node), [&](const window::Item& item) {
            return std::ranges::any_of(item.stamp->picture,
                [&](const engine::Shape& shape) { return shape.text.find(english() ? words : chinese) != std::string::npos; });
        });
    }
    bool ends_all(const engine::Node& exit) { return reads(exit, "结束所有人的对局", "for everybody"); }
    bool notice(const char* chinese, const char* words)
    {
        // The line is brought up to date while the game runs, so it gets a moment before it is
        // read.
        wait(0.2);
        return defeat().房间局势.visible() && defeat().房间局势.text.find(english() ? words : chinese) != std::string::npos;
    }
};

INSTANTIATE_TEST_SUITE_P(In, RoomTour, testing::Values(0, 1), language_name);

} // namespace

TEST_P(RoomTour, ABeatenHostGoesOnForTheOthers)
{
    log_in();
    enter_room(true);
    other_is_ready();
    lose_as_host();
    wait_for_defeat();
    // As long as another person plays, the match depends on the host. The page and both ways out
    // of it have to warn him.
    EXPECT_TRUE(reads(defeat().主机提示, "离开会结束所有人的对局", "leaving ends everybody's match"));
    EXPECT_TRUE(ends_all(defeat().返回按钮));
    stop("room host beaten", defeat().查看战斗按钮);
    press(defeat().查看战斗按钮);
    // The host goes on watching and still has to press Ready, so the button must come back after
    // his defeat.
    wait_until([&] { return hand().spot_of(scene().ready_button).has_value(); }, 200);
    EXPECT_TRUE(notice("每回合请点击准备", "Press Ready each round"));
    EXPECT_TRUE(ends_all(defeat().正常战斗主页面按钮));
    stop("room host watching", scene().ready_button);

    // With the guest gone nobody depends on the host any more. The words in the notice and on the
    // exit have to change while he watches.
    other_leaves();
    wait_until([&] { return notice("只剩电脑", "Only bots are left"); });
    EXPECT_FALSE(ends_all(defeat().正常战斗主页面按钮));
    stop("room with bots only", defeat().正常战斗主页面按钮);
    press(defeat().正常战斗主页面按钮, 3);
    EXPECT_TRUE(scene().staging.结算画面.visible());
}

TEST_P(RoomTour, ABeatenHostWatchesBotsUntilHeLeaves)
{
    log_in();
    enter_room(true);
    // The guest leaves before the host is beaten, so the defeat page must come up without the
    // warning from the start.
    other_leaves();
    lose_as_host();
    wait_for_defeat();
    EXPECT_EQ(defeat().state, "") << "the only guest has left, so nobody needs the host";
    stop("host-defeat", defeat().返回按钮);
    press(defeat().查看战斗按钮);
    auto& stall = scene().cards.发牌总控.卡片展开控制;
    // The stall is hidden and the layout then changed. The statistics of the fight have to be
    // there in spite of both.
    press(stall.隐藏显示按钮图标);
    change_layout();
    EXPECT_TRUE(stall.数据统计最外部控制.visible());
    // A beaten host can still start the next round among the bots.
    press(scene().ready_button, 9);
    stop("host-watches", defeat().正常战斗主页面按钮);
    press(defeat().正常战斗主页面按钮);
    leave_results();
}

TEST_P(RoomTour, AHostHearsWhoHasWon)
{
    log_in();
    enter_room(true);
    // Slots 2 to 7 get the places 8 down to 3. Only the host and the guest are left, so the host's
    // defeat decides the match.
    for (int slot = 2; slot < 8; ++slot)
        match().战况(slot).当前玩家生命值 = 0, match().战况(slot).出局排名第几 = 10 - slot;
    match().总局战斗出局玩家累计 = 6;
    other_is_ready();
    lose_as_host();
    wait_for_defeat();
    stop("room lost to a guest", defeat().返回按钮);
    press(defeat().查看战斗按钮);
    EXPECT_TRUE(notice("赢得了这场对局", "has won the match"));
    EXPECT_EQ(match().战况(1).当前玩家总胜次, 1) << "the last fight counts too";
    EXPECT_FALSE(ends_all(defeat().正常战斗主页面按钮)) << "nobody needs this host any more";
    stop("room won by a guest", defeat().正常战斗主页面按钮);
    other->catch_up();
    press(defeat().正常战斗主页面按钮);
    EXPECT_EQ(other->wait_for("OL_qtwj"), "[0,0,0]") << "he has left while he reads his results";
}

TEST_P(RoomTour, ABeatenGuestWatchesUntilTheRoomCloses)
{
    log_in();
    enter_room(false);
    watch_as_guest();
    // The beaten guest still depends on the host: when he leaves, the room closes for the watcher
    // as well.
    other_leaves();
    wait_until([&] { return notice("房间已关闭", "the room is closed"); });
    // With nothing left to watch, the panel must go back to the guest himself.
    EXPECT_EQ(own_panel(), at_home);
    wait(0.3); // the standings slide into their order
    stop("room closed", defeat().正常战斗主页面按钮);
}

TEST_P(RoomTour, ABeatenGuestLeavesDuringAFight)
{
    log_in();
    enter_room(false);
    watch_as_guest();
    // watch_as_guest() ends while a fight is running, so this leaves in the middle of it.
    press(defeat().正常战斗主页面按钮);
    leave_results();
    expect_next_match_as_new();
}

TEST_P(RoomTour, AGuestWhoBeatsTheHostKeepsTheVictoryWhenTheHostLeaves)
{
    log_in();
    enter_room(false);
    begin_last_fight_as_guest();
    other_falls();
    wait_until([&] { return bool(scene().staging.游戏胜利.画面.active); });
    EXPECT_EQ(match().战况(0).当前玩家总胜次, 1) << "the last fight counts too";
    // A leaving host sends his guests home. This must not take away a victory that is already on
    // the screen.
    other_leaves();
    wait(4);
    leave_victory();
}

TEST_P(RoomTour, AGuestWhoseLineIsDeadWhileTheLastFightEndsGetsHisResult)
{
    log_in();
    enter_room(false);
    begin_last_fight_as_guest();
    use_server(1); // nobody answers there
    // The new connection goes to the port set above, so the line stays dead until the right port
    // is back.
    match().网络信息传递模块->正常重新握手连接();
    wait(5);
    // The guest hears neither the result nor the leaving when they are sent, and the host is not
    // there to repeat them. The victory has to be found after the line is back.
    other_falls();
    other_leaves();
    wait(15);
    use_server(port());
    wait_until([&] { return bool(scene().staging.游戏胜利.画面.active); });
    EXPECT_EQ(match().战况(0).出局排名第几, 1);
    wait(4);
    leave_victory();
}

TEST_P(RoomTour, AGuestComesHomeAfterHisHostWhateverThatOneHasSaid)
{
    // Sixteen numbers are eight fighters with life and maximum; one_fight has only the first pair
    // of them, and in nobody_fell everyone has full life.
    const List<int> all{0, 1, 2, 3, 4, 5, 6, 7}, one_fight{0, 900, 9, 900}, nobody_fell = List<int>::of(16, 900);
    // The cases go from no pairs, a seat 9 that no room of eight has, and an odd number of seats,
    // to correct pairs with no, too few or undecided fighters. After each of them the guest must
    // still get home.
    const struct {
        List<int> pairs, fighters;
    } cases[] = {{{}, {}}, {{0, 9}, {}}, {{0, 1, 2}, {}}, {all, {}}, {all, one_fight}, {all, nobody_fell}};
    log_in();
    for (const auto& [pairs, fighters] : cases) {
        enter_room(false);
        press(scene().ready_button);
        other_is_ready(pairs);
        wait(8);
        other_decides(fighters, List<int>::of(8, 50));
        // The same account logs in a second time, on a connection that closes at the end of this
        // line. The old host is thereby gone without having said that he leaves.
        Player(port()).log_in("neighbour"); // he has started his game anew
        // No button is pressed here, so the game must find its way to the lobby by itself.
        wait_until([&] { return AutoPlayer(scene(), hand()).in_lobby(); }, 60);
    }
}

TEST_P(RoomTour, AMatchWhoseHostLeavesTakesItsPagesAlong)
{
    log_in([](账号信息& account) { account.cjxt = List<int>::of(33, 1); }); // all perks may be chosen
    match().成就激活设置存档[1] = 成就号::生存者;
    enter_room(false);
    // The codex, the choice of a school and the effect are all open when the host leaves. None of
    // them belongs to the lobby, so the way home has to clear them.
    press(scene().match_buttons.codex);
    scene().items.流派选择.幸运草(0); // as when the relic is taken
    match().时光回溯特效.on = true;
    wait(1);
    other_leaves();
    wait(9);
    stop("home-after-a-room", scene().lobby.匹配排位选择.开始按钮);
    EXPECT_TRUE(AutoPlayer(scene(), hand()).in_lobby());
    EXPECT_FALSE(match().时光回溯特效.on);
    EXPECT_FALSE(scene().items.流派选择.visible());
    EXPECT_EQ(match().成就激活设置存档[1], 成就号::生存者) << "the room only did without the perk";
    EXPECT_FALSE(scene().resume_button.active) << "a room's match cannot be resumed";
    expect_next_match_as_new();
}

TEST_P(Tour, ASavedRankedMatchStandsBeforeARoom)
{
    // Going as far as the first shop is enough for a match that can be resumed after the restart.
    log_in();
    play_rounds(0);
    start();
    log_in_again();
    // The league is open at this hour, so nothing but the saved match stands between the player
    // and the room.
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
    // Giving up takes a second press to confirm. It counts as running away, which the number below
    // shows.
    press(dialog.放弃按钮);
    press(dialog.确认放弃按钮);
    EXPECT_EQ(match().玩家当前逃跑次数, 1);
    press(league.框框变化尺寸);
    press(league.按钮1);
    // The saved match is gone, so the same two presses now lead into a room, with one player in
    // it.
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

    press(league.框框变化尺寸);
    // The hour changes while the page is open: the button is there at 19, gone at 20 and back at
    // 19 without the page being opened again.
    for (int hour : {19, 20, 19}) { // it stays open
        set_date(2025, 6, 11, hour);
        wait(2);
        EXPECT_EQ(hand().spot_of(league.按钮1).has_value(), hour == 19) << hour;
    }
    stop("league-open", league.按钮1);
    press(league.按钮1);
    auto guest = seat_somebody(port());
    wait_until([&] { return match().OL_当前玩家数字 == 2; });
    stop("room-host", room.确认按钮);
    press(room.确认按钮);

    auto& pick = scene().staging.选人页面;
    // The sign appears when this player has chosen and the other has not.
    play_until([&] { return bool(pick.提示其他玩家选择.active); });
    wait(1);
    stop("pick-waiting", pick.本局可用流派显示[0]);
    const int school = match().破限卡流派[0];
    // The choice has been sent to the room, so presses on other schools must leave it as it is.
    for (int place : {0, 5})
        hand().press(pick.本局可用流派显示[place]);
    EXPECT_EQ(match().破限卡流派[0], school) << "the room holds this card now";
    guest->send("OL_JSXZ", R"({"stsz":["x","翼"],"intsz":[1,1,0,0,0]})");
    play_rounds(0);
    EXPECT_EQ(match().战况(1).当前玩家生命值, 50);

    auto& card = scene().cards.发牌总控.卡片展开控制.四张卡牌控制[0];
    press(scene().texts.裁判简介.关闭按钮);
    ASSERT_TRUE(hand().spot_of(card));
    // The other player has not said that he is ready, so the round cannot start yet and the shop
    // stays closed in between.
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
    // This line is a command: sending it opens the page of the room.
    type(window.输入框, "松风竹影");
    press(window.发送按钮);
    stop("room-empty", room.关闭按钮);
    // The neighbour's room is open already, so the press leads into it as a guest and does not
    // make a second one.
    press(room.创建房间按钮);
    stop("room-guest", room.断开连接按钮);

    host->ask("OL_KS", "0", "OL_KSFH");
    wait_until([&] { return scene().staging.选人页面.visible(); });
    // The host leaves during the choice of heroes, before there is a match to end. The guest must
    // be back in the lobby and no longer count as online.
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
    // Confirmed with one player in the room, so no message from anybody else will come during the
    // choice.
    press(scene().room.确认按钮);
    auto& pick = scene().staging.选人页面;
    press(pick.角色模块[0]);
    press(pick.选择按钮);
    press(pick.本局可用流派显示[0]);
    press(pick.本局可用流派显示[1]);
    // The choice is made again before it is confirmed. The referee's page has to follow without
    // waiting for a second player.
    press(pick.破限卡重选);
    press(pick.坡限卡确认);
    wait_until([&] { return pick.进入裁判选择阶段界面.visible(); });
    play_rounds(0);
    // Also alone it is a match of a room, unlike the 0 that is left when a room is closed.
    EXPECT_EQ(match().联网对战判定, 1);
}

TEST_P(Tour, ChatInAnOfflineMatchHasWhatWasSaidAndHearsOn)
{
    log_in();
    begin_match();
    wait(30); // the line has closed
    auto& window = scene().chat.聊天窗口;
    // Each speaker comes with his own connection and goes at the end of the call. He catches up
    // first, so that his line has reached the server before he is gone.
    const auto speak = [&](const std::string& account) {
        Player other(port());
        other.log_in(account);
        other.send("Vkr_ltxx", R"({"ltnr":"你好","jspf":-1})");
        other.catch_up();
    };
    speak("neighbour1");
    press(scene().match_buttons.chat, 30);
    // The first line was said while the connection was closed, so the window has to fetch it on
    // opening. The second comes while the window is open and must arrive by itself.
    EXPECT_EQ(window.展开保留数字, 1);
    speak("neighbour2");
    wait_until([&] { return window.展开保留数字 == 2; });
}

TEST_P(Tour, ChatInTheLobby)
{
    // Hero 27 gets a score of 64, which the shared card of the same hero has to show further down.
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
    // Reads what the server passes on to the neighbour, so the checks tell what others see and not
    // what the speaker's own window shows.
    const auto heard = [&] {
        聊天信息分享卡牌发送服务器 line;
        engine::read_json(other.wait_for("Vkr_ltxx_kpfh"), line);
        return line;
    };

    press(window.表情按钮);
    stop("chat-emotes", window.大厅返回按钮);
    press(window.表情text[15], 5.5);
    // An emote travels as its words; the picture belongs to them in the window.
    EXPECT_EQ(heard().ltnr, "老板大气！～");
    // The neighbour's line has index 0, so the emote is 1 and the shared card 2.
    EXPECT_TRUE(window.展开聊天窗口保留控制[1]->表情图片.visible()) << "its speaker sees the picture too";
    press(window.分享按钮);
    stop("chat-sharing", window.大厅返回按钮);
    press(window.所有单例[27], 5.5);
    EXPECT_EQ(window.展开聊天窗口保留控制[2]->分享角色卡牌评分.text, "64");
    press(window.输入框);
    hand().pointer().type("hello");
    wait(0.1);
    // The hint must go as soon as the field has text, not only when it is sent.
    EXPECT_FALSE(window.输入提示.visible());
    press(window.发送按钮);
    stop("chat-lines", window.大厅返回按钮);
    // Typed without a press on the field: it keeps the focus after sending and has been emptied,
    // or the text would be "helloagain".
    hand().pointer().type("again");
    EXPECT_EQ(window.输入框.text, "again");
    // These lines go straight to the window without the server. A plain line has no hero and a
    // score of -1; the one after the loop has no words but a hero with the score 120.
    for (const char* line : {"你好", "gg", "到我登场了", "Who is up for a match?"})
        window.有其他玩家输入聊天信息("neighbour", 3, line, 4200, 0, "", -1);
    window.有其他玩家输入聊天信息("neighbour", 3, "", 4200, 0, "克苏鲁之眼", 120);
    wait(1);
    stop("chat-full", window.大厅返回按钮);

    press(window.大厅返回按钮);
    // The short view of the chat in the lobby is a second way into the window.
    press(scene().chat_summary);
    EXPECT_TRUE(window.visible());
}
