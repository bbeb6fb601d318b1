#pragma once
// What the scene holds once of this area.

#include "attributes/hero_texts.h"
#include "attributes/school_bar.h"

class 属性页面组 : public engine::Node {
public:
    using Node::Node;

    VKR_流派控制总控 流派控制总控{this, "流派控制总控"};
    VKR_角色技能图标调用 角色技能图标{this, "角色技能图标"};
    VKR_角色天赋树内容调用 角色天赋树内容{this, "角色天赋树内容"};
};
