/*
 * Moves the player between the home page, its side pages and the match. A choice is kept in 当前选择模块
 * and carried out by 点击了确认进入, which closes the other pages and opens the chosen one; 点击返回主页面
 * undoes this and sets the choice back to the match. Side pages play the music at half volume.
 */
#include "lobby/start_page.h"

#include "engine/resources.h"
#include "lobby/codex.h"
#include "lobby/navigation.h"
#include "lobby/release_notes.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/resume_dialog.h"
#include "ui_text/feedback.h"

using engine::load;
using engine::tween;

void VKR_登录页面操控::created()
{
    返回主页面音效 = load<engine::AudioClip>("音效/返回主页面");
    播放进入选项声音 = load<engine::AudioClip>("音效/进入选项");
}

void VKR_登录页面操控::点击单人匹配模式()
{
    hide(*新主页面完全关闭);
    进入选人页面();
}

void VKR_登录页面操控::进入选人页面()
{
    // An older fade would work against this one. The home page stays behind at 0.3 and takes no
    // input.
    kill_tweens(*开关闭主页面UI);
    开关闭主页面UI->takes_input = false;
    开关闭主页面UI->alpha = 1;
    tween(*开关闭主页面UI).fade(0.3f, 0.5);
    hide(*开关闭选人页面UI);
    show(*开关闭选人页面UI); // at once: nothing of the match lies ready behind it
    进入游戏初始化游戏内容->玩家点击进入游戏(false);
}

void VKR_登录页面操控::点击返回主页面()
{
    if (进入游戏初始化游戏内容->游戏本局玩家积分 > 新手积分)
        show(*限制擂台功能);
    else
        hide(*限制擂台功能);
    当前选择模块 = 对局;
    show(*常规导航上方栏, 0.2);
    控制背景音乐大小->volume = 调用脚本::背景声音大小;
    播放界面音效(返回主页面音效);
    设置所有页面不显示();
    // Hidden at once, because the call above has just begun to fade this page out; it then fades
    // in from nothing.
    hide(*开关闭主页面UI);
    show(*开关闭主页面UI, 0.5);
    新主页面完全关闭->active = true; // a resumed match has switched it off
    show(*新主页面完全关闭);
}

void VKR_登录页面操控::设置所有页面不显示()
{
    for (auto* page : {&设置页面UI, &更新日记页面UI, &图鉴页面UI, &开关闭主页面UI})
        hide(**page, (*page)->alpha > 0 ? 0.4 : 0);
}

void VKR_登录页面操控::展开页面(engine::Node& 页面)
{
    hide(*常规导航上方栏, 0.2);
    // Hidden first, so the page opens from nothing even if it was still fading out.
    hide(页面);
    show(页面, 0.4);
}

void VKR_登录页面操控::点击了确认进入()
{
    播放界面音效(播放进入选项声音);
    if (当前选择模块 != 对局) {
        控制背景音乐大小->volume = 调用脚本::背景声音大小 * 0.5f;
        设置所有页面不显示();
    }
    switch (当前选择模块) {
    case 对局:
        hide(*常规导航上方栏, 0.2);
        hide(*头像框显示关闭, 0.2);
        // Without a saved match this choice only clears the bars away; starting a new match is
        // left to the caller.
        if (进入游戏初始化游戏内容->当前有存档判定)
            进入游戏初始化游戏内容->记忆碎片控制调用->进入回忆碎片页面();
        break;
    case 设置: 展开页面(*设置页面UI); break;
    case 图鉴:
        展开页面(*图鉴页面UI);
        图鉴面板->点击位置几(0);
        break;
    case 更新公告:
        更新内容更新->设置更新内容版本(最新版本);
        展开页面(*更新日记页面UI);
        break;
    }
}

void VKR_登录页面操控::进入模块(int 模块)
{
    当前选择模块 = 模块;
    点击了确认进入();
}

bool VKR_登录页面操控::先处理存档()
{
    // True tells the caller to stop, since the saved match has taken over.
    if (!进入游戏初始化游戏内容->当前有存档判定)
        return false;
    进入模块(对局);
    return true;
}

// Opens the same page as the module 更新公告, but leaves 当前选择模块 as it was.
void VKR_登录页面操控::进入更新统计面板()
{
    更新内容更新->设置更新内容版本(最新版本);
    控制背景音乐大小->volume = 调用脚本::背景声音大小 * 0.5f;
    设置所有页面不显示();
    播放界面音效(播放进入选项声音);
    展开页面(*更新日记页面UI);
}

void VKR_登录页面操控::关闭输入角色框()
{
    show(*常规导航上方栏, 0.2);
    show(*头像框显示关闭, 0.2);
}
