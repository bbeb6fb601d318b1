/*
 * Declares a board with four sets of page parts and the state that says which referee and page it
 * stands at. The constructor of the buttons binds both of them to 点击取消, which tells them apart by
 * its argument.
 */
#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

#include <array>

// A forward declaration is enough here, since the class appears only as the argument of a Link.
class VKR_角色属性总控;

// Explains the rules of the match's referee when a match begins.
class VKR_01_初始战斗裁判简介模块 : public engine::Node {
public:
    VKR_01_初始战斗裁判简介模块(engine::Node* parent, std::string name);

    engine::Parts<engine::Image, 4> 按钮底色{this, "按钮底色"};
    // Takes 按钮底色 as its parent, so it must stay declared after it: members are built in the order
    // of declaration.
    engine::Parts<engine::Text, 4> 按钮字体颜色{按钮底色, "按钮字体颜色"};
    engine::Text 标题{this, "标题"};
    int 当前裁判编号 = 9;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Parts<engine::Node, 4> 每页内容变化控制{this, "每页内容变化控制"};
    engine::Parts<engine::Image, 4> 每页图片内容{this, "每页图片内容"};
    engine::Parts<engine::Text, 4> 每页介绍文字{this, "每页介绍文字"};
    engine::Text 英文介绍{this, "英文介绍"};
    engine::Text 图注{this, "图注"};
    engine::Button 关闭按钮{this, "点击取消[0]", &VKR_01_初始战斗裁判简介模块::点击取消, 0};
    engine::Button 不再显示按钮{this, "点击取消[1]", &VKR_01_初始战斗裁判简介模块::点击取消, 1};
    // -1 is no index into the four-part members, whose pages run from 0 to 3.
    int 当前是第几页 = -1;

    void 初始化最初状态(int 裁判编号);
    void 设置简介内容(int 第几页);
    void 点击取消(int 取消判定几); // 1: never again for this referee
    void 隐藏所有页面();

private:
    std::array<engine::Node*, 3> 页面内容(int 第几页);
    engine::Routine 延迟展开看板();
};
