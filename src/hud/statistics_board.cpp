/*
 * Fills the board that compares the eight players and switches between its three tabs. Opening it
 * writes the texts in the current language and shows the player data, where each row is given a
 * player slot and looks that player's figures up through the shared 总督代码调用. The second tab lays
 * one player's cards out in a grid of 8 rows and 15 columns, and the third hands over to the
 * combat log. Figures are read at the moment a tab, row or player is set, so later changes show
 * only after the next such call.
 */
#include "hud/statistics_board.h"

#include "attributes/card_effects.h"
#include "attributes/hero.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/log.h"
#include "hud/standings_bar.h"
#include "items/catalogue.h"
#include "match/controller.h"
#include "match/special_fights.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

using engine::Sprite;
using engine::tween;

namespace {

constexpr engine::Color 白色 = "#FFFFFF", 黑色 = "#000000", 已选标签 = "#FFBB00";
constexpr engine::Color 阵亡灰 = "#A4A4A4", 名称颜色 = "#FFF5B3";

// The daily field of the match.
constexpr const char* 巅峰之旅文字[] = {" <color=#FF67F0>极域之地</color>  -  <color=#FFBD07>极乐</color>",
    " <color=#8FFF5A>自然夏日</color>  -  <color=#FFBD07>温顺</color>",
    " <color=#FFBD07>俊俏蜀山</color>  -  <color=#FFBD07>陡壁</color>",
    " <color=#12FDDE>饥寒之地</color>  -  <color=#FFBD07>搓手</color>",
    " <color=#FD3131>烈焰之地</color>  -  <color=#FFBD07>激斗</color>",
    " <color=#FF67F0>极域之地</color>  -  <color=#FFBD07>愉悦</color>",
    " <color=#8FFF5A>自然夏日</color>  -  <color=#FFBD07>森林</color>",
    " <color=#FFBD07>俊俏蜀山</color>  -  <color=#FFBD07>洞穴</color>",
    " <color=#12FDDE>饥寒之地</color>  -  <color=#FFBD07>冬泳</color>",
    " <color=#FD3131>烈焰之地</color>  -  <color=#FFBD07>爆裂</color>"};
// Entry i translates entry i of 巅峰之旅文字. Both are indexed by the number of the day, so they must
// keep the same order and the length of ten that 首次展开统计面板 checks for.
constexpr const char* 巅峰之旅英文[] = {"Polar - Bliss", "Summer - Gentle", "Shu Mt. - Cliff", "Frozen - Rub", "Blaze - Fight",
    "Polar - Joy", "Summer - Forest", "Shu Mt. - Cave", "Frozen - Swim", "Blaze - Burst"};

constexpr Words 首排文字[11] = {{"等级", "Lv"}, {"【玩家信息】", "【Player】"}, {"胜/败", "W/L"}, {"战况", "data"},
    {"卡牌经济/总经济", "Hero/ALL"}, {"命轮", "Ft."}, {"破限", "SL"}, {"主力流派", "P.Build"}, {"祈福", "PfB"}, {"装备", "Gear"},
    {"遗物", "Relic"}};
// These stand over grid columns 8 to 14, after the eight columns that belong to schools.
constexpr Words 列标题[7] = {{"增\n强", "[+]"}, {"削\n弱", "[-]"}, {"稀\n有", "[R]"}, {"稀\n有", "[R]"}, {"稀\n有", "[R]"},
    {"传\n说", "[L]"}, {"传\n说", "[L]"}};
constexpr Words 筛选标签[10] = {{"全部", "ALL"}, {"神圣伤害", "Holy"}, {"物理伤害", "Physical"}, {"法术伤害", "Magic"},
    {"中毒伤害", "Poison"}, {"护甲", "Armor"}, {"热度", "Hot"}, {"控制", "Control"}, {"恢复", "Restore"}, {"闪避", "Dodge"}};
constexpr Words 标签文字[3] = {
    {"玩家数据", "Player Data", 55, 35}, {"流派显示", "Player Build", 55, 35}, {"详细数据", "Battle Data", 55, 35}};

// Index of the last equipment slot, counted from 0.
constexpr int 第四件 = 3;

// A rare card counts twice towards its school, a legendary one four times.
int 卡牌权重(int 技能几) { return 技能几 <= 削弱卡 ? 1 : 技能几 <= 20 ? 2 : 4; }

// Gives the index of the first match, or the size of the list when there is none. For the eight
// schools of a match, a result of 8 therefore means that the school does not take part.
template <class T>
int 位置(const T& 列表, int 数值)
{
    return int(std::find(列表.begin(), 列表.end(), 数值) - 列表.begin());
}

} // namespace

