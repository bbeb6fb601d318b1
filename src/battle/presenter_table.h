#pragma once
// Where and how each skill shows itself. Places are given for a fighter on the right and for one on the left.

#include "engine/math.h"

#include <span>
#include <string_view>

struct 左右 {
    float 右, 左;
    float 在(int 玩家几) const { return 玩家几 == 1 ? 右 : 左; }
};

struct 特效方式 {
    std::string_view 角色 = ""; // only for this hero
    bool 后方 = false;          // behind the fighters
    bool 持续 = false;          // until the end of the fight
    engine::Vec2 散布 = {};     // by chance, this far to each side
    左右 移到 = {};
    float 移动时间 = 0;
    bool 往返 = false;
    float 上升 = 0; // words rise as they are read
};

struct 技能特效行 {
    std::string_view 技能; // or the name of a card:
    int 流派, 技能几;
    std::string_view 特效;
    左右 x;
    float y;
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
