#pragma once
// The pixels that one item, or one block of it, lays over the canvas.

#include "window/blend.h"
#include "window/rasters.h"

namespace window {

struct Patch {
    enum Kind {
        flat,     // a box of one colour, which needs no raster
        copied,   // a block, pixel for pixel
        stretched // a block that is turned or of another size
    };
    Kind kind;
    Area bounds;         // on the canvas
    engine::Matrix back; // from the canvas to the block's pixels; for a flat box, to pixels from its middle along its sides
    Ink ink;
    const Block* block = nullptr;
    engine::Vec2 half; // a flat box's size
    float radius = 0;
    Pixel color = 0;
    int group = -1;       // of the patches with which it fades as one; below 0: none
    std::uint64_t id = 0; // the same as long as all of that is the same

    bool hides(const Area& area) const; // whether nothing behind it can be seen there
    void paint(Canvas& canvas, const Area& area) const;
};

} // namespace window
