#pragma once
// One of the four arenas: scenery, two fighters with what floats beside them, the clock, and what a fight's end shows.

#include "battle/ring.h"
#include "hud/fighter_overlay.h"
#include "match/battle_clock.h"
#include "staging/arena_dressing.h"

class VKR_卡牌展开模块控制;

class Arena : public engine::Place {
public:
    Arena(engine::Node* parent, std::string name);

    // 1 to 4.
    void set_number(int arena);

    竞技场布景 scenery{this, "布景"};
    竞技场终结 ending{this, "终结"};
    斗技场 ring{this, "斗技场"};
    engine::Parts<角色浮层, 2> beside{this, "浮层"}; // by fighter
    VKR_战斗时间控制 clock{this, "时间控制"};
    engine::Link<VKR_卡牌展开模块控制> stall;

    VKR_战斗UI控制角色& fighter(int side) { return side ? ring.玩家2 : ring.玩家1; } // 0 or 1

    void started() override { each_frame(&Arena::rise_with_the_stall); }

private:
    void rise_with_the_stall();
};
