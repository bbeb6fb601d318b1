#pragma once
// A match without a window, from the hero pick on.

#include "engine/error_watch.h"
#include "scene/scene.h"
#include "server/made_matches.h"

#include <gtest/gtest.h>

// A finished match as the server hands it out, of a player without any points: how well better players buy does not change it.
inline 角色整局信息存储字典 ghost(int number)
{
    engine::SeededRandom dice(std::uint64_t(engine::random(0, 1000)));
    角色整局信息存储字典 record = made_match(dice, {{3, 5, 1, 7, 8, 9, 12, 14}}, number, 0);
    record.wjmc = "玩家" + std::to_string(number);
    record.sjbh = 100 + number;
    return record;
}

// From the hero pick to the first shop phase.
inline void deal_match(VKR_角色属性总控& match, void (VKR_角色属性总控::*referee)(), int number)
{
    match.玩家点击进入游戏(false);
    engine::List<角色整局信息存储字典> records;
    for (int i = 1; i < 8; ++i)
        records.add(ghost(i));
    match.收到匹配对手(records);
    match.玩家全局信息存储[0].jsmc = "翼";
    match.本轮裁判选择编号是几 = number;
    (match.*referee)();
    match.随机AI_NPC设定();
    match.进入初始界面_设置初始界面(false, 0);
}

struct Match : testing::Test {
    const engine::ErrorWatch errors;
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& match = scene.controller();
    std::string expected_errors; // one in each line, where a test brings some about

    Match() { engine::seed_random(1); } // the scene has drawn, too
    void TearDown() override { EXPECT_EQ(errors.seen(), expected_errors); }

    // Up to the first shop phase.
    void begin(void (VKR_角色属性总控::*referee)() = &VKR_角色属性总控::设置为鸡总裁模式, int number = 鸡裁判, int points = 3500)
    {
        match.游戏本局玩家名称 = "自己";
        match.游戏本局玩家积分 = points;
        deal_match(match, referee, number);
    }

    // Up to the moment at which the fights run.
    void start_round()
    {
        match.玩家点击准备好了();
        world.run(5.1, 0.05);
    }

    // Ends every fight for one side, then the round. A side is 1 (the leader) or 2.
    void finish_round(const std::function<int(int arena)>& loser)
    {
        for (int arena = 1; arena <= 4; ++arena)
            if (!match.第几组信息(arena).empty())
                scene.fighter(2 * (arena - 1) + loser(arena) - 1).倒计时结束强制失败方阵亡();
        world.run_until([&] { return !match.战斗中判定; }, 20, 0.05);
    }
};
