// Opponents for a match, the finished match, its rewards.

#include "engine/log.h"
#include "match/shared_tables.h"
#include "server/hall.h"

using engine::List;

namespace {

constexpr int no_saved_match = -1; // the identifier of none, so that no device resumes a match that is booked

// [eight schools, referee rules, points, account, difficulty + 1 or 0]
void find_opponents(Request& request)
{
    auto match = request.numbers(12);
    if (request.hall.rooms.playing(request.id))
        return request.acknowledge(); // the room has its records already
    request.account().notes.match_under_way = true;
    if (int& daily = request.account().record.mrdl; daily == 2)
        daily = 0; // who plays without choosing a name keeps the one that was given
    int difficulty = std::clamp(match[11], 0, 9);
    int points = request.account().record.jf + (difficulty > 0 ? (difficulty - 4) * 400 : 0);
    auto opponents = request.hall.records.opponents(request.id, points, match[8] == 1, 7);
    角色整局信息存储字典 nobody;
    nobody.wjmc = "无";
    while (opponents.size() < 7)
        opponents.add(nobody); // the game makes these up itself
    request.reply("Vkr_YouXiMoShi", 0);
    request.reply("Vkr_PiPeiShuJu", opponents);
}

struct Band {
    int up_to;                 // points
    int loss[4], ox_relief[4]; // by place 5 to 8
};
constexpr Band losses[] = {
    {1500, {0, 0, 10, 10}, {0, 0, 0, 0}},
    {3999, {7, 15, 25, 50}, {3, 7, 12, 25}},
    {1 << 30, {15, 30, 50, 100}, {7, 15, 25, 50}},
};

int gain(int place, int points)
{
    constexpr int gains[4] = {100, 50, 30, 15}, high_gains[4] = {50, 25, 15, 7};
    return place < 1 || place > 4 ? 0 : (points >= 7000 ? high_gains : gains)[place - 1];
}

// The lowest band loses the same whatever is in use.
int points_lost(int place, int points, double factor, bool ox)
{
    for (const Band& band : losses)
        if (points <= band.up_to) {
            if (&band == &losses[0])
                return band.loss[place - 5];
            return int(band.loss[place - 5] * factor - (ox ? band.ox_relief[place - 5] : 0));
        }
    return 0;
}

void change_points(Account& account, int place, int hero, bool item5, bool ox, bool first_win)
{
    auto& record = account.record;
    int before = record.jf;
    double factor = item5 ? 1.5 : 1;
    int change = 0;
    if (place <= 4) {
        int won = gain(place, before);
        change = int(won * factor + (ox ? won : 0)) + (first_win ? 100 : 0);
        if (before >= 每日挑战积分 && record.ljnl >= 1) {
            int bonus = std::min(won, record.ljnl);
            record.ljnl -= bonus;
            change += bonus;
        }
    } else {
        change = -points_lost(place, before, factor, ox);
    }
    record.jf = std::max(0, before + change);
    record.jsjf[hero] += std::max(change, 0);
}

// Wins into the top four in a row fill the day's pool; a loss ends the run.
void go_on_with_daily_challenge(Account& account, int place, int points)
{
    auto& record = account.record;
    if (place > 4) {
        record.pwjlcs = record.pwlscs = 0;
    } else if (points >= 每日挑战积分 && record.pwjlcs >= 1) {
        if (每日挑战星能池(++record.pwlscs, points) >= 6400) {
            account.add_energy(6400);
            record.pwjlcs = record.pwlscs = 0;
        }
    }
}

void count_use(Database& database, int kind, int number, int place)
{
    database.run("INSERT INTO uses VALUES (?1, ?2, 1, ?3, ?4) ON CONFLICT DO UPDATE SET total = total + 1, firsts = firsts + ?3, "
                 "fours = fours + ?4",
        kind, number, int(place == 1), int(place <= 4));
}

void count_items(Request& request, const 角色整局信息存储字典& match, int place)
{
    auto& record = request.account().record;
    List<int>* equipment[] = {&record.zb1cs, &record.zb2cs, &record.zb3cs, &record.zb3cs};
    List<int>* relics[] = {&record.yw1cs, &record.yw2cs, &record.yw3cs};
    auto count = [&](int kind, int tier, int code, List<int>& own) {
        if (code < 0 || code >= own.size())
            return;
        ++own[code];
        count_use(request.hall.database, kind, 40 * tier + code, place);
    };
    for (int i = 0; i < 4; ++i)
        count(1, std::min(i, 2), match.zbxz[i], *equipment[i]);
    if (match.sjbh != 1) // the mouse has items of its own
        for (int i = 0; i < 3; ++i)
            count(2, i, match.ywxz[i], *relics[i]);
}

void take_match(Request& request)
{
    auto match = request.read<角色整局信息存储字典>();
    if (查找角色编号(match.jsmc) < 0)
        throw BadRequest("no match");
    Account& account = request.account();
    auto& [id, record, notes] = account;
    if (!std::exchange(notes.match_under_way, false))
        return request.acknowledge(对局已记录); // a match has one result
    record.cdbsf = no_saved_match;
    match.wjmc = "player"; // a record without a name would count as an empty seat
    整理对局记录(match);
    int hero = 查找角色编号(match.jsmc), place = std::clamp(match.bjpm % 100, 1, 8);
    if (!match.hqkplpj.empty()) // without a card it would be no opponent for anybody
        request.hall.records.add(account, match, request.hall.now());

    count_use(request.hall.database, 0, hero, place);
    count_items(request, match, place);
    ++notes.matches;
    notes.firsts += place == 1;
    notes.fours += place <= 4;
    ++notes.hero_matches[hero];
    record.cj += place == 1;
    record.sc += place <= 4;
    bool first_win = place == 1 && record.jszgzj[hero] != 1;
    if (match.yxms != 1) {
        int before = record.jf;
        change_points(account, place, hero, match.bjpm >= 100, match.sjbh == 2, first_win);
        go_on_with_daily_challenge(account, place, before);
        record.jszhcj[hero] = std::max(record.jszhcj[hero], record.jf);
    }
    if (int& best = record.jszgzj[hero]; best == 0 || place < best)
        best = place;
    notes.settlement_due = true;
    request.acknowledge(对局已记录);
}

// [account, kind, amount, kind, amount, …]. The first three matches of a day count double, as the game shows.
void take_rewards(Request& request)
{
    auto rewards = request.numbers(1);
    Account& account = request.account();
    if (std::exchange(account.notes.settlement_due, false)) {
        int times = account.record.jrzdcs <= 2 ? 2 : 1;
        List<int> kinds;
        for (int i = 1; i + 1 < std::min(rewards.size(), 11); i += 2) {
            int kind = rewards[i], most = kind == 物品::星能 ? 200 : 8;
            if (kind <= 物品::星能 && add_once(kinds, kind)) // pets and frames are not for the game to claim
                account.add(kind, times * std::clamp(rewards[i + 1], 0, most));
        }
        ++account.record.jrzdcs;
    }
    request.acknowledge();
}

void use_item(Request& request)
{
    auto use = request.numbers(3);
    auto& items = request.account().record.djcs;
    if (use[1] >= 0 && use[1] < items.size())
        items[use[1]] = std::max(0, items[use[1]] - std::clamp(use[2], 0, 4));
    request.acknowledge();
}

} // namespace

const RequestKinds match_requests{
    {"Vkr_KaiShiLiuPai", {find_opponents, RequestKind::notes}},
    {"Vkr_DJ_XH", {use_item, RequestKind::books}},
    {"Vkr_XinXiChuanShu", {take_match, RequestKind::books}},
    {"Vkr_PiPeiShuJuFanHui", {[](Request& request) { request.acknowledge(对手战绩已记录); }, RequestKind::looks}},
    {"Vkr_JSJL", {take_rewards, RequestKind::books}},
    {"Vkr_FQCD", {[](Request& request) { ++request.account().record.tpcs; }, RequestKind::notes}},
    {"Vkr_Bug_FK",
        {[](Request& request) { engine::log_warning("A game reports an impossible state: " + for_the_log(request.message.xx)); },
            RequestKind::looks}},
};
