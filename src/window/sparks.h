#pragma once
// What particle systems throw about: a few flat shapes at a time, only for what is on screen.

#include "window/canvas.h"

namespace engine {
class Particles;
}

namespace window {

class Sparks {
public:
    struct Spark {
        const Stamp* stamp;
        engine::Matrix place;
        float alpha;
    };
    // What this system shows now, on its own node.
    std::vector<Spark> of(engine::Particles& particles, double seconds);
    void end_frame(double seconds);

private:
    struct Flying {
        double born = 0;
        float life = 1, x = 0, y = 0, speed_x = 0, speed_y = 0, turn = 0, size = 1;
        int form = 0;
    };
    struct System {
        std::vector<Flying> flying;
        int plays = 0;
        double last = 0;
        float due = 0;
        int last_frame = 0;
    };
    const Stamp& form(int kind, int number);

    std::unordered_map<const engine::Particles*, System> systems_;
    std::unordered_map<int, Stamp> forms_;
    int frame_ = 0, flying_ = 0;
    double last_frame_end_ = 0;
};

} // namespace window
