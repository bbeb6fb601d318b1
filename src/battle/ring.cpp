/*
 * Links the two fighters, their pets and the effect layers of one arena to each other, so that
 * each fighter reaches its opponent and its displays.
 */
#include "battle/ring.h"

#include "battle/places.h"

斗技场::斗技场(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    玩家2.玩家几 = 2;
    玩家1.对方单位数据调用 = 玩家2;
    玩家2.对方单位数据调用 = 玩家1;
    弹道控制.玩家1 = 宠物表现.P1数据信息 = 玩家1;
    弹道控制.sides[0] = {&玩家1.角色_spine动画, 己方.右};
    弹道控制.sides[1] = {&玩家2.角色_spine动画, 己方.左};
    弹道控制.玩家2 = 玩家2;
    弹道控制.后方特效代码位置 = 后方特效;
    for (auto* unit : {&玩家1, &玩家2}) {
        unit->弹道控制脚本 = 弹道控制;
        unit->后方特效展示 = 后方特效;
        unit->宠物调用显示关闭等 = 宠物表现;
    }
}
