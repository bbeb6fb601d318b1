/*
 * Fills one player's panel and switches it between a compact form and a page of details. Both
 * forms share the same icon nodes: opening moves them by tween to the rows of the details and
 * types the texts, closing clears the texts and moves the icons back. A change of player goes
 * through 设置角色相关信息, which stores the slot that the later displays and clicks read. The four fight
 * numbers take another path: they are compared with the figures last shown, and a change rewrites
 * the text and swings its icon.
 */
#include "hud/character_panel.h"

#include "attributes/hero.h"
#include "attributes/hero_texts.h"
#include "battle/fighter.h"
#include "engine/world.h"
#include "hud/standings_bar.h"
#include "items/catalogue.h"
#include "items/merchant.h"
#include "match/controller.h"
#include "match/special_fights.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>
#include <limits>

using engine::tween;
using engine::Vec3;

namespace {

// Equipment and skills stand on the panel, or at the head of their rows in the details.
constexpr Vec3 装备位置[] = {{-150, 0}, {0, 0}, {150, 0}}, 技能位置[] = {{318, -140}, {322, -280}};
// Offsets from 详情.position, so the rows follow the details to either side of the screen.
constexpr float 详情图标列 = -720, 技能行[] = {480, 215}, 装备行[] = {-20, -220, -420};
// The axis for mirroring: an x of 500 becomes 2 * 84 - 500 = -332.
constexpr float 面板中线 = 84;

// Takes tenths, the unit in which attack speed is kept: 12 gives "1.2".
std::string 一位小数(int 十分之几) { return fmt::format("{}.{}", 十分之几 / 10, 十分之几 % 10); }

void 移动(engine::Node& 目标, Vec3 位置, float 角度)
{
    // At a time scale of 0.1 this is 0.02 game seconds, which still last 0.2 real ones.
    const double 秒 = 0.2 * engine::time_scale(); // the lesson closes the details while it slows the match down
    // An earlier move that is still running would pull the node towards its old target.
    engine::kill_tweens(目标);
    tween(目标).move(位置, 秒);
    tween(目标).rotate(角度, 秒);
}

void 打字(engine::Text& 文字, std::string 内容)
{
    // The delay below equals the icons' travel at normal speed, so the letters start once the
    // icons have arrived.
    engine::kill_tweens(文字);
    tween(文字).type(std::move(内容), 0.2).delay(0.2);
}

void 清空(engine::Text& 文字)
{
    // Typing that is still delayed or under way would write into the cleared text again.
    engine::kill_tweens(文字);
    文字.text.clear();
}

// One open row is enough: the level reaches it and its choice is still -1, which is also the
// fallback for a missing entry.
bool 可以选择天赋(int 等级, const engine::List<int>& 天赋选择)
{
    for (int 行 = 0; 行 < 3; ++行)
        if (等级 >= 天赋等级(行) && 天赋选择.get(行, -1) == -1)
            return true;
    return false;
}

} // namespace

void VKR_UI_角色面板::created()
{
    底板.on_click = [this] { 详情.active ? 点击取消角色面板恢复正常显示状态() : 点击了角色面板(); };
    遮挡.on_click = 关闭详情.on_click;
    命轮.on_click = [this] { 对应天赋树设置.点击展开天赋界面(); };
    for (int i = 0; i < 装备.size(); ++i)
        装备[i].on_click = [this, i] { 点击自身装备(i); };
    for (int i = 0; i < 遗物.size(); ++i) {
        遗物[i].on_click = 遗物图片[i].on_click = [this, i] { 点击自身遗物(i); };
    }
    for (int 行 = 0; 行 < 命轮标记.size(); ++行)
        命轮标记[行].text = std::to_string(天赋等级(行));
    // This has to precede the first opening, as 移入详情 works out the icons' targets from this
    // position.
    if (左1右0 == 1) // the left panel opens to the right
        详情.position.x = 2 * 面板中线 - 详情.position.x;
    // Sets the closed state directly, without the sound and the tweens of the usual closing.
    设置详情开启(false);
    诅咒显示开关.active = false;
    天赋可以获取提示.active = false;
    提示跳动.play();
}

