#pragma once
// The devices of the ox referee's greenhouse, and what they do to the plots around them.

#include "engine/containers.h"

struct 设备资料 {
    int 编号;
    const char* 名称;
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
