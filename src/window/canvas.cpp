#include "window/canvas.h"

#include "window/paint.h"

#include <algorithm>
#include <cairo.h>
#include <cmath>
#include <cstring>

namespace window {

using engine::Matrix;

namespace {

constexpr std::size_t most_bytes = 400 << 20;
constexpr int forgotten_after = 120; // frames

std::uint64_t key_of(std::uint64_t picture, const Matrix& m)
{
    // A thousandth of a pixel on a picture of 1000 units is the same size.
    auto step = [](float value) { return std::uint64_t(std::int64_t(std::lround(value * 16384))); };
    mix(picture, step(m.a));
    mix(picture, step(m.b));
    mix(picture, step(m.c));
    mix(picture, step(m.d));
    return picture;
}

cairo_matrix_t cairo_form(const Matrix& m) { return {m.a, m.b, m.c, m.d, m.x, m.y}; }

} // namespace

struct Canvas::Raster {
    Matrix linear;                      // picture units to pixels, without a place
    cairo_surface_t* surface = nullptr; // none until it was asked for in two frames
    int left = 0, top = 0, width = 0, height = 0;
    int first_frame = 0, last_frame = 0;

    std::size_t bytes() const { return std::size_t(width) * std::size_t(height) * 4; }
};

Canvas::Canvas(int width, int height) { resize(width, height); }

Canvas::~Canvas()
{
    for (auto& [key, raster] : rasters_)
        cairo_surface_destroy(raster.surface);
    cairo_destroy(context_);
    cairo_surface_destroy(surface_);
}

void Canvas::resize(int width, int height)
{
    if (width == width_ && height == height_)
        return;
    cairo_destroy(context_);
    cairo_surface_destroy(surface_);
    width_ = width, height_ = height;
    surface_ = cairo_image_surface_create(CAIRO_FORMAT_RGB24, width, height);
    context_ = cairo_create(surface_);
}

const std::uint8_t* Canvas::pixels() const
{
    cairo_surface_flush(surface_);
    return cairo_image_surface_get_data(surface_);
}

int Canvas::pitch() const { return cairo_image_surface_get_stride(surface_); }

bool Canvas::write_png(const std::string& file) const
{
    return cairo_surface_write_to_png(surface_, file.c_str()) == CAIRO_STATUS_SUCCESS;
}

void Canvas::clear(engine::Color c)
{
    cairo_set_source_rgb(context_, c.r, c.g, c.b);
    cairo_paint(context_);
}

void Canvas::set_clip(float left, float top, float right, float bottom)
{
    remove_clip();
    cairo_rectangle(
        context_, std::round(left), std::round(top), std::round(right) - std::round(left), std::round(bottom) - std::round(top));
    cairo_clip(context_);
}

void Canvas::remove_clip() { cairo_reset_clip(context_); }

void Canvas::extend_edges(float left, float top, float right, float bottom)
{
    int x0 = std::clamp(int(std::ceil(left)), 0, width_ - 1), x1 = std::clamp(int(right) - 1, x0, width_ - 1);
    int y0 = std::clamp(int(std::ceil(top)), 0, height_ - 1), y1 = std::clamp(int(bottom) - 1, y0, height_ - 1);
    if (x0 == 0 && y0 == 0 && x1 == width_ - 1 && y1 == height_ - 1)
        return;
    cairo_surface_flush(surface_);
    std::uint8_t* bytes = cairo_image_surface_get_data(surface_);
    auto row = [&](int y) { return reinterpret_cast<std::uint32_t*>(bytes + std::ptrdiff_t(y) * pitch()); };
    for (int y = y0; y <= y1; ++y) {
        std::fill(row(y), row(y) + x0, row(y)[x0]);
        std::fill(row(y) + x1 + 1, row(y) + width_, row(y)[x1]);
    }
    for (int y = 0; y < height_; ++y)
        if (y < y0 || y > y1)
            std::copy_n(row(y < y0 ? y0 : y1), width_, row(y));
    cairo_surface_mark_dirty(surface_);
}

void Canvas::rasterise(Raster& raster, const Stamp& stamp, const Matrix& linear)
{
    const Extent& e = stamp.extent;
    float left = 1e9f, top = 1e9f, right = -1e9f, bottom = -1e9f;
    for (auto corner : {engine::Vec2{e.left, e.top}, {e.right, e.top}, {e.left, e.bottom}, {e.right, e.bottom}}) {
        auto pixel = linear * corner;
        left = std::min(left, pixel.x), right = std::max(right, pixel.x);
        top = std::min(top, pixel.y), bottom = std::max(bottom, pixel.y);
    }
    // One clear pixel all around keeps edges smooth when the raster is turned or stretched.
    raster.linear = linear;
    raster.left = int(std::floor(left)) - 1, raster.top = int(std::floor(top)) - 1;
    raster.width = e.empty() ? 1 : int(std::ceil(right)) + 1 - raster.left;
    raster.height = e.empty() ? 1 : int(std::ceil(bottom)) + 1 - raster.top;
    raster.surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, raster.width, raster.height);
    bytes_ += raster.bytes();

