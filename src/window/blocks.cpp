/*
 * Turns one piece of a page into the shapes that draw it. `add_block` picks a builder by the
 * block's word; the builder appends its shapes from back to front, and `add_block` then applies
 * the piece's alpha to what was added. Plates are shared by several blocks, and `add_label` sets
 * an icon or sprite and a text on them. Places are the middle of a shape, with y upwards, so a lip
 * lies at a smaller y than its face.
 */
#include "window/blocks.h"

#include "engine/log.h"
#include "window/labels.h"
#include "window/paint.h"

#include <algorithm>

namespace window {

using engine::Color;
using engine::Picture;
using engine::Piece;
using engine::Shape;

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

// The weights add up to 1, so white gives 1 and black 0. The alpha is left out.
float brightness(Color c) { return 0.3f * c.r + 0.59f * c.g + 0.11f * c.b; }

namespace {

// Zero or less counts as not given.
float or_else(float given, float usual) { return given > 0 ? given : usual; }

Color lip_of(Color face)
{
    // These faces have a lip chosen by hand, found by exact equality. Any other face is darkened,
    // its green the most, which shifts the tone a little.
    static constexpr std::pair<Color, Color> lips[] = {{palette::paper, palette::sand}, {palette::coral, "#B93419"},
        {palette::jade, "#0A6E69"}, {palette::violet, "#4D2580"}, {palette::marigold, "#C77B00"}, {palette::rose, "#97264A"}};
    for (auto [known, lip] : lips)
        if (face == known)
            return lip;
    return {face.r * 0.68f, face.g * 0.62f, face.b * 0.66f};
}

// Three boxes on top of each other: the dark outline, the lip that gives the plate its depth, and its face.
void add_plate(Picture& to, const Piece& piece, float usual_radius, float usual_rim, float usual_lip)
{
    const float radius = or_else(piece.radius, usual_radius), rim = or_else(piece.rim_width, usual_rim);
    // A negative lip asks for the block's usual one, while 0 means a flat plate without the two
    // lower boxes.
    if (const float lip = piece.lip < 0 ? usual_lip : piece.lip; lip > 0) {
        to.add(box(piece.x, piece.y - lip, piece.width, piece.height, radius, palette::ink));
        // The lip is smaller by the rim on both sides, so the dark box shows around it: at rim 10
        // a plate 200 wide has a lip of 180. Its colour is the one given, else it is derived from
        // the end of the gradient, else from the face.
        to.add(box(piece.x, piece.y - lip, piece.width - 2 * rim, piece.height - 2 * rim, radius - rim,
            piece.lip_color.value_or(lip_of(piece.end.value_or(piece.color)))));
    }
    Shape face = box(piece.x, piece.y, piece.width, piece.height, radius, piece.color);
    face.middle = piece.middle, face.end = piece.end, face.angle = piece.angle;
    // A rim equal to a default colour counts as not given.
    face.rim = piece.rim == Color() ? palette::ink : piece.rim, face.rim_width = rim;
    to.add(std::move(face));
}

// The block's icon or sprite and its text, side by side in the middle: dark on a light face, else white with an outline.
void add_label(Picture& to, const Piece& piece, const engine::Sprite* sprite, float unit, float alpha = 1)
{
    const bool light = brightness(piece.color) > 0.7f, pictured = sprite || !piece.icon.empty();
    const float side = pictured ? piece.height * 0.56f : 0, gap = pictured && !piece.text.empty() ? piece.height * 0.1f : 0;
    Shape label = text(piece.text, piece.font_size, light ? palette::ink : palette::white);
    label.rim = palette::ink, label.rim_width = light ? 0 : std::min(7.0f, piece.font_size / 10);
    label.tags = piece.tags, label.alpha = alpha;
    // What is left for the words beside margins, picture and gap. A piece of 400 by 100 with an
    // icon and a text has 400 - 45 - 56 - 10 = 289.
    label.room = piece.width - std::min(piece.height * 0.45f, 80.0f) - side - gap;
    // The label has to be fitted before it is measured, since its width decides where both icon
    // and text stand.
    if (!label.text.empty())
        fit(label, unit);
    // Picture, gap and text are centred as one row. With 56, 10 and 134 the row is 200 wide: the
    // icon's middle lies 72 left of the piece's, the text's 33 to the right.
    const float width = label.text.empty() ? 0 : text_size(label).x, left = piece.x - (side + gap + width) / 2;
    Shape icon = box(left + side / 2, piece.y, side, side, 0, sprite ? palette::paper : label.color);
    icon.icon = piece.icon, icon.alpha = alpha;
    icon.rim = palette::ink, icon.rim_width = sprite || !light ? side * 0.05f : 0;
    // A sprite takes precedence over an icon.
    if (sprite)
        add_portrait(to, portrait_of(*sprite), icon);
    else if (pictured)
        to.add(std::move(icon));
    label.x = left + side + gap + width / 2, label.y = piece.y + 2, label.room = 0;
    if (!label.text.empty())
        to.add(std::move(label));
}

void add_button(Picture& to, Piece piece, const engine::Sprite* sprite, bool disabled, float unit)
{
    // The piece is a copy, so it can be changed here. Without the gradient's end and the lip the
    // button looks flat.
    if (disabled)
        piece.color = palette::grey, piece.end.reset(), piece.lip = 0;
    add_plate(to, piece, std::min(piece.height * 0.36f, 60.0f), 10, 18);
    // A light stripe 24 below the upper edge; the width is held at 0 for very narrow buttons. At
    // width 300 it is 214 long.
    Shape shine = box(piece.x, piece.y + piece.height / 2 - 24, std::max(piece.width * 0.78f - 20, 0.0f), 10, 5, palette::white);
    shine.alpha = 0.35f;
    // A given radius of 40 % of the width or more makes the button nearly round, and a straight
    // stripe would not suit it.
    if (!disabled && piece.radius < piece.width * 0.4f)
        to.add(std::move(shine));
    add_label(to, piece, sprite, unit, disabled ? 0.6f : 1);
}

// The scalloped edge of a market awning, in two colours, under a bar at `y`.
void add_awning(Picture& to, float x, float y, float width, float height, Color color)
{
    // The count is odd, so both ends have the main colour. Width 1000 and height 140 give
    // int(3.57) * 2 + 1 = 7 scallops.
    const int count = int(width / height / 2) * 2 + 1;
    const float each = width / float(count), left = x - width / 2 + each / 2;
    for (int i = 0; i < count; ++i)
        to.add(box(left + each * float(i), y - height / 2, each, height, each / 2, palette::ink));
    // Each coloured scallop is smaller and a little higher than its dark one, which leaves an edge
    // of 14 below and 4.5 at the sides.
    for (int i = 0; i < count; ++i)
        to.add(
            box(left + each * float(i), y - height / 2 + 8, each - 9, height - 12, each / 2 - 5, i % 2 ? palette::paper : color));
    // The bar comes last, to cover the upper ends of the scallops.
    to.add(box(x, y, width + 40, height * 0.35f, 22, palette::ink));
    to.add(box(x, y, width + 22, height * 0.35f - 18, 16, color));
}

void add_dialog(Picture& to, Piece piece)
{
    // A dialog's colour is that of its awning; the plate itself is paper.
    const Color awning = piece.color == Color() ? palette::coral : piece.color;
    const float top = piece.y + piece.height / 2;
    piece.color = palette::paper;
    add_plate(to, piece, 76, 13, 26);
    add_awning(to, piece.x, top + 30, piece.width, 140, awning);
    Shape title = text(piece.text, 88, palette::ink);
    // The awning hangs down to 110 below the upper edge, so the title starts clear of it.
    title.x = piece.x, title.y = top - 195, title.room = piece.width - 200;
    if (!title.text.empty())
        to.add(std::move(title));
}

// Its tail lies at `step` from its middle.
void add_bubble(Picture& to, const Piece& piece)
{
    const Color face = piece.color == Color() ? palette::paper : piece.color;
    Shape body = box(piece.x, piece.y, piece.width, piece.height, or_else(piece.radius, 54), face);
    Shape tail = box(piece.x + piece.step[0], piece.y + piece.step[1], 70, 70, 8, palette::ink);
    body.rim = palette::ink, body.rim_width = 9;
    tail.rotation = 45;
    // The order makes the outline: the dark tail goes behind the body, and the smaller one in the
    // face's colour goes on top, where it also covers the body's rim at the joint. 70 against 52
    // leaves 9 on each side, as wide as that rim. The first tail is added as a copy because it is
    // altered and used again.
    to.add(tail);
    to.add(std::move(body));
    tail.color = face, tail.width = tail.height = 52, tail.radius = 3;
    to.add(std::move(tail));
}

} // namespace

void add_block(Picture& to, const Piece& piece, const engine::Sprite* sprite, bool disabled, float unit)
{
    // Remembers where this block begins, so that the alpha below leaves shapes added earlier
    // alone.
    const int first = to.size();
    if (piece.block == "plate") {
        add_plate(to, piece, std::clamp(piece.height * 0.3f, 36.0f, 60.0f), 10, 14);
        add_label(to, piece, sprite, unit);
    } else if (piece.block == "pill") {
        add_plate(to, piece, piece.height / 2, 6, 0);
        add_label(to, piece, sprite, unit);
    } else if (piece.block == "button") {
        add_button(to, piece, sprite, disabled, unit);
    } else if (piece.block == "dialog") {
        add_dialog(to, piece);
    } else if (piece.block == "awning") {
        add_awning(to, piece.x, piece.y, piece.width, or_else(piece.height, 140), piece.color);
    } else if (piece.block == "bubble") {
        add_bubble(to, piece);
    } else if (piece.block == "tile") {
        if (sprite)
            add_tile(to, piece, portrait_of(*sprite));
    } else {
        // An unknown word is logged and adds no shapes.
        engine::log_missing("block", piece.block);
    }
    // Multiplied and not set, because parts may have an alpha of their own: a disabled label at
    // 0.6 on a piece at 0.5 ends at 0.3.
    for (int i = first; i < to.size(); ++i)
        to[i].alpha *= piece.alpha;
}

void add_tile(Picture& to, const Shape& place, Portrait portrait)
{
    constexpr float room_for_a_figure = 320; // a smaller tile shows only a puppet's head
    // The tile is square, and the place's height is ignored.
    const float side = place.width;
    // A part that the portrait already names is kept.
    if (side < room_for_a_figure && portrait.part.empty())
        portrait.part = "head";
    // The picture's share of the side: 0.62 for an icon, 0.8 for a puppet, and the whole place if
    // there is no tile around it. On a tile of 200 an icon is 124 wide.
    float share = portrait.puppet.empty() ? 0.62f : 0.8f;
    if (portrait.tile.empty()) {
        share = 1;
    } else {
        // With a single colour the inner square takes the outer one's. A puppet gets no inner
        // square.
        Color outer = portrait.tile[0], inner = portrait.tile.get(1, outer);
        to.add(box(place.x, place.y - side * 0.07f, side, side, side * 0.26f, palette::ink));
        Shape plate = box(place.x, place.y, side, side, side * 0.26f, outer);
        plate.rim = palette::ink, plate.rim_width = side * 0.06f;
        to.add(std::move(plate));
        if (portrait.puppet.empty())
            to.add(box(place.x, place.y, side * 0.74f, side * 0.74f, side * 0.18f, inner));
    }
    Shape picture = box(place.x, place.y, side * share, side * share, 0, palette::paper);
    picture.rim = palette::ink, picture.rim_width = side * 0.035f;
    add_portrait(to, portrait, picture);
}

} // namespace window
