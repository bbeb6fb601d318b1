// What the shop promises against what the fight does.

#include "attributes/card_effects.h"
#include "attributes/equipment_effects.h"
#include "attributes/school_effects.h"
#include "cards/dealer.h"
#include "cards/tables.h"
#include "tests/match/fixture.h"

#include <fmt/format.h>

#include <cmath>
#include <sstream>

namespace {

// The grey figures of a text: one for each tier, as often as the text names some.
std::vector<std::array<float, 4>> promised(std::string_view text)
{
    // A text with "#726F6F>10/20/30/40<" gives {10, 20, 30, 40}. If it names a single figure, the
    // later reads fail and leave the string as it was, so that figure fills all four tiers.
    std::vector<std::array<float, 4>> all;
    for (std::size_t at = 0; (at = text.find("#726F6F>", at)) != text.npos; ++at) {
        // The marker is 8 characters long, so the figures start at + 8 and end before the next
        // tag.
        std::istringstream figures{std::string(text.substr(at + 8, text.find('<', at) - at - 8))};
        std::string figure;
        for (float& tier : all.emplace_back())
            std::getline(figures, figure, '/'), tier = std::stof(figure);
    }
    return all;
}

// As it is, as a percentage, or in seconds of ticks and of hundredths.
bool given(int school, const std::array<float, 4>& figures)
{
    // One row and one unit must fit all four tiers together. A text that says 1.5 is met by an
    // effect of 1.5, of 0.015 as a percentage, of -15 ticks or of 150 hundredths.
    return std::ranges::any_of(流派效果表, [&](const 流派效果& effect) {
        return effect.流派 == school && std::ranges::any_of(std::array{1.0f, 100.0f, -0.1f, 0.01f}, [&](float unit) {
            return std::ranges::equal(
                figures, effect.阶段, [&](float said, float done) { return std::abs(said - done * unit) < 0.001f; });
        });
    });
}

TEST(SchoolTexts, PromiseWhatTheFightGives)
{
    for (int school = 0; school < 16; ++school) {
        const 流派说明行& texts = 流派说明表[school];
        for (const char* text :
            {texts.阶段内容.chinese, texts.阶段内容.english, texts.图鉴提示.chinese, texts.图鉴提示.english}) {
            // Without this, a text in which no figure is found would pass the loop below
            // unchecked.
            EXPECT_FALSE(promised(text).empty()) << text;
            for (const auto& figures : promised(text))
                EXPECT_TRUE(given(school, figures)) << text;
        }
    }
}

// The character panel in the shop, and the fighter at the opening of the next fight against a plain opponent.
struct Preview : Match {
    VKR_发牌总控代码& dealer = *match.玩家卡牌数据调用;
    角色整局信息存储字典& me = match.玩家全局信息存储[0];

