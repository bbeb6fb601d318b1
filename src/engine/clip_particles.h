#pragma once

#include "engine/effects.h"

namespace engine {

class Skeleton;

// Particles in step with the clip that a figure plays: as fast as that, and gone as soon as it plays another.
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
