/*
 * Lets the player switch on items for the next match. What is in use stands in 当前道具使用情况, by item
 * position: 0 is off, 1 is on, and 锁定偏移 plus a number is a lock with its target. A click on a cell
 * writes its slot, changes the cell's look and reports to the panel, which passes the count on to
 * the navigation. For a lock item the panel also opens the chooser, whose entries write the target
 * into the same slot or, on return, switch the item off again.
 */
#include "lobby/dipper_items.h"

#include "attributes/hero.h"
#include "cards/catalogue.h"
#include "engine/log.h"
#include "engine/tween.h"
#include "lobby/choice_grid.h"
#include "lobby/navigation.h"
#include "match/controller.h"
#include "match/hub.h"
#include "staging/referee_table.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

using engine::Sprite;
using engine::tween;
using namespace 物品;

namespace {

// Indexed by the cell's position, so the order must match the items' numbers. The three lock texts
// end in a line break because the name of the chosen target is added below.
constexpr Words 道具说明[8] = {{"装备支援可\n<color=#CBA135>额外刷新一次</color>", "EQP Support\n<color=#CBA135>+1 RFC</color>"},
    {"遗物支援可\n<color=#CBA135>额外刷新一次</color>", "REL Support\n<color=#CBA135>+1 RFC</color>"},
    {"锁定初始角色\n", "Lock Init Char\n"}, {"锁定裁判\n", "Lock Ref\n"}, {"锁定流派\n", "Lock Sch\n"},
    {"胜利/失败\n<color=#CBA135>积分*1.5</color>", "Win/Lose\n<color=#CBA135>Pts×1.5</color>"},
    {"角色选择时可\n<color=#CBA135>额外刷新一次</color>", "Char Select\n<color=#CBA135>+1 RFC</color>"},
    {"<color=#CBA135>玩家初始生命+5</color>", "<color=#CBA135>Player Init HP + 5</color>"}};

constexpr engine::Color 未激活{"#7A7A7A"}, 白色;

// These stand in 当前角色编号 in place of a hero's index; being negative, they can't meet a real index,
// which starts at 0.
constexpr int 裁判条目 = -1, 流派条目 = -2;

} // namespace

VKR_主界面_道具_预制体::VKR_主界面_道具_预制体(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击自身(); };
}

// Puts the cell in its off state for an account. 当前是位置几 must be set before, as the picture is
// chosen by it; the panel's constructor does that.
void VKR_主界面_道具_预制体::设置道具初始化(const std::string& 名称, int 数量, int 消耗)
{
    kill_tweens(激活提示内容显示);
    激活提示内容显示.text.clear();
    道具名称.text = 名称;
    // The leading :: is needed, since the member of the same name hides the function.
    道具图片.sprite = ::道具图片(当前是位置几);
    使用次数 = 数量;
    当前激活消耗数量 = 消耗;
    设置为未激活状态();
}

void VKR_主界面_道具_预制体::设置为未激活状态()
{
    道具数量.text = std::to_string(使用次数);
    开启状态 = false;
    用途.active = true;
    道具图片.color = 未激活;
    道具使用状态.material = {};
}

// Counts the item with the panel on each call, so it may run only for a cell that isn't counted
// yet. After a click the slot is already written, and the number shown takes the cost off
// accordingly.
void VKR_主界面_道具_预制体::设置为激活状态()
{
    道具使用状态.material = {"选中", {}};
    显示说明();
    更新道具当前数量(使用次数, 主道具调取->总督调用->当前道具使用情况[当前是位置几]);
    开启状态 = true;
    用途.active = false;
    道具图片.color = 白色;
    主道具调取->获得一项北斗之力();
}

void VKR_主界面_道具_预制体::显示说明()
{
    kill_tweens(激活提示内容显示);
    const Words& words = 道具说明[当前是位置几];
    tween(激活提示内容显示).type(双语(words), 0.2);
}

