#pragma once
// A match without a window, from the hero pick on.

#include "scene/scene.h"

#include <gtest/gtest.h>

struct Match : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& match = scene.controller();

    Match() { engine::seed_random(1); }

    // A finished match of another player, who bought random cards of his eight schools.
    角色整局信息存储字典 ghost(int number)
    {
        角色整局信息存储字典 record = match.返回完整的NPC随机信息();
        record.wjmc = "玩家" + std::to_string(number);
        record.jsmc = match.玩家可以选择角色名称[number];
        record.sjbh = 100 + number;
        record.bjlpxx = {1, 3, 5, 7, 8, 9, 12, 14};
        record.hx1 = 3;
        record.hx2 = 5;
        for (int i = 0; i < record.hqkplpj.size(); i += 2) {
            const int a = engine::random(0, 8), b = engine::random(0, 8);
            record.hqkplpj[i] = record.bjlpxx[std::min(a, b)];
            record.hqkpjnj[i] = a == b ? engine::random(16, 23) : record.bjlpxx[std::max(a, b)];
        }
        return record;
    }

    // Up to the first shop phase.
    void begin(void (VKR_角色属性总控::*referee)() = &VKR_角色属性总控::设置为鸡总裁模式, int number = 鸡裁判, int points = 3500)
    {
        match.游戏本局玩家名称 = "自己";
        match.游戏本局玩家积分 = points;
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
