#pragma once
// Moves the one camera between the places of the world, and the music with it.

#include "engine/engine.h"

class VKR_卡牌展开模块控制;
class VKR_发牌总控代码;
class VKR_角色属性总控;

// What the camera shows.
enum 场景位置 { 入场舞台, 大本营, 赌巅竞技场, 竞技场一 = 2 }; // arena n is n + 1

class VKR_镜头切换控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 全局总督管理模块;
    engine::Link<VKR_发牌总控代码> 发牌窗口控制变化;
    engine::Link<VKR_卡牌展开模块控制> 传递当前场景位置;
    // Switched on and off with the places.
    engine::Link<engine::Node> 准备好了信息显示框, 常规UI显示关闭, 选人界面场景_and_UI, 流派显示模块开关;

    engine::Camera 唯一镜头{this, "唯一镜头"};
    engine::AudioSource 背景音乐{&唯一镜头, "背景音乐"};
    engine::Node 幕布{this, "幕布"};
    engine::Parts<engine::Node, 2> 半幕{&幕布, "半幕"};
    const engine::AudioClip *主页面背景音乐 = nullptr, *大本营背景音乐 = nullptr, *竞技场背景音乐 = nullptr;
    engine::List<const engine::AudioClip*> 大本营音乐编号; // by style of the base
    engine::List<const engine::AudioClip*> 竞技场音乐编号; // by referee
    float 记录大本营音乐播放时间 = 0, 记录对战音乐播放时间 = 0;

    void created() override;

    void 切换到初始角色进入场景界面();
    void 切换到自身住处();
    void 切换到竞技场(int 第几个竞技场);
    void 赌巅竞技场状态设置();
    void 显示左右头像();
    void 拉幕(); // closes over the old place, and opens once the fighters stand in the arena

    void 回到主页面背景音乐渐变调整();
    void 回到大本营背景音乐渐变调整();
    void 回到竞技场音乐渐变调整();

    void 关闭流派卡组显示状态();
    void 开启流派卡组显示状态();
    void 回到主页面开启卡牌购买提示(); // without a caller
    void 位置1时隐藏卡牌();
    void 关闭点击卡牌获取的可能性();
    void 开启点击卡牌获取的可能性();

private:
    engine::Routine 拉幕演绎();
    enum class 曲目 { 无, 主页面, 大本营, 竞技场 };
    const engine::AudioClip* 返回曲目(曲目 曲目) const;
    void 渐变到(曲目 目标);
    void 移动镜头(engine::Vec3 位置, float 近裁剪面);

    曲目 正在切换到 = 曲目::无; // while the music fades out
};

// Tilts and turns one place: looks up while the shop row is folded, follows a drag, and comes closer on a pinch.
class VKR_滑动控制摄像头角度 : public engine::Node {
public:
    using Node::Node;

    engine::Link<engine::Node> 当前控制场景;
    engine::Link<engine::Node> 斗技场_玩家1, 斗技场_玩家2; // none outside the arenas
    engine::Link<VKR_卡牌展开模块控制> 卡牌总控;
    engine::Link<engine::Camera> 镜头控制;
    int 当前视角角度 = 0;  // -5 looks up
    engine::Vec2 初始事件; // where the pointer was at the last step of a drag

    void 仰视场地();
    void 正常视角场地();
    void 回复初始状态();
    void 拖动(engine::Vec2 移动);
    void 松开();

    // Two fingers on the screen, each frame.
    void 双指缩放(engine::Vec2 位置1, engine::Vec2 位置2, bool 刚按下);

private:
    void 转正(float 俯仰角度);
    engine::Vec2 oldPos1, oldPos2;
};
