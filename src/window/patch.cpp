/*
 * Paints one patch over an area of the canvas and tells whether it hides what is behind.
 * Patch::paint() first skips a part in which nothing would show, then has the function for the
 * patch's kind fill the part row by row. Flat and stretched patches are followed in fixed-point
 * steps through their own pixels, while a copied one needs just a shift. Where hides() is unsure
 * it says no, which costs time, whereas a wrong yes would leave out patches that can be seen.
 */
#include "window/patch.h"

#include <cmath>

namespace window {

using engine::Vec2;

namespace {

struct Span {
    int first, end;
};

// The part of the span in which `start + i * step` lies in [low, high).
Span narrowed(Span span, std::int64_t start, std::int64_t step, std::int64_t low, std::int64_t high)
{
    auto inside = [&](int i) { return start + i * step >= low && start + i * step < high; };
    if (span.first >= span.end || (inside(span.first) && inside(span.end - 1)))
        return span;
    // The value is the same along the whole span, and at least one end is outside, so no pixel is
    // inside.
    if (step == 0)
        return {0, 0};
    // The division gives a generous estimate, which the loops then trim exactly. With start -10,
    // step 4 and the range [0, 20) it is 2 to 8; pixel 2 gives -2, so [3, 8) remains.
    const double a = double(low - start) / double(step), b = double(high - start) / double(step);
    span = {int(std::clamp<double>(std::min(a, b), span.first, span.end)),
        int(std::clamp<double>(std::max(a, b) + 1, span.first, span.end))};
    while (span.first < span.end && !inside(span.first))
        ++span.first;
    while (span.first < span.end && !inside(span.end - 1))
        --span.end;
    return span;
}

// Has 16 bits after the point. The clamp keeps the result within 32 bits, as 30000 * 65536 is
// 1966080000, so that steps fit into the ints of a Line.
std::int64_t fixed(float pixels) { return std::int64_t(std::clamp(pixels, -3e4f, 3e4f) * 65536); }

// Leads along one row of the canvas and gives the place in the patch's own pixels for each of its pixels.
struct Walk {
    std::int64_t x, y, step_x, step_y;

