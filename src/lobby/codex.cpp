/*
 * Drives the tabbed codex pages for heroes, schools, equipment and relics, with one container for
 * the lobby and one for use in a match. A tab click switches the other panels off, switches its
 * own on and calls that panel's opening method. Equipment and relics share a base that paints the
 * tier buttons and heading; the derived page then fills its cells, but only if the base accepted
 * the tier. Tabs count from 0 in the lobby codex and from 1 in the match switcher; tiers count
 * from 1.
 */
#include "lobby/codex.h"

#include "items/catalogue.h"
#include "lobby/codex_heroes.h"
#include "lobby/codex_skills.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

// Stands outside the unnamed namespace because the header declares it for the signature of 选择阶级.
struct 阶级说明 {
    Words 名称, 出现回合, 兔裁判时;
    engine::Color 颜色;
};

namespace {

constexpr engine::Color 一阶色{"#6DD487"}, 二阶色{"#51ACCF"}, 三阶色{"#E0AE4E"};

// Index 0 is tier 1. With 兔裁判 as referee the rounds are 4, 8 and 12 instead of 5, 10 and 15.
constexpr 阶级说明 装备阶级[3] = {
    {{"初级装备", "Beg."}, {"(第五回合出现)", "(Appears in rd 5)"}, {"(第四回合出现)", "(Appears in rd 4)"}, 一阶色},
    {{"高级装备", "Adv."}, {"(第十回合出现)", "(Appears in rd 10)"}, {"(第八回合出现)", "(Appears in rd 8)"}, 二阶色},
    {{"传说装备", "Leg."}, {"(第十五回合出现)", "(Appears in rd 15)"}, {"(第十二回合出现)", "(Appears in rd 12)"}, 三阶色}};
constexpr 阶级说明 遗物阶级[3] = {
    {{"一阶遗物", "1st"}, {"(第三回合出现)", "(Appears in rd 3)"}, {"(第三回合出现)", "(Appears in rd 3)"}, 一阶色},
    {{"二阶遗物", "2nd"}, {"(第八回合出现)", "(Appears in rd 8)"}, {"(第六回合出现)", "(Appears in rd 6)"}, 二阶色},
    {{"三阶遗物", "3rd"}, {"(第十三回合出现)", "(Appears in rd 13)"}, {"(第十回合出现)", "(Appears in rd 10)"}, 三阶色}};

constexpr engine::Color 白色, 黑色{0, 0, 0}, 灰色{"#787878"}, 橙色{"#FFB123"}, 黄色{"#FFBC00"};

} // namespace

// The buttons are repainted before the tier is checked, so a tier outside 1 to 3 leaves all three
// grey and the heading as it was. Tier 2 highlights button 1 and reads entry 1 of the table.
bool 图鉴阶级页面::选择阶级(int 阶级几, const 阶级说明 (&说明)[3])
{
    轻点击声();
    for (int i = 0; i < 按钮颜色.size(); ++i) {
        写(按钮文字[i], 说明[i].名称);
        按钮颜色[i].color = 按钮文字[i].color = i + 1 == 阶级几 ? 橙色 : 灰色;
        按钮颜色[i].state = i + 1 == 阶级几 ? "chosen" : "";
    }
    if (阶级几 < 1 || 阶级几 > 3)
        return false;
    const 阶级说明& tier = 说明[阶级几 - 1];
    装备等级.text = 双语(tier.名称) + std::string(":");
    装备等级.color = tier.颜色;
    // 在对局中 is tested first, so the referee is looked up only during a match.
    写(出现回合, 在对局中 && 总督调用->本轮裁判选择编号是几 == 兔裁判 ? tier.兔裁判时 : tier.出现回合);
    按钮动态[阶级几 - 1].restart();
    return true;
}

VKR_05_图鉴装备显示总控制::VKR_05_图鉴装备显示总控制(engine::Node* parent, std::string name)
    : 图鉴阶级页面(parent, std::move(name))
{
    for (int i = 0; i < 按钮颜色.size(); ++i)
        按钮颜色[i].on_click = [this, i] { 点击装备阶级几(i + 1); };
}

void VKR_05_图鉴装备显示总控制::点击装备阶级几(int 阶级几)
{
    if (!选择阶级(阶级几, 装备阶级))
        return;
    const int count = 装备调用依据->装备数量(阶级几);
    // The loop runs over the cells and not the items, so cells left from a larger tier are
    // switched off.
    for (int i = 0; i < 装备单独控制.size(); ++i) {
        装备单独控制[i].active = i < count;
        if (i < count)
            装备单独控制[i].设置装备显示(阶级几, i, false);
    }
}

