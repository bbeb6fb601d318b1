#pragma once
// Where two fighters meet, with what shows their skills and their pets.

#include "battle/fighter.h"
#include "battle/hero_effects.h"
#include "battle/pet.h"
#include "battle/presenter.h"

class 斗技场 : public engine::Node {
public:
    斗技场(engine::Node* parent, std::string name);

    VKR_设置角色后方特效显示控制 后方特效{this, "后方特效"};
    VKR_03_宠物表现展示 宠物表现{this, "宠物表现"};
    VKR_战斗UI控制角色 玩家1{this, "玩家1"}, 玩家2{this, "玩家2"}; // on the right, on the left
    VKR_控制弹道攻击脚本 弹道控制{this, "弹道控制"};
};
