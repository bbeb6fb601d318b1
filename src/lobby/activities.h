/*
 * Lays out a page whose four tabs each have a content node, a button and a caption, found by the
 * same index. The content mostly sits behind links to other modules, while the heroes and their
 * story are children of the first page.
 */
#pragma once

#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面常规导航;
class VKR_0000_兑换码功能模块;
class VKR_0000_合作页面控制调用;
class VKR_0000_周登录;
class VKR_0000_预约页面;

// The activities page with its four tabs.
class VKR_0_多活动功能模块设计 : public engine::Node {
public:
    VKR_0_多活动功能模块设计(engine::Node* parent, std::string name);

    // The values index 对应页面, 按钮颜色 and 按钮字体, so a new tab needs its place in all three.
    enum 标签 { 新角色介绍, 周签到, 合作, 预约 };
    engine::Parts<engine::Node, 4> 对应页面{this, "对应页面"};
    engine::Parts<engine::Image, 4> 按钮颜色{this, "按钮颜色"};
    engine::Parts<engine::Text, 4> 按钮字体{按钮颜色, "按钮字体"};
    engine::Link<engine::Node> 周签到提示按钮; // on the home page; the tab has a mark like it
    engine::Node 签到标签提示{this, "签到标签提示"};
    engine::Parts<engine::Skeleton, 3> 新角色{&对应页面[0], "新角色"};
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
    void 显示标签(int 打开);
    void 介绍新角色();
};
