/*
 * Runs the fishing game from the held start button to the moment a hooked fish rises to fight.
 * Three fish swim while a marker sweeps the water; the cast freezes the marker, nearby fish make
 * for the hook, and the first to arrive must be reeled in by tapping. Most steps are chained
 * through the endings of tweens, so killing a tween also cancels what would have followed it. The
 * index of the hooked fish carries its kind over into the fight, and opening and closing the page
 * swaps the music and puts it back.
 */
#include "modes/fishing.h"

#include "engine/keys.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>
#include <cmath>

using engine::Ease;
using engine::tween;
using engine::Vec3;

void UI_钓鱼点击延迟确认::created()
{
    延迟表现图片.fill = 0;
    on_press = [this](engine::Vec2) { 延迟点击休息(); };
    on_release = [this](engine::Vec2) { 判定取消休息(); };
}

void UI_钓鱼点击延迟确认::延迟点击休息()
{
    // A fresh press starts from an empty ring, with no earlier countdown still running beside it.
    判定取消休息();
    tween(延迟表现图片).fill(1, 1).ease(Ease::linear).then([this] {
        钓鱼代码->进入钓鱼捕捉阶段();
        延迟表现图片.fill = 0;
    });
}

void UI_钓鱼点击延迟确认::判定取消休息()
{
    // Letting go early kills the tween together with its ending, so the game does not start.
    engine::kill_tweens(延迟表现图片);
    延迟表现图片.fill = 0;
}

namespace {

struct 鱼种 {
    const char* 名称;
    float 血量;
    int 回复;
    Words 称呼;
};
// The first name is both the key for lookups and the file name of the picture; the player reads
// the last pair.
constexpr 鱼种 鱼种表[] = {
    {"小丑鱼", 10, 1, {"小丑鱼", "Clownfish"}},
    {"章鱼", 12, 2, {"章鱼", "Octopus"}},
    {"河豚", 13, 2, {"河豚", "Pufferfish"}},
    {"灯笼鱼", 14, 3, {"灯笼鱼", "Lanternfish"}},
    {"鲨鱼", 15, 2, {"鲨鱼", "Shark"}},
    {"鲸鱼", 20, 4, {"鲸鱼", "Whale"}},
    {"章鱼2", 14, 2, {"大章鱼", "Giant octopus"}},
    {"猫鱼", 18, 1, {"猫鱼", "Catfish"}},
    {"人鱼", 17, 3, {"人鱼", "Mermaid"}},
    {"男人鱼", 16, 4, {"男人鱼", "Merman"}},
};

// The first kind comes by its chance in 100; otherwise a second draw decides, where there is a rare one.
struct 鱼群 {
    // At level 2 a shark comes in 34 of 100. Of the other 66, draws of 67 to 99 give the rare 章鱼2,
    // about 22 in 100 overall, and the whale gets the remaining 44 or so.
    int 几率;
    const char *首选, *其余, *少见 = nullptr;
};
constexpr 鱼群 各等级鱼群[] = {
    {51, "章鱼", "小丑鱼"}, {51, "灯笼鱼", "河豚"}, {34, "鲨鱼", "鲸鱼", "章鱼2"}, {34, "猫鱼", "人鱼", "男人鱼"}};
constexpr int 池塘等级 = 2;

// Where each fish sets out, and where it wanders.
struct 范围 {
    Vec3 起点;
    int x最小, x最大, y最小, y最大;
};
constexpr 范围 游动范围[] = {
    {{-100, -30}, -150, -50, -65, 0}, {{-230, -110}, -350, -120, -125, -100}, {{-400, -100}, -500, -180, -125, -90}};

} // namespace

const engine::Sprite* UI_钓鱼代码::钓鱼图片(const std::string& 名称) { return engine::load<engine::Sprite>("钓鱼/" + 名称); }

