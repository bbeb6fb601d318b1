/*
 * Looks up portraits, puppets and skins among the loaded assets and turns them into shapes. A name
 * that isn't found gives a plain icon, an empty picture or an undyed figure instead of an error.
 * figure_of() prefers a puppet and otherwise has add_portrait() build the figure from the sprite's
 * portrait. Shapes are changed in copies, so the loaded assets stay as they are.
 */
#include "window/pictures.h"

#include "engine/log.h"
#include "engine/resources.h"

#include <algorithm>
#include <map>

namespace window {

using engine::Picture;
using engine::Shape;

const Portrait& portrait_of(const engine::Sprite& sprite)
{
    static const Portrait plain = [] {
        Portrait made;
        made.icon = "plain-square";
        return made;
    }();
    const auto* all = engine::load<std::map<std::string, Portrait>>("pictures");
    // Without the asset this iterator belongs to no map and must not be compared, so `all` is
    // tested first below.
    auto found = all ? all->find(sprite.path) : std::map<std::string, Portrait>::const_iterator();
    return all && found != all->end() ? found->second : plain;
}

const Picture& puppet(const std::string& name)
{
    static const Picture none;
    const auto* all = engine::load<std::map<std::string, Picture>>("puppets");
    auto found = all ? all->find(name) : std::map<std::string, Picture>::const_iterator();
    return all && found != all->end() ? found->second : none;
}

Picture figure_of(const std::string& name)
{
    Picture figure = puppet(name);
    const engine::Sprite* sprite = figure.empty() && !name.empty() ? engine::load<engine::Sprite>(name) : nullptr;
    if (!sprite)
        return figure;
    // A figure without a puppet is a large icon.
    Shape place;
    place.y = -100, place.width = place.height = 390;
    place.color = "#FFF2DA", place.rim = "#2B1233", place.rim_width = 16;
    // An icon keeps this part, so in_skin() dyes it.
    place.part = "body";
    add_portrait(figure, portrait_of(*sprite), place);
    return figure;
}

Picture in_skin(Picture figure, const std::string& skin)
{
    if (skin.empty())
        return figure;
    const auto* all = engine::load<std::map<std::string, engine::Color>>("skins");
    if (!all || !all->contains(skin)) {
        engine::log_missing("skin", skin);
        return figure;
    }
    const engine::Color dye = all->at(skin);
    // Each channel is multiplied, so 0.5 with a dye of 0.8 becomes 0.4, and a white dye changes
    // nothing.
    for (Shape& shape : figure)
        if (shape.part != "prop")
            shape.color = {shape.color.r * dye.r, shape.color.g * dye.g, shape.color.b * dye.b, shape.color.a};
    return figure;
}

namespace {

constexpr float head_width = 330, figure_height = 640, figure_middle = 40;

// The middle of the head in its tile. A head with a hat is placed lower, so that the hat fits in.
float head_middle(const Picture& figure)
{
    const Shape& top = figure.back();
    // add_portrait() subtracts the middle, so the larger number places the head lower. Only the
    // last shape is looked at, so a hat has to come last in its puppet.
    return top.y > 180 ? 134 : 102;
}

// How much smaller a head is drawn, so that a beard ends in the tile and not on the name below it.
float room_for_beard(const Picture& figure, float middle)
{
    constexpr float down_to_the_edge = 200;
    float lowest = 0;
    for (const Shape& shape : figure)
        if (shape.part == "head")
            lowest = std::min(lowest, shape.y - shape.height / 2);
    // With the middle at 102 and a beard down to -148, the distance is 250 and the factor 200 /
    // 250 = 0.8. A shorter beard leaves the size alone, as the factor is at most 1.
    return std::min(1.0f, down_to_the_edge / (middle - lowest));
}

bool belongs(const std::string& part, const std::string& wanted)
{
    if (wanted.empty())
        return true;
    if (wanted == "head")
        return part == "head";
    bool front = part == "prop" || part == "frontArm";
    // Another name, such as "back", gets what "front" leaves out, the head included.
    return wanted == "front" ? front : !front;
}

} // namespace

void add_portrait(Picture& to, const Portrait& portrait, const Shape& place)
{
    if (portrait.puppet.empty()) {
        Shape icon = place;
        icon.icon = portrait.icon;
        if (portrait.tint)
            icon.color = *portrait.tint;
        to.add(std::move(icon));
        return;
    }
    const Picture& figure = puppet(portrait.puppet);
    bool head = portrait.part == "head";
    // A head is fitted by width, the rest by height: a head 165 wide gets 0.5. The beard's factor
    // must be in the scale before the loop, which also uses it to bring the middle to the place.
    float scale = head ? place.width / head_width : place.height / figure_height;
    float middle = head ? head_middle(figure) : figure_middle;
    if (head)
        scale *= room_for_beard(figure, middle);
    for (Shape shape : figure) {
        // Position, turn and the shape's own mirroring have to flip together, or the parts would
        // no longer fit each other.
        if (place.mirrored)
            shape.x = -shape.x, shape.rotation = -shape.rotation, shape.mirrored = !shape.mirrored;
        if (belongs(shape.part, portrait.part))
            to.add(moved(shape, place.x, place.y - middle * scale, scale));
    }
}

} // namespace window
