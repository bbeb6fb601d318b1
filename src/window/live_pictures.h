#pragma once
// Makes the pictures of nodes that change: the shapes of a node's look, filled with its present text, colour and sprite.

#include "window/stamp.h"
#include "window/typing.h"

#include <functional>

namespace engine {
class Node;
struct Piece;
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

// The shape of a field's picture that shows what was typed; none where nothing was.
const engine::Shape* typed_text(const engine::InputField& field, const engine::Picture& picture);

class LivePictures {
public:
    // Removes pictures that were not used lately. All stamps stay valid until the next call.
    void begin_frame(const engine::Node* pressed, const Typing& typing);
    // Null if the node shows nothing of its own. `unit`: canvas units per unit of the node; no text gets too small to read at
    // that scale.
    const Stamp* of(const engine::Node& node, float unit);
    const Stamp* kept(engine::Picture picture); // a picture that belongs to no node

    // Picks the player's language from a caption of the layout data, "中文|English".
    static inline std::function<std::string(const std::string&)> painted_word = [](const std::string& caption) {
        return caption.substr(0, caption.find('|'));
    };
    static bool in_english();

private:
    struct Kept {
        Stamp stamp;
        int last_frame = 0;
    };
    std::unordered_map<std::uint64_t, Kept> kept_;
    std::vector<const engine::Piece*> pieces_;
    const engine::Node *pressed_ = nullptr, *typing_ = nullptr;
    int caret_ = 0;
    int frame_ = 0;
    bool english_ = false;
};

} // namespace window
