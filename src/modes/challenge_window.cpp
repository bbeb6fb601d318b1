/*
 * Drives the challenge window: a ladder tab with opponents to choose from, an arena tab with the
 * champion, and the reward notice. Server data fills the cards, and a press on a ladder card
 * passes its record number and position to the fight control, which sends the challenge. 切换标签
 * takes away the connecting line and the fight buttons; they return once a card has been chosen or
 * 显示擂主 finds a fight possible. Steps that run after a delay first check that their tab still takes
 * input.
 */
#include "modes/challenge_window.h"

#include "attributes/hero.h"
#include "engine/motions.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/shared_tables.h"
#include "modes/arena_master.h"
#include "modes/challenge_fights.h"
#include "net/client.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

#include <algorithm>

using engine::List;
using engine::tween;

void 对手卡牌::created() { engine::set_short_showing(对话框提示, 3); }

void 对手卡牌::设置为被选择状态() { engine::show(*this, 0.5); }
void VKR_08_NEW天梯预制体::设置为未选择状态() { engine::hide(*this, 0.25); }
void VKR_08_NEW擂台赛预制体::设置为未选择状态() { engine::hide(*this, 0.5); }

void 对手卡牌::设置对手(const std::string& 玩家, int 结算排名, const std::string& 角色, int 头像编号, int 头像框编号,
    const engine::SkeletonData* 宠物, int VIP等级, const std::string& 带来的说话内容)
{
    当前角色名称 = 角色;
    玩家名称.text = 玩家;
    本局结算排名.text = std::to_string(结算排名);
    使用角色头像.sprite = 英雄头像(角色);
    玩家头像.sprite = 头像图片(头像编号);
    玩家头像框.sprite = 头像框图片(头像框编号);
    VIP判断显示关闭.active = VIP等级 > 0;

    std::string 内容 = 带来的说话内容;
    const List<std::string>& 常说 = 读取角色信息(角色).角色喜欢说的话;
    // A player without a speech gets a random favourite line of the hero; if the hero has none
    // either, the bubble stays empty.
    if (内容.empty() && !常说.empty())
        内容 = 场景文字(engine::pick(常说));
    对玩家说的话窗口.text = 内容;
    // The length counts UTF-16 units, so eight common Chinese characters keep the short layout and
    // nine switch to the long one.
    对玩家说的话窗口.state = engine::utf16_length(内容) > 8 ? "long" : "";

    // A null skeleton means no pet: the node is switched off and neither reset nor play is
    // reached.
    使用宠物.active = 宠物;
    if (宠物) {
        使用宠物.reset(宠物);
        使用宠物.play("DaiJi", true);
    }
}

void VKR_08_NEW天梯预制体::设置面板数据(const std::string& 玩家, int 结算排名, int 天梯排名, const std::string& 角色,
    int 头像编号, int 头像框编号, const engine::SkeletonData* 宠物, int VIP等级, const std::string& 带来的说话内容)
{
    设置对手(玩家, 结算排名, 角色, 头像编号, 头像框编号, 宠物, VIP等级, 带来的说话内容);
    当前天梯排名.text = 天梯排名 == -1 ? 双语("未上榜", "unranked") : std::to_string(天梯排名);
    // The player's own record needs no name.
    玩家名称.active = 玩家头像.active = 玩家头像框.active = !玩家.empty();
}

void VKR_08_NEW天梯预制体::天梯对手开始说话() { 对话框提示.restart(); }

void VKR_08_NEW擂台赛预制体::设置面板数据(const std::string& 玩家, int 结算排名, const std::string& 角色, int 头像编号,
    int 头像框编号, const engine::SkeletonData* 宠物, int VIP等级, const std::string& 带来的说话内容, int 连胜次数, int 支持次数)
{
    设置对手(玩家, 结算排名, 角色, 头像编号, 头像框编号, 宠物, VIP等级, 带来的说话内容);
    显示支持(支持次数);
    当前连续胜利次数.text = std::to_string(连胜次数) + 双语("连胜!", " in a row!");
    for (auto& 留言 : 提示玩家名称)
        留言.text.clear(); // they may have backed an earlier champion
}

