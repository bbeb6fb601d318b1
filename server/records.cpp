/*
 * Stores finished matches as JSON in the database, hands them out again as opponents or fighters,
 * and keeps the statistics of what was played. `add` writes a record, enters it in newest_records
 * and then thins out the player's old ones; `opponents` searches newest_records instead of all
 * records. Reading back goes through `load`, which leaves out damaged records, so callers must
 * cope with fewer or none. Where no stored record will do, one is made up: with the shared dice
 * for rooms, with dice seeded by the id for bets.
 */
#include "server/records.h"

#include "engine/log.h"
#include "match/shared_tables.h"
#include "server/account.h"
#include "server/database.h"
#include "server/made_matches.h"
#include "server/own_players.h"

using engine::List;
using engine::SeededRandom;

namespace {

constexpr int neighbours = 160;  // players from whom opponents are drawn: more than one meets in 20 matches
constexpr int reach = 1000;      // by how many points they may differ at most
constexpr int matches_kept = 20; // for each player, besides those that are needed for a fight
constexpr int first_points = 1000;

// `add` stores yxms as 0 whatever the match was, so a fighter's value is worked out again here.
void make_fighter(角色整局信息存储字典& record)
{
    record.hqkpsjbsz = {0}; // any other values would be replayed as the fighter's life
    record.yxms = 是鼠鼠记录(record);
}

} // namespace

// Takes a copy, because the owner's present name, looks and points are stamped on it before it is
// stored. Returns the id under which `load` finds it.
int MatchRecords::add(const Account& owner, 角色整局信息存储字典 record, const engine::Date& day)
{
    // Taken from the record as handed in, before the fields below are overwritten.
    const bool mouse = 是鼠鼠记录(record);
    record.wjmc = owner.record.zhm;
    record.tx = owner.record.wjtx;
    record.txk = owner.record.txk;
    record.jsjf = owner.record.jf;
    record.yxms = 0;
    database_.run("INSERT INTO records (account, day, hero, place, points, mouse, content) VALUES (?, ?, ?, ?, ?, ?, ?)",
        owner.id, day.number(), 查找角色编号(record.jsmc), record.bjpm, record.jsjf, int(mouse), engine::write_json(record));
    // Must be read before the next INSERT, which may change the last id.
    int id = int(database_.last_id());
    database_.run("INSERT OR REPLACE INTO newest_records VALUES (?, ?, ?, ?)", owner.id, int(mouse), owner.record.jf, id);
    // Comes after newest_records has been updated, so that the new record is already protected
    // there and one it replaced no longer is.
    forget_old(owner.id);
    return id;
}

void MatchRecords::forget_old(int account)
{
    // With 21 records the one with the lowest id goes, unless a table named here still refers to
    // it. A new table that refers to records needs its own condition, or its records vanish after
    // 20 more matches. A NULL from one of these subqueries would make its NOT IN never true, and
    // nothing would be deleted.
    database_.run("DELETE FROM records WHERE account = ?1 "
                  "AND id NOT IN (SELECT id FROM records WHERE account = ?1 ORDER BY id DESC LIMIT ?2) "
                  "AND id NOT IN (SELECT record FROM newest_records WHERE account = ?1) "
                  "AND id NOT IN (SELECT record FROM ladder WHERE account = ?1) "
                  "AND id NOT IN (SELECT record FROM reigns WHERE over = 0) AND id NOT IN (SELECT record FROM contenders)",
        account, matches_kept);
}

std::optional<角色整局信息存储字典> MatchRecords::load(int id)
{
    auto rows = database_.query("SELECT content FROM records WHERE id = ?", id);
    if (!rows.next())
        return std::nullopt;
    角色整局信息存储字典 record;
    if (!engine::read_json(rows.text(0), record) || record.hqkpxfcb.empty()) {
        engine::log_warning("Record " + std::to_string(id) + " cannot be read and is left out");
        return std::nullopt;
    }
    // The id did not exist yet when the content was written. Opponents carry it into the player's
    // `met` list, against which `opponents` compares later.
    record.sjbh = id;
    return record;
}

