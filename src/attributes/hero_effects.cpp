// The last step of a fighter's attributes: what the match, his hero and his talents give him.

#include "attributes/hero_effects.h"

#include "attributes/school_patterns.h"
#include "attributes/talent_panel.h"
#include "battle/fighter.h"
#include "battle/opening.h"
#include "cards/dealer.h"
#include "engine/log.h"
#include "hud/character_panel.h"
#include "hud/standings_bar.h"
#include "hud/talent_display.h"
#include "match/controller.h"
#include "modes/challenge_fights.h"
#include "staging/base_scene.h"
#include "ui_text/language.h"

#include <fmt/format.h>

#include <numeric>

namespace {

// Percentages, and negative ones weaken: -5 and -10 make him deal less and suffer more.
void 全面增强(VKR_战斗UI控制角色& 角色, float 增伤, int 减伤)
{
    角色.全部伤害提升百分比 += 增伤;
    角色.受到物理伤害降低百分比 += 减伤;
    角色.受到魔法伤害降低百分比 += 减伤;
}

// From round 6 on the chosen difficulty helps or hinders the local player.
void 难度影响(const VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色)
{
    // The match mode has its own difficulty number and returns here, so 游戏模式 adds nothing on top
    // of it.
    if (总控.匹配模式) {
        if (总控.匹配模式更改了难度编号 == 8) {
            engine::log("困难模式");
            角色.运气值 = -1;
            全面增强(角色, -5, -10);
        } else if (总控.匹配模式更改了难度编号 == 0) {
            角色.运气值 = 3;
        }
        return;
    }
    if (总控.游戏模式 == 新手难度) {
        engine::log("新手模式");
        角色.运气值 = 3;
        // The bonus grows with the match: 12 in round 6, 20 in round 10.
        全面增强(角色, float(2 * 总控.当前战斗回合数), 20);
    }
    // Not an alternative to the modes: with 新手难度 the 10 comes on top of the 20 above.
    if (总控.新手教程判定)
        全面增强(角色, 0, 10);
    if (总控.游戏模式 == 困难难度) {
        engine::log("困难模式");
        全面增强(角色, -5, -10);
    }
}

// A ladder opponent hits 1 % harder for each 100 points that he is ahead.
void 天梯分差影响(const VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色)
{
    // Division drops the rest: 250 points ahead give 2 %, and from 2000 on it stays at 20 %.
    const int 分差 = 总控.新擂台数据调用->擂台对手数据.jsjf - 总控.新擂台数据调用->擂台自身数据.jsjf;
    if (分差 > 0)
        角色.全部伤害提升百分比 += float(std::min(分差 / 100, 20));
}

struct 成就加成 {
    int 成就编号;
    战斗字段 字段;
    float 数值;
};
// Perks that add to a single field. 超大的 is no row here, because life and its maximum must change
// together; see 写入激活成就.
constexpr 成就加成 成就加成表[] = {{成就号::快速收割, &战斗状态::大招提升百分比, 10},
    {成就号::隐身者, &战斗状态::时间提升伤害降低触发秒数, 2}, {成就号::认真一击, &战斗状态::暴击率, 3},
    {成就号::资源富翁, &战斗状态::金币获取提升百分比, 20}};

void 对局影响(VKR_角色属性总控& 总控, VKR_战斗UI控制角色& 角色, int 位置几, int 玩家几)
{
    if (总控.是联网())
        return;
    if (位置几 == 1 && 总控.擂台比赛模式 == 天梯赛)
        天梯分差影响(总控, 角色);
    if (位置几 != 0)
        return;
    if (总控.擂台比赛模式 == 普通对局) {
        if (总控.当前战斗回合数 >= 6) {
            难度影响(总控, 角色);
        } else if (总控.新手教程判定) {
            engine::log("新手教程判定模式");
            角色.运气值 = 10;
            全面增强(角色, 30, 30);
        }
        写入激活成就({总控, 角色, 玩家几});
    } else if (总控.擂台比赛模式 == 擂主赛) {
        全面增强(角色, -3, -3);
    }
    // Reading the flag also clears it, so one resumed match is logged once and not at each later
    // update.
    if (std::exchange(总控.战斗读取判定, 0) >= 1)
        engine::log("玩家读档了！～");
}

bool 生效(const 英雄效果& 效果, const VKR_角色属性总控& 总控, int 玩家几, bool 有天赋)
{
    const 角色整局信息存储字典& 玩家 = 总控.玩家全局信息存储[玩家几];
    if (效果.英雄 != 玩家.jsmc)
        return false;
    if (效果.行数 == 0)
        return true;
    // Rows count from 1 and the lists from 0: row 2 reads index 1. A row without a choice yields
    // -1, which matches neither side.
    return 有天赋 && 总控.战况(玩家几).玩家当前等级 >= 天赋等级(效果.行数 - 1) && 玩家.tfsxz.get(效果.行数 - 1, -1) == 效果.左右;
}

// A view into the dealer's own list, chosen by the player's number and not by the place in the
// fight.
std::span<const int> 流派经验(const VKR_战斗UI控制角色& 角色)
{
    return 角色.斗技场总控调用->玩家卡牌数据调用->所有玩家流派等级[角色.绑定玩家编号].items;
}

int 总和(const engine::List<int>& 各数) { return std::accumulate(各数.begin(), 各数.end(), 0); }

} // namespace

