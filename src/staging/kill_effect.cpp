/*
 * Plays the finishing strike after a kill: the killer moves in and strikes, his emblem appears,
 * the victim falls in slow motion and the killer goes home. 设置斩杀动画 works out who killed, has the
 * killer's row of 斩杀方式表 looked up and the emblem placed, then lets 斩杀动画播放 run the steps over time.
 * The row stays in 方式 and the two places in 初始位置 and 移动位置; the later steps read them, so the
 * lookup has to come before the animation starts. 敌人被击杀 comes early or late in the show, as the
 * row's 提前判定 decides.
 */
#include "staging/kill_effect.h"

#include "attributes/hero_texts.h"
#include "battle/fighter.h"
#include "battle/places.h"
#include "engine/resources.h"
#include "hud/floating_numbers.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "staging/camera.h"
#include "staging/death_show.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>

using engine::tween;

namespace {

enum class 徽章动态 { 扩大, 坠落, 旋转, 旋转缩小 };

// A skill effect that goes with the strike.
struct 随行特效 {
    // Null marks an unused entry, which 设置斩杀特效位置 skips.
    const char* 名称 = nullptr;
    float 延迟 = 0;
};

} // namespace

// How a hero finishes an opponent.
struct 斩杀方式 {
    const char* 角色;
    float 提前判定 = -1;   // seconds from the strike to the kill; -1: only when the emblem grows
    // Read twice: as the length of the rush, which needs 冲刺, and by 出击 to choose the camera shot.
    // 莉莉嗒 has 380 without 冲刺, so that killer stays put before the strike while the camera still
    // comes close.
    int 移动距离 = 450;    // 0: the camera stays wide
    bool 冲刺 = false;     // at the opponent before the strike
    int 穿越距离 = 0;      // and through him
    bool 用大招 = false;   // strikes with the ultimate's animation
    bool 冲击特效 = false; // an impact on the victim
    // 暂停时间 runs from the start of the strike's animation to 出击, and 提前判定 counts from there. 翼 has
    // 0.4 and 0.5, so the kill comes 0.9 s into the animation.
    float 暂停时间 = 0.2f, 播放速度 = 1;
    徽章动态 动态 = 徽章动态::扩大;
    // Seconds, for falling and turning emblems; 扩大 has fixed times in 斩杀动画播放.
    float 动态时间 = 0;
    float 徽章角度 = 0;
    engine::Color 徽章颜色 = "#FF9E00";
    bool 旋转徽章 = false; // it snaps round at the kill
    bool 在对面 = false;   // it shows on the opponent's side
    bool 镜像 = true;      // for a killer on the left
    // 面板高度 moves the whole node, 徽章高度 the images inside it. 坠落 replaces the latter with 500 for
    // the images it shows.
    float 面板高度 = 0, 徽章高度 = 305;
    随行特效 特效[2] = {};
    bool 弹幕 = false; // his projectile follows
};

