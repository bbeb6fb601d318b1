#include "server/records.h"

#include "cards/card.h"
#include "engine/log.h"
#include "match/shared_tables.h"
#include "server/account.h"
#include "server/database.h"

using engine::List;
using engine::SeededRandom;

namespace {

constexpr int purchases = 200, most_purchases = 1000;

constexpr std::string_view first_players[24] = {"风吹麦浪", "小鱼干不够", "月下独酌", "南瓜车夫", "三点几啦", "白菜炖豆腐",
    "铁皮鼓手", "云深不知处", "阿满的猫", "夜行侠客", "糖醋里脊", "半块橡皮", "西瓜先生", "北极光", "老街茶馆", "纸飞机",
    "拖拉机手", "晚安地球", "青石板", "一只大白鹅", "慢半拍", "桂花酿", "海盐汽水", "独角戏"};

// Two schools in front, six behind them: what a player with a plan buys.
List<int> eight_schools(SeededRandom& dice)
{
    List<int> schools;
    while (schools.size() < 8)
        if (int school = dice.between(0, 16); !schools.contains(school))
            schools.add(school);
    return schools;
}

// Legendary cards come only to who knows their school well.
卡牌字典 purchase(SeededRandom& dice, const List<int>& schools, const engine::Array<int, 16>& experience)
{
    int school = schools[dice.between(0, 10) < 7 ? dice.between(0, 2) : dice.between(2, 8)];
    int roll = dice.between(0, experience[school] >= 25 ? 100 : 95);
    if (roll < 55) {
        int partner = schools[dice.between(0, 8)];
        if (partner != school)
            return 规范卡牌(school, partner);
    }
    return {school, roll < 80 ? dice.between(16, 18) : roll < 95 ? dice.between(18, 21) : dice.between(21, 23)};
}

角色整局信息存储字典 played_match(SeededRandom& dice, const List<int>& schools, int hero, int points)
{
    角色整局信息存储字典 record;
    record.jsmc = 可选角色[hero];
    engine::Array<int, 16> experience;
    for (int i = 0; i < purchases; ++i) {
        卡牌字典 card = purchase(dice, schools, experience);
        experience[card.卡牌流派] += 返回稀有度(card.卡牌技能几).流派经验;
        record.hqkpsjbsz.add(dice.between(30, 60));
        record.hqkpxfcb.add(返回稀有度(card.卡牌技能几).价格);
        record.hqkplpj.add(card.卡牌流派);
        record.hqkpjnj.add(card.卡牌技能几);
    }
    record.tfsxz = {dice.between(1, 3), dice.between(1, 3), dice.between(1, 3)};
    record.zbxz = {dice.between(0, 35), dice.between(0, 35), dice.between(0, 35), -1};
    record.ywxz = {17, 13, 5, -1, -1, -1}; // a purse in every stage
    record.hx1 = schools[0];
    record.hx2 = schools[1];
    record.bjpm = dice.between(1, 9);
    record.jshh = dice.between(25, 45);
    record.jsjf = points;
    record.bjlpxx = schools;
    record.tssj = {0};
    record.ltsj = List<int>::of(14);
    record.pxk = {-1, -1, -1};
    record.tx = dice.between(1, 40);
    record.txk = 1;
    return record;
}

template <class T>
void fit(List<T>& list, int length, T missing)
{
    list.resize(length, missing);
}

void clamp(List<int>& list, int least, int most, int otherwise)
{
    for (int& value : list)
        if (value < least || value > most)
            value = otherwise;
}

constexpr int neighbours = 24;   // players among whom opponents are drawn
constexpr int matches_kept = 20; // of each player, besides today's and those that fight somewhere

} // namespace

int hero_number(std::string_view name)
{
    auto found = std::find(std::begin(可选角色), std::end(可选角色), name);
    return found == std::end(可选角色) ? -1 : int(found - std::begin(可选角色));
}

