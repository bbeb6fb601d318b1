/*
 * Drives three independent music-game widgets. A mark shows a level with matching sprite, number
 * and sound; a bar lights the place a beat falls on, or shakes it if already lit; a block nudges
 * heroes out on each physics step.
 */
#include "battle/spare/note_widgets.h"

#include "engine/log.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "ui_text/feedback.h"

void UI_乐符机制标记特效::created()
{
    engine::set_pop_up(乐符动画);
    engine::set_pop_up(数字动画);
}

void UI_乐符机制标记特效::显示等级(int 等级)
{
    constexpr int 最高等级 = 3;
    // Raising from 3 stays at 3 and lowering from 1 stays at 1, so the resource names end in 1 to
    // 3.
    乐符等级 = std::clamp(等级, 1, 最高等级);
    乐符动画.restart();
    数字动画.restart();
    等级数字.text = std::to_string(乐符等级);
    乐符图片.sprite = engine::load<engine::Sprite>("特效/音符" + 等级数字.text);
    播放场景音效("音效/音符" + 等级数字.text);
    if (乐符等级 == 最高等级)
        乐符图片.size = {50, 50};
}

void 节奏音符脚本控制::created()
{
    for (auto& note : 音符)
        engine::set_wobble(note.失误动画);
    音符关闭();
}

void 节奏音符脚本控制::敲击(float x)
{
    constexpr float 半宽 = 300, 位宽 = 75;
    if (std::abs(x) >= 半宽)
        return;
    // x = 80 gives int(380 / 75) = 5. Just below 300 the sum can round to 600, which would give 8,
    // one past the end.
    auto& note = 音符[std::min(int((x + 半宽) / 位宽), 音符.size() - 1)];
    if (note.active) {
        note.失误动画.restart();
        engine::log("节奏错误！～");
    }
    note.active = true;
}

void 节奏音符脚本控制::音符关闭()
{
    for (auto& note : 音符)
        note.active = false;
}

void 音乐小方块与玩家碰撞体::created() { each_physics_step(&音乐小方块与玩家碰撞体::推开玩家); }

// It feels the heroes that stand beside it in the scene; its size is its width and its depth.
void 音乐小方块与玩家碰撞体::推开玩家()
{
    constexpr float 每步 = 0.1f;
    for (Node* other : parent->children) {
        const engine::Vec3 offset = other->position - position;
        const bool inside = other->active && std::abs(offset.x) <= size.x / 2 && std::abs(offset.z) <= size.y / 2;
        if (inside && (other->name == "镰刀人(Clone)" || other->name == "星月(Clone)")) {
            other->position.x += std::copysign(每步, offset.x);
            other->position.z += std::copysign(每步, offset.z);
        }
    }
}
