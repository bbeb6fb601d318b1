#pragma once
// Makes texts fit into the room that they have. `unit` is always the number of canvas units per unit of the picture.

#include "engine/shape.h"

namespace window {

inline constexpr float smallest_text = 36; // on the canvas

// The size below which this label never shrinks.
float least_size(const engine::Shape& label, float unit);
// Adapts the <size=…> tags in a text, which are given for the label's own size, to the size at which it is drawn.
std::string with_sizes(const std::string& text, float growth, float smallest);

// A text that does not fit shrinks to 70 %, then breaks into lines.
void fit(engine::Shape& label, float unit);
// The same for all its texts, which also keep clear of the icons beside them; a "ground" grows with the text after it.
void fit_labels(engine::Picture& picture, float unit);

} // namespace window
