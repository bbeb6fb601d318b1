#pragma once
// A shot of particles that waits in a pool between its uses.

#include "engine/engine.h"

class 技能弹幕攻击脚本 : public engine::Node {
public:
    using Node::Node;

    engine::Particles 技能粒子{this, "技能粒子"}, 粒子尾随{this, "粒子尾随"};
    std::function<engine::Node&(engine::Node& 场景)> 碰撞创建; // spawns what it leaves behind; may be empty

    void 粒子攻击开始();
    void 碰撞创建物体();

private:
    engine::Routine 两秒后回池里();
};
