/*
 * Records the events of a round and shows them as coloured lines, which can be narrowed to one
 * kind or exported as plain text. An event is stored first and gets a row at once unless a filter
 * is on; choosing a filter rebuilds the rows from the stored events. Screen and workbook take
 * their wording from the same table, looked up by kind and, for some kinds, by sign. Row nodes are
 * hidden and reused, while the events themselves last until the next round starts.
 */
#include "hud/combat_log.h"

#include "engine/settings.h"
#include "engine/workbook.h"
#include "hud/list_rows.h"
#include "hud/sources.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

namespace {

constexpr float 行距 = 100;
constexpr int 导出位置 = 10;

// An empty path means no export: the button stays hidden and 写入Excel returns at once.
std::string 导出文件() { return engine::settings().text("combat-log-workbook"); }

// What a kind of event says, plain for the workbook and coloured for the screen. {0} amount, {1} life as reported, {2} the amount
// taken from it, {3} what it was.
struct 事件文字 {
    int 类型;
    bool 负值; // the form for an amount below 0
    const char *纯文字, *彩色文字, *彩色英文;
    engine::Color 图标颜色;
};
// Damage reads {1}=>{2} and healing {2}=>{1}, because the reported life is the one before a hit
// but after a heal. With 500 reported and an amount of 30, a hit shows 500=>470 and a heal
// 470=>500.
constexpr 事件文字 事件文字表[] = {
    {战报::神圣, false, "造成 神圣伤害： {0} | {1}=>{2}{3}",
        "造成 <color=#FFFFFF>神圣</color>伤害： <color=#FFFFFF>{0}</color>  | {1}=>{2}",
        "<color=#FFFFFF>Holy</color> damage: <color=#FFFFFF>{0}</color>  | {1}=>{2}  [{3}]", "#FFFFFF"},
    {战报::物理, false, "造成 物理伤害： {0} | {1}=>{2}{3}",
        "造成 <color=#FF676B>物理</color>伤害： <color=#FFFFFF>{0}</color>  | {1}=>{2}",
        "<color=#FF676B>Physical</color> damage: <color=#FFFFFF>{0}</color>  | {1}=>{2}  [{3}]", "#FF4949"},
    {战报::法术, false, "造成 法术伤害： {0} | {1}=>{2}{3}",
        "造成 <color=#76B9FD>法术</color>伤害： <color=#FFFFFF>{0}</color>  | {1}=>{2}",
        "<color=#76B9FD>Magic</color> damage: <color=#FFFFFF>{0}</color>  | {1}=>{2}  [{3}]", "#06F2FF"},
    {战报::中毒, false, "造成 中毒伤害： {0} | {1}=>{2}{3}",
        "造成 <color=#25C601>中毒</color>伤害： <color=#FFFFFF>{0}</color>  | {1}=>{2}",
        "<color=#25C601>Poison</color> damage: <color=#FFFFFF>{0}</color>  | {1}=>{2}  [{3}]", "#06FF2B"},
    {战报::护甲, false, "获得 护甲： {0}  {3}", "获得 <color=#FA8C41>护甲</color>： <color=#FFFFFF>{0}</color>  【{3}】",
        "<color=#FA8C41>Armor</color> gained: <color=#FFFFFF>{0}</color>  [{3}]", "#FF8A06"},
    {战报::护甲, true, "释加 破甲： {0}  {3}", "释加 <color=#C08CFA>破甲</color>： <color=#FFFFFF>{0}</color>  【{3}】",
        "<color=#C08CFA>Armor break</color>: <color=#FFFFFF>{0}</color>  [{3}]", "#9F00FF"},
    {战报::热度, false, "获得 怒火： {0}  {3}", "获得 <color=#FF0000>怒火</color>： <color=#FFFFFF>{0}</color>  【{3}】",
        "<color=#FF0000>Heat</color> gained: <color=#FFFFFF>{0}</color>  [{3}]", "#FF0000"},
    {战报::热度, true, "释加 寒霜： {0}  {3}", "释加 <color=#8FFFFE>寒霜</color>： <color=#FFFFFF>{0}</color>  【{3}】",
        "<color=#8FFFFE>Frost</color>: <color=#FFFFFF>{0}</color>  [{3}]", "#0056FF"},
    {战报::控制, false, "释加 {3} 控制： {0}", "释加 {3} <color=#ABABAB>控制</color>： <color=#FFFFFF>{0}</color>",
        "<color=#ABABAB>Control</color>: <color=#FFFFFF>{0}</color> s  [{3}]", "#6A0612"},
    {战报::恢复, false, "获得 {3} 回复： {0} | {2}=>{1}",
        "获得 {3} <color=#83FF69>回复</color>： <color=#FFFFFF>{0}</color>  | {2}=>{1}",
        "<color=#83FF69>Restored</color>: <color=#FFFFFF>{0}</color>  | {2}=>{1}  [{3}]", "#83FF69"},
    {战报::闪避, false, "闪避成功,该次伤害： {0} {3}", "闪避成功,该次伤害:<color=#FFFFFF>{0}</color>",
        "Dodged: <color=#FFFFFF>{0}</color>  [{3}]", "#FFFFFF"},
};
// Stands outside the table because its kind is the same as that of poison damage; the attack type
// tells them apart.
constexpr 事件文字 中毒层数文字 = {战报::中毒, false, "添加 中毒层数： {0}  {3}",
    "添加 <color=#25C601>中毒</color>层数： <color=#FFFFFF>{0}</color>  【{3}】",
    "<color=#25C601>Poison</color> stacks: <color=#FFFFFF>{0}</color>  [{3}]", "#06FF2B"};

const 事件文字* 查找文字(const 战斗事件& 事件)
{
    // Checked first, or the table's row for poison damage would match.
    if (事件.类型是 == 战报::中毒 && 事件.攻击类型 == "释加中毒")
        return &中毒层数文字;
    // The sign picks a row for armour and heat alone; other kinds match their single row whatever
    // the sign. Healing below 0 has no wording and gives null, as does a kind that is not in the
    // table.
    for (const 事件文字& 文字 : 事件文字表)
        if (文字.类型 == 事件.类型是 && 文字.负值 == (事件.数值 < 0 && (事件.类型是 == 战报::护甲 || 事件.类型是 == 战报::热度)))
            return 事件.类型是 == 战报::恢复 && 事件.数值 < 0 ? nullptr : &文字;
    return nullptr;
}

// Such an event names just the one it affects, so both openings leave out the source and the
// attack type.
bool 是自身状态(const 战斗事件& 事件) { return 事件.攻击类型 == "DEBUFF" && 事件.数值 >= 0; }

std::string 纯文字开头(const 战斗事件& 事件)
{
    if (是自身状态(事件))
        return fmt::format("{} => {} ", 事件.触发时间, 事件.后方名称);
    return fmt::format("{} => {} {} {} {}", 事件.触发时间, 事件.前方名称, 事件.攻击类型, 事件.后方名称, 事件.内容补充);
}

std::string 彩色开头(const 战斗事件& 事件)
{
    const auto 白字 = [](const std::string& 名称) { return "<color=#FFFFFF>" + 来源名称(名称) + "</color>"; };
    if (是自身状态(事件))
        return fmt::format("{} => {} ", 事件.触发时间, 白字(事件.后方名称));
    // The type of 双语 is spelled out because a std::string and a literal would not deduce to one
    // type. English puts an arrow for the attack type, which can still appear at the end of the
    // line through 显示的来源.
    return fmt::format(
        "{} => {} {} {} ", 事件.触发时间, 白字(事件.前方名称), 双语<std::string>(事件.攻击类型, "→"), 白字(事件.后方名称));
}

// An English line names its source once, at its end.
std::string 显示的来源(const 战斗事件& 事件)
{
    return 双语(事件.内容补充, 来源名称(事件.内容补充.empty() ? 事件.攻击类型 : 事件.内容补充));
}

std::string 填写(const char* 格式, const 战斗事件& 事件, bool 负值, const std::string& 来源)
{
    // Life does not go below 0: 20 reported and an amount of 35.5 give 0, not -15.5. Rounding to
    // tenths removes what float subtraction leaves behind.
    const float 变化后 = std::max(std::round(10 * (float(事件.当前生命值) - 事件.数值)) / 10, 0.0f); // amounts have one decimal
    // The negative forms carry the sign in their words, so armour of -15 reads as a break of 15.
    // The format is chosen at run time, hence fmt::runtime; a text may leave some of the four
    // arguments unused.
    return fmt::format(fmt::runtime(格式), 负值 ? -事件.数值 : 事件.数值, 事件.当前生命值, 变化后, 来源);
}

} // namespace

