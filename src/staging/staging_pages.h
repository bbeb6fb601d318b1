#pragma once
// Every node of the staging that the scene has once, and the places of the world.

#include "staging/announcer.h"
#include "staging/base_scene.h"
#include "staging/battle_sounds.h"
#include "staging/camera.h"
#include "staging/death_show.h"
#include "staging/end_screens.h"
#include "staging/entrance.h"
#include "staging/hero_pick.h"
#include "staging/results.h"

// The camera, and where it can stand besides the arenas. A drag on what nothing else covers turns the place on screen.
class 场地组 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_卡牌展开模块控制> 传递当前场景位置;

    engine::Place 入场舞台{this, "入场舞台"}, 大本营{this, "大本营"};
    VKR_镜头切换控制 镜头控制切换{this, "镜头控制切换"};
    engine::Parts<VKR_滑动控制摄像头角度, 6> 镜头控制{this, "镜头控制"}; // by place
    VKR_01_角色初始展示对局总控 初始对战角色显示{&入场舞台, "初始对战角色显示"};
    VKR_02_基地场景控制 基地场景{&大本营, "基地场景"};

    void created() override;

private:
    VKR_滑动控制摄像头角度& 当前控制();
    void 跟随双指();
};

class 演出页面组 : public engine::Node {
public:
    using Node::Node;

    VKR_选人页面总控制 选人页面{this, "选人页面"};
    VKR_01_起始对垒显示面板 起始对垒面板{this, "起始对垒面板"};
    VKR_03_角色必杀展示 角色必杀展示{this, "角色必杀展示"};
    VKR_05_解说员鼓励 解说员{this, "解说员"};
    VKR_角色战斗音效调用 战斗音效{this, "战斗音效"};
    UI_游戏胜利控制 游戏胜利{this, "游戏胜利"};
    UI_游戏失败控制 游戏失败{this, "游戏失败"};
    VKR_07_结算画面代码 结算画面{this, "结算画面"};
};
