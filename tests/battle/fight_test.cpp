/*
 * Plays whole fights in several arenas at once instead of testing single blows. One test pairs the
 * heroes and asks that each fight ends without a logged error. The other seats one pair in three
 * arenas and asks that a watched fight and an unwatched one run alike. In both, heroes are seated
 * first, then their talents are applied, and begin() comes last because it starts from those
 * values.
 */
#include "fight.h"

TEST_F(Fight, EveryHeroFightsToTheEnd)
{
    const auto& heroes = governor.玩家可以选择角色名称;
    // Four arenas take four opponents in a row, which is why second advances by 4; the remainder
    // wraps past the end of the list.
    for (int first = 0; first < heroes.size(); ++first)
        for (int second = first; second < heroes.size(); second += 4) {
            for (int arena = 0; arena < 4; ++arena) {
                seat(2 * arena, heroes[first], first);
                seat(2 * arena + 1, heroes[(second + arena) % heroes.size()], first);
            }
            for (int i = 0; i < 8; ++i)
                governor.更新所有玩家天赋树属性提升(i, i, 0);
            begin(4);
            EXPECT_TRUE(world.run_until([&] { return !anybody_fights(); }, 300, 0.02)) << heroes[first] << " " << heroes[second];
            ASSERT_EQ(errors.seen(), "") << heroes[first] << " " << heroes[second];
        }
}

TEST_F(Fight, NobodyWatchingChangesNothing)
{
    const auto& heroes = governor.玩家可以选择角色名称;
    governor.游戏本局玩家积分 = 3000;
    governor.当前是在场地几页面 = 1;
    for (int first = 0; first < heroes.size(); ++first) {
        const std::string &hero = heroes[first], &foe = heroes[(first + 9) % heroes.size()];
        if (hero == "黛丝" || foe == "黛丝" || hero == "白夜" || foe == "白夜")
            continue; // their notes and casts follow the engine's chance
        SCOPED_TRACE(hero + " " + foe);
        for (int position = 0; position < 6; ++position) {
            // The seed depends on the hero and not on the position, so the three arenas start
            // alike.
            auto& unit = seat(position, position % 2 ? foe : hero, first);
            governor.更新所有玩家天赋树属性提升(position, position, 0);
            unit.战斗创建机械判定 = 1;
            unit.提升机械基础攻击力 = 20;
            unit.有召唤技能判定 = true;
            unit.受击恢复反击能量 = 10;
        }
        begin(3);
        for (int second = 0; second < 25; ++second) {
            world.run(1, 0.02);
            // Fighters 0 and 1 are in the watched arena, 4 and 5 in the third. Comparing each
            // second shows when they part.
            for (int side : {0, 1})
                ASSERT_EQ(scene.fighter(side).当前生命值, scene.fighter(4 + side).当前生命值) << second;
        }
        // After 25 seconds some may still be fighting, and the next pair takes the same seats.
        for (int position = 0; position < 6; ++position)
            scene.fighter(position).战斗结束();
    }
}
