#include "window/rasters.h"

#include "window/blend.h"

#include <cairo.h>
#include <cmath>

namespace window {

using engine::Matrix;

namespace {

constexpr std::size_t most_rasters = 4000;
constexpr int few_shapes = 6;

// The pixels that are kept, unless more are in sight at once: a dozen windows, from 40 to 64 MB.
std::size_t budget_for(const Area& window)
{
    return std::clamp<std::size_t>(12 * std::size_t(window.width()) * std::size_t(window.height()), 10 << 20, 16 << 20);
}

// How far into a frame new pictures are begun: 12 ms in a window 1080 pixels high. A smaller one has them sooner.
std::chrono::microseconds time_for_new_pictures(const Area& window)
{
    return std::chrono::microseconds(std::clamp(window.height() * 100 / 9, 8000, 12000));
}

std::uint64_t key_of(std::uint64_t picture, const Matrix& m)
{
    // A tenth of a pixel on a picture of 1000 units is the same size.
    for (float value : {m.a, m.b, m.c, m.d})
        mix(picture, std::uint64_t(std::int64_t(std::floor(value * 16384 + 0.5f))));
    return picture;
}

std::size_t pixels_in(const Rasters::Raster& raster)
{
    std::size_t count = 0;
    for (const auto& [place, block] : raster.blocks)
        count += block.pixels.size();
    return count;
}

int floor_divided(int a, int b) { return a / b - (a % b < 0); }

Block::Row row_of(const Pixel* pixels, int width)
{
    Block::Row row{.first = 0, .end = width};
    while (row.first < row.end && !pixels[row.first])
        ++row.first;
    while (row.end > row.first && !pixels[row.end - 1])
        --row.end;
    auto is_opaque = [](Pixel pixel) { return pixel >= 0xFF000000; };
    for (const Pixel *at = pixels + row.first, *end = pixels + row.end; at != end;) {
        const Pixel* first = std::find_if(at, end, is_opaque);
        at = std::find_if_not(first, end, is_opaque);
        if (at - first > row.opaque_end - row.opaque_first)
            row.opaque_first = int(first - pixels), row.opaque_end = int(at - pixels);
    }
    return row;
}

} // namespace

Area pixels_of(const Extent& extent, const Matrix& to_pixels)
{
    const Extent e = extent.mapped(to_pixels).within({-1e6f, -1e6f, 1e6f, 1e6f}); // its y now goes down
    if (!(e.width() > 0 && e.height() > 0))
        return {};
    return {int(std::floor(e.left)), int(std::floor(e.bottom)), int(std::ceil(e.right)), int(std::ceil(e.top))};
}

Area pixels_of(const Area& area, const Matrix& to_pixels)
{
    return pixels_of(Extent{float(area.left), float(area.top), float(area.right), float(area.bottom)}, to_pixels);
}

Rasters::Raster& Rasters::at_size(const Stamp& stamp, const Matrix& linear)
{
    const std::uint64_t key = key_of(stamp.id, linear);
    auto [found, is_new] = rasters_.try_emplace(key);
    Raster& raster = found->second;
    if (is_new) {
        // A clear pixel all around keeps the edges smooth when it is turned or stretched.
        const Area drawn = pixels_of(stamp.extent, linear);
        raster = {.id = key,
            .picture = stamp.id,
            .linear = linear,
            .whole = {drawn.left - 1, drawn.top - 1, drawn.right + 1, drawn.bottom + 1}};
        latest_[stamp.id] = key;
    }
    raster.last_frame = frame_;
    return raster;
}

// What is stretched anyway needs no more pixels than half a window has.
Rasters::Raster& Rasters::upright(const Stamp& stamp, float scale)
{
    const float pixels = float(window_.width()) * float(window_.height()) / 2;
    scale = std::min(scale, std::sqrt(pixels / std::max(stamp.extent.width() * stamp.extent.height(), 1.0f)));
    return at_size(stamp, Matrix::scale(scale, -scale));
}

// What is in sight already must not blink: a picture is stretched until it is painted at its new size, a node keeps its former
// picture until the new one is painted, and a number or a bar changes at once.
Rasters::Raster& Rasters::of(const Item& item, const Matrix& to_pixels, float pixels_per_unit, const Area& seen)
{
    const Stamp& stamp = *item.stamp;
    const auto latest = latest_.find(stamp.id);
    const Raster* before = latest == latest_.end() ? nullptr : &rasters_.at(latest->second);
    const bool was_in_sight = before && before->last_frame + 1 >= frame_;
    Raster& raster = fitting(item, to_pixels, pixels_per_unit);
    if (!spreads_work_)
        return raster;
    if (raster.blocks.empty() && was_in_sight && before != &raster)
        raster.stand_in = before->stand_in ? before->stand_in : before->id;
    else if (raster.blocks.empty())
        raster.is_urgent = stamp.picture.size() <= few_shapes && were_in_sight_.contains(item.node);

    Raster* shown = &raster;
    if (Raster* other = stand_in_for(raster, item)) {
        other->last_frame = frame_;
        blocks(raster, stamp, pixels_of(seen, raster.linear * to_pixels.inverse()));
        auto is_unfinished = [&](const auto& one) { return one.second.painted < stamp.picture.size(); };
        if (is_behind_ && std::ranges::any_of(raster.blocks, is_unfinished))
            shown = other;
        else
            raster.stand_in = 0;
    }
    in_sight_.try_emplace(item.node, shown->id);
    return *shown;
}

// Only a node's first picture and its tints follow the former one, and none of the many that a figure or sparks have.
Rasters::Raster* Rasters::stand_in_for(const Raster& raster, const Item& item)
{
    std::uint64_t id = raster.stand_in;
    if (!id && item.pace != Item::moving && (item.silhouette || !in_sight_.contains(item.node)))
        if (const auto former = were_in_sight_.find(item.node); former != were_in_sight_.end())
            id = former->second;
    const auto found = id && id != raster.id ? rasters_.find(id) : rasters_.end();
    return found == rasters_.end() ? nullptr : &found->second;
}

Rasters::Raster& Rasters::fitting(const Item& item, const Matrix& to_pixels, float pixels_per_unit)
{
    const Stamp& stamp = *item.stamp;
    const Matrix linear{to_pixels.a, to_pixels.b, to_pixels.c, to_pixels.d, 0, 0};
    const float scale = std::max(std::hypot(linear.a, linear.b), std::hypot(linear.c, linear.d));
    const float coarse = std::exp2(std::ceil(std::log2(scale) * 2) / 2); // a few sizes are enough
    if (item.pace == Item::moving)
        return upright(stamp, coarse);
    const std::uint64_t key = key_of(stamp.id, linear);
    // A size has come to stay when it lasts for two frames; that of something large, which costs more, for a while.
    const float windows =
        stamp.extent.width() * stamp.extent.height() * scale * scale / float(window_.width() * window_.height());
    if (rasters_.contains(key) || (passing_[key] = passed_[key] + 1) > (windows > 0.2f ? 20 : 1))
        return at_size(stamp, linear);

    const float laid_out = item.unit * pixels_per_unit;
    if (auto latest = latest_.find(stamp.id); latest != latest_.end()) {
        Raster& other = rasters_.at(latest->second);
        const float has = other.linear.scale();
        if (scale < 1.5f * has && has < 1.7f * std::max(scale, laid_out)) {
            other.last_frame = frame_;
            return other;
        }
    }
    if (item.pace == Item::resting)
        return at_size(stamp, linear);
    // A tween most often ends at the size that the layout gives.
    const bool fits = windows * laid_out * laid_out < 1.6f * scale * scale;
    return fits && scale < 1.5f * laid_out ? at_size(stamp, Matrix::scale(laid_out, -laid_out)) : upright(stamp, coarse);
}

bool Rasters::has_time_for(const Raster& raster)
{
    if (raster.is_urgent && Clock::now() < deadline_ + time_for_new_pictures(window_) / 2)
        return true;
    is_behind_ = is_behind_ || (spreads_work_ && Clock::now() > deadline_);
    return !is_behind_;
}

void Rasters::go_on_painting(Block& block, const Stamp& stamp, const Raster& raster)
{
    const Matrix& linear = raster.linear;
    const Area& area = block.area;
    if (block.pixels.empty()) {
        const std::size_t count = std::size_t(area.width()) * std::size_t(area.height()) + sample_overrun;
        if (!store_.has_room_for(count))
            make_room(count);
        block.pixels = store_.take(count);
    }
    cairo_surface_t* surface = cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(block.pixels.data()),
        CAIRO_FORMAT_ARGB32, area.width(), area.height(), area.width() * 4);
    cairo_t* context = cairo_create(surface);
    const Matrix m = Matrix::move(float(-area.left), float(-area.top)) * linear * Matrix::scale(1, -1); // shapes have y downwards
    const cairo_matrix_t form{m.a, m.b, m.c, m.d, m.x, m.y};
    cairo_transform(context, &form);
    do {
        if (!pixels_of(stamp.extents[std::size_t(block.painted)], linear).within(area).empty())
            paint(context, stamp.picture[block.painted]);
    } while (++block.painted < stamp.picture.size() && has_time_for(raster));
    cairo_destroy(context);
    cairo_surface_destroy(surface);
    block.rows.clear();
    for (int y = 0; y < area.height(); ++y)
        block.rows.push_back(row_of(block.pixels.data() + std::ptrdiff_t(y) * area.width(), area.width() - 1));
}

