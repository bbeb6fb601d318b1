#pragma once
// The picture that goes to the screen.

#include <algorithm>
#include <cstdint>
#include <string>
#include <vector>

namespace window {

using Pixel = std::uint32_t; // alpha, red, green, blue from the top byte down; the colours are multiplied by the alpha

// Whole pixels, y downwards; the right and the bottom edge are not part of it.
struct Area {
    int left = 0, top = 0, right = 0, bottom = 0;

    bool empty() const { return right <= left || bottom <= top; }
    int width() const { return right - left; }
    int height() const { return bottom - top; }
    Area within(const Area& other) const
    {
        return {
            std::max(left, other.left), std::max(top, other.top), std::min(right, other.right), std::min(bottom, other.bottom)};
    }
    Area moved(int x, int y) const { return {left + x, top + y, right + x, bottom + y}; }
    friend bool operator==(const Area&, const Area&) = default;
};

class Canvas {
public:
    Canvas(int width, int height) { resize(width, height); }

    int width() const { return width_; }
    int height() const { return height_; }
    Area area() const { return {0, 0, width_, height_}; }
    void resize(int width, int height);
    Pixel* row(int y) { return pixels_.data() + std::ptrdiff_t(y) * width_; }
    const Pixel* row(int y) const { return pixels_.data() + std::ptrdiff_t(y) * width_; }
    bool write_png(const std::string& file) const;

private:
    int width_ = 0, height_ = 0;
    std::vector<Pixel> pixels_;
};

} // namespace window
