#pragma once
// Lists whose rows are all equally high.

#include "engine/widgets.h"

// Makes the list as long as that many rows; an empty one is in the state "blank".
inline void 设置行数(engine::ScrollView& 列表, int 行数, float 行距)
{
    列表.content.size = {列表.size.x, std::max(列表.size.y, float(行数) * 行距)};
    列表.state = 行数 == 0 ? "blank" : "";
}

inline void 放到第几行(engine::Node& 行, int 第几行, float 行距) { 行.position = {0, -(float(第几行) + 0.5f) * 行距}; }