const std::vector<const Block*>& Rasters::blocks(Raster& raster, const Stamp& stamp, const Area& wanted)
{
    found_.clear();
    const Area seen = wanted.within(raster.whole);
    if (seen.empty())
        return found_;
    if (raster.cell.empty()) { // what is seen first lies in one block where it can
        const int left = raster.whole.width() <= window_.width() ? raster.whole.left : seen.left;
        const int top = raster.whole.height() <= window_.height() ? raster.whole.top : seen.top;
        raster.cell = window_.moved(left, top);
    }
    const Area& cell = raster.cell;
    for (int y = floor_divided(seen.top - cell.top, cell.height()); cell.top + y * cell.height() < seen.bottom; ++y)
        for (int x = floor_divided(seen.left - cell.left, cell.width()); cell.left + x * cell.width() < seen.right; ++x) {
            auto [found, is_new] = raster.blocks.try_emplace({x, y});
            Block& block = found->second;
            if (is_new) {
                block.area = cell.moved(x * cell.width(), y * cell.height()).within(raster.whole);
                ++block.area.right, ++block.area.bottom;
            }
            if (raster.picture == stamp.id && block.painted < stamp.picture.size() && has_time_for(raster))
                go_on_painting(block, stamp, raster);
            if (block.painted > 0)
                found_.push_back(&block);
        }
    return found_;
}

