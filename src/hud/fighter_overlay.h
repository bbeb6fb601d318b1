/*
 * Groups the displays of one fighter under a single node. Two checks run each frame: the name
 * plate compares itself with the linked fighter, and the stacks copy the visibility of his life
 * bar. Both read 名牌.角色, so link it before the first frame.
 */
#pragma once
// All that stands beside one fighter.

#include "hud/fighter_badges.h"
#include "hud/floating_numbers.h"
#include "hud/opponent_tooltip.h"

class VKR_战斗UI控制角色;

// Whose life a bar shows: the hero's head and the player's name.
class 角色名牌 : public engine::Node {
public:
    using Node::Node;
    void created() override;

    engine::Image 角色头像{this, "角色头像"};
    engine::Text 玩家名称{this, "玩家名称"};
    engine::Node 自己标记{this, "自己标记"};
    engine::Link<VKR_战斗UI控制角色> 角色;

private:
    void 更新();
    // What the plate last drew; it is redrawn only when one of these three or the name differs.
    std::string 当前角色;
    int 玩家编号 = -1;
    bool 是分身 = false;
};

class 角色浮层 : public engine::Node {
public:
    角色浮层(engine::Node* parent, std::string name);

    void created() override;

    角色名牌 名牌{this, "名牌"};
    VKR_局内战斗段位显示设置 绑定等级显示{this, "绑定等级显示"};
    VKR_设置BUFF显示控制 _热度BUFF{this, "_热度BUFF"}, _中毒BUFF{this, "_中毒BUFF"}, _护甲BUFF{this, "_护甲BUFF"};
    VKR_05_连击次数显示调用 连击次数显示控制{this, "连击次数显示控制"};
    UI_装备提示效果总控 装备效果提示控制{this, "装备效果提示控制"};
    VKR_掉血模块控制显示 掉血演示控制{this, "掉血演示控制"};
    VKR_对战角色信息提示 角色阵亡信息关闭{this, "角色阵亡信息关闭"};

private:
    void 跟随血量槽();
};
