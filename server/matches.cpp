// Opponents for a match, the finished match, its rewards.

#include "engine/log.h"
#include "match/ranked_points.h"
#include "match/shared_tables.h"
#include "server/hall.h"
#include "server/made_matches.h"

using engine::List;

namespace {

constexpr std::size_t longest_match = 32 << 10; // twice what one with a thousand purchases takes
constexpr int escapes_kept = 100;               // whose points can still be given back

// [eight schools, referee rules, points, account, difficulty + 1 or 0]
void find_opponents(Request& request)
{
    auto match = request.numbers(12);
    const Setting setting{{match.begin(), match.begin() + 8}, match[8] == 1};
    if (!是一局流派(setting.schools))
        throw BadRequest("no eight schools");
    if (request.hall.rooms.playing(request.id))
        return request.acknowledge(); // a room gets its records from the server in another way
    request.account().notes.match_under_way = true;
    if (int& daily = request.account().record.mrdl; daily == 2)
        daily = 0; // a player who has not chosen a name keeps the given one
    int difficulty = std::clamp(match[11], 0, 9);
    int points = request.account().record.jf + (difficulty > 0 ? (difficulty - 4) * 400 : 0);
    auto opponents = request.hall.records.opponents(request.account(), points, setting.mouse, 7);
    List<int> heroes;
    for (const auto& opponent : opponents)
        heroes.add(查找角色编号(opponent.jsmc));
    for (auto& [player, played] : request.hall.own_players.play(7 - opponents.size(), points, setting, heroes))
        opponents.add(std::move(played));
    List<int>& met = request.account().notes.met;
    for (const auto& opponent : opponents)
        met.insert(0, opponent.sjbh);
    met.resize(std::min(met.size(), 20 * 7));
    request.reply("Vkr_YouXiMoShi", 0);
    request.reply("Vkr_PiPeiShuJu", opponents);
}

void change_points(Account& account, int place, int hero, 积分规则 rules)
{
    auto& record = account.record;
    const int change = 结算排位(record, place, record.jf, hero, rules).变化;
    record.jf = std::max(0, record.jf + change);
    record.jsjf[hero] += std::max(change, 0);
}

void warn(Request& request, const std::string& text)
{
    if (request.hall.logins.log_lines.take(request.address, request.hall.ticks()))
        engine::log_warning(text);
}

// Ends the match that is under way, so that no device can resume it. False when there is none.
bool end_match(Account& account)
{
    if (!std::exchange(account.notes.match_under_way, false))
        return false;
    int& save_identifier = account.record.cdbsf;
    save_identifier = -std::abs(save_identifier) - 1;
    return true;
}

void take_match(Request& request)
{
    auto match = request.read<角色整局信息存储字典>();
    Account& account = request.account();
    auto& [id, record, notes] = account;
    if (!end_match(account))
        return request.acknowledge(对局已记录); // a match is booked only once
    match.wjmc = "player";                      // a record without a name counts as an empty seat
    // Mended and not refused, since the game sends its result until it is taken.
    整理对局记录(
        match, false, [&](const std::string& problem) { warn(request, "A result was mended: " + for_the_log(problem)); });
    const bool item5 = match.bjpm >= 100;
    const int hero = 查找角色编号(match.jsmc), place = match.bjpm = std::clamp(match.bjpm % 100, 1, 8);
    if (!match.hqkplpj.empty()) // without any cards the record is of no use as an opponent
        request.hall.records.add(account, match, request.hall.now());

    request.hall.records.count(account, match, place, match.sjbh == 1);
    record.cj += place == 1;
    record.sc += place <= 4;
    if (match.yxms != 1) {
        const int before = record.jf;
        change_points(account, place, hero, {item5, match.sjbh == 2});
        account.add_energy(推进每日挑战(record, place, before));
        account.rate(hero, place);
        if (int& best = record.jszgzj[hero]; best == 0 || place < best)
            best = place;
    }
    notes.settlement_due = true;
    request.acknowledge(对局已记录);
}

// The player gives up a saved ranked match instead of resuming it. [account, item 5 in use, ox referee]; older games say only the
// account.
void give_up_match(Request& request)
{
    List<int> match;
    engine::read_json(request.message.xx, match);
    Account& account = request.account();
    auto& [id, record, notes] = account;
    if (end_match(account)) {
        const int lost = 放弃失分(record.jf, {match.get(1) > 0, match.get(2) > 0});
        推进每日挑战(record, 8, record.jf);
        record.jf -= lost;
        ++record.tpcs;
        notes.escapes.add(lost);
        if (notes.escapes.size() > escapes_kept)
            notes.escapes.remove_at(0);
    }
    tell_escapes(request);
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
            if (kind <= 物品::星能 && add_once(kinds, kind)) // the game cannot give itself pets or frames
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

void report_bug(Request& request) { warn(request, "A game reports an impossible state: " + for_the_log(request.message.xx)); }

} // namespace

const RequestKinds match_requests{
    {"Vkr_KaiShiLiuPai", {find_opponents, RequestKind::notes}},
    {"Vkr_DJ_XH", {use_item, RequestKind::books}},
    {"Vkr_XinXiChuanShu", {take_match, RequestKind::books, longest_match}},
    {"Vkr_PiPeiShuJuFanHui", {[](Request& request) { request.acknowledge(对手战绩已记录); }, RequestKind::looks}},
    {"Vkr_JSJL", {take_rewards, RequestKind::books}},
    {"Vkr_FQCD", {give_up_match, RequestKind::books}},
    {"Vkr_Bug_FK", {report_bug, RequestKind::looks}},
};
