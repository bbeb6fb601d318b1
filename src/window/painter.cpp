#include "window/painter.h"

#include "window/blocks.h"

namespace window {

using engine::Matrix;
using engine::Vec2;

namespace {

// From its left to its right edge, and high enough to be scenery.
bool crosses_page(const Item& item)
{
    const Extent e = item.stamp->extent.mapped(item.place);
    return item.place.b == 0 && item.place.c == 0 && e.left <= -canvas_size.x / 2 && e.right >= canvas_size.x / 2
        && e.height() > canvas_size.y / 4;
}

} // namespace

// How many of the lowest items are the same as in the last frame.
std::size_t Painter::count_unchanged(const Frame& frame, const Matrix& to_pixels)
{
    std::vector<Painted> now;
    now.push_back({0, to_pixels, float(canvas_.width()), {}, {}, false});
    for (const Sheet& sheet : frame.sheets)
        for (const Item& i : sheet.items)
            now.push_back({i.stamp->id, i.place, i.alpha, i.silhouette, i.clip, i.moves});
    auto differ = std::ranges::mismatch(now, painted_).in1;
    std::size_t same = std::size_t(differ - now.begin());
    painted_ = std::move(now);
    return same > 0 ? same - 1 : 0;
}

void Painter::paint(const Frame& frame, const Matrix& to_pixels)
{
    // What stayed the same for a while, from the lowest item on, is painted once and remembered.
    constexpr std::size_t a_while = 16;
    std::size_t same = count_unchanged(frame, to_pixels), wanted = 0, at = 0;
    steady_ = std::min(steady_, same);
    if (++frames_ % a_while == 0)
        wanted = std::exchange(steady_, same);
    if (remembered_ > same)
        remembered_ = 0;
    if (remembered_ > 0)
        canvas_.recall();
    else
        canvas_.clear(palette::ink);

    Extent clip = everywhere;
    for (const Sheet& sheet : frame.sheets)
        for (const Item& item : sheet.items) {
            // A window of another form than the page shows more of its scenery and veils.
            bool wide = crosses_page(item), veil = wide && item.stamp->picture.size() == 1;
            Matrix place = to_pixels * item.place;
            if (at++ < remembered_) {
                canvas_.keep(*item.stamp, place, item.moves);
                continue;
            }
            if (std::exchange(clip, item.clip) != item.clip) {
                Vec2 a = to_pixels * Vec2{clip.left, clip.top}, b = to_pixels * Vec2{clip.right, clip.bottom};
                canvas_.set_clip(a.x, a.y, b.x, b.y);
            }
            canvas_.draw(*item.stamp, place, item.alpha, item.silhouette, item.moves);
            if (wide && !veil) {
                constexpr Vec2 edge{2340, canvas_size.y / 2}; // scenery is 4700 wide
                Vec2 a = to_pixels * Vec2{-edge.x, edge.y}, b = to_pixels * Vec2{edge.x, -edge.y};
                canvas_.extend_edges(a.x, a.y, b.x, b.y);
            }
            if (at == wanted) {
                canvas_.remember();
                remembered_ = wanted;
            }
        }
    canvas_.remove_clip();
    canvas_.end_frame();
}

} // namespace window
