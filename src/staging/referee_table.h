#pragma once
// The referees of whom one is drawn for each match: their words, and the rules that they bring.

#include "engine/math.h"
#include "ui_text/words_table.h"

class VKR_角色属性总控;

inline constexpr Words 生肖名称[12] = {{"鼠", "Rat"}, {"牛", "Ox"}, {"虎", "Tiger"}, {"兔", "Rabbit"}, {"龙", "Dragon"},
    {"蛇", "Snake"}, {"马", "Horse"}, {"羊", "Goat"}, {"猴", "Monkey"}, {"鸡", "Rooster"}, {"狗", "Dog"}, {"猪", "Pig"}};

struct 裁判资料 {
    int 生肖; // its number among the twelve
    const char* 英文字母;
    engine::Vec3 时针角度;
    void (VKR_角色属性总控::*设置规则)();
    Words 小字, 简介, 规则;
};

extern const engine::Array<裁判资料, 5> 裁判资料表;
