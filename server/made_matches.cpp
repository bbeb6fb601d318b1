#include "server/made_matches.h"

#include "cards/card.h"
#include "items/relics.h"
#include "items/tables.h"
#include "match/shared_tables.h"
#include "server/account.h"

using engine::List;
using engine::SeededRandom;

namespace {

constexpr int purchases = 200, rounds = 60; // more than any match needs
constexpr int spare_experience = 6; // more than a card needs, since earlier cards may be sold out when the record is played

constexpr int choice = 7, mouse_choice = 11; // how many more cards the best players compare; the mouse refreshes free of charge
constexpr int most_wasted = 60;              // the gold that a beginner spends on refreshes before each card
constexpr int most_saved = 300;              // the gold that the best players keep for its interest,
constexpr int saved_each_time = 5;           // and how much of it they add with each purchase

// What good players know of each hero, in the heroes' order: the schools that the game recommends for him, where any school suits
// the others; and the talents with which he wins more often, 1 left or 2 right, as hero-balance measures them.
constexpr struct {
    int schools[2], talents[3];
} hero_knowledge[std::size(可选角色)] = {{{10, -1}, {2, 1, 1}}, {{7, -1}, {1, 2, 2}}, {{3, -1}, {1, 1, 1}}, {{3, 2}, {1, 1, 2}},
    {{0, 10}, {2, 2, 1}}, {{5, -1}, {1, 1, 1}}, {{9, -1}, {1, 1, 1}}, {{11, -1}, {2, 2, 1}}, {{4, -1}, {2, 2, 1}},
    {{0, 8}, {1, 2, 2}}, {{5, 15}, {1, 2, 1}}, {{-1, -1}, {1, 1, 2}}, {{5, 8}, {1, 2, 1}}, {{1, 12}, {2, 2, 2}},
    {{6, -1}, {2, 2, 2}}, {{-1, -1}, {2, 2, 1}}, {{6, -1}, {1, 1, 2}}, {{1, -1}, {1, 2, 1}}, {{5, -1}, {1, 1, 1}},
    {{0, 9}, {2, 1, 2}}, {{3, 12}, {1, 1, 1}}, {{4, -1}, {1, 1, 2}}, {{1, 13}, {1, 2, 1}}, {{-1, -1}, {1, 2, 1}},
    {{14, -1}, {2, 1, 2}}, {{4, 13}, {2, 2, 2}}, {{0, 6}, {2, 2, 2}}, {{6, 8}, {2, 2, 2}}};

// Relics that are useful for an opponent and draw no random numbers.
constexpr 遗物 steady_relics[] = {遗物::孙子兵法, 遗物::人寿保险, 遗物::掠财之矛, 遗物::招财猫, 遗物::金币袋, 遗物::发财树,
    遗物::胜利者之剑, 遗物::贷款协议, 遗物::好奇帽衫, 遗物::飞行器材, 遗物::保护伞, 遗物::香槟, 遗物::强迫症诊断书, 遗物::嗜血剑,
    遗物::超级药瓶, 遗物::金刚罩, 遗物::凤凰蛋, 遗物::高级人寿, 遗物::古代披风};

// In percent. It is the same from 2200 to 5500 points, because up to 3000 the game adds weak opponents of its own, for which
// these have to make up.
int skill_at(int points)
{
    constexpr int knows_the_game = 2200, learns_more = 5500, skill_between = 66, points_each = 180;
    if (points < knows_the_game)
        return std::max(points, 0) * skill_between / knows_the_game;
    return std::min(skill_between + std::max(points - learns_more, 0) / points_each, 100);
}

// The schools that the player buys: those that suit the hero, if the player knows them and they are in play, or else others.
List<int> core_schools(SeededRandom& dice, const List<int>& in_play, int hero, int skill)
{
    List<int> core, others = in_play;
    for (int school : hero_knowledge[hero].schools)
        if (others.contains(school) && dice.between(0, 100) < 40 + skill) {
            core.add(school);
            others.remove(school);
        }
    while (core.size() < 2)
        core.add(take_one(others, dice));
    return core;
}

// Buys cards from rows like those that the shop would deal.
class Shopper {
public:
    Shopper(const List<int>& schools, const List<int>& core) : schools_(schools), core_(core) {}

    // Buys the best of `choice` cards. A card is drawn as often as copies of it are left. With `whole` it comes with all its
    // levels.
    卡牌字典 buy(SeededRandom& dice, int choice, bool whole)
    {
        List<卡牌字典> cards;
        List<int> upto;
        int all = 0;
        for (int school : schools_)
            for (int column = school + 1; column < 23; ++column)
                if (int left = copies_of({school, column}); left > 0) {
                    cards.add({school, column});
                    upto.add(all += left);
                }
        卡牌字典 best = 无卡牌;
        for (int i = 0; i < choice; ++i) {
            const auto place = std::ranges::upper_bound(upto, dice.between(0, all)) - upto.begin();
            if (best == 无卡牌 || liking(cards[place]) > liking(best))
                best = cards[place];
        }
        const 卡牌稀有度& rarity = 返回稀有度(best.卡牌技能几);
        const int copies = whole ? rarity.最高等级 : 1;
        levels_[best.卡牌流派][best.卡牌技能几] += copies;
        for (int school : {best.卡牌流派, best.卡牌技能几})
            if (是流派(school))
                experience_[school] += copies * rarity.流派经验;
        return best;
    }

private:
    int liking(卡牌字典 card) const
    {
        const auto [school, column] = card;
        return 2 * (core_.contains(school) + core_.contains(column)) + !是普通(column) + (levels_[school][column] == 0);
    }

