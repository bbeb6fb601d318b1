/*
 * Checks a painter that repaints only what has changed since its last frame. The tests build
 * frames out of stamps, which are ready pictures, and items, which say where and how strongly a
 * stamp is shown. They then compare the canvas with one that a new painter has filled from
 * nothing, or look at single pixels. The painter keeps what it knows of the last frame between
 * calls, so the order of the frames matters. The items point to their stamps, which must therefore
 * outlive the call that paints them.
 */
#include "window/painter.h"

#include "window/blocks.h"

#include <gtest/gtest.h>

#include <deque>

namespace {

using engine::Matrix;
using namespace window;

// Eight units of the page make a pixel, the page's origin lies in the middle of the canvas of 480
// by 270, and y is turned over, as it grows upwards on the page and downwards on the canvas.
const Matrix to_pixels{0.125f, 0, 0, -0.125f, 240, 135};

// Scenery that is wider than the window, a plate that turns and grows, and a veil that comes and goes.
class Painting : public testing::Test {
protected:
    Frame frame(int step) const
    {
        auto item = [](const Stamp& stamp, Matrix place, float alpha, Item::Pace pace) {
            return Item{&stamp, place, alpha, {}, everywhere, pace, 1, nullptr};
        };
        const float t = float(step);
        Sheet sheet;
        // A step moves the scenery by 64 units, which is 8 whole pixels, and the plate by 25
        // pixels. The veil is seen in steps 1, 4 and 7. In the others it stays in the list with a
        // strength of 0, so the places of the items do not change.
        sheet.items = {item(scenery, Matrix::move(-64 * t, 0), 1, Item::resting),
            item(
                plate, Matrix::move(200 * t - 900, 100) * Matrix::turn(25 * t) * Matrix::scale(1 + t / 8, 1), 0.8f, Item::moving),
            item(veil, {}, step % 3 == 1 ? 0.5f : 0, Item::resting)};
        return {{sheet}};
    }

    static int largest_difference(const Canvas& a, const Canvas& b)
    {
        // The three colours are compared one by one, as a difference of the whole numbers would
        // weigh them unequally; the highest byte is left out. The second canvas must be at least
        // as large as the first.
        int largest = 0;
        for (int y = 0; y < a.height(); ++y)
            for (int x = 0; x < a.width(); ++x)
                for (int shift : {0, 8, 16})
                    largest = std::max(largest, std::abs(int(a.row(y)[x] >> shift & 255) - int(b.row(y)[x] >> shift & 255)));
        return largest;
    }

    static engine::Shape rimmed(engine::Shape shape)
    {
        shape.rim = palette::ink, shape.rim_width = 16;
        return shape;
    }