bool VKR_UI_角色面板::设置角色相关信息(int 玩家几, int 强制显示装备几)
{
    VKR_角色属性总控& 总督 = *网络数据调用;
    const auto& 记录 = 总督.玩家全局信息存储[玩家几];
    const int 等级 = 总督.战况(玩家几).玩家当前等级;
    总督.当前玩家几是被诅咒状态[玩家几] ? 自身装备变为诅咒状态() : 自身装备清除诅咒状态();
    点击取消角色面板恢复正常显示状态();
    设置文字语言();
    // Set before 设置装备栏 runs, which reads the slot from here and not from an argument.
    当前是玩家几的数据 = 玩家几;

    // Rows count from 0 in the panel and from 1 in the talent texts, where 1 and 2 tell left from
    // right.
    for (int 行 = 0; 行 < 3; ++行) {
        对应天赋树设置.左侧天赋技能介绍[行].text = 天赋树内容调用返回->天赋树内容返回(记录.jsmc, 1, 行 + 1);
        对应天赋树设置.右侧天赋技能介绍[行].text = 天赋树内容调用返回->天赋树内容返回(记录.jsmc, 2, 行 + 1);
    }
    对应天赋树设置.玩家天赋状态初始设置(等级, 玩家几, 记录.tfsxz.get(0, -1), 记录.tfsxz.get(1, -1), 记录.tfsxz.get(2, -1));
    const bool 可选天赋 = 玩家几 == 0 && 可以选择天赋(等级, 记录.tfsxz);
    天赋可以获取提示.active = 可选天赋;

    设置装备栏(强制显示装备几);
    const 角色信息& 英雄 = 读取角色信息(记录.jsmc);
    英雄名称.text = 英雄.显示名称();
    设置流派显示状态(英雄.VKR_推荐流派代号.get(0, -1), 英雄.VKR_推荐流派代号.get(1, -1));
    角色立绘.sprite = 英雄头像(记录.jsmc);
    角色立绘.state = 玩家几 == 0 ? "own" : "";
    被动技能.sprite = 角色技能图标调用->图片返回(记录.jsmc, 1);
    大招技能.sprite = 角色技能图标调用->图片返回(记录.jsmc, 2);
    玩家账号名称.text = 记录.wjmc;
    return 可选天赋;
}

void VKR_UI_角色面板::设置装备栏(int 强制显示装备几)
{
    const auto& 记录 = 网络数据调用->玩家全局信息存储[当前是玩家几的数据];
    for (int i = 0; i < 装备.size(); ++i) {
        // The forced slot counts from 1: with 2, the slot at i = 1 shows the stored choice, while
        // the others show what is in effect. With 0 no slot matches.
        const int 代号 = 强制显示装备几 == i + 1 ? 记录.zbxz.get(i, -1) : 网络数据调用->当前生效装备(当前是玩家几的数据, i);
        // The fourth slot shares the pictures of the third: i = 3 gives min(4, 3) = 3.
        装备[i].sprite = 代号 >= 0 ? 装备图标调用->装备图片返回(std::min(i + 1, 3), 代号) : nullptr;
        // A missing picture hides the slot just as a missing item does, and the label then shows a
        // round.
        装备[i].active = 装备[i].sprite != nullptr;
        装备显示开关[i].text = 装备[i].active ? "" : std::to_string(网络数据调用->装备生效回合(i));
        装备显示开关[i].state = 有商人来访(记录.jsmc) ? "" : "barred";
    }
    // The fourth slot announces no round: its label is active only together with an item.
    装备显示开关[3].active = 装备[3].active;
}

void VKR_UI_角色面板::设置流派显示状态(int 第一推荐流派, int 第二推荐流派)
{
    for (auto [标志, 流派] : {std::pair{&推荐流派01, 第一推荐流派}, {&推荐流派02, 第二推荐流派}}) {
        标志->active = 流派 != -1;
        if (流派 != -1)
            标志->设置流派显示(流派);
    }
}

void VKR_UI_角色面板::点击了角色面板()
{
    展开.restart();
    播放场景音效("音效/面板展开", 0.5f);
    设置详情开启(true);
    // The icons are children of 底板, not of 详情, so activating the details does not bring them
    // along.
    移入详情(被动技能, 技能行[0]);
    移入详情(大招技能, 技能行[1]);
    展示遗物();
    展示装备();
    展示技能();
}