void VKR_08_NEW擂台赛预制体::显示支持(int 支持次数)
{
    已有支持 = 支持次数;
    无人支持提示.active = 支持次数 == 0;
    玩家支持次数.text = 支持次数 > 0 ? std::to_string(支持次数) + 双语("支持！", "× backed!") : "";
}

// Adds to the number last shown, so the card moves on without fresh data from the server.
void VKR_08_NEW擂台赛预制体::增加一次支持()
{
    显示支持(已有支持 + 1);
    出现动画.restart();
}

void VKR_08_NEW擂台赛预制体::擂主说话()
{
    if (!第一次)
        调用脚本::总督调用公共->网络信息传递模块->统一发送消息格式({"Vkr_LZ_ZC", ""}, false);
    对话框提示.restart();
}

void VKR_08_NEW擂台赛预制体::支持玩家返回(const List<std::string>& 返回支持名称)
{
    // Names beyond the number of labels are dropped, and labels beyond the number of names keep
    // their text.
    for (int i = 0; i < std::min(返回支持名称.size(), 提示玩家名称.size()); ++i)
        有玩家支持提示留言(i, 返回支持名称[i]);
}

void VKR_08_NEW擂台赛预制体::有玩家支持提示留言(int 位置几, const std::string& 名称)
{
    auto& 留言 = 提示玩家名称[位置几];
    留言.text = "[" + 名称 + 双语("]刚刚支持了擂主……", "] has just backed the champion…");
    // An older fade must end before alpha is set to 0, or it would compete with the new one. The
    // delay staggers the lines: the third, at position 2, starts after 0.4 seconds.
    engine::kill_tweens(留言);
    留言.alpha = 0;
    tween(留言).fade(1, 0.3).delay(0.2 * 位置几);
}

void VKR_天梯擂台奖励窗口::created() { active = false; }

void VKR_天梯擂台奖励窗口::显示奖励(const char* 来源, const std::string& 提示, int 数量)
{
    active = true;
    state = 来源;
    奖励内容提示.text = 提示;
    奖励数量.text = "*" + std::to_string(数量);
    if (!点击的是天梯)
        奖励开启动态.restart();
}

// Offers one reward at a time. In the arena the player's own reward comes before the one for
// backing a champion, which gets its turn when 领取奖励确认 calls this again.
void VKR_天梯擂台奖励窗口::当前奖励判断(bool 点击的是天梯赛)
{
    const auto& 帐号 = 总督调用->本局帐号信息;
    active = false;
    点击的是天梯 = 点击的是天梯赛;
    if (点击的是天梯赛) {
        if (帐号.ttjsjl > 0)
            显示奖励("ladder",
                双语("昨日<color=#FFB015>天梯奖励</color>已到账！", "Your <color=#FFB015>ladder rank</color> has paid"),
                帐号.ttjsjl);
    } else if (帐号.ltjl > 0) {
        显示奖励("ring",
            双语("这是你在擂台英勇奋战获得的<color=#FFB015>奖励！</color>",
                "The <color=#FFB015>reward</color> for your brave fights"),
            帐号.ltjl);
    } else if (帐号.ltzcjl > 0 && 帐号.ltzccs > 0) {
        // The streak is worked out from the total: a ltzcjl of 60 with a ltzccs of 20 reads as 3
        // in a row. The condition above keeps the divisor over zero.
        显示奖励("support",
            fmt::format(fmt::runtime(双语("你支持的角色，从支持开始累计\n获得了<color=#FFB015>{}连胜！</color>",
                            "Since you backed the champion,\nhe has won <color=#FFB015>{} in a row!</color>")),
                帐号.ltzcjl / 帐号.ltzccs),
            帐号.ltzcjl);
    }
}

// The parameter refers to the account's own figure, so it must be paid out before it is cleared;
// the other way round would pay 0.
void VKR_天梯擂台奖励窗口::领取(int& 奖励, const char* 类型)
{
    总督调用->获得星能(奖励);
    奖励 = 0;
    总督调用->需要一定收到信息的服务器反馈(制作消息(类型, 总督调用->玩家登录账号ID));
}

