/*
 * Sells items for star energy. 初始店铺设置 fills the stalls from a list of offers; a click on one leads
 * to the purchase dialog, to the lottery or to the rename card. A purchase confirmed in the dialog
 * changes the player's stock here and then returns to the stall's 售卖传递服务器, which takes the price,
 * raises the owner's level and notifies the server. So the stall holds the price, and the dialog
 * finds its way back by item number.
 */
#include "lobby/shop.h"

#include "engine/calendar.h"
#include "engine/random.h"
#include "lobby/lottery.h"
#include "lobby/rename_card.h"
#include "lobby/things.h"
#include "match/controller.h"
#include "match/hub.h"
#include "net/messages.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

using engine::tween;
using namespace 物品;

namespace {

// The purchase dialog speaks Chinese in both languages; in English a line is added.
struct 商品说明 {
    std::string 名称, 效果, 英文效果;
};
// Indexed by item number, so a row's place must match its constant; numbers beyond the last row
// leave the dialog's description untouched.
const 商品说明 商品说明表[10] = {{"遥光", "在对战中，消耗一定数量，可以刷新一次[装备支援]", "Refreshes the gear merchant once"},
    {"开阳", "在对战中，消耗一定数量，可以刷新一次[遗物支援]", "Refreshes the relic merchant once"},
    {"玉衡", "在道具处消耗激活，使得下一场开始[排位]锁定对应角色", "Locks a hero for the next ranked match"},
    {"天权", "在道具处消耗激活，使得下一场开始[排位]锁定对应裁判", "Locks a referee for the next ranked match"},
    {"天玑", "在道具处消耗激活，使得下一场开始[排位]锁定一个流派", "Locks a school for the next ranked match"},
    {"天璇", "在道具处消耗激活，使得下一场开始[排位]结算积分影响1.5倍", "The next ranked match's points count 1.5 times"},
    {"天枢", "在角色选择中，消耗一定数量，可以额外刷新一次当前角色", "One more refresh when you pick a hero"},
    {"北极星", "被淘汰阵亡时，可以消耗一定数量，变为一滴血并复活一次", "Brings you back once, with 1 life"},
    {"碎片", "可以用来解锁[角色]或[破限]卡升级", "Unlocks heroes and pays for limit breaks"},
    {"荀", "减少一次逃跑次数，并清除该次逃跑扣除分数", "Takes one escape off your record and gives its points back"}};

constexpr engine::Color 打折颜色{"#A7FF86"}, 不足颜色{"#FF6478"}, 白色;

// Offers come as pairs of count and discount. Without a list every dipper item is offered once at full price.
engine::List<int> 完整售卖内容(const engine::List<int>& offers)
{
    // Two entries or fewer count as no list. Item n has its count at 2n and its discount at 2n +
    // 1, and 10 means full price.
    if (offers.size() > 2)
        return offers;
    engine::List<int> all;
    for (int i = 0; i < 10; ++i) {
        all.add(1);
        all.add(10);
    }
    return all;
}

constexpr int 每级消费 = 10000;

} // namespace

VKR_00_主页面商店老板经验提升控制::VKR_00_主页面商店老板经验提升控制(engine::Node* parent, std::string name)
    : Node(parent, std::move(name))
{
    hide(*this); // until something is bought
}

void VKR_00_主页面商店老板经验提升控制::外部调用老板经验提升(int 提升经验)
{
    // A reference, so the sum grows in the account data itself.
    int& spent = 总督调用->本局帐号信息.ljshop;
    spent += 提升经验;
    int level = spent / 每级消费;
    老板经验等级.text = "Lv." + std::to_string(level);
    auto progress = [level](int total) { return float(total - level * 每级消费) / 每级消费; };
    kill_tweens(经验条);
    // Measured from the start of the new level. Going from 9000 to 11500 reaches level 1, so the
    // old total gives -0.1 and is held at 0, and the bar then fills to 0.15.
    经验条.fill = std::max(progress(spent - 提升经验), 0.0f);
    tween(经验条).fill(progress(spent), 0.5).delay(0.5);
    hide(*this);
    show(*this, 0.5);
    // A further purchase restarts the two seconds instead of letting the earlier routine hide the
    // bar too soon.
    restart(&VKR_00_主页面商店老板经验提升控制::延迟关闭);
}

engine::Routine VKR_00_主页面商店老板经验提升控制::延迟关闭()
{
    co_await wait(2);
    hide(*this, 0.5);
}

VKR_00_主页面商店贩卖单体::VKR_00_主页面商店贩卖单体(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击了自身(); };
}

void VKR_00_主页面商店贩卖单体::设置贩卖物品初始化(const std::string& 名称, int 数量, int 折扣, int 贩卖编号)
{
    贩卖名称.text = 名称;
    道具编号 = 贩卖编号;
    售卖数量 = 数量;
    贩卖数量.text = "x" + std::to_string(数量);
    int discount = std::min(折扣, 10);
    // Kinds numbered above 改名卡 keep the price the stall already has.
    if (贩卖编号 <= 改名卡)
        售价 = 商店售价(贩卖编号, 数量, discount);
    贩卖价格.text = std::to_string(售价);
    星能图片.sprite = 道具图片(星能);
    贩卖图片.sprite = 道具图片(贩卖编号);

    贩卖折扣.text = 贩卖编号 > 北极星 ? 提示词(提示语::不限) : discount < 10 ? std::to_string(discount) + 提示词(提示语::折) : "";
    贩卖价格.color = 星能图片.color = discount < 10 ? 打折颜色 : 白色;
    // Comes last so that a lack of star energy outweighs the colour of a discount.
    if (总督调用->玩家当前星能 < 售价) {
        贩卖价格.color = 不足颜色;
        星能图片.color = 白色;
    }
}

