// The heroes' definitions: what every fight and page needs of them is there.

#include "attributes/hero.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

// Walks through the heroes a player can choose, as the governor lists them, and reads each one's
// definition for names, recommended schools, spoken lines and animation clips. The scene is only
// built to get that list.
TEST(Heroes, AreWhole)
{
    engine::World world;
    auto& scene = world.create<Scene>("场景");
    for (const std::string& name : scene.controller().玩家可以选择角色名称) {
        SCOPED_TRACE(name);
        const 角色信息& hero = 读取角色信息(name);
        EXPECT_EQ(hero.角色名称, name);
        EXPECT_FALSE(hero.角色名称多语种.get(0).empty());
        EXPECT_EQ(hero.VKR_推荐流派代号.size(), 2);
        for (auto* lines : {&hero.角色喜欢说的话, &hero.VKR_看台对话_刚开始, &hero.VKR_看台对话_久战, &hero.VKR_看台对话_释放大招,
                 &hero.VKR_看台对话_打出高额伤害, &hero.VKR_看台对话_胜负悬殊, &hero.VKR_看台对话_结束战斗时})
            EXPECT_FALSE(lines->empty());
        for (auto& clip : hero.角色Spine.clips) {
            // Events must stand in order of time, equal times allowed, and none may lie behind the
            // clip's end. Starting at 0 also rules out negative times.
            float last = 0;
            for (auto& event : clip.events) {
                EXPECT_GE(event.time, last) << clip.name;
                last = event.time;
            }
            EXPECT_LE(last, clip.seconds) << clip.name;
        }
        for (auto attack : {"VKR_GongJi01", "VKR_GongJi02"}) {
            auto* clip = hero.角色Spine.find(attack);
            ASSERT_TRUE(clip);
            EXPECT_EQ(clip->events.back().name, "GongJiJieShu"); // else the hero attacks once and never again
        }
        ASSERT_TRUE(hero.角色Spine.find("VKR_DaZhao"));
    }
}
