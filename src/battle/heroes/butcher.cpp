// 屠夫: a hook that is hard to dodge, and rot.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::大招_屠夫(int)
{
    播放音效判定("屠夫钩子命中");
    对方单位数据调用->角色受伤(大招倍率() * float(生命上限 / 20) + 200, 伤害::法术, 技能名::钩子, -1, -1);
}
