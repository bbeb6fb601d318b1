// Holds the results of the game still: each card, piece of equipment and talent in a fight of its own, and a few matches, against
// what was recorded beside this file. After an intended change of a rule, RECORD=1 ./test 'RecordedResults*' writes it anew; look
// at the difference before you commit it.

#include "cards/tables.h"
#include "items/tables.h"
#include "match/shared_tables.h"
#include "tests/battle/fight.h"
#include "tests/match/fixture.h"

#include <fmt/format.h>

#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <set>

namespace {

void compare(const std::string& record, const std::vector<std::string>& lines)
{
    const auto path = std::filesystem::path(__FILE__).parent_path() / (record + ".txt");
    if (std::getenv("RECORD")) {
        std::ofstream file(path);
        for (const std::string& line : lines)
            file << line << '\n';
        return;
    }
    std::ifstream file(path);
    std::string recorded;
    int changed = 0;
    for (const std::string& line : lines)
        if ((!std::getline(file, recorded) || line != recorded) && ++changed <= 20)
            ADD_FAILURE() << "was " << recorded << "\nnow " << line;
    EXPECT_EQ(changed, 0) << "lines; if that is meant, RECORD=1 writes " << path << " anew";
    EXPECT_FALSE(std::getline(file, recorded)) << "no longer there: " << recorded;
}

// The one thing that distinguishes a fighter from his opponent.
struct Asset {
    std::string name;
    std::string hero = "镰刀人";
    int school = -1, column = -1;
    int tier = 0, piece = -1;
    int talent_tier = 0, talent = 0; // 1 left, 2 right
    bool cursed = false;             // the piece
};

// What both fighters have in common, but for their lives.
struct Terms {
    std::string opponent = "镰刀人";
    int luck = 0, dodge = 20, accuracy = 0;
    int lives[2] = {3000, 5000}; // what saves a life needs a loser
};

struct FourFights : Fight {
    static constexpr int schools = 16;

    explicit FourFights(const Terms& terms = {}) : terms(terms)
    {
        governor.游戏本局玩家积分 = 3000; // all rules are in play
        governor.当前战斗回合数 = 16;
    }

    std::vector<std::string> play(std::span<const Asset> assets)
    {
        engine::seed_random(1);
        for (int i = 0; i < int(assets.size()); ++i) {
            governor.第几组信息(i + 1) = {2 * i, 2 * i + 1};
            equip(2 * i, assets[i]);
            equip(2 * i + 1, {.hero = terms.opponent});
        }
        fight_out();
        std::vector<std::string> results;
        for (int i = 0; i < int(assets.size()); ++i)
            results.push_back(assets[i].name + ": " + result(2 * i));
        return results;
    }

    // How much better the fighter has done than his opponent: in shares of life, in gold and in what lasts.
    double lead(int position)
    {
        const auto worth = [&](int of) {
            const auto& unit = scene.fighter(of);
            return unit.当前生命值 / float(unit.生命上限) + 0.01 * governor.战况(of).玩家总经济
                + 0.01 * governor.局内计算永久提升攻击[of] + 0.001 * governor.局内计算永久提升生命[of];
        };
        return worth(position) - worth(position + 1);
    }

private:
    const Terms terms;

    void TestBody() override {}

    // A few cards of each school on both sides, so that there is an occasion for everything.
    void equip(int position, const Asset& asset)
    {
        auto& unit = seat(position, asset.hero, 3);
        auto& record = governor.玩家全局信息存储[position];
        record.zbxz = {-1, -1, -1, -1};
        if (asset.piece >= 0 && !asset.cursed)
            record.zbxz[asset.tier - 1] = asset.piece;
        if (asset.talent > 0)
            record.tfsxz[asset.talent_tier - 1] = asset.talent;
        governor.战况(position).玩家当前等级 = 15;
        governor.发放金币(position, 600);
        governor.当前流派几累计卡牌数量 = {};
        for (int school = 0; school < schools; ++school) {
            for (int column : {16, 17})
                if (school != asset.school || column != asset.column)
                    take(position, {school, column, 2});
            if (school > 0 && (asset.school != 0 || asset.column != school))
                take(position, {0, school, 3}); // attacks give each school's status
        }
        if (asset.school >= 0)
            take(position, {asset.school, asset.column, 返回稀有度(asset.column).最高等级});
        governor.更新所有玩家装备属性信息(position, position);
        if (asset.cursed)
            governor.更新所有玩家装备属性提升反向(asset.tier, asset.piece, unit, -1, false);
        governor.更新所有玩家天赋树属性提升(position, position, 2 * schools);
        unit.运气值 = terms.luck;
        unit.能量值回复速度 += 8;
        unit.暴击率 += 20;
        unit.闪避率 += float(terms.dodge);
        unit.命中率 += float(terms.accuracy);
        unit.护甲值 = 250;
        unit.更改生命值并刷新生命上限(terms.lives[position % 2]);
    }
    void take(int position, 卡牌字典等级 card)
    {
        governor.玩家卡牌数据调用->本局玩家卡牌等级判定[position].add(card);
        governor.玩家卡牌数据调用->所有玩家流派等级[position][card.卡牌流派] += 3;
        governor.根据卡牌获得角色提升(position, card.卡牌流派, card.卡牌技能几, card.卡牌等级, 0);
    }

