#pragma once
// One frame of the scene as flat lists: what is painted, and what the pointer meets.

#include "window/stamp.h"

#include "engine/node.h"

namespace window {

inline constexpr engine::Vec2 canvas_size{3840, 2160};
inline constexpr Extent everywhere{-20000, -20000, 20000, 20000};

struct Item {
    const Stamp* stamp;
    engine::Matrix place; // to the canvas
    float alpha;
    std::optional<engine::Color> silhouette;
    Extent clip;
    enum Pace { resting, tweening, moving } pace; // moving: it turns or stretches all the time
    float unit;                                   // canvas units per unit of its own, as the layout gives them
    const engine::Node* node;
};

struct Touchable {
    enum Kind {
        control, // the area of a control
        plate,   // stops the pointer
        mark // an icon, a text or a figure: a press on it counts for the control that holds it, and it blocks nothing behind it
    };
    Kind kind;
    const engine::Node* node;
    engine::Node* handler; // the nearest control that holds the node, or none
    engine::Matrix place;
    Extent area; // on the node
    Extent clip;
    bool unseen = false;

    bool holds(engine::Vec2 canvas_point) const;
    Extent on_canvas() const; // the part that is not clipped
};

// Items of a sheet that fade as one picture, so that what one of them covers does not show through it.
struct Fade {
    std::size_t first, end;
    float alpha; // as much as its items have of it
};

// Everything that one layer of the scene, or one open page or dialog, adds to the frame.
struct Sheet {
    engine::Layer layer = engine::Layer::scene;
    const engine::Node* window = nullptr; // the page or dialog
    std::uint64_t opened = 0;
    std::vector<Item> behind; // painted before `items`
    std::vector<Item> items;
    std::vector<Fade> fades; // of `items`, each before those around it
    std::vector<Touchable> touchables;

    void clear() { behind.clear(), items.clear(), fades.clear(), touchables.clear(); }
};

struct Frame {
    std::vector<Sheet> sheets; // back to front

    struct Hit {
        engine::Node* handler = nullptr; // also one that can't be pressed now
        const Touchable* touchable = nullptr;
        const Sheet* sheet = nullptr;
    };
    // With `margins`, a small control is also hit a little beside its edge.
    Hit hit(engine::Vec2 canvas_point, bool margins = true) const;
    // The area of a control, or none where it is not drawn.
    const Touchable* area_of(const engine::Node& control) const;
};

bool is_within(const engine::Node* node, const engine::Node* holder); // also true for the node itself

} // namespace window
