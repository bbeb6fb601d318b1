#pragma once
// What the game and its server both hold against a typed name or number.

#include "engine/widgets.h"

#include <algorithm>
#include <string>

inline constexpr int 最短名字 = 4, 最长名字 = 12; // a player's name, by its width
inline constexpr std::string_view 名字禁用符号 = "!_+-=[]{}|;:,./<>?@#$%^&*()";

inline std::string 去空白(const std::string& 内容)
{
    constexpr const char* 空白 = " \t\r\n";
    auto 开头 = 内容.find_first_not_of(空白);
    return 开头 == 内容.npos ? std::string() : 内容.substr(开头, 内容.find_last_not_of(空白) - 开头 + 1);
}

// A character outside ASCII is two wide.
inline int 显示宽度(std::string_view 内容)
{
    return 2 * engine::utf16_length(内容) - int(std::ranges::count_if(内容, [](unsigned char c) { return c < 128; }));
}

inline bool 全是数字(std::string_view 内容)
{
    return std::ranges::all_of(内容, [](char c) { return c >= '0' && c <= '9'; });
}

inline bool 是手机号(std::string_view 号码) { return 号码.size() == 11 && 全是数字(号码) && 号码[0] == '1' && 号码[1] >= '3'; }
