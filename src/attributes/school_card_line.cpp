/*
 * Fills one line of the card popup, types out its text when it is tapped, and moves the strip that
 * is dragged by finger or wheel. A drag is measured from the position saved by the last press, so
 * 按下 has to come before 拖动.
 */
#include "attributes/school_card_line.h"

#include "engine/tween.h"
#include "ui_text/feedback.h"

void VKR_流派等级名称图标显示控制::created()
{
    on_click = [this] { 点击伸展显示具体内容(); };
    技能图片.on_click = [this] { 点击了自己(); };
}

void VKR_流派等级名称图标显示控制::设置流派显示内容(
    const engine::Sprite* 图片, std::string 名称, int 技能等级, int 卡牌类型等级, std::string 内容)
{
    具体内容 = std::move(内容);
    技能图片.sprite = 图片;
    技能名称.text = 名称 + " Lv" + std::to_string(技能等级);
    // A tween still typing the previous text is stopped before the line is used again.
    kill_tweens(具体内容解释);
    具体内容解释.active = false;
    state = "";
    static constexpr engine::Color 各类颜色[] = {"#FFFFFF", "#6AD1FF", "#FFC800"};
    if (卡牌类型等级 >= 1 && 卡牌类型等级 <= 3)
        技能名称.color = 各类颜色[卡牌类型等级 - 1];
}

void VKR_流派等级名称图标显示控制::点击伸展显示具体内容()
{
    if (具体内容解释.active)
        return;
    具体内容解释.active = true;
    state = "open";
    具体内容解释.text.clear();
    tween(具体内容解释).type(具体内容, 0.25);
}

void VKR_流派等级名称图标显示控制::点击了自己() { 弹出提示(具体内容); }

void VKR_流派技能滑动控制模块::created()
{
    on_press = [this](engine::Vec2) { 按下(); };
    on_drag = [this](engine::Vec2 移动距离) { 拖动(移动距离); };
    on_wheel = [this](float 格数) {
        constexpr float 每格距离 = 300;
        // A wheel step is a press and a drag in one, so it counts from where the strip is now: one
        // step moves it 1.5 * 300 = 450.
        按下();
        拖动({每格距离 * 格数, 0});
    };
}

void VKR_流派技能滑动控制模块::按下()
{
    起始位置 = 移动部位.position.x;
    手指距离 = 0;
}

void VKR_流派技能滑动控制模块::拖动(engine::Vec2 移动距离)
{
    手指距离 += 移动距离.x;
    // 最小值 must not be above 0, or the clamp has no valid range. From -100, a finger moved by -200
    // gives -400.
    移动部位.position = {std::clamp(起始位置 + 1.5f * 手指距离, 最小值, 0.0f), 0};
}
