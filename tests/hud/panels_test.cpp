// What the corner panels and popups say of a player.

#include "cards/dealer.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

// The references are set up in the order of their declaration, each reached through the one
// before, so this order must be kept.
struct Panels : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.controller();
    VKR_UI_角色面板& panel = *governor.右下角角色信息控制;
    VKR_天赋树情况设置调用& talents = panel.对应天赋树设置;

    // Runs one frame before it fills the records, then gives every player the same character,
    // equipment and relics, with no talent chosen yet.
    Panels()
    {
        world.frame(0.01);
        for (auto& record : governor.玩家全局信息存储) {
            record.jsmc = "翼";
            record.zbxz = {0, 1, 2, 3};
            record.ywxz = {1, 2, 3, -1, -1, -1};
            record.tfsxz = {-1, -1, -1};
        }
    }
    // Sets the level first, because the panel reads it. The result tells whether there is a talent
    // that can be chosen now.
    bool show(int slot, int level)
    {
        governor.战况(slot).玩家当前等级 = level;
        return panel.设置角色相关信息(slot, 0);
    }
};

TEST_F(Panels, OfferTheLowestOpenTalentRow)
{
    EXPECT_FALSE(show(0, 4));
    EXPECT_FALSE(talents.左侧技能选择button.interactable);
    EXPECT_TRUE(show(0, 12));
    EXPECT_EQ(talents.当前选择的是下方数第几行, 1);
    EXPECT_EQ(talents.左侧技能选择介绍.text, "初始闪避+5");
    talents.点击左侧天赋选择();
    // The left choice is stored as 1 in the first place, and the panel moves on to the next row by
    // itself.
    EXPECT_EQ(governor.玩家全局信息存储[0].tfsxz, (engine::List<int>{1, -1, -1}));
    EXPECT_EQ(talents.当前选择的是下方数第几行, 2);
    talents.点击右侧天赋选择();
    EXPECT_FALSE(talents.右侧技能选择button.interactable); // row 3 needs level 15
    EXPECT_FALSE(show(0, 12));

    // Level 15 would be enough for a choice, so the refusal comes from the slot and not from the
    // level.
    EXPECT_FALSE(show(3, 15)); // somebody else's are only shown
    EXPECT_FALSE(talents.左侧技能选择button.interactable);
}

TEST_F(Panels, ShowEquipmentAndRelicsOnceTheyWork)
{
    governor.当前战斗回合数 = 6; // the next is the seventh
    auto shown = [&](auto& parts) {
        return std::count_if(parts.begin(), parts.end(), [](auto& part) { return bool(part.active); });
    };
    show(0, 1);
    panel.点击了角色面板();
    EXPECT_EQ(shown(panel.遗物), 1);
    // With this referee a second relic counts as working, though the round is the same.
    governor.本轮裁判选择编号是几 = 兔裁判;
    panel.点击了角色面板();
    EXPECT_EQ(shown(panel.遗物), 2);
}

TEST_F(Panels, ExplainEquipmentInEnglishOnly)
{
    scene.texts.翻译共用.玩家选择调整语言(1);
    governor.当前战斗回合数 = 20;
    for (int code = 0; code < 每阶装备总数; ++code) {
        // Puts the same code into all three equipment places, so each code is seen once in each of
        // them.
        governor.玩家全局信息存储[0].zbxz = {code, code, code, -1};
        show(0, 1);
        panel.点击了角色面板();
        world.run(0.5);
        for (auto& text : panel.装备介绍text) {
            EXPECT_FALSE(text.text.empty());
            EXPECT_TRUE(std::ranges::all_of(text.text, isascii)) << text.text;
        }
    }
    // Puts the language back to the one with the number 0.
    scene.texts.翻译共用.玩家选择调整语言(0);
}

TEST_F(Panels, TooltipRanksTheSchools)
{
    governor.当前场景右侧是玩家几 = 2;
    scene.fighter(0).当前角色 = "翼";
    auto& tooltip = scene.arenas[0].beside[0].角色阵亡信息关闭;
    auto& experience = governor.玩家卡牌数据调用->所有玩家流派等级[2];
    // School 7 leads with 9. Schools 1 and 3 tie at 5, and the lower number goes first. No other
    // school has a level, so the fourth place is hidden.
    experience[3] = experience[1] = 5;
    experience[7] = 9;
    governor.祈愿流派[2] = 7;
    tooltip.点击展开信息();
    EXPECT_EQ(tooltip.玩家流派设置[0].当前流派代号是, 7);
    EXPECT_TRUE(tooltip.玩家流派设置[0].祈祷流派显示关闭.active);
    EXPECT_EQ(tooltip.玩家流派设置[1].当前流派代号是, 1);
    EXPECT_EQ(tooltip.玩家流派设置[2].当前流派代号是, 3);
    EXPECT_FALSE(tooltip.玩家流派设置[3].active);

    // Nothing of one player is left for the next.
    governor.本局转化流派[2] = 3;
    governor.本局原有流派[2] = 4;
    tooltip.同步信息();
    EXPECT_TRUE(tooltip.被转化流派[2].active);
    // Player 5 has no changed school, so the mark shown for player 2 has to be taken away again.
    governor.当前场景右侧是玩家几 = 5;
    tooltip.同步信息();
    EXPECT_FALSE(tooltip.被转化流派[2].active);
    EXPECT_TRUE(tooltip.未学习流派技能显示UI.active);
}

TEST_F(Panels, FateShowsOnlyWhatWasChosen)
{
    // The second row has no choice yet. The third has one stored, but at level 12 that row is
    // still locked, and this is shown in place of the choice.
    governor.玩家全局信息存储[1].tfsxz = {2, -1, 1};
    governor.战况(1).玩家当前等级 = 12;
    governor.点击命数选择展示玩家几当前选择(1);
    auto& rows = governor.命数控制展开->命数选择建议内容;
    EXPECT_EQ(rows[0].text, "每次释放大招提升[规避]+4,达到40点时重新累计");
    EXPECT_EQ(rows[1].text, "[未选择]");
    EXPECT_EQ(rows[2].text, "[未解锁]");
}

} // namespace
