/*
 * Runs the lobby page of the special fights, from its tabs, hints, reward and ranking to the
 * change of scene into a fight. 点击进入擂主赛 opens the page and 恢复到主页面状态 closes it, with 已展开 telling
 * the two states apart. A fight goes through 开始换景 first and 离开大厅开战 after a wait; the second closes
 * the page and hands over to the controller. Reward, reign count and settling time come from the
 * controller's 本局帐号信息.
 */
#include "modes/arena_master.h"

#include "engine/calendar.h"
#include "lobby/navigation.h"
#include "match/controller.h"
#include "match/hub.h"
#include "modes/challenge_window.h"
#include "net/profile.h"
#include "staging/camera.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

#include <fmt/format.h>

using engine::tween;

namespace {

const std::string& 擂台词语(int 编号) { return 调用脚本::翻译共用->擂台赛用到的词语整合[编号]; }

} // namespace

void 星能余额::created()
{
    变化.alpha = 0;
    each_frame(&星能余额::跟随);
}

// The label itself serves as the memory of the last balance. A drop from 120 to 90 shows "-30",
// which stays for 1.5 seconds and then fades. An empty label means there is no earlier value, so
// the first reading announces nothing.
void 星能余额::跟随()
{
    const int 现有 = 总督调用->玩家当前星能;
    if (!数量.text.empty() && 现有 != 数量.number() && visible()) {
        变化.text = fmt::format("{:+}", 现有 - 数量.number());
        engine::show(变化);
        tween(变化).fade(0, 0.5).delay(1.5);
    }
    数量.text = std::to_string(现有);
}

void VKR_00_擂主赛总控::created()
{
    for (int i = 0; i < 选项底部.size(); ++i)
        选项底部[i].on_click = [this, i] { 擂台赛模式UI切换(i); };
    for (engine::Node* 页面 : std::initializer_list<engine::Node*>{&隐藏显示开关, &擂台提示UI, &豪赌之巅UI提示, &擂台排行榜})
        engine::hide(*页面);
    狂赌之癫.active = 调用赌巅结算.active = false;
    显示关闭特效.active = 返回按钮显示关闭.active = 换景遮挡.active = 隐藏船体模型.active = false;
}

void VKR_00_擂主赛总控::更新文字()
{
    // The three tabs take words 1 to 3, hence the shift by one.
    for (int i = 0; i < 按钮text.size(); ++i) {
        按钮text[i].text = 擂台词语(i + 1);
        按钮text[i].font_size = 双语(35.0f, 25.0f);
    }
    const std::pair<engine::Text&, int> 文字表[] = {{排行按钮text, 4}, {赛季text, 5}, {简介标题text, 6}, {战斗规则text, 7},
        {挑擂规则text, 8}, {关闭提示text, 9}, {结算期间text, 10}, {关闭排行text, 9}, {无数据text, 15}};
    for (auto& [标签, 词语] : 文字表)
        标签.text = 擂台词语(词语);
    排行标题text.text = 擂台词语(11) + ":";
    排行标题text.font_size = 双语(100.0f, 65.0f);
    战斗规则text.size = 双语(engine::Vec2{700, 450}, engine::Vec2{850, 600});
    挑擂规则text.size = 双语(engine::Vec2{700, 450}, engine::Vec2{800, 500});
}

void VKR_00_擂主赛总控::标题闪光()
{
    显示关闭按钮材质控制.material = {双语("擂台标题", "擂台标题E")};
    标题动态.restart();
}

void VKR_00_擂主赛总控::点击进入擂主赛()
{
    更新文字();
    if (已展开) {
        恢复到主页面状态();
        return;
    }
    已展开 = true;
    余额.数量.text.clear(); // what changed elsewhere is no news here
    进入初始化擂台页面();
    engine::show(隐藏显示开关, 0.5);
    显示关闭特效.active = true;
    总督调用->头像框选择状态恢复调用->点击进入擂台赛();
    返回按钮显示关闭.active = true;
    tween(返回按钮显示关闭).rotate({5, 0, 0}, 0.5);
}