// The branches follow the order of 当前奖励判断, so that the reward paid is the one on show. The closing
// call brings up the next reward or leaves the window shut.
void VKR_天梯擂台奖励窗口::领取奖励确认()
{
    auto& 帐号 = 总督调用->本局帐号信息;
    active = false;
    if (点击的是天梯) {
        领取(帐号.ttjsjl, "Vkr_TTJL");
    } else if (帐号.ltjl > 0) {
        领取(帐号.ltjl, "Vkr_LeiTaiJiangLi");
        总督调用->擂台恢复到主页状态调用->更新擂台奖励(); // its own button would pay the same reward again
    } else if (帐号.ltzcjl > 0) {
        领取(帐号.ltzcjl, "Vkr_LTZCJL");
        帐号.ltzccs = 0;
    }
    当前奖励判断(点击的是天梯);
}

void VKR_08_NEW天梯赛玩法总控制::created()
{
    for (int i = 0; i < 预制体.size(); ++i) {
        // The resting places are stored before anything moves, since choosing a card slides it
        // away and each reset returns to these positions.
        按钮初始化位置[i] = 预制体[i].position;
        预制体[i].on_click = [this, i] { 点击了位置几选项(i); };
    }
    按钮颜色变化天梯赛.on_click = [this] { 玩家点击了天梯选项按钮(); };
    按钮颜色变化擂台赛.on_click = [this] { 玩家点击擂台赛初始化(); };
    engine::hide(*this);
    engine::hide(天梯赛单独显示);
    engine::hide(擂台赛单独显示);
    无对手提示.active = false;
    显示擂主席位(false);
}

void VKR_08_NEW天梯赛玩法总控制::显示擂主席位(bool 有擂主)
{
    擂台赛唯一预制体.active = 支持按钮.active = 有擂主;
    自己是擂主提示.active = false;
    席位空缺.active = !有擂主;
}

// One at a time, since a bubble is wider than its card.
void VKR_08_NEW天梯赛玩法总控制::随机对手说话(int 对手数量)
{
    // Every bubble is rewound first, so that an earlier speaker falls silent before the next one
    // starts.
    for (auto& 卡牌 : 预制体)
        卡牌.对话框提示.rewind();
    if (对手数量 > 0)
        预制体[engine::random(0, 对手数量)].天梯对手开始说话();
}

// Shows the notice itself, so a caller only has to return on false.
bool VKR_08_NEW天梯赛玩法总控制::有可用数据() const
{
    if (总督调用->玩家自身数据数量 > 0)
        return true;
    弹出提示(双语("当前没有可以使用的数据进行挑战", "You have no match record to challenge with"));
    return false;
}

// The server would refuse without a word.
bool VKR_08_NEW天梯赛玩法总控制::付得起(int 价格) const
{
    if (总督调用->玩家当前星能 >= 价格)
        return true;
    错误声();
    弹出提示(提示语::星能不足);
    return false;
}

void VKR_08_NEW天梯赛玩法总控制::显示页面()
{
    engine::show(*this, 0.5);
    engine::show(*挑战控制, 0.5);
}

void VKR_08_NEW天梯赛玩法总控制::隐藏页面()
{
    engine::hide(*this, 0.5);
    engine::hide(*挑战控制, 0.5);
}

// Valid numbers start at 1; zero, negative numbers and those past the list give null, which the
// cards take as no pet.
const engine::SkeletonData* VKR_08_NEW天梯赛玩法总控制::返回宠物(int 宠物编号) const
{
    return 宠物编号 > 0 && 宠物编号 < 总督调用->宠物形象.size() ? 总督调用->宠物形象[宠物编号] : nullptr;
}

// Once no free turns are left, the price appears as a deduction: 50 would read "-50".
void VKR_08_NEW天梯赛玩法总控制::更新支持次数()
{
    int 免费次数 = 总督调用->本局帐号信息.ttmfcs;
    支持次数.text = 免费次数 > 0 ? 双语("免费*", "Free*") + std::to_string(免费次数) : std::to_string(-支持擂主价格);
}

