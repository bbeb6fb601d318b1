/*
 * Puts a frame rate or volume into effect at once and keeps its stored form, without going through
 * a settings page's controls.
 */
#include "ui_text/settings/stored_settings.h"

#include "engine/program.h"
#include "match/controller.h"
#include "match/hub.h"

void 采用帧数(int 档)
{
    调用脚本::总督调用公共->设置按钮[设置项::帧数] = 档;
    engine::program().frame_rate = 读取帧率(档);
}

void 采用音效音量(float 音量)
{
    调用脚本::音效声音大小 = 音量;
    调用脚本::总督调用公共->设置按钮[设置项::音效音量] = 存储音量(音量);
}

void 采用音乐音量(float 音量, engine::AudioSource& 音乐)
{
    音乐.volume = 调用脚本::背景声音大小 = 音量;
    调用脚本::总督调用公共->设置按钮[设置项::音乐音量] = 存储音量(音量);
}
