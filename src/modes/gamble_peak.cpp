/*
 * Shows seven contenders on a carousel, takes a bet on one of them, and later settles that bet and
 * shows the final score. A card keeps a fixed index, which marks the dark horse and names it to
 * the controller, and a changing place, which decides whether it stands in front. The first bet
 * closes the other cards, and later ones add to it up to a limit. At settlement the same cards are
 * laid out anew as the backed one and its remaining opponents, with either the fight button or the
 * reward on offer.
 */
#include "modes/gamble_peak.h"

#include "cards/catalogue.h"
#include "engine/calendar.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/shared_tables.h"
#include "modes/arena_master.h"
#include "net/daily_record.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

#include <fmt/format.h>

#include <algorithm>

using engine::tween;

namespace {

constexpr int 暗投位置 = 4, 前方位置 = 3, 对手数量 = 6;
constexpr int 最终成绩词语 = 16;
constexpr float 侧面大小 = 0.8f, 侧面高度 = -113; // the smaller cards stand on the same shelf
constexpr int 投注上限 = 10 * 单次投注;           // units of a bet; the dark horse costs half

void 显示彩卡(engine::Image& 图片, 卡牌字典 卡牌, const VKR_卡牌名称及简介返回& 图鉴)
{
    图片.active = 是传说(卡牌.卡牌技能几);
    if (图片.active)
        图片.sprite = 图鉴._返回技能图片(卡牌.卡牌流派, 卡牌.卡牌技能几);
}

} // namespace

void VKR_05_赌船之巅数据::created() { 注入能量UI显示关闭.active = 尾随.active = false; }

void VKR_05_赌船之巅数据::更新显示内容(const 赌巅存储数据& 数据)
{
    当前绑定编号 = 数据.数据编号;
    显示隐藏参考数据.alpha = 当前是位置几 == 前方位置 ? 1 : 0;
    投票button.state = 当前是位置几 == 前方位置 ? "front" : "";
    // Goes by the fixed index, so the dark horse stays the same card wherever it moves. Its name,
    // figure, total and cards are masked, while its two schools and their points are shown as they
    // are.
    是暗投数据 = 赌船之巅位置几 == 暗投位置;
    const std::string 角色 = 是暗投数据 ? "翼" : 数据.角色名称; // the dark horse hides behind another figure
    角色前方.sprite = 英雄形象(角色 + "前");
    角色后方.sprite = 英雄形象(角色 + "后");
    角色立绘.sprite = 是暗投数据 ? engine::load<engine::Sprite>("图标/问号") : 英雄形象(角色);
    投票消费星能.text = 是暗投数据 ? 双语("-500\n(暗投)", "-500\n(blind)") : "-1000";
    玩家名称.text = 是暗投数据 ? 双语("神秘人？", "Who?") : 数据.玩家名称;
    流派经验总和.text = 双语("流派经验", "School XP ") + (是暗投数据 ? 双语("？？？", "???") : std::to_string(数据.累计流派经验));
    流派1底.sprite = 流派底图片(数据.主流派编号1);
    流派2底.sprite = 流派底图片(数据.主流派编号2);
    流派1图片.sprite = 流派标志图片(数据.主流派编号1);
    流派2图片.sprite = 流派标志图片(数据.主流派编号2);
    流派1经验.text = std::to_string(数据.流派1累计经验);
    流派2经验.text = std::to_string(数据.流派2累计经验);
    显示彩卡(彩卡1图片, 是暗投数据 ? 无卡牌 : 数据.彩卡1, *总督调用->名字返回检测);
    显示彩卡(彩卡2图片, 是暗投数据 ? 无卡牌 : 数据.彩卡2, *总督调用->名字返回检测);
}

void VKR_05_赌船之巅数据::点击星能注入()
{
    if (总督调用->玩家当前星能 < (是暗投数据 ? 单次投注 / 2 : 单次投注)) {
        错误声();
        弹出提示(提示语::星能不足);
    } else if (当前注入能量 >= 投注上限) {
        错误声();
        弹出提示(提示语::已达支持上限);
    } else {
        弹出提示(是暗投数据 ? 提示语::暗投成功 : 提示语::投注成功);
        点击UI确认投注(当前注入能量 == 0, 单次投注, true);
    }
}

