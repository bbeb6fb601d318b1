/*
 * Takes the one camera to the entry stage, the base, an arena or the gamble peak, and switches
 * what depends on the place: panels, card window, ready sign and music. Each change records the
 * new place; most then go through 移动镜头 for the picture and 渐变到 for the sound, whose state is kept
 * in 正在切换到. The second class turns the current scene under a dragging finger, straightens it on
 * release and zooms by pinching.
 */
#include "staging/camera.h"

#include "attributes/talent_panel.h"
#include "cards/dealer.h"
#include "engine/resources.h"
#include "hud/character_panel.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/feedback.h"

#include <cmath>

using engine::tween;

namespace {

constexpr float 镜头高度 = 150, 镜头最终距离 = -480;

} // namespace

void VKR_镜头切换控制::created()
{
    主页面背景音乐 = engine::load<engine::AudioClip>("音乐/主页面");
    for (int 风格 = 0; 风格 < 6; ++风格)
        大本营音乐编号.add(engine::load<engine::AudioClip>("音乐/大本营" + std::to_string(风格)));
    for (int 裁判 = 0; 裁判 <= 12; ++裁判) // the last is the gamble peak's
        竞技场音乐编号.add(engine::load<engine::AudioClip>("音乐/竞技场" + std::to_string(裁判)));
    背景音乐.loop = true;
    背景音乐.volume = 调用脚本::背景声音大小;
    背景音乐.clip = 主页面背景音乐;
    背景音乐.play();
    幕布.active = false;
}

void VKR_镜头切换控制::拉幕() { restart(&VKR_镜头切换控制::拉幕演绎); }

// The run takes 1.1 seconds: closed after 0.35, opening from 0.75. Whoever calls it should change
// the place in between.
engine::Routine VKR_镜头切换控制::拉幕演绎()
{
    constexpr float 拉开 = 2500; // out of sight in the widest window
    constexpr double 开合秒数 = 0.35, 合拢秒数 = 0.4;
    幕布.active = true;
    for (int 边 : {0, 1}) {
        半幕[边].position.x = 边 ? 拉开 : -拉开;
        tween(半幕[边]).move_x(0, 开合秒数);
    }
    co_await wait(开合秒数);
    // Each half goes 10 past the middle, so that they overlap and leave no gap.
    for (int 边 : {0, 1})
        tween(半幕[边]).move_x(边 ? -10 : 10, 合拢秒数); // the cloth swings on
    co_await wait(合拢秒数);
    for (int 边 : {0, 1})
        tween(半幕[边]).move_x(边 ? 拉开 : -拉开, 开合秒数).ease(engine::Ease::in_quad);
    co_await wait(开合秒数);
    幕布.active = false;
}

void VKR_镜头切换控制::移动镜头(engine::Vec3 位置, float 近裁剪面)
{
    engine::time_scale() = 1;
    // An earlier move still under way would pull at the same position and near plane.
    engine::kill_tweens(唯一镜头);
    唯一镜头.position = 位置;
    tween(唯一镜头).move_z(镜头最终距离, 0.5).delay(0.3);
    // Starting at 1000, the near plane hides what is close and uncovers the place from back to
    // front as it shrinks. The target only shapes this reveal, for afterwards the plane is 250 in
    // any case.
    唯一镜头.near_plane = 1000;
    tween(唯一镜头).value(&唯一镜头.near_plane, 近裁剪面, 0.55).ease(engine::Ease::linear).then([this] {
        唯一镜头.near_plane = 250;
    });
}

void VKR_镜头切换控制::切换到初始角色进入场景界面()
{
    传递当前场景位置->当前所在场景 = 入场舞台;
    移动镜头({-1000, 镜头高度, -550}, 250);
    常规UI显示关闭->active = false;
    选人界面场景_and_UI->active = true;
}

void VKR_镜头切换控制::切换到自身住处()
{
    for (auto* 面板 : {&*全局总督管理模块->左下角角色信息控制, &*全局总督管理模块->右下角角色信息控制}) {
        面板->点击取消角色面板恢复正常显示状态();
        面板->对应天赋树设置.关闭天赋界面();
    }
    传递当前场景位置->当前所在场景 = 大本营;
    // Only the way from the hero selection needs the normal interface brought back, so this is
    // tested before the selection is switched off.
    if (选人界面场景_and_UI->active) {
        常规UI显示关闭->active = true;
        engine::show(*常规UI显示关闭);
        选人界面场景_and_UI->active = false;
    }
    回到大本营背景音乐渐变调整();
    移动镜头({0, 镜头高度, -540}, 250);
    全局总督管理模块->左下角角色信息控制->active = false;
    发牌窗口控制变化->金币让出左下角(false);
    准备好了信息显示框->active = true;
    全局总督管理模块->获取随机名称->点击显示自身5秒();
    传递当前场景位置->显示卡牌获取显示();
}

