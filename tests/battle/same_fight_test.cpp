// The same seeds give the same fight, whatever the frame rate and whoever watches.

#include "late_fights.h"

#include <random>

namespace {

struct Way {
    const char* name;
    double shortest_frame, longest_frame;
    int watched_arena = 0;
};
constexpr Way ways[] = {{"60 frames a second", 1 / 60.0, 1 / 60.0}, {"30 frames a second", 1 / 30.0, 1 / 30.0},
    {"144 frames a second", 1 / 144.0, 1 / 144.0}, {"uneven frames", 0.001, 0.1}, {"watched", 1 / 60.0, 1 / 60.0, 1},
    {"watched with uneven frames", 0.001, 0.05, 1}};

using Results = std::array<std::string, 4>;

// A game of its own for each seed and way, so that nothing is left of the fights before.
struct FourFights : LateFights {
    Results play(int seed, const Way& way)
    {
        equip_all(seed);
        governor.当前是在场地几页面 = way.watched_arena;
        std::minstd_rand dice(unsigned(seed) + 1);
        std::uniform_real_distribution length(way.shortest_frame, way.longest_frame);
        fight_out([&] { return length(dice); });
        return {result(1), result(2), result(3), result(4)};
    }

private:
    void TestBody() override {}

    // Empty where the engine's own chance takes part.
    std::string result(int arena)
    {
        std::string text;
        for (int position : {2 * arena - 2, 2 * arena - 1}) {
            const auto& unit = scene.fighter(position);
            if (unit.当前角色 == "黛丝" || unit.当前角色 == "白夜")
                return {};
            text += fmt::format("{} {} with {} of {} life, {} gold, +{} attack, +{} life; ", unit.当前角色,
                unit.角色阵亡判定 ? "falls" : "wins", unit.当前生命值, unit.生命上限, governor.战况(position).玩家总经济,
                governor.局内计算永久提升攻击[position], governor.局内计算永久提升生命[position]);
        }
        return text;
    }
};

// Returns how many fights were compared.
int compare(int seed)
{
    const Results usual = FourFights().play(seed, ways[0]);
    for (const Way& way : std::span(ways).subspan(1)) {
        const Results results = FourFights().play(seed, way);
        for (std::size_t i = 0; i < 4; ++i)
            EXPECT_EQ(results[i], usual[i]) << "seed " << seed << ", " << way.name;
    }
    return 4 - int(std::ranges::count(usual, std::string()));
}

TEST(SameFight, WhateverTheFramesAndWhoeverWatches)
{
    for (int seed = 0; seed < 3; ++seed)
        compare(seed);
}

// 2,000 fights, each in six ways.
TEST(SameFight, DISABLED_TwoThousandTimes)
{
    int compared = 0;
    for (int seed = 1000; compared < 2000; ++seed)
        compared += compare(seed);
}

} // namespace
