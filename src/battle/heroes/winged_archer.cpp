// 翼: every dodge makes the next one likelier, and the ultimate stronger.

#include "battle/fighter.h"
#include "battle/hero_effects.h"

void VKR_战斗UI控制角色::大招_翼(int)
{
    const float damage = 大招倍率() * (5 * 总闪避率() + float(游离射手提升大招基础伤害 + 120));
    延迟造成伤害外部调用(1, int(damage), 伤害::法术, "蓄力一击", 当前角色);
    展示("大招");
    游离射手提升大招基础伤害 = 0;
    if (游离射手释放大招提升规避 >= 1)
        翼提升规避(游离射手释放大招提升规避, 40);
}

// At its limit the bonus is used up, and the wings fold.
void VKR_战斗UI控制角色::翼提升规避(int 规避, float 上限)
{
    LLSS_临时增加闪避率 += float(规避 + 游离射手规避效果增加);
    if (LLSS_临时增加闪避率 >= 上限)
        LLSS_临时增加闪避率 = 0;
    else if (场地在屏幕上())
        后方特效展示->展示特效("翼", 玩家几);
    刷新面板(面板::闪避);
}
