/*
 * Two ways to open settings: one toggles a panel and loads its sliders and numbers on opening, the
 * other swaps the page for a board while the camera moves.
 */
#include "ui_text/spare/scroll_settings.h"

#include "match/hub.h"
#include "ui_text/language.h"

#include <fmt/format.h>

using engine::tween;

UI_卷轴脚本控制::UI_卷轴脚本控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    设置面板.active = false;
}

void UI_卷轴脚本控制::点击设置()
{
    设置按钮开启状态 = !设置按钮开启状态;
    设置面板.active = 设置按钮开启状态;
    if (!设置按钮开启状态)
        return;
    背景音乐条.value = 0.5f;
    音效条.value = 调用脚本::音效声音大小;
    背景音乐text.text = fmt::format("{:.1f}", 背景音乐条.value);
    音效text.text = fmt::format("{:.1f}", 音效条.value);
}

UI_设置按钮功能显示::UI_设置按钮功能显示(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    底板.active = false;
    文字.on_click = [this] { 点击设置按钮(); };
}

void UI_设置按钮功能显示::点击设置按钮()
{
    constexpr engine::Vec3 shown{-300, 580}, away{-300, 580, -30};
    // Whether the other UI takes input serves as the open or closed state, so it is read before
    // hide or show can change it.
    bool open = 其他UI显示->takes_input;
    open ? hide(*其他UI显示, 0.25) : show(*其他UI显示, 0.25);
    镜头闪屏控制->active = 底板.active = open;
    if (open) {
        移动镜头({0, -1.5f, -5}, {-15.8f, 0});
        tween(底板).move(shown, 0.4).delay(0.15);
        底板动画.restart();
        写(文字, {"返回", "Back"});
    } else {
        移动镜头({}, {});
        // A slide that is still running or waiting out its delay would move the board back into
        // view after this reset.
        kill_tweens(底板);
        底板.position = away;
        写(文字, {"设置", "Options"});
    }
}

void UI_设置按钮功能显示::移动镜头(engine::Vec3 位置, engine::Vec3 角度)
{
    // Quick clicks would otherwise leave two movements pulling the camera to different places.
    kill_tweens(*镜头调整);
    tween(*镜头调整).move(位置, 0.25);
    tween(*镜头调整).rotate(角度, 0.25);
}
