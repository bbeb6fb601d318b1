#pragma once
// Matches that nobody has played, as the shop could have produced them: the first opponents, and fillers for a room.

#include "engine/random.h"
#include "match/records.h"

engine::List<int> eight_schools(engine::SeededRandom& dice);
// The first two schools are the player's core. Replaying the record draws nothing, so all devices of a room see the same.
角色整局信息存储字典 made_match(engine::SeededRandom& dice, const engine::List<int>& schools, int hero, int points);
