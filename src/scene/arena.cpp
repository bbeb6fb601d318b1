#include "scene/arena.h"

#include "cards/shop_row.h"

Arena::Arena(engine::Node* parent, std::string name) : Place(parent, std::move(name))
{
    clock.右侧玩家 = ring.玩家1;
    clock.左侧玩家 = ring.玩家2;
    clock.古罗马场景数据调用 = scenery.古罗马场景;
    clock.赌巅场景数据调用 = scenery.赌巅场景;
    clock.自然风光数据调用 = scenery.自然风光;
    scenery.赌巅场景.active = false; // only the first arena ever wears it

    for (int side : {0, 1}) {
        auto& unit = fighter(side);
        auto& near = beside[side];
        near.名牌.角色 = unit;
        near.角色阵亡信息关闭.调用角色信息 = unit;
        near.掉血演示控制.玩家几 = side + 1;
        ending.斩杀控制.玩家P几[side] = unit;

        unit.斗技场计时控制 = clock;
        unit.掉血演示控制 = near.掉血演示控制;
        unit.连击次数显示控制 = near.连击次数显示控制;
        unit.装备效果提示控制 = near.装备效果提示控制;
        unit.绑定等级显示 = near.绑定等级显示;
        unit._热度BUFF = near._热度BUFF;
        unit._中毒BUFF = near._中毒BUFF;
        unit._护甲BUFF = near._护甲BUFF;
        unit.角色阵亡信息关闭 = near.角色阵亡信息关闭;
        unit.斩杀控制 = ending.斩杀控制;
        unit.墓碑控制 = ending.墓碑控制[side];
        unit.墓碑控制->角色形象 = unit.角色_spine动画;
    }
}

void Arena::set_number(int arena)
{
    position = {1000.0f * float(arena), 0};
    clock.当前是场地几 = arena;
    for (int side : {0, 1})
        fighter(side).玩家控制索引 = 2 * (arena - 1) + side;
    beside[0].绑定等级显示.当前是第几个 = arena == 1 ? 1 : 0;
}

// The fighters go on above the awning, as in a puppet booth: their feet are behind it, their heads clear of the bars.
void Arena::rise_with_the_stall()
{
    constexpr float highest = 580;
    lift = stall->visible() ? highest * stall->升起比例() : 0;
    const bool in_the_booth = lift >= 1;
    state = in_the_booth ? "booth" : "";
    for (int side : {0, 1}) {
        fighter(side).角色_spine动画.takes_input = !in_the_booth; // they leave the pointer to the stall
        beside[side].掉血演示控制.头顶没有空间 = in_the_booth;
    }
}
