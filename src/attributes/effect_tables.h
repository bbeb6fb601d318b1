#pragma once
// How cards, equipment, talents and hero passives say what they change on a fighter.

#include "battle/fighter_state.h"

#include <array>

class VKR_战斗UI控制角色;
class VKR_角色属性总控;

// Whose figures an effect changes: those of a fighter, or the ones that the shop works out for the next fight.
struct 效果对象 {
    const VKR_角色属性总控& 总控;
    战斗状态& 角色;
    int 玩家几;
};

// A field of the fighter, whole or fractional. What is written into a whole one is cut.
class 战斗字段 {
public:
    constexpr 战斗字段() = default;
    constexpr 战斗字段(int 战斗状态::*整数) : 整数(整数) {}
    constexpr 战斗字段(float 战斗状态::*小数) : 小数(小数) {}

    void 设为(战斗状态& 角色, float 数值) const
    {
        if (整数)
            角色.*整数 = int(数值);
        else if (小数)
            角色.*小数 = 数值;
    }
    void 增加(战斗状态& 角色, float 数值) const
    {
        if (整数)
            角色.*整数 += int(数值);
        else if (小数)
            角色.*小数 += 数值;
    }

private:
    int 战斗状态::*整数 = nullptr;
    float 战斗状态::*小数 = nullptr;
};

enum class 写入方式 {
    设置,
    设置小数, // never cut to a whole number
    增加,
    生命,         // life and its maximum
    不分正反设置, // cursed equipment writes the same
    不分正反增加,
    函数
};

// One effect of a card; a card may have several rows.
struct 卡牌效果 {
    int 流派, 技能几;
    战斗字段 字段;
    写入方式 方式;
    std::array<float, 5> 数值; // by level
    // What losing the card takes from a field that it raised: per level, and at any. Neither: the field is cleared.
    int 每级退还 = 0, 固定退还 = 0;
    // Level 0 takes the effect away.
    void (*函数)(const 效果对象& 对象, int 等级, int 破限百分比) = nullptr;
};
