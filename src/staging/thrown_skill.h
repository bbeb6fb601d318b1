#pragma once
// A thrown skill on its way: flies, explodes, and goes. It looks like the particle style of its name, flying to the right, and
// bursts like that name with "/命中".

#include "engine/engine.h"

class UI_投掷技能特效 : public engine::Node {
public:
    using Node::Node;

    float 技能持续时间 = 0; // of its flight; whoever throws it sets it
    float 技能爆炸时间 = 0.5f, 爆炸延迟创建物消失时间 = 0.05f;
    std::string 投掷名称; // kind of arrow

    engine::Node 投掷技能物体{this, "投掷技能物体"};
    engine::Node 尾迹{&投掷技能物体, "尾迹"};
    engine::Particles 形象{&投掷技能物体, "形象"}, 爆炸{this, "爆炸"};
    engine::Particles* 命中爆炸特效 = &爆炸; // none: it only goes
    engine::Parts<engine::Node, 4> 攻击弹幕显示几{this, "攻击弹幕显示几"};

    void created() override;
    void started() override;

    void 技能开启();
    void 设置弓箭种类(const std::string& 种类); // without a caller
    void 弹幕切换显示(int 显示几);              // 1 to 4; any other hides all

private:
    engine::Routine 飞行();
    void 顺着弹道转向();

    std::optional<engine::Vec3> 上一帧位置;
};
