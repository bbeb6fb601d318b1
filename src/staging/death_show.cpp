/*
 * Stages a death in two independent parts: a fallen fighter's collapse with its tombstone, and a
 * banner for a kill. The collapse is played by a separate skeleton that takes over the fighter's
 * data and growth, moved by tweens, until 恢复如初 hides it all. The banner fades in while the UI
 * fades out, and a routine reverses both 1.5 seconds later.
 */
#include "staging/death_show.h"

#include "attributes/hero.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "ui_text/feedback.h"
#include "ui_text/picture_paths.h"

using engine::tween;

constexpr double 倒下时间 = 0.35;

void VKR_角色死亡演绎展示::created()
{
    engine::set_pop_up(墓碑动画, 0.35f);
    // The stone waits for the body to land, so this delay and the topple in 向后倒下 share one
    // constant.
    墓碑动画.steps[0].delay = float(倒下时间);
    恢复如初();
}

void VKR_角色死亡演绎展示::阵亡展开()
{
    播放场景音效("音效/阵亡", 2);
    向后倒下();
    墓碑.active = 死亡鬼魂.active = true;
    墓碑动画.restart();
    生成死亡特效.play();
}

// A copy of the puppet topples, bounces once and turns grey, while the fighter's own is put away.
void VKR_角色死亡演绎展示::向后倒下()
{
    auto& 身影 = 倒下的身影;
    // The fade of an earlier death would otherwise run on and switch off the new figure at its
    // end.
    engine::kill_tweens(身影);
    身影.reset(角色形象->data);
    身影.active = true;
    身影.alpha = 1;
    身影.bearing = {.growth = 角色形象->bearing.growth, .dazed = true, .wash = {0.5f, 0.47f, 0.55f, 0.4f}};
    tween(身影).value(&身影.bearing.wash.a, 0.75f, 倒下时间);
    tween(身影).value(&身影.bearing.fallen, 1, 倒下时间).ease(engine::Ease::in_quad).then([&身影] {
        tween(身影).value(&身影.bearing.fallen, 0.85f, 0.12).yoyo(2);
    });
    // Gone after 1.7 s: 1.4 s of delay and 0.3 s of fading.
    tween(身影).fade(0, 0.3).delay(1.4).then([&身影] { 身影.active = false; });
}

void VKR_角色死亡演绎展示::恢复如初() { 墓碑.active = 死亡鬼魂.active = 倒下的身影.active = false; }

namespace {

// How far a hero's portrait is shifted to fit the banner.
struct 头像高度 {
    const char* 角色;
    float 高度;
};
constexpr 头像高度 头像高度表[] = {{"白夜", -10}, {"黛丝", -10}, {"骑士长", -10}, {"弗利帝", -10}, {"诅咒勇者", -10},
    {"大主教", -10}, {"耀", -10}, {"杜苟", -20}, {"爱丽丝", -20}, {"机统", -20}, {"星月", -20}, {"莉莉嗒", 10}, {"水人", 15},
    {"史莱姆王", 15}};

} // namespace

void VKR_03_角色必杀展示::created()
{
    整体透明度变化.alpha = 0;
    整体透明度变化.takes_input = false;
    动画播放.data = engine::load<engine::SkeletonData>("动画/必杀");
    动画播放.active = false;
}

void VKR_03_角色必杀展示::开始展示角色斩杀(const std::string& 角色名称)
{
    导入信息 = &读取角色信息(角色名称);
    位置调整.position = {150, 0, 0};
    tween(位置调整).move_x(25, 1.5);
    整体透明度变化.alpha = 0;
    tween(整体透明度变化).fade(1, 0.25);
    tween(*隐藏遮挡UI).fade(0, 0.4);

    角色名字.text = 角色名称 + " " + 导入信息->角色名称多语种.get(0);
    角色名字.position = {50, 20, 0};
    tween(角色名字).move_x(90, 1).delay(0.5);

    for (const 头像高度& row : 头像高度表)
        if (row.角色 == 角色名称)
            角色头像.position = {0, row.高度, 0};
    角色头像.sprite = 英雄形象(角色名称);
    角色前方.sprite = 英雄形象(角色名称 + "前");
    角色底.sprite = 英雄形象(角色名称 + "后");
    // Both slides end at 1.5 s (the name's is 0.5 + 1), just when this routine starts to fade the
    // banner out.
    start(&VKR_03_角色必杀展示::展示结束);
}

engine::Routine VKR_03_角色必杀展示::展示结束()
{
    co_await wait(0.5);
    动画播放.active = true;
    动画播放.play("action", false);
    co_await wait(1);
    tween(*隐藏遮挡UI).fade(1, 0.4);
    tween(整体透明度变化).fade(0, 0.5);
}
