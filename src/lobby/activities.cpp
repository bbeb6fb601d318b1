/*
 * Runs a page of four tabs: a click starts the chosen tab's content over, picks the music and then
 * repaints the tab row. Tab numbers index the pages, the buttons and the captions alike, so these
 * must keep one order.
 */
#include "lobby/activities.h"

#include "attributes/hero.h"
#include "lobby/gift_codes.h"
#include "lobby/navigation.h"
#include "lobby/sign_in.h"
#include "lobby/store_events.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

VKR_0_多活动功能模块设计::VKR_0_多活动功能模块设计(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 按钮颜色.size(); ++i)
        按钮颜色[i].on_click = [this, i] { 玩家点击了位置几(i); };
}

void VKR_0_多活动功能模块设计::玩家点击了位置几(int 位置几)
{
    点击声();
    合作页面->点击动画.rewind();
    预约页面->点击动画.rewind();
    if (位置几 == 新角色介绍)
        切换背景音乐调用->切换新角色背景音效();
    else
        切换背景音乐调用->切换常规背景音效();
    switch (位置几) {
    case 新角色介绍:
        兑换码->初始化();
        介绍新角色();
        break;
    case 周签到:
        // Cleared before 显示标签 runs, which copies this flag to the mark on the tab; the other way
        // round the mark would outlive the click.
        周签到提示按钮->active = false;
        周登录->初始化();
        break;
    case 合作: 合作页面->初始化(); break;
    case 预约: 预约页面->初始化(); break;
    }
    显示标签(位置几);
}

void VKR_0_多活动功能模块设计::显示标签(int 打开)
{
    constexpr Words tabs[4] = {{"新角色", "New heroes"}, {"周签到", "Sign in"}, {"合作", "Event"}, {"预约", "Reserve"}};
    constexpr engine::Color 普通{"#D68623"}, 选中{"#00D8FF"};
    for (int i = 0; i < 对应页面.size(); ++i) {
        hide(对应页面[i]);
        写(按钮字体[i], tabs[i]);
        按钮颜色[i].color = i == 打开 ? 选中 : 普通;
        按钮颜色[i].state = i == 打开 ? "chosen" : "";
    }
    签到标签提示.active = 周签到提示按钮->active;
    show(对应页面[打开], 0.5);
}

void VKR_0_多活动功能模块设计::介绍新角色()
{
    const std::string heroes[3] = {"白夜", "恶将", "灵敏"};
    写(故事text, {"故事", "Story"});
    for (int i = 0; i < 新角色.size(); ++i) {
        const 角色信息& hero = 读取角色信息(heroes[i]);
        // Only a pointer is handed over, so the hero record has to live as long as the skeleton
        // shows it.
        新角色[i].data = &hero.角色Spine;
        新角色[i].play("DaiJi", true);
        新角色名称[i].text = hero.显示名称();
    }
}
