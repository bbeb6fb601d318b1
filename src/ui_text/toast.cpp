#include "ui_text/toast.h"

#include "ui_text/feedback.h"

using engine::tween;

namespace {

// By 提示场合: where the first toast stands, and how far above it the next one. Pages have their headings at the top.
constexpr struct {
    engine::Vec2 位置;
    float 间距;
} 各场合位置[] = {{{0, -1005}, 130}, {{-560, 620}, -130}, {{0, 330}, -130}, {{0, 770}, 130}};

// The field that a message is about; messages stand below it as long as it is in sight.
engine::Link<engine::Node> 被拒输入框{nullptr};

} // namespace

void 拒绝输入(engine::InputField& 输入框, const std::string& 原因)
{
    被拒输入框 = 输入框;
    弹出提示(原因);
}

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
    const auto 空位 = std::ranges::find_if(提示, &提示栏::空闲);
    空位 == 提示.end() ? 使用提示1显示(提示信息) : 空位->显示(提示信息);
    restart(&UI_提示书写::跟随场合);
}

// A dialog may open under a toast that is still to be read.
engine::Routine UI_提示书写::跟随场合()
{
    while (!std::ranges::all_of(提示, &提示栏::空闲)) {
        auto [位置, 间距] = 各场合位置[int(当前场合())];
        if (被拒输入框 && 被拒输入框->visible()) {
            constexpr float 最左 = -1200, 框下 = 150;
            const engine::Vec3 框 = 被拒输入框->world_position();
            位置 = {std::max(框.x, 最左), 框.y - 框下};
            间距 = -130;
        }
        for (int i = 0; i < 提示.size(); ++i)
            提示[i].position = {位置.x, 位置.y + 间距 * float(i)};
        co_await wait_real(0.1);
    }
    被拒输入框 = nullptr;
}

void UI_提示书写::使用提示1显示(const std::string& 显示内容) { 提示[0].显示(显示内容); }
