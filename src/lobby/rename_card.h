/*
 * Declares the dialog in which a player types a new name. A click on the rename card's stall opens
 * it through 初始化, and its two buttons call their handlers directly.
 */
#pragma once

#include "engine/widgets.h"

class VKR_00_主页面商店贩卖单体;
class VKR_角色属性总控;

// Changes the player's name for a rename card.
class VKR_00_主页面商店改名功能 : public engine::Node {
public:
    VKR_00_主页面商店改名功能(engine::Node* parent, std::string name);

    engine::Text 使用改名卡text{this, "使用改名卡text"};
    engine::Text 改名text{this, "改名text"}; // the price
    engine::Link<VKR_00_主页面商店贩卖单体> 调用改名卡购买传递;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::InputField 当前输入名字{this, "当前输入名字"};
    engine::Button 确认按钮{this, "确认按钮", &VKR_00_主页面商店改名功能::确定更改名字};
    engine::Button 取消按钮{this, "取消按钮", &VKR_00_主页面商店改名功能::点击取消更改名字};
    // Hangs on 确认按钮, so it has to be declared after that button: members are built in declaration
    // order.
    engine::Text 确定改名text{&确认按钮, "确定改名text"};
    engine::Text 放弃更改text{&取消按钮, "放弃更改text"};

    void 初始化();
    void 确定更改名字();
    void 点击取消更改名字();
    void 服务器返回该名字已存在();
    void 服务器数据返回可以更改();
    void 确认改名消费();
};
