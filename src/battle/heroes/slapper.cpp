// 大比兜之祖: comes closer with every ultimate and counter-attack, and slaps when it stands in front of its opponent.

#include "battle/fighter.h"
#include "battle/hero_effects.h"
#include "battle/presenter.h"

// Moves closer step by step, and once at distance 3 the next advance becomes a slap that starts
// the approach over.
void VKR_战斗UI控制角色::大招_大比兜之祖(int) { 大比兜前进(大比兜跳跃距离); }

void VKR_战斗UI控制角色::大比兜前进(int 距离)
{
    // Checked before moving, so the advance that reaches 3 does not slap yet; a nonzero 不大比兜攻击眩晕
    // keeps it from slapping at all.
    if (大比兜当前距离 >= 3 && 不大比兜攻击眩晕 == 0)
        return start(&VKR_战斗UI控制角色::大比兜触发);
    if (大比兜移动限制对手BUFF几秒 >= 1)
        restart(&VKR_战斗UI控制角色::大比兜移动触发效果);
    // Capped at 3: from 2, a jump of 2 still ends at 3.
    大比兜当前距离 = std::min(大比兜当前距离 + 距离, 3);
    if (auto* companion = 弹道控制脚本->大比兜技能特效[玩家几].get()) {
        播放音效判定("大比兜跃进");
        companion->移动状态(大比兜当前距离);
    }
}

engine::Routine VKR_战斗UI控制角色::大比兜触发()
{
    播放音效判定("大比兜释放大招");
    大比兜当前距离 = 0;
    if (auto* companion = 弹道控制脚本->大比兜技能特效[玩家几].get())
        companion->大招动画();
    co_await wait(0.8);
    播放音效判定("大比兜命中");
    屏幕震动(1);
    auto& foe = *对方单位数据调用;
    foe.释加眩晕控制(1.5f, 10, "大比兜", -1, -1);
    foe.角色受伤(大招倍率() * float(600 + 大比兜额外伤害), 伤害::法术, "大比兜", -1, -1);
}

engine::Routine VKR_战斗UI控制角色::大比兜移动触发效果()
{
    auto& foe = *对方单位数据调用;
    foe.无法释加和获取任何BUFF = true;
    foe.负面buff特效.play();
    co_await wait(2);
    foe.无法释加和获取任何BUFF = false;
}
