#pragma once
// Puppets in motion: each part turns around its joint, as the clip that plays says.

#include "window/stamp.h"

namespace engine {
class Skeleton;
}

namespace window {

class Figures {
public:
    // What a frame needs to draw one part.
    struct Part {
        const Stamp* stamp;
        engine::Matrix place; // on the skeleton's node
    };
    const std::vector<Part>& pose(const engine::Skeleton& skeleton, double seconds);
    // How far its gesture has carried it from its node.
    static engine::Vec2 shift(const engine::Skeleton& skeleton);

private:
    struct Figure {
        std::vector<std::pair<std::string, Stamp>> parts; // back to front
    };
    const Figure& figure(const std::string& name, const std::string& skin);

    std::unordered_map<std::string, Figure> figures_;
    std::vector<Part> pose_;
};

} // namespace window
