/*
 * Shows the eight schools of a match, sorted by the local player's experience. Gains pass from the
 * bar to the school's badge, which adds them to the dealer's table and redraws its tier, after
 * which the bar sorts again. The table holds the true values and each badge keeps a copy. Relic
 * marks sit in three rings per badge, and one of them counts and pays gold. Giving a badge a
 * school resets its shown experience and marks, so these have to be set after it.
 */
#include "attributes/school_bar.h"

#include "attributes/school_tiers.h"
#include "cards/dealer.h"
#include "cards/school_popup.h"
#include "engine/log.h"
#include "engine/resources.h"
#include "hud/standings_bar.h"
#include "items/tables.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/picture_paths.h"

#include <numeric>

using engine::tween;

namespace {

// Indexed by rank, not by school: the four leaders fill the column at x 350 from the top, the rest
// the one at x -50, in steps of 170.
constexpr engine::Vec2 各位置[8] = {
    {350, 300}, {350, 130}, {350, -40}, {350, -210}, {-50, 300}, {-50, 130}, {-50, -40}, {-50, -210}};

const std::string 黄金三角标记 = "黄金三角"; // found again after a change of the language

} // namespace

void 流派等级栏位::created()
{
    VKR_流派设置通用::created();
    删除所有遗物状态();
    on_click = [this] { 点击流派显示所有已获得流派卡等级(); };
}

void 流派等级栏位::设置流派显示(int 流派代号)
{
    VKR_流派设置通用::设置流派显示(流派代号);
    当前经验值 = 0;
    显示经验(false);
    for (int 第几圈 = 0; 第几圈 < 遗物圈图片.size(); ++第几圈)
        显示遗物圈(第几圈);
}

void 流派等级栏位::设置流派当前经验值(int 获得经验值)
{
    动效.restart();
    // Adds to the table and copies the sum back, so both agree: 3 in the table and a gain of 2
    // make 5 in each. Callers must pass a difference, not a total.
    当前经验值 = 金币变化调用->所有玩家流派等级[0][当前流派代号是] += 获得经验值;
    显示经验(总督调用->精算天才[0] >= 1);
}

void 流派等级栏位::强制设置流派经验(int 经验值)
{
    当前经验值 = 经验值;
    // The motion plays only when the value is exactly one of the tier thresholds.
    if (std::ranges::count(流派各级经验(false), 经验值) > 0)
        动效.restart();
    显示经验(false);
}

void 流派等级栏位::显示经验(bool 精算天才)
{
    const int 阶段 = 流派阶段(当前经验值, 精算天才);
    const bool 已激活 = 当前经验值 >= 1;
    流派底部.sprite = 已激活 ? 流派底图片(当前流派代号是) : engine::load<engine::Sprite>("RXN_JN/流派底/未激活流派");
    // Cuts the final character by its byte offset, as it takes several bytes in UTF-8. The
    // ends_with test ensures that rfind finds that last one.
    流派名称.text = 当前该流派是.ends_with("流") ? 当前该流派是.substr(0, 当前该流派是.rfind("流")) : 当前该流派是;
    流派名称.active = !已激活;
    流派等级底部阴影.active = 已激活;
    流派等级底部阴影.size = {阶段 >= 2 ? 130.0f : 100.0f, 40};
    state = 已激活 ? "" : "unlearned";
    for (int i = 0; i < 等级块.size(); ++i) {
        // Tiers count from 0, so tier 2 lights blocks 0, 1 and 2. Without experience none is lit.
        等级块[i].active = 已激活 && i <= 阶段;
        等级块[i].sprite = 流派底部.sprite;
    }
    文字显示等级.text = 已激活 ? std::to_string(当前经验值) + "/" + std::to_string(下一阶经验(当前经验值, 精算天才)) : "";
}

