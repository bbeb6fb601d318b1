#pragma once

#include <string_view>

// What a player types for others to read is tested here before it is sent.
class 输入文字检测 {
public:
    static bool 包含特殊符号判定(std::string_view 输入内容);
    static bool 包含禁用词判定(std::string_view 输入内容);
};