void VKR_镜头切换控制::切换到竞技场(int 第几个竞技场)
{
    // Arena 1 is stored as place 2 and lies at x 1000, arena 2 as place 3 at x 2000.
    传递当前场景位置->当前所在场景 = 第几个竞技场 + 1;
    回到竞技场音乐渐变调整();
    移动镜头({1000.0f * float(第几个竞技场), 镜头高度, -550}, 0.1f);

    auto& 局 = *全局总督管理模块;
    if (第几个竞技场 == 1 && 局.擂台比赛模式 == 普通对局 && !局.OL_自身被淘汰) { // the player's own fight, in which he can shop
        开启点击卡牌获取的可能性();
        开启流派卡组显示状态();
        位置1时隐藏卡牌();
    } else {
        // In all other cases the player only watches, so the cards are shown but cannot be bought.
        关闭流派卡组显示状态();
        关闭点击卡牌获取的可能性();
    }
    局.左下角角色信息控制->active = true;
    发牌窗口控制变化->金币让出左下角(true);
    准备好了信息显示框->active = false;
    if (局.擂台比赛模式 != 普通对局)
        局.获取随机名称->左上角设置为擂台显示状态();
    else
        局.获取随机名称->点击显示自身5秒();
}

void VKR_镜头切换控制::赌巅竞技场状态设置()
{
    // Without this, the end of a running fade would start a track again after the stop. 正在切换到 must
    // be cleared with it, or a later call for the same target would return at once and leave
    // silence.
    engine::kill_tweens(背景音乐);
    正在切换到 = 曲目::无;
    背景音乐.stop();
    传递当前场景位置->当前所在场景 = 赌巅竞技场;
    engine::time_scale() = 1;
    关闭流派卡组显示状态();
    关闭点击卡牌获取的可能性();
    全局总督管理模块->左下角角色信息控制->active = false;
    全局总督管理模块->右下角角色信息控制->active = false;
    准备好了信息显示框->active = false;
    全局总督管理模块->获取随机名称->左上角设置为擂台显示状态();
}

void VKR_镜头切换控制::显示左右头像()
{
    全局总督管理模块->左下角角色信息控制->active = true;
    全局总督管理模块->右下角角色信息控制->active = true;
}

void VKR_镜头切换控制::关闭流派卡组显示状态() { 流派显示模块开关->active = false; }
void VKR_镜头切换控制::开启流派卡组显示状态() { 流派显示模块开关->active = true; }
void VKR_镜头切换控制::回到主页面开启卡牌购买提示() { 传递当前场景位置->显示卡牌获取显示(); }
void VKR_镜头切换控制::位置1时隐藏卡牌() { 传递当前场景位置->隐藏卡牌获取显示(); }
void VKR_镜头切换控制::关闭点击卡牌获取的可能性() { 发牌窗口控制变化->设置成OB视角卡牌显示(); }
void VKR_镜头切换控制::开启点击卡牌获取的可能性() { 发牌窗口控制变化->设置成正常玩家视角卡牌显示(); }

void VKR_镜头切换控制::回到主页面背景音乐渐变调整() { 渐变到(曲目::主页面); }
void VKR_镜头切换控制::回到大本营背景音乐渐变调整() { 渐变到(曲目::大本营); }
void VKR_镜头切换控制::回到竞技场音乐渐变调整() { 渐变到(曲目::竞技场); }

const engine::AudioClip* VKR_镜头切换控制::返回曲目(曲目 曲目) const
{
    switch (曲目) {
    case 曲目::大本营: return 大本营背景音乐;
    case 曲目::竞技场: return 竞技场背景音乐;
    default: return 主页面背景音乐;
    }
}

