/*
 * Shows a beam for a limited time: both ways of firing end in 射出, which lays out line and hit
 * point and schedules 关闭激光 to hide them.
 */
#include "battle/laser.h"

#include <cmath>
#include <numbers>

void VKR_机械流激光代码控制::created()
{
    active = false;
    激光.width = 16;
}

engine::Vec3 VKR_机械流激光代码控制::朝向(engine::Vec3 目标)
{
    return {0, 0, std::atan2(目标.y, 目标.x) * 180 / std::numbers::pi_v<float>};
}

void VKR_机械流激光代码控制::染色(engine::Color 颜色) { 激光.color = 发射点.color = 命中点.color = 颜色; }

void VKR_机械流激光代码控制::初始化激光(float 攻击速度) { 射出(攻击类型 == 0 ? 20.5f : 6.3f, 1 / 攻击速度); }

void VKR_机械流激光代码控制::模拟激光射出(engine::Vec3 偏移方向, float 长度, float 持续时间)
{
    rotation = 偏移方向;
    射出(长度, 持续时间);
}

void VKR_机械流激光代码控制::射出(float 长度, float 持续时间)
{
    active = true;
    命中点.position = {长度 * 长度单位, 0};
    激光.points = {{0, 0}, 命中点.position};
    发射点.play();
    命中点.play();
    // Without this, the shut-off still pending from an earlier shot would cut the new beam short.
    cancel(&VKR_机械流激光代码控制::关闭激光);
    after(持续时间, &VKR_机械流激光代码控制::关闭激光);
}

void VKR_机械流激光代码控制::关闭激光()
{
    发射点.stop();
    命中点.stop();
    命中点.position = {};
    active = false;
}
