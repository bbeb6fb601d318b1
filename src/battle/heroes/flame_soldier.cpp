// 喷火兵: fights with fury, its own and its opponent's.

#include "battle/fighter.h"

// Gives the caster fury and, with the talent, burns the opponent for five seconds.
void VKR_战斗UI控制角色::大招_喷火兵(int)
{
    if (大招增加火海效果 >= 1)
        start(&VKR_战斗UI控制角色::火海持续造成伤害);
    释加怒火(int(大招倍率() * float(大招怒火数值提升 + 120)), "烈焰", -1, -1, false);
}

engine::Routine VKR_战斗UI控制角色::火海持续造成伤害()
{
    auto& foe = *对方单位数据调用;
    foe.展示("火海");
    for (int second = 0; second < 5; ++second) {
        co_await wait(1);
        foe.释加怒火(50, "火海", -1, -1, false);
        // Damage follows the heat just added: 100 heat burns for 60, none at zero or below.
        if (foe.热度值 > 0)
            foe.角色受伤(0.6f * foe.热度值, 伤害::法术, "火海", -1, -1);
    }
}
