/*
 * Offers a saved match for resuming or giving up. 初始数据设置 has to come first: it keeps the save and
 * its stage, from which 显示内容 fills the panel with either the hero selection (stage 1) or the
 * running match (stage 2). 进入回忆碎片页面 then brings the panel in and 回到主页面 takes it away. Resuming
 * restores the save into the controller and starts the routine for its stage, while giving up
 * deletes a casual save at once and leaves a ranked one to the server's answer.
 */
#include "match/resume_dialog.h"

#include "attributes/hero.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "hud/standings_bar.h"
#include "lobby/navigation.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "match/ranked_points.h"
#include "match/setup.h"
#include "modes/arena_master.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

using namespace engine;

namespace {

std::string 裁判名称(int 编号)
{
    switch (编号) {
    case 鼠裁判: return 双语("[Z]眉鼠眼", "[Z]Meishu");
    case 牛裁判: return 双语("牛裁", "Niu");
    case 兔裁判: return 双语("脱兔", "Tuotu");
    case 鸡裁判: return 双语("鸡总裁", "Ji");
    case 猪裁判: return 双语("亥猪！", "Hai Zhu");
    default: return "";
    }
}

bool 使用天璇(const 对局规则& 规则) { return 规则.当前道具使用情况[物品::天璇] >= 1; }

// The parts aren't padded with zeros: 3725 seconds read 1, 2 and 5.
std::string 战斗时间(int 秒)
{
    std::string 时 = std::to_string(秒 / 3600), 分 = std::to_string(秒 % 3600 / 60), 秒数 = std::to_string(秒 % 60);
    return 双语("战斗时间：" + 时 + "时" + 分 + "分" + 秒数 + "秒", "Time：" + 时 + ":" + 分 + ":" + 秒数 + "s");
}

} // namespace

VKR_00_记忆碎片调去界面控制::VKR_00_记忆碎片调去界面控制(Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    扣分提示设置.active = false;
    回忆圈圈特效展开.active = false;
    载入记忆碎片音效 = load<AudioClip>("音效/载入记忆碎片");
}

void VKR_00_记忆碎片调去界面控制::设置文字()
{
    constexpr Words 标题{"您有一份网络碎片..", "U have a piece of online fragment..", 45, 30};
    写(二阶段裁判text, {"裁判", "referee"});
    写(二阶段您有网络碎片text, 标题);
    写(您有一份网络碎片, 标题);
    写(返回text, {"返回", "Back"});
    写(放弃text, {"放弃", "Quit"});
    // The rules come from the save, the points from the player as he stands now. At 2000 points a
    // last place costs 50, with 天璇 75, and with the ox referee as well 75 - 25 = 50. The loss
    // never exceeds the points.
    const int 失分 = 放弃失分(总督调用->游戏本局玩家积分, {使用天璇(碎片.规则), 碎片.规则.牛模式()});
    扣分提示内容.text = 双语(fmt::format("放弃排位对局算最后一名：积分-{}，记一次逃跑，每日挑战结束，激活的道具也会失去。", 失分),
        fmt::format(
            "Quitting a ranked match counts as a last place and an escape: {} points are lost, and so are the items in use. "
            "It ends the daily challenge.",
            失分));
    写(确认放弃text, {"放弃", "Quit"});
    写(取消放弃text, {"返回", "Back"});
}

// It takes a few seconds, in which nothing else can be chosen.
void VKR_00_记忆碎片调去界面控制::显示载入中(bool 载入中)
{
    if (载入中)
        写(载入text, {"载入中..", "Loading.."});
    else
        写(载入text, {"载入..", "load.."});
    载入按钮.interactable = 放弃按钮.active = 返回按钮.active = !载入中;
}

void VKR_00_记忆碎片调去界面控制::初始数据设置(int 阶段, const 对局全貌& 对局)
{
    当前读取的碎片是阶段几 = 阶段;
    碎片 = 对局;
    一阶段几亿碎片显示.active = 阶段 == 1;
    二阶段记忆碎片显示.active = 阶段 == 2;
    显示内容();
}

