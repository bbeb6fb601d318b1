#pragma once

#include "engine/node.h"

#include <algorithm>

// How many choices a list has, and how they fill its booth.
struct 选项网格 {
    int 数量, 列数;
    float 大小;

    // Around the middle of the choice's parent; a short last row stands in the middle too.
    void 摆放(engine::Node& 选项, int 第几个) const
    {
        constexpr engine::Vec2 间距{310, 474}; // of choices of size 1
        const int 行数 = (数量 + 列数 - 1) / 列数, 第几行 = 第几个 / 列数;
        const int 本行个数 = std::min(列数, 数量 - 第几行 * 列数);
        const float 列 = float(第几个 % 列数) - float(本行个数 - 1) / 2, 行 = float(第几行) - float(行数 - 1) / 2;
        选项.position = {列 * 间距.x * 大小, -行 * 间距.y * 大小};
        选项.scale = {大小, 大小, 1};
    }
};

inline constexpr 选项网格 角色网格{28, 10, 1.02f}, 流派网格{16, 8, 1.27f}, 裁判网格{12, 6, 1.5f}, 难度网格{8, 4, 1.5f};
