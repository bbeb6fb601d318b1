/*
 * Shows the codex's heroes as a grid of 21 portraits with school filters, page turning and a
 * detail panel. 初始创建 builds the hero list once, and the filter and page methods then hand each
 * portrait cell a hero and that hero's index in the full list. A clicked cell passes this index to
 * 点击角色位置几, which deselects every cell and fills the detail panel, after which the cell marks
 * itself. Because cells carry list indices and not grid places, the same click path works for
 * pages and for filtered lists.
 */
#include "lobby/codex_heroes.h"

#include "attributes/hero.h"
#include "attributes/hero_texts.h"
#include "cards/catalogue.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

using engine::load;
using engine::Sprite;
using engine::tween;

namespace {

// 每页 has to equal the number of cells in 预制体调用, which is indexed up to it. 全部角色 is the last of the
// 17 filter entries, after schools 0 to 15.
constexpr int 每页 = 21, 全部角色 = 16;

constexpr const char* 筛选标题[17] = {"攻击流角色", "恢复流角色", "中毒流角色", "生命流角色", "大招流角色", "召唤流角色",
    "暴击流角色", "闪避流角色", "冷霜流角色", "热火流角色", "破甲流角色", "护甲流角色", "金币流角色", "控制流角色", "反击流角色",
    "机械流角色", "全部角色"};
// Turns channels of 0 to 255 into 0 to 1, with a fixed alpha of 125/255, about 0.49.
constexpr engine::Color 色(int r, int g, int b) { return {float(r) / 255, float(g) / 255, float(b) / 255, 125 / 255.0f}; }

constexpr engine::Color 筛选颜色[17] = {色(219, 40, 40), 色(109, 239, 113), 色(0, 142, 32), 色(191, 175, 0), 色(0, 145, 190),
    色(190, 0, 145), 色(217, 90, 18), 色(17, 38, 217), 色(112, 198, 222), 色(255, 0, 0), 色(131, 0, 179), 色(188, 94, 0),
    色(255, 200, 0), 色(102, 26, 15), 色(75, 191, 176), 色(74, 96, 190), 色(125, 125, 125)};

constexpr engine::Color 黑色{0, 0, 0}, 白色;

// Gives the shortest digits that read back as the same float, so 0.8f shows as 0.8 without padding
// zeros.
std::string 小数(float value) { return fmt::format("{}", value); }

} // namespace

VKR_00_主页面角色头像单例::VKR_00_主页面角色头像单例(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击角色(); };
}

// 位置几更新 is the index in the full hero list. The portrait's material is not reset here; the callers
// run 关闭所有预制体 first, which does that.
void VKR_00_主页面角色头像单例::设置角色头像(const 角色信息& 导入信息, int 位置几更新)
{
    active = true;
    点击显示.active = false;
    当前是位置几 = 位置几更新;
    角色头像.sprite = 导入信息.角色头像();
    角色名称.text = 导入信息.显示名称();
}

void VKR_00_主页面角色头像单例::点击角色()
{
    // This call deselects every cell, this one included, so the highlight below has to come after
    // it.
    绑定面板->点击角色位置几(当前是位置几);
    点击显示.active = true;
    角色头像.material.name = "选中";
}

void VKR_00_主页面角色头像单例::取消选择()
{
    点击显示.active = false;
    角色头像.material = {};
}

VKR_00_外部角色统计面板::VKR_00_外部角色统计面板(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 所有流派按钮底色.size(); ++i)
        所有流派按钮底色[i].on_click = [this, i] { 点击显示流派类型角色(i); };
}

void VKR_00_外部角色统计面板::初始创建()
{
    当前页数 = 1;
    // The exchange lets the block run on the first call only. Later calls keep the list and just
    // go back to page 1 with all heroes shown.
    if (!std::exchange(初始创建判断, true)) {
        for (const std::string& name : 总督调用->玩家可以选择角色名称)
            当前所有角色导入信息.add(&读取角色信息(name));
        // Rounds up: 21 heroes give 20 / 21 + 1 = 1 page, 22 give 2.
        最大页数显示 = (当前所有角色导入信息.size() - 1) / 每页 + 1;
    }
    点击显示流派类型角色(全部角色);
}

void VKR_00_外部角色统计面板::点击显示流派类型角色(int 流派编号)
{
    当前选择显示流派类型角色 = 流派编号;
    当前流派提示.text = 筛选标题[流派编号];
    筛选英文.text = 流派编号 == 全部角色 ? "All heroes" : 角色详细面板控制.返回流派名称->_返回流派名称(流派编号) + " heroes";
    if (流派编号 == 全部角色) {
        当前页数 = 1;
        更新当前页数显示角色();
        // Opens the first hero at once, so the list must hold at least one.
        预制体调用[0].点击角色();
    } else {
        只显示流派(流派编号);
    }
    // All 17 buttons take the colour of the chosen filter. The running tween is stopped first, or
    // an earlier tint could go on pulling the button to its old colour.
    for (engine::Image& button : 所有流派按钮底色) {
        button.state.clear();
        kill_tweens(button);
        tween(button).tint(筛选颜色[流派编号], 0.2);
    }
    所有流派按钮底色[流派编号].state = "chosen";
}

