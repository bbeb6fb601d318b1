#pragma once
// What the scene holds once of this area. The arenas hold their clocks.

#include "match/controller.h"
#include "match/hub.h"
#include "match/ready_button.h"

class 对局组 : public engine::Node {
public:
    using Node::Node;

    VKR_角色属性总控 总督{this, "总督"};
    VKR_03_点击准备好了按住 准备好了{this, "准备好了"};
};
