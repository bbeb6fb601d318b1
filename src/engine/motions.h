#pragma once
// Ready-made motions: by name from assets/motions.json, and the few whose measures the rules give.

#include "engine/tween.h"

namespace engine {

// The steps count from the place, turn and scale that the motion's node has now.
void set_steps(Motion& motion, const std::string& name);

void set_pop_up(Motion& motion, float seconds = 0.3f); // from nothing, with a little overshoot
void set_short_showing(Motion& motion, float seconds); // pops up, stays to be read and fades; not seen before that
void set_wobble(Motion& motion, float degrees = 6, float seconds = 0.35f); // settles from a small turn
void set_swing(Motion& motion, float degrees, float seconds = 0.3f);       // to and fro until it is paused

// A screen transition hides everything this long after its start.
inline constexpr double transition_covers = 0.4;
// `co_await wait_behind("smear", 3)`: after three seconds the transition hides everything, and the place can be changed.
Routine wait_behind(std::string transition, double seconds);

} // namespace engine
