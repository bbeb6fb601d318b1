// The arena's champion and the ladder.

#include "server/hall.h"

using engine::List;

namespace {

constexpr int longest_fight = 180; // seconds in which a challenge has to be won
constexpr int most_supports = 10, shown_supporters = 5, longest_speech = 200;
constexpr int refresh_price = 100, support_price = 10;

struct Champion {
    int reign = 0, account = 0, record = 0, streak = 0, supports = 0;
    std::string speech;
    List<std::string> supporters;
};

// A reign ends with its day, at the minute of the settlement.
void end_old_reigns(Hall& hall)
{
    engine::Date now = hall.now();
    bool settled = now.hour > 20 || (now.hour == 20 && now.minute >= settlement_minute(now));
    int newest_day_over = settled ? now.number() : now.number() - 1;
    hall.database.run("INSERT INTO arena_rewards SELECT account, 1000 FROM reigns WHERE over = 0 AND day <= ?", newest_day_over);
    hall.database.run("UPDATE reigns SET over = 1 WHERE over = 0 AND day <= ?", newest_day_over);
}

std::optional<Champion> champion(Hall& hall)
{
    auto rows = hall.database.query(
        "SELECT id, account, record, streak, supports, speech, supporters FROM reigns WHERE over = 0 ORDER BY id DESC LIMIT 1");
    if (!rows.next())
        return std::nullopt;
    Champion now{rows.integer(0), rows.integer(1), rows.integer(2), rows.integer(3), rows.integer(4), rows.text(5), {}};
    engine::read_json(rows.text(6), now.supporters);
    return now;
}

bool owns(Request& request, int record)
{
    return request.hall.database.number(0, "SELECT count(*) FROM records WHERE id = ? AND account = ?", record, request.id) > 0;
}

// What the cards of both modes show of a record.
字体结合数字数组字典 card(Hall& hall, int account, int record, const std::string& speech)
{
    auto match = hall.records.fighter(record);
    auto player = hall.accounts.load(account).record;
    字体结合数字数组字典 card;
    card.stsz = {match ? match->jsmc : "", player.zhm, speech};
    card.intsz = {record, match ? match->bjpm : 1, 0, player.wjtx, player.txk, match ? match->cw : 0, player.vip, -1, 0};
    return card;
}

// Four opponents just above the player; whoever is not ranked begins at the foot.
List<字体结合数字数组字典> ladder_cards(Request& request, int own_rank, bool others)
{
    struct Rung {
        int rank, account, record;
        std::string speech;
    };
    std::vector<Rung> rungs;
    {
        int below = own_rank > 0 ? own_rank : 1 << 30;
        auto rows =
            request.hall.database.query("SELECT rank, account, record, speech FROM ladder WHERE rank < ? AND account != ? "
                                        "ORDER BY rank DESC LIMIT 8",
                below, request.id);
        while (rows.next())
            rungs.push_back({rows.integer(0), rows.integer(1), rows.integer(2), rows.text(3)});
    }
    if (others && rungs.size() > 4)
        rungs.erase(rungs.begin(), rungs.begin() + int(rungs.size() - 4));
    if (rungs.size() > 4)
        rungs.resize(4);
    List<字体结合数字数组字典> cards;
    for (const Rung& rung : rungs) {
        auto one = card(request.hall, rung.account, rung.record, rung.speech);
        one.intsz[7] = rung.rank;
        one.intsz[8] = rung.record;
        cards.add(one);
    }
    return cards;
}

int rank_of(Hall& hall, int account)
{
    return int(hall.database.number(-1, "SELECT rank FROM ladder WHERE account = ?", account));
}

void today_in_the_arena(Request& request)
{
    Hall& hall = request.hall;
    end_old_reigns(hall);
    新版本挑战及擂主天梯数据返回 today;
    List<int> own;
    {
        auto rows = hall.database.query(
            "SELECT id FROM records WHERE account = ? AND day = ? AND used = 0 ORDER BY place, id DESC LIMIT 3", request.id,
            hall.now().number());
        while (rows.next())
            own.add(rows.integer(0));
    }
    for (int id : own) {
        auto match = *hall.records.fighter(id);
        today.zj_sjbh.add(id);
        today.zj_jsmc.add(match.jsmc);
        today.zj_pm.add(match.bjpm);
        today.zj_cw.add(match.cw);
    }
    if (auto now = champion(hall)) {
        today.lzsj = card(hall, now->account, now->record, now->speech);
        today.lzsj.intsz[2] = now->streak;
        today.lzsj.intsz[8] = now->supports;
    } else {
        today.lzsj.stsz.resize(3);
        today.lzsj.intsz = {-1, 0, 0, 1, 1, 0, 0, 0, 0};
    }
    today.ttsj = ladder_cards(request, rank_of(hall, request.id), false);
    request.reply("Vkr_GXLZSJ", today);
}

void may_challenge(Request& request)
{
    request.reply("Vkr_LT_ZDPDFH", int(request.hall.ticks() >= request.hall.champion_busy_until));
}

// [own record, champion's record, 1, account]
void challenge_champion(Request& request)
{
    int own = request.numbers(3)[0];
    Hall& hall = request.hall;
    if (!owns(request, own))
        throw BadRequest("somebody else's record");
    end_old_reigns(hall);
    auto now = champion(hall);
    角色整局信息存储字典 nobody;
    nobody.wjmc = "无"; // the game puts up a champion of its own
    List<角色整局信息存储字典> both{*hall.records.fighter(own), now ? *hall.records.fighter(now->record) : nobody};
    hall.database.run("UPDATE records SET used = 1 WHERE id = ?", own);
    hall.champion_busy_until = hall.ticks() + 10 * longest_fight;
    request.account().notes.challenge = {own, now ? now->reign : 0, false, hall.seconds()};
    request.reply("Vkr_LT_SJFH", both);
}

// The challenge that this account has under way; it counts once.
Challenge end_challenge(Request& request, bool ladder)
{
    Challenge challenge = std::exchange(request.account().notes.challenge, {});
    if (!ladder)
        request.hall.champion_busy_until = 0;
    return challenge.ladder == ladder ? challenge : Challenge{};
}

void champion_beaten(Request& request)
{
    auto report = request.read<字体结合数字数组字典>();
    Challenge challenge = end_challenge(request, false);
    Hall& hall = request.hall;
    if (challenge.record == 0)
        return request.acknowledge();
    if (hall.seconds() - challenge.second > longest_fight)
        return request.acknowledge(81);
    end_old_reigns(hall);
    hall.database.run("UPDATE reigns SET over = 1 WHERE over = 0");
    hall.database.run("INSERT INTO reigns (account, record, speech, day) VALUES (?, ?, ?, ?)", request.id, challenge.record,
        report.stsz.get(2).substr(0, longest_speech), hall.now().number());
    ++request.account().record.lzcs;
    request.acknowledge();
}

void champion_defended(Request& request)
{
    Challenge challenge = end_challenge(request, false);
    auto now = champion(request.hall);
    if (challenge.record != 0 && now && now->reign == challenge.against) {
        request.hall.database.run("UPDATE reigns SET streak = streak + 1 WHERE id = ?", now->reign);
        request.hall.database.run("INSERT INTO arena_rewards VALUES (?, 10)", now->account);
    }
    request.acknowledge();
}

void support_champion(Request& request)
{
    Account& account = request.account();
    auto& notes = account.notes;
    auto now = champion(request.hall);
    bool paid = account.record.ttmfcs <= 0;
    if (!now || (paid && account.record.xn < support_price))
        return request.acknowledge();
    if (notes.supported_reign != now->reign) {
        notes.supported_reign = now->reign;
        notes.supports = notes.wins_before_supports = 0;
    }
    if (notes.supports >= most_supports)
        return request.reply("Vkr_LTZCFH", 1);
    --account.record.ttmfcs;
    if (paid)
        account.add_energy(-support_price);
    ++notes.supports;
    notes.wins_before_supports += now->streak;
    now->supporters.insert(0, account.record.zhm);
    now->supporters.resize(std::min(now->supporters.size(), shown_supporters));
    request.hall.database.run("UPDATE reigns SET supports = supports + 1, supporters = ? WHERE id = ?",
        engine::write_json(now->supporters), now->reign);
    request.reply("Vkr_LTZCFH", 0);
}

void supporters(Request& request)
{
    auto now = champion(request.hall);
    request.reply("Vkr_LZ_ZCZ", now ? now->supporters : List<std::string>());
}

void frequent_champions(Request& request)
{
    字体结合数字数组字典 ranking;
    auto rows =
        request.hall.database.query("SELECT name, json_extract(record, '$.lzcs') AS times, json_extract(record, '$.wjtx'), "
                                    "json_extract(record, '$.txk') FROM accounts ORDER BY times DESC, id LIMIT 3");
    while (rows.next()) {
        ranking.stsz.add(rows.text(0));
        for (int column : {1, 2, 3})
            ranking.intsz.add(rows.integer(column));
    }
    ranking.stsz.resize(3);
    ranking.intsz.resize(9);
    request.reply("Vkr_LeiTaiPMFH", ranking);
}

void other_opponents(Request& request)
{
    if (request.account().record.xn < refresh_price)
        return request.acknowledge();
    request.account().add_energy(-refresh_price);
    request.reply("Vkr_GXTT", ladder_cards(request, rank_of(request.hall, request.id), true));
}

// [own record, opponent's record]
void challenge_on_ladder(Request& request)
{
    auto fight = request.numbers(2);
    Hall& hall = request.hall;
    int rank = int(hall.database.number(0, "SELECT rank FROM ladder WHERE record = ?", fight[1]));
    if (!owns(request, fight[0]))
        throw BadRequest("somebody else's record");
    if (rank == 0)
        return request.acknowledge(); // moved on since the cards were dealt
    request.account().notes.challenge = {fight[0], rank, true, hall.seconds()};
    request.reply("Vkr_TT_SJFH", List<角色整局信息存储字典>{*hall.records.fighter(fight[0]), *hall.records.fighter(fight[1])});
}

// The winner takes the place, and everybody down to the winner's old one moves a step.
void climb(Database& database, int account, int record, const std::string& speech, int to)
{
    int from = int(database.number(-1, "SELECT rank FROM ladder WHERE account = ?", account));
    if (from != -1 && from <= to)
        return database.run("UPDATE ladder SET record = ?, speech = ? WHERE account = ?", record, speech, account);
    database.run("DELETE FROM ladder WHERE account = ?", account);
    int last = from == -1 ? 1 << 30 : from;
    // By way of negative ranks, since no two rows may share one even for a moment.
    database.run("UPDATE ladder SET rank = -rank - 1 WHERE rank >= ? AND rank < ?", to, last);
    database.run("UPDATE ladder SET rank = -rank WHERE rank < 0");
    database.run("INSERT INTO ladder VALUES (?, ?, ?, ?)", to, account, record, speech);
}

void ladder_won(Request& request)
{
    auto report = request.read<字体结合数字数组字典>();
    Challenge challenge = end_challenge(request, true);
    if (challenge.record != 0)
        climb(
            request.hall.database, request.id, challenge.record, report.stsz.get(2).substr(0, longest_speech), challenge.against);
    request.account().record.ttpm = rank_of(request.hall, request.id);
    request.acknowledge();
}

void ladder_board(Request& request)
{
    Hall& hall = request.hall;
    字体结合数字数组字典 board;
    List<int> accounts, records;
    {
        auto rows = hall.database.query("SELECT account, record FROM ladder ORDER BY rank LIMIT 3");
        while (rows.next()) {
            accounts.add(rows.integer(0));
            records.add(rows.integer(1));
        }
    }
    for (int i = 0; i < accounts.size(); ++i) {
        auto one = card(hall, accounts[i], records[i], "");
        board.stsz.add(one.stsz[1]);
        board.stsz.add(one.stsz[0]);
        for (int number : {3, 4, 6})
            board.intsz.add(one.intsz[number]);
    }
    board.stsz.resize(6);
    board.intsz.resize(9);
    auto own = hall.records.fighter(int(hall.database.number(0, "SELECT record FROM ladder WHERE account = ?", request.id)));
    board.stsz.add(own ? own->jsmc : "");
    request.reply("TTPMFH", board);
}

template <int 账号信息::*reward>
void claim(Request& request)
{
    Account& account = request.account();
    account.add_energy(std::exchange(account.record.*reward, 0));
    if (reward == &账号信息::ltzcjl)
        account.record.ltzccs = 0;
    request.acknowledge();
}

int ladder_reward(int rank) { return rank < 1 ? 0 : std::max(50, 550 - 50 * rank); }

} // namespace

