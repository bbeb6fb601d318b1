// The Sunday gamble: seven records of the week, one bet, six fights.

#include "server/hall.h"

using engine::List;

namespace {

constexpr int contenders = 7, dark_one = 4, bet = 1000, most_clicks = 10, fights = 6;

// The week's seven stay the same from their first request on. The best newest matches of different players.
List<int> this_week(Hall& hall)
{
    int week = monday_of(hall.now());
    List<int> records;
    auto read = [&] {
        auto rows = hall.database.query("SELECT record FROM contenders WHERE week = ? ORDER BY place", week);
        while (rows.next())
            records.add(rows.integer(0));
    };
    read();
    if (records.empty()) {
        hall.database.run("INSERT INTO contenders SELECT ?1, row_number() OVER (ORDER BY day DESC, place, id), id FROM "
                          "(SELECT max(id) AS id, day, place FROM records WHERE mouse = 0 GROUP BY account ORDER BY day DESC, "
                          "place, id LIMIT ?2)",
            week, contenders);
        read();
    }
    return records;
}

bool sunday(Hall& hall) { return hall.now().weekday == 6; }
bool betting_over(Hall& hall) { return hall.now().hour >= 21; }

Bet& bet_of(Request& request)
{
    Bet& placed = request.account().notes.bet;
    if (int week = monday_of(request.hall.now()); placed.week != week) {
        placed = {};
        placed.week = week;
    }
    return placed;
}

List<角色整局信息存储字典> fighters(Hall& hall, const List<int>& ids)
{
    List<角色整局信息存储字典> records;
    for (int id : ids)
        records.add(*hall.records.fighter(id));
    return records;
}

void who_fights(Request& request)
{
    if (sunday(request.hall))
        request.reply("Vkr_DD_SJFH", this_week(request.hall));
    else
        request.reply_text("Vkr_DD_WKQ", "");
}

void stage(Request& request)
{
    const Bet& placed = bet_of(request);
    if (!betting_over(request.hall))
        return request.reply("Vkr_DD_TPJD", List<int>{placed.record, placed.units});
    request.reply("Vkr_DD_JSJD", List<int>{placed.wins, placed.losses, placed.claimed ? 0 : placed.record, placed.paid});
}

// [account, contender, star energy paid]
void place_bet(Request& request)
{
    int record = request.numbers(3)[1];
    Account& account = request.account();
    Bet& placed = bet_of(request);
    int place = this_week(request.hall).index_of(record), price = place == dark_one ? bet / 2 : bet;
    bool possible = sunday(request.hall) && !betting_over(request.hall) && place >= 0
        && (placed.record == 0 || placed.record == record) && placed.clicks < most_clicks && account.record.xn >= price;
    if (possible) {
        placed.record = record;
        placed.units += bet;
        placed.paid += price;
        ++placed.clicks;
        account.add_energy(-price);
    }
    request.acknowledge();
}

// The backed record first, then the others in their order.
void fight(Request& request)
{
    int backed = request.read<int>();
    auto order = this_week(request.hall);
    if (!order.remove(backed))
        throw BadRequest("no contender");
    order.insert(0, backed);
    request.reply("Vkr_DD_ZDSJFH", fighters(request.hall, order));
}

void book_fight(Request& request)
{
    int result = request.numbers(2)[0];
    Bet& placed = bet_of(request);
    if (placed.record != 0 && placed.wins + placed.losses < fights)
        ++(result == 1 ? placed.wins : placed.losses);
    request.acknowledge();
}

void pay_out(Request& request)
{
    constexpr float factors[fights + 1] = {0, 0.3f, 0.7f, 1.0f, 1.3f, 1.7f, 2.0f};
    Bet& placed = bet_of(request);
    if (placed.record != 0 && placed.wins + placed.losses == fights && !std::exchange(placed.claimed, true)) {
        float payout = factors[placed.wins] * float(placed.paid);
        request.account().add_energy(int(payout));
    }
    request.acknowledge();
}

} // namespace

const RequestKinds gamble_requests{
    {"Vkr_DD_SJ", {who_fights, RequestKind::books}},
    {"Vkr_DD_FHNR",
        {[](Request& request) { request.reply("Vkr_DD_KQ_FH", fighters(request.hall, this_week(request.hall))); },
            RequestKind::books}},
    {"Vkr_DD_JDPD", {stage, RequestKind::looks}},
    {"Vkr_DD_TZ", {place_bet, RequestKind::books}},
    {"Vkr_DD_PK", {fight, RequestKind::books}},
    {"Vkr_DD_Save", {book_fight, RequestKind::books}},
    {"Vkr_DD_LQJS", {pay_out, RequestKind::books}},
};