void 流派等级栏位::设置遗物状态(bool 添加, const std::string& 遗物名称, int 遗物位置几)
{
    const bool 各自标记 = 遗物名称 == "七星遗宝"; // each of them names a card of its own
    for (int 第几圈 = 0; 第几圈 < 遗物圈图片.size(); ++第几圈) {
        const bool 是该遗物 = 当前遗物名称[第几圈] == 遗物名称 && (!各自标记 || 标记遗物位置[第几圈] == 遗物位置几);
        // At most one ring changes in a call. When adding finds all three taken by other relics,
        // nothing happens.
        if (添加 && 是该遗物)
            累计次数[第几圈].text.clear();
        else if (添加 && 当前遗物名称[第几圈].empty())
            添加遗物圈(第几圈, 遗物名称, 遗物位置几);
        else if (!添加 && 是该遗物)
            清空遗物圈(第几圈);
        else
            continue;
        if (添加 && 遗物名称 == 黄金三角标记)
            黄金三角累计(第几圈);
        return;
    }
}

void 流派等级栏位::添加遗物圈(int 第几圈, const std::string& 遗物名称, int 遗物位置几)
{
    当前遗物名称[第几圈] = 遗物名称;
    标记遗物位置[第几圈] = 遗物位置几;
    当前遗迹使用累计次数[第几圈] = 0;
    显示遗物圈(第几圈);
}

void 流派等级栏位::清空遗物圈(int 第几圈)
{
    当前遗物名称[第几圈].clear();
    当前遗迹使用累计次数[第几圈] = 0;
    显示遗物圈(第几圈);
}

void 流派等级栏位::显示遗物圈(int 第几圈)
{
    const int 次数 = 当前遗迹使用累计次数[第几圈];
    遗物圈图片[第几圈].active = !当前遗物名称[第几圈].empty();
    // The picture is taken from the player's relic slot, so the stored position must be 0 to 2.
    if (遗物圈图片[第几圈].active)
        遗物圈图片[第几圈].sprite = 总督调用->流派信息获取->遗物图片[标记遗物位置[第几圈]]->sprite;
    累计次数[第几圈].text = 次数 > 0 ? std::to_string(次数) : "";
}

// The third card in a row of one school pays, and the count begins anew.
void 流派等级栏位::黄金三角累计(int 第几圈)
{
    累计次数[第几圈].text = std::to_string(++当前遗迹使用累计次数[第几圈]);
    if (当前遗迹使用累计次数[第几圈] < 遗物数值(遗物::黄金三角))
        return;
    const int 金币 = 遗物数值(遗物::黄金三角, 1);
    总督调用->战况(0).玩家总经济 += 金币;
    总督调用->黄金三角累计获得金币 += 金币;
    金币变化调用->刷新金币和利息(金币, true);
    // No badge with a school has the code -1, so none is spared. This also clears the ring that
    // has just paid and sets its count to 0. The position is ignored for this mark.
    总督调用->流派信息获取->删除其他位置玩家遗迹效果(-1, -1, 第几圈, 黄金三角标记);
}

void 流派等级栏位::删除所有遗物状态()
{
    for (int 第几圈 = 0; 第几圈 < 遗物圈图片.size(); ++第几圈)
        清空遗物圈(第几圈);
}

void 流派等级栏位::点击流派显示所有已获得流派卡等级()
{
    点击声();
    设置流派技能->当前流派的经验值 = 当前经验值;
    设置流派技能->设置显示该流派获得卡(当前流派代号是, 祈祷流派显示关闭.active);
}

namespace {

std::array<int, 8> 按经验排序(const engine::Parts<流派等级栏位, 8>& 栏位)
{
    std::array<int, 8> 顺序;
    std::iota(顺序.begin(), 顺序.end(), 0);
    // Stable, so badges with equal experience keep their slot order and do not swap places.
    // Negative values count as 0. Values 0, 3, 0, 5 in the first slots put slot 3 first, then 1,
    // then 0 and 2.
    std::ranges::stable_sort(顺序, std::greater(), [&](int 栏位几) { return std::max(栏位[栏位几].当前经验值, 0); });
    return 顺序;
}

} // namespace

