#pragma once
// Changes of picture that go by themselves: coloured bars or a star sweep over the canvas.

#include "window/stamp.h"

namespace window {

class Transition {
public:
    struct Piece {
        const Stamp* stamp;
        engine::Matrix place;
    };
    // Starts the transition that the game has asked for, and returns the shapes of the one that runs.
    const std::vector<Piece>& pieces(double real_seconds);

private:
    void sweep(float share);
    void cover_with_star(float share);

    std::string name_;
    double begun_ = 0;
    std::vector<Piece> pieces_;
};

} // namespace window