void UI_钓鱼代码::created()
{
    active = false;
    for (engine::Image* 姿势 : {&正常状态, &左侧闪避, &右侧闪避, &跳跃, &偷懒状态, &钓鱼状态})
        姿势->sprite = 钓鱼图片("渔夫");
    角色位置.position = 中间位置;
    手中.position = {0.36f, 0.9f};
    敌人出现水花位置.position = {0, 26};
    钓鱼线.points = {平放竿梢, 鱼嘴};
    钓鱼线.width = 0.07f;
    engine::set_wobble(受伤震动, 14, 0.3f);
    engine::set_wobble(点击button动态);
    engine::set_wobble(捕捉点击按钮动态);
    提示选择战斗模式.steps = {{.kind = engine::Motion::Step::move, .from = {-选择移出, 0}, .seconds = 0.3f}};
    // A dodge cannot wait for the finger to lift.
    左移按钮.on_press = [this](engine::Vec2) { 点击左移动(); };
    右移按钮.on_press = [this](engine::Vec2) { 点击右移动(); };
    跳跃按钮.on_press = [this](engine::Vec2) { 点击跳跃(); };
    each_frame(&UI_钓鱼代码::每帧更新);
}

void UI_钓鱼代码::enabled()
{
    // Must be read before the set-up below, which puts the game's own tune in the same source.
    原来的音乐 = 背景音乐->clip;
    原来的播放位置 = 背景音乐->time();
    钓鱼岛设置初始状态();
}

void UI_钓鱼代码::disabled()
{
    停止所有行动();
    if (!自己的音乐 || 背景音乐->clip != 自己的音乐) // a match may have brought its own
        return;
    播放音乐(原来的音乐);
    // Comes after the clip has been set and started, so that the position applies to the restored
    // tune.
    背景音乐->set_time(原来的播放位置);
}

void UI_钓鱼代码::播放音乐(const engine::AudioClip* 曲目)
{
    背景音乐->clip = 自己的音乐 = 曲目;
    背景音乐->play();
}

std::string UI_钓鱼代码::随机鱼种类(int 等级)
{
    if (等级 < 0 || 等级 >= std::ssize(各等级鱼群))
        return "";
    const 鱼群& 群 = 各等级鱼群[等级];
    if (engine::random(0, 100) < 群.几率)
        return 群.首选;
    return 群.少见 && engine::random(0, 100) > 66 ? 群.少见 : 群.其余;
}

void UI_钓鱼代码::设置敌人属性(const std::string& 种类)
{
    // A kind that is not in the table leaves strength, recovery and name as they were; the health
    // is still filled up.
    if (auto* 属性 = std::ranges::find(鱼种表, 种类, &鱼种::名称); 属性 != std::end(鱼种表)) {
        敌人血量数值 = 属性->血量;
        鱼每回合生命回复 = 属性->回复;
        写(敌人名称, 属性->称呼);
    }
    敌人当前血量 = 敌人血量数值;
    敌人血条.fill = 敌人血条.alpha = 1;
    更新敌人血量();
}

void UI_钓鱼代码::扛起鱼竿()
{
    钓鱼竿.rotation = {0, 0, 后扬角度};
    钓鱼竿.state = "shouldered";
    钓鱼线.active = false;
}

void UI_钓鱼代码::每帧更新()
{
    if (engine::key_held('A'))
        点击左移动();
    if (engine::key_held('D'))
        点击右移动();
    // The hook's place is tweened as a plain value and copied here on each frame. While the flag
    // is off, others may set the line's end directly.
    if (钓鱼线开启)
        钓鱼线.points[1] = 钓鱼线结束位置;
    浮标.position = 钓鱼线.points[1];
}

void UI_钓鱼代码::停止所有行动()
{
    // Timers and tweens both go, since either could carry an old stage on into a new one. The page
    // itself is in the list because 移动钩子 hangs its tweens on it.
    stop_all_timers();
    for (engine::Node* 部分 : std::initializer_list<engine::Node*>{this, &鱼[0], &鱼[1], &鱼[2], &瞄准位置, &钓鱼竿, &显示敌人,
             &敌人图片, &角色位置, &影子, &战斗模式, &提示攻击方向, &敌人血条})
        engine::kill_tweens(*部分);
    // A move cut off halfway would otherwise still count as asked for when the next one begins.
    左侧按下 = 右侧按下 = 左按键时间判定 = 右按键时间判定 = false;
    显示敌人.position = {};
    创建攻击弹幕位置.remove_spawned_children();
}

