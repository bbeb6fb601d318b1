/*
 * Collects what happens in the fights by kind, arena and source, and shows it in two columns of
 * rows. Reports enter through the 添加 and similar methods, which all end in 添加战斗数据; this touches
 * only the records, so collecting goes on while the page is closed. A timer redraws the arena on
 * screen once a second from those records. The tabs do not draw anything themselves: they tell one
 * or both columns which kind to show. Kinds are numbered from 1, arenas in the records from 0.
 */
#include "hud/statistics.h"

#include "attributes/hero_texts.h"
#include "battle/fighter.h"
#include "cards/catalogue.h"
#include "engine/resources.h"
#include "hud/list_rows.h"
#include "hud/sources.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

using engine::Color;
using engine::load;
using engine::Sprite;
using engine::tween;

namespace {

// In place of the extra figure, these say what the amount is.
constexpr float 控制时间标记 = -99999, 层数标记 = -9999;

constexpr Color 未选标签 = "#000000", 已选标签 = "#267E98", 对应标签 = "#983326";
constexpr Color 未选模式 = "#8E8E8E", 已选模式 = "#F8C03E";

constexpr float 行距 = 92;

// By kind. A tab keeps its Chinese words in both languages; an English line stands above them.
struct 类型标签 {
    const char *文字, *英文;
    int 流派;
    Color 层数颜色 = {}; // of the bars of a state
};
// The order has to follow 统计类型, because a kind is looked up here by its number minus 1.
constexpr 类型标签 类型标签表[] = {{"伤害统计", "Damage", 攻击流}, {"治疗统计", "Healing", 恢复流},
    {"控制统计", "Control", 控制流}, {"获得热火", "Flame", 热火流, "#FF5A36"}, {"抵抗中毒", "Resisted", 中毒流, "#25C601"},
    {"获得护甲", "Armor", 护甲流, "#FA8C41"}, {"释加冷霜", "Frost", 冷霜流, "#45C8F0"}, {"释加中毒", "Poison", 中毒流, "#25C601"},
    {"释加破甲", "Armor pen.", 破甲流, "#C08CFA"}};

const char* 层数单位() { return 双语("层", " stacks"); }
// Cuts off instead of rounding: 2.79 becomes 2.7.
std::string 一位小数(float 数值) { return fmt::format("{:.1f}", std::floor(数值 * 10) / 10); }
std::string 总数文字(float 总数, const char* 单位) { return 总数 == 0 ? "" : std::to_string(int(总数)) + 单位; }

} // namespace

void VKR_统计数据面板控制模块::添加伤害类型战斗数据(int 场地玩家位置几, const std::string& 伤害类型名称,
    const std::string& 伤害类型, float 造成伤害, float 影响伤害, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::伤害, 场地玩家位置几, 伤害类型名称, 伤害类型, 造成伤害, 影响伤害, 流派编号, 技能编号);
}
void VKR_统计数据面板控制模块::添加治疗类型战斗数据(int 场地玩家位置几, const std::string& 治疗类型名称,
    const std::string& 伤害类型, float 造成伤害, float 影响伤害, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::治疗, 场地玩家位置几, 治疗类型名称, 伤害类型, 造成伤害, 影响伤害, 流派编号, 技能编号);
}
// The stun time travels in the amount field; the extra figure is 0, as 添加战斗数据 replaces it with a
// marker anyway.
void VKR_统计数据面板控制模块::添加控制类型战斗数据(
    int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 眩晕时间, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::控制, 场地玩家位置几, 控制类型名称, 伤害类型, 眩晕时间, 0, 流派编号, 技能编号);
}
// As in the other stack methods below, the number of stacks takes the place of the amount.
void VKR_统计数据面板控制模块::获得怒火战斗数据(
    int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 怒火层数, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::获得怒火, 场地玩家位置几, 控制类型名称, 伤害类型, 怒火层数, 0, 流派编号, 技能编号);
}
void VKR_统计数据面板控制模块::抵抗中毒战斗数据(
    int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 中毒层数, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::抵抗中毒, 场地玩家位置几, 控制类型名称, 伤害类型, 中毒层数, 0, 流派编号, 技能编号);
}
void VKR_统计数据面板控制模块::获得护甲战斗数据(
    int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 护甲层数, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::获得护甲, 场地玩家位置几, 控制类型名称, 伤害类型, 护甲层数, 0, 流派编号, 技能编号);
}
void VKR_统计数据面板控制模块::释加寒霜战斗数据(
    int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 寒霜层数, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::释加寒霜, 场地玩家位置几, 控制类型名称, 伤害类型, 寒霜层数, 0, 流派编号, 技能编号);
}
void VKR_统计数据面板控制模块::释加中毒战斗数据(
    int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 中毒层数, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::释加中毒, 场地玩家位置几, 控制类型名称, 伤害类型, 中毒层数, 0, 流派编号, 技能编号);
}
void VKR_统计数据面板控制模块::释加破甲战斗数据(
    int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 破甲层数, int 流派编号, int 技能编号)
{
    添加战斗数据(统计类型::释加破甲, 场地玩家位置几, 控制类型名称, 伤害类型, 破甲层数, 0, 流派编号, 技能编号);
}

