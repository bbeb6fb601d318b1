/*
 * Plays two illustrated stories line by line, each with borrowed music. In both, a counter names
 * the next stage: a step types the line of that index, raises the counter and updates the
 * pictures. The short prologue takes its pictures from a table and ignores presses while a line is
 * being typed; the longer story uses a switch and lets a press cut the line short. Both take the
 * music with 换成, change it with 渐变到 and return it with 归还 on closing.
 */
#include "ui_text/guide/prologue.h"

#include "engine/resources.h"
#include "match/hub.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::load;
using engine::tween;

namespace {

// The index is the stage, as in 故事阶段表; the two tables must keep the same length and order.
constexpr Words 序章内容[10] = {
    {"宇宙是一片混沌的海洋，无边无际，充满了未知和神秘。",
        "The universe is an ocean of chaos, endless, unknown and full of secrets."},
    {"在这片虚空中，宇宙孕育出了一群神秘的存在——12肖辰", "In this void it brought forth mysterious beings: the twelve Xiaochen."},
    {"它们以十二生肖的形象出现，代表着时间的循环和生命的多样性。",
        "They appear as the animals of the zodiac, the cycle of time and the variety of life."},
    {"为了应对未知的威胁，肖辰们建立了十二座试炼竞技场", "Against the unknown threat they built twelve arenas of trial."},
    {"来自各界的英雄在此接受试炼，寻找能够指引他们的召唤者",
        "Heroes of all worlds are tried there, and look for a summoner to lead them."},
    {"时空的涟漪正在扩散，竞技场感应到了外部的波动", "Ripples run through time; the arenas feel something from outside."},
    {"这股波动越来越强烈..", "It grows stronger and stronger.."},
    {"(竞技场的符文开始闪烁，回应着某个新出现的存在)", "(The runes of the arena begin to glow, answering someone new.)"},
    {"你，就是那个被选中的召唤者吗？", "Are you the chosen summoner?"},
    {"输入你的名字确认身份", "Enter your name"},
};

constexpr Words 意念内容[18] = {
    {"宇宙是一片混沌的海洋，无边无际，充满了未知和神秘。",
        "The universe is an ocean of chaos, endless, unknown and full of secrets."},
    {"在这片虚空中，宇宙孕育出了一群神秘的存在——12肖辰，它们是宇宙时间的守护者。",
        "In this void it brought forth the twelve Xiaochen, the keepers of time."},
    {"它们的力量与宇宙同源，它们的存在，超越了凡间生物的理解，是宇宙法则的化身。",
        "Their power is that of the universe itself; no mortal understands them."},
    {"它们以十二生肖的形象出现，代表着时间的循环和生命的多样性。",
        "They appear as the animals of the zodiac, the cycle of time and the variety of life."},
    {"随着时间的流逝，肖辰们在宇宙的深处凝视着星辰的运行，它们共同窥见了一个预言",
        "As time went by, they watched the stars, and together they saw a prophecy."},
    {"“当星辰对齐时，黑暗将降临。”这个预言如同宇宙的低语，代代相传，成为宇宙中所有生命体的警钟。",
        "“When the stars align, darkness will fall.” It was passed on through the ages as a warning to all life."},
    {"当宇宙中的十二个关键星辰，在某一时刻完美对齐时，'创时'的平衡将受到前所未有的威胁。",
        "When the twelve key stars stand in one line, the balance of time is threatened as never before."},
    {"这个时刻的到来，预示着宇宙将面临一场前所未有的浩劫。", "That moment heralds a disaster that the universe has never seen."},
    {"为了应对预言中提到的黑暗降临，肖辰们采取了前所未有的行动。",
        "To meet the darkness, the Xiaochen did what had never been done."},
    {"他们设立了12个规则竞技场，这是一个跨越时空的竞技平台，用于选拔和训练能够对抗即将到来威胁的战士。",
        "They founded twelve arenas with rules of their own, to find and train warriors across all times."},
    {"这些战士来自宇宙的各个角落，虽然他们拥有不同的能力、背景和动机，但是都怀揣着保护家园的梦想。",
        "These warriors come from every corner of the universe; all of them dream of saving their home."},
    {"竞技场不仅是力量的试炼场，也是智慧和勇气的考验地。", "The arena tests strength, but also wisdom and courage."},
    {"在这里，战士们将接受肖辰们的指导，学习如何运用宇宙的力量，准备迎接命运的决斗。",
        "Here they learn to use the power of the universe, and prepare for the duel of fate."},
    {"现在，你....可以阻止这场灾难，与'黑暗'正面对决。", "Now, you.... can stop this disaster and face the darkness."},
    {"这不仅是一场力量的较量，也是光明与黑暗、秩序与混乱之间的战斗...",
        "It is a fight between light and dark, order and chaos..."},
    {"你的每一步行动，每一个决定，都将影响着命运的未来。", "Every step and every choice of yours will shape what comes."},
    {"是接受命运，还是突破命运.....", "Accept fate, or break through it....."},
    {"让我们最终呈见...", "Let us see at last..."},
};

// The pictures of a stage of the prologue: those that stand already, and the one that appears.
using 故事 = VKR_0_开场创建名字故事介绍;
// Pointers to members let one constant table serve any instance of the page. Unused places are
// null and get skipped.
struct 故事阶段 {
    int 背景; // -1 none
    engine::Node 故事::*已显示[4];
    engine::Node 故事::*出现;
    double 秒;
};
// Each row gives the whole picture, not a difference, because everything is hidden before a row is
// applied. That lets a jump go straight to the last row, and lets row 7 drop 第二阶段2显示 by not naming
// it.
constexpr 故事阶段 故事阶段表[10] = {
    {-1, {}, nullptr, 0},
    {0, {}, &故事::第一阶段1显示, 2},
    {0, {&故事::第一阶段1显示}, &故事::第一阶段2显示, 0.5},
    {1, {}, &故事::第二阶段1显示, 2},
    {1, {&故事::第二阶段1显示}, &故事::第二阶段2显示, 0.5},
    {1, {&故事::第二阶段1显示, &故事::第二阶段2显示}, &故事::第二阶段3显示, 0.5},
    {1, {&故事::第二阶段1显示, &故事::第二阶段2显示, &故事::第二阶段3显示}, nullptr, 0},
    {1, {&故事::第二阶段1显示, &故事::第二阶段3显示}, &故事::第三阶段2显示, 0.5},
    {1, {&故事::第二阶段1显示, &故事::第二阶段3显示, &故事::第三阶段2显示}, &故事::第三阶段3显示, 0.5},
    {1, {&故事::第二阶段1显示, &故事::第二阶段3显示, &故事::第三阶段2显示, &故事::第三阶段3显示}, &故事::第三阶段4显示, 0.5},
};
constexpr int 最后阶段 = 9, 换音乐阶段 = 3;

constexpr engine::Color 底版灰{135 / 255.0f, 135 / 255.0f, 135 / 255.0f}, 红{1, 0, 0};

} // namespace