// With its details the panel lies over the rest of the match.
void VKR_UI_角色面板::设置详情开启(bool 开启)
{
    遮挡.active = 详情.active = 开启;
    layer = 开启 ? engine::Layer::page : engine::Layer::hud;
}

void VKR_UI_角色面板::移入详情(engine::Node& 图标, float 行高)
{
    // Angle 0 straightens the skill icons, which lean by 10 and 5 in the compact form.
    移动(图标, {详情.position.x + 详情图标列, 详情.position.y + 行高}, 0);
}

void VKR_UI_角色面板::设置文字语言()
{
    写(点击选择命轮text, {"点击选择命轮", "Click！"});
    写(角色命轮text, {"角色命轮", "Character Fate", 85, 65});
    for (auto* 介绍 : {&被动技能介绍text, &主动技能介绍text})
        介绍->font_size = 双语(30.0f, 25.0f);
    for (auto* 名称 : {&被动技能名称, &大招技能名称})
        名称->font_size = 双语(27.0f, 25.0f);
}

void VKR_UI_角色面板::展示遗物()
{
    const VKR_角色属性总控& 总督 = *网络数据调用;
    for (int i = 0; i < 遗物.size(); ++i) {
        const int 代号 = 总督.当前生效遗物(当前是玩家几的数据, i);
        const bool 显示 = 代号 != -1;
        遗物[i].active = 显示;
        if (!显示)
            continue;
        const bool 是鼠鼠 = 携带鼠鼠(总督, 当前是玩家几的数据);
        遗物图片[i].sprite = 是鼠鼠 ? 装备图标调用->鼠鼠图片返回(i + 1, 代号) : 装备图标调用->遗物图片返回(i + 1, 代号);
        遗物名称[i].text = 是鼠鼠 ? 装备图标调用->鼠鼠显示名称(i + 1, 代号) : 装备图标调用->返回遗物名称(i + 1, 代号);
    }
}

engine::Parts<engine::Text, 3>& VKR_UI_角色面板::额外属性(int 装备几)
{
    return 装备几 == 0 ? 装备额外属性介绍text01 : 装备几 == 1 ? 装备额外属性介绍text02 : 装备额外属性介绍text03;
}

void VKR_UI_角色面板::展示装备()
{
    // Only the first three slots have rows in the details; the fourth stays on the panel.
    for (int i = 0; i < 3; ++i) {
        const int 代号 = 网络数据调用->当前生效装备(当前是玩家几的数据, i);
        装备介绍text[i].state = 代号 == -1 ? "" : "owned";
        装备名称[i].text = 代号 == -1 ? "" : 装备图标调用->返回装备名称(i + 1, 代号);
        if (代号 == -1)
            continue;
        移入详情(装备显示开关[i], 装备行[i]);
        移入详情(装备[i], 装备行[i]);
        const std::string 简介 = 装备图标调用->返回物品("装备", i + 1, 代号).简介;
        // Without a line break find returns npos, and substr keeps the whole text.
        打字(装备介绍text[i], 简介.substr(0, 简介.find('\n'))); // there is no room for the Chinese after the English
        const auto 属性 = 装备图标调用->返回装备属性(i + 1, 代号);
        for (int 行 = 0; 行 < 3; ++行)
            额外属性(i)[行].text = 属性[行];
    }
}

// The numbers of an ultimate grow with the fighter on screen.
void VKR_UI_角色面板::展示技能()
{
    const VKR_角色属性总控& 总督 = *网络数据调用;
    const std::string& 英雄 = 总督.玩家全局信息存储[当前是玩家几的数据].jsmc;
    const int 场地 = 总督.当前是在场地几页面;
    // Two units belong to a field, the right one first: field 1 uses indices 0 and 1, field 2 uses
    // 2 and 3. A bonus of 50 percent becomes 0.5. At field 0 the index would fall below 0, so the
    // bonus is simply 0.
    const float 大招提升 = 场地 >= 1 ? float(总督.所有玩家控制[左1右0 + 2 * 场地 - 2]->大招提升百分比) / 100 : 0;
    打字(被动技能介绍text, 角色技能图标调用->技能解释返回(英雄, 1, 大招提升));
    打字(主动技能介绍text, 角色技能图标调用->技能解释返回(英雄, 2, 大招提升));
    被动技能名称.text = 角色技能图标调用->返回技能名称(英雄, 1);
    大招技能名称.text = 角色技能图标调用->返回技能名称(英雄, 2);
}