// Each source has a row of its own; when all are taken, only the total grows.
void VKR_统计数据面板控制模块::添加战斗数据(统计类型 类型, int 场地几, const std::string& 名称, const std::string& 伤害类型,
    float 数值, float 影响, int 流派编号, int 技能编号)
{
    // Counted before the returns below, so sources without a name or a free row are still part of
    // the total.
    各类总数[int(类型) - 1][场地几] += 数值;
    // -1 stands for a number not given. Anything that is not a card goes through 来源名称 to get its
    // shown name.
    const bool 是卡牌 = 流派编号 != -1 && 技能编号 != -1 && 流派编号 != 非卡牌来源;
    const std::string 技能名称 = 是卡牌 ? 技能名称调用->_返回名称(流派编号, 技能编号) : 来源名称(名称);
    if (技能名称.empty())
        return;

    auto& 各行 = 各类明细[int(类型) - 1][场地几];
    // Rows are matched by the name as shown, so two sources that read the same share a row.
    auto 行 = std::ranges::find(各行, 技能名称, &传输数据组合::技能名称);
    if (行 == 各行.end()) {
        if (各行.size() == 多模块联动内容控制.size())
            return;
        const Sprite* 图片 = 调用技能图片(名称, 流派编号, 技能编号);
        各行.add({.技能名称 = 技能名称, .技能图片 = 图片 ? 图片->path : "", .伤害类型 = 伤害类型});
        行 = 各行.end() - 1;
    }
    ++行->触发次数;
    行->累计伤害 += 数值;
    // For damage and healing the extra figure adds up: 3 and then -1 leave 2. For the other kinds
    // it holds a marker that tells the row which unit to write.
    行->额外影响伤害 = 类型 == 统计类型::控制 ? 控制时间标记 : 类型 > 统计类型::控制 ? 层数标记 : 行->额外影响伤害 + 影响;
}

const Sprite* VKR_统计数据面板控制模块::调用技能图片(const std::string& 类型名称, int 流派编号, int 技能编号) const
{
    // Wider than the card test in 添加战斗数据: a source marked 非卡牌来源 has a translated name, but its
    // picture still comes from 卡牌图案.
    if (流派编号 != -1 || 技能编号 != -1)
        return 卡牌图案(流派编号, 技能编号);
    return 来源图片(类型名称, *玩家技能图标调取);
}

void VKR_统计数据面板控制模块::清空当前所有数据()
{
    // Assigning to the base class clears the records and leaves the widgets and links of this
    // object alone.
    static_cast<战斗统计&>(*this) = {};
    每秒数据更新判定.fill(true);
    cancel(&VKR_统计数据面板控制模块::每秒刷新数据);
    for (auto* 总统计 : {&伤害总统计, &治疗总统计, &控制总统计})
        总统计->text.clear();
}

void VKR_统计数据面板控制模块::战斗数据初始化()
{
    清空当前所有数据();
    for (int 场地几 = 0; 场地几 < 各场角色.size(); ++场地几) {
        // An arena owns two neighbouring fighters, and 左1右0 picks this column's side: arena index
        // 2 reads fighter 4 or 5.
        const VKR_战斗UI控制角色& 角色 = *总督调用->所有玩家控制[2 * 场地几 + 左1右0];
        if (!角色.当前角色.empty())
            各场角色[场地几] = {角色.绑定玩家编号, 角色.当前角色, 角色.当前数据是分身判定};
    }
    repeat(&VKR_统计数据面板控制模块::每秒刷新数据, 1, 1);
}