void UI_钓鱼代码::钓鱼岛设置初始状态()
{
    停止所有行动();
    玩家当前血量 = 玩家最大血量 = 5;
    更新玩家血量();
    播放音乐(engine::load<engine::AudioClip>("音乐/钓鱼"));
    state = "start";
    挣脱距离 = 0;
    初始阶段.active = true;
    for (engine::Node* 部分 : std::initializer_list<engine::Node*>{&按键显示, &钓鱼阶段, &对战阶段, &显示敌人, &钓鱼按键显示,
             &捕捉阶段, &战斗模式, &敌人血条, &敌人掉血, &提示攻击方向, &钓鱼线})
        部分->active = false;
    // Set by hand because a landing that was cut off by the stop above never reported its end.
    当前状态 = 钓鱼移动::站立;
    落地();
}

void UI_钓鱼代码::进入钓鱼捕捉阶段()
{
    播放场景音效("音效/海浪", 0.5f);
    state = "aim";
    扛起鱼竿();
    初始阶段.active = 按键显示.active = 对战阶段.active = 显示敌人.active = 水花动画.active = false;
    钓鱼阶段.active = 钓鱼按键显示.active = true;
    for (int i = 0; i < 鱼.size(); ++i) {
        设置鱼种类[i] = 随机鱼种类(池塘等级);
        鱼[i].sprite = 钓鱼图片(设置鱼种类[i]);
        // Fish that lost the race in an earlier round were faded out and have to come back.
        tween(鱼[i]).fade(1, 0.5);
        鱼儿游动(i);
    }
    曲线移动();
}

void UI_钓鱼代码::鱼儿游动(int 第几条)
{
    const 范围& 水域 = 游动范围[第几条];
    Vec3 目标{float(engine::random(水域.x最小, 水域.x最大)), float(engine::random(水域.y最小, 水域.y最大))};
    鱼[第几条].position = 水域.起点;
    tween(鱼[第几条]).move(目标, engine::random(10, 20)).ease(Ease::linear).yoyo();
}

void UI_钓鱼代码::曲线移动()
{
    engine::kill_tweens(瞄准位置);
    瞄准位置.active = true;
    瞄准位置.position = {-200, -160};
    tween(瞄准位置).path({{-200, -160}, {-10, -190}, {195, -130}}, 3, engine::Path::smooth).delay(0.5).ease(Ease::linear).yoyo();
}

void UI_钓鱼代码::点击投掷鱼竿()
{
    播放场景音效("音效/扔钩子");
    // Freezes the marker where the player tapped; the target is worked out from it later, when the
    // rod is down.
    engine::kill_tweens(瞄准位置);
    钓鱼按键显示.active = false;
    state = "wait";
    钓鱼竿.state = "";
    tween(钓鱼竿).rotate(平放角度, 0.15).then([this] {
        播放场景音效("音效/敌人出现", 0.5f);
        钓鱼线开启 = 钓鱼线.active = true;
        钓鱼线结束位置 = {};
        // Turns pond units into the line's units, counted from the rod's tip. A marker at (-10,
        // -190) gives about (1.45, -8.01).
        const Vec3 目标 = 瞄准位置.position * (0.03f / 0.85f) + 平放竿梢;
        移动钩子({目标.x, 目标.y}, 0.1, Ease::in_out_back).then([this] { 鱼线到达(); });
    });
}

void UI_钓鱼代码::鱼线到达()
{
    钓鱼线开启 = false;
    // Copies the end value by hand, because with the flag off 每帧更新 no longer does.
    钓鱼线.points[1] = 钓鱼线结束位置;
    瞄准位置.active = false;
    水花动画.active = true;
    水花动画.position = 瞄准位置.position;
    水花动画.alpha = 1;
    tween(水花动画).fade(0.5f, 0.8).then([this] { 水花动画.active = false; });
    for (int i = 0; i < 鱼.size(); ++i) {
        // The fish must hold still, as the distance to the hook is measured from where they are
        // now.
        engine::kill_tweens(鱼[i]);
        鱼[i].alpha = 1;
    }
    bool 有鱼游来 = false;
    // The |= calls the function for each fish even after one has answered; an || would leave the
    // rest where they stopped.
    for (int i = 0; i < 鱼.size(); ++i)
        有鱼游来 |= 设置鱼儿移动(i);
    if (!有鱼游来)
        state = "missed";
}

