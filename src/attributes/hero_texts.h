#pragma once
// What every hero can do, in words: skills with their icons, and talents.

#include "engine/node.h"

namespace engine {
struct Sprite;
}
class VKR_角色属性总控;

// 技能几: 1 passive, 2 ultimate.
class VKR_角色技能图标调用 : public engine::Node {
public:
    using Node::Node;
    engine::Link<VKR_角色属性总控> 总督调用;

    const engine::Sprite* 图片返回(std::string_view 角色名称, int 技能几) const;
    std::string 返回技能名称(std::string_view 角色名称, int 技能几) const;
    std::string 技能简介解释返回(std::string_view 角色名称, int 技能几) const; // one line
    // Full text; its numbers grow with the ultimate's bonus (0.25 is 25 %).
    std::string 技能解释返回(std::string_view 角色名称, int 技能几, float 当前玩家的大招提升百分百) const;
    std::string 特殊召唤解释返回(std::string_view 角色名称) const;
};

class VKR_角色天赋树内容调用 : public engine::Node {
public:
    using Node::Node;
    engine::Link<VKR_角色属性总控> 总督调用;

    // 左右: 1 left, anything else right. 阶段几: row 1 to 3.
    std::string 天赋树内容返回(std::string_view 角色名称, int 左右, int 阶段几) const;
};