void 借用音乐::换成(const engine::AudioClip* 曲目)
{
    // Only the first call remembers the earlier piece. A later one would store the story's own
    // music, and 归还 would then bring back the wrong piece.
    if (!借用中) {
        原曲目 = 音源->clip;
        原位置 = 音源->time();
        借用中 = true;
    }
    音源->clip = 曲目;
    音源->play();
}

void 借用音乐::渐变到(const engine::AudioClip* 曲目, float 位置)
{
    // Drops a fade still under way, so that two of them don't pull at the volume when stages
    // follow quickly.
    kill_tweens(*音源);
    // The clip changes once the volume has reached 0, so the cut is not heard. The callback uses
    // this object half a second later, so it must still exist then.
    tween(*音源).value(&音源->volume, 0, 0.5).then([this, 曲目, 位置] {
        音源->clip = 曲目;
        淡入音乐(*音源);
        音源->play();
        音源->set_time(位置);
    });
}

void 借用音乐::归还()
{
    // Clearing the flag here makes a second closing harmless: nothing is borrowed any more, so the
    // music is left alone.
    if (std::exchange(借用中, false))
        渐变到(原曲目, 原位置);
}

void VKR_0_开场创建名字故事介绍::初始化()
{
    播放界面音效("音效/意念开启");
    // The last stage turns this input off, so a new showing has to turn it on again.
    遮挡页面按钮关闭控制.takes_input = true;
    跳过按钮隐藏.active = true;
    当前播放阶段 = 0;
    // Must be false before the first step, which returns at once while a line counts as being
    // typed.
    文字播放中 = false;
    音乐.换成(load<engine::AudioClip>("音乐/序章1"));
    播放下一个阶段内容();
}

