#pragma once
// Words in the language of the moment.

#include "ui_text/words_table.h"

#include <string>

namespace engine {
class Text;
}

int 当前语言(); // 0 Chinese, 1 English

template <class T>
T 双语(T 中文, T 英文)
{
    return 当前语言() == 1 ? 英文 : 中文;
}

inline const char* 双语(const Words& words) { return 双语(words.chinese, words.english); }

// For what is Chinese in both languages: in English, its English stands before it.
std::string 附英文(const std::string& 中文, const std::string& 英文);

// Gives a label its words and, where the words have one, their font size: 写(确认text, {"确认", "Pick", 50, 40});
void 写(engine::Text& label, const Words& words);

// The current language's half of a layout's caption: "签到|Sign in". "VS|" is the same in both.
std::string 场景文字(const std::string& 双语文字);
