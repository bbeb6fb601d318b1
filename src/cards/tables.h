#pragma once
// The catalogue's constant tables. Words in "<0>…</>" take the colour of their school.

#include "ui_text/words_table.h"

struct 卡牌名称行 {
    int 流派, 技能几;
    const char *中文, *英文;
};
extern const 卡牌名称行 卡牌名称表[232];

// A number that grows with the card's level. Decimals are held in tenths, those with two places in hundredths. 不破限 is a whole
// number that the limit break does not raise. 十分之一 and 五倍 are whole numbers that the fight works out of the one held here.
struct 说明数值 {
    enum 形式 { 整数, 一位小数, 两位小数, 最短小数, 满级取整, 不破限, 十分之一, 五倍 };
    int 各级[5];
    形式 写法 = 整数;
};

// "{}" stands for a number, "{%}" and "{s}" for one whose unit is repeated where all levels are named.
struct 卡牌说明行 {
    int 流派, 技能几;
    const char *中文, *英文;
    说明数值 数值[3] = {};
    const char* 英文单级 = nullptr; // where the text of one level is worded differently
};
extern const 卡牌说明行 卡牌说明表[232]; // by school and column, like the names

extern const Words 流派名称表[17];

struct 流派说明行 {
    Words 阶段内容; // the values of the four tiers are grey
    Words 图鉴提示, 图鉴第二提示;
};
extern const 流派说明行 流派说明表[16];