void VKR_05_统计面板总控制::created()
{
    active = false;
    按钮几image[0].on_click = [this] { 点击玩家数据(); };
    按钮几image[1].on_click = [this] { 点击流派显示(); };
    按钮几image[2].on_click = [this] { 点击历史信息(); };
    关闭按钮.on_click = [this] {
        关闭声();
        active = false;
    };
}

// Goes through 选择玩家数据 and not 点击玩家数据, so that no click sound plays over the opening sound. A field
// number of -1 hides the line about the daily field.
void VKR_05_统计面板总控制::首次展开统计面板()
{
    active = true;
    设置语言文字();
    展开声();
    选择玩家数据();
    const int 巅峰之旅编号 = 总督代码调用->当日巅峰之旅;
    巅峰之旅.active = 巅峰之旅编号 != -1;
    if (巅峰之旅编号 >= 0 && 巅峰之旅编号 < 10)
        巅峰之旅内容.text = 附英文(巅峰之旅文字[巅峰之旅编号], 巅峰之旅英文[巅峰之旅编号]);
}

void VKR_05_统计面板总控制::设置语言文字()
{
    for (int i = 0; i < 流派横排信息.size(); ++i)
        写(流派横排信息[i], 列标题[i]);
    for (int i = 0; i < 统计信息buttontext.size(); ++i)
        写(统计信息buttontext[i], 筛选标签[i]);
    for (int i = 0; i < 按钮几text.size(); ++i)
        写(按钮几text[i], 标签文字[i]);
    写(流派里玩家流派, {"     玩家/流派", "    Player/Build", 75, 55});
    for (int i = 0; i < 首排列名.size(); ++i)
        写(首排列名[i], 首排文字[i]);
}

// 标签几 runs from 0 to 2. One page is left active and the other two are switched off, and the
// callers fill the chosen page afterwards.
void VKR_05_统计面板总控制::选择标签(int 标签几)
{
    for (int i = 0; i < 按钮几image.size(); ++i) {
        按钮几text[i].color = i == 标签几 ? 已选标签 : 白色;
        按钮几image[i].color = i == 标签几 ? 已选标签 : 黑色;
        按钮几image[i].state = i == 标签几 ? "chosen" : "";
    }
    按钮几image[标签几].弹出.restart();
    面板统计显示控制.active = 标签几 == 0;
    流派统计显示控制.active = 标签几 == 1;
    历史信息内容控制.active = 标签几 == 2;
}

void VKR_05_统计面板总控制::点击玩家数据()
{
    点击声();
    选择玩家数据();
}

void VKR_05_统计面板总控制::选择玩家数据()
{
    选择标签(0);
    const int 回合 = 总督代码调用->当前战斗回合数 + !总督代码调用->战斗中判定; // the shop belongs to the fight that follows
    // In the shop after round 4, 回合 is 5, so a relic tier that takes effect in round 5 already has
    // its bar shown.
    for (int i = 0; i < 遗物底栏变化.size(); ++i)
        遗物底栏变化[i].active = 回合 >= 总督代码调用->遗物生效回合(i);
    按照血量排行更新面板();
}

void VKR_05_统计面板总控制::点击流派显示()
{
    点击声();
    选择标签(1);
    流派统计显示控制.初始当前第一个角色流派情况();
}

void VKR_05_统计面板总控制::点击历史信息()
{
    点击声();
    选择标签(2);
    历史信息内容控制.点击button位置几(0);
}

// A player who is out has a fixed row, his final placing less one: placing 8 goes to row 7. The
// others take their position in 排名, so rows stay distinct only while the ranking lists living
// players first.
void VKR_05_统计面板总控制::按照血量排行更新面板()
{
    const auto& 战绩 = 面板数据调用->头像数据字典整理;
    const auto 排名 = 按血量排名(战绩);
    for (int i = 0; i < 8; ++i) {
        const int 出局排名 = 战绩[排名[i]].出局排名第几;
        列表更新控制[出局排名 >= 1 ? 出局排名 - 1 : i].设置为玩家几信息(排名[i], 出局排名 >= 1);
    }
}

// The handlers read 锁定玩家几 when the click comes, so a row can pass to another player without being
// wired again.
void VKR_05_统计一行列表::created()
{
    命数图片.on_click = [this] { 点击命数图片(); };
    for (int i = 0; i < 装备图片.size(); ++i)
        装备图片[i].on_click = [this, i] { 点击自身装备几(i); };
    for (int i = 0; i < 遗物图片.size(); ++i)
        遗物图片[i].on_click = [this, i] { 点击自身遗物几(i); };
}

