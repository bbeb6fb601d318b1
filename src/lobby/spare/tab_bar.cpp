/*
 * Lights the chosen tab and swaps the pages: the old one fades and moves back to -22, the new one
 * comes forward to 0.
 */
#include "lobby/spare/tab_bar.h"

#include "engine/tween.h"

using engine::tween;

UI_主页上方功能按钮控制::UI_主页上方功能按钮控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 文字按钮.size(); ++i)
        文字按钮[i].on_click = [this, i] { 点击位置几(i); };
}

void UI_主页上方功能按钮控制::点击位置几(int 位置几)
{
    for (engine::Text& label : 文字按钮)
        label.color = "#74CCE2BC";
    tween(文字按钮[位置几]).tint({}, 0.5);
    // The light stands 150 apart from tab to tab: tab 0 at -700, tab 3 at -250.
    tween(按钮光).move_x(150 * float(位置几) - 700, 0.2);
    选择光.scale = {1, 0, 1};
    tween(选择光).scale({1, 2, 1}, 0.2).delay(0.2);
    // The index still names the old page here, so it may change only after these two lines.
    hide(对应UI页面控制[当前是页面几], 0.5);
    tween(对应UI页面控制[当前是页面几]).move_z(-22, 0.5);
    当前是页面几 = 位置几;
    show(对应UI页面控制[位置几], 0.5);
    tween(对应UI页面控制[位置几]).move_z(0, 0.5);
}
