#include "engine/random.h"
#include "scene/scene.h"

#include <benchmark/benchmark.h>

namespace {

// A match in its first shop phase, with a record's purchases for every opponent.
void begin_match(VKR_角色属性总控& match)
{
    engine::seed_random(1);
    match.游戏本局玩家积分 = 3500;
    match.玩家点击进入游戏(false);
    match.玩家全局信息存储[0].jsmc = "翼";
    match.本轮裁判选择编号是几 = 鸡裁判;
    match.设置为鸡总裁模式();
    match.随机AI_NPC设定();
    match.进入初始界面_设置初始界面(false, 0);
}

// What a test or a new beginning pays for a whole game.
void BuildTheScene(benchmark::State& state)
{
    for (auto _ : state) {
        engine::World world;
        benchmark::DoNotOptimize(&world.create<Scene>("场景"));
    }
}
BENCHMARK(BuildTheScene)->Unit(benchmark::kMillisecond);

// Seven opponents shop, eight players are paired and set up, and the round ends; only the fights are missing.
void RoundWithoutFights(benchmark::State& state)
{
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    auto& match = scene.controller();
    begin_match(match);
    for (auto _ : state) {
        match.当前战斗回合数 = match.当前战斗回合数 % 20 + 1;
        for (int slot = 1; slot < 8; ++slot)
            match.玩家及AI消费判定执行(slot);
        match.OL_返回匹配信息组合();
        match.确定组合后更新对战信息排列();
        match.四个场地战斗开始(false);
        match.四个场地中间阶段数值更新(false);
        for (int arena = 1; arena <= 4; ++arena)
            match.玩家几结算掉血计算[match.第几组信息(arena)[1]] = 5;
        match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();

        state.PauseTiming();
        world.run(8, 0.5); // what the round's end has begun: shopping after a while, banners
        for (int slot = 0; slot < 8; ++slot)
            match.战况(slot).当前玩家生命值 = 50;
        state.ResumeTiming();
    }
}
BENCHMARK(RoundWithoutFights)->Unit(benchmark::kMicrosecond);

// From the first shop phase to the local player's end, every fight of every arena included.
void WholeMatch(benchmark::State& state)
{
    for (auto _ : state) {
        engine::World world;
        auto& match = world.create<Scene>("场景").controller();
        begin_match(match);
        while (match.存活(0) && match.当前战斗回合数 < 60) {
            match.玩家点击准备好了();
            world.run(5, 0.05);
            world.run_until([&] { return !match.战斗中判定; }, 200, 0.05);
            world.run(8, 0.05);
        }
        state.counters["rounds"] = match.当前战斗回合数;
    }
}
BENCHMARK(WholeMatch)->Unit(benchmark::kMillisecond);

} // namespace
