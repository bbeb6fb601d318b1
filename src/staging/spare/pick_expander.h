#pragma once
// Two side pieces that swing open and shut.

#include "engine/engine.h"

class 卡牌角色选取UI扩展开 : public engine::Node {
public:
    using Node::Node;

    engine::Node 扩展左方向{this, "扩展左方向"}, 扩展右方向{this, "扩展右方向"};

    void 点击扩展开UI();
    void 点击收回UI();
};
