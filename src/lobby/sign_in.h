#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

// One day's reward of the weekly sign-in.
class VKR_0000_周登陆奖励单列 : public engine::Node {
public:
    using Node::Node;

    engine::Image 底图{this, "底图"}, 奖励图片{this, "奖励图片"};
    engine::Text 单例奖励数量{this, "单例奖励数量"};
    engine::Node 已获取提示{this, "已获取提示"};
    engine::Node 错过提示{this, "错过提示"};
    engine::Motion 牌子动画{this, "牌子动画"};

    void 初始化奖励内容(int 道具编号, int 奖励数量, int 获取状态);
};

// A reward for every day of the week, and the line of the day.
class VKR_0000_周登录 : public engine::Node {
public:
    VKR_0000_周登录(engine::Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Node 气泡{this, "气泡"};
    engine::Text 祝福话{&气泡, "祝福话"};
    engine::Motion 对话框{&气泡, "对话框"};
    engine::Parts<VKR_0000_周登陆奖励单列, 7> 牌子内容更新{this, "牌子内容更新"}; // Monday first
    engine::Node 功能详情button{this, "功能详情button"};
    engine::Node VIP功能介绍简介{this, "VIP功能介绍简介"};
    engine::Node VIP关闭按钮{&VIP功能介绍简介, "VIP关闭按钮"};
    int 今日周几 = -1; // 1 Monday to 7 Sunday

    void 初始化();
    void 点击领取周奖励(int 位置几);
    std::string 当前日期是(int 月份, int 日期) const; // the line of the day, the same on every device

private:
    int 今日固定随机数(int min, int max) const;
    static int 获取周几(int weekday) { return weekday + 1; } // from the calendar's, which counts from 0
};
