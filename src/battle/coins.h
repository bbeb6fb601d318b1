#pragma once
// The coins a fighter earns during the fight. They become gold at its end; every third, fifth, seventh, … coin may set something
// off.

#include "engine/effects.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_战斗UI控制角色;

class VKR_05_金币流显示UI控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_战斗UI控制角色> 绑定角色;
    engine::Text 金币数量变化{this, "金币数量变化"};
    engine::Node 金币袋子{this, "金币袋子"};
    engine::Motion 金币袋子动画{&金币袋子, "金币袋子动画"};
    engine::Particles 获得金币特效{this, "获得金币特效"};
    int 现获得金币数量 = 0, 本场战斗累计消费掉金币 = 0;

    int 净金币() const { return 现获得金币数量 - 本场战斗累计消费掉金币; }
    void 获得临时金币(int 数量);
    void 减少金币数字(int 数量);
    void 初始化显示();
    void 关闭金币UI显示();

private:
    void 刷新数量();
    void 宴请与酒宴();
    void 每几枚触发();
};
