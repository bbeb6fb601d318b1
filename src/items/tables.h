#pragma once
// The item catalogue's constant tables. Words in "<0>…</>" take the colour of their school.

#include "items/relics.h"
#include "ui_text/words_table.h"

#include <array>

struct 装备行 {
    int 流派; // -1: none
    Words 名称, 介绍;
    Words 属性[3];
    const char* 英文 = nullptr; // what the pages add in English where the text has Chinese
};
extern const 装备行 装备表[3][每阶装备总数]; // by tier and code

struct 遗物行 {
    遗物 编号;
    Words 名称, 介绍; // "{}" stands for a figure
    std::array<int, 3> 数值 = {};
};
extern const 遗物行 遗物表[65]; // by number

// A relic's rule takes its figures from that table too, counted from 0.
int 遗物数值(遗物 目标, int 第几个 = 0);

struct 鼠鼠行 {
    const char *名称, *介绍; // the same in both languages
    const char* 英文;        // what the pages add to them in English
};
extern const 鼠鼠行 鼠鼠表[3][鼠鼠总数];
extern const char* const 鼠鼠英文名[鼠鼠总数];
