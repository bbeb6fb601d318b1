#pragma once
// Every school has one colour, in which all texts of cards and items show its words.

#include <string>
#include <string_view>

// "<0>攻击</>" in the colour of school 0.
std::string 标出关键词(std::string_view 文本);