// An arena whose fight has ended is drawn once more and then stays.
void VKR_统计数据面板控制模块::每秒刷新数据()
{
    // The page counts from 1, with 0 for no arena, which becomes -1 here.
    const int 场地几 = 总督调用->当前是在场地几页面 - 1;
    if (场地几 < 0)
        return;
    if (每秒数据更新判定[场地几]) {
        刷新数据内容(当前点击的是位置几);
        每秒动态更新震动显示();
    }
    if (!总督调用->场地战斗中判定[场地几])
        每秒数据更新判定[场地几] = false;
}

void VKR_统计数据面板控制模块::每秒动态更新震动显示()
{
    if (当前点击的是位置几 == 0)
        return;
    engine::kill_tweens(范围);
    // A shake that was cut short may have left the panel off its place, so the next one starts
    // from the fixed position.
    范围.position = {-450, 225};
    tween(范围).shake(0.5, {{3, 3, 0}});
}

void VKR_统计数据面板控制模块::刷新数据内容(int 类型几)
{
    const int 场地几 = 总督调用->当前是在场地几页面 - 1;
    if (场地几 < 0)
        return;
    刷新玩家(场地几, 类型几);
    刷新总数(类型几, 场地几);
    if (类型几 < 1 || 类型几 > 9)
        return;
    const auto& 各行 = 各类明细[类型几 - 1][场地几];
    // Shares are measured against the listed rows, not against the recorded total, which may
    // include sources that found no row.
    float 各行合计 = 0;
    for (const auto& 行 : 各行)
        各行合计 += 行.累计伤害;
    for (int i = 0; i < 多模块联动内容控制.size(); ++i) {
        多模块联动内容控制[i].active = i < 各行.size();
        if (i >= 各行.size())
            continue;
        // The names are bound by position, so they must follow the field order of 传输数据组合.
        const auto& [技能名称, 图片路径, 触发次数, 伤害类型, 累计伤害, 额外影响伤害] = 各行[i];
        const Sprite* 技能图片 = 图片路径.empty() ? nullptr : load<Sprite>(图片路径);
        多模块联动内容控制[i].设置数据内容(技能名称, 技能图片, 触发次数, 伤害类型, 累计伤害, 各行合计, int(额外影响伤害));
        // Must come after 设置数据内容, which may colour the bar by damage type.
        if (类型几 > int(统计类型::控制))
            多模块联动内容控制[i].流派类型提示.color = 类型标签表[类型几 - 1].层数颜色;
    }
    设置行数(列表, 各行.size(), 行距);
}

void VKR_统计数据面板控制模块::刷新玩家(int 场地几, int 类型几)
{
    const auto& [玩家, 角色, 是分身] = 各场角色[场地几];
    玩家名称.active = 玩家 != -1;
    if (玩家 == -1)
        return;
    玩家名称.text = 总督调用->玩家全局信息存储[玩家].wjmc;
    // The higher group is tested first, since kinds from 7 on would also pass the second test.
    if (类型几 >= int(统计类型::释加寒霜)) // the opponent did it
        玩家名称.text += 双语(" · 承受", " · suffered");
    else if (类型几 >= int(统计类型::获得怒火))
        玩家名称.text += 双语(" · 获得", " · gained");
    // A clone of the local player is not marked as his own.
    玩家名称.state = 玩家 == 0 && !是分身 ? "own" : "";
    角色头像.sprite = 英雄头像(角色);
}

// The three headings show the group that the kind belongs to.
void VKR_统计数据面板控制模块::刷新总数(int 类型几, int 场地几)
{
    // Kinds 1 to 3 start at index 0, 4 to 6 at 3 and 7 to 9 at 6, so kind 5 shows the totals of 4,
    // 5 and 6.
    const int 首个 = 类型几 <= 3 ? 0 : 类型几 <= 6 ? 3 : 6;
    const auto 总数 = [&](int i) { return 各类总数[首个 + i][场地几]; };
    const char* 单位 = 首个 == 0 ? "" : 层数单位();
    伤害总统计.text = 总数文字(总数(0), 单位);
    治疗总统计.text = 总数文字(总数(1), 单位);
    控制总统计.text = 首个 != 0 ? 总数文字(总数(2), 单位) : 总数(2) == 0 ? "" : 一位小数(总数(2)) + 双语("秒", "s");
}

