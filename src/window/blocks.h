#pragma once
// The building blocks of every page: plates, buttons, tiles. All are pictures around their own middle.

#include "window/pictures.h"

namespace window {

namespace palette {
inline constexpr engine::Color ink = "#2B1233", paper = "#FFF2DA", sand = "#F0D3A6", coral = "#FF5A36", coral_lip = "#B93419",
                               marigold = "#FFC42E", jade = "#13C4A3", jade_lip = "#0A6E69", rose = "#F23D6D", violet = "#7A3FB8",
                               violet_lip = "#4D2580", plum = "#43204F", brown = "#825638", energy = "#45A8FF",
                               trough = "#160820", quiet = "#6E5A78", white = "#FFFFFF";
}

engine::Shape box(float x, float y, float width, float height, float radius, engine::Color color);
engine::Shape text(std::string content, float font_size, engine::Color color);

// A face on a lip on ink.
void add_plate(engine::Picture& to, engine::Vec2 size, engine::Color face, engine::Color lip, float lip_height = 14);

struct ButtonColors {
    engine::Color face, lip, label;
};
// A button's colours by what it does: the next step, a way back, or anything else.
ButtonColors button_colors(std::string_view name);
void add_button(engine::Picture& to, engine::Vec2 size, const ButtonColors& colors);

// An icon on its two-colour tile.
void add_tile(engine::Picture& to, float side, const Portrait& portrait);

} // namespace window
