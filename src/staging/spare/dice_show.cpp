/*
 * Plays a die roll as one timed run: the entrance resets the node and fills its texts, and a
 * routine then shows the dark back and starts the exit.
 */
#include "staging/spare/dice_show.h"

#include "engine/motions.h"
#include "ui_text/feedback.h"

#include <fmt/format.h>

void 骰子动画控制::created()
{
    engine::set_swing(红色光晕, 10);
    engine::set_wobble(骰子滚动, 360);
    engine::set_pop_up(数字滚动);
}

void 骰子动画控制::骰子动画入场(int 骰子几, int 最小值, int 最大值)
{
    红色光晕.play();
    // An exit still under way would go on fading and stretching the node after this reset.
    engine::kill_tweens(*this);
    scale = {1, 1, 1};
    alpha = 1;
    黑底特效.active = false;
    骰子滚动.restart();
    const bool blank = 最小值 == 0 && 最大值 == 0;
    数字随机范围.text = blank ? "Æ" : fmt::format("{}~{}", 最小值, 最大值);
    骰子投掷数字.text = fmt::format("123{}56123456123456", blank ? "Æ" : std::to_string(骰子几));
    数字滚动.restart();
    restart(&骰子动画控制::展示结果);
}

engine::Routine 骰子动画控制::展示结果()
{
    播放场景音效("音效/骰子", 0.5f);
    co_await wait(0.25);
    黑底特效.active = true;
    co_await wait(2);
    骰子动画退场();
    红色光晕.pause();
}

void 骰子动画控制::骰子动画退场()
{
    tween(*this).fade(0, 0.5);
    tween(*this).scale({1.5f, 1, 0}, 0.5);
}
