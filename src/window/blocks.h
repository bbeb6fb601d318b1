#pragma once
// The building blocks of every page: plates, buttons, tiles.

#include "engine/layout.h"
#include "engine/palette.h"
#include "window/pictures.h"

namespace window {

namespace palette = engine::palette;

engine::Shape box(float x, float y, float width, float height, float radius, engine::Color color);
engine::Shape text(std::string content, float font_size, engine::Color color);

float brightness(engine::Color color);

// Adds the shapes that the piece's block stands for. `unit`: canvas units per unit of the picture.
void add_block(engine::Picture& to, const engine::Piece& piece, const engine::Sprite* sprite, bool disabled, float unit);
// An icon on its two-colour tile, or a puppet's head on its plate, where the shape stands.
void add_tile(engine::Picture& to, const engine::Shape& place, Portrait portrait);

} // namespace window
