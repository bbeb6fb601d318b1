/*
 * Plays two opposite transitions by moving one material value, _RollValue, from 1 to 0.045 and
 * back to 1, while the hands, heads and clouds move along with it. 假画布 stands in for 画布展开 whenever
 * the latter isn't needed, so each transition swaps the two at one end. The delays are tuned to
 * each other: changing one means changing its partners.
 */
#include "lobby/spare/start_scroll.h"

#include "engine/random.h"
#include "engine/tween.h"

using engine::tween;

void UI_初始页面UI控制::设置转换到主页面()
{
    控制主页面UI.takes_input = false;
    tween(控制主页面UI).fade(0, 0.25).then([this] {
        假画布.active = false;
        画布展开.active = true;
        画布展开.material.value("_RollValue") = 1;
        隐藏初始按键.takes_input = true;
        tween(隐藏初始按键).fade(1, 0.25).delay(0.25);
    });
    // The delay equals the fade above, so the roll starts as the scroll takes the place of 假画布.
    tween(画布展开).value(&画布展开.material.value("_RollValue"), 0.045f, 0.5).delay(0.25);
    tween(左手).tint({}, 0.1);
    tween(右手).tint({}, 0.1);
    tween(左手).move_x(-1.93f, 0.95).delay(0.25);
    tween(右手).move_x(2.18f, 0.95).delay(0.25);
    for (engine::Node* head : {&头, &爸爸头})
        tween(*head).move_y(engine::random(-3.8f, -3.0f), 0.475).delay(0.25);
    tween(控制云彩UI).fade(0, 0.75);
}

void UI_初始页面UI控制::设置进入到闯关页面()
{
    hide(隐藏初始按键, 0.25);
    tween(左手).move_x(-7.87f, 0.375).delay(0.25);
    tween(右手).move_x(8.05f, 0.375).delay(0.25);
    for (engine::Node* head : {&头, &爸爸头})
        tween(*head).move_y(-4.6f, 0.475).delay(0.25);
    控制云彩UI.alpha = 0;
    float& roll = 画布展开.material.value("_RollValue");
    // Set outright, so the way back starts from 0.045 even if the first transition was cut short.
    roll = 0.045f;
    tween(画布展开).value(&roll, 1, 0.5).delay(0.25).then([this] {
        constexpr engine::Color transparent{1, 1, 1, 0};
        tween(控制云彩UI).fade(1, 0.15);
        tween(左手).tint(transparent, 0.1);
        tween(右手).tint(transparent, 0.1);
        show(控制主页面UI, 0.5);
        画布展开.active = false;
        假画布.active = true;
    });
}
