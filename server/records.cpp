#include "server/records.h"

#include "engine/log.h"
#include "match/shared_tables.h"
#include "server/account.h"
#include "server/database.h"
#include "server/made_matches.h"

using engine::List;
using engine::SeededRandom;

namespace {

constexpr std::string_view first_players[24] = {"风吹麦浪", "小鱼干不够", "月下独酌", "南瓜车夫", "三点几啦", "白菜炖豆腐",
    "铁皮鼓手", "云深不知处", "阿满的猫", "夜行侠客", "糖醋里脊", "半块橡皮", "西瓜先生", "北极光", "老街茶馆", "纸飞机",
    "拖拉机手", "晚安地球", "青石板", "一只大白鹅", "慢半拍", "桂花酿", "海盐汽水", "独角戏"};

constexpr int neighbours = 24;   // players among whom opponents are drawn
constexpr int matches_kept = 20; // of each player, besides those that fight somewhere
constexpr int heroes = int(std::size(可选角色)), first_points = 1000;

void make_fighter(角色整局信息存储字典& record)
{
    record.hqkpsjbsz = {0}; // anything else would be replayed as the fighter's life
    record.yxms = 是鼠鼠记录(record);
}

} // namespace

int MatchRecords::add(const Account& owner, 角色整局信息存储字典 record, const engine::Date& day)
{
    bool mouse = record.sjbh == 1;
    record.wjmc = owner.record.zhm;
    record.tx = owner.record.wjtx;
    record.txk = owner.record.txk;
    record.bjpm %= 100;
    record.jsjf = owner.record.jf;
    record.yxms = 0;
    database_.run("INSERT INTO records (account, day, hero, place, points, mouse, content) VALUES (?, ?, ?, ?, ?, ?, ?)",
        owner.id, day.number(), 查找角色编号(record.jsmc), record.bjpm, record.jsjf, int(mouse), engine::write_json(record));
    int id = int(database_.last_id());
    database_.run("INSERT OR REPLACE INTO newest_records VALUES (?, ?, ?, ?)", owner.id, int(mouse), owner.record.jf, id);
    forget_old(owner.id);
    return id;
}

void MatchRecords::forget_old(int account)
{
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
    record.sjbh = id;
    return record;
}

List<角色整局信息存储字典> MatchRecords::opponents(int for_account, int points, bool mouse, int count)
{
    // The index gives the nearest above and the nearest below without a look at anybody else.
    auto rows = database_.query(
        "SELECT record FROM (SELECT * FROM (SELECT record, points FROM newest_records WHERE mouse = ?1 AND points >= ?2 "
        "AND account != ?3 ORDER BY points LIMIT ?4) UNION ALL SELECT * FROM (SELECT record, points FROM newest_records "
        "WHERE mouse = ?1 AND points < ?2 AND account != ?3 ORDER BY points DESC LIMIT ?4)) ORDER BY abs(points - ?2), record "
        "LIMIT ?4",
        int(mouse), points, for_account, neighbours);
    List<int> near;
    while (rows.next())
        near.add(rows.integer(0));
    List<角色整局信息存储字典> chosen;
    while (chosen.size() < count && !near.empty()) {
        int place = dice_.between(0, near.size());
        if (auto record = load(near[place]))
            chosen.add(std::move(*record));
        near.remove_at(place);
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
    const int hero = dice.between(0, heroes);
    auto record = made_match(dice, eight_schools(dice), hero, first_points);
    record.wjmc = first_players[std::size_t(id) % std::size(first_players)];
    record.sjbh = id;
    make_fighter(record);
    return record;
}

List<角色整局信息存储字典> MatchRecords::room_fillers(const List<int>& schools, const List<std::string>& names, int count)
{
    List<std::string> free_names;
    for (std::string_view name : first_players)
        if (!names.contains(std::string(name)))
            free_names.add(std::string(name));
    List<角色整局信息存储字典> fillers;
    for (int i = 0; i < count; ++i) {
        int hero = dice_.between(0, heroes);
        auto record = made_match(dice_, schools, 可选角色[hero] == "克苏鲁之眼" ? 0 : hero, first_points);
        int name = dice_.between(0, free_names.size());
        record.wjmc = free_names[name];
        free_names.remove_at(name);
        record.bjlpxx = List<int>::of(8, -1); // its schools are those of the room already
        record.sjbh = -1;
        fillers.add(record);
    }
    return fillers;
}

void MatchRecords::fill_up(Accounts& accounts, const engine::Date& day)
{
    if (database_.number(0, "SELECT count(*) FROM accounts") > 0)
        return;
    int rank = 0;
    for (std::string_view name : first_players) {
        // Nobody can log in to these: they have no password.
        database_.run("INSERT INTO accounts (login) VALUES (NULL)");
        Account player;
        player.id = int(database_.last_id());
        player.record.ID = player.id;
        player.record.zhm = name;
        player.record.jf = first_points + 350 * (24 - rank) + dice_.between(0, 200);
        player.record.wjtx = dice_.between(1, 40);
        player.record.txk = dice_.between(1, 3);
        player.notes.matches = dice_.between(20, 200);
        player.notes.fours = player.notes.matches / 2;
        player.notes.firsts = player.notes.matches / dice_.between(5, 10);
        player.record.lzcs = dice_.between(0, 6);
        int record = 0;
        for (int match = 0; match < 2; ++match) {
            int hero = dice_.between(0, heroes);
            player.notes.hero_matches[hero] += player.notes.matches / 3;
            record = add(player, made_match(dice_, eight_schools(dice_), hero, player.record.jf), day);
        }
        player.record.ttpm = ++rank;
        database_.run("INSERT INTO ladder VALUES (?, ?, ?, '')", rank, player.id, record);
        accounts.save(player);
    }
}