void VKR_00_主页面商店贩卖单体::点击了自身()
{
    // Both cases return before the price check below, which covers only goods bought through the
    // purchase dialog.
    if (道具编号 == 改名卡)
        return 二次确认提示改名卡->初始化();
    if (道具编号 == 抽奖卷)
        return 抽奖卷代码调用->初始状态等待抽奖();
    if (总督调用->玩家当前星能 >= 售价)
        return 调用二层提示->初始化道具名称(售卖数量, 道具编号, 售价);
    弹出提示(提示语::星能不足);
    短错误声();
}

void VKR_00_主页面商店贩卖单体::售卖传递服务器()
{
    老板娘经验->外部调用老板经验提升(售价);
    总督调用->获得星能(-售价);
    总督调用->需要一定收到信息的服务器反馈(
        制作消息("Vkr_SD_GM", engine::List<int>{道具编号, 总督调用->玩家登录账号ID, engine::random(0, 1000)}));
    播放场景音效("音效/购买");
    总督调用->玩家进入选人时更新贩卖物品();
}

void VKR_00_主页面商店贩卖单体::抽奖卷点击抽奖确认()
{
    动态.restart();
    售卖传递服务器();
}

void VKR_00_主页面商店贩卖单体::改名卡点击确认改名() { 抽奖卷点击抽奖确认(); }

VKR_00_主页面商店其他道具购买::VKR_00_主页面商店其他道具购买(engine::Node* parent, std::string name)
    : Node(parent, std::move(name))
{
    active = false;
}

void VKR_00_主页面商店其他道具购买::初始化道具名称(int 数量, int 道具编号, int 消耗星能)
{
    播放场景音效("音效/道具提示");
    active = true;
    动态.restart();
    当前购买编号 = 道具编号;
    当前购买数量 = 数量;
    // The member 道具图片 hides the function of that name, hence the leading colons.
    道具图片.sprite = ::道具图片(道具编号);
    写(确认text, {"购买", "Buy"});
    写(取消text, {"取消", "Back"});
    if (道具编号 >= int(std::size(商品说明表)))
        return;
    const 商品说明& good = 商品说明表[道具编号];
    std::string count = std::to_string(数量);
    购买道具名称.text = 附英文("道具：" + good.名称 + " X " + count, 单体调用[道具编号]->贩卖名称.text);
    英文说明.text = good.英文效果;
    叙述提示内容.font_size = 35; // what the sizes in the text are measured against
    叙述提示内容.text = "是否消耗：    <size=50><color=#83FF69>X" + std::to_string(消耗星能)
        + " </color></size>\n购买<color=#FDC13D>" + good.名称 + "<size=50>*" + count + "</size></color>，" + good.效果;
}

void VKR_00_主页面商店其他道具购买::确认购买了道具()
{
    int item = 当前购买编号;
    // Returns before the dialog is closed, so it stays open after the refusal.
    if (item == 荀 && 总督调用->玩家当前逃跑次数 <= 0) {
        短错误声();
        return 弹出提示(提示语::无需购买);
    }
    active = false;
    if (item < 0)
        return;
    弹出提示(提示语::购买成功);
    if (item == 英灵碎片) {
        总督调用->英灵碎片增加(每份碎片数量);
    } else if (item == 荀) {
        --总督调用->玩家当前逃跑次数;
    } else {
        // A short list is completed first so that the slot exists: item 3 has its count in slot 6,
        // and the 0 put there makes 初始店铺设置 show the sold-out sign.
        总督调用->当前店铺售卖内容 = 完整售卖内容(总督调用->当前店铺售卖内容);
        总督调用->当前店铺售卖内容.put(2 * item, 0); // sold out until the next login
        总督调用->玩家道具数量[item] += 当前购买数量;
    }
    单体调用[item]->售卖传递服务器();
}

void VKR_00_主页面商店其他道具购买::取消购买()
{
    取消声();
    active = false;
}

void VKR_主界面_店铺::初始店铺设置(engine::List<int> 传递数据内容)
{
    engine::List<int> offers = 完整售卖内容(传递数据内容);
    店长动态.play();
    int hour = engine::today().hour;
    // Night runs from 18:00 to 8:59.
    夜晚展示场景.active = hour > 17 || hour < 9;
    白天展示场景.active = !夜晚展示场景.active;

    const auto& words = 调用脚本::翻译共用->局外类型内容整合;
    for (int item = 0; item <= 北极星; ++item) {
        auto& stall = 单例显示关闭控制[item];
        auto& sold_out = 售罄牌[item];
        int count = offers.get(2 * item);
        stall.active = count > 0;
        if (count > 0)
            stall.设置贩卖物品初始化(words[item + 3], count, offers.get(2 * item + 1, 10), item);
        sold_out.active = count <= 0;
        sold_out.sprite = 道具图片(item);
        sold_out.名称.text = words[item + 3];
    }
    单例显示关闭控制[7].设置贩卖物品初始化(双语("英灵碎片", "Spirit"), 每份碎片数量, 10, 英灵碎片);
    单例显示关闭控制[8].设置贩卖物品初始化(双语("荀[逃跑-1]", "Escape -1"), 1, 10, 荀);
    单例显示关闭控制[9].设置贩卖物品初始化(双语("抽奖卷", "Lottery"), 1, 10, 抽奖卷);
    单例显示关闭控制[10].设置贩卖物品初始化(双语("改名卡", "Name Chg"), 1, 10, 改名卡);
    写(店长text, {"店长", "Store Mgr", 100, 50});
}
