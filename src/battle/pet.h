#pragma once
// The two pets beside an arena. They don't fight: they taunt, cheer and sulk with the fight.

#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_战斗UI控制角色;

class VKR_03_宠物表现展示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_战斗UI控制角色> P1数据信息; // the arena's unit of side 1

    // By side, 0 and 1.
    engine::Parts<engine::Node, 2> 玩家几宠物显示关闭{this, "玩家几宠物显示关闭"};

    int 当前表情状态判断 = 0; // 0 normal, 1 and 2 that side leads, 3 late in the fight
    int 玩家1血量领先连续次数 = 0, 玩家2血量领先连续次数 = 0;

    void 设置宠物显示(int P几, int 当前激活宠物代号);
    void 宠物回收();
    void 玩家几胜利宠物欢呼(int 玩家几);
    void 影响管家中断(int 情况几);
};
