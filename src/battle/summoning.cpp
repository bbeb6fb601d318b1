// Which summon a fighter calls up, and those that it begins with.

#include "battle/fighter.h"
#include "battle/opening.h"
#include "battle/pet.h"
#include "match/controller.h"

using 召唤 = VKR_召唤单位控制;

void VKR_战斗UI控制角色::召唤宠物代码(int 召唤位置, int 生命上限, int 普通召唤代号)
{
    int kind = 普通召唤代号;
    // The first match wins, so a fighter with several of these traits gets knights before slimes,
    // slimes before servants, and servants before stakes.
    if (骑士长召唤分担伤害与等级挂钩 >= 1) {
        kind = 召唤::骑士;
    } else if (粘液体质 >= 1) {
        // Later places feed the single slime in place 0. Doubling makes up for the halving on
        // revival: 300 life heals a living slime by 600 or revives a dead one with 300.
        if (召唤位置 >= 1 && 独霸史莱姆 >= 1)
            return 宠物[0].宠物恢复生命值(float(2 * 生命上限), true);
        const bool defends = 抽中(概率召唤防御史莱姆, 随机流::召唤);
        kind = defends ? 召唤::防御史莱姆 : 召唤::攻击史莱姆;
    } else if (召唤机械奴仆 >= 1) {
        kind = 召唤机械奴仆 == 1 ? 召唤::自爆奴仆 : 召唤::激光奴仆;
    } else if (鹿大师召唤木桩 >= 1) {
        kind = 召唤::木桩;
    }
    宠物[召唤位置].宠物初始化(生命上限, kind, 召唤单位分担百分比, 召唤单位基础伤害);
}

engine::Routine VKR_战斗UI控制角色::初始延迟召唤宠物()
{
    co_await wait(0);
    const float life = 首发召唤附加生命() + 召唤单位生命值;
    if (独霸史莱姆 >= 1)
        召唤单位基础伤害 = 150;
    if (有召唤技能判定)
        召唤宠物代码(0, int(life), 1);
    if (有召唤2技能判定)
        召唤宠物代码(1, int(life * 0.5f), 1);
    if (战斗创建机械判定 == 1)
        机械枪属性调用.机械初始化();
    激活宠物();
}

float VKR_战斗UI控制角色::首发召唤附加生命() const
{
    // Negative bonuses count as zero. The life share is proportional, not stepped: 2000 life at 30
    // per 400 adds 150, and a 20 percent raise makes that 180.
    float life = 基础攻击力 * float(std::max(每点攻击提升召唤生命上限, 0))
        + float(生命上限) * float(std::max(每400生命提升宠物生命上限, 0)) / 400
        + 暴击率 * float(std::max(每点暴击提升首发宠物生命上限, 0)) + 闪避率 * float(std::max(每点闪避提升首发宠物生命上限, 0))
        + float(首发召唤单位生命值提升);
    if (召唤单位生命上限提升百分比 >= 1)
        life *= 1 + float(召唤单位生命上限提升百分比) / 100;
    return std::max(life, 0.0f);
}

// The pet that the player brings along strengthens the fighter, and the third one the opponent too.
void VKR_战斗UI控制角色::激活宠物()
{
    const int pet = 参战宠物(*斗技场总控调用, 绑定玩家编号);
    if (pet <= 0)
        return;
    写入宠物加成(*this, pet);
    if (pet == 3)
        对方单位数据调用->全部伤害提升百分比 += 5;
    刷新生命();
    刷新面板(面板::攻击);
    宠物调用显示关闭等->设置宠物显示(玩家几, pet);
}