void VKR_05_统计一行列表::点击命数图片() { 总督代码调用->点击命数选择展示玩家几当前选择(锁定玩家几); }
void VKR_05_统计一行列表::点击自身装备几(int 位置几) { 总督代码调用->外部点击装备(锁定玩家几, 位置几); }
void VKR_05_统计一行列表::点击自身遗物几(int 位置几) { 总督代码调用->外部点击遗物(锁定玩家几, 位置几); }

void VKR_05_统计一行列表::设置为玩家几信息(int 玩家几, bool 阵亡)
{
    // Comes first because the helpers called at the end find their player through this field.
    锁定玩家几 = 玩家几;
    玩家高亮显示.active = 玩家几 == 0;
    玩家失败低亮显示.active = 阵亡;
    角色卡通头像.color = 阵亡 ? 阵亡灰 : 白色;
    玩家名称.color = 阵亡 ? 阵亡灰 : 名称颜色;
    // A refresh may arrive while the last tilt is still running. Going back to zero keeps a
    // leftover angle from becoming the start of the new one. The delay follows the player slot and
    // not the row: slot 4 starts after 0.2 s.
    当前排行动画.rotation = {};
    tween(当前排行动画).rotate({0, -25, 0}, 0.2).yoyo(2).delay(0.05 * 玩家几);
    更新动画.restart();

    const auto& 记录 = 总督代码调用->玩家全局信息存储[玩家几];
    const 角色信息& 英雄 = 读取角色信息(记录.jsmc);
    角色卡通头像.sprite = 英雄头像(记录.jsmc);
    角色名称.font_size = 双语(45.0f, 30.0f);
    角色名称.text = 英雄.显示名称();
    玩家名称.text = 记录.wjmc;
    显示破限卡();
    显示生命与战绩();
    显示主流派();
    显示祈福与转化();
    显示装备与遗物();
}

void VKR_05_统计一行列表::显示破限卡()
{
    const int 流派 = 总督代码调用->破限卡流派[锁定玩家几], 技能几 = 总督代码调用->破限卡技能几[锁定玩家几];
    // School 0 together with card 0 stands for no choice, so that pair is not shown.
    破限卡图片.active = 破限有效(*总督代码调用) && (流派 != 0 || 技能几 != 0);
    if (!破限卡图片.active)
        return;
    破限卡图片.sprite = 总督代码调用->名字返回检测->_返回技能图片(流派, 技能几);
    // Each added level is worth 5 percent: 3 levels read +15%.
    破限提升百分比.text = fmt::format("+{}%", 总督代码调用->破限卡增加等级[锁定玩家几] * 5);
}

// Once health is below 1, the health text gives the final placing instead, in a larger size and
// another colour.
void VKR_05_统计一行列表::显示生命与战绩()
{
    const 对局匹配数据字典& 战绩 = 总督代码调用->战况(锁定玩家几);
    const bool 已出局 = 战绩.当前玩家生命值 < 1;
    玩家血量.state = 已出局 ? "out" : "";
    玩家血量.font_size = 已出局 ? 55 : 35;
    玩家血量.color = 已出局 ? "#FFCF55" : "#92FF92";
    玩家血量.text = std::to_string(已出局 ? 战绩.出局排名第几 : 战绩.当前玩家生命值);
    角色等级.text = std::to_string(战绩.玩家当前等级);
    总胜负情况.text = fmt::format("{}/{}", 战绩.当前玩家总胜次, 战绩.当前玩家总败次);
    卡牌经济or总经济.text = fmt::format("{}/{}", 战绩.玩家卡牌经济, 战绩.玩家总经济);

    // The sign tells wins from losses: 3 gives 连胜 with 【3】, -2 gives 连败 with 【2】. Zero empties
    // both texts, so the colour set for it is not seen.
    const int 连胜 = 战绩.当前连胜状态;
    连胜or连败.text = 连胜 > 0 ? 附英文("连胜", "Won") : 连胜 < 0 ? 附英文("连败", "Lost") : "";
    连胜or连败.color = 连胜 > 0 ? "#FFDE64" : "#9B9BFF";
    连胜or连败次数.text = 连胜 == 0 ? "" : fmt::format("【{}】", std::abs(连胜));
}

