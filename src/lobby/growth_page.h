/*
 * Declares the page that holds four modules and shows one at a time, chosen by a tab's number.
 */
#pragma once

#include "engine/widgets.h"

class VKR_主界面_宠物;
class VKR_主界面_成就;
class VKR_主界面_破限;
class VKR_主界面_道具;
class VKR_角色属性总控;

// The growth page: pets, items, achievements, limit break.
class VKR_主页面_局外控制调用 : public engine::Node {
public:
    // The values index both 按钮文字 and 页面显示关闭控制, so the order here, the tabs and the linked pages
    // must agree.
    enum 页面 { 宠物页, 道具页, 成就页, 破限页 };

    VKR_主页面_局外控制调用(engine::Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_主界面_宠物> 宠物;
    engine::Link<VKR_主界面_道具> 道具;
    engine::Link<VKR_主界面_成就> 成就;
    engine::Link<VKR_主界面_破限> 破限;
    engine::Link<engine::Node> 位置旋转; // the lobby's ground
    engine::Array<engine::Link<engine::Node>, 4> 页面显示关闭控制;
    engine::Parts<engine::Text, 4> 按钮文字{this, "按钮文字"}; // the tabs

    void 初始化();
    void 点击激活页面几(int 位置几);
};
