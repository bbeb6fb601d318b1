// 杜苟: plays the levels of its schools as a hand of cards.

#include "battle/bubble.h"
#include "battle/fighter.h"
#include "ui_text/language.h"

void VKR_战斗UI控制角色::大招_杜苟(int)
{
    展示("杜苟大招");
    延迟造成伤害外部调用(1, int(大招倍率() * float(杜苟大招增加伤害)), 伤害::法术, "赌技之炫", 当前角色);
}

// The gambler's opening hand: the schools' levels, read as cards.
void VKR_战斗UI控制角色::杜苟起手()
{
    auto& foe = *对方单位数据调用;
    std::string hand;
    if (杜苟起手护甲 >= 1) {
        hand += 双语("[对子]", "[Pair]");
        释加护甲(杜苟起手护甲, "赌赌赌", -1, -1, false);
    }
    if (杜苟起手破甲 >= 1) {
        hand += 双语("[对子]", "[Pair]");
        foe.释加破甲(杜苟起手破甲, "赌赌赌", -1, -1);
    }
    if (杜苟起手冷霜 >= 1) {
        hand += 双语("[顺子]", "[Run]");
        foe.释加寒冰(杜苟起手冷霜, "赌赌赌", -1, -1, false);
    }
    if (杜苟起手热火 >= 1) {
        hand += 双语("[散牌]", "[High]");
        释加怒火(杜苟起手热火, "赌赌赌", -1, -1, false);
    }
    if (杜苟起手中毒 >= 1) {
        hand += 双语("[三条]", "[Trips]");
        foe.释加中毒(杜苟起手中毒, "赌赌赌", -1, -1);
    }
    if (杜苟起手法伤 >= 1) {
        hand += 双语("[三条]", "[Trips]");
        展示("杜苟大招");
        延迟造成伤害外部调用(1, int(大招倍率() * float(杜苟起手法伤)), 伤害::法术, "赌技之炫", 当前角色);
    }
    if (hand.empty())
        return;
    对话框内容.text = hand;
    弹出(对话框);
}