void VKR_统计数据面板控制模块::created()
{
    engine::hide(*parent); // the page that holds both columns
    for (int i = 0; i < 多模块联动内容控制.size(); ++i)
        放到第几行(多模块联动内容控制[i], i, 行距);
}

void VKR_统计数据面板控制模块::点击数据统计界面展开()
{
    engine::show(*parent, 0.3);
    // With no arena on screen the refresh would return at once and leave the page without data, so
    // the first arena is chosen, for the whole match controller.
    if (总督调用->当前是在场地几页面 == 0)
        总督调用->当前是在场地几页面 = 1;
    cancel(&VKR_统计数据面板控制模块::每秒刷新数据);
    // With a delay of 0 the first refresh does not wait for a second to pass, unlike the timer set
    // at the start of a fight.
    repeat(&VKR_统计数据面板控制模块::每秒刷新数据, 0, 1);
    设置获得统计内容几(1);
}

void VKR_统计数据面板控制模块::关闭数据持续统计功能()
{
    engine::hide(*parent, 0.2);
    cancel(&VKR_统计数据面板控制模块::每秒刷新数据);
    当前点击的是位置几 = 1;
}

void VKR_统计数据面板控制模块::设置获得统计内容几(int 内容几)
{
    当前点击的是位置几 = 内容几;
    列表.vertical = 1;
    // The refresh decides which rows are active, so it has to come before their animation.
    刷新数据内容(内容几);
    for (auto& 行 : 多模块联动内容控制)
        if (行.active)
            行.展开.restart();
}

void VKR_伤害统计单项控制::created() { active = false; }

void VKR_伤害统计单项控制::设置数据内容(const std::string& 技能名称, const Sprite* 技能图片, int 触发次数,
    const std::string& 伤害类型, float 累计伤害, float 总伤害, int 额外影响伤害)
{
    // Longer counts get smaller digits: 99 keeps the normal size, 100 is written in 35 and 1000 in
    // 29.
    const int 次数字号 = 触发次数 >= 1000 ? 29 : 触发次数 >= 100 ? 35 : 0;
    技能名称及累计攻击次数.text = 技能名称 + 双语("X\n", " X\n")
        + (次数字号 > 0 ? fmt::format("<size={}>{}</size>", 次数字号, 触发次数) : std::to_string(触发次数));
    统计图标.sprite = 技能图片;

    const float 数值 = 总伤害 > 0 ? 累计伤害 : 0, 比率 = 总伤害 > 0 ? 累计伤害 / 总伤害 : 0;
    // Both markers are whole numbers that a float holds exactly, so they survive the conversion to
    // int and can be compared directly.
    const bool 是控制 = 额外影响伤害 == int(控制时间标记), 是层数 = 额外影响伤害 == int(层数标记);
    统计数值.text =
        是控制 ? fmt::format("{}s", std::floor(数值 * 10) / 10) : std::to_string(int(数值)) + (是层数 ? 层数单位() : "");
    占总伤害比率text.text = std::to_string(总伤害 > 0 ? int(100 * 累计伤害 / 总伤害) : 0) + "%";
    constexpr float 图标长度 = 120, 全长 = 450; // the bar is measured from the row's edge, but begins behind the icon
    // A share of one half gives 0.5 * 380 + 120 = 310, and a fill of 190 / 330, about 0.58. From a
    // share of about 0.87 the width stays at 450 and the bar is full.
    size = {std::clamp(比率 * 380 + 图标长度, 图标长度, 全长), 全长};
    流派类型提示.fill = (size.x - 图标长度) / (全长 - 图标长度);

    const bool 有额外 = 额外影响伤害 != 0 && !是控制 && !是层数;
    额外统计数值.active = 额外统计影响流派.active = 有额外;
    额外统计数值.text = fmt::format("({})", 额外影响伤害);
    // The sign picks the look: a positive extra figure gets the 破甲流 emblem, a negative one that of
    // 护甲流.
    额外统计数值.color = 额外统计影响流派.color = 额外影响伤害 > 0 ? "#EF7CFF" : "#FFBD7C";
    额外统计影响流派.sprite = 流派标志图片(额外影响伤害 > 0 ? 破甲流 : 护甲流);

    static constexpr std::pair<std::string_view, Color> 类型颜色[] = {
        {伤害::物理, "#FF5837"}, {伤害::法术, "#39FFEA"}, {伤害::神圣, "#FFFFFF"}, {伤害::中毒, "#51FF43"}, {"治疗", "#A6FF9B"}};
    // A type missing from the list leaves the colour the row had before.
    for (const auto& [类型, 颜色] : 类型颜色)
        if (类型 == 伤害类型)
            流派类型提示.color = 颜色;
}

