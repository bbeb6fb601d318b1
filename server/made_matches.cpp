#include "server/made_matches.h"

#include "cards/card.h"
#include "items/relics.h"
#include "match/shared_tables.h"

using engine::List;
using engine::SeededRandom;

namespace {

constexpr int purchases = 200;
constexpr int core_liking = 6;       // how much likelier a card is for each core school on it
constexpr int spare_experience = 6;  // beyond a card's gate, since a replay may find some earlier cards sold out
constexpr int most_saved_gold = 450; // kept for the interest, later in the match

// They help an opponent, and leave nothing to chance.
constexpr 遗物 steady_relics[] = {遗物::孙子兵法, 遗物::人寿保险, 遗物::掠财之矛, 遗物::招财猫, 遗物::金币袋, 遗物::发财树,
    遗物::胜利者之剑, 遗物::贷款协议, 遗物::好奇帽衫, 遗物::飞行器材, 遗物::保护伞, 遗物::香槟, 遗物::强迫症诊断书, 遗物::嗜血剑,
    遗物::超级药瓶, 遗物::金刚罩, 遗物::凤凰蛋, 遗物::高级人寿, 遗物::古代披风};

// A player with a plan, who takes only what the shop would deal him.
class Shopper {
public:
    explicit Shopper(const List<int>& schools) : schools_(schools) {}

    卡牌字典 buy(SeededRandom& dice)
    {
        List<卡牌字典> lots;
        for (int school : schools_)
            for (int column = school + 1; column < 23; ++column)
                if (on_offer({school, column}))
                    lots.resize(lots.size() + liking(school) * liking(column), {school, column});
        const 卡牌字典 card = lots[dice.between(0, lots.size())];
        ++levels_[card.卡牌流派][card.卡牌技能几];
        for (int school : {card.卡牌流派, card.卡牌技能几})
            if (school < 16)
                experience_[school] += 返回稀有度(card.卡牌技能几).流派经验;
        return card;
    }

private:
    int liking(int school) const { return school == schools_[0] || school == schools_[1] ? core_liking : 1; }

    bool on_offer(卡牌字典 card) const
    {
        const auto [school, column] = card;
        const 卡牌稀有度& rarity = 返回稀有度(column);
        return (column >= 16 || schools_.contains(column)) && levels_[school][column] < rarity.最高等级
            && (rarity.解锁经验 == 0 || experience_[school] >= rarity.解锁经验 + spare_experience);
    }

    const List<int>& schools_;
    engine::Array<engine::Array<int, 23>, 16> levels_;
    engine::Array<int, 16> experience_;
};

void add_purchases(SeededRandom& dice, const List<int>& schools, 角色整局信息存储字典& record)
{
    Shopper shopper(schools);
    for (int i = 0; i < purchases; ++i) {
        const 卡牌字典 card = shopper.buy(dice);
        const int price = 返回稀有度(card.卡牌技能几).价格, saved = dice.between(0, std::min(20 * i, most_saved_gold));
        record.hqkpsjbsz.add((price + saved) / 10);
        record.hqkpxfcb.add(price);
        record.hqkplpj.add(card.卡牌流派);
        record.hqkpjnj.add(card.卡牌技能几);
    }
}

int steady_relic(SeededRandom& dice, int stage)
{
    List<int> codes;
    for (int code = 0; code < 遗物总数[stage]; ++code)
        if (std::ranges::count(steady_relics, 返回遗物(stage, code)))
            codes.add(code);
    return codes[dice.between(0, codes.size())];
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

角色整局信息存储字典 made_match(SeededRandom& dice, const List<int>& schools, int hero, int points)
{
    角色整局信息存储字典 record;
    record.jsmc = 可选角色[hero];
    add_purchases(dice, schools, record);
    for (int stage = 1; stage <= 3; ++stage) {
        record.tfsxz.add(dice.between(1, 3));
        record.zbxz.add(dice.between(0, 每阶装备总数));
        record.ywxz.add(steady_relic(dice, stage));
    }
    record.zbxz.add(-1);
    record.ywxz.resize(6, -1);
    record.hx1 = schools[0];
    record.hx2 = schools[1];
    record.bjpm = dice.between(1, 9);
    record.jshh = dice.between(25, 45);
    record.jsjf = points;
    record.bjlpxx = schools;
    record.tssj = {0};
    record.ltsj = List<int>::of(擂台数据::项数);
    record.pxk = {-1, -1, -1};
    record.tx = dice.between(1, 40);
    record.txk = 1;
    return record;
}
