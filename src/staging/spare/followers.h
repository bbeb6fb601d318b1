#pragma once
// Things that go where their owner goes.

#include "engine/engine.h"

class 跟随主角移动的影子 : public engine::Node {
public:
    using Node::Node;

    engine::Link<engine::Node> 绑定角色 = nullptr;

private:
    void created() override;
    void 跟随();
};

// A scythe that floats after its owner, and takes on fire, water or lightning as it charges.
class 镰刀移动跟随主人 : public engine::Node {
public:
    using Node::Node;

    engine::Link<engine::Node> 跟随主人角色 = nullptr;
    engine::Image 图片{this, "图片"};
    engine::Node 火焰特效{&图片, "火焰特效"}, 闪电特效{&图片, "闪电特效"}, 瀑布特效{&图片, "瀑布特效"};
    std::map<std::string, bool> 动画控制; // its animation's flags
    bool 移动调整中 = false;

    void 蓄力01() { 蓄力("蓄力01", 火焰特效); }
    void 蓄力02() { 蓄力("蓄力02", 瀑布特效); }
    void 蓄力03() { 蓄力("蓄力03", 闪电特效); }
    void 释放01() { 释放("释放01"); }
    void 释放02();
    void 释放03() { 释放("释放03"); }
    void 音效(int) {} // its animations call this; the scythe is silent

private:
    void created() override;
    void started() override;
    void 跟随();
    void 转身();
    void 朝向主人方向();
    void 蓄力(const char* 名称, engine::Node& 特效);
    void 释放(const char* 名称);
    void 调整结束() { 移动调整中 = false; }
    void 释放结束();
    void 显示武器() { 图片.shown = true; }

    float 初始值X数值 = 1;
    engine::Vec3 去处; // of the move that is under way
};
