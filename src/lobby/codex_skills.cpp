/*
 * Runs the encyclopedia of cards: 16 school rows of 22 cards in a scrolling list, seen as all
 * cards or only those of the current match. 设置面板初始化位置 fills the rows, then 切换视图 decides which rows
 * and buttons show and where they stand. Clicking a card reaches the list's controller, which
 * closes the card open before, puts the text under that row and pushes the rows below down; 关闭技能提示
 * undoes this. Scrolling and spacing rely on visible rows standing 1000 apart and being counted by
 * their active flag.
 */
#include "lobby/codex_skills.h"

#include "attributes/school_exchange.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "cards/school_popup.h"
#include "engine/settings.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>

using engine::tween;

namespace {

// Icons below 17 close up when some are banned in the match view; the remaining five have fixed
// places.
constexpr int 普通卡数 = 17;
constexpr engine::Color 灰底{"#787878"}, 灰字{"#DBDBDBDB"}, 选中色{"#FFB400"}, 开关灰{"#8E8E8E"}, 开关黄{"#F8D16F"};

constexpr int 品质(int column) { return 是普通(column) ? 1 : 是稀有(column) ? 2 : 3; }

// Icon i of a school's row: the school itself is no partner of its own.
constexpr int 图标列(int school, int icon) { return icon < school ? icon : icon + 1; }

// Twelve icons stand 260 apart on the first line and ten on the second. The offsets restart x at
// -150 for icon 12 and widen the step to 390 before icons 17 and 20: icon 16 is at 890, icon 17 at
// 1280.
engine::Vec3 全部位置(int icon)
{
    float x = 260 * float(icon);
    return icon < 12 ? engine::Vec3{x - 150, -250}
        : icon < 17  ? engine::Vec3{x - 3270, -620}
        : icon < 20  ? engine::Vec3{x - 3140, -620}
                     : engine::Vec3{x - 3010, -620};
}

constexpr engine::Vec2 本局彩卡位置[5] = {{2310, -250}, {2570, -250}, {-150, -620}, {240, -620}, {550, -620}};

// So far down that this much of the list lies above its window.
void 滚动到(engine::ScrollView& 列表, float 上方)
{
    engine::kill_tweens(列表);
    tween(列表).value(&列表.vertical, 1 - 上方 / (列表.content.size.y - 列表.size.y), 0.2);
}

} // namespace

VKR_统计面板_技能图标::VKR_统计面板_技能图标(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击了技能图标(); };
}

void VKR_统计面板_技能图标::设置面板(const std::string& 技能名称text, const engine::Sprite* 技能图片sprite, int 技能品质)
{
    constexpr engine::Color frames[3] = {"#9BFF9B9B", "#9BFFFF", "#FF9B00"};
    技能名称.text = 技能名称text;
    技能图片.sprite = 技能图片sprite;
    constexpr const char* rarities[3] = {"", "rare", "legendary"};
    // Any other rarity leaves the frame as it was.
    if (技能品质 >= 1 && 技能品质 <= 3) {
        框框.color = frames[技能品质 - 1];
        框框.state = rarities[技能品质 - 1];
    }
    初始化点击状态();
}

void VKR_统计面板_技能图标::初始化点击状态() { 选中状态显示.active = 点击状态 = false; }

// A second click on the open card closes it; a click on another lets the controller deselect the
// old one before this one is marked.
void VKR_统计面板_技能图标::点击了技能图标()
{
    if (点击状态) {
        初始化点击状态();
        return 总控返回调用->关闭技能提示();
    }
    总控返回调用->点击了技能几设置技能详细介绍(流派几, 位置几, 技能几);
    选中状态显示.active = 点击状态 = true;
}

void VKR_面板内容单独流派设置::设置流派(int 流派编号)
{
    // Must be set before the next call, which works out each card's column from it.
    当前流派位置 = 流派编号;
    切换显示本局or全部(false);
    流派图标设置.设置流派显示(流派编号);
    for (int icon = 0; icon < 流派技能.size(); ++icon) {
        int column = 图标列(流派编号, icon);
        auto& cell = 流派技能[icon];
        cell.设置面板(名称介绍返回->_返回名称(流派编号, column), 名称介绍返回->_返回技能图片(流派编号, column), 品质(column));
        cell.位置几 = icon;
        cell.流派几 = 流派编号;
        cell.技能几 = column;
    }
    第二提示词.text = 名称介绍返回->返回图鉴第二提示词(流派编号);
    流派名称.text = 提亮灰字(名称介绍返回->返回图鉴流派提示词(流派编号));
}