// cell advances only on a match, so matching heroes 4 and 9 fill cells 0 and 1 without gaps. There
// is a single page, hence the 1/1 and the stop at 21 cells; a school without heroes leaves the
// grid empty and the detail panel as it was.
void VKR_00_外部角色统计面板::只显示流派(int 流派编号)
{
    关闭所有预制体();
    当前页数提示text.text = "1/1";
    int cell = 0;
    for (int hero = 0; hero < 当前所有角色导入信息.size() && cell < 每页; ++hero)
        if (当前所有角色导入信息[hero]->VKR_推荐流派代号.contains(流派编号))
            预制体调用[cell++].设置角色头像(*当前所有角色导入信息[hero], hero);
    if (cell > 0)
        预制体调用[0].点击角色();
}

void VKR_00_外部角色统计面板::点击向右翻页() { 翻页(1); }
void VKR_00_外部角色统计面板::点击向左翻页() { 翻页(-1); }

void VKR_00_外部角色统计面板::翻页(int 方向)
{
    轻点击声();
    int page = 当前页数 + 方向;
    // Only the list of all heroes has pages; past either end the click is heard but nothing
    // changes.
    if (当前选择显示流派类型角色 != 全部角色 || page < 1 || page > 最大页数显示)
        return;
    当前页数 = page;
    更新当前页数显示角色();
}

void VKR_00_外部角色统计面板::更新当前页数显示角色()
{
    关闭所有预制体();
    当前页数提示text.text = std::to_string(当前页数) + "/" + std::to_string(最大页数显示);
    // On page 2, cell 0 takes hero 21 and cell 1 takes hero 22. Cells past the end of the list
    // stay hidden.
    for (int cell = 0; cell < 每页; ++cell)
        if (int hero = (当前页数 - 1) * 每页 + cell; hero < 当前所有角色导入信息.size())
            预制体调用[cell].设置角色头像(*当前所有角色导入信息[hero], hero);
}

void VKR_00_外部角色统计面板::关闭所有预制体()
{
    for (auto& cell : 预制体调用) {
        cell.取消选择();
        cell.active = false;
    }
}

// Hero 25 is on page 25 / 21 + 1 = 2, in cell 25 % 21 = 4. The list must have been built by 初始创建
// before.
void VKR_00_外部角色统计面板::相册点击过来(int 角色编号)
{
    轻点击声();
    当前页数 = 角色编号 / 每页 + 1;
    更新当前页数显示角色();
    预制体调用[角色编号 % 每页].点击角色();
}

void VKR_00_外部角色统计面板::点击角色位置几(int 位置几)
{
    轻点击声();
    for (auto& cell : 预制体调用)
        cell.取消选择();
    角色详细面板控制.设置角色面板(*当前所有角色导入信息[位置几]);
}

VKR_0_角色面板详细展示控制::VKR_0_角色面板详细展示控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 按钮.size(); ++i)
        按钮[i].on_click = [this, i] { 点击按钮位置几(i); };
}

void VKR_0_角色面板详细展示控制::设置角色面板(const 角色信息& 导入信息)
{
    透明度控制.position = {200, 350};
    // Hidden first so that each new hero fades in from nothing while it slides from x 200 to 0.
    hide(透明度控制);
    show(透明度控制, 0.5);
    tween(透明度控制).move_x(0, 0.2);
    角色立绘.sprite = 角色立绘阴影.sprite = 导入信息.角色形象();
    点击按钮位置几(0);
    写固定文字();
    写基础信息(导入信息);
    写技能天赋(导入信息.角色名称);
    // A hero may have fewer than two recommended schools; the missing one is read as -1, and 显示流派
    // then hides its group.
    显示流派(流派显示1, 推荐流派1, 推荐流派文字, 导入信息.VKR_推荐流派代号.get(0, -1));
    显示流派(流派显示2, 推荐流派2, 推荐流派文字2, 导入信息.VKR_推荐流派代号.get(1, -1));
}

