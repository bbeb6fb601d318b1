#pragma once
// A school's experience leads through four tiers; the relic 精算天才 asks for less.

#include <algorithm>
#include <array>

inline std::array<int, 4> 流派各级经验(bool 精算天才) { return 精算天才 ? std::array{4, 8, 16, 32} : std::array{4, 10, 20, 40}; }

// What the next tier asks for; at the last tier, its own.
inline int 下一阶经验(int 经验, bool 精算天才)
{
    const auto 各级经验 = 流派各级经验(精算天才);
    return *std::ranges::upper_bound(各级经验.begin(), 各级经验.end() - 1, 经验);
}

// 0 to 4.
inline int 流派阶段(int 经验, bool 精算天才)
{
    const auto 各级经验 = 流派各级经验(精算天才);
    return int(std::ranges::upper_bound(各级经验, 经验) - 各级经验.begin());
}