    const Stamp scenery{engine::Picture{box(0, 0, 9600, 2400, 0, palette::jade), box(1920, 0, 1600, 800, 0, palette::coral)}};
    const Stamp plate{rimmed(box(0, 0, 700, 400, 60, palette::paper))}, veil{box(0, 0, 8000, 5000, 0, palette::ink)};
    // The canvas has to stand before the painter, which is built upon it.
    Canvas canvas{480, 270};
    Painter painter{canvas};
};

TEST_F(Painting, RepaintingWhatChangedGivesTheWholePicture)
{
    for (int step = 0; step < 9; ++step) {
        painter.paint(frame(step), to_pixels);
        Canvas fresh(canvas.width(), canvas.height());
        Painter(fresh).paint(frame(step), to_pixels);
        EXPECT_EQ(largest_difference(canvas, fresh), 0) << "step " << step;
    }
    // In step 8 the scenery has moved by 64 pixels, so column 470 shows what was at 534 before,
    // outside the width of 480. The veil is off in this step and does not dim the colour.
    EXPECT_EQ(canvas.row(135)[470], pixel_of(palette::coral)) << "what lay beyond the window at first";
}

TEST_F(Painting, OnlyWhatMovesOrFadesIsPaintedAgain)
{
    painter.paint(frame(2), to_pixels);
    EXPECT_FALSE(painter.changed().empty());
    painter.paint(frame(2), to_pixels);
    EXPECT_TRUE(painter.changed().empty());
    Frame faded = frame(2);
    // Nothing but the strength of the plate changes, from 0.8 to 0.5. That alone has to count as a
    // change.
    faded.sheets[0].items[1].alpha = 0.5f;
    painter.paint(faded, to_pixels);
    EXPECT_FALSE(painter.changed().empty());
}

TEST_F(Painting, PicturesOutliveTheClosingUpOfTheirStore)
{
    for (int i = 0; i < 120; ++i) { // half a megabyte each, for one frame; what stays is painted after the first few
        // At 475 by 250 pixels and four bytes each, the 120 pictures come to nearly 60 megabytes.
        // The height grows with i, so no picture equals an earlier one, and each stamp is gone
        // after its round.
        const Stamp passing(rimmed(box(0, 0, 3800, 2000 + float(i), 0, palette::paper)));
        Frame busy = i < 3 ? Frame() : frame(2);
        busy.sheets.push_back({.items = {{&passing, {}, 1, {}, everywhere, Item::resting, 1, nullptr}}});
        painter.paint(busy, to_pixels);
    }
    painter.paint(frame(2), to_pixels);
    Canvas fresh(canvas.width(), canvas.height());
    Painter(fresh).paint(frame(2), to_pixels);
    EXPECT_EQ(largest_difference(canvas, fresh), 0);
}

TEST_F(Painting, AResizedWindowStillShowsThePage)
{
    painter.paint(frame(0), to_pixels);
    canvas.resize(960, 540);
    // The doubled matrix keeps the origin in the middle of the larger canvas. The two pixels lie
    // in row 500 and column 940, beyond the old 270 rows and 480 columns.
    painter.paint(frame(0), Matrix::scale(2, 2) * to_pixels);
    EXPECT_EQ(canvas.row(500)[480], pixel_of(palette::jade));
    EXPECT_EQ(canvas.row(270)[940], pixel_of(palette::coral));
}

TEST_F(Painting, WhatAPageCoversDoesNotShowThroughWhileItFades)
{
    const Stamp ground{engine::Picture{box(0, 0, 9600, 2400, 0, palette::white)}};
    const auto item = [](const Stamp& stamp, float alpha) {
        return Item{&stamp, {}, alpha, {}, everywhere, Item::resting, 1, nullptr};
    };
    Sheet page{.items = {item(ground, 1), item(veil, 0.5f), item(plate, 0.5f), item(scenery, 0.25f), item(plate, 0.25f)}};
    // A fade names the first item, the one after the last, and the strength, which the items' own
    // alpha already contains. Items 1 to 4 are put together as if at full strength and then laid
    // over the ground at one half. In the middle the plate hides the rest, which gives (255 +
    // paper) / 2. Beside it the scenery has 0.25 / 0.5 = one half over the veil, hence (ink +
    // jade) / 2 before the outer half.
    page.fades = {{3, 5, 0.25f}, {1, 5, 0.5f}}; // the inner one is half as strong as the outer one
    painter.paint({{page}}, to_pixels);
    const auto red = [&](int x, int y) { return int(canvas.row(y)[x] >> 16 & 255); };
    const int paper = int(pixel_of(palette::paper) >> 16 & 255), jade = int(pixel_of(palette::jade) >> 16 & 255);
    EXPECT_NEAR(red(240, 135), (255 + paper) / 2, 3) << "neither the veil nor the scenery";
    const int ink = int(pixel_of(palette::ink) >> 16 & 255);
    EXPECT_NEAR(red(20, 20), (255 + (ink + jade) / 2) / 2, 3) << "beside the plate";
}

TEST_F(Painting, AnInnerColourCoversTheOuterOneThatBeginsWithIt)
{
    const auto painted = [](const char* words) {
        const Stamp line(text(words, 600, palette::ink));
        Canvas canvas(480, 270);
        Painter(canvas).paint({{{.items = {{&line, {}, 1, {}, everywhere, Item::resting, 1, nullptr}}}}}, to_pixels);
        return canvas;
    };
    // Both tags open at the same letter, so the inner one has to win for "20" and the outer one to
    // return for "/30". Two colours side by side must give the same pixels.
    EXPECT_EQ(largest_difference(painted("<color=#726F6F><color=#FFFFFF>20</color>/30</color>"),
                  painted("<color=#FFFFFF>20</color><color=#726F6F>/30</color>")),
        0);
}

// A page full of new pictures, large and small, which all cores paint.
TEST_F(Painting, ThePictureIsWholeFromItsFirstFrame)
{
    // A deque leaves its elements where they are when it grows. In a vector they could move, and
    // the items' pointers to earlier stamps would be lost.
    std::deque<Stamp> stamps;
    Sheet page;
    for (int i = 0; i < 60; ++i) {
        // Every eighth picture grows with i, up to 300 + 50 * 56 = 3100 units, and the others are
        // 300 wide.
        engine::Picture picture{rimmed(box(0, 0, 300 + 50 * float(i % 8 ? 0 : i), 200, 30, palette::paper))};
        picture.add(text("纸偶 " + std::to_string(i), 90, palette::ink));
        picture.add(box(0, -60, 80, 80, 0, palette::coral));
        picture.back().icon = "crossed-swords";
        page.items.push_back({&stamps.emplace_back(std::move(picture)),
            Matrix::move(float(i % 10) * 360 - 1700, float(i / 10) * 300 - 800), 1, {}, everywhere, Item::resting, 1, nullptr});
    }
    canvas.resize(1920, 1080);
    const Matrix to_large{0.5f, 0, 0, -0.5f, 960, 540};
    painter.paint({{page}}, to_large);
    // The same page again must change nothing, so the first call may not leave a picture to be
    // finished in a later frame.
    painter.paint({{page}}, to_large);
    EXPECT_TRUE(painter.changed().empty());
}

} // namespace
