// Declared, not built yet.

#include "engine/pending.h"
#include "battle/arrows.h"
#include "battle/coins.h"
#include "battle/fighter.h"
#include "battle/gun.h"
#include "battle/hero_effects.h"
#include "battle/laser.h"
#include "battle/pet.h"
#include "battle/presenter.h"
#include "battle/rhythm.h"
#include "battle/stacks.h"
#include "battle/summon.h"

// The string repeats the qualified name by hand, so a rename has to change both. Parameters that
// the body does not read stay unnamed, which avoids warnings about unused ones.
void VKR_战斗UI控制角色::攻击目标触发效果(float, bool) { engine::pending("VKR_战斗UI控制角色::攻击目标触发效果"); }
void VKR_战斗UI控制角色::宠物每次攻击调用流派通用设定() { engine::pending("VKR_战斗UI控制角色::宠物每次攻击调用流派通用设定"); }
// 损失生命之后 passes the index of a free place, 300 times its charge and the charge itself, and clears
// the charge right after the call.
void VKR_战斗UI控制角色::召唤宠物代码(int, int, int) { engine::pending("VKR_战斗UI控制角色::召唤宠物代码"); }
void VKR_战斗UI控制角色::暴击添加其他流派效果() { engine::pending("VKR_战斗UI控制角色::暴击添加其他流派效果"); }
void VKR_战斗UI控制角色::释放大招触发效果() { engine::pending("VKR_战斗UI控制角色::释放大招触发效果"); }
void VKR_战斗UI控制角色::BUFF获得触发调用(std::string_view, int) { engine::pending("VKR_战斗UI控制角色::BUFF获得触发调用"); }
void VKR_战斗UI控制角色::闪避添加其他流派效果() { engine::pending("VKR_战斗UI控制角色::闪避添加其他流派效果"); }
void VKR_战斗UI控制角色::闪避触发被动装备or角色() { engine::pending("VKR_战斗UI控制角色::闪避触发被动装备or角色"); }
void VKR_战斗UI控制角色::受伤添加流派效果事件(std::string_view) { engine::pending("VKR_战斗UI控制角色::受伤添加流派效果事件"); }
void VKR_战斗UI控制角色::损失200生命触发其他流派效果(int) { engine::pending("VKR_战斗UI控制角色::损失200生命触发其他流派效果"); }
void VKR_战斗UI控制角色::损失400生命触发其他流派效果(int) { engine::pending("VKR_战斗UI控制角色::损失400生命触发其他流派效果"); }
// The co_return is what makes this body a coroutine; without it, the function would be a plain one
// that has to return an engine::Routine by itself. The routines below rely on the same line.
engine::Routine VKR_战斗UI控制角色::魔能护盾触发(int)
{
    engine::pending("VKR_战斗UI控制角色::魔能护盾触发");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::增伤百分比持续几秒(int)
{
    engine::pending("VKR_战斗UI控制角色::增伤百分比持续几秒");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::泰然不惊造成眩晕(float)
{
    engine::pending("VKR_战斗UI控制角色::泰然不惊造成眩晕");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::造成眩晕(float)
{
    engine::pending("VKR_战斗UI控制角色::造成眩晕");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::免疫控制时间(int)
{
    engine::pending("VKR_战斗UI控制角色::免疫控制时间");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::提升暴击率3秒()
{
    engine::pending("VKR_战斗UI控制角色::提升暴击率3秒");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::冰封禁咒停止敌人攻击()
{
    engine::pending("VKR_战斗UI控制角色::冰封禁咒停止敌人攻击");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::延迟造成起手伤害()
{
    engine::pending("VKR_战斗UI控制角色::延迟造成起手伤害");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::延迟造成火焰陨落伤害()
{
    engine::pending("VKR_战斗UI控制角色::延迟造成火焰陨落伤害");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::开启坚守状态()
{
    engine::pending("VKR_战斗UI控制角色::开启坚守状态");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::触发金钱诱惑()
{
    engine::pending("VKR_战斗UI控制角色::触发金钱诱惑");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::触发浑浊倒计时(int)
{
    engine::pending("VKR_战斗UI控制角色::触发浑浊倒计时");
    co_return;
}
// 生命阈值触发 starts this at 30% of life or less, after setting 生命回响状态中 to 1 and clearing both the
// charge and the running sum.
engine::Routine VKR_战斗UI控制角色::生命回响状态持续()
{
    engine::pending("VKR_战斗UI控制角色::生命回响状态持续");
    co_return;
}
// 生命阈值触发 leaves 刃铠 at 1 when it starts this, so each further loss that begins at 30% or less asks
// for another start while the value stays 1.
engine::Routine VKR_战斗UI控制角色::刃铠倒计时()
{
    engine::pending("VKR_战斗UI控制角色::刃铠倒计时");
    co_return;
}
// Unlike 刃铠倒计时, this has its charge cleared before the start, so one charge starts it once.
engine::Routine VKR_战斗UI控制角色::折射倒计时()
{
    engine::pending("VKR_战斗UI控制角色::折射倒计时");
    co_return;
}
// Started with 1 when the 40% rule cancels a loss, and with 0.1f on a revival; the integer
// converts to the float parameter.
engine::Routine VKR_战斗UI控制角色::无敌触发(float)
{
    engine::pending("VKR_战斗UI控制角色::无敌触发");
    co_return;
}
// 最终防御生效 starts this last but for the card display: the armour is already granted, 最终防御触发护甲不衰减 is
// 1 and life stands at 1.
engine::Routine VKR_战斗UI控制角色::最终防御每秒消耗一次()
{
    engine::pending("VKR_战斗UI控制角色::最终防御每秒消耗一次");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::沉默触发(float)
{
    engine::pending("VKR_战斗UI控制角色::沉默触发");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::无敌斩冷却()
{
    engine::pending("VKR_战斗UI控制角色::无敌斩冷却");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::额外攻击一次时间判定(float)
{
    engine::pending("VKR_战斗UI控制角色::额外攻击一次时间判定");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::正义之剑内置CD(float)
{
    engine::pending("VKR_战斗UI控制角色::正义之剑内置CD");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::受伤额外攻击一次时间判定(float)
{
    engine::pending("VKR_战斗UI控制角色::受伤额外攻击一次时间判定");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::持久破甲时间控制(float)
{
    engine::pending("VKR_战斗UI控制角色::持久破甲时间控制");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::闪避提升攻击控制()
{
    engine::pending("VKR_战斗UI控制角色::闪避提升攻击控制");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::普攻暴击提升攻击控制()
{
    engine::pending("VKR_战斗UI控制角色::普攻暴击提升攻击控制");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::反击特效调用相机显示()
{
    engine::pending("VKR_战斗UI控制角色::反击特效调用相机显示");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::初始延迟召唤宠物()
{
    engine::pending("VKR_战斗UI控制角色::初始延迟召唤宠物");
    co_return;
}
