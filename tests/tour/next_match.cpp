#include "tests/match/compare.h"
#include "tests/match/fixture.h"
#include "tests/tour/tour.h"

#include <cmath>
#include <fmt/core.h>

// What the match holds, and every text and picture on screen, by the moment at which it was seen.
struct Tour::Moments : std::map<std::string, Lines> {};

namespace {

// Each picture in sight by its node and path, with how often it is painted.
Lines pictures_of(const window::Frame& frame)
{
    std::map<std::string, int> painted;
    for (const window::Sheet& sheet : frame.sheets)
        for (const window::Item& item : sheet.items)
            if (auto* image = dynamic_cast<const engine::Image*>(item.node); image && image->sprite)
                ++painted[name_of(*image) + " " + image->sprite->path];
    Lines lines;
    for (const auto& [picture, times] : painted)
        lines[picture] = std::to_string(times);
    return lines;
}

} // namespace

// From the hero pick through three rounds, with fixed dice and against the same opponents.
Tour::Moments Tour::play_fixed_match()
{
    constexpr double slice = 0.02; // of the rules' time: frames and slices must fall together in the same way
    world_->frame(1.25 * slice - std::fmod(engine::now(), slice));
    dice_ = 0;
    engine::seed_random(5);
    match().设置为匹配模式();
    match().匹配模式更改了难度编号 = 1; // nobody among the opponents is made up
    scene().lobby.主页面登陆UI.点击单人匹配模式();
    play_until([&] { return !match().玩家全局信息存储[1].wjmc.empty(); });
    engine::seed_random(6);
    engine::List<角色整局信息存储字典> opponents;
    for (int i = 1; i < 8; ++i)
        opponents.add(ghost(i));
    match().收到匹配对手(opponents);

    Moments moments;
    const auto note = [&](const std::string& moment) {
        moments[moment + " holds"] = state_of(scene());
        moments[moment + " shows"] = texts_of(scene());
        moments[moment + " paints"] = pictures_of(hand().look());
    };
    for (int round = 1; round <= 3; ++round) {
        play_rounds(0);
        wait(3);
        note(fmt::format("shop {}", round));
        play_until([&] { return match().战斗中判定; });
        wait(8);
        note(fmt::format("fight {}", round));
        for (int arena = 1; arena <= 4; ++arena)
            scene().fighter(2 * arena - 1 - round % 2).倒计时结束强制失败方阵亡();
        wait_until([&] { return !match().战斗中判定; });
    }
    dice_.reset();
    scene().net.存档读档数据调用.删除存档(); // nobody goes on with it
    return moments;
}

void Tour::expect_next_match_as_new()
{
    if (english())
        return;
    const Moments next = play_fixed_match();
    start();
    log_in_again();
    const Moments first = play_fixed_match();
    for (const auto& [moment, lines] : first)
        EXPECT_EQ(differences(lines, next.at(moment)), "") << "in " << moment;
}
