#pragma once

#include "engine/widgets.h"

// The scroll that unrolls between the start screen and the main page.
class UI_初始页面UI控制 : public engine::Node {
public:
    using Node::Node;

    engine::Node 控制主页面UI{this, "控制主页面UI"};
    engine::Node 控制云彩UI{this, "控制云彩UI"};
    engine::Image 画布展开{this, "画布展开"};
    engine::Node 假画布{this, "假画布"};
    engine::Image 左手{this, "左手"};
    engine::Image 右手{this, "右手"};
    engine::Node 头{this, "头"};
    engine::Node 爸爸头{this, "爸爸头"};
    engine::Node 隐藏初始按键{this, "隐藏初始按键"};

    void 设置转换到主页面();
    void 设置进入到闯关页面();
};
