// The colours that data calls by name.

#include "engine/resources.h"

#include <map>

namespace engine {

namespace {

struct Palette {
    std::map<std::string, Color> colors;

    FIELDS(colors)
};

} // namespace

// Only names need the palette; an empty text or one with '#' goes straight to Color. Without a
// loaded palette, or for an unknown name, there is no colour.
std::optional<Color> json::color_of(std::string_view text)
{
    if (text.empty() || text.starts_with('#'))
        return Color(text);
    const std::string name(text);
    const auto* palette = load<Palette>("palette");
    return palette && palette->colors.contains(name) ? std::optional(palette->colors.at(name)) : std::nullopt;
}

} // namespace engine