VKR_05_图鉴遗物显示总控制::VKR_05_图鉴遗物显示总控制(engine::Node* parent, std::string name)
    : 图鉴阶级页面(parent, std::move(name))
{
    for (int i = 0; i < 按钮颜色.size(); ++i)
        按钮颜色[i].on_click = [this, i] { 点击遗物阶级几(i + 1); };
}

void VKR_05_图鉴遗物显示总控制::点击遗物阶级几(int 阶级几)
{
    if (!选择阶级(阶级几, 遗物阶级))
        return;
    const int count = 遗物调用依据->遗物数量(阶级几);
    for (int i = 0; i < 遗物单独控制.size(); ++i) {
        遗物单独控制[i].active = i < count;
        if (i < count)
            遗物单独控制[i].设置遗物显示(阶级几, i, false);
    }
}

VKR_00_外部面板图鉴统计::VKR_00_外部面板图鉴统计(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 按钮颜色.size(); ++i)
        按钮颜色[i].on_click = [this, i] { 点击位置几(i); };
}

// Hides all four panels and opens none; 点击位置几 runs it first so that the tab chosen before does not
// stay lit.
void VKR_00_外部面板图鉴统计::初始状态()
{
    constexpr Words tabs[4] = {{"角色", "Hero"}, {"流派", "Build"}, {"装备", "Gear"}, {"遗物", "Rel"}};
    角色面板->active = 流派控制->active = 装备控制->active = 遗物控制->active = false;
    写(返回text, {"返回", "Back"});
    写(图鉴text, {"图鉴", ""});
    for (int i = 0; i < 按钮颜色.size(); ++i) {
        写(字体颜色[i], tabs[i]);
        按钮颜色[i].color = 黑色;
        按钮颜色[i].state.clear();
        字体颜色[i].color = 白色;
    }
}

void VKR_00_外部面板图鉴统计::点击位置几(int 位置几)
{
    初始状态();
    按钮颜色[位置几].color = 白色;
    按钮颜色[位置几].state = "chosen";
    字体颜色[位置几].color = 黑色;
    switch (位置几) {
    case 0: 角色面板->active = true; return 角色面板->初始创建();
    case 1: 流派控制->active = true; return 流派控制->设置面板初始化位置();
    case 2: 装备控制->active = true; return 装备控制->点击装备阶级几(1);
    case 3: 遗物控制->active = true; return 遗物控制->点击遗物阶级几(1);
    }
}

// The hero tab must open first: 初始创建 builds the hero list and shows all heroes, and only then can
// 相册点击过来 turn to the page of the wanted one.
void VKR_00_外部面板图鉴统计::点击显示角色图鉴面板(int 显示角色编号)
{
    点击位置几(0);
    角色面板->相册点击过来(显示角色编号);
    show(*this, 0.5);
    hide(*返回角色相册页面, 0.5);
}

void VKR_00_外部面板图鉴统计::点击返回关闭当前页面()
{
    hide(*this, 0.5);
    if (开始页面->当前选择模块 == VKR_登录页面操控::图鉴)
        开始页面->点击返回主页面(); // it was opened from the home page
    else
        show(*返回角色相册页面, 0.5);
}

void VKR_00_外部面板图鉴统计::点击关闭可能开启的数据页面() { hide(*this, 0.5); }

VKR_流派_装备_神器切换::VKR_流派_装备_神器切换(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 按钮底.size(); ++i)
        按钮底[i].on_click = [this, i] { 点击了位置几(i + 1); };
}

// Case 1 only jumps to school 0; it does not refill the rows as 设置面板初始化位置 does.
void VKR_流派_装备_神器切换::点击了位置几(int 位置几)
{
    constexpr Words tabs[3] = {{"流派", "Bulid"}, {"装备", "Gear"}, {"遗物", "Rel"}};
    写(流派显示关闭->全部text, {"全部", "All", 55, 45});
    写(流派显示关闭->本局text, {"本局", "Game", 55, 45});
    轻点击声();
    流派显示关闭->active = 位置几 == 1;
    装备显示关闭->active = 位置几 == 2;
    遗物显示关闭->active = 位置几 == 3;
    for (int i = 0; i < 按钮底.size(); ++i) {
        写(按钮名称[i], tabs[i]);
        按钮底[i].color = i + 1 == 位置几 ? 黄色 : 黑色;
        按钮底[i].state = i + 1 == 位置几 ? "chosen" : "";
        按钮名称[i].color = i + 1 == 位置几 ? 黄色 : 白色;
    }
    switch (位置几) {
    case 1: 流派显示关闭->点击流派按钮几(0); break;
    case 2: 装备显示关闭->点击装备阶级几(1); break;
    case 3: 遗物显示关闭->点击遗物阶级几(1); break;
    // Leaves before the restart below, whose index would be out of range for an unknown tab.
    default: return;
    }
    按钮动态[位置几 - 1].restart();
}
