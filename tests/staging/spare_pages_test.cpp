/*
 * Runs two stand-alone widgets through their timed animations: a loading screen that swaps maps at
 * the end of its bar, and a pair of sides that move apart and back.
 */
#include "staging/spare/loading_screen.h"
#include "staging/spare/pick_expander.h"

#include <gtest/gtest.h>

TEST(LoadingScreen, TheMapTakesOverWhenTheBarIsFull)
{
    engine::World world;
    auto& screen = world.create<挑战boss>("screen");
    auto &old_map = world.create<engine::Node>("old"), &new_map = world.create<engine::Node>("new");
    screen.地图.add(old_map);
    screen.地图.add(new_map);
    // The test has to begin with the old map alone, or the swap could not be seen.
    new_map.active = false;
    world.run(0.1);

    screen.加载地图(1);
    world.run(0.5);
    EXPECT_TRUE(screen.开启读取画面.active);
    EXPECT_FALSE(new_map.active);
    world.run(6);
    EXPECT_EQ(screen.读取画面百分比.text, "100%");
    EXPECT_TRUE(new_map.active);
    EXPECT_FALSE(old_map.active);
    EXPECT_FALSE(screen.开启读取画面.active);
}

TEST(PickExpander, SwingsOpenAndShut)
{
    engine::World world;
    auto& sides = world.create<卡牌角色选取UI扩展开>("sides");
    sides.点击扩展开UI();
    world.run(1.1);
    EXPECT_FLOAT_EQ(sides.扩展右方向.position.x, 122);
    sides.点击收回UI();
    world.run(1.1);
    // Shut means that both sides lie on the same spot.
    EXPECT_EQ(sides.扩展左方向.position, sides.扩展右方向.position);
}