    Walk(const engine::Matrix& back, int row)
    {
        // Starts in the middle of the row's first pixel. Each pixel further adds back.a and
        // back.b, which saves a matrix product.
        const Vec2 start = back * Vec2{0.5f, float(row) + 0.5f};
        x = fixed(start.x), y = fixed(start.y), step_x = fixed(back.a), step_y = fixed(back.b);
    }
    Span inside(Span span, Vec2 low, Vec2 high) const
    {
        return narrowed(narrowed(span, x, step_x, fixed(low.x), fixed(high.x)), y, step_y, fixed(low.y), fixed(high.y));
    }
};

void paint_flat(const Patch& patch, Pixel* row, int y, Span span)
{
    const Walk walk(patch.back, y);
    const Vec2 half = patch.half;
    span = walk.inside(span, {-half.x - 0.5f, -half.y - 0.5f}, {half.x + 0.5f, half.y + 0.5f});
    // Paints a pixel that the box covers in part. Returns true, and paints nothing, at one that it covers wholly.
    auto paint_edge = [&](int x) {
        const float across = std::abs(float(walk.x + x * walk.step_x)) / 65536 - half.x + patch.radius;
        const float up = std::abs(float(walk.y + x * walk.step_y)) / 65536 - half.y + patch.radius;
        // The distance from the pixel's middle to the rounded outline, negative within the box. At
        // 0.25 the box covers a quarter of the pixel, 64 of 256.
        const float outside = (across > 0 && up > 0 ? std::sqrt(across * across + up * up) : std::max(across, up)) - patch.radius;
        if (outside <= -0.5f)
            return true;
        const Pixel above = weakened(patch.color, unsigned(std::max(0.5f - outside, 0.0f) * 256));
        row[x] = above + weakened(row[x], 256 - (above >> 24));
        return false;
    };
    while (span.first < span.end && !paint_edge(span.first))
        ++span.first;
    while (span.first < span.end && !paint_edge(span.end - 1))
        --span.end;
    // The box is convex, so between two wholly covered pixels the others are covered too. In a
    // thin box the loops can meet and leave nothing to fill.
    fill_row(row + span.first, span.end - span.first, patch.color);
}

void paint_copied(const Patch& patch, Pixel* row, int y, Span span)
{
    const Block& block = *patch.block;
    const int shift = int(patch.back.x), own_y = y + int(patch.back.y);
    const Block::Row& own = block.rows[std::size_t(own_y)];
    const Pixel* from = block.pixels.data() + std::ptrdiff_t(own_y) * block.area.width();
    const int first = std::max(span.first + shift, own.first), end = std::min(span.end + shift, own.end);
    if (first >= end)
        return;
    // Only plain ink lets opaque pixels replace the canvas; otherwise this run is empty and the
    // whole span is blended. Of a span from 0 to 100 that is opaque from 10 to 90, 80 pixels are
    // copied and 10 at each end blended.
    const int opaque_first = patch.ink.is_plain() ? std::clamp(own.opaque_first, first, end) : end;
    const int opaque_end = std::clamp(own.opaque_end, opaque_first, end);
    std::copy(from + opaque_first, from + opaque_end, row + (opaque_first - shift));
    for (Span part : {Span{first, opaque_first}, Span{opaque_end, end}})
        if (part.first < part.end)
            blend_row(row + (part.first - shift), from + part.first, part.end - part.first, patch.ink);
}

void paint_stretched(const Patch& patch, Pixel* row, int y, Span span)
{
    const Block& block = *patch.block;
    const Walk walk(patch.back, y);
    // Stops one pixel short of the block's size, because sampling also reads the next pixel.
    span = walk.inside(span, {0, 0}, {float(block.area.width() - 1), float(block.area.height() - 1)});
    if (span.first >= span.end)
        return;
    const Line line{
        int(walk.x + span.first * walk.step_x), int(walk.y + span.first * walk.step_y), int(walk.step_x), int(walk.step_y)};
    sample_row(row + span.first, block.pixels.data(), block.area.width(), line, span.end - span.first, patch.ink);
}

// The part of the patch's own pixels that the area shows, with y downwards.
Extent source_of(const Patch& patch, const Area& area)
{
    // Only the middles of pixels are looked up, 0.5 from the area's edge, so 0.49 leaves a little
    // room for rounding.
    return Extent{float(area.left) + 0.49f, float(area.top) + 0.49f, float(area.right) - 0.49f, float(area.bottom) - 0.49f}
        .mapped(patch.back);
}

// The block's rows and columns that the area shows. A stretched block also reads the next pixel.
Area rows_for(const Patch& patch, const Area& area)
{
    if (patch.kind == Patch::copied)
        return area.moved(int(patch.back.x), int(patch.back.y));
    // The clamp comes before the conversion to int, which huge values would overflow. floor()
    // takes -0.3 to -1, so that hides() notices a read beyond the edge. A right of 10.3 reads
    // columns 10 and 11, so the end is 12.
    const Extent e = source_of(patch, area).within({-1e6f, -1e6f, 1e6f, 1e6f});
    return {int(std::floor(e.left)), int(std::floor(e.bottom)), int(e.right) + 2, int(e.top) + 2};
}

bool is_clear(const Block& block, const Area& read)
{
    for (int y = std::max(read.top, 0); y < std::min(read.bottom, block.area.height()); ++y)
        if (const Block::Row& row = block.rows[std::size_t(y)];
            row.first < row.end && row.first < read.right && row.end > read.left)
            return false;
    return true;
}

} // namespace

bool Patch::hides(const Area& area) const
{
    if (bounds.within(area) != area)
        return false;
    // Each side gives up half a pixel for the soft edge and half the radius for the corners. With
    // a radius of 10, the smaller box's corner is about 6.4 from the centre of the rounding,
    // within the 9.5 that are wholly covered.
    if (kind == flat)
        return color >= 0xFF000000
            && Extent::around({2 * half.x - 1 - radius, 2 * half.y - 1 - radius}).holds(source_of(*this, area));
    const Area read = rows_for(*this, area);
    if (ink.strength < 256 || read.top < 0 || read.bottom > block->area.height())
        return false;
    return std::all_of(block->rows.begin() + read.top, block->rows.begin() + read.bottom,
        [&](const Block::Row& row) { return row.opaque_first <= read.left && row.opaque_end >= read.right; });
}

void Patch::paint(Canvas& canvas, const Area& area) const
{
    const Area part = area.within(bounds);
    if (part.empty() || (kind == stretched && is_clear(*block, rows_for(*this, part)))
        || (kind == flat && source_of(*this, part).within(Extent::around({2 * half.x + 2, 2 * half.y + 2})).empty()))
        return;
    const auto paint_row = kind == flat ? paint_flat : kind == copied ? paint_copied : paint_stretched;
    for (int y = part.top; y < part.bottom; ++y)
        paint_row(*this, canvas.row(y), y, {part.left, part.right});
}

} // namespace window
