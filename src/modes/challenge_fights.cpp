/*
 * Takes a challenge from the choice of the player's own record to the report of the result. The
 * arena first asks the server whether the champion can be fought and requests the fight on its
 * consent; the ladder requests it straight away. Both replies prepare the two records and end in
 * 进入战斗页面, which sets the start time that the four result handlers measure from. 当前使用的是数据编号几
 * indexes the zj_ lists in parallel, so their entries must stay in the same order.
 */
#include "modes/challenge_fights.h"

#include "attributes/hero.h"
#include "battle/fighter.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "hud/standings_bar.h"
#include "items/catalogue.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "match/hub.h"
#include "modes/arena_master.h"
#include "modes/challenge_window.h"
#include "net/profile.h"
#include "net/typed_text.h"
#include "staging/end_screens.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>

using engine::List;

namespace {

// -1 marks a choice left open; any other value is kept. For equipment the limit passed in is the
// list's size, one past its last index.
void 随机补全(int& 选择, int 最小, int 上限)
{
    if (选择 == -1)
        选择 = engine::random(最小, 上限);
}

} // namespace

角色整局信息存储字典 更新完善数据返回(角色整局信息存储字典 进入数据)
{
    // A mouse match takes few cards and pays for none.
    const bool 免费 = 是鼠鼠记录(进入数据);
    int 目标数量 = 免费 ? 40 : 200;
    // The three lists run in parallel, one entry per card, and must grow together. A paying record
    // with 150 cards gets 50 more, while one with 200 or more stays as it is.
    while (进入数据.hqkplpj.size() < 目标数量) {
        进入数据.hqkpxfcb.add(免费 ? 0 : 100);
        进入数据.hqkplpj.add(-1);
        进入数据.hqkpjnj.add(-1);
    }
    for (int 阶段 = 0; 阶段 < 3; ++阶段)
        随机补全(进入数据.ywxz[阶段], 1, 3);
    // This hero leaves before equipment and tfsxz are drawn, so a -1 there remains.
    if (进入数据.jsmc == "克苏鲁之眼")
        return 进入数据;
    const auto& 图鉴 = *调用脚本::总督调用公共->装备遗物名称内容调用;
    const List<std::string>* 装备名称[] = {&图鉴.初级装备名称, &图鉴.高级装备名称, &图鉴.传说装备名称};
    for (int 阶段 = 0; 阶段 < 3; ++阶段) {
        随机补全(进入数据.zbxz[阶段], 0, 装备名称[阶段]->size());
        随机补全(进入数据.tfsxz[阶段], 1, 3);
    }
    return 进入数据;
}

NPC擂主 NPC擂主::抽取(VKR_角色属性总控& 总督)
{
    return {.NPC头像 = engine::random(1, 40),
        .NPC头像框 = engine::random(1, 3),
        .NPC随机名次 = engine::random(1, 3),
        .NPC玩家名称 = 总督.获取随机名称->获取随机游戏名称(),
        .NPC角色名称 = engine::pick(总督.玩家可以选择角色名称)};
}

角色整局信息存储字典 NPC擂主::补全或顶替(VKR_角色属性总控& 总督, 角色整局信息存储字典 擂主) const
{
    // The name "无" is the sign that nobody holds the seat; a record with any other name is only
    // completed.
    if (擂主.wjmc != "无")
        return 更新完善数据返回(std::move(擂主));
    总督.当前可用流派 = {0, 1, 2, 3, 4, 5, 6, 7};
    // The random record replaces the whole struct, so the stranger's name, place, hero and
    // portrait must be written after it.
    擂主 = 总督.返回完整的NPC随机信息();
    擂主.hqkpsjbsz = {0};
    擂主.wjmc = NPC玩家名称;
    擂主.bjpm = NPC随机名次;
    擂主.jsmc = NPC角色名称;
    擂主.tx = NPC头像;
    擂主.txk = NPC头像框;
    return 擂主;
}

void VKR_08_NEW擂台数据_战斗控制::created()
{
    engine::hide(*this); // comes and goes with the challenge window
    没有数据提示.active = 提示使用角色切换按钮.active = false;
    胜利宣言.limit = 最长宣言;
    for (int i = 0; i < 隐藏关闭角色立绘.size(); ++i)
        设置角色立绘显示关闭(false, i, "");
    擂台战斗按钮.active = 送擂按钮.active = 天梯战斗按钮.active = false;
}

