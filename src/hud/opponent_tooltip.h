#pragma once
// The schools of the player that a battle unit fights for, beside the unit.

#include "attributes/school_badge.h"

class VKR_战斗UI控制角色;
class VKR_角色属性总控;

class VKR_对战角色信息提示 : public engine::Node {
public:
    using Node::Node;
    engine::Node 未学习流派技能显示UI{this, "未学习流派技能显示UI"};
    engine::Text 未学习流派技能text{&未学习流派技能显示UI, "未学习流派技能text"};
    engine::Parts<VKR_流派设置通用, 8> 玩家流派设置{this, "玩家流派设置"};
    engine::Parts<engine::Image, 8> 被转化流派{this, "被转化流派"};
    engine::Text 信息内容同步{this, "信息内容同步"};
    engine::Motion 弹出{this, "弹出"};

    engine::Link<VKR_战斗UI控制角色> 调用角色信息; // the unit beside which it stands
    engine::Link<VKR_角色属性总控> 总督数据调用;

    void 点击展开信息(); // opens or closes
    void 同步信息();
    void 关闭数据统计面板();
    void created() override;

private:
    void 显示流派(int 位置, int 玩家几, int 流派, int 经验);
};
