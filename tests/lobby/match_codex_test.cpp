/*
 * Opens the match's own codex beside the lobby's and works through it: switch of view, exchange of
 * a school, skill text, relic page, closing. After some steps the lobby's school page is read as
 * well, which must not have moved.
 */
#include "lobby/match_codex.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

// Looks at direct children only and returns the first of that name, or null.
engine::Node* named(engine::Node& group, std::string_view name)
{
    for (engine::Node* child : group.children)
        if (child->name == name)
            return child;
    return nullptr;
}

// The lobby has the same pages: each codex must act on its own.
TEST(MatchCodex, StandsBesideTheLobbysCodex)
{
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    engine::show(scene.match_screen);
    scene.cards.发牌总控.战斗最初开始初始化(false, {8, 9, 10, 11, 12, 13, 14, 15}, {});
    scene.lobby.图鉴.点击位置几(1);

    ASSERT_TRUE(named(scene.match_buttons, "图鉴按钮")->click());
    auto& codex = *scene.match_screen.find<局内图鉴>();
    auto& schools = codex.流派面板;
    schools.视图开关.click();
    EXPECT_TRUE(schools.流派控制面板[7].active);
    EXPECT_FALSE(schools.流派控制面板[8].active);
    EXPECT_TRUE(scene.lobby.流派面板.流派控制面板[8].active);
    // The exchange of 7 for 8 is looked for only after two more clicks on the view switch have
    // drawn the page again.
    scene.governor.玩家流派替换(7, 8);
    for (int view = 0; view < 2; ++view)
        schools.视图开关.click();
    EXPECT_FALSE(schools.流派控制面板[7].active);
    EXPECT_TRUE(schools.流派控制面板[8].active);

    ASSERT_TRUE(schools.流派控制面板[0].流派技能[3].click());
    world.run(0.5);
    EXPECT_EQ(schools.流派技能介绍内容.text, scene.cards.卡牌名称._返回技能介绍(0, 4, -1));
    EXPECT_TRUE(scene.lobby.流派面板.流派技能介绍内容.text.empty());

    codex.按钮底[2].click();
    codex.图鉴遗物.遗物单独控制[4].click();
    EXPECT_TRUE(scene.item_popup.takes_input);
    EXPECT_TRUE(codex.关闭按钮.click());
    EXPECT_FALSE(codex.takes_input);
}

} // namespace
