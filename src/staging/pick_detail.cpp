/*
 * Fills and drives two displays beside the hero cards. The first looks up a hero's figures,
 * talents, skills and key words by the hero's name and puts them into a panel that fades in and
 * out. The second keeps up to two chosen schools: outside the limit-break step a tap shows a
 * school's name for a while, and within it a tap toggles the school. The second choice forms the
 * card and writes it to the controller, and dropping below two hides the card again.
 */
#include "staging/pick_detail.h"

#include "attributes/hero.h"
#include "attributes/hero_texts.h"
#include "attributes/talent_panel.h"
#include "engine/layout.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "staging/pick_detail_table.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

using engine::tween;

namespace {

角色关键词 返回关键词(std::string_view 角色名字)
{
    // A hero without a row gets three empty strings, which hide both tips through 设置解析.
    for (const 角色关键词& row : 角色关键词表)
        if (row.角色 == 角色名字)
            return row;
    return {"", "", ""};
}

// Each of these heroes has a companion of its own; all others show the common one.
const char* 返回召唤物(std::string_view 角色名字)
{
    if (角色名字 == "史莱姆王")
        return "召唤物/5";
    if (角色名字 == "机统")
        return "召唤物/7";
    if (角色名字 == "鹿大师")
        return "召唤物/8";
    if (角色名字 == "骑士长")
        return "召唤物/9";
    return "召唤物/1";
}

void 设置解析(VKR_UI常规信息解析设置& tip, const std::string& 关键词)
{
    tip.active = !关键词.empty();
    if (tip.active)
        tip.设置解析内容为(关键词);
}

} // namespace

void VKR_00_选人展开详细内容面板::created()
{
    alpha = 0;
    takes_input = false;
}

void VKR_00_选人展开详细内容面板::设置显示内容(const std::string& 角色名字)
{
    tween(*this).fade(1, 0.5);
    takes_input = true;

    const 角色信息& 信息 = 读取角色信息(角色名字);
    属性词条text[0].text = fmt::format("{}", 信息.VKR_生命上限);
    属性词条text[1].text = fmt::format("{}", 信息.VKR_基础攻击力);
    属性词条text[2].text = fmt::format("{}", 信息.VKR_攻击速度);
    属性词条text[3].text = fmt::format("{}", 信息.VKR_暴击率);
    属性词条text[4].text = fmt::format("{}", 信息.VKR_闪避率);
    // Sizes, turns and fonts follow the language, so they are set afresh each time a hero is
    // shown.
    更新语言文字();
    能量回复速度.text = fmt::format("{}{}", 信息.VKR_能量值回复速度, 双语("/秒", "/s"));

    角色关键词 关键词 = 返回关键词(角色名字);
    // The tips take the entries in reverse: the first tip shows 第二, the second 第一.
    设置解析(提示tips[0], 关键词.第二);
    设置解析(提示tips[1], 关键词.第一);
    for (int i : {0, 1}) // a lone one stands in the middle
        提示tips[i].position.x = 提示tips[1 - i].active ? engine::laid_out(提示tips[i]).x : 0;

    底部大框.rotation = {0, -8, 0};
    tween(底部大框).rotate({0, 2, 0}, 0.2);

    for (int i = 0; i < 天赋级别.size(); ++i)
        天赋级别[i].text = fmt::format("LV.{}", 天赋等级(i));
    // Talents run left, right, row by row: i = 3 asks for column 3 % 2 + 1 = 2 of row 3 / 2 + 1 =
    // 2.
    for (int i = 0; i < 天赋内容.size(); ++i)
        天赋内容[i].text = 角色天赋调用->天赋树内容返回(角色名字, i % 2 + 1, i / 2 + 1);

    被动技能图片.sprite = 技能图标调用->图片返回(角色名字, 1);
    主动技能图片.sprite = 技能图标调用->图片返回(角色名字, 2);
    被动名称.text = 技能图标调用->返回技能名称(角色名字, 1);
    主动名称.text = 技能图标调用->返回技能名称(角色名字, 2);
    被动技能详细介绍.text = 技能图标调用->技能解释返回(角色名字, 1, 0);
    主动技能详细介绍.text = 技能图标调用->技能解释返回(角色名字, 2, 0);
    特殊召唤介绍.text = 技能图标调用->特殊召唤解释返回(角色名字);

    特殊召唤展示.reset(engine::load<engine::SkeletonData>(返回召唤物(角色名字)));
    特殊召唤展示.play("DaiJi", true);
}

void VKR_00_选人展开详细内容面板::更新语言文字()
{
    static constexpr Words 属性名称[] = {
        {"生命：", "HP："}, {"攻击：", "Atk："}, {"攻速：", "Spd："}, {"暴击：", "Cirt："}, {"闪避：", "Dg："}};
    for (int i = 0; i < 拇指提示.size(); ++i)
        写(拇指提示[i], 属性名称[i]);
    写(大招text, {"大招", "ult"});
    写(被动text, {"被动", "Pssv"});
    写(召唤text, {"召唤", "smn", 25, 20});
    if (当前语言() == 0)
        召唤text.size = {30, 200};
    for (engine::Text* 名称 : {&被动名称, &主动名称}) {
        名称->size = {双语(30.0f, 200.0f), 200};
        名称->rotation = {0, 0, 双语(0.0f, 90.0f)};
        名称->font_size = 双语(25.0f, 20.0f);
    }
    for (engine::Text* 介绍 : {&被动技能详细介绍, &主动技能详细介绍, &特殊召唤介绍})
        介绍->font_size = 双语(30.0f, 22.0f);
}