void VKR_UI_角色面板::点击取消角色面板恢复正常显示状态()
{
    播放场景音效("音效/面板收起", 0.5f);
    for (auto* 文字 : {&被动技能介绍text, &主动技能介绍text, &被动技能名称, &大招技能名称})
        清空(*文字);
    // The relics need no reset, being children of 详情 and hidden with it.
    for (int i = 0; i < 3; ++i) {
        清空(装备介绍text[i]);
        装备名称[i].text.clear();
        for (auto& 属性 : 额外属性(i))
            属性.text.clear();
        移动(装备显示开关[i], 装备位置[i], 0);
        移动(装备[i], 装备位置[i], 0);
    }
    移动(被动技能, 技能位置[0], 10);
    移动(大招技能, 技能位置[1], 5);
    设置详情开启(false);
}

void VKR_UI_角色面板::最初是数据更新属性数据(const std::string& 初始角色)
{
    const 角色信息& 英雄 = 读取角色信息(初始角色);
    攻击text.text = fmt::format("{}", 英雄.VKR_基础攻击力);
    攻速text.text = fmt::format("{}", 英雄.VKR_攻击速度);
    暴击率text.text = fmt::format("{}", 英雄.VKR_暴击率);
    闪避率text.text = fmt::format("{}", 英雄.VKR_闪避率);
    当前数据.fill(
        std::numeric_limits<int>::min()); // the fight's own figures replace them, even those that the last fight ended with
}

void VKR_UI_角色面板::回到营地更新基础数据(int 基础攻击, float 攻击速度, int 暴击率, int 闪避率)
{
    // Kept in the units of 更新数据几, with speed cut to tenths: 1.25 becomes 12 and shows as 1.2. An
    // update with the same figures then changes nothing.
    当前数据 = {{基础攻击, int(攻击速度 * 10), 暴击率, 闪避率}};
    攻击text.text = std::to_string(基础攻击);
    攻速text.text = 一位小数(int(攻击速度 * 10));
    暴击率text.text = std::to_string(暴击率);
    闪避率text.text = std::to_string(闪避率);
}

void VKR_UI_角色面板::更新数据几(int 数据几, int 玩家几)
{
    const VKR_战斗UI控制角色& 角色 = *网络数据调用->所有玩家控制[玩家几];
    // The order must match 当前数据, 文字 and 拇指, which share the index.
    const int 新数据[] = {int(角色.计算当前攻击伤害()), int(角色.角色_spine动画.time_scale * 10), int(角色.暴击率),
        int(角色.闪避率 + 角色.LLSS_临时增加闪避率)};
    // Compared after the cut to whole numbers, so a critical rate going from 12.3 to 12.8 moves
    // nothing.
    if (新数据[数据几] == 当前数据[数据几])
        return;
    当前数据[数据几] = 新数据[数据几];
    engine::Text* 文字[] = {&攻击text, &攻速text, &暴击率text, &闪避率text};
    文字[数据几]->text = 数据几 == 1 ? 一位小数(新数据[1]) : std::to_string(新数据[数据几]);
    // Ends a swing still under way, so that the new one starts from -5 and springs past 0 before
    // it settles.
    engine::kill_tweens(拇指[数据几]);
    拇指[数据几].rotation = {0, 0, -5};
    tween(拇指[数据几]).rotate(0, 0.3).ease(engine::Ease::out_back);
}

void VKR_UI_角色面板::自身装备变为诅咒状态()
{
    诅咒显示开关.active = true;
    for (auto& 图片 : 装备)
        图片.material.name = "诅咒材质";
}

void VKR_UI_角色面板::自身装备清除诅咒状态()
{
    诅咒显示开关.active = false;
    for (auto& 图片 : 装备)
        图片.material = {};
}

// The player is read at the press, so the handlers bound in created follow a change of player.
void VKR_UI_角色面板::点击自身装备(int 位置几) { 网络数据调用->外部点击装备(当前是玩家几的数据, 位置几); }
void VKR_UI_角色面板::点击自身遗物(int 位置几) { 网络数据调用->外部点击遗物(当前是玩家几的数据, 位置几); }
