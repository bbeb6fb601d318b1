#include "window/pixel_store.h"

#include <algorithm>
#include <cstring>
#include <sys/mman.h>
#include <utility>

namespace window {

namespace {

// Memory that comes fresh from the system in its usual small pages can cost more than painting it.
void ask_for_large_pages(Pixel* pixels, std::size_t count)
{
    constexpr std::size_t page = 4096;
    const std::size_t begin = (std::uintptr_t(pixels) + page - 1) / page * page,
                      end = std::uintptr_t(pixels + count) / page * page;
    if (begin < end)
        madvise(reinterpret_cast<void*>(begin), end - begin, MADV_HUGEPAGE);
}

} // namespace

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
        void* grown = std::realloc(pixels_.get(), size * sizeof(Pixel)); // a large one grows without being there twice
        if (!grown)
            throw std::bad_alloc();
        pixels_.release();
        pixels_.reset(static_cast<Pixel*>(grown));
        size_ = size;
        ask_for_large_pages(pixels_.get(), size);
    }
    Pixel* place = pixels_.get();
    for (Piece* piece : kept)
        *piece = {std::exchange(place, place + piece->size()), piece->size()};
}

} // namespace window