// At 3000 points the first query covers 3000 to 4000 and the second 2000 to 2999. They must not
// overlap, since UNION ALL would keep a player found by both twice. The server's own accounts,
// those without a login, are left out; `find_opponents` adds them for the places that stay free.
List<角色整局信息存储字典> MatchRecords::opponents(const Account& player, int points, bool mouse, int count)
{
    // Two queries, so that the index gives the nearest players above and below without reading all others.
    auto rows = database_.query(
        "SELECT account, record FROM ("
        "SELECT * FROM (SELECT * FROM newest_records WHERE mouse = ?1 AND points BETWEEN ?2 AND ?2 + ?5 AND account != ?3 "
        "AND account NOT IN (SELECT id FROM accounts WHERE login IS NULL) ORDER BY points LIMIT ?4) UNION ALL "
        "SELECT * FROM (SELECT * FROM newest_records WHERE mouse = ?1 AND points BETWEEN ?2 - ?5 AND ?2 - 1 AND account != ?3 "
        "AND account NOT IN (SELECT id FROM accounts WHERE login IS NULL) ORDER BY points DESC LIMIT ?4)) "
        "ORDER BY abs(points - ?2), record LIMIT ?4",
        int(mouse), points, player.id, neighbours, reach);
    struct Near {
        int account, record;
    };
    List<Near> near;
    // The met list holds up to 20 * 7 = 140 records, so of 160 candidates at least 20 remain.
    while (rows.next())
        if (Near one{rows.integer(0), rows.integer(1)}; !player.notes.met.contains(one.record))
            near.add(one);
    List<角色整局信息存储字典> chosen;
    List<std::string> heroes;
    while (chosen.size() < count && !near.empty()) {
        const Near one = take_one(near, dice_);
        auto record = load(one.record);
        // A skipped candidate is not replaced by a further query, so the result may be shorter
        // than `count`.
        if (!record || heroes.contains(record->jsmc))
            continue;
        const auto owner = accounts_.look_up(one.account);
        record->jshh = owner ? owner->rating(查找角色编号(record->jsmc)) : first_rating; // shown as the rating
        heroes.add(record->jsmc);
        chosen.add(std::move(*record));
    }
    return chosen;
}

std::optional<角色整局信息存储字典> MatchRecords::fighter(int id)
{
    auto record = load(id);
    if (record)
        make_fighter(*record);
    return record;
}

角色整局信息存储字典 MatchRecords::fighter_or_stand_in(int id)
{
    if (auto record = fighter(id))
        return *record;
    SeededRandom dice{std::uint64_t(id)};
    const List<int> heroes = playable_heroes();
    const int hero = heroes[dice.between(0, heroes.size())];
    auto record = made_match(dice, {eight_schools(dice)}, hero, first_points);
    record.wjmc = OwnPlayers::names()[id % OwnPlayers::names().size()];
    record.sjbh = id;
    make_fighter(record);
    return record;
}

List<角色整局信息存储字典> MatchRecords::room_fillers(
    const List<int>& schools, const List<std::string>& names, int points, int count)
{
    // Names of the room's players are left out, so that no filler shares one.
    List<std::string> free_names;
    for (const std::string& name : OwnPlayers::names())
        if (!names.contains(name))
            free_names.add(name);
    // Drawn without repetition among the fillers. A filler may still have the hero of a player, as
    // those are not passed in.
    List<int> heroes = playable_heroes();
    List<角色整局信息存储字典> fillers;
    for (int i = 0; i < count; ++i) {
        auto record = made_match(dice_, {.schools = schools, .room = true}, take_one(heroes, dice_), points);
        record.wjmc = take_one(free_names, dice_);
        record.bjlpxx = List<int>::of(8, -1); // the record already uses the room's schools
        record.sjbh = -1;
        fillers.add(record);
    }
    return fillers;
}

// Changes the player in memory, which the caller has to save, while the table uses is written at
// once. First place counts among the firsts and the fours, third place among the fours alone.
void MatchRecords::count(Account& player, const 角色整局信息存储字典& match, int place, bool mouse)
{
    auto& [id, record, notes] = player;
    const int hero = 查找角色编号(match.jsmc);
    ++notes.matches;
    notes.firsts += place == 1;
    notes.fours += place <= 4;
    ++notes.hero_matches[hero];
    // The first use inserts a row with total 1, later ones add to it. Kind 0 is a hero, 1
    // equipment, 2 a relic.
    auto use = [&](int kind, int number) {
        database_.run("INSERT INTO uses VALUES (?1, ?2, 1, ?3, ?4) ON CONFLICT DO UPDATE SET total = total + 1, "
                      "firsts = firsts + ?3, fours = fours + ?4",
            kind, number, int(place == 1), int(place <= 4));
    };
    auto use_item = [&](int kind, int tier, int code, List<int>& own) {
        // A negative code stands for an empty slot.
        if (code < 0)
            return;
        own.put(code, own.get(code) + 1); // the list may come from a version with fewer items
        // One number for tier and code: code 5 of tier 2 becomes 40 * 2 + 5 = 85. Codes have to
        // stay below 40, or they would run into the next tier.
        use(kind, 40 * tier + code);
    };
    use(0, hero);
    // Four slots but three tiers: the last two share a list, and `std::min(i, 2)` gives both tier
    // 2.
    List<int>* equipment[] = {&record.zb1cs, &record.zb2cs, &record.zb3cs, &record.zb3cs};
    List<int>* relics[] = {&record.yw1cs, &record.yw2cs, &record.yw3cs};
    for (int i = 0; i < 4; ++i)
        use_item(1, std::min(i, 2), match.zbxz[i], *equipment[i]);
    for (int i = 0; i < 3 && !mouse; ++i) // the mouse referee has items of its own
        use_item(2, i, match.ywxz[i], *relics[i]);
}
