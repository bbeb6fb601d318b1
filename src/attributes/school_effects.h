#pragma once
// The table of what the tiers of each school do to a fighter.

#include "attributes/effect_tables.h"

#include <span>

struct 流派效果 {
    // How a bonus meets what cards, equipment and talents have brought.
    enum 计法 { 加, 加整数, 替换 };

    int 流派;
    战斗字段 字段;
    float 阶段[4]; // at tiers 1 to 4
    计法 方式[4] = {};
    bool 祈愿 = true; // grows with the prayer
};

extern const std::span<const 流派效果> 流派效果表;

// All schools of the player, with the life that each tier gives.
void 写入流派效果(const 效果对象& 对象);
