/*
 * Shows a row of daily sign-in rewards and hands out today's. 初始化 works out each day's state from
 * the weekday and the account's zqd marks, and 初始化奖励内容 turns that state into looks. 点击领取周奖励 then
 * grants the reward, records it in zqd and tells the server.
 */
#include "lobby/sign_in.h"

#include "engine/calendar.h"
#include "lobby/things.h"
#include "match/controller.h"
#include "net/messages.h"
#include "net/profile.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

using engine::tween;

namespace {

enum 牌子状态 { 未到, 已领, 错过, 可领 };
constexpr engine::Color 白色, 黑色{0, 0, 0};

} // namespace

void VKR_0000_周登陆奖励单列::初始化奖励内容(int 道具编号, int 奖励数量, int 获取状态)
{
    奖励图片.sprite = 道具图片(道具编号);
    Words name = 道具编号 == 物品::英灵碎片 ? Words{"碎片", "Spirit"} : 物品名称(道具编号);
    单例奖励数量.text =
        双语("【" + std::string(name.chinese) + "】", std::string(name.english)) + "\nX" + std::to_string(奖励数量);
    奖励图片.color = 获取状态 == 已领 || 获取状态 == 错过 ? 黑色 : 白色;
    已获取提示.active = 获取状态 == 已领;
    错过提示.active = 获取状态 == 错过;
    // Days still to come stay clickable, so that a click can explain why nothing is given.
    interactable = 获取状态 == 可领 || 获取状态 == 未到;
    state = 获取状态 == 可领 ? "today" : "";
    底图.material = 获取状态 == 可领 ? engine::Material{"当日特效", {}} : engine::Material{};
}

VKR_0000_周登录::VKR_0000_周登录(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 牌子内容更新.size(); ++i)
        牌子内容更新[i].on_click = [this, i] { 点击领取周奖励(i); };
    功能详情button.on_click = VIP关闭按钮.on_click = [this] {
        点击声();
        VIP功能介绍简介.active = !VIP功能介绍简介.active;
    };
    VIP功能介绍简介.active = false;
}

void VKR_0000_周登录::初始化()
{
    功能详情button.active = true;
    VIP功能介绍简介.active = false;
    engine::Date today = engine::today();
    对话框.restart();
    kill_tweens(祝福话);
    祝福话.text.clear();
    tween(祝福话).type(当前日期是(today.month, today.day), 1.5);
    今日周几 = 获取周几(today.weekday);
    for (int day = 0; day < 牌子内容更新.size(); ++day) {
        牌子内容更新[day].牌子动画.restart();
        bool claimed = 总督调用->本局帐号信息.zqd.get(day) == 1;
        // Weekdays count from 1, the signs from 0. On day 3, signs 0 and 1 are claimed or missed,
        // sign 2 is claimed or claimable, and the rest are yet to come.
        int 状态 = day + 1 > 今日周几 ? 未到 : claimed ? 已领 : day + 1 < 今日周几 ? 错过 : 可领;
        牌子内容更新[day].初始化奖励内容(周签到奖励表[day].内容, 周签到奖励表[day].数量, 状态);
    }
}

int VKR_0000_周登录::今日固定随机数(int min, int max) const { return 总督调用->今日固定随机数(min, max); }

void VKR_0000_周登录::点击领取周奖励(int 位置几)
{
    if (今日周几 != 获取周几(engine::today().weekday)) { // the page was left open, and the server books today's reward
        总督调用->头像框选择状态恢复调用->重新登录();
        return 弹出提示(双语("新的一天开始了", "A new day has begun"));
    }
    if (位置几 + 1 != 今日周几)
        return 弹出提示(双语("日期未到，无法领取", "This day has not come yet"));
    奖励 reward = 周签到奖励表[位置几];
    发放(*总督调用, reward);
    if (reward.内容 != 物品::星能) // which has a sound of its own
        播放场景音效("音效/获取奖励");
    // Keeps the day claimed when 初始化 runs again; until then the redraw below switches the sign
    // off, so it can't be clicked twice.
    总督调用->本局帐号信息.zqd.put(位置几, 1);
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_ZQD", 总督调用->玩家登录账号ID));
    牌子内容更新[位置几].初始化奖励内容(reward.内容, reward.数量, 已领);
    弹出提示(双语("获取奖励！", "Claimed!"));
}
