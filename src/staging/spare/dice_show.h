#pragma once
// A die rolls in, shows its face over a dark back, and fades.

#include "engine/engine.h"

class 骰子动画控制 : public engine::Node {
public:
    using Node::Node;

    engine::Node 黑底特效{this, "黑底特效"}, 光晕{this, "光晕"}, 骰子移动{this, "骰子移动"};
    engine::Text 数字随机范围{this, "数字随机范围"}, 骰子投掷数字{&骰子移动, "骰子投掷数字"};
    engine::Motion 红色光晕{&光晕, "红色光晕"}, 骰子滚动{&骰子移动, "骰子滚动"}, 数字滚动{&骰子投掷数字, "数字滚动"};

    void 骰子动画入场(int 骰子几, int 最小值, int 最大值);
    void 骰子动画退场();

private:
    void created() override;
    engine::Routine 展示结果();
};
