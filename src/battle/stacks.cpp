/*
 * Counts the stacks beside a fighter and hides icon and number at zero. Both gains feed one count;
 * only the sword gain can spend it, resetting it before the opponent's strike.
 */
#include "battle/stacks.h"

#include "battle/fighter.h"
#include "engine/resources.h"

void VKR_设置特殊BUFF显示效果::初始化BUFF显示(int 层数)
{
    当前层数 = 层数;
    释放剑阵层数 = 35;
    判断是否显示();
}

void VKR_设置特殊BUFF显示效果::莉莉嗒获得层数(int 层数)
{
    设置显示类型(0);
    当前层数 += 层数;
    auto& sword_hero = *角色绑定调用->对方单位数据调用;
    if (当前层数 >= 释放剑阵层数 && sword_hero.当前角色 == "莉莉嗒") {
        // A reduction of 5 takes the threshold from 35 to 30, then 25, and stops at 10.
        if (const int less = sword_hero.莉莉嗒每次释放大招减少剑阵触发条件; less > 0)
            释放剑阵层数 = std::max(10, 释放剑阵层数 - less);
        当前层数 = 0;
        sword_hero.对敌人释放莉莉嗒大招伤害();
    }
    判断是否显示();
}

void VKR_设置特殊BUFF显示效果::珂丽娜获得层数(int 层数)
{
    设置显示类型(1);
    当前层数 += 层数;
    判断是否显示();
}

void VKR_设置特殊BUFF显示效果::设置显示类型(int 类型)
{
    特殊BUFF图片.sprite = engine::load<engine::Sprite>(类型 == 0 ? "特效/剑痕" : "特效/护盾");
}

void VKR_设置特殊BUFF显示效果::判断是否显示()
{
    alpha = 当前层数 == 0 ? 0 : 1;
    特殊BUFF层数.text = 当前层数 == 0 ? "" : std::to_string(当前层数);
}
