/*
 * Shows the day's star energy in a pop-up over the lobby and, on the claim click, tells the
 * server, credits the account, marks the reward as taken and gives the lobby back if it was
 * covered.
 */
#include "lobby/daily_reward.h"

#include "lobby/things.h"
#include "match/controller.h"
#include "net/messages.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

VKR_0_每日登陆奖励::VKR_0_每日登陆奖励(engine::Node* parent, std::string name) : Node(parent, std::move(name)) { active = false; }

void VKR_0_每日登陆奖励::初始化展开()
{
    播放场景音效("音效/每日奖励", 0.6f);
    // Once true it stays true until the claim, so opening again over a page already hidden doesn't
    // lose the need to show it.
    盖住了主页 = 盖住了主页 || 隐藏显示主页面->takes_input;
    hide(*隐藏显示主页面, 0.5);
    奖励图片.sprite = 道具图片(物品::星能);
    奖励内容.text = 双语(物品名称(物品::星能)) + ("*" + std::to_string(每日登录星能));
    写(确认text, {"领取", "Claim"});
    active = true;
    动态展开.restart();
}

void VKR_0_每日登陆奖励::点击确认()
{
    点击声();
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_DLJL", 总督调用->玩家登录账号ID));
    总督调用->获得星能(每日登录星能);
    总督调用->本局帐号信息.mrdl = 1; // taken
    if (std::exchange(盖住了主页, false))
        show(*隐藏显示主页面, 0.2);
    active = false;
}
