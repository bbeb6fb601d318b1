// Before a fight, every card of a player changes the fighter that fights for him.

#include "attributes/card_effects.h"

#include "battle/fighter.h"
#include "battle/opening.h"
#include "cards/dealer.h"
#include "engine/log.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "ui_text/feedback.h"

namespace {

bool 涉及流派(int 流派代号, int 技能代号, int 流派) { return 流派代号 == 流派 || 技能代号 == 流派; }

// Whole hundreds: 1250 gold count as 12.
int 当前百金币(const 效果对象& 对象) { return 对象.总控.战况(对象.玩家几).当前玩家金币 / 100; }

void 写入数值(const 卡牌效果& 效果, 战斗状态& 角色, int 等级, int 破限百分比)
{
    // The level must be at least 1, since it becomes an index; levels above 5 use the fifth value.
    float 数值 = 效果.数值[std::size_t(std::min(等级, 5) - 1)];
    if (破限百分比 > 0)
        数值 = 数值 * float(100 + 破限百分比) / 100;
    // Rounded towards zero after the percentage: 7 with 5 percent more is 7.35 and counts as 7.
    if (效果.方式 != 写入方式::设置小数)
        数值 = std::trunc(数值);
    效果.方式 == 写入方式::增加 ? 效果.字段.增加(角色, 数值) : 效果.字段.设为(角色, 数值);
}

void 收回数值(const 卡牌效果& 效果, 战斗状态& 角色, int 降低等级)
{
    // Two lost levels at 3 each, with nothing fixed, take 6 off. An effect without any refund is
    // set back to 0 instead.
    const int 退还 = 效果.每级退还 * 降低等级 + 效果.固定退还;
    if (退还 != 0)
        效果.字段.增加(角色, float(-退还));
    else
        效果.字段.设为(角色, 0);
}

// Many different cards of one school count for a perk, and of all schools for an achievement.
void 累计流派卡牌(VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色, int 流派代号, int 技能代号)
{
    auto& 数量 = 总控.当前流派几累计卡牌数量;
    for (int 流派 : {流派代号, 技能代号}) {
        // The count rises before the other conditions are asked, so cards count without the
        // achievement, too. Comparing with exactly 10 gives the bonus once for each school.
        if (!是流派(流派) || ++数量[流派] != 10 || !总控.拥有成就(成就号::均衡大师) || 总控.擂台比赛模式 != 普通对局)
            continue;
        角色.造成魔法伤害百分比增加 += 5;
        角色.造成物理伤害百分比增加 += 5;
    }
    if (std::count_if(数量.begin(), 数量.end(), [](int n) { return n > 9; }) >= 8)
        总控.解锁成就(成就号::均衡大师, "均衡大师", "本局所有流派，至少获得了10张不同技能卡");
}

struct 生命与攻击 {
    int 生命, 攻击;
};
生命与攻击 消费提升(const VKR_角色属性总控& 总控, int 玩家几)
{
    const int 累计消费 = 总控.累计消费提升效果计算[玩家几];
    // Spending 2000 gives 100 life and 4 attack. Both are rounded down, so 499 gives 24 life and
    // no attack.
    return {累计消费 * 5 / 100, 累计消费 * 2 / 1000};
}

// From the fight on, what the player spends counts as often as the card's level says. A card that is only gone for this fight
// goes on counting.
void 开始消费之力(VKR_角色属性总控& 总控, const VKR_战斗UI控制角色& 角色, int 等级)
{
    if (等级 == 0)
        return;
    // Levels 1 and 2 count spending once and twice, level 3 and above four times.
    总控.金币累计提升数值[角色.绑定玩家编号] = 等级 < 3 ? 等级 : 4;
    if (角色.玩家控制索引 != 0 || 总控.累计消费提升效果计算[角色.绑定玩家编号] < 1)
        return;
    const auto [生命, 攻击] = 消费提升(总控, 角色.绑定玩家编号);
    弹出提示(提示词(提示语::消费之力生命) + std::to_string(生命) + "\n" + 提示词(提示语::消费之力攻击) + std::to_string(攻击));
}

} // namespace

bool 破限有效(const VKR_角色属性总控& 总控) { return 总控.匹配模式 || 总控.规则积分() >= 5000; }

int 破限等级(const VKR_角色属性总控& 总控, int 玩家几, int 流派, int 技能几)
{
    const bool 是破限卡 = 流派 == 总控.破限卡流派[玩家几] && 技能几 == 总控.破限卡技能几[玩家几];
    if (!破限有效(总控) || !是双流派(技能几) || !是破限卡)
        return 0;
    const auto& 各流派 = 总控.本局帐号信息.pxdj;
    // In an ordinary match the first player's level is the sum for both schools of the card; the
    // other cases use the level stored for the match.
    return 玩家几 != 0 || 总控.擂台比赛模式 != 普通对局 ? 总控.破限卡增加等级[玩家几] : 各流派.get(流派) + 各流派.get(技能几);
}

