/*
 * Flies a thrown skill as a timed routine that waits, bursts and removes the node, while a
 * callback turns its body along the way moved since the last frame.
 */
#include "staging/thrown_skill.h"

#include "ui_text/feedback.h"

#include <cmath>
#include <numbers>

void UI_投掷技能特效::created()
{
    形象.style = name;
    爆炸.style = name + "/命中";
    形象.play();
    弹幕切换显示(0);
    each_frame(&UI_投掷技能特效::顺着弹道转向);
}

void UI_投掷技能特效::started()
{
    if (!投掷名称.empty() && !running(&UI_投掷技能特效::飞行))
        技能开启();
}

void UI_投掷技能特效::技能开启() { start(&UI_投掷技能特效::飞行); }

void UI_投掷技能特效::设置弓箭种类(const std::string& 种类)
{
    static constexpr std::pair<std::string_view, engine::Color> 尾迹颜色[] = {
        {"普通箭", "#FFFFFF"}, {"火焰箭", "#FF5A36"}, {"冰冻箭", "#8FFFFE"}, {"毒箭", "#25C601"}};
    投掷名称 = 种类;
    for (auto [名称, 颜色] : 尾迹颜色)
        if (名称 == 种类)
            尾迹.color = 颜色;
}

void UI_投掷技能特效::弹幕切换显示(int 显示几)
{
    for (int i = 0; i < 攻击弹幕显示几.size(); ++i)
        攻击弹幕显示几[i].active = i == 显示几 - 1;
}

void UI_投掷技能特效::顺着弹道转向()
{
    // The first frame has no earlier place, so the way is zero and the rotation stays as it was.
    const engine::Vec3 way = position - 上一帧位置.value_or(position);
    上一帧位置 = position;
    // The angle stays within 90 degrees: moves of (3, 3) and (-3, 3) both give 45.
    if (way.x != 0)
        投掷技能物体.rotation.z = std::atan2(way.y, std::abs(way.x)) * 180 / std::numbers::pi_v<float>;
}

engine::Routine UI_投掷技能特效::飞行()
{
    播放场景音效("音效/投掷/" + name, 0.5f);
    co_await wait(double(技能持续时间));
    if (命中爆炸特效) {
        命中爆炸特效->play();
        播放场景音效("音效/投掷爆炸/" + name, 0.5f);
        co_await wait(double(爆炸延迟创建物消失时间));
        投掷技能物体.active = false;
        弹幕切换显示(0);
    }
    // With the defaults, 0.45 seconds remain here after the 0.05 above.
    co_await wait(double(技能爆炸时间 - 爆炸延迟创建物消失时间));
    remove();
}