void VKR_主界面_道具_预制体::翻译初始化更新()
{
    用途.text = engine::without_tags(双语(道具说明[当前是位置几]));
    激活提示内容显示.font_size = 双语(35, 25);
    if (开启状态 && 主道具调取->总督调用->当前道具使用情况[当前是位置几] < 锁定偏移) // a lock's name stays
        显示说明();
}

// 使用次数 keeps the full stock and only the text shows the cost taken off: with 5 left at a cost of
// 2, an item switched on reads 3. An item that is used up inside the battle still reads 5.
void VKR_主界面_道具_预制体::更新道具当前数量(int 剩余数量, int 当前北斗激活状态)
{
    使用次数 = 剩余数量;
    道具数量.text = std::to_string(当前北斗激活状态 != 0 && !局内消耗(当前是位置几) ? 剩余数量 - 当前激活消耗数量 : 剩余数量);
}

void VKR_主界面_道具_预制体::点击自身()
{
    bool 够用 = 使用次数 >= 当前激活消耗数量;
    // Too small a stock refuses only switching on; an item that is already on can still be
    // switched off.
    if (!够用 && !开启状态) {
        短错误声();
        return 动态.restart();
    }
    int& slot = 主道具调取->总督调用->当前道具使用情况[当前是位置几];
    if (!开启状态) {
        slot = 1;
        播放界面音效("音效/道具激活", 0.5f);
        设置为激活状态();
        // The lock items must have consecutive numbers, as the distance from 玉衡 is the chooser's
        // number: 0 heroes, 1 referees, 2 schools.
        if (当前是位置几 >= 玉衡 && 当前是位置几 <= 天玑)
            主道具调取->激活锁定显示(当前是位置几 - 玉衡);
        return;
    }
    // Items that are used up inside the battle stay on while the stock covers the cost; the click
    // only explains why. Below the cost it goes on and switches the item off.
    if (够用 && 局内消耗(当前是位置几))
        return 弹出提示(双语("局内主动使用时消耗，局外激活不消耗",
            "Consumes when used actively in battle, but no cost when activated outside of battle"));
    slot = 0;
    主道具调取->取消一项北斗之力();
    kill_tweens(激活提示内容显示);
    激活提示内容显示.text.clear();
    播放界面音效("音效/道具取消");
    设置为未激活状态();
}

VKR_主界面_道具::VKR_主界面_道具(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 预制体更新.size(); ++i)
        预制体更新[i].当前是位置几 = i;
}

void VKR_主界面_道具::玩家登录更新内容()
{
    更新文字信息(); // the price goes with the account's points
    // Takes back what an earlier run reported and zeroes the tally before the loop counts again;
    // otherwise items that stay on would be counted twice.
    常规导航->局外激活数量(-std::exchange(当前北斗之力总数, 0));
    const auto& counts = 总督调用->玩家道具数量;
    // The loop reads both lists by the same position, so with another length no cell is set.
    if (counts.size() != 预制体更新.size())
        return engine::log_error("道具数量BUG" + std::to_string(counts.size()));
    int cost = 道具用量(总督调用->游戏本局玩家积分);
    for (int i = 0; i < 预制体更新.size(); ++i) {
        auto& cell = 预制体更新[i];
        int& chosen = 总督调用->当前道具使用情况[i];
        if (chosen != 0 && counts[i] >= cost) { // a new day only refreshes the lobby, so it stays on
            cell.当前激活消耗数量 = cost;
            cell.更新道具当前数量(counts[i], chosen);
            // A kept item doesn't pass through 设置为激活状态, which would count it, so it is counted
            // here.
            获得一项北斗之力();
            continue;
        }
        chosen = 0;
        cell.设置道具初始化(道具名称[i], counts[i], cost);
        // Items that are used up inside the battle start switched on whenever the stock covers the
        // cost.
        if (局内消耗(i) && counts[i] >= cost)
            cell.设置为激活状态();
    }
}

