#pragma once
// Where things stand on the canvas: a node's place, turn and scale as one flat transform.

#include "engine/math.h"

namespace engine {

class Node;

// Maps (x, y) to (a x + c y + x0, b x + d y + y0).
struct Matrix {
    float a = 1, b = 0, c = 0, d = 1, x = 0, y = 0;

    Vec2 operator*(Vec2 p) const { return {a * p.x + c * p.y + x, b * p.x + d * p.y + y}; }
    // First `inner`, then this one.
    Matrix operator*(const Matrix& inner) const;
    Matrix inverse() const; // the identity where there is none
    float scale() const { return std::sqrt(std::abs(a * d - b * c)); }
    friend bool operator==(const Matrix&, const Matrix&) = default;

    static Matrix move(float x, float y) { return {1, 0, 0, 1, x, y}; }
    static Matrix scale(float x, float y) { return {x, 0, 0, y, 0, 0}; }
    static Matrix turn(float degrees);
};

// From the node's own units to its parent's. Turning around x or y makes it flatter, as a card that is turned over.
Matrix matrix_in_parent(const Node& node);
// From the node's own units to the canvas.
Matrix matrix_on_canvas(const Node& node);

} // namespace engine
