#pragma once
// The sign in the upper left corner: the round, and who referees it.

#include "engine/widgets.h"

std::string 返回裁判称呼(int 裁判编号); // with the word "referee"; empty for a sign of the zodiac that never is one

class 回合牌 : public engine::Node {
public:
    using Node::Node;

    engine::Parts<engine::Text, 5> 回合数{this, "回合数"}; // arenas 1 to 4, the base
    engine::Text 裁判名称{this, "裁判名称"};
    engine::Image 裁判头像{this, "裁判头像"};

    void 显示裁判(int 裁判编号);
    void 显示擂台();
};
