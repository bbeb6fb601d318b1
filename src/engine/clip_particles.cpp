/*
 * Takes the particles' age from a figure's clip instead of a clock of their own.
 */
#include "engine/clip_particles.h"

#include "engine/skeleton.h"

#include <limits>

namespace engine {

void ClipParticles::play_with(const Skeleton& figure)
{
    figure_ = &figure;
    clip_ = figure.current();
    play();
}

double ClipParticles::age() const
{
    // Another clip or the clip's end makes the age infinite.
    const bool goes_on = figure_ && figure_->current() == clip_ && figure_->clip_time() < figure_->clip_seconds(clip_);
    return goes_on ? double(figure_->clip_time()) : std::numeric_limits<double>::infinity();
}

} // namespace engine
