#pragma once

#include "engine/tween.h"

// The home window.
class CJ_主页面显示关闭 : public engine::Node {
public:
    using Node::Node;

    engine::Motion 动画开启关闭控制{this, "动画开启关闭控制"};
    void 开启对战对局界面();
};

// The map window.
class CJ_地图模式显示关闭 : public engine::Node {
public:
    using Node::Node;

    engine::Motion 动画开启关闭控制{this, "动画开启关闭控制"};
    void 开启地图界面();
};

// The battle window.
class CJ_战斗对局页面显示关闭 : public engine::Node {
public:
    using Node::Node;

    engine::Motion 动画开启关闭控制{this, "动画开启关闭控制"};
    void 开启对战对局界面();
};

// The divine realm's window.
class CJ_神域模式显示关闭 : public engine::Node {
public:
    using Node::Node;

    engine::Motion 动画开启关闭控制{this, "动画开启关闭控制"};
    void 开启神域界面();
};

// Shows one of the four main windows.
class UI_当前主要窗口控制 : public engine::Node {
public:
    using Node::Node;

    CJ_神域模式显示关闭 神域窗口{this, "神域窗口"};
    CJ_主页面显示关闭 主页面窗口{this, "主页面窗口"};
    CJ_地图模式显示关闭 副本页面窗口{this, "副本页面窗口"};
    CJ_战斗对局页面显示关闭 战斗页面窗口{this, "战斗页面窗口"};

    void 保留窗口(int 保留);
    void 关闭所有窗口();
};
