#pragma once
// The words of the hero text catalogue.

#include <array>
#include <span>
#include <string_view>

struct 英雄文字 {
    using 两项 = std::array<std::string_view, 2>; // passive and ultimate, or left and right
    std::string_view 英雄;
    std::array<两项, 2> 技能名称, 技能简介, 技能解释; // Chinese, English
    std::array<std::array<两项, 3>, 2> 天赋;          // Chinese, English; by row
};

extern const std::span<const 英雄文字> 英雄文字表;