// A card is banned only in the match view, and only when it joins two schools and the partner is
// banned. shown counts the cards kept, so if icon 0 is banned, icon 1 moves to x -150.
void VKR_面板内容单独流派设置::切换显示本局or全部(bool 显示本局)
{
    int shown = 0;
    for (int icon = 0; icon < 流派技能.size(); ++icon) {
        auto& cell = 流派技能[icon];
        int column = 图标列(当前流派位置, icon);
        bool banned = 显示本局 && 是双流派(column) && 对玩家禁用(*判断禁用卡组, column);
        cell.active = !banned;
        if (!显示本局)
            cell.position = 全部位置(icon);
        else if (icon >= 普通卡数)
            cell.position = 本局彩卡位置[icon - 普通卡数];
        else if (!banned)
            cell.position = {260 * float(shown++) - 150, -250};
    }
}

VKR_统计面板总控::VKR_统计面板总控(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (auto& row : 流派控制面板)
        for (auto& card : row.流派技能)
            card.总控返回调用 = *this;
    for (int i = 0; i < 流派点击按钮底.size(); ++i)
        流派点击按钮底[i].on_click = [this, i] { 点击流派按钮几(i); };
    视图开关.on_click = [this] { 点击了显示全部or本局流派技能(); };
    滚动.on_press = [this](engine::Vec2) { 点击了滑动页面(); };
    滚动.on_change = [this](float) { 滑动按钮(); };
    演示按钮.active = engine::settings().on("test-build");
    演示按钮.on_click = [this] { 按顺序点击流派录屏使用(); };
}

void VKR_统计面板总控::设置面板初始化位置()
{
    写(全部text, {"全部", "All"});
    写(本局text, {"本局", "Game"});
    for (int i = 0; i < 流派控制面板.size(); ++i) {
        流派点击按钮text[i].text = 名称介绍返回->_返回流派名称(i);
        流派点击按钮text[i].font_size = 双语(55, 45);
        流派控制面板[i].设置流派(i);
    }
    全部正常显示();
}

// Both views begin with no card open.
void VKR_统计面板总控::切换视图(bool 全部)
{
    取消选中();
    流派介绍面板控制.active = false;
    滚动.content.size = {4000, 全部 ? 16500.0f : 8500.0f};
    流派介绍面板控制.position = {0, -750};
    显示全部 = 全部;
    tween(按钮移动位置).move_x(全部 ? -165 : 165, 0.2);
    全部text.color = 全部 ? 开关黄 : 开关灰;
    本局text.color = 全部 ? 开关灰 : 开关黄;

    int shown = 0, first = -1;
    for (int school = 0; school < 流派控制面板.size(); ++school) {
        bool allowed = 全部 || !对玩家禁用(*判断禁用卡组, school);
        流派控制面板[school].active = 流派点击按钮底[school].active = allowed;
        if (!allowed)
            continue;
        if (first < 0)
            first = school;
        // Buttons stand in two columns: the fourth one (shown = 3) gets x 1750 and row 1, so y is
        // 415 with all schools and 150 in the match view.
        float x = shown % 2 ? 1750 : 1380, row = float(shown / 2);
        if (全部 || shown < 8)
            tween(流派点击按钮底[school]).move({x, 全部 ? 586 - 171 * row : 400 - 250 * row}, 0.2);
        流派控制面板[school].切换显示本局or全部(!全部);
        kill_tweens(流派控制面板[school]);
        流派控制面板[school].position = {-1620, 600 - 1000 * float(shown++)};
        流派控制面板[school].动态.restart();
    }
    // Comes after the loop because the scroll target counts the active rows. With no school
    // allowed it falls back to 0.
    点击流派按钮几(std::max(first, 0));
}

