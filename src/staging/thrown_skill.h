#pragma once
// A thrown skill on its way: flies, explodes, and goes.

#include "engine/engine.h"

class UI_投掷技能特效 : public engine::Node {
public:
    using Node::Node;

    float 技能持续时间 = 0; // of its flight; whoever throws it sets it
    float 技能爆炸时间 = 0.5f, 爆炸延迟创建物消失时间 = 0.1f;
    std::string 投掷名称; // kind of arrow

    engine::Image 投掷技能物体{this, "投掷技能物体"};
    engine::Trail 尾迹{&投掷技能物体, "尾迹"};
    engine::Particles 命中爆炸特效{this, "命中爆炸特效"};

    void started() override;

    void 技能开启();

private:
    engine::Routine 飞行();
};
