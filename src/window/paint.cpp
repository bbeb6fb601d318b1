#include "window/paint.h"

#include "window/icons.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <fmt/format.h>
#include <librsvg/rsvg.h>
#include <memory>
#include <mutex>
#include <pango/pangocairo.h>

namespace window {

using engine::Color;
using engine::Shape;

namespace {

constexpr float pi = 3.14159265f;

void set_color(cairo_t* cr, Color c) { cairo_set_source_rgba(cr, c.r, c.g, c.b, c.a); }

void rounded_path(cairo_t* cr, double x, double y, double w, double h, double r)
{
    r = std::clamp(r, 0.0, std::min(w, h) / 2);
    cairo_new_sub_path(cr);
    cairo_arc(cr, x + w - r, y + r, r, -pi / 2, 0);
    cairo_arc(cr, x + w - r, y + h - r, r, 0, pi / 2);
    cairo_arc(cr, x + r, y + h - r, r, pi / 2, pi);
    cairo_arc(cr, x + r, y + r, r, pi, pi * 3 / 2);
    cairo_close_path(cr);
}

// The gradient is as long as the box in that direction, so its end colours lie exactly at the corners.
void set_gradient(cairo_t* cr, const Shape& s)
{
    double angle = s.angle * pi / 180, dx = std::sin(angle), dy = -std::cos(angle);
    double half = (std::abs(s.width * dx) + std::abs(s.height * dy)) / 2;
    cairo_pattern_t* gradient = cairo_pattern_create_linear(-dx * half, -dy * half, dx * half, dy * half);
    auto stop = [&](double at, Color c) { cairo_pattern_add_color_stop_rgba(gradient, at, c.r, c.g, c.b, c.a); };
    stop(0, s.color);
    if (s.middle)
        stop(0.5, *s.middle);
    stop(1, *s.end);
    cairo_set_source(cr, gradient);
    cairo_pattern_destroy(gradient);
}

void paint_box(cairo_t* cr, const Shape& s)
{
    // The fill ends under the middle of the rim, so that its colour does not show at the rim's outer edge.
    float rim = s.rim_width, inset = rim > 0 && s.rim.a >= 1 ? rim / 2 : 0;
    auto path = [&](float in) {
        float w = std::max(0.0f, s.width - 2 * in), h = std::max(0.0f, s.height - 2 * in);
        rounded_path(cr, -w / 2, -h / 2, w, h, s.radius - in);
    };
    path(inset);
    if (s.end)
        set_gradient(cr, s);
    else
        set_color(cr, s.color);
    cairo_fill(cr);
    if (rim <= 0)
        return;
    path(rim / 2);
    set_color(cr, s.rim);
    cairo_set_line_width(cr, rim);
    cairo_stroke(cr);
}

std::string css(Color c)
{
    return fmt::format("rgba({},{},{},{:.3f})", int(c.r * 255 + 0.5f), int(c.g * 255 + 0.5f), int(c.b * 255 + 0.5f), c.a);
}

// A rim is the icon's outline, drawn twice as wide, since the icon itself covers the inner half.
std::string rim(std::string_view body, Color color, float width, float icon_size)
{
    return width <= 0 ? std::string()
                      : fmt::format(R"(<g color="{0}" stroke="{0}" stroke-width="{1}" stroke-linejoin="round">{2}</g>)",
                          css(color), 2 * width * icon_units / icon_size, body);
}

// An icon that the set lacks is painted as a plain tile with the icon's name.
void paint_missing_icon(cairo_t* cr, const Shape& s)
{
    Shape tile;
    tile.width = s.width, tile.height = s.height, tile.radius = s.width * 0.2f;
    tile.color = "#43204F", tile.rim = "#2B1233", tile.rim_width = s.width * 0.04f;
    paint(cr, tile);
    Shape name;
    name.text = s.icon, name.color = "#FFF2DA", name.wrap = s.width * 0.9f;
    name.font_size = std::min(40.0f, s.width * 0.2f);
    paint(cr, name);
}

void paint_icon(cairo_t* cr, const Shape& s)
{
    std::string_view body = icon_body(s.icon);
    if (body.empty())
        return paint_missing_icon(cr, s);
    // Rims reach over the icon's own square, so the drawing gets a margin of that size.
    float margin = std::max(s.rim_width, s.outer_rim_width) + 1, units = margin * icon_units / s.width;
    std::string svg =
        fmt::format(R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="{0} {0} {1} {1}">{2}{3}<g color="{4}">{5}</g></svg>)",
            -units, icon_units + 2 * units, rim(body, s.outer_rim, s.outer_rim_width, s.width),
            rim(body, s.rim, s.rim_width, s.width), css(s.color), body);
    RsvgHandle* handle = rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(svg.data()), svg.size(), nullptr);
    if (!handle)
        return paint_missing_icon(cr, s);
    RsvgRectangle place{-s.width / 2 - margin, -s.height / 2 - margin, s.width + 2 * margin, s.height + 2 * margin};
    rsvg_handle_render_document(handle, cr, &place, nullptr);
    g_object_unref(handle);
}

