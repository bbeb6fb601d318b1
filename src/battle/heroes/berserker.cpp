// 苍: the more life is lost, the harder it strikes.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::大招_苍(int)
{
    展示("冲击特效");
    const float lost = float(生命上限) - 当前生命值;
    对方单位数据调用->角色受伤(
        大招倍率() * (lost * float(大招对敌人额外造成自身损失生命伤害) / 100 + 150), 伤害::物理, 技能名::苍击, -1, -1);
}
