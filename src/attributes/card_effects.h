#pragma once
// The table of card effects, and the effects that need more than a field.

#include "attributes/effect_tables.h"

#include <span>

extern const std::span<const 卡牌效果> 卡牌效果表; // by school and column

// Limit-break cards count for strong players, and in a training, which has all rules.
bool 破限有效(const VKR_角色属性总控& 总控);

void 生命随攻击(VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色, int 等级, int 破限百分比);
void 金币中毒(VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色, int 等级, int 破限百分比);
void 金币寒霜(VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色, int 等级, int 破限百分比);
void 金币怒火(VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色, int 等级, int 破限百分比);
void 金币护甲(VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色, int 等级, int 破限百分比);
void 消费之力(VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色, int 等级, int 破限百分比);
