// What a card says against what it does: a change of balance has to reach both tables.

#include "attributes/card_effects.h"
#include "cards/card.h"
#include "cards/tables.h"

#include <gtest/gtest.h>

#include <cmath>
#include <set>

namespace {

const std::set<std::pair<int, int>> worked_out = {
    {0, 3}, {2, 12}, {11, 12}, {12, 19}, // by a function of the level
    {2, 20}, {5, 18}, {5, 19}, {5, 20},  // by the fight, from a multiple of the figure
};

// A decimal is held either as it is or, as the text holds it, in tenths or hundredths.
bool agree(const 说明数值& said, const 卡牌效果& done, int levels)
{
    const auto in_units_of = [&](float unit) {
        for (int i = 0; i < levels; ++i)
            if (std::abs(float(said.各级[i]) * unit - std::abs(done.数值[std::size_t(i)])) > 0.001f)
                return false;
        return true;
    };
    const bool decimal = said.写法 != 说明数值::整数;
    return said.各级[0] != 0 && (in_units_of(1) || (decimal && in_units_of(said.写法 == 说明数值::两位小数 ? 0.01f : 0.1f)));
}

TEST(CardTexts, NameTheFiguresOfTheirEffects)
{
    for (const 卡牌说明行& text : 卡牌说明表) {
        if (text.数值[0].各级[0] == 0)
            continue; // nothing in it grows with the level
        const int levels = 返回稀有度(text.技能几).最高等级;
        const bool named = std::ranges::any_of(卡牌效果表, [&](const 卡牌效果& effect) {
            return effect.流派 == text.流派 && effect.技能几 == text.技能几
                && std::ranges::any_of(text.数值, [&](const 说明数值& said) { return agree(said, effect, levels); });
        });
        EXPECT_NE(named, worked_out.contains({text.流派, text.技能几})) << text.流派 << ", " << text.技能几 << ": " << text.英文;
    }
}

} // namespace
