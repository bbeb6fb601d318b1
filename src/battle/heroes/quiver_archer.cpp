// 耀: a quiver of arrows that each carry a status; the ultimate fires them all.

#include "battle/fighter.h"

// One throw: the arrow's status, and with the talent a second arrow right behind.
void VKR_战斗UI控制角色::耀射箭(bool 可重复)
{
    const bool twice = 可以射出双箭 >= 1 && 可重复 && 耀_专属机制控制.当前箭数量 >= 3;
    耀状态箭效果触发(耀_专属机制控制.使用箭矢());
    if (twice) {
        耀状态箭效果触发(耀_专属机制控制.使用箭矢());
        start(&VKR_战斗UI控制角色::延迟第二次附带射击, 0.1f);
    }
    if (耀_专属机制控制.当前箭数量 == 0)
        耀_专属机制控制.添加箭矢(VKR_LP_Yao专属::普通);
}

void VKR_战斗UI控制角色::耀状态箭效果触发(int 种类)
{
    auto& foe = *对方单位数据调用;
    const int amount = 耀基础箭效果 + 特殊箭效果提升数值;
    switch (种类) {
    case VKR_LP_Yao专属::中毒: return foe.释加中毒(概率转化为中毒箭 > 0 ? 2 * amount : amount, 技能名::普攻, -1, -1);
    case VKR_LP_Yao专属::怒火: return 释加怒火(amount, 技能名::普攻, -1, -1, false);
    case VKR_LP_Yao专属::寒霜: return foe.释加寒冰(amount, 技能名::普攻, -1, -1, false);
    case VKR_LP_Yao专属::护甲: return 释加护甲(amount, 技能名::普攻, -1, -1, false);
    case VKR_LP_Yao专属::破甲: return foe.释加破甲(amount, 技能名::普攻, -1, -1);
    }
}

// With few arrows left, the talent refills the quiver instead of emptying it.
bool VKR_战斗UI控制角色::大招改为补箭()
{
    auto& quiver = 耀_专属机制控制;
    if (耀箭过少时大招改为增加箭 < 1 || quiver.当前箭数量 > 4)
        return false;
    for (int missing = 耀最大箭矢 - quiver.当前箭数量; missing > 0; --missing)
        quiver.添加箭矢(
            std::min<int>(获取随机数值("补充箭矢", 随机流::大招) * 5 / 100 + 1, VKR_LP_Yao专属::破甲)); // a draw may be 100
    播放动画("VKR_DaZhao2", false);
    改变角色动画播放速度(1);
    当前能量值 = 0;
    释放大招触发效果();
    start(&VKR_战斗UI控制角色::大招延迟回蓝, 0.6f);
    start(&VKR_战斗UI控制角色::免疫控制时间, 1);
    return true;
}

void VKR_战斗UI控制角色::补足普通箭()
{
    auto& quiver = 耀_专属机制控制;
    if (耀最大箭矢 < 1 || quiver.当前箭数量 > 4)
        return;
    for (int added = 0; added < 5 - quiver.当前箭数量; ++added)
        quiver.添加箭矢(VKR_LP_Yao专属::普通);
}

void VKR_战斗UI控制角色::大招_耀(int) { start(&VKR_战斗UI控制角色::耀大招动画展示, 耀_专属机制控制.当前箭数量, 大招倍率()); }

engine::Routine VKR_战斗UI控制角色::耀大招动画展示(int 攻击次数, float 大招百分比伤害)
{
    for (int shot = 0; shot < 攻击次数; ++shot) {
        播放阶段声音(2);
        弹道类型技能展示通用调用(玩家几, 当前角色, 0);
        耀状态箭效果触发(耀_专属机制控制.使用箭矢());
        延迟造成伤害外部调用(0.25f, int(计算当前攻击伤害() * 大招百分比伤害), 伤害::物理, "连射", 当前角色);
        co_await wait(0.3 / 攻击次数);
    }
    if (耀_专属机制控制.当前箭数量 == 0)
        耀_专属机制控制.添加箭矢(VKR_LP_Yao专属::普通);
}
