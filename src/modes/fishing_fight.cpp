/*
 * Plays the fight with the hooked fish as a loop of choice, pull and dodge. Attacking opens a few
 * seconds of tapping that hurt the fish; defending skips them, and both ways lead to the fish
 * recovering and attacking until enough attacks have missed. Each attack starts its own delayed
 * check of where the hero stands, so moves and attacks meet only through his position. When either
 * side's health runs out, the damage call itself ends the fight and stops what is still running.
 */
#include "modes/fishing.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

#include <algorithm>

using engine::Ease;
using engine::tween;
using engine::Vec3;

namespace {

constexpr float 左位 = -1.8f, 中位 = -0.8f, 右位 = 0.2f, 地面 = 30, 跳跃高度 = 31, 影子高度 = 29.5f;
constexpr int 最多攻击次数 = 50;
constexpr int 力竭次数 = 3; // attacks that the fish wastes before the choice comes back

} // namespace

void UI_钓鱼代码::打开选择()
{
    state = "choice";
    按键显示.active = false;
    tween(显示敌人).move({}, 0.3); // a shark lies where it last bit
    敌人图片.sprite = 钓鱼图片(设置鱼种类[先掉到的鱼是几]);
    战斗模式.active = 战斗模式.takes_input = true;
    提示选择战斗模式.restart();
    播放场景音效("音效/选择出现");
}

engine::Tween UI_钓鱼代码::结束选择()
{
    播放场景音效("音效/确定选择");
    // Blocks a second choice while the buttons slide out. The hint motion is stopped next because
    // it moves the same node.
    战斗模式.takes_input = false;
    提示选择战斗模式.stop();
    return tween(战斗模式).move_x(选择移出, 0.2);
}

void UI_钓鱼代码::选择攻击()
{
    state = "pull";
    repeat(&UI_钓鱼代码::每秒反向游动, 1, 1);
    // Zero marks the opening blow as not yet dealt. The call after the slide deals it, unless the
    // player has tapped before that.
    捕捉按下次数 = 0;
    捕捉阶段.active = true;
    结束选择().then([this] { 疯狂点击捕捉(); });
    restart(&UI_钓鱼代码::倒计时关闭攻击点击);
}

void UI_钓鱼代码::选择防御()
{
    结束选择();
    敌人鱼进行攻击();
}

// Negative means pulled in, and the fish rises by 0.02 for each unit: -8 puts it at 0.16.
void UI_钓鱼代码::更新挣脱距离() { 显示敌人.position = {0, float(-挣脱距离) * 0.02f}; }

void UI_钓鱼代码::每秒反向游动()
{
    挣脱距离 += 4;
    更新挣脱距离();
}

void UI_钓鱼代码::疯狂点击捕捉()
{
    // The first pull alone costs the fish 4 health and brings it 7 units closer.
    if (捕捉按下次数 == 0) {
        敌人掉血调用(4);
        挣脱距离 -= 7;
    }
    if (敌人当前血量 <= 0)
        return;
    播放场景音效("音效/拽钩");
    restart(&UI_钓鱼代码::延迟钓鱼动作);
    // Tap 51 closes the stage early, which caps the damage that the countdown works out from the
    // count.
    if (++捕捉按下次数 > 50) {
        cancel(&UI_钓鱼代码::每秒反向游动);
        捕捉阶段.active = false;
    }
}

engine::Routine UI_钓鱼代码::延迟钓鱼动作()
{
    // Stands before the first wait, so a quick next tap cuts short only the swing of the rod, not
    // the gain.
    --挣脱距离;
    更新挣脱距离();
    捕捉点击按钮动态.restart();
    钓鱼线.active = true;
    const Vec3 钩子 = 鱼嘴 + 显示敌人.position;
    恢复状态();
    钓鱼线.points = {平放竿梢, 钩子};
    co_await wait(0.05);
    显示姿势(钓鱼状态);
    钓鱼竿.rotation = {0, 0, 后扬角度};
    钓鱼线.points = {{-1.4f, 1}, 钩子};
    co_await wait(0.05);
    恢复状态();
    钓鱼线.points = {平放竿梢, 钩子};
}

engine::Routine UI_钓鱼代码::倒计时关闭攻击点击()
{
    co_await wait(4);
    cancel(&UI_钓鱼代码::每秒反向游动);
    捕捉阶段.active = false;
    挣脱距离 = 0;
    钓鱼线.points = {平放竿梢, 鱼嘴};
    state = "dodge";
    // Whole dozens count: 11 taps do nothing more, 24 to 35 do 2, and the cap of 51 does 4.
    敌人掉血调用(捕捉按下次数 / 12);
    // The call above may have won the fight, and the fish must not attack after that.
    if (敌人当前血量 <= 0)
        co_return;
    co_await wait(2);
    敌人鱼进行攻击();
}

