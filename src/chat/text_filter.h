#pragma once

#include <array>
#include <span>
#include <string>
#include <string_view>

// What a player types for others to read is tested here before it is sent.
class 输入文字检测 {
public:
    struct StringChecker {
        // Exactly as it is written, anywhere in the text.
        static bool ContainsAny(std::string_view longString, std::span<const std::string> words);
    };

    static const std::array<std::string, 27> 特殊符号;
    static const std::array<std::string, 5438> 禁用词;

    static bool 包含特殊符号判定(std::string_view 输入内容);
    static bool 包含禁用词判定(std::string_view 输入内容);
};
