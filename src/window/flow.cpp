/*
 * Lays out nodes that have no place of their own in centred rows, the first row on top. arrange
 * and measure call each other down the tree: a node's size can depend on its children, and rows
 * can only be broken once the size of each child is known. Sizes come back as return values, while
 * the spots stay in spots_, where spot finds them afterwards.
 */
#include "window/flow.h"

#include "engine/layout.h"
#include "engine/skeleton.h"
#include "engine/widgets.h"
#include "window/paint.h"

#include <algorithm>

namespace window {

using engine::Node;
using engine::Vec2;

namespace {

constexpr float gap = 32;

bool shows(const Node& node)
{
    return node.active && node.alpha > 0 && !(node.look && !node.look->hides.empty())
        && (kind_of(node) != Kind::image || static_cast<const engine::Image&>(node).shown);
}

} // namespace

bool Flow::has_place(const Node& node) { return node.look && node.look->has_place(); }

Vec2 Flow::spot(const Node& node) const
{
    auto found = spots_.find(&node);
    return found == spots_.end() ? Vec2() : found->second;
}

Vec2 Flow::measure(const Node& node, float widest, float unit)
{
    Vec2 size;
    Kind kind = kind_of(node);
    if (const Stamp* own = pictures_.of(node, unit)) {
        size = {own->extent.width(), own->extent.height()};
        // A plain node goes on: its children are arranged too, and the larger measure counts on
        // each axis.
        if (kind != Kind::plain)
            return size;
    } else if (kind == Kind::skeleton && static_cast<const engine::Skeleton&>(node).data) {
        return {420, 640};
    } else if (kind == Kind::scroll) {
        auto& view = static_cast<const engine::ScrollView&>(node);
        Vec2 content = arrange(view.content, widest, unit);
        spots_[&view.content] = {0, 0};
        return {content.x, std::min(content.y, 1300.0f)};
    }
    bool sized = node.look && node.look->size[0] > 0;
    Vec2 inside = arrange(node, sized ? node.look->size[0] : std::max(900.0f, widest * 0.6f), unit);
    if (node.on_click && inside.x > 0)
        inside.x += 100, inside.y = std::max(148.0f, inside.y + 50);
    return {std::max(size.x, inside.x), std::max(size.y, inside.y)};
}

Vec2 Flow::arrange(const Node& node, float widest, float unit)
{
    struct Item {
        const Node* node;
        Vec2 size;
    };
    std::vector<std::vector<Item>> rows;
    Vec2 whole;
    float width = 0;
    for (const Node* child : node.children) {
        if (!shows(*child) || has_place(*child))
            continue;
        Vec2 size = measure(*child, widest, unit);
        if (size.x <= 0)
            continue;
        // width starts at -gap, so the first item adds only its own width. With widest 900, items
        // of 400, 400 and 300 lead to 400, 832 and 1164, so the third opens a new row. An item
        // wider than widest gets a row to itself, and no row is ever empty.
        if (rows.empty() || width + gap + size.x > widest) {
            rows.emplace_back();
            width = -gap;
        }
        rows.back().push_back({child, size});
        width += gap + size.x;
        whole.x = std::max(whole.x, width);
    }
    auto height = [](const std::vector<Item>& row) {
        return std::max_element(row.begin(), row.end(), [](auto& a, auto& b) { return a.size.y < b.size.y; })->size.y;
    };
    for (const auto& row : rows)
        whole.y += height(row) + gap;
    whole.y = std::max(0.0f, whole.y - gap);
    float top = whole.y / 2;
    for (const auto& row : rows) {
        float line = -gap;
        for (const Item& item : row)
            line += item.size.x + gap;
        // Spots are middles, counted upwards from the parent's middle: two rows 100 high take 232
        // and lie at 66 and -66.
        float x = -line / 2, middle = top - height(row) / 2;
        for (const Item& item : row) {
            spots_[item.node] = {x + item.size.x / 2, middle};
            x += item.size.x + gap;
        }
        top -= height(row) + gap;
    }
    return whole;
}

} // namespace window
