#pragma once

#include "items/relics.h"

#include <algorithm>

// Used by a press on its slot; any other relic works by itself.
constexpr bool 是主动遗物(遗物 目标)
{
    using enum 遗物;
    constexpr 遗物 主动[] = {短暂时光机, 祝福法盘, 流派秘笈, 幸运草, 帝王漏斗, 霸王餐卷, 神迹耳环, 灵感之器, 恶魔诱惑};
    return std::ranges::count(主动, 目标) > 0;
}