void VKR_08_NEW天梯赛玩法总控制::切换标签(bool 是天梯)
{
    tween(命运之轮).rotate({是天梯 ? 25.0f : -15.0f, 0, 0}, 0.5);
    engine::show(是天梯 ? 天梯赛单独显示 : 擂台赛单独显示, 0.5);
    engine::hide(是天梯 ? 擂台赛单独显示 : 天梯赛单独显示, 0.5);
    按钮颜色变化天梯赛.state = 是天梯 ? "chosen" : "";
    按钮颜色变化擂台赛.state = 是天梯 ? "" : "chosen";
    连接线.active = 挑战控制->天梯战斗按钮.active = 挑战控制->擂台战斗按钮.active = 挑战控制->送擂按钮.active = false;
}

// Puts the ladder tab back to the state where nothing is chosen, whether the player comes from the
// arena tab or from a chosen card.
void VKR_08_NEW天梯赛玩法总控制::初始化当前可以挑战选项()
{
    显示页面();
    挑战控制->当前点击数据编号 = -1;
    更新支持次数();
    奖励窗口判断调用.当前奖励判断(true);
    // Both portraits go, including the player's own; the tab press and the back button show that
    // one again after this call.
    挑战控制->设置角色立绘显示关闭(false, 0, "");
    挑战控制->设置角色立绘显示关闭(false, 1, "");
    切换标签(true);
    engine::show(选择前, 0.5);
    engine::show(选择_前2, 0.5);
    engine::hide(选择后, 0.5);
    for (int i = 0; i < 预制体.size(); ++i) {
        // A slide still under way would carry the card off again after its position has been
        // reset.
        engine::kill_tweens(预制体[i]);
        预制体[i].position = 按钮初始化位置[i];
        预制体[i].设置为被选择状态();
    }
    随机对手说话(预制体.size());
}

void VKR_08_NEW天梯赛玩法总控制::玩家点击擂台赛初始化()
{
    奖励窗口判断调用.当前奖励判断(false);
    播放界面音效("音效/擂台标签", 0.5f);
    切换标签(false);
    after(0.5, &VKR_08_NEW天梯赛玩法总控制::显示擂主);
}

void VKR_08_NEW天梯赛玩法总控制::显示擂主()
{
    if (!擂台赛单独显示.takes_input)
        return; // back on the ladder by now
    挑战控制->设置角色立绘显示关闭(擂台赛唯一预制体.active && !自己是擂主提示.active, 1, 擂台赛唯一预制体.当前角色名称);
    擂台赛唯一预制体.擂主说话();
    // A vacant seat can be fought for as well, because a drawn stranger defends it. Giving the
    // fight away needs a real champion, hence the extra condition on 送擂按钮.
    连接线.active = 挑战控制->擂台战斗按钮.active = 总督调用->玩家自身数据数量 > 0 && !自己是擂主提示.active;
    挑战控制->送擂按钮.active = 挑战控制->擂台战斗按钮.active && 擂台赛唯一预制体.active;
}

void VKR_08_NEW天梯赛玩法总控制::玩家点击了天梯选项按钮()
{
    挑战控制->设置角色立绘显示关闭(false, 1, "");
    播放界面音效("音效/天梯标签", 0.5f);
    初始化当前可以挑战选项();
    挑战控制->设置角色立绘显示关闭(总督调用->玩家自身数据数量 > 0, 0, "");
}

void VKR_08_NEW天梯赛玩法总控制::点击了位置几选项(int 位置几)
{
    if (!有可用数据())
        return;
    挑战控制->设置角色立绘显示关闭(true, 1, 预制体[位置几].当前角色名称);
    播放界面音效("音效/选择对手", 0.5f);
    // The button stays away while the chosen card slides, and comes back at the end of the move.
    挑战控制->天梯战斗按钮.active = false;
    for (int i = 0; i < 预制体.size(); ++i) {
        engine::kill_tweens(预制体[i]);
        预制体[i].position = 按钮初始化位置[i];
        i == 位置几 ? 预制体[i].设置为被选择状态() : 预制体[i].设置为未选择状态();
    }
    挑战控制->当前点击数据编号 = 天梯存储数据编号[位置几];
    挑战控制->当前点击数据几 = 位置几;
    engine::hide(选择前, 0.25);
    engine::hide(选择_前2, 0.25);
    engine::show(选择后, 0.25);
    tween(预制体[位置几]).move({84, 262.5f, 0}, 0.25).then([this] {
        连接线.active = 挑战控制->天梯战斗按钮.active = 天梯赛单独显示.takes_input; // the tab may have changed meanwhile
    });
}

