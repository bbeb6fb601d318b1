/*
 * Works out the particles that a node shows at a given moment, as stamps with a place and an
 * alpha. Nothing is simulated from frame to frame: `Sparks::of` finds the node's style and age,
 * `add` turns that age into a life and a `t` for each particle of a jet, and `Piece` computes
 * place, size, angle and alpha from `t` and a seeded hash. Between calls, `forms_` keeps the
 * finished stamps and `shown_` goes on counting towards the limit.
 */
#include "window/sparks.h"

#include "engine/clip_particles.h"
#include "engine/layout.h"
#include "engine/log.h"
#include "engine/resources.h"
#include "window/blocks.h"

#include <cmath>
#include <filesystem>
#include <numbers>

namespace window {

using engine::Color;
using engine::Ease;
using engine::Matrix;
using engine::Vec2;

namespace {

constexpr int most = 60; // if more are in sight, each jet shows only its first particle
constexpr int most_by_rate = 12;
constexpr float two_pi = 2 * std::numbers::pi_v<float>;

// One particle at one moment of its life.
struct Piece {
    const Jet& jet;
    int number, count;
    std::uint32_t seed;
    float t; // 0 to 1

    // A number from -1 to 1 that differs between particles but is the same in every frame.
    float chance(std::uint32_t what) const
    {
        std::uint32_t mixed = seed * 0x9E3779B1u + std::uint32_t(number) * 0x85EBCA77u + what * 0xC2B2AE3Du;
        mixed = (mixed ^ mixed >> 15) * 0x2C1B3C6Du;
        mixed = (mixed ^ mixed >> 12) * 0x297A2D39u;
        return float(mixed >> 16) / 32768 - 1;
    }
    // The share of the journey done at `t`, which place, size, turn and stretch all follow.
    // `rushes` wins over `even`; at `t` 0.5 they give 0.25 and 0.5, and the default 0.75.
    float way() const { return engine::eased(jet.rushes ? Ease::in_quad : jet.even ? Ease::linear : Ease::out_quad, t); }
    float direction() const { return two_pi * (float(number) + 0.3f) / float(count); }

