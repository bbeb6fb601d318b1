// The Sunday gamble: seven records of the week, one bet, six fights.

#include "match/shared_tables.h"
#include "server/hall.h"
#include "server/made_matches.h"

using engine::List;

namespace {

constexpr int contenders = 7, dark_one = 4, most_clicks = 10, fights = 6;
constexpr int sunday = 6, closing_hour = 21;

List<int> contenders_of(Hall& hall, int week)
{
    List<int> records;
    auto rows = hall.database.query("SELECT record FROM contenders WHERE week = ? ORDER BY place", week);
    while (rows.next())
        records.add(rows.integer(0));
    return records;
}

// The seven contenders of the week: the best of the newest matches, each of another player. If there are not enough, the server's
// own players fill the list. It stays the same all week.
List<int> this_week(Hall& hall)
{
    constexpr int candidates = 100, least_points = 1000, most_points = 10000;
    int week = monday_of(hall.now());
    List<int> records = contenders_of(hall, week);
    if (!records.empty())
        return records;
    hall.database.run("DELETE FROM contenders"); // all bets on them are closed by now
    auto enter = [&](int record) {
        records.add(record);
        hall.database.run("INSERT INTO contenders VALUES (?, ?, ?)", week, records.size(), record);
    };
    auto rows = hall.database.query("SELECT id FROM records WHERE id IN (SELECT record FROM newest_records WHERE mouse = 0 "
                                    "ORDER BY record DESC LIMIT ?) AND day >= ? AND account NOT IN (SELECT id FROM accounts "
                                    "WHERE login IS NULL) ORDER BY day DESC, place, id",
        candidates, week);
    while (records.size() < contenders && rows.next())
        if (int record = rows.integer(0); hall.records.fighter(record))
            enter(record);
    const int points = hall.dice.between(least_points, most_points); // so that they are about equally strong
    for (const auto& [player, match] : hall.own_players.play(contenders - records.size(), points, {eight_schools(hall.dice)}))
        enter(hall.records.add(hall.accounts.load(player), match, hall.now()));
    return records;
}

// Bets are taken on Sunday until the evening. After that, the fights can be played and their rewards claimed until the next
// Sunday.
bool betting(const engine::Date& now) { return now.weekday == sunday && now.hour < closing_hour; }
bool being_settled(const Bet& placed, const engine::Date& now)
{
    return placed.record != 0 && (!betting(now) || placed.week != monday_of(now));
}

// The Monday of the week to which the last Sunday belongs.
int week_of_bets(const engine::Date& today)
{
    return today.weekday == sunday ? monday_of(today) : days_after(today, -today.weekday - 7);
}

// The player's bet of this week. An old one is closed first, because the game may have been open since then. Only results and
// claims still count for an old one, because they come from a page that has been open since its week.
Bet& bet_of(Request& request)
{
    close_old_bet(request.account(), request.hall.now());
    return request.account().notes.bet;
}

// The contenders that the page shows: all on a Sunday, and later only for players who have bet on one of them. An empty list says
// that the gamble is closed.
List<int> on_show(Request& request)
{
    if (request.hall.now().weekday == sunday)
        return this_week(request.hall);
    const Bet& placed = request.account().notes.bet;
    const bool current = placed.week == week_of_bets(request.hall.now());
    return current && !placed.claimed ? contenders_of(request.hall, placed.week) : List<int>();
}

List<角色整局信息存储字典> fighters(Hall& hall, const List<int>& ids)
{
    List<角色整局信息存储字典> records;
    for (int id : ids)
        records.add(hall.records.fighter_or_stand_in(id));
    return records;
}

void who_fights(Request& request)
{
    if (auto records = on_show(request); !records.empty())
        request.reply("Vkr_DD_SJFH", records);
    else
        request.reply_text("Vkr_DD_WKQ", "");
}

void show_fighters(Request& request)
{
    if (auto records = on_show(request); !records.empty())
        request.reply("Vkr_DD_KQ_FH", fighters(request.hall, records));
    else
        request.reply_text("Vkr_DD_WKQ", "");
}

void stage(Request& request)
{
    const Bet& placed = bet_of(request);
    if (betting(request.hall.now()))
        return request.reply("Vkr_DD_TPJD", List<int>{placed.record, placed.units});
    request.reply("Vkr_DD_JSJD", List<int>{placed.wins, placed.losses, placed.claimed ? 0 : placed.record, placed.paid});
}

// [account, contender, star energy paid]
void place_bet(Request& request)
{
    int record = request.numbers(3)[1];
    Account& account = request.account();
    Bet& placed = bet_of(request);
    int place = betting(request.hall.now()) ? this_week(request.hall).index_of(record) : -1;
    int price = place == dark_one ? 单次投注 / 2 : 单次投注;
    if (place < 0 || (placed.record != 0 && placed.record != record) || placed.clicks >= most_clicks || account.record.xn < price)
        return show_account(request); // the game has taken the price already: its clock may be slow, or another device has bet
    placed.week = monday_of(request.hall.now());
    placed.record = record;
    placed.units += 单次投注;
    placed.paid += price;
    ++placed.clicks;
    account.add_energy(-price);
    request.acknowledge();
}

// Answers with the contender that the player has bet on, then the others in their order.
void fight(Request& request)
{
    const Bet& placed = bet_of(request);
    if (!being_settled(placed, request.hall.now()))
        return request.acknowledge();
    auto order = contenders_of(request.hall, placed.week);
    order.remove(placed.record);
    order.insert(0, placed.record);
    request.reply("Vkr_DD_ZDSJFH", fighters(request.hall, order));
}

// [1 won or 2 lost, account]
void book_fight(Request& request)
{
    int result = request.numbers(2)[0];
    Bet& placed = request.account().notes.bet;
    if (being_settled(placed, request.hall.now()) && placed.wins + placed.losses < fights)
        ++(result == 1 ? placed.wins : placed.losses);
    request.acknowledge();
}

// What a bet pays. Its stake was earned before, so it does not count as earned again.
int payment(Account& account, const Bet& bet)
{
    const int reward = bet.wins + bet.losses == 0 ? bet.paid : 赌巅奖励(bet.wins, bet.paid);
    account.record.ljxn -= std::min(reward, bet.paid);
    return reward;
}

void pay_out(Request& request)
{
    Account& account = request.account();
    Bet& placed = account.notes.bet;
    if (placed.wins + placed.losses != fights || std::exchange(placed.claimed, true))
        return show_account(request); // a login, perhaps on another device, has settled what the page still shows
    account.add_energy(payment(account, placed));
    request.acknowledge();
}

} // namespace

// A bet of an earlier week can no longer be claimed on its page, so its reward is paid together with the arena's.
void close_old_bet(Account& account, const engine::Date& today)
{
    if (account.notes.bet.week == week_of_bets(today))
        return;
    if (Bet old = std::exchange(account.notes.bet, {}); !old.claimed)
        account.notes.arena_reward += payment(account, old);
}

const RequestKinds gamble_requests{
    {"Vkr_DD_SJ", {who_fights, RequestKind::notes}},
    {"Vkr_DD_FHNR", {show_fighters, RequestKind::notes}},
    {"Vkr_DD_JDPD", {stage, RequestKind::notes}},
    {"Vkr_DD_TZ", {place_bet, RequestKind::books}},
    {"Vkr_DD_PK", {fight, RequestKind::notes}},
    {"Vkr_DD_Save", {book_fight, RequestKind::books}},
    {"Vkr_DD_LQJS", {pay_out, RequestKind::books}},
};
