#pragma once
// Paints shapes with Cairo: smooth at every size, and slow enough that Rasters keeps the results.

#include "engine/shape.h"

typedef struct _cairo cairo_t;

namespace window {

// What a shape covers, in its picture's units (y upwards), rims included.
struct Extent {
    float left = 0, bottom = 0, right = 0, top = 0;
    bool empty() const { return right <= left || top <= bottom; }
    void add(const Extent& other);
    friend bool operator==(const Extent&, const Extent&) = default;
};
Extent extent(const engine::Shape& shape);
Extent extent(const engine::Picture& picture);

// The context has one unit per picture unit, its origin at the picture's, and y downwards.
void paint(cairo_t* context, const engine::Shape& shape);

// The width and height of a text as it will be painted.
engine::Vec2 text_size(const engine::Shape& text);

} // namespace window