void VKR_00_擂主赛总控::恢复到主页面状态()
{
    狂赌之癫.cancel(&VKR_00_主页面狂赌之癫总控代码::每秒进行一次); // a late answer may have started it on the closed page
    // The cancel above has to stay ahead of this return, because the closed page is the very case
    // it serves.
    if (!已展开)
        return;
    已展开 = false;
    调用脚本::关闭讲解员播放音效();
    stop(&VKR_00_擂主赛总控::延迟5秒恢复);
    总督调用->控制背景音乐大小->volume = 调用脚本::背景声音大小;
    总督调用->常规导航隐藏显示控制等->隐藏显示更新button按钮->active = true;
    命运之轮.active = true;
    显示关闭返回按钮提示.active = 擂台玩法选项显示关闭.active = false;
    狂赌之癫.隐藏显示();
    挑战窗口->隐藏页面();
    engine::hide(擂台排行榜, 0.5);
    engine::hide(隐藏显示开关, 0.5);
    显示关闭特效.active = false;
    点击返回主页面();
    engine::hide(擂台提示UI, 0.5);
    engine::hide(豪赌之巅UI提示, 0.5);
}

void VKR_00_擂主赛总控::点击返回主页面()
{
    总督调用->头像框选择状态恢复调用->退出聊天室或战绩显示();
    返回按钮显示关闭.rotation = {5, 15, 0};
    返回按钮显示关闭.active = false;
}

// First half of the way into a fight: lobby and navigation stop taking input while the caller
// waits for 换景时长.
void VKR_00_擂主赛总控::开始换景()
{
    播放界面音效("音效/换景", 0.5f);
    换景遮挡.active = true;
    整个登录页面隐藏->takes_input = 总督调用->常规导航隐藏显示控制等->takes_input = false;
    engine::hide(*游戏内的操作UI隐藏显示);
}

// Second half, called after 开始换景 and the wait. The controller receives the type as its number, 1
// for 挑战 and 2 for 赌巅.
void VKR_00_擂主赛总控::离开大厅开战(特殊战斗 类型)
{
    换景遮挡.active = false;
    总督调用->常规导航隐藏显示控制等->alpha = 0;
    游戏内的操作UI隐藏显示->active = true;
    engine::show(*游戏内的操作UI隐藏显示, 0.5);
    恢复到主页面状态();
    整个登录页面隐藏->active = false;
    总督调用->进入初始界面_设置初始界面(false, int(类型));
}

void VKR_00_擂主赛总控::选中标签(标签 选中)
{
    for (int i = 0; i < 选项底部.size(); ++i) {
        选项底部边缘[i].active = i == 选中;
        选项底部[i].state = i == 选中 ? "chosen" : "";
    }
    命运之轮.active = 当前擂主进入退出位置调整.active = 选中 == 大擂台;
    显示关闭按钮材质控制.state = 选中 == 豪赌之巅 ? "gamble" : "";
}

// Only the arena tab switches at once. 命运角斗 gives a notice and leaves the present tab marked,
// while 豪赌之巅 sends a request and changes nothing on the page here.
void VKR_00_擂主赛总控::擂台赛模式UI切换(int 模式几)
{
    switch (模式几) {
    case 大擂台:
        总督调用->控制背景音乐大小->volume = 调用脚本::背景声音大小;
        播放讲解("音效/切换大擂台");
        engine::show(隐藏显示开关, 0.5);
        狂赌之癫.隐藏显示();
        挑战窗口->显示页面();
        进入初始化擂台页面();
        break;
    case 命运角斗:
        错误声();
        弹出提示(提示语::测试版未开放);
        break;
    case 豪赌之巅: 总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_DD_SJ", 总督调用->玩家登录账号ID)); break;
    default: break;
    }
}

bool VKR_00_擂主赛总控::判断赌巅开启时间() const { return engine::today().weekday == 6; }

