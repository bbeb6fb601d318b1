#pragma once
// The rules for typed texts, which the game and its server share.

#include "engine/widgets.h"

#include <algorithm>
#include <cctype>
#include <span>
#include <string>

inline constexpr int 最短名字 = 4, 最长名字 = 12;                  // a player's name, by its width
inline constexpr int 最长聊天 = 20, 最长宣言 = 40, 最短兑换码 = 8; // UTF-16 units
// What the fields take, in one line: more than is allowed, so that the player is told what is wrong with it.
inline constexpr int 短框字数 = 16, 聊天框字数 = 30, 兑换码框字数 = 30;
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

// Makes a text safe to show: it stays on one line, and nothing in it is taken for a tag, whatever it is joined to.
inline std::string 原样显示(std::string_view 内容)
{
    std::string 结果;
    for (char c : 内容) {
        结果 += std::iscntrl(static_cast<unsigned char>(c)) ? ' ' : c;
        if (c == '<')
            结果 += "\u2060"; // an invisible character, after which no tag can begin
    }
    return 结果;
}

// The first and the last character of a range. As UTF-8, texts sort in the order of their characters.
struct 字符段 {
    std::string_view 首, 末;
};
// Control characters: line breaks and the like, and those that change the direction of the text behind them.
inline constexpr 字符段 控制字符[] = {{"", "\u001F"}, {"\u007F", "\u009F"}, {"\u2028", "\u202E"}, {"\u2066", "\u2069"}};
// Special spaces, accents and invisible characters, with which one name could look like another, or like none.
inline constexpr 字符段 隐形字符[] = {{"\u00A0", "\u00A0"}, {"\u00AD", "\u00AD"}, {"\u0300", "\u036F"}, {"\u061C", "\u061C"},
    {"\u115F", "\u1160"}, {"\u1680", "\u1680"}, {"\u17B4", "\u17B5"}, {"\u180B", "\u180F"}, {"\u1AB0", "\u1AFF"},
    {"\u1DC0", "\u1DFF"}, {"\u2000", "\u200F"}, {"\u202F", "\u202F"}, {"\u205F", "\u206F"}, {"\u20D0", "\u20FF"},
    {"\u2800", "\u2800"}, {"\u3000", "\u3000"}, {"\u3164", "\u3164"}, {"\uFE00", "\uFE0F"}, {"\uFE20", "\uFE2F"},
    {"\uFEFF", "\uFEFF"}, {"\uFFA0", "\uFFA0"}, {"\uFFF0", "\uFFFB"}, {"\U0001BCA0", "\U0001BCA3"}, {"\U0001D173", "\U0001D17A"},
    {"\U000E0000", "\U000E0FFF"}};

inline bool 属于(std::string_view 字符, std::span<const 字符段> 各段)
{
    return std::ranges::any_of(各段, [&](const 字符段& 段) { return 段.首 <= 字符 && 字符 <= 段.末; });
}

template <class Test>
bool 有字符(std::string_view 内容, Test 符合)
{
    for (std::size_t 开头 = 0, 结尾 = 0; 开头 < 内容.size(); 开头 = 结尾) {
        for (++结尾; 结尾 < 内容.size() && (内容[结尾] & 0xC0) == 0x80;)
            ++结尾;
        if (符合(内容.substr(开头, 结尾 - 开头)))
            return true;
    }
    return false;
}

inline bool 含有(std::string_view 内容, std::span<const 字符段> 各段)
{
    return 有字符(内容, [&](std::string_view 字符) { return 属于(字符, 各段); });
}

// Whether a reader would see nothing of it.
inline bool 看不见(std::string_view 内容)
{
    return !有字符(内容, [](std::string_view 字符) { return 字符 != " " && !属于(字符, 控制字符) && !属于(字符, 隐形字符); });
}

// Whether it is a single line that our own game could have sent.
inline bool 是一句话(std::string_view 内容, int 最长)
{
    return engine::utf16_length(内容) <= 最长 && !含有(内容, 控制字符) && !看不见(内容);
}

// Capitals and small letters count as the same, for whoever types a code from a picture.
inline bool 是兑换码(std::string_view 输入, std::string_view 兑换码)
{
    return std::ranges::equal(
        输入, 兑换码, {}, [](unsigned char c) { return std::tolower(c); }, [](unsigned char c) { return std::tolower(c); });
}

inline bool 是手机号(std::string_view 号码) { return 号码.size() == 11 && 全是数字(号码) && 号码[0] == '1' && 号码[1] >= '3'; }
