/*
 * Draws electric lines and times the strike that three of them make. Each line keeps evenly spaced
 * base points, and on each frame copies them and shifts the copies up or down. When its end point
 * is changed from outside, the next update lays the base points again. The strike lays the lines
 * while they are hidden, shows them with a spark, moves their ends a little and then switches the
 * node off.
 */
#include "staging/spare/lightning.h"

#include "engine/random.h"
#include "engine/world.h"

void line调整::created() { each_frame(&line调整::每帧更新); }

void line调整::enabled() { restart(&line调整::持续摆动); }

engine::Routine line调整::持续摆动()
{
    for (;;) {
        for (auto& wiggle : 随机摆动)
            wiggle = {0, 摇摆者随机大小 * float(engine::random(0, 10)), 0};
        co_await wait(0.1);
    }
}

void line调整::调整结束点坐标位置(engine::Vec3 发射点, engine::Vec3 尾点)
{
    开始点坐标 = 发射点;
    结束点坐标 = 结束点坐标判断 = 尾点;
    点列表.clear();
    // A 大小 of 8 gives 11 points, both ends included; 0 still gives 3, so the division holds.
    for (int i = 0; i <= 大小 + 2; ++i)
        点列表.add(发射点 + (尾点 - 发射点) * (float(i) / float(大小 + 2)));
    // 偏移 reads this list by point number, so it must be as long as the points.
    随机摆动.resize(点列表.size());
}

void line调整::每帧更新()
{
    // At a speed of 5 the phase fills in 0.2 seconds, and then the sine jumps to a new random
    // shift.
    fps += float(engine::now() - 上一帧时刻) * 速度;
    上一帧时刻 = engine::now();
    if (fps >= 1) {
        正弦随机 = float(engine::random(0, 10 * 点列表.size())) / 10;
        fps = 0;
    }
    // Starting from the base points keeps the shifts from piling up over the frames.
    points = 点列表;
    for (int i = 0; i < points.size(); ++i)
        points[i].y += 偏移(i);
    const engine::Vec3 moved = 结束点坐标 - 结束点坐标判断;
    if (moved.x * moved.x + moved.y * moved.y + moved.z * moved.z >= 1e-10f)
        调整结束点坐标位置(开始点坐标, 结束点坐标);
}

float line调整::偏移(int 点几) const
{
    const auto count = float(点列表.size()), at = float(点几);
    float offset = 0;
    if (使用电弧) {
        // With 11 points and the default values, point 5 has no bend, while point 0 has -1 and
        // rises by 0.2 at full phase.
        const float bend = 电弧功率参数 * (中心偏移 + at - float(点列表.size() / 2));
        offset += (调整 + 电弧功率参数 * bend * bend) * std::clamp(fps, 0.0f, 1.0f);
    }
    // The two end points are left out, so the sine does not pull the line off its ends.
    if (使用正弦 && 点几 > 0 && 点几 < 点列表.size() - 1) {
        offset += 正弦刻度Y * std::sin(正弦刻度X * (正弦随机 + at) / count * 2 * 3.14f);
        if (使用扭动)
            offset += 随机摆动.get(点几).y;
    }
    return offset;
}

void UI_技能特效控制::created()
{
    显示闪电(false);
    命中火花.active = false;
}

// The lines go on moving while they are not seen.
void UI_技能特效控制::显示闪电(bool 显示)
{
    for (auto& line : 闪电线)
        line.alpha = 显示 ? 1 : 0;
}

void UI_技能特效控制::技能开启(const std::string& 当前角色, int 当前位置, int 命中位置几)
{
    if (当前角色 == 闪电)
        start(&UI_技能特效控制::放电, 当前位置, 命中位置几);
    else
        start(&UI_技能特效控制::到时隐藏);
}

engine::Routine UI_技能特效控制::放电(int 当前位置, int 命中位置几)
{
    const auto x_of = [](int 位置) { return 2.3f * float(位置) - 13; };
    const engine::Vec3 from{x_of(当前位置), -0.5f, 0}, to{x_of(命中位置几), -1, 0};
    for (auto& line : 闪电线) {
        // Set before the points are laid, since their number follows from it: positions 1 and 4
        // give 6.
        line.大小 = std::abs(2 * (当前位置 - 命中位置几));
        line.调整结束点坐标位置(from, to);
    }
    co_await wait(0.5);
    显示闪电(true);
    命中火花.active = true;
    命中火花.position = to;
    命中火花.play("闪电命中特效", false);
    co_await wait(0.05);
    for (auto& line : 闪电线)
        line.结束点坐标.x += 0.4f;
    co_await wait(0.6);
    显示闪电(false);
    co_await wait(0.2);
    命中火花.active = false;
    active = false;
}

engine::Routine UI_技能特效控制::到时隐藏()
{
    co_await wait(技能持续时间);
    active = false;
}
