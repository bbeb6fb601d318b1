#pragma once
// Looks are data: assets/layout/*.json gives each live node its place and its picture by the class that owns it and its field's
// name, "VKR_战斗时间控制.小鸡倒计时". Before that goes what is said of one owner, "玩家2.角色_spine动画"; after it, what is said
// of the node's own name or class: "玩家2", "VKR_流派设置通用".

#include "engine/shape.h"

#include <string>

namespace engine {

class Node;

struct Look {
    // On the owner, in the owner's units. One of several nodes with this name takes its own entry; further ones go on in the
    // same steps. None: the node lies where its parent's other parts leave room.
    List<Array<float, 2>> at;
    float scale = 0, turn = 0; // 0: as it is
    Array<float, 2> size;      // 0: as it is
    Array<float, 2> figure;    // a skeleton's size on its node; a width below 0 looks the other way
    std::string layer;         // "scene", "stage", "panel", "hud", "popup" or "toast"
    Color color;
    bool pinned = false; // shown here and upright, wherever the rules move the node
    bool hides = false;  // never shown, with all it holds
    bool whole = false;  // its picture already shows what its parts would: they are not drawn
    bool group = false;  // it only holds pages of their own
    bool covers = false; // all that came before it is out of sight, except what pops up
    std::string with;    // it shows only while the node of this name does

    // Around the node's own middle. A shape's `part` says what it takes from the live node: "color", "text", "tile" and "picture"
    // (of its sprite), "fill" (its colour, and its share of the width), "glint" (only that share), "knob" (a slider's place),
    // "frame" (its size), "ground" (at least as high as the text after it), "lock" (only while it can't be pressed).
    Picture shapes;

    FIELDS(at, scale, turn, size, figure, layer, color, pinned, hides, whole, group, covers, with, shapes)
};

// Puts the node and all it holds where their looks say. Runs before any of them is `created`, with or without a window.
void apply_layout(Node& tree);
// The place that the data gives the node on its parent, wherever it stands by now.
Vec2 laid_out(const Node& node);

} // namespace engine
