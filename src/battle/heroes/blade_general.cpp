// 恶将: two rolling blades, which its critical hits set off as well.

#include "battle/hit.h"

void VKR_战斗UI控制角色::大招_恶将(int 阶段)
{
    auto& foe = *对方单位数据调用;
    const float bonus = float(恶将滚刀肉基础伤害提升);
    if (阶段 == 1) {
        foe.角色受伤(大招倍率() * (基础攻击力 + bonus + 15), 伤害::物理, 技能名::致命滚刀, -1, -1);
        if (护甲值 < 0)
            护甲值 *= 0.9f;
        if (热度值 < 0)
            热度值 *= 0.9f;
        中毒值 *= 0.9f;
        设置显示buff状态();
        return;
    }
    展示("滚刀肉命中");
    const float damage =
        滚刀肉最后一击重伤 >= 1 ? 大招倍率() * (4 * 基础攻击力 + 400) + bonus : 大招倍率() * (基础攻击力 + bonus + 100);
    foe.角色受伤(damage, 伤害::物理, 技能名::滚刀肉, -1, -1);
}

// The statistics list the healing of each blade under the other's name.
void VKR_战斗UI控制角色::滚刀肉吸血(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    if (attacker.滚刀肉概率吸血 >= 1 && (击.技能 == 技能名::滚刀肉 || 击.技能 == 技能名::致命滚刀) && 抽中(50, 随机流::受击))
        attacker.释加恢复(int(击.数值), true, 非卡牌来源, 击.技能 == 技能名::致命滚刀 ? 治疗来源::滚刀肉 : 治疗来源::致命滚刀);
}
