#pragma once
// Keeps pictures as pixels, once for each size at which they stay for a while, and only as far as the window shows them.

#include "window/frame.h"
#include "window/pixel_store.h"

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
};

class Rasters {
public:
    struct Raster {
        std::uint64_t id = 0;
        engine::Matrix linear; // picture units to pixels, without a place
        Area whole;
        Area cell; // the block (0, 0); the others follow in its steps
        std::map<std::pair<int, int>, Block> blocks;
        int last_frame = 0;
    };

    void begin_frame(const Area& window);
    // The raster for the item at its present size. While the size changes, it may be one of another size.
    Raster& of(const Item& item, const engine::Matrix& to_pixels, float pixels_per_unit);
    // The blocks that lie in that part of the raster. They stay until the next frame begins; those that are new are empty until
    // `paint_new_blocks`.
    const std::vector<const Block*>& blocks(Raster& raster, const Stamp& stamp, const Area& wanted);
    void paint_new_blocks();

private:
    struct NewBlock {
        Block& block;
        const Stamp& stamp;
        const engine::Matrix& linear;
        void paint(int top, int bottom) const; // only these rows
    };
    Raster& at_size(const Stamp& stamp, const engine::Matrix& linear);
    Raster& upright(const Stamp& stamp, float scale);
    void make_room(std::size_t pixels);

    Area window_;
    std::unordered_map<std::uint64_t, Raster> rasters_;       // by picture and size
    std::unordered_map<std::uint64_t, std::uint64_t> latest_; // a picture's newest raster
    // For how many frames a size without a raster has been in use, up to this frame and up to the last one.
    std::unordered_map<std::uint64_t, int> passing_, passed_;
    std::vector<const Block*> found_;
    std::vector<NewBlock> new_blocks_;
    PixelStore store_;
    int frame_ = 0;
};

// The pixels that an extent touches once it is placed.
Area pixels_of(const Extent& extent, const engine::Matrix& to_pixels);
Area pixels_of(const Area& area, const engine::Matrix& to_pixels);

} // namespace window
