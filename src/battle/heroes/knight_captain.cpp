// 骑士长: strengthens himself and his knights with every ultimate.

#include "battle/fighter.h"

// Raises the attack of the captain and his living summons, and may reduce damage for three
// seconds.
void VKR_战斗UI控制角色::大招_骑士长(int)
{
    if (骑士长大招减伤 > 0 || 骑士长大招提升命中率 >= 1)
        start(&VKR_战斗UI控制角色::骑士长倒计时);
    const bool lasting = 骑士长永久提升攻击 >= 1;
    // The lasting form gives a tenth: 50 becomes 5, which is also recorded permanently.
    const float gain = 大招倍率() * float(骑士长释放大招提升全队伤害) * (lasting ? 0.1f : 1);
    for (auto& summon : 宠物)
        if (summon.存活()) {
            summon.设置召唤单位动画(3);
            summon.召唤单位攻击伤害 += gain;
        }
    基础攻击力 += gain;
    if (lasting)
        永久提升(int(gain), 0);
    刷新面板(面板::攻击);
}

engine::Routine VKR_战斗UI控制角色::骑士长倒计时()
{
    if (骑士长大招减伤 <= 0)
        co_return;
    // Kept so that exactly this amount is taken back, even if the summon level changes meanwhile.
    const int reduction = 骑士长召唤分担伤害与等级挂钩 * 玩家当前召唤等级;
    固定护甲减伤效果 += reduction;
    co_await wait(3);
    固定护甲减伤效果 -= reduction;
}
