/*
 * Switches an avatar frame between locked and choosable, keeping lock picture and clicks in step.
 */
#include "lobby/frame_cell.h"

void VKR_00_主页面头像框单例::设置未解锁()
{
    解锁状态判定.active = true;
    interactable = false;
}

void VKR_00_主页面头像框单例::设置解锁()
{
    解锁状态判定.active = false;
    interactable = true;
}
