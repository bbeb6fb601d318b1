#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

// The volumes on the scroll screen.
class UI_卷轴脚本控制 : public engine::Node {
public:
    UI_卷轴脚本控制(engine::Node* parent, std::string name);

    engine::Node 设置面板{this, "设置面板"};
    engine::Slider 背景音乐条{&设置面板, "背景音乐条"}, 音效条{&设置面板, "音效条"};
    engine::Text 背景音乐text{&设置面板, "背景音乐text"}, 音效text{&设置面板, "音效text"};
    bool 设置按钮开启状态 = false;

    void 点击设置();
    void 点击开始() {}
};

// Opens settings by tilting the camera away from the page.
class UI_设置按钮功能显示 : public engine::Node {
public:
    UI_设置按钮功能显示(engine::Node* parent, std::string name);

    engine::Link<engine::Node> 镜头调整, 其他UI显示, 镜头闪屏控制;
    engine::Node 底板{this, "底板"};
    engine::Motion 底板动画{&底板, "底板动画"};
    engine::Text 文字{this, "文字"};

    void 点击设置按钮();

private:
    void 移动镜头(engine::Vec3 位置, engine::Vec3 角度);
};
