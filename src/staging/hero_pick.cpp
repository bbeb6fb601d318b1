/*
 * Deals hero cards, lets the player redeal, read details and pick one, and hands the choice on to
 * the match. 开始赋与角色 is the way in: it resets the page, then deals anew or rebuilds the hand from
 * the saved names and counters. Confirming a card may first lead through the choice of a
 * limit-break card; then an offline game goes on to the referee at once, a room only after all its
 * players have chosen. Confirming the referee closes the page and starts the show. The names and
 * redeal counts are kept in the central object, so that a resumed game can pick them up.
 */
#include "staging/hero_pick.h"

#include "attributes/hero.h"
#include "attributes/hero_texts.h"
#include "engine/motions.h"
#include "lobby/dipper_items.h"
#include "lobby/navigation.h"
#include "lobby/rank_tiers.h"
#include "match/controller.h"
#include "match/hub.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "net/room_sync.h"
#include "staging/camera.h"
#include "ui_text/feedback.h"
#include "ui_text/guide/guide.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

#include <fmt/format.h>

#include <algorithm>

using engine::tween;

namespace {

// Heroes whose summoner cards call something of their own.
struct 召唤说明 {
    const char* 角色;
    Words 说明;
};
constexpr 召唤说明 召唤说明表[] = {
    {"机统", {"  调整为召唤机械奴仆", "Adjust to summon mechanical servants"}},
    {"鹿大师", {"  调整为召唤木桩", "Adjust to summon wooden stakes"}},
    {"史莱姆王", {"  调整为召唤史莱姆", "Adjust to summon slimes"}},
    {"骑士长", {"  调整为召唤骑士团", "Adjust to summon the knight order"}},
};

} // namespace

void VKR_进入游戏选人模块控制::created()
{
    选中隐藏显示效果.alpha = 0;
    for (auto& 一张 : 选中效果演示)
        一张.send_to_back(); // the sheet that turns furthest lies lowest
}

// Fills a card both for a new deal and for a restored one. The name stored here is what the page
// later takes as the player's choice.
void VKR_进入游戏选人模块控制::设置角色卡牌信息(const std::string& 角色, int 玩家评级, bool 是锁定吗)
{
    边框设置.material = {位置几 == 3 ? "VIP" : 是锁定吗 ? "锁定" : ""};
    当前卡牌角色名称 = 角色;

    被动技能图片.sprite = 技能图标调用->图片返回(角色, 1);
    大招技能图片.sprite = 技能图标调用->图片返回(角色, 2);
    被动技能简介.text = 技能图标调用->技能简介解释返回(角色, 1);
    大招技能简介.text = 技能图标调用->技能简介解释返回(角色, 2);
    constexpr int 四行字数 = 100; // a longer passive gets a taller plate, and the name makes room
    // Counted without markup tags; a text of exactly 100 units still gets the normal plate.
    被动技能图片.state = 被动技能简介.state = 角色名称.state =
        engine::utf16_length(engine::without_tags(被动技能简介.text)) > 四行字数 ? "wordy" : "";

    const 角色信息& 信息 = 读取角色信息(角色);
    int 第一流派 = 信息.VKR_推荐流派代号[0], 第二流派 = 信息.VKR_推荐流派代号[1];
    推荐流派设置01.设置流派显示(第一流派);
    // A second school of -1 means there is none: the only badge sits in the middle, while two
    // stand at -70 and 70.
    推荐流派设置01.position = {第二流派 == -1 ? 0.0f : -70.0f, 320, 0};
    推荐流派设置02.active = 第二流派 != -1;
    if (推荐流派设置02.active) {
        推荐流派设置02.设置流派显示(第二流派);
        推荐流派设置02.position = {70, 320, 0};
    }

    写(被动text, {"被动", "Pssv"});
    写(大招text, {"大招", "ult"});
    被动技能简介.font_size = 大招技能简介.font_size = 双语(30.0f, 25.0f);
    角色名称.text = 当前语言() == 1 ? 信息.角色名称多语种[0] : 信息.角色名称;
    角色名称.font_size = 双语(45.0f, 35.0f);
    角色名称.position = {双语(170.0f, 0.0f), 240, 0};
    角色名称.size = {双语(55.0f, 280.0f), 280}; // so narrow that a Chinese name stands upright

    // Off unless the table has a row for this hero, because the same card shows another hero after
    // each deal.
    召唤调整.active = false;
    召唤调整内容.font_size = 双语(30.0f, 22.0f);
    for (const 召唤说明& row : 召唤说明表)
        if (row.角色 == 角色) {
            召唤调整.active = true;
            写(召唤调整内容, row.说明);
        }

    选择角色卡牌头像.sprite = 英雄头像(角色);
    角色立绘.sprite = 信息.角色形象();
    // A rating of 1 leaves the first star normal and marks the others as missing.
    for (int i = 0; i < 当前角色星级评价.size(); ++i)
        当前角色星级评价[i].state = i < 玩家评级 ? "" : "missing";
}

