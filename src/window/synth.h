#pragma once
// The game's sounds, made from short recipes: a path's words choose the timbre, its spelling the tune.

#include <cstdint>
#include <string>
#include <vector>

namespace window {

inline constexpr int sample_rate = 44100;

// One channel; music repeats without a seam.
std::vector<std::int16_t> synthesise(const std::string& path, float seconds);

} // namespace window
