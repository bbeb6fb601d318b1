#pragma once
// Paints frames onto the canvas.

#include "window/canvas.h"
#include "window/frame.h"

namespace window {

class Painter {
public:
    explicit Painter(Canvas& canvas) : canvas_(canvas) {}
    void paint(const Frame& frame, const engine::Matrix& to_pixels);

private:
    struct Painted { // all that an item's look depends on
        std::uint64_t picture;
        engine::Matrix place;
        float alpha;
        std::optional<engine::Color> silhouette;
        Extent clip;
        bool moves;

        bool operator==(const Painted&) const = default;
    };
    std::size_t count_unchanged(const Frame& frame, const engine::Matrix& to_pixels);

    Canvas& canvas_;
    std::vector<Painted> painted_;                         // in the last frame
    std::size_t remembered_ = 0, steady_ = 0, frames_ = 0; // items in the canvas's memory; items that stayed the same lately
};

} // namespace window
