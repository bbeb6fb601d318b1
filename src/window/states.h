#pragma once
// A look may depend on states: the `state` and the material of its node and of all that holds it, and four that the window knows
// itself: "disabled", "pressed", "empty" and "english".

#include "engine/node.h"

namespace window {

// Whether the list, separated by commas, has that state.
bool names(std::string_view list, std::string_view state);
// In one of the states of `when`, if it has any, and in none of `unless`.
bool fits_state(std::string_view when, std::string_view unless, const engine::Node& node, const engine::Node* pressed);
// Its look says what it looks like when it can't be pressed.
bool shows_disabled(const engine::Node& node);
bool is_rainbow(std::string_view material);

// Reports a state or material of the node that neither its look nor that of one of its parts knows.
void report_unknown_states(const engine::Node& node);

} // namespace window