    Vec2 place() const
    {
        const float outwards[] = {std::cos(direction()), std::sin(direction())};
        const float around[] = {std::cos(two_pi * t), std::sin(two_pi * t)};
        auto along = [&](std::uint32_t axis) {
            const float start = jet.at[axis] + jet.step[axis] * float(number) + jet.spread[axis] * chance(axis);
            const float flight = jet.move[axis] + jet.scatter[axis] * chance(2 + axis) + jet.burst * outwards[axis];
            return start + flight * way() + jet.orbit[axis] * around[axis];
        };
        // The arc is zero at both ends of the life and reaches exactly `jet.arc` at `t` 0.5.
        return {along(0), along(1) + jet.arc * 4 * t * (1 - t)};
    }
    float size() const
    {
        // Popping takes 0.15 seconds however long the particle lives, hence the conversion from
        // `t` to seconds.
        const float popping = jet.pops ? engine::eased(Ease::out_back, std::min(t * jet.seconds / 0.15f, 1.0f)) : 1;
        return std::lerp(jet.from_size, jet.to_size, way()) * (1 + jet.size_spread * chance(4)) * popping;
    }
    float degrees() const
    {
        return jet.angle + (jet.aims ? direction() * 360 / two_pi : 0) + jet.turn * way() * (jet.tumbles ? chance(5) : 1);
    }
    float alpha() const
    {
        // Only repeating particles fade in, over the first 15% of a life; the fade-out takes the
        // last 30%, so `t` 0.85 gives half.
        const float coming = jet.repeats ? t / 0.15f : 1, going = (1 - t) / 0.3f;
        return jet.alpha * (jet.steady ? 1 : std::min({coming, going, 1.0f}));
    }
};

engine::Picture picture_of(const Jet& jet, Color color)
{
    engine::Picture picture = jet.shapes;
    if (picture.empty()) {
        engine::Shape shape = box(0, 0, jet.size, jet.size, jet.size / 2, color);
        shape.icon = jet.icon, shape.mirrored = jet.mirrored;
        shape.rim = palette::ink, shape.rim_width = jet.alpha < 1 ? 0 : std::clamp(jet.size * 0.06f, 4.0f, 9.0f);
        picture.add(std::move(shape));
    }
    for (engine::Shape& shape : picture)
        if (shape.part == "color")
            shape.color = color;
        else if (shape.part == "rim")
            shape.rim = color;
    return picture;
}

std::shared_ptr<void> read_styles(const std::string& folder)
{
    // With the error code, a folder that can't be opened yields an empty loop instead of an
    // exception. `insert` overwrites nothing, so a name that is already there keeps its jets.
    auto all = std::make_shared<ParticleStyles>();
    std::error_code none;
    for (const auto& file : std::filesystem::directory_iterator(engine::asset_folder() + '/' + folder, none))
        if (file.path().extension() == ".json")
            if (auto* styles = engine::load<std::map<std::string, engine::List<Jet>>>(folder + '/' + file.path().stem().string()))
                all->insert(styles->begin(), styles->end());
    return all;
}

double age_of(const engine::Particles& system)
{
    const auto* bound = dynamic_cast<const engine::ClipParticles*>(&system);
    return bound ? bound->age() : system.age();
}

// The system's own style goes before that of its look. The result is a view and must not outlive
// the string it came from.
std::string_view style_of(const engine::Node& node, const engine::Particles* system)
{
    if (system && !system->style.empty())
        return system->style;
    return node.look ? std::string_view(node.look->particles) : std::string_view();
}

} // namespace

const ParticleStyles& particle_styles()
{
    return *static_cast<const ParticleStyles*>(engine::resources::find(typeid(ParticleStyles), "particles/", read_styles));
}

struct Sparks::Moment {
    double age;
    bool repeating;
    std::uint32_t seed;
    int rate;
    Color color;
};

// The key holds the jet's address, so the loaded styles must stay where they are while `forms_` is
// in use.
const Stamp& Sparks::form(const Jet& jet, Color color)
{
    auto [found, is_new] = forms_.try_emplace({&jet, color.r, color.g, color.b});
    if (is_new)
        found->second = Stamp(picture_of(jet, color));
    return found->second;
}

void Sparks::add(const Jet& jet, const Moment& moment)
{
    if (jet.repeats && !moment.repeating)
        return;
    const int count = jet.count > 0 ? jet.count : std::min(moment.rate, most_by_rate);
    for (int number = 0; number < count && (number == 0 || shown_ < most); ++number) {
        const double share = double(number) / count, age = (moment.age - double(jet.delay)) / double(jet.seconds);
        // Counted in lifetimes. Four repeating particles at age 0 stand at 0, 0.25, 0.5 and 0.75,
        // so the jet is full at once; otherwise the starts are spread over `jet.over` seconds.
        const double lives = jet.repeats ? age + share : age - share * double(jet.over / jet.seconds);
        if (lives < 0 || (lives >= 1 && !jet.repeats))
            continue;
        // The whole part of `lives` changes the seed, so a repeating particle draws new numbers in
        // each life: 2.25 means seed plus 2 and `t` 0.25.
        const Piece piece{jet, number, count, moment.seed + std::uint32_t(lives), float(std::fmod(lives, 1))};
        const Vec2 place = piece.place();
        const float size = piece.size(), length = size * std::lerp(jet.stretch[0], jet.stretch[1], piece.way());
        const Color color = jet.colors.empty() ? moment.color : jet.colors[number % jet.colors.size()];
        sparks_.push_back(
            {&form(jet, color), Matrix::move(place.x, place.y) * Matrix::turn(piece.degrees()) * Matrix::scale(length, size),
                piece.alpha(), jet.behind, jet.clings, jet.repeats});
        ++shown_;
    }
}

// The returned list is reused: the next call clears it.
const std::vector<Sparks::Spark>& Sparks::of(const engine::Node& node, double seconds)
{
    sparks_.clear();
    const auto* system = dynamic_cast<const engine::Particles*>(&node);
    if (system && system->plays == 0)
        return sparks_;
    const std::string_view name = style_of(node, system);
    const auto style = particle_styles().find(name);
    if (style == particle_styles().end()) {
        engine::log_missing("particle style", name.empty() ? engine::layout_key(node) : std::string(name));
        return sparks_;
    }
    // A node that is no particle system repeats endlessly on the game's time.
    Moment moment{seconds, true, 0, most_by_rate, node.color};
    if (system)
        moment = {age_of(*system), system->playing(), std::uint32_t(system->plays), int(system->rate), node.color};
    for (const Jet& jet : style->second) {
        add(jet, moment);
        // `add` raises the seed by one per life, so neighbouring jets stay apart for 1000 lives.
        moment.seed += 1000; // so that each jet draws other numbers
    }
    return sparks_;
}

} // namespace window
