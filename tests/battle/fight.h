#pragma once
// Two fighters with known seeds in the first arena.

#include "engine/error_watch.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

struct Fight : testing::Test {
    const engine::ErrorWatch errors;
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.controller();
    VKR_战斗UI控制角色 &one = scene.fighter(0), &two = scene.fighter(1);

    Fight()
    {
        governor.裁判机制_伤害提升时间 = 30;
        governor.裁判机制_伤害提升百分比 = 5;
        leave_the_match();
        auto& items = *governor.装备遗物名称内容调用;
        for (auto* schools : {&items.初级装备流派, &items.高级装备流派, &items.传说装备流派})
            if (schools->empty())
                *schools = engine::List<int>::of(35, -1);
    }

    void TearDown() override { EXPECT_EQ(errors.seen(), ""); }

    // Seats a hero in a position; the player slot has the same number.
    VKR_战斗UI控制角色& seat(int position, const std::string& hero, int seed = 0)
    {
        auto& unit = scene.fighter(position);
        engine::List<int> seeds;
        for (int i = 0; i < 32; ++i)
            seeds.add((seed + 7 * i) % 100);
        governor.玩家全局信息存储[position].jsmc = hero;
        governor.玩家全局信息存储[position].tfsxz = {-1, -1, -1};
        unit.初始状态设置({}, {seeds.begin(), seeds.end()}, hero, position, 2000, false);
        return unit;
    }
    void seat_both(const std::string& first, const std::string& second, int seed = 0)
    {
        seat(0, first, seed);
        seat(1, second, seed);
    }
    // Two fighters of 1000 life who dodge nothing and never crit, ready for hits, without timers or attacks.
    void stand(const std::string& first = "镰刀人", const std::string& second = "镰刀人")
    {
        seat_both(first, second);
        for (auto* unit : {&one, &two}) {
            unit->开始战斗判定 = true;
            unit->生命上限 = 1000;
            unit->当前生命值 = 1000;
            unit->基础攻击力 = 20;
            unit->闪避率 = unit->暴击率 = 0;
        }
    }
    // What the unit draws next from a stream.
    static void next_draw(VKR_战斗UI控制角色& unit, int stream, int value)
    {
        for (int& state = unit.随机数通用[stream] = 0; state <= 100; ++state)
            if ((unit.随机数出现次数 + state * (unit.玩家几 + 1) * 4525 + 12643) % 101 == value)
                return;
    }
    void begin(int arenas = 1)
    {
        for (int i = 0; i < 2 * arenas; ++i)
            scene.fighter(i).中间初始属性赋值(false);
        world.run(0.02, 0.02);
        for (int i = 0; i < 2 * arenas; ++i)
            scene.fighter(i).最后属性进行调整();
    }
    // None goes on after the fights.
    void leave_the_match()
    {
        for (int arena = 1; arena <= 4; ++arena)
            governor.第几组信息(arena).clear();
    }
    bool anybody_fights()
    {
        return std::ranges::any_of(governor.所有玩家控制, [](auto& unit) { return unit->开始战斗判定; });
    }
    // The fights of the seated, as a match runs them, and the coins' way home.
    void fight_out(const std::function<double()>& frame_length = [] { return 1 / 60.0; })
    {
        governor.裁判机制_裁判总时间 = 50;
        governor.四个场地中间阶段数值更新(false);
        world.run(0.02);
        governor.四个场地开始战斗控制();
        leave_the_match();
        while (anybody_fights())
            world.frame(frame_length());
        world.run(8, 0.25);
    }
};
