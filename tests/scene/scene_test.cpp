#include "scene/scene.h"

#include "engine/log.h"

#include <gtest/gtest.h>

TEST(Scene, StartsWithoutAnError)
{
    engine::clear_log();
    engine::World world;
    world.create<Scene>("场景");
    world.run(1);
    for (auto& line : engine::log_lines())
        EXPECT_NE(line.level, engine::Level::error) << line.text;
}
