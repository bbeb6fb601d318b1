#pragma once
// The building blocks of every page: plates, buttons, tiles.

#include "engine/layout.h"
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

float brightness(engine::Color color);

// Adds the shapes that the piece's block stands for. `unit`: canvas units per unit of the picture.
void add_block(engine::Picture& to, const engine::Piece& piece, const engine::Sprite* sprite, bool disabled, float unit);
// An icon on its two-colour tile, or a puppet's head on its plate, where the shape stands.
void add_tile(engine::Picture& to, const engine::Shape& place, Portrait portrait);

} // namespace window
