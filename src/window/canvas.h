#pragma once
// The picture that goes to the screen. Pictures are rasterised once for each size they are drawn at, and stamped from then on.

#include "window/stamp.h"

#include <memory>
#include <optional>
#include <unordered_map>
#include <vector>

typedef struct _cairo cairo_t;
typedef struct _cairo_surface cairo_surface_t;

namespace window {

class Canvas {
public:
    Canvas(int width, int height);
    ~Canvas();
    Canvas(const Canvas&) = delete;

    int width() const { return width_; }
    int height() const { return height_; }
    void resize(int width, int height);
    const std::uint8_t* pixels() const; // blue, green, red, unused
    int pitch() const;
    bool write_png(const std::string& file) const;

    void clear(engine::Color color);
    // `to_pixels` has y downwards. A silhouette is the picture's form in one colour. What moves is never rasterised anew: its
    // upright picture is turned and stretched.
    void draw(const Stamp& stamp, const engine::Matrix& to_pixels, float alpha = 1, std::optional<engine::Color> silhouette = {},
        bool moves = false);
    // Only what lies inside is painted until the clip is taken off.
    void set_clip(float left, float top, float right, float bottom);
    void remove_clip();
    // Outside of this area, what lies on its edges goes on.
    void extend_edges(float left, float top, float right, float bottom);
    // What lies under everything that moves need not be painted again: the picture as it is now, and its return.
    void remember();
    void recall();
    // The picture is still in use, though it isn't drawn.
    void keep(const Stamp& stamp, const engine::Matrix& to_pixels, bool moves);
    void end_frame();

private:
    struct Raster;
    const Raster* raster(const Stamp& stamp, const engine::Matrix& to_pixels, bool moves, engine::Matrix& rest);
    void rasterise(Raster& raster, const Stamp& stamp, const engine::Matrix& linear);

    int width_ = 0, height_ = 0;
    cairo_surface_t* surface_ = nullptr;
    cairo_t* context_ = nullptr;
    std::unordered_map<std::uint64_t, Raster> rasters_;       // by picture and size
    std::unordered_map<std::uint64_t, std::uint64_t> latest_; // a picture's newest raster
    int frame_ = 0;
    std::size_t bytes_ = 0;
    std::vector<std::uint8_t> remembered_;
};

} // namespace window