    std::string result(int position)
    {
        const auto &own = scene.fighter(position), &foe = scene.fighter(position + 1);
        return fmt::format("{} after {} s, life {:.0f} : {:.0f} of {} : {}, gold {} : {}, lasting attack {}, life {}",
            own.角色阵亡判定 ? "loses" : "wins", own.累计战斗时间, own.当前生命值, foe.当前生命值, own.生命上限, foe.生命上限,
            governor.战况(position).玩家总经济, governor.战况(position + 1).玩家总经济, governor.局内计算永久提升攻击[position],
            governor.局内计算永久提升生命[position]);
    }
};

void compare_fights(const std::string& record, const std::vector<Asset>& assets)
{
    std::vector<std::string> lines;
    for (std::size_t i = 0; i < assets.size(); i += 4) {
        const auto results = FourFights().play(std::span(assets).subspan(i, std::min<std::size_t>(4, assets.size() - i)));
        lines.insert(lines.end(), results.begin(), results.end());
    }
    compare(record, lines);
}

TEST(RecordedResults, Cards)
{
    std::vector<Asset> assets{{"no other card"}};
    for (const auto& row : 卡牌名称表)
        assets.push_back(
            {.name = fmt::format("{} ({}, {})", row.中文, row.流派, row.技能几), .school = row.流派, .column = row.技能几});
    compare_fights("cards", assets);
}

std::vector<Asset> equipment(bool cursed)
{
    std::vector<Asset> assets;
    for (int tier = 1; tier <= 3; ++tier)
        for (int piece = 0; piece < 每阶装备总数; ++piece)
            assets.push_back({.name = 装备表[tier - 1][piece].名称.chinese, .tier = tier, .piece = piece, .cursed = cursed});
    return assets;
}

TEST(RecordedResults, Equipment) { compare_fights("equipment", equipment(false)); }
TEST(RecordedResults, CursedEquipment) { compare_fights("curses", equipment(true)); }

std::vector<double> leads(const Terms& terms, std::vector<Asset> assets)
{
    for (Asset& asset : assets)
        asset.hero = terms.opponent;
    FourFights fights(terms);
    fights.play(assets);
    std::vector<double> all;
    for (int i = 0; i < int(assets.size()); ++i)
        all.push_back(fights.lead(2 * i));
    return all;
}

// Everybody has all the luck or none, so that a small difference between two fights has a small effect.
TEST(Curses, BringTheirWearerNothing)
{
    const auto curses = equipment(true);
    std::vector<double> gains(curses.size());
    for (const Terms& terms : {Terms{"镰刀人", 100, 80, -30, {2700, 3000}}, Terms{"星月", 100, 20, 0, {2700, 3000}},
             Terms{"翼", 100, 20, 0, {2800, 3000}}, Terms{"镰刀人", -100, 20, 100, {2700, 3000}}}) {
        const double without = leads(terms, {{}})[0];
        for (std::size_t i = 0; i < curses.size(); i += 4) {
            const std::size_t end = std::min(i + 4, curses.size());
            const auto found = leads(terms, {curses.begin() + std::ptrdiff_t(i), curses.begin() + std::ptrdiff_t(end)});
            for (std::size_t piece = i; piece < end; ++piece)
                gains[piece] += found[piece - i] - without;
        }
    }
    // Shorter stuns, softer blows, later ultimates and swapped damage help now and then.
    const std::set<std::string> with_a_good_side{"扳指", "板上定钉", "保护结晶", "循环", "智者尊袍"};
    for (std::size_t i = 0; i < curses.size(); ++i)
        if (!with_a_good_side.contains(curses[i].name)) {
            EXPECT_LT(gains[i], 0.1) << curses[i].name;
        }
}

// Without the two whose blows draw on the engine's chance.
TEST(RecordedResults, Talents)
{
    std::vector<Asset> assets;
    for (std::string_view name : 可选角色) {
        const std::string hero(name);
        if (hero == "黛丝" || hero == "白夜")
            continue;
        assets.push_back({.name = hero, .hero = hero});
        for (int tier = 1; tier <= 3; ++tier)
            for (int talent : {1, 2})
                assets.push_back({.name = fmt::format("{}, talent {} {}", hero, tier, talent == 1 ? "left" : "right"),
                    .hero = hero,
                    .talent_tier = tier,
                    .talent = talent});
    }
    compare_fights("talents", assets);
}

struct RecordedMatch : Match {
    // Twelve rounds of eight players with other heroes and relics in each match.
    std::vector<std::string> play(int number)
    {
        engine::seed_random(std::uint64_t(number));
        begin();
        for (int slot = 0; slot < 8; ++slot) {
            auto& record = match.玩家全局信息存储[slot];
            record.jsmc = 可选角色[(8 * number + slot) % 22]; // neither 黛丝 nor 白夜
            if (slot > 0)
                record.ywxz[0] = (7 * number + slot) % 遗物总数[1];
        }
        std::vector<std::string> lines;
        while (match.存活(0) && match.当前战斗回合数 < 12) {
            engine::seed_random(std::uint64_t(match.当前战斗回合数));
            for (int card = 0; card < 2; ++card)
                match.玩家卡牌数据调用->玩家几随机获得技能(0, 100);
            start_round();
            world.run_until([&] { return !match.战斗中判定; }, 200, 0.05);
            lines.push_back(fmt::format("match {}, round {}: ", number, match.当前战斗回合数) + standings());
        }
        return lines;
    }

private:
    void TestBody() override {}

    std::string standings()
    {
        std::string text;
        for (int slot = 0; slot < 8; ++slot)
            text += fmt::format("{}{} life {} gold {} attack +{}", slot > 0 ? ", " : "", match.玩家全局信息存储[slot].jsmc,
                match.战况(slot).当前玩家生命值, match.战况(slot).玩家总经济, match.玩家几累计增加攻击[slot]);
        return text;
    }
};

TEST(RecordedResults, Matches)
{
    std::vector<std::string> lines;
    for (int number = 0; number < 5; ++number) {
        const auto match = RecordedMatch().play(number);
        lines.insert(lines.end(), match.begin(), match.end());
    }
    compare("matches", lines);
}

} // namespace