void VKR_0_开场创建名字故事介绍::播放下一个阶段内容()
{
    if (文字播放中)
        return;
    说话内容.text.clear();
    if (当前播放阶段 > 最后阶段)
        return;
    文字播放中 = true;
    继续提示.active = false;
    kill_tweens(说话内容);
    tween(说话内容).type(双语(序章内容[当前播放阶段]), 1.5).then([this] {
        文字播放中 = false;
        继续提示.active = 当前播放阶段 <= 最后阶段;
    });
    // The stage shown is the old value of the counter, the one whose line is being typed.
    判断第几阶段展示效果更新(当前播放阶段++);
}

void VKR_0_开场创建名字故事介绍::清空所有保证干净()
{
    for (engine::Node* picture : std::initializer_list<engine::Node*>{&场景几切换[0], &场景几切换[1], &第一阶段1显示,
             &第一阶段2显示, &第二阶段1显示, &第二阶段2显示, &第二阶段3显示, &第三阶段2显示, &第三阶段3显示, &第三阶段4显示})
        hide(*picture);
}

void VKR_0_开场创建名字故事介绍::判断第几阶段展示效果更新(int 第几阶段)
{
    清空所有保证干净();
    // A stage without a recording simply stays silent.
    if (const auto* voice = load<engine::AudioClip>("配音/序章" + std::to_string(第几阶段)))
        调用脚本::单独播放音效(1, voice);
    const 故事阶段& stage = 故事阶段表[第几阶段];
    if (stage.背景 >= 0)
        场景几切换[stage.背景].alpha = 1;
    for (auto picture : stage.已显示)
        if (picture)
            (this->*picture).alpha = 1;
    if (stage.出现)
        tween(this->*stage.出现).fade(1, stage.秒);
    // The music changes only on passing through this stage; a jump to the last stage goes past it.
    if (第几阶段 == 换音乐阶段)
        音乐.渐变到(load<engine::AudioClip>("音乐/序章2"), 0);
    // From here the player answers in the last picture, so input moves to it from the page-wide
    // button, and nothing leads on or skips any more.
    if (第几阶段 == 最后阶段) {
        跳过按钮隐藏.active = 继续提示.active = false;
        第三阶段4显示.takes_input = true;
        遮挡页面按钮关闭控制.takes_input = false;
    }
}

void VKR_0_开场创建名字故事介绍::直接跳转到最后阶段()
{
    // Stops the line in progress together with its ending, which is why the typing flag is cleared
    // by hand below. The counter stays behind, but the last stage takes the input away from the
    // button that would use it.
    kill_tweens(说话内容);
    说话内容.text.clear();
    tween(说话内容).type(双语(序章内容[最后阶段]), 1.5);
    文字播放中 = false;
    判断第几阶段展示效果更新(最后阶段);
}

void VKR_0_开场创建名字故事介绍::关闭意念残页()
{
    播放界面音效("音效/意念关闭");
    音乐.归还();
}

VKR_0_开场动画设计::VKR_0_开场动画设计(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    hide(*this);
    on_click = [this] { 玩家点击了对话框(); };
}

// The number is ignored: the story starts at its first line each time.
void VKR_0_开场动画设计::播放第几段意念(int)
{
    播放界面音效("音效/意念开启");
    scale = {0.1f, 0.1f, 0.1f};
    tween(*this).scale({0.9f, 0.9f, 1}, 0.5);
    show(*this, 1);
    // Comes before the first page is made visible, since it sets every page to transparent.
    初始化();
    场景几切换[0].alpha = 1;
    当前播放阶段 = 0;
    音乐.换成(load<engine::AudioClip>("音乐/意念1"));
    播放下一个阶段内容();
}

void VKR_0_开场动画设计::初始化()
{
    第二张图底版.color = 底版灰;
    auto clear = [](engine::Node& picture) {
        kill_tweens(picture);
        picture.alpha = 0;
    };
    for (engine::Node& page : 场景几切换) {
        clear(page);
        // The backdrop of the second page is spared because no stage fades it in; it comes and
        // goes with its page. Its colour is reset above, as stage 7 turns it red.
        for (engine::Node* picture : page.children)
            if (picture != &第二张图底版)
                clear(*picture);
    }
}