namespace {

// 慢镜头 spends 0.02 of it at normal speed and 0.1 at a scale of 0.2, which lasts 0.1 / 0.2 = 0.5 s
// of real time. 斩杀动画播放 waits by the same constant, so the two stay in step.
constexpr double 慢镜头时间 = 0.12; // of the game's time

constexpr 斩杀方式 普通方式{.角色 = ""};
// The named fields must keep the order of their declaration in 斩杀方式, or the table does not
// compile. A field left out takes the default given there.
constexpr 斩杀方式 斩杀方式表[] = {
    {.角色 = "镰刀人", .提前判定 = 0.35f, .冲刺 = true, .冲击特效 = true, .暂停时间 = 0, .播放速度 = 0.5f},
    {.角色 = "翼", .提前判定 = 0.5f, .移动距离 = 0, .冲击特效 = true, .暂停时间 = 0.4f, .徽章角度 = -75, .特效 = {{"大招"}}},
    {.角色 = "苍", .提前判定 = 0.3f, .移动距离 = 600, .冲刺 = true, .冲击特效 = true, .徽章角度 = -90, .旋转徽章 = true},
    {.角色 = "屠夫", .提前判定 = 0.6f, .移动距离 = 600, .冲刺 = true, .暂停时间 = 0},
    {.角色 = "伶", .提前判定 = 0.5f, .移动距离 = 500, .冲刺 = true, .徽章颜色 = "#A100FF"},
    {.角色 = "史莱姆王", .提前判定 = 0.5f, .移动距离 = 0, .动态 = 徽章动态::坠落, .动态时间 = 0.2f, .徽章角度 = 90},
    {.角色 = "喷火兵", .提前判定 = 0.2f, .移动距离 = 350, .冲刺 = true},
    {.角色 = "虎喵", .提前判定 = 0.3f, .移动距离 = 550, .冲刺 = true},
    {.角色 = "星月", .提前判定 = 0.5f, .移动距离 = 0, .动态 = 徽章动态::坠落, .动态时间 = 0.5f},
    {.角色 = "水人", .提前判定 = 0.5f, .移动距离 = 0, .用大招 = true, .特效 = {{"水人回身水浪"}, {"水人大招", 0.5f}}},
    {.角色 = "机统", .提前判定 = 0.5f, .移动距离 = 0, .特效 = {{"机统单次攻击", 0.45f}, {"机统单次攻击2", 0.5f}}},
    {.角色 = "耀", .提前判定 = 0.5f, .移动距离 = 0, .徽章角度 = -75, .弹幕 = true},
    {.角色 = "鹿大师", .提前判定 = 0.35f, .移动距离 = 200, .冲刺 = true, .冲击特效 = true},
    {.角色 = "大主教", .提前判定 = 0.5f, .移动距离 = 0},
    {.角色 = "珂丽娜", .提前判定 = 0, .移动距离 = 600, .冲刺 = true, .穿越距离 = 200, .冲击特效 = true},
    {.角色 = "诅咒勇者", .提前判定 = 0.5f, .移动距离 = 600, .冲刺 = true, .冲击特效 = true, .暂停时间 = 0, .旋转徽章 = true},
    {.角色 = "弗利帝",
        .提前判定 = 0.75f,
        .移动距离 = 0,
        .用大招 = true,
        .冲击特效 = true,
        .动态 = 徽章动态::旋转,
        .动态时间 = 0.5f},
    {.角色 = "爱丽丝", .提前判定 = 0.2f, .移动距离 = 0, .用大招 = true, .在对面 = true},
    {.角色 = "骑士长", .提前判定 = 0, .移动距离 = 0, .穿越距离 = 800, .冲击特效 = true, .在对面 = true, .面板高度 = -200},
    {.角色 = "莉莉嗒", .提前判定 = 0.5f, .移动距离 = 380, .穿越距离 = 70, .冲击特效 = true, .在对面 = true, .徽章高度 = 205},
    {.角色 = "醉酒仙", .提前判定 = 0.8f, .移动距离 = 0, .冲击特效 = true},
    {.角色 = "杜苟", .移动距离 = 0, .用大招 = true, .在对面 = true, .镜像 = false},
    {.角色 = "黛丝", .提前判定 = 0.25f, .移动距离 = 0, .用大招 = true},
    {.角色 = "克苏鲁之眼",
        .提前判定 = 0.5f,
        .移动距离 = 0,
        .用大招 = true,
        .动态 = 徽章动态::旋转缩小,
        .动态时间 = 1,
        .在对面 = true},
    {.角色 = "大比兜之祖", .提前判定 = 0.5f, .移动距离 = 0},
    {.角色 = "白夜", .提前判定 = 0.2f, .移动距离 = 0, .动态 = 徽章动态::坠落, .动态时间 = 0.5f},
    {.角色 = "恶将", .提前判定 = 0.2f, .移动距离 = 300, .冲刺 = true, .冲击特效 = true, .暂停时间 = 0.5f, .播放速度 = 0.5f},
    {.角色 = "灵敏",
        .提前判定 = 0,
        .移动距离 = 600,
        .冲刺 = true,
        .穿越距离 = 500,
        .冲击特效 = true,
        .暂停时间 = 1,
        .播放速度 = 0.5f},
};

const 斩杀方式& 返回斩杀方式(std::string_view 角色)
{
    // Compares the text, not the pointers. A hero without a row gets 普通方式, whose defaults mean no
    // rush and a late kill. Both live as long as the program, so 方式 may keep the address.
    auto* row = std::ranges::find(斩杀方式表, 角色, &斩杀方式::角色);
    return row == std::end(斩杀方式表) ? 普通方式 : *row;
}

} // namespace

