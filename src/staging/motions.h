#pragma once
// The few ways in which things of the staging move when they are restarted.

#include "engine/tween.h"

// Pops up from nothing, with a little overshoot.
inline void 设为弹出(engine::Motion& motion, float seconds = 0.3f)
{
    using Step = engine::Motion::Step;
    motion.steps = {
        {.kind = Step::scale, .from = {0, 0, 0}, .to = {1, 1, 1}, .seconds = seconds, .ease = engine::Ease::out_back}};
}

// Pops up, stays to be read and fades. Not seen before that.
inline void 设为显示片刻(engine::Motion& motion, float seconds)
{
    设为弹出(motion);
    motion.steps.push_back({.from = {1, 0, 0}, .to = {0, 0, 0}, .seconds = 0.4f, .delay = seconds});
    motion.rewind();
}

// Settles from a small turn.
inline void 设为抖动(engine::Motion& motion, float degrees = 6, float seconds = 0.35f)
{
    using Step = engine::Motion::Step;
    motion.steps = {{.kind = Step::rotate, .from = {0, 0, degrees}, .seconds = seconds, .ease = engine::Ease::out_back}};
}

// Swings to and fro until it is paused.
inline void 设为摇摆(engine::Motion& motion, float degrees, float seconds = 0.3f)
{
    using Step = engine::Motion::Step;
    motion.steps = {{.kind = Step::rotate,
        .from = {0, 0, -degrees},
        .to = {0, 0, degrees},
        .seconds = seconds,
        .ease = engine::Ease::in_out_sine,
        .loops = -1,
        .yoyo = true}};
}
