/*
 * Links the volume sliders and frame rate buttons to the kept settings: a change takes effect at
 * once and is also written to 设置按钮, from which 显示音量和帧数 later restores the controls.
 */
#include "ui_text/settings/shared_settings.h"

#include "engine/program.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/feedback.h"
#include "ui_text/settings/choice.h"
#include "ui_text/settings/stored_settings.h"

音量帧数设置::音量帧数设置(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    音效声音调整.on_change = [this](float) { 音效数字调整(); };
    背景音效调整.on_change = [this](float) { 背景音乐调整数字(); };
    帧数按钮颜色[0].on_click = [this] { 设置帧数为60帧(); };
    帧数按钮颜色[1].on_click = [this] { 设置帧数为30帧(); };
    for (int 档 : {0, 1})
        帧数字体颜色[档].text = std::to_string(读取帧率(档));
}

void 音量帧数设置::显示音量和帧数()
{
    const auto& settings = 总督调用->设置按钮;
    标记选择(帧数按钮颜色, 帧数字体颜色, settings[设置项::帧数]);
    音效声音调整.value = 读取音量(settings[设置项::音效音量]);
    背景音效调整.value = 读取音量(settings[设置项::音乐音量]);
}

void 音量帧数设置::设置帧数(int 档)
{
    点击声();
    总督调用->设置按钮[设置项::帧数] = 档;
    engine::program().frame_rate = 读取帧率(档);
    标记选择(帧数按钮颜色, 帧数字体颜色, 档);
}

void 音量帧数设置::音效数字调整()
{
    调用脚本::音效声音大小 = 音效声音调整.value;
    // The kept number is whole and cut toward zero: 0.75 becomes 25 and reads back as 0.75, while
    // 0.754 also becomes 25.
    总督调用->设置按钮[设置项::音效音量] = 存储音量(音效声音调整.value);
}

void 音量帧数设置::背景音乐调整数字()
{
    设置背景音乐状态->volume = 调用脚本::背景声音大小 = 背景音效调整.value;
    总督调用->设置按钮[设置项::音乐音量] = 存储音量(背景音效调整.value);
}