void VKR_08_NEW擂台数据_战斗控制::玩家本日擂主可以使用数据及当日擂主基础数据传回(const 新版本挑战及擂主天梯数据返回& 擂主数据)
{
    存储擂台数据 = 擂主数据;
    写(没有数据提示, {"今天没有可以使用的对局数据", "You have no match record to use today"});
    胜利宣言.placeholder = 双语("胜利宣言", "Your victory speech");
    int 数据数量 = 擂主数据.zj_sjbh.size();
    // 显示擂主 reads this count further down to decide whether to offer a fight, so it has to be set
    // before that call.
    总督调用->玩家自身数据数量 = 数据数量;
    没有数据提示.active = 数据数量 == 0;
    玩家显示自身数据.active = 胜利宣言.active = 数据数量 > 0;
    提示使用角色切换按钮.active = 数据数量 >= 2;
    if (数据数量 == 0) {
        设置角色立绘显示关闭(false, 0, "");
    } else {
        当前使用的是数据编号几 = 0;
        显示自身数据();
    }
    总督调用->头像框选择状态恢复调用->显示擂主(擂主数据.lzsj);
    // A first number of -1, or none at all, means a vacant seat. The card is filled before 显示擂主
    // because the big portrait takes its hero from the card.
    if (擂主数据.lzsj.intsz.get(0, -1) != -1)
        调用NEW天梯赛玩法总控->更新擂主预制体内容(擂主数据.lzsj);
    else
        调用NEW天梯赛玩法总控->显示擂主席位(false);
    调用NEW天梯赛玩法总控->显示擂主();
    调用NEW天梯赛玩法总控->更新天梯赛预制体内容(擂主数据.ttsj, 总督调用->本局帐号信息.ttpm);
}

void VKR_08_NEW擂台数据_战斗控制::显示自身数据()
{
    const std::string& 角色 = 存储擂台数据.zj_jsmc[当前使用的是数据编号几];
    玩家显示自身数据.设置面板数据("", 存储擂台数据.zj_pm[当前使用的是数据编号几], 总督调用->本局帐号信息.ttpm, 角色, 0, 0,
        调用NEW天梯赛玩法总控->返回宠物(存储擂台数据.zj_cw[当前使用的是数据编号几]), 0, 双语("啊就这？", "Is that all?"));
    设置角色立绘显示关闭(true, 0, 角色);
}

void VKR_08_NEW擂台数据_战斗控制::玩家点击切换当前战斗角色()
{
    if (存储擂台数据.zj_sjbh.empty())
        return;
    // With three records the index runs 0, 1, 2 and back to 0. The check for an empty list above
    // also keeps the divisor from being zero.
    当前使用的是数据编号几 = (当前使用的是数据编号几 + 1) % 存储擂台数据.zj_sjbh.size();
    切换显示角色几();
}

void VKR_08_NEW擂台数据_战斗控制::切换显示角色几()
{
    玩家显示自身数据.出现动画.restart();
    显示自身数据();
}

// An empty name changes visibility only and keeps the former picture and texts, so a caller can
// bring a hidden portrait back without knowing its hero.
void VKR_08_NEW擂台数据_战斗控制::设置角色立绘显示关闭(bool 显示, int 编号几, const std::string& 角色名称)
{
    隐藏关闭角色立绘[编号几].active = 角色立绘显示内容[编号几].active = 显示;
    角色中文名称[编号几].active = 角色英文名称[编号几].active = 显示;
    if (角色名称.empty())
        return;
    const 角色信息& 信息 = 读取角色信息(角色名称);
    角色立绘显示内容[编号几].sprite = 信息.角色形象();
    角色中文名称[编号几].text = 信息.角色名称;
    角色英文名称[编号几].text = 信息.角色名称多语种.get(0);
}

int VKR_08_NEW擂台数据_战斗控制::自身数据编号() const { return 存储擂台数据.zj_sjbh[当前使用的是数据编号几]; }

void VKR_08_NEW擂台数据_战斗控制::询问擂主(挑战方式 方式)
{
    // Kept here because the server's consent arrives without it, and both the fight request and
    // 进入战斗页面 need it.
    本次方式 = 方式;
    擂台战斗按钮.interactable = 送擂按钮.interactable = false;
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LT_ZDPD", 总督调用->玩家登录账号ID));
}

void VKR_08_NEW擂台数据_战斗控制::服务器判定当前擂主可以战斗()
{
    总督调用->需要一定收到信息的服务器反馈(
        制作消息("Vkr_LT_PK", List<int>{自身数据编号(), 存储擂台数据.lzsj.intsz.get(0, -1), 本次方式, 总督调用->玩家登录账号ID}));
    restart(&VKR_08_NEW擂台数据_战斗控制::延迟3秒点击);
}

void VKR_08_NEW擂台数据_战斗控制::服务器判定当前不可以战斗() { restart(&VKR_08_NEW擂台数据_战斗控制::延迟3秒点击); }

void VKR_08_NEW擂台数据_战斗控制::服务器拒绝挑战()
{
    调用NEW天梯赛玩法总控->点击了返回选项();
    重新载入擂台();
}

void VKR_08_NEW擂台数据_战斗控制::重新载入擂台()
{
    弹出提示(双语("擂台有了变化，请重新选择。", "The ring has changed. Please choose again."));
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LT_SJ", 总督调用->游戏本局玩家名称));
}

void VKR_08_NEW擂台数据_战斗控制::点击挑战阶梯对手()
{
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_TT_PK", List<int>{自身数据编号(), 当前点击数据编号}));
    天梯战斗按钮.interactable = false;
    restart(&VKR_08_NEW擂台数据_战斗控制::延迟3秒点击);
}

// Frees all three buttons whichever one was pressed, so the arena and the ladder can share it.
engine::Routine VKR_08_NEW擂台数据_战斗控制::延迟3秒点击()
{
    co_await wait(3);
    擂台战斗按钮.interactable = 送擂按钮.interactable = 天梯战斗按钮.interactable = true;
}

