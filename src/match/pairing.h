#pragma once
// Who fights whom in a round.

#include "match/state.h"

#include <functional>

// What a pairing draws from and remembers.
struct 配对依据 {
    std::function<int()> 抽数; // 0 to 99
    const 对手历史& 上几局;    // recent opponents: not met again if it can be helped
    对手历史& 本局记录;        // takes the new meetings, for the next round
    int 已出局 = 0;            // with few players left, less is remembered
};

// Two slots for each arena, the leader first; the lowest slot leads arena 1. With an odd number the last opponent is a copy of
// somebody who fights elsewhere too.
engine::List<int> 配对(const engine::List<int>& 存活玩家, const 配对依据& 依据);
