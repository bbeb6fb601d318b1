/*
 * Drives small battlefield effects, each widget by itself and with no state shared between them.
 * Some only place or scale their parts from a position or a reach, while others start a tween, a
 * timer or an update on each frame. Where a tween can be called back halfway, the old one is
 * killed before the new one starts.
 */
#include "staging/spare/effect_widgets.h"

#include "engine/motions.h"
#include "engine/world.h"

void UI_BUFF特效代码控制::created() { 特效_BUFF红黄蓝绿.active = 特效_时间回溯.active = false; }

void UI_BUFF特效代码控制::特效展示(std::string_view 特效名称)
{
    const struct {
        std::string_view 名称;
        engine::Skeleton& 特效;
        const char* 动画;
        double 几秒;
    } effects[] = {
        {"蓝色", 特效_BUFF红黄蓝绿, "LanSe", 2.34},
        {"红色", 特效_BUFF红黄蓝绿, "HongSe", 2.34},
        {"时间回溯", 特效_时间回溯, "ShiJian", 2.1},
    };
    // Blue and red share one skeleton and differ in the animation. A name outside the table shows
    // nothing and schedules no removal.
    for (const auto& row : effects)
        if (row.名称 == 特效名称) {
            row.特效.active = true;
            row.特效.play(row.动画, true);
            row.特效.time_scale = 1;
            remove_after(row.几秒);
        }
}

void UI_基础属性提升::created() { engine::set_pop_up(图片动画); }

void UI_基础属性提升::UI_基础属性提升特效展示()
{
    提升类型图片.position = {-5, -120, 0};
    图片动画.restart();
    提升数字.text = "1";
    军团BUFF提升.play("TiSheng", false);
    军团BUFF提升.time_scale = 1;
    after(2, &UI_基础属性提升::隐藏);
}

void UI_喷火兵_技能1::设置喷火命中几个人(int 格子)
{
    // A reach of 3 puts the flame at x 218, with flames scaled 0.9, 0.9, 1.1 and tails 1 in
    // length.
    const auto reach = float(格子);
    火焰位置.position = {48 * reach + 74, -270, 0};
    for (auto& flame : 火焰特效)
        flame.scale = {0.2f * reach + 0.3f, 0.2f * reach + 0.3f, 0.3f * reach + 0.2f};
    for (auto& tail : 尾巴特效)
        tail.scale = {0.4f * reach - 0.2f, 1, 0.4f * reach - 0.2f};
}

static engine::Color 焦痕(float alpha) { return {108 / 255.0f, 32 / 255.0f, 16 / 255.0f, alpha}; }

void UI_地面火焰灼烧::设置地面火焰灼烧开启(int 位置几)
{
    auto& patch = 地面火焰灼烧[位置几];
    patch.active = true;
    // A closing fade still under way would hide the patch when it ends.
    engine::kill_tweens(patch);
    tween(patch).tint(焦痕(1), 0.2);
}

void UI_地面火焰灼烧::设置地面火焰灼烧关闭(int 位置几)
{
    auto& patch = 地面火焰灼烧[位置几];
    engine::kill_tweens(patch);
    tween(patch).tint(焦痕(0), 0.5).then([&patch] { patch.active = false; });
}

void UI_地面火焰灼烧::地面火焰全部关闭()
{
    for (int i = 1; i < 地面火焰灼烧.size(); ++i)
        地面火焰灼烧[i].active = false;
}

void UI_地图场景切换::地图切换()
{
    constexpr double seconds = 1.5, delay = 1.3;
    tween(场景跟随).move_x(14, seconds).delay(delay).ease(engine::Ease::linear);
    // The start value is set at once, though the tween waits 1.3 seconds. The reference lets the
    // tween write straight into the material.
    float& wipe = 游戏背景地图.material.value("GuoChang") = 0.255f;
    tween(游戏背景地图).value(&wipe, 0.41f, seconds).delay(delay).ease(engine::Ease::linear);
}

void UI_控制受击特效大小::大小调整(float 倍数)
{
    // Works on the present scale, so calls multiply: 2 and then 2 again gives 4 times the size.
    for (auto& effect : 大小调整特效)
        effect->scale = effect->scale * 倍数;
}

void UI_通用技能特效::冲刺调用(int 位置几, int 方向)
{
    Node& dash = 冲刺特效(*this);
    // Position 0 lies at x -990 and position 7 at -10; a direction of -1 mirrors the effect.
    dash.position = {140 * float(位置几) - 990, 335, 0};
    dash.scale = {float(方向), 1, 1};
}

void 控制特效开启关闭::粒子特效开启()
{
    for (auto& particles : 粒子特效)
        particles->play();
}

void 控制特效开启关闭::粒子特效关闭()
{
    for (auto& particles : 粒子特效)
        particles->stop();
}

void UVscroll::created() { each_frame(&UVscroll::滚动); }

void UVscroll::滚动()
{
    // Taken from the clock and not summed by frame, so the frame rate does not change the speed.
    material.value("_MainTex.x") = float(engine::now()) * scrollSpeedX;
    material.value("_MainTex.y") = float(engine::now()) * scrollSpeedY;
}
