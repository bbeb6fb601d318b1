// 史莱姆王: its ultimate turns life into slimes.

#include "battle/fighter.h"

// Pays maximum life for a slime, or heals slimes when no place is free.
void VKR_战斗UI控制角色::大招_史莱姆王(int)
{
    const int life = int(大招倍率() * 0.2f * float(生命上限));
    if (life < 1)
        return;
    // The talent halves only the price; the slime still gets the full amount.
    增减生命上限(粘液损耗生命减半 >= 1 ? -life / 2 : -life);
    if (独霸史莱姆 > 0) {
        // In the single-slime form only the first place is used.
        if (宠物[0].存活())
            宠物[0].宠物恢复生命值(float(2 * life), true);
        else
            召唤史莱姆(宠物[0], life, 100);
        return;
    }
    for (auto& summon : 宠物)
        if (!summon.存活())
            return 召唤史莱姆(summon, life, 20);
    恢复召唤单位(life / 4);
}

void VKR_战斗UI控制角色::召唤史莱姆(VKR_召唤单位控制& 单位, int 生命, float 伤害)
{
    const bool defends = 抽中(概率召唤防御史莱姆, 随机流::大招);
    单位.宠物初始化(生命, defends ? VKR_召唤单位控制::防御史莱姆 : VKR_召唤单位控制::攻击史莱姆, 召唤单位分担百分比, 伤害);
}
