#include "window/live_pictures.h"

#include "engine/effects.h"
#include "engine/layout.h"
#include "engine/log.h"
#include "engine/resources.h"
#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "window/blocks.h"
#include "window/labels.h"
#include "window/states.h"

namespace window {

using engine::Color;
using engine::Picture;
using engine::Piece;
using engine::Shape;

// The casts run only once for each concrete type; after that the answer comes from the map.
Kind kind_of(const engine::Node& node)
{
    static std::unordered_map<const std::type_info*, Kind> known;
    // Entered as plain at first, which stays the answer for a type that none of the casts below
    // fits.
    auto [found, is_new] = known.try_emplace(&typeid(node), Kind::plain);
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
    // The first fit wins, so the order of the list decides for a type that fits several.
    for (auto [fits, kind] : kinds)
        if (fits) {
            found->second = kind;
            break;
        }
    return found->second;
}

namespace {

// What the shapes of a look can show of a node: its text, its sprite, its fill and so on, whatever its type.
struct Content {
    // The defaults are what a node shows that has no such property: a bar, for example, counts as
    // full.
    std::string text;
    float font_size = 56;
    bool tags = true;
    const engine::Sprite* sprite = nullptr;
    float fill = 1;
    bool rainbow = false;
    bool outline = false;
    Color outline_color;
    bool quiet = false; // the text is the placeholder of an empty field
    int caret = -1;     // the text cursor stands before this letter; below 0: there is none
    bool disabled = false;
    float unit = 1; // canvas units to one of the node's
};

// What was typed, or a dot for each letter of it.
std::string shown_text(const engine::InputField& field)
{
    std::string dots;
    for (int i = field.secret ? engine::utf16_length(field.text) : 0; i > 0; --i)
        dots += "●";
    return field.secret ? dots : field.text;
}

Content content_of(const engine::Node& node, Kind kind, int caret)
{
    Content c;
    c.disabled = !node.interactable;
    if (kind == Kind::text) {
        auto& label = static_cast<const engine::Text&>(node);
        c.text = label.text, c.font_size = label.font_size;
    } else if (kind == Kind::image) {
        auto& image = static_cast<const engine::Image&>(node);
        c.sprite = image.sprite, c.fill = std::clamp(image.fill, 0.0f, 1.0f);
        c.rainbow = is_rainbow(image.material.name), c.outline = image.outline, c.outline_color = image.outline_color;
    } else if (kind == Kind::input) {
        auto& field = static_cast<const engine::InputField&>(node);
        // Typed text is shown letter by letter, so a "<size=" in it is neither rescaled nor read
        // as a tag.
        c.tags = false;
        c.quiet = field.text.empty();
        c.text = c.quiet ? field.placeholder : shown_text(field);
        c.caret = caret;
        if (caret >= 0 && c.text.empty())
            c.text = " "; // so that there is a line for the cursor
    } else if (kind == Kind::slider) {
        auto& slider = static_cast<const engine::Slider&>(node);
        float way = slider.maximum - slider.minimum;
        // A slider from 10 to 30 that stands at 15 is filled to 0.25. One without a range counts
        // as empty, which also avoids a division by zero.
        c.fill = way > 0 ? std::clamp((slider.value - slider.minimum) / way, 0.0f, 1.0f) : 0;
    } else if (kind == Kind::dropdown) {
        c.text = static_cast<const engine::Dropdown&>(node).label();
    }
    return c;
}

// The key under which a picture is kept. Whatever changes the drawing has to go into it, or the
// node would go on showing an old picture. The node's own address is left out, so nodes that look
// the same share one stamp.
std::uint64_t signature(const engine::Node& node, Kind kind, const Content& c)
{
    std::uint64_t hash = std::uint64_t(kind);
    mix(hash, std::uint64_t(std::uintptr_t(node.look)));
    mix(hash, std::uint64_t(std::uintptr_t(c.sprite)));
    mix(hash, c.text);
    for (float measure : {c.font_size, c.unit, node.size.x, node.size.y})
        mix(hash, measure);
    // The fill takes steps of 1/500, so that a slowly moving bar does not need a new picture for
    // every tiny change. It is shifted past the five flags: half full with tags gives 250 * 32 + 4
    // = 8004.
    mix(hash,
        std::uint64_t(std::lround(c.fill * 500)) << 5 | c.rainbow << 4 | c.disabled << 3 | c.tags << 2 | c.outline << 1
            | c.quiet);
    mix(hash, node.color);
    mix(hash, c.outline_color);
    mix(hash, std::uint64_t(c.caret));
    return hash;
}

// The gradient for everything legendary.
void make_rainbow(Shape& shape) { shape.color = "#FFD23F", shape.middle = "#FF7AC0", shape.end = "#58D8FF", shape.angle = 160; }

// Shortens the bar but keeps one end where it was. At a share of 0.25, a bar 200 wide around 0
// becomes 50 wide around -75, so its left end stays at -100; aligned to the right, it moves to 75
// instead.
void fill_to(Shape& bar, float share)
{
    float lost = bar.width * (1 - share);
    bar.width -= lost;
    bar.x += bar.align == "right" ? lost / 2 : -lost / 2;
}

// Except for texts this reads node.look, so it may only be called for a node that has one. A
// missing sprite matters only if some piece would show it.
bool is_empty(const engine::Node& node, Kind kind, const Content& c)
{
    auto takes_sprite = [](const Piece& piece) { return piece.part == "picture" || piece.part == "tile"; };
    return kind == Kind::text ? c.text.empty() : !c.sprite && std::ranges::any_of(node.look->shapes, takes_sprite);
}

// Whether the piece is shown in the node's present state. A node without its text or sprite shows only the pieces for the state
// "empty".
bool belongs(const Piece& piece, const engine::Node& node, bool empty, const engine::Node* pressed)
{
    return (!empty || names(piece.when, "empty")) && fits_state(piece.when, piece.unless, node, pressed);
}

bool takes_text(const Piece& piece) { return piece.part == "text" || piece.part == "line" || piece.part == "paragraph"; }

std::string on_one_line(std::string text)
{
    std::ranges::replace(text, '\n', ' ');
    return text.erase(0, text.find_first_not_of(' '));
}

// Puts the node's present text, colour, size or fill into the piece, as the piece's `part` says. False if nothing of it is left
// to show.
bool fill_in(Piece& piece, const engine::Node& node, const Content& c)
{
    const std::string& part = piece.part;
    if (takes_text(piece)) {
        // The tags are meant for the label's own size: where a label of size 56 is drawn at 84, a
        // <size=40> becomes 60.
        piece.text = c.tags ? with_sizes(c.text, piece.font_size / c.font_size, least_size(piece, c.unit)) : c.text;
        piece.tags = c.tags;
        if (part == "line")
            piece.text = on_one_line(std::move(piece.text));
        if (part == "paragraph")
            piece.width = piece.wrap = node.size.x;
        // The colour of a block is left as the layout gives it.
        if (piece.block.empty())
            piece.color = node.color;
        if (c.quiet)
            piece.color.a *= 0.5f;
        return !c.text.empty();
    }
    if (part == "picture" && c.outline) {
        piece.rim = c.outline_color, piece.color = node.color;
    } else if (part == "tile") {
        // Without a tile colour the whole piece is dropped.
        if (!c.sprite || portrait_of(*c.sprite).tile.empty())
            return false;
        piece.color = portrait_of(*c.sprite).tile[0];
        piece.end = portrait_of(*c.sprite).tile.get(1, piece.color);
    } else if (part == "color" || part == "fill" || part == "glint") {
        // A "glint" keeps its own colour but shrinks with the fill, while a "color" takes the
        // node's colour and keeps its full width.
        if (part != "glint")
            piece.color = node.color;
        if (c.outline)
            piece.rim = c.outline_color, piece.rim_width = piece.height * 0.1f;
        if (c.rainbow)
            make_rainbow(piece);
        if (part != "color")
            fill_to(piece, c.fill);
        // A bar of less than one unit is left out.
        return part == "color" || piece.width >= 1;
    } else if (part == "frame") {
        // The piece's own size is what it adds to the node: 20 on a node 300 wide makes 320.
        piece.width += node.size.x, piece.height += node.size.y;
    } else if (part == "knob") {
        // The piece's own x is where the knob stands at half fill. On a node 400 wide, a full one
        // moves it 200 to the right.
        piece.x += (c.fill - 0.5f) * node.size.x;
    }
    return true;
}

// Called after the text has got its final size.
void add_caret(Picture& picture, const Content& c)
{
    // The cursor needs a shape with exactly this text to stand in; without one it is not drawn.
    const auto typed = std::ranges::find(picture, c.text, &Shape::text);
    if (c.caret < 0 || typed == picture.end())
        return;
    const float height = typed->font_size * 1.15f;
    picture.add(box(place_of_letter(*typed, c.caret), typed->y, height / 14, height, 0, palette::ink));
}

Picture filled(const engine::Node& node, const Content& c, const std::vector<const Piece*>& pieces)
{
    Picture picture;
    for (const Piece* said : pieces) {
        // A copy, because the pieces belong to the look and fill_in writes into them.
        Piece piece = *said;
        if (!takes_text(piece) && !piece.text.empty())
            piece.text = LivePictures::painted_word(piece.text);
        if (!fill_in(piece, node, c))
            continue;
        // A sprite that the piece names itself goes before the node's.
        const auto* sprite = !piece.sprite.empty() ? engine::load<engine::Sprite>(piece.sprite)
            : piece.part == "picture"              ? c.sprite
                                                   : nullptr;
        // A block draws its own sprite, so it is handled first. A piece that should show a sprite
        // but has none is skipped, not drawn as a bare shape.
        if (!piece.block.empty())
            add_block(picture, piece, sprite, c.disabled, c.unit);
        else if (sprite)
            add_portrait(picture, portrait_of(*sprite), piece);
        else if (piece.part != "picture" && piece.sprite.empty())
            picture.add(piece);
    }
    fit_labels(picture, c.unit);
    add_caret(picture, c);
    return picture;
}

void add_control(Picture& to, const engine::Node& node, Kind kind, const Content& c)
{
    float width = std::max(node.size.x, 760.0f);
    if (kind == Kind::slider) {
        to.add(box(0, 0, width, 44, 22, palette::trough));
        Shape bar = box(0, 0, width - 12, 32, 16, palette::jade);
        // At least 5 % stays visible, even when the slider stands at its minimum.
        fill_to(bar, std::max(c.fill, 0.05f));
        to.add(std::move(bar));
        // The knob travels its own width less than the trough, so it never sticks out: at width
        // 760 and fill 0 its middle is at -335 and its edge at -380, just where the trough begins.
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
    if (!value.text.empty())
        to.add(std::move(value));
}

// A simple picture for a node that the layout data does not describe.
Picture plain(const engine::Node& node, Kind kind, const Content& c)
{
    Picture picture;
    if (kind == Kind::text && !c.text.empty()) {
        // The default colour is taken to mean that none was set.
        Shape label = text(c.text, std::max(c.font_size, 42.0f), node.color == Color() ? palette::paper : node.color);
        label.tags = c.tags;
        label.rim = palette::ink, label.rim_width = 6;
        label.room = 1500;
        picture.add(std::move(label));
    } else if (kind == Kind::image && c.sprite) {
        add_tile(picture, box(0, 0, 200, 200, 0, palette::paper), portrait_of(*c.sprite));
    } else if (kind == Kind::slider || kind == Kind::input || kind == Kind::dropdown) {
        add_control(picture, node, kind, c);
    }
    // Reported only where something is drawn, so empty nodes do not fill the log.
    if (!picture.empty())
        engine::log_missing("shapes for", engine::layout_key(node));
    fit_labels(picture, c.unit);
    add_caret(picture, c);
    return picture;
}

} // namespace

// Finds the shape that shows what was typed, also when it is shown as dots. An empty field gives
// null, so its placeholder is never taken for typed text. The result points into the picture and
// is valid only as long as that is.
const Shape* typed_text(const engine::InputField& field, const Picture& picture)
{
    const auto found = field.text.empty() ? picture.end() : std::ranges::find(picture, shown_text(field), &Shape::text);
    return found == picture.end() ? nullptr : &*found;
}

// Gives null for a node that has nothing to draw. The stamp belongs to kept_, from which
// begin_frame may remove it, so the pointer should not be carried over to the next frame.
const Stamp* LivePictures::of(const engine::Node& node, float unit)
{
    const Kind kind = kind_of(node);
    report_unknown_states(node);
    const bool described = node.look && !node.look->shapes.empty();
    if ((!described && kind == Kind::plain) || kind == Kind::silent || kind == Kind::filter || kind == Kind::skeleton
        || kind == Kind::particles)
        return nullptr;
    // Only the field that is being typed in has a caret.
    Content content = content_of(node, kind, typing_ == &node ? caret_ : -1);
    content.unit = unit;
    std::uint64_t id = signature(node, kind, content);
    pieces_.clear();
    if (described) {
        const bool empty = is_empty(node, kind, content);
        for (const Piece& piece : node.look->shapes)
            if (belongs(piece, node, empty, pressed_))
                pieces_.push_back(&piece);
            else
                mix(id, std::uint64_t(std::uintptr_t(&piece)));
    }
    auto [found, is_new] = kept_.try_emplace(id);
    if (is_new)
        found->second.stamp = Stamp(described ? filled(node, content, pieces_) : plain(node, kind, content));
    // Marked on every use, or begin_frame would drop a stamp that is still drawn.
    found->second.last_frame = frame_;
    // An empty picture is kept as well, so it is not built again in each frame.
    return found->second.stamp.picture.empty() ? nullptr : &found->second.stamp;
}

// Keeps a picture that was built elsewhere under its stamp's own id, and replaces what was there.
// The id is read before the stamp is moved away. It ages like the others, so it has to be handed
// in again or used through of to stay.
const Stamp* LivePictures::kept(Picture picture)
{
    Stamp stamp(std::move(picture));
    Kept& kept = kept_[stamp.id];
    kept = {std::move(stamp), frame_};
    return &kept.stamp;
}

void LivePictures::begin_frame(const engine::Node* pressed, const Typing& typing)
{
    pressed_ = pressed, typing_ = typing.field(), caret_ = typing.caret();
    // The words in a picture depend on the language, but the ids do not, so a change of language
    // empties the whole store.
    if (std::exchange(english_, in_english()) != in_english())
        kept_.clear();
    // Looks through the store only every 300th frame, so an unused stamp goes after 301 to 600
    // frames: one last used in frame 299 goes in frame 600, one from frame 300 only in frame 900.
    if (++frame_ % 300 == 0)
        std::erase_if(kept_, [&](const auto& entry) { return frame_ - entry.second.last_frame > 300; });
}

// Asks painted_word with a sample, so that the answer always agrees with the words it puts into
// pictures.
bool LivePictures::in_english() { return painted_word("中|English") == "English"; }

} // namespace window