// The window runs from 20:30 up to, but not including, the minute in ltjsfz. With 45, 20:44 still
// counts and 20:45 does not; with 30 or less the window is empty.
bool VKR_00_擂主赛总控::判断每日擂主结算时间判定返回() const
{
    engine::Date 现在 = engine::today();
    return 现在.hour == 20 && 现在.minute >= 30 && 现在.minute < 总督调用->本局帐号信息.ltjsfz;
}

// Whoever changes ltjl must call this to keep amount and button in step, as the reward window does
// after paying. A negative figure counts as 0 and hides the button.
void VKR_00_擂主赛总控::更新擂台奖励()
{
    当前可以获取星能奖励 = std::max(总督调用->本局帐号信息.ltjl, 0);
    擂台奖励数字.text = std::to_string(当前可以获取星能奖励);
    擂台奖励按钮.active = 当前可以获取星能奖励 > 0;
}

void VKR_00_擂主赛总控::进入初始化擂台页面()
{
    赌巅提示按钮.active = 判断赌巅开启时间();
    最后结算阶段提示.active = 判断每日擂主结算时间判定返回();
    总督调用->常规导航隐藏显示控制等->隐藏显示更新button按钮->active = false;
    更新擂台奖励();
    当前玩家擂主中次数.text = 擂台词语(14) + std::to_string(std::max(总督调用->本局帐号信息.lzcs, 0));
    总督调用->头像框选择状态恢复调用->取消头像选择(true);
    选中标签(大擂台);
    擂台玩法选项显示关闭.active = 显示关闭返回按钮提示.active = true;
    标题闪光();
}

void VKR_00_擂主赛总控::点击提示()
{
    点击声();
    engine::show(擂台提示UI, 0.5);
}

void VKR_00_擂主赛总控::关闭提示()
{
    点击声();
    engine::hide(擂台提示UI, 0.5);
}

void VKR_00_擂主赛总控::点击豪赌之巅提示()
{
    点击声();
    engine::show(豪赌之巅UI提示, 0.5);
}

void VKR_00_擂主赛总控::关闭豪赌之巅提示()
{
    点击声();
    engine::hide(豪赌之巅UI提示, 0.5);
}

void VKR_00_擂主赛总控::点击收获奖励()
{
    点击声();
    if (当前可以获取星能奖励 <= 0)
        return;
    // The amount is copied first because 更新擂台奖励 resets the field once ltjl is cleared. A second
    // press then finds nothing to collect.
    int 奖励 = 当前可以获取星能奖励;
    总督调用->本局帐号信息.ltjl = 0;
    更新擂台奖励();
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LeiTaiJiangLi", 总督调用->玩家登录账号ID));
    总督调用->获得星能(奖励);
}

void VKR_00_擂主赛总控::点击擂台排行()
{
    // std::exchange returns the old flag while setting it, so the ranking is requested on the
    // first opening only.
    if (!std::exchange(首次点开排名判定, true))
        总督调用->需要一定收到信息的服务器反馈({"Vkr_LeiTaiPaiMing", "9"});
    点击声();
    engine::show(擂台排行榜, 0.5);
}

void VKR_00_擂主赛总控::关闭擂台排行()
{
    点击声();
    engine::hide(擂台排行榜, 0.5);
}

// The reply is flat, with three numbers and one name for each place. Second place, r = 1, reads
// numbers 3, 4 and 5 as count, portrait and frame. Nine numbers and three names are needed.
void VKR_00_擂主赛总控::设置擂台排名玩家数据(const 字体结合数字数组字典& 玩家排行返回)
{
    无数据text.active = false;
    for (int r = 0; r < 擂台前三名名称.size(); ++r) {
        擂台前三名次数[r].text = std::to_string(玩家排行返回.intsz[3 * r]) + 双语("次", "×");
        擂台前三名名称[r].text = 玩家排行返回.stsz[r];
        擂台前三名头像[r].sprite = 头像图片(玩家排行返回.intsz[3 * r + 1]);
        擂台前三名头像框[r].sprite = 头像框图片(玩家排行返回.intsz[3 * r + 2]);
    }
}
