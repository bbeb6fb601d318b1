/*
 * Watches for engine errors before a scene is created and run, expecting none.
 */
#include "scene/scene.h"

#include "engine/error_watch.h"

#include <gtest/gtest.h>

TEST(Scene, StartsWithoutAnError)
{
    const engine::ErrorWatch errors;
    engine::World world;
    world.create<Scene>("场景");
    world.run(1);
    EXPECT_EQ(errors.seen(), "");
}
