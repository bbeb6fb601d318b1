// 虎喵: everything that wears off becomes armour, and armour strikes back.

#include "battle/fighter.h"

// Turns part of the caster's harmful states into armour, then strikes by the armour gathered so
// far.
void VKR_战斗UI控制角色::大招_虎喵(int)
{
    auto& foe = *对方单位数据调用;
    float halved = 0;
    if (虎喵大招天赋削减百分比buff > 0) {
        热度值 *= 0.5f;
        if (护甲值 < 0)
            护甲值 *= 0.5f;
        中毒值 *= 0.5f;
        // After halving, what is left equals what was removed: 100 heat leaves 50, which adds 25
        // to the base 30 armour.
        halved = std::abs(热度值) + std::max(-护甲值, 0.0f) + 中毒值;
        设置显示buff状态();
    }
    释加护甲(int(大招倍率() * float(int(halved / 2) + 30)), "防御反击", -1, -1, false);
    展示("大招");
    if (防御反击降低敌人攻速度 > 0)
        foe.麻痹状态 += 21;
    const float damage = 大招倍率() * 累计获得护甲计算 * 0.18f * 虎喵大招累计护甲百分比翻倍 + 100;
    延迟造成伤害外部调用(0.3f, int(damage), 伤害::法术, "防御反击", 当前角色);
}

engine::Routine VKR_战斗UI控制角色::虎喵完美抵挡内置CD()
{
    完美抵挡伤害CD = 1;
    co_await wait(0.25);
    完美抵挡伤害CD = 0;
}