void VKR_外部统计总控制::created()
{
    for (int i = 0; i < 位置image.size(); ++i)
        位置image[i].on_click = [this, i] { 统计点击位置几(i); };
}

void VKR_外部统计总控制::统计点击位置几(int 位置几)
{
    点击声(0.5f);
    当前是数值 ? 显示数值标签(位置几) : 显示状态标签(位置几);
}

void VKR_外部统计总控制::写标签(int 位置几, int 类型几)
{
    const 类型标签& 标签 = 类型标签表[类型几 - 1];
    位置text[位置几].text = 标签.文字;
    位置英文[位置几].text = 标签.英文;
    位置图标[位置几].sprite = 流派标志图片(标签.流派);
}

// Each column shows a kind of its own.
void VKR_外部统计总控制::显示数值标签(int 位置几)
{
    const int 本列 = 位置几 < 3 ? 0 : 3;
    for (int i = 0; i < 6; ++i)
        写标签(i, int(统计类型::伤害) + i % 3);
    // Recolours the three tabs of the pressed column and leaves the other column's choice
    // standing. Position 4 is the middle tab of the second column and shows kind 2 there.
    for (int i = 本列; i < 本列 + 3; ++i)
        位置image[i].color = i == 位置几 ? 已选标签 : 未选标签;
    (本列 == 0 ? P1右侧数据模块 : P2左侧数据模块)->设置获得统计内容几(位置几 % 3 + 1);
}

// One column shows what its side gained, the other what was done to it.
void VKR_外部统计总控制::显示状态标签(int 位置几)
{
    const bool 右侧获得 = 位置几 < 3;
    const int 对应位置 = 右侧获得 ? 位置几 + 3 : 位置几 - 3;
    for (int i = 0; i < 6; ++i) {
        // The pressed column gets kinds 4 to 6 and the other one 7 to 9. Position 1 shows kind 5
        // in the first column and 8 in the second; position 4 swaps them.
        写标签(i, int(统计类型::获得怒火) + (右侧获得 ? i : (i + 3) % 6));
        位置image[i].color = i == 位置几 ? 已选标签 : i == 对应位置 ? 对应标签 : 未选标签;
    }
    P1右侧数据模块->设置获得统计内容几(位置几 % 3 + (右侧获得 ? 4 : 7));
    P2左侧数据模块->设置获得统计内容几(位置几 % 3 + (右侧获得 ? 7 : 4));
}

void VKR_外部统计总控制::切换模式(bool 数值)
{
    当前是数值 = 数值;
    数值text.text = 双语("数值", "Values");
    状态text.text = 双语("状态", "States");
    数值text.color = 数值 ? 已选模式 : 未选模式;
    状态text.color = 数值 ? 未选模式 : 已选模式;
    engine::kill_tweens(切换按钮位置);
    tween(切换按钮位置).move_x(数值 ? -165 : 165, 0.2);
}

void VKR_外部统计总控制::数值or状态切换()
{
    点击声(0.5f);
    if (!当前是数值) {
        设置为正常数值显示();
        return;
    }
    // The mode has to change before the click below, which chooses its branch by it.
    切换模式(false);
    统计点击位置几(0);
}

void VKR_外部统计总控制::设置为正常数值显示()
{
    切换模式(true);
    统计点击位置几(0);
    // In this mode a click fills one column, so both need one; in the state mode a single click
    // fills both.
    统计点击位置几(3);
}
