#pragma once
// Pictures are rasterised once for each size they stay at, and only as far as the window shows them.

#include "window/frame.h"
#include "window/pixel_store.h"

#include <chrono>
#include <map>
#include <unordered_map>

namespace window {

// A piece of a raster, never larger than the window. Its last column and row are the first of its neighbours, so that pieces
// which are turned or stretched meet without a seam.
struct Block {
    struct Row {
        int first = 0, end = 0;               // all that is not clear
        int opaque_first = 0, opaque_end = 0; // its longest stretch that hides what lies behind
    };
    Area area; // in its raster
    PixelStore::Piece pixels;
    std::vector<Row> rows;
    int painted = 0; // of its picture's shapes
};

class Rasters {
public:
    struct Raster {
        std::uint64_t id = 0, picture = 0;
        engine::Matrix linear; // picture units to pixels, without a place
        Area whole;
        Area cell; // the block (0, 0); the others follow in its steps
        std::map<std::pair<int, int>, Block> blocks;
        int last_frame = 0;
        std::uint64_t stand_in = 0; // the same picture at its size before, shown until this one is painted
        bool is_urgent = false;     // it gets a little more time when the frame has none left
    };
    using Clock = std::chrono::steady_clock;

    // From now on a page with much that is new comes into sight over a few frames, instead of holding one of them up.
    void spread_work() { spreads_work_ = true; }

    void begin_frame(const Area& window, Clock::time_point begun);
    // The raster for the item as it stands now in that part of the window. Where its size only passes by or has just changed,
    // that is one of another size; where its picture has just changed, perhaps the former one.
    Raster& of(const Item& item, const engine::Matrix& to_pixels, float pixels_per_unit, const Area& seen);
    // The blocks that lie in that part of the raster; valid until the next frame begins.
    const std::vector<const Block*>& blocks(Raster& raster, const Stamp& stamp, const Area& wanted);

private:
    Raster& fitting(const Item& item, const engine::Matrix& to_pixels, float pixels_per_unit);
    Raster* stand_in_for(const Raster& raster, const Item& item);
    Raster& at_size(const Stamp& stamp, const engine::Matrix& linear);
    Raster& upright(const Stamp& stamp, float scale);
    void go_on_painting(Block& block, const Stamp& stamp, const Raster& raster);
    bool has_time_for(const Raster& raster);
    void make_room(std::size_t pixels);

    Area window_;
    std::unordered_map<std::uint64_t, Raster> rasters_;       // by picture and size
    std::unordered_map<std::uint64_t, std::uint64_t> latest_; // a picture's newest raster
    // How many frames a size has lasted without a raster, now and before.
    std::unordered_map<std::uint64_t, int> passing_, passed_;
    std::vector<const Block*> found_;
    // The first raster that each node shows, now and in the frame before.
    std::unordered_map<const engine::Node*, std::uint64_t> in_sight_, were_in_sight_;
    PixelStore store_;
    int frame_ = 0;
    Clock::time_point deadline_;
    int frames_behind_ = 0; // in a row, that left work for the next
    bool spreads_work_ = false, is_behind_ = false;
};

// The pixels that an extent touches once it is placed.
Area pixels_of(const Extent& extent, const engine::Matrix& to_pixels);
Area pixels_of(const Area& area, const engine::Matrix& to_pixels);

} // namespace window
