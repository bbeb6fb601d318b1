/*
 * Drives the entrance show with routines that run on fixed waits. The panel's routine is the
 * clock: it counts through the matching text, tells the stage to call in the heroes, later sends
 * the local one off and at last opens the main page. The stage passes the call to its places, and
 * each place delays itself by its order. 初始角色情况设置 has to run before the heroes are called, because
 * it gives each place its hero.
 */
#include "staging/entrance.h"

#include "attributes/hero.h"
#include "engine/motions.h"
#include "lobby/rank_tiers.h"
#include "match/controller.h"
#include "staging/taunt_table.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::tween;

void VKR_01_角色进厂特效展示::created()
{
    engine::set_pop_up(显示角色积分状态);
    engine::set_short_showing(战前对话框, 2.5f);
    engine::set_swing(玩家提示指针, 8, 0.4f);
    影子.active = 角色.active = 玩家UI.active = 评分卡.active = false;
}

void VKR_01_角色进厂特效展示::初始状态设置(
    const std::string& 玩家, const std::string& 角色名, int 匹配玩家当时积分, int vip, int 角色评分, bool 显示评分)
{
    是否显示评分 = 显示评分;
    VIP等级 = vip;
    // A rating below 30 is replaced by a random one from 30 to 50, so 12 may show as 41; higher
    // ones are kept.
    该角色服务器评分 = 角色评分 < 30 ? engine::random(30, 50) : 角色评分;

    导入信息 = &读取角色信息(角色名);
    for (engine::Skeleton* 形象 : {&影子, &角色}) {
        形象->reset(&导入信息->角色Spine);
        形象->active = false;
    }
    玩家UI.active = 评分卡.active = false;
    玩家名称.text = 玩家;
    设置玩家积分(匹配玩家当时积分);
}

void VKR_01_角色进厂特效展示::设置玩家积分(int 积分)
{
    const auto& 段位 = *总督调用->返回段位图片及内容;
    int 小段位 = 段位.返回小段位等级(积分);
    // Sub-rank 0 has no number and reads 初阶, while 2 reads LV.2.
    段位等级名称.text = 段位.返回段位名称(积分) + (小段位 ? " LV." + std::to_string(小段位) : 双语(" 初阶", " Novice"));
    段位等级图片.sprite = 段位.返回段位图片(积分);
}

void VKR_01_角色进厂特效展示::召唤角色入场() { start(&VKR_01_角色进厂特效展示::召唤入场演绎); }
void VKR_01_角色进厂特效展示::主角退场() { start(&VKR_01_角色进厂特效展示::主角退场演绎); }

engine::Routine VKR_01_角色进厂特效展示::召唤入场演绎()
{
    co_await wait(2);
    // Heroes start 0.4 s apart: position 0 after 2 s, position 7 after 2 + 2.8 = 4.8 s. The light
    // then runs 0.3 s ahead of the figure.
    co_await wait(当前角色位置是 * 0.4);
    入场光线特效.play();
    播放场景音效("音效/召唤", 0.5f);
    co_await wait(0.3);
    影子.active = 角色.active = 玩家UI.active = true;
    影子.play("DaiJi", true);
    角色.play("DaiJi", true);
    玩家指针.active = 当前角色位置是 == 7;
    if (玩家指针.active)
        玩家提示指针.play();
    角色动画.restart();
    召唤出现特效.play();
    展示自己服务器数据评分();
    co_await wait(1.5);
    // About one hero in three taunts; the first to enter never does.
    if (engine::random(0, 100) >= 66 && 当前角色位置是 != 0)
        随机嘲讽();
}

void VKR_01_角色进厂特效展示::随机嘲讽()
{
    初始化聊天信息();
    战前对话框.restart();
    对话内容.text = engine::pick(玩家随机嘲讽话语);
}

void VKR_01_角色进厂特效展示::初始化聊天信息()
{
    // Cleared and rebuilt for each taunt, so the lines follow the current language and do not pile
    // up.
    玩家随机嘲讽话语.clear();
    for (const Words& 话 : 战前嘲讽)
        玩家随机嘲讽话语.add(双语(话));
}

// The opponents' ratings are a privilege of VIP accounts; people of an online room never show one.
void VKR_01_角色进厂特效展示::展示自己服务器数据评分()
{
    if (当前角色位置是 == 7 || VIP等级 <= 0 || !是否显示评分)
        return;
    评分卡.active = true;
    角色立绘.sprite = 导入信息->角色形象();
    // The limits are 100 and 51. A rating that 初始状态设置 has replaced is at most 50 and gets the
    // lowest look.
    角色立绘.material = {该角色服务器评分 >= 100 ? "传说" : 该角色服务器评分 > 50 ? "稀有" : "普通"};
    显示角色积分状态.restart();
    角色服务器评分.text = std::to_string(该角色服务器评分);
}

engine::Routine VKR_01_角色进厂特效展示::主角退场演绎()
{
    入场光线特效.play();
    播放场景音效("音效/召唤");
    co_await wait(0.3);
    角色动画.restart();
    召唤出现特效.play();
    co_await wait(0.5);
    影子.active = 角色.active = 玩家UI.active = false;
}

void VKR_01_角色初始展示对局总控::created()
{
    // The local player stands in front of the others and comes last.
    for (int k = 0; k < 角色进场设计.size(); ++k)
        角色进场设计[k].当前角色位置是 = k == 0 ? 7 : k - 1;
    角色进场设计[0].state = "own";
    角色进场设计[0].bring_to_front();
}