void VKR_05_历史信息单例::设置内容(const 战斗事件& 事件)
{
    单例内容text.text = 彩色开头(事件);
    const 事件文字* 文字 = 查找文字(事件);
    // Without wording the line stays at its opening: time, names and attack type.
    if (!文字)
        return;
    单例内容text.text += 填写(双语(文字->彩色文字, 文字->彩色英文), 事件, 文字->负值, 显示的来源(事件));
    单例提示类型图片.color = 文字->图标颜色;
}

void VKR_05_历史信息内容控制::created()
{
    for (int i = 0; i < 筛选按钮.size(); ++i)
        筛选按钮[i].on_click = [this, i] {
            点击声();
            点击button位置几(i);
        };
    筛选按钮[导出位置].active = !导出文件().empty();
}

void VKR_05_历史信息内容控制::添加内容(int 类型是, std::string 触发时间, std::string 前方名称, std::string 后方名称,
    std::string 攻击类型, float 数值, int 当前生命值, std::string 内容补充)
{
    // Stored even while a filter is on, so that the next choice and the export find it.
    本轮事件.add({类型是, std::move(触发时间), std::move(前方名称), std::move(后方名称), std::move(攻击类型), 数值, 当前生命值,
        std::move(内容补充)});
    if (!判定当前正在操作)
        显示一行(本轮事件.size() - 1);
}

