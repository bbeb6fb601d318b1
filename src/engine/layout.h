#pragma once
// Looks are data: the files below assets/layout give each live node its place and its picture. The README there describes them.

#include "engine/shape.h"

#include <string>
#include <vector>

namespace engine {

class Node;

// One line of a look's picture: a shape, or something that stands for several.
struct Piece : Shape {
    std::string when, unless; // states, separated by commas
    std::string block;        // a building block, such as "plate" or "button"
    float lip = -1;           // its depth under a block; below 0: the usual one
    std::optional<Color> lip_color;
    std::string sprite; // a picture by its resource path
    std::string like;   // the shapes of a shared look, at this place and this scale
    float scale = 1;
    int count = 1; // a row of them: each a step further, and turned further around the middle of the picture
    Array<float, 2> step;
    float turn = 0;
    std::optional<Color> other; // the colour of every second one

    template <class Self, class Visit>
    static void visit_fields(Self& self, Visit&& visit)
    {
        Shape::visit_fields(self, visit);
        ENGINE_EACH(ENGINE_FIELD, when, unless, block, lip, lip_color, sprite, like, scale, count, step, turn, other)
    }
    friend bool operator==(const Piece&, const Piece&) = default;
};

struct Look {
    std::string like; // a shared look, which says what this one doesn't

    List<Array<float, 2>> at;     // on the owner, in the owner's units; one for each node of this name
    List<Array<float, 2>> within; // instead: on the parent, in its units
    Array<float, 2> rows;         // the nodes of each row, and how much higher the next row lies; 0: all in one row
    float scale = 0, turn = 0;    // 0: as it is
    Array<float, 2> size;         // 0: as it is
    Array<float, 2> figure;       // a skeleton's size on its node; a width below 0 looks the other way
    std::string layer;
    Color color;
    bool pinned = false; // shown here and upright, wherever the rules move the node
    // For words on the stage, which is drawn smaller while it is raised: they keep their size, and grow from this point of their
    // parent.
    std::optional<Array<float, 2>> caption;

    std::string hides;        // the reason why the node and all that it holds are never shown
    std::string with;         // it shows only while the node of this name does
    std::string when, unless; // it shows only in one of these states, and in none of those
    bool whole = false;       // its picture already shows what its parts would: they are not drawn
    bool covers = false;      // all that came before it is out of sight, except pages and what lies above them
    bool clips = false;       // its parts are seen only inside its size

    std::string press; // "area", "screen" or "through"
    std::string enter; // of an input field: the button that the enter key presses
    float veil = 0;    // how dark everything behind it is; no press gets there

    std::string motion;    // of a Motion: its steps in assets/motions.json
    std::string particles; // of Particles: their style
    List<Piece> shapes;    // around the node's own middle

    bool has_place() const { return !at.empty() || !within.empty(); }

    FIELDS(like, at, within, rows, scale, turn, size, figure, layer, color, pinned, caption, hides, with, when, unless, whole,
        covers, clips, press, enter, veil, motion, particles, shapes)
};

// Puts the node and all it holds where their looks say. Runs before any of them is `created`, with or without a window.
void apply_layout(Node& tree);
// The place that the data gives the node on its parent, wherever it stands by now.
Vec2 laid_out(const Node& node);

// All keys of the layout data that fit the node, the most general one first; and the usual one, for messages in the log.
std::vector<std::string> layout_keys(const Node& node);
std::string layout_key(const Node& node);
// All files, as paths below assets/.
std::vector<std::string> layout_files();

} // namespace engine
