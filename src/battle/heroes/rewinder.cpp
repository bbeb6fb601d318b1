// 爱丽丝: turns time back, for herself or for her opponent.

#include "battle/fighter.h"
#include "engine/world.h"
#include "match/controller.h"

// Time turns back to the opening at most. Either side's opening changes both lives, so the later one writes them anew.
void VKR_战斗UI控制角色::记录开战生命()
{
    for (auto* unit : {this, &*对方单位数据调用}) {
        unit->回溯自身生命记录.clear();
        unit->回溯对方生命记录.clear();
        unit->记录回溯生命();
    }
}

void VKR_战斗UI控制角色::记录回溯生命()
{
    回溯自身生命记录.add(int(当前生命值));
    回溯对方生命记录.add(int(对方单位数据调用->当前生命值));
}

int VKR_战斗UI控制角色::回溯时刻() const { return std::max(时间回溯计时 - 时间回溯技能, 0); }

// Chooses whose time turns back, and starts the show. True: her own.
bool VKR_战斗UI控制角色::爱丽丝回溯自身()
{
    const float own = float(回溯自身生命记录.get(回溯时刻())) - 当前生命值;
    const float foes = float(回溯对方生命记录.get(回溯时刻())) - 对方单位数据调用->当前生命值;
    const bool self = own > 0 && own >= foes;
    start(&VKR_战斗UI控制角色::爱丽丝大招倒计时, self ? 0.5f : 2.0f);
    return self;
}

void VKR_战斗UI控制角色::大招_爱丽丝(int 阶段)
{
    const float least = 大招倍率() * 100;
    if (阶段 == 1) {
        展示("爱丽丝大招01");
        释加恢复(
            int(std::max(float(回溯自身生命记录.get(回溯时刻())) - 当前生命值, least)), false, 非卡牌来源, 治疗来源::时光回溯);
    } else {
        展示("爱丽丝大招02");
        const float change = float(回溯对方生命记录.get(回溯时刻())) - 对方单位数据调用->当前生命值;
        延迟造成伤害外部调用(0.3f, int(std::max(std::abs(change), least)), 伤害::法术, "时光回溯", 当前角色);
    }
    if (爱丽丝大招恢复额外恢复自身生命值 > 0)
        释加恢复(int(大招倍率() * float(爱丽丝大招恢复额外恢复自身生命值)), true, 非卡牌来源, 治疗来源::时光回溯);
}

// On screen, time itself runs slower while it turns back.
engine::Routine VKR_战斗UI控制角色::爱丽丝大招倒计时(float 持续时间)
{
    auto& match = *斗技场总控调用;
    const bool shown = 场地在屏幕上();
    改变角色动画播放速度(4);
    当前可否改变速度 = false;
    if (shown) {
        match.特殊展示战斗情况不允许切换判定 = true;
        match.时光回溯特效.on = true;
        match.时光回溯特效.strength = 0.1f;
        engine::time_scale() = 0.25f;
    }
    co_await wait(持续时间 * 0.25);
    if (shown) {
        match.时光回溯特效.on = false;
        engine::time_scale() = 1;
        match.特殊展示战斗情况不允许切换判定 = false;
    }
    if (!开始战斗判定 || 有人阵亡())
        co_return;
    当前可否改变速度 = true;
    改变角色动画播放速度(1);
}

engine::Routine VKR_战斗UI控制角色::爱丽丝限制恢复进入CD()
{
    限制恢复冷却中 = true;
    co_await wait(爱丽丝限制对手恢复 * 0.25);
    限制恢复冷却中 = false;
}

void VKR_战斗UI控制角色::梦境血量平等()
{
    auto& foe = *对方单位数据调用;
    if (爱丽丝梦境血量平等 >= 1 && 生命上限 < foe.生命上限)
        foe.增减生命上限(生命上限 - foe.生命上限);
}