engine::List<std::string> VKR_05_历史信息内容控制::累计内容() const
{
    engine::List<std::string> 各行;
    // Goes through all events of the round, whatever the filter shows, and takes names as they
    // were reported, without 来源名称.
    for (const 战斗事件& 事件 : 本轮事件) {
        const 事件文字* 文字 = 查找文字(事件);
        各行.add(纯文字开头(事件) + (文字 ? 填写(文字->纯文字, 事件, 文字->负值, 事件.内容补充) : ""));
    }
    return 各行;
}

void VKR_05_历史信息内容控制::每一轮开始初始化内容()
{
    判定当前正在操作 = false;
    本轮事件.clear();
    关闭所有存在的内容();
}

void VKR_05_历史信息内容控制::关闭所有存在的内容()
{
    // Rows are only hidden; 显示一行 fills them again, which saves spawning nodes for each filter or
    // round.
    for (auto* 行 : 创建内容整合)
        行->active = false;
    显示行数 = 0;
    设置行数(创建位置, 0, 行距);
    创建位置.vertical = 1;
}

void VKR_05_历史信息内容控制::显示一行(int 编号)
{
    while (int(创建内容整合.size()) <= 编号) {
        创建内容整合.push_back(&创建位置.content.spawn<VKR_05_历史信息单例>("创建预制体"));
        创建内容整合.back()->active = false;
    }
    VKR_05_历史信息单例& 行 = *创建内容整合[std::size_t(编号)];
    行.设置内容(本轮事件[编号]);
    行.active = true;
    行.state = 显示行数 % 2 ? "odd" : "";
    // The line number counts shown rows, so a filtered list has no gaps and its stripes still
    // alternate. The height set next needs the count already raised.
    放到第几行(行, 显示行数++, 行距);
    设置行数(创建位置, 显示行数, 行距);
}

// For the developers' balance sheets; only where a workbook is set.
void VKR_05_历史信息内容控制::写入Excel()
{
    const std::string 文件 = 导出文件();
    if (文件.empty())
        return;
    engine::Workbook 工作簿(文件);
    const auto 各行 = 累计内容();
    // Workbook rows count from 1, so event 0 goes to row 1, column 1.
    for (int i = 0; i < 各行.size(); ++i)
        工作簿.set(i + 1, 1, 各行[i]);
    工作簿.save();
}

// 0 shows all lines; lines that come while another kind is chosen wait for the next choice.
void VKR_05_历史信息内容控制::点击button位置几(int 位置几)
{
    判定当前正在操作 = 位置几 != 0;
    // The marker moves down 150 for each button: position 2 puts it at 660 - 300 = 360.
    移动button提示.position = {1520, 660 - 150 * float(位置几)};
    关闭所有存在的内容();
    for (int i = 0; i < 本轮事件.size(); ++i)
        if (位置几 == 0 || 本轮事件[i].类型是 == 位置几)
            显示一行(i);
    // The export button passes through the same steps as a filter, so new lines wait afterwards
    // too, but what it writes does not depend on the rows shown.
    if (位置几 == 导出位置)
        写入Excel();
}
