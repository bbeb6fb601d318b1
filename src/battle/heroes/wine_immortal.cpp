// 醉酒仙: a gauge of wine soaks up damage, drains by itself, and feeds the ultimate.

#include "battle/hit.h"

void VKR_战斗UI控制角色::酒数值变化(int 数值)
{
    数值 = std::max(数值, -醉酒仙酒量值); // the coins of his ultimate may have emptied it before
    if (数值 < 0)
        累计减少酒 -= 数值;
    if (消耗酒获得能量值 > 0 && 累计减少酒 >= 100) {
        const int energy = 消耗酒获得能量值 * 累计减少酒 / 100;
        累计减少酒 = 0;
        if (放完大招限制回蓝) {
            当前能量值 += float(energy);
            刷新能量显示();
        } else {
            恢复蓝量(float(energy));
        }
    }
    醉酒仙酒量值 = std::min(生命上限, 醉酒仙酒量值 + 数值);
    醉酒仙UI.fill = float(醉酒仙酒量值) / float(生命上限);
    醉酒仙UI数字.text = std::to_string(醉酒仙酒量值);
}

void VKR_战斗UI控制角色::大招_醉酒仙(int 阶段)
{
    展示("醉酒仙大招特效");
    if (阶段 == 1) {
        展示("醉酒仙大招");
        const int spent = int((大招消耗酒增强 >= 1 ? 0.7f : 0.4f) * float(醉酒仙酒量值));
        if (消耗酒获得金币 >= 1)
            获得金币(std::min(int(0.05f * float(spent)), 10));
        酒数值变化(-spent);
        醉酒仙第一次大招伤害 = int(0.2f * float(spent) + 40);
    }
    对方单位数据调用->角色受伤(大招倍率() * float(醉酒仙第一次大招伤害), 伤害::法术, "酒足饭饱", -1, -1);
}

void VKR_战斗UI控制角色::酒池吸收(一击& 击)
{
    const float wine = (酒池转化加强 >= 1 ? 0.7f : 0.5f) * 击.数值;
    if (醉酒机制 < 1 || float(醉酒仙酒量值) + wine >= float(生命上限))
        return;
    酒数值变化(int(wine));
    击.数值 -= wine;
}
