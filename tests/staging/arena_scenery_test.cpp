/*
 * Checks the spectators around an arena: when one speaks, who sits there, and what happens when
 * the stands are empty. The fixture sets the player's points, has the clock lay out the arena, and
 * reads what the seats say. The points must be set before the arena is laid out, since they decide
 * which kinds of stands can come up.
 */
#include "attributes/hero.h"
#include "tests/battle/fight.h"
#include "ui_text/language.h"

#include <algorithm>
#include <set>

namespace {

using Lines = engine::List<std::string> 角色信息::*;

struct Spectators : Fight {
    VKR_战斗时间控制& clock = scene.arenas[0].clock;
    VKR_02_古罗马场景设置& stands = scene.arenas[0].scenery.古罗马场景;

    Spectators()
    {
        // A fixed seed makes the random seats and lines the same on each run.
        engine::seed_random(1);
        stands.active = true;
    }

    void dress(int points)
    {
        governor.游戏本局玩家积分 = points;
        clock.初始化竞技场场景人物设定等(governor.玩家可以选择角色名称);
    }
    // How many have spoken since the last call; each has to have a line of his own hero from that list.
    int speakers(Lines lines)
    {
        int count = 0;
        // Reading a text also empties it, so a line is counted in one call only and not again at
        // the next turn.
        for (auto& seat : stands.场外观众控制)
            if (const std::string said = std::exchange(seat.文字信息.text, {}); !said.empty()) {
                EXPECT_TRUE(std::ranges::any_of(seat.导入信息->*lines, [&](auto& line) { return 场景文字(line) == said; }))
                    << said;
                ++count;
            }
        return count;
    }
};

TEST_F(Spectators, OneOfThemSpeaksAtEachTurnOfAFight)
{
    // Below 2000 points the stands are filled for certain, so there is somebody to speak.
    dress(1000);
    governor.裁判机制_裁判总时间 = 50;
    clock.竞技场开始计时();
    world.run(1);
    EXPECT_EQ(speakers(&角色信息::VKR_看台对话_刚开始), 1);
    clock.角色释放大招传递信息();
    world.run(1);
    EXPECT_EQ(speakers(&角色信息::VKR_看台对话_释放大招), 1);
    world.run(15);
    EXPECT_EQ(speakers(&角色信息::VKR_看台对话_久战), 0);
    world.run(3); // 30 counts are left
    EXPECT_EQ(speakers(&角色信息::VKR_看台对话_久战), 1);
    world.run(9); // and 20
    EXPECT_EQ(speakers(&角色信息::VKR_看台对话_胜负悬殊), 1);
}

TEST_F(Spectators, BeginnersAlwaysHaveThemAndTheEyeNeverSitsAmongThem)
{
    std::set<std::string> seated;
    // One point makes the difference: at 1999 sixty fights show one kind of arena, at 2000 three
    // of the four possible pairs.
    for (auto [points, kinds] : {std::pair(1999, 1u), {2000, 3u}}) {
        std::set<std::pair<bool, bool>> arenas; // with spectators, broken
        for (int fight = 0; fight < 60; ++fight) {
            dress(points);
            arenas.emplace(stands.英雄隐藏显示.active, stands.破碎场景.active);
            for (auto& seat : stands.场外观众控制)
                seated.insert(seat.导入信息->角色名称);
        }
        EXPECT_EQ(arenas.size(), kinds);
        EXPECT_TRUE(arenas.contains({true, false}));
    }
    // Over all 120 arenas each hero but one has had a seat.
    EXPECT_EQ(seated.size(), governor.玩家可以选择角色名称.size() - 1);
    EXPECT_FALSE(seated.contains("克苏鲁之眼"));
}

TEST_F(Spectators, EmptyStandsAreSilentButTheChicksStillCheer)
{
    // Empty stands come up by chance, and only from 2000 points on; with fewer this loop would not
    // end.
    do
        dress(2000);
    while (stands.英雄隐藏显示.active);
    stands.场外观众随机对话(看台阶段::结束战斗时);
    EXPECT_TRUE(stands.小鸡雀跃01.playing() && stands.小鸡雀跃02.playing());
    world.run(1);
    EXPECT_EQ(speakers(&角色信息::VKR_看台对话_结束战斗时), 0);
}

} // namespace
