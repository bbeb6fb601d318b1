#pragma once
// The vocabulary of game code: include this one.

#include "engine/calendar.h"
#include "engine/containers.h"
#include "engine/effects.h"
#include "engine/log.h"
#include "engine/node.h"
#include "engine/random.h"
#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "engine/world.h"