// Near fish start away before they come, far ones never notice.
bool UI_钓鱼代码::设置鱼儿移动(int 第几条)
{
    auto& 这条鱼 = 鱼[第几条];
    // The marker's picture and the hook are offset: a marker at (-10, -190) means a hook at (-260,
    // -130). Distance is the sum of both axes, not the straight line.
    Vec3 钩子 = 瞄准位置.position + Vec3{-250, 60, 0}, 鱼位置 = 这条鱼.position;
    float dx = std::abs(钩子.x - 鱼位置.x), dy = std::abs(钩子.y - 鱼位置.y), 距离 = dx + dy;
    if (距离 >= 300)
        return false;
    auto 受惊 = [](float 钩, float 鱼, float 差) { return 钩 == 鱼 ? 0 : (钩 > 鱼 ? -7 : 7) * (1 + 差 / 100); };
    auto 游向钩子 = [this, 第几条, 钩子, 时间 = double(距离) * 0.05](double 延迟, Ease 节奏) {
        tween(鱼[第几条]).move(钩子, 时间).delay(延迟).ease(节奏).then([this, 第几条] { 目标鱼移动到位置(第几条); });
    };
    // With that hook and a fish at (-230, -110), the gaps are 30 and 20. The fish backs off by 9.1
    // and 8.4, then swims for 50 * 0.05 = 2.5 s, a time taken from the distance before it backed
    // off.
    Vec3 退开{受惊(钩子.x, 鱼位置.x, dx), 受惊(钩子.y, 鱼位置.y, dy)};
    // A fish exactly on the hook has no direction to flee in and goes the calm way.
    if (距离 < 100 && !(退开 == Vec3{})) {
        tween(这条鱼).move(鱼位置 + 退开, 0.15).then([游向钩子] {
            游向钩子(double(engine::random(0.13f, 0.2f)), Ease::in_quad);
        });
    } else {
        游向钩子(double(engine::random(0.07f, 0.13f)), Ease::out_quad);
    }
    return true;
}

void UI_钓鱼代码::目标鱼移动到位置(int 第几条)
{
    先掉到的鱼是几 = 第几条;
    for (int i = 0; i < 鱼.size(); ++i) {
        // Stops the rivals along with their endings, so no second fish can arrive and start the
        // reeling again.
        engine::kill_tweens(鱼[i]);
        if (i != 第几条)
            tween(鱼[i]).fade(0, 0.5);
    }
    tween(鱼[第几条]).shake(0.5, {{8, 8, 0}});
    state = "reel";
    对战阶段.active = true;
    点击button动态.restart();
    疯狂点击button血条.fill = 1;
    tween(钓鱼竿).rotate(-26, 0.1).ease(Ease::linear).yoyo();
    // Each refill of 0.1 undoes two taps, so tapping has to be faster than that.
    repeat(&UI_钓鱼代码::每秒疯狂条回复血条, 1.5, 1.5);
}

void UI_钓鱼代码::每秒疯狂条回复血条() { 疯狂点击button血条.fill = std::min(疯狂点击button血条.fill + 0.1f, 1.0f); }

void UI_钓鱼代码::疯狂点击钓鱼()
{
    float& 剩余 = 疯狂点击button血条.fill;
    // Taps after the bar is empty are ignored, or the fish would be landed twice.
    if (剩余 <= 0)
        return;
    播放场景音效("音效/拽钩");
    剩余 = std::max(std::round(剩余 * 20 - 1) / 20, 0.0f); // in twentieths, so that twenty taps always land it
    if (剩余 > 0)
        return;
    engine::kill_tweens(钓鱼竿);
    cancel(&UI_钓鱼代码::每秒疯狂条回复血条);
    engine::log("成功！！～");
    对战阶段.active = false;
    强大的鱼敌人出现();
}

void UI_钓鱼代码::强大的鱼敌人出现()
{
    const std::string& 种类 = 设置鱼种类[先掉到的鱼是几];
    设置敌人属性(种类);
    播放音乐(engine::load<engine::AudioClip>("音乐/钓鱼战斗"));
    播放场景音效("音效/敌人出现");
    扛起鱼竿();
    钓鱼阶段.active = false;
    显示敌人.active = 敌人血条.active = 敌人出现水花位置.active = true;
    显示敌人.position = {};
    敌人图片.sprite = 钓鱼图片(种类);
    敌人图片.position = {0, 10};
    // The choice opens only after the fish has risen, so no order can be given before it is in
    // place.
    tween(敌人图片).move_y(26, 0.8).then([this] {
        敌人出现水花位置.active = false;
        打开选择();
    });
}
