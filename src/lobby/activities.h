#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面常规导航;
class VKR_角色属性总控;

// Takes a gift code.
class VKR_0000_兑换码功能模块 : public engine::Node {
public:
    VKR_0000_兑换码功能模块(engine::Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::InputField 输入的内容更新{this, "输入的内容更新"};
    engine::Button 确认按钮{this, "玩家确认输入丢换码", &VKR_0000_兑换码功能模块::玩家确认输入丢换码};
    engine::Text 确认text{&确认按钮, "确认text"};

    void 初始化();
    void 玩家确认输入丢换码();
    void 服务器返回数据(int 奖励编号);
};

// One day's reward of the weekly sign-in.
class VKR_0000_周登陆奖励单列 : public engine::Node {
public:
    using Node::Node;

    engine::Image 底图{this, "底图"}, 奖励图片{this, "奖励图片"};
    engine::Text 单例奖励数量{this, "单例奖励数量"};
    engine::Node 已获取提示{this, "已获取提示"};
    engine::Node 错过提示{this, "错过提示"};

    void 初始化奖励内容(int 道具编号, int 奖励数量, int 获取状态);
};

// A reward for every day of the week, and the line of the day.
class VKR_0000_周登录 : public engine::Node {
public:
    VKR_0000_周登录(engine::Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Node 功能详情button{this, "功能详情button"};
    engine::Node VIP功能介绍简介{this, "VIP功能介绍简介"};
    engine::Text VIP介绍text{&VIP功能介绍简介, "VIP介绍text"};
    engine::Node 气泡{this, "气泡"};
    engine::Text 祝福话{&气泡, "祝福话"};
    engine::Motion 对话框{&气泡, "对话框"};
    engine::Parts<VKR_0000_周登陆奖励单列, 7> 牌子内容更新{this, "牌子内容更新"}; // Monday first
    engine::Parts<engine::Motion, 7> 牌子动画{this, "牌子动画"};
    int 今日周几 = -1; // 1 Monday to 7 Sunday

    void 初始化();
    void 点击领取周奖励(int 位置几);
};

// The five gifts of the store's event.
class VKR_0000_合作页面控制调用 : public engine::Node {
public:
    VKR_0000_合作页面控制调用(engine::Node* parent, std::string name);
    void created() override;

    engine::Image 背景图片变化{this, "背景图片变化"};
    engine::Parts<engine::Node, 5> 奖励是否领取{this, "奖励是否领取"};
    engine::Button 跳转按钮{this, "玩家点击跳转tap签到页", &VKR_0000_合作页面控制调用::玩家点击跳转tap签到页};
    engine::Text 跳转text{&跳转按钮, "跳转text"};
    engine::Motion 点击动画{this, "点击动画"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 初始化();
    void 玩家点击跳转tap签到页();
    void 玩家点击领取签到奖励(int 位置几);
};

// Leads to the store's pre-registration.
class VKR_0000_预约页面 : public engine::Node {
public:
    VKR_0000_预约页面(engine::Node* parent, std::string name);

    engine::Button 预约按钮{this, "玩家点击taptap预约页面", &VKR_0000_预约页面::玩家点击taptap预约页面};
    engine::Text 预约text{&预约按钮, "预约text"};
    engine::Parts<engine::Node, 3> 奖励按钮{this, "奖励按钮"};
    engine::Motion 点击动画{this, "点击动画"};

    void 初始化();
    void 玩家点击taptap预约页面();
    void 点击领取奖励位置几(int 位置几);
};

// The activities page with its four tabs.
class VKR_0_多活动功能模块设计 : public engine::Node {
public:
    VKR_0_多活动功能模块设计(engine::Node* parent, std::string name);

    engine::Parts<engine::Node, 4> 对应页面{this, "对应页面"};
    engine::Parts<engine::Image, 4> 按钮颜色{this, "按钮颜色"};
    engine::Parts<engine::Text, 4> 按钮字体{this, "按钮字体"};
    engine::Node 周签到提示按钮{this, "周签到提示按钮"};
    engine::Parts<engine::Image, 3> 新角色{&对应页面[0], "新角色"};
    engine::Parts<engine::Text, 3> 新角色名称{&对应页面[0], "新角色名称"};
    engine::Node 故事按钮{&对应页面[0], "故事按钮"};
    engine::Text 故事text{&故事按钮, "故事text"};
    engine::Link<VKR_0000_兑换码功能模块> 兑换码;
    engine::Link<VKR_0000_周登录> 周登录;
    engine::Link<VKR_0000_合作页面控制调用> 合作页面;
    engine::Link<VKR_0000_预约页面> 预约页面;
    engine::Link<VKR_00_主页面常规导航> 切换背景音乐调用;

    void 玩家点击了位置几(int 位置几);

private:
    void 介绍新角色();
};

// 300 star energy for the first login of a day.
class VKR_0_每日登陆奖励 : public engine::Node {
public:
    VKR_0_每日登陆奖励(engine::Node* parent, std::string name);

    engine::Motion 动态展开{this, "动态展开"};
    engine::Image 奖励图片{this, "奖励图片"};
    engine::Text 奖励内容{this, "奖励内容"};
    engine::Button 确认按钮{this, "点击确认", &VKR_0_每日登陆奖励::点击确认};
    engine::Text 确认text{&确认按钮, "确认text"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 隐藏显示主页面;

    void 初始化展开();
    void 点击确认();
};