void VKR_08_NEW天梯赛玩法总控制::点击了返回选项()
{
    播放界面音效("音效/天梯返回", 0.3f);
    初始化当前可以挑战选项();
    挑战控制->设置角色立绘显示关闭(总督调用->玩家自身数据数量 > 0, 0, "");
}

void VKR_08_NEW天梯赛玩法总控制::玩家点击刷新天梯赛()
{
    // Rank r has r - 1 players above it. With five cards, rank 6 would already see all five and is
    // turned away, while rank 7 may refresh.
    if (const int 排名 = 总督调用->本局帐号信息.ttpm; 排名 != -1 && 排名 - 1 <= 预制体.size())
        return 弹出提示(双语("排在你前面的人都在这里了", "Everybody above you is here already"));
    if (!有可用数据() || !付得起(天梯刷新价格))
        return;
    播放界面音效("音效/选择对手", 0.5f);
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_TT_SX", 总督调用->游戏本局玩家名称));
}

void VKR_08_NEW天梯赛玩法总控制::点击支持当前擂主()
{
    if (总督调用->本局帐号信息.ttmfcs <= 0 && !付得起(支持擂主价格))
        return;
    // Lowered for a paid turn too, for instance from 0 to -1, so 支持被拒绝 can undo either kind by
    // adding one. 更新支持次数 treats everything up to 0 as paid.
    --总督调用->本局帐号信息.ttmfcs;
    const int 擂主 = 挑战控制->存储擂台数据.lzsj.intsz.get(对手数据::擂主编号, -1);
    总督调用->需要一定收到信息的服务器反馈(制作消息("VKR_LZZC", List<int>{总督调用->玩家登录账号ID, 擂主}));
    更新支持次数();
    if (总督调用->本局帐号信息.ttmfcs > 0)
        点击声();
}

void VKR_08_NEW天梯赛玩法总控制::支持被拒绝()
{
    ++总督调用->本局帐号信息.ttmfcs;
    更新支持次数();
    挑战控制->重新载入擂台();
}

void VKR_08_NEW天梯赛玩法总控制::更新天梯赛预制体内容(const List<字体结合数字数组字典>& 组合字典, int 玩家自身排名)
{
    using namespace 对手数据;
    挑战控制->存储擂台数据.ttsj = 组合字典; // a win reports the rank of the card that is shown
    int 对手数量 = std::min(组合字典.size(), 预制体.size());
    for (int i = 0; i < 预制体.size(); ++i) {
        预制体[i].active = i < 对手数量;
        if (i >= 对手数量)
            continue;
        const auto& [文, 数] = 组合字典[i];
        // A press knows only the card's position, so the record number is stored under the same
        // index for 点击了位置几选项.
        天梯存储数据编号[i] = 数[天梯编号];
        预制体[i].设置面板数据(
            文[玩家], 数[名次], 数[天梯排名], 文[角色], 数[头像], 数[头像框], 返回宠物(数[宠物]), 数[VIP], 文[宣言]);
    }
    随机对手说话(对手数量);
    无对手提示.active = 对手数量 == 0;
    // Unranked players can always ask for other opponents. Ranked ones need rank 5 or lower down
    // and at least four opponents in the reply: rank 5 with four gets the button, rank 4 does not.
    换一批按钮显示关闭.active = 玩家自身排名 == -1 || (玩家自身排名 >= 5 && 组合字典.size() >= 4);
}

void VKR_08_NEW天梯赛玩法总控制::更新擂主预制体内容(const 字体结合数字数组字典& 组合字典)
{
    using namespace 对手数据;
    const auto& [文, 数] = 组合字典;
    显示擂主席位(true);
    // Must follow 显示擂主席位, which clears this flag. 显示擂主 later uses it to withhold the fight buttons
    // from a player who is the champion.
    自己是擂主提示.active = 文[玩家] == 总督调用->游戏本局玩家名称;
    擂台赛唯一预制体.设置面板数据(
        文[玩家], 数[名次], 文[角色], 数[头像], 数[头像框], 返回宠物(数[宠物]), 数[VIP], 文[宣言], 数[连胜], 数[支持数]);
}
