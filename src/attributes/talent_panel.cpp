/*
 * Shows a player's three rows of talents and lets the local player choose in the lowest open row
 * that has no choice yet. Level and choices are stored first, then 设置该角色天赋状态 redraws the tree from
 * them; opening the tree and choosing a talent run the same redraw. Within it 更新可选天赋 must come
 * first, because the looks of the rows and the instruction depend on whether it left the choice
 * buttons interactable. The level is kept in the linked label and read back from its text.
 */
#include "attributes/talent_panel.h"

#include "hud/character_panel.h"
#include "match/controller.h"
#include "ui_text/language.h"

#include <fmt/format.h>

using engine::Color;
using engine::tween;

namespace {

constexpr Color 未选文字 = "#A4A4A4", 已选文字 = "#FFCD2F";
constexpr Color 灯灭 = "#505050", 灯可选择 = "#0050FF", 灯全选 = "#FFC800";
constexpr Color 未解锁 = "#000000", 已解锁 = "#FFFFFF", 全部选完 = "#7AC8FF";

} // namespace

void VKR_天赋树情况设置调用::created()
{
    左侧技能选择button.on_click = [this] { 点击左侧天赋选择(); };
    右侧技能选择button.on_click = [this] { 点击右侧天赋选择(); };
    遮挡控制.on_click = [this] { 关闭天赋界面(); };
    engine::hide(遮挡控制);
    scale = {0, 0, 0};
    面板.scale.x = 右侧 ? 1 : -1; // the words stay readable in a mirrored tree
}

void VKR_天赋树情况设置调用::玩家天赋状态初始设置(
    int 玩家等级, int 玩家几, int 等级5天赋选择, int 等级10天赋选择, int 等级15天赋选择)
{
    const float 字号 = 角色面板数据调用->网络数据调用->当前设置语言编号 == 0 ? 40 : 30;
    for (auto* 文字 : {&左侧技能选择介绍, &右侧技能选择介绍})
        文字->font_size = 字号;
    for (int 行 = 0; 行 < 3; ++行)
        左侧天赋技能介绍[行].font_size = 右侧天赋技能介绍[行].font_size = 字号;
    是玩家 = 玩家几 == 0;
    const int 选择[] = {等级5天赋选择, 等级10天赋选择, 等级15天赋选择};
    // A choice above the player's level is ignored and a stored -1 becomes 0, the value that the
    // redraw takes for an empty row.
    for (int 行 = 0; 行 < 3; ++行)
        天赋选择状态[行] = 玩家等级 >= 天赋等级(行) ? std::max(选择[行], 0) : 0;
    获取玩家当前等级->text = std::to_string(玩家等级);
    设置该角色天赋状态();
}

void VKR_天赋树情况设置调用::设置该角色天赋状态()
{
    const int 等级 = 获取玩家当前等级->number();
    // Tints started by an earlier redraw would otherwise run on over the colours set from here on.
    engine::kill_tweens(装饰光);
    for (auto* 标记 : {&级别5解锁, &级别10解锁, &级别15解锁}) {
        engine::kill_tweens(*标记);
        标记->color = 未解锁;
    }
    for (int 行 = 0; 行 < 3; ++行)
        左侧天赋技能介绍[行].color = 右侧天赋技能介绍[行].color = 未选文字;
    更新可选天赋(等级);
    更新各行外观(等级);
    更新说明();
}

void VKR_天赋树情况设置调用::更新可选天赋(int 玩家等级)
{
    if (是玩家 && 玩家等级 < 天赋等级(0)) {
        关闭天赋升级选择();
        装饰光.color = 灯灭;
        return;
    }
    // At level 12 with the choices {1, 0, 0}, row 1 turns gold and row 2 is offered, which ends
    // the method. For another player the loop does not run at all, so his tree goes straight to
    // the view without buttons.
    for (int 行 = 0; 是玩家 && 行 < 3 && 玩家等级 >= 天赋等级(行); ++行) {
        if (天赋选择状态[行] == 0)
            return 开启天赋升级选择(行 + 1);
        显示已选天赋(行 + 1);
    }
    面板非可操控状态更新();
}

// The rows here and their marks on the character panel's wheel.
void VKR_天赋树情况设置调用::更新各行外观(int 玩家等级)
{
    for (int 行 = 0; 行 < 3; ++行) {
        const int 选择 = 天赋选择状态[行];
        const char* 未选状态 = 玩家等级 < 天赋等级(行) ? "locked" : "";
        // The button has to be asked as well, since 当前选择的是下方数第几行 keeps its last value when nothing
        // is offered.
        if (左侧技能选择button.interactable && 当前选择的是下方数第几行 == 行 + 1)
            未选状态 = "offered";
        左侧天赋技能介绍[行].state = 选择 == 1 ? "chosen" : 未选状态;
        右侧天赋技能介绍[行].state = 选择 == 2 ? "chosen" : 未选状态;
        角色面板数据调用->命轮标记[行].state = 选择 != 0 ? "chosen" : 未选状态;
    }
}

