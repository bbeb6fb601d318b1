/*
 * Plays a shot's two particle effects, switches the node off after two seconds, and on request
 * spawns an object at the shot's place.
 */
#include "battle/spare/barrage.h"

#include "engine/log.h"

void 技能弹幕攻击脚本::粒子攻击开始()
{
    技能粒子.play();
    粒子尾随.play();
    start(&技能弹幕攻击脚本::两秒后回池里);
}

engine::Routine 技能弹幕攻击脚本::两秒后回池里()
{
    co_await wait(2);
    active = false;
}

void 技能弹幕攻击脚本::碰撞创建物体()
{
    if (!碰撞创建)
        return;
    engine::log("穿件了物体?");
    Node* scene = this;
    while (scene->parent)
        scene = scene->parent;
    碰撞创建(*scene).set_world_position(world_position());
}