struct Unref {
    void operator()(void* object) const { g_object_unref(object); }
};
// Cairo keeps its fonts for all threads together, and ends the program where one thread lets go of a font that another takes up
// again. So whoever has a text laid out has the fonts for himself; `fonts` may be unlocked while nothing but paths are painted.
struct Layout {
    std::unique_lock<std::mutex> fonts;
    std::unique_ptr<PangoLayout, Unref> text;
    PangoLayout* get() const { return text.get(); }
};
std::mutex cairo_fonts;

// Every text is laid out at this size and then scaled, because each further size of a font would be loaded separately.
constexpr float type_size = 64;
constexpr float largest_type = 4 * type_size; // of a part of a text; with far larger sizes Pango cannot use the font any more
float scale_of(const Shape& text) { return std::max(text.font_size, 1.0f) / type_size; }

// The text without its tags, and what they say as attributes: <color=#RRGGBB>, <size=n>, <b>, and their ends.
std::string read_tags(const std::string& text, float scale, PangoAttrList* attributes)
{
    struct Open {
        std::string name;
        PangoAttribute* attribute;
    };
    std::vector<Open> open;
    std::string plain;
    auto close = [&](std::vector<Open>::iterator tag) {
        tag->attribute->end_index = guint(plain.size());
        open.erase(tag);
    };
    auto attribute = [scale](std::string_view name, std::string_view value) -> PangoAttribute* {
        if (name == "color") {
            Color c(value);
            return pango_attr_foreground_new(guint16(c.r * 65535), guint16(c.g * 65535), guint16(c.b * 65535));
        }
        float size = 0;
        if (name == "size" && std::from_chars(value.data(), value.data() + value.size(), size).ec == std::errc())
            return pango_attr_size_new_absolute(int(std::min(std::max(1.0f, size / scale), largest_type) * PANGO_SCALE));
        return name == "b" ? pango_attr_weight_new(PANGO_WEIGHT_BOLD) : nullptr;
    };
    for (std::size_t i = 0; i < text.size();) {
        std::size_t end = text[i] == '<' ? text.find('>', i) : std::string::npos;
        if (end != std::string::npos) {
            std::string_view tag(text.data() + i + 1, end - i - 1);
            if (tag.starts_with('/')) {
                auto same = std::find_if(open.rbegin(), open.rend(), [&](const Open& o) { return o.name == tag.substr(1); });
                if (same != open.rend()) {
                    close(std::next(same).base());
                    i = end + 1;
                    continue;
                }
            } else {
                auto name = tag.substr(0, tag.find('='));
                auto value = name.size() < tag.size() ? tag.substr(name.size() + 1) : std::string_view();
                if (PangoAttribute* made = attribute(name, value)) {
                    made->start_index = guint(plain.size());
                    pango_attr_list_insert(attributes, made); // of two that begin here, the later one, the inner, covers
                    open.push_back({std::string(name), made});
                    i = end + 1;
                    continue;
                }
            }
        }
        plain += text[i++];
    }
    while (!open.empty())
        close(open.end() - 1);
    return plain;
}

PangoContext* text_context()
{
    // None is ever freed, since a thread that ends does not hold the lock of the fonts. Here the leak checker finds them.
    static auto& contexts = *new std::vector<PangoContext*>;
    // Without hinting a text has the same shape at every scale.
    thread_local PangoContext* context = [] {
        PangoContext* made = contexts.emplace_back(pango_font_map_create_context(pango_cairo_font_map_get_default()));
        cairo_font_options_t* options = cairo_font_options_create();
        cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
        cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
        cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
        pango_cairo_context_set_font_options(made, options);
        cairo_font_options_destroy(options);
        pango_context_set_round_glyph_positions(made, FALSE);
        pango_context_set_language(made, pango_language_from_string("zh-cn"));
        return made;
    }();
    return context;
}

