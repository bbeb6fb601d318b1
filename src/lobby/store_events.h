/*
 * Declares the two event pages, whose buttons are tied to their handlers either at declaration or,
 * for the numbered rows, in the constructor. Both pages get their texts from 初始化, which has to run
 * before they are shown.
 */
#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_0000_兑换码功能模块;
class VKR_0_多活动功能模块设计;
class VKR_角色属性总控;

// The five gifts of the store's event.
class VKR_0000_合作页面控制调用 : public engine::Node {
public:
    VKR_0000_合作页面控制调用(engine::Node* parent, std::string name);
    void created() override;

    engine::Image 背景图片变化{this, "背景图片变化"};
    engine::Parts<engine::Text, 5> 奖励text{this, "奖励text"};
    // Shares its index with 奖励text and the gift table, so all three must keep the same length and
    // order.
    engine::Parts<engine::Node, 5> 奖励是否领取{this, "奖励是否领取"};
    // Stands before its text and motion, since members are built in order of declaration and those
    // two take it as parent.
    engine::Button 跳转按钮{this, "玩家点击跳转tap签到页", &VKR_0000_合作页面控制调用::玩家点击跳转tap签到页};
    engine::Text 跳转text{&跳转按钮, "跳转text"};
    engine::Motion 点击动画{&跳转按钮, "点击动画"};
    // Needed by 初始化 already, which reads the account's claims through it.
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_0000_兑换码功能模块> 兑换码;
    engine::Link<VKR_0_多活动功能模块设计> 多活动;

    void 初始化();
    void 显示礼包();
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
    engine::Motion 点击动画{&预约按钮, "点击动画"};

    void 初始化();
    void 玩家点击taptap预约页面();
    void 点击领取奖励位置几(int 位置几);
    void OpenTapTapLink() {}        // without a caller
    engine::Routine 动画展示变化(); // without a caller
};
