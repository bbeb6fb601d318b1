/*
 * Manages a board of 40 plots on which the local player's cards and devices stand, and turns the
 * fertility of the plots into card levels. Devices raise the plots around them, and the best plot
 * among copies of a card sets its level, with the economy and school points that go with it. What
 * a plot holds is also written to the saved arrays, and the two must change together. Cards and
 * devices that find no plot wait in queues until a sale frees one. After a change, the device that
 * depends on its neighbour is judged again.
 */
#include "modes/greenhouse.h"

#include "attributes/school_exchange.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/layout.h"
#include "engine/log.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "modes/ox_devices_table.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

#include <algorithm>

using engine::tween;

void VKR_05_回收站::created() { 玩家放手确认动态效果(); }

// Three tenths of what the shop asks for the same rarity; a device's stars stand for its rarity.
int VKR_05_回收站::计算回收金额(int 技能, int 设备)
{
    if (设备 == -1)
        return 返回稀有度(技能).价格 * 3 / 10;
    // A device with 2 stars brings 60; above 3 stars it brings nothing.
    return 设备星数(设备) <= 3 ? 30 * 设备星数(设备) : 0;
}

void VKR_05_回收站::拖入回收站动态显示(int 金额)
{
    播放界面音效(随机音效("音效/回收"), 0.5f);
    回收金额.text = fmt::format("({})", 金额);
    拖入变色底部.color = {0, 0, 0};
    动态边框.color = {208 / 255.0f, 209 / 255.0f, 50 / 255.0f, 0.608f};
    动态回收标志.play();
}

void VKR_05_回收站::玩家确认卖出()
{
    播放界面音效("音效/贩卖");
    玩家放手确认动态效果();
}

void VKR_05_回收站::玩家放手确认动态效果()
{
    回收金额.text = "30%";
    拖入变色底部.color = "#73532B";
    动态边框.color = "#A6764C";
    动态回收标志.rewind();
}

void 耕地说明::显示规则()
{
    state = "rules";
    设备说明.active = 卡牌说明.active = false;
}

void 耕地说明::显示地块(const VKR_05_牛牛单例控制& 地块)
{
    if (地块.是空地())
        return 显示规则();
    state = "";
    设备说明.active = 地块.设备编号 != -1;
    卡牌说明.active = !设备说明.active;
    if (设备说明.active)
        return 设备说明.设置设备信息(地块.设备编号);
    // A plot counts 1 for itself, and the bonus from the devices around comes on top.
    const int 等级 = 返回耕地卡牌等级(地块.技能, 地块.当前土地额外提升 + 1);
    卡牌图片.sprite = 地块.显示图片.sprite;
    卡牌名称.text = 卡牌图鉴->返回彩色名称({地块.流派, 地块.技能});
    卡牌等级.text = 等级 > 0 ? fmt::format("Lv.{}", 等级) : 双语("肥力不足，没有生效", "Too little fertility: it does nothing");
    卡牌效果.text = 卡牌图鉴->_返回技能介绍(地块.流派, 地块.技能, std::max(等级, 1));
}

void VKR_05_牛牛裁判专属玩法设计::created()
{
    for (int i = 0; i < 所有耕地模块.size(); ++i) {
        auto& 地块 = 所有耕地模块[i];
        地块.横排位置几 = i % 耕地列数;
        地块.竖排位置几 = i / 耕地列数;
        // Plot 13 is column 5, row 1 and stands at x 120, y 120. The 2.5 centres six rows, the
        // sixth being the recycle bin's under the five of plots.
        地块.按下时位置 = 地块.position =
            engine::Vec3{float(地块.横排位置几) - 3.5f, 2.5f - float(地块.竖排位置几)} * 耕地格子大小;
    }
    玩法说明.设备说明.takes_input = false; // only the offer's cards hand a device out
    立即关闭();
    each_frame(&VKR_05_牛牛裁判专属玩法设计::战斗时收起);
    active = false; // until a match has the ox for its referee
}

void VKR_05_牛牛裁判专属玩法设计::disabled() { 立即关闭(); }

void VKR_05_牛牛裁判专属玩法设计::初始化牛数据()
{
    立即关闭();
    // Assigning through the base class clears only the saved part and leaves the page's links and
    // nodes alone.
    static_cast<耕地存档&>(*this) = {};
    显示等待空地();
    for (auto& 地块 : 所有耕地模块) {
        地块.设置自身内容(-1, -1, -1);
        地块.当前土地额外提升 = 0;
        地块.土地非设备原地更新(-1);
    }
}

