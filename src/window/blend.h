#pragma once
// The loops over one row of pixels, where nearly all of a frame's time goes.

#include "window/canvas.h"

#include "engine/math.h"

namespace window {

// How a picture is laid over the canvas.
struct Ink {
    unsigned strength = 256; // of 256
    Pixel silhouette = 0;    // if not 0, the picture is painted as a silhouette in this colour
    bool is_plain() const { return strength == 256 && silhouette == 0; }
};

Pixel pixel_of(engine::Color color);
Pixel weakened(Pixel pixel, unsigned strength);

void fill_row(Pixel* to, int count, Pixel color);
void blend_row(Pixel* to, const Pixel* from, int count, Ink ink);
// Reads along a line through a picture, between its pixels. All places are in 1/65536 of a pixel, and each must have a pixel to
// its right and one below it. The picture ends with `sample_overrun` pixels more, which are read and not used.
inline constexpr std::size_t sample_overrun = 16;
struct Line {
    int x, y, step_x, step_y;
};
void sample_row(Pixel* to, const Pixel* picture, int width, Line line, int count, Ink ink);

} // namespace window
