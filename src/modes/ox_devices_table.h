#pragma once
// The devices of the ox referee's greenhouse, and what they do to the plots around them.

#include "engine/containers.h"
#include "engine/resources.h"
#include "ui_text/words_table.h"

// They work only in some places: above a card, in the last row, in the first.
inline constexpr int 营养设备 = 14, 底限设备 = 23, 上限设备 = 24;

constexpr int 设备星数(int 设备) { return 设备 / 10 + 1; }
inline const engine::Sprite* 设备图(int 设备) { return engine::load<engine::Sprite>("耕地设备/" + std::to_string(设备)); }

struct 设备资料 {
    int 编号;
    Words 名称;
    int 最低阶级, 最高阶级; // tiers of offers that deal it
};
extern const engine::Array<设备资料, 27> 设备资料表;

// What a device adds to a plot near it, by device and in the order in which it takes effect.
struct 设备影响 {
    int 设备;
    int 上, 右; // where the plot lies, seen from the device
    int 数值;
};
extern const engine::Array<设备影响, 123> 设备影响表;