void VKR_05_牛牛裁判专属玩法设计::读档耕地内容()
{
    for (int i = 0; i < 所有耕地模块.size(); ++i) {
        auto& 地块 = 所有耕地模块[i];
        地块.流派 = 存档位置几流派几[i];
        地块.技能 = 存档位置几技能几[i];
        地块.设备编号 = 存档位置几设备几[i];
    }
    // Waits until all plots are filled, because a bonus depends on the neighbours.
    重算肥力();
    显示等待空地();
}

// All bonuses follow from what stands on the plots.
void VKR_05_牛牛裁判专属玩法设计::重算肥力()
{
    auto& 各卡牌 = 玩家卡牌等级设定->本局玩家卡牌等级判定[0];
    const auto 原先 = 各卡牌;
    // Cleared in a pass of its own: the updates below can raise other plots, and clearing those
    // later would lose the bonus.
    for (auto& 地块 : 所有耕地模块)
        地块.当前土地额外提升 = 0;
    for (auto& 地块 : 所有耕地模块)
        地块.更新特殊卡牌当前状态();
    // A card may have counted on the way there. One that never did is still dealt.
    for (int i = 0; i < 各卡牌.size(); ++i)
        if (原先[i].卡牌等级 == 0)
            各卡牌[i].卡牌等级 = std::max(各卡牌[i].卡牌等级, 0);
}

void VKR_05_牛牛裁判专属玩法设计::记录(int 位置几, int 流派, int 技能, int 设备)
{
    存档位置几流派几[位置几] = 流派;
    存档位置几技能几[位置几] = 技能;
    存档位置几设备几[位置几] = 设备;
}

bool VKR_05_牛牛裁判专属玩法设计::放入空地(int 流派, int 技能, int 设备)
{
    // Set before the search, so the red dot also appears for something that ends up in a queue.
    有新内容 = true;
    for (int i = 0; i < 所有耕地模块.size(); ++i)
        if (所有耕地模块[i].是空地()) {
            记录(i, 流派, 技能, 设备);
            所有耕地模块[i].设置自身内容(流派, 技能, 设备);
            重新判定营养设备();
            return true;
        }
    return false;
}

void VKR_05_牛牛裁判专属玩法设计::添加流派卡进大棚(卡牌字典 卡牌)
{
    if (放入空地(卡牌.卡牌流派, 卡牌.卡牌技能几, -1))
        return;
    超出大棚空间外面的卡牌统计.add(卡牌);
    提示没有空地();
}

void VKR_05_牛牛裁判专属玩法设计::添加耕地设备进大棚(int 设备)
{
    if (放入空地(-1, -1, 设备))
        return;
    超出大棚空间外的设备统计.add(设备);
    提示没有空地();
}

void VKR_05_牛牛裁判专属玩法设计::显示等待空地()
{
    const int 数量 = 超出大棚空间外面的卡牌统计.size() + 超出大棚空间外的设备统计.size();
    等待空地.active = 数量 > 0;
    等待空地.text = fmt::format(fmt::runtime(双语("{}张等待空地", "{} wait for a plot")), 数量);
}

void VKR_05_牛牛裁判专属玩法设计::提示没有空地()
{
    显示等待空地();
    弹出提示(双语("大棚已满：", "The greenhouse is full: ") + 等待空地.text);
}

// The one device that depends on its neighbour: its effect comes and goes with the card below it.
void VKR_05_牛牛裁判专属玩法设计::重新判定营养设备()
{
    for (auto& 地块 : 所有耕地模块) {
        if (地块.设备编号 != 营养设备)
            continue;
        bool 生效中 = !地块.不可用提示.active, 应生效 = 地块.返回判断当前是否满足激活();
        // The device still stands but its condition no longer holds, so what it added is withdrawn
        // before the plot is refreshed.
        if (生效中 && !应生效)
            地块.设备拖拽(-1, true);
        if (生效中 != 应生效)
            地块.更新特殊卡牌当前状态();
    }
}

int VKR_05_牛牛裁判专属玩法设计::最高肥力(int 流派, int 技能)
{
    int 肥力 = 0;
    for (auto& 地块 : 所有耕地模块)
        if (地块.流派 == 流派 && 地块.技能 == 技能)
            肥力 = std::max(肥力, 地块.当前土地额外提升 + 1);
    return 肥力;
}

