/*
 * Pops up the round number with an animation, which is switched off after 停留秒数, the same time that
 * the popup is given for its showing.
 */
#include "hud/round_banner.h"

#include "engine/motions.h"
#include "engine/resources.h"

constexpr float 停留秒数 = 1.5f;

void VKR_DD_回合显示调用::created()
{
    动画播放.data = engine::load<engine::SkeletonData>("动画/必杀");
    动画播放.active = false;
    engine::set_short_showing(弹出, 停留秒数);
}

void VKR_DD_回合显示调用::播放回合(int 回合数字)
{
    内容.color = "#EED76D";
    内容.text = "Round " + std::to_string(回合数字);
    弹出.restart();
    动画播放.active = true;
    动画播放.play("action", false);
    after(停留秒数, [this] { 动画播放.active = false; });
}
