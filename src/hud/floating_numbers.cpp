#include "hud/floating_numbers.h"

#include "engine/random.h"

#include <fmt/format.h>

using engine::tween;
using engine::Vec3;

namespace {

constexpr engine::Color 物理颜色 = "#FF0000", 法术颜色 = "#00FFFF", 白色 = "#FFFFFF";

int 伤害字号(int 数值) { return 数值 <= 100 ? 35 : 数值 <= 200 ? 45 : 数值 <= 1000 ? 55 : 55 + std::min((数值 - 1000) / 50, 65); }

// The larger the amount, the larger it shows: up to 100, 200, 1000, and above.
float 按数值缩放(int 数值, const float (&各档)[4]) { return 各档[数值 <= 100 ? 0 : 数值 <= 200 ? 1 : 数值 <= 1000 ? 2 : 3]; }

} // namespace

// A free text of the pool, or a new one.
engine::Text& VKR_掉血模块控制显示::取出(字体池& 池, const char* 模板)
{
    const auto 空闲 = std::find_if(池.rbegin(), 池.rend(), [](engine::Text* 字体) { return !字体->active; });
    engine::Text& 字体 = 空闲 != 池.rend() ? **空闲 : *池.emplace_back(&spawn<engine::Text>(模板));
    engine::kill_tweens(字体);
    字体.active = true;
    字体.alpha = 1;
    字体.scale = {1, 1, 1};
    return 字体;
}

// Flies along an arc towards the viewer, fades and is free again.
void VKR_掉血模块控制显示::掉血动态(engine::Text& 字体, Vec3 起始点坐标, Vec3 终点坐标)
{
    const Vec3 距离 = 终点坐标 - 起始点坐标;
    const float 高度 = std::hypot(距离.x, 距离.y, 距离.z) / 2.5f * 2;
    const Vec3 中点 = (起始点坐标 + 终点坐标) * 0.5f + Vec3{0, 高度, -高度};
    std::vector<Vec3> 弹道线坐标;
    for (int i = 1; i <= 10; ++i) {
        const float t = float(i) / 10;
        弹道线坐标.push_back(起始点坐标 * ((1 - t) * (1 - t)) + 中点 * (2 * t * (1 - t)) + 终点坐标 * (t * t));
    }
    字体.position = 起始点坐标;
    tween(字体).path(std::move(弹道线坐标), 0.5).ease(engine::Ease::out_sine);
    tween(字体).fade(0, 0.25).delay(0.5).then([&字体] { 字体.active = false; });
}

void VKR_掉血模块控制显示::上升后收回(engine::Text& 字体, float 高度)
{
    tween(字体).move_y(高度, 1.25).then([&字体] { 字体.active = false; });
}

void VKR_掉血模块控制显示::玩家掉血(const std::string& 类型, int 数值, bool 暴击判定)
{
    engine::Text& 字体 = 取出(创建掉血集合, "普通伤害");
    const bool 是伤害 = 类型 == "物理" || 类型 == "法术" || 类型 == "神圣";
    字体.color = 类型 == "物理" ? 物理颜色 : 类型 == "法术" ? 法术颜色 : 白色;
    字体.font_size = !是伤害 ? 25 : 暴击判定 ? 40 : 30;
    字体.text =
        !是伤害 ? 类型 : fmt::format("{}\n<size={}>{}</size>", 暴击判定 ? "<size=18>Critical</size>" : "", 伤害字号(数值), 数值);
    const float x = float(engine::random(-25, 25));
    掉血动态(字体, {x, 40}, {x, 80});
}

void VKR_掉血模块控制显示::玩家显示字体(std::string 字体内容)
{
    engine::Text& 字体 = 取出(创建掉血集合, "普通伤害");
    字体.color = 白色;
    字体.text = std::move(字体内容);
    const float x = float(engine::random(80, 120)) * (玩家几 == 1 ? 1.0f : -1.0f);
    掉血动态(字体, {-x, -50}, {x, 10});
}

void VKR_掉血模块控制显示::玩家恢复(int 数值)
{
    engine::Text& 字体 = 取出(创建恢复生命集合, "恢复生命");
    const float 缩放 = 按数值缩放(数值, {0.4f, 0.6f, 0.8f, 1});
    字体.scale = {缩放, 缩放, 缩放};
    字体.text = std::to_string(数值);
    字体.position = {float(engine::random(-85, -46)), float(engine::random(-33, 11))};
    上升后收回(字体, 42);
}

void VKR_掉血模块控制显示::玩家中毒(int 数值, bool 暴击判定)
{
    engine::Text& 字体 = 取出(创建中毒集合, "中毒伤害");
    const float 缩放 = 按数值缩放(数值, {0.5f, 0.75f, 1, 1.3f});
    字体.scale = {缩放, 缩放, 缩放};
    字体.text = (暴击判定 ? "<size=18>Critical</size> " : "") + std::to_string(数值);
    字体.position = {float(engine::random(-50, 0)), -110};
    tween(字体).scale(缩放 * 1.3f, 0.1).yoyo(2);
    上升后收回(字体, -60);
}
