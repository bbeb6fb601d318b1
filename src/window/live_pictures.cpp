#include "window/live_pictures.h"

#include "engine/effects.h"
#include "engine/layout.h"
#include "engine/resources.h"
#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "window/blocks.h"
#include "window/paint.h"

#include <fmt/format.h>

namespace window {

using engine::Color;
using engine::Picture;
using engine::Shape;

Kind kind_of(const engine::Node& node)
{
    static std::unordered_map<std::type_index, Kind> known;
    auto [found, is_new] = known.try_emplace(typeid(node), Kind::plain);
    if (!is_new)
        return found->second;
    auto is = [&]<class T>(std::type_identity<T>) { return dynamic_cast<const T*>(&node) != nullptr; };
    std::pair<bool, Kind> kinds[] = {{is(std::type_identity<engine::Text>()), Kind::text},
        {is(std::type_identity<engine::Image>()), Kind::image}, {is(std::type_identity<engine::Slider>()), Kind::slider},
        {is(std::type_identity<engine::InputField>()), Kind::input}, {is(std::type_identity<engine::Dropdown>()), Kind::dropdown},
        {is(std::type_identity<engine::ScrollView>()), Kind::scroll},
        {is(std::type_identity<engine::Skeleton>()), Kind::skeleton},
        {is(std::type_identity<engine::Particles>()), Kind::particles}, {is(std::type_identity<engine::Line>()), Kind::line},
        {is(std::type_identity<engine::Trail>()), Kind::trail}, {is(std::type_identity<engine::Video>()), Kind::video},
        {is(std::type_identity<engine::Place>()), Kind::place}, {is(std::type_identity<engine::AudioSource>()), Kind::silent},
        {is(std::type_identity<engine::Motion>()), Kind::silent}, {is(std::type_identity<engine::CameraFilter>()), Kind::filter},
        {is(std::type_identity<engine::Camera>()), Kind::silent}};
    for (auto [fits, kind] : kinds)
        if (fits) {
            found->second = kind;
            break;
        }
    return found->second;
}

namespace {

// What a look can take from a node, whatever its type.
struct Content {
    std::string text;
    float font_size = 56;
    bool tags = true;
    const engine::Sprite* sprite = nullptr;
    float fill = 1;
    std::string material;
    bool outline = false;
    Color outline_color;
    bool quiet = false;  // the text only says what belongs here
    bool locked = false; // it can't be pressed
};

Content content_of(const engine::Node& node, Kind kind, bool typing)
{
    Content c;
    c.locked = !node.interactable;
    if (kind == Kind::text) {
        auto& label = static_cast<const engine::Text&>(node);
        c.text = label.text, c.font_size = label.font_size, c.tags = label.markup;
    } else if (kind == Kind::image) {
        auto& image = static_cast<const engine::Image&>(node);
        c.sprite = image.sprite, c.fill = std::clamp(image.fill, 0.0f, 1.0f);
        c.material = image.material.name, c.outline = image.outline, c.outline_color = image.outline_color;
    } else if (kind == Kind::input) {
        auto& field = static_cast<const engine::InputField&>(node);
        c.tags = false;
        c.text = field.text;
        if (field.secret) {
            c.text.clear();
            for (int i = engine::utf16_length(field.text); i > 0; --i)
                c.text += "●";
        }
        c.quiet = field.text.empty() && !typing;
        if (c.quiet)
            c.text = field.placeholder;
        if (typing)
            c.text += '|';
    } else if (kind == Kind::slider) {
        auto& slider = static_cast<const engine::Slider&>(node);
        float way = slider.maximum - slider.minimum;
        c.fill = way > 0 ? std::clamp((slider.value - slider.minimum) / way, 0.0f, 1.0f) : 0;
    } else if (kind == Kind::dropdown) {
        c.text = static_cast<const engine::Dropdown&>(node).label();
    }
    return c;
}

void mix(std::uint64_t& hash, std::uint64_t value)
{
    hash = (hash ^ value) * 0x9E3779B97F4A7C15ull;
    hash ^= hash >> 31;
}

std::uint64_t signature(const engine::Node& node, Kind kind, const Content& c)
{
    std::uint64_t hash = std::uint64_t(kind);
    mix(hash, std::uint64_t(std::uintptr_t(node.look)));
    mix(hash, std::hash<std::string>()(c.text));
    mix(hash, std::bit_cast<std::uint32_t>(c.font_size));
    mix(hash, std::bit_cast<std::uint64_t>(node.size));
    mix(hash, std::uint64_t(std::uintptr_t(c.sprite)));
    mix(hash,
        std::uint64_t(std::lround(c.fill * 500)) * 16 + std::uint64_t(c.locked) * 8 + std::uint64_t(c.tags) * 4
            + std::uint64_t(c.outline) * 2 + std::uint64_t(c.quiet));
    mix(hash, std::hash<std::string>()(c.material));
    for (Color color : {node.color, c.outline_color}) {
        mix(hash, std::bit_cast<std::uint64_t>(engine::Vec2{color.r, color.g}));
        mix(hash, std::bit_cast<std::uint64_t>(engine::Vec2{color.b, color.a}));
    }
    if (!node.look && node.on_click)
        mix(hash, std::hash<std::string>()(node.name));
    return hash;
}

// Text that does not fit shrinks to 70 %, then breaks into lines.
void fit(Shape& label)
{
    if (label.wrap > 0 && label.height > 3 * label.font_size) // a box of its own, which longer words still have to fit
        for (float least = label.font_size / 2; label.font_size > least && text_size(label).y > label.height * 1.02f;)
            label.font_size *= 0.95f;
    if (label.room <= 0)
        return;
    float width = text_size(label).x;
    if (width <= label.room)
        return;
    float share = std::max(0.7f, label.room / width);
    label.font_size *= share;
    if (width * share > label.room)
        label.wrap = label.room;
}

// Rules count <size=…> beside the label's own size; the picture may draw the label larger.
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

// On an upright ribbon Chinese goes down letter by letter; other words lie on their side.
void lie_down(Shape& label)
{
    if (label.wrap > 0 && label.wrap < 1.5f * label.font_size && !label.text.empty() && label.text[0] > 0)
        label.rotation = -90, label.wrap = 0, label.room = label.height * 1.15f, label.line_height = 0.95f;
}

// Legendary things shimmer in three colours.
void make_rainbow(Shape& shape) { shape.color = "#FFD23F", shape.middle = "#FF7AC0", shape.end = "#58D8FF", shape.angle = 160; }

void fill_to(Shape& bar, float share)
{
    float lost = bar.width * (1 - share);
    bar.width -= lost;
    bar.x += bar.align == "right" ? lost / 2 : -lost / 2;
}

bool takes_sprite(const Picture& shapes)
{
    return std::any_of(shapes.begin(), shapes.end(), [](const Shape& s) { return s.part == "picture" || s.part == "tile"; });
}

Picture filled(const engine::Node& node, Kind kind, const Content& c)
{
    Picture picture;
    const Picture& shapes = node.look->shapes;
    if ((!c.sprite && takes_sprite(shapes)) || (kind == Kind::text && c.text.empty()))
        return picture; // its ground goes with it
    static const Portrait none;
    const Portrait& portrait = c.sprite ? portrait_of(*c.sprite) : none;
    int ground = -1;
    for (Shape shape : shapes) {
        std::string part = std::exchange(shape.part, {});
        if (part == "text") {
            if (c.text.empty())
                continue;
            shape.text = c.tags ? with_sizes(c.text, shape.font_size / c.font_size, shape.font_size * 0.45f) : c.text;
            shape.tags = c.tags;
            shape.color = node.color;
            if (c.quiet)
                shape.color.a *= 0.5f;
            lie_down(shape);
            fit(shape);
            if (ground >= 0)
                picture[ground].height = std::max(picture[ground].height, text_size(shape).y + shape.font_size * 0.8f);
        } else if (part == "picture") {
            if (c.outline)
                shape.rim = c.outline_color, shape.color = node.color;
            add_portrait(picture, portrait, shape);
            continue;
        } else if (part == "tile") {
            if (portrait.tile.empty())
                continue;
            shape.color = portrait.tile.get(0, shape.color);
            shape.end = portrait.tile.get(1, shape.color);
        } else if (part == "color" || part == "fill" || part == "glint") {
            if (part != "glint")
                shape.color = node.color;
            if (c.outline)
                shape.rim = c.outline_color, shape.rim_width = shape.height * 0.1f;
            if (c.material == "彩色UI" || c.material == "彩虹")
                make_rainbow(shape);
            if (part != "color") {
                fill_to(shape, c.fill);
                if (shape.width < 1)
                    continue;
            }
        } else if (part == "frame") {
            shape.width = node.size.x, shape.height = node.size.y;
        } else if (part == "lock" && !c.locked) {
            continue;
        } else if (part == "ground") {
            ground = picture.size();
        } else if (part.empty() && !shape.text.empty()) {
            if (std::string word = LivePictures::painted_word(shape.text); word != shape.text) {
                float room = text_size(shape).x * 1.2f;
                shape.text = std::move(word);
                shape.font_size *= std::clamp(room / text_size(shape).x, 0.6f, 1.0f);
            }
        } else if (part == "knob") {
            shape.x += (c.fill - 0.5f) * node.size.x;
        }
        picture.add(std::move(shape));
    }
    return picture;
}

// The words on a button that has no label of its own: what its name says it does.
std::string words_of(std::string name)
{
    if (auto bracket = name.find('['); bracket != name.npos)
        name.erase(bracket);
    for (std::string_view noise : {"点击", "玩家", "按钮", "button", "Button", "_"})
        for (auto at = name.find(noise); at != name.npos && name.size() > noise.size(); at = name.find(noise))
            name.erase(at, noise.size());
    return name;
}

bool has_label(const engine::Node& node)
{
    for (const engine::Node* child : node.children) {
        Kind kind = kind_of(*child);
        if ((kind == Kind::text && !static_cast<const engine::Text*>(child)->text.empty())
            || (kind == Kind::image && static_cast<const engine::Image*>(child)->sprite) || has_label(*child))
            return true;
    }
    return false;
}

Shape readable(const Content& c, const engine::Node& node)
{
    Shape label = text(c.text, std::max(c.font_size, 42.0f), node.color == Color() ? palette::paper : node.color);
    label.tags = c.tags;
    label.rim = palette::ink, label.rim_width = 6;
    label.room = 1500;
    fit(label);
    return label;
}

void add_control(Picture& to, const engine::Node& node, Kind kind, const Content& c)
{
    float width = std::max(node.size.x, 760.0f);
    if (kind == Kind::slider) {
        to.add(box(0, 0, width, 44, 22, palette::trough));
        Shape bar = box(0, 0, width - 12, 32, 16, palette::jade);
        fill_to(bar, std::max(c.fill, 0.05f));
        to.add(std::move(bar));
        Shape knob = box((c.fill - 0.5f) * (width - 90), 0, 90, 90, 45, palette::paper);
        knob.rim = palette::ink, knob.rim_width = 10;
        to.add(std::move(knob));
        return;
    }
    Shape field = box(0, 0, width, 140, 44, palette::white);
    field.rim = "#DDB47A", field.rim_width = 9;
    to.add(std::move(field));
    Shape value = text(c.text, 64, palette::ink);
    value.align = "left", value.x = 0, value.width = width - 90, value.room = width - 90, value.tags = false;
    value.alpha = c.quiet ? 0.5f : 1;
    fit(value);
    if (!value.text.empty())
        to.add(std::move(value));
}

// The building block for a node that the layout data does not describe.
Picture plain(const engine::Node& node, Kind kind, const Content& c)
{
    Picture picture;
    if (kind == Kind::text) {
        if (!c.text.empty())
            picture.add(readable(c, node));
    } else if (kind == Kind::image) {
        if (c.sprite)
            add_tile(picture, 200, portrait_of(*c.sprite));
        else if (node.on_click)
            add_button(picture, {148, 148}, button_colors(node.name));
    } else if (kind == Kind::slider || kind == Kind::input || kind == Kind::dropdown) {
        add_control(picture, node, kind, c);
    } else if (node.on_click && !has_label(node)) {
        ButtonColors colors = button_colors(node.name);
        Shape label = text(words_of(node.name), 66, colors.label);
        label.room = 900;
        fit(label);
        auto size = text_size(label);
        add_button(picture, {size.x + 120, std::max(148.0f, size.y + 60)}, colors);
        picture.add(std::move(label));
    }
    return picture;
}

} // namespace

const Stamp* LivePictures::of(const engine::Node& node)
{
    Kind kind = kind_of(node);
    bool described = node.look && !node.look->shapes.empty();
    if (!described && kind == Kind::plain && !node.on_click)
        return nullptr;
    if (kind == Kind::silent || kind == Kind::filter || kind == Kind::skeleton || kind == Kind::particles)
        return nullptr;
    Content content = content_of(node, kind, typing == &node);
    std::uint64_t id = signature(node, kind, content);
    auto [found, is_new] = kept_.try_emplace(id);
    if (is_new)
        found->second.stamp = Stamp(described ? filled(node, kind, content) : plain(node, kind, content));
    found->second.last_frame = frame_;
    return found->second.stamp.picture.empty() ? nullptr : &found->second.stamp;
}

void LivePictures::end_frame()
{
    if (std::string word = painted_word("刷新"); word != language_) {
        language_ = word;
        kept_.clear();
    }
    if (++frame_ % 300 == 0)
        std::erase_if(kept_, [&](const auto& entry) { return frame_ - entry.second.last_frame > 300; });
}

} // namespace window
