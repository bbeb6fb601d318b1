#pragma once
// The particles of effects. A style is data (assets/particles/README.md), and what it shows depends only on its age, so an effect
// looks right even if the camera arrives in the middle of it.

#include "window/stamp.h"

#include <map>

namespace engine {
class Node;
}

namespace window {

// Particles of one kind that move in the same way. A style is a list of these.
struct Jet {
    using Pair = engine::Array<float, 2>;

    std::string icon;
    float size = 60;
    bool mirrored = false;
    engine::Picture shapes;             // instead of an icon; with neither, a piece is a ball
    engine::List<engine::Color> colors; // in turn; none: the node's

    int count = 1; // 0: the node's rate
    float delay = 0, over = 0, seconds = 0.6f;
    bool repeats = false;

    Pair at, step, spread, move, scatter, orbit;
    float burst = 0, arc = 0;
    bool even = false, rushes = false;

    float from_size = 1, to_size = 1, size_spread = 0;
    Pair stretch{1, 1};
    bool pops = false;
    float angle = 0, turn = 0;
    bool aims = false, tumbles = false;
    float alpha = 1;
    bool steady = false, behind = false, clings = false;

    FIELDS(icon, size, mirrored, shapes, colors, count, delay, over, seconds, repeats, at, step, spread, move, scatter, orbit,
        burst, arc, even, rushes, from_size, to_size, size_spread, stretch, pops, angle, turn, aims, tumbles, alpha, steady,
        behind, clings)
};
using ParticleStyles = std::map<std::string, engine::List<Jet>, std::less<>>;
const ParticleStyles& particle_styles();

class Sparks {
public:
    struct Spark {
        const Stamp* stamp;
        engine::Matrix place;
        float alpha;
        bool behind; // behind everything else on its layer
        bool clings; // it moves with the figure beside its node
        bool lasts;  // it comes again and again
    };
    // What this node shows now, in its own units. A node that is no particle system repeats its look's style all the time.
    const std::vector<Spark>& of(const engine::Node& node, double seconds);
    void end_frame() { shown_ = 0; }

private:
    struct Moment;
    void add(const Jet& jet, const Moment& moment);
    const Stamp& form(const Jet& jet, engine::Color color);

    std::map<std::tuple<const Jet*, float, float, float>, Stamp> forms_; // by colour
    std::vector<Spark> sparks_;
    int shown_ = 0; // in this frame
};

} // namespace window
