/*
 * Works out a running transition afresh at each call from the time since it began. A request sets
 * the name and the start, the share of the length done places the shapes, and the name is cleared
 * at the end. The pieces point to static stamps, which outlive each call.
 */
#include "window/transition.h"

#include "engine/effects.h"
#include "engine/motions.h"
#include "window/blocks.h"

namespace window {

using engine::Matrix;

namespace {

constexpr double length = 2 * engine::transition_covers; // seconds
constexpr engine::Color colors[] = {palette::ink, palette::coral, palette::marigold, palette::jade, palette::ink};

} // namespace

// Slanted bars move over the screen from left to right.
void Transition::sweep(float share)
{
    static const std::vector<Stamp> bars = [] {
        std::vector<Stamp> made;
        for (engine::Color color : colors)
            made.emplace_back(box(0, 0, 1500, 3400, 0, color));
        return made;
    }();
    // The first bar goes from -4800 to 11200, and each other one follows 1300 behind the one
    // before.
    float lead = -4800 + 16000 * share;
    for (std::size_t i = 0; i < bars.size(); ++i)
        pieces_.push_back({&bars[i], Matrix::move(lead - 1300 * float(i), 0) * Matrix::turn(-14)});
}

// A star grows until it covers everything, and shrinks again.
void Transition::cover_with_star(float share)
{
    static const Stamp star = [] {
        engine::Shape shape = box(0, 0, 1000, 1000, 0, palette::marigold);
        shape.icon = "round-star", shape.rim = palette::ink, shape.rim_width = 30;
        return Stamp(shape);
    }();
    // The size is 0 at both ends, 9 at half time and 4.5 at a share of 0.75.
    float size = 9 * (1 - std::abs(2 * share - 1));
    pieces_.push_back({&star, Matrix::turn(200 * share) * Matrix::scale(size, size)});
}

const std::vector<Transition::Piece>& Transition::pieces(double now)
{
    pieces_.clear();
    // A new request replaces a transition that still runs, and starts from zero.
    if (std::string asked = engine::take_transition(); !asked.empty()) {
        name_ = std::move(asked);
        begun_ = now;
    }
    if (name_.empty())
        return pieces_;
    float share = float((now - begun_) / length);
    if (share >= 1)
        name_.clear();
    else if (name_.starts_with("star"))
        cover_with_star(share);
    else
        sweep(share);
    return pieces_;
}

} // namespace window
