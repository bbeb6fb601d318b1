/*
 * Lays rows of pixels over a row of the canvas. `fill_row`, `blend_row` and `sample_row` differ
 * just in the source that they hand to `lay_over`, which asks it for up to eight pixels, puts them
 * over those already there with `over`, and writes the result back. Strengths and shares run from
 * 0 to 256, so that a product with a byte fits in 16 bits and dividing is a shift. The colours
 * must already be multiplied by their alpha, because `over` simply adds them.
 */
#include "window/blend.h"

#include <cstring>

#if defined(__x86_64__) && !defined(__clang__) // clang passes vectors otherwise in each clone
// The row function is compiled twice and the fitting version is picked when the program runs.
// `flatten` draws the helpers into each version, so that they use its instructions too.
#define FOR_THIS_PROCESSOR __attribute__((target_clones("avx2", "default"), flatten))
#else
#define FOR_THIS_PROCESSOR __attribute__((flatten))
#endif

namespace window {

namespace {

// Works on eight pixels at a time, and multiplies two of a pixel's four bytes at once.
constexpr int lanes = 8;
using Pixels = std::uint32_t __attribute__((vector_size(4 * lanes)));
using Halves = std::uint16_t __attribute__((vector_size(4 * lanes)));
using Pairs = std::uint64_t __attribute__((vector_size(4 * lanes)));

// A pixel is two 16-bit halves that are multiplied separately, so a factor must stand in both: 200
// becomes 0x00C800C8.
inline Halves both_halves(Pixels numbers) { return Halves(numbers | numbers << 16); }

inline Pixels weakened(Pixels pixels, Halves strength)
{
    // Strength is at most 256, and 255 * 256 still fits in 16 bits. The low byte is shifted back
    // down; the high byte's product already lies in place and is just masked. Byte 200 at strength
    // 128 gives 25600 >> 8 = 100.
    const Halves bytes = Halves(pixels);
    return Pixels(((bytes & 255) * strength >> 8) | (((bytes >> 8) * strength) & 0xFF00));
}

inline Pixels between(Pixels a, Pixels b, Halves share)
{
    // The two weights add up to 256, so the sum cannot overflow a half. With bytes 100 and 200 and
    // share 64: (100 * 192 + 200 * 64) >> 8 = 125.
    const Halves from = Halves(a), to = Halves(b), rest = 256 - share;
    return Pixels((((from & 255) * rest + (to & 255) * share) >> 8) | (((from >> 8) * rest + (to >> 8) * share) & 0xFF00));
}

// With alpha 255 the pixel below gets strength 1, which rounds every byte to 0; with alpha 0 it
// gets 256 and stays as it was. No byte can carry into the next as long as no colour above exceeds
// its alpha.
inline Pixels over(Pixels above, Pixels below) { return above + weakened(below, both_halves(256 - (above >> 24))); }

inline Pixels inked(Pixels pixels, Ink ink)
{
    // Adding the top bit of the alpha stretches 0..255 to 0..256, so an opaque pixel takes the
    // silhouette's colour at full strength.
    if (ink.silhouette)
        pixels = weakened(Pixels{} + ink.silhouette, both_halves((pixels >> 24) + (pixels >> 31)));
    return ink.strength == 256 ? pixels : weakened(pixels, Halves{} + std::uint16_t(ink.strength));
}

inline Pixels load(const Pixel* from, int count = lanes)
{
    Pixels pixels{};
    std::memcpy(&pixels, from, std::size_t(count) * sizeof(Pixel));
    return pixels;
}

// `source(i, n)` gives the n pixels from the i-th on.
template <class Source>
inline void lay_over(Pixel* to, int count, Source source)
{
    int i = 0;
    for (; i + lanes <= count; i += lanes) {
        const Pixels result = over(source(i, lanes), load(to + i));
        std::memcpy(to + i, &result, sizeof result);
    }
    // The last one to seven pixels: no more than `rest` are read from the row and written back, so
    // its neighbours stay untouched. A row of 19 takes two rounds and then 3 pixels.
    if (const int rest = count - i; rest > 0) {
        const Pixels result = over(source(i, rest), load(to + i, rest));
        std::memcpy(to + i, &result, std::size_t(rest) * sizeof(Pixel));
    }
}

inline std::uint64_t pair_at(const Pixel* from)
{
    std::uint64_t pair;
    std::memcpy(&pair, from, sizeof pair);
    return pair;
}

// For each of eight places: the mixed colour of the pixel there and its right neighbour.
inline Pixels across(const Pixel* picture, Pixels at, Halves share)
{
    // Places 0, 1, 4, 5 are gathered apart from 2, 3, 6, 7 so that the shuffles below, which part
    // left pixels from right ones, need not cross the middle of a vector.
    const auto first =
        Pixels(Pairs{pair_at(picture + at[0]), pair_at(picture + at[1]), pair_at(picture + at[4]), pair_at(picture + at[5])});
    const auto second =
        Pixels(Pairs{pair_at(picture + at[2]), pair_at(picture + at[3]), pair_at(picture + at[6]), pair_at(picture + at[7])});
    return between(__builtin_shufflevector(first, second, 0, 2, 8, 10, 4, 6, 12, 14),
        __builtin_shufflevector(first, second, 1, 3, 9, 11, 5, 7, 13, 15), share);
}

// Picks eight of the sixteen pixels; `at` holds their places, 0 to 15.
inline Pixels chosen(Pixels first, Pixels second, Pixels at)
{
#ifdef __clang__ // clang can only shuffle in an order that is known at compile time
    Pixel all[2 * lanes];
    std::memcpy(all, &first, sizeof first);
    std::memcpy(all + lanes, &second, sizeof second);
    for (int i = 0; i < lanes; ++i)
        at[i] = all[at[i]];
    return at;
#else
    return __builtin_shuffle(first, second, at);
#endif
}

} // namespace

Pixel pixel_of(engine::Color c)
{
    // Half a step is added for rounding, as the cast cuts off. Red 1 at alpha 0.5 becomes red 128
    // and alpha 128.
    auto byte = [](float share) { return Pixel(std::clamp(share, 0.0f, 1.0f) * 255 + 0.5f); };
    return byte(c.a) << 24 | byte(c.r * c.a) << 16 | byte(c.g * c.a) << 8 | byte(c.b * c.a);
}

Pixel weakened(Pixel pixel, unsigned strength)
{
    // Red and blue are multiplied in one number, alpha and green in another; the empty byte above
    // each takes the product, up to strength 256.
    return ((pixel & 0xFF00FF) * strength >> 8 & 0xFF00FF) | ((pixel >> 8 & 0xFF00FF) * strength & 0xFF00FF00);
}

FOR_THIS_PROCESSOR void fill_row(Pixel* to, int count, Pixel color)
{
    lay_over(to, count, [&](int, int) { return Pixels{} + color; });
}

FOR_THIS_PROCESSOR void blend_row(Pixel* to, const Pixel* from, int count, Ink ink)
{
    if (ink.is_plain())
        lay_over(to, count, [&](int i, int n) { return load(from + i, n); });
    else
        lay_over(to, count, [&](int i, int n) { return inked(load(from + i, n), ink); });
}

FOR_THIS_PROCESSOR void sample_row(Pixel* to, const Pixel* picture, int width, Line line, int count, Ink ink)
{
    constexpr Pixels lane{0, 1, 2, 3, 4, 5, 6, 7};
    // The step is below 1.75 pixels, so the eighth place lies less than 13.25 pixels on and its
    // right neighbour is at most the 15th after the first.
    if (line.step_y == 0 && line.step_x >= 0 && line.step_x < 7 << 14) { // eight places lie within sixteen pixels of two rows
        const Pixel* row = picture + std::ptrdiff_t(line.y >> 16) * width;
        const Halves down = Halves{} + std::uint16_t(line.y >> 8 & 255);
        return lay_over(to, count, [&](int i, int) {
            const int first = line.x + i * line.step_x;
            const Pixel* from = row + (first >> 16);
            // Sixteen pixels of both rows are read even when fewer than eight are wanted, which is
            // what `sample_overrun` makes room for.
            const Pixels near = between(load(from), load(from + width), down);
            const Pixels far = between(load(from + lanes), load(from + width + lanes), down);
            const Pixels x = unsigned(first & 0xFFFF) + lane * unsigned(line.step_x), at = x >> 16;
            return inked(between(chosen(near, far, at), chosen(near, far, at + 1), both_halves(x >> 8 & 255)), ink);
        });
    }
    lay_over(to, count, [&](int i, int n) {
        // In a short last group the unused lanes repeat the first place, so that they too read
        // inside the picture.
        const Pixels steps = (n == lanes ? lane : lane < unsigned(n) ? lane : Pixels{}) + unsigned(i);
        // Unsigned numbers wrap around, so negative steps come out right as long as the resulting
        // places are not negative.
        const Pixels x = unsigned(line.x) + steps * unsigned(line.step_x), y = unsigned(line.y) + steps * unsigned(line.step_y);
        const Pixels at = (y >> 16) * unsigned(width) + (x >> 16);
        const Halves share = both_halves(x >> 8 & 255);
        return inked(between(across(picture, at, share), across(picture + width, at, share), both_halves(y >> 8 & 255)), ink);
    });
}

} // namespace window