void VKR_进入游戏选人模块控制::点击了自身选择()
{
    engine::haptic(engine::Tap::light);
    播放界面音效("音效/选择角色", 0.7f);
    state = "chosen";
    tween(*this).scale(1.04f, 0.2);
    展开装饰(5);
    tween(选中隐藏显示效果).fade(0.75f, 0.25);
    选择角色卡牌头像.sprite = 英雄头像(当前卡牌角色名称 + "选中");
}

void VKR_进入游戏选人模块控制::取消自身选择()
{
    state.clear();
    tween(*this).scale(1, 0.2);
    展开装饰(0);
    tween(选中隐藏显示效果).fade(0, 0.25);
    // The page is also reset before the first deal, when a card has no hero yet.
    if (!当前卡牌角色名称.empty())
        选择角色卡牌头像.sprite = 英雄头像(当前卡牌角色名称);
}

void VKR_进入游戏选人模块控制::展开装饰(float 每张角度)
{
    // Sheet i turns to i + 1 times the angle, and later sheets take longer: at 5 degrees the third
    // goes to 15 in 0.65 s. An angle of 0 folds the fan again.
    for (int i = 0; i < 选中效果演示.size(); ++i) {
        engine::kill_tweens(选中效果演示[i]);
        tween(选中效果演示[i]).rotate(每张角度 * float(i + 1), 0.25 + 0.2 * i);
    }
}

void VKR_设置玩家当前段位等级通用::设置玩家积分()
{
    const auto& 段位 = *总督调用->返回段位图片及内容;
    int 积分 = 总督调用->游戏本局玩家积分;
    // The sub-rank counts from 0, so 0 is shown as LV.1.
    段位等级名称.text = fmt::format("{} LV.{}", 段位.返回段位名称(积分), 段位.返回小段位等级(积分) + 1);
    段位等级图片.sprite = 段位.返回段位图片(积分);
}

void VKR_选人页面总控制::created()
{
    for (int k = 0; k < 角色模块.size(); ++k) {
        角色模块[k].位置几 = k;
        角色模块[k].on_click = [this, k] { 玩家选择了位置几(k); };
    }
    for (int k = 0; k < 本局可用流派显示.size(); ++k) {
        破限卡下回合操作提示.流派调用[k] = 本局可用流派显示[k];
        本局可用流派显示[k].on_click = [this, k] { 破限卡下回合操作提示.点击选人界面流派介绍解释(k); };
    }
    破限卡下回合操作提示.确认按钮 = 坡限卡确认;
    engine::set_wobble(选择按钮动画);
    当前道具次数.font_size = 20; // the stock in brackets is marked up against this size
    进入裁判选择阶段界面.选人页面关闭 = 选人内容;
    进入裁判选择阶段界面.确认按钮.on_click = [this] {
        // The referee is settled first, because the next call closes this page and moves on to the
        // match.
        进入裁判选择阶段界面.点击确认按钮();
        玩家点击确定选择角色();
    };
    整个登录页面隐藏.active = false;
    hide(*this); // whoever opens it shows it
}

