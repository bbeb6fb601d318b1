#pragma once
// Where on the canvas a node's picture lies, for arrows and frames that point at it.

#include "engine/math.h"

#include <optional>

namespace engine {

class Node;

struct Area {
    Vec2 low, high; // the lower left and the upper right corner

    Vec2 middle() const { return {(low.x + high.x) / 2, (low.y + high.y) / 2}; }
    Vec2 size() const { return {high.x - low.x, high.y - low.y}; }
};

inline constexpr Area screen{{-1920, -1080}, {1920, 1080}};

// The smallest area that holds both.
std::optional<Area> joined(const std::optional<Area>& a, const std::optional<Area>& b);

// All that the looks of the node and its parts draw, as far as it is on the screen; none when nothing of it is to be seen.
std::optional<Area> seen_area(const Node& node);

} // namespace engine
