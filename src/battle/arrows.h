#pragma once
// The quiver of 耀: up to 20 arrows, each of a kind that adds its own status; the last one stored flies first.

#include "engine/widgets.h"

class VKR_LP_Yao专属 : public engine::Node {
public:
    using Node::Node;

    enum 箭 { 普通, 中毒, 怒火, 寒霜, 护甲, 破甲 };

    engine::Image 设置黑底范围{this, "设置黑底范围"};
    engine::Parts<engine::Image, 20> 箭矢{this, "箭矢"};
    engine::Array<int, 20> 箭矢类型;
    int 当前箭数量 = 0;

    void 初始设置箭矢效果();
    void 添加箭矢(int 种类);
    // The kind of the arrow that was used; plain when there was none.
    int 使用箭矢();

private:
    void 设置当前展示面积();
};