void VKR_05_牛牛裁判专属玩法设计::耕地调整更新玩家的卡牌等级(int 流派, int 技能, int 肥力)
{
    int& 当前等级 = 玩家卡牌等级设定->本局玩家卡牌等级判定[0][卡牌位次({流派, 技能})].卡牌等级;
    // Only the difference is booked: from level 1 to 3 it adds twice the economy and school
    // points, from 3 to 1 it takes as much back. A stored mark below zero counts as level 0.
    int 目标 = 返回耕地卡牌等级(技能, 肥力), 变化 = 目标 - std::max(当前等级, 0);
    if (变化 == 0)
        return;
    const 卡牌稀有度& 稀有度 = 返回稀有度(技能);
    总督调用->战况(0).玩家卡牌经济 += 变化 * 稀有度.卡牌经济;
    总督调用->增加流派经验(0, 流派, 变化 * 稀有度.流派经验);
    // For a card of two schools, 技能 is also the number of the second school.
    if (是双流派(技能))
        总督调用->增加流派经验(0, 技能, 变化 * 稀有度.流派经验);
    当前等级 = 目标 > 0 ? 目标 : 温室中等级;

    // Several changes in a row end in one judgement, 0.1 seconds after the last.
    cancel(&VKR_05_牛牛裁判专属玩法设计::延迟更新等级);
    after(0.1, &VKR_05_牛牛裁判专属玩法设计::延迟更新等级);
}

void VKR_05_牛牛裁判专属玩法设计::替换流派(int 原有流派, int 新流派)
{
    for (int i = 0; i < 所有耕地模块.size(); ++i) {
        auto& 地块 = 所有耕地模块[i];
        const 卡牌字典 卡牌{地块.流派, 地块.技能}, 新卡牌 = 换流派(卡牌, 原有流派, 新流派);
        if (新卡牌 == 卡牌)
            continue;
        记录(i, 新卡牌.卡牌流派, 新卡牌.卡牌技能几, -1);
        地块.设置自身内容(新卡牌.卡牌流派, 新卡牌.卡牌技能几, -1);
    }
    for (卡牌字典& 卡牌 : 超出大棚空间外面的卡牌统计)
        卡牌 = 换流派(卡牌, 原有流派, 新流派);
}

void VKR_05_牛牛裁判专属玩法设计::延迟更新等级() { 玩家卡牌等级设定->判断玩家等级及提升判定(0); }

void VKR_05_牛牛裁判专属玩法设计::移动流派显示(engine::Vec2 距离)
{
    // Measured from the laid-out home and not from the present place, so repeated calls do not add
    // up and {} leads back.
    const engine::Vec2 原位 = engine::laid_out(*流派显示位置调整);
    流派显示位置调整->position = {原位.x + 距离.x, 原位.y + 距离.y};
}

void VKR_05_牛牛裁判专属玩法设计::展开耕地页面()
{
    移动流派显示({-2270, 30}); // beside the page, between the standings and its rules
    有新内容 = false;
    重算肥力();
    已展开 = 耕地页面.active = true;
    玩法说明.显示规则();
    engine::show(玩法说明, 0.3);
    // Also drops a closing slide, whose last step would switch the page off again.
    engine::kill_tweens(耕地页面);
    tween(耕地页面).move_x(0, 0.3);
    播放界面音效(随机音效("音效/耕地展开"), 2);
}

void VKR_05_牛牛裁判专属玩法设计::关闭耕地页面()
{
    已展开 = false;
    移动流派显示({});
    engine::hide(玩法说明, 0.2);
    engine::kill_tweens(耕地页面);
    tween(耕地页面).move_x(页面移动距离, 0.4).then([this] { 耕地页面.active = false; });
    播放界面音效(随机音效("音效/耕地关闭"));
}

void VKR_05_牛牛裁判专属玩法设计::立即关闭()
{
    // The school display is moved back only if the page was open, so calling this on a closed page
    // leaves it where it is.
    if (std::exchange(已展开, false))
        移动流派显示({});
    engine::hide(玩法说明);
    engine::kill_tweens(耕地页面);
    耕地页面.position = {页面移动距离, 0};
    耕地页面.active = false;
}

// The plots are arranged between the fights.
void VKR_05_牛牛裁判专属玩法设计::战斗时收起()
{
    小红点提示.active = 有新内容;
    展开按钮.active = !总督调用->战斗中判定 && !已展开;
    if (总督调用->战斗中判定 && 已展开)
        关闭耕地页面();
}

void VKR_05_牛牛裁判专属玩法设计::设置位置几为选择状态(int 目标, int 拖动技能, int 拖动设备)
{
    if (目标 == 当前移动位置几显示提示)
        return;
    // Comes before the new target is stored, since it finds the old highlight by the stored
    // number.
    设置当前选择提示为空();
    当前移动位置几显示提示 = 目标;
    if (目标 == 回收站位置)
        回收站调用.拖入回收站动态显示(VKR_05_回收站::计算回收金额(拖动技能, 拖动设备));
    else
        所有耕地模块[目标].点击状态显示关闭.active = true;
}

