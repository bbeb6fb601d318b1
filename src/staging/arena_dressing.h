#pragma once
// What each arena has besides its fighters.

#include "staging/arena_scenery.h"
#include "staging/death_show.h"
#include "staging/kill_effect.h"

// Behind the fighters.
class 竞技场布景 : public engine::Node {
public:
    using Node::Node;

    VKR_02_古罗马场景设置 古罗马场景{this, "古罗马场景"};
    VKR_02_赌巅场景设置 赌巅场景{this, "赌巅场景"};
    VKR_02_自然风光调用 自然风光{this, "自然风光"};
    VKR_02_猪圈场景设计 猪圈场景{this, "猪圈场景"};
};

// Just behind them, so that the winner stays in sight; the scene gives it its fighters.
class 竞技场终结 : public engine::Node {
public:
    using Node::Node;

    engine::Parts<VKR_角色死亡演绎展示, 2> 墓碑控制{this, "墓碑控制"};
    VKR_大招特效控制调用 斩杀控制{this, "斩杀控制"};
};
