/*
 * Fills the three relic slots of the local player from the match controller's data. A full redraw
 * wipes the slots first and then puts back the relics that are held, while the rounds can be
 * refreshed alone. Taps go back to the controller with the slot's index, and a check in each frame
 * bars the slots when no merchant comes to the player's hero.
 */
#include "attributes/relic_slots.h"

#include "attributes/active_relics.h"
#include "items/catalogue.h"
#include "items/merchant.h"
#include "match/controller.h"

void 遗物栏::created()
{
    for (auto& 位置 : 栏位)
        位置.提示动效.restart();
    清空();
}

// The hero is chosen after the referee, and the pig changes him.
void 遗物栏::跟随角色()
{
    for (auto& 位置 : 栏位)
        位置.state = 有商人来访(总督调用->玩家全局信息存储[0].jsmc) ? "" : "barred";
}

void 遗物栏::清空()
{
    for (auto& 位置 : 栏位) {
        位置.on_click = nullptr;
        位置.图片.active = 位置.主动提示.active = false;
        位置.次数.text.clear();
    }
}

void 遗物栏::放入(int 位置几, const engine::Sprite* 图片)
{
    auto& 位置 = 栏位[位置几];
    位置.on_click = [this, 位置几] { 总督调用->玩家点击遗物几(位置几); };
    位置.图片.active = true;
    位置.图片.sprite = 图片;
    位置.次数.text.clear();
}

void 遗物栏::显示状态()
{
    清空();
    显示到来回合();
    const auto& 目录 = *总督调用->装备遗物名称内容调用;
    for (int i = 0; i < 栏位.size(); ++i) {
        // A code below 0 marks an empty slot, which stays as 清空 left it, without picture or tap.
        const int 代号 = 总督调用->玩家全局信息存储[0].ywxz.get(i, -1), 次数 = 总督调用->玩家0遗物当前使用次数[i];
        if (代号 < 0)
            continue;
        // The catalogue counts relic positions from 1, the slots from 0.
        放入(i, 总督调用->鼠模式() ? 目录.鼠鼠图片返回(i + 1, 代号) : 目录.遗物图片返回(i + 1, 代号));
        // A count of 0 is written as "0", a negative one leaves the label blank.
        栏位[i].次数.text = 次数 < 0 ? "" : std::to_string(次数);
        栏位[i].主动提示.active = 次数 > 0 && 是主动遗物(总督调用->持有遗物(0, i));
    }
}

void 遗物栏::显示到来回合()
{
    for (int i = 0; i < 栏位.size(); ++i)
        栏位[i].到来回合.text = std::to_string(总督调用->遗物生效回合(i));
}
