#pragma once

#include "engine/node.h"

namespace engine {

class Skeleton;

// The room between two figures that fight. A burst or ray that it shows near one of them goes along when that one lunges or
// leaps; what repeats belongs to the ground and keeps its place.
class Encounter : public Node {
public:
    using Node::Node;

    struct Side {
        const Skeleton* figure = nullptr;
        float home = 0; // where it stands, along x
    };
    Side sides[2];
};

} // namespace engine
