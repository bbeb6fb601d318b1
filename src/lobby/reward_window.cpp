/*
 * Hands out a batch of season rewards and shows them coming out of a chest. 展开奖励内容 first books
 * each reward through 获得奖励本地客户端更新数据显示, then sizes the window and starts 展示奖励, which reveals the
 * icons in time with the sounds. The lists carry positions in the season's reward tables, and item
 * kinds and amounts are looked up there.
 */
#include "lobby/reward_window.h"

#include "engine/log.h"
#include "engine/resources.h"
#include "engine/tween.h"
#include "lobby/season_road.h"
#include "lobby/things.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

using engine::load;
using engine::tween;

VKR_00_道具奖励通用窗口::VKR_00_道具奖励通用窗口(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    收下按钮.on_click = [this] {
        点击声();
        active = false;
    };
    宝箱动画.data = load<engine::SkeletonData>("道具/宝箱");
}

void VKR_00_道具奖励通用窗口::展开奖励内容(const engine::List<int>& 可以获得奖励内容编号)
{
    // 到账提示 is cleared before the loop because a single reward in it may switch the notice on.
    大于十个展开这个.active = 到账提示.active = false;
    active = true;
    for (int reward : 可以获得奖励内容编号) {
        engine::log("可以获得奖励内容编号[第几个]" + std::to_string(reward));
        获得奖励本地客户端更新数据显示(reward);
        显示UI控制变化->解锁内容显示控制[reward].设置解锁内容显示状态(true);
    }
    int count = 可以获得奖励内容编号.size();
    大于10个判定 = count > 奖励图片.size();
    for (engine::Image& icon : 奖励图片) {
        icon.active = false;
        icon.position = {405, 460};
    }
    std::string more = std::to_string(count - 奖励图片.size());
    大于十个展开这个.text = 双语("还有" + more + "份奖励，都已收入囊中", "and " + more + " more rewards, all yours");
    宝箱动画.play("DaKai", false);
    float shown = float(std::min(count, 奖励图片.size()));
    // Three rewards give 1400, raised to the minimum of 1500; ten give 3500.
    tween(尺寸大小).resize({std::max(300 * shown + 500, 1500.0f), 1035}, 0.5);
    restart(&VKR_00_道具奖励通用窗口::展示奖励, 可以获得奖励内容编号);
}

void VKR_00_道具奖励通用窗口::获得奖励本地客户端更新数据显示(int 奖励编号)
{
    int kind = 总督调用->本赛季奖励内容[奖励编号];
    发放(*总督调用, {kind, 总督调用->本赛季奖励数量[奖励编号]});
    if (登录后到账(kind))
        到账提示.active = true;
}

// Takes the list by value, as the routine goes on after the caller has returned.
engine::Routine VKR_00_道具奖励通用窗口::展示奖励(engine::List<int> 节点)
{
    播放场景音效("音效/宝箱展开");
    co_await wait(1.5);
    int shown = std::min(节点.size(), 奖励图片.size());
    for (int i = 0; i < shown; ++i) {
        宝箱奖励& icon = 奖励图片[i];
        int kind = 总督调用->本赛季奖励内容[节点[i]];
        icon.active = true;
        icon.sprite = 道具图片(kind);
        写(icon.名称, 物品名称(kind));
        icon.奖励数量.text = std::to_string(总督调用->本赛季奖励数量[节点[i]]);
        // Centres the row: three icons land at -300, 0 and 300.
        tween(icon).move({300.0f * float(i) - 150.0f * float(shown) + 150, 10}, 0.5);
    }
    co_await wait(0.4);
    播放场景音效("音效/物品到达", 0.3f);
    co_await wait(0.3);
    大于十个展开这个.active = 大于10个判定;
}
