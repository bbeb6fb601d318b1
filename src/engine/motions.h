#pragma once
// Motions by name: assets/motions.json has their steps.

#include "engine/tween.h"

namespace engine {

// The steps count from the place, turn and scale that the motion's node has now.
void set_steps(Motion& motion, const std::string& name);

} // namespace engine
