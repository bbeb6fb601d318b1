#pragma once
// Pictures that many pages show, by their numbers or names.

#include <string>

namespace engine {
struct Sprite;
}

// Both count from 1. A record that names none, or one that we don't have, gets the first.
const engine::Sprite* 头像图片(int 编号);
const engine::Sprite* 头像框图片(int 编号);

const engine::Sprite* 流派标志图片(int 流派); // none for -1, which is no school
const engine::Sprite* 流派底图片(int 流派);
const engine::Sprite* 卡牌图案(int 流派, int 技能几);
const engine::Sprite* 道具图片(int 物品编号);
const engine::Sprite* 裁判像(int 裁判编号);
const engine::Sprite* 段位徽记(int 段位);

const engine::Sprite* 英雄头像(const std::string& 角色名称); // its head
const engine::Sprite* 英雄形象(
    const std::string& 角色名称); // its figure; with 前 or 后 behind the name, what lies before or behind it
