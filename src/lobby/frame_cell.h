#pragma once

#include "engine/widgets.h"

// One avatar frame to choose.
class VKR_00_主页面头像框单例 : public engine::Node {
public:
    using Node::Node;

    engine::Image 头像框{this, "头像框"};
    engine::Node 解锁状态判定{this, "解锁状态判定"}; // the lock

    void 设置未解锁(); // without a caller
    void 设置解锁();
};
