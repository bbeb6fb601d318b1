/*
 * Builds the flat transforms that lead from a node to its parent and, by multiplying up the chain
 * of parents, to the canvas. Scale acts first, then the turn around z, then the move to the node's
 * position.
 */
#include "engine/matrix.h"

#include "engine/node.h"

#include <numbers>

namespace engine {

namespace {

constexpr float radians = std::numbers::pi_v<float> / 180;

}

Matrix Matrix::operator*(const Matrix& i) const
{
    return {
        a * i.a + c * i.b, b * i.a + d * i.b, a * i.c + c * i.d, b * i.c + d * i.d, a * i.x + c * i.y + x, b * i.x + d * i.y + y};
}

Matrix Matrix::inverse() const
{
    float area = a * d - b * c;
    if (area == 0)
        return {};
    Matrix back{d / area, -b / area, -c / area, a / area, 0, 0};
    // The offset has to be undone in the inverse's own units: for scale 2 and x = 10 it becomes
    // -5, and 10 maps back to 0.
    Vec2 origin = back * Vec2{x, y};
    back.x = -origin.x, back.y = -origin.y;
    return back;
}

Matrix Matrix::turn(float degrees)
{
    float cosine = std::cos(degrees * radians), sine = std::sin(degrees * radians);
    return {cosine, sine, -sine, cosine, 0, 0};
}

Matrix matrix_in_parent(const Node& node)
{
    Matrix m;
    if (node.rotation.z != 0)
        m = Matrix::turn(node.rotation.z);
    // The cosine narrows the side: 60 degrees around y halve the width, and beyond 90 it turns
    // negative, which mirrors the node.
    float across = node.scale.x, up = node.scale.y;
    if (node.rotation.y != 0)
        across *= std::cos(node.rotation.y * radians);
    if (node.rotation.x != 0)
        up *= std::cos(node.rotation.x * radians);
    return {m.a * across, m.b * across, m.c * up, m.d * up, node.position.x, node.position.y};
}

Matrix matrix_on_canvas(const Node& node)
{
    return node.parent ? matrix_on_canvas(*node.parent) * matrix_in_parent(node) : matrix_in_parent(node);
}

} // namespace engine
