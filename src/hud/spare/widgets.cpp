/*
 * Drives a handful of independent widgets with timers, tweens and one routine that runs each
 * frame. The two ammunition bars share one scheme: a place is loaded while its node is active,
 * 第一个空格 picks where the next round goes, and 当前子弹数量 is changed together with the active flag.
 */
#include "hud/spare/widgets.h"

#include "engine/motions.h"

#include <fmt/format.h>

#include <algorithm>

namespace {

constexpr engine::Color 白色{1, 1, 1}, 火药色{1, 80 / 255.0f, 80 / 255.0f};
constexpr engine::Vec3 窗口等待位置{0, 25, 0};

engine::Color 属性颜色(const std::string& 属性)
{
    return 属性 == "火焰" ? "#FF0000" : 属性 == "冰冻" ? "#0096C8" : 属性 == "毒" ? "#7DC800" : "#FFFFFF";
}

// Searches the first 最大子弹数 places, but no more than the bar has: a limit of 12 on 10 places still
// stops at 10. Null means the bar is full.
template <class T>
子弹格* 第一个空格(T& 子弹数, int 最大子弹数)
{
    auto 末尾 = 子弹数.begin() + std::min(最大子弹数, int(子弹数.size()));
    auto 空格 = std::find_if(子弹数.begin(), 末尾, [](auto& 格) { return !格.active; });
    return 空格 == 末尾 ? nullptr : &*空格;
}

} // namespace

void Vexo字体方向一直朝上::enabled() { restart(&Vexo字体方向一直朝上::每帧摆正); }

engine::Routine Vexo字体方向一直朝上::每帧摆正()
{
    for (;; co_await end_of_frame())
        for (auto& 文字 : Vexo文档) {
            // The opposite of all turns above it added up: under parents turned by 30 and 15
            // degrees about one axis, the node gets -45.
            engine::Vec3 转角;
            for (const Node* 上级 = 文字->parent; 上级; 上级 = 上级->parent)
                转角 = 转角 - 上级->rotation;
            文字->rotation = 转角;
        }
}

void 时间脚本::开始计时()
{
    经过的时间 = 0;
    // Without this, a second start would leave two repeats running and the clock would count
    // double.
    cancel(&时间脚本::时间每秒);
    repeat(&时间脚本::时间每秒, 1, 1);
}

void 时间脚本::关闭计时() { cancel(&时间脚本::时间每秒); }

void 时间脚本::时间每秒()
{
    ++经过的时间;
    // 125 seconds give 02:05; from 100 minutes on, the minutes simply take a third digit.
    分 = 经过的时间 / 60;
    秒 = 经过的时间 % 60;
    text = fmt::format("{:02}:{:02}", 分, 秒);
}

void 被动技能被点击脚本::created()
{
    on_click = [this] { 被点击后(); };
}

void 被动技能被点击脚本::被点击后()
{
    interactable = false;
    after(10, &被动技能被点击脚本::恢复);
}

void 被动技能被点击脚本::恢复() { interactable = true; }

void 子弹格::created()
{
    active = false;
    engine::set_pop_up(装填);
}

void 子弹格::装入(const std::string& 新属性, engine::Color 颜色)
{
    属性 = 新属性;
    color = 颜色;
    active = true;
    装填.restart();
}

void JZ_喷火兵机制::填装普通子弹()
{
    if (子弹格* 空格 = 第一个空格(子弹数, 最大子弹数)) {
        空格->装入("", 火药色);
        ++当前子弹数量;
    }
}

void JZ_喷火兵机制::消耗一颗子弹()
{
    // Filling starts at the front and spending at the back, so the loaded places stay without
    // gaps.
    for (int i = int(子弹数.size()) - 1; i >= 0; --i)
        if (子弹数[i].active) {
            子弹数[i].active = false;
            --当前子弹数量;
            return;
        }
}

void JZ_特殊弓手机制::填装普通子弹()
{
    if (子弹格* 空格 = 第一个空格(子弹数, 最大子弹数)) {
        空格->装入("", 白色);
        ++当前子弹数量;
    }
}

