/*
 * Matches comma-separated lists of states against a node, to choose what a look shows. For this,
 * fits_state climbs from the node through its holders. The other questions, whether a state is
 * known or a disabled look exists, go down instead, through the looks of a node and its children.
 * Both directions compare words with names().
 */
#include "window/states.h"

#include "engine/layout.h"
#include "engine/log.h"
#include "engine/widgets.h"
#include "window/frame.h"
#include "window/live_pictures.h"

namespace window {

using engine::Node;

namespace {

std::string_view material_of(const Node& node)
{
    return kind_of(node) == Kind::image ? std::string_view(static_cast<const engine::Image&>(node).material.name) : "";
}

bool is_empty(const Node& node)
{
    const Kind kind = kind_of(node);
    return (kind == Kind::text && static_cast<const engine::Text&>(node).text.empty())
        || (kind == Kind::image && !static_cast<const engine::Image&>(node).sprite);
}

bool is_in(std::string_view states, const Node& node, const Node* pressed)
{
    const bool asks_disabled = names(states, "disabled");
    // The climb starts at the node itself, so a state, a material or a lost `interactable` also
    // holds for everything below it. "empty" is asked of the node alone.
    for (const Node* holder = &node; holder; holder = holder->parent)
        if (names(states, holder->state) || names(states, material_of(*holder)) || (asks_disabled && !holder->interactable))
            return true;
    return (names(states, "pressed") && is_within(&node, pressed)) || (names(states, "empty") && is_empty(node))
        || (names(states, "english") && LivePictures::in_english());
}

bool mentions(const engine::Look& look, std::string_view state)
{
    // A state under `unless` counts as known too, since the look changes with it.
    auto says = [&](const auto& said) { return names(said.when, state) || names(said.unless, state); };
    return says(look) || std::ranges::any_of(look.shapes, says);
}

bool knows(const Node& node, std::string_view state)
{
    return (node.look && mentions(*node.look, state))
        || std::ranges::any_of(node.children, [&](const Node* child) { return knows(*child, state); });
}

bool takes_rainbow(const Node& node)
{
    return node.look && std::ranges::any_of(node.look->shapes, [](const engine::Piece& piece) {
        return piece.part == "color" || piece.part == "fill" || piece.part == "glint";
    });
}

} // namespace

bool names(std::string_view list, std::string_view state)
{
    // An empty state is in no list, so nodes without a state or material match nothing.
    while (!list.empty() && !state.empty()) {
        // Without a comma the rest is one word. "pressed,empty" gives "pressed", then "empty";
        // spaces are not trimmed.
        const std::size_t comma = std::min(list.find(','), list.size());
        if (list.substr(0, comma) == state)
            return true;
        list.remove_prefix(std::min(comma + 1, list.size()));
    }
    return false;
}

bool fits_state(std::string_view when, std::string_view unless, const Node& node, const Node* pressed)
{
    return (when.empty() || is_in(when, node, pressed)) && (unless.empty() || !is_in(unless, node, pressed));
}

bool shows_disabled(const Node& node)
{
    if (!node.interactable && node.look
        && std::ranges::any_of(node.look->shapes, [](const engine::Piece& piece) { return piece.block == "button"; }))
        return true;
    // Stops at the nearest node that is not interactable, or at the root if there is none, and
    // searches everything below it.
    const Node* control = &node;
    while (control->interactable && control->parent)
        control = control->parent;
    return knows(*control, "disabled");
}

bool is_rainbow(std::string_view material) { return material == "彩色UI" || material == "彩虹"; }

void report_unknown_states(const Node& node)
{
    // A rainbow material needs no mention if the node's own look has a piece that takes it.
    for (std::string_view state : {std::string_view(node.state), material_of(node)})
        if (!state.empty() && !(is_rainbow(state) && takes_rainbow(node)) && !knows(node, state))
            engine::log_missing("look for the state", std::string(state) + " of " + engine::layout_key(node));
}

} // namespace window
