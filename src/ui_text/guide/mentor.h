/*
 * Declares a film made of still pictures and the screen that plays such films as lessons. The
 * screen tells the film which lesson to load, starts it, and hears of its end through a callback
 * set in its constructor.
 */
#pragma once

#include "engine/effects.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

// The film of a lesson: a few captioned pictures, one after another.
class 课程影片 : public engine::Video {
public:
    课程影片(engine::Node* parent, std::string name);

    static constexpr int 每课画面 = 3;
    static constexpr float 每幅秒数 = 4.5f;
    // Three pictures for each of five lessons, in lesson order: lesson 2 owns 6 to 8.
    engine::Parts<engine::Node, 5 * 每课画面> 画面{this, "画面"};
    engine::Image 进度{this, "进度"};

    void 装片(int 第几课); // stands on its first picture
    // Goes on from the present fill of the bar, so 装片 has to come first.
    void 放映();

private:
    void 换画面();
    int 第一幅 = 0;
};

// Short films in which two mentors teach the game.
class VKR_00_主页面白夜引导 : public engine::Node {
public:
    VKR_00_主页面白夜引导(engine::Node* parent, std::string name);

    engine::Node 底板{this, "底板"};
    engine::Node 显示关闭{this, "显示关闭"};
    engine::Image 导师图片切换{&显示关闭, "导师图片切换"};
    engine::Motion 白夜导师{&导师图片切换, "白夜导师"};
    engine::Text 导师名字{&显示关闭, "导师名字"};
    engine::Link<engine::AudioSource> 背景音乐调整;
    // Holds the music volume while a film mutes it; meaningful for restoring only while 静音 is set.
    float 记录调整前的数值 = 0;
    课程影片 视频播放{&显示关闭, "视频播放"};
    engine::Button 播放按钮{&显示关闭, "播放当前视频", this, &VKR_00_主页面白夜引导::播放当前视频};
    engine::Text 教学内容详情{&显示关闭, "教学内容详情"};
    engine::Parts<engine::Image, 3> 上方UI{&显示关闭, "上方UI"};
    engine::Parts<engine::Text, 3> 上方字体{上方UI, "上方字体"};
    engine::Parts<engine::Image, 5> 下方UI{&显示关闭, "下方UI"};
    engine::Parts<engine::Text, 5> 下方字体{下方UI, "下方字体"};
    engine::Button 关闭按钮{this, "关闭白夜引导", &VKR_00_主页面白夜引导::关闭白夜引导};
    int 当前选项几 = 0;
    int 当前位置几 = 0;

    void 开启白夜引导提示();
    void 关闭白夜引导();
    void 点击大项几(int 位置几);
    void 点击选项几(int 位置几);
    void 播放当前视频();
    void 强制暂停视屏();

private:
    void 换导师(int 编号);
    void 视频播放结束调用();
    // -1 until a mentor has been shown.
    int 当前导师 = -1;
    bool 静音 = false; // while a film plays
};
