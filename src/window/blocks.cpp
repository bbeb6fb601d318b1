#include "window/blocks.h"

#include <algorithm>

namespace window {

using engine::Color;
using engine::Picture;
using engine::Shape;
using engine::Vec2;

Shape box(float x, float y, float width, float height, float radius, Color color)
{
    Shape shape;
    shape.x = x, shape.y = y, shape.width = width, shape.height = height;
    shape.radius = radius;
    shape.color = color;
    return shape;
}

Shape text(std::string content, float font_size, Color color)
{
    Shape shape;
    shape.text = std::move(content);
    shape.font_size = font_size;
    shape.color = color;
    return shape;
}

namespace {

void add_face(Picture& to, Vec2 size, float radius, float rim, float lip, Color face, Color lip_color)
{
    to.add(box(0, -lip, size.x, size.y, radius, palette::ink));
    to.add(box(0, -lip, size.x - 2 * rim, size.y - 2 * rim, radius - rim, lip_color));
    Shape top = box(0, 0, size.x, size.y, radius, face);
    top.rim = palette::ink, top.rim_width = rim;
    to.add(std::move(top));
}

} // namespace

void add_plate(Picture& to, Vec2 size, Color face, Color lip, float lip_height)
{
    add_face(to, size, std::clamp(size.y * 0.3f, 36.0f, 60.0f), 10, lip_height, face, lip);
}

ButtonColors button_colors(std::string_view name)
{
    auto says = [&](auto... words) { return ((name.find(words) != name.npos) || ...); };
    if (says("取消", "关闭", "返回", "拒绝", "隐藏", "清除"))
        return {palette::plum, palette::ink, palette::paper};
    if (says("确定", "确认", "开始", "进入", "购买", "领取", "同意", "发送", "保存", "兑换", "挑战", "升级"))
        return {palette::coral, palette::coral_lip, palette::white};
    return {palette::paper, palette::sand, palette::ink};
}

void add_button(Picture& to, Vec2 size, const ButtonColors& colors)
{
    add_face(to, size, std::min(size.y * 0.36f, 60.0f), 10, 18, colors.face, colors.lip);
    Shape shine = box(0, size.y / 2 - 24, size.x * 0.78f, 10, 5, palette::white);
    shine.alpha = 0.35f;
    to.add(std::move(shine));
}

void add_tile(Picture& to, float side, const Portrait& portrait)
{
    float share = portrait.puppet.empty() ? 0.62f : 0.8f;
    if (portrait.tile.empty()) {
        share = 1;
    } else {
        Color outer = portrait.tile[0], inner = portrait.tile.get(1, outer);
        to.add(box(0, -side * 0.07f, side, side, side * 0.26f, palette::ink));
        Shape plate = box(0, 0, side, side, side * 0.26f, outer);
        plate.rim = palette::ink, plate.rim_width = side * 0.06f;
        to.add(std::move(plate));
        to.add(box(0, 0, side * 0.74f, side * 0.74f, side * 0.18f, inner));
    }
    Shape place = box(0, 0, side * share, side * share, 0, palette::paper);
    place.rim = palette::ink, place.rim_width = side * 0.035f;
    add_portrait(to, portrait, place);
}

} // namespace window