void VKR_05_赌船之巅数据::点击UI确认投注(bool 是否第一次, int 投注星能, bool 像服务器传递投入信息)
{
    播放界面音效("音效/注入能量");
    if (是否第一次) {
        当前注入能量 = 投注星能;
        调用狂赌之巅控制->设置其他为不可投票(赌船之巅位置几);
    } else {
        当前注入能量 += 投注星能;
    }
    int 折扣 = 是暗投数据 ? 2 : 1, 支付 = 投注星能 / 折扣;
    注入能量UI显示关闭.active = true;
    星能数字.text = std::to_string(当前注入能量 / 折扣);
    星能注入百分比.fill = float(当前注入能量) / 投注上限;
    if (像服务器传递投入信息) {
        总督调用->获得星能(-支付);
        总督调用->需要一定收到信息的服务器反馈(
            制作消息("Vkr_DD_TZ", engine::List<int>{总督调用->玩家登录账号ID, 当前绑定编号, 支付}));
    }
}

void VKR_05_赌船之巅数据::设置成不可投票()
{
    投票button.active = false;
    state = "closed";
}

void VKR_05_赌船之巅数据::设置成可以投票()
{
    投票button.active = true;
    state = "";
}

void VKR_05_赌船之巅数据::显示详细内容() { tween(显示隐藏参考数据).fade(1, 0.5).delay(0.5); }

void VKR_05_赌船之巅数据::关闭详细内容()
{
    // Drops a fade-in still waiting for its delay, which would show the details again.
    engine::kill_tweens(显示隐藏参考数据);
    显示隐藏参考数据.alpha = 0;
}

engine::Routine VKR_05_赌船之巅数据::尾随特效显示()
{
    尾随.active = true;
    co_await wait(0.5);
    尾随.active = false;
}

void VKR_05_赌船之巅数据::移动到(engine::Vec3 位置, engine::Vec3 角度, float 大小)
{
    投票button.state = 当前是位置几 == 前方位置 ? "front" : "";
    restart(&VKR_05_赌船之巅数据::尾随特效显示);
    tween(*this).move(位置, 0.5);
    tween(*this).rotate(角度, 0.5);
    tween(*this).scale(大小, 0.5);
}

void VKR_05_赌船之巅数据::设置为选中的卡结算阶段()
{
    takes_input = false;
    显示隐藏参考数据.alpha = 1;
    投票button.active = false;
    state = "backed";
}

void VKR_05_赌船之巅数据::设置为不可选中结算阶段()
{
    takes_input = false;
    显示隐藏参考数据.alpha = 0;
    // This sets the state to closed, so the opponent state has to come after it.
    设置成不可投票();
    state = "opponent";
}

void VKR_05_赌船之巅数据::设置动画被挑战成功()
{
    takes_input = false;
    tween(*this).scale(1.5f, 0.5).delay(1.5);
    tween(*this).fade(0, 0.5).delay(1.5);
}

void VKR_00_主页面狂赌之癫总控代码::created()
{
    for (int i = 0; i < 选项变化.size(); ++i) {
        int 偏离 = i - 前方位置;
        // For i = 1 the offset is -2: x is -960, y is -113 and the turn is 16 degrees.
        位置数据调用[i] = {480.0f * float(偏离), 偏离 == 0 ? 0 : 侧面高度};
        位置角度[i] = {0, -8.0f * float(偏离), 0};
        选项变化[i].赌船之巅位置几 = i;
        选项变化[i].on_click = [this, i] { 玩家点击了第几个数据编号(i); };
    }
    恢复选项();
}

