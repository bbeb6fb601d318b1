#include "window/pixel_store.h"

#include <algorithm>
#include <cstring>
#include <new>
#include <sys/mman.h>
#include <utility>

namespace window {

namespace {

// Addresses for more pixels than a frame can need. They take no memory until they are used, and the store never has to move: that
// would make the next frame slow.
constexpr std::size_t most_pixels = std::size_t(1) << 30, most_bytes = most_pixels * sizeof(Pixel);

Pixel* reserve()
{
    void* start = mmap(nullptr, most_bytes, PROT_READ | PROT_WRITE, MAP_PRIVATE | MAP_ANONYMOUS | MAP_NORESERVE, -1, 0);
    if (start == MAP_FAILED)
        throw std::bad_alloc();
    madvise(start, most_bytes, MADV_HUGEPAGE); // quicker to get than small pages
    return static_cast<Pixel*>(start);
}

} // namespace

PixelStore::PixelStore() : pixels_(reserve()) {}

PixelStore::~PixelStore() { munmap(pixels_, most_bytes); }

PixelStore::Piece PixelStore::take(std::size_t count)
{
    const Piece piece(pixels_ + used_, count);
    used_ += count;
    return piece;
}

void PixelStore::close_up(std::vector<Piece*> kept, std::size_t size)
{
    std::ranges::sort(kept, {}, [](const Piece* piece) { return piece->data(); });
    used_ = 0;
    for (Piece* piece : kept) {
        const Piece old = std::exchange(*piece, take(piece->size()));
        if (old.data() != piece->data())
            std::memmove(piece->data(), old.data(), old.size_bytes());
    }
    if (size > most_pixels)
        throw std::bad_alloc();
    // The first use of fresh memory can take longer than painting it, so all of it is touched now instead of some in each frame.
    if (size > size_) {
        std::fill(pixels_ + size_, pixels_ + size, 0);
        size_ = size;
    }
}

} // namespace window
