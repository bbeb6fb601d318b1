#pragma once
// Opens on a school badge: what the school gives, the player's cards of it and how many are left in the pool.

#include "attributes/school_card_line.h"
#include "engine/widgets.h"

class VKR_卡牌名称及简介返回;
class VKR_发牌总控代码;
class VKR_角色属性总控;

// The tiers that are not reached are written in a grey that is lost on a dark plate.
std::string 提亮灰字(std::string 文字);

class VKR_获得流派卡等级显示等 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_发牌总控代码> 发牌总控调用;
    engine::Link<VKR_卡牌名称及简介返回> 卡牌名称返回;

    int 当前流派代号 = 0;
    int 当前流派的经验值 = 0; // set before opening
    bool 当前是常规模式 = true;
    bool 当前是否是祝福流派 = false;

    engine::Node 大面积控制隐藏显示{this, "大面积控制隐藏显示"};
    engine::Image 流派图片{&大面积控制隐藏显示, "流派图片"};
    engine::Text 流派名称{&大面积控制隐藏显示, "流派名称"};
    engine::Text 流派成长介绍{&大面积控制隐藏显示, "流派成长介绍"};
    engine::Node 祈愿提示显示关闭{&大面积控制隐藏显示, "祈愿提示显示关闭"};
    engine::Slider 剩余卡牌数量百分比滑动条{&大面积控制隐藏显示, "剩余卡牌数量百分比滑动条"};
    engine::Text 剩余卡牌数量text{&大面积控制隐藏显示, "剩余卡牌数量text"};
    VKR_流派技能滑动控制模块 滑动范围控制{&大面积控制隐藏显示, "滑动范围控制"};
    engine::Parts<VKR_流派等级名称图标显示控制, 22> 流派获得情况{&滑动范围控制.移动部位, "流派获得情况"};
    engine::Node 切换按钮{&大面积控制隐藏显示, "点击常规or简化button"};
    engine::Node 常规or简化移动button{&切换按钮, "常规or简化移动button"};
    engine::Text 常规text{&切换按钮, "常规text"};
    engine::Text 简化text{&切换按钮, "简化text"};
    engine::Node 关闭按钮{this, "点击关闭显示窗口"};

    void 设置显示该流派获得卡(int 流派代号, bool 是否是祝福流派);
    void 点击关闭显示窗口();
    void 点击常规or简化button();

    void created() override;

private:
    void 点击开启显示窗口();
    void 设置常规显示();
    void 设置简化显示();
    void 设置显示方式(bool 常规);
    void 显示拥有的卡牌();
    void 显示剩余卡牌();
};
