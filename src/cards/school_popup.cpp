/*
 * Runs the window that shows which cards of one school the local player holds and how much of that
 * school is left in the pool. Opening it for a school fills the heading, the list and the bar from
 * the dealer's and the catalogue's data. The regular and the simplified view share the same card
 * places and differ in column positions, drag range and whether the cards are unfolded. Switching
 * the view therefore stores the mode first and then fills the whole window again.
 */
#include "cards/school_popup.h"

#include "attributes/school_tiers.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

namespace {

const engine::Color 灰色{142 / 255.0f, 142 / 255.0f, 142 / 255.0f}, 橙色{248 / 255.0f, 166 / 255.0f, 111 / 255.0f};

constexpr int 每列 = 5;
struct 一列 {
    // The last number is how far the strip may be dragged when this column is the last one filled.
    // Card index 7 falls into column 7 / 5 = 1, at 800 or, simplified, at 0.
    float 常规位置, 简化位置, 常规最小值;
};
constexpr 一列 各列[] = {{-500, -500, 0}, {800, 0, -1300}, {2100, 500, -2500}, {3400, 1000, -3800}, {4700, 1500, -5100}};

// What counts as a full school.
constexpr int 流派卡牌总数 = 231;

} // namespace

std::string 提亮灰字(std::string 文字)
{
    constexpr std::string_view 暗 = "#726F6F", 亮 = "#A898B4";
    // The search resumes at the replaced spot, which no longer matches, so the loop moves on.
    for (auto 位置 = 文字.find(暗); 位置 != 文字.npos; 位置 = 文字.find(暗, 位置))
        文字.replace(位置, 暗.size(), 亮);
    return 文字;
}

void VKR_获得流派卡等级显示等::created()
{
    切换按钮.on_click = [this] { 点击常规or简化button(); };
    关闭按钮.on_click = [this] { 点击关闭显示窗口(); };
    for (auto& 卡牌栏 : 流派获得情况) // they fill the strip, so a drag begins on one of them
        卡牌栏.on_press = 卡牌栏.技能图片.on_press = [this](engine::Vec2) { 滑动范围控制.按下(); };
    设置常规显示();
    active = false;
    // The window starts at size zero because opening it grows it to 1.
    scale = {0, 0, 0};
    大面积控制隐藏显示.alpha = 0;
}

void VKR_获得流派卡等级显示等::设置显示该流派获得卡(int 流派代号, bool 是否是祝福流派)
{
    点击开启显示窗口();
    常规text.text = 双语("常规", "Regular");
    简化text.text = 双语("简化", "Simplified");
    祈愿提示显示关闭.active = 是否是祝福流派;
    当前流派代号 = 流派代号;
    当前是否是祝福流派 = 是否是祝福流派;
    滑动范围控制.移动部位.position = {};

    const int 阶段 = 流派阶段(当前流派的经验值, 总督调用->精算天才[0] >= 1);
    流派名称.text = 卡牌名称返回->_返回流派名称(流派代号);
    流派成长介绍.text = 提亮灰字(卡牌名称返回->返回流派整体内容(流派代号, 阶段));
    流派图片.sprite = 流派标志图片(流派代号);
    显示拥有的卡牌();
    显示剩余卡牌();
}

void VKR_获得流派卡等级显示等::显示拥有的卡牌()
{
    for (auto& 卡牌栏 : 流派获得情况)
        卡牌栏.active = false;
    int 第几张 = 0;
    for (auto [流派, 技能几, 等级] : 发牌总控调用->本局玩家卡牌等级判定[0]) {
        // A pair card belongs to the window of either school, so both parts of its key are
        // compared.
        if (等级 < 1 || (流派 != 当前流派代号 && 技能几 != 当前流派代号))
            continue;
        auto& 卡牌栏 = 流派获得情况[第几张];
        const 一列& 列 = 各列[第几张 / 每列];
        const int 最高等级 = 返回稀有度(技能几).最高等级;
        卡牌栏.active = true;
        卡牌栏.设置流派显示内容(卡牌名称返回->_返回技能图片(流派, 技能几), 卡牌名称返回->_返回名称(流派, 技能几), 等级,
            最高等级 == 5       ? 1
                : 最高等级 == 3 ? 2
                                : 3,
            卡牌名称返回->_返回技能介绍(流派, 技能几, 等级));
        engine::tween(卡牌栏).move_x(当前是常规模式 ? 列.常规位置 : 列.简化位置, 0.1);
        // Set anew for each card, so the column of the last card decides the range.
        滑动范围控制.最小值 = 当前是常规模式 ? 列.常规最小值 : 0;
        if (当前是常规模式)
            卡牌栏.点击伸展显示具体内容();
        ++第几张;
    }
    滑动范围控制.state = 第几张 == 0 ? "none" : 当前是常规模式 && 第几张 > 2 * 每列 ? "more" : "";
}

void VKR_获得流派卡等级显示等::显示剩余卡牌()
{
    // The pool counts an exchanged school under its old number, so that number is looked up.
    const int 剩余 = 发牌总控调用->统计流派几卡牌数量[总督调用->转化前流派(0, 当前流派代号)];
    const float 比例 = std::min(float(剩余) / 流派卡牌总数, 1.0f); // a full school holds a few more
    剩余卡牌数量百分比滑动条.value = 比例;
    // 115 cards left give 115 / 231, shown as 49%; from ten down the cards themselves are counted.
    剩余卡牌数量text.text =
        附英文("剩余：", "Left") + (剩余 <= 10 ? std::to_string(剩余) + "张" : std::to_string(int(比例 * 100)) + "%");
}

void VKR_获得流派卡等级显示等::点击开启显示窗口()
{
    // A closing animation still under way would switch the window off at its end, after it had
    // been opened again.
    engine::kill_tweens(*this);
    engine::kill_tweens(大面积控制隐藏显示);
    active = true;
    大面积控制隐藏显示.alpha = 0;
    engine::tween(*this).scale(1, 0.2).then([this] { engine::tween(大面积控制隐藏显示).fade(1, 0.5); });
}

void VKR_获得流派卡等级显示等::点击关闭显示窗口()
{
    engine::kill_tweens(*this);
    engine::kill_tweens(大面积控制隐藏显示);
    大面积控制隐藏显示.alpha = 0;
    // Switched off only once it has shrunk, or the animation would not be seen.
    engine::tween(*this).scale(0, 0.2).then([this] { active = false; });
}

void VKR_获得流派卡等级显示等::点击常规or简化button()
{
    当前是常规模式 ? 设置简化显示() : 设置常规显示();
    设置显示该流派获得卡(当前流派代号, 当前是否是祝福流派);
}

void VKR_获得流派卡等级显示等::设置常规显示() { 设置显示方式(true); }
void VKR_获得流派卡等级显示等::设置简化显示() { 设置显示方式(false); }

void VKR_获得流派卡等级显示等::设置显示方式(bool 常规)
{
    当前是常规模式 = 常规;
    常规text.color = 常规 ? 橙色 : 灰色;
    简化text.color = 常规 ? 灰色 : 橙色;
    engine::tween(常规or简化移动button).move_x(常规 ? -165 : 165, 0.2);
}