void VKR_统计面板总控::全部正常显示() { 切换视图(true); }
void VKR_统计面板总控::点击了显示全部or本局流派技能() { 切换视图(!显示全部); }

// Hidden rows take no space, so this count, not the school's number, gives a row's height in the
// list.
int VKR_统计面板总控::前面的流派数(int 流派几)
{
    int count = 0;
    for (int i = 0; i < 流派几; ++i)
        count += 流派控制面板[i].active;
    return count;
}

void VKR_统计面板总控::点击流派按钮几(int 流派几)
{
    轻点击声();
    当前观看的是流派几 = 流派几;
    // Greys every button first, so only the one painted next stands out.
    点击了滑动页面();
    流派点击按钮底[流派几].color = 流派点击按钮text[流派几].color = 选中色;
    滚动到(滚动, 1000 * float(前面的流派数(流派几)));
    有开启关闭选择状态并排序();
}

void VKR_统计面板总控::取消选中()
{
    if (已经点击了流派几 >= 0)
        流派控制面板[已经点击了流派几].流派技能[已经点击了位置几].初始化点击状态();
    已经点击了流派几 = 已经点击了位置几 = -1;
}

void VKR_统计面板总控::有开启关闭选择状态并排序()
{
    流派介绍面板控制.active = false;
    // Rows are moved back only if a card was open.
    if (已经点击了流派几 >= 0)
        关闭技能提示();
}

void VKR_统计面板总控::点击了技能几设置技能详细介绍(int 流派几, int 位置几, int 技能几)
{
    // Has to run before the new indices are stored, since it uses the old ones to find the card to
    // unmark.
    取消选中();
    已经点击了流派几 = 流派几;
    已经点击了位置几 = 位置几;
    int above = 前面的流派数(流派几);
    流派介绍面板控制.active = true;
    流派介绍面板控制.position = {0, -1000 * float(above) - 320};
    // Stops text still being typed for the card before, which could otherwise write over the new
    // one.
    kill_tweens(流派技能介绍内容);
    流派技能介绍内容.text.clear();
    tween(流派技能介绍内容).type(名称介绍返回->_返回技能介绍(流派几, 技能几, -1), 0.3);
    排列流派(above, 0.3);
    // With two rows above and a window of 1500, 3230 must be reached, so 1730 has to lie above.
    // The list scrolls only if less than that does.
    const float 上方 = 1000 * float(above) + 1230 - 滚动.size.y; // the text may open below the window's edge
    if ((1 - 滚动.vertical) * (滚动.content.size.y - 滚动.size.y) < 上方)
        滚动到(滚动, 上方);
}

void VKR_统计面板总控::关闭技能提示()
{
    取消选中();
    流派介绍面板控制.active = false;
    // No row has so high an index, so none counts as below the open one and all return to their
    // normal places.
    排列流派(int(流派控制面板.size()), 0.2);
}

// The rows below the one whose card is open make room for its text.
void VKR_统计面板总控::排列流派(int 展开的一行, double 秒)
{
    int shown = 0;
    for (auto& row : 流派控制面板)
        if (row.active) {
            kill_tweens(row);
            tween(row).move_y((shown <= 展开的一行 ? 600 : 400) - 1000 * float(shown), 秒);
            ++shown;
        }
}

void VKR_统计面板总控::点击了滑动页面()
{
    for (int i = 0; i < 流派点击按钮底.size(); ++i) {
        流派点击按钮底[i].color = 灰底;
        流派点击按钮text[i].color = 灰字;
    }
}

void VKR_统计面板总控::滑动按钮()
{
    流派点击按钮底[当前观看的是流派几].color = 灰底;
    流派点击按钮text[当前观看的是流派几].color = 灰字;
}

void VKR_统计面板总控::按顺序点击流派录屏使用() { restart(&VKR_统计面板总控::持续操作); }

// Waits two seconds before each school, hidden ones included.
engine::Routine VKR_统计面板总控::持续操作()
{
    for (int school = 0; school < 流派控制面板.size(); ++school) {
        co_await wait(2);
        点击流派按钮几(school);
    }
}