void VKR_主界面_道具::更新文字信息()
{
    const auto& words = 调用脚本::翻译共用->局外类型内容整合;
    // Rows 3 to 10 of the table are the item names; the growth page takes its tab names from rows
    // 0 to 2 and 11.
    for (int i = 0; i < 道具名称.size(); ++i)
        预制体更新[i].道具名称.text = 道具名称[i] = words[i + 3];

    int cost = 道具用量(总督调用->游戏本局玩家积分);
    显示关闭道具显示王者阶段提示.active = cost > 1;
    if (cost > 1)
        提示内容变化.text = cost == 4
            ? 双语("<color=#F3D768>[王者段位以上]</color>  道具消耗*4", "<color=#F3D768>[Above King]</color>  Item Cost*4")
            : 双语("<color=#F3D768>[钻石段位以上]</color>  道具消耗*2", "<color=#F3D768>[Above Diamond]</color>  Item Cost*2");
    两侧装饰1.color = 两侧装饰2.color = cost == 4 ? engine::Color{"#0098FFC8"}
        : cost == 2                               ? engine::Color{"#A5FFACC8"}
                                                  : engine::Color{"#000000C8"};
    for (auto& cell : 预制体更新)
        cell.翻译初始化更新();
}

void VKR_主界面_道具::玩家初始化道具情况()
{
    hide(延迟显示);
    // Input is taken at once, although the fade only begins after 0.3 seconds.
    延迟显示.takes_input = true;
    tween(延迟显示).fade(1, 0.5).delay(0.3);
    隐藏线开启关闭.active = 预制体更新[北极星].active = false;
    点击更新数量信息(); // something may have been bought or won since the login
}

void VKR_主界面_道具::点击更新数量信息()
{
    for (auto& cell : 预制体更新)
        cell.更新道具当前数量(总督调用->玩家道具数量.get(cell.当前是位置几), 总督调用->当前道具使用情况[cell.当前是位置几]);
}

void VKR_主界面_道具::激活锁定显示(int 锁定编号) { 调用解锁禁用内容->展开(锁定编号); }

// Tally and navigation must change together, here and in 取消一项北斗之力, because the login update takes
// back exactly the tally.
void VKR_主界面_道具::获得一项北斗之力()
{
    ++当前北斗之力总数;
    常规导航->局外激活数量(1);
}

void VKR_主界面_道具::取消一项北斗之力()
{
    --当前北斗之力总数;
    常规导航->局外激活数量(-1);
}

VKR_07_道具锁定禁用总控::VKR_07_道具锁定禁用总控(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
}

void VKR_07_道具锁定禁用总控::展开(int 锁定编号)
{
    constexpr Words titles[3] = {{"选择初始角色锁定：", "Lock initial character selection:"},
        {"锁定裁判：", "Lock in the referee:"}, {"锁定一个流派：", "Lock in a build:"}};
    constexpr 选项网格 grids[3] = {角色网格, 裁判网格, 流派网格};
    active = true;
    当前道具 = 玉衡 + 锁定编号;
    // Entries are reused between the three lists, so all are hidden first and 设置 shows again those
    // that the new list fills.
    for (auto* entry : 创建内容)
        entry->active = false;
    写(展开的显示内容主题, titles[锁定编号]);
    hide(延迟展开内容);
    拉开的窗帘.size = {0, 600};
    // The list is filled right away but takes clicks only once the curtain is fully open.
    tween(拉开的窗帘).resize({1500, 600}, 0.3).then([this] {
        延迟展开内容.takes_input = true;
        tween(延迟展开内容).fade(1, 0.3).delay(0.15);
    });
    if (锁定编号 == 0)
        列出角色();
    else if (锁定编号 == 1)
        列出裁判();
    else
        列出流派();
    for (int i = 0; i < grids[锁定编号].数量; ++i)
        grids[锁定编号].摆放(条目(i), i);
}

// Creates an entry only when the number is exactly the next one, so callers must count up from 0;
// lower numbers give back existing entries.
VKR_07_道具锁定禁用预制体& VKR_07_道具锁定禁用总控::条目(int 第几个)
{
    if (第几个 == 创建内容.size())
        创建内容.add(&创建位置.spawn<VKR_07_道具锁定禁用预制体>("条目[" + std::to_string(第几个) + "]"));
    return *创建内容[第几个];
}

