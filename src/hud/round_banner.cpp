#include "hud/round_banner.h"

#include "staging/motions.h"

void VKR_DD_回合显示调用::created()
{
    动画播放.active = false;
    设为显示片刻(弹出, 1.5f);
}

void VKR_DD_回合显示调用::播放回合(int 回合数字)
{
    内容.color = {238 / 255.0f, 215 / 255.0f, 109 / 255.0f};
    内容.text = "Round " + std::to_string(回合数字);
    弹出.restart();
    动画播放.active = true;
    动画播放.play("action", false);
}
