#pragma once

#include "window/paint.h"

#include <unordered_map>
#include <vector>

namespace window {

// A finished picture with its measures, and an id that stands for its content: equal pictures have the same.
class Stamp {
public:
    Stamp() = default;
    explicit Stamp(engine::Picture picture);
    explicit Stamp(engine::Shape shape) : Stamp(engine::Picture{std::move(shape)}) {}

    engine::Picture picture;
    std::uint64_t id = 0;
    Extent extent;
    std::vector<Extent> extents; // of its shapes
    std::vector<Extent> plates;  // its boxes that hide what lies behind them
};

inline void mix(std::uint64_t& hash, std::uint64_t value)
{
    hash = (hash ^ value) * 0x9E3779B97F4A7C15ull;
    hash ^= hash >> 29;
}
void mix(std::uint64_t& hash, float value);
void mix(std::uint64_t& hash, const std::string& text);
void mix(std::uint64_t& hash, engine::Color color);

} // namespace window
