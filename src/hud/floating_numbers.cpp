#include "hud/floating_numbers.h"

#include "battle/arc.h"
#include "battle/names.h"
#include "battle/places.h"
#include "engine/random.h"

#include <fmt/format.h>

using engine::tween;
using engine::Vec2;
using engine::Vec3;

namespace {

constexpr engine::Color 物理颜色 = "#FF0000", 法术颜色 = "#00FFFF", 白色 = "#FFFFFF";

// For the fighter on the right, best first: damage above the head and clear of a hat, healing beside the body, poison behind the
// feet.
constexpr Vec2 伤害位置[] = {{-170, 385}, {170, 385}, {0, 385}, {-170, 535}, {170, 535}, {0, 535}, {-260, 385}, {260, 385},
    {-260, 535}, {260, 535}, {-350, 385}, {350, 385}, {-350, 535}, {350, 535}, {-420, 385}, {420, 385}};
constexpr Vec2 恢复位置[] = {{-130, -190}, {290, 120}, {290, -10}, {490, 50}};
constexpr Vec2 中毒位置[] = {{230, -200}, {430, -200}};
constexpr Vec2 横飘位置[] = {{310, 265}, {340, -40}};
// For all kinds, where there is room only beside the fighter.
constexpr Vec2 两侧位置[] = {{330, 120}, {-270, 120}, {330, -60}, {560, 120}, {560, -60}, {-270, -60}, {790, 120}, {790, -60}};

// How high the templates draw their letters, at scale 1.
constexpr float 每字号高度 = 2.8f, 恢复字高 = 180, 中毒字高 = 144;
constexpr float 普通字号 = 30, 暴击字号 = 40, 文字字号 = 25;
constexpr float 最大显示字号 = 58; // a larger number is drawn smaller, or it would leave no room for others
constexpr float 飘动时间 = 0.5f, 飘动曲率 = 2;
constexpr float 暴击标题宽 = 260, 暴击标题高 = 110;

int 伤害字号(int 数值) { return 数值 <= 100 ? 35 : 数值 <= 200 ? 45 : 数值 <= 1000 ? 55 : 55 + std::min((数值 - 1000) / 50, 65); }

// The larger the amount, the larger it shows: up to 100, 200, 1000, and above.
float 按数值缩放(int 数值, const float (&各档)[4]) { return 各档[数值 <= 100 ? 0 : 数值 <= 200 ? 1 : 数值 <= 1000 ? 2 : 3]; }

// With its rim. A digit is narrow; a Chinese letter is square, and three bytes long.
Vec2 文字大小(std::string_view 文字, float 字高)
{
    const auto 宽字 = float(std::ranges::count_if(文字, [](char c) { return (c & 0x80) != 0; })) / 3;
    return {((float(文字.size()) - 3 * 宽字) * 0.6f + 宽字) * 字高 + 40, (宽字 > 0 ? 1 : 0.76f) * 字高 + 30};
}

void 设置缩放(engine::Text& 字体, float 缩放) { 字体.scale = {缩放, 缩放, 缩放}; }

} // namespace

// A free text of the pool, or a new one.
engine::Text& VKR_掉血模块控制显示::取出(std::string_view 模板)
{
    const auto 空闲 =
        std::find_if(字体池.rbegin(), 字体池.rend(), [&](auto* 字体) { return !字体->active && 字体->name == 模板; });
    std::erase_if(各占位, [](const 占位& 位) { return !位.字体->active; });
    engine::Text& 字体 = 空闲 != 字体池.rend() ? **空闲 : *字体池.emplace_back(&spawn<engine::Text>(std::string(模板)));
    engine::kill_tweens(字体);
    字体.active = true;
    字体.alpha = 1;
    return 字体;
}

bool VKR_掉血模块控制显示::占位::相交(const 占位& 另一个) const
{
    return 2 * std::abs(中心.x - 另一个.中心.x) < 大小.x + 另一个.大小.x
        && 2 * std::abs(中心.y - 另一个.中心.y) < 大小.y + 另一个.大小.y;
}

// A number lies neither on the fighter's face nor under the bars.
bool VKR_掉血模块控制显示::不可遮挡(const 占位& 位) const
{
    constexpr float 脚底 = -322, 脸高 = 457, 脸宽 = 260, 血条下沿 = 640;
    constexpr float 后仰 = 70; // a blow tilts the head back
    const 占位 脸{nullptr, {后仰 / 2 * 体型 * 身后.在(玩家几), 脚底 + 脸高 * 体型}, {(脸宽 + 后仰) * 体型, 脸宽 * 体型}};
    return 位.相交(脸) || 位.中心.y + 位.大小.y / 2 > 血条下沿;
}

// The first spot that is free; else that whose numbers have been seen longest, and these go.
Vec3 VKR_掉血模块控制显示::找空位(engine::Text& 字体, std::span<const Vec2> 各位置, Vec2 大小, float 标题高)
{
    const auto 放在 = [&](Vec2 位置) {
        return 占位{&字体, {位置.x * 身后.在(玩家几), 位置.y + 标题高 / 2}, {大小.x, 大小.y + 标题高}};
    };
    const auto 代价 = [&](Vec2 位置) {
        const 占位 新位 = 放在(位置);
        const auto 最新挡路者 = std::find_if(各占位.rbegin(), 各占位.rend(), [&](auto& 位) { return 位.相交(新位); });
        return std::pair(不可遮挡(新位), 各占位.rend() - 最新挡路者);
    };
    const 占位 新位 = 放在(std::ranges::min(头顶没有空间 ? 两侧位置 : 各位置, {}, 代价));
    for (const 占位& 位 : 各占位)
        if (位.相交(新位))
            位.字体->active = false;
    std::erase_if(各占位, [](const 占位& 位) { return !位.字体->active; });
    各占位.push_back(新位);
    return {新位.中心.x, 新位.中心.y - 标题高 / 2};
}

