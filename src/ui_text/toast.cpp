#include "ui_text/toast.h"

using engine::tween;

namespace {

constexpr engine::Vec2 各场合位置[] = {{0, 640}, {-560, 620}, {0, 330}};

} // namespace

提示栏::提示栏(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    using Step = engine::Motion::Step;
    alpha = 0;
    takes_input = false;
    出现动画.steps = {
        {.kind = Step::fade, .from = {1, 0}, .to = {1, 0}, .seconds = 0},
        {.kind = Step::scale, .from = {0, 0}, .to = {1, 1, 1}, .seconds = 0.2f, .ease = engine::Ease::out_back},
        {.kind = Step::fade, .from = {1, 0}, .to = {0, 0}, .seconds = 0.4f, .delay = 1.8f},
    };
}

void 提示栏::显示(const std::string& 显示内容)
{
    scale = {0, 0, 0};
    kill_tweens(*this);
    kill_tweens(提示内容);
    正在使用判断 = true;
    出现动画.restart();
    提示内容.text.clear();
    tween(提示内容).type(显示内容, 0.5).then([this] { 正在使用判断 = false; });
}

void UI_提示书写::设置提示内容(const std::string& 提示信息)
{
    position = 各场合位置[int(当前场合())];
    for (提示栏& 栏 : 提示)
        if (栏.空闲())
            return 栏.显示(提示信息);
    使用提示1显示(提示信息);
}

void UI_提示书写::使用提示1显示(const std::string& 显示内容) { 提示[0].显示(显示内容); }