    cairo_t* context = cairo_create(raster.surface);
    cairo_translate(context, -raster.left, -raster.top);
    cairo_matrix_t m = cairo_form(linear * Matrix::scale(1, -1)); // shapes are painted with y downwards
    cairo_transform(context, &m);
    for (const engine::Shape& shape : stamp.picture)
        paint(context, shape);
    cairo_destroy(context);
}

// The raster to use and how to stretch it. A size that was asked for in two frames gets a raster of its own; one that only passes
// by, as in a tween, stretches the newest.
const Canvas::Raster* Canvas::raster(const Stamp& stamp, const Matrix& to_pixels, bool moves, Matrix& rest)
{
    Matrix linear = to_pixels, wanted;
    linear.x = linear.y = 0;
    wanted = linear;
    if (moves) { // a few sizes are enough
        float size = std::exp2(std::ceil(std::log2(linear.scale()) * 4) / 4);
        wanted = Matrix::scale(size, -size);
    }
    std::uint64_t key = key_of(stamp.id, wanted);
    auto [found, is_new] = rasters_.try_emplace(key);
    Raster& own = found->second;
    if (is_new)
        own.first_frame = frame_;
    own.last_frame = frame_;
    if (!own.surface && !moves && own.first_frame == frame_) {
        auto latest = latest_.find(stamp.id);
        if (latest != latest_.end()) {
            Raster& other = rasters_.at(latest->second);
            float growth = linear.scale() / std::max(other.linear.scale(), 1e-6f);
            if (growth < 1.5f && growth > 0.6f) {
                other.last_frame = frame_;
                rest = linear * other.linear.inverse();
                return &other;
            }
        }
    }
    if (!own.surface) {
        rasterise(own, stamp, wanted);
        latest_[stamp.id] = key;
    }
    rest = moves ? linear * own.linear.inverse() : Matrix();
    return &own;
}

void Canvas::draw(const Stamp& stamp, const Matrix& to_pixels, float alpha, std::optional<engine::Color> silhouette, bool moves)
{
    if (alpha <= 0.002f || stamp.picture.empty() || to_pixels.scale() < 1e-4f)
        return;
    Matrix rest;
    const Raster* from = raster(stamp, to_pixels, moves, rest);
    cairo_save(context_);
    if (rest == Matrix()) {
        cairo_translate(context_, std::round(to_pixels.x) + from->left, std::round(to_pixels.y) + from->top);
    } else {
        cairo_matrix_t m =
            cairo_form(Matrix::move(to_pixels.x, to_pixels.y) * rest * Matrix::move(float(from->left), float(from->top)));
        cairo_transform(context_, &m);
    }
    if (silhouette) {
        cairo_set_source_rgba(context_, silhouette->r, silhouette->g, silhouette->b, silhouette->a * alpha);
        cairo_mask_surface(context_, from->surface, 0, 0);
    } else {
        cairo_set_source_surface(context_, from->surface, 0, 0);
        cairo_pattern_set_filter(cairo_get_source(context_), rest == Matrix() ? CAIRO_FILTER_NEAREST : CAIRO_FILTER_BILINEAR);
        if (alpha < 0.998f)
            cairo_paint_with_alpha(context_, alpha);
        else
            cairo_paint(context_);
    }
    cairo_restore(context_);
}

void Canvas::remember() { remembered_.assign(pixels(), pixels() + std::ptrdiff_t(pitch()) * height_); }

void Canvas::recall()
{
    cairo_surface_flush(surface_);
    std::ranges::copy(remembered_, cairo_image_surface_get_data(surface_));
    cairo_surface_mark_dirty(surface_);
}

void Canvas::keep(const Stamp& stamp, const Matrix& to_pixels, bool moves)
{
    if (Matrix rest; !stamp.picture.empty() && to_pixels.scale() >= 1e-4f)
        raster(stamp, to_pixels, moves, rest);
}

// Sizes that only passed by go at once; rasters stay until nobody has used them for a while.
void Canvas::end_frame()
{
    ++frame_;
    if (frame_ % 60 != 0)
        return;
    int keep = bytes_ > most_bytes ? 1 : forgotten_after * 10;
    std::erase_if(rasters_, [&](const auto& entry) {
        const Raster& raster = entry.second;
        if (frame_ - raster.last_frame <= (raster.surface ? keep : 2))
            return false;
        if (raster.surface)
            bytes_ -= raster.bytes();
        cairo_surface_destroy(raster.surface);
        return true;
    });
    std::erase_if(latest_, [&](auto& entry) { return !rasters_.contains(entry.second); });
}

} // namespace window
