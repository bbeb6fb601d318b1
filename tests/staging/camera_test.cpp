/*
 * Moves the one camera between the base and the arenas and checks what has to follow it: the
 * music, the panel for the own fight, the zoom and the rotation of the place. A move takes time,
 * so each test runs the world after asking for one. The last test works through a simulated hand,
 * because a place is turned by dragging.
 */
#include "app/hand.h"
#include "engine/keys.h"
#include "engine/resources.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

class CameraMoves : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_镜头切换控制& camera = scene.places.镜头控制切换;
    engine::AudioClip base{"base"}, arena{"arena"};

    CameraMoves()
    {
        world.run(0.1);
        camera.大本营背景音乐 = &base;
        camera.竞技场背景音乐 = &arena;
    }
};

TEST_F(CameraMoves, EachPlaceResumesItsMusic)
{
    camera.切换到自身住处();
    world.run(10.5);
    EXPECT_EQ(camera.背景音乐.clip, &base);
    camera.切换到竞技场(1);
    world.run(5.5);
    EXPECT_EQ(camera.背景音乐.clip, &arena);
    // The arena had 5.5 seconds but its clip stands near 5, as the change itself takes about half
    // a second. Back at the base, 10.8 shows that its clip went on from where it was.
    EXPECT_NEAR(camera.背景音乐.time(), 5, 0.1);
    camera.切换到自身住处();
    world.run(1.5);
    EXPECT_NEAR(camera.背景音乐.time(), 10.8, 0.1);
}

TEST_F(CameraMoves, ATurnBackKeepsTheMusicOfThePlace)
{
    camera.切换到自身住处();
    world.run(2);
    camera.切换到竞技场(2);
    // Short enough to turn back in the middle of the change, when the volume may already be
    // lowered.
    world.run(0.2);
    camera.切换到自身住处();
    world.run(2);
    EXPECT_EQ(camera.背景音乐.clip, &base);
    EXPECT_FLOAT_EQ(camera.背景音乐.volume, 调用脚本::背景声音大小);
}

TEST_F(CameraMoves, OnlyTheOwnFightOfANormalMatchIsNotObserved)
{
    struct Case {
        int arena, mode;
        bool own;
    };
    for (auto [number, mode, own] : {Case{1, 0, true}, {2, 0, false}, {1, 1, false}, {1, 2, false}}) {
        scene.governor.擂台比赛模式 = mode;
        camera.切换到竞技场(number);
        world.run(1);
        EXPECT_EQ(scene.attributes.流派控制总控.active, own) << number << " " << mode;
        EXPECT_EQ(camera.唯一镜头.position, engine::Vec3(1000.0f * float(number), 150, -480));
    }
}

TEST_F(CameraMoves, TwoFingersZoomWithinLimitsAndOnlyWhileTheyMove)
{
    camera.切换到自身住处();
    const auto slide = [&](float from, float step) {
        for (int i = 0; i < 60; ++i) {
            engine::set_finger(1, {0, 0});
            engine::set_finger(2, {from + step * float(i), 0});
            world.run(0.02);
            engine::end_key_frame();
        }
        // Lifting both ends the gesture. Otherwise the jump from 595 to 900 before the third slide
        // would count as a movement.
        engine::lift_finger(1);
        engine::lift_finger(2);
        return camera.唯一镜头.position.z;
    };
    EXPECT_EQ(slide(300, 0), -480);
    EXPECT_EQ(slide(300, 5), -420);
    // The zoom carries over from slide to slide, so this one crosses the full range from -420 to
    // -500.
    EXPECT_EQ(slide(900, -5), -500);
}

TEST_F(CameraMoves, APlaceTurnsBackWhenTheDragEnds)
{
    scene.lobby_screen.active = false;
    Hand hand(scene, [this](double seconds) { world.frame(seconds); });
    const auto pixel = [&](float x) { return hand.view().in_pixels({x, 300}); };
    for (int arena = 0; arena <= 4; ++arena) { // 0: the base
        const engine::Node& place = *scene.places.镜头控制[arena + 1].当前控制场景;
        arena ? camera.切换到竞技场(arena) : camera.切换到自身住处();
        hand.wait(1);
        hand.look();
        hand.pointer().press(pixel(100));
        hand.pointer().move(pixel(200));
        EXPECT_GT(place.rotation.y, 0) << arena;
        if (arena > 1)
            camera.切换到自身住处(); // the fight ends while the player still holds it
        hand.pointer().release(pixel(300));
        hand.wait(1);
        EXPECT_EQ(place.rotation.y, 0) << arena;
    }
}

} // namespace
