// 莉莉嗒: every hit leaves swords on the opponent, until they fall on him together.

#include "battle/fighter.h"

// Turns hits into extra on-hit triggers and sword stacks on the opponent. The ultimate adds many
// at once, and the array's release deals delayed damage.
void VKR_战斗UI控制角色::莉莉嗒剑痕(int 攻击类型几)
{
    int more = 0;
    if (莉莉嗒额外攻击触发次数 >= 1) {
        const int draw = 获取随机数值("额外触发", 随机流::追加);
        // 76 and above gives two more, 50 to 75 one, below 50 none.
        more = draw >= 76 ? 2 : draw >= 50 ? 1 : 0;
    }
    const int triggers = more + 攻击类型几;
    for (int i = 0; i < triggers; ++i)
        攻击目标触发效果(计算当前攻击伤害(), true);
    对方单位数据调用->特殊BUFF显示调用.莉莉嗒获得层数(triggers + 1);
}

void VKR_战斗UI控制角色::大招_莉莉嗒(int)
{
    auto& stacks = 对方单位数据调用->特殊BUFF显示调用;
    const int swords = 莉莉嗒大招额外获得几层触发效果 + 10;
    展示("冲击特效");
    // Reads the stacks before this cast adds its own: 6 stacks give 60 fury at multiplier 1.
    释加怒火(int(大招倍率() * float(10 * stacks.当前层数)), 技能名::诛杀剑阵, -1, -1, false);
    stacks.莉莉嗒获得层数(swords);
    for (int i = 0; i < swords; ++i)
        攻击目标触发效果(大招倍率() * 计算当前攻击伤害(), true);
}

void VKR_战斗UI控制角色::对敌人释放莉莉嗒大招伤害()
{
    auto& foe = *对方单位数据调用;
    float damage = 2 * std::max(热度值, 0.0f) + 大招倍率() * 200;
    if (莉莉嗒剑阵额外造成生命损失百分比伤害 > 0)
        damage += 0.5f * (float(foe.生命上限) - foe.当前生命值);
    延迟造成伤害外部调用(2.2f, int(damage), 伤害::法术, 技能名::诛杀剑阵, 当前角色);
    展示("诛杀剑阵");
    if (莉莉嗒释放剑阵获得怒火数值 > 0)
        释加怒火(200, 技能名::诛杀剑阵, -1, -1, false);
}
