#pragma once
// One hero's definition: engine::load<角色信息>("角色信息/" + hero name).

#include "engine/record.h"
#include "engine/skeleton.h"

namespace engine {
struct Sprite;
}

struct 角色信息 {
    std::string 角色名称;                     // Chinese, the hero's key everywhere
    engine::List<std::string> 角色名称多语种; // [0] is English, here and below
    std::string 英文名称;
    std::string 角色身份, 种族类型, 角色类型, 人物简介, 人物具体介绍;
    engine::List<std::string> 角色身份多语种, 种族类型多语种, 人物具体介绍多语种;

    int VKR_生命上限 = 1000;
    float VKR_基础攻击力 = 22;
    float VKR_攻击速度 = 1;
    float VKR_闪避率 = 5;
    float VKR_暴击率 = 5;
    float VKR_能量值回复速度 = 5;               // a second
    engine::List<int> VKR_推荐流派代号{-1, -1}; // school codes; -1 none, 16 all-round

    engine::List<std::string> 角色喜欢说的话;     // after a victory
    engine::List<std::string> 角色喜欢说的话语言; // a voice clip's path for each line, or empty
    engine::List<std::string> VKR_看台对话_刚开始, VKR_看台对话_久战, VKR_看台对话_释放大招, VKR_看台对话_打出高额伤害,
        VKR_看台对话_胜负悬殊, VKR_看台对话_结束战斗时; // what the audience says

    engine::SkeletonData 角色Spine;

    std::string 显示名称() const; // in the player's language

    const engine::Sprite* 角色形象() const;     // whole figure
    const engine::Sprite* 角色形象大头() const; // head and shoulders
    const engine::Sprite* 角色头像() const;     // small

    FIELDS(角色名称, 角色名称多语种, 英文名称, 角色身份, 种族类型, 角色类型, 人物简介, 人物具体介绍, 角色身份多语种,
        种族类型多语种, 人物具体介绍多语种, VKR_生命上限, VKR_基础攻击力, VKR_攻击速度, VKR_闪避率, VKR_暴击率,
        VKR_能量值回复速度, VKR_推荐流派代号, 角色喜欢说的话, 角色喜欢说的话语言, VKR_看台对话_刚开始, VKR_看台对话_久战,
        VKR_看台对话_释放大招, VKR_看台对话_打出高额伤害, VKR_看台对话_胜负悬殊, VKR_看台对话_结束战斗时, 角色Spine)
};

// The hero's definition, or a plain one where a record names a hero that does not exist.
const 角色信息& 读取角色信息(const std::string& 角色名称);
