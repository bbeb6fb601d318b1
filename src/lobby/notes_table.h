#pragma once
// What changed in each version, in the order in which the notes show it.

#include "ui_text/words_table.h"

namespace engine {
struct Sprite;
}

struct 更新条目 {
    int 版本; // 1 to 8
    const engine::Sprite* 图片;
    Words 名称, 内容;
    Words 第二内容; // after the change; empty: one text only
    int 颜色;       // 0 grey, 1 stronger, 2 weaker, 3 new, 4 rainbow
};

engine::List<更新条目> 更新条目表(const engine::Sprite* 系统更新图片);
