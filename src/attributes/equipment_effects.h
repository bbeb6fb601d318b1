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
    // 战斗中: the fighter that gets the piece in the middle of a fight; what it does at the start happens to him now.
    void (*函数)(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中) = nullptr;
};

extern const std::span<const 装备效果> 装备效果表; // by tier and code

void 写入装备效果(const 效果对象& 对象, int 阶级, int 代号, int 正反, VKR_战斗UI控制角色* 战斗中 = nullptr);
// All that the player wears, and what he gained for good.
void 穿上装备(const 效果对象& 对象);
// A curse turns each piece into its opposite, or back.
void 反转装备(const 效果对象& 对象, int 正反);

namespace 装备函数 {
void 金抠(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中);
void 圣盾(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中);
void 恶魔交易(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中);
void 魔能护盾(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中);
void 恶稳(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中);
} // namespace 装备函数

// What these two do when a fight starts.
void 恶魔交易生效(战斗状态& 角色, int 正反);
void 恶稳生效(VKR_战斗UI控制角色& 角色, int 正反);
