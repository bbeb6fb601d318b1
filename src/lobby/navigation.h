#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_0_多活动功能模块设计;
class VKR_主页面_局外控制调用;
class VKR_排行榜总控制代码;
class VKR_角色属性总控;

// The lobby's tab bar: opens its pages and owns its music.
class VKR_00_主页面常规导航 : public engine::Node {
public:
    using Node::Node;

    engine::Link<engine::Node> 主页面显示;
    engine::Link<engine::Node> 显示后面新主基地;
    int 累计激活数量 = 0;
    engine::Link<VKR_排行榜总控制代码> 排行榜调用;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::AudioSource> 切换背景音乐; // the one music source, on the camera
    float 记录新角色背景音乐播放位置 = 0;
    float 记录常规背景音乐播放位置 = 0;
    float 记录商店背景音乐播放位置 = 0;
    engine::Node 按钮位置变化{this, "按钮位置变化"};
    engine::Parts<engine::Text, 10> 点击按钮字体{this, "点击按钮字体"};
    engine::Text 局外text{this, "局外text"};
    engine::Array<engine::Link<engine::Node>, 10> 页面内容;
    engine::Link<engine::Node> 位置旋转;
    int 当前点击页面 = -1;
    engine::Node 隐藏显示更新button按钮{this, "隐藏显示更新button按钮"};
    engine::Link<VKR_0_多活动功能模块设计> 多活动模块调用;
    engine::Link<VKR_主页面_局外控制调用> 局外模块调用;
    engine::Node 活动提示{this, "活动提示"};

    void 点击了位置几(int 位置几);
    void 排行榜点击了返回();
    void 局外激活数量(int 增减减少);
    void 点击增加星能途径按钮();
    void 切换常规背景音效();
    void 切换到商店背景音效();
    void 切换新角色背景音效();
};

// The lobby's home page; its entries open with the player's points.
class VKR_00_主页面大页面控制 : public engine::Node {
public:
    using Node::Node;

    engine::Node 英灵按钮{this, "英灵按钮"};
    engine::Node 局外按钮{this, "局外按钮"};
    engine::Node 店铺按钮{this, "店铺按钮"};
    engine::Node 限制擂台功能{this, "限制擂台功能"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 更新当前大页面数据信息();
};

// Leads to the game's community.
class VKR_00_主页面TAP社区按钮控制 : public engine::Node {
public:
    using Node::Node;

    void 玩家点击进入tap社区();
};

// Dragging it turns the lobby's ground.
class VKR_000_彩蛋主页面滑动 : public engine::Node {
public:
    using Node::Node;

    engine::Link<engine::Node> 当前控制场景;
    float 初始事件X = 0;
    float 初始事件Y = 0;

    void 回复初始状态();
};