// Finds the two schools with the most experience in two passes. The comparison is strict, so on a
// tie the lower school number wins, and a school without experience hides its badge.
void VKR_05_统计一行列表::显示主流派()
{
    const auto& 经验 = 总督代码调用->玩家卡牌数据调用->所有玩家流派等级[锁定玩家几];
    int 第一 = 0;
    for (int 流派 = 1; 流派 < 16; ++流派)
        if (经验[流派] > 经验[第一])
            第一 = 流派;
    // The start must differ from 第一, or the best school could come out as its own runner-up. With
    // 2, 5 and 5 for schools 0 to 2 and nothing after, 第一 is 1, and 第二 starts at 0 and ends at 2.
    int 第二 = 第一 == 0 ? 1 : 0;
    for (int 流派 = 0; 流派 < 16; ++流派)
        if (流派 != 第一 && 经验[流派] > 经验[第二])
            第二 = 流派;
    for (auto [标志, 流派] : {std::pair{&主流派01, 第一}, {&主流派02, 第二}}) {
        标志->active = 经验[流派] > 0;
        if (经验[流派] < 1)
            continue;
        标志->设置流派显示(流派);
        标志->设置玩家数据流派单独显示数值(经验[流派]);
    }
}

// The others' choices are secret in the first round.
void VKR_05_统计一行列表::显示祈福与转化()
{
    const bool 可见 = 总督代码调用->当前战斗回合数 > 1 || 锁定玩家几 == 0;
    const int 转化 = 总督代码调用->本局转化流派[锁定玩家几], 祈愿 = 总督代码调用->祈愿流派[锁定玩家几];
    // School 0 is a real school, so only a negative number means no choice. Both choices share one
    // badge, and 祈愿 wins when both are set.
    替换状态显示.active = 可见 && 转化 >= 0;
    祈福状态显示.active = 可见 && 祈愿 >= 0;
    祈福流派.active = 替换状态显示.active || 祈福状态显示.active;
    if (祈福流派.active)
        祈福流派.设置流派显示(祈福状态显示.active ? 祈愿 : 转化);
}

void VKR_05_统计一行列表::显示装备与遗物()
{
    const auto& 目录 = *总督代码调用->装备遗物名称内容调用;
    for (int i = 0; i < 装备图片.size(); ++i) {
        const int 代号 = 总督代码调用->当前生效装备(锁定玩家几, i);
        装备图片[i].active = 代号 != -1;
        // Slots 0 to 3 take their pictures from tiers 1, 2, 3 and 3, so the fourth slot holds
        // another piece of the third tier.
        装备图片[i].sprite = 代号 != -1 ? 目录.装备图片返回(std::min(i + 1, 3), 代号) : nullptr;
    }
    装备4显示关闭.active = 装备图片[第四件].active;
    装备部分横向位置.position = {装备图片[第四件].active ? -25.0f : 60.0f, 0};
    for (int i = 0; i < 遗物图片.size(); ++i) {
        const int 代号 = 总督代码调用->当前生效遗物(锁定玩家几, i);
        遗物图片[i].active = 代号 != -1;
        if (代号 != -1)
            遗物图片[i].sprite =
                携带鼠鼠(*总督代码调用, 锁定玩家几) ? 目录.鼠鼠图片返回(i + 1, 代号) : 目录.遗物图片返回(i + 1, 代号);
    }
}

void VKR_05_统计流派显示卡单列::设置图片为(const Sprite* _技能图片, int _技能等级, bool 是否半隐藏, int VIP等级)
{
    alpha = 是否半隐藏 ? 0.5f : 1;
    技能图片.sprite = _技能图片;
    技能图片.color = 白色;
    // Level 3 shows the first three icons; a negative VIP等级 shows none.
    for (int i = 0; i < 等级图标.size(); ++i)
        等级图标[i].active = VIP等级 >= 0 && i < _技能等级;
}

void VKR_05_统计流派显示卡单列::设置为空()
{
    设置图片为(nullptr, 0, false, 0);
    // Must follow 设置图片为, which turns the picture white. The next card put into the cell gets its
    // white back the same way.
    技能图片.color = 黑色;
}

void VKR_05_统计流派显示总控::created()
{
    for (int i = 0; i < 玩家选择深度提示.size(); ++i)
        玩家选择深度提示[i].on_click = [this, i] { 点击位置几角色(i); };
}