void 写入卡牌效果(const 效果对象& 对象, int 流派, int 技能几, int 等级, int 降低等级)
{
    // Levels 3 and 4 in the two schools make 7, and so 35 percent more.
    const int 破限百分比 = 5 * 破限等级(对象.总控, 对象.玩家几, 流派, 技能几);
    for (const 卡牌效果& 效果 : 卡牌效果表) {
        if (效果.流派 != 流派 || 效果.技能几 != 技能几)
            continue;
        // A row with a function handles level 0 itself. Several rows may fit one card, and each of
        // them is applied.
        if (效果.函数)
            效果.函数(对象, 等级, 破限百分比);
        else if (等级 > 0)
            写入数值(效果, 对象.角色, 等级, 破限百分比);
        else
            收回数值(效果, 对象.角色, 降低等级);
    }
}

void VKR_角色属性总控::根据卡牌获得角色提升(int 位置几, int 流派代号, int 技能代号, int 技能等级, int 降低等级)
{
    if (技能代号 < 流派代号) {
        engine::log_error("位置" + std::to_string(位置几) + "为什么还有这种数据触发？流派代号：" + std::to_string(流派代号)
            + "技能代号：" + std::to_string(技能代号));
        // The smaller number must come first, as the table is searched by that order. After the
        // swap this branch cannot be taken again.
        根据卡牌获得角色提升(位置几, 技能代号, 流派代号, 技能等级, 降低等级);
        return;
    }
    if (技能代号 == 流派代号) {
        if (流派代号 <= 1)
            engine::log_error("【报错】0_0");
        return;
    }
    VKR_战斗UI控制角色& 角色 = *所有玩家控制[位置几];
    if (涉及流派(流派代号, 技能代号, 热火流))
        角色.计算累计怒火流技能技能种数 += 1;
    if (涉及流派(流派代号, 技能代号, 召唤流))
        角色.有召唤技能判定 = true;
    if (位置几 == 0 && 角色.绑定玩家编号 == 0 && 技能等级 > 0) // in a room he may only be watching
        累计流派卡牌(*this, 角色, 流派代号, 技能代号);

    if (const int 破限 = 破限等级(*this, 角色.绑定玩家编号, 流派代号, 技能代号); 角色.绑定玩家编号 == 0 && 破限 > 0)
        当前卡破限等级 = 破限;
    写入卡牌效果({*this, 角色, 角色.绑定玩家编号}, 流派代号, 技能代号, 技能等级, 降低等级);
    if (流派代号 == 金币流 && 技能代号 == 19)
        开始消费之力(*this, 角色, 技能等级);
    角色.刷新生命();
}

void 生命随攻击(const 效果对象& 对象, int 等级, int 破限百分比)
{
    if (等级 == 0)
        return;
    constexpr int 每点攻击[] = {2, 4, 6, 8, 12};
    // Level 3 with 50 attack gives 300 life. The attack is read at this moment, so what raises it
    // later adds no life here.
    增减生命(对象.角色, 每点攻击[std::min(等级, 5) - 1] * (100 + 破限百分比) / 100 * int(对象.角色.基础攻击力));
}

void 金币中毒(const 效果对象& 对象, int 等级, int 破限百分比)
{
    if (等级 == 0) {
        对象.角色.中毒结算伤害增加 = 0;
        return;
    }
    // Levels 1 to 4 give 10, 14, 18 and 22 for each thousand gold, level 5 gives 30. With 2000
    // gold, level 1 adds 20.
    const int 每千金币 = 等级 < 5 ? 4 * 等级 + 6 : 30;
    对象.角色.中毒结算伤害增加 += 当前百金币(对象) * 每千金币 * (100 + 破限百分比) / 1000;
}

void 金币寒霜(const 效果对象& 对象, int 等级, int 破限百分比)
{
    const int 份数 = 等级 < 5 ? 当前百金币(对象) : 当前百金币(对象) / 2;
    对象.角色.寒霜层数增加百分比 += 份数 * (std::min(等级, 5) * (100 + 破限百分比) / 100);
}

void 金币怒火(const 效果对象& 对象, int 等级, int 破限百分比)
{
    // With 1250 gold, level 3 adds 12 times 3, which is 36; the percentage is applied to the level
    // and rounded down before that.
    对象.角色.怒火层数增加百分比 += 当前百金币(对象) * (std::min(等级, 5) * (100 + 破限百分比) / 100);
}

void 金币护甲(const 效果对象& 对象, int 等级, int 破限百分比)
{
    const int 每千金币 = 等级 < 5 ? 5 * 等级 : 30;
    对象.角色.固定护甲减伤效果 += 当前百金币(对象) * 每千金币 * (100 + 破限百分比) / 1000;
}

// What the player has spent makes his fighter stronger.
void 消费之力(const 效果对象& 对象, int 等级, int)
{
    // Above 0 the level makes no difference here. It acts through 开始消费之力, which sets how much each
    // spending counts.
    if (等级 == 0)
        return;
    const auto [生命, 攻击] = 消费提升(对象.总控, 对象.玩家几);
    增减生命(对象.角色, 生命);
    对象.角色.基础攻击力 += float(攻击);
}