void VKR_0_开场动画设计::播放下一个阶段内容()
{
    // Unlike the prologue, a press during typing drops the rest of the line and starts the next.
    kill_tweens(说话内容);
    说话内容.text.clear();
    if (当前播放阶段 < int(std::size(意念内容)))
        tween(说话内容).type(双语(意念内容[当前播放阶段]), 1.5);
    判断第几阶段展示效果更新(当前播放阶段++);
}

void VKR_0_开场动画设计::玩家点击了对话框() { 播放下一个阶段内容(); }

// Stages 0, 12 and 17 have no case and change only the text; the first page is already set when
// stage 0 begins. Pictures add up within a page until 初始化 clears them.
void VKR_0_开场动画设计::判断第几阶段展示效果更新(int 第几阶段)
{
    auto appear = [](engine::Node& picture, double seconds, double delay = 0) { tween(picture).fade(1, seconds).delay(delay); };
    auto appear_all = [&](auto& pictures) {
        for (engine::Node& picture : pictures)
            appear(picture, 0.5);
    };
    // Takes the new page's index, so it must be at least 1. The given time is for the old page;
    // the new one always takes 0.5 s.
    auto turn_to = [&](int page, double seconds) {
        tween(场景几切换[page - 1]).fade(0, seconds);
        appear(场景几切换[page], 0.5);
    };
    auto music = [this](const char* path) { 音乐.渐变到(load<engine::AudioClip>(path), 0); };
    switch (第几阶段) {
    case 1:
        appear(第1张第1阶段展示图片[0], 0.5, 0.5);
        appear(第1张第1阶段展示图片[1], 0.5, 1);
        tween(冰冻效果()).fade(1, 0.5).ease(engine::Ease::linear);
        break;
    case 2: appear(第1张第2阶段展示图片[0], 2, 0.5); break;
    case 3:
        appear(第1张第3阶段展示图片[2], 2);
        appear(第1张第3阶段展示图片[0], 2, 1);
        appear(第1张第3阶段展示图片[1], 2, 0.25);
        break;
    case 4:
        appear_all(第2张第1阶段展示图片);
        // Leaves in the same second as the first page, on which it lies.
        tween(冰冻效果()).fade(0, 1).ease(engine::Ease::linear);
        turn_to(1, 1);
        break;
    case 5: appear_all(第2张第2阶段展示图片); break;
    case 6: appear_all(第2张第3阶段展示图片); break;
    case 7:
        music("音乐/意念2");
        appear(第2张第4阶段展示图片[0], 0.5);
        tween(第2张第3阶段展示图片[1]).fade(0, 0.5);
        第二张图底版.color = 底版灰;
        tween(第二张图底版).tint(红, 1);
        break;
    case 8:
        turn_to(2, 2);
        appear(第3张第1阶段展示图片[0], 0.5);
        break;
    case 9:
        music("音乐/意念3");
        appear_all(第3张第2阶段展示图片);
        break;
    case 10: appear_all(第3张第3阶段展示图片); break;
    case 11: appear_all(第3张第4阶段展示图片); break;
    case 13:
        turn_to(3, 2);
        appear(第4张第1阶段展示图片[0], 0.5);
        break;
    case 14:
        appear(第4张第2阶段展示图片[0], 1);
        appear(第4张第2阶段展示图片[1], 2);
        break;
    case 15:
        // Fades of 0.5, 1 and 1.5 s start together, so the pictures finish one after another.
        // Picture 0 is kept for stage 16.
        for (int i : {1, 2, 3})
            appear(第4张第3阶段展示图片[i], 0.5 * i);
        break;
    case 16:
        music("音乐/意念4");
        appear(第4张第3阶段展示图片[0], 1);
        break;
    case 18: 关闭意念残页(); break;
    }
}

// Reached from the close button at any stage as well as from stage 18.
void VKR_0_开场动画设计::关闭意念残页()
{
    冰冻效果().alpha = 0;
    hide(*this, 1);
    播放界面音效("音效/意念关闭");
    音乐.归还();
}
