#pragma once
// Pictures that many pages show, by their numbers.

namespace engine {
struct Sprite;
}

// Both count from 1. A record that names none, or one that we don't have, gets the first.
const engine::Sprite* 头像图片(int 编号);
const engine::Sprite* 头像框图片(int 编号);

const engine::Sprite* 流派标志图片(int 流派); // none for -1, which is no school
