/*
 * Shows a short line of text beside the horn when a fight is won or lost and after some
 * eliminations, and often adds a random voice clip.
 */
#include "staging/announcer.h"

#include "engine/motions.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

namespace {

// The upper end is excluded: of the draws 0, 1 and 2, only 0 fails.
bool 三次有两次() { return engine::random(0, 3) != 0; }

} // namespace

void VKR_05_解说员鼓励::created() { engine::set_short_showing(喇叭动态变化, 2); }

void VKR_05_解说员鼓励::开启喇叭显示几秒钟(std::string 内容)
{
    台词.text = std::move(内容);
    喇叭动态变化.restart();
}

void VKR_05_解说员鼓励::播放胜利鼓励()
{
    开启喇叭显示几秒钟(双语("打得漂亮！", "Well fought!"));
    播放场景音效(随机音效("音效/解说/高昂"), 0.5f);
    if (三次有两次())
        播放场景音效(随机音效("音效/解说/胜利鼓励"));
}

void VKR_05_解说员鼓励::播放失败安抚()
{
    开启喇叭显示几秒钟(双语("别灰心，再来！", "Chin up!"));
    if (三次有两次())
        播放场景音效(随机音效("音效/解说/低落"), 0.5f);
}

void VKR_05_解说员鼓励::其他玩家被淘汰当前剩余几人(int 当前淘汰人数)
{
    // Here one draw decides over text and voice together.
    if (!三次有两次())
        return;
    开启喇叭显示几秒钟(fmt::format(fmt::runtime(双语("已有{}人出局！", "Players out: {}!")), 当前淘汰人数));
    // Other counts show the text without a voice.
    if (当前淘汰人数 >= 1 && 当前淘汰人数 <= 6)
        播放场景音效(随机音效("音效/解说/淘汰" + std::to_string(当前淘汰人数) + "人"));
}

// The end screens speak for themselves.
void VKR_05_解说员鼓励::玩家总局胜利() {}
void VKR_05_解说员鼓励::玩家自身被淘汰() {}