void VKR_流派控制总控::显示状态()
{
    const auto& 总督 = *总督代码调用;
    for (int 位置 = 0; 位置 < 当前流派控制显示.size(); ++位置)
        当前流派控制显示[位置].设置流派显示(总督.当前可用流派[位置]);
    // The conversion comes first because it gives the badge a new school, which clears the
    // blessing mark and the shown experience. Both are set by the next two calls.
    设置流派几为转化流派(总督.本局原有流派[0], 总督.本局转化流派[0]);
    设置流派几为祈愿流派(总督.祈愿流派[0]);
    设置读档经验控制(总督.玩家卡牌数据调用->所有玩家流派等级[0]);
    const auto 顺序 = 按经验排序(当前流派控制显示);
    for (std::size_t 位置 = 0; 位置 < 顺序.size(); ++位置) { // in their order at once, and upright
        auto& 栏位 = 当前流派控制显示[顺序[位置]];
        // Setting the experience has just started sorting tweens, which would pull the badges away
        // from the positions set here.
        engine::kill_tweens(栏位);
        栏位.position = 各位置[位置];
        栏位.rotation = {};
    }
}

void VKR_流派控制总控::初始设置流派状态显示(const engine::Array<int, 8>& 禁用数组)
{
    当前学习流派1 = 当前学习流派2 = -1;
    engine::log("禁用数组.Length" + std::to_string(禁用数组.size()));
    for (int 流派 : 禁用数组)
        engine::log("禁用数组" + std::to_string(流派));
    int 位置 = 0;
    // Takes the first eight schools that are not banned, in ascending order. With 0 and 2 banned,
    // the places get 1 and 3 to 9.
    for (int 流派 = 0; 流派 < 16 && 位置 < 8; ++流派) {
        if (std::count(禁用数组.begin(), 禁用数组.end(), 流派) > 0)
            continue;
        当前流派控制显示[位置].设置流派显示(流派);
        当前流派控制显示[位置].position = 各位置[位置];
        ++位置;
    }
    清空所有遗物状态();
}

void VKR_流派控制总控::初始化遗物设计()
{
    清空所有遗物状态();
    遗物显示->清空();
}

void VKR_流派控制总控::清空所有遗物状态()
{
    for (auto& 流派 : 当前流派控制显示)
        流派.删除所有遗物状态();
}

流派等级栏位* VKR_流派控制总控::查找流派(int 流派代号)
{
    for (auto& 流派 : 当前流派控制显示)
        if (流派.当前流派代号是 == 流派代号)
            return &流派;
    return nullptr;
}

void VKR_流派控制总控::玩家获得卡牌流派等级提升(int 流派代号, int 获得经验值, int 经验位置几)
{
    if (经验位置几 == 0)
        当前学习流派1 = 流派代号;
    if (经验位置几 == 1)
        当前学习流派2 = 流派代号;
    const int 黄金三角 = 总督代码调用->黄金三角;
    // The field holds the relic's slot plus 1, and 0 means that it is not held, hence the - 1 for
    // the position.
    if (!总督代码调用->牛模式() && 黄金三角 > 0) {
        添加玩家遗迹效果展示(流派代号, 黄金三角标记, 黄金三角 - 1);
        if (经验位置几 == 0)
            删除其他位置玩家遗迹效果(当前学习流派1, 当前学习流派2, 黄金三角 - 1, 黄金三角标记);
    }
    if (auto* 流派 = 查找流派(流派代号))
        流派->设置流派当前经验值(获得经验值);
    else // a fighter from a record may know schools that the bar does not show
        总督代码调用->玩家卡牌数据调用->所有玩家流派等级[0][流派代号] += 获得经验值;
    整理流派卡牌显示顺序();
}

void VKR_流派控制总控::添加玩家遗迹效果展示(int 流派代号, const std::string& 遗物名称, int 玩家遗物位置几)
{
    if (auto* 流派 = 查找流派(流派代号))
        流派->设置遗物状态(true, 遗物名称, 玩家遗物位置几);
}

void VKR_流派控制总控::删除其他位置玩家遗迹效果(
    int 删除非编号几01, int 删除非编号几02, int 玩家遗物位置几, const std::string& 删除遗物名称)
{
    for (auto& 流派 : 当前流派控制显示)
        if (流派.当前流派代号是 != 删除非编号几01 && 流派.当前流派代号是 != 删除非编号几02)
            流派.设置遗物状态(false, 删除遗物名称, 玩家遗物位置几);
}

void VKR_流派控制总控::设置读档经验控制(const engine::Array<int, 16>& 流派经验)
{
    for (int 流派 = 0; 流派 < 16; ++流派)
        设置单个流派经验等级更新(流派, 流派经验[流派]);
}

