// The kinds of match that the lobby offers, and the rules that each referee brings.

#include "attributes/school_bar.h"
#include "cards/dealer.h"
#include "hud/round_sign.h"
#include "match/controller.h"
#include "modes/device_offer.h"
#include "modes/greenhouse.h"
#include "modes/referee_offers.h"
#include "net/client.h"
#include "net/profile.h"
#include "staging/camera.h"

void VKR_角色属性总控::设置为匹配模式()
{
    当日巅峰之旅 = -1;
    头像框选择状态恢复调用->alpha = 0;
    头像框选择状态恢复调用->takes_input = false;
    擂台比赛模式 = 普通对局;
    擂台回放 = false;
    新手教程判定 = false;
    解锁祈福模式 = true;
    匹配模式 = true;
    破限玩法 = true;
}

// 当日巅峰之旅 survives only offline and from 8000 points on, and limit breaks open at 5000. The
// tutorial and wish flags stay as they were, unlike in 设置为匹配模式.
void VKR_角色属性总控::设置为排位模式()
{
    if (游戏本局玩家积分 <= 7999 || 是联网())
        当日巅峰之旅 = -1;
    头像框选择状态恢复调用->alpha = 0;
    头像框选择状态恢复调用->takes_input = false;
    擂台比赛模式 = 普通对局;
    擂台回放 = false;
    匹配模式 = false;
    破限玩法 = 游戏本局玩家积分 >= 5000;
}

void VKR_角色属性总控::设置为鼠鼠模式相关设置()
{
    采用裁判规则({.基础生命值 = 50, .裁判总时间 = 50, .伤害提升时间 = 20, .伤害提升百分比 = 5});
    布置裁判(鼠裁判, 鼠规则);
    新手教程判定 = false;
}

void VKR_角色属性总控::设置为牛牛模式()
{
    采用裁判规则({.基础生命值 = 40, .裁判总时间 = 50, .伤害提升时间 = 20, .伤害提升百分比 = 6});
    布置裁判(牛裁判, 牛规则);
    新手教程判定 = false;
    牛牛耕地数据调用->初始化牛数据();
    engine::show(*牛牛发设备控制); // the last merchant of another match has left it hidden
}

void VKR_角色属性总控::设置为兔兔模式()
{
    采用裁判规则({.基础生命值 = 30, .裁判总时间 = 40, .伤害提升时间 = 10, .伤害提升百分比 = 6});
    布置裁判(兔裁判, 无特殊规则);
}

void VKR_角色属性总控::设置为鸡总裁模式()
{
    采用裁判规则({.基础生命值 = 50, .裁判总时间 = 50, .伤害提升时间 = 30, .伤害提升百分比 = 5});
    布置裁判(鸡裁判, 无特殊规则);
}

void VKR_角色属性总控::设置为猪猪模式()
{
    采用裁判规则({.基础生命值 = 50, .裁判总时间 = 50, .伤害提升时间 = 30, .伤害提升百分比 = 6});
    设置为猪猪BOSS战模式();
}

// Sets the referee up without touching the life, time and damage values, which keep whatever they
// held before; 设置为猪猪模式 sets them first.
void VKR_角色属性总控::设置为猪猪BOSS战模式()
{
    布置裁判(猪裁判, 猪规则);
    新手教程判定 = false;
}

void VKR_角色属性总控::采用裁判规则(const 裁判规则& 规则)
{
    裁判机制_基础生命值 = 规则.基础生命值;
    裁判机制_裁判总时间 = 规则.裁判总时间;
    裁判机制_伤害提升时间 = 规则.伤害提升时间;
    裁判机制_伤害提升百分比 = 规则.伤害提升百分比;
}

// The last three switches are written for whichever referee comes, on or off, so that a change of
// referee also clears what the previous one showed.
void VKR_角色属性总控::布置裁判(int 裁判编号, int 模式)
{
    裁判模式 = 模式;
    更改准备图标旋转图片->sprite = 裁判图片剪影[裁判编号];
    回合牌显示->显示裁判(裁判编号);
    流派信息获取->遗物显示->显示到来回合();
    镜头控制切换->竞技场背景音乐 = 镜头控制切换->竞技场音乐编号.get(裁判编号);
    牛牛耕地数据调用->active = 裁判编号 == 牛裁判;
    控制按钮模式调用->鼠鼠刷新显示控制->active = 裁判编号 == 鼠裁判;
    控制按钮模式调用->刷新_随机_锁定列控制.active = 裁判编号 != 鼠裁判;
}

// Reports each item in use once, with an amount that depends on the points and not on the number
// stored for the item. Those that 局内消耗 names are left out, and a casual match reports none. A
// negative stock ends the loop.
void VKR_角色属性总控::玩家进入选人画面更新使用道具情况()
{
    if (匹配模式 || 当前道具使用情况 == PerSlot<>{})
        return;
    const int 每次消耗 = 道具用量(游戏本局玩家积分);
    for (int 道具 = 0; 道具 < std::min(玩家道具数量.size(), 当前道具使用情况.size()); ++道具) {
        if (当前道具使用情况[道具] != 0 && !物品::局内消耗(道具))
            网络信息传递模块->统一发送消息格式(制作消息("Vkr_DJ_XH", engine::List<int>{玩家登录账号ID, 道具, 每次消耗}), false);
        if (玩家道具数量[道具] < 0) {
            engine::log_error("报错008");
            return;
        }
    }
}
