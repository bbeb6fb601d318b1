// Rankings, recent results and votes.

#include "match/shared_tables.h"
#include "server/hall.h"

using engine::List;

namespace {

// Three times codes_of_a_tier, 120, limits the numbers in vote and those of kinds 1 and 2 in the
// use counts, so a change here moves both.
constexpr int ranking_rows = 20, codes_of_a_tier = 40;

void recent_results(Request& request)
{
    List<int> results;
    auto rows = request.hall.database.query(
        "SELECT id, hero, place FROM records WHERE account = ? ORDER BY id DESC LIMIT 10", request.id);
    while (rows.next())
        for (int column : {0, 1, 2})
            results.add(rows.integer(column));
    request.reply("Vkr_JQPM_FH", results);
}

// How often each hero or item was used, came first and came into the top four.
List<int> uses(Request& request, int kind, int numbers)
{
    // Number n owns places 3n to 3n + 2, so number 5 fills 15, 16 and 17. Rows whose number
    // reaches the limit are skipped, as their places would lie past the end.
    auto counts = List<int>::of(3 * numbers);
    auto rows = request.hall.database.query("SELECT number, total, firsts, fours FROM uses WHERE kind = ?", kind);
    while (rows.next())
        if (int number = rows.integer(0); number < numbers)
            for (int i = 0; i < 3; ++i)
                counts[3 * number + i] = rows.integer(i + 1);
    return counts;
}

// The numbers of the most used heroes, each with its matches.
void add_favourites(List<int>& row, List<int> hero_matches)
{
    for (int i = 0; i < 3; ++i) {
        // On equal counts the lowest number wins. Taking the count out leaves a 0 in the local
        // copy, so the next round finds the runner-up: {4, 9, 7} adds 1, 9, 2, 7, 0, 4.
        auto most = std::max_element(hero_matches.begin(), hero_matches.end());
        row.add(int(most - hero_matches.begin()));
        row.add(std::exchange(*most, 0));
    }
}

// The sender's own rank follows the rows.
void best_players(Request& request)
{
    字体结合数字数组字典 ranking;
    auto rows = request.hall.database.query("SELECT id FROM accounts ORDER BY points DESC, id LIMIT ?", ranking_rows);
    while (rows.next()) {
        // An account that cannot be looked up gives no row, and later ones move up.
        auto account = request.hall.accounts.look_up(rows.integer(0));
        if (!account)
            continue;
        const auto& [id, record, notes] = *account;
        ranking.stsz.add(record.zhm);
        for (int number : {record.wjtx, record.txk, record.jf, notes.firsts, notes.fours, notes.matches})
            ranking.intsz.add(number);
        add_favourites(ranking.intsz, notes.hero_matches);
    }
    ranking.stsz.resize(ranking_rows); // the game expects that many rows
    // Six numbers and three favourites of two numbers make 12 a row, 240 in all. Resizing comes
    // before the rank is added, so the rank stands at place 240 however few accounts there are.
    ranking.intsz.resize(12 * ranking_rows);
    ranking.intsz.add(season_rank(request.hall, request.account().record.jf));
    request.reply("Vkr_WanJiaPMFH", ranking);
}

void most_voted(Request& request)
{
    List<int> votes;
    auto rows = request.hall.database.query("SELECT kind, number, strong, weak FROM votes ORDER BY strong + weak DESC LIMIT 10");
    while (rows.next())
        for (int column = 0; column < 4; ++column)
            votes.add(rows.integer(column));
    request.reply("Vkr_PM_JY", votes);
}

// [kind, number, too strong or too weak, account]
void vote(Request& request)
{
    auto ballot = request.numbers(3);
    auto& record = request.account().record;
    bool valid = ballot[0] >= 0 && ballot[0] <= 3 && ballot[1] >= 0 && ballot[1] < 3 * codes_of_a_tier
        && (ballot[2] == 太强 || ballot[2] == 太弱);
    // A refused vote changes nothing but is still acknowledged.
    if (valid && record.syjycs > 0) {
        --record.syjycs;
        ++record.ljjy;
        // One of ?3 and ?4 is 1 and the other 0, so a vote raises just one of the two counters.
        request.hall.database.run(
            "INSERT INTO votes VALUES (?1, ?2, ?3, ?4) ON CONFLICT DO UPDATE SET strong = strong + ?3, weak = weak + ?4",
            ballot[0], ballot[1], int(ballot[2] == 太强), int(ballot[2] == 太弱));
    }
    request.acknowledge();
}

} // namespace

int season_rank(Hall& hall, int points)
{
    // Equal points share a rank, since only higher ones are counted: 50, 40, 40 and 30 points give
    // ranks 1, 2, 2 and 4.
    return int(hall.database.number(0, "SELECT count(*) FROM accounts WHERE points > ?", points)) + 1;
}

const RequestKinds board_requests{
    {"Vkr_JQPM", {recent_results, RequestKind::looks}},
    {"Vkr_HQ_JS_PM", {[](Request& request) { request.reply("Vkr_PM_JS", uses(request, 0, 28)); }, RequestKind::looks}},
    {"Vkr_HQ_ZB_PM",
        {[](Request& request) { request.reply("Vkr_PM_ZB", uses(request, 1, 3 * codes_of_a_tier)); }, RequestKind::looks}},
    {"Vkr_HQ_YW_PM",
        {[](Request& request) { request.reply("Vkr_PM_YW", uses(request, 2, 3 * codes_of_a_tier)); }, RequestKind::looks}},
    {"Vkr_WanJiaPaiMing", {best_players, RequestKind::looks}},
    {"Vkr_HQ_JY_PM", {most_voted, RequestKind::looks}},
    {"Vkr_CD_JY", {vote, RequestKind::books}},
};
