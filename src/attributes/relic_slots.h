#pragma once
// The local player's three relics on the shop's stall.

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

// A press uses an active relic and explains any other.
class 遗物栏位 : public engine::Node {
public:
    using Node::Node;

    engine::Text 到来回合{this, "到来回合"}; // lies under the relic, once there is one
    engine::Image 图片{this, "图片"};
    engine::Text 次数{this, "次数"};
    engine::Node 主动提示{this, "主动提示"};
    engine::Motion 提示动效{&主动提示, "提示动效"};
};

class 遗物栏 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Parts<遗物栏位, 3> 栏位{this, "栏位"};

    void 清空();
    void 放入(int 位置几, const engine::Sprite* 图片);
    void 显示到来回合(); // the referee decides them
    void 显示状态();     // what the player holds, with the uses left
    void created() override;
    void started() override { each_frame(&遗物栏::跟随角色); }

private:
    void 跟随角色();
};
