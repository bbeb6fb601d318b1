#pragma once
// The three talents that a player has chosen, opened from his row of the statistics board.

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

class VKR_点击玩家命数选择情况展示控制 : public engine::Node {
public:
    using Node::Node;
    engine::Image 角色形象{this, "角色形象"};
    engine::Text 玩家名称{this, "玩家名称"};
    engine::Parts<engine::Text, 3> 命数选择建议内容{this, "命数选择建议内容"};
    engine::Node 关闭按钮{this, "关闭按钮"};
    engine::Motion 弹出{this, "弹出"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 设置玩家命数展示(int 玩家几);
    void created() override;
};
