/*
 * Both functions work on a copy of the shape and return it, so the picture it came from stays as
 * it was.
 */
#include "engine/shape.h"

#include "engine/matrix.h"

namespace engine {

Shape moved(Shape shape, float x, float y, float scale)
{
    // The place is scaled before the offset is added: x 10 at scale 2, moved by 5, gives 25.
    shape.x = x + shape.x * scale, shape.y = y + shape.y * scale;
    for (float Shape::*measure : {&Shape::width, &Shape::height, &Shape::radius, &Shape::rim_width, &Shape::outer_rim_width,
             &Shape::font_size, &Shape::wrap, &Shape::room})
        shape.*measure *= scale;
    return shape;
}

Shape turned(Shape shape, float degrees)
{
    const Vec2 place = Matrix::turn(degrees) * Vec2{shape.x, shape.y};
    shape.x = place.x, shape.y = place.y;
    shape.rotation += degrees;
    return shape;
}

} // namespace engine