void VKR_08_NEW擂台数据_战斗控制::擂台双方对战信息收到(const List<角色整局信息存储字典>& 对战数据传递)
{
    总督调用->擂台比赛模式 = 擂主赛;
    擂台自身数据 = 更新完善数据返回(对战数据传递[0]);
    擂台对手数据 = NPC擂主::抽取(*总督调用).补全或顶替(*总督调用, 对战数据传递[1]);
    restart(&VKR_08_NEW擂台数据_战斗控制::进入战斗页面);
}

void VKR_08_NEW擂台数据_战斗控制::天梯双方对战信息收到(const List<角色整局信息存储字典>& 对战数据传递)
{
    总督调用->擂台比赛模式 = 天梯赛;
    擂台自身数据 = 更新完善数据返回(对战数据传递[0]);
    擂台对手数据 = 更新完善数据返回(对战数据传递[1]);
    restart(&VKR_08_NEW擂台数据_战斗控制::进入战斗页面);
}

engine::Routine VKR_08_NEW擂台数据_战斗控制::进入战斗页面()
{
    auto& 页面 = *总督调用->擂台恢复到主页状态调用;
    页面.开始换景();
    co_await engine::wait_behind("sea waves", 页面.换景时长);
    页面.离开大厅开战(特殊战斗::挑战);
    // Taken after the scene change, so the wait does not count towards the reported duration.
    开始时间 = engine::real_now();
    // The mode is checked too, since 本次方式 keeps its value from the last arena question. Without
    // that check, a ladder fight after a 送擂 would be conceded as well.
    if (总督调用->擂台比赛模式 == 擂主赛 && 本次方式 == 送擂)
        restart(&VKR_08_NEW擂台数据_战斗控制::认输);
}

// Holds the concession back until the first arena's clock is running, then forces the defeat of
// its right-hand player.
engine::Routine VKR_08_NEW擂台数据_战斗控制::认输()
{
    auto& 时钟 = *总督调用->四个斗技场控制_计时等[0];
    co_await until([&] { return 时钟.开始计时; });
    时钟.右侧玩家->倒计时结束强制失败方阵亡();
}

void VKR_08_NEW擂台数据_战斗控制::战斗结束时间判定()
{
    结束时间 = engine::real_now();
    开始到结束一共经过了多少秒 = 结束时间 - 开始时间;
}

// Hero, player and speech go with a win.
void VKR_08_NEW擂台数据_战斗控制::上报胜利(const char* 类型, List<int> 数字)
{
    字体结合数字数组字典 内容{
        {存储擂台数据.zj_jsmc[当前使用的是数据编号几], 总督调用->游戏本局玩家名称, 胜利宣言.text}, std::move(数字)};
    总督调用->需要一定收到信息的服务器反馈(制作消息(类型, 内容));
}

void VKR_08_NEW擂台数据_战斗控制::擂主挑战胜利()
{
    战斗结束时间判定();
    总督调用->游戏胜利调用->设置VKR擂主胜利显示(挑战判定::擂主, int(开始到结束一共经过了多少秒));
    上报胜利("Vkr_LT_Win", {总督调用->玩家登录账号ID, 自身数据编号(), 存储擂台数据.zj_pm[当前使用的是数据编号几]});
}

void VKR_08_NEW擂台数据_战斗控制::擂主挑战失败()
{
    战斗结束时间判定();
    总督调用->游戏失败调用->设置VKR擂主失败显示(挑战判定::擂主, int(开始到结束一共经过了多少秒));
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LT_Lose", 自身数据编号()));
}

void VKR_08_NEW擂台数据_战斗控制::天梯挑战胜利()
{
    战斗结束时间判定();
    总督调用->游戏胜利调用->设置VKR擂主胜利显示(挑战判定::天梯, int(开始到结束一共经过了多少秒));
    int 对手排名 = 存储擂台数据.ttsj[当前点击数据几].intsz[对手数据::天梯排名];
    const int 原排名 = 总督调用->本局帐号信息.ttpm; // -1: not on the ladder yet
    // A win never worsens the rank: 10 beating 6 shows 6, while 3 beating 7 stays at 3. An
    // unranked player takes the opponent's rank, because the minimum with -1 would give -1.
    总督调用->游戏胜利调用->显示天梯排名(原排名 > 0 ? std::min(原排名, 对手排名) : 对手排名);
    上报胜利("Vkr_TT_Win",
        {总督调用->玩家登录账号ID, 自身数据编号(), 存储擂台数据.zj_cw[当前使用的是数据编号几],
            存储擂台数据.zj_pm[当前使用的是数据编号几], 总督调用->游戏本局玩家积分, 对手排名});
}

// Unlike an arena defeat, a ladder defeat sends no message from here.
void VKR_08_NEW擂台数据_战斗控制::天梯挑战失败()
{
    战斗结束时间判定();
    总督调用->游戏失败调用->设置VKR擂主失败显示(挑战判定::天梯, int(开始到结束一共经过了多少秒));
}