void VKR_00_主页面狂赌之癫总控代码::恢复选项()
{
    当前显示的是位置几 = 前方位置;
    变化中 = 当前已投注判定 = false;
    领取奖励UI.active = 战斗button.active = false;
    for (int i = 0; i < 选项变化.size(); ++i) {
        auto& 选项 = 选项变化[i];
        // A move still running from the last visit would drag the card off the place set below.
        engine::kill_tweens(选项);
        选项.当前是位置几 = i;
        选项.position = 位置数据调用[i];
        选项.rotation = 位置角度[i];
        选项.scale = i == 前方位置 ? engine::Vec3{1, 1, 1} : engine::Vec3{侧面大小, 侧面大小, 侧面大小};
        选项.active = 选项.takes_input = true;
        选项.当前注入能量 = 0;
        选项.注入能量UI显示关闭.active = false;
        选项.设置成可以投票();
    }
}

void VKR_00_主页面狂赌之癫总控代码::初始化()
{
    active = true;
    tween(背景变化).move_z(146, 0.5);
}

void VKR_00_主页面狂赌之癫总控代码::隐藏显示()
{
    engine::kill_tweens(背景变化);
    背景变化.position = {791, 0, 925};
    active = false;
}

// Bets are taken until nine in the evening. A device that has slept may wake up on another day.
void VKR_00_主页面狂赌之癫总控代码::每秒进行一次()
{
    constexpr int 截止 = 21 * 3600, 一天 = 24 * 3600;
    engine::Date 现在 = engine::today();
    int 剩余 = 截止 - (现在.hour * 3600 + 现在.minute * 60 + 现在.second);
    // The date counts too, because after midnight the time left is positive again.
    if (剩余 <= 0 || 现在.number() != 投注日期) {
        总督调用->擂台恢复到主页状态调用->恢复到主页面状态();
        弹出提示(双语("投注截止，回到豪赌之巅即可开战", "Bets are closed: open the page again to fight"));
        // Five seconds past the deadline, -5 becomes 86395 and the clock reads 23:59:55 instead of
        // a negative time.
        剩余 += 一天;
    }
    时间提示倒计时.text =
        fmt::format("{}\n{:02}:{:02}:{:02}", 双语("投票倒计时：", "Bets close in:"), 剩余 / 3600, 剩余 / 60 % 60, 剩余 % 60);
}

void VKR_00_主页面狂赌之癫总控代码::玩家点击了第几个数据编号(int 位置几)
{
    if (位置几 == 当前显示的是位置几 || 变化中)
        return;
    播放界面音效("音效/赌巅切换");
    restart(&VKR_00_主页面狂赌之癫总控代码::变化中判断);
    动态变化.restart();

    auto &新选项 = 选项变化[位置几], &旧选项 = 选项变化[当前显示的是位置几];
    // The two cards trade places: if card 5 is pressed while card 3 is in front, 5 gets place 3
    // and 3 gets place 5. Each place is set before 移动到, which reads it for the button. 当前显示的是位置几
    // holds the front card's index, not a place.
    int 原位置 = std::exchange(新选项.当前是位置几, 前方位置);
    新选项.显示详细内容();
    新选项.移动到(位置数据调用[前方位置], 位置角度[前方位置], 1);
    旧选项.当前是位置几 = 原位置;
    旧选项.关闭详细内容();
    旧选项.移动到(位置数据调用[原位置], 位置角度[原位置], 侧面大小);
    当前显示的是位置几 = 位置几;
}

engine::Routine VKR_00_主页面狂赌之癫总控代码::变化中判断()
{
    变化中 = true;
    // Long enough for the half-second moves and for the details, which fade in for half a second
    // after an equal delay.
    co_await wait(1);
    变化中 = false;
}

void VKR_00_主页面狂赌之癫总控代码::设置其他为不可投票(int 当前是位置几)
{
    当前已投注判定 = true;
    for (int i = 0; i < 选项变化.size(); ++i)
        if (i != 当前是位置几)
            选项变化[i].设置成不可投票();
}