void VKR_大招特效控制调用::created()
{
    alpha = 0;
    takes_input = false;
    粒子特效.active = false;
    for (engine::Image* 图 : {&扩大图片, &原色holo, &淡蓝色holo}) {
        图->outline = true; // so that it takes the colour itself
        图->outline_color = "#2B1233";
    }
}

void VKR_大招特效控制调用::设置斩杀动画(int 被击杀者调用)
{
    // 移动镜头 shifts the camera by 1000 for each page, so page 0 would give no shift; the show takes
    // page 1 instead.
    if (总督调用->当前是在场地几页面 == 0)
        总督调用->当前是在场地几页面 = 1;
    // With two slots the killer is the other one: 0 gives 1 and 1 gives 0. Any other argument
    // would index outside 玩家P几.
    击杀者编号是 = 1 - 被击杀者调用;
    设置斩杀特效位置();
    restart(&VKR_大招特效控制调用::斩杀动画播放);
}

// Nothing of the last kill is left on the emblem.
void VKR_大招特效控制调用::设置初始状态()
{
    玩家P几[击杀者编号是]->眩晕buff特效.active = false;
    for (engine::Image* 图 : {&扩大图片, &原色holo, &淡蓝色holo}) {
        engine::kill_tweens(*图);
        图->active = true;
        图->scale = {1, 1, 1};
    }
}

void VKR_大招特效控制调用::设置斩杀特效位置()
{
    设置初始状态();
    const auto& 击杀者 = *玩家P几[击杀者编号是];
    方式 = &返回斩杀方式(击杀者.当前角色);
    初始位置 = 己方.在(击杀者.玩家几);
    // 身后 points behind the killer, so subtracting it leads towards the opponent. Without 冲刺 the
    // target equals 初始位置 and the killer does not move.
    移动位置 = 初始位置 - (方式->冲刺 ? float(方式->移动距离) * 身后.在(击杀者.玩家几) : 0);
    if (击杀者编号是 == 0 && 击杀者.玩家控制索引 == 0)
        必杀UI显示->开始展示角色斩杀(击杀者.当前角色);
    设置徽章();
    // The delays count from here, before the approach of 0.2 s. For 机统 出击 comes at 0.2 + 0.2 = 0.4
    // s, so the effect at 0.45 follows just after it.
    for (const 随行特效& 特效 : 方式->特效)
        if (特效.名称)
            start(&VKR_大招特效控制调用::延迟释放特效, 特效.延迟, 特效.名称);
    if (方式->弹幕)
        start(&VKR_大招特效控制调用::延迟释放攻击弹幕);
}

void VKR_大招特效控制调用::设置徽章()
{
    const auto& 击杀者 = *玩家P几[击杀者编号是];
    const bool 坠落 = 方式->动态 == 徽章动态::坠落;
    scale = {方式->镜像 ? 身后.在(击杀者.玩家几) : 1, 1, 1};
    const float 受击处 = 对方.在(击杀者.玩家几) - 120 * 身后.在(击杀者.玩家几); // beside the victim's "Kill!"
    position = {方式->在对面 || 坠落 ? 受击处 : 移动位置, 方式->面板高度};

    const engine::Sprite* 徽章 = 技能图标调用->图片返回(击杀者.当前角色, 2);
    for (engine::Image* 图 : {&扩大图片, &原色holo, &淡蓝色holo}) {
        图->sprite = 徽章;
        图->rotation = {0, 0, 图 == &淡蓝色holo && 坠落 ? 0 : 方式->徽章角度};
        图->position = {0, 方式->徽章高度};
    }
    扩大图片.color = 原色holo.color = 方式->徽章颜色;
    // The images start at 500 so that 出击 can drop them to 200. 淡蓝色holo takes no part in the fall
    // and is hidden; 设置初始状态 shows it again for the next kill.
    if (坠落) {
        扩大图片.position = 原色holo.position = {0, 500};
        淡蓝色holo.active = false;
    }
    if (方式->动态 == 徽章动态::旋转缩小)
        tween(原色holo).scale(0.25f, 1);
}

