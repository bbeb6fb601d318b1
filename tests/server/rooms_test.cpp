// Chat and rooms, as bare connections see them.

#include "net/round_record.h"
#include "tests/server/test_server.h"

using engine::List;

namespace {

// The first two are payloads of OL_qtwj that tell a player his room is over for him. The result
// holds a pair and then two lists with one value for each of the eight seats.
const std::string host_left = "[0,0,0]", no_seat = "[1,0,0]", a_hero = R"({"stsz":["x","翼"],"intsz":[1,1,0,0,0]})",
                  result = "[[1,0],[50,49,0,0,0,0,0,0],[300,200,0,0,0,0,0,0]]";

// Two players who are logged in before a test body starts. The first login makes player1 the host
// and also the admin, which the test about closing all rooms relies on. The helpers build on each
// other: open_room(), then the start, then pick_heroes(), and begin_match() does all three. They
// read the messages they cause, so that news() afterwards shows only what the test itself brought
// about.
class ServerRoom : public TestServer {
protected:
    Player host{server->port()}, guest{server->port()};
    // Members are initialised in the order of their declaration, so the ids must stay below the
    // connections that they log in on.
    const int host_id = host.log_in("player1").ID, guest_id = guest.log_in("player2").ID;

    void open_room()
    {
        EXPECT_EQ(host.ask("OL_CJ", "1", "OL_CJfh"), "[1,1]");
        EXPECT_EQ(guest.ask("OL_CJ", "1", "OL_CJfh"), "[2,1]");
        // The answers give the place in the room, counted from one, and the room's number. The
        // host's news of the guest is taken here, or it would turn up in a later news(host).
        EXPECT_EQ(host.wait_for("OL_qtwj"), "[0,1,0]");
    }
    List<角色整局信息存储字典> pick_heroes()
    {
        // Both send before either waits, because the records come only when everybody has picked.
        // Asking one player after the other would wait for an answer that cannot come yet.
        for (Player* player : {&host, &guest})
            player->send("OL_JSXZ", a_hero);
        host.wait_for("OL_JSXZFH");
        return read<List<角色整局信息存储字典>>(guest.wait_for("OL_JSXZFH"));
    }
    void begin_match()
    {
        open_room();
        host.ask("OL_KS", "0", "OL_KSFH");
        pick_heroes();
    }
    // Says that the player is ready for the next round, with the number of rounds behind him and
    // the pairing of seats 0 and 1. The first OL_ZD_HHSD is returned, and that may be an unread
    // one about the other player.
    static std::string ready(Player& player, int rounds_fought)
    {
        网络_回合信息_数据传递 round;
        round.DQHH = rounds_fought;
        round.ZJ_PPSX = {0, 1};
        return player.ask("OL_ZD_TBHH", engine::write_json(round), "OL_ZD_HHSD");
    }
    static List<网络_回合信息_数据传递> echo(Player& player)
    {
        return read<List<网络_回合信息_数据传递>>(player.wait_for("OL_ZD_HHTB_FH"));
    }
    // The kinds of all that has come for this player.
    static List<std::string> news(Player& player)
    {
        List<std::string> kinds;
        player.send("bbhd", "");
        // Answers come in order, so whatever was sent before the reply to bbhd is in the list. If
        // the connection has ended, value() throws and the test fails instead of waiting on.
        for (消息 message; (message = player.next().value()).lx != "bbhd";)
            kinds.add(message.lx);
        return kinds;
    }
    void reconnect_guest()
    {
        guest.connect(server->port());
        guest.say("CL", List<int>{guest_id, 1});
        // What was missed comes after this confirmation, so it is still unread when the helper
        // returns and news(guest) can show it.
        EXPECT_EQ(guest.wait_for("OL_xtqr"), "");
    }
};

TEST_F(ServerRoom, AChatLineReachesTheOthersOnceUnderItsSpeakersName)
{
    // The id and the name in the line are both untrue; the server has to put in those of the
    // connection that it came on.
    host.send("Vkr_ltxx", R"({"ID":77,"wjmc":"somebody else","ltnr":"你好","jsmc":"无","jspf":-1})");
    auto line = read<聊天信息分享卡牌发送服务器>(guest.wait_for("Vkr_ltxx_kpfh"));
    EXPECT_EQ(line.ltnr, "你好");
    EXPECT_EQ(line.wjmc, "旅人" + std::to_string(admin));
    EXPECT_EQ(guest.ask("Vkr_ltxx_gx", "1", "Vkr_ltxx_10"), "[]");
    // The old server has to go first: with the assignment below alone, the new one would start
    // while the old one still runs.
    server = nullptr;
    server = open();
    reconnect_guest();
    EXPECT_EQ(guest.ask("Vkr_ltxx_gx", "1", "Vkr_ltxx_10"), "[]") << "the game still shows it";
}

TEST_F(ServerRoom, LinesThatAnOutageHasHeldUpAllArriveAndAFloodDoesNot)
{
    // The host catches up first, so the server has handled all his lines before the guest's are
    // counted.
    const auto heard = [&](int lines) {
        for (int i = 0; i < lines; ++i)
            host.send("Vkr_ltxx", R"({"ltnr":"你好","jspf":-1})");
        host.catch_up();
        return news(guest).size();
    };
    // The second lap shows that the allowance comes back: after a flood and another minute, twelve
    // lines pass again.
    for (int minute = 0; minute < 2; ++minute) {
        let_pass(60);
        EXPECT_EQ(heard(12), 12) << "what a game sends in a minute";
        EXPECT_LT(heard(100), 30);
    }
}

TEST_F(ServerRoom, TheHostStartsOnceAndEmptySeatsAreFilled)
{
    open_room();
    EXPECT_EQ(guest.ask("OL_KS", "0"), "0") << "only the host starts";
    auto banned = read<List<int>>(host.ask("OL_KS", "0", "OL_KSFH"));
    EXPECT_EQ(banned.size(), 8);
    // The second start is acknowledged but does nothing, so the guest hears of a single one.
    EXPECT_EQ(host.ask("OL_KS", "0"), "0");
    EXPECT_EQ(news(guest), List<std::string>{"OL_KSFH"});

    auto records = pick_heroes();
    ASSERT_EQ(records.size(), 8);
    EXPECT_EQ(records[0].sjbh, host_id);
    EXPECT_EQ(records[1].sjbh, guest_id);
    EXPECT_TRUE(records[1].ywxz.is_absent());
    for (int seat = 2; seat < 8; ++seat) {
        EXPECT_EQ(records[seat].hqkplpj.size(), 200);
        EXPECT_EQ(records[seat].jsjf, records[0].jsjf) << "bots are as good as the players";
        for (int school : records[seat].hqkplpj)
            EXPECT_FALSE(banned.contains(school));
    }
}

TEST_F(ServerRoom, APlayerBringsHisCardAndAPetIfHeOwnsIt)
{
    // Only the host redeems the code, yet both ask for pet 3 below. The guest's 0 therefore shows
    // that the server looks at what a player owns.
    host.ask("VKR_YCXDHM", R"({"stsz":["WILDCAT3"],"intsz":[1]})", "Vkr_dhm_fh");
    open_room();
    host.ask("OL_KS", "0", "OL_KSFH");
    // The host names card 0, 1 at level 20, which comes back as level 2. The guest names 5, 5,
    // which becomes all zeros.
    for (Player* player : {&host, &guest})
        player->send(
            "OL_JSXZ", R"({"stsz":["x","翼"],"intsz":[1,1,)" + std::string(player == &host ? "0,1" : "5,5") + R"(,20],"cw":3})");
    const auto records = read<List<角色整局信息存储字典>>(guest.wait_for("OL_JSXZFH"));
    EXPECT_EQ(records[0].pxk, (List<int>{0, 1, 2})) << "at the level of his schools, whatever he says";
    EXPECT_EQ(records[1].pxk, (List<int>{0, 0, 0})) << "there is no such card";
    EXPECT_EQ(records[0].cw, 3);
    EXPECT_EQ(records[1].cw, 0);
}

TEST_F(ServerRoom, ARoundWaitsForAllWhoAreInAndOnlyTheHostDecidesIt)
{
    begin_match();
    for (int time = 0; time < 3; ++time)
        EXPECT_EQ(ready(guest, 0), std::to_string(guest_id));
    EXPECT_EQ(news(host), List<std::string>{"OL_ZD_HHSD"}) << "once, however often he says it";
    ready(host, 0);
    auto rounds = echo(guest);
    ASSERT_EQ(rounds.size(), 2);
    EXPECT_EQ(rounds[0].ZJ_PPSX, (List<int>{0, 1}));
    // Both sent the same pairs, but only those of the host, in seat 0, are passed on.
    EXPECT_TRUE(rounds[1].ZJ_PPSX.empty());

    host.send("OL_ZD_TBSM", R"({"fjh":1,"ID":1,"nr":[5,10,7,10]})");
    EXPECT_EQ(guest.wait_for("OL_ZD_HP"), "[5,10,7,10]");
    host.ask("OL_ZD_QWJS", result);
    EXPECT_EQ(guest.wait_for("OL_QW_TB"), result);
    // ask() waits for the acknowledgement, so the server has dealt with the guest's result before
    // the host's news is read.
    guest.ask("OL_ZD_QWJS", result);
    EXPECT_TRUE(news(host).empty());

    guest.ask("OL_WJTT", "1");
    EXPECT_EQ(host.wait_for("OL_qtwj"), "[0,2,1]");
    // With the guest gone, the host alone completes the round, and the echo holds one record
    // instead of two.
    ready(host, 1);
    EXPECT_EQ(echo(guest).size(), 1);
}

TEST_F(ServerRoom, WhatNoHostCanSayReachesNobody)
{
    begin_match();
    const auto say = [&](const char* kind, const auto& value) {
        host.say(kind, value);
        host.connect(server->port()); // the server may have hung up
        host.say("CL", List<int>{host_id, 1});
        host.wait_for("OL_xtqr");
    };
    // The guest is ready already, so a single bad record taken from the host would start the round
    // and show up in the guest's news.
    ready(guest, 0);
    news(guest);
    // These are no pairs at all, odd lengths, seats outside 0 to 7, a seat that meets itself,
    // seats used twice, and ten entries for eight seats.
    for (const List<int>& pairs :
        {List<int>{}, {0}, {0, 9}, {-1, 0}, {0, 1, 2}, {0, 0}, {0, 1, 1, 2}, {0, 1, 2, 2}, {0, 1, 2, 3, 4, 5, 6, 7, 0, 1}})
        say("OL_ZD_TBHH", 网络_回合信息_数据传递{.ZJ_PPSX = pairs});
    EXPECT_TRUE(news(guest).empty());

    ready(host, 0);
    echo(guest);
    // Four values are what goes through in the test above; none, two and eight must not. The
    // results below likewise need eight entries in each list.
    for (int values : {0, 2, 8})
        say("OL_ZD_TBSM", 网络_战斗数据传递{.nr = List<int>::of(values, 5)});
    for (int players : {0, 2, 9})
        say("OL_ZD_QWJS", List<List<int>>{{1, 0}, List<int>::of(players, 50), List<int>::of(players, 300)});
    EXPECT_TRUE(news(guest).empty());
}

TEST_F(ServerRoom, ARoundBeginsWhenTheLastOneWhoWasWaitedForLeaves)
{
    begin_match();
    // The host has read his own OL_ZD_HHSD here, so his news holds just the leaving and the round
    // that it sets off, in that order.
    ready(host, 0);
    guest.ask("OL_DKLJ", "[1,1]");
    EXPECT_EQ(news(host), (List<std::string>{"OL_qtwj", "OL_ZD_HHTB_FH"}));
}

TEST_F(ServerRoom, WhoComesBackHearsWhatWasMissedAndARecordSentAgainStartsNothing)
{
    open_room();
    host.ask("OL_KS", "0", "OL_KSFH");
    reconnect_guest();
    EXPECT_EQ(news(guest), List<std::string>{"OL_KSFH"});

    pick_heroes();
    ready(guest, 0);
    ready(host, 0);
    host.ask("OL_ZD_QWJS", result);
    reconnect_guest();
    EXPECT_EQ(news(guest), (List<std::string>{"OL_JSXZFH", "OL_ZD_HHTB_FH", "OL_QW_TB"}));
    // This repeats the record of the round that is over. Had it counted for the next one, the
    // host's record below would have started that round and the guest would hear OL_ZD_HHTB_FH
    // too.
    ready(guest, 0);
    ready(host, 1);
    EXPECT_EQ(news(guest), List<std::string>{"OL_ZD_HHSD"});
    reconnect_guest();
    EXPECT_TRUE(news(guest).contains("OL_ZD_HHSD")) << "the host is still ready";
    guest.ask("OL_WJTT", "1");
    reconnect_guest();
    EXPECT_FALSE(news(guest).contains("OL_qtwj")) << "its own end is no news";
}

TEST_F(ServerRoom, AnEarlierRoundIsOverForWhoeverComesBack)
{
    begin_match();
    for (int round : {0, 1}) {
        ready(guest, round);
        ready(host, round);
        echo(guest);
    }
    ready(host, 0); // as after a broken connection
    // The result follows a record of round 0 while round 1 is being fought, so passing it on would
    // end the wrong round for the guest.
    host.ask("OL_ZD_QWJS", result);
    EXPECT_TRUE(news(guest).empty());
    reconnect_guest();
    EXPECT_FALSE(news(guest).contains("OL_JSXZFH")) << "the match would begin again";
}

TEST_F(ServerRoom, ALongMatchGoesOnAndOneWithoutEndIsClosedForAll)
{
    begin_match();
    // One record serves both players; its number goes up after each round, so no round looks like
    // a repetition.
    网络_回合信息_数据传递 record{.ZJ_PPSX = {0, 1}};
    // How many of the two hear that the room is closed.
    const auto play_round = [&](int cards) {
        record.LPJ = record.JNJ = List<int>::of(cards, 9);
        int closed = 0;
        for (Player* player : {&guest, &host}) {
            player->say("OL_ZD_TBHH", record);
            closed += news(*player).contains("OL_qtwj");
        }
        ++record.DQHH;
        return closed;
    };
    // 250 rounds of 20 cards must leave the room open. Then the records grow to 900 cards until
    // the room is closed, and the bound of 350 makes a room that never closes fail the test
    // instead of running on.
    while (record.DQHH < 250)
        ASSERT_EQ(play_round(20), 0) << record.DQHH;
    int told = 0;
    while (told == 0 && record.DQHH < 350)
        told = play_round(900);
    EXPECT_EQ(told, 2);
}

TEST_F(ServerRoom, OutlivesTheLobbyOfAnotherDeviceThatRefreshesItself)
{
    begin_match();
    Player lobby(server->port());
    // The same account appears on a second connection, outside the room, and logs in there. The
    // host's first connection must keep its seat and finish the round.
    lobby.say("CL", List<int>{host_id, -1});
    EXPECT_EQ(lobby.log_in("player1").ID, host_id);
    lobby.say("CL", List<int>{host_id, -1});
    lobby.catch_up();
    ready(guest, 0);
    ready(host, 0);
    EXPECT_EQ(echo(host).size(), 2);
}

TEST_F(ServerRoom, AMinuteOfSilenceCostsTheSeatAndTheOthersGoOn)
{
    open_room();
    host.ask("OL_KS", "0", "OL_KSFH");
    host.send("OL_JSXZ", a_hero);
    // The limit lies between 69 and 71 seconds. The host speaks at 69 and so stays in, while the
    // guest has said nothing since the start and is out two seconds later.
    let_pass(69);
    host.ask("OL_xt", "[1,1]", "OL_xtqr");
    EXPECT_TRUE(news(host).empty());
    let_pass(2);
    EXPECT_EQ(news(host), (List<std::string>{"OL_qtwj", "OL_JSXZFH"}));
    EXPECT_EQ(guest.ask("OL_JSXZ", a_hero, "OL_qtwj"), no_seat) << "it is not left waiting for the others";
}

TEST_F(ServerRoom, EndsWithItsHostAndWhoMissedThatIsToldAgain)
{
    begin_match();
    host.ask("OL_DKLJ", "[1,1]");
    EXPECT_EQ(guest.wait_for("OL_qtwj"), host_left);
    reconnect_guest();
    EXPECT_EQ(guest.wait_for("OL_qtwj"), host_left);
    // Until the silence has lasted this long, the guest is told that the host left; afterwards he
    // merely has no seat, on the old connection and on a new one.
    let_pass(71);
    EXPECT_EQ(guest.ask("OL_xt", "[1,1]", "OL_qtwj"), no_seat);
    reconnect_guest();
    EXPECT_EQ(guest.wait_for("OL_qtwj"), no_seat);
}

TEST_F(ServerRoom, WhoComesBackAfterTheHostHasLeftGetsTheEndOfTheRoundFirst)
{
    begin_match();
    ready(guest, 0);
    ready(host, 0);
    guest.connect(server->port()); // the old line is dead
    host.ask("OL_ZD_QWJS", result);
    host.ask("OL_DKLJ", "[1,1]");
    guest.say("OL_ZD_TBHH", 网络_回合信息_数据传递{}); // a game names itself after all that it repeats
    guest.say("CL", List<int>{guest_id, 1});
    // next() skips nothing, so this checks the whole sequence: confirmation, heroes, round, result
    // and only then the end of the room.
    for (const char* kind : {"OL_xtqr", "OL_JSXZFH", "OL_ZD_HHTB_FH", "OL_QW_TB", "OL_qtwj"})
        EXPECT_EQ(guest.next().value().lx, kind);
}

TEST_F(ServerRoom, WhatADeadLineStillDeliversChangesNothing)
{
    begin_match();
    ready(guest, 0);
    ready(host, 0);
    echo(guest);
    // The new connection takes over the host's place while the old one stays open. What the old
    // one still sends must neither reach the guest nor replace the stored result, which is why its
    // own result differs in one value.
    Player new_line(server->port());
    new_line.say("CL", List<int>{host_id, 1});
    new_line.wait_for("OL_xtqr");
    new_line.ask("OL_ZD_QWJS", result);
    EXPECT_EQ(guest.wait_for("OL_QW_TB"), result);
    host.send("OL_ZD_TBSM", R"({"fjh":1,"ID":1,"nr":[5,10,7,10]})");
    host.send("OL_ZD_QWJS", "[[1,0],[50,50,0,0,0,0,0,0],[300,200,0,0,0,0,0,0]]");
    host.send("OL_DKLJ", "[1,1]"); // from a room before
    host.catch_up();
    EXPECT_TRUE(news(guest).empty());
    reconnect_guest();
    EXPECT_EQ(guest.wait_for("OL_QW_TB"), result);
}

TEST_F(ServerRoom, OnlyAnAdminClosesAllRooms)
{
    ASSERT_EQ(host_id, admin);
    open_room();
    guest.send("OL_QKFJ", "");
    // The guest's bbhd follows his request on the same connection, so the request has been handled
    // by the time the list is complete.
    EXPECT_TRUE(news(guest).empty());
    host.send("OL_QKFJ", "");
    for (Player* player : {&host, &guest})
        EXPECT_EQ(player->wait_for("OL_qtwj"), no_seat);
}

TEST_F(ServerRoom, WhoJoinsAndLeavesInALoopIsSoonHeardNoMoreAndJoinsAgainLater)
{
    open_room();
    for (int lap = 0; lap < 200; ++lap) {
        guest.send("OL_DKLJ", "[1,1]");
        guest.send("OL_CJ", "1");
    }
    EXPECT_TRUE(guest.gone());
    // A lap can bring the host two messages, one for leaving and one for joining, so at most
    // thirty laps got through.
    EXPECT_LE(news(host).size(), 2 * 30);
    Player neighbour(server->port());
    neighbour.log_in("player3");
    // Only the place is compared: the neighbour is second behind the host, and the guest, back
    // after a minute, comes third.
    EXPECT_EQ(neighbour.ask("OL_CJ", "1", "OL_CJfh").substr(0, 2), "[2") << "nobody else has to wait";
    let_pass(60);
    guest.connect(server->port());
    guest.send("OL_CJ", "1"); // as a game does
    guest.say("CL", List<int>{guest_id, -1});
    EXPECT_EQ(guest.wait_for("OL_CJfh").substr(0, 2), "[3");
}

TEST_F(ServerRoom, GuestsMoveUpWhenOneLeavesBeforeTheStart)
{
    open_room();
    Player last(server->port());
    last.log_in("player3");
    last.ask("OL_CJ", "1", "OL_CJfh");
    guest.ask("OL_DKLJ", "[1,1]");
    EXPECT_EQ(last.wait_for("OL_qtwj"), "[0,0,1]");
    // The last one moves from the third place to the second and hears it in the form of a fresh
    // answer to joining.
    EXPECT_EQ(last.wait_for("OL_CJfh"), "[2,1]");
    EXPECT_EQ(guest.ask("OL_CJ", "1", "OL_CJfh"), "[1,2]") << "nobody comes back into the room that he has just left";
    // He leaves room 2, which is now the one he may not return to, so room 1 takes him again, in
    // third place.
    guest.ask("OL_DKLJ", "[2,1]");
    EXPECT_EQ(guest.ask("OL_CJ", "1", "OL_CJfh"), "[3,1]");
}

} // namespace