// A full bar turns a plain arrow into a special one.
void JZ_特殊弓手机制::装入属性(const std::string& 属性)
{
    if (子弹格* 空格 = 第一个空格(子弹数, 最大子弹数)) {
        空格->装入(属性, 属性颜色(属性));
        ++当前子弹数量;
        return;
    }
    // The bar is full: the first plain arrow is reloaded in place, so the count stays the same.
    // With special arrows only, nothing happens.
    for (auto& 格 : 子弹数)
        if (格.active && 格.属性.empty()) {
            格.装入(属性, 属性颜色(属性));
            return;
        }
}

void JZ_特殊弓手机制::填装特殊子弹(int 随机值)
{
    if (随机值 < 0 || 随机值 > 100)
        return;
    // At 用毒高手 0, fire takes 0 to 33, ice 34 to 66 and poison the rest; at 10, fire ends at 15 and
    // ice at 40.
    const int 火焰上限 = 用毒高手 > 0 ? 25 - 用毒高手 : 33, 冰冻上限 = 用毒高手 > 0 ? 50 - 用毒高手 : 66;
    装入属性(随机值 <= 火焰上限 ? "火焰" : 随机值 <= 冰冻上限 ? "冰冻" : "毒");
}

void JZ_特殊弓手机制::大招快速填装特殊子弹(int 随机值)
{
    static constexpr const char* 组合[10][3] = {{"冰冻", "冰冻", "冰冻"}, {"冰冻", "火焰", "冰冻"}, {"毒", "火焰", "冰冻"},
        {"火焰", "冰冻", "火焰"}, {"冰冻", "毒", "冰冻"}, {"火焰", "火焰", "火焰"}, {"火焰", "毒", "火焰"}, {"毒", "冰冻", "毒"},
        {"毒", "火焰", "毒"}, {"毒", "毒", "毒"}};
    // Values 1 to 10 choose the first row and 91 to 100 the last; max puts 0 in the first row too.
    // A value above 100 keeps the previous pattern.
    if (随机值 <= 100)
        for (int i = 0; i < 3; ++i)
            箭[i] = 组合[std::max(随机值 - 1, 0) / 10][i];
    if (大招装填毒箭) {
        装入属性("毒");
        return;
    }
    装入属性(箭[绑定数字]);
    绑定数字 = (绑定数字 + 1) % 3;
}

// Special arrows go first, from the end of the bar.
void JZ_特殊弓手机制::消耗一颗属性子弹()
{
    // The first pass accepts arrows with an element, the second those without.
    for (bool 特殊 : {true, false})
        for (int i = int(子弹数.size()) - 1; i >= 0; --i)
            if (auto& 格 = 子弹数[i]; 格.active && 格.属性.empty() != 特殊) {
                格.active = false;
                当前消耗的子弹属性 = 格.属性;
                --当前子弹数量;
                return;
            }
}

void UI_放弃游戏进入窗口::进入窗口(float 等待时间)
{
    手指头.active = true;
    engine::kill_tweens(*this);
    position = 窗口等待位置;
    tween(*this).move_y(0, 1).delay(等待时间).ease(engine::Ease::out_back).then([this] { 手指头.active = false; });
}

void UI_放弃游戏进入窗口::退出窗口()
{
    engine::kill_tweens(*this);
    手指头.active = false;
    position = 窗口等待位置;
}

void 完成部署显示调用::created() { engine::set_swing(动态行动提示, 4); }

void 完成部署显示调用::部署类型展示(int 展示状态几)
{
    static constexpr struct {
        int 状态;
        const char* 文字;
        engine::Color 颜色;
    } 各状态[] = {{1, "无行动", "#9A9A9AD2"}, {2, "移动", "#4FC3FFD2"}, {3, "战斗", "#FF5A36D2"}, {4, "初始", "#FFFFFFD2"},
        {5, "坚守", "#FFC42ED2"}, {10, "选择目标", "#F23D6DD2"}};
    // State 10 is the one that cannot be pressed. A state missing from the table leaves text and
    // colour as they were.
    interactable = 展示状态几 != 10;
    scale = {1.5f, 1.5f, 1.5f};
    tween(*this).scale(1, 0.2);
    engine::show(*this, 0.2);
    动态行动提示.play();
    for (const auto& 一种 : 各状态)
        if (一种.状态 == 展示状态几) {
            部署类型.text = 一种.文字;
            部署类型.color = 一种.颜色;
        }
}

void 完成部署显示调用::取消显示()
{
    tween(*this).scale(2, 0.2);
    engine::hide(*this, 0.2);
    动态行动提示.pause();
}
