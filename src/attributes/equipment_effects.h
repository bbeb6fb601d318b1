#pragma once
// The table of equipment effects, and the effects that need more than a field.

#include "attributes/effect_tables.h"

#include <span>

// 正反: 1 the piece, -1 its cursed copy, 0 takes back what it set.
struct 装备效果 {
    int 阶级, 代号;
    战斗字段 字段;
    写入方式 方式;
    float 数值;
    // 初始特效: in the middle of a fight, what the piece does at its start happens now.
    void (*函数)(VKR_战斗UI控制角色& 角色, int 正反, bool 初始特效) = nullptr;
};

extern const std::span<const 装备效果> 装备效果表; // by tier and code

namespace 装备函数 {
void 金抠(VKR_战斗UI控制角色& 角色, int 正反, bool 初始特效);
void 圣盾(VKR_战斗UI控制角色& 角色, int 正反, bool 初始特效);
void 恶魔交易(VKR_战斗UI控制角色& 角色, int 正反, bool 初始特效);
void 魔能护盾(VKR_战斗UI控制角色& 角色, int 正反, bool 初始特效);
void 恶稳(VKR_战斗UI控制角色& 角色, int 正反, bool 初始特效);
} // namespace 装备函数

// What these two do when a fight starts.
void 恶魔交易生效(VKR_战斗UI控制角色& 角色, int 正反);
void 恶稳生效(VKR_战斗UI控制角色& 角色, int 正反);
