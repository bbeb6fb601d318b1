/*
 * Loops the login film until 切换到房间 replaces that routine with the one that leads into the room; a
 * separate speech bubble types a line and hides itself.
 */
#include "ui_text/spare/intro.h"

using engine::tween;

void 片头视频控制::started() { start(&片头视频控制::PlayVideo); }

engine::Routine 片头视频控制::PlayVideo()
{
    for (int pass = 0; pass < 100; ++pass) {
        视频控制.play();
        co_await wait(28);
        过场动画.restart();
        co_await wait(2);
        视频控制.stop();
    }
}

void 片头视频控制::切换到房间()
{
    视频控制到房间.active = true;
    stop(&片头视频控制::PlayVideo);
    start(&片头视频控制::跳转到房间);
}

engine::Routine 片头视频控制::跳转到房间()
{
    视频控制到房间.play();
    co_await wait(3);
    视频控制.stop();
    视频控制.active = false;
    背景音乐开关->play();
    进入房间动画.restart();
    co_await wait(1);
    世界ui->active = true;
    active = false;
}

void 对话框打字text::对话框输入(const std::string& 内容)
{
    文本框.shown = true;
    // An earlier line may still be typing and would go on writing into the cleared text.
    kill_tweens(文字);
    文字.text.clear();
    tween(文字).type(内容, 1);
    restart(&对话框打字text::等待几秒, 1.0f);
}

engine::Routine 对话框打字text::等待几秒(float 秒)
{
    // With the 1 passed in, the bubble goes 4 s after the latest line.
    co_await wait(秒 + 3);
    文字.text.clear();
    文本框.shown = false;
}
