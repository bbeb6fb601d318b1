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
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_主界面_宠物> 宠物;
    engine::Link<VKR_主界面_道具> 道具;
    engine::Link<VKR_主界面_成就> 成就;
    engine::Link<VKR_主界面_破限> 破限;
    engine::Link<engine::Node> 位置旋转; // the lobby's ground
    engine::Array<engine::Link<engine::Node>, 4> 页面显示关闭控制;
    engine::Button 宠物按钮{this, "点击激活页面几[0]", &VKR_主页面_局外控制调用::点击激活页面几, 0};
    engine::Button 道具按钮{this, "点击激活页面几[1]", &VKR_主页面_局外控制调用::点击激活页面几, 1};
    engine::Button 成就按钮{this, "点击激活页面几[2]", &VKR_主页面_局外控制调用::点击激活页面几, 2};
    engine::Button 破限按钮{this, "点击激活页面几[3]", &VKR_主页面_局外控制调用::点击激活页面几, 3};
    engine::Text 宠物text{&宠物按钮, "宠物text"}, 道具text{&道具按钮, "道具text"}, 成就text{&成就按钮, "成就text"},
        破限text{&破限按钮, "破限text"};

    void 初始化();
    void 点击激活页面几(int 位置几);
};
