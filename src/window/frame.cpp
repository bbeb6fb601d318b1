#include "window/frame.h"

#include <ranges>

namespace window {

using engine::Node;
using engine::Vec2;

namespace {

constexpr float smallest_touch = 148, touch_margin = 30;

// How far the point lies beside a small control, which may also be pressed from a little way off. For any other control it
// returns the whole margin, which counts as too far.
float margin_distance(const Touchable& control, Vec2 point)
{
    const Extent area = control.on_canvas();
    const float x = std::max({area.left - point.x, point.x - area.right, 0.0f});
    const float y = std::max({area.bottom - point.y, point.y - area.top, 0.0f});
    const bool has_margin = (x == 0 || area.width() < smallest_touch) && (y == 0 || area.height() < smallest_touch);
    return has_margin && !area.empty() && control.clip.holds(point) ? std::max(x, y) : touch_margin;
}

} // namespace

bool is_within(const Node* node, const Node* holder)
{
    while (node && node != holder)
        node = node->parent;
    return node != nullptr;
}

bool Touchable::holds(Vec2 point) const { return clip.holds(point) && area.holds(place.inverse() * point); }

Extent Touchable::on_canvas() const { return area.mapped(place).within(clip); }

Frame::Hit Frame::hit(Vec2 point, bool margins) const
{
    Hit found, mark, near;
    float nearest = touch_margin;
    auto meet = [&](const Sheet& sheet, const Touchable& t) {
        const Hit met{t.handler, &t, &sheet};
        if (t.holds(point)) {
            if (t.kind != Touchable::mark)
                found = met;
            else if (!mark.handler)
                mark = met;
        } else if (margins && t.kind == Touchable::control) {
            if (float distance = margin_distance(t, point); distance < nearest)
                nearest = distance, near = met;
        }
        return found.touchable != nullptr;
    };
    (void)std::ranges::any_of(sheets | std::views::reverse, [&](const Sheet& sheet) {
        return std::ranges::any_of(sheet.touchables | std::views::reverse, [&](const Touchable& t) { return meet(sheet, t); });
    });
    // A mark counts for its control, unless a part of that control was hit too. The margin around a small control counts only
    // where the point hits nothing else, or only what holds that control or fills the screen.
    if (mark.handler && !is_within(found.handler, mark.handler))
        found = mark;
    if (near.handler && (!found.handler || is_within(near.handler, found.handler) || found.touchable->area == everywhere))
        found = near;
    return found;
}

const Touchable* Frame::area_of(const Node& control) const
{
    for (const Sheet& sheet : sheets)
        for (const Touchable& t : sheet.touchables)
            if (t.kind == Touchable::control && t.node == &control)
                return &t;
    return nullptr;
}

} // namespace window