void VKR_00_记忆碎片调去界面控制::显示内容()
{
    设置文字();
    for (int i = 0; i < 本局流派.size(); ++i)
        本局流派[i].设置流派显示(碎片.规则.当前可用流派[i]);
    if (当前读取的碎片是阶段几 == 1)
        显示选人信息();
    else
        显示对局信息();
}

void VKR_00_记忆碎片调去界面控制::显示对局信息()
{
    const int 裁判编号 = 碎片.规则.本轮裁判选择编号是几;
    裁判图片.sprite = 裁判像(裁判编号);
    const std::string 裁判 = 裁判名称(裁判编号);
    const auto& 记录 = 碎片.玩家[0];
    // The saved count is one behind the round shown: 4 reads as round 5.
    std::string 积分 = std::to_string(记录.jsjf), 回合 = std::to_string(碎片.战局.当前战斗回合数 + 1);
    碎片存储内容.text = 双语("玩家积分：", "Player Points：") + 积分 + 双语("\n裁判：", "\nReferee：") + 裁判 + "\n"
        + 战斗时间(碎片.每局.游戏时长简化) + 双语("\n当前回合：第" + 回合 + "回合", "\nRound：" + 回合);
    更新自身外观(*总督调用, 碎片.战况[0]);
    匹配头像设置.更新简化面板数据信息(碎片.战况[0], 0, false);
    const auto& 角色 = 读取角色信息(记录.jsmc);
    角色大头贴.sprite = 角色.角色形象大头();
    存储角色SP.reset(&角色.角色Spine);
}

void VKR_00_记忆碎片调去界面控制::显示选人信息()
{
    // Indexed by the number of cards shown. For a count with an empty entry the loop at the end
    // moves nothing.
    static const std::vector<float> 各数量位置[5] = {{}, {0}, {}, {-500, 0, 500}, {-765, -270, 225, 720}};
    std::vector<VKR_进入游戏选人模块控制*> 显示卡牌;
    for (int i = 0; i < 一阶四个卡牌设置.size(); ++i) {
        auto& 卡牌 = 一阶四个卡牌设置[i];
        const auto& 角色 = 碎片.选人.当前选人角色名称是[i];
        卡牌.active = !角色.empty();
        if (角色.empty())
            continue;
        卡牌.设置角色卡牌信息(角色, 1, false);
        卡牌.召唤调整.active = false; // for it there is no room below the heading
        显示卡牌.push_back(&卡牌);
    }
    const auto& 位置 = 各数量位置[显示卡牌.size()];
    for (std::size_t i = 0; i < 位置.size(); ++i)
        显示卡牌[i]->position.x = 位置[i];
}

void VKR_00_记忆碎片调去界面控制::进入回忆碎片页面()
{
    if (active) // an impatient player presses again during its entrance
        return;
    显示内容(); // the language may have changed since the save was read
    显示载入中(false);
    总督调用->擂台恢复到主页状态调用->active = false;
    点击声(0.7f);
    hide(*玩家属性设置隐藏);
    hide(*总督调用->常规导航隐藏显示控制等, 0.2);
    tween(*银河背景).move_z(150, 0.5);

    // Whatever animation is left from an earlier exit would work against the entrance, so it is
    // stopped before the start values are set.
    kill_tweens(*this);
    alpha = 0;
    active = true;
    position = {750, -300, -2000};
    tween(*this).move({}, 0.5).then([this] {
        碎裂动画.on = true;
        碎裂动画.strength = 0.15f;
        tween(碎裂动画).value(&碎裂动画.strength, 0, 0.5).delay(0.3).then([this] { 碎裂动画.on = false; });
        show(*this, 0.2);
        ignore_double_click(放弃按钮); // it lies where the start button was, and gives a training match up unasked
        回忆圈圈特效展开.active = true;
        回忆圈圈特效展开.play();
    });
}