// Fades the old track out in half a second, then changes the clip and fades in. Base and arena
// music resume where they were left for one another: leave the arena for the base at second 42,
// and the next return plays on from 42. The main page starts at 0.
void VKR_镜头切换控制::渐变到(曲目 目标)
{
    if (正在切换到 == 目标)
        return;
    // The wanted clip is already playing, so at most a fade-out has to be turned back. The main
    // page is exempt and goes through the whole change.
    if (目标 != 曲目::主页面 && 背景音乐.clip == 返回曲目(目标) && 背景音乐.playing()) {
        if (正在切换到 != 曲目::无) { // it was on its way out
            engine::kill_tweens(背景音乐);
            正在切换到 = 曲目::无;
            淡入音乐(背景音乐);
        }
        return;
    }
    if (目标 == 曲目::大本营 && 背景音乐.clip == 竞技场背景音乐)
        记录对战音乐播放时间 = 背景音乐.time();
    if (目标 == 曲目::竞技场 && 背景音乐.clip == 大本营背景音乐)
        记录大本营音乐播放时间 = 背景音乐.time();

    // Removes the former fade together with its follow-up, which would otherwise set another clip.
    engine::kill_tweens(背景音乐);
    正在切换到 = 目标;
    tween(背景音乐).value(&背景音乐.volume, 0, 0.5).then([this, 目标] {
        正在切换到 = 曲目::无;
        背景音乐.clip = 返回曲目(目标); // read now: the base chooses its track while the old one fades out
        淡入音乐(背景音乐);
        背景音乐.pitch = 1;
        auto 播放 = [this](float 从几秒) {
            背景音乐.play();
            背景音乐.set_time(从几秒);
        };
        if (目标 != 曲目::大本营)
            return 播放(目标 == 曲目::竞技场 ? 记录对战音乐播放时间 : 0);
        背景音乐.stop();
        // The pitch is already 1, so this tween serves only as a timer of 0.1 seconds, and killing
        // the music's tweens cancels it too.
        tween(背景音乐).value(&背景音乐.pitch, 1, 0.1).then([this, 播放] { 播放(记录大本营音乐播放时间); }); // after a breath
    });
}

void VKR_滑动控制摄像头角度::仰视场地()
{
    转正(-5);
    当前视角角度 = -5;
}

void VKR_滑动控制摄像头角度::正常视角场地()
{
    转正(0);
    当前视角角度 = 0;
}

// 当前视角角度 remembers the chosen tilt, so that a released drag returns to it and not always to level.
void VKR_滑动控制摄像头角度::回复初始状态() { 当前视角角度 == -5 ? 仰视场地() : 正常视角场地(); }

void VKR_滑动控制摄像头角度::转正(float 俯仰角度)
{
    for (auto& 卡牌 : 卡牌总控->四张卡牌控制)
        tween(卡牌).rotate({0, 0, 0}, 0.5);
    // Either fighter may be missing, so each link is tested before use.
    for (auto* 玩家 : {&斗技场_玩家1, &斗技场_玩家2})
        if (*玩家)
            tween(**玩家).rotate({0, 0, 0}, 0.5);
    tween(*当前控制场景).rotate({俯仰角度, 0, 0}, 0.5);
}

void VKR_滑动控制摄像头角度::拖动(engine::Vec2 移动)
{
    constexpr float 每单位角度 = 0.032f;
    bool 右侧 = 初始事件.x > 0; // up and down turn the other way on the left half
    // On the right half, 50 units to the right give 1.6 degrees; on the left half, 50 units of
    // positive y give -1.6.
    float 步长 = (右侧 ? 移动.x + 移动.y : 移动.x - 移动.y) * 每单位角度;
    初始事件 = {初始事件.x + 移动.x, 初始事件.y + 移动.y};

    float 角度 = 当前控制场景->rotation.y + 步长;
    // A step past the limit is dropped, not shortened: at 14.5 degrees, a step of 1.6 changes
    // nothing, while 0.4 gives 14.9.
    if (std::abs(角度) > 15)
        return;
    当前控制场景->rotation = {当前控制场景->rotation.x, 角度, 0};
    // The fighters turn back by the full angle and the cards by a quarter: with the scene at 12
    // degrees they stand at -12 and -3.
    for (auto* 玩家 : {&斗技场_玩家1, &斗技场_玩家2})
        if (*玩家)
            (*玩家)->rotation = {0, -角度, 0};
    for (auto& 卡牌 : 卡牌总控->四张卡牌控制)
        卡牌.rotation = {0, -0.25f * 角度, 0};
}

void VKR_滑动控制摄像头角度::松开()
{
    初始事件 = {};
    // A touch that has not turned the scene starts no tweens.
    if (当前控制场景->rotation.y != 0)
        回复初始状态();
}

void VKR_滑动控制摄像头角度::双指缩放(engine::Vec2 位置1, engine::Vec2 位置2, bool 刚按下)
{
    auto 距离 = [](engine::Vec2 a, engine::Vec2 b) { return std::hypot(a.x - b.x, a.y - b.y); };
    // The first call of a pinch only stores the positions, since the old ones belong to an earlier
    // touch.
    if (!刚按下 && (位置1 != oldPos1 || 位置2 != oldPos2)) {
        float& 远近 = 镜头控制->position.z;
        if (距离(位置1, 位置2) > 距离(oldPos1, oldPos2)) {
            // Each call moves by 2, however far the fingers went. From -480, 30 calls inward reach
            // -420 and 10 outward reach -500.
            if (远近 < -420)
                远近 += 2;
        } else if (远近 > -500) {
            远近 -= 2;
        }
    }
    oldPos1 = 位置1;
    oldPos2 = 位置2;
}