void UI_钓鱼代码::敌人鱼进行攻击()
{
    // The fish recovers before each round of attacks, whichever choice was made. A shark of 15
    // that takes the full 4 + 4 drops to 7 and starts the round with 9.
    敌人当前血量 = std::min(敌人当前血量 + float(鱼每回合生命回复), 敌人血量数值);
    更新敌人血量();
    float 比例 = 敌人当前血量 / 敌人血量数值;
    tween(敌人血条).fill(比例, 0.05).ease(Ease::linear).yoyo(7);
    tween(敌人血条).fade(比例, 0.05).ease(Ease::linear).yoyo(8);
    restart(&UI_钓鱼代码::开始攻击行为);
}

engine::Routine UI_钓鱼代码::开始攻击行为()
{
    // With 释放时间 at 1.5 this is 0.9 s, while the hit is decided at 0.825 s; a shorter wait would
    // compare health too early.
    const double 攻击时长 = 0.6 * double(释放时间); // a little longer than it takes to hit
    按键显示.active = true;
    for (int 次数 = 0, 躲过 = 0; 次数 < 最多攻击次数 && 躲过 < 力竭次数; ++次数) {
        state = "dodge";
        躲避次数.text = fmt::format("{} {} / {}", 双语("已躲过", "Dodged"), 躲过, 力竭次数);
        // The time already spent on the last attack is taken off, so attacks begin 1.5 to 2 s
        // apart.
        co_await wait(double(engine::random(1.5f, 2.0f)) - (次数 == 0 ? 0 : 攻击时长));
        const float 原有血量 = 玩家当前血量;
        随机攻击();
        co_await wait(攻击时长);
        // Any loss of health spoils the dodge. The count is not set back by a hit, so the three
        // need not come in a row.
        躲过 += 玩家当前血量 == 原有血量;
    }
    打开选择();
}

void UI_钓鱼代码::随机攻击()
{
    constexpr const char* 来向[] = {"from left", "from right", "from both"};
    const int 种类 = engine::random(0, 3);
    state = 来向[种类];
    // Kind 0 is left, 1 is right, and 2 passes both tests and adds the wave.
    if (种类 != 1)
        发射左侧弹幕攻击();
    if (种类 != 0)
        发射右侧弹幕攻击();
    if (种类 == 2)
        水浪攻击();
}

void UI_钓鱼代码::发射弹幕攻击(int 方向)
{
    // Uses start, not restart: in a double attack the checks for both sides and the wave must run
    // side by side.
    start(&UI_钓鱼代码::判断造成伤害, 方向);
    if (设置鱼种类[先掉到的鱼是几] == "鲨鱼") {
        start(&UI_钓鱼代码::设置提示方向, 方向);
        return;
    }
    auto& 弹幕 = 创建攻击弹幕位置.spawn<engine::Image>("弹幕");
    弹幕.sprite = 钓鱼图片("弹幕");
    弹幕.position = {方向 == 左路 ? -1.7f : 0.3f, 24.5f, 30};
    tween(弹幕).move_y(31, 1.1);
    tween(弹幕).fade(0, 1).delay(0.5);
    弹幕.remove_after(1.6);
}

void UI_钓鱼代码::水浪攻击()
{
    auto& 水浪 = 创建攻击弹幕位置.spawn<engine::Image>("水浪");
    水浪.sprite = 钓鱼图片("水浪");
    水浪.position = {-0.6f, 29, 33};
    水浪.scale.y = 0;
    tween(水浪).scale(1, 0.65).yoyo(2);
    水浪.remove_after(1.3);
    start(&UI_钓鱼代码::判断造成伤害, 浪头);
}

engine::Routine UI_钓鱼代码::设置提示方向(int 方向)
{
    const double 单位 = double(释放时间);
    float 侧 = 方向 == 左路 ? -1.0f : 1.0f;
    提示攻击方向.active = true;
    提示攻击方向.rotation = {0, 0, 90 * 侧};
    engine::kill_tweens(提示攻击方向);
    提示攻击方向.position.x = 箭头居中;
    tween(提示攻击方向).move_x(箭头居中 + 10 * 侧, 0.05 * 单位).ease(Ease::linear).yoyo(4);
    敌人图片.sprite = 钓鱼图片("鲨鱼背部");
    tween(敌人图片).move_y(25, 0.05 * 单位).ease(Ease::linear).yoyo(6);
    显示敌人.position = {};
    co_await wait(0.3 * 单位);
    提示攻击方向.active = false;
    敌人图片.sprite = 钓鱼图片("鲨鱼张嘴");
    co_await wait(0.2 * 单位);
    播放场景音效("音效/鲨鱼咬");
    // The lunge begins at 0.5 units and lasts 0.05, so it arrives at 0.55, just when 判断造成伤害 looks
    // at the hero.
    tween(显示敌人).move({侧, 5}, 0.05 * 单位);
    co_await wait(0.03 * 单位);
    敌人图片.sprite = 钓鱼图片("鲨鱼背部");
}

