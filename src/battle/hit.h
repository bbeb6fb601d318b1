#pragma once
// One hit on its way from the attacker to the life that it takes.

#include "battle/fighter.h"

struct VKR_战斗UI控制角色::一击 {
    float 数值;
    std::string_view 类型, 技能;
    int 流派, 技能几;      // the card behind it; -1, -1 none
    bool 普攻伤害;         // counts as a normal attack
    bool 保留破甲 = false; // leaves armour break in place
    bool 子弹 = false;     // of the mechanical gun
    bool 暴击 = false;
    int 暴击伤害 = 0; // percent

    bool 物理或法术() const { return 类型 == 伤害::物理 || 类型 == 伤害::法术; }
};
