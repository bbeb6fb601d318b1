/*
 * Runs the window in which a player pays to change their name. Opening compares the player's
 * points with the price, confirming checks the text locally and then asks the server, and one of
 * two answers comes back. Only acceptance applies the name, passes on the purchase and closes the
 * window.
 */
#include "lobby/rename_card.h"

#include "lobby/shop.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "net/client.h"
#include "net/profile.h"
#include "net/typed_text.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/player_name.h"
#include "ui_text/toast.h"

namespace {

constexpr engine::Color 深红{"#A20000"}, 深灰{"#333333"};

} // namespace

VKR_00_主页面商店改名功能::VKR_00_主页面商店改名功能(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    当前输入名字.limit = 短框字数;
    改名text.text = std::to_string(改名价格);
}

void VKR_00_主页面商店改名功能::初始化()
{
    写(使用改名卡text, {"使用改名卡：", "change one's name："});
    写(放弃更改text, {"放弃更改", "Back"});
    当前输入名字.placeholder = 双语("输入新名字..", "Enter a new name..");
    // Clears what an earlier attempt left behind.
    当前输入名字.text.clear();
    bool 买得起 = 总督调用->玩家当前星能 >= 改名价格;
    写(确定改名text, 买得起 ? Words{"确认更改", "Change"} : Words{"星能不足！", "No stars!"});
    确定改名text.color = 买得起 ? 深灰 : 深红;
    确认按钮.interactable = 买得起;
    点击声();
    active = true;
}

void VKR_00_主页面商店改名功能::确定更改名字()
{
    点击声();
    // Names that fail the local check never reach the server.
    if (const auto refusal = 名字拒绝提示(当前输入名字.text))
        return 拒绝输入(当前输入名字, 提示词(*refusal));
    请求改名(当前输入名字.text, false);
}

void VKR_00_主页面商店改名功能::点击取消更改名字()
{
    点击声();
    active = false;
}

// The window stays open, so the player can try another name.
void VKR_00_主页面商店改名功能::服务器返回该名字已存在() { 拒绝输入(当前输入名字, 提示词(提示语::名字已存在)); }

void VKR_00_主页面商店改名功能::服务器数据返回可以更改()
{
    // Uses the name that was requested and not the input's text, which the player may have edited
    // while the answer was on its way.
    总督调用->头像框选择状态恢复调用->玩家名字修改统一调整(总督调用->网络信息传递模块->请求的名字);
    确认改名消费();
    弹出提示(提示语::改名成功);
    active = false;
}

void VKR_00_主页面商店改名功能::确认改名消费()
{
    点击声();
    // The shop item carries out the purchase; this window does not change the points itself.
    调用改名卡购买传递->改名卡点击确认改名();
}
