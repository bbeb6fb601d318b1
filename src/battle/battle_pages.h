#pragma once
// The four arenas of the scene with all that fights in them.

#include "battle/fighter.h"
#include "battle/pet.h"
#include "battle/presenter.h"
#include "battle/rhythm.h"

// One arena: two fighters, what shows their skills, and their pets.
class 斗技场 : public engine::Place {
public:
    斗技场(engine::Node* parent, std::string name);

    engine::Node 擂台{this, "擂台"};
    VKR_控制弹道攻击脚本 弹道控制{&擂台, "弹道控制"};
    VKR_03_宠物表现展示 宠物表现{&擂台, "宠物表现"};
    VKR_战斗UI控制角色 玩家1{&擂台, "玩家1"}, 玩家2{&擂台, "玩家2"};
};

class 战斗页面组 : public engine::Node {
public:
    战斗页面组(engine::Node* parent, std::string name);

    engine::Parts<斗技场, 4> 场地{this, "场地"};
    VKR_05_音乐模式机制总控 音乐模式{this, "音乐模式"};

    VKR_战斗UI控制角色& 单位(int 位置) { return 位置 % 2 ? 场地[位置 / 2].玩家2 : 场地[位置 / 2].玩家1; } // position 0 to 7
};
