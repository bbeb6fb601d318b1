#pragma once
// Buttons of which one is chosen: white with a black word; the others black with a white one.

#include "engine/widgets.h"

template <std::size_t N>
void 标记选择(
    engine::Parts<engine::Image, N>& 按钮, engine::Parts<engine::Text, N>& 文字, int 选中, float 不透明度 = 222 / 255.0f)
{
    constexpr engine::Color black{0, 0, 0}, white;
    for (int i = 0; i < int(N); ++i) {
        engine::Color face = i == 选中 ? white : black;
        face.a = 不透明度;
        按钮[i].color = face;
        按钮[i].state = i == 选中 ? "chosen" : "";
        文字[i].color = i == 选中 ? black : white;
    }
}
