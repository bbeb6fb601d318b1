#pragma once
// The battle reports a skill, a piece of equipment or a hero by its Chinese name. This is how the player gets to see it.

#include <string>

namespace engine {
struct Sprite;
}
class VKR_角色技能图标调用;

std::string 来源名称(const std::string& 名称); // in the language of the moment; an unknown name stays as it is
const engine::Sprite* 来源图片(const std::string& 名称, const VKR_角色技能图标调用& 英雄技能); // or none