void VKR_00_选人展开详细内容面板::关闭内容显示()
{
    特殊召唤展示.play("DaiJi", false);
    tween(*this).fade(0, 0.5);
    takes_input = false;
}

void VKR_00_选人阶段点击本轮流派提示::created()
{
    engine::set_pop_up(提示动画, 0.2f);
    engine::set_swing(小翅膀动画, 4, 0.4f);
    提示气泡.active = false;
    初始化();
}

void VKR_00_选人阶段点击本轮流派提示::初始化()
{
    激活流派 = {-1, -1};
    累计激活数量 = 0;
    是破限回合 = false;
    // The links may still be empty when created() calls this, hence the test of each.
    for (int k = 0; k < int(流派调用.size()); ++k)
        if (流派调用[k])
            标记流派(k, false);
    内容提示.active = false;
    破限卡隐藏关闭.active = false;
    小翅膀.active = false;
}

void VKR_00_选人阶段点击本轮流派提示::进入破限回合开始选择()
{
    是破限回合 = true;
    提示气泡.active = false;
    写(内容提示, {"点击上方的流派来选择，再点一次取消", "Press a school above to choose it, and again to let it go"});
    关闭卡牌显示();
}

void VKR_00_选人阶段点击本轮流派提示::结束破限回合()
{
    // With the card already in view nothing is replayed.
    if (是破限回合 && 累计激活数量 == 2 && !破限卡隐藏关闭.active)
        激活卡牌动画(); // "reselect" had put away the card that is confirmed now
    是破限回合 = false;
}

void VKR_00_选人阶段点击本轮流派提示::标记流派(int 位置几, bool 选中) { 流派调用[位置几]->state = 选中 ? "chosen" : ""; }

void VKR_00_选人阶段点击本轮流派提示::关闭卡牌显示()
{
    // The fill goes back to 0 so that the next card's ornaments grow from nothing.
    for (auto& 图 : 装饰)
        图.fill = 0;
    破限卡隐藏关闭.active = false;
    小翅膀.active = false;
    内容提示.active = true;
    // An earlier match's card must not be confirmed in place of an unfinished one.
    确认按钮->interactable = 累计激活数量 == 2;
}

// Both schools stay chosen here; the player frees a place by tapping one of them again.
void VKR_00_选人阶段点击本轮流派提示::重新选择()
{
    播放界面音效("音效/取消流派");
    是破限回合 = true;
    关闭卡牌显示();
}

void VKR_00_选人阶段点击本轮流派提示::点击选人界面流派介绍解释(int 位置几)
{
    if (是破限回合)
        选择破限流派(位置几);
    else
        显示流派名称(位置几);
}

void VKR_00_选人阶段点击本轮流派提示::显示流派名称(int 位置几)
{
    技能简介.text = 流派调用[位置几]->当前该流派是 + ":";
    提示气泡.active = true;
    提示动画.restart();
    // The bubble slides to the tapped school, 150 apart: place 0 gives -500, place 7 gives 550.
    tween(提示气泡).move_x(150.0f * float(位置几) - 500, 0.2);
    // Restarting the wait gives a second tap its full three seconds.
    restart(&VKR_00_选人阶段点击本轮流派提示::延迟隐藏);
}

engine::Routine VKR_00_选人阶段点击本轮流派提示::延迟隐藏()
{
    co_await wait(3);
    提示气泡.active = false;
}

void VKR_00_选人阶段点击本轮流派提示::选择破限流派(int 位置几)
{
    int 流派 = 总督调用->当前可用流派[位置几];
    // The slots hold school numbers, not places in the row, so the place is translated first; -1
    // means not chosen yet.
    int 已选 = 流派 == 激活流派[0] ? 0 : 流派 == 激活流派[1] ? 1 : -1;
    if (已选 >= 0) {
        激活流派[已选] = -1;
        播放界面音效("音效/取消流派");
        标记流派(位置几, false);
        --累计激活数量;
    } else if (累计激活数量 == 2) {
        弹出提示(提示语::最多两个流派);
        // Leaves early so that the card already formed stays as it is.
        return;
    } else {
        // Fewer than two are chosen here, so if slot 0 is taken, slot 1 must be free. After
        // choosing 4 and 6 and dropping 4, the next school goes into slot 0.
        激活流派[激活流派[0] == -1 ? 0 : 1] = 流派;
        播放界面音效("音效/选择流派");
        标记流派(位置几, true);
        ++累计激活数量;
    }
    if (累计激活数量 == 2)
        激活卡牌动画();
    else
        关闭卡牌显示();
}

void VKR_00_选人阶段点击本轮流派提示::激活卡牌动画()
{
    // Sorting makes the card independent of the order of taps: 6 then 2 gives 低 = 2 and 高 = 6.
    // Both names refer to the slots themselves, so the slots must not change before the last use
    // below.
    auto [低, 高] = std::minmax(激活流派[0], 激活流派[1]);
    const engine::List<int>& 破限等级 = 总督调用->本局帐号信息.pxdj;
    总督调用->破限卡流派[0] = 低;
    总督调用->破限卡技能几[0] = 高;
    总督调用->破限卡增加等级[0] = 破限等级.get(低) + 破限等级.get(高);

    内容提示.active = false;
    破限卡隐藏关闭.active = true;
    更新卡牌.显示卡牌(低, 高, 5);
    for (auto& 图 : 装饰)
        tween(图).fill(1, 0.5);
    播放界面音效("音效/破限卡激活");
    小翅膀.active = true;
    小翅膀动画.restart();
    // This path does not pass through 关闭卡牌显示, so the button has to be enabled here.
    确认按钮->interactable = true;
}