// On a resume, 可以存档判定 tells how far the match had got: 1 is still picking, 2 is already running.
// In a new game the number of cards must be set before the deal, which reads it.
void VKR_选人页面总控制::开始赋与角色(bool 是读档)
{
    auto& 总督 = *像总控台赋予本地玩家数值;
    if (是读档 && 总督.可以存档判定 == 2)
        return; // back into a running match: nothing is picked, and its setup draws the identifier
    初始化页面();

    if (!是读档) {
        // Assigns only the base part 选人状态, so the rest of the object keeps its values.
        static_cast<选人状态&>(总督) = {};
        // The deal below spends one at once: a normal player starts with 2, gets a hand and sees
        // 1/1 on the button.
        刷新次数 = 是GM ? 3 : 2; // the first deal takes one
        初始刷新次数 = 刷新次数 - 1;
        总督.当前选人剩余刷新次数是 = {初始刷新次数, 初始刷新次数};
        是GM || 总督.本局帐号信息.vip >= 1 ? 设置成四选一() : 设置成三选一();
        刷新角色选择();
    } else if (总督.可以存档判定 == 1) {
        总督.当前选人角色名称是[3].empty() ? 设置成三选一() : 设置成四选一(); // VIP may have begun or ended since the deal
        刷新次数 = 总督.当前选人剩余刷新次数是[0];
        初始刷新次数 = 总督.当前选人剩余刷新次数是[1];
        读档设置当前卡片选择角色();
    }

    显示本局流派();
    总督.存档读档数据调用->更换标识符();
    总督.可以存档判定 = 总督.是联网() ? 0 : 1; // a room cannot wait for anybody to come back
    // The server hears of this identifier now: a save that carries only the old one would be thrown away at the next login.
    总督.存档读档数据调用->存档触发调用();
}

void VKR_选人页面总控制::显示本局流派()
{
    for (int k = 0; k < 本局可用流派显示.size(); ++k) {
        本局可用流派显示[k].设置流派显示(像总控台赋予本地玩家数值->当前可用流派[k]);
        本局流派名称[k].text = 本局可用流派显示[k].当前该流派是;
    }
}

void VKR_选人页面总控制::初始化页面()
{
    写(提示其他玩家选择, {"等待其他玩家确认选择..", "Waiting for other players to confirm their choices..", 70, 45});
    写(破限选择text, {"定了！", "Done！"});
    写(破限重选text, {"重选", "reselect"});
    刷新按钮内容.font_size = 双语(35.0f, 25.0f);
    写(段位text, {"段位", "rank"});
    写(选择破限卡提示text, {"请任选2个流派组合一张【破限卡】", "Please choose any 2 schools to combine a [Limit-Breaking Card]"});
    写(本局流派text, {"本局流派", "Current Game Build"});
    写(确认text, {"确认", "Pick", 50, 40});
    写(详情text, {"详情", "Details", 50, 40});

    // A closing fade still under way would otherwise end by switching off the page that has just
    // opened.
    engine::kill_tweens(整个登录页面隐藏);
    整个登录页面隐藏.active = true;
    整个登录页面隐藏.alpha = 1;
    整个登录页面隐藏.takes_input = true;
    tween(整个登录页面隐藏).move_y(0, 0.5);
    engine::kill_tweens(选人内容);
    选人内容.alpha = 1;
    选人内容.takes_input = true;
    进入裁判选择阶段界面.active = false;

    提示其他玩家选择.active = false;
    选择破限卡提示text.active = 坡限卡确认.active = 破限卡重选.active = false;
    破限卡下回合操作提示.初始化();
    移动流派显示位置.position = {-50, -100, 0};
    隐藏卡牌.active = 隐藏卡牌.takes_input = 隐藏按钮.active = true;
    选择按钮.active = false;
    // 读档设置当前卡片选择角色 relies on this when it puts an already confirmed hero into the selected slot.
    现在选择的是位置几 = 0;
    for (auto& 卡牌 : 角色模块)
        卡牌.取消自身选择();

    auto& 导航 = *像总控台赋予本地玩家数值->常规导航隐藏显示控制等;
    tween(导航).fade(0, 0.5);
    导航.takes_input = false;
    卡牌初始位置 = {};
    设置玩家积分状况.设置玩家积分();
}

void VKR_选人页面总控制::设置成四选一()
{
    当前是四选一 = true;
    摆放卡牌({{{{-850, -100}, {-300, -100}, {250, -100}, {800, -100}}}});
}

void VKR_选人页面总控制::设置成三选一()
{
    当前是四选一 = false;
    // The fourth position is a filler, as 摆放卡牌 switches that card off.
    摆放卡牌({{{{-700, -100}, {0, -100}, {700, -100}, {0, 0}}}});
    if (像总控台赋予本地玩家数值->游戏本局玩家积分 <= 1000
        && 像总控台赋予本地玩家数值->调用出新手提示星月->当前主页面内容 == "首次进入排位")
        start(&VKR_选人页面总控制::延迟引导提示);
}

