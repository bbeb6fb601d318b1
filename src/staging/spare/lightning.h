#pragma once
// An electric line, and the lightning that three of them make.

#include "engine/engine.h"

class line调整 : public engine::Line {
public:
    using Line::Line;

    int 大小 = 8; // segments, less the two at its ends
    bool 使用电弧 = false, 使用正弦 = true, 使用扭动 = true;
    float 电弧功率参数 = 0.2f, 中心偏移 = 0, 调整 = 0;
    float 正弦刻度X = 2, 正弦刻度Y = 0.2f;
    float 摇摆者随机大小 = 0.03f;
    float 速度 = 5; // new shapes a second
    engine::List<engine::Vec3> 点列表, 随机摆动;
    engine::Vec3 开始点坐标, 结束点坐标;

    void 调整结束点坐标位置(engine::Vec3 发射点, engine::Vec3 尾点);

private:
    void created() override;
    void enabled() override;
    engine::Routine 持续摆动();
    void 每帧更新();
    float 偏移(int 点几) const;

    engine::Vec3 结束点坐标判断;
    float fps = 0; // phase, 0 to 1
    float 正弦随机 = 0;
    double 上一帧时刻 = 0;
};

class UI_技能特效控制 : public engine::Node {
public:
    using Node::Node;

    static constexpr std::string_view 闪电 = "闪电";
    float 技能持续时间 = 1;
    engine::Parts<line调整, 3> 闪电线{this, "闪电线"};
    engine::Skeleton 命中火花{this, "命中火花"};

    void 技能开启(const std::string& 当前角色, int 当前位置, int 命中位置几);

private:
    void created() override;
    void 显示闪电(bool 显示);
    engine::Routine 放电(int 当前位置, int 命中位置几);
    engine::Routine 到时隐藏();
};