// In the middle both volleys hit; only a jump escapes a wave.
engine::Routine UI_钓鱼代码::判断造成伤害(int 位置)
{
    co_await wait(0.55 * double(释放时间));
    Vec3 现在 = 角色位置.position;
    // Judged by where the hero is at that instant, even halfway through a move. On the ground in
    // the middle, a double attack costs 1 + 1 + 0.5; at the left it costs 1 + 0.5, and above
    // height 30 nothing.
    bool 命中 = 现在.y <= 地面 && (位置 == 左路 ? 现在.x <= 中位 : 位置 == 右路 ? 现在.x >= 中位 : true);
    if (命中)
        玩家掉血调用(位置 == 浪头 ? 0.5f : 1);
}

void UI_钓鱼代码::更新玩家血量()
{
    血量text.text = fmt::format("{}/{}", 玩家当前血量, 玩家最大血量);
    血量image.fill = 玩家当前血量 / 玩家最大血量;
}

void UI_钓鱼代码::更新敌人血量() { 敌人血量text.text = fmt::format("{}/{}", std::max(敌人当前血量, 0.0f), 敌人血量数值); }

void UI_钓鱼代码::玩家掉血调用(float 掉血数值)
{
    受伤震动.restart();
    播放场景音效("音效/造成伤害");
    for (engine::Image* 姿势 : {&正常状态, &左侧闪避, &右侧闪避, &跳跃}) {
        // A second hit during the flash starts again from the plain tint, not from a half-red one.
        engine::kill_tweens(*姿势);
        姿势->color = "#D9D9D9";
        tween(*姿势).tint("#FF7D7D", 0.2).yoyo(2);
    }
    玩家当前血量 = std::max(玩家当前血量 - 掉血数值, 0.0f);
    更新玩家血量();
    if (玩家当前血量 <= 0) {
        engine::log("钓鱼角色死亡");
        战斗结束(false);
    }
}

void UI_钓鱼代码::敌人掉血调用(int 掉血数值)
{
    播放场景音效("音效/造成伤害");
    敌人当前血量 -= float(掉血数值);
    敌人血条.fill = 敌人当前血量 / 敌人血量数值;
    更新敌人血量();
    敌人掉血.active = true;
    敌人掉血.text = "-" + std::to_string(掉血数值);
    engine::kill_tweens(敌人掉血);
    敌人掉血.scale = {1, 1, 1};
    敌人掉血.position.y = 0;
    tween(敌人掉血).move_y(20, 0.5).yoyo(4);
    tween(敌人掉血).scale(1.35f, 0.5);
    // Restarts the two seconds, so an earlier hit's timer cannot hide the new number.
    cancel(&UI_钓鱼代码::掉血延迟消失);
    after(2, &UI_钓鱼代码::掉血延迟消失);
    if (敌人当前血量 <= 0)
        战斗结束(true);
}

void UI_钓鱼代码::掉血延迟消失() { 敌人掉血.active = false; }

void UI_钓鱼代码::战斗结束(bool 胜利)
{
    // Comes before 落地, whose tweens it would otherwise kill, leaving the hero in mid-air.
    停止所有行动();
    state = 胜利 ? "won" : "lost";
    捕捉阶段.active = 按键显示.active = 提示攻击方向.active = 敌人掉血.active = 钓鱼线.active = false;
    敌人图片.sprite = 钓鱼图片(设置鱼种类[先掉到的鱼是几]);
    落地();
    if (胜利)
        彩纸.play();
    播放场景音效(胜利 ? "音效/胜利" : "音效/失败");
}

void UI_钓鱼代码::点击左移动()
{
    左按键时间判定 = true;
    // Pushes the end of the 0.1 s window back with each call, so a held key keeps the request
    // fresh.
    cancel(&UI_钓鱼代码::左侧按键检测恢复);
    after(0.1, &UI_钓鱼代码::左侧按键检测恢复);
    移动(钓鱼移动::左侧);
}

void UI_钓鱼代码::点击右移动()
{
    右按键时间判定 = true;
    cancel(&UI_钓鱼代码::右侧按键检测恢复);
    after(0.1, &UI_钓鱼代码::右侧按键检测恢复);
    移动(钓鱼移动::右侧);
}

void UI_钓鱼代码::左侧按键检测恢复() { 左按键时间判定 = false; }
void UI_钓鱼代码::右侧按键检测恢复() { 右按键时间判定 = false; }

