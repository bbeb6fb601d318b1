// 水人: a wave that hits the frozen harder, and a body that trades life for attack.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::大招_水人(int)
{
    展示("水人大招");
    减少所受伤害(水人波浪期间伤害减少百分比);
    const float damage = 大招倍率() * (120 + 0.8f * 对方单位数据调用->冷霜值());
    延迟造成伤害外部调用(0.4f, int(damage), 伤害::法术, "水浪冲击", 当前角色);
    start(&VKR_战斗UI控制角色::延迟进入攻击循环, 当前角色);
}

// The wave carries it there and back, and only then does it attack again.
engine::Routine VKR_战斗UI控制角色::延迟进入攻击循环(std::string)
{
    const int reduction = 水人波浪期间伤害减少百分比;
    co_await wait(0.5);
    start(&VKR_战斗UI控制角色::每次攻击结束判断行为);
    展示("水人回身水浪");
    co_await wait(0.5);
    减少所受伤害(-reduction);
}

void VKR_战斗UI控制角色::减少所受伤害(int 百分比)
{
    受到魔法伤害降低百分比 += 百分比;
    受到物理伤害降低百分比 += 百分比;
}

// Water flows from attack into life when life is low, and back when it is high.
void VKR_战斗UI控制角色::水人转化生命攻击()
{
    const float factor = 1 + float(水人转化数值提升百分比) / 100;
    const auto flow = [this](int life, float attack, float speed) {
        更改生命值并刷新生命上限(life);
        基础攻击力 += attack;
        攻击速度 += speed;
        刷新面板(面板::攻速);
        刷新面板(面板::攻击);
    };
    if (当前生命值 < 800 && 基础攻击力 > 10)
        flow(int(200 * factor), -10, -0.1f);
    if (当前生命值 > 1200)
        flow(-200, 10 * factor, 0.1f * factor);
}