void VKR_05_统计流派显示总控::初始当前第一个角色流派情况()
{
    const bool 是VIP = 总督调用->本局帐号信息.vip > 0;
    VIP专属显示.active = 是VIP;
    非VIP提示显示.active = !是VIP;
    // Without VIP the grid is neither filled nor cleared, as only the hint is on show.
    if (!是VIP)
        return;
    for (int i = 0; i < 8; ++i) {
        const auto& 记录 = 总督调用->玩家全局信息存储[i];
        玩家名称[i].text = 记录.wjmc;
        角色名称[i].text = 附英文(记录.jsmc, 读取角色信息(记录.jsmc).显示名称());
        角色头像[i].sprite = 英雄头像(记录.jsmc);
    }
    // Comes after the names are written, because 标出玩家 copies the heading from them.
    点击位置几角色(0);
}

// A pair card stands in the rows of both its schools, the lower triangle half seen.
void VKR_05_统计流派显示总控::点击位置几角色(int 位置几)
{
    const int 原有 = 总督调用->本局原有流派[位置几], 转化 = 总督调用->本局转化流派[位置几];
    // If the player converted school 3 into 12, the heading 3 and his cards stored under 3 both
    // become 12, so that cards and rows still meet.
    const auto 转化后 = [&](int 流派) { return 流派 == 原有 && 转化 != -1 ? 转化 : 流派; };
    engine::Array<int, 8> 流派 = 总督调用->当前可用流派;
    for (int& 编号 : 流派)
        编号 = 转化后(编号);
    标出玩家(位置几);
    清空各格(流派);

    engine::Array<int, 8> 累计等级;
    const auto 填入 = [&](int 行, int 列, const Sprite* 图片, int 等级) {
        所有卡牌单例[15 * 行 + 列].设置图片为(图片, 等级, 行 > 列, 总督调用->本局帐号信息.vip);
    };
    for (const auto& 卡牌 : 总督调用->玩家卡牌数据调用->本局玩家卡牌等级判定[位置几]) {
        // For a pair card 技能几 is the number of the partner school, which is why it is converted
        // too.
        const int 所属 = 转化后(卡牌.卡牌流派), 技能几 = 转化后(卡牌.卡牌技能几), 行 = 位置(流派, 所属);
        if (卡牌.卡牌等级 < 1 || 行 == 8)
            continue;
        const Sprite* 图片 = 总督调用->名字返回检测->_返回技能图片(所属, 技能几);
        // A level 2 card with number 21 adds 8. A pair card adds its plain level here and once
        // more to the partner school below.
        累计等级[行] += 卡牌.卡牌等级 * 卡牌权重(技能几);
        // From 增强卡 on, the number picks one of the right-hand columns: 20 goes to column 12, the
        // last rare one, and 21 to column 13, the first legendary one.
        if (技能几 >= 增强卡) {
            填入(行, 技能几 - 8, 图片, 卡牌.卡牌等级);
        } else if (const int 列 = 位置(流派, 技能几); 列 < 8) {
            填入(行, 列, 图片, 卡牌.卡牌等级);
            填入(列, 行, 图片, 卡牌.卡牌等级);
            累计等级[列] += 卡牌.卡牌等级;
        } else {
            engine::log_error(
                fmt::format("不应该出现的情况,该卡牌的流派：{}该卡的技能几是：{}该卡牌的等级:{}", 所属, 技能几, 卡牌.卡牌等级));
        }
    }
    for (int i = 0; i < 8; ++i)
        流派等级[i].text = std::to_string(累计等级[i]);
}

void VKR_05_统计流派显示总控::标出玩家(int 位置几)
{
    for (int i = 0; i < 玩家选择深度提示.size(); ++i)
        玩家选择深度提示[i].state = i == 位置几 ? "chosen" : "";
    // The frame moves down 200 for each player, from 600 for player 0 to -800 for player 7.
    角色选择框位置.position = {-2100, 600 - 200 * float(位置几)};
    所选玩家.text = 玩家名称[位置几].text + 双语(" 的卡牌", "'s cards");
}

// Has to run before the cards are filled in, since it blanks all 120 cells. The lift spreads along
// the diagonals, from no delay at the first cell to 1.05 s at row 7, column 14.
void VKR_05_统计流派显示总控::清空各格(const engine::Array<int, 8>& 流派)
{
    for (int 行 = 0; 行 < 8; ++行) {
        横向流派[行].设置流派显示(流派[行]);
        竖向流派[行].设置流派显示(流派[行]);
        for (int 列 = 0; 列 < 15; ++列) {
            auto& 格 = 所有卡牌单例[15 * 行 + 列];
            格.设置为空();
            格.position.z = 0;
            tween(格).move_z(100, 0.2).yoyo(2).delay(0.05 * (行 + 列));
        }
    }
}