void VKR_00_记忆碎片调去界面控制::回到主页面(bool UI)
{
    总督调用->擂台恢复到主页状态调用->active = true;
    点击声(0.7f);
    show(*玩家属性设置隐藏, 0.5);
    if (UI)
        show(*总督调用->常规导航隐藏显示控制等, 0.2);
    tween(*银河背景).move_z(0, 0.5);
    kill_tweens(*this);
    hide(*this);
    碎裂动画.on = false;
    回忆圈圈特效展开.active = false;
    扣分提示设置.active = false;
    active = false;
}

void VKR_00_记忆碎片调去界面控制::扣分提示()
{
    // A ranked match asks first, a casual one goes at once. 删除存档 already leaves through
    // 回到主页面(false), which doesn't bring the navigation back; the second call, with true, does.
    if (!碎片.规则.匹配模式) {
        扣分提示设置.active = true;
        return;
    }
    删除记忆外部显示修正->关闭输入角色框();
    删除存档();
    回到主页面(true);
}

void VKR_00_记忆碎片调去界面控制::取消放弃() { 扣分提示设置.active = false; }

void VKR_00_记忆碎片调去界面控制::选择放弃排位存档()
{
    // The escape and the end of the daily challenge are booked here at once, but the points aren't
    // touched. The message names 天璇 and the ox referee because the loss depends on both.
    auto& 总控 = *总督调用;
    ++总控.玩家当前逃跑次数;
    总控.本局帐号信息.pwjlcs = 总控.本局帐号信息.pwlscs = 0;
    // The answer brings the points and deletes the save: who closes the game before it still has the match.
    总控.需要一定收到信息的服务器反馈(
        制作消息("Vkr_FQCD", List<int>{总控.玩家登录账号ID, 使用天璇(碎片.规则), 碎片.规则.牛模式()}));
    回到主页面(true); // the lobby is nothing without its navigation
}

void VKR_00_记忆碎片调去界面控制::删除存档()
{
    回到主页面(false);
    总督调用->存档读档数据调用->删除存档();
    轻点击声();
    haptic(Tap::medium);
}

void VKR_00_记忆碎片调去界面控制::载入存档信息()
{
    // The save is restored before either routine starts, since both carry on from the controller's
    // state.
    总督调用->存档读档数据调用->恢复存档(当前读取的碎片是阶段几);
    显示载入中(true);
    播放讲解(载入记忆碎片音效, 0.5f);
    if (当前读取的碎片是阶段几 == 1)
        start(&VKR_00_记忆碎片调去界面控制::进入选择角色或裁判页面);
    else
        start(&VKR_00_记忆碎片调去界面控制::进入战斗页面);
    hide(*总督调用->常规导航隐藏显示控制等, 0.2);
    // Keeps the lobby page from taking input while the routine waits. 进入战斗页面 turns this on again
    // before it deactivates the page.
    整个登录页面隐藏->takes_input = false;
}

Routine VKR_00_记忆碎片调去界面控制::进入选择角色或裁判页面()
{
    总督调用->玩家进入选人画面读档();
    // The panel with its loading text stays until this wait is over; only then are the pages
    // swapped.
    co_await engine::wait_behind("smear", 3);
    hide(*整个登录页面隐藏); // the selection lies below it
    show(*选择页面UI显示关闭);
    active = false;
}

Routine VKR_00_记忆碎片调去界面控制::进入战斗页面()
{
    hide(*游戏内的操作UI隐藏显示);
    co_await engine::wait_behind("smear", 3);
    show(*游戏内的操作UI隐藏显示, 0.5);
    整个登录页面隐藏->takes_input = true; // for when the lobby comes back
    整个登录页面隐藏->active = false;
    总督调用->进入初始界面_设置初始界面(true, 0);
    总督调用->存档读档数据调用->存档触发调用(); // under the identifier that the server has just been told
    active = false;
}
