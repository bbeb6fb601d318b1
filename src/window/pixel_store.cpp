#include "window/pixel_store.h"

#include <algorithm>
#include <cstring>
#include <utility>

namespace window {

PixelStore::Piece PixelStore::take(std::size_t count)
{
    const Piece piece(pixels_.get() + used_, count);
    used_ += count;
    return piece;
}

void PixelStore::close_up(std::vector<Piece*> kept, std::size_t size)
{
    std::ranges::sort(kept, {}, [](const Piece* piece) { return piece->data(); });
    used_ = 0;
    for (const Piece* piece : kept) {
        if (Pixel* place = pixels_.get() + used_; place != piece->data())
            std::memmove(place, piece->data(), piece->size_bytes());
        used_ += piece->size();
    }
    if (size > size_) {
        void* grown = std::realloc(pixels_.get(), size * sizeof(Pixel)); // a large block grows without being copied
        if (!grown)
            throw std::bad_alloc();
        pixels_.release();
        pixels_.reset(static_cast<Pixel*>(grown));
        // The first use of fresh memory can take longer than painting it, so all of it is touched now instead of some in each
        // frame.
        std::fill(pixels_.get() + size_, pixels_.get() + size, 0);
        size_ = size;
    }
    Pixel* place = pixels_.get();
    for (Piece* piece : kept)
        *piece = {std::exchange(place, place + piece->size()), piece->size()};
}

} // namespace window
