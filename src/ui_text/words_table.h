#pragma once
// The interface's words in both languages, group by group. A group's name is that of the text table's field.

#include "engine/containers.h"

struct Words {
    const char* chinese;
    const char* english;
    float chinese_size = 0, english_size = 0; // 0: the label keeps its font size
};

namespace words {

extern const engine::Array<Words, 15> 主页面选项text;
extern const engine::Array<Words, 6> 头像设置text;
extern const engine::Array<Words, 13> 主页面卷轴内容text;
extern const engine::Array<Words, 64> 解锁内容提示按顺序text;
extern const engine::Array<Words, 13> 排行榜页面text;
extern const engine::Array<Words, 8> 英灵手册text;
extern const engine::Array<Words, 19> 聊天窗口text;
extern const engine::Array<Words, 59> 提示窗口内容整合;
extern const engine::Array<Words, 20> 局外类型内容整合;
extern const engine::Array<Words, 81> 设置列表里用到的词语整合;
extern const engine::Array<Words, 17> 擂台赛用到的词语整合;
extern const engine::Array<Words, 12> 游戏战斗内UItext;

} // namespace words
