#include "server/own_players.h"

#include "match/shared_tables.h"
#include "server/account.h"
#include "server/database.h"
#include "server/made_matches.h"
#include "server/records.h"

using engine::List;

namespace {

// The names of those who begin on the ladder, the best first.
constexpr std::string_view on_the_ladder[] = {"风吹麦浪", "小鱼干不够", "月下独酌", "南瓜车夫", "三点几啦", "白菜炖豆腐",
    "铁皮鼓手", "云深不知处", "阿满的猫", "夜行侠客", "糖醋里脊", "半块橡皮", "西瓜先生", "北极光", "老街茶馆", "纸飞机",
    "拖拉机手", "晚安地球", "青石板", "一只大白鹅", "慢半拍", "桂花酿", "海盐汽水", "独角戏"};
// The other names are made of one word from each of these two lists.
constexpr std::string_view habits[] = {"爱吃鱼的", "没睡醒的", "戴草帽的", "数星星的", "骑单车的", "喝热茶的", "忘带伞的",
    "慢吞吞的", "会翻墙的", "不服输的", "刚出门的", "卖风筝的", "逛夜市的"};
constexpr std::string_view trades[] = {
    "小熊", "狐狸", "裁缝", "船长", "邮差", "松鼠", "鼓手", "白鹅", "厨子", "猎人", "书生", "木匠", "刺猬", "乌龟"};

constexpr int ladder = int(std::size(on_the_ladder)), others = int(std::size(habits) * std::size(trades));
constexpr int lowest = 500, highest = 18500; // points: a little beyond the ranks
constexpr int neighbours = 14;               // the players near the wanted points from whom opponents are drawn
constexpr int matches_before = 5;            // how many each has played before it joins

// Spreads the players evenly over all ranks, so that similar names are far apart.
int points_of(int number)
{
    constexpr int step = 101; // it must have no common factor with the number of players
    return number < ladder ? 1000 + 350 * (ladder - number)
                           : lowest + (number - ladder) * step % others * (highest - lowest) / others;
}

// Whoever has reached a high rank has won more often than he lost.
int place_on_the_way_to(int points, engine::SeededRandom& dice)
{
    const int one = dice.between(1, 9), other = dice.between(1, 9);
    return dice.between(lowest, highest) < points ? std::min(one, other) : std::max(one, other);
}

} // namespace

const List<std::string>& OwnPlayers::names()
{
    static const List<std::string> all = [] {
        List<std::string> names;
        for (std::string_view name : on_the_ladder)
            names.add(std::string(name));
        for (std::string_view habit : habits)
            for (std::string_view trade : trades)
                names.add(std::string(habit) + std::string(trade));
        return names;
    }();
    return all;
}

void OwnPlayers::join(const engine::Date& today)
{
    const bool first_start = database_.number(0, "SELECT count(*) FROM accounts") == 0;
    for (int number = 0; number < names().size(); ++number) {
        if (database_.number(0, "SELECT count(*) FROM accounts WHERE name = ?", names()[number]) > 0)
            continue;
        // These accounts have no password, so nobody can log in to them.
        database_.run("INSERT INTO accounts (login) VALUES (NULL)");
        Account player;
        player.id = player.record.ID = int(database_.last_id());
        player.record.zhm = names()[number];
        player.record.jf = points_of(number) + dice_.between(0, 100);
        player.record.wjtx = dice_.between(1, 40);
        player.record.txk = dice_.between(1, 3);
        List<int> heroes = playable_heroes();
        for (int match = 0; match < matches_before; ++match) {
            // Not among the arguments, because compilers differ in which of these comes first.
            const int hero = take_one(heroes, dice_);
            const auto result = made_result(dice_, {eight_schools(dice_)}, hero, player.record.jf);
            records_.count(player, result, place_on_the_way_to(player.record.jf, dice_), false);
        }
        if (first_start && number < ladder) {
            player.record.lzcs = dice_.between(0, 6);
            player.record.ttpm = number + 1;
            const int hero = take_one(heroes, dice_);
            const auto match = made_match(dice_, {eight_schools(dice_)}, hero, player.record.jf);
            database_.run("INSERT INTO ladder VALUES (?, ?, ?, '')", number + 1, player.id, records_.add(player, match, today));
        }
        accounts_.save(player);
    }
}

角色整局信息存储字典 OwnPlayers::play(Account& player, const Setting& setting, int hero)
{
    auto& [id, record, notes] = player;
    record.jf = record.jf / 100 * 100 + dice_.between(0, 100); // the points vary a little around the player's own level
    auto match = made_match(dice_, setting, hero, record.jf);
    match.wjmc = record.zhm;
    match.tx = record.wjtx;
    match.txk = record.txk;
    match.sjbh = -1;
    records_.count(player, match, match.bjpm, setting.mouse);
    accounts_.save(player);
    return match;
}

List<OwnPlayers::Played> OwnPlayers::play(int count, int points, const Setting& setting, const List<int>& taken_heroes)
{
    List<int> near, heroes = playable_heroes();
    for (int hero : taken_heroes)
        heroes.remove(hero);
    auto rows =
        database_.query("SELECT id FROM accounts WHERE login IS NULL ORDER BY abs(points - ?), id LIMIT ?", points, neighbours);
    while (rows.next())
        near.add(rows.integer(0));
    List<Played> played;
    while (played.size() < count && !near.empty())
        if (auto player = accounts_.look_up(take_one(near, dice_)))
            played.add({player->id, play(*player, setting, take_one(heroes, dice_))});
    return played;
}