void VKR_选人页面总控制::摆放卡牌(const engine::Array<engine::Vec3, 4>& 位置)
{
    卡牌初始位置 = 位置;
    for (int k = 0; k < 角色模块.size(); ++k)
        角色模块[k].position = 位置[k];
    角色模块[3].active = 当前是四选一;
    if (展开还是关闭详情) // left open in the last match; they close once each card has its place in this one
        点击详情();
}

engine::Routine VKR_选人页面总控制::延迟引导提示()
{
    co_await wait(0.5);
    if (!进入裁判选择阶段界面.active) // who is quicker has chosen
        像总控台赋予本地玩家数值->调用出新手提示星月->主页状态更新提示内容("首次角色选择提示");
}

int VKR_选人页面总控制::刷新消耗() const { return 道具用量(像总控台赋予本地玩家数值->游戏本局玩家积分); }

// Free deals are used first. When none is left, one more can be paid for with the item; 选择角色道具刷新次数
// is then 1 and the button stays off. A normal player thus sees at most three hands: the first, a
// free one and a paid one.
void VKR_选人页面总控制::刷新角色选择()
{
    auto& 总督 = *像总控台赋予本地玩家数值;
    点击声(0.7f);
    if (刷新次数 == 0 && 总督.选择角色道具刷新次数 == 0) {
        总督.需要一定收到信息的服务器反馈(制作消息("Vkr_DJ_XH", engine::List<int>{总督.玩家登录账号ID, 物品::天枢, 刷新消耗()}));
        总督.选择角色道具刷新次数 = 1;
    }
    if (刷新次数 > 0)
        总督.当前选人剩余刷新次数是[0] = --刷新次数;
    更新当前刷新状态();
    刷新按钮.interactable = false; // a second press must not pay for another deal before this one is seen
    after(0.7, &VKR_选人页面总控制::更新当前刷新状态);

    更新可选角色();
    for (int k = 0; k < (当前是四选一 ? 4 : 3); ++k) {
        std::string 角色 = 抽取角色();
        int 锁定 = 总督.当前道具使用情况[物品::玉衡];
        // 玉衡 holds 锁定偏移 plus the index of the locked hero, so a smaller value means no lock. It
        // applies to the first card alone, which keeps its hero through a redeal as long as the
        // value stands.
        bool 是锁定 = k == 0 && 锁定 >= 锁定偏移;
        if (是锁定)
            角色 = 总督.玩家可以选择角色名称[锁定 - 锁定偏移];
        // Out of the pool, so no later card of this hand repeats it; this covers the locked hero
        // too.
        可以选择的角色范围.remove(角色);
        总督.当前选人角色名称是[k] = 角色;
        角色模块[k].设置角色卡牌信息(角色, 1, 是锁定);
    }
    if (总督.选择角色道具刷新次数 > 0) // an item has paid for this deal, so whatever ends the game, it stays
        总督.存档读档数据调用->存档触发调用();
}

void VKR_选人页面总控制::更新可选角色()
{
    auto& 总督 = *像总控台赋予本地玩家数值;
    auto 在本局 = [&](int 流派) { return std::ranges::find(总督.当前可用流派, 流派) != 总督.当前可用流派.end(); };
    可以选择的角色范围.clear();
    for (int i = 0; i < 总督.玩家可以选择角色名称.size(); ++i) {
        // While 匹配模式 is on, the list of barred heroes is ignored here.
        if (!总督.匹配模式 && 总督.当前禁用角色编号.contains(i))
            continue;
        const std::string& 角色 = 总督.玩家可以选择角色名称[i];
        const engine::List<int>& 推荐 = 读取角色信息(角色).VKR_推荐流派代号;
        bool 第二合适 = 推荐[1] == -1 || 在本局(推荐[1]);
        // Normally each recommended school must be in play; with 解锁祈福模式 one fitting school is
        // enough. A missing second school counts as fitting, so a hero with schools 3 and -1 is
        // left out normally when 3 is not in play, but is let in by that mode.
        if (总督.解锁祈福模式 ? 在本局(推荐[0]) || 第二合适 : 在本局(推荐[0]) && 第二合适)
            可以选择的角色范围.add(角色);
    }
    if (总督.解锁祈福模式) {
        if (总督.是联网())
            可以选择的角色范围.remove("黛丝");
        可以选择的角色范围.remove("克苏鲁之眼");
    }
}

