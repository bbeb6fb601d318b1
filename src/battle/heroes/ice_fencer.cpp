// 灵敏: frost stabs that always crit.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::大招_灵敏(int 阶段)
{
    auto& foe = *对方单位数据调用;
    播放阶段声音(2);
    foe.释加寒冰(int(大招倍率() * (阶段 == 1 ? 20 : 30)), "霜准", -1, -1, false);
    foe.角色受伤(大招倍率() * (阶段 == 1 ? 50 : 75), 伤害::物理, "冰霜连刺", -1, -1);
}
