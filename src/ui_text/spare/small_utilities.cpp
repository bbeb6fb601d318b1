/*
 * Plays a spawned node's sounds and times its removal and successor, and marks chosen boxes with a
 * blinking frame.
 */
#include "ui_text/spare/small_utilities.h"

#include "engine/random.h"
#include "ui_text/feedback.h"

namespace {

constexpr float 默认音量 = 0.55f;

void 播放(const engine::AudioClip* clip, float factor) { 播放场景音效(clip, factor == 0 ? 默认音量 : factor); }

} // namespace

void N秒后删除自己::started()
{
    if (创建物体产生音效)
        播放(创建物体产生音效, 创建音效大小);
    if (!创建物品产生音效随机.empty())
        播放(engine::pick(创建物品产生音效随机), 默认音量);
    if (删除自己后创建某物体)
        start(&N秒后删除自己::留下后续);
    if (几秒后删除自己 != 0)
        remove_after(几秒后删除自己);
    if (延迟多少秒施放第二音效 != 0)
        after(延迟多少秒施放第二音效, [this] { 播放(延迟创建音效, 延迟音效大小); });
}

engine::Routine N秒后删除自己::留下后续()
{
    // With 2 s set, the sound plays at 1.7 s and the successor appears at 1.9 s, while this node
    // and its parent link still exist.
    co_await wait(几秒后删除自己 - 0.3);
    if (删除物体技能音效)
        播放(删除物体技能音效, 0.5f);
    co_await wait(0.2);
    死亡创建物 = 删除自己后创建某物体(*parent);
    死亡创建物->position = {};
}

void N秒后删除自己::几秒后删除自己外调(float 几秒) { remove_after(几秒); }

void CS_控制选择框闪烁::控制闪烁几(int 闪烁1, int 闪烁2)
{
    闪烁动画.play();
    隐藏选择框();
    for (int i : {闪烁1, 闪烁2}) {
        if (i == 0)
            continue;
        // Boxes 1 to 3 turn yellow and higher ones red with a caption: (1, 4) lights one of each,
        // while (1, 0) lights box 1 alone.
        bool 对手 = i > 3;
        控制闪烁[i]->active = true;
        控制闪烁[i]->color = 对手 ? engine::Color{1, 0, 0} : engine::Color{1, 1, 0};
        对手选择text[i]->active = 对手;
        if (对手)
            对手选择text[i]->text = "对手选择";
    }
}

void CS_控制选择框闪烁::控制关闭闪烁()
{
    闪烁动画.pause();
    隐藏选择框();
}

void CS_控制选择框闪烁::隐藏选择框()
{
    for (int i = 1; i < 控制闪烁.size(); ++i)
        控制闪烁[i]->active = false;
}