void VKR_00_主页面狂赌之癫总控代码::显示结算(int 胜场, int 败场, int 支持编号, int 投注)
{
    state = "settlement";
    当前玩家支持编号 = 支持编号;
    胜利次数.text = std::to_string(胜场);
    失败次数.text = std::to_string(败场);
    已投星能.text = std::to_string(投注);
    // 结算阶段_点击领取奖励 reads the payment back from this text, so it must stay a bare number.
    当前投注金额.text = 领取奖励金额.text = std::to_string(赌巅奖励(胜场, 投注));

    const int 已战斗 = 胜场 + 败场;
    排列结算卡牌(已战斗);
    领取奖励UI.state = "";
    领取奖励UI.active = 领取奖励UI.takes_input = 已战斗 == 对手数量;
    战斗button.active = 已战斗 < 对手数量;
    if (战斗button.active) {
        总督调用->当前赌巅的对手索引是 = 总督调用->巅峰赛战斗到第几个位置 = 已战斗;
        总督调用->赌巅胜利次数 = 胜场;
    }
}

// The backed card, and beside it those that it has still to fight, the next one first.
void VKR_00_主页面狂赌之癫总控代码::排列结算卡牌(int 已战斗)
{
    // Starts below zero to hide the opponents already fought: after two fights it runs -2, -1, 0,
    // 1, and the card at 0 stands at 540, the next at 740. It advances only for opponents, and
    // 选项.active has to be set before the increment.
    int 第几个 = -已战斗;
    for (auto& 选项 : 选项变化) {
        const bool 已支持 = 选项.当前绑定编号 == 当前玩家支持编号;
        const float 大小 = 已支持 ? 1 : 侧面大小;
        选项.active = 已支持 || 第几个 >= 0;
        选项.rotation = {};
        选项.scale = {大小, 大小, 大小};
        选项.position = {已支持 ? 50 : 540 + 200 * float(第几个++), 0, 0};
        已支持 ? 选项.设置为选中的卡结算阶段() : 选项.设置为不可选中结算阶段();
    }
}

void VKR_00_主页面狂赌之癫总控代码::结算阶段_点击战斗()
{
    总督调用->擂台比赛模式 = 赌巅赛;
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_DD_PK", 当前玩家支持编号));
}

void VKR_00_主页面狂赌之癫总控代码::结算阶段_点击领取奖励()
{
    const int 奖励 = 当前投注金额.number();
    总督调用->获得星能(奖励);
    // A returned stake is no earning: with 1000 staked, a payment of 3000 lowers ljxn by 1000, and
    // one of 600 lowers it by 600.
    总督调用->本局帐号信息.ljxn -= std::min(奖励, 已投星能.number()); // earned before
    播放界面音效("音效/领取奖励");
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_DD_LQJS", 总督调用->玩家登录账号ID));
    领取动态.restart();
    领取奖励UI.state = "claimed";
    领取奖励UI.takes_input = false;
}

void UI_DD_结算调用::结算展示(int 胜利次数)
{
    播放界面音效("音效/胜利");
    最终成绩.text = 调用脚本::翻译共用->擂台赛用到的词语整合[最终成绩词语];
    // Losses stand on the left and wins on the right, so 4 wins give 2 and 4. The subtraction is
    // right only once all six fights are over.
    当前比分.text = fmt::format("{}      {}", 对手数量 - 胜利次数, 胜利次数);
    state = 胜利次数 > 0 ? "" : "no prize";
    // The idle motions give way to the entrance; 延迟关闭 brings them back, the lettering after 1.5
    // seconds and the middle after 2.
    中间待机.stop();
    字体待机.stop();
    中间入场.restart();
    字体入场.restart();
    restart(&UI_DD_结算调用::延迟关闭);
}

engine::Routine UI_DD_结算调用::延迟关闭()
{
    co_await wait(1.5);
    字体待机.restart();
    co_await wait(0.5);
    中间待机.restart();
}

void UI_DD_结算调用::点击返回()
{
    active = false;
    总督调用->直接跳转至擂台赛界面();
}