Layout lay_out(const Shape& s)
{
    static PangoFontDescription* const fonts[2] = {
        pango_font_description_from_string("Noto Sans CJK SC"), pango_font_description_from_string("Noto Sans CJK SC Bold")};
    Layout layout{std::unique_lock(cairo_fonts), std::unique_ptr<PangoLayout, Unref>(pango_layout_new(text_context()))};
    pango_font_description_set_absolute_size(fonts[s.bold], type_size * PANGO_SCALE);
    pango_layout_set_font_description(layout.get(), fonts[s.bold]);
    PangoAttrList* attributes = pango_attr_list_new();
    pango_attr_list_insert(attributes, pango_attr_line_height_new_absolute(int(type_size * s.line_height * PANGO_SCALE)));
    pango_attr_list_insert(attributes, pango_attr_insert_hyphens_new(FALSE));
    std::string plain = s.tags ? read_tags(s.text, scale_of(s), attributes) : s.text;
    pango_layout_set_text(layout.get(), plain.data(), int(plain.size()));
    pango_layout_set_attributes(layout.get(), attributes);
    pango_attr_list_unref(attributes);
    pango_layout_set_alignment(layout.get(),
        s.align == "left"        ? PANGO_ALIGN_LEFT
            : s.align == "right" ? PANGO_ALIGN_RIGHT
                                 : PANGO_ALIGN_CENTER);
    if (s.wrap > 0) {
        pango_layout_set_width(layout.get(), int(std::ceil(s.wrap / scale_of(s) * PANGO_SCALE)));
        pango_layout_set_wrap(layout.get(), PANGO_WRAP_WORD_CHAR);
    }
    return layout;
}

engine::Vec2 size_of(const Layout& layout, float scale)
{
    PangoRectangle logical;
    pango_layout_get_extents(layout.get(), nullptr, &logical);
    return {float(logical.width) * scale / PANGO_SCALE, float(logical.height) * scale / PANGO_SCALE};
}

// Where the text begins: it is aligned to the left edge, the right edge or the middle of its box.
float text_left(const Shape& s, float width)
{
    return s.align == "left" ? -s.width / 2 : s.align == "right" ? s.width / 2 - width : -width / 2;
}

void paint_text(cairo_t* cr, const Shape& s)
{
    Layout layout = lay_out(s);
    PangoRectangle logical;
    pango_layout_get_extents(layout.get(), nullptr, &logical);
    const float scale = scale_of(s);
    const auto size = size_of(layout, scale);
    cairo_translate(cr, text_left(s, size.x), -size.y / 2);
    cairo_scale(cr, scale, scale);
    cairo_translate(cr, -double(logical.x) / PANGO_SCALE, -double(logical.y) / PANGO_SCALE);
    if (s.outer_rim_width > 0 || s.rim_width > 0) {
        cairo_move_to(cr, 0, 0);
        pango_cairo_layout_path(cr, layout.get());
        layout.fonts.unlock();
        cairo_set_line_join(cr, CAIRO_LINE_JOIN_ROUND);
        for (auto [color, width] : {std::pair(s.outer_rim, s.outer_rim_width), {s.rim, s.rim_width}})
            if (width > 0) {
                set_color(cr, color);
                cairo_set_line_width(cr, 2 * width / scale);
                cairo_stroke_preserve(cr);
            }
        cairo_new_path(cr);
        layout.fonts.lock();
    }
    cairo_move_to(cr, 0, 0);
    set_color(cr, s.color);
    pango_cairo_show_layout(cr, layout.get());
}

void paint_whole(cairo_t* cr, const Shape& s)
{
    cairo_save(cr);
    cairo_translate(cr, s.x, -s.y);
    cairo_rotate(cr, -s.rotation * pi / 180);
    if (s.mirrored)
        cairo_scale(cr, -1, 1);
    if (!s.icon.empty())
        paint_icon(cr, s);
    else if (!s.text.empty())
        paint_text(cr, s);
    else
        paint_box(cr, s);
    cairo_restore(cr);
}

