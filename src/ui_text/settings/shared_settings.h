#pragma once

#include "engine/sound.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

// The rows that the lobby's and the match's settings both have: two volumes and the frame rate.
class 音量帧数设置 : public engine::Node {
public:
    音量帧数设置(engine::Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::AudioSource> 设置背景音乐状态;
    engine::Slider 音效声音调整{this, "音效声音调整"};
    engine::Slider 背景音效调整{this, "背景音效调整"};
    engine::Parts<engine::Image, 2> 帧数按钮颜色{this, "帧数按钮颜色"};
    engine::Parts<engine::Text, 2> 帧数字体颜色{帧数按钮颜色, "帧数字体颜色"};

    void 设置帧数为60帧() { 设置帧数(0); }
    void 设置帧数为30帧() { 设置帧数(1); }
    void 音效数字调整();
    void 背景音乐调整数字();

protected:
    void 显示音量和帧数(); // as they are kept

private:
    void 设置帧数(int 档);
};
