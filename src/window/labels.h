#pragma once
// Makes texts fit the room that they have. `unit` is always the canvas units to one of the picture's.

#include "engine/shape.h"

namespace window {

inline constexpr float smallest_text = 36; // on the canvas

// The size below which this label never shrinks.
float least_size(const engine::Shape& label, float unit);
// Rules count <size=…> beside the label's own size; the picture may draw the label larger.
std::string with_sizes(const std::string& text, float growth, float smallest);

// A text that does not fit shrinks to 70 %, then breaks into lines.
void fit(engine::Shape& label, float unit);
// The same for all its texts, which also keep clear of the icons beside them; a "ground" grows with the text after it.
void fit_labels(engine::Picture& picture, float unit);

} // namespace window
