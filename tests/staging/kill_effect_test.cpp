/*
 * Plays the kill animation for several heroes from both sides and samples time scale and display
 * on each frame. The extremes prove that the effect happened, and the values after the last frame
 * prove that time, display, fighter and camera are back in place.
 */
#include "tests/battle/fight.h"

// One hero for each way to strike: a dash, a dash through, a falling emblem, the ultimate, and the late kill.
TEST_F(Fight, AKillSlowsTheTimeAndGivesEverythingBack)
{
    const engine::Node& camera = governor.镜头控制切换->唯一镜头;
    scene.match_screen.alpha = 1;
    for (const char* hero : {"苍", "灵敏", "星月", "克苏鲁之眼", "杜苟"})
        for (auto [killer, victim] : {std::pair(&one, &two), {&two, &one}}) {
            SCOPED_TRACE(hero);
            stand(hero, hero);
            victim->测试结算击杀动画();
            float slowest = 1, faintest_hud = 1;
            // 100 frames of 0.05 make 5 seconds, which must outlast the slowest of these
            // animations.
            for (int frame = 0; frame < 100; ++frame) {
                world.frame(0.05);
                slowest = std::min(slowest, engine::time_scale());
                faintest_hud = std::min(faintest_hud, scene.match_screen.alpha);
            }
            EXPECT_LT(slowest, 0.5f);
            EXPECT_EQ(faintest_hud, killer == &one ? 0 : 1) << "the banner is the player's alone";
            EXPECT_TRUE(victim->墓碑控制->墓碑.active);
            EXPECT_FALSE(killer->墓碑控制->墓碑.active);
            EXPECT_EQ(engine::time_scale(), 1);
            EXPECT_EQ(scene.match_screen.alpha, 1);
            EXPECT_EQ(killer->身位.position.x, 0);
            EXPECT_EQ(camera.position.z, -480);
        }
}
