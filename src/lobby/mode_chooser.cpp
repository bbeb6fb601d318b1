#include "lobby/mode_chooser.h"

#include "engine/log.h"
#include "engine/resources.h"
#include "lobby/match_setup.h"
#include "lobby/season_road.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "net/profile.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::tween;

namespace {

// How many of the heroes that open with the points are still closed.
struct 未开放角色 {
    int 积分, 数量; // below these points
};
constexpr 未开放角色 未开放[] = {{2200, 8}, {2600, 7}, {3200, 6}, {3600, 5}, {4200, 3}, {4600, 2}, {5200, 1}};

int 未开放角色数(int 积分)
{
    if (积分 < 0)
        return 0;
    for (const 未开放角色& band : 未开放)
        if (积分 < band.积分)
            return band.数量;
    return 0;
}

template <class Icons>
void 显示前几个(Icons& icons, int count)
{
    for (int i = 0; i < icons.size(); ++i)
        icons[i].active = i < count;
}

} // namespace

void VKR_00_主页面匹配排位选择::created()
{
    开始按钮.on_press = [this](engine::Vec2) { // the pages that it opens have controls in its place
        engine::ignore_double_click(*排位模式路程展示控制);
        engine::ignore_double_click(*匹配模式选择模式控制);
    };
    切换音效 = {{engine::load<engine::AudioClip>("音效/排位之路"), engine::load<engine::AudioClip>("音效/匹配模式")}};
    hide(奖励激励提示); // only some players have it
    领取奖励显示关闭.on_click = [this] { 点击领取奖励(); };
    摆放卡片(0, 0);
}

// The chosen card stands upright over the start button; the other one leans away beside it.
void VKR_00_主页面匹配排位选择::摆放卡片(float 面板位置, double 秒)
{
    constexpr float 后排大小 = 0.82f, 后排倾斜 = -4, 前排位置 = 560, 后排位置 = 1460;
    engine::Node* cards[] = {&左按钮, &右按钮};
    for (int mode : {排位, 训练}) {
        bool chosen = mode == 当前模式;
        cards[mode]->state = chosen ? "chosen" : "";
        tween(*cards[mode]).scale(chosen ? 1 : 后排大小, 秒);
        tween(*cards[mode]).rotate(chosen ? 0 : 后排倾斜, 秒);
        tween(*cards[mode]).move_x((chosen ? 前排位置 : 后排位置) - 面板位置, 秒);
    }
    cards[当前模式]->bring_to_front();
    开始按钮.state = 当前模式 == 训练 ? "training" : "";
}

void VKR_00_主页面匹配排位选择::选择模式(int 新模式, float 轮盘角度, float 面板位置)
{
    当前模式 = 新模式;
    kill_tweens(旋转轮盘);
    tween(旋转轮盘).rotate(轮盘角度, 0.5);
    播放界面音效(切换音效[新模式]);
    动态变化.restart();
    tween(移动位置).move_x(面板位置, 0.5);
    摆放卡片(面板位置, 0.5);
}

void VKR_00_主页面匹配排位选择::点击向左按钮()
{
    奖励激励提示.初始化显示();
    选择模式(排位, 0, 0);
}

void VKR_00_主页面匹配排位选择::点击向右按钮()
{
    奖励激励提示.关闭显示();
    选择模式(训练, -45, -585);
}

void VKR_00_主页面匹配排位选择::玩家点击返回主菜单()
{
    奖励激励提示.初始化显示();
    show(*隐藏主菜单, 0.5);
    show(*主页, 0.2);
}

void VKR_00_主页面匹配排位选择::点击开始()
{
    if (!总督调用->主页面登陆UI->先处理存档())
        点击进入玩法战斗();
}

void VKR_00_主页面匹配排位选择::点击领取奖励()
{
    if (总督调用->主页面登陆UI->先处理存档())
        return;
    if (当前模式 != 排位)
        点击向左按钮();
    点击进入玩法战斗();
    if (排位模式路程展示控制->可以每日挑战()) // which would come first
        切换到排位之路();
}

void VKR_00_主页面匹配排位选择::点击进入玩法战斗()
{
    hide(*隐藏主菜单, 0.2);
    hide(*主页, 0.2);
    播放界面音效(切换音效[当前模式]);
    动态变化.restart();
    if (当前模式 == 排位) {
        总督调用->头像框选择状态恢复调用->点击进入开始排位();
        奖励激励提示.关闭显示();
        排位模式路程展示控制->active = true;
        if (排位模式路程展示控制->可以每日挑战())
            排位模式路程展示控制->初始化每日挑战界面();
        else
            切换到排位之路();
    } else {
        匹配模式选择模式控制->active = true;
        匹配模式选择模式控制->初始化();
    }
    if (总督调用->游戏本局玩家积分 >= 0)
        engine::log("总督调用.当前禁用角色编号.Count" + std::to_string(总督调用->当前禁用角色编号.size()));
    更新预览();
}

void VKR_00_主页面匹配排位选择::切换到排位之路() { 排位模式路程展示控制->初始展开动画效果(); }
void VKR_00_主页面匹配排位选择::切换到巅峰之旅() { 排位模式路程展示控制->初始展开巅峰之路(); }

void VKR_00_主页面匹配排位选择::更新预览()
{
    auto& road = *排位模式路程展示控制;
    显示前几个(road.可以使用流派显示控制, road.可以使用流派显示控制.size() - 总督调用->当前禁用卡组编号.size());
    显示前几个(road.可以使用角色显示控制, road.可以使用角色显示控制.size() - 未开放角色数(总督调用->游戏本局玩家积分));
    领取奖励显示关闭.active = road.领取按钮.active = road.显示奖励();
    奖励激励提示.显示数字();
}

void VKR_00_主页面排位激励::初始化显示()
{
    if (总督调用->本局帐号信息.jf < 每日挑战积分)
        return;
    kill_tweens(*this);
    takes_input = true;
    tween(*this).fade(0.85f, 0.5);
    动态变化.restart();
    显示数字();
}

void VKR_00_主页面排位激励::显示数字()
{
    const 账号信息& account = 总督调用->本局帐号信息;
    当前可用积分.text = std::to_string(account.ljnl);
    每日排位挑战剩余次数.text = std::to_string(account.pwjlcs) + "/1";
    当前连续胜利状态.text = 双语("胜:", "Won:") + std::to_string(account.pwlscs);
    小红点提示.active = 连胜次数大耳朵.active = account.pwjlcs != 0;
    可用积分大耳朵.active = true;
}

void VKR_00_主页面排位激励::关闭显示()
{
    if (总督调用->本局帐号信息.jf < 每日挑战积分)
        return;
    hide(*this, 0.5);
    动态变化.rewind();
}