void VKR_07_道具锁定禁用总控::列出角色()
{
    for (int i = 0; i < 总督调用->玩家可以选择角色名称.size(); ++i) {
        const 角色信息& hero = 读取角色信息(总督调用->玩家可以选择角色名称[i]);
        auto& entry = 条目(i);
        entry.当前角色编号 = i;
        entry.设置(
            hero.角色形象(), 1024, hero.显示名称(), 总督调用->当前禁用角色编号.contains(i), {"【选择】", "【Lock】", 25, 17});
    }
}

void VKR_07_道具锁定禁用总控::列出裁判()
{
    for (int i = 0; i < int(std::size(生肖名称)); ++i) {
        auto& entry = 条目(i);
        entry.当前角色编号 = 裁判条目;
        entry.当前锁定生肖编号 = i;
        entry.设置(裁判像(i), 512, 双语(生肖名称[i]), 总督调用->当前禁用裁判编号.contains(i), {"【锁定】", "【Lock】", 25, 17});
    }
}

void VKR_07_道具锁定禁用总控::列出流派()
{
    // 机械流 is the last school, so the bound includes it.
    for (int i = 0; i <= 机械流; ++i) {
        auto& entry = 条目(i);
        entry.当前角色编号 = 流派条目;
        entry.当前锁定流派编号 = i;
        entry.设置(流派标志图片(i), 256, 总督调用->名字返回检测->_返回流派名称(i), 总督调用->当前禁用卡组编号.contains(i),
            {"【锁定】", "【Lock】", 25, 17});
    }
}

// Referee 3 is stored as 103. The offset keeps even targets 0 and 1 apart from the plain 0 and 1
// for off and on.
void VKR_07_道具锁定禁用总控::锁定(int 道具编号, int 编号, const std::string& 名称)
{
    总督调用->当前道具使用情况[道具编号] = 锁定偏移 + 编号;
    auto& note = 总督调用->道具页面更新->预制体更新[道具编号].激活提示内容显示;
    // The description may still be typing itself out and would write over the text set below.
    kill_tweens(note);
    const Words& words = 道具说明[道具编号];
    note.text = 双语(words) + std::string("<color=#CBA135>[") + 名称 + "]</color>";
    active = false;
    engine::ignore_double_click(*总督调用->道具页面更新);
}

// With nothing to lock the item is off again.
void VKR_07_道具锁定禁用总控::点击返回()
{
    active = false;
    // The item was switched on before the chooser opened, so this click takes the switch-off path,
    // which clears slot and note and lowers the count.
    总督调用->道具页面更新->预制体更新[当前道具].点击自身();
}

VKR_07_道具锁定禁用预制体::VKR_07_道具锁定禁用预制体(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击了自身(); };
}

void VKR_07_道具锁定禁用预制体::设置(const Sprite* 图片, float 大小, const std::string& 名称, bool 未解锁, const Words& 选择提示)
{
    active = true;
    显示内容图片.sprite = 图片;
    显示内容图片.size = {大小, 大小};
    内容名字.text = 角色名称 = 名称;
    内容名字.font_size = 双语(35, 20);
    写(提示内容, 未解锁 ? Words{"<color=#F1565A>未解锁</color>", "<color=#F1565A>locked</color>", 25, 17} : 选择提示);
    interactable = !未解锁;
}

// 当前角色编号 tells the kind of entry and, for a hero, is also the index. Because entries are reused,
// each list must set it anew.
void VKR_07_道具锁定禁用预制体::点击了自身()
{
    switch (当前角色编号) {
    case 裁判条目: return 绑定上层调用->锁定(天权, 当前锁定生肖编号, 角色名称);
    case 流派条目: return 绑定上层调用->锁定(天玑, 当前锁定流派编号, 角色名称);
    default: return 绑定上层调用->锁定(玉衡, 当前角色编号, 角色名称);
    }
}
