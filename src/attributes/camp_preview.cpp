// At the base the player sees what his fighter will start the next fight with. No rule reads it.

#include "attributes/card_effects.h"
#include "attributes/equipment_effects.h"
#include "attributes/hero.h"
#include "attributes/hero_effects.h"
#include "attributes/school_effects.h"
#include "battle/fighter.h"
#include "battle/opening.h"
#include "cards/dealer.h"
#include "hud/character_panel.h"
#include "match/controller.h"

// The steps of the fight's own setup, without what chance and the opponent add.
static 战斗状态 预计开战状态(const VKR_角色属性总控& 总控)
{
    战斗状态 角色;
    const 效果对象 对象{总控, 角色, 0};
    读取英雄属性(角色, 读取角色信息(总控.玩家全局信息存储[0].jsmc));
    const auto& 卡牌们 = 总控.玩家卡牌数据调用->本局玩家卡牌等级判定[0];
    int 技能种数 = 0;
    for (const auto& 卡牌 : 卡牌们)
        if (卡牌.卡牌等级 > 0) {
            写入卡牌效果(对象, 卡牌.卡牌流派, 卡牌.卡牌技能几, 卡牌.卡牌等级);
            ++技能种数;
        }
    穿上装备(对象);
    写入激活成就(对象);
    写入英雄效果(对象, 技能种数, true);
    写入当日规则(角色, 总控.当日巅峰之旅);
    写入流派效果(对象);
    提升开战生命(角色);
    恶魔交易生效(角色, 角色.恶魔交易);
    if (角色.诅咒勇者诅咒装备 > 0) // he curses both
        反转装备(对象, -1);
    写入宠物加成(角色, 参战宠物(总控, 0));
    if (角色.克苏鲁之眼废除自身卡转化为属性 > 0)
        for (const auto& 卡牌 : 卡牌们)
            if (卡牌.卡牌等级 > 0) {
                吸收卡牌(角色, 卡牌.卡牌技能几);
                写入卡牌效果(对象, 卡牌.卡牌流派, 卡牌.卡牌技能几, 0, 卡牌.卡牌等级);
            }
    return 角色;
}

void VKR_角色属性总控::设置玩家当前场景内血量上限()
{
    if (战斗中判定 && (右下角角色信息控制->当前是玩家几的数据 != 0 || !所有玩家控制[0]->有人阵亡()))
        return; // the panel shows a fight, and at its end comes here again
    const 战斗状态 角色 = 预计开战状态(*this);
    当前玩家血量上限.text = std::to_string(角色.生命上限);
    constexpr float 起伏 = 0.005f; // the middle of what chance adds to every fighter's speed
    右下角角色信息控制->回到营地更新基础数据(
        int(角色.计算当前攻击伤害()), 角色.攻击速度 + 起伏, int(角色.暴击率), int(角色.闪避率));
}
