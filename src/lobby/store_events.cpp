/*
 * Runs two pages of the store's events, both steered by addresses in the settings. The gift page
 * shows which gifts are still open, and a click leads either to the event's web page or, where
 * none is set, to a code placed in the redeem field. Nothing is booked here: a gift counts as
 * claimed only once the account's list says so, and 显示礼包 must run again to show it. The
 * reservation page opens its web page and answers clicks on its rewards with a message.
 */
#include "lobby/store_events.h"

#include "engine/random.h"
#include "engine/resources.h"
#include "engine/settings.h"
#include "lobby/activities.h"
#include "lobby/gift_codes.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/web_page.h"

using engine::load;
using engine::Sprite;

namespace {

void 打开网页(const char* setting)
{
    // An empty setting means there is no page to open, so the player gets a message instead.
    std::string address = engine::settings().text(setting);
    address.empty() ? 弹出提示(提示语::暂未开放) : NativeUrlOpener::Open(address);
}

// Names one kind of content, the first that applies: a gift with both a pet and stars is described
// by its pet alone.
std::string 礼包说明(const 礼包& gift)
{
    if (gift.宠物 > 0)
        return 双语("宠物：野耳猫", "Pet: wild cat");
    if (gift.英灵碎片 > 0)
        return 双语("英灵碎片*", "Spirit*") + std::to_string(gift.英灵碎片);
    return 双语("星能*", "Stars*") + std::to_string(gift.星能)
        + (gift.VIP天数 > 0 ? 双语("\nVIP体验卡7天", "\nVIP for 7 days") : "");
}

} // namespace

VKR_0000_合作页面控制调用::VKR_0000_合作页面控制调用(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    // The index is captured by value, so each button keeps its own number after the loop.
    for (int i = 0; i < 奖励是否领取.size(); ++i)
        奖励是否领取[i].on_click = [this, i] { 玩家点击领取签到奖励(i); };
}

void VKR_0000_合作页面控制调用::created()
{
    背景图片变化.sprite = load<Sprite>("合作/" + std::to_string(engine::random(0, 7))); // the eighth is for those who have it all
}

void VKR_0000_合作页面控制调用::初始化()
{
    显示礼包();
    写(跳转text, {"前往签到", "Sign in"});
    点击动画.restart();
}

void VKR_0000_合作页面控制调用::显示礼包()
{
    const auto& claimed = 总督调用->本局帐号信息.dhm;
    int count = 0;
    for (int i = 0; i < 奖励是否领取.size(); ++i) {
        // The account's list is read from entry 1: gift 0 looks at entry 1, gift 4 at entry 5. A
        // value of 1 marks it as claimed and hides its button.
        奖励是否领取[i].active = claimed.get(i + 1) != 1;
        奖励text[i].text = 礼包说明(礼包表[i]);
        count += !奖励是否领取[i].active;
    }
    // With all five entries at 1 the count reaches 5, and this picture replaces the random one
    // from created.
    if (count == 奖励是否领取.size())
        背景图片变化.sprite = load<Sprite>("合作/7");
}

// Without a web page of the event it is the game's own sign-in.
void VKR_0000_合作页面控制调用::玩家点击跳转tap签到页()
{
    if (engine::settings().text("event-page").empty())
        return 多活动->玩家点击了位置几(VKR_0_多活动功能模块设计::周签到);
    打开网页("event-page");
}

// The event's web page hands out the codes. Where there is none, the game does so itself.
void VKR_0000_合作页面控制调用::玩家点击领取签到奖励(int 位置几)
{
    if (!engine::settings().text("event-page").empty())
        return 玩家点击跳转tap签到页();
    点击声();
    const auto codes = engine::settings().list("gift-codes"); // a server with a list of its own takes no other code
    // Unlike the list of claims, the list of codes is read from 0, with the same index as the gift
    // table.
    const std::string code = codes.empty() ? 礼包表[位置几].默认兑换码 : codes.get(位置几);
    if (code.empty())
        return 弹出提示(提示语::暂未开放);
    // The code is only filled in; the player still has to press Redeem.
    兑换码->输入的内容更新.text = code;
    弹出提示(双语("兑换码已填入左下方，点击兑换即可领取", "Its code is filled in at the lower left: press Redeem"));
}

VKR_0000_预约页面::VKR_0000_预约页面(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 奖励按钮.size(); ++i)
        奖励按钮[i].on_click = [this, i] { 点击领取奖励位置几(i); };
}

void VKR_0000_预约页面::初始化()
{
    写(预约text, {"前往预约", "Reserve"});
    // Read once here: a page address that arrives later enables the button only when this runs
    // again.
    预约按钮.interactable = !engine::settings().text("reservation-page").empty();
    点击动画.restart();
}

engine::Routine VKR_0000_预约页面::动画展示变化() { co_await wait(0.5); }

void VKR_0000_预约页面::玩家点击taptap预约页面() { 打开网页("reservation-page"); }

// The index goes unused because each reward gives the same answer.
void VKR_0000_预约页面::点击领取奖励位置几(int)
{
    短错误声();
    弹出提示(双语("当前为测试版本，功能暂未开放。", "Not open yet in the test version."));
}
