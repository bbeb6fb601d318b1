// 机统: eight quick shots that each work like a hit.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::大招_机统(int) { start(&VKR_战斗UI控制角色::机统大招动画展示, 大招倍率()); }

engine::Routine VKR_战斗UI控制角色::机统大招动画展示(float 大招百分比伤害)
{
    for (int shot = 0; shot < 8; ++shot) {
        展示(shot % 2 ? "机统单次攻击2" : "机统单次攻击");
        攻击目标触发效果(大招百分比伤害 * 计算当前攻击伤害(), true);
        延迟造成伤害外部调用(0.4f, int(计算当前攻击伤害() * 大招百分比伤害), 伤害::物理, "狂轰乱炸", 当前角色);
        if (机统每次攻击协同子弹补充 > 0)
            机械枪属性调用.添加一发子弹(弹种::普通);
        co_await wait(0.07);
    }
}
