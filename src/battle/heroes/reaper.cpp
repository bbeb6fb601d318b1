// 镰刀人: breaks armour, and spins its blade on dodges and hits.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::大招_镰刀人(int)
{
    auto& foe = *对方单位数据调用;
    foe.释加破甲(int(大招倍率() * float(30 + std::max(镰刀人大招破甲效果提升, 0))), "狂镰", -1, -1);
    if (镰刀人大招附带伤害 > 0)
        foe.角色受伤(大招倍率() * float(镰刀人大招附带伤害), 伤害::法术, "狂镰", -1, -1);
    持久破甲 = 镰刀人大招破甲时间提升 >= 1 ? 2 : 1;
    restart(&VKR_战斗UI控制角色::持久破甲时间控制, 持久破甲);
    foe.设置显示buff状态();
    触发镰刀人旋刃();
}

void VKR_战斗UI控制角色::触发镰刀人旋刃()
{
    auto& foe = *对方单位数据调用;
    foe.角色受伤(40, 伤害::法术, "旋刃", -1, -1);
    foe.释加破甲(10 + 旋刃破甲效果提升, "旋刃", -1, -1);
    展示("被动");
    foe.设置显示buff状态();
}
