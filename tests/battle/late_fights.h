/*
 * Deals eight fighters from a seed, runs their four fights side by side in fixed steps and names
 * the first fighter that gets stuck. After each frame fight() asks stall_of() about the positions
 * in turn; what is still undecided at the end is settled by force, so that the next seed can
 * begin. Idleness is measured with last_act, which is refreshed both by the animation events that
 * watch() listens to and by states that excuse a rest. A test may change a round through
 * before_the_start, which runs after the dealing and before the fights begin, or replace frame.
 */
#pragma once
// Fights of random heroes with the cards, equipment, talents and luck of a late round, watched for states that stall them.

#include "fight.h"

#include "engine/random.h"
#include "hud/combat_log.h"
#include "hud/statistics.h"

#include <fmt/format.h>

struct LateFights : Fight {
    // In seconds of the fight: 45 s in steps of 0.02 s make about 2250 frames at most.
    static constexpr double step = 0.02, time_limit = 45, longest_rest = 8;

    double last_act[8] = {};
    std::function<void()> before_the_start = [] {};
    // fight() adds step to its clock by itself, so a replacement must also move the world on by
    // step.
    std::function<void()> frame = [this] { world.frame(step); };

    LateFights()
    {
        world.frame(step);
        governor.游戏本局玩家积分 = 3000;
        governor.当前战斗回合数 = 16;
    }

    // Eight fighters for four fights.
    void equip_all(int seed)
    {
        // The seed comes before everything that draws, or the same seed would deal other fighters.
        engine::seed_random(std::uint64_t(seed));
        governor.添加战斗历史内容调用->每一轮开始初始化内容();
        scene.fighter(0).战斗数据传输->战斗数据初始化();
        scene.fighter(1).战斗数据传输->战斗数据初始化();
        governor.玩家回放生命数值 = {};
        // Arena 1 holds positions 0 and 1, arena 4 holds 6 and 7, so position ^ 1 is the opponent.
        for (int arena = 1; arena <= 4; ++arena)
            governor.第几组信息(arena) = {2 * arena - 2, 2 * arena - 1};
        for (int position = 0; position < 8; ++position)
            equip(position);
    }

    // Four fights at once. Returns what went wrong in them, or nothing.
    std::string fight(int seed)
    {
        equip_all(seed);
        before_the_start();
        begin(4);
        leave_the_match();
        std::string fault;
        for (time = 0; time < time_limit && fault.empty() && anybody_fights(); time += step) {
            frame();
            // A frame may leave another time scale behind. Slow motion would let fighters do less
            // in each step, while the clock that finds the idle ones runs on at full pace.
            engine::time_scale() = 1;
            for (int position = 0; position < 8 && fault.empty(); ++position)
                if (const char* stall = stall_of(position))
                    fault = fmt::format("seed {}, {:.2f} s: {} {} against {}", seed, time, scene.fighter(position).当前角色,
                        stall, scene.fighter(position ^ 1).当前角色);
        }
        for (int position = 0; position < 8; position += 2)
            if (!scene.fighter(position).有人阵亡())
                scene.fighter(position).倒计时结束强制失败方阵亡();
        world.run(4, 0.25);
        // Reaching the time limit is no fault in itself. Only a fight that survives the forced end
        // is reported, and a stall found earlier goes before it.
        return fault.empty() && anybody_fights() ? fmt::format("seed {}: a fight goes on", seed) : fault;
    }

    // With the converter, the poison that a heal sets off is a heal again, and each of them sets off more than one other.
    void give_endless_healing()
    {
        seat(0, "喷火兵", engine::random(0, 100)).运气值 = 3;
        for (auto [school, column] : {std::pair{1, 2}, {1, 9}, {1, 10}, {1, 11}, {1, 12}, {1, 16}, {2, 10}, {2, 11}, {9, 10},
                 {9, 11}, {9, 12}, {10, 11}, {10, 12}, {1, 21}})
            governor.根据卡牌获得角色提升(0, school, column, 返回稀有度(column).最高等级, 0);
        governor.玩家全局信息存储[0].zbxz = {15, 10, 7, -1};
        governor.更新所有玩家装备属性信息(0, 0);
        watch(0);
    }

private:
    double time = 0;