// Few schools may suit few heroes: then the deal goes on with those of other schools, and at last with locked ones.
std::string VKR_选人页面总控制::抽取角色()
{
    auto& 总督 = *像总控台赋予本地玩家数值;
    // A pass adds heroes only if the pool is empty when it starts: the first takes those not
    // barred, the second the barred ones too. Names still in the hand are skipped, and during a
    // redeal these include old cards not yet replaced.
    for (bool 含未解锁 : {false, true}) {
        if (!可以选择的角色范围.empty())
            break;
        for (int i = 0; i < 总督.玩家可以选择角色名称.size(); ++i) {
            const std::string& 角色 = 总督.玩家可以选择角色名称[i];
            bool 已发出 = std::ranges::find(总督.当前选人角色名称是, 角色) != 总督.当前选人角色名称是.end();
            if (!已发出 && (含未解锁 || !总督.当前禁用角色编号.contains(i)))
                可以选择的角色范围.add(角色);
        }
    }
    return engine::pick(可以选择的角色范围);
}

// Three cases: free deals left, none left but the item not yet used, or both used up. The button
// works in the first, in the second only if the stock covers the cost, and not in the last.
void VKR_选人页面总控制::更新当前刷新状态()
{
    auto& 总督 = *像总控台赋予本地玩家数值;
    const auto& 词语 = 调用脚本::翻译共用->局外类型内容整合;
    bool 可用道具 = 刷新次数 <= 0 && 总督.选择角色道具刷新次数 == 0;
    int 拥有 = 总督.玩家道具数量[物品::天枢], 消耗 = 刷新消耗();

    道具消耗提示.active = 可用道具;
    刷新按钮.interactable = 刷新次数 > 0 || (可用道具 && 拥有 >= 消耗);
    if (刷新次数 > 0) {
        刷新按钮内容.text = fmt::format("{}{}/{}", 词语[12], 刷新次数, 初始刷新次数);
    } else if (可用道具) {
        刷新按钮内容.text = 词语[拥有 >= 消耗 ? 14 : 15];
        当前道具次数.text =
            fmt::format("X{}  <size=16><color={}>({})</color></size>", 消耗, 拥有 >= 消耗 ? "#83FF69" : "#FF676B", 拥有);
    } else {
        刷新按钮内容.text = 词语[13];
    }
}

// The saved names tell how far the player had come. With a second name present the hand is laid
// out as it was, without a draw or a payment.
void VKR_选人页面总控制::读档设置当前卡片选择角色()
{
    auto& 总督 = *像总控台赋予本地玩家数值;
    if (总督.当前选人角色名称是[1].empty()) { // the hero was already confirmed
        角色模块[现在选择的是位置几].当前卡牌角色名称 = 总督.当前选人角色名称是[0];
        // 点击后开始选择裁判了 writes jsmc, and in this mode it comes after the limit-break card. A
        // different name there means that step is still open.
        if (总督.破限玩法 && 总督.玩家全局信息存储[0].jsmc != 总督.当前选人角色名称是[0])
            return 玩家点击角色卡确认选择(); // but no limit-break card yet
        engine::kill_tweens(选人内容);
        选人内容.alpha = 0;
        选人内容.takes_input = false;
        进入裁判选择阶段界面.开始选择裁判();
        return;
    }
    点击声(0.7f);
    更新当前刷新状态();
    // The lock is worked out by the same test as in 刷新角色选择; the two must stay alike, or a restored
    // card would lose its locked border.
    for (int k = 0; k < (当前是四选一 ? 4 : 3); ++k)
        角色模块[k].设置角色卡牌信息(总督.当前选人角色名称是[k], 1, k == 0 && 总督.当前道具使用情况[物品::玉衡] >= 锁定偏移);
}

void VKR_选人页面总控制::玩家选择了位置几(int 位置几)
{
    现在选择的是位置几 = 位置几;
    // All cards are put down first, so one stays raised whichever was chosen before.
    for (auto& 卡牌 : 角色模块)
        卡牌.取消自身选择();
    角色模块[位置几].点击了自身选择();
    选择按钮.active = true;
    选择按钮.alpha = 0;
    tween(选择按钮).fade(1, 0.25);
    选择按钮动画.restart();
}

