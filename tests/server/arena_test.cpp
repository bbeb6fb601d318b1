// The champion, the ladder and the gamble: every reward is paid, and paid once.

#include "tests/server/test_server.h"

using engine::List;

namespace {

// Three players, each with a connection of its own and logged in before the test body runs, so
// their messages mix only in the order in which a test sends them. Tests move the calendar through
// date and the length of a fight through let_pass.
class ArenaServer : public TestServer {
protected:
    Player one{server->port()}, rival{server->port()}, fan{server->port()};

    ArenaServer()
    {
        one.log_in("player1");
        rival.log_in("rival12");
        fan.log_in("fan1234");
    }
    static 新版本挑战及擂主天梯数据返回 arena(Player& player)
    {
        return read<新版本挑战及擂主天梯数据返回>(player.ask("Vkr_LT_SJ", "\"x\"", "Vkr_GXLZSJ"));
    }
    static int fresh_record(Player& player)
    {
        // Index 0 of the list read below has to be the match just played; a test that needs two
        // records calls this twice and keeps both numbers.
        player.play(finished_match(2));
        return arena(player).zj_sjbh[0];
    }
    // The kind of the answer.
    static std::string challenge(Player& player, int record, int way = 1)
    {
        // Uses say and next because here the kind of answer is the result: Vkr_LT_SJFH opens the
        // fight, Vkr_ShouDaoShuJu turns the record down, Vkr_LT_ZDPDFH means somebody else is
        // fighting. Way 2 concedes.
        player.say("Vkr_LT_PK", List<int>{record, -1, way, 0});
        return player.next().value().lx;
    }
    static std::string report_win(Player& player, const char* kind, const std::string& speech = "")
    {
        return player.ask(kind, engine::write_json(字体结合数字数组字典{{"翼", "x", speech}, {1, 1, 1}}));
    }
    static void take_the_seat(Player& player, const std::string& speech = "")
    {
        // In a helper, ASSERT_EQ leaves only the helper. The test goes on after it, so a failure
        // here can bring further ones in its caller.
        ASSERT_EQ(challenge(player, fresh_record(player)), "Vkr_LT_SJFH");
        EXPECT_EQ(report_win(player, "Vkr_LT_Win", speech), "0");
    }
    static void lose(Player& player, int way = 1)
    {
        ASSERT_EQ(challenge(player, fresh_record(player), way), "Vkr_LT_SJFH");
        // Ends the fight, so that the next challenge finds the arena free without any time
        // passing.
        player.ask("Vkr_LT_Lose", "1");
    }
    static List<int> ranks(const List<字体结合数字数组字典>& cards)
    {
        List<int> ranks;
        for (const auto& card : cards)
            ranks.add(card.intsz[7]);
        return ranks;
    }
    // On the contender in the dark, which takes all that a newcomer has; then the evening comes.
    std::string bet_on_sunday(Player& player)
    {
        // The last number is the weekday counted from Monday as 0, so 6 is Sunday.
        date = {2026, 5, 31, 12, 0, 0, 6};
        auto contenders = read<List<int>>(player.ask("Vkr_DD_SJ", "1", "Vkr_DD_SJFH"));
        EXPECT_EQ(contenders.size(), 7);
        std::string dark = std::to_string(contenders[4]);
        const auto refused = player.ask("Vkr_DD_TZ", "[1," + std::to_string(contenders[0]) + ",1000]", "zhmm");
        EXPECT_EQ(read<账号信息>(refused).xn, 500) << "the game has taken 1000 already";
        // All 500 go on the contender at index 4, which leaves 0; whatever a test later finds in
        // xn has come from the bet.
        player.ask("Vkr_DD_TZ", "[1," + dark + ",500]");
        player.ask("Vkr_DD_Save", "[1,1]"); // too early to count
        EXPECT_EQ(player.ask("Vkr_DD_JDPD", "1", "Vkr_DD_TPJD"), "[" + dark + ",1000]");
        date.hour = 23;
        return dark;
    }
    static void report_fights(Player& player, List<int> results)
    {
        // One message for each fight: 1 is a win and 2 a loss. The server has to count them
        // itself.
        for (int result : results)
            player.ask("Vkr_DD_Save", engine::write_json(List<int>{result, 1}));
    }
    // Two minutes apart, on either side of the midnight that ends the week of a bet made on 31
    // May.
    const engine::Date saturday{2026, 6, 6, 23, 59, 0, 5}, next_sunday{2026, 6, 7, 0, 1, 0, 6};
};

TEST_F(ArenaServer, OneChallengeAtATimeAndOneForEachRecordOfToday)
{
    int yesterdays = fresh_record(one);
    // A record is good only on the day it was played, so yesterdays is refused below while own,
    // from the same player, is taken.
    ++date.day;
    int own = fresh_record(one), rivals = fresh_record(rival);
    EXPECT_EQ(challenge(one, yesterdays), "Vkr_ShouDaoShuJu");
    EXPECT_EQ(challenge(one, own), "Vkr_LT_SJFH");
    report_win(rival, "Vkr_LT_Win"); // never fought
    EXPECT_EQ(arena(fan).lzsj.intsz[0], -1);
    EXPECT_EQ(rival.ask("Vkr_LT_ZDPD", "1", "Vkr_LT_ZDPDFH"), "0");
    // Refused because one is still fighting, which does not use the record up: the same rivals is
    // accepted further down.
    EXPECT_EQ(challenge(rival, rivals), "Vkr_LT_ZDPDFH");
    // A fight holds the arena for 180, so at 181 the win comes too late. It leaves the seat empty,
    // but the record stays used and cannot challenge again.
    let_pass(181);
    EXPECT_EQ(report_win(one, "Vkr_LT_Win"), "81");
    EXPECT_EQ(challenge(one, own), "Vkr_ShouDaoShuJu");
    EXPECT_EQ(challenge(rival, rivals), "Vkr_LT_SJFH");
    // Only the calendar moves here, not let_pass. The win still counts, so the length of a fight
    // must not be taken from the date.
    date.minute = 4;
    EXPECT_EQ(report_win(rival, "Vkr_LT_Win"), "0") << "the clock was put forward in the fight";
}

TEST_F(ArenaServer, AForgedRecordFightsWithNoMoreThanAMatchCanBring)
{
    auto match = finished_match(2);
    // Every entry is far too high, and the check below takes the largest one, so a single entry
    // left without a limit fails the test.
    match.ltsj = List<int>::of(擂台数据::项数, 100000);
    one.play(match);
    one.say("Vkr_LT_PK", List<int>{arena(one).zj_sjbh[0], -1, 1, 0});
    const auto fighters = read<List<角色整局信息存储字典>>(one.next().value().xx);
    EXPECT_LE(*std::ranges::max_element(fighters[0].ltsj), 3000);
}

TEST_F(ArenaServer, AnotherChallengeBeforeTheLastOneEndsKeepsNobodyWaitingForLonger)
{
    const int first = fresh_record(one), second = fresh_record(one);
    EXPECT_EQ(challenge(one, first), "Vkr_LT_SJFH");
    // The wait runs from the first challenge: 170 and then 10 make 180, which frees the arena
    // although the second fight is only 10 old. Counted from the second, rival would have 170 more
    // to wait.
    let_pass(170);
    EXPECT_EQ(challenge(one, second), "Vkr_LT_SJFH") << "the game was closed in the fight";
    EXPECT_EQ(rival.ask("Vkr_LT_ZDPD", "1", "Vkr_LT_ZDPDFH"), "0");
    let_pass(10);
    EXPECT_EQ(rival.ask("Vkr_LT_ZDPD", "1", "Vkr_LT_ZDPDFH"), "1");
}

TEST_F(ArenaServer, WhoHasConcededCannotTakeTheSeat)
{
    ASSERT_EQ(challenge(one, fresh_record(one), 2), "Vkr_LT_SJFH");
    report_win(one, "Vkr_LT_Win");
    // -1 stands for an empty seat, so the reported win has changed nothing.
    EXPECT_EQ(arena(fan).lzsj.intsz[0], -1);
}

TEST_F(ArenaServer, WhoHoldsTheSeatAtTheNextSettlementIsPaid)
{
    // A Tuesday at 22:00, after that day's settlement at 21:00. The next one falls on 1 April, so
    // the reign also crosses the end of a month.
    date = {2026, 3, 31, 22, 0, 0, 1};
    take_the_seat(rival);
    take_the_seat(one);
    EXPECT_EQ(books().number(0, "SELECT count(*) FROM reigns"), 1) << "nobody has backed the one before";
    EXPECT_EQ(challenge(one, fresh_record(one)), "Vkr_ShouDaoShuJu") << "it is his already";
    const int owed_by_an_older_server = 2 * 10;
    // ?1 stands twice in the statement, so the one bound account number serves both rows. The
    // count below expects these rows and the new wins joined into one.
    books().run("INSERT INTO arena_rewards VALUES (?1, 10), (?1, 10)", one.log_in("player1").ID);
    lose(rival);
    lose(fan, 2); // concedes
    EXPECT_EQ(books().number(0, "SELECT count(*) FROM arena_rewards"), 1) << "every login looks through them";
    // 20 from the old rows and 10 for each of the two fights just defended make 40.
    EXPECT_EQ(one.log_in("player1").ltjl, owed_by_an_older_server + 20);
    date = {2026, 4, 1, 20, 29, 0, 2};
    EXPECT_EQ(arena(fan).lzsj.intsz[2], 2) << "still there, with two wins";
    date.hour = 21;
    EXPECT_EQ(arena(fan).lzsj.intsz[0], -1);
    EXPECT_EQ(rival.log_in("rival12").ltjl, 0);
    EXPECT_EQ(fan.log_in("fan1234").ltjl, 50);
    auto evening = one.log_in("player1");
    // The 20 for the wins are already in it; holding the seat at the settlement adds 1000. Fan
    // gets 50 for conceding, and rival, who fought and lost, gets nothing.
    EXPECT_EQ(evening.ltjl, owed_by_an_older_server + 1020);
    one.ask("Vkr_LeiTaiJiangLi", "1");
    one.ask("Vkr_LeiTaiJiangLi", "1");
    // A claim moves ltjl into xn. Two claims must raise it by that amount once.
    EXPECT_EQ(one.log_in("player1").xn, evening.xn + evening.ltjl);
}

TEST_F(ArenaServer, ASupportForAChampionWhoHasGoneIsRefusedAndCostsNothing)
{
    // Names the reign that the page was showing, so the server can tell a support for a champion
    // who has left (2) from one it accepts (0).
    auto support = [&](int champion) { return fan.ask("VKR_LZZC", engine::write_json(List<int>{1, champion}), "Vkr_LTZCFH"); };
    const int free = fan.log_in("fan1234").ttmfcs;
    take_the_seat(one);
    const int first = arena(fan).lzsj.intsz[0];
    EXPECT_EQ(support(first), "0");
    take_the_seat(rival);
    EXPECT_EQ(support(first), "2");
    const int second = arena(fan).lzsj.intsz[0];
    EXPECT_EQ(support(second), "0");
    date.hour = 21;
    EXPECT_EQ(support(second), "2");
    // Four were sent: the two accepted ones use up a free support each, the two refused ones none.
    EXPECT_EQ(fan.log_in("fan1234").ttmfcs, free - 2);
}

TEST_F(ArenaServer, SupportsEarnTheWinsAfterThemUnderEveryChampion)
{
    auto support = [&] { return fan.ask("VKR_LZZC", "1", "Vkr_LTZCFH"); };
    fan.ask("VKR_LZZC", "1"); // nobody there: the game has counted a free one off
    take_the_seat(one);
    // This win comes before the supports and must earn them nothing.
    lose(rival);
    support();
    support();
    lose(rival);
    lose(rival);
    take_the_seat(rival);
    for (int paid = 0; paid < 10; ++paid)
        EXPECT_EQ(support(), "0");
    EXPECT_EQ(support(), "1");
    lose(one);
    date.hour = 21;
    auto after = fan.log_in("fan1234");
    // Two supports saw two wins each under one, and ten saw a single win under rival: 4 + 10 = 14.
    // The first, sent to an empty seat, is missing from the 12 counted.
    EXPECT_EQ(after.ltzcjl, 2 * 2 + 10 * 1);
    EXPECT_EQ(after.ltzccs, 12);
    EXPECT_EQ(after.xn, 500 - 10 * 10);
}

TEST_F(ArenaServer, OnlyASpeechThatAGameCanSendIsHeard)
{
    std::string longest;
    // Forty characters but 120 bytes in UTF-8, so a limit counted in bytes would refuse a speech
    // that is allowed.
    for (int i = 0; i < 40; ++i)
        longest += "赢";
    Player* next = &one;
    // The first pair sets the element type, and the braces after it are converted to that type.
    for (const auto& [speech, heard] : {std::pair{longest, longest}, {longest + "了", std::string()}, {"two\nlines", ""}}) {
        take_the_seat(*next, speech);
        EXPECT_EQ(arena(fan).lzsj.stsz[2], heard);
        // The players take turns because a champion cannot challenge for a seat that is already
        // his.
        next = next == &one ? &rival : &one;
    }
}

TEST_F(ArenaServer, ARefreshShowsOthersOrCostsNothingAndAWinTakesTheRank)
{
    const int energy = one.log_in("player1").xn;
    EXPECT_EQ(one.ask("Vkr_TT_SX", "\"x\""), "0") << "nobody could fight them";
    EXPECT_EQ(one.log_in("player1").xn, energy);
    int own = fresh_record(one);
    auto cards = arena(one).ttsj;
    EXPECT_EQ(ranks(cards), (List<int>{24, 23, 22, 21}));
    for (int refresh = 0; refresh < 3; ++refresh) {
        // The new cards are fetched before exchange hands out the old ones, so before holds the
        // ranks shown until now and cards the new four.
        auto before = ranks(std::exchange(cards, read<List<字体结合数字数组字典>>(one.ask("Vkr_TT_SX", "\"x\"", "Vkr_GXTT"))));
        ASSERT_EQ(cards.size(), 4);
        for (int rank : ranks(cards))
            EXPECT_FALSE(before.contains(rank));
    }
    const auto best = books().number(0, "SELECT record FROM ladder WHERE rank = 1");
    EXPECT_EQ(one.ask("Vkr_TT_PK", engine::write_json(List<int>{own, int(best)})), "0") << "far out of reach";
    // Beats the last card shown; its rank must then be the winner's own.
    one.ask("Vkr_TT_PK", engine::write_json(List<int>{own, cards[3].intsz[8]}), "Vkr_TT_SJFH");
    report_win(one, "Vkr_TT_Win");
    EXPECT_EQ(one.log_in("player1").ttpm, ranks(cards)[3]);

    books().run("DELETE FROM ladder WHERE rank > 4 AND account != ?", admin);
    EXPECT_EQ(ranks(arena(one).ttsj), (List<int>{4, 3, 2, 1}));
    // All four that are left are on show already, so a refresh would have nobody new to offer.
    EXPECT_EQ(one.ask("Vkr_TT_SX", "\"x\""), "0");
    EXPECT_EQ(one.log_in("player1").xn, 200);
}

TEST_F(ArenaServer, ARankOnTheLadderIsPaidOnceADay)
{
    books().run("UPDATE ladder SET account = ? WHERE rank = 3", one.log_in("player1").ID);
    // The second login of a day adds nothing, while an unclaimed day is kept: 400, then 800.
    for (int reward : {400, 800}) {
        ++date.day;
        one.log_in("player1");
        EXPECT_EQ(one.log_in("player1").ttjsjl, reward);
    }
    for (int claims = 0; claims < 2; ++claims)
        one.ask("Vkr_TTJL", "1");
    EXPECT_EQ(one.log_in("player1").xn, 500 + 800);
}

TEST_F(ArenaServer, ABetFightsSixTimesAndPaysOnceAlsoInTheWeekAfterIt)
{
    EXPECT_EQ(one.ask("Vkr_DD_SJ", "1", "Vkr_DD_WKQ"), "");
    std::string dark = bet_on_sunday(one);
    EXPECT_EQ(one.ask("Vkr_DD_JDPD", "1", "Vkr_DD_JSJD"), "[0,0," + dark + ",500]");
    // Two wins and a loss, which leaves three fights open; the claim after them must not close the
    // bet.
    report_fights(one, {1, 1, 2});
    one.ask("Vkr_DD_LQJS", "1", "zhmm"); // before the last fight
    date = saturday;
    one.log_in("player1");
    const auto contenders = read<List<int>>(one.ask("Vkr_DD_SJ", "1", "Vkr_DD_SJFH"));
    ASSERT_EQ(contenders.size(), 7);
    // The contenders stay up all week for whoever has a bet to settle; fan has none and finds the
    // page closed.
    EXPECT_EQ(std::to_string(contenders[4]), dark);
    EXPECT_EQ(fan.ask("Vkr_DD_SJ", "1", "Vkr_DD_WKQ"), "") << "nothing to settle";
    auto fighters = read<List<角色整局信息存储字典>>(one.ask("Vkr_DD_PK", dark, "Vkr_DD_ZDSJFH"));
    ASSERT_EQ(fighters.size(), 7);
    EXPECT_EQ(std::to_string(fighters[0].sjbh), dark);
    report_fights(one, {1, 1, 1, 1}); // the seventh does not count
    one.ask("Vkr_DD_LQJS", "1");
    one.ask("Vkr_DD_LQJS", "1", "zhmm");
    EXPECT_EQ(one.ask("Vkr_DD_SJ", "1", "Vkr_DD_WKQ"), "");
    auto after = one.log_in("player1");
    // Only three of the last four reports count, giving five wins and one loss. Six wins would
    // bring 1000, so the loss costs 150, and the second claim adds nothing.
    EXPECT_EQ(after.xn, 850);
    EXPECT_EQ(after.ltjl, 0);
}

TEST_F(ArenaServer, APageLeftOpenSettlesItsBetAlsoAfterTheWeek)
{
    bet_on_sunday(one);
    report_fights(one, {1, 1, 1});
    // Three fights are reported before the week ends and three after it, with no login between
    // them.
    date = next_sunday;
    report_fights(one, {1, 1, 1});
    date = {2026, 6, 8, 8, 0, 0, 0};
    EXPECT_EQ(one.ask("Vkr_DD_SJ", "1", "Vkr_DD_WKQ"), "");
    EXPECT_EQ(one.ask("Vkr_DD_LQJS", "1"), "0");
    const auto after = read<账号信息>(one.ask("Vkr_DD_LQJS", "1", "zhmm")); // a second device shows the same prize
    EXPECT_EQ(after.xn, 1000);
    EXPECT_EQ(after.ltjl, 0);
}

TEST_F(ArenaServer, EverySundayHasContendersOfItsOwn)
{
    List<int> seen;
    for (engine::Date sunday : {engine::Date{2026, 5, 31, 12, 0, 0, 6}, engine::Date{2026, 6, 7, 12, 0, 0, 6}}) {
        date = sunday;
        const auto contenders = read<List<int>>(one.ask("Vkr_DD_SJ", "1", "Vkr_DD_SJFH"));
        // Asking again on the same Sunday must not draw new contenders.
        EXPECT_EQ(read<List<int>>(one.ask("Vkr_DD_SJ", "1", "Vkr_DD_SJFH")), contenders);
        ASSERT_EQ(contenders.size(), 7);
        for (int record : contenders) {
            EXPECT_FALSE(seen.contains(record));
            seen.add(record);
        }
    }
}

TEST_F(ArenaServer, AContenderThatCannotBeReadGetsAStandInAndKeepsItsBets)
{
    std::string dark = bet_on_sunday(one);
    // A lone brace is no valid JSON, while the record keeps its number, by which the bet knows it.
    books().run("UPDATE records SET content = '{' WHERE id = ?", dark);
    auto shown = read<List<角色整局信息存储字典>>(one.ask("Vkr_DD_FHNR", "1", "Vkr_DD_KQ_FH"));
    auto fighters = read<List<角色整局信息存储字典>>(one.ask("Vkr_DD_PK", dark, "Vkr_DD_ZDSJFH"));
    ASSERT_EQ(fighters.size(), 7);
    EXPECT_EQ(std::to_string(fighters[0].sjbh), dark);
    EXPECT_EQ(engine::write_json(fighters[0]), engine::write_json(shown[4]));
}

TEST_F(ArenaServer, WhatABetStillHasToPayWaitsAsAnArenaRewardFromTheNextSundayOn)
{
    const int earned = rival.log_in("rival12").ljxn;
    for (Player* player : {&one, &rival})
        bet_on_sunday(*player);
    report_fights(one, {1, 1, 1, 1, 1, 1});
    date = saturday;
    EXPECT_EQ(one.log_in("player1").ltjl, 0) << "the gamble's page still has it";
    date = next_sunday;
    // This login turns the prize into an arena reward, so the claim after it finds nothing and xn
    // stays 0. Without a login the claim itself would pay, as in the test of the page left open.
    one.log_in("player1");
    const auto after = read<账号信息>(one.ask("Vkr_DD_LQJS", "1", "zhmm")); // from a page that was left open
    EXPECT_EQ(after.ltjl, 1000);
    EXPECT_EQ(after.xn, 0);
    EXPECT_EQ(rival.log_in("rival12").ltjl, 500) << "never fought, so the stake comes back";
    rival.ask("Vkr_LeiTaiJiangLi", "1");
    // A stake that comes back raises xn but not ljxn, the total earned.
    EXPECT_EQ(rival.log_in("rival12").ljxn, earned) << "the stake was earned before";
}

} // namespace
