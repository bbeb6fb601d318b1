#pragma once
// What each live node shows right now: its look filled with its text, colour and sprite, or a building block where it has none.

#include "window/canvas.h"

#include <functional>
#include <typeindex>

namespace engine {
class Node;
class InputField;
} // namespace engine

namespace window {

enum class Kind : std::uint8_t {
    plain,
    text,
    image,
    slider,
    input,
    dropdown,
    scroll,
    skeleton,
    particles,
    line,
    trail,
    video,
    place,
    filter,
    silent
};
Kind kind_of(const engine::Node& node);

class LivePictures {
public:
    // None where it shows nothing of its own. Valid until `forget`.
    const Stamp* of(const engine::Node& node);
    // Drops what nobody asked for lately.
    void end_frame();

    const engine::InputField* typing = nullptr; // shows the caret
    // Says a word that the layout data paints, in the player's language.
    static inline std::function<std::string(const std::string&)> painted_word = [](const std::string& word) { return word; };

private:
    struct Kept {
        Stamp stamp;
        int last_frame = 0;
    };
    std::unordered_map<std::uint64_t, Kept> kept_;
    int frame_ = 0;
    std::string language_; // a word in it
};

} // namespace window
