/*
 * Finds the rectangle that a frame around the target has to cover. It joins the seen areas of the
 * target's nodes, widens the result by a margin and cuts it off at the screen's edges.
 */
#include "ui_text/guide/target.h"

#include <algorithm>

std::optional<engine::Area> 指引目标::范围() const
{
    constexpr float 边距 = 24;
    // Serves as both bounds: the screen runs from -屏幕 to 屏幕, with the origin in its middle.
    constexpr engine::Vec2 屏幕 = engine::screen.high;
    std::optional<engine::Area> area;
    for (const auto& node : 节点)
        area = joined(area, seen_area(*node));
    if (!area)
        return area;
    // An edge at -屏幕.x + 10 would land 14 outside after the margin of 24, so max holds it at
    // -屏幕.x.
    return engine::Area{{std::max(area->low.x - 边距, -屏幕.x), std::max(area->low.y - 边距, -屏幕.y)},
        {std::min(area->high.x + 边距, 屏幕.x), std::min(area->high.y + 边距, 屏幕.y)}};
}
