#include "fight.h"

TEST_F(Fight, EveryHeroFightsToTheEnd)
{
    const auto& heroes = governor.玩家可以选择角色名称;
    for (int first = 0; first < heroes.size(); ++first)
        for (int second = first; second < heroes.size(); second += 4) {
            engine::clear_log();
            for (int arena = 0; arena < 4; ++arena) {
                seat(2 * arena, heroes[first], first);
                seat(2 * arena + 1, heroes[(second + arena) % heroes.size()], first);
            }
            for (int i = 0; i < 8; ++i)
                governor.更新所有玩家天赋树属性提升(i, i, 0);
            begin(4);
            const auto all_over = [&] {
                for (int i = 0; i < 8; ++i)
                    if (scene.fighter(i).开始战斗判定)
                        return false;
                return true;
            };
            EXPECT_TRUE(world.run_until(all_over, 300, 0.02)) << heroes[first] << " " << heroes[second];
            if (errors())
                FAIL() << heroes[first] << " " << heroes[second];
        }
}
