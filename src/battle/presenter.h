#pragma once
// Shows skills in an arena: effects by the name of the skill, and projectiles that fly from one fighter to the other.

#include "engine/effects.h"
#include "engine/encounter.h"

#include <optional>

class VKR_CX_DBD;
class VKR_卡牌名称及简介返回;
class VKR_战斗UI控制角色;
class VKR_角色技能图标调用;

// Plays the particle style of its name.
class 技能特效 : public engine::Particles {
public:
    using Particles::Particles;
    int 玩家几 = 1; // who cast it
    void created() override;
};

class VKR_控制弹道攻击脚本 : public engine::Encounter {
public:
    using Encounter::Encounter;

    engine::Link<VKR_战斗UI控制角色> 玩家1, 玩家2;
    engine::Link<VKR_卡牌名称及简介返回> 卡牌名称;
    engine::Link<VKR_角色技能图标调用> 技能图标;
    engine::Link<engine::Node> 后方特效代码位置; // behind the fighters
    // The companion of 大比兜之祖, by side 1 and 2; its presence is a rule.
    engine::Array<engine::Link<VKR_CX_DBD>, 3> 大比兜技能特效;
    std::vector<engine::Link<engine::Node>> 持续特效; // of this fight; prayers too, or they would strike in the next one

    void 角色技能演示(int 玩家几攻击, std::string_view 角色名称, std::string_view 技能类型);
    void 招式(int 玩家几, std::string_view 种类); // the mark of this hero's own "普攻" or "大招命中"
    void 大招登场(int 玩家几);
    void 大招时刻(int 玩家几); // what this hero's own ultimate shows, in step with the clip that has just begun
    void 弹道目标到目标(int 玩家几攻击, std::string_view 关系名称, float 弹道时间);
    void 战斗结束消除持续展示特效();
    void created() override;

    VKR_战斗UI控制角色& 玩家(int 玩家几) const { return *(玩家几 == 1 ? 玩家1 : 玩家2); }
    static std::optional<engine::Array<int, 2>> string转int数组(std::string_view 转化内容); // of "3,18"
};
