// What heroes' skills and talents are called.

#include "scene/scene.h"

#include <gtest/gtest.h>

TEST(HeroTexts, SpeakBothLanguagesAndGrowWithTheUltimate)
{
    engine::World world;
    auto& scene = world.create<Scene>("场景");
    auto& skills = scene.attributes.角色技能图标;
    auto& talents = scene.attributes.角色天赋树内容;
    int& language = scene.controller().当前设置语言编号;

    EXPECT_EQ(skills.技能解释返回("翼", 2, 0.37f),
        "对敌人造成<color=#53F7FF>164</color>+<color=#53F7FF>闪避*6</color>的<color=#8FFFFE>法术伤害</color>");
    EXPECT_EQ(talents.天赋树内容返回("克苏鲁之眼", -1, 3), "战斗开场,随机使对手5张卡牌失效");
    EXPECT_EQ(talents.天赋树内容返回("翼", 1, 4), "");
    EXPECT_EQ(skills.特殊召唤解释返回("翼").substr(0, 12), "普通召唤");
    for (language = 0; language < 2; ++language)
        for (const std::string& hero : scene.controller().玩家可以选择角色名称)
            for (int kind : {1, 2}) {
                SCOPED_TRACE(hero);
                EXPECT_NE(skills.返回技能名称(hero, kind), "");
                EXPECT_NE(skills.技能简介解释返回(hero, kind), "");
                EXPECT_EQ(skills.技能解释返回(hero, kind, 0).find('{'), std::string::npos);
                for (int row : {1, 2, 3})
                    EXPECT_NE(talents.天赋树内容返回(hero, kind, row), "");
            }
    EXPECT_EQ(skills.返回技能名称("翼", 2), ""); // no such language
}
