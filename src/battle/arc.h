#pragma once
// The curved way of what is thrown, and of the numbers that fly up.

#include "engine/math.h"

#include <cmath>
#include <vector>

constexpr engine::Vec3 GetBezierPoint(float t, engine::Vec3 start, engine::Vec3 center, engine::Vec3 end)
{
    return start * ((1 - t) * (1 - t)) + center * (2 * t * (1 - t)) + end * (t * t);
}

// The start is not among the points; the last one is the end.
inline std::vector<engine::Vec3> 曲线(engine::Vec3 起点, engine::Vec3 转折, engine::Vec3 终点, int 点数 = 10)
{
    std::vector<engine::Vec3> 各点;
    for (int i = 1; i <= 点数; ++i)
        各点.push_back(GetBezierPoint(float(i) / float(点数), 起点, 转折, 终点));
    return 各点;
}

// Bends upwards and towards the viewer.
inline std::vector<engine::Vec3> 弧线(engine::Vec3 起点, engine::Vec3 终点, float 曲率, int 点数)
{
    const engine::Vec3 距离 = 终点 - 起点;
    const float 高度 = std::hypot(距离.x, 距离.y, 距离.z) / 2.5f * 曲率;
    const engine::Vec3 中点 = (起点 + 终点) * 0.5f + engine::Vec3{0, 高度, -高度};
    return 曲线(起点, 中点, 终点, 点数);
}
