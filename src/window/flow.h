#pragma once
// Places the content of a scroll view that has no place of its own: in rows, in reading order.

#include "window/live_pictures.h"

namespace window {

class Flow {
public:
    explicit Flow(LivePictures& pictures) : pictures_(pictures) {}

    // Finds a spot for all parts of the node that have none; gives the size they take.
    engine::Vec2 arrange(const engine::Node& node, float widest, float unit);
    // The node's middle on its parent, once that is arranged.
    engine::Vec2 spot(const engine::Node& node) const;
    void forget() { spots_.clear(); }

    // Whether the layout data gives the node a place.
    static bool has_place(const engine::Node& node);

private:
    engine::Vec2 measure(const engine::Node& node, float widest, float unit);

    LivePictures& pictures_;
    std::unordered_map<const engine::Node*, engine::Vec2> spots_;
};

} // namespace window