    Preview()
    {
        begin();
        // Equipment waits for its round and talents for their level, so both are set high.
        match.当前战斗回合数 = 24;
        match.战况(0).玩家当前等级 = 15;
        // Players 0 and 1 meet in the first arena; the others are emptied so that no other fight
        // starts.
        match.第1组信息 = {0, 1};
        for (int arena : {2, 3, 4})
            match.第几组信息(arena).clear();
        match.玩家全局信息存储[1].jsmc = "镰刀人";
        match.玩家全局信息存储[1].zbxz = match.玩家全局信息存储[1].tfsxz = {-1, -1, -1, -1};
        undress();
    }
    void undress()
    {
        // Both players also lose cards and school experience, so one case leaves nothing to the
        // next. Spent gold, pets and rules stay as the test set them.
        me.jsmc = "翼";
        me.zbxz = me.tfsxz = {-1, -1, -1, -1};
        for (int player : {0, 1}) {
            for (auto& card : dealer.本局玩家卡牌等级判定[player])
                card.卡牌等级 = 0;
            dealer.所有玩家流派等级[player] = {};
        }
    }
    void own(int school, int column, int level)
    {
        // Each school takes 23 places in the list: school 3, column 6 is entry 75.
        dealer.本局玩家卡牌等级判定[0][school * 23 + column] = {school, column, level};
    }
    // Takes the arenas through their start in this order: set up, update the values, let a moment
    // pass, then let them fight.
    void begin_fights()
    {
        match.四个场地战斗开始(false);
        match.四个场地中间阶段数值更新(false);
        world.run(0.02);
        match.四个场地开始战斗控制();
    }
    void compare(const std::string& what)
    {
        // The panel's texts are copied while the shop is still open, because they must foretell
        // the fight that follows.
        match.设置玩家当前场景内血量上限();
        const auto& panel = scene.hud.右下角角色信息控制;
        const std::string shown = match.当前玩家血量上限.text + " life, " + panel.攻击text.text + " attack, "
            + panel.攻速text.text + " speed, " + panel.暴击率text.text + " crit, " + panel.闪避率text.text + " dodge";

        // The shop of round 24 is held against the fight of round 25.
        ++match.当前战斗回合数;
        match.战斗中判定 = true;
        begin_fights();
        const auto& fighter = scene.fighter(0);
        // The fighter's values are cut, not rounded, to match the panel: a speed of 1.29 reads
        // 1.2, where the format alone would make it 1.3.
        EXPECT_EQ(shown,
            fmt::format("{} life, {} attack, {:.1f} speed, {} crit, {} dodge", fighter.生命上限, int(fighter.计算当前攻击伤害()),
                std::floor(fighter.攻击速度 * 10) / 10, int(fighter.暴击率), int(fighter.闪避率)))
            << what;
        // Back to the shop of the same round, so that compare can be called again and again.
        match.战斗中判定 = false;
        --match.当前战斗回合数;
    }
};

TEST_F(Preview, CountsEquipmentAndCards)
{
    for (const 装备效果& piece : 装备效果表) {
        if (piece.阶级 == 3 && (piece.代号 == 24 || piece.代号 == 25))
            continue; // chance, and the opponent's equipment
        undress();
        me.zbxz[piece.阶级 - 1] = piece.代号;
        compare(fmt::format("equipment {}, {}", piece.阶级, piece.代号));
    }
    for (const 卡牌效果& card : 卡牌效果表) {
        if (card.流派 == 6 && card.技能几 == 21)
            continue; // three seconds of luck
        undress();
        // Cards that live on spent gold would otherwise have nothing to count.
        match.累计消费提升效果计算[0] = 3000;
        own(card.流派, card.技能几, 返回稀有度(card.技能几).最高等级);
        compare(fmt::format("card {}, {}", card.流派, card.技能几));
    }
}

TEST_F(Preview, CountsSchoolsTalentsPerksPetsAndRulesTogether)
{
    match.祈愿流派[0] = 6;
    for (int rule = -1; rule < 10; ++rule) {
        match.当日巅峰之旅 = rule;
        match.成就激活设置存档[1] = rule % 2 == 0 ? 成就号::超大的 : 成就号::认真一击;
        // Perk and pet change along with the rule instead of in loops of their own: even rules
        // take the first perk, and the pets run through 0 to 3.
        match.当前战斗激活宠物 = (rule + 1) % 4;
        for (const std::string& hero : match.玩家可以选择角色名称) {
            for (int side : {1, 2}) {
                undress();
                me.jsmc = hero;
                me.tfsxz = {side, side, side};
                if (hero == "诅咒勇者")
                    me.tfsxz[2] = -1; // gifts of chance
                else if (hero == "克苏鲁之眼" && side == 2)
                    me.tfsxz[0] = -1; // counts the opponent's cards
                me.zbxz = {10, 27, 15, 20};
                for (auto [school, column] : {std::pair{0, 3}, {0, 16}, {3, 6}, {3, 7}, {3, 16}, {3, 20}, {6, 16}})
                    own(school, column, 3);
                for (int school = 0; school < 16; ++school)
                    dealer.所有玩家流派等级[0][school] = (7 * school + 11 * side + rule + 1) % 45;
                compare(fmt::format("{} {}, rule {}", hero, side, rule));
            }
        }
    }
}

TEST_F(Preview, InAFightThePanelCountsWhatTheOpponentTakesAway)
{
    constexpr int thief = 25, of_attack = 0;
    match.当前是在场地几页面 = 1;
    auto& opponent = match.玩家全局信息存储[1];
    // First the opponent's hero takes something away, then, with the plain hero, only the
    // legendary piece does.
    for (auto [hero, legend] : {std::pair{"诅咒勇者", -1}, {"镰刀人", thief}}) {
        undress();
        me.zbxz[2] = of_attack;
        opponent.jsmc = hero;
        opponent.zbxz[2] = legend;
        // Called directly instead of through compare: the opponent's part shows on the panel only
        // once the fight has begun.
        begin_fights();
        EXPECT_EQ(scene.hud.右下角角色信息控制.攻击text.number(), int(scene.fighter(0).计算当前攻击伤害())) << hero;
    }
}

TEST_F(Preview, CountsAPieceFromTheShopInWhichItIsTaken)
{
    match.当前战斗回合数 = 14;
    match.设置玩家当前场景内血量上限();
    const int attack = scene.hud.右下角角色信息控制.攻击text.number();
    // No refresh is asked for after this call; taking the piece must bring the panel up to date by
    // itself.
    match.玩家获得装备or遗物返回("装备", 3, 0, false);
    EXPECT_EQ(scene.hud.右下角角色信息控制.攻击text.number(), attack + 25);
}

TEST_F(Preview, CountsAtOnceWhatACardMakesOfSpentGold)
{
    own(12, 19, 3);
    match.金币累计提升数值[0] = 4;
    match.设置玩家当前场景内血量上限();
    const int life = match.当前玩家血量上限.number();
    // Spending 100 gold has to refresh the life shown, as the test does not do it again.
    dealer.刷新金币和利息(-100, false);
    EXPECT_EQ(match.当前玩家血量上限.number(), life + 20);
}

TEST_F(Preview, CountsAnExchangedSchoolAndATalentAtOnce)
{
    auto& panel = scene.hud.右下角角色信息控制;
    auto& choice = scene.items.流派选择;
    me.jsmc = "弗利帝";
    // Much experience in the school that is about to go makes its loss visible in the life shown.
    dealer.所有玩家流派等级[0][match.当前可用流派[3]] = 44;
    match.设置玩家当前场景内血量上限();
    const std::string life = match.当前玩家血量上限.text;
    ASSERT_EQ(match.当前可用流派[3], 3); // the school of life
    choice.出现白桦树给出选择();
    choice.祝福选项02.click();
    world.run(0.6);
    // The fourth school in play is given up for the third of those out of play, and the last tap
    // confirms it.
    choice.主要流派[3].click();
    choice.禁用流派[2].click();
    choice.按钮显示.click();
    EXPECT_NE(match.当前玩家血量上限.text, life);

    const int crit = panel.暴击率text.number();
    panel.设置角色相关信息(0, 0);
    panel.对应天赋树设置.左侧技能选择button.click();
    // The tap on the left talent alone adds 8 to the rate shown.
    EXPECT_EQ(panel.暴击率text.number(), crit + 8);
}

} // namespace
