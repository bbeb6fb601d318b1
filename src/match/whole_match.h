#pragma once
// All that a running match holds, in one record. What stands on the screen follows from it.

#include "match/state.h"

class VKR_角色属性总控;

struct 对局全貌 {
    对局规则 规则;
    选人状态 选人;
    物品效果 物品;
    战局状态 战局;
    每局状态 每局;
    祈愿状态 祈愿;
    回合状态 回合;
    牌局状态 牌局;
    耕地存档 耕地;
    来访状态 来访;
    流派栏状态 流派栏;
    engine::Array<流派标记, 8> 标记; // by place among the schools in play
    int 鼠鼠能量 = 0;
    PerSlot<角色整局信息存储字典> 玩家;
    PerSlot<对局匹配数据字典> 战况;
    PerSlot<bool> 已布局;            // opponents who have shopped
    engine::Array<战斗统计, 2> 统计; // of the right side, of the left
    engine::List<战斗事件> 战斗历史;

    FIELDS(规则, 选人, 物品, 战局, 每局, 祈愿, 回合, 牌局, 耕地, 来访, 流派栏, 标记, 鼠鼠能量, 玩家, 战况, 已布局, 统计, 战斗历史)
};

对局全貌 取出全貌(VKR_角色属性总控& 局);
void 放回全貌(VKR_角色属性总控& 局, const 对局全貌& 全貌);
