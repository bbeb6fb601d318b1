#pragma once
// Paints shapes with Cairo: smooth at every size, and slow enough that Rasters keeps the results.

#include "engine/matrix.h"
#include "engine/shape.h"

typedef struct _cairo cairo_t;

namespace window {

// What a shape covers, in its picture's units (y upwards), rims included.
struct Extent {
    float left = 0, bottom = 0, right = 0, top = 0;

    static Extent around(engine::Vec2 size) { return {-size.x / 2, -size.y / 2, size.x / 2, size.y / 2}; }
    bool empty() const { return right <= left || top <= bottom; }
    float width() const { return right - left; }
    float height() const { return top - bottom; }
    engine::Vec2 middle() const { return {(left + right) / 2, (bottom + top) / 2}; }
    bool holds(engine::Vec2 p) const { return p.x >= left && p.x <= right && p.y >= bottom && p.y <= top; }
    bool holds(const Extent& e) const { return e.left >= left && e.right <= right && e.bottom >= bottom && e.top <= top; }
    void add(const Extent& other);
    Extent within(const Extent& other) const;         // what both cover
    Extent mapped(const engine::Matrix& place) const; // the upright box around it, once it is placed
    friend bool operator==(const Extent&, const Extent&) = default;
};
Extent extent(const engine::Shape& shape);

// The context has one unit per picture unit, its origin at the picture's, and y downwards.
void paint(cairo_t* context, const engine::Shape& shape);

// The width and height of a text as it will be painted.
engine::Vec2 text_size(const engine::Shape& text);
// Where that letter of a text begins, across from its picture's middle; and how many begin before such a place.
float place_of_letter(const engine::Shape& text, int letter);
int letters_before(const engine::Shape& text, float across);
void open_fonts_and_icons(); // now, rather than in the frame that first needs them

} // namespace window
