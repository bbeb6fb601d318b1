/*
 * Tests accounts, matches, rewards, the shop and daily gifts through real connections, and looks
 * into the database where no message shows the outcome. The usual path is to log a Player in, ask
 * for something and log in again, since the account in that answer shows what was booked. States
 * that no game can produce quickly, such as old accounts or high ranks, are written with SQL
 * through books(). Some tests stop the server and open it again on the same folder to see what was
 * kept. One runs it in a child process instead, because only a process can be killed without any
 * clean-up.
 */
#include "match/records.h"
#include "match/shared_tables.h"
#include "tests/server/test_server.h"

#include <csignal>
#include <fstream>
#include <set>
#include <sys/wait.h>

using engine::List;

namespace {

using Server = TestServer;

TEST_F(Server, KnowsAccountsByTheirPassword)
{
    Player one(server->port()), other(server->port());
    auto account = one.log_in("player1");
    EXPECT_GT(account.ID, 0);
    EXPECT_EQ(account.mrdl, 2);
    EXPECT_EQ(account.djcs.size(), 8);
    // The first kind of login and zhmm both lead to the same account when the password is right.
    EXPECT_EQ(one.log_in("player1", "secret1", "zhmm").ID, account.ID);
    // A wrong password, an unknown name and empty fields get the same answer, so it does not tell
    // which of them was the matter.
    EXPECT_EQ(other.ask("zhzc", R"({"zh":"player1","mm":"guess"})", "zhycz"), "");
    EXPECT_EQ(other.ask("zhmm", R"({"zh":"nobody","mm":"guess"})", "zhycz"), "");
    EXPECT_EQ(other.ask("zhmm", R"({"zh":"","mm":""})", "zhycz"), "");
    EXPECT_NE(other.log_in("player2").ID, account.ID);

    // The space before the number here and the one after it below must be dropped, or the code
    // would belong to a different number.
    other.say("sjzc_dl", List<std::string>{" 13800001111", "new-password"});
    // No code can match this one, and the failed attempt must not use up the real code.
    EXPECT_EQ(other.ask("sjyzm", R"(["13800001111","000000x"])", "yzmcw"), "");
    ASSERT_EQ(codes.size(), 1u);
    for (int sent = 0; sent < 2; ++sent) { // again, as if the answer had been lost
        other.say("sjyzm", List<std::string>{"13800001111 ", codes[0]});
        EXPECT_NE(other.wait_for("zhmm").find("\"ID\""), std::string::npos);
    }
    EXPECT_GT(one.log_in("13800001111", "new-password", "zhmm").ID, 0);
}

TEST_F(Server, KeepsPasswordsAsHashesOnly)
{
    Player(server->port()).log_in("player1", "very-secret-77");
    // The server is closed before the files are read, so that they hold what it leaves behind.
    // Every file in the folder is searched, not only the database itself.
    server.reset();
    for (const auto& file : std::filesystem::directory_iterator(folder.path)) {
        std::ifstream in(file.path(), std::ios::binary);
        std::string content(std::istreambuf_iterator<char>(in), {});
        EXPECT_EQ(content.find("very-secret-77"), content.npos) << file.path();
    }
}

TEST_F(Server, ANewConnectionSaysItsNameAfterItsRequest)
{
    Player first(server->port()), stranger(server->port());
    int id = first.log_in("player1").ID;
    Player later(server->port());
    // The request arrives before the connection has a name, so the server has to hold it until CL
    // follows and only then answer.
    later.send("Vkr_ZQD", std::to_string(id));
    later.say("CL", List<int>{id, -1});
    EXPECT_EQ(later.wait_for("Vkr_ShouDaoShuJu"), "0");
    Player latest(server->port());
    latest.send("OL_CJ", std::to_string(id));
    latest.say("CL", List<int>{id, -1});
    EXPECT_EQ(latest.wait_for("OL_CJfh"), "[1,1]");
    stranger.send("Vkr_ZQD", "1");
    // This makes sure that the request has arrived before the clock moves on. The stranger never
    // says who he is, and three seconds later he is told dk.
    stranger.catch_up();
    let_pass(3);
    EXPECT_EQ(stranger.wait_for("dk"), "");
}

TEST_F(Server, EachGameThatBeginsGetsTheEarlierChatLinesOnce)
{
    Player first(server->port()), second(server->port());
    first.log_in("player1");
    first.say("Vkr_ltxx", 聊天信息分享卡牌发送服务器{.ltnr = "hello"});
    first.catch_up();
    // After a restart the line can only come from what was stored.
    server = nullptr;
    server = open();
    const auto lines = [](Player& game) {
        return read<List<聊天信息分享卡牌发送服务器>>(game.ask("Vkr_ltxx_gx", "0", "Vkr_ltxx_10")).size();
    };
    for (Player* game : {&first, &second}) {
        game->connect(server->port());
        game->catch_up(); // with this every game begins
    }
    // Two logins after one beginning still bring the line once, and a third brings nothing. Only a
    // new connection that says bbhd counts as another beginning, even if the login comes before
    // it.
    first.log_in("player1");
    first.log_in("player1"); // as after a match
    second.log_in("player2");
    EXPECT_EQ(lines(first), 1);
    EXPECT_EQ(lines(second), 1);
    first.log_in("player1");
    EXPECT_EQ(lines(first), 0);
    first.connect(server->port());
    first.log_in("player1"); // at once, so that the game's beginning is told later
    first.catch_up();
    EXPECT_EQ(lines(first), 1);
}

TEST_F(Server, ALoginOnAConnectionThatItsGameHasLeftSendsNobodyAway)
{
    Player game(server->port());
    const int id = game.log_in("neighbour").ID;
    Player again(server->port());
    // The account now belongs to the newer connection. The late login on the old one must not take
    // it back, so the newer one still has to get its answer.
    again.say("CL", List<int>{id, -1});
    again.catch_up();
    game.log_in("neighbour", "secret1", "zhmm"); // as if its password had been checked since before
    EXPECT_EQ(again.ask("Vkr_ltxx_gx", "0", "Vkr_ltxx_10"), "[]");
}

TEST_F(Server, AHostileLineCostsItsSenderTheConnectionAndNobodyElseAnything)
{
    Player good(server->port());
    auto before = good.log_in("player1");
    std::string deep(100000, '[');
    // The lines fail at different stages: framing, message format, nesting depth, sheer length
    // without an end, the shape of a record, and values or names that the account may not set.
    const std::string hostile[] = {
        "GET / HTTP/1.1\r\n",
        "Xx {\"lx\":5}\r\n",
        "Xx " + deep + "\r\n",
        std::string(3 << 20, 'x'),
        "Xx " + engine::write_json(消息{"Vkr_XinXiChuanShu", "{\"jsmc\":[]}"}) + "\r\n",
        "Xx " + engine::write_json(消息{"Vkr_XinXiChuanShu", deep}) + "\r\n",
        "Xx " + engine::write_json(消息{"Vkr_GX_TongYi_int", R"(["账号","星能","x","","99999"])"}) + "\r\n",
        "Xx " + engine::write_json(消息{"Vkr_GX_TongYi_string", R"(["账号; DROP TABLE accounts","成就系统","x","1",""])"})
            + "\r\n",
        "Xx " + engine::write_json(消息{"Vkr_PXTS", "[1,999]"}) + "\r\n",
        "Xx " + engine::write_json(消息{"Vkr_LT_PK", "[1,1,1,1]"}) + "\r\n", // somebody else's record
        "Xx " + engine::write_json(消息{"Vkr_SD_GM", "[-1,0,0]"}) + "\r\n",
    };
    for (const std::string& bytes : hostile) {
        Player bad(server->port());
        // The login comes first, so that the line itself is what ends the connection and not a
        // missing name.
        bad.log_in("villain1");
        bad.send_bytes(bytes);
        EXPECT_TRUE(bad.gone()) << bytes.substr(0, 100);
    }
    // The whole account is compared, so any side effect on somebody else's data would show.
    EXPECT_EQ(good.log_in("player1"), before);
}

TEST_F(Server, BooksAMatchAndItsRewardsOnce)
{
    Player player(server->port());
    auto before = player.log_in("player1");
    // The list is cut to one entry, as older accounts have it. Item 19 is booked below, so the
    // server has to lengthen the list instead of writing past its end.
    books().run("UPDATE accounts SET record = json_set(record, '$.yw1cs', json('[0]')) WHERE id = ?", before.ID); // of old
    const auto opponents = read<List<角色整局信息存储字典>>(player.begin_match());
    ASSERT_EQ(opponents.size(), 7);
    for (const auto& opponent : opponents) {
        EXPECT_NE(opponent.wjmc, "无") << "a lonely player meets others from the first day";
        EXPECT_EQ(opponent.hqkplpj.size(), opponent.hqkpjnj.size());
    }
    EXPECT_EQ(player.ask("Vkr_XinXiChuanShu", engine::write_json(finished_match(1))), "2");
    EXPECT_EQ(player.ask("Vkr_PiPeiShuJuFanHui", "[3,0]"), "3");
    // After the id and a 20 come 50 energy and two of item 3. Doubled, that is the 100 and the 4
    // expected below.
    List<int> rewards{before.ID, 20, 50, 3, 2};
    EXPECT_EQ(player.ask("Vkr_JSJL", engine::write_json(rewards)), "0");
    // The answer is the same 0 as before although nothing is paid; only the account shows the
    // difference.
    EXPECT_EQ(player.ask("Vkr_JSJL", "[1,20,200,0,8]"), "0"); // no match, no rewards
    auto after = player.log_in("player1");
    EXPECT_EQ(after.jf, before.jf + 200) << "a first win with this hero";
    EXPECT_EQ(after.xn, before.xn + 100) << "double on the first three of a day";
    EXPECT_EQ(after.djcs[3], before.djcs[3] + 4);
    EXPECT_EQ(after.jszgzj[1], 1);
    EXPECT_EQ(after.jszhcj[1], 50 + 7) << "seven players beaten";
    EXPECT_EQ(after.zb1cs[3], 1);
    EXPECT_EQ(after.yw1cs[19], 1);

    player.play(finished_match(108)); // place 8 with item 5, in the lowest band
    // The record is acknowledged but not counted, so the points below fall by just the 10 of the
    // lost match.
    EXPECT_EQ(player.ask("Vkr_XinXiChuanShu", engine::write_json(finished_match(1))), "2"); // of no match
    EXPECT_EQ(player.log_in("player1").jf, after.jf - 10);
}

TEST_F(Server, TheFirstThreeMatchesOfADayPayDouble)
{
    Player player(server->port());
    int energy = player.log_in("player1").xn;
    // Each match reports 50 energy; three are doubled to 100 and the fourth pays the plain 50. The
    // expected total is carried along, so each step is checked by itself.
    for (int reward : {100, 100, 100, 50}) {
        player.play(finished_match(4));
        player.ask("Vkr_JSJL", "[1,20,50]");
        EXPECT_EQ(player.log_in("player1").xn, energy += reward);
    }
}

TEST_F(Server, DealsOthersNearTheRankAndNobodyAgainSoon)
{
    // The friend comes from a second loopback address, so the server sees two different addresses.
    Player player(server->port()), friendly(server->port(), 1);
    const std::string own_name = player.log_in("player1").zhm;
    player.play(finished_match(5));
    auto owner = friendly.log_in("friend1");
    auto match = finished_match(1);
    match.hqkplpj = {7, 7};
    match.hqkpjnj = {16, 17};
    friendly.play(match);
    // The friend is within reach at 1000 points and must be met exactly once in the twenty matches
    // there. At 6000 and 18000 he is too far away.
    for (int points : {1000, 6000, 18000}) {
        books().run("UPDATE accounts SET record = json_set(record, '$.jf', ?) WHERE id = ?", points, admin);
        std::set<std::string> purchases;
        int met_friend = 0;
        for (int match = 0; match < 20; ++match) {
            const auto opponents = read<List<角色整局信息存储字典>>(player.begin_match());
            ASSERT_EQ(opponents.size(), 7);
            std::set<std::string> heroes;
            for (const auto& opponent : opponents) {
                heroes.insert(opponent.jsmc);
                purchases.insert(engine::write_json(opponent.hqkplpj) + engine::write_json(opponent.hqkpjnj));
                EXPECT_LE(std::abs(opponent.jsjf - points), 1000);
                EXPECT_NE(opponent.wjmc, own_name);
                met_friend += opponent.wjmc == owner.zhm;
            }
            EXPECT_EQ(heroes.size(), 7u);
        }
        // Twenty matches with seven opponents give 140 purchase lists, and all of them differ, so
        // nobody was dealt twice at this rank.
        EXPECT_EQ(purchases.size(), 140u);
        EXPECT_EQ(met_friend, points == 1000 ? 1 : 0);
    }
}

TEST_F(Server, WhoLeadsTheRankingUsuallyWins)
{
    Player player(server->port());
    player.log_in("player1");
    const auto ranking = read<字体结合数字数组字典>(player.ask("Vkr_WanJiaPaiMing", "1", "Vkr_WanJiaPMFH"));
    int fours = 0, matches = 0;
    // A row takes twelve numbers, of which the fifth and the sixth are added up. In 100 matches
    // the leaders must have more than 60 fours.
    for (int row = 0; row < ranking.stsz.size(); ++row) {
        fours += ranking.intsz[12 * row + 4];
        matches += ranking.intsz[12 * row + 5];
    }
    EXPECT_GT(fours, matches * 6 / 10);
}

TEST_F(Server, AnOldFolderGainsPlayersAndRatings)
{
    Player player(server->port());
    const int id = player.log_in("player1").ID;
    player.play(finished_match(1));
    server.reset();
    // From here the folder is made to look old: fewer accounts without a login, no hero ratings in
    // the notes, and version 0, so that opening it runs the upgrade. The server is closed first,
    // so it cannot write over these changes.
    books().run("DELETE FROM accounts WHERE login IS NULL AND id > 24");
    books().run("UPDATE accounts SET record = json_set(record, '$.jszhcj[1]', 1200, '$.jszgzj[2]', 8, '$.jszhcj[2]', 1200), "
                "notes = json_remove(notes, '$.hero_ratings', '$.met') WHERE login IS NOT NULL");
    books().run("UPDATE records SET hero = 23, content = json_set(content, '$.jsmc', '克苏鲁之眼') WHERE account = 1");
    books().run("PRAGMA user_version = 0");
    server = open();
    player.connect(server->port());
    const auto after = player.log_in("player1");
    EXPECT_EQ(after.ID, id);
    EXPECT_EQ(read<字体结合数字数组字典>(player.ask("Vkr_TTPMN", "1", "TTPMFH")).stsz[1], 可选角色[0])
        << "the other one can have no gear";
    EXPECT_EQ(after.jf, 1200);
    // Both heroes had 1200. Hero 1 has won a match and lands above 50, while hero 2, with 8 in
    // jszgzj, lands below it. Hero 3 was never played and stays at 0.
    EXPECT_GT(after.jszhcj[1], 50);
    EXPECT_LT(after.jszhcj[1], 100);
    EXPECT_GT(after.jszhcj[2], 0);
    EXPECT_LT(after.jszhcj[2], 50);
    EXPECT_EQ(after.jszhcj[3], 0);
    // The opponents must suit the upgraded points, which needs the players that were deleted above
    // to have been made again.
    for (const auto& opponent : read<List<角色整局信息存储字典>>(player.begin_match()))
        EXPECT_LE(std::abs(opponent.jsjf - after.jf), 1000);
}

TEST_F(Server, AStatementIsKnownByItsText)
{
    Database database = books();
    std::string sql = "SELECT 1";
    EXPECT_EQ(database.number(0, sql.c_str()), 1);
    // The text changes inside the same buffer. A statement remembered by its pointer would run
    // "SELECT 1" again and give 1.
    sql.back() = '2'; // at the same address
    EXPECT_EQ(database.number(0, sql.c_str()), 2);
}

TEST_F(Server, BooksAMatchWithoutAPurchaseButMakesNoFighterOfIt)
{
    Player player(server->port());
    auto before = player.log_in("player1");
    auto match = finished_match(4);
    // All four lists are emptied together, because their entries belong together by index and must
    // stay equally long.
    match.hqkpsjbsz = match.hqkpxfcb = match.hqkplpj = match.hqkpjnj = List<int>();
    EXPECT_EQ(player.play(match), "2");
    EXPECT_EQ(player.log_in("player1").jf, before.jf + 15);
    // A fighter without cards could not be fought, so the match adds its points for place 4 but no
    // one to challenge.
    EXPECT_TRUE(read<新版本挑战及擂主天梯数据返回>(player.ask("Vkr_LT_SJ", "\"x\"", "Vkr_GXLZSJ")).zj_sjbh.empty());
}

TEST_F(Server, BooksAMatchWithoutAHero)
{
    Player player(server->port());
    const int points = player.log_in("player1").jf;
    auto match = finished_match(4);
    match.jsmc.clear(); // so older games send it, at every login until it is taken
    // The answer has to be the usual 2, since that is what makes the game stop sending the match.
    // The points are those of any fourth place.
    EXPECT_EQ(player.play(match), "2");
    EXPECT_EQ(player.log_in("player1").jf, points + 15);
}

TEST_F(Server, AWinInTrainingIsNotTheFirstRankedOne)
{
    Player player(server->port());
    const int points = player.log_in("player1").jf;
    auto match = finished_match(1);
    // Training changes no points and must not use up the bonus for the first win either, so the
    // ranked win that follows still brings the full 200.
    match.yxms = 1;
    player.play(match);
    EXPECT_EQ(player.log_in("player1").jf, points);
    player.play(finished_match(1));
    EXPECT_EQ(player.log_in("player1").jf, points + 200);
}

// What the server has confirmed survives its death, and what a player asks again is booked once.
TEST(ServerProcess, KilledInTheMiddleLosesNothingAndBooksNothingTwice)
{
    // The folder belongs to the test and outlives each server process, so every later one opens
    // what the killed one left.
    ServerFolder folder;
    // Starts a server in a child process and returns its port, which comes through a pipe. The
    // parent's read waits until the server has been constructed, so a Player can connect as soon
    // as this returns.
    auto run = [&](pid_t& process) {
        int ends[2];
        EXPECT_EQ(pipe(ends), 0);
        process = fork();
        if (process == 0) {
            GameServer server(steady_server(folder.path));
            int port = server.port();
            if (write(ends[1], &port, sizeof port) != sizeof port)
                _exit(1);
            // The child stays here until it is killed. It must never return, or it would go on
            // with the test as a second copy.
            for (;;)
                pause();
        }
        int port = 0;
        EXPECT_EQ(read(ends[0], &port, sizeof port), ssize_t(sizeof port));
        close(ends[0]);
        close(ends[1]);
        return port;
    };
    auto kill_now = [](pid_t process) {
        // SIGKILL cannot be caught, so no destructor runs and nothing is written on the way out.
        // Waiting for the process makes sure that it is gone before the next one opens the folder.
        kill(process, SIGKILL);
        waitpid(process, nullptr, 0);
    };

    pid_t process = 0;
    Player player(run(process));
    auto before = player.log_in("player1");
    std::string match = engine::write_json(finished_match(1));
    player.begin_match();
    EXPECT_EQ(player.ask("Vkr_XinXiChuanShu", match), "2");
    kill_now(process);
    EXPECT_TRUE(player.gone());

    // The answer is taken as lost: the game connects anew, asks again and says its name, sometimes twice.
    player.connect(run(process));
    // Both copies get the answer 2, so the game is satisfied, yet the account shows a single match
    // and the 200 points of one first win.
    player.send("Vkr_XinXiChuanShu", match);
    player.send("Vkr_XinXiChuanShu", match);
    player.say("CL", List<int>{before.ID, -1});
    EXPECT_EQ(player.wait_for("Vkr_ShouDaoShuJu"), "2");
    EXPECT_EQ(player.wait_for("Vkr_ShouDaoShuJu"), "2");
    auto after = player.log_in("player1", "secret1", "zhmm");
    EXPECT_EQ(after.ID, before.ID);
    EXPECT_EQ(after.jf, before.jf + 200);
    EXPECT_EQ(after.cj, 1);

    // The same match on an open page is another one.
    EXPECT_EQ(player.play(finished_match(1)), "2");
    kill_now(process);
    player.connect(run(process));
    EXPECT_EQ(player.log_in("player1").cj, 2);
    kill_now(process);
}

TEST(GiftCodes, AWrongOneIsWarnedOfAndKeepsNoServerFromStarting)
{
    engine::Settings settings({{"gift-codes", "CODES", ""}});
    engine::clear_log();
    // Neither an empty setting nor two good codes may write to the log; the space after the comma
    // is dropped.
    EXPECT_TRUE(gift_codes(settings).empty());
    settings.set("gift-codes", "WELCOME1, WILDCAT3");
    EXPECT_EQ(gift_codes(settings), (List<std::string>{"WELCOME1", "WILDCAT3"}));
    EXPECT_TRUE(engine::log_lines().empty());
    // One is too short, one too long and one empty between two commas. Each costs a single
    // warning, and even the setting with nothing but a wrong code gives a list that is not empty.
    for (const std::string& wrong : {std::string("WELCOME1,GIFT2"), std::string(31, 'X'), std::string("WELCOME1,,WILDCAT3")}) {
        settings.set("gift-codes", wrong);
        engine::clear_log();
        EXPECT_FALSE(gift_codes(settings).empty());
        EXPECT_EQ(engine::log_lines().size(), 1u) << wrong;
    }
}

TEST_F(Server, SellsForWhatItsOwnBooksSay)
{
    Player player(server->port());
    auto before = player.log_in("player1");
    player.ask("Vkr_SD_GM", "[0,0,1]");
    player.ask("Vkr_SD_GM", "[0,0,2]"); // sold out
    auto after = player.log_in("player1");
    // The amount times the rate times five, with the rate capped at 10: three pieces at a rate of
    // 12 cost 3 * 10 * 5 = 150. The second purchase above must add nothing to it.
    int price = before.sdfm[0] * std::min(before.sdfm[1], 10) * 5;
    EXPECT_EQ(after.xn, before.xn - price);
    EXPECT_EQ(after.djcs[0], before.djcs[0] + before.sdfm[0]);
    player.ask("Vkr_SD_GM", "[11,0,3]");
    player.ask("Vkr_SD_GM", "[8,0,3]"); // 500 is more than is left
    EXPECT_EQ(player.log_in("player1").ylsp, 0);

    // This name is taken already, so it is refused and the free first change is still there for
    // the next line.
    EXPECT_EQ(player.ask("yhm_xg", R"({"stsz":["风吹麦浪"],"intsz":[1]})", "yhmycz"), "");
    EXPECT_EQ(player.ask("yhm_xg", R"({"stsz":["阿满"],"intsz":[1]})", "yhmbcz"), "");
    auto named = player.log_in("player1");
    EXPECT_EQ(named.zhm, "阿满");
    EXPECT_EQ(named.mrdl, 0);
    EXPECT_EQ(named.xn, after.xn) << "the first name is free";
    // Enough energy for a paid change. The number is exact so that the refusal below can be seen
    // to cost nothing.
    books().run("UPDATE accounts SET record = json_set(record, '$.xn', 3000) WHERE login = 'player1'");
    EXPECT_EQ(player.ask("yhm_xg", R"({"stsz":["阿满"],"intsz":[1]})", "yhmycz"), "") << "it is that already";
    EXPECT_EQ(player.log_in("player1").xn, 3000);
    EXPECT_EQ(player.ask("yhm_xg", R"({"stsz":["阿满满"],"intsz":[1]})", "yhmbcz"), "");
    player.ask("Vkr_SD_GM", "[11,0,4]"); // the game reports the card, which has been paid for
    const int spent = named.ljshop;
    named = player.log_in("player1");
    // The price is taken once, at the change of name; the report of the card adds nothing, neither
    // here nor to the total spent.
    EXPECT_EQ(named.xn, 3000 - 改名价格);
    EXPECT_EQ(named.ljshop, spent + 改名价格);

    // Codes are compared without regard to case, so the second spelling counts as used already and
    // gives -2, while an unknown code gives -1. The 666 are therefore paid once.
    EXPECT_EQ(player.ask("VKR_YCXDHM", R"({"stsz":["welcome1"],"intsz":[1]})", "Vkr_dhm_fh"), "1");
    EXPECT_EQ(player.ask("VKR_YCXDHM", R"({"stsz":["WELCOME1"],"intsz":[1]})", "Vkr_dhm_fh"), "-2");
    EXPECT_EQ(player.ask("VKR_YCXDHM", R"({"stsz":["WELCOME2"],"intsz":[1]})", "Vkr_dhm_fh"), "-1");
    EXPECT_EQ(player.log_in("player1").xn, named.xn + 666);
}

TEST_F(Server, ADayBringsItsRewardsOnce)
{
    Player player(server->port());
    player.log_in("player1");
    player.ask("yhm_xg", R"({"stsz":["阿满"],"intsz":[1]})", "yhmbcz");
    int energy = player.log_in("player1").xn;
    // The daily gift is asked for twice and pays 300 once. The third request brings items and no
    // energy, so it does not disturb the sum.
    player.ask("Vkr_DLJL", "1");
    player.ask("Vkr_DLJL", "1");
    player.ask("Vkr_ZQD", "1"); // Wednesday: two of item 1
    auto today = player.log_in("player1");
    EXPECT_EQ(today.xn, energy + 300);
    EXPECT_EQ(today.mrdl, 1);
    EXPECT_EQ(today.zqd, (List<int>{0, 0, 1, 0, 0, 0, 0}));
    // A new day clears the daily mark, and a new week also clears the seven marks of the days.
    date = {2026, 3, 9, 8, 0, 0, 0}; // the next Monday
    auto next = player.log_in("player1");
    EXPECT_EQ(next.mrdl, 0);
    EXPECT_EQ(next.zqd, List<int>::of(7));
}

} // namespace
