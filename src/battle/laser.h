#pragma once
// A beam of the laser gun and of the laser summon.

#include "engine/effects.h"

class VKR_机械流激光代码控制 : public engine::Node {
public:
    using Node::Node;

    engine::Line 激光{this, "激光"};
    engine::Particles 发射点{this, "发射点"}, 命中点{this, "命中点"};
    int 攻击类型 = 0; // 0 reaches the opponent, anything else its owner

    static constexpr float 长度单位 = 50;        // a beam's length counts in this many of the arena's units
    static engine::Vec3 朝向(engine::Vec3 目标); // the rotation that points it there

    void 染色(engine::Color 颜色);
    void 初始化激光(float 攻击速度);
    void 模拟激光射出(engine::Vec3 偏移方向, float 长度, float 持续时间);
    void 关闭激光();
    void created() override;

private:
    void 射出(float 长度, float 持续时间);
};
