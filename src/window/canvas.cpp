/*
 * Sizes the canvas's block of pixels and saves it as a PNG through cairo.
 */
#include "window/canvas.h"

#include <cairo.h>

namespace window {

void Canvas::resize(int width, int height)
{
    width_ = width, height_ = height;
    pixels_.resize(std::size_t(width) * std::size_t(height));
}

bool Canvas::write_png(const std::string& file) const
{
    auto* bytes = reinterpret_cast<unsigned char*>(const_cast<Pixel*>(pixels_.data()));
    // Cairo works on the canvas's own memory, without a copy. RGB24 ignores the alpha byte, and
    // rows follow each other at four bytes per pixel.
    cairo_surface_t* surface = cairo_image_surface_create_for_data(bytes, CAIRO_FORMAT_RGB24, width_, height_, width_ * 4);
    const bool written = cairo_surface_write_to_png(surface, file.c_str()) == CAIRO_STATUS_SUCCESS;
    cairo_surface_destroy(surface);
    return written;
}

} // namespace window
