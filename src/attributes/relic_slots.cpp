#include "attributes/relic_slots.h"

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

void 遗物栏::显示到来回合()
{
    for (int i = 0; i < 栏位.size(); ++i)
        栏位[i].到来回合.text = std::to_string(总督调用->遗物生效回合(i));
}
