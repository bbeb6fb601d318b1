/*
 * Holds the parts of one badge: a line between two end nodes, a score, and a portrait whose motion
 * restarts only when the caller asks for it as the line is shown.
 */
#pragma once

#include "engine/effects.h"
#include "engine/tween.h"
#include "engine/widgets.h"

// The badge of a player found for a match.
class 匹配玩家脚本控制 : public engine::Node {
public:
    using Node::Node;
    void created() override;

    engine::Line 连线设置{this, "连线设置"};
    engine::Material 连线材质;
    engine::Node 连接头{this, "连接头"};
    engine::Node 连接主位{this, "连接主位"};
    engine::Text 积分text{this, "积分text"};
    engine::Image 头像{this, "头像"};
    engine::Motion 头像动态{&头像, "头像动态"};
    engine::Image 头像框{this, "头像框"};

    void 设置匹配玩家数据(int 头像ID, int 头像框ID, int 积分);
    void 设置连线材质并显示(const engine::Material& 连接现实类型, bool 向我通话);
    void 匹配成功恢复状态();
};