void VKR_05_牛牛裁判专属玩法设计::设置当前选择提示为空()
{
    if (当前移动位置几显示提示 == -1 || 当前移动位置几显示提示 == 回收站位置) {
        回收站调用.玩家放手确认动态效果();
        return;
    }
    播放界面音效("音效/耕地拖动", 0.5f);
    所有耕地模块[当前移动位置几显示提示].点击状态显示关闭.active = false;
}

void VKR_05_牛牛裁判专属玩法设计::设置位置几根几兑换(int 从, int 到)
{
    播放界面音效("音效/耕地移动");
    auto &起点 = 所有耕地模块[从], &终点 = 所有耕地模块[到];
    // Copied first, because the start plot is overwritten before the target is filled. If 从 equals
    // 到, the contents simply go back.
    int 流派 = 起点.流派, 技能 = 起点.技能, 设备 = 起点.设备编号;
    if (从 != 到) {
        记录(从, 终点.流派, 终点.技能, 终点.设备编号);
        记录(到, 流派, 技能, 设备);
        // What the other device added must go exactly if it was added.
        bool 终点设备生效中 = 终点.设备编号 != -1 && !终点.不可用提示.active;
        起点.设置自身内容(终点.流派, 终点.技能, 终点.设备编号);
        // Has to run while the target plot still holds its own device.
        if (终点设备生效中)
            终点.设备拖拽(-1, true);
    }
    终点.设置自身内容(流派, 技能, 设备);
    起点.土地非设备原地更新(-1); // its card had stood on both plots for a moment
    重新判定营养设备();
}

void VKR_05_牛牛裁判专属玩法设计::删除流派卡从大棚(int 位置几, 卡牌字典 卡牌)
{
    auto& 地块 = 所有耕地模块[位置几];
    总督调用->修正玩家卡牌的技能等级(卡牌.卡牌流派, 卡牌.卡牌技能几, 地块.当前卡牌激活价值);
    地块.设置自身内容(-1, -1, -1);
}

void VKR_05_牛牛裁判专属玩法设计::拖入回收站(int 流派, int 技能, int 设备, int 位置几)
{
    int 金额 = VKR_05_回收站::计算回收金额(技能, 设备);
    if (设备 == -1) {
        if (技能 < 流派)
            engine::log_error(fmt::format("{}[ERREO]牛模式卖出了不符合规则的流派卡?{}", 流派, 技能));
        // The sale takes back what the card on this plot is worth; then another copy may count.
        耕地调整更新玩家的卡牌等级(流派, 技能, 所有耕地模块[位置几].当前土地额外提升 + 1);
        // Passes on a tenth of the gold as it stands before 刷新金币和利息 books the sale further down.
        玩家卡牌等级设定->玩家卡牌存储(-金额, 玩家卡牌等级设定->玩家金币() / 10, {流派, 技能});
        删除流派卡从大棚(位置几, {流派, 技能});
        // The plot is empty by now, so only other copies are found: if the sold one had fertility
        // 3 and another has 1, the level falls to what 1 gives. With no copy left the fertility is
        // 0.
        耕地调整更新玩家的卡牌等级(流派, 技能, 最高肥力(流派, 技能));
        总督调用->设置玩家当前场景内血量上限();
    } else {
        所有耕地模块[位置几].设置自身内容(-1, -1, -1);
    }
    记录(位置几, -1, -1, -1);
    玩家卡牌等级设定->刷新金币和利息(金额, false);
    回收站调用.玩家确认卖出();
    // Needs the plot emptied above, and its record too, because the refill may write into this
    // very plot and a later clearing would erase it.
    补充空地();
    重新判定营养设备();
}

void VKR_05_牛牛裁判专属玩法设计::补充空地()
{
    // One sale frees one plot, so one waiting item moves in, cards before devices. It leaves its
    // queue first, because adding it puts it back at the end if no plot is empty.
    if (!超出大棚空间外面的卡牌统计.empty()) {
        卡牌字典 卡牌 = 超出大棚空间外面的卡牌统计.front();
        超出大棚空间外面的卡牌统计.remove_at(0);
        添加流派卡进大棚(卡牌);
    } else if (!超出大棚空间外的设备统计.empty()) {
        int 设备 = 超出大棚空间外的设备统计.front();
        超出大棚空间外的设备统计.remove_at(0);
        添加耕地设备进大棚(设备);
    }
    显示等待空地();
}
