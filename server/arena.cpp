// The arena's champion and the ladder.

#include "match/shared_tables.h"
#include "net/typed_text.h"
#include "server/hall.h"

using engine::List;

namespace {

constexpr int longest_fight = 180; // seconds in which a challenge has to be won
constexpr int most_supports = 10, shown_supporters = 5;
constexpr int champion_reward = 1000, defence_reward = 10, concession_reward = 50; // star energy
constexpr int ladder_cards_dealt = 4, ladder_reach = 12; // how many ranks above a player a refresh draws from

constexpr int below_all = 1 << 30; // a rank that is worse than all others

struct Champion {
    int reign = 0, account = 0, record = 0, streak = 0, supports = 0;
    std::string speech;
    List<std::string> supporters;
};

// The day of the next settlement, as yyyymmdd.
int next_settlement(const engine::Date& now)
{
    bool settled = now.hour > 20 || (now.hour == 20 && now.minute >= settlement_minute(now));
    return days_after(now, settled ? 1 : 0);
}

// Ends the reign of whoever was champion at a settlement, and pays them.
void end_old_reigns(Hall& hall)
{
    int next = next_settlement(hall.now());
    hall.database.run(
        "INSERT INTO arena_rewards SELECT account, ? FROM reigns WHERE over = 0 AND day < ?", champion_reward, next);
    hall.database.run("UPDATE reigns SET over = 1 WHERE over = 0 AND day < ?", next);
}

std::optional<Champion> champion(Hall& hall)
{
    end_old_reigns(hall);
    auto rows = hall.database.query(
        "SELECT id, account, record, streak, supports, speech, supporters FROM reigns WHERE over = 0 ORDER BY id DESC LIMIT 1");
    if (!rows.next())
        return std::nullopt;
    Champion now{rows.integer(0), rows.integer(1), rows.integer(2), rows.integer(3), rows.integer(4), rows.text(5), {}};
    engine::read_json(rows.text(6), now.supporters);
    return now;
}

// The player's own record of a match, if it is from today and has not challenged the champion yet. An outdated page may ask for
// another one of the player's; only a forged request names somebody else's.
std::optional<角色整局信息存储字典> own_fighter(Request& request, int record)
{
    Hall& hall = request.hall;
    if (hall.database.number(request.id, "SELECT account FROM records WHERE id = ?", record) != request.id)
        throw BadRequest("somebody else's record");
    bool fresh = hall.database.number(0, "SELECT used = 0 AND day = ? FROM records WHERE id = ?", hall.now().number(), record);
    return fresh ? hall.records.fighter(record) : std::nullopt;
}

// The champion's or climber's words. If they are not valid, they stay empty and the game shows words of the hero.
std::string speech_of(const Request& request)
{
    std::string speech = request.read<字体结合数字数组字典>().stsz.get(2);
    return 是一句话(speech, 最长宣言) ? speech : "";
}

// The numbers of a card, the champion's or a ladder opponent's.
namespace on_card {
enum { record, place, streak, avatar, frame, pet, vip, rank, supports_or_record };
}

// Returns none if the player or the record cannot be read.
std::optional<字体结合数字数组字典> card(Hall& hall, int account, int record, const std::string& speech)
{
    auto match = hall.records.fighter(record);
    auto owner = hall.accounts.look_up(account);
    if (!match || !owner)
        return std::nullopt;
    const 账号信息& player = owner->record;
    return 字体结合数字数组字典{
        {match->jsmc, player.zhm, speech}, {record, match->bjpm, 0, player.wjtx, player.txk, match->cw, player.vip, -1, 0}};
}

int rank_of(Hall& hall, int account)
{
    return int(hall.database.number(-1, "SELECT rank FROM ladder WHERE account = ?", account));
}

// The nearest ranks above the player, the closest first. A player without a rank begins below the last one.
List<int> ranks_above(Request& request, int count)
{
    int own = rank_of(request.hall, request.id);
    auto rows = request.hall.database.query(
        "SELECT rank FROM ladder WHERE rank < ? ORDER BY rank DESC LIMIT ?", own > 0 ? own : below_all, count);
    List<int> ranks;
    while (rows.next())
        ranks.add(rows.integer(0));
    return ranks;
}

List<字体结合数字数组字典> deal_ladder_cards(Request& request, const List<int>& ranks)
{
    request.account().notes.ladder_shown = ranks;
    List<字体结合数字数组字典> cards;
    for (int rank : ranks) {
        auto rung = request.hall.database.query("SELECT account, record, speech FROM ladder WHERE rank = ?", rank);
        if (auto one = rung.next() ? card(request.hall, rung.integer(0), rung.integer(1), rung.text(2)) : std::nullopt) {
            one->intsz[on_card::rank] = rank;
            one->intsz[on_card::supports_or_record] = one->intsz[on_card::record];
            cards.add(*one);
        }
    }
    return cards;
}

void today_in_the_arena(Request& request)
{
    Hall& hall = request.hall;
    新版本挑战及擂主天梯数据返回 today;
    auto own =
        hall.database.query("SELECT id FROM records WHERE account = ? AND day = ? AND used = 0 ORDER BY place, id DESC LIMIT 3",
            request.id, hall.now().number());
    while (own.next())
        if (auto match = hall.records.fighter(own.integer(0))) {
            today.zj_sjbh.add(match->sjbh);
            today.zj_jsmc.add(match->jsmc);
            today.zj_pm.add(match->bjpm);
            today.zj_cw.add(match->cw);
        }
    today.lzsj = champion_card(hall);
    today.ttsj = deal_ladder_cards(request, ranks_above(request, ladder_cards_dealt));
    request.reply("Vkr_GXLZSJ", today);
}

bool champion_is_free(const Request& request)
{
    return request.hall.challenger.account == request.id || request.hall.ticks() >= request.hall.challenger.until;
}

void may_challenge(Request& request) { request.reply("Vkr_LT_ZDPDFH", int(champion_is_free(request))); }

// [own record, champion's record, 1 to win or 2 to concede, account]
void challenge_champion(Request& request)
{
    constexpr int to_concede = 2;
    auto fight = request.numbers(3);
    Hall& hall = request.hall;
    auto own = own_fighter(request, fight[0]);
    if (!own)
        return request.acknowledge();
    if (!champion_is_free(request))
        return may_challenge(request); // somebody else was quicker
    auto now = champion(hall);
    if (now && now->account == request.id)
        return request.acknowledge(); // the champion cannot challenge himself
    角色整局信息存储字典 nobody;
    nobody.wjmc = "无"; // the game puts up a champion of its own
    hall.database.run("UPDATE records SET used = 1 WHERE id = ?", fight[0]);
    if (hall.ticks() >= hall.challenger.until) // else it is still his, and keeps the others waiting for no longer than that
        hall.challenger = {request.id, hall.ticks() + longest_fight * ticks_a_second};
    request.account().notes.challenge = {
        .record = fight[0], .against = now ? now->reign : 0, .conceded = fight[2] == to_concede, .tick = hall.ticks()};
    request.reply(
        "Vkr_LT_SJFH", List<角色整局信息存储字典>{*own, now ? hall.records.fighter(now->record).value_or(nobody) : nobody});
}

// Returns the account's present challenge and removes it, so that its result counts only once.
Challenge end_challenge(Request& request, bool ladder)
{
    Challenge challenge = std::exchange(request.account().notes.challenge, {});
    if (request.hall.challenger.account == request.id)
        request.hall.challenger = {};
    return challenge.ladder == ladder ? challenge : Challenge{};
}

void champion_beaten(Request& request)
{
    std::string speech = speech_of(request);
    Challenge challenge = end_challenge(request, false);
    Hall& hall = request.hall;
    if (challenge.record == 0 || challenge.conceded)
        return request.acknowledge();
    if (hall.ticks() - challenge.tick > longest_fight * ticks_a_second)
        return request.acknowledge(挑战超时);
    end_old_reigns(hall);
    hall.database.run("UPDATE reigns SET over = 1 WHERE over = 0");
    hall.database.run("DELETE FROM reigns WHERE supports = 0"); // the others may still owe their supporters a reward
    hall.database.run("INSERT INTO reigns (account, record, speech, day) VALUES (?, ?, ?, ?)", request.id, challenge.record,
        speech, next_settlement(hall.now()));
    ++request.account().record.lzcs;
    request.acknowledge();
}

// What former and present champions have earned since their last login. The caller has to pass it on.
int take_rewards(Database& database, int account)
{
    const auto earned = database.number(0, "SELECT sum(amount) FROM arena_rewards WHERE account = ?", account);
    database.run("DELETE FROM arena_rewards WHERE account = ?", account);
    return int(earned);
}

void champion_defended(Request& request)
{
    Challenge challenge = end_challenge(request, false);
    auto now = champion(request.hall);
    if (challenge.record != 0 && now && now->reign == challenge.against) {
        request.hall.database.run("UPDATE reigns SET streak = streak + 1 WHERE id = ?", now->reign);
        // Added to what he has, since every login looks through all rows.
        const int earned = take_rewards(request.hall.database, now->account) + defence_reward;
        request.hall.database.run("INSERT INTO arena_rewards VALUES (?, ?)", now->account, earned);
    }
    if (challenge.conceded)
        request.account().notes.arena_reward += concession_reward;
    request.acknowledge();
}

// When a reign is over, its supporters are paid: each support earns one for each win that came after it.
void reward_supports(Hall& hall, Account& account)
{
    auto& notes = account.notes;
    auto reign = hall.database.query("SELECT streak FROM reigns WHERE id = ? AND over = 1", notes.supported_reign);
    if (!reign.next())
        return;
    if (int reward = notes.supports * reign.integer(0) - notes.wins_before_supports; reward > 0) {
        notes.rewarded_supports += notes.supports;
        notes.support_reward += reward;
    }
    notes.supported_reign = notes.supports = notes.wins_before_supports = 0;
}

// [account, record of the champion on the page]. Older games send only the account, and support whoever is there.
void support_champion(Request& request)
{
    auto now = champion(request.hall);
    List<int> named;
    engine::read_json(request.message.xx, named);
    if (named.size() > 1 && (!now || now->record != named[1]))
        return request.reply("Vkr_LTZCFH", int(擂主已换));
    Account& account = request.account();
    auto& notes = account.notes;
    // Counted down even if the support is refused below, because the game has done the same.
    int price = --account.record.ttmfcs < 0 ? 支持擂主价格 : 0;
    reward_supports(request.hall, account);
    if (!now || account.record.xn < price)
        return request.acknowledge();
    if (notes.supports >= most_supports)
        return request.reply("Vkr_LTZCFH", int(支持已满));
    account.add_energy(-price);
    notes.supported_reign = now->reign;
    ++notes.supports;
    notes.wins_before_supports += now->streak;
    now->supporters.insert(0, account.record.zhm);
    now->supporters.resize(std::min(now->supporters.size(), shown_supporters));
    request.hall.database.run("UPDATE reigns SET supports = supports + 1, supporters = ? WHERE id = ?",
        engine::write_json(now->supporters), now->reign);
    request.reply("Vkr_LTZCFH", int(支持成功));
}

void supporters(Request& request)
{
    auto now = champion(request.hall);
    request.reply("Vkr_LZ_ZCZ", now ? now->supporters : List<std::string>());
}

void frequent_champions(Request& request)
{
    字体结合数字数组字典 ranking;
    auto rows = request.hall.database.query(
        "SELECT id FROM accounts ORDER BY iif(json_valid(record), json_extract(record, '$.lzcs'), -1) DESC, id LIMIT 3");
    while (rows.next())
        if (auto player = request.hall.accounts.look_up(rows.integer(0))) {
            ranking.stsz.add(player->record.zhm);
            for (int number : {player->record.lzcs, player->record.wjtx, player->record.txk})
                ranking.intsz.add(number);
        }
    ranking.stsz.resize(3);
    ranking.intsz.resize(9);
    request.reply("Vkr_LeiTaiPMFH", ranking);
}

bool may_still_fight(const Request& request)
{
    return request.hall.database.number(0, "SELECT count(*) FROM records WHERE account = ? AND day = ? AND used = 0", request.id,
               request.hall.now().number())
        > 0;
}

// Deals other opponents, preferably those who were not on the last cards. It costs nothing if there are no others, or if the
// player has no record left to fight them.
void other_opponents(Request& request)
{
    Account& account = request.account();
    auto is_new = [&](int rank) { return !account.notes.ladder_shown.contains(rank); };
    List<int> ranks = ranks_above(request, ladder_reach);
    if (account.record.xn < 天梯刷新价格 || std::ranges::none_of(ranks, is_new) || !may_still_fight(request))
        return request.acknowledge();
    account.add_energy(-天梯刷新价格);
    for (int i = 1; i < ranks.size(); ++i)
        std::swap(ranks[i], ranks[request.hall.dice.between(0, i + 1)]);
    std::ranges::stable_partition(ranks, is_new);
    ranks.resize(std::min(ranks.size(), ladder_cards_dealt));
    std::ranges::sort(ranks, std::greater());
    request.reply("Vkr_GXTT", deal_ladder_cards(request, ranks));
}

// [own record, opponent's record]
void challenge_on_ladder(Request& request)
{
    auto fight = request.numbers(2);
    Hall& hall = request.hall;
    int rank = int(hall.database.number(0, "SELECT rank FROM ladder WHERE record = ?", fight[1]));
    auto own = own_fighter(request, fight[0]), opponent = hall.records.fighter(fight[1]);
    if (!ranks_above(request, ladder_reach).contains(rank) || !own || !opponent)
        return request.acknowledge(); // the ranks have changed since the cards were dealt
    request.account().notes.challenge = {.record = fight[0], .against = rank, .ladder = true, .tick = hall.ticks()};
    request.reply("Vkr_TT_SJFH", List<角色整局信息存储字典>{*own, *opponent});
}

// The winner takes the rank, and everybody from there down to the winner's old rank moves down by one.
void climb(Database& database, int account, int record, const std::string& speech, int to)
{
    int from = int(database.number(-1, "SELECT rank FROM ladder WHERE account = ?", account));
    if (from != -1 && from <= to)
        return database.run("UPDATE ladder SET record = ?, speech = ? WHERE account = ?", record, speech, account);
    database.run("DELETE FROM ladder WHERE account = ?", account);
    int last = from == -1 ? below_all : from;
    // In two steps over negative ranks, because no two rows may have the same rank at any moment.
    database.run("UPDATE ladder SET rank = -rank - 1 WHERE rank >= ? AND rank < ?", to, last);
    database.run("UPDATE ladder SET rank = -rank WHERE rank < 0");
    database.run("INSERT INTO ladder VALUES (?, ?, ?, ?)", to, account, record, speech);
}

void ladder_won(Request& request)
{
    std::string speech = speech_of(request);
    Challenge challenge = end_challenge(request, true);
    if (challenge.record != 0)
        climb(request.hall.database, request.id, challenge.record, speech, challenge.against);
    request.account().record.ttpm = rank_of(request.hall, request.id);
    request.acknowledge();
}

void ladder_board(Request& request)
{
    Hall& hall = request.hall;
    字体结合数字数组字典 board;
    auto best = hall.database.query("SELECT account, record FROM ladder ORDER BY rank LIMIT 3");
    while (best.next())
        if (auto one = card(hall, best.integer(0), best.integer(1), "")) {
            board.stsz.add(one->stsz[1]);
            board.stsz.add(one->stsz[0]);
            for (int number : {on_card::avatar, on_card::frame, on_card::vip})
                board.intsz.add(one->intsz[number]);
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

字体结合数字数组字典 champion_card(Hall& hall)
{
    auto now = champion(hall);
    auto shown = now ? card(hall, now->account, now->record, now->speech) : std::nullopt;
    if (!shown)
        return {{"", "", ""}, {-1, 0, 0, 1, 1, 0, 0, 0, 0}};
    shown->intsz[on_card::streak] = now->streak;
    shown->intsz[on_card::supports_or_record] = now->supports;
    return *shown;
}

void deliver(Hall& hall, Account& account, bool new_day)
{
    auto& [id, record, notes] = account;
    end_old_reigns(hall);
    record.ltjl += take_rewards(hall.database, id);
    reward_supports(hall, account);
    close_old_bet(account, hall.now());
    record.ltjl += std::exchange(notes.arena_reward, 0);
    record.ltzcjl += std::exchange(notes.support_reward, 0);
    record.ltzccs += std::exchange(notes.rewarded_supports, 0);
    refill_double_points(account, hall.seconds() / 60);
    record.ttpm = rank_of(hall, id);
    if (new_day)
        record.ttjsjl += ladder_reward(record.ttpm);
    record.fwqpm = season_rank(hall, record.jf);
}

const RequestKinds arena_requests{
    {"Vkr_LT_SJ", {today_in_the_arena, RequestKind::notes}},
    {"Vkr_LT_ZDPD", {may_challenge, RequestKind::looks}},
    {"Vkr_LT_PK", {challenge_champion, RequestKind::books}},
    {"Vkr_LT_Win", {champion_beaten, RequestKind::books}},
    {"Vkr_LT_Lose", {champion_defended, RequestKind::books}},
    {"VKR_LZZC", {support_champion, RequestKind::books}},
    {"Vkr_LZ_ZC", {supporters, RequestKind::notes}},
    {"Vkr_LeiTaiPaiMing", {frequent_champions, RequestKind::looks}},
    {"Vkr_TT_SX", {other_opponents, RequestKind::books}},
    {"Vkr_TT_PK", {challenge_on_ladder, RequestKind::books}},
    {"Vkr_TT_Win", {ladder_won, RequestKind::books}},
    {"Vkr_TTPMN", {ladder_board, RequestKind::looks}},
    {"Vkr_TTJL", {claim<&账号信息::ttjsjl>, RequestKind::books}},
    {"Vkr_LeiTaiJiangLi", {claim<&账号信息::ltjl>, RequestKind::books}},
    {"Vkr_LTZCJL", {claim<&账号信息::ltzcjl>, RequestKind::books}},
};