bool make_sound(角色整局信息存储字典& record)
{
    int steps = std::min({record.hqkpxfcb.size(), record.hqkplpj.size(), record.hqkpjnj.size(), most_purchases});
    if (hero_number(record.jsmc) < 0 || steps == 0)
        return false;
    fit(record.hqkpsjbsz, steps, 30);
    for (auto* list : {&record.hqkpxfcb, &record.hqkplpj, &record.hqkpjnj})
        list->resize(steps);
    clamp(record.hqkpsjbsz, 0, 100000, 30);
    clamp(record.hqkpxfcb, -100000, 100000, 100); // below 0: sold back
    for (int i = 0; i < steps; ++i)
        if (!是卡牌({record.hqkplpj[i], record.hqkpjnj[i]}))
            record.hqkplpj[i] = record.hqkpjnj[i] = -1; // any card
    fit(record.tfsxz, 3, -1);
    clamp(record.tfsxz, 1, 2, -1);
    fit(record.zbxz, 4, -1);
    clamp(record.zbxz, 0, 34, -1);
    fit(record.ywxz, 6, -1);
    clamp(record.ywxz, 0, 35, -1);
    fit(record.bjlpxx, 8, -1);
    clamp(record.bjlpxx, 0, 15, -1);
    fit(record.pxk, 3, -1);
    clamp(record.pxk, -1, 22, -1);
    fit(record.ltsj, 14, 0);
    if (record.tssj.empty() || record.tssj.size() > 100)
        record.tssj = {0};
    record.hx1 = std::clamp(record.hx1, 0, 15);
    record.hx2 = std::clamp(record.hx2, 0, 15);
    record.jshh = std::clamp(record.jshh, 1, 200);
    record.cw = std::clamp(record.cw, 0, 3);
    return true;
}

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
        owner.id, day.number(), hero_number(record.jsmc), record.bjpm, record.jsjf, int(mouse), engine::write_json(record));
    int id = int(database_.last_id());
    database_.run("INSERT OR REPLACE INTO newest_records VALUES (?, ?, ?, ?)", owner.id, int(mouse), owner.record.jf, id);
    forget_old(owner.id, day);
    return id;
}

void MatchRecords::forget_old(int account, const engine::Date& today)
{
    database_.run("DELETE FROM records WHERE account = ?1 AND day < ?2 "
                  "AND id NOT IN (SELECT id FROM records WHERE account = ?1 ORDER BY id DESC LIMIT ?3) "
                  "AND id NOT IN (SELECT record FROM newest_records WHERE account = ?1) "
                  "AND id NOT IN (SELECT record FROM ladder WHERE account = ?1) "
                  "AND id NOT IN (SELECT record FROM reigns WHERE over = 0) AND id NOT IN (SELECT record FROM contenders)",
        account, today.number(), matches_kept);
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
    if (record) {
        record->hqkpsjbsz = {0}; // anything else would be replayed as the fighter's life
        record->yxms = record->hqkpxfcb[0] == 0 ? 1 : 0;
    }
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
        int hero = dice_.between(0, 28);
        auto record = played_match(dice_, schools, 可选角色[hero] == "克苏鲁之眼" ? 0 : hero, 1000);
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
        player.record.jf = 1000 + 350 * (24 - rank) + dice_.between(0, 200);
        player.record.wjtx = dice_.between(1, 40);
        player.record.txk = dice_.between(1, 3);
        player.notes.matches = dice_.between(20, 200);
        player.notes.fours = player.notes.matches / 2;
        player.notes.firsts = player.notes.matches / dice_.between(5, 10);
        player.record.lzcs = dice_.between(0, 6);
        int record = 0;
        for (int match = 0; match < 2; ++match) {
            int hero = dice_.between(0, 28);
            player.notes.hero_matches[hero] += player.notes.matches / 3;
            record = add(player, played_match(dice_, eight_schools(dice_), hero, player.record.jf), day);
        }
        player.record.ttpm = ++rank;
        database_.run("INSERT INTO ladder VALUES (?, ?, ?, '')", rank, player.id, record);
        accounts.save(player);
    }
}
