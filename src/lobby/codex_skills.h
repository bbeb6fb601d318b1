/*
 * Declares the card encyclopedia as three levels: the controller owns 16 school rows, and each row
 * owns 22 cards. Content flows down, from the controller to the rows and on to the cards, while
 * clicks go from a card straight to the controller through a link. The controller remembers which
 * card is open, so there is at most one across all rows.
 */
#pragma once

#include "attributes/school_badge.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_发牌总控代码;
class VKR_卡牌名称及简介返回;
class VKR_统计面板总控;

// One card of the encyclopedia.
class VKR_统计面板_技能图标 : public engine::Node {
public:
    VKR_统计面板_技能图标(engine::Node* parent, std::string name);

    engine::Image 框框{this, "框框"};
    engine::Image 技能图片{this, "技能图片"};
    engine::Text 技能名称{this, "技能名称"};
    engine::Node 选中状态显示{this, "选中状态显示"};
    int 流派几 = 0;
    // Column in the school's card table, which skips the school itself; 位置几 is the icon's index in
    // the row. For school 3, icon 3 has column 4.
    int 技能几 = 0;
    int 位置几 = 0;
    // Set for every card by the controller's constructor.
    engine::Link<VKR_统计面板总控> 总控返回调用;
    bool 点击状态 = false;

    void 设置面板(const std::string& 技能名称text, const engine::Sprite* 技能图片sprite, int 技能品质);
    void 点击了技能图标();
    void 初始化点击状态();
};

// One school's cards.
class VKR_面板内容单独流派设置 : public engine::Node {
public:
    using Node::Node;

    VKR_流派设置通用 流派图标设置{this, "流派图标设置"};
    engine::Motion 动态{this, "动态"};
    engine::Text 流派名称{this, "流派名称"};
    engine::Text 第二提示词{this, "第二提示词"};
    // Stored by 设置流派 and needed by 切换显示本局or全部 to turn icons into columns.
    int 当前流派位置 = 0;
    engine::Parts<VKR_统计面板_技能图标, 22> 流派技能{this, "流派技能"};
    engine::Link<VKR_卡牌名称及简介返回> 名称介绍返回;
    engine::Link<VKR_发牌总控代码> 判断禁用卡组;

    void 设置流派(int 流派编号);
    void 切换显示本局or全部(bool 显示本局);
};

// All cards, school by school.
class VKR_统计面板总控 : public engine::Node {
public:
    VKR_统计面板总控(engine::Node* parent, std::string name);

    engine::ScrollView 滚动{this, "滚动"};
    engine::Node 列表{&滚动.content, "列表"};
    engine::Parts<VKR_面板内容单独流派设置, 16> 流派控制面板{&列表, "流派控制面板"};
    // Lies in the scrolled list, so an open text moves with its row.
    engine::Node 流派介绍面板控制{&列表, "流派介绍面板控制"};
    engine::Text 流派技能介绍内容{&流派介绍面板控制, "流派技能介绍内容"};
    engine::Parts<engine::Image, 16> 流派点击按钮底{this, "流派点击按钮底"};
    engine::Parts<engine::Text, 16> 流派点击按钮text{流派点击按钮底, "流派点击按钮text"};
    int 当前观看的是流派几 = 0;
    // The view now shown; the switch always asks for the opposite.
    bool 显示全部 = true;
    engine::Node 视图开关{this, "视图开关"};
    engine::Node 按钮移动位置{&视图开关, "按钮移动位置"};
    engine::Text 全部text{&视图开关, "全部text"}, 本局text{&视图开关, "本局text"};
    engine::Node 演示按钮{this, "演示按钮"}; // in a test build, for recording the page
    engine::Link<VKR_卡牌名称及简介返回> 名称介绍返回;
    engine::Link<VKR_发牌总控代码> 判断禁用卡组;
    // Row and icon of the open card, both -1 when none is open; they are set and cleared together.
    int 已经点击了流派几 = -1;
    int 已经点击了位置几 = -1;

    void 设置面板初始化位置();
    void 全部正常显示();
    void 点击了显示全部or本局流派技能();
    void 点击流派按钮几(int 流派几);
    void 有开启关闭选择状态并排序();
    void 点击了技能几设置技能详细介绍(int 流派几, int 位置几, int 技能几);
    void 关闭技能提示();
    void 点击了滑动页面();
    void 滑动按钮();
    void 按顺序点击流派录屏使用();

private:
    void 切换视图(bool 全部);
    void 取消选中();
    int 前面的流派数(int 流派几);
    // 展开的一行 counts visible rows from 0, so it is not a school's number.
    void 排列流派(int 展开的一行, double 秒);
    engine::Routine 持续操作();
};
