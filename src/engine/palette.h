#pragma once
// The game's colours. Layouts and other data call them by the same names: "color": "coral".

#include "engine/math.h"

#include <utility>

namespace engine::palette {

inline constexpr Color ink = "#2B1233", paper = "#FFF2DA", sand = "#F0D3A6", white = "#FFFFFF", coral = "#FF5A36",
                       marigold = "#FFC42E", jade = "#13C4A3", rose = "#F23D6D", violet = "#7A3FB8", plum = "#43204F",
                       brown = "#825638", grey = "#6E5A78", trough = "#160820", energy = "#45A8FF", ready = "#1FC24A";

inline constexpr std::pair<std::string_view, Color> names[] = {{"ink", ink}, {"paper", paper}, {"sand", sand}, {"white", white},
    {"coral", coral}, {"marigold", marigold}, {"jade", jade}, {"rose", rose}, {"violet", violet}, {"plum", plum},
    {"brown", brown}, {"grey", grey}, {"trough", trough}, {"energy", energy}, {"ready", ready}};

} // namespace engine::palette
