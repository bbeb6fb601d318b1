/*
 * Runs particles and films by the clock, and keeps for the whole process one waiting transition
 * and a count of taps.
 */
#include "engine/effects.h"

#include "engine/motions.h"
#include "engine/world.h"

namespace engine {

void Particles::play()
{
    playing_ = true;
    began_ = now();
    ++plays;
}

double Particles::age() const { return now() - began_; }

void Particles::stop() { playing_ = false; }

void Video::play()
{
    // Without this, the timer of an earlier play would end the new one too soon.
    cancel(&Video::end);
    playing_ = true;
    after(double(seconds), &Video::end);
}

void Video::stop()
{
    cancel(&Video::end);
    playing_ = false;
}

void Video::end()
{
    playing_ = false;
    // Calls a copy, so that the handler may replace or clear `on_end` while it runs.
    if (auto handler = on_end)
        handler();
}

namespace {

std::string waiting_transition;
double transition_asked = 0;
int taps[2];

} // namespace

void show_transition(std::string_view name)
{
    waiting_transition = name;
    transition_asked = real_now();
}

std::string take_transition()
{
    const std::string asked = std::exchange(waiting_transition, {});
    return real_now() - transition_asked < transition_covers ? asked : ""; // nobody took it while the window was put away
}

void haptic(Tap tap) { ++taps[int(tap)]; }
int haptic_taps(Tap tap) { return taps[int(tap)]; }

} // namespace engine