void VKR_选人页面总控制::点击详情()
{
    auto& 选中卡牌 = 角色模块[现在选择的是位置几];
    展开还是关闭详情 = !展开还是关闭详情;
    刷新按钮.active = !展开还是关闭详情;
    // Off until the card has finished its slide, so a second press cannot turn it back halfway.
    // Both branches must switch it on again at the end.
    详情按钮.interactable = false;
    if (展开还是关闭详情) {
        展示具体内容.设置显示内容(选中卡牌.当前卡牌角色名称);
        播放界面音效("音效/点击详情", 0.7f);
        for (auto& 卡牌 : 角色模块)
            if (&卡牌 != &选中卡牌) {
                tween(卡牌).fade(0, 0.2);
                // A click on a faded card would change the selected slot, and closing the details
                // would then move the wrong card back.
                卡牌.takes_input = false;
            }
        tween(选中卡牌).move_x(-850, 0.35).then([this] {
            写(详情text, {"返回选人", "Back", 50, 40});
            详情按钮.interactable = true;
        });
    } else {
        展示具体内容.关闭内容显示();
        点击声(0.7f);
        tween(选中卡牌).move_x(卡牌初始位置[现在选择的是位置几].x, 0.35).then([this] {
            写(详情text, {"详情", "Details", 50, 40});
            for (auto& 卡牌 : 角色模块) {
                tween(卡牌).fade(1, 0.2);
                卡牌.takes_input = true;
            }
            详情按钮.interactable = true;
        });
    }
}

void VKR_选人页面总控制::玩家点击角色卡确认选择()
{
    像总控台赋予本地玩家数值->当前选人角色名称是 = {
        {{角色模块[现在选择的是位置几].当前卡牌角色名称}}}; // an empty second name marks a confirmed hero
    if (!像总控台赋予本地玩家数值->破限玩法) {
        点击后开始选择裁判了();
        return;
    }
    选择破限卡提示text.active = 坡限卡确认.active = 破限卡重选.active = true;
    破限卡下回合操作提示.进入破限回合开始选择();
    tween(移动流派显示位置).move_y(-220, 0.5);
    隐藏卡牌.active = 隐藏按钮.active = false;
}

// Offline the referee page opens at once. In a room the choice is sent and the page waits until
// OL_所有玩家都确认了角色选择和破限卡选择 is called.
void VKR_选人页面总控制::点击后开始选择裁判了()
{
    auto& 总督 = *像总控台赋予本地玩家数值;
    const std::string& 角色 = 角色模块[现在选择的是位置几].当前卡牌角色名称;
    总督.玩家全局信息存储[0].jsmc = 角色;
    if (!总督.是联网()) {
        进入裁判选择阶段界面.开始选择裁判();
    } else {
        const 房间选人 选择{
            {{总督.游戏本局玩家名称, 角色},
                {总督.OL_当前房间号, 总督.玩家登录账号ID, 总督.破限卡流派[0], 总督.破限卡技能几[0], 总督.破限卡增加等级[0]}},
            总督.当前战斗激活宠物};
        总督.网络信息传递模块->房间往来调用->发送(制作消息("OL_JSXZ", 选择), false);
        等待其他玩家();
    }
}

// The room holds this hero and this card now, so nothing may change them any more.
void VKR_选人页面总控制::等待其他玩家()
{
    提示其他玩家选择.active = true;
    坡限卡确认.active = 破限卡重选.active = 选择破限卡提示text.active = 隐藏按钮.active = false;
    隐藏卡牌.takes_input = false;
    破限卡下回合操作提示.结束破限回合();
}

void VKR_选人页面总控制::OL_所有玩家都确认了角色选择和破限卡选择()
{
    像总控台赋予本地玩家数值->OL_返回裁判编号 = 鸡裁判;
    进入裁判选择阶段界面.开始选择裁判();
}

void VKR_选人页面总控制::玩家点击确定选择角色()
{
    auto& 总督 = *像总控台赋予本地玩家数值;
    // Written here as well, because a game resumed after the hero was confirmed gets here without
    // passing 点击后开始选择裁判了.
    总督.玩家全局信息存储[0].jsmc = 角色模块[现在选择的是位置几].当前卡牌角色名称;
    // std::exchange sets the flag and returns its old value, so the opponents are drawn on the
    // first pass only.
    if (!std::exchange(总督.对手已就位, true)) // not again when a match is resumed here
        总督.随机AI_NPC设定();
    // Input goes off before the fade, so the page cannot be confirmed again while it is still
    // visible.
    整个登录页面隐藏.takes_input = false;
    tween(整个登录页面隐藏).fade(0, 0.25).then([this] { 整个登录页面隐藏.active = false; });
    镜头切换调用->切换到初始角色进入场景界面();
    总督.玩家点击选择角色();
}