void VKR_01_角色初始展示对局总控::初始角色情况设置()
{
    auto& 总督 = *总督调用;
    restart(&VKR_01_角色初始展示对局总控::延迟放几次礼花);
    restart(&VKR_01_角色初始展示对局总控::旋转变化);

    // A reference, so the name filled in below lands in the record itself, before the loop reads
    // it for slot 0.
    std::string& 自身角色 = 总督.玩家全局信息存储[0].jsmc;
    if (自身角色.empty()) // a match resumed after its hero was confirmed
        自身角色 = 总督.当前选人角色名称是[0];
    for (int k = 0; k < 角色进场设计.size(); ++k) {
        const 角色整局信息存储字典& 记录 = 总督.玩家全局信息存储[k];
        bool 是真人 = 总督.是联网玩家(k);
        角色进场设计[k].初始状态设置(记录.wjmc, 记录.jsmc, 记录.jsjf, 总督.本局帐号信息.vip, 记录.jshh, !是真人);
    }
    角色进场设计[0].position = {0, -2.5f, 总督.牛模式() ? -600.0f : -900.0f};
}

// Five turns of 单次旋转时间 each, 25 s by default. The wait equals the length of the tween, so each
// turn starts as the last one ends, and the final one returns to the starting angle.
engine::Routine VKR_01_角色初始展示对局总控::旋转变化()
{
    engine::kill_tweens(场景微微变化);
    场景微微变化.rotation = {5, 0, 0};
    for (engine::Vec3 目标 : {engine::Vec3{5, 2, 0}, {4, -2, 0}, {5, 3, 0}, {6, -1, 0}, {5, 0, 0}}) {
        tween(场景微微变化).rotate(目标, 单次旋转时间).ease(engine::Ease::linear);
        co_await wait(单次旋转时间);
    }
}

engine::Routine VKR_01_角色初始展示对局总控::延迟放几次礼花()
{
    co_await wait(1);
    播放场景音效("音效/入场", 0.5f);
    播放场景音效("音效/人声鼎沸", 0.6f);
    co_await wait(1);
    if (const auto* 播音 = 随机音效("音效/开战前播音员"))
        播放讲解(播音);
    co_await wait(2);
    播放场景音效("音效/鼓掌", 0.6f);
    co_await wait(3);
    播放界面音效("音效/放炮");
    特效播放[1].play();
    特效播放[2].play();
    co_await wait(2);
    特效播放[0].play();
    co_await wait(3);
    播放界面音效("音效/放炮");
    特效播放[1].play();
    特效播放[2].play();
}

void VKR_01_角色初始展示对局总控::设置角色逐个进场()
{
    for (auto& 位置 : 角色进场设计)
        位置.召唤角色入场();
}

void VKR_01_角色初始展示对局总控::设置角色特效回到基地() { 角色进场设计[0].主角退场(); }

void VKR_01_起始对垒显示面板::created()
{
    engine::set_wobble(角色面板, 4);
    engine::set_pop_up(评级动画);
    面板.alpha = 0;
}

void VKR_01_起始对垒显示面板::设置初始对垒界面并展开(
    int 评分等级, const std::string& 玩家名称, const std::string& 角色名称, int 积分)
{
    段位等级图片.sprite = 进入主页面调用->返回段位图片及内容->返回段位图片(积分);
    玩家用户名.text = 玩家名称;
    const 角色信息& 信息 = 读取角色信息(角色名称);
    选择角色名.text = 当前语言() == 1 ? 信息.角色名称多语种[0] : 信息.角色名称;
    角色头像.sprite = 信息.角色头像();
    匹配中string = 双语("匹配对手中", "Matching opponents");
    匹配成功string = 双语("[匹配成功]", "[Match successfully]");
    本局对垒text.font_size = 双语(50.0f, 30.0f);
    初始战斗评级.text = 双语("本局难度评分:Lv.", "Difficulty Rating:Lv.") + std::to_string(评分等级);

    初始战斗评级.active = false;
    本局对垒text.text.clear();
    面板.position = {-20, 0, 0};
    restart(&VKR_01_起始对垒显示面板::开始展示对垒动画);
}

// 点数 must not be negative, since it becomes an unsigned length.
void VKR_01_起始对垒显示面板::显示匹配中(int 点数) { 本局对垒text.text = 匹配中string + std::string(std::size_t(点数), '.'); }

// The heroes are called at 2.8 s, and the last one stands on stage 5.1 s after that. The local one
// is sent off 9 s after the call and needs 0.8 s to vanish, which fits in the 2 s before the main
// page opens. A change to one of these waits must be checked against the routines of the places.
engine::Routine VKR_01_起始对垒显示面板::开始展示对垒动画()
{
    co_await wait(1);
    tween(面板).fade(1, 1);
    显示匹配中(1);
    co_await wait(0.3);
    tween(面板).move_x(0, 0.2);
    显示匹配中(2);
    co_await wait(0.3);
    显示匹配中(3);
    评级动画.restart();
    for (int 点数 : {1, 2, 3}) {
        co_await wait(0.3);
        显示匹配中(点数);
    }
    co_await wait(0.3);
    角色面板.restart();
    初始战斗评级.active = true;
    本局对垒text.text.clear();
    tween(本局对垒text).type(匹配成功string, 0.25);
    初始角色进场->设置角色逐个进场();
    co_await wait(2);
    tween(面板).fade(0, 0.5);
    co_await wait(7);
    初始角色进场->设置角色特效回到基地();
    co_await wait(2);
    进入主页面调用->进入初始界面_设置初始界面(false, 0);
}
