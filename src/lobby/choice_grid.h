#pragma once

#include "engine/node.h"

// How many choices a list has, and how they fill its dialog.
struct 选项网格 {
    int 数量, 列数;
    float 大小;

    // Around the middle of the choice's parent; `间距` is that of choices of size 1.
    void 摆放(engine::Node& 选项, int 第几个, engine::Vec2 间距) const
    {
        const int 行数 = (数量 + 列数 - 1) / 列数;
        const float 列 = float(第几个 % 列数) - float(列数 - 1) / 2, 行 = float(第几个 / 列数) - float(行数 - 1) / 2;
        选项.position = {列 * 间距.x * 大小, -行 * 间距.y * 大小};
        选项.scale = {大小, 大小, 1};
    }
};
