#pragma once

#include "engine/effects.h"

namespace engine {

class Skeleton;

// Particles that belong to the clip that a figure plays: they run as fast as the clip and end with it.
class ClipParticles : public Particles {
public:
    using Particles::Particles;
    void play_with(const Skeleton& figure);
    double age() const; // of the clip

private:
    const Skeleton* figure_ = nullptr;
    std::string clip_;
};

} // namespace engine
