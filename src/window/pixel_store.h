#pragma once
// One block of memory for the pixels of all rasters. It is filled from its start, and gaps are closed now and then. With a piece
// of heap for each raster, fresh memory could cost more time than the painting, and the heap would grow and grow.

#include "window/canvas.h"

#include <span>

namespace window {

class PixelStore {
public:
    using Piece = std::span<Pixel>;

    PixelStore();
    ~PixelStore();
    PixelStore(const PixelStore&) = delete;

    bool has_room_for(std::size_t count) const { return used_ + count <= size_; }
    Piece take(std::size_t count); // there must be room; the pixels are whatever was there
    // Keeps only these pieces, which move, and has at least that size from now on.
    void close_up(std::vector<Piece*> kept, std::size_t size);

private:
    Pixel* const pixels_;
    std::size_t size_ = 0, used_ = 0;
};

} // namespace window
