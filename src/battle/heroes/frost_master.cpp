// 鹿大师: a cold body, a field of eight trigrams, and blows that pass through a stump.

#include "battle/fighter.h"

// Sends out frost in pulses whose damage grows with the frost already laid, and with the talent
// opens the trigram field for five seconds. The passive answers with frost of its own and a very
// short cooldown.
void VKR_战斗UI控制角色::大招_鹿大师(int)
{
    if (八卦阵伤害随机衰减 >= 1)
        restart(&VKR_战斗UI控制角色::鹿大师八卦阵倒计时);
    start(&VKR_战斗UI控制角色::鹿大师动画展示, 大招倍率());
}

engine::Routine VKR_战斗UI控制角色::鹿大师八卦阵倒计时()
{
    展示("鹿大师大招八卦阵");
    鹿大师八卦阵开始判定 = 1;
    co_await wait(5);
    鹿大师八卦阵开始判定 = 0;
}

engine::Routine VKR_战斗UI控制角色::鹿大师动画展示(float 大招百分比伤害)
{
    auto& foe = *对方单位数据调用;
    const int frost = int(大招百分比伤害 * 40);
    展示("鹿大师大招");
    foe.释加寒冰(frost, "寒气外泄", -1, -1, false);
    for (int pulse = 1; pulse <= 4; ++pulse) {
        co_await wait(0.5);
        // At multiplier 1 and 80 frost a pulse deals 30 + 16 = 46.
        foe.角色受伤(30 + 0.2f * 大招百分比伤害 * foe.冷霜值(), 伤害::法术, "寒气外泄", -1, -1);
        // The last pulse adds no frost, as no pulse follows to use it.
        if (pulse < 4)
            foe.释加寒冰(frost, "寒气外泄", -1, -1, false);
    }
}

engine::Routine VKR_战斗UI控制角色::内寒体质CD控制()
{
    内寒体质冷却中 = true;
    co_await wait(0.01);
    内寒体质冷却中 = false;
}

void VKR_战斗UI控制角色::内寒体质()
{
    auto& foe = *对方单位数据调用;
    展示("鹿大师被动");
    foe.释加寒冰(受到伤害百分之40概率释加寒霜, "内寒体质", -1, -1, false);
    if (内含体质造成寒霜百分比伤害 >= 1)
        foe.角色受伤(40 + foe.冷霜值() * float(内含体质造成寒霜百分比伤害) / 100, 伤害::法术, "内寒体质", -1, -1);
    start(&VKR_战斗UI控制角色::内寒体质CD控制);
}
