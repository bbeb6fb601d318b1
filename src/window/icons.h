#pragma once
// The vector icons of the package @iconify-json/game-icons.

#include <string>
#include <string_view>

namespace window {

inline constexpr float icon_units = 512; // wide and high

// The icon as SVG elements that take the current colour; empty where the set has none of that name.
std::string_view icon_body(std::string_view name);

} // namespace window
