/*
 * Turns a frame into pixels on the canvas and repaints as little as it can. Items become patches,
 * listed from back to front, which are either plain boxes or windows onto blocks of a raster. Each
 * patch gets an id, each tile a number mixed from the ids of the patches that touch it, and a tile
 * whose number is the same as in the last frame is left alone. New blocks must be painted after
 * the patches are collected and before the bands are. Both stages share group_, which has to be -1
 * when either begins.
 */
#include "window/painter.h"

#include "window/blocks.h"

#include <cmath>

namespace window {

using engine::Matrix;
using engine::Vec2;

namespace {

constexpr int tile_width = 96, tile_height = 32;
constexpr Vec2 scenery_size{4680, canvas_size.y}; // a little less than is painted

// Whether the item is a background that fills the page from its left to its right edge.
bool is_scenery(const Item& item)
{
    const Extent e = item.stamp->extent.mapped(item.place);
    return item.place.b == 0 && item.place.c == 0 && e.left <= -canvas_size.x / 2 && e.right >= canvas_size.x / 2
        && e.height() > canvas_size.y / 4;
}

// Large or moving boxes of one colour are filled directly, which is quicker than stretching a raster.
bool is_flat(const Item& item)
{
    const engine::Picture& picture = item.stamp->picture;
    const Extent e = item.stamp->extent.mapped(item.place);
    const bool large = e.width() * e.height() > canvas_size.x * canvas_size.y / 16;
    auto is_plain_box = [](const engine::Shape& s) { return s.icon.empty() && s.text.empty() && !s.end && s.rim_width == 0; };
    // One plain box needs no raster even at rest. Several go this way only while they are large
    // and not resting, as each becomes a patch of its own.
    return (picture.size() == 1 || (large && item.pace != Item::resting)) && std::ranges::all_of(picture, is_plain_box);
}

// The strength is rounded to 0 to 256: an alpha of 0.5 gives 128, and one of 0.001 gives 0, at
// which add() drops the item. A silhouette's alpha goes into the strength, so its pixel is made
// without it.
Ink ink_of(const Item& item)
{
    const engine::Color form = item.silhouette.value_or(engine::Color());
    return {unsigned(std::clamp(item.alpha * form.a, 0.0f, 1.0f) * 256 + 0.5f),
        item.silhouette ? pixel_of({form.r, form.g, form.b}) : 0};
}

// Over 1000 pixels the error stays below 0.4 of a pixel, so the raster can be copied instead of
// resampled.
bool is_shift(const Matrix& m) { return std::abs(m.a - 1) + std::abs(m.d - 1) + std::abs(m.b) + std::abs(m.c) < 4e-4f; }

} // namespace

void Painter::paint(const Frame& frame, const Matrix& to_pixels)
{
    const int columns = (canvas_.width() + tile_width - 1) / tile_width,
              bands = (canvas_.height() + tile_height - 1) / tile_height;
    // An untouched tile gets the number 1 in paint_band(), not 0, so after a change of size even
    // the empty tiles are painted.
    if (std::exchange(painted_, canvas_.area()) != canvas_.area())
        tiles_.assign(std::size_t(columns * bands), 0);
    rasters_.begin_frame(canvas_.area());
    patches_.clear();
    groups_.clear();
    changed_.clear();
    for (const Sheet& sheet : frame.sheets)
        add(sheet, to_pixels);
    rasters_.paint_new_blocks();
    for (int band = 0; band < bands; ++band)
        paint_band(band);
}

// What fades as one becomes a group: its items are painted without the fade, and the finished picture is faded.
void Painter::add(const Sheet& sheet, const Matrix& to_pixels)
{
    for (const Item& item : sheet.behind)
        add(item, to_pixels);
    const int first_group = int(groups_.size());
    // Gives the first fade from `from` on that encloses these items, or -1. Inner fades must stand
    // before those around them, so that the first match is the innermost.
    const auto holder = [&](std::size_t from, std::size_t first, std::size_t end) {
        const auto found = std::find_if(sheet.fades.begin() + std::ptrdiff_t(from), sheet.fades.end(),
            [&](const Fade& fade) { return fade.first <= first && fade.end >= end; });
        return found == sheet.fades.end() ? -1 : int(found - sheet.fades.begin());
    };
    const auto alpha_of = [&](int fade) { return fade < 0 ? 1 : sheet.fades[std::size_t(fade)].alpha; };
    const auto group_of = [&](int fade) { return fade < 0 ? -1 : first_group + fade; };
    for (std::size_t i = 0; i < sheet.fades.size(); ++i) {
        const Fade& fade = sheet.fades[i];
        const int around = holder(i + 1, fade.first, fade.end);
        // A fade's alpha includes that of the fade around it, which is divided out: 0.4 within 0.8
        // leaves 0.5, a strength of 128. All groups must be in the list before items are added, as
        // add() follows them outwards.
        groups_.push_back({group_of(around), unsigned(std::min(fade.alpha / alpha_of(around), 1.0f) * 256 + 0.5f)});
    }
    for (std::size_t i = 0; i < sheet.items.size(); ++i) {
        const int fade = holder(0, i, i + 1);
        Item item = sheet.items[i];
        // The item's alpha includes the fade as well. leave_group() applies that to the whole
        // group, so here it is taken out, or it would count twice.
        item.alpha /= alpha_of(fade);
        group_ = group_of(fade);
        add(item, to_pixels);
    }
    group_ = -1;
}

void Painter::add(const Item& item, const Matrix& to_pixels)
{
    const Matrix place = to_pixels * item.place;
    const Area clip = pixels_of(item.clip, to_pixels).within(canvas_.area());
    // The negated comparison also drops a scale that is not a number. With a scale near 0, the
    // inverse below would be of no use.
    if (ink_of(item).strength == 0 || !(place.scale() > 1e-4f) || pixels_of(item.stamp->extent, place).within(clip).empty())
        return;
    if (is_flat(item)) {
        for (const engine::Shape& shape : item.stamp->picture)
            add_flat(item, shape, place, clip);
        return;
    }
    Rasters::Raster& raster = rasters_.of(item, place, to_pixels.scale());
    // Undoes the item's place and applies the raster's own linear part. If nearly a pure shift is
    // left, it is rounded to whole pixels: a picture at 100.4 is shown at 100.
    Matrix back = raster.linear * place.inverse();
    if (is_shift(back))
        back = Matrix::move(-std::round(place.x), -std::round(place.y));
    if (!is_scenery(item))
        return add_blocks(item, raster, back, clip);
    const Area scenery = pixels_of(Extent::around(scenery_size), to_pixels).within(canvas_.area());
    add_blocks(item, raster, back, clip.within(scenery));
    // The strips beyond the page ignore the item's clip, so only an item without one may be
    // continued there.
    if (item.clip == everywhere)
        add_beyond_scenery(item, raster, back, scenery);
}

void Painter::add_flat(const Item& item, const engine::Shape& shape, const Matrix& place, const Area& clip)
{
    const Matrix own = place * Matrix::move(shape.x, shape.y) * Matrix::turn(shape.rotation);
    // Canvas pixels per picture unit along each side of the box. Scaling the inverse by them makes
    // `back` measure in pixels, as `half` and `radius` do: a box 50 wide at a scale of 2 has a
    // half of 50.
    const Vec2 scale{std::hypot(own.a, own.b), std::hypot(own.c, own.d)};
    // A box that covers the whole page is made larger, so that it fills windows of any form.
    const bool covers_page = window::extent(shape).mapped(item.place).holds(Extent::around(canvas_size));
    const float growth = covers_page && shape.rotation == 0 && place.b == 0 ? 3 : 1;
    const Ink ink = ink_of(item);
    engine::Color color = item.silhouette.value_or(shape.color);
    color.a = shape.color.a * shape.alpha * float(ink.strength) / 256;
    add({.kind = Patch::flat,
            .bounds = pixels_of(Extent::around({shape.width * growth, shape.height * growth}), own).within(clip),
            .back = Matrix::scale(scale.x, scale.y) * own.inverse(),
            .half = {shape.width * scale.x * growth / 2, shape.height * scale.y * growth / 2},
            .radius =
                std::min({shape.radius * std::min(scale.x, scale.y), shape.width * scale.x / 2, shape.height * scale.y / 2}),
            .color = pixel_of(color)},
        item.stamp->id);
}

// `back` leads from the canvas to the raster.
void Painter::add_blocks(const Item& item, Rasters::Raster& raster, const Matrix& back, const Area& clip)
{
    if (clip.empty())
        return;
    const bool shifted = back == Matrix::move(back.x, back.y) && back.x == std::round(back.x) && back.y == std::round(back.y);
    for (const Block* block : rasters_.blocks(raster, *item.stamp, pixels_of(clip, back))) {
        const Area& area = block->area;
        const float to_middle = shifted ? 0 : 0.5f; // the middle of a pixel, where its colour is not mixed with its neighbours
        // A copy leaves out the block's last column and row, which a stretched block reads as the
        // next pixel. For a block at 256 in its raster and a back.x of -100, the patch starts at
        // canvas column 356, and its own back.x is -356.
        const Area bounds = shifted ? Area{area.left, area.top, area.right - 1, area.bottom - 1}.moved(-int(back.x), -int(back.y))
                                    : pixels_of(area, back.inverse());
        add({.kind = shifted ? Patch::copied : Patch::stretched,
                .bounds = bounds.within(clip),
                .back = Matrix::move(-float(area.left) - to_middle, -float(area.top) - to_middle) * back,
                .ink = ink_of(item),
                .block = block},
            raster.id);
    }
}

// If the window is wider or higher than the page, the outermost pixels of the background are repeated up to the window's edges.
void Painter::add_beyond_scenery(const Item& item, Rasters::Raster& raster, const Matrix& back, const Area& scenery)
{
    // So small that a strip reads practically one column: with scenery.left at 200, canvas columns
    // 0 to 199 all lead to about 202. It can't be 0, because add_blocks() inverts the matrix.
    constexpr float squeeze = 1e-4f;
    const int xs[] = {0, scenery.left, scenery.right, canvas_.width()}, ys[] = {0, scenery.top, scenery.bottom, canvas_.height()};
    const float edge_x[] = {float(scenery.left) + 2, 0, float(scenery.right) - 3};
    const float edge_y[] = {float(scenery.top) + 2, 0, float(scenery.bottom) - 3};
    for (int y = 0; y < 3; ++y)
        for (int x = 0; x < 3; ++x)
            if (x != 1 || y != 1)
                add_blocks(item, raster, back * Matrix{x == 1 ? 1 : squeeze, 0, 0, y == 1 ? 1 : squeeze, edge_x[x], edge_y[y]},
                    {xs[x], ys[y], xs[x + 1], ys[y + 1]});
}

void Painter::add(Patch patch, std::uint64_t source)
{
    if (patch.bounds.empty())
        return;
    patch.id = source;
    patch.group = group_;
    // A new strength of an enclosing group changes the pixels too. What alters a patch's look must
    // reach its id here or through `source`, or the tiles would keep their old pixels.
    for (int group = group_; group >= 0; group = groups_[std::size_t(group)].around)
        mix(patch.id, std::uint64_t(groups_[std::size_t(group)].strength));
    const Matrix& m = patch.back;
    const Area& b = patch.bounds;
    for (float number : {m.a, m.b, m.c, m.d, m.x, m.y})
        mix(patch.id, number);
    for (int number : {b.left, b.top, b.right, b.bottom, int(patch.ink.strength), int(patch.ink.silhouette), int(patch.color)})
        mix(patch.id, std::uint64_t(number));
    patches_.push_back(patch);
}

void Painter::paint_band(int band)
{
    const int top = band * tile_height, columns = (canvas_.width() + tile_width - 1) / tile_width;
    std::vector<std::uint64_t> shown(std::size_t(columns), 1);
    in_band_.clear();
    for (const Patch& patch : patches_)
        if (patch.bounds.top < top + tile_height && patch.bounds.bottom > top) {
            in_band_.push_back(&patch);
            // The bounds are already clipped to the canvas, so these columns exist. A patch from
            // 90 to 200 touches columns 0, 1 and 2.
            for (int column = patch.bounds.left / tile_width; column * tile_width < patch.bounds.right; ++column)
                mix(shown[std::size_t(column)], patch.id);
        }
    for (int column = 0; column < columns; ++column) {
        const std::uint64_t now = shown[std::size_t(column)];
        if (std::exchange(tiles_[std::size_t(band * columns + column)], now) == now)
            continue;
        const Area tile = Area{0, 0, tile_width, tile_height}.moved(column * tile_width, top).within(canvas_.area());
        paint_tile(tile);
        if (!changed_.empty() && changed_.back().top == top && changed_.back().right == tile.left)
            changed_.back().right = tile.right;
        else
            changed_.push_back(tile);
    }
}

void Painter::paint_tile(const Area& tile)
{
    in_tile_.clear();
    bool hidden = false;
    // Searches from the front and stops at a patch that covers the whole tile. One in a group
    // doesn't count, since its fade lets what is behind show through.
    for (auto patch = in_band_.rbegin(); patch != in_band_.rend() && !hidden; ++patch)
        if ((*patch)->bounds.left < tile.right && (*patch)->bounds.right > tile.left) {
            in_tile_.push_back(*patch);
            hidden = (*patch)->group < 0 && (*patch)->hides(tile);
        }
    for (int y = tile.top; y < tile.bottom && !hidden; ++y)
        std::fill_n(canvas_.row(y) + tile.left, tile.width(), pixel_of(palette::ink));
    for (auto patch = in_tile_.rbegin(); patch != in_tile_.rend(); ++patch) {
        enter_group((*patch)->group, tile);
        (*patch)->paint(canvas_, tile);
    }
    // Closes the groups that are still open, which applies their fades and leaves behind_ empty
    // for the next tile.
    enter_group(-1, tile);
}

// Leaves groups until the current one encloses the new one, then enters those in between from the
// outside in, each saving the tile. From 2 to 1, both directly within 3, it leaves 2, stays in 3
// and saves once.
void Painter::enter_group(int group, const Area& tile)
{
    while (!is_within(group, group_))
        leave_group(tile);
    if (group == group_)
        return;
    enter_group(groups_[std::size_t(group)].around, tile);
    for (int y = tile.top; y < tile.bottom; ++y)
        behind_.insert(behind_.end(), canvas_.row(y) + tile.left, canvas_.row(y) + tile.right);
    group_ = group;
}

// Mixes what the group has painted with what was there before.
void Painter::leave_group(const Area& tile)
{
    const Group& group = groups_[std::size_t(group_)];
    // The innermost group's copy is the last on the stack. The group's pixels are blended over it,
    // then the result goes back to the canvas; at a strength of 128 both count half.
    const auto start = behind_.end() - std::ptrdiff_t(tile.width()) * tile.height();
    Pixel* behind = &*start;
    for (int y = tile.top; y < tile.bottom; ++y, behind += tile.width()) {
        blend_row(behind, canvas_.row(y) + tile.left, tile.width(), {group.strength});
        std::copy_n(behind, tile.width(), canvas_.row(y) + tile.left);
    }
    behind_.erase(start, behind_.end());
    group_ = group.around;
}

// Walks outwards until it meets the holder or runs out of groups. With a holder of -1 it is true
// for every group, so the loop in enter_group() ends.
bool Painter::is_within(int group, int holder) const
{
    while (group != holder && group >= 0)
        group = groups_[std::size_t(group)].around;
    return group == holder;
}

} // namespace window
