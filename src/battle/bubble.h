#pragma once
// Speech bubbles and emotes: they spring up, stay for a moment and fade.

#include "engine/tween.h"

// Sets up the bubble that holds this motion. Hidden until `弹出`.
inline void 设置弹出(engine::Motion& 动效)
{
    using Step = engine::Motion::Step;
    动效.steps = {
        {.kind = Step::scale, .from = {0.2f, 0.2f, 1}, .to = {1, 1, 1}, .seconds = 0.3f, .ease = engine::Ease::out_back},
        {.kind = Step::fade, .from = {1, 0}, .to = {0, 0}, .seconds = 0.4f, .delay = 2.6f}};
    动效.hides_at_end = true;
    动效.parent->active = false;
}

inline void 弹出(engine::Motion& 动效)
{
    动效.parent->active = true;
    动效.restart();
}