Shape faded(Shape shape)
{
    shape.color.a *= shape.alpha;
    for (auto* color : {&shape.middle, &shape.end})
        if (*color)
            (*color)->a *= shape.alpha;
    return shape;
}

} // namespace

engine::Vec2 text_size(const Shape& text) { return size_of(lay_out(text), scale_of(text)); }

float place_of_letter(const Shape& text, int letter)
{
    const Layout layout = lay_out(text);
    const float scale = scale_of(text);
    const char* words = pango_layout_get_text(layout.get());
    PangoRectangle place;
    pango_layout_index_to_pos(layout.get(), int(g_utf8_offset_to_pointer(words, letter) - words), &place);
    return text.x + text_left(text, size_of(layout, scale).x) + float(place.x) * scale / PANGO_SCALE;
}

int letters_before(const Shape& text, float across)
{
    const Layout layout = lay_out(text);
    const float scale = scale_of(text), x = across - text.x - text_left(text, size_of(layout, scale).x);
    int byte = 0, behind_its_middle = 0;
    pango_layout_xy_to_index(layout.get(), int(x / scale * PANGO_SCALE), 0, &byte, &behind_its_middle);
    const char* words = pango_layout_get_text(layout.get());
    return int(g_utf8_pointer_to_offset(words, words + byte)) + behind_its_middle;
}

void open_fonts_and_icons()
{
    icon_body("");
    Shape sample;
    sample.text = "Aa 汉字";
    for (bool bold : {false, true}) {
        sample.bold = bold;
        text_size(sample);
    }
}

void paint(cairo_t* cr, const Shape& s)
{
    if (s.alpha >= 1)
        return paint_whole(cr, s);
    const bool overlaps = s.rim_width > 0 || s.outer_rim_width > 0 || !s.text.empty(); // one part would shine through another
    if (!overlaps)
        return paint_whole(cr, faded(s));
    const Extent e = extent(s);
    cairo_save(cr);
    cairo_rectangle(cr, e.left - 4, -e.top - 4, e.width() + 8, e.height() + 8);
    cairo_clip(cr);
    cairo_push_group(cr);
    paint_whole(cr, s);
    cairo_pop_group_to_source(cr);
    cairo_paint_with_alpha(cr, s.alpha);
    cairo_restore(cr);
}

void Extent::add(const Extent& other)
{
    if (other.empty())
        return;
    if (empty()) {
        *this = other;
        return;
    }
    left = std::min(left, other.left), right = std::max(right, other.right);
    bottom = std::min(bottom, other.bottom), top = std::max(top, other.top);
}

Extent Extent::within(const Extent& other) const
{
    return {std::max(left, other.left), std::max(bottom, other.bottom), std::min(right, other.right), std::min(top, other.top)};
}

Extent Extent::mapped(const engine::Matrix& m) const
{
    if (empty())
        return {};
    const engine::Vec2 at = m * middle();
    const float across = (std::abs(m.a) * width() + std::abs(m.c) * height()) / 2;
    const float up = (std::abs(m.b) * width() + std::abs(m.d) * height()) / 2;
    return {at.x - across, at.y - up, at.x + across, at.y + up};
}

Extent extent(const Shape& s)
{
    constexpr float glyph_reach = 0.75f; // from the middle of its line, in font sizes
    float w = s.width / 2, h = s.height / 2, middle = 0;
    if (!s.text.empty()) {
        auto size = text_size(s);
        middle = text_left(s, size.x) + size.x / 2;
        // Where the lines stand close together, letters reach beyond them.
        const float overhang = std::max(0.0f, glyph_reach - s.line_height / 2) * s.font_size;
        w = size.x / 2, h = size.y / 2 + overhang;
    }
    if (!s.text.empty() || !s.icon.empty()) {
        float reach = std::max(s.rim_width, s.outer_rim_width);
        w += reach, h += reach;
    }
    float angle = s.rotation * pi / 180, c = std::cos(angle), n = std::sin(angle);
    middle = s.mirrored ? -middle : middle;
    float x = s.x + middle * c, y = s.y + middle * n;
    float across = std::abs(w * c) + std::abs(h * n), up = std::abs(w * n) + std::abs(h * c);
    return {x - across, y - up, x + across, y + up};
}

} // namespace window
