#pragma once

#include "engine/widgets.h"

// A bar of tabs, each with its page.
class UI_主页上方功能按钮控制 : public engine::Node {
public:
    UI_主页上方功能按钮控制(engine::Node* parent, std::string name);

    engine::Node 按钮光{this, "按钮光"};
    engine::Node 选择光{this, "选择光"};
    engine::Parts<engine::Text, 4> 文字按钮{this, "文字按钮"};
    engine::Parts<engine::Node, 4> 对应UI页面控制{this, "对应UI页面控制"};
    int 当前是页面几 = 0;

    void 点击位置几(int 位置几);
};
