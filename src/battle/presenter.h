#pragma once
// Shows skills in an arena: effects by the name of the skill, and projectiles that fly from one fighter to the other.

#include "engine/effects.h"
#include "engine/widgets.h"

class VKR_CX_DBD;
class VKR_TX_祈祷;
class VKR_卡牌名称及简介返回;
class VKR_战斗UI控制角色;
class VKR_角色技能图标调用;
struct 技能特效行;

// A picture that springs up where a skill strikes, and fades.
class 技能特效 : public engine::Image {
public:
    using Image::Image;
    void 弹出(float 朝向); // 1 as it is, -1 mirrored
};

class VKR_控制弹道攻击脚本 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_战斗UI控制角色> 玩家1, 玩家2;
    engine::Link<VKR_卡牌名称及简介返回> 卡牌名称;
    engine::Link<VKR_角色技能图标调用> 技能图标;
    engine::Link<engine::Node> 后方特效代码位置; // behind the fighters
    // The companion of 大比兜之祖, by side 1 and 2; its presence is a rule.
    engine::Array<engine::Link<VKR_CX_DBD>, 3> 大比兜技能特效;

    void 角色技能演示(int 玩家几攻击, std::string_view 角色名称, std::string_view 技能类型);
    void 大招登场(int 玩家几);
    void 弹道目标到目标(int 玩家几攻击, std::string_view 关系名称, float 弹道时间);
    void 战斗结束消除持续展示特效();
    void created() override;

private:
    void 展示特效(const 技能特效行& 行, int 玩家几攻击, std::string_view 角色名称);
    void 开始祈祷(VKR_TX_祈祷& 祈祷, bool 立即释放, int 玩家几攻击, int 吟唱时间);

    std::vector<engine::Link<engine::Node>> 持续特效; // of this fight; prayers too, or they would strike in the next one
};
