#pragma once
// All that is ever painted: boxes, icons and texts. A list of shapes is a picture.

#include "engine/record.h"

namespace engine {

struct Shape {
    std::string icon; // by name; an icon when set
    std::string text; // a text when set; with neither it is a box

    float x = 0, y = 0, width = 0, height = 0; // centre and size
    float rotation = 0;                        // degrees, counter-clockwise
    bool mirrored = false;                     // before it is turned
    float alpha = 1;

    Color color;
    std::optional<Color> middle, end; // of a gradient that begins with `color`
    float angle = 180;                // the gradient's way: 180 is downwards, 90 to the right
    float radius = 0;                 // of a box's corners

    // A box's rim lies inside its edge, that of an icon or a text around it.
    Color rim, outer_rim;
    float rim_width = 0, outer_rim_width = 0;

    float font_size = 56;
    bool bold = true;
    std::string align = "center"; // or "left", "right"
    float line_height = 1.25f;
    float wrap = 0;   // the width at which lines break; 0: only where the text says so
    float room = 0;   // a wider text shrinks to 70 %, then breaks into lines; 0: no limit
    bool tags = true; // <color=…>, <size=…> and <b> mark up parts of it

    std::string part; // of a puppet or a live node

    FIELDS(icon, text, x, y, width, height, rotation, mirrored, alpha, color, middle, end, angle, radius, rim, outer_rim,
        rim_width, outer_rim_width, font_size, bold, align, line_height, wrap, room, tags, part)
    friend bool operator==(const Shape&, const Shape&) = default;
};

using Picture = List<Shape>;

// The shape in a picture that is scaled around its origin and then moved.
Shape moved(Shape shape, float x, float y, float scale);
// The shape in a picture that is turned around its origin by so many degrees, counter-clockwise.
Shape turned(Shape shape, float degrees);

} // namespace engine
