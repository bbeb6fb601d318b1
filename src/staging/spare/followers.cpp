/*
 * Keeps a shadow and a scythe with their owners, frame by frame. The shadow takes its owner's
 * place at a fixed height, while the scythe glides after by tween and turns in small steps. A
 * charge suspends this following for 0.2 seconds so that its own quick move can finish.
 */
#include "staging/spare/followers.h"

void 跟随主角移动的影子::created() { each_frame(&跟随主角移动的影子::跟随); }

void 跟随主角移动的影子::跟随()
{
    if (!绑定角色)
        return;
    const engine::Vec3 target = 绑定角色->world_position();
    set_world_position({target.x, -0.15f, target.z});
}

void 镰刀移动跟随主人::created() { each_frame(&镰刀移动跟随主人::跟随); }

void 镰刀移动跟随主人::started() { 初始值X数值 = scale.x; }

void 镰刀移动跟随主人::跟随()
{
    constexpr float 松弛 = 0.2f;
    if (!跟随主人角色)
        return remove();
    if (移动调整中)
        return;
    const engine::Vec3 owner = 跟随主人角色->position;
    const auto far = [&](engine::Vec3 from) { return std::abs(from.x - owner.x) > 松弛 || std::abs(from.y - owner.y) > 松弛; };
    // While a move runs, its goal is compared and not the present place, or the lagging scythe
    // would restart the tween on each frame.
    if (far(engine::tweening(*this) ? 去处 : position)) {
        去处 = {owner.x, owner.y, position.z};
        engine::kill_tweens(*this);
        tween(*this).move(去处, 0.8);
    }
    转身();
}

void 镰刀移动跟随主人::转身()
{
    const float offset = position.x - 跟随主人角色->position.x;
    if (offset == 0)
        朝向主人方向();
    else if (offset > 0 && scale.x > -0.9f * 初始值X数值)
        scale.x -= 0.2f * 初始值X数值;
    else if (offset < 0 && scale.x < 0.9f * 初始值X数值)
        scale.x += 0.2f * 初始值X数值;
}

void 镰刀移动跟随主人::朝向主人方向() { scale.x = 跟随主人角色->scale.x > 0 ? 初始值X数值 : -初始值X数值; }

void 镰刀移动跟随主人::蓄力(const char* 名称, engine::Node& 特效)
{
    移动调整中 = true;
    after(0.2, &镰刀移动跟随主人::调整结束);
    engine::kill_tweens(*this);
    tween(*this).move_x(跟随主人角色->position.x, 0.1);
    朝向主人方向();
    for (Node* effect : {&火焰特效, &闪电特效, &瀑布特效})
        effect->active = effect == &特效;
    动画控制[名称] = true;
}

void 镰刀移动跟随主人::释放(const char* 名称)
{
    动画控制[名称] = true;
    after(0.1, &镰刀移动跟随主人::释放结束);
}

void 镰刀移动跟随主人::释放02()
{
    释放("释放02");
    图片.shown = false;
    after(2, &镰刀移动跟随主人::显示武器);
}

void 镰刀移动跟随主人::释放结束()
{
    for (const char* flag : {"释放01", "释放02", "释放03"})
        动画控制[flag] = false;
}
