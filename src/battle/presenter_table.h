#pragma once
// Where and how each skill shows itself. What an effect looks like is the particle style of its name.

#include "battle/places.h"

#include <span>
#include <string_view>

namespace engine {
class Node;
}
struct 演示;

// What a row does, once it has been asked for.
using 特效行为 = void(const 演示&);
特效行为 闪现, 连发, 持续到结束, 提示连续施法, 展示废除卡, 降下流星, 甩出钩子, 喊话, 召出大比兜, 开始祈祷, 立即祈祷;

// An effect is drawn for one side, and mirrored for the other.
enum class 画给 { 两侧, 右侧, 左侧 };

// For one hero, or for one level of a card.
struct 特效变体 {
    std::string_view 角色;
    float 大小, 抬高 = 0;
};

struct 特效方式 {
    std::string_view 角色 = "";     // only for this hero
    std::string_view 左侧特效 = ""; // where the left side has one of its own
    bool 后方 = false;              // behind the fighters
    engine::Vec2 散布 = {};         // by chance, this far to each side
    int 歪斜 = 0;                   // by chance, this many degrees each way
    float 仰角 = 0;                 // degrees, mirrored with the side
    std::span<const 特效变体> 变体 = {};
    左右 移到 = {};
    float 移动时间 = 0;
    bool 往返 = false;
    float 上升 = 0; // words rise as they are read
};

struct 特效名目 {
    std::string_view 技能; // or the name of a card:
    int 流派 = -1, 技能几 = -1;
    constexpr 特效名目(const char* 技能) : 技能(技能) {}
    constexpr 特效名目(int 流派, int 技能几) : 流派(流派), 技能几(技能几) {}
};

struct 技能特效行 {
    特效名目 名目;
    std::string_view 特效;
    左右 x, y;
    画给 朝向;
    特效行为* 行为 = 闪现;
    特效方式 方式 = {};
};

struct 弹道行 {
    std::string_view 名称, 特效;
    float 飞行时间; // 0: the caller says
    float 最小弯度, 最大弯度;
    左右 起点x, 终点x;
    float 起点y, 延迟;
};

extern const std::span<const 技能特效行> 技能特效表;
extern const std::span<const 弹道行> 弹道表;
