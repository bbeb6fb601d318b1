/*
 * Works out the rectangle of the canvas that a node and its parts paint, cut to the screen.
 * seen_area walks down through the children and joins their areas, while seen_place walks up
 * through the parents to place each node. Words and puppets are not measured but take estimated
 * sizes. Parts that are drawn only at times are left out, so the result does not jump with their
 * state.
 */
#include "engine/seen_area.h"

#include "engine/effects.h"
#include "engine/layout.h"
#include "engine/matrix.h"
#include "engine/skeleton.h"
#include "engine/widgets.h"

#include <algorithm>

namespace engine {

namespace {

// Relative to the skeleton's own origin, before any scale: 500 wide and 620 high.
constexpr Area puppet{{-250, -290}, {250, 330}};

// The camera always looks at a place from the front, so its own position in the world does not count.
Matrix seen_place(const Node* node)
{
    if (!node || dynamic_cast<const Place*>(node))
        return {};
    Matrix local = matrix_in_parent(*node);
    // A pinned node takes its position from laid_out instead of its own matrix.
    if (node->look && node->look->pinned) {
        const Vec2 spot = laid_out(*node);
        local.x = spot.x, local.y = spot.y, local.a = std::abs(local.a);
    }
    return seen_place(node->parent) * local;
}

std::optional<Area> on_screen(const Area& own, const Matrix& place)
{
    // A mirroring matrix swaps the corners, so low and high are sorted out again by min and max.
    const Vec2 a = place * own.low, b = place * own.high;
    const Area area{{std::max(std::min(a.x, b.x), screen.low.x), std::max(std::min(a.y, b.y), screen.low.y)},
        {std::min(std::max(a.x, b.x), screen.high.x), std::min(std::max(a.y, b.y), screen.high.y)}};
    // Off the screen the cut turns the area inside out: 2000 to 2100 becomes 2000 to 1920, a width
    // of -80, and so none.
    return area.size().x > 0 && area.size().y > 0 ? std::optional(area) : std::nullopt;
}

// A text without words and an image without a sprite paint nothing.
bool is_empty(const Node& node)
{
    if (auto* label = dynamic_cast<const Text*>(&node))
        return label->text.empty();
    auto* image = dynamic_cast<const Image*>(&node);
    auto takes_sprite = [](const Piece& piece) { return piece.part == "picture" || piece.part == "tile"; };
    // An image without a sprite is empty only if one of its shapes would take the sprite. This
    // reads node.look untested, so callers must check it first, as own_area does.
    return image && (!image->shown || (!image->sprite && std::ranges::any_of(node.look->shapes, takes_sprite)));
}

// Only the window can measure words; here they count as two letters.
Vec2 half_size(const Piece& shape)
{
    // A font size of 40 gives half sizes of 40 and 28, an area of 80 by 56. A tile block is square
    // and ignores its height.
    const bool words = shape.block.empty() && (shape.part == "text" || !shape.text.empty());
    const float height = shape.block == "tile" ? shape.width : shape.height;
    return words ? Vec2{shape.font_size, shape.font_size * 0.7f} : Vec2{shape.width / 2, height / 2};
}

// Whether the node is shown only in some states, or only together with another node.
bool is_occasional(const Node& node) { return node.look && (!node.look->with.empty() || !node.look->when.empty()); }

std::optional<Area> own_area(const Node& node)
{
    const Matrix place = seen_place(&node);
    if (dynamic_cast<const Skeleton*>(&node)) {
        // A first figure value of 0 means that no scale is set. Applied as a scale, it would
        // shrink the area to nothing.
        const bool sized = node.look && node.look->figure[0] != 0;
        return on_screen(puppet, sized ? place * Matrix::scale(node.look->figure[0], node.look->figure[1]) : place);
    }
    std::optional<Area> all;
    if (node.look && !is_empty(node))
        for (const Piece& shape : node.look->shapes) {
            const Vec2 half = half_size(shape);
            const Area own{{shape.x - half.x, shape.y - half.y}, {shape.x + half.x, shape.y + half.y}};
            if (shape.when.empty())
                all = joined(all, on_screen(own, place));
        }
    return all;
}

} // namespace

std::optional<Area> joined(const std::optional<Area>& a, const std::optional<Area>& b)
{
    // None is neutral here, so a loop can start with none and join one area after another.
    if (!a || !b)
        return a ? a : b;
    return Area{{std::min(a->low.x, b->low.x), std::min(a->low.y, b->low.y)},
        {std::max(a->high.x, b->high.x), std::max(a->high.y, b->high.y)}};
}

std::optional<Area> seen_area(const Node& node)
{
    // Returning here drops the children as well, whatever they would draw.
    if (!node.visible() || (node.look && !node.look->hides.empty()))
        return std::nullopt;
    std::optional<Area> all = own_area(node);
    // Only children are tested for being occasional. Asked directly about such a node, the
    // function still gives its area.
    for (const Node* child : node.children)
        if (!is_occasional(*child))
            all = joined(all, seen_area(*child));
    return all;
}

} // namespace engine
