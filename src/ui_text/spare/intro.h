#pragma once

#include "engine/effects.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

// The film behind the login page and the way from there into the room.
class 片头视频控制 : public engine::Node {
public:
    using Node::Node;

    engine::Motion 过场动画{this, "过场动画"};
    engine::Video 视频控制{this, "视频控制"};
    engine::Video 视频控制到房间{this, "视频控制到房间"};
    engine::Link<engine::AudioSource> 背景音乐开关;
    engine::Link<engine::Node> 世界ui;
    engine::Motion 进入房间动画{this, "进入房间动画"};

    void started() override;
    void 切换到房间();
    void 登录状态() {}

private:
    engine::Routine PlayVideo();
    engine::Routine 跳转到房间();
};

// A speech bubble that types a line and goes after three seconds.
class 对话框打字text : public engine::Node {
public:
    using Node::Node;

    engine::Image 文本框{this, "文本框"};
    engine::Text 文字{this, "文字"};

    void 对话框输入(const std::string& 内容);

private:
    engine::Routine 等待几秒(float 秒);
};
