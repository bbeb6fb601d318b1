#include "window/sparks.h"

#include "engine/effects.h"
#include "window/blocks.h"

#include <cmath>

namespace window {

using engine::Color;
using engine::Matrix;

namespace {

constexpr int most = 60;
constexpr Color confetti[] = {"#FF5A36", "#FFC42E", "#13C4A3", "#F23D6D", "#FFF2DA", "#45A8FF"};

struct Style {
    std::string_view name; // found in the system's name
    const char* icon;      // none: paper scraps
    Color color;
    float size, rise;   // units a second, upwards
    int burst;          // at once when it begins
    float strength = 1; // how much of it is seen
};
constexpr Style styles[] = {
    {"受伤", "spiky-explosion", "#FFE83D", 330, 0, 2},
    {"治疗", "health-normal", "#7DFF6A", 60, 220, 5},
    {"增益", "plain-arrow", "#7DFF6A", 60, 260, 4},
    {"负面", "plain-arrow", "#F23D6D", 60, -260, 4},
    {"中毒", "plain-circle", "#25C601", 24, 160, 5},
    {"金币", "two-coins", "#FFC42E", 80, 420, 8},
    {"升级", "round-star", "#FFC42E", 70, 380, 10},
    {"雨", "drop", "#8FD8FF", 40, -1600, 0},
    {"光线", "sunbeams", "#FFF2DA", 620, 0, 1, 0.35f},
    {"子弹", "plain-circle", "#FFE27A", 46, 0, 2},
    {"蓄力", "sunbeams", "#FFE27A", 260, 0, 1},
    {"故障", "cog", "#CCBAEC", 70, 260, 5},
    {"生成", "sparkles", "#FFF2DA", 230, 0, 1},
    {"命中点", "plain-circle", "#8FFFFE", 50, 0, 2},
    {"死亡", "ghost", "#FFF2DA", 160, 300, 1},
    {"震荡", "plain-circle", "#FFF2DA", 260, 0, 1, 0.35f},
    {"", nullptr, {}, 44, 260, 12},
};

int style_of(const std::string& name)
{
    int i = 0;
    while (name.find(styles[i].name) == name.npos)
        ++i;
    return i;
}

// Looks need no seed that rules share.
float chance()
{
    static std::uint32_t state = 2463534242u;
    state ^= state << 13, state ^= state >> 17, state ^= state << 5;
    return float(state % 10000) / 10000;
}

} // namespace

const Stamp& Sparks::form(int kind, int number)
{
    auto [found, is_new] = forms_.try_emplace(kind * 8 + number);
    if (!is_new)
        return found->second;
    const Style& style = styles[kind];
    engine::Shape shape =
        box(0, 0, style.size, style.icon ? style.size : style.size * 0.6f, 8, style.icon ? style.color : confetti[number]);
    if (style.icon) {
        shape.icon = style.icon;
        shape.rim = palette::ink, shape.rim_width = style.strength < 1 ? 0 : std::min(9.0f, style.size * 0.06f);
    }
    found->second = Stamp(shape);
    return found->second;
}

std::vector<Sparks::Spark> Sparks::of(engine::Particles& particles, double seconds)
{
    System& system = systems_[&particles];
    system.last_frame = frame_;
    int kind = style_of(particles.name);
    const Style& style = styles[kind];
    int born = 0;
    if (seconds - last_frame_end_ > 0.5) // nobody looked on: what began meanwhile is over
        system.plays = particles.plays;
    if (std::exchange(system.plays, particles.plays) != particles.plays)
        born += style.burst;
    if (particles.playing() && style.burst == 0)
        system.due += std::min(0.1f, float(seconds - system.last)) * particles.rate;
    born += int(system.due);
    system.due -= std::floor(system.due);
    system.last = seconds;
    for (; born > 0 && flying_ + int(system.flying.size()) < most; --born) {
        Flying f;
        f.born = seconds;
        f.life = style.size > 200 ? 0.25f : 0.7f + 0.5f * chance();
        f.x = (chance() - 0.5f) * (style.rise < -1000 ? 3600 : 260),
        f.y = (chance() - 0.5f) * 160 + (style.rise < -1000 ? 900 : 0);
        f.speed_x = style.icon ? (chance() - 0.5f) * 60 : (chance() - 0.5f) * 1400;
        f.speed_y = style.rise * (0.7f + 0.6f * chance());
        f.turn = style.icon ? 0 : 720 * (chance() - 0.5f);
        f.size = 0.6f + 0.6f * chance();
        f.form = int(chance() * 6);
        if (style.size > 200)
            f.x = f.y = f.speed_x = f.speed_y = 0, f.turn = 40, f.size = 0.9f;
        system.flying.push_back(f);
    }
    std::erase_if(system.flying, [&](const Flying& f) { return seconds - f.born >= double(f.life) || seconds < f.born; });
    flying_ += int(system.flying.size());
    std::vector<Spark> sparks;
    for (const Flying& f : system.flying) {
        float t = float(seconds - f.born), share = t / f.life;
        float y = f.y + f.speed_y * t - (style.icon ? 0 : 600 * t * t);
        float size = f.size * (style.size > 200 ? 0.6f + 0.6f * share : 1);
        sparks.push_back(
            {&form(kind, f.form), Matrix::move(f.x + f.speed_x * t, y) * Matrix::turn(f.turn * t) * Matrix::scale(size, size),
                style.strength * (share > 0.6f ? (1 - share) / 0.4f : 1)});
    }
    return sparks;
}

void Sparks::end_frame(double seconds)
{
    last_frame_end_ = seconds;
    flying_ = 0;
    if (++frame_ % 120 == 0)
        std::erase_if(systems_, [&](const auto& entry) { return frame_ - entry.second.last_frame > 120; });
}

} // namespace window
