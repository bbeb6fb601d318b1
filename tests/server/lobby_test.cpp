// What the server books for the lobby's pages.

#include "match/shared_tables.h"
#include "tests/server/test_server.h"

using engine::List;

namespace {

class ServerLobby : public TestServer {
protected:
    Player player{server->port()};
    int id = 0;

    // Late on a Sunday, a player logs in whose account has these values.
    void begin(const std::string& values)
    {
        // Ten minutes before midnight, so a small step of the date brings a new day and a new
        // week.
        date = {2026, 3, 8, 23, 50, 0, 6};
        id = account().ID;
        // Runs after the login, so that login cannot alter these values. json_patch replaces only
        // the fields named, and a list as a whole. Calling begin again also sets the date back.
        books().run("UPDATE accounts SET record = json_patch(record, ?)", values);
    }
    // This is a real login, not a mere look: the changes that a new day brings may happen in it.
    账号信息 account() { return player.log_in("player1"); }
    std::string ask(const std::string& kind, const List<int>& numbers, const std::string& answer = "Vkr_ShouDaoShuJu")
    {
        return player.ask(kind, engine::write_json(numbers), answer);
    }
};

TEST_F(ServerLobby, VotesAreCountedAsTheyWereCast)
{
    begin("{}");
    for (int choice : {太强, 太强, 太弱, 太强, 太强, 太弱}) // the sixth is one too many
        ask("Vkr_CD_JY", {3, 7, choice, id});
    // The first five votes count: four of 太强 and one of 太弱.
    EXPECT_EQ(player.ask("Vkr_HQ_JY_PM", "", "Vkr_PM_JY"), "[3,7,4,1]");
    EXPECT_EQ(account().ljjy, 5);
}

TEST_F(ServerLobby, TheGameRepairsListsOfTheWrongLength)
{
    begin(R"({"cjxt":[1,2],"djcs":[9]})");
    std::string states = "1,2";
    // 33 single digits with 32 commas make 65 characters, which is 2 * 33 - 1; the loop adds 31
    // zeros to the two states.
    while (states.size() < 2 * 33 - 1)
        states += ",0";
    for (auto [column, text] : {std::pair{"成就系统", states}, {"道具剩余次数", "9,9,9,9,9,9,9,9"}})
        EXPECT_EQ(player.ask("Vkr_GX_TongYi_string", engine::write_json(List<std::string>{"账号", column, "x", text, "0"})), "0");
    EXPECT_EQ(account().cjxt.size(), 33);
    // The nines sent by the game must not come through, though its message is answered with 0.
    EXPECT_EQ(account().djcs, List<int>::of(8, 2));
}

TEST_F(ServerLobby, ACodeThatTheGameChecksGivesItsItemsOnce)
{
    begin("{}");
    List<int> items = account().djcs;
    for (int claims = 0; claims < 2; ++claims)
        player.say("VKR_DHM", List<int>{id, 本地礼包表[0].标记});
    for (int item : 本地礼包表[0].道具)
        items[item] += 本地礼包表[0].数量;
    EXPECT_EQ(account().djcs, items);
}

TEST_F(ServerLobby, ASignInAfterMidnightBelongsToTheNewWeek)
{
    begin("{}");
    date = {2026, 3, 9, 0, 10, 0, 0};
    // No login comes between midnight and this message, so the sign-in itself has to start the new
    // week, with Monday in the first place.
    player.ask("Vkr_ZQD", std::to_string(id));
    EXPECT_EQ(account().zqd, (List<int>{1, 0, 0, 0, 0, 0, 0}));
    player.ask("Vkr_ZQD", std::to_string(id));
    EXPECT_EQ(account().xn, 500 + 周签到奖励表[0].数量);
}

TEST_F(ServerLobby, AClockThatIsSetBackBringsNoDayTwice)
{
    begin(R"({"mrdl":0})");
    const engine::Date sunday = date, monday{2026, 3, 9, 0, 10, 0, 0};
    // Monday comes first, so both the step back to Sunday and the return to Monday must pay
    // nothing.
    for (const engine::Date& moment : {monday, sunday, monday}) {
        date = moment;
        account();
        player.ask("Vkr_DLJL", std::to_string(id));
        player.ask("Vkr_ZQD", std::to_string(id));
    }
    EXPECT_EQ(account().xn, 500 + 每日登录星能 + 周签到奖励表[0].数量);
}

TEST_F(ServerLobby, TheDailyPoolIsPaidWhenTheNextDayBegins)
{
    begin(R"({"jf":6500,"pwjlcs":1,"pwlscs":4})");
    date = {2026, 3, 9, 9, 0, 0, 0};
    const 账号信息 after = account();
    EXPECT_EQ(after.xn, 500 + 800);
    EXPECT_EQ(after.pwjlcs, 1);
    EXPECT_EQ(after.pwlscs, 0);
    // A second login on the same day must not pay the 800 again.
    EXPECT_EQ(account().xn, after.xn);
}

TEST_F(ServerLobby, DoublePointsComeBackWhileThePlayerIsAway)
{
    begin(R"({"jf":6500})");
    date = {2026, 3, 9, 0, 40, 0, 0};
    // 50 minutes away have brought back 3; the full day that follows must stop at the limit.
    EXPECT_EQ(account().ljnl, 3);
    date = {2026, 3, 10, 0, 40, 0, 1};
    EXPECT_EQ(account().ljnl, 双倍积分上限);
}

TEST_F(ServerLobby, TheLotteryGivesEveryAvatarAndCountsItsDraws)
{
    begin(R"({"xn":1000000})");
    int draws = 0;
    // Starts at 1 for the avatar the account already has. The bound of 1000 makes a lottery that
    // never gives the last one fail instead of running on.
    for (int avatars = 1; avatars < 头像数量 && draws < 1000; ++draws)
        avatars += read<List<int>>(ask("Vkr_SD_GM", {物品::抽奖卷, id, draws}, "Vkr_CJ_FH")).get(0) == 奖品::头像;
    账号信息 after = account();
    EXPECT_EQ(after.yytx.size(), 头像数量);
    EXPECT_EQ(after.ljcj, draws);
    EXPECT_EQ(after.xn, 1000000 - draws * 抽奖价格);
    for (int draw = draws; draw < draws + 30; ++draw)
        EXPECT_NE(read<List<int>>(ask("Vkr_SD_GM", {物品::抽奖卷, id, draw}, "Vkr_CJ_FH")).get(0), 奖品::头像)
            << "no avatar twice";
}

TEST_F(ServerLobby, ShardsBuyWhatIsForSaleAndWhatTheyCover)
{
    begin(R"({"ylsp":70})");
    for (int hero : {0, 23, 19, 19}) // not for sale, too dear, bought, owned
        ask("Vkr_HDJS", {id, hero});
    for (int tries = 0; tries < 3; ++tries) // the third level is too dear
        ask("Vkr_PXTS", {id, 4});
    账号信息 after = account();
    EXPECT_EQ(after.yyjs, List<int>{19});
    EXPECT_EQ(after.pxdj[4], 3);
    // Hero 19 costs 52, the two levels 5 and 10, which leaves 3: not enough for another level.
    EXPECT_EQ(after.ylsp, 70 - 52 - 5 - 10);

    player.ask("Vkr_PXFH", std::to_string(id));
    after = account();
    EXPECT_EQ(after.pxdj[4], 1);
    // The reset gives back 14 of the 15 spent on levels, on top of the 3 left.
    EXPECT_EQ(after.ylsp, 3 + 14);
}

TEST_F(ServerLobby, SpendingTakesNothingOffWhatWasEarned)
{
    begin(R"({"xn":1000,"ylsp":70})");
    const 账号信息 before = account();
    ask("Vkr_SD_GM", {物品::英灵碎片, id, 1});
    ask("Vkr_HDJS", {id, 19});
    ask("Vkr_PXTS", {id, 4});
    player.ask("Vkr_PXFH", std::to_string(id)); // comes back, and is no gain
    const 账号信息 after = account();
    EXPECT_EQ(after.ljxn, before.ljxn);
    EXPECT_EQ(after.ljsp, before.ljsp + 每份碎片数量);

    // Totals that spending had lowered: 23 cannot be won, 19 can.
    begin(R"({"xn":24,"dj":900,"ljxn":-476,"ylsp":3,"ljsp":-240,"yyjs":[19,23],"pxdj":[3,1]})");
    // Rebuilt as 24 held, less the 500 of the start, plus dj: 424.
    EXPECT_EQ(account().ljxn, 24 - 500 + 900);
    // 3 held, 188 for hero 23, which must have been bought, and 5 + 10 for the levels of the first
    // entry. Hero 19 may have been won, so it adds nothing.
    EXPECT_EQ(account().ljsp, 3 + 188 + 15);
}

TEST_F(ServerLobby, AMatchGivenUpCostsALastPlaceAndACardGivesItBack)
{
    begin(R"({"jf":6500,"xn":5000,"pwjlcs":1,"pwlscs":2,"tpcs":1})"); // one from the time when it cost nothing
    const auto give_up = [&] { return player.ask("Vkr_FQCD", std::to_string(id), "Vkr_TPFH"); };
    EXPECT_EQ(give_up(), "[1,6500]") << "there was no match";
    player.begin_match();
    EXPECT_EQ(give_up(), "[2,6400]");
    player.ask("Vkr_XinXiChuanShu", engine::write_json(finished_match(1)));
    const 账号信息 after = account();
    EXPECT_EQ(after.jf, 6400) << "its result came too late";
    EXPECT_EQ(after.pwjlcs, 0);
    EXPECT_EQ(after.pwlscs, 0);
    EXPECT_EQ(ask("Vkr_SD_GM", {物品::荀, id, 1}, "Vkr_TPFH"), "[1,6500]");
    // The one left is from the time when giving up was free, so the card lowers the count but
    // returns no points.
    EXPECT_EQ(ask("Vkr_SD_GM", {物品::荀, id, 2}, "Vkr_TPFH"), "[0,6500]");
    for (auto [item5, ox, points] : {std::tuple(0, 1, 6450), {1, 0, 6300}}) { // as a last place would
        // The loss of 100 is halved by ox and raised to 150 by item5: 6500, 6450, 6300. The count
        // starts at 0, so 1 + item5 fits it only in this order.
        player.begin_match();
        EXPECT_EQ(ask("Vkr_FQCD", {id, item5, ox}, "Vkr_TPFH"), engine::write_json(List<int>{1 + item5, points}));
    }
}

TEST_F(ServerLobby, VipDaysPassWithoutALoginToo)
{
    begin(R"({"vip":1,"vipsyts":7})");
    date = {2026, 3, 11, 9, 0, 0, 2};
    // Three days from the 8th to the 11th leave 4 of 7; the longer gap must stop at 0 and end vip.
    EXPECT_EQ(account().vipsyts, 4);
    date = {2026, 4, 1, 9, 0, 0, 2};
    EXPECT_EQ(account().vipsyts, 0);
    EXPECT_EQ(account().vip, 0);
}

TEST_F(ServerLobby, AVipWeekIsWholeWheneverTheLastLoginWas)
{
    for (int day : {5, 8, 11}) { // the clock was wrong, the day of the login, a page that was left open
        // Clears the mark of the used code, so each round can claim it again. The week left from
        // the round before must not add up to 14.
        begin(R"({"dhm":[0,0,0,0,0,0,0,0]})");
        date.day = day;
        EXPECT_EQ(player.ask("VKR_YCXDHM", R"({"stsz":["GIFT2"],"intsz":[1]})", "Vkr_dhm_fh"), "2");
        date.day = std::max(day, 8);
        EXPECT_EQ(account().vipsyts, 7) << day;
    }
}

TEST_F(ServerLobby, TheRoadPaysOnlyOpenRewardsAndEachOnce)
{
    begin(R"({"jf":1200})");
    // Reward 0 is asked for twice here and once more below, but is paid once; 4 and 99 bring
    // nothing.
    EXPECT_EQ(ask("Vkr_SJJL", {id, 0, 0, 4, 99}), "16");
    EXPECT_EQ(ask("Vkr_SJJL", {id, 0}), "0");
    EXPECT_EQ(account().xn, 500 + 赛季奖励表[0].数量);
}

TEST_F(ServerLobby, ThePrivilegedRoleComesWithTheLogin)
{
    begin("{}");
    auto role = [&] {
        登录权限 rights;
        // The login answer is read as another type here, because the role is not among the fields
        // of the account.
        engine::read_json(player.ask("zhmm", engine::write_json(账户密码{"player1", "secret1"}), "zhmm"), rights);
        return rights.tqzh;
    };
    EXPECT_EQ(role(), 0);
    begin(R"({"zhm":"Chief"})");
    EXPECT_EQ(role(), 1);
}

} // namespace
