#pragma once
// Draws the scene's nodes, layer by layer, and knows what lies under the pointer.

#include "engine/node.h"
#include "window/figures.h"
#include "window/flow.h"
#include "window/paint.h"
#include "window/sparks.h"
#include "window/transition.h"

namespace engine {
class Camera;
class CameraFilter;
class Dropdown;
class Place;
class ScrollView;
} // namespace engine

namespace window {

class SceneView {
public:
    explicit SceneView(Canvas& canvas) : canvas_(canvas) {}

    // One frame; `seconds` is the game's time.
    void draw(engine::Node& scene, double seconds);
    void show_only(engine::Node* page) { page_ = page; } // for looking at one page; none: all

    // What takes the pointer there: the topmost node that handles it, or none.
    engine::Node* node_at(engine::Vec2 canvas_point) const;
    engine::Vec2 on_canvas(engine::Vec2 pixel) const;
    engine::Vec2 on_node(const engine::Node& node, engine::Vec2 canvas_point) const;
    float hidden_length(const engine::ScrollView& view) const; // of its content, beyond the opening
    const engine::Node* pressed = nullptr;                     // its face is down

    LivePictures& pictures() { return pictures_; }

    engine::Link<engine::Node> open_list{nullptr};  // a Dropdown that shows its options
    int option_at(engine::Vec2 canvas_point) const; // -1: none

private:
    struct Context {
        engine::Matrix place; // to the canvas
        float alpha = 1;
        engine::Layer layer = engine::Layer::scene;
        bool takes_input = true;
        bool arranged = false; // its parent's parts got their spots
        bool grey = false;
        int clip = -1;
        float sway = 0; // how far a turned place stands aside; what lies behind, half as far
    };
    struct Item {
        const Stamp* stamp;
        engine::Matrix place;
        float alpha;
        std::optional<engine::Color> silhouette;
        int clip;
        bool moves;
    };
    struct Painted { // all that an item's look depends on
        std::uint64_t picture;
        float cut;
        engine::Matrix place;
        float alpha;
        std::optional<engine::Color> silhouette;
        Extent clip;
        bool moves;

        bool operator==(const Painted&) const = default;
    };
    struct Touchable {
        engine::Node* node;
        engine::Matrix place;
        Extent area;
        int clip;
        bool blocks;
    };

    void visit(engine::Node& node, Context context);
    void visit_children(engine::Node& node, const Context& context);
    bool shows(const std::string& name);
    bool is_before_eye(const engine::Place& place) const;
    bool enter_place(const engine::Place& place, Context& context) const;
    engine::Matrix place_of(const engine::Node& node, const Context& context);
    void add_picture(engine::Node& node, const Context& context);
    void add_plate_behind(engine::Node& page, Context& context);
    void add_options(const engine::Dropdown& list, const Context& context);
    void add_filter(const engine::CameraFilter& filter, const Context& context);
    void cover_canvas(engine::Node& node, const Context& context);
    void add_figure(const engine::Skeleton& skeleton, const Context& context);
    void add_line(const engine::Node& node, const Context& context);
    void add(const Stamp* stamp, const engine::Matrix& place, const Context& context,
        std::optional<engine::Color> silhouette = {}, float share = 1, bool moves = false);
    std::size_t count_unchanged();
    void paint();

    static constexpr int layer_count = 7;

    Canvas& canvas_;
    LivePictures pictures_;
    Flow flow_{pictures_};
    Figures figures_;
    Sparks sparks_;
    Transition transition_;
    std::vector<Extent> options_;
    engine::Node* page_ = nullptr;
    const engine::Camera* camera_ = nullptr;
    engine::Matrix to_pixels_;
    double seconds_ = 0;
    std::vector<Item> items_[layer_count];
    std::vector<Touchable> touchables_[layer_count];
    std::vector<Extent> clips_;
    std::vector<Painted> painted_;                         // in the last frame
    std::size_t remembered_ = 0, steady_ = 0, frames_ = 0; // items in the canvas's memory; items that stayed the same lately
    std::unordered_map<const engine::ScrollView*, float> hidden_lengths_;
    std::unordered_map<std::uint64_t, Stamp> plates_; // by size
    engine::Node* scene_ = nullptr;
    std::unordered_map<std::string, engine::Link<engine::Node>> companions_;
};

} // namespace window
