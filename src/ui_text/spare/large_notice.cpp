/*
 * Shows a notice that grows from 60 % to full size while its main line is typed, then closes by
 * timer or by a permitted click.
 */
#include "ui_text/spare/large_notice.h"

using engine::tween;

void UI_PVP提示框调用::created()
{
    on_click = [this] { 点击隐藏提示框(); };
    动画.steps = {{.kind = engine::Motion::Step::scale,
        .from = {0.6f, 0.6f, 1},
        .to = {1, 1, 1},
        .seconds = 0.3f,
        .ease = engine::Ease::out_back}};
}

void UI_PVP提示框调用::设置提示框(
    const std::string& 主文字内容text, const std::string& 大字内容text, const std::string& 小字内容text, bool 可否被点击取消)
{
    active = true;
    可否被隐藏 = 可否被点击取消;
    动画.restart();
    文字内容.text.clear();
    tween(文字内容).type(主文字内容text, 0.2);
    大字内容.text = 大字内容text;
    小字内容.text = 小字内容text;
    // A timer from an earlier notice would cut this one short: shown again after 2 s, it would
    // close 0.5 s later.
    cancel(&UI_PVP提示框调用::关闭);
    after(2.5, &UI_PVP提示框调用::关闭);
}

void UI_PVP提示框调用::点击隐藏提示框()
{
    if (可否被隐藏)
        关闭();
}

void UI_PVP提示框调用::关闭() { active = false; }
