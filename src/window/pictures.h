#pragma once
// What sprites and figures look like: assets/pictures.json and assets/puppets.json.

#include "engine/shape.h"

namespace engine {
struct Sprite;
}

namespace window {

// The picture of a resource path: an icon on a tile of two colours, or a puppet.
struct Portrait {
    std::string icon, puppet, part; // of a puppet: "head", "front", "back", or all of it
    bool chosen = false;
    engine::List<engine::Color> tile;
    std::optional<engine::Color> tint;
    FIELDS(icon, puppet, part, chosen, tile, tint)
};
const Portrait& portrait_of(const engine::Sprite& sprite);

// A puppet's shapes, each with the part that it belongs to; nothing where the name is unknown.
const engine::Picture& puppet(const std::string& name);
// The same for every figure, also for one without a puppet.
engine::Picture figure_of(const std::string& name);
// The figure in the colour that assets/skins.json gives the skin, except for what it holds. Without a name it stays as it is.
engine::Picture in_skin(engine::Picture figure, const std::string& skin);

// Adds the sprite's picture where the shape stands, in its size, rim and, for icons, colour.
void add_portrait(engine::Picture& to, const Portrait& portrait, const engine::Shape& place);

} // namespace window
