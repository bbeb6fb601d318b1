#pragma once
// The table of card effects, and the effects that need more than a field.

#include "attributes/effect_tables.h"

#include <span>

extern const std::span<const 卡牌效果> 卡牌效果表; // by school and column

// Limit-break cards count for strong players, and in a training, which has all rules.
bool 破限有效(const VKR_角色属性总控& 总控);

// 降低等级: the level that a card had which is lost in the middle of a fight.
void 写入卡牌效果(const 效果对象& 对象, int 流派, int 技能几, int 等级, int 降低等级 = 0);
// How far the card's limit is broken, if it is the player's limit-break card.
int 破限等级(const VKR_角色属性总控& 总控, int 玩家几, int 流派, int 技能几);

void 生命随攻击(const 效果对象& 对象, int 等级, int 破限百分比);
void 金币中毒(const 效果对象& 对象, int 等级, int 破限百分比);
void 金币寒霜(const 效果对象& 对象, int 等级, int 破限百分比);
void 金币怒火(const 效果对象& 对象, int 等级, int 破限百分比);
void 金币护甲(const 效果对象& 对象, int 等级, int 破限百分比);
void 消费之力(const 效果对象& 对象, int 等级, int 破限百分比);
