/*
 * Hashes a finished picture's content to an id and measures its shapes, all once, while the stamp
 * is being made.
 */
#include "window/stamp.h"

#include <bit>

namespace window {

namespace {

std::uint64_t content_of(const engine::Picture& picture)
{
    std::uint64_t hash = 1;
    for (const engine::Shape& shape : picture)
        engine::Shape::visit_fields(shape, [&]<class T>(const char*, const T& field) {
            // A bool converts equally well to float and to uint64_t, so without the cast the call
            // would be ambiguous.
            if constexpr (std::is_same_v<T, bool>)
                mix(hash, std::uint64_t(field));
            else if constexpr (engine::json::is_optional<T>)
                mix(hash, field.value_or(engine::Color(-1, -1, -1)));
            else
                mix(hash, field);
        });
    return hash;
}

bool is_plate(const engine::Shape& shape)
{
    // Both alphas count: 0.8 times 0.6 is 0.48, too faint for a plate.
    return shape.icon.empty() && shape.text.empty() && shape.alpha * shape.color.a >= 0.5f && shape.rotation == 0;
}

} // namespace

// `picture` is declared before `id`, so the hash reads the stored picture and not the emptied `p`.
Stamp::Stamp(engine::Picture p) : picture(std::move(p)), id(content_of(picture))
{
    for (const engine::Shape& shape : picture) {
        const Extent e = extents.emplace_back(window::extent(shape));
        extent.add(e);
        // A box within an earlier plate adds nothing, but a later, larger one doesn't remove the
        // smaller.
        if (is_plate(shape) && std::ranges::none_of(plates, [&](const Extent& plate) { return plate.holds(e); }))
            plates.push_back(e);
    }
}

void mix(std::uint64_t& hash, float value) { mix(hash, std::uint64_t(std::bit_cast<std::uint32_t>(value))); }

void mix(std::uint64_t& hash, const std::string& text) { mix(hash, std::uint64_t(std::hash<std::string>()(text))); }

void mix(std::uint64_t& hash, engine::Color c)
{
    mix(hash, std::bit_cast<std::uint64_t>(engine::Vec2{c.r, c.g}));
    mix(hash, std::bit_cast<std::uint64_t>(engine::Vec2{c.b, c.a}));
}

} // namespace window