// 更新位置几 is the place in the fight, 玩家几数据 the player whose record is read. Functions run after the
// plain figures and so find those already written; the life display comes last because any step
// may change life.
void VKR_角色属性总控::更新所有玩家天赋树属性提升(int 更新位置几, int 玩家几数据, int 玩家技能种数)
{
    VKR_战斗UI控制角色& 角色 = *所有玩家控制[更新位置几];
    对局影响(*this, 角色, 更新位置几, 玩家几数据);
    const bool 有天赋 = 更新位置几 == 0 || 规则积分() >= 1400; // opponents of beginners use none
    写入英雄效果({*this, 角色, 玩家几数据}, 玩家技能种数, 有天赋);
    // 写入英雄效果 skips the rows with a function and this loop takes just those, so no row acts twice.
    for (const 英雄效果& 效果 : 英雄效果表)
        if (效果.函数 && 生效(效果, *this, 玩家几数据, 有天赋))
            效果.函数(角色);
    角色.刷新生命();
}

// Needs no more than a 战斗状态, so it also serves figures without a fighter; that is why rows with a
// function are left to the caller.
void 写入英雄效果(const 效果对象& 对象, int 技能种数, bool 有天赋)
{
    const auto& [总控, 角色, 玩家几] = 对象;
    // Indexed by 效果.按, so the order must stay that of 英雄效果::倍数. A 每级 row of 3 gives 15 at level 5.
    const int 倍数[] = {1, 总控.战况(玩家几).玩家当前等级, 技能种数};
    for (const 英雄效果& 效果 : 英雄效果表) {
        if (效果.函数 || !生效(效果, 总控, 玩家几, 有天赋))
            continue;
        const float 数值 = 效果.数值 * float(倍数[效果.按]);
        switch (效果.方式) {
        case 写入方式::增加: 效果.字段.增加(角色, 数值); break;
        case 写入方式::生命: 增减生命(角色, int(数值)); break;
        // Overwrites, so where two rows set the same field the later one in the table wins.
        default: 效果.字段.设为(角色, 数值);
        }
    }
}

void 写入激活成就(const 效果对象& 对象)
{
    // Tests the player as well as the mode: a fighter in place 0 who uses another player's record
    // gets no perks.
    if (对象.玩家几 != 0 || 对象.总控.擂台比赛模式 != 普通对局 || 对象.总控.是联网())
        return;
    for (const auto& [成就编号, 字段, 数值] : 成就加成表)
        if (对象.总控.拥有成就(成就编号))
            字段.增加(对象.角色, 数值);
    if (对象.总控.拥有成就(成就号::超大的))
        增减生命(对象.角色, 70);
}

void 英雄函数::准备箭矢(VKR_战斗UI控制角色& 角色)
{
    角色.耀_专属机制控制.active = true;
    角色.耀_专属机制控制.初始设置箭矢效果();
}

void 英雄函数::红色外形(VKR_战斗UI控制角色& 角色) { 角色.角色_spine动画.skin = "HongSe"; }
void 英雄函数::金色外形(VKR_战斗UI控制角色& 角色) { 角色.角色_spine动画.skin = "JinSe"; }

// How well a 黛丝 hits her notes when nobody plays them; the local player plays his own.
void 英雄函数::音符水平(VKR_战斗UI控制角色& 角色)
{
    VKR_角色属性总控& 总控 = *角色.斗技场总控调用;
    if (角色.绑定玩家编号 == 0 && 总控.擂台比赛模式 == 普通对局) {
        if (总控.角色特殊数据存储.size() < 8)
            总控.角色特殊数据存储 = {30, 30, 30, 30, 80, 80, 80, 80};
        角色.黛丝机制UI显示判定 = 1;
        if (!角色.当前数据是分身判定) // nobody plays for his copy
            return;
    }
    const auto& 记录 = 总控.玩家全局信息存储[角色.绑定玩家编号].tssj;
    const int 阶段 = std::clamp((总控.当前战斗回合数 - 1) / 5, 0, 3); // rounds 1 to 5, 6 to 10, 11 to 15, later
    // The record holds four miss chances and then four good ones, by stage. Round 7 is stage 1 and
    // reads entries 1 and 5; a shorter record gives 30 and 80.
    const int 失误 = 记录.size() >= 8 ? 记录[阶段] : 30;
    const int 良好 = 记录.size() >= 8 ? 记录[4 + 阶段] : 80;
    const int 积分 = 总控.规则积分();
    // The rating caps both chances: at 6600 points a good chance of 90 becomes 70, and a miss
    // chance of 70 becomes 40.
    角色.NPC黛丝Good概率 = 积分 > 5000 ? std::min(良好, 70) : 良好;
    角色.黛丝失误概率 = std::min(失误, 积分 > 8000 ? 30 : 积分 > 6500 ? 40 : 积分 > 5000 ? 50 : 80);
}