void UI_钓鱼代码::移动(钓鱼移动 方向)
{
    // A held key calls this on each frame; the side is remembered after arrival, so the move is
    // not begun again.
    if (当前状态 == 方向 || 当前状态 == 钓鱼移动::跳跃)
        return;
    (方向 == 钓鱼移动::左侧 ? 左侧按下 : 右侧按下) = true;
    当前状态 = 方向;
    restart(&UI_钓鱼代码::延迟移动);
}

// Both sides asked for at once are a jump.
engine::Routine UI_钓鱼代码::延迟移动()
{
    // Leaves time for the other side. A left tap at 0 s and a right tap at 0.03 s restart the wait
    // until 0.08 s, when both requests are still under 0.1 s old, and the hero jumps.
    co_await wait(0.05);
    if (当前状态 == 钓鱼移动::跳跃)
        co_return;
    engine::kill_tweens(角色位置);
    engine::kill_tweens(影子);
    bool 向左 = std::exchange(左侧按下, false), 向右 = std::exchange(右侧按下, false);
    if (左按键时间判定 && 右按键时间判定) {
        点击跳跃();
        co_return;
    }
    if (!向左 && !向右)
        co_return;
    举起鱼竿({向左 ? 1.1f : -1, 鱼嘴.y}, 0.3);
    站到(向左 ? 左位 : 右位, 0.3);
    显示姿势(向左 ? 左侧闪避 : 右侧闪避);
    co_await wait(0.3);
    恢复状态();
}

void UI_钓鱼代码::点击跳跃()
{
    if (当前状态 == 钓鱼移动::跳跃)
        return;
    播放场景音效("音效/跳跃");
    // Shuts out moves and further jumps until 落地 has finished, about 0.65 s later: 0.5 up and 0.15
    // down.
    当前状态 = 钓鱼移动::跳跃;
    显示姿势(跳跃);
    举起鱼竿({鱼嘴.x, -8}, 0.5);
    engine::kill_tweens(角色位置);
    engine::kill_tweens(影子);
    tween(影子).move({中位, 影子高度, 30}, 0.5);
    tween(角色位置).move({中位, 跳跃高度, 30}, 0.5).then([this] {
        钓鱼线.points[1] = 钓鱼线结束位置 = 鱼嘴;
        落地();
    });
}

void UI_钓鱼代码::站到(float x, double 时间)
{
    tween(角色位置).move({x, 地面, 30}, 时间);
    tween(影子).move({x, 影子高度, 30}, 时间);
}

void UI_钓鱼代码::落地()
{
    tween(影子).move({中位, 影子高度, 30}, 0.15);
    // The hero counts as standing only once he is down. This is also his one way back to the
    // middle, as the side moves end at the left or the right.
    tween(角色位置).move(中间位置, 0.15).then([this] { 当前状态 = 钓鱼移动::站立; });
    恢复状态();
}

void UI_钓鱼代码::关闭所有状态显示()
{
    正常状态.active = 左侧闪避.active = 右侧闪避.active = 跳跃.active = 偷懒状态.active = 钓鱼状态.active = false;
}

void UI_钓鱼代码::显示姿势(engine::Image& 姿势)
{
    关闭所有状态显示();
    姿势.active = true;
}

engine::Tween UI_钓鱼代码::移动钩子(engine::Vec2 到, double 时间, Ease 节奏)
{
    tween(*this).value(&钓鱼线结束位置.x, 到.x, 时间).ease(节奏);
    // Both axes take equally long, so the ending of this one serves for the whole move.
    return tween(*this).value(&钓鱼线结束位置.y, 到.y, 时间).ease(节奏);
}

// The line goes with the hero, so its hook moves the other way to stay with the fish.
void UI_钓鱼代码::举起鱼竿(engine::Vec2 钩子, double 时间)
{
    钓鱼竿.position = {73.56f, 6.8f};
    钓鱼竿.rotation = {0, -70, -318};
    钓鱼竿.state = "raised";
    钓鱼线.points[0] = {1.29f, 1.1f};
    // Starts from where the hook hangs now; otherwise it would jump to the end of an earlier move
    // once the flag is on.
    钓鱼线结束位置 = 钓鱼线.points[1];
    钓鱼线开启 = true;
    移动钩子(钩子, 时间, Ease::out_quad);
}

void UI_钓鱼代码::恢复状态()
{
    // The hook stays where it was last drawn; only the rod's end of the line is set back.
    钓鱼线开启 = false;
    显示姿势(正常状态);
    钓鱼竿.position = {0, -54.6f};
    钓鱼竿.rotation = {0, 0, 平放角度};
    钓鱼竿.state = "";
    钓鱼线.points[0] = 平放竿梢;
}
