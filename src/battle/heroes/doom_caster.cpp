// 白夜: doom falls once, or again and again.

#include "battle/hit.h"
#include "match/controller.h"
#include "match/special_fights.h"

// Decides how many times doom falls, then starts the falls 0.3 seconds apart, each running on its
// own and landing after 2.5 seconds. Failed repeats raise the next chance, and a repeat clears
// that bonus.
void VKR_战斗UI控制角色::大招_白夜(int) { restart(&VKR_战斗UI控制角色::白夜大招触发); }

engine::Routine VKR_战斗UI控制角色::白夜大招触发()
{
    const int casts = 白夜施放次数();
    for (int cast = 0; cast < casts; ++cast) {
        start(&VKR_战斗UI控制角色::灭陨落下);
        co_await wait(0.3);
    }
}

// A cast that stays single makes the next one likelier to repeat.
int VKR_战斗UI控制角色::白夜施放次数()
{
    const bool repeats = 抽中(白夜基础连续施放概率 + 白夜下次施放概率翻几倍, 随机流::大招);
    // The guarantee is spent by the first cast even if the draw would have repeated anyway.
    const bool certain = std::exchange(白夜首次施放必定触发, 0) > 0;
    if (!certain && !repeats) {
        // With a base chance of 20, the talent adds 20 for the next cast, otherwise 10.
        白夜下次施放概率翻几倍 += 白夜连续施放未触发概率翻倍 > 0 ? 白夜基础连续施放概率 : 10;
        return 1;
    }
    白夜下次施放概率翻几倍 = 0;
    const 赌巅抽取 定数(*斗技场总控调用, 随机数出现次数);
    const int casts = 1 + engine::random(1, 白夜施放次数上限增加 + 4);
    角色技能展示控制(玩家几, std::to_string(casts), "连续施法");
    return casts;
}

engine::Routine VKR_战斗UI控制角色::灭陨落下()
{
    展示("灭陨");
    const int damage = int(大招倍率() * float(240 + 白夜大招基础伤害提升));
    co_await 延迟造成伤害(2.5f, damage, 白夜大招伤害神圣 > 0 ? 伤害::神圣 : 伤害::法术, 技能名::灭陨, 当前角色);
}

void VKR_战斗UI控制角色::神圣吸血(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    // Heals by the final value of the hit.
    if (击.类型 == 伤害::神圣 && attacker.白夜造成神圣伤害恢复等量血量 >= 1)
        attacker.释加恢复(int(击.数值), true, 非卡牌来源, 治疗来源::神圣恢复);
}