void deliver(Hall& hall, Account& account, bool new_day)
{
    auto& [id, record, notes] = account;
    end_old_reigns(hall);
    record.ltjl += int(hall.database.number(0, "SELECT sum(amount) FROM arena_rewards WHERE account = ?", id));
    hall.database.run("DELETE FROM arena_rewards WHERE account = ?", id);

    // A reign that is over pays those who stood by it: ten for each win since each support.
    if (notes.supports > 0) {
        auto rows = hall.database.query("SELECT streak, over FROM reigns WHERE id = ?", notes.supported_reign);
        if (rows.next() && rows.integer(1) == 1) {
            record.ltzccs = notes.supports;
            record.ltzcjl += notes.supports * rows.integer(0) - notes.wins_before_supports;
            notes.supports = notes.wins_before_supports = 0;
        }
    }
    record.ttpm = rank_of(hall, id);
    if (new_day)
        record.ttjsjl += ladder_reward(record.ttpm);
    record.fwqpm = int(hall.database.number(0, "SELECT count(*) FROM accounts WHERE points > ?", record.jf)) + 1;
}

const RequestKinds arena_requests{
    {"Vkr_LT_SJ", {today_in_the_arena, RequestKind::books}},
    {"Vkr_LT_ZDPD", {may_challenge, RequestKind::looks}},
    {"Vkr_LT_PK", {challenge_champion, RequestKind::books}},
    {"Vkr_LT_Win", {champion_beaten, RequestKind::books}},
    {"Vkr_LT_Lose", {champion_defended, RequestKind::books}},
    {"VKR_LZZC", {support_champion, RequestKind::books}},
    {"Vkr_LZ_ZC", {supporters, RequestKind::looks}},
    {"Vkr_LeiTaiPaiMing", {frequent_champions, RequestKind::looks}},
    {"Vkr_TT_SX", {other_opponents, RequestKind::books}},
    {"Vkr_TT_PK", {challenge_on_ladder, RequestKind::books}},
    {"Vkr_TT_Win", {ladder_won, RequestKind::books}},
    {"Vkr_TTPMN", {ladder_board, RequestKind::looks}},
    {"Vkr_TTJL", {claim<&账号信息::ttjsjl>, RequestKind::books}},
    {"Vkr_LeiTaiJiangLi", {claim<&账号信息::ltjl>, RequestKind::books}},
    {"Vkr_LTZCJL", {claim<&账号信息::ltzcjl>, RequestKind::books}},
};
