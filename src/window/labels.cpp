#include "window/labels.h"

#include "engine/widgets.h"
#include "window/paint.h"

#include <fmt/format.h>

#include <algorithm>
#include <sstream>

namespace window {

using engine::Shape;

namespace {

// On a label that is one letter wide, Chinese is written downwards, and other texts are turned by 90 degrees.
void lie_down(Shape& label)
{
    if (label.wrap > 0 && label.wrap < 1.5f * label.font_size && label.text[0] > 0)
        label.rotation = -90, label.wrap = 0, label.room = label.height * 1.15f, label.line_height = 0.95f;
}

void shrink(Shape& label, float to)
{
    if (label.tags)
        label.text = with_sizes(label.text, to / label.font_size, 0);
    label.font_size = to;
}

// A centred label that would cover an icon on its line is moved away from the icon, and loses that much room.
void keep_clear(Shape& label, const Shape& icon)
{
    const float gap = label.font_size * 0.15f, apart = std::abs(label.x - icon.x);
    if (label.align != "center" || label.rotation != 0 || label.wrap > 0 || std::abs(label.y - icon.y) > icon.height / 3
        || apart <= icon.width / 2)
        return;
    const float half = text_size(label).x / 2, free = apart - icon.width / 2 - gap;
    if (half <= free)
        return;
    const float far = label.room > 0 ? label.room / 2 : half;
    label.room = free + far;
    label.x += std::copysign(std::min(half, label.room / 2) - free, label.x - icon.x);
}

// The width at which lines break. A word that is only a little longer than that is not broken.
float line_width(const Shape& label)
{
    constexpr float tolerance = 1.2f;
    float widest = label.room;
    Shape word = label;
    std::istringstream words(engine::without_tags(label.text));
    while (words >> word.text)
        if (std::ranges::all_of(word.text, isascii))
            if (const float width = text_size(word).x + 1; width <= tolerance * label.room)
                widest = std::max(widest, width);
    return widest;
}

void break_into_lines(Shape& label)
{
    if (const auto joint = label.text.find('&'); joint != label.text.npos)
        label.text.insert(joint + 1, "\u200B"); // lets "Atk&Counter" break after the "&"
    label.wrap = line_width(label);
    label.line_height = std::min(label.line_height, 1.05f);
}

} // namespace

float least_size(const Shape& label, float unit) { return std::min(label.font_size, smallest_text / unit); }

std::string with_sizes(const std::string& text, float growth, float smallest)
{
    static constexpr std::string_view tag = "<size=";
    std::string grown;
    std::size_t done = 0;
    for (auto at = text.find(tag); at != text.npos; at = text.find(tag, done)) {
        at += tag.size();
        grown.append(text, done, at - done);
        std::size_t end = std::min(text.find('>', at), text.size());
        float size = std::strtof(text.c_str() + at, nullptr);
        grown += fmt::format("{:.1f}", std::max(size * growth, smallest));
        done = end;
    }
    return grown.append(text, done);
}

void fit(Shape& label, float unit)
{
    const float least = least_size(label, unit);
    if (label.wrap > 0 && label.height > 2 * label.font_size) // a box of its own, which longer words still have to fit
        while (label.font_size > least && text_size(label).y > label.height * 1.02f)
            shrink(label, std::max(least, label.font_size * 0.95f));
    if (const float width = label.room > 0 ? text_size(label).x : 0; width > label.room) {
        const float fitting = label.font_size * label.room / width;
        shrink(label, std::max({least, label.font_size * 0.7f, fitting}));
        if (label.font_size > fitting)
            break_into_lines(label);
    }
    if (label.tags)
        label.text = with_sizes(label.text, 1, least);
}

void fit_labels(engine::Picture& picture, float unit)
{
    Shape* ground = nullptr;
    for (Shape& shape : picture) {
        if (shape.part == "ground")
            ground = &shape;
        if (shape.text.empty())
            continue;
        lie_down(shape);
        for (const Shape& icon : picture)
            if (!icon.icon.empty())
                keep_clear(shape, icon);
        fit(shape, unit);
        if (!ground)
            continue;
        const engine::Vec2 size = text_size(shape);
        ground->height = std::max(ground->height, size.y + shape.font_size * 0.8f);
        if (ground->width == 0)
            ground->width = size.x + 2 * shape.font_size;
    }
}

} // namespace window
