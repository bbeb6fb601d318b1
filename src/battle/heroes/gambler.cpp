// 杜苟: plays the levels of its schools as a hand of cards.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::大招_杜苟(int)
{
    展示("杜苟大招");
    延迟造成伤害外部调用(1, int(大招倍率() * float(杜苟大招增加伤害)), "法术", "赌技之炫", 当前角色);
}
