#pragma once
// What the scene holds of this area. What stands beside a fighter belongs to its battle unit.

#include "hud/character_panel.h"
#include "hud/fighter_badges.h"
#include "hud/round_banner.h"
#include "hud/standings_bar.h"
#include "hud/statistics.h"
#include "hud/statistics_board.h"
#include "hud/talent_display.h"

class 战斗界面组 : public engine::Node {
public:
    战斗界面组(engine::Node* parent, std::string name);

    VKR_角色匹配栏总控制 角色匹配栏总控制{this, "角色匹配栏总控制"};
    engine::Node 左右头像{this, "左右头像"};
    VKR_UI_角色面板 右下角角色信息控制{&左右头像, "右下角角色信息控制"}, 左下角角色信息控制{&左右头像, "左下角角色信息控制"};
    VKR_点击玩家命数选择情况展示控制 命数控制展开{this, "命数控制展开"};
    VKR_DD_回合显示调用 回合显示{this, "回合显示"};
    VKR_金币流获取金币代码 获取金币动态{this, "获取金币动态"};
    engine::Node 统计界面{this, "统计界面"};
    VKR_外部统计总控制 外部统计总控制{&统计界面, "外部统计总控制"};
    VKR_统计数据面板控制模块 统计面板01{&统计界面, "统计面板01"}, 统计面板02{&统计界面, "统计面板02"}; // right side, left side
    VKR_05_统计面板总控制 统计面板总控制{this, "统计面板总控制"};
};