void VKR_0_角色面板详细展示控制::写固定文字()
{
    constexpr Words tabs[5] = {{"常规", "base"}, {"简介", "profile"}, {"大招", "ult."}, {"被动", "p.skill"}, {"命轮", "talent"}};
    constexpr Words boost{
        "注释：标注蓝色字体，受大招提升百分比影响", "Note: Blue - marked, affected by ult. skill's % boost", 32, 25};
    constexpr Words levels[3] = {
        {"【15级可选择】", "[Lv15 Avail]"}, {"【10级可选择】", "[Lv10 Avail]"}, {"【5级可选择】", "[Lv5 Avail]"}};
    for (int i = 0; i < 按钮名称.size(); ++i)
        写(按钮名称[i], tabs[i]);
    写(人物简介text, {"人物简介", "Hero Pro"});
    写(技能提示[0], boost);
    写(技能提示[1], {"大招：角色能量到达100时，释放", "ult.: Release when the character's energy reaches 100.", 32, 25});
    写(技能提示[2], boost);
    // Two choices share a level: texts 0 and 1 say level 15, 2 and 3 level 10, 4 and 5 level 5.
    for (int i = 0; i < 级别可选.size(); ++i)
        写(级别可选[i], levels[i / 2]);
}

void VKR_0_角色面板详细展示控制::写基础信息(const 角色信息& hero)
{
    std::string life = std::to_string(hero.VKR_生命上限);
    生命数值.text = 双语("生命:", "HP:") + life + "/" + life;
    攻速数值.text = 双语("攻速:", "Spd:") + 小数(hero.VKR_攻击速度) + "/s";
    基础攻击数值.text = 双语("基础攻击:", "Atk:") + 小数(hero.VKR_基础攻击力);
    能量恢复速度数值.text = 双语("能量恢复:", "EP Rec:") + 小数(hero.VKR_能量值回复速度) + 双语("/每秒", "/s");
    名字称号.text = hero.显示名称();
    种族显示.text = 双语(hero.种族类型, hero.种族类型多语种.get(0));
    大字称号.text = 双语(hero.角色身份, hero.角色身份多语种.get(0));
    简介内容介绍.text = 双语(hero.人物具体介绍, hero.人物具体介绍多语种.get(0));
    简介内容介绍.font_size = 双语(32, 28);
}

void VKR_0_角色面板详细展示控制::写技能天赋(const std::string& 角色名称)
{
    // The codes by which the picture, text and name lookups tell a hero's two skills apart.
    enum { 被动 = 1, 大招 = 2 };
    主动技能图片.sprite = 技能内容调用->图片返回(角色名称, 大招);
    被动技能图片.sprite = 技能内容调用->图片返回(角色名称, 被动);
    主动技能内容设置.text = 技能内容调用->技能解释返回(角色名称, 大招, 0);
    被动技能内容设置.text = 技能内容调用->技能解释返回(角色名称, 被动, 0);
    主动技能名称.text = 技能内容调用->返回技能名称(角色名称, 大招);
    被动技能名称.text = 技能内容调用->返回技能名称(角色名称, 被动);
    // Walks the talents in pairs, in step with the level labels: i = 0 asks for (1, 1), i = 1 for
    // (2, 1) and i = 5 for (2, 3).
    for (int i = 0; i < 天赋内容设置.size(); ++i)
        天赋内容设置[i].text = 天赋树技能调用->天赋树内容返回(角色名称, i % 2 + 1, i / 2 + 1);
    for (engine::Text* text : {&主动技能内容设置, &被动技能内容设置, &主动技能名称, &被动技能名称})
        text->font_size = 双语(32, 25);
    for (engine::Text& text : 天赋内容设置)
        text.font_size = 双语(32, 25);
}

void VKR_0_角色面板详细展示控制::显示流派(engine::Node& 分组, engine::Image& 图片, engine::Text& 文字, int 流派)
{
    分组.active = 流派 >= 0;
    if (流派 < 0)
        return;
    图片.sprite = 流派标志图片(流派);
    文字.text = 返回流派名称->_返回流派名称(流派);
}

// Unmarks the five buttons, hides their pages and stacks the buttons 110 apart, from y 180 down to
// -260.
void VKR_0_角色面板详细展示控制::初始按钮位置()
{
    for (int i = 0; i < 按钮.size(); ++i) {
        五个按钮颜色[i].color = 黑色;
        五个按钮颜色[i].state.clear();
        hide(五个界面[i]);
        按钮[i].position = {375, 180 - 110 * float(i)};
    }
}

void VKR_0_角色面板详细展示控制::点击按钮位置几(int 位置几)
{
    轻点击声(0.75f);
    初始按钮位置();
    五个按钮颜色[位置几].color = 白色;
    五个按钮颜色[位置几].state = "chosen";
    show(五个界面[位置几], 0.2);
    // The hints are children of the panel and not of a page, so hiding the pages does not hide
    // them; they are switched here with pages 2 and 3.
    技能提示[0].active = 技能提示[1].active = 位置几 == 2;
    技能提示[2].active = 位置几 == 3;
}
