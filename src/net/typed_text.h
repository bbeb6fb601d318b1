#pragma once
// What the game and its server both hold against a typed text.

#include "engine/widgets.h"

#include <algorithm>
#include <cctype>
#include <span>
#include <string>

inline constexpr int 最短名字 = 4, 最长名字 = 12;  // a player's name, by its width
inline constexpr int 最长聊天 = 20, 最长宣言 = 40; // UTF-16 units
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

// To be shown as it is: one line, in which nothing is a tag, whatever other texts it is joined to.
inline std::string 原样显示(std::string_view 内容)
{
    std::string 结果;
    for (char c : 内容) {
        结果 += std::iscntrl(static_cast<unsigned char>(c)) ? ' ' : c;
        if (c == '<')
            结果 += "\u2060"; // takes no room, and no tag begins with it
    }
    return 结果;
}

struct 字符段 {
    char32_t 首, 末;
};
// Line breaks and other controls, and what turns the text behind it around.
inline constexpr 字符段 控制字符[] = {{0, 0x1F}, {0x7F, 0x9F}, {0x2028, 0x202E}, {0x2066, 0x2069}};
// Spaces and what takes no room at all: with these one name could look like another.
inline constexpr 字符段 隐形字符[] = {{0xA0, 0xA0}, {0xAD, 0xAD}, {0x34F, 0x34F}, {0x61C, 0x61C}, {0x115F, 0x1160},
    {0x1680, 0x1680}, {0x17B4, 0x17B5}, {0x180B, 0x180F}, {0x2000, 0x200F}, {0x202F, 0x202F}, {0x205F, 0x206F}, {0x2800, 0x2800},
    {0x3000, 0x3000}, {0x3164, 0x3164}, {0xFE00, 0xFE0F}, {0xFEFF, 0xFEFF}, {0xFFA0, 0xFFA0}, {0xFFF0, 0xFFFB},
    {0x1BCA0, 0x1BCA3}, {0x1D173, 0x1D17A}, {0xE0000, 0xE0FFF}};

inline bool 含有(std::string_view 内容, std::span<const 字符段> 各段)
{
    char32_t 字符 = 0;
    for (std::size_t i = 0; i < 内容.size(); ++i) {
        const auto 字节 = static_cast<unsigned char>(内容[i]);
        字符 = 字节 < 0x80 ? 字节
            : 字节 < 0xC0  ? 字符 << 6 | (字节 & 0x3F)
                           : 字节
                & (0xFF >> (字节 < 0xE0  ? 3
                           : 字节 < 0xF0 ? 4
                                         : 5));
        const bool 完整 = i + 1 == 内容.size() || (内容[i + 1] & 0xC0) != 0x80;
        if (完整 && std::ranges::any_of(各段, [&](字符段 段) { return 段.首 <= 字符 && 字符 <= 段.末; }))
            return true;
    }
    return false;
}

// One line that a game could have sent.
inline bool 是一句话(std::string_view 内容, int 最长) { return engine::utf16_length(内容) <= 最长 && !含有(内容, 控制字符); }

// Whoever types one from a picture does not care for capitals.
inline bool 是兑换码(std::string_view 输入, std::string_view 兑换码)
{
    return std::ranges::equal(
        输入, 兑换码, {}, [](unsigned char c) { return std::tolower(c); }, [](unsigned char c) { return std::tolower(c); });
}

inline bool 是手机号(std::string_view 号码) { return 号码.size() == 11 && 全是数字(号码) && 号码[0] == '1' && 号码[1] >= '3'; }
