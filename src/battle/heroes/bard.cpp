// 黛丝: her attacks are notes, which come back and can be missed.

#include "battle/fighter.h"

#include "battle/rhythm.h"
#include "match/controller.h"
#include "match/special_fights.h"

// Turns a bard's attacks and ultimate into notes, which either the player's strip shoots or
// 弹射动画延迟造成伤害 settles by draws; 黛丝由玩家弹奏 chooses between the two. Automatic notes raise 黛丝音符连击层数, a
// miss clears it, and 音符倍率 scales damage and healing by it. Of the two 黛丝大招期间 fields, 黛丝大招展示 turns
// a 1 into 2 for the length of the ultimate and back afterwards.
void VKR_战斗UI控制角色::大招_黛丝(int) { restart(&VKR_战斗UI控制角色::黛丝大招展示, 3); }

// The automatic note, for every bard whom nobody plays by tapping.
void VKR_战斗UI控制角色::弹射动画延迟造成伤害(std::string_view 标记类型, int 攻击几, bool 是弹回)
{
    if (眩晕状态判定 || !开始战斗判定)
        return;
    const bool ultimate = 标记类型 == 技能名::心灵之音;
    ++黛丝音符连击层数;
    if (是弹回 && 获取随机数值("音符失误", 随机流::投掷) < 黛丝失误概率) {
        // Cleared before the miss is settled, so healing from a miss is worked out with a run of
        // 0.
        黛丝音符连击层数 = 0;
        return 音符失误(ultimate);
    }
    if (获取随机数值("音符Perfect", 随机流::投掷) >= NPC黛丝Good概率 || 黛丝大招期间Perfect判定 == 2) {
        飘字("Perfect");
        黛丝计算恢复效果(ultimate ? 2 : 1, 1);
    }
    const 赌巅抽取 定数(*斗技场总控调用, 随机数出现次数);
    // Gives 0.75 to 1.75 s, halved once more for quick notes. Picture and damage share the value
    // and so arrive together.
    float flight = engine::random(1.5f, 3.5f) * 0.5f;
    if (黛丝音符伤害速度提升百分比 >= 1)
        flight *= 0.5f;
    const bool golden = ultimate || (攻击几 == 2 && 普攻击概率出金音符 > 0) || 黛丝大招期间全部金音符 == 2;
    const float damage = (golden ? 60 * 大招倍率() : 计算当前攻击伤害()) * 音符倍率();
    弹道类型技能展示通用调用(玩家几, golden ? "黛丝大招" : 当前角色, flight);
    延迟造成伤害外部调用(
        flight, int(damage), golden ? 伤害::法术 : 伤害::物理, golden ? 技能名::心灵之音 : 技能名::普攻, 当前角色);
}

void VKR_战斗UI控制角色::音符失误(bool 大招音符)
{
    if (大招音符)
        释加眩晕控制(-0.2f, 0, 技能名::心灵之音, -1, -1);
    if (失误掉血变成回血 >= 1)
        黛丝计算恢复效果(大招音符 ? 2 : 1, 1);
    else if (!大招音符)
        角色受伤(float(int(计算当前攻击伤害())), 伤害::物理, 技能名::心灵之音, -1, -1);
}

// Talents: a run of notes strengthens each of them, and quick notes count twice.
float VKR_战斗UI控制角色::音符倍率() const
{
    // The run pays from the fifth note on: 1 gives 0.85, 4 gives 1 and 10 gives 1.3, which quick
    // notes double to 2.6.
    const float combo = 黛丝连击伤害提升 > 0 ? float(黛丝音符连击层数) * 0.05f + 0.8f : 1;
    return 黛丝音符伤害速度提升百分比 >= 1 ? 2 * combo : combo;
}

// One note more, whenever something else makes her attack.
void VKR_战斗UI控制角色::触发黛丝音符()
{
    if (当前角色 != "黛丝")
        return;
    if (黛丝由玩家弹奏())
        斗技场总控调用->黛丝音乐模式开关调用->射出音符(2);
    else
        弹射动画延迟造成伤害(技能名::普攻, 2, false);
}

engine::Routine VKR_战斗UI控制角色::黛丝大招展示(int 次数)
{
    auto& strip = *斗技场总控调用->黛丝音乐模式开关调用;
    if (黛丝大招期间Perfect判定 == 1) {
        if (黛丝由玩家弹奏())
            strip.开始自动战斗状态();
        黛丝大招期间Perfect判定 = 2;
    }
    if (黛丝大招期间全部金音符 == 1)
        黛丝大招期间全部金音符 = 2;
    for (int note = 0; note < 次数; ++note) {
        if (note > 0)
            co_await wait(0.2);
        if (黛丝由玩家弹奏())
            strip.射出音符(3);
        else
            弹射动画延迟造成伤害(技能名::心灵之音, 1, false);
    }
    // The states outlast the last note by 2.4 s. Another ultimate within that time finds them at
    // 2, leaves them on and begins the routine anew.
    co_await wait(2.4);
    if (黛丝大招期间Perfect判定 == 2) {
        if (黛丝由玩家弹奏())
            strip.关闭自动状态();
        黛丝大招期间Perfect判定 = 1;
    }
    if (黛丝大招期间全部金音符 == 2)
        黛丝大招期间全部金音符 = 1;
}

bool VKR_战斗UI控制角色::黛丝由玩家弹奏() const { return 黛丝机制UI显示判定 == 1 && 场地() == 1; }

void VKR_战斗UI控制角色::黛丝计算恢复效果(int 攻击类型, float 恢复比率)
{
    if (攻击类型 != 1 && 攻击类型 != 2)
        return;
    const float heal = 攻击类型 == 2 ? 60 * 大招倍率() : 计算当前攻击伤害();
    释加恢复(int(heal * 音符倍率() * 恢复比率), true, 非卡牌来源, 治疗来源::心灵之音);
}
