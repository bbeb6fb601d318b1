// What a fighter shows and sounds like. Only the arena on screen is shown; nothing here decides anything.

#include "battle/bubble.h"
#include "battle/fighter.h"
#include "battle/presenter.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "hud/fighter_badges.h"
#include "hud/floating_numbers.h"
#include "match/controller.h"
#include "staging/battle_sounds.h"

void VKR_战斗UI控制角色::播放动画(std::string_view 动画, bool 循环)
{
    角色_spine动画.play(动画, 循环);
    角色阴影_spine动画.play(动画, 循环);
}

void VKR_战斗UI控制角色::播放阶段声音(int 阶段几)
{
    if (场地在屏幕上())
        角色战斗音效调用->播放角色整套音效(当前角色, 阶段几);
}

void VKR_战斗UI控制角色::播放音效判定(std::string_view 音效名称)
{
    if (场地在屏幕上())
        角色战斗音效调用->播放音效(std::string(音效名称));
}

void VKR_战斗UI控制角色::普通攻击命中音效(const std::string& 角色命中, const std::string& 被命中角色)
{
    if (场地在屏幕上())
        角色战斗音效调用->播放普通攻击命中音效(角色命中, 被命中角色);
}

void VKR_战斗UI控制角色::角色技能展示控制(int 玩家几, std::string_view 当前角色, std::string_view 展示名称)
{
    if (场地在屏幕上())
        弹道控制脚本->角色技能演示(玩家几, 当前角色, 展示名称);
}

void VKR_战斗UI控制角色::弹道类型技能展示通用调用(int 玩家几, std::string_view 技能名称, float 弹道时间)
{
    if (场地在屏幕上())
        弹道控制脚本->弹道目标到目标(玩家几, 技能名称, 弹道时间);
}

void VKR_战斗UI控制角色::装备触发效果显示(
    std::string_view _装备名称, std::string_view _装备类型, int 数值, std::string_view 显示数据内容)
{
    if (场地在屏幕上())
        装备效果提示控制->触发装备效果显示(std::string(_装备名称), std::string(_装备类型), 数值, std::string(显示数据内容));
}

void VKR_战斗UI控制角色::飘字(std::string_view 内容)
{
    if (场地在屏幕上())
        掉血演示控制->玩家掉血(std::string(内容), -1, false);
}

void VKR_战斗UI控制角色::屏幕震动(int 震动幅度)
{
    if (场地在屏幕上())
        engine::tween(*斗技场总控调用->镜头震动).shake(1, {{float(震动幅度), float(震动幅度), 0}});
}

void VKR_战斗UI控制角色::更新表情(int 类型)
{
    static constexpr const char* pictures[] = {
        "嘿嘿", "到我登场了", "失误，失误～～", "哟～", "哼～", "。。。", "老板大气！～", "？！", "Zzz", "赞～"};
    表情图片.sprite = engine::load<engine::Sprite>(std::string("表情包/") + pictures[类型]);
    弹出(表情包);
}

void VKR_战斗UI控制角色::角色受伤泛白()
{
    if (!场地在屏幕上())
        return;
    for (auto* view : {&角色_spine动画, &角色阴影_spine动画}) {
        engine::kill_tweens(*view);
        view->position = {};
        engine::tween(*view).shake(0.2, {{12, 6, 0}});
    }
    受伤特效.position = {0, 55, 0};
    受伤特效.rotation = {3, 0, float(engine::random(-25, 25))};
    受伤特效.play();
    角色_spine动画.white = 0.5f;
    engine::tween(角色_spine动画).value(&角色_spine动画.white, 0, 0.2);
}

void VKR_战斗UI控制角色::大招登场()
{
    if (!场地在屏幕上())
        return;
    弹道控制脚本->大招登场(玩家几);
    for (auto* view : {&角色_spine动画, &角色阴影_spine动画})
        engine::tween(*view).scale(1.25f * 体型, 0.3).yoyo(2);
}

// The figure steps aside, and two ghosts of it follow.
void VKR_战斗UI控制角色::闪避演示()
{
    if (!场地在屏幕上())
        return;
    engine::tween(角色_spine动画).move({-40, 0, 2}, 0.1).loops(2).yoyo();
    残影(角色_spine动画.current(), 角色_spine动画.time_scale, {-40, 0, 2});
}

void VKR_战斗UI控制角色::额外攻击演示(int 攻击方式几)
{
    if (!场地在屏幕上())
        return;
    播放音效判定("额外攻击音效");
    残影("VKR_GongJi0" + std::to_string(攻击方式几), 3, {50, 0, 2});
}

void VKR_战斗UI控制角色::残影(std::string_view 动画, float 速度, engine::Vec3 终点)
{
    double delay = 0.05;
    for (auto* ghost : {&闪避表现01, &闪避表现02}) {
        engine::kill_tweens(*ghost);
        ghost->active = true;
        ghost->position = {};
        ghost->play(动画, false);
        ghost->time_scale = 速度;
        engine::tween(*ghost).move(终点, 0.2).delay(delay).then([ghost] {
            ghost->position = {};
            ghost->active = false;
        });
        delay += 0.05;
    }
}
