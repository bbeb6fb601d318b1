#include "tests/match/compare.h"
#include "tests/match/fixture.h"
#include "tests/tour/tour.h"

#include <cstdlib>
#include <fmt/core.h>

// What the match holds, and every text on screen, by the moment at which it was seen.
struct Tour::Moments : std::map<std::string, Lines> {};

// Three rounds with fixed dice, and against the same opponents.
Tour::Moments Tour::play_fixed_match()
{
    Moments moments;
    const auto note = [&](const std::string& moment) {
        moments[moment + " holds"] = state_of(scene());
        moments[moment + " shows"] = texts_of(scene());
    };
    engine::seed_random(5);
    match().设置为匹配模式();
    scene().lobby.主页面登陆UI.点击单人匹配模式();
    deal_match(match(), &VKR_角色属性总控::设置为鸡总裁模式, 鸡裁判);
    for (int round = 1; round <= 3; ++round) {
        wait(3);
        note(fmt::format("shop {}", round));
        match().玩家点击准备好了();
        wait(8);
        note(fmt::format("fight {}", round));
        for (int arena = 1; arena <= 4; ++arena)
            scene().fighter(2 * arena - 1 - round % 2).倒计时结束强制失败方阵亡();
        wait_until([&] { return !match().战斗中判定; });
    }
    return moments;
}

void Tour::expect_next_match_as_new()
{
    if (english() || !std::getenv("NEXT_MATCH"))
        return;
    const Moments next = play_fixed_match();
    start();
    log_in_again();
    const Moments first = play_fixed_match();
    for (const auto& [moment, lines] : first)
        EXPECT_EQ(differences(lines, next.at(moment)), "") << "in " << moment;
}
