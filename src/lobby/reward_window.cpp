#include "lobby/reward_window.h"

#include "engine/log.h"
#include "engine/resources.h"
#include "engine/tween.h"
#include "lobby/season_road.h"
#include "match/controller.h"
#include "match/hub.h"

using engine::load;
using engine::Sprite;
using engine::tween;

VKR_00_道具奖励通用窗口::VKR_00_道具奖励通用窗口(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    on_click = [this] { active = false; };
}

void VKR_00_道具奖励通用窗口::展开奖励内容(const engine::List<int>& 可以获得奖励内容编号)
{
    大于十个展开这个.active = false;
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
    for (engine::Text& amount : 奖励数量)
        amount.active = false;
    宝箱动画.play("DaKai", false);
    float shown = float(std::min(count, 奖励图片.size()));
    tween(尺寸大小).resize({std::max(300 * shown + 500, 1500.0f), 1035}, 0.5);
    restart(&VKR_00_道具奖励通用窗口::展示奖励, 可以获得奖励内容编号);
}

void VKR_00_道具奖励通用窗口::获得奖励本地客户端更新数据显示(int 奖励编号)
{
    int kind = 总督调用->本赛季奖励内容[奖励编号], amount = 总督调用->本赛季奖励数量[奖励编号];
    if (kind < 8)
        总督调用->玩家道具数量[kind] += amount;
    else if (kind == 8)
        总督调用->英灵碎片增加(amount);
    else if (kind == 20)
        总督调用->获得星能(amount);
}

engine::Routine VKR_00_道具奖励通用窗口::展示奖励(engine::List<int> 奖励)
{
    engine::play_at(load<engine::AudioClip>("音效/宝箱展开"), 调用脚本::音效声音大小);
    co_await wait(1.5);
    int shown = std::min(奖励.size(), 奖励图片.size());
    for (int i = 0; i < shown; ++i) {
        奖励图片[i].active = true;
        奖励图片[i].sprite = load<Sprite>("道具/" + std::to_string(总督调用->本赛季奖励内容[奖励[i]]));
        奖励数量[i].text = std::to_string(总督调用->本赛季奖励数量[奖励[i]]);
        tween(奖励图片[i]).move({300.0f * float(i) - 150.0f * float(shown) + 150, 10}, 0.5);
        奖励数量[i].position = {300.0f * float(i) - 150.0f * float(shown) + 150, -170};
    }
    co_await wait(0.4);
    for (int i = 0; i < shown; ++i)
        奖励数量[i].active = true;
    engine::play_at(load<engine::AudioClip>("音效/物品到达"), 0.3f * 调用脚本::音效声音大小);
    co_await wait(0.3);
    大于十个展开这个.active = 大于10个判定;
}

void UI_售卖物品控制::设置装备(const std::string& _装备名称, int _数量, int _价格)
{
    名字.text = _装备名称;
    价格.text = std::to_string(_价格);
    数量.text = std::to_string(_数量);
    物品图片.sprite = load<Sprite>("角色装备/道具/" + _装备名称);
}
