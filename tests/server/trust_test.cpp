// Who gets into an account, and what a stranger, a broken line or a damaged file can do to the others.

#include "engine/log.h"
#include "tests/server/test_server.h"

#include <csignal>
#include <deque>
#include <future>
#include <sys/resource.h>

using engine::List;

namespace {

// A Player built with another of these numbers counts for the server as a game at another network
// address, which is what the limits below are tested by.
constexpr int home = 0, abroad = 1, elsewhere = 2; // addresses
// These are compared as whole messages, so the kind and the payload both have to match.
const 消息 wrong_password{"zhycz", ""}, barred{"Vkr_ShouDaoShuJu", "80"}, logged_in_elsewhere{"Vkr_ShouDaoShuJu", "82"},
    back_to_login{"Vkr_ShouDaoShuJu", "17"};

// The first account that a test registers gets the number 207 and is the admin; tests that name
// 207 rely on that order.
class Trust : public TestServer {
protected:
    const std::string phone = "13800001111";

    // Takes the very next message as the verdict, so nothing unread may be waiting on the
    // connection. It does not reconnect, and a player who was sent away has to do that first.
    static 消息 try_password(Player& player, const std::string& name, const std::string& password)
    {
        player.say("zhmm", 账户密码{name, password});
        return player.next().value();
    }
    // The server hands codes to the fixture's list, and catch_up waits until it has dealt with the
    // request. When it sends no new code, this returns the latest earlier one; the list must not
    // be empty then.
    std::string ask_for_code(Player& player, const std::string& password)
    {
        player.say("sjzc_dl", List<std::string>{phone, password});
        player.catch_up();
        return codes.back();
    }
    消息 try_code(Player& player, const std::string& code)
    {
        player.say("sjyzm", List<std::string>{phone, code});
        return player.next().value();
    }
};

TEST_F(Trust, ANumberCountsOnlyFromTheAddressOfTheLastLogin)
{
    // Three addresses: one that loses the account, one that takes it over, and one that has never
    // logged in.
    Player first(server->port(), home), second(server->port(), abroad), stranger(server->port(), elsewhere);
    int id = first.log_in("player1").ID;
    second.log_in("player1");
    EXPECT_EQ(first.next(), logged_in_elsewhere);
    EXPECT_TRUE(first.gone());

    first.connect(server->port());
    // Both send the same bytes: a request first, then the claim to be that account. Only the
    // answers differ, as the first device had been logged in and the stranger had not.
    for (Player* player : {&first, &stranger})
        player->send_bytes(Player::line("Vkr_ZQD", "1") + Player::line("CL", engine::write_json(List<int>{id, -1})));
    EXPECT_EQ(first.next(), logged_in_elsewhere);
    EXPECT_EQ(stranger.next(), back_to_login);
    EXPECT_TRUE(stranger.gone()) << "one guess a connection";
    // The list is still the untouched one of seven, so neither of the two requests was booked.
    EXPECT_EQ(second.log_in("player1").zqd, List<int>::of(7));

    // A machine wakes in another network, and the game on it refreshes its lobby.
    const auto wake_up = [&](const std::string& request, const std::string& payload) {
        // Each call is a new connection that claims the number, sends one request and returns the
        // first answer to it.
        stranger.connect(server->port());
        stranger.say("CL", List<int>{id, -1});
        stranger.send(request, payload);
        return stranger.next().value();
    };
    const std::string login = engine::write_json(账户密码{"player1", "secret1"});
    EXPECT_EQ(wake_up("zhmm", login), back_to_login) << "another device plays with the account";
    // Connecting again drops the login's connection without a new login. The catch_up makes sure
    // that the server knows of this before the stranger tries.
    second.connect(server->port());
    second.catch_up();
    EXPECT_EQ(wake_up("Vkr_ZQD", "1"), back_to_login);
    EXPECT_EQ(wake_up("zhmm", login), back_to_login) << "it may be in a match, of which the server hears little";
    // The old server has to be gone before the new one opens, so that the new one knows only what
    // the folder holds.
    server = nullptr;
    server = open();
    EXPECT_EQ(wake_up("zhmm", login), back_to_login) << "a new server has not heard of that match yet";
    stranger.connect(server->port());
    stranger.catch_up();
    stranger.say("CL", List<int>{id, -1});
    // The hour does two things: it shows that a bare claim is left waiting without an answer, and
    // it is the absence after which the password gets in from the new address.
    let_pass(60 * 60);
    EXPECT_EQ(stranger.next(), std::nullopt) << "who only changes networks is not sent away";
    EXPECT_EQ(wake_up("zhmm", login).lx, "zhmm");
}

TEST_F(Trust, WrongPasswordsCountByAccountAndLockOutNeitherItsOwnerNorANeighbour)
{
    Player owner(server->port(), home), guesser(server->port(), abroad), helper(server->port(), elsewhere);
    int id = owner.log_in("victim1").ID;
    // After each wrong guess the guesser logs into an account of his own. That success must not
    // wipe out what is counted against him for victim1.
    for (int guess = 0; guess < 10; ++guess) {
        EXPECT_EQ(try_password(guesser, "victim1", "guess"), wrong_password);
        EXPECT_GT(guesser.log_in("guesser").ID, 0);
    }
    // After ten wrong guesses even the right password is refused from this address, so the answer
    // does not tell whether it was right.
    EXPECT_EQ(try_password(guesser, "victim1", "secret1"), barred);
    EXPECT_EQ(helper.log_in("victim1").ID, id) << "the owner on a new device";
    // The helper's login has sent the owner's connection away, so he needs a new one.
    owner.connect(server->port());
    // Two more addresses with ten guesses each bring the account to 30 wrong ones, the last of
    // which is still answered as wrong and not as barred.
    for (int accomplice : {3, 4}) {
        Player other(server->port(), accomplice);
        for (int guess = 0; guess < 10; ++guess)
            EXPECT_EQ(try_password(other, "victim1", "guess"), wrong_password);
    }
    // Now the account is barred for an address that has not guessed at all. The helper still gets
    // in, because the last login came from his address.
    EXPECT_EQ(try_password(owner, "victim1", "secret1"), barred);
    EXPECT_EQ(helper.log_in("victim1").ID, id);
    let_pass(60);
    EXPECT_EQ(owner.log_in("victim1").ID, id);
}

TEST_F(Trust, APhoneAccountBelongsToWhoHasThePhone)
{
    Player owner(server->port(), home), stranger(server->port(), abroad);
    // This account merely has the phone number as its name; no code was ever asked for it.
    int squatter = stranger.log_in(phone, "squatter").ID;
    std::string own_code = ask_for_code(owner, "owners-own"), strangers_code = ask_for_code(stranger, "strangers");
    // Two random codes may happen to be equal, and then the stranger's would rightly be accepted.
    if (own_code != strangers_code) {
        EXPECT_EQ(try_code(owner, strangers_code).lx, "yzmcw");
    }
    int id = read<账号信息>(try_code(owner, own_code).xx).ID;
    EXPECT_NE(id, squatter);
    // The password sent along with a request for a code counts for nothing until the code is
    // confirmed.
    EXPECT_EQ(try_password(stranger, phone, "strangers"), wrong_password);
    // Two accounts now share one name, and the password decides which of them is meant.
    EXPECT_EQ(owner.log_in(phone, "owners-own", "zhmm").ID, id);
    EXPECT_EQ(stranger.log_in(phone, "squatter", "zhmm").ID, squatter);
    // Eleven guesses are one more than an address has for a name, so the stranger is barred while
    // the owner's address is not.
    for (int guess = 0; guess < 11; ++guess)
        try_password(stranger, phone, "guess");
    EXPECT_EQ(owner.log_in(phone, "owners-own", "zhmm").ID, id) << "the same name locks nobody out";
    let_pass(60);
    EXPECT_EQ(try_code(owner, own_code).lx, "yzmcw") << "a code that was used is good for one more minute";
}

TEST_F(Trust, NewCodesBringNoNewGuessesAndLeaveTheOwnerHis)
{
    Player owner(server->port(), home), guesser(server->port(), abroad);
    const int id = read<账号信息>(try_code(owner, ask_for_code(owner, "owners-own")).xx).ID;
    // Only codes sent from here on are to be counted below.
    codes.clear();
    // It has the eleven characters of a phone number but no digits. A code sent for it would make
    // six below instead of five.
    guesser.say("sjzc_dl", List<std::string>{"elevenchars", "password"});
    // Ten requests bring five codes; from the sixth round on, ask_for_code returns the fifth code
    // again. The wrong tries add up over all of them.
    for (int guess = 0; guess < 10; ++guess) {
        ask_for_code(guesser, "password");
        EXPECT_EQ(try_code(guesser, "wrong").lx, "yzmcw");
    }
    EXPECT_EQ(codes.size(), 5u);
    // The code is a real one, but ten wrong tries have used up what this address has.
    EXPECT_EQ(try_code(guesser, codes.back()), barred);
    Player new_device(server->port(), elsewhere);
    EXPECT_EQ(read<账号信息>(try_code(new_device, ask_for_code(new_device, "owners-own")).xx).ID, id);
    // The login on the new device has ended this connection. Both addresses still get codes of
    // their own, whatever the guesser has used up.
    owner.connect(server->port());
    EXPECT_EQ(read<账号信息>(try_code(owner, ask_for_code(owner, "owners-own")).xx).ID, id);
}

TEST_F(Trust, ARegistrationThatFailsSignsNobodyIn)
{
    Player unlucky(server->port(), abroad), next(server->port(), home);
    // The trigger lets the registration fail at the row for its session, when part of the work may
    // already be done.
    books().run("CREATE TRIGGER full BEFORE INSERT ON sessions BEGIN SELECT RAISE(FAIL, 'the disk is full'); END");
    EXPECT_EQ(unlucky.ask("zhzc", R"({"zh":"unlucky","mm":"secret1"})"), "17");
    books().run("DROP TRIGGER full");
    auto before = next.log_in("player1");
    // If the failed registration had left the connection signed in, this purchase would be booked
    // for somebody.
    unlucky.send("Vkr_SD_GM", "[0,0,1]");
    unlucky.catch_up();
    let_pass(3);
    // The first message after the purchase is the one that comes with the passing of time, so the
    // purchase itself got no answer.
    EXPECT_EQ(unlucky.next(), (消息{"dk", ""}));
    EXPECT_EQ(next.log_in("player1"), before);
}

TEST_F(Trust, AdminsAreAccountsAndNamesCannotDeceive)
{
    Player boss(server->port()), other(server->port());
    // The order matters: player1 becomes account 207, which the options list as an admin, and
    // player2 the one after it.
    EXPECT_EQ(read<登录权限>(boss.ask("zhzc", R"({"zh":"player1","mm":"secret1"})", "zhmm")).ltgl, 1);
    EXPECT_EQ(read<登录权限>(other.ask("zhzc", R"({"zh":"player2","mm":"secret1"})", "zhmm")).ltgl, 0);
    // Refused are markup, line breaks, blanks at the end, names like those the server gives out,
    // reserved names, three or thirteen characters, and characters that are invisible or turn the
    // text around: U+202E before "ssoB" shows as "Boss".
    for (const char* name : {"<size=999>", "two\nlines", "    ", "风吹麦浪 ", "风吹麦浪\u3000", "旅人60", "Chief", "Framed",
             "abc", "thirteenchars", "Boss\u200D", "Bo\u2060ss", "\u3164\u3164", "\u202EssoB", "\u0085Boss", "Boss\U000E0041",
             "\u0301\u0301\u0301\u0301"}) {
        other.ask("yhm_xg", engine::write_json(字体结合数字数组字典{{name}, {0}}));
        EXPECT_EQ(other.next().value().lx, "yhmycz") << name;
    }
    // It starts like a name given by the server but does not go on with a number, and a blank in
    // the middle is allowed.
    other.ask("yhm_xg", engine::write_json(字体结合数字数组字典{{"旅人 Bo"}, {0}}));
    EXPECT_EQ(other.next().value().lx, "yhmbcz");
}

TEST_F(Trust, WhatIsSentAgainIsBookedOnceAndWhatIsWantedAgainTwice)
{
    Player player(server->port());
    int id = player.log_in("player1").ID;
    // Nine pieces to start with, enough for every copy sent below to show in the count if it were
    // booked.
    books().run("UPDATE accounts SET record = json_set(record, '$.djcs[7]', 9)");
    const std::string name = Player::line("CL", engine::write_json(List<int>{id, -1}));
    const std::string use_item = Player::line("Vkr_DJ_XH", "[1,7,1]"), lottery = Player::line("Vkr_SD_GM", "[10,1,77]");
    player.send_bytes(lottery + use_item);
    std::string prize = player.wait_for("Vkr_CJ_FH");
    player.wait_for("Vkr_ShouDaoShuJu");

    server = nullptr; // however long the line was down
    server = open();
    // This connection has claimed the account before the player comes back, and sends its copy of
    // the request only after the others.
    Player left_behind(server->port());
    left_behind.send_bytes(name);
    left_behind.ask("OL_xt", "[-1,1]", "OL_xtqr");
    player.connect(server->port());
    // The requests go ahead of the name, as from a game that repeats what got no answer. The prize
    // has to be the one already drawn and not a new draw.
    player.send_bytes(lottery + use_item + name);
    EXPECT_EQ(player.wait_for("Vkr_CJ_FH"), prize);
    player.wait_for("Vkr_ShouDaoShuJu");
    player.ask("Vkr_DJ_XH", "[1,7,2]");
    left_behind.send_bytes(use_item);
    left_behind.wait_for("Vkr_ShouDaoShuJu");
    player.connect(server->port());
    player.send_bytes(name + use_item);

    auto after = player.log_in("player1");
    EXPECT_EQ(after.xn, 200);
    // The line for one piece went out four times and counts twice; the one for two pieces counts
    // once. 9 - 1 - 2 - 1 leaves 5.
    EXPECT_EQ(after.djcs[7], 9 - 1 - 2 - 1);
}

// A game without an answer asks again on a new connection. What it said on the old one may arrive at any time after that.
TEST_F(Trust, AFirstCopyThatComesLateIsBookedOnceWhateverTheGameHasDoneSince)
{
    // To close is to connect again without a login, to refresh is to log in on the same
    // connection, and to start anew is to do both.
    enum Step { closes, refreshes, starts_anew };
    const std::vector<Step> all_steps[] = {{}, {closes}, {refreshes}, {refreshes, closes}, {starts_anew}, {starts_anew, closes},
        {closes, starts_anew}, {closes, starts_anew, closes}};
    int number = 0;
    // Two ways of naming times eight sequences make sixteen cases, each with an account of its own
    // so that none sees the bookings of another.
    for (const bool was_named : {true, false})
        for (const auto& steps : all_steps) {
            const std::string login = "buyer" + std::to_string(++number);
            Player game(server->port());
            const std::string name = Player::line("CL", engine::write_json(List<int>{game.log_in(login).ID, -1}));
            // 1499 pays for two purchases of 500, so a second booking would not be refused but
            // show as 499 instead of 999.
            books().run("UPDATE accounts SET record = json_set(record, '$.xn', 1499) WHERE login = ?", login);
            const std::string purchase = Player::line("Vkr_SD_GM", "[8,1,77]"); // for 500
            Player silent(server->port());
            silent.send_bytes(was_named ? name : "");
            // The server must have read the name, if there was one, before the game comes back on
            // its new connection.
            silent.catch_up();
            game.connect(server->port());
            // The repeated copy is thus the first to arrive; the original follows below on the
            // silent connection.
            game.send_bytes(purchase + name);
            EXPECT_EQ(game.wait_for("Vkr_ShouDaoShuJu"), "0");
            for (Step step : steps) {
                if (step != refreshes)
                    game.connect(server->port());
                if (step != closes)
                    game.log_in(login);
            }
            silent.catch_up();
            // A connection that had not named itself does so only now, after the purchase.
            silent.send_bytes(purchase + (was_named ? "" : name));
            silent.catch_up();
            EXPECT_EQ(Player(server->port()).log_in(login).xn, 999) << number;
        }
}

TEST_F(Trust, WhatAnAccountHasBookedFillsNoDisk)
{
    Player player(server->port());
    const int id = player.log_in("player1").ID;
    // Each payload is different, so none of the 300 is taken for a repetition and each would need
    // a stored answer of its own.
    for (int request = 0; request < 300; ++request)
        player.send("Vkr_ZQD", std::to_string(request));
    player.catch_up();
    EXPECT_LE(books().number(0, "SELECT count(*) FROM answers"), 100);

    auto match = finished_match(1);
    // Four lists of a thousand entries make the match, and with it the answers that contain it,
    // large.
    match.hqkpsjbsz = match.hqkpxfcb = match.hqkplpj = match.hqkpjnj = List<int>::of(1000, 10);
    player.play(match);
    const auto today = read<新版本挑战及擂主天梯数据返回>(player.ask("Vkr_LT_SJ", "1", "Vkr_GXLZSJ"));
    const std::string challenge = engine::write_json(List<int>{today.zj_sjbh[0], today.ttsj[0].intsz[0]});
    // The added blanks leave the meaning of the JSON alone but make each of the 50 requests a
    // different text.
    for (std::size_t request = 0; request < 50; ++request)
        player.ask("Vkr_TT_PK", challenge + std::string(request, ' '), "Vkr_TT_SJFH");
    EXPECT_LE(books().number(0, "SELECT sum(length(replies)) FROM answers"), 100'000);

    const std::string fight = engine::write_json(List<int>{today.zj_sjbh[0], 0, 1, id});
    const std::string fighters = player.ask("Vkr_LT_PK", fight, "Vkr_LT_SJFH");
    player.connect(server->port());
    player.send_bytes(Player::line("Vkr_LT_PK", fight) + Player::line("CL", engine::write_json(List<int>{id, -1})));
    EXPECT_EQ(player.wait_for("Vkr_LT_SJFH"), fighters) << "a long answer is repeated, too";

    // The list is filled to 100 beforehand; giving up one more match must not make it 101.
    const std::string given_up = engine::write_json(List<int>::of(100, 25));
    books().run("UPDATE accounts SET notes = json_set(notes, '$.escapes', json(?)) WHERE login = 'player1'", given_up);
    player.begin_match();
    player.ask("Vkr_FQCD", "[1,0,0]", "Vkr_TPFH");
    EXPECT_EQ(books().number(0, "SELECT max(json_array_length(notes, '$.escapes')) FROM accounts"), 100);
}

TEST_F(Trust, AnAddressMakesMoreAccountsThanASchoolClassButNoneWithoutEnd)
{
    Player maker(server->port(), abroad), neighbour(server->port(), home);
    int made = 0;
    for (int account = 0; account < 300; ++account) {
        // A minute passes before accounts 0, 100 and 200, so the 200 that succeed are a total over
        // that time and not the number for one minute.
        if (account % 100 == 0)
            let_pass(60);
        maker.say("zhzc", 账户密码{"maker" + std::to_string(account), "secret1"});
        made += maker.next().value().lx == "zhmm";
    }
    EXPECT_EQ(made, 200);
    EXPECT_GT(neighbour.log_in("player1").ID, 0);
    EXPECT_GT(maker.log_in("maker1").ID, 0) << "there is one already";
}

TEST_F(Trust, ALoginThatItsGameHasNotWaitedForSendsNobodyAway)
{
    Player game(server->port()), silent(server->port());
    game.log_in("player1");
    // With MSG_MORE the login stays in the socket until the connection closes, so the server finds
    // the request and the end of the line together.
    silent.send_bytes(Player::line("zhmm", R"({"zh":"player1","mm":"secret1"})"), MSG_MORE); // leaves together with the end
    silent.connect(server->port());
    silent.catch_up();
    let_pass(1);
    EXPECT_EQ(game.ask("Vkr_ltxx_gx", "0", "Vkr_ltxx_10"), "[]");
}

TEST_F(Trust, AFullServerMakesRoomAtTheCostOfWhoFillsIt)
{
    rlimit files{};
    getrlimit(RLIMIT_NOFILE, &files);
    files.rlim_cur = files.rlim_max;
    setrlimit(RLIMIT_NOFILE, &files);
    // Both ends of a connection are in this process: 1000 connections take 2000 descriptors, and
    // the rest is for files and the other players.
    if (files.rlim_cur < 2100)
        GTEST_SKIP() << "This machine lets no process hold both ends of a thousand connections.";
    Player early(server->port(), home);
    // A deque leaves its elements where they are when it grows, so a Player need not be movable.
    std::deque<Player> idle;
    for (int i = 0; i < 1000; ++i)
        idle.emplace_back(server->port(), abroad);
    EXPECT_GT(Player(server->port(), elsewhere).log_in("player1").ID, 0);
    EXPECT_GT(early.log_in("player2").ID, 0);
    // The room was made by dropping the oldest connection of the crowded address, while the early
    // player from another one stayed.
    EXPECT_TRUE(idle.front().gone());
}

TEST_F(Trust, ADamagedRowIsLeftOutAndFailsNobodyElse)
{
    // A lone brace is no valid JSON, so reading any of these rows fails.
    books().run("UPDATE records SET content = '{' WHERE account > 20");
    books().run("UPDATE accounts SET record = '{' WHERE id = 1");
    Player player(server->port());
    player.log_in("player1");
    // Opponents may differ from match to match; ten tries make it likely that damaged rows would
    // be met. Seven have to be found each time.
    for (int match = 0; match < 10; ++match)
        EXPECT_EQ(read<List<角色整局信息存储字典>>(player.begin_match()).size(), 7);
    for (auto [kind, answer] : {std::pair{"Vkr_LT_SJ", "Vkr_GXLZSJ"}, {"Vkr_TTPMN", "TTPMFH"},
             {"Vkr_LeiTaiPaiMing", "Vkr_LeiTaiPMFH"}, {"Vkr_WanJiaPaiMing", "Vkr_WanJiaPMFH"}}) {
        player.send(kind, "1");
        EXPECT_EQ(player.next().value().lx, answer);
    }
}

TEST_F(Trust, ItsFilesArePrivateItsLogIsItsOwnAndAnEmptiedDataBaseIsNoNewOne)
{
    namespace fs = std::filesystem;
    Player stranger(server->port());
    // If the kind were logged as it came, the text after the line break would look like an error
    // of the server's own.
    stranger.send("x\nerror: forged", "");
    EXPECT_TRUE(stranger.gone());
    Player liar(server->port());
    liar.log_in("player1");
    auto match = finished_match(1);
    match.jsmc = "flood\nerror: forged";
    match.hqkpjnj = {};
    // Each round gives two occasions to log, one for the match and one for the unknown request,
    // which makes 60 in all; fewer than 20 may reach the log.
    for (int flood = 0; flood < 30; ++flood) {
        liar.play(match);
        stranger.connect(server->port());
        stranger.send("flood", "");
        EXPECT_TRUE(stranger.gone());
    }
    int about_the_flood = 0;
    for (const auto& line : engine::log_lines()) {
        EXPECT_EQ(line.text.find("\nerror"), line.text.npos);
        about_the_flood += line.text.find("flood") != line.text.npos;
    }
    EXPECT_LT(about_the_flood, 20);
    EXPECT_EQ(fs::status(folder.path).permissions(), fs::perms::owner_all);
    for (const auto& file : fs::directory_iterator(folder.path))
        EXPECT_EQ(file.status().permissions(), fs::perms::owner_read | fs::perms::owner_write) << file.path();
    server = nullptr;
    // An empty file is a valid new data base for SQLite, so the server has to tell by itself that
    // this one has lost its contents.
    fs::resize_file(folder.path + "/server.db", 0);
    EXPECT_THROW(open(), DatabaseError);
    fs::rename(folder.path + "/server.db", folder.path + "/server.db-wal"); // of a data base that somebody has deleted
    EXPECT_THROW(open(), DatabaseError);
}

TEST_F(Trust, AFirstStartThatFailsLeavesNothingAndTwoAtOnceShareTheirData)
{
    // The fixture has already started a server here, so its files must go before there can be a
    // first start.
    server = nullptr;
    std::filesystem::remove_all(folder.path);
    rlimit usual{};
    getrlimit(RLIMIT_FSIZE, &usual);
    const rlimit full_disk{50'000, usual.rlim_max};
    // Writing past the limit raises SIGXFSZ, which would end the test process. Ignored, it turns
    // into a failed write, as on a full disk.
    const auto handler = std::signal(SIGXFSZ, SIG_IGN);
    setrlimit(RLIMIT_FSIZE, &full_disk);
    EXPECT_THROW(open(), DatabaseError);
    // The limit holds for the whole process, so it has to be lifted before anything else is
    // written.
    setrlimit(RLIMIT_FSIZE, &usual);
    std::signal(SIGXFSZ, handler);
    EXPECT_TRUE(std::filesystem::is_empty(folder.path));

    // Both servers find the folder empty and may try to set up the same data base at the same
    // moment.
    auto other = std::async(std::launch::async, [this] { return open(); });
    server = open();
    const int id = Player(server->port()).log_in("player1").ID;
    // The future gives its server away once; the temporary keeps it alive until the login on this
    // line is done.
    EXPECT_EQ(Player(other.get()->port()).log_in("player1").ID, id);
}

TEST_F(Trust, WhatNoGameSendsIsNotTaken)
{
    Player player(server->port()), other(server->port()), intruder(server->port());
    // Logging in first makes this account 207, the number expected in its name below.
    player.log_in("player1");
    other.log_in("player2");
    intruder.log_in("player3");
    intruder.send("no such request", "");
    EXPECT_TRUE(intruder.gone());
    const auto say = [&](const std::string& text) {
        // The pause keeps a line from being refused for coming too soon after the one before.
        let_pass(1);
        player.say("Vkr_ltxx", 聊天信息分享卡牌发送服务器{.ltnr = text, .wjmc = "风吹麦浪"});
        player.catch_up();
    };
    for (const char* line : {"", "two\nlines", "a line of more than 20", "\u202Eturned around"})
        say(line);
    say("a line of 20 letters");
    聊天信息分享卡牌发送服务器 heard;
    // The first line to reach the other player is the good one, so none of the four before it was
    // passed on. The sender's claimed name is replaced by the one the server knows.
    engine::read_json(other.wait_for("Vkr_ltxx_kpfh"), heard);
    EXPECT_EQ(heard.ltnr, "a line of 20 letters");
    EXPECT_EQ(heard.wjmc, "旅人" + std::to_string(admin));

    const auto redeem = [&](const char* code) {
        return player.ask("VKR_YCXDHM", engine::write_json(字体结合数字数组字典{{code}, {1}}), "Vkr_dhm_fh");
    };
    // After twenty wrong codes a valid one is refused as well, and it is not used up by that: a
    // minute later it works.
    for (int guess = 0; guess < 20; ++guess)
        redeem("guess");
    EXPECT_EQ(redeem("WELCOME1"), "-1");
    let_pass(60);
    EXPECT_EQ(redeem("WELCOME1"), "1");

    player.play(finished_match(1));
    const auto before = player.log_in("player1");
    // The pair 0, 8 stands here five times, yet slot 0 may grow by 16 only once and not by 80.
    player.ask("Vkr_JSJL", "[1,0,8,0,8,0,8,0,8,0,8]");
    EXPECT_EQ(player.log_in("player1").djcs[0], before.djcs[0] + 2 * 8) << "each kind once";
}

TEST_F(Trust, OldMatchesGoUnlessTheyStillFight)
{
    Player player(server->port());
    player.log_in("player1");
    for (int match = 0; match < 25; ++match)
        player.play(finished_match(3));
    // The oldest match is put on the ladder, so that it is in use although its age would have it
    // removed.
    books().run("UPDATE ladder SET account = 207, record = (SELECT min(id) FROM records WHERE account = 207) WHERE rank = 1");
    ++date.day;
    player.play(finished_match(3));
    // Of 26 matches the newest 20 stay, and with them the one on the ladder.
    EXPECT_EQ(books().number(0, "SELECT count(*) FROM records WHERE account = 207"), 21);
    EXPECT_EQ(read<字体结合数字数组字典>(player.ask("Vkr_TTPMN", "1", "TTPMFH")).stsz[1], "翼");
}

} // namespace
