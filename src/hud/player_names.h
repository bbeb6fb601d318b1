#pragma once
// What opponents are called.

#include <span>
#include <string_view>

extern const std::span<const std::string_view> 名称前缀, 名称后缀, 模仿名称;