void VKR_流派控制总控::设置单个流派经验等级更新(int 更新流派, int 更新数字)
{
    // Turns a total into the difference that the badge expects: a table value of 4 and a total of
    // 7 add 3. When the table itself is passed in, the difference is 0 and the badge is only
    // redrawn.
    if (auto* 流派 = 查找流派(更新流派); 流派 && 更新数字 > 0)
        流派->设置流派当前经验值(更新数字 - 总督代码调用->玩家卡牌数据调用->所有玩家流派等级[0][更新流派]);
    整理流派卡牌显示顺序();
}

void VKR_流派控制总控::退回显示流派经验值(int 退回流派)
{
    if (auto* 流派 = 查找流派(退回流派))
        流派->设置流派当前经验值(-1);
    整理流派卡牌显示顺序();
}

void VKR_流派控制总控::整理流派卡牌显示顺序()
{
    const auto 顺序 = 按经验排序(当前流派控制显示);
    for (std::size_t 位置 = 0; 位置 < 顺序.size(); ++位置)
        tween(当前流派控制显示[顺序[位置]]).move(各位置[位置], 0.2);
    // The main and second school change only if the badge at that rank has experience; otherwise
    // the earlier value stays.
    if (当前流派控制显示[顺序[0]].当前经验值 > 0)
        当前玩家主流派 = 当前流派控制显示[顺序[0]].当前流派代号是;
    if (当前流派控制显示[顺序[1]].当前经验值 > 0)
        当前玩家副流派 = 当前流派控制显示[顺序[1]].当前流派代号是;
}

void VKR_流派控制总控::设置流派几为祈愿流派(int 祈愿流派)
{
    if (auto* 流派 = 查找流派(祈愿流派))
        流派->祈祷流派显示关闭.active = true;
}

void VKR_流派控制总控::设置所有流派祈福清除(int 祈愿流派)
{
    if (auto* 流派 = 查找流派(祈愿流派))
        流派->祈祷流派显示关闭.active = false;
}

void VKR_流派控制总控::设置流派几为转化流派(int 被转化流派, int 更新流派)
{
    if (auto* 流派 = 查找流派(被转化流派)) {
        // From here on the badge is found under the new school's code. The mark must follow this
        // call, which clears it.
        流派->设置流派显示(更新流派);
        流派->转化流派显示关闭.active = true;
    }
}

void VKR_流派控制总控::设置所有流派转化清除(int 原有流派, int 转化流派)
{
    // Looks for the converted code, since the badge carries that one now. Showing the old school
    // also removes the mark and sets the shown experience to 0.
    if (auto* 流派 = 查找流派(转化流派))
        流派->设置流派显示(原有流派);
}

void VKR_流派控制总控::started() { each_frame(&VKR_流派控制总控::避开血条); }

// In an arena the life bar and its portrait take the bar's place, and it moves to where the ready button was.
void VKR_流派控制总控::避开血条()
{
    constexpr float 下移 = 500, 缩小 = 0.85f;
    const bool 在竞技场 = 总督代码调用->玩家卡牌数据调用->卡片展开控制.在竞技场();
    流派信息.state = 在竞技场 ? "arena" : "";
    流派信息.position.y = 在竞技场 ? -下移 : 0;
    流派信息.scale.x = 流派信息.scale.y = 在竞技场 ? 缩小 : 1;
}

void VKR_流派控制总控::隐藏显示流派显示(bool 显示)
{
    engine::kill_tweens(*this);
    const float 面板位置 = 设置面板->position.x;
    // The sign of x tells which side the strip is on, so it moves only when it has to: from 300 to
    // -300 on showing, if its open mark is active, and back on hiding.
    if (显示 && 面板位置 > 0 && 流派当前开启状态判定->active)
        tween(*设置面板).move_x(面板位置 - 600, 0.2);
    if (!显示 && 面板位置 < 0)
        tween(*设置面板).move_x(面板位置 + 600, 0.2);
    显示 ? engine::show(整体隐藏控制, 0.2) : engine::hide(整体隐藏控制, 0.2);
    tween(*this).move_x(显示 ? 1760 : 2400, 0.2);
}
