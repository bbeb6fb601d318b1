// 弗利帝: one thrust, whose critical hit pays half the next one.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::大招_弗利帝(int)
{
    auto& foe = *对方单位数据调用;
    if (弗利帝释放大招削减敌人百分比护甲 >= 1)
        foe.护甲值 = std::min(foe.护甲值, 0.0f);
    if (弗利帝大招期间伤害减少百分比 > 0)
        start(&VKR_战斗UI控制角色::弗利帝减伤倒计时);
    展示("冲击特效");
    foe.角色受伤(大招倍率() * 180, 伤害::物理, 技能名::贯穿一击, -1, -1);
}

engine::Routine VKR_战斗UI控制角色::弗利帝减伤倒计时()
{
    const int reduction = 弗利帝大招期间伤害减少百分比;
    减少所受伤害(reduction);
    co_await wait(1.5);
    减少所受伤害(-reduction);
}