    int copies_of(卡牌字典 card) const
    {
        const auto [school, column] = card;
        const 卡牌稀有度& rarity = 返回稀有度(column);
        const bool on_offer = (!是双流派(column) || schools_.contains(column)) && levels_[school][column] < rarity.最高等级
            && (rarity.解锁经验 == 0 || experience_[school] >= rarity.解锁经验 + spare_experience);
        return on_offer ? rarity.数量 - levels_[school][column] : 0;
    }

    const List<int>&schools_, &core_;
    engine::Array<engine::Array<int, 23>, 16> levels_;
    engine::Array<int, 16> experience_;
};

// Under the mouse referee a card is free, comes with all its levels, and there is one in each round.
void add_purchases(SeededRandom& dice, const Setting& setting, int skill, 角色整局信息存储字典& record)
{
    const List<int> core{record.hx1, record.hx2};
    const int compared = (setting.mouse ? mouse_choice : choice) * skill; // cards, in a hundred purchases, besides their first
    Shopper shopper(setting.schools, core);
    for (int i = 0; i < (setting.mouse ? rounds : purchases); ++i) {
        const 卡牌字典 card = shopper.buy(dice, 1 + (i + 1) * compared / 100 - i * compared / 100, setting.mouse);
        const int wasted = dice.between(0, most_wasted * (100 - skill) / 1000 + 1) * 10;
        const int price = setting.mouse ? 0 : 返回稀有度(card.卡牌技能几).价格 + wasted;
        const int saved = std::min(saved_each_time * i, most_saved) * skill / 100;
        record.hqkpsjbsz.add((price + saved + 9) / 10);
        record.hqkpxfcb.add(price);
        record.hqkplpj.add(card.卡牌流派);
        record.hqkpjnj.add(card.卡牌技能几);
    }
}

int relic(SeededRandom& dice, int stage, bool steady)
{
    List<int> codes;
    for (int code = 0; code < 遗物总数[stage]; ++code)
        if (!steady || std::ranges::count(steady_relics, 返回遗物(stage, code)))
            codes.add(code);
    return codes[dice.between(0, codes.size())];
}

// One of the three items that the merchant offers. Good players take one of their own schools.
int equipment(SeededRandom& dice, const List<int>& in_play, const List<int>& core, int tier, int skill)
{
    List<int> shown;
    while (shown.size() < 3) {
        const int piece = dice.between(0, 每阶装备总数), school = 装备表[tier][piece].流派;
        if (school != -1 && !in_play.contains(school))
            continue;
        if (core.contains(school) && dice.between(0, 100) < skill)
            return piece;
        shown.add(piece);
    }
    return shown[0];
}

} // namespace

List<int> eight_schools(SeededRandom& dice)
{
    List<int> schools;
    while (schools.size() < 8)
        if (int school = dice.between(0, 16); !schools.contains(school))
            schools.add(school);
    return schools;
}

List<int> playable_heroes()
{
    List<int> heroes;
    for (int hero = 0; hero < int(std::size(可选角色)); ++hero)
        if (可选角色[hero] != "克苏鲁之眼")
            heroes.add(hero);
    return heroes;
}

int fitting_talent(int hero, int row) { return hero_knowledge[hero].talents[row - 1]; }

角色整局信息存储字典 made_result(SeededRandom& dice, const Setting& setting, int hero, int points)
{
    const int skill = skill_at(points);
    const List<int> core = core_schools(dice, setting.schools, hero, skill);
    角色整局信息存储字典 record;
    record.jsmc = 可选角色[hero];
    for (int stage = 1; stage <= 3; ++stage) {
        const int any_talent = dice.between(1, 3);
        record.tfsxz.add(dice.between(0, 100) < skill ? fitting_talent(hero, stage) : any_talent);
        record.zbxz.add(equipment(dice, setting.schools, core, stage - 1, skill));
        record.ywxz.add(
            setting.mouse ? dice.between(0, 鼠鼠总数) : relic(dice, stage, setting.room || dice.between(0, 100) < skill));
    }
    record.zbxz.add(-1);
    record.ywxz.resize(6, -1);
    record.hx1 = core[0];
    record.hx2 = core[1];
    record.bjpm = dice.between(1, 9);
    record.jshh = usual_rating(points) + dice.between(-15, 16);
    record.jsjf = points;
    record.bjlpxx = setting.schools;
    record.tssj = {0};
    record.ltsj = List<int>::of(擂台数据::项数);
    record.pxk = {-1, -1, -1};
    record.tx = dice.between(1, 40);
    record.txk = 1;
    return record;
}

角色整局信息存储字典 made_match(SeededRandom& dice, const Setting& setting, int hero, int points)
{
    auto record = made_result(dice, setting, hero, points);
    add_purchases(dice, setting, skill_at(points), record);
    return record;
}
