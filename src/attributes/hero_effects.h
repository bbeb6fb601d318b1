#pragma once
// The table of hero passives and talents, and the effects that need more than a field.

#include "attributes/effect_tables.h"

#include <span>
#include <string_view>

struct 英雄效果 {
    enum 倍数 { 一次, 每级, 每张卡 }; // of the player's level, or of the different cards that he owns

    std::string_view 英雄;
    int 行数; // talent row 1 to 3; 0 is the passive
    int 左右; // 1 left, 2 right
    战斗字段 字段;
    写入方式 方式;
    float 数值;
    void (*函数)(VKR_战斗UI控制角色& 角色) = nullptr; // what needs the fight itself
    倍数 按 = 一次;
};

extern const std::span<const 英雄效果> 英雄效果表;

// The passive, the talents that the level has opened and the perks, as far as they are figures.
void 写入英雄效果(const 效果对象& 对象, int 技能种数, bool 有天赋);
void 写入激活成就(const 效果对象& 对象);

namespace 英雄函数 {
void 三条法伤(VKR_战斗UI控制角色& 角色);
void 准备箭矢(VKR_战斗UI控制角色& 角色);
void 刷新提升概率(VKR_战斗UI控制角色& 角色);
void 宠物可以暴击(VKR_战斗UI控制角色& 角色);
void 对子破甲(VKR_战斗UI控制角色& 角色);
void 提升基础概率(VKR_战斗UI控制角色& 角色);
void 最高经验热火(VKR_战斗UI控制角色& 角色);
void 红色外形(VKR_战斗UI控制角色& 角色);
void 经验差距增伤(VKR_战斗UI控制角色& 角色);
void 金色外形(VKR_战斗UI控制角色& 角色);
void 音符水平(VKR_战斗UI控制角色& 角色);
void 顺子冷霜(VKR_战斗UI控制角色& 角色);
} // namespace 英雄函数