void 英雄函数::经验差距增伤(VKR_战斗UI控制角色& 角色)
{
    const auto [最小, 最大] = std::ranges::minmax(流派经验(角色));
    // A school without experience is worth 200 more: 0 and 7 as extremes give 370, 2 and 7 give
    // 150.
    角色.杜苟大招增加伤害 = (最大 - 最小) * 10 + (最小 == 0 ? 300 : 100);
}

void 英雄函数::对子破甲(VKR_战斗UI控制角色& 角色) { 角色.杜苟起手破甲 = 15 * 总和(判断是否有对子(流派经验(角色))); }
void 英雄函数::三条法伤(VKR_战斗UI控制角色& 角色) { 角色.杜苟起手法伤 = 100 * 总和(判断是否有三条(流派经验(角色))); }

void 英雄函数::最高经验热火(VKR_战斗UI控制角色& 角色)
{
    // -1 means that there is no straight. The fire is for that case alone, while 顺子冷霜 then comes
    // to 0, so a fighter starts with one of the two at most.
    if (返回三顺最高数(流派经验(角色)) == -1)
        角色.杜苟起手热火 = 15 * std::ranges::max(流派经验(角色));
}

void 英雄函数::顺子冷霜(VKR_战斗UI控制角色& 角色) { 角色.杜苟起手冷霜 = 30 * std::max(返回三顺最高数(流派经验(角色)), 0); }

// The shop's chances are the local player's alone.
void 英雄函数::刷新提升概率(VKR_战斗UI控制角色& 角色)
{
    if (角色.绑定玩家编号 == 0)
        角色.斗技场总控调用->杜苟刷新提升概率 = 4;
}
void 英雄函数::提升基础概率(VKR_战斗UI控制角色& 角色)
{
    if (角色.绑定玩家编号 == 0)
        角色.斗技场总控调用->杜苟基础概率和叠加概率 = 17;
}

void 英雄函数::宠物可以暴击(VKR_战斗UI控制角色& 角色) { 角色.宠物攻击可以暴击 = true; }

void VKR_角色属性总控::点击命盘局外属性成长调用(int 左1右2, int 阶级几)
{
    if (是联网())
        OL_回合数据整合.ML.add(左1右2);
    // The rest concerns the shop's chances, which the left talents of rows 1 and 3 of this hero
    // change at once, without waiting for a fight.
    if (左1右2 != 1 || 玩家全局信息存储[0].jsmc != "杜苟")
        return;
    if (阶级几 == 1)
        杜苟刷新提升概率 = 4;
    if (阶级几 == 3) {
        杜苟基础概率和叠加概率 = 15;
        // Lifts a lower chance and leaves a higher one: 9 becomes 15, 20 stays.
        if (杜苟当前概率 < 15)
            设置当前杜苟的概率(15, 杜苟当前空选概率);
    }
}

// The text holds a copy of both figures, so a change made to the fields directly would leave the
// old ones on display.
void VKR_角色属性总控::设置当前杜苟的概率(int 当前概率, int 空选概率)
{
    杜苟当前概率 = 当前概率;
    杜苟当前空选概率 = 空选概率;
    杜苟UI概率控制调整.text = fmt::format("{}\n<color=#89FF66>{}%   </color><color=#FF6767>{}%</color>",
        双语("[赌赌赌]触发概率", "[Gamble] chances"), 当前概率, 空选概率);
    杜苟概率动效.restart();
}

void VKR_角色属性总控::本地玩家提醒玩家可以更新天赋树了()
{
    if (右下角角色信息控制->设置角色相关信息(0, 0))
        基地场景控制调用->场地玩家发出对话信息(双语("可以选择天赋了(右下角)", "A talent is ready (bottom right)"));
}

void VKR_角色属性总控::点击命数选择展示玩家几当前选择(int 玩家几) { 命数控制展开->设置玩家命数展示(玩家几); }