engine::Routine VKR_大招特效控制调用::延迟释放特效(float 延迟, std::string 技能名称)
{
    co_await wait(double(延迟));
    auto& 击杀者 = *玩家P几[击杀者编号是];
    击杀者.角色技能展示控制(击杀者.玩家几, 击杀者.当前角色, 技能名称);
}

engine::Routine VKR_大招特效控制调用::延迟释放攻击弹幕()
{
    // For 耀 this falls between 出击 at 0.4 s and the kill at 0.9 s.
    co_await wait(0.7);
    auto& 击杀者 = *玩家P几[击杀者编号是];
    击杀者.弹道类型技能展示通用调用(击杀者.玩家几, 击杀者.当前角色, 0.4f);
}

// Its bars, summons and gun stay where they are.
void VKR_大招特效控制调用::移动击杀者(float 位置, double 时间)
{
    engine::Node& 身位 = 玩家P几[击杀者编号是]->身位;
    engine::kill_tweens(身位);
    // 身位 holds an offset from the fighter's own place, so 初始位置 becomes 0 and brings him home.
    tween(身位).move_x(位置 - 初始位置, 时间);
}

void VKR_大招特效控制调用::移动镜头(engine::Vec3 位置)
{
    位置.x += 1000.0f * float(总督调用->当前是在场地几页面);
    tween(总督调用->镜头控制切换->唯一镜头).move(位置, 0.5);
}

void VKR_大招特效控制调用::播放击杀者动画(std::string_view 动画, bool 循环, float 速度)
{
    auto& 击杀者 = *玩家P几[击杀者编号是];
    // Body and shadow are separate skeletons and need the same clip and speed to match.
    for (engine::Skeleton* 形象 : {&击杀者.角色_spine动画, &击杀者.角色阴影_spine动画}) {
        形象->play(动画, 循环);
        形象->clip_speed = 速度;
    }
}

engine::Routine VKR_大招特效控制调用::斩杀动画播放()
{
    auto& 击杀者 = *玩家P几[击杀者编号是];
    击杀者.斗技场计时控制->停止读秒();
    // The clip is found by the hero's name; if none loads, the strike goes on without it.
    if (const auto* 释放音效 = engine::load<engine::AudioClip>("音效/释放/" + 击杀者.当前角色))
        播放第二讲解(释放音效);
    玩家P几[1 - 击杀者编号是]->墓碑控制->恢复如初();
    播放击杀者动画("YiDong", false, 5);
    alpha = 0;
    移动击杀者(移动位置, 0.2);
    co_await wait(0.2);

    播放击杀者动画(方式->用大招 ? "VKR_DaZhao" : "VKR_GongJi02", false, 方式->播放速度);
    co_await wait(double(方式->暂停时间));

    出击();
    bool 提前击杀 = 方式->提前判定 >= 0;
    if (提前击杀) {
        co_await wait(double(方式->提前判定));
        敌人被击杀();
        if (方式->旋转徽章)
            for (engine::Image* 图 : {&扩大图片, &原色holo, &淡蓝色holo}) {
                图->rotation = {0, 0, -90};
                tween(*图).rotate(-45, 0.05);
            }
        // Lets the slow motion pass. An early kill waits longer: 0 gives 0.12 + 0.2 + 0.3 = 0.62,
        // while 0.35 gives 0.12 + 0 + 0.3 = 0.42.
        co_await wait(慢镜头时间 + std::max(0.2 - double(方式->提前判定), 0.0) + 0.3);
    } else {
        co_await wait(1.5);
    }

    if (方式->动态 == 徽章动态::扩大) {
        tween(扩大图片).scale(2, 0.5);
        tween(扩大图片).move_y(260, 0.5);
    }
    if (!提前击杀) {
        // A late kill falls together with the growth started just above.
        敌人被击杀();
        co_await wait(慢镜头时间);
    }
    tween(*this).fade(0, 0.2);
    粒子特效.active = false;
    co_await wait(0.3);

    // The distortion must have faded before it is switched off. Its strength is back at 0 about
    // 0.12 + 0.2 = 0.32 s after the kill, and the shorter path gets here after 0.12 + 0.3 = 0.42
    // s.
    总督调用->设置动态效果.on = 总督调用->设置阴影状态.on = false;
    播放击杀者动画("DaiJi", true, 1);
    移动击杀者(初始位置, 0.2);
    移动镜头({0, 150, -480});
    if (方式->动态 == 徽章动态::扩大) {
        tween(扩大图片).scale(1, 0.2);
        tween(扩大图片).move_y(207, 0.2);
    }
}

