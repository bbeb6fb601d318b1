#include "window/rasters.h"

#include "window/blend.h"
#include "window/crew.h"

#include <cairo.h>
#include <cmath>

namespace window {

using engine::Matrix;

namespace {

constexpr std::size_t most_rasters = 4000;

// The number of pixels to keep: those of five windows, but no more than 64 MB, unless a single frame needs more.
std::size_t budget_for(const Area& window)
{
    return std::min<std::size_t>(5 * std::size_t(window.width()) * std::size_t(window.height()), 16 << 20);
}

std::uint64_t key_of(std::uint64_t picture, const Matrix& m)
{
    // Rounded, so that sizes that differ by less than a tenth of a pixel share one raster.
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

std::size_t pixels_for(const Area& area) { return std::size_t(area.width()) * std::size_t(area.height()) + sample_overrun; }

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
        // With a transparent pixel all around, the edges stay smooth when the raster is turned or stretched.
        const Area drawn = pixels_of(stamp.extent, linear);
        raster = {.id = key, .linear = linear, .whole = {drawn.left - 1, drawn.top - 1, drawn.right + 1, drawn.bottom + 1}};
        latest_[stamp.id] = key;
    }
    raster.last_frame = frame_;
    return raster;
}

// A raster that will be turned or stretched, without a rotation of its own. It never has more pixels than half a window.
Rasters::Raster& Rasters::upright(const Stamp& stamp, float scale)
{
    const float pixels = float(window_.width()) * float(window_.height()) / 2;
    scale = std::min(scale, std::sqrt(pixels / std::max(stamp.extent.width() * stamp.extent.height(), 1.0f)));
    return at_size(stamp, Matrix::scale(scale, -scale));
}

Rasters::Raster& Rasters::of(const Item& item, const Matrix& to_pixels, float pixels_per_unit)
{
    const Stamp& stamp = *item.stamp;
    const Matrix linear{to_pixels.a, to_pixels.b, to_pixels.c, to_pixels.d, 0, 0};
    const float scale = std::max(std::hypot(linear.a, linear.b), std::hypot(linear.c, linear.d));
    const float coarse = std::exp2(std::ceil(std::log2(scale) * 2) / 2); // rounded up, so that few sizes are needed
    if (item.pace == Item::moving)
        return upright(stamp, coarse);
    const std::uint64_t key = key_of(stamp.id, linear);
    // A new size gets a raster of its own only after it has lasted for two frames, or for some twenty if the picture is large and
    // so costs more.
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
    // Most tweens end at the size that the layout gives, so a raster of that size can be used again.
    const bool fits = windows * laid_out * laid_out < 1.6f * scale * scale;
    return fits && scale < 1.5f * laid_out ? at_size(stamp, Matrix::scale(laid_out, -laid_out)) : upright(stamp, coarse);
}

void Rasters::NewBlock::paint(int top, int bottom) const
{
    const int width = block.area.width();
    Pixel* pixels = block.pixels.data() + std::ptrdiff_t(top) * width;
    std::fill_n(pixels, width * (bottom - top), 0);
    cairo_surface_t* surface = cairo_image_surface_create_for_data(
        reinterpret_cast<unsigned char*>(pixels), CAIRO_FORMAT_ARGB32, width, bottom - top, width * 4);
    cairo_t* context = cairo_create(surface);
    const Area area{block.area.left, block.area.top + top, block.area.right, block.area.top + bottom};
    const Matrix m = Matrix::move(float(-area.left), float(-area.top)) * linear * Matrix::scale(1, -1); // shapes have y downwards
    const cairo_matrix_t form{m.a, m.b, m.c, m.d, m.x, m.y};
    cairo_transform(context, &form);
    for (int i = 0; i < stamp.picture.size(); ++i)
        if (!pixels_of(stamp.extents[std::size_t(i)], linear).within(area).empty())
            window::paint(context, stamp.picture[i]);
    cairo_destroy(context);
    cairo_surface_destroy(surface);
    for (int y = top; y < bottom; ++y)
        block.rows[std::size_t(y)] = row_of(block.pixels.data() + std::ptrdiff_t(y) * width, width - 1);
}

// Large blocks are painted in slices, so that all cores share a page that is one large picture.
void Rasters::paint_new_blocks()
{
    constexpr int slice_pixels = 1 << 18;
    std::size_t pixels = 0;
    for (const NewBlock& one : new_blocks_)
        pixels += pixels_for(one.block.area);
    if (!store_.has_room_for(pixels))
        make_room(pixels);
    struct Slice {
        const NewBlock* block;
        int top, bottom;
    };
    std::vector<Slice> slices;
    for (const NewBlock& one : new_blocks_) {
        const int height = one.block.area.height(), step = slice_pixels / one.block.area.width() + 1;
        one.block.pixels = store_.take(pixels_for(one.block.area));
        one.block.rows.resize(std::size_t(height));
        for (int top = 0; top < height; top += step)
            slices.push_back({&one, top, std::min(top + step, height)});
    }
    on_all_cores(slices.size(), [&](std::size_t i) { slices[i].block->paint(slices[i].top, slices[i].bottom); });
    new_blocks_.clear();
}

const std::vector<const Block*>& Rasters::blocks(Raster& raster, const Stamp& stamp, const Area& wanted)
{
    found_.clear();
    const Area seen = wanted.within(raster.whole);
    if (seen.empty())
        return found_;
    if (raster.cell.empty()) { // the grid begins at what is seen first, so that this often needs only one block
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
                new_blocks_.push_back({block, stamp, raster.linear});
            }
            found_.push_back(&block);
        }
    return found_;
}

// Removes the rasters that were unused for longest, until a quarter of the budget is free or only those of the present frame are
// left.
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
        if (!fits && raster->last_frame < frame_) {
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

void Rasters::begin_frame(const Area& window)
{
    // Rasters are kept when the window's size changes: they are stretched until it has settled.
    if (std::exchange(window_, window).empty() || rasters_.size() > most_rasters)
        make_room(0);
    ++frame_;
    passed_ = std::exchange(passing_, {});
}

} // namespace window
