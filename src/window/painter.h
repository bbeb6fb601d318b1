#pragma once
// Paints frames onto the canvas. Only the tiles in which something has changed are painted, and in them only what is not hidden.

#include "window/patch.h"

namespace window {

class Painter {
public:
    explicit Painter(Canvas& canvas) : canvas_(canvas) {}
    void paint(const Frame& frame, const engine::Matrix& to_pixels);
    const std::vector<Area>& changed() const { return changed_; } // by the last frame

private:
    struct Group { // of patches that fade as one
        int around;
        unsigned strength; // of 256
    };

    void add(const Sheet& sheet, const engine::Matrix& to_pixels);
    void add(const Item& item, const engine::Matrix& to_pixels);
    void add_flat(const Item& item, const engine::Shape& shape, const engine::Matrix& place, const Area& clip);
    void add_blocks(const Item& item, Rasters::Raster& raster, const engine::Matrix& back, const Area& clip);
    void add_beyond_scenery(const Item& item, Rasters::Raster& raster, const engine::Matrix& back, const Area& scenery);
    void add(Patch patch, std::uint64_t source);
    void paint_band(int band);
    void paint_tile(const Area& tile);
    void enter_group(int group, const Area& tile);
    void leave_group(const Area& tile);
    bool is_within(int group, int holder) const;

    Canvas& canvas_;
    Rasters rasters_;
    std::vector<Patch> patches_;
    std::vector<Group> groups_;
    int group_ = -1;            // the one to which patches are added, and later the one that is being painted
    std::vector<Pixel> behind_; // the tile as it was before each group that is being painted, the outermost first
    std::vector<const Patch*> in_band_, in_tile_;
    Area painted_;                     // the canvas at that time
    std::vector<std::uint64_t> tiles_; // what each shows
    std::vector<Area> changed_;
};

} // namespace window