// Those go that were unused for longest, until a quarter of the budget is free or only what is in sight is left.
void Rasters::make_room(std::size_t pixels)
{
    const std::size_t budget = budget_for(window_);
    std::vector<Raster*> newest_first;
    for (auto& [key, raster] : rasters_)
        newest_first.push_back(&raster);
    std::ranges::sort(newest_first, std::greater(), &Raster::last_frame);
    std::vector<PixelStore::Piece*> kept;
    std::size_t count = 0;
    for (Raster* raster : newest_first) {
        const bool fits = pixels + pixels_in(*raster) <= budget / 4 * 3 && ++count <= most_rasters / 4 * 3;
        if (!fits && raster->last_frame + 1 < frame_) {
            rasters_.erase(std::uint64_t(raster->id));
            continue;
        }
        pixels += pixels_in(*raster);
        for (auto& [place, block] : raster->blocks)
            if (!block.pixels.empty())
                kept.push_back(&block.pixels);
    }
    std::erase_if(latest_, [&](const auto& entry) { return !rasters_.contains(entry.second); });
    store_.close_up(std::move(kept), std::max(budget, pixels + budget / 8));
}

void Rasters::begin_frame(const Area& window, Clock::time_point begun)
{
    ++frame_;
    // Rasters outlast a change of the window's size: they are stretched until the new ones are painted.
    if (std::exchange(window_, window).empty()) {
        make_room(0);
        if (spreads_work_)
            store_.touch();
    } else if (rasters_.size() > most_rasters) {
        make_room(0);
    }
    // A machine that falls behind gets more time, so that the topmost pictures have their turn too.
    frames_behind_ = std::exchange(is_behind_, false) ? frames_behind_ + 1 : 0;
    deadline_ = begun + time_for_new_pictures(window) * (24 + frames_behind_) / 24;
    passed_ = std::exchange(passing_, {});
    were_in_sight_.swap(in_sight_);
    in_sight_.clear();
}

} // namespace window