    const char* stall_of(int position)
    {
        auto& unit = scene.fighter(position);
        if (unit.有人阵亡())
            return nullptr;
        if (unit.当前生命值 <= 0)
            return "stands without life";
        // The flag is set, but no end of the stun is pending, so nothing would release the
        // fighter.
        if (unit.眩晕状态判定 && !unit.眩晕将结束())
            return "is stunned without a stun";
        // A stunned, frozen or empty fighter has a reason to rest, so its 8 s begin only when that
        // state is over.
        if (unit.眩晕状态判定 || unit.冰封状态 != 0 || unit.当前能量值 == 0)
            last_act[position] = time;
        return time - last_act[position] > longest_rest ? "is idle" : nullptr;
    }

    void equip(int position)
    {
        const auto& heroes = governor.玩家可以选择角色名称;
        auto& items = *governor.装备遗物名称内容调用;
        // The upper bound of engine::random is excluded, which is why a size can serve as the
        // bound for an index.
        auto& unit = seat(position, heroes[engine::random(0, heroes.size())], engine::random(0, 100));
        auto& record = governor.玩家全局信息存储[position];
        record.zbxz = {engine::random(0, items.初级装备流派.size()), engine::random(0, items.高级装备流派.size()),
            engine::random(0, items.传说装备流派.size()), -1};
        record.tfsxz = {engine::random(1, 3), engine::random(1, 3), engine::random(1, 3)};
        governor.战况(position).玩家当前等级 = 15;
        governor.玩家几累计增加生命上限[position] = 0;
        // The cards are dealt before the talents are applied, as these need the number of cards.
        const int kinds = deal(position);
        governor.更新所有玩家装备属性信息(position, position);
        governor.更新所有玩家天赋树属性提升(position, position, kinds);
        unit.运气值 = engine::random(-3, 6);
        watch(position);
    }

    void watch(int position)
    {
        auto& unit = scene.fighter(position);
        last_act[position] = 0;
        // The handler found here is kept and called with the same n by reference; without it the
        // events would be noted but no blow would land.
        unit.角色_spine动画.on_event = [this, position, rules = unit.角色_spine动画.on_event](const std::string& event, int& n) {
            last_act[position] = time;
            rules(event, n);
        };
    }

    // Most of the cards of a few schools, as those builds chain the most. Returns how many.
    int deal(int position)
    {
        constexpr int schools = 16, columns = 23;
        bool chosen[schools] = {};
        // Three to six picks, but one school can be picked twice, so fewer may be chosen.
        for (int picks = engine::random(3, 7); picks > 0; --picks)
            chosen[engine::random(0, schools)] = true;
        auto& cards = governor.玩家卡牌数据调用->本局玩家卡牌等级判定[position] = {};
        auto& experience = governor.玩家卡牌数据调用->所有玩家流派等级[position] = {};
        governor.当前流派几累计卡牌数量 = {};
        for (int school = 0; school < schools; ++school)
            for (int column = school + 1; column < columns && chosen[school]; ++column) {
                // Columns below 16 are cards of two schools and need both to be chosen; one in ten
                // of them is left out. Columns from 16 on belong to the row's school alone, and
                // half of them are left out.
                if ((column < schools && !chosen[column]) || engine::random(0, 10) < (column < schools ? 1 : 5))
                    continue;
                const auto& rarity = 返回稀有度(column);
                const int level = std::min(engine::random(1, 9), rarity.最高等级);
                cards.add({school, column, level});
                experience[school] += level * rarity.流派经验;
                if (column < schools)
                    experience[column] += level * rarity.流派经验;
                governor.根据卡牌获得角色提升(position, school, column, level, 0);
            }
        return cards.size();
    }
};
