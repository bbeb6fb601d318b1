/*
 * Declares the naming page, which owns the opening story and hangs its own text, input field and
 * buttons into that story's last picture.
 */
#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"
#include "ui_text/guide/prologue.h"

class VKR_UI提示模块控制;
class VKR_角色属性总控;

// Where a new account chooses its name.
class VKR_00_主页面首次登陆改名 : public engine::Node {
public:
    VKR_00_主页面首次登陆改名(engine::Node* parent, std::string name);

    // Stays ahead of the widgets below: members are built in this order, and those take the
    // address of its 第三阶段4显示 as their parent.
    VKR_0_开场创建名字故事介绍 剧情开始介绍{this, "剧情开始介绍"}; // its last picture asks for the name
    engine::Link<engine::Node> 隐藏显示主页面;
    engine::Link<engine::Node> 常规导航UI;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Text 创建名字介绍{&剧情开始介绍.第三阶段4显示, "创建名字介绍"};
    engine::InputField 当前输入名字{&剧情开始介绍.第三阶段4显示, "当前输入名字"};
    engine::Button 确认按钮{&剧情开始介绍.第三阶段4显示, "确定更改名字", this, &VKR_00_主页面首次登陆改名::确定更改名字};
    engine::Button 跳过按钮{
        &剧情开始介绍.第三阶段4显示, "测试___跳过名字更改", this, &VKR_00_主页面首次登陆改名::测试___跳过名字更改};
    engine::Motion 改名字按钮{&确认按钮, "改名字按钮"};
    engine::Link<VKR_UI提示模块控制> 改名后提示;

    void 初始化();
    void 确定更改名字();
    void 服务器返回该名字已存在();
    void 服务器数据返回可以更改();
    void 测试___跳过名字更改();

private:
    void 回到大厅();
};
