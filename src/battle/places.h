#pragma once
// Where things are in an arena, in its own units.

#include "engine/math.h"

// A number for the fighter on the right, who is side 1, and for the one on the left.
struct 左右 {
    float 右 = 0, 左 = 右;
    constexpr float 在(int 玩家几) const { return 玩家几 == 1 ? 右 : 左; }
};

inline constexpr 左右 己方{500, -350}, 对方{-350, 500};
inline constexpr 左右 身后{1, -1}; // the way along x that leads away from the opponent

// A slime may be many times its size; its puppet grows ever more slowly, so that it stays on the stage.
constexpr float 舞台上的体型(float 体型) { return 体型 <= 1 ? 体型 : 1.4f - 0.4f / 体型; }
