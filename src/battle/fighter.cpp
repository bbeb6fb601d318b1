/*
 * Ties a fighter to its parts and holds the small helpers that the rest of the class builds on.
 * The constructor makes the links that last as long as the object, and created starts the loops
 * that run on each step and frame. Questions about arena, side and death go through the linked
 * controllers and the opponent, so the scene must set those links first. Chances rest on 获取随机数值,
 * which changes the state of its stream with each call.
 */
#include "battle/fighter.h"

#include "battle/bubble.h"
#include "battle/hero_effects.h"
#include "battle/places.h"
#include "cards/catalogue.h"
#include "hud/fighter_badges.h"
#include "hud/floating_numbers.h"
#include "hud/statistics.h"
#include "match/battle_clock.h"
#include "match/controller.h"

VKR_战斗UI控制角色::VKR_战斗UI控制角色(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 宠物.size(); ++i) {
        宠物[i].绑定玩家 = *this;
        宠物[i].当前是宠物几攻击 = i + 1;
    }
    机械枪属性调用.绑定角色信息 = *this;
    金币流特效显示调用.绑定角色 = *this;
    特殊BUFF显示调用.角色绑定调用 = *this;
    特殊BUFF显示调用自身提升.角色绑定调用 = *this;
    设置弹出(获得装备弹出);
    设置弹出(对话框);
    设置弹出(表情包);
    绑定大主教大招特效 = nullptr; // not anybody's prayer
}

void VKR_战斗UI控制角色::created()
{
    each_physics_step(&VKR_战斗UI控制角色::能量随时间恢复);
    each_frame(&VKR_战斗UI控制角色::姿态跟随状态);
    for (engine::Node* shield : std::initializer_list<engine::Node*>{&护甲特效, &破甲特效, &大护甲状态, &大破甲状态})
        shield->scale.x = 身后.在(玩家几); // held towards the opponent
    机械枪属性调用.机械枪SP.scale.x = 身后.在(玩家几);
}

int VKR_战斗UI控制角色::场地() const { return 斗技场计时控制->当前是场地几; }
int VKR_战斗UI控制角色::主机边() const { return 场地() == 1 && 斗技场总控调用->OL_数据位置兑换 ? 3 - 玩家几 : 玩家几; }

bool VKR_战斗UI控制角色::场地在屏幕上() const { return 场地() == 斗技场总控调用->当前是在场地几页面; }

bool VKR_战斗UI控制角色::是联网客户端() const { return 斗技场总控调用->是客机(); }

bool VKR_战斗UI控制角色::有人阵亡() const { return 角色阵亡判定 || 对方单位数据调用->角色阵亡判定; }

// Both units write to the record of side 1, so a chain that passes between them stays in one
// place.
连锁 VKR_战斗UI控制角色::加入连锁(连锁::种类 环节) { return {(玩家几 == 1 ? *this : *对方单位数据调用).连锁记录, 环节}; }

int VKR_战斗UI控制角色::获取随机数值(std::string_view, int 随机编号)
{
    // The side keeps apart two units that begin with the same seeds; the shared counter makes the order of all draws count.
    int& state = 随机数通用[随机编号];
    // Unsigned arithmetic lets a large product wrap without harm. From state 10 and count 0, side
    // 1 gets 103143 % 101 = 22 and side 2 gets 24.
    state = int(unsigned(随机数出现次数) + unsigned(state) * unsigned(主机边() + 1) * 4525u + 12643u) % 101;
    ++随机数出现次数;
    const int lucky = state + 运气值;
    // Luck may push the sum out of range: 105 becomes 99, and -7 becomes 0.
    return lucky > 100 ? 99 : std::max(lucky, 0);
}

float VKR_战斗UI控制角色::获取区间随机数(int 随机编号, int 输出最小值, int 输出最大值)
{
    return float(输出最小值) + float(获取随机数值("区间", 随机编号)) / 100 * float(输出最大值 - 输出最小值);
}

std::string VKR_战斗UI控制角色::卡名(int 流派几, int 技能几) const
{
    return 流派几 == -1 || 技能几 == -1 ? std::string() : 技能名称返回->_返回名称(流派几, 技能几);
}

void VKR_战斗UI控制角色::刷新面板(面板 数据几) { 斗技场总控调用->更新面板玩家数据(玩家几, int(数据几), 场地()); }

void VKR_战斗UI控制角色::刷新全部面板()
{
    for (auto row : {面板::攻击, 面板::攻速, 面板::暴击, 面板::闪避})
        刷新面板(row);
}

void VKR_战斗UI控制角色::刷新能量显示()
{
    _当前能量值.text = std::to_string(int(当前能量值)) + "%";
    // The bar measures against the raised limit, the text does not: 60 of 100 + 20 fills half and
    // reads 60%.
    _当前能量值表现.fill = 当前能量值 / float(能量值上限 + 释放大招上限提升);
}

void VKR_战斗UI控制角色::统计(状态统计 项目, std::string_view 名称, float 数值, int 流派几, int 技能几)
{
    (*战斗数据传输.*项目)(场地() - 1, std::string(名称), 伤害::神圣, 数值, 流派几, 技能几);
}

void VKR_战斗UI控制角色::获得金币(int 枚数)
{
    for (int i = 0; i < 枚数; ++i)
        金币流特效显示调用.获得临时金币(1);
}

void VKR_战斗UI控制角色::重新计时(void (VKR_战斗UI控制角色::*方法)(), double 首次, double 间隔)
{
    cancel(方法);
    repeat(方法, 首次, 间隔);
}
