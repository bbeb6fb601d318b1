/*
 * Looks up the texts of skills in fixed tables and updates two displays, one for a skill's picture
 * and level colour and one for a figure that slides in from a screen side. The two lookups are
 * static and keep no state: a name that the class lookup returns can be passed to the description
 * lookup. None of this applies a skill's effect.
 */
#include "modes/spare/divine_realm.h"

#include "engine/resources.h"

#include <algorithm>

using engine::tween;

namespace {

struct 神域技能 {
    const char *名称, *介绍; // up to the rounds of its cooldown, which are always 3
};
constexpr 神域技能 神域技能表[] = {
    {"护盾", "护盾：当前轮次,增加<color=#FFF100>15</color>点护盾，CD：<color=#FFF100>"},
    {"护罩", "护罩：当前回合,添加一个免疫<color=#FFF100>1</color>次伤害的护罩，CD：<color=#FFF100>"},
    {"坚固", "坚固：当前回合，增加格挡<color=#FFF100>30%</color>，CD：<color=#FFF100>"},
    {"恢复", "恢复：恢复<color=#FFF100>10</color>点生命值，CD：<color=#FFF100>"},
    {"护甲", "护甲：当前轮次，提高角色护甲<color=#FFF100>5</color>点，CD：<color=#FFF100>"},
    {"换位", "换位：选择临近<color=#FFF100>两个位置</color>进行置换，CD：<color=#FFF100>"},
    {"骰子", "骰子：当前回合，投掷骰子数字<color=#FFF100>翻倍</color>，CD：<color=#FFF100>"},
    {"闪避", "闪避：当前轮次，提高<color=#FFF100>70%</color>闪避率，CD：<color=#FFF100>"},
    {"净化", "净化：净化一个单位的正面效果及负面效果，CD：<color=#FFF100>"},
    {"移距", "移距：行动距离<color=#FFF100>+3</color>，持续2回合，CD：<color=#FFF100>"},
    {"命中", "命中：当前回合，命中率增加<color=#FFF100>50%</color>，CD：<color=#FFF100>"},
    {"暴击", "暴击：当前回合，暴击率提升<color=#FFF100>50%</color>，CD：<color=#FFF100>"},
    {"攻击", "攻击：当前回合，攻击增加<color=#FFF100>30%</color>，CD：<color=#FFF100>"},
    {"时间", "时间：技能CD<color=#FFF100>-2</color>，CD：<color=#FFF100>"},
    {"击退", "击退：当前回合，获得击退<color=#FFF100>+1</color>，CD：<color=#FFF100>"},
    {"提升", "提升：所有增益BUFF效果<color=#FFF100>翻倍</color>，CD：<color=#FFF100>"},
    {"闪电", "闪电：每轮次对目标造成<color=#FFF100>10</color>点伤害，持续1回合，CD：<color=#FFF100>"},
    {"行动", "行动：本回合额外进行<color=#FFF100>1</color>次行动，CD：<color=#FFF100>"},
    {"降命", "降命：降低一名敌人目标<color=#FFF100>50%</color>命中率，持续1回合，CD：<color=#FFF100>"},
    {"破甲", "破甲：降低一名敌人护甲<color=#FFF100>5</color>，持续1回合，CD：<color=#FFF100>"},
};

struct 职业技能 {
    const char *职业, *技能[4];
};
// Each skill name here also has a row in the table above; a name spelled differently would get an
// empty description.
constexpr 职业技能 职业技能表[] = {
    {"坦克", {"护盾", "护罩", "护甲", "换位"}},
    {"战士", {"降命", "击退", "破甲", "护盾"}},
    {"法师", {"闪电", "攻击", "暴击", "时间"}},
    {"刺客", {"行动", "攻击", "骰子", "闪避"}},
    {"辅助", {"恢复", "净化", "提升", "护盾"}},
    {"射手", {"攻击", "移距", "命中", "暴击"}},
};

constexpr engine::Color 等级颜色[] = {"#9BFFAEC8", "#9BFFFFC8", "#FFA5A5C8", "#FF9BFFC8"};

} // namespace

std::string UI_神域技能调用::返回神域技能介绍(std::string_view 神域技能名称)
{
    // The projected name is compared with a string_view, so the text counts and not the pointer.
    auto* row = std::ranges::find(神域技能表, 神域技能名称, &神域技能::名称);
    // The added piece also closes the colour tag that each description leaves open.
    return row == std::end(神域技能表) ? "" : std::string(row->介绍) + "3</color>";
}

std::string UI_神域技能调用::返回主动技能名称(std::string_view 类型, int 位置几)
{
    auto* row = std::ranges::find(职业技能表, 类型, &职业技能::职业);
    // The end check comes first, so that an unknown class is never dereferenced. "法师" with slot 2
    // gives "暴击".
    return row == std::end(职业技能表) || 位置几 < 0 || 位置几 > 3 ? "" : row->技能[位置几];
}

void UI_神谕模块显示::设置神谕技能(const std::string& 名称, int 等级)
{
    技能图片.sprite = engine::load<engine::Sprite>("主动技能/" + 名称);
    // Level 1 takes colour 0 and level 4 colour 3; any other level keeps the colour shown before.
    if (等级 >= 1 && 等级 <= 4)
        等级背景.color = 等级颜色[等级 - 1];
}

void UI_神谕者释放神谕技::设置神谕者释放演示(int 玩家几)
{
    bool 左侧 = 玩家几 == 1;
    auto& 神谕者 = 神谕者位置动态变化[左侧 ? 0 : 1];
    神谕者.active = true;
    // Starting from the outer position each time lets the slide repeat: 1 goes from -200 to 200,
    // any other number from 2500 to 2100.
    神谕者.position = {左侧 ? -200.0f : 2500.0f, 660, 0};
    tween(神谕者).move_x(左侧 ? 200 : 2100, 0.75);
}

void UI_神谕者释放神谕技::关闭神谕者显示()
{
    // Hides both sides, since showing one leaves the other as it was.
    for (auto& 神谕者 : 神谕者位置动态变化)
        神谕者.active = false;
}