// Flies along an arc towards the viewer, fades and is free again.
void VKR_掉血模块控制显示::掉血动态(engine::Text& 字体, Vec3 起始点坐标, Vec3 终点坐标, float 弹道时间, float 弹道曲率)
{
    字体.position = 起始点坐标;
    tween(字体).path(弧线(起始点坐标, 终点坐标, 弹道曲率, 10), double(弹道时间)).ease(engine::Ease::out_sine);
    tween(字体).fade(0, 0.12).delay(double(弹道时间) + 0.15).then([&字体] { 字体.active = false; });
}

void VKR_掉血模块控制显示::上升后收回(engine::Text& 字体, float 高度)
{
    tween(字体).move_y(高度, 1.25).then([&字体] { 字体.active = false; });
}

void VKR_掉血模块控制显示::玩家掉血(const std::string& 类型, int 数值, bool 暴击判定)
{
    // Red has a white rim, in which light letters would be lost.
    engine::Text& 字体 = 取出(类型 == 伤害::物理 ? "普通伤害" : "浅色伤害");
    字体.color = 类型 == 伤害::物理 ? 物理颜色 : 类型 == 伤害::法术 ? 法术颜色 : 白色;
    Vec2 大小;
    Vec3 起点{float(engine::random(-25, 25)), 40};
    if (类型 == 伤害::物理 || 类型 == 伤害::法术 || 类型 == 伤害::神圣) {
        const int 字号 = 伤害字号(数值);
        const float 缩小 = std::min(最大显示字号 / float(字号), 1.0f);
        字体.font_size = 暴击判定 ? 暴击字号 : 普通字号;
        字体.text = fmt::format("{}\n<size={}>{}</size>", 暴击判定 ? "<size=18>Critical</size>" : "", 字号, 数值);
        设置缩放(字体, 缩小 * 字体.font_size / 普通字号);
        大小 = 文字大小(std::to_string(数值), 缩小 * float(字号) * 每字号高度);
        if (暴击判定)
            大小.x = std::max(大小.x, 暴击标题宽);
    } else {
        字体.font_size = 文字字号;
        字体.text = 类型;
        设置缩放(字体, 1);
        大小 = 文字大小(engine::without_tags(类型), 普通字号 * 每字号高度);
    }
    起点 = 起点 + 找空位(字体, 伤害位置, 大小, 暴击判定 ? 暴击标题高 : 0);
    掉血动态(字体, 起点, 起点 + Vec3{0, 40}, 飘动时间, 飘动曲率);
}

void VKR_掉血模块控制显示::玩家显示字体(std::string 字体内容)
{
    engine::Text& 字体 = 取出("浅色伤害");
    字体.color = 白色;
    字体.text = std::move(字体内容);
    设置缩放(字体, 1.25f);
    const Vec3 位置 = 找空位(字体, 横飘位置, 文字大小(字体.text, 普通字号 * 每字号高度));
    const float x = float(engine::random(80, 120)) * 身后.在(玩家几);
    掉血动态(字体, 位置 + Vec3{-x, -50}, 位置 + Vec3{x, 10}, 飘动时间, 飘动曲率);
}

void VKR_掉血模块控制显示::玩家恢复(int 数值)
{
    constexpr Vec3 起点中心{-65, -10};
    engine::Text& 字体 = 取出("恢复生命");
    const float 缩放 = 按数值缩放(数值, {0.4f, 0.6f, 0.8f, 1});
    设置缩放(字体, 缩放);
    字体.text = "+" + std::to_string(数值);
    const Vec3 位置 = 找空位(字体, 恢复位置, 文字大小(字体.text, 恢复字高 * 缩放)) - 起点中心;
    字体.position = 位置 + Vec3{float(engine::random(-85, -46)), float(engine::random(-33, 11))};
    上升后收回(字体, 位置.y + 42);
}

void VKR_掉血模块控制显示::玩家中毒(int 数值, bool 暴击判定)
{
    constexpr Vec3 起点中心{-25, -110};
    engine::Text& 字体 = 取出("中毒伤害");
    const float 缩放 = 按数值缩放(数值, {0.5f, 0.75f, 1, 1.3f});
    设置缩放(字体, 缩放);
    字体.font_size = 普通字号;
    字体.text = (暴击判定 ? "<size=18>Critical</size> " : "") + std::to_string(数值);
    const Vec3 位置 = 找空位(字体, 中毒位置, 文字大小(engine::without_tags(字体.text), 中毒字高 * 缩放)) - 起点中心;
    字体.position = 位置 + Vec3{float(engine::random(-50, 0)), -110};
    tween(字体).scale(缩放 * 1.3f, 0.1).yoyo(2);
    上升后收回(字体, 位置.y - 60);
}