void VKR_大招特效控制调用::出击()
{
    // The target counts from the arena's zero, not from the killer's place, and the slot gives the
    // sign: 骑士长 ends at -800 from slot 0 and at 800 from slot 1.
    if (方式->穿越距离 >= 1)
        移动击杀者(float(击杀者编号是 ? 方式->穿越距离 : -方式->穿越距离), 0.1);
    粒子特效.active = true;
    粒子特效.play();

    double 时间 = double(方式->动态时间);
    for (engine::Image* 图 : {&扩大图片, &原色holo}) {
        if (方式->动态 == 徽章动态::坠落)
            tween(*图).move_y(200, 时间);
        if (方式->动态 == 徽章动态::旋转 || 方式->动态 == 徽章动态::旋转缩小)
            tween(*图).rotate(720, 时间).ease(engine::Ease::linear);
        if (方式->动态 == 徽章动态::旋转缩小)
            tween(*图).scale(0.25f, 时间);
    }
    tween(*this).fade(1, 0.5);
    if (方式->移动距离 < 1)
        移动镜头({-10.0f + 20 * float(击杀者编号是), 160, -480});
    else
        移动镜头({-60.0f + 120 * float(击杀者编号是), 120, -384});
}

engine::Routine VKR_大招特效控制调用::慢镜头()
{
    co_await wait(0.02);
    engine::time_scale() = 0.2f;
    co_await wait(慢镜头时间 - 0.02);
    auto& 扭曲 = 总督调用->设置动态效果;
    tween(扭曲).value(&扭曲.strength, 0, 0.2);
    tween(*this).value(&engine::time_scale(), 1, 0.2);
}

void VKR_大招特效控制调用::敌人被击杀()
{
    auto& 击杀者 = *玩家P几[击杀者编号是];
    auto& 被击杀者 = *玩家P几[1 - 击杀者编号是];
    if (const auto* 斩杀音效 = engine::load<engine::AudioClip>("音效/斩杀/" + 击杀者.当前角色))
        播放第二讲解(斩杀音效);
    // The effect is listed under 苍 whichever hero kills, and it is given the victim's side
    // although the killer's object starts it.
    if (方式->冲击特效)
        击杀者.角色技能展示控制(被击杀者.玩家几, "苍", "冲击特效");
    被击杀者.掉血演示控制->玩家掉血(双语("<size=40>击杀！</size>", "<size=40>Kill!</size>"), -1, false);
    auto& 扭曲 = 总督调用->设置动态效果;
    扭曲.on = true;
    tween(扭曲).value(&扭曲.strength, 0.005f, 0.2);
    被击杀者.倒下();
    // 慢镜头 also takes the distortion raised above back to 0, so the two belong together.
    start(&VKR_大招特效控制调用::慢镜头);
}