void VKR_天赋树情况设置调用::更新说明()
{
    // The index of the first row without a choice, or 3 when there is none. {1, 2, 0} gives 2, so
    // the last text below names level 15; the check for 3 before it keeps 天赋等级 within the three
    // rows.
    const int 下一行 = int(std::ranges::find(天赋选择状态, 0) - 天赋选择状态.begin());
    角色面板数据调用->命轮.state = 左侧技能选择button.interactable ? "waiting" : "";
    面板.state = 下一行 == 3 ? "complete" : "";
    if (左侧技能选择button.interactable)
        写(说明, {"二选一，选定后不能更改", "Choose one of the two. The choice is final."});
    else if (!是玩家)
        写(说明, {"该玩家选择的天赋以金色标出", "This player's talents are marked in gold."});
    else if (下一行 == 3)
        写(说明, {"三项天赋均已选定", "All three talents are chosen."});
    else
        说明.text =
            fmt::format(fmt::runtime(双语("升到{}级即可选择天赋", "Reach level {} to choose a talent.")), 天赋等级(下一行));
}

void VKR_天赋树情况设置调用::显示已选天赋(int 行数)
{
    if (天赋选择状态[行数 - 1] == 1)
        左侧天赋技能介绍[行数 - 1].color = 已选文字;
    if (天赋选择状态[行数 - 1] == 2)
        右侧天赋技能介绍[行数 - 1].color = 已选文字;
}

void VKR_天赋树情况设置调用::开启天赋升级选择(int 下方数第几行)
{
    装饰光.color = 灯可选择;
    当前选择的是下方数第几行 = 下方数第几行;
    engine::Image* 标记[] = {&级别5解锁, &级别10解锁, &级别15解锁};
    // The rows below the offered one are open too, so their marks light up with it.
    for (int 行 = 0; 行 < 下方数第几行; ++行)
        标记[行]->color = 已解锁;
    左侧技能选择button.interactable = 右侧技能选择button.interactable = true;
    左侧彩虹条.active = 右侧彩虹条.active = false;
    // The buttons repeat the words of the offered row, whose number counts from 1 while the lists
    // count from 0.
    左侧技能选择介绍.text = 左侧天赋技能介绍[下方数第几行 - 1].text;
    右侧技能选择介绍.text = 右侧天赋技能介绍[下方数第几行 - 1].text;
}

void VKR_天赋树情况设置调用::关闭天赋升级选择()
{
    左侧技能选择button.interactable = 右侧技能选择button.interactable = false;
    左侧彩虹条.active = 右侧彩虹条.active = true;
    左侧技能选择介绍.text.clear();
    右侧技能选择介绍.text.clear();
    角色面板数据调用->天赋可以获取提示.active = false;
}

// Somebody else's talents, or nothing left to choose.
void VKR_天赋树情况设置调用::面板非可操控状态更新()
{
    const int 玩家等级 = 获取玩家当前等级->number();
    // For the local player the last row stands for all three, since it is offered only after the
    // other two have been chosen.
    const bool 全部选择 = 玩家等级 >= 天赋等级(2) && 天赋选择状态[2] != 0;
    tween(装饰光).tint(全部选择 ? 灯全选 : 灯灭, 0.2);
    engine::Image* 标记[] = {&级别5解锁, &级别10解锁, &级别15解锁};
    for (int 行 = 0; 行 < 3; ++行) {
        if (玩家等级 >= 天赋等级(2))
            tween(*标记[行]).tint(全部选择 ? 全部选完 : 已解锁, 0.2);
        else if (玩家等级 >= 天赋等级(行))
            标记[行]->color = 已解锁;
        显示已选天赋(行 + 1);
    }
    关闭天赋升级选择();
}

void VKR_天赋树情况设置调用::点击左侧天赋选择() { 选择天赋(1); }
void VKR_天赋树情况设置调用::点击右侧天赋选择() { 选择天赋(2); }

void VKR_天赋树情况设置调用::选择天赋(int 左1右2)
{
    VKR_角色属性总控& 总督 = *角色面板数据调用->网络数据调用;
    总督.点击命盘局外属性成长调用(左1右2, 当前选择的是下方数第几行);
    // The choice is stored here for the redraw and in tfsxz for the match. Both must happen before
    // the redraw below, which may move 当前选择的是下方数第几行 on to the next row.
    天赋选择状态[当前选择的是下方数第几行 - 1] = 左1右2;
    总督.玩家全局信息存储[0].tfsxz[当前选择的是下方数第几行 - 1] = 左1右2;
    总督.设置玩家当前场景内血量上限();
    设置该角色天赋状态();
    左侧技能选择button.interactable = 右侧技能选择button.interactable = false; // a second press must not choose from a row unseen
    // If another row is open, this second redraw makes the buttons interactable again.
    after(0.7, &VKR_天赋树情况设置调用::设置该角色天赋状态);
}

void VKR_天赋树情况设置调用::点击展开天赋界面()
{
    开启关闭状态 = true;
    开启遮挡();
    tween(*this).scale(engine::Vec3{右侧 ? 1.0f : -1.0f, 1, 1}, 0.2);
    设置该角色天赋状态();
}

void VKR_天赋树情况设置调用::关闭天赋界面()
{
    开启关闭状态 = false;
    if (!另一个天赋开启状态->开启关闭状态)
        关闭遮挡();
    tween(*this).scale(0, 0.2);
}

void VKR_天赋树情况设置调用::开启遮挡() { engine::show(遮挡控制, 0.2); }
void VKR_天赋树情况设置调用::关闭遮挡() { engine::hide(遮挡控制, 0.2); }
