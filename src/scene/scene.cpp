#include "scene/scene.h"

Scene::Scene(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < arenas.size(); ++i)
        arenas[i].set_number(i + 1);
    wire_match();
}

void Scene::wire_match()
{
    auto& governor = match.总督;
    for (int position = 0; position < 8; ++position)
        governor.所有玩家控制[position] = fighter(position);
    for (int i = 0; i < arenas.size(); ++i)
        governor.四个斗技场控制_计时等[i] = arenas[i].clock;
    governor.右下角角色信息控制 = hud.右下角角色信息控制;
    governor.左下角角色信息控制 = hud.左下角角色信息控制;
    governor.统计面板01 = hud.统计面板01;
    governor.统计面板02 = hud.统计面板02;
}
