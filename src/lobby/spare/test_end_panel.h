#pragma once

#include "engine/widgets.h"

// Thanks a player at the end of a test version; its button leads nowhere yet.
class VKR_000_游戏测试内容完成提升 : public engine::Node {
public:
    using Node::Node;

    engine::Button 支持按钮{this, "支持按钮", &VKR_000_游戏测试内容完成提升::测试内容结束玩家选择支持};

    void 测试内容结束玩家选择支持() {}
};
