#pragma once
// Patterns in a player's school experience, as 杜苟 plays them.

#include "engine/containers.h"

#include <span>

// Values above or below 0 that occur at least twice, or at least three times, once each.
engine::List<int> 判断是否有对子(std::span<const int> 数组);
engine::List<int> 判断是否有三条(std::span<const int> 数组);
// The highest of the highest three values in a row; -1 when there are none.
int 返回三顺最高数(std::span<const int> 数组);
