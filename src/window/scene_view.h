#pragma once
// Turns the scene's nodes into a frame, paints it, and knows what lies under the pointer.

#include "window/figures.h"
#include "window/flow.h"
#include "window/painter.h"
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

struct ScrollBar {
    float hidden = 0; // of its view's content, beyond the opening
    Extent trough;    // on the canvas
    float thumb = 0;  // its length there
};

class SceneView {
public:
    explicit SceneView(Canvas& canvas) : canvas_(canvas) {}

    // Finds out what lies where, without painting it; `seconds` is the game's time.
    void look(engine::Node& scene, double seconds);
    void draw(engine::Node& scene, double seconds);
    void show_only(engine::Node* page) { page_ = page; } // for looking at one page; none: all
    const Frame& frame() const { return frame_; }        // of the last look; valid until the world's next frame

    const std::vector<Area>& changed() const { return painter_.changed(); } // of the canvas, by the last drawing

    // The control that a press there goes to, or none.
    engine::Node* node_at(engine::Vec2 canvas_point) const;
    engine::Vec2 on_canvas(engine::Vec2 pixel) const { return to_pixels_.inverse() * pixel; }
    engine::Vec2 in_pixels(engine::Vec2 canvas_point) const { return to_pixels_ * canvas_point; }
    ScrollBar bar_of(const engine::ScrollView& view) const;
    const engine::Node* pressed = nullptr; // the control that is held down; it is drawn a little lower

    LivePictures& pictures() { return pictures_; }

    Typing typing;
    std::vector<engine::InputField*> fields(const Sheet& sheet) const; // that a press would reach
    int letters_before(const engine::InputField& field, engine::Vec2 canvas_point) const;

    engine::Link<engine::Node> open_list{nullptr};                  // a Dropdown that shows its options
    const std::vector<Extent>& options() const { return options_; } // their rows on the canvas

private:
    struct Context {
        engine::Matrix place; // to the canvas
        float alpha = 1;
        float unit = 1; // canvas units per unit of the node, as the layout gives them
        std::size_t sheet = 0;
        engine::Node* handler = nullptr; // the nearest control
        bool takes_input = true;
        bool through = false;  // the pointer does not meet it
        bool arranged = false; // `Flow` has placed the parts of its parent
        bool grey = false;
        Item::Pace pace = Item::resting;
        Extent clip = everywhere;
        float sway = 0;           // how far a turned place is shifted to the side; its background moves half as far
        engine::Matrix lens = {}; // what the camera does to the stage
        float shrunk = 1;         // the size of a raised stage, as a share of its usual one
    };

    void begin_scene(engine::Node& scene);
    void visit(engine::Node& node, Context context);
    bool is_shown(const engine::Node& node);
    bool shows(const std::string& name);
    bool is_before_eye(const engine::Place& place) const;
    bool enter_place(const engine::Place& place, Context& context) const;
    void enter_layer(const engine::Node& node, Context& context);
    void fade_as_one(std::size_t first_item, const Context& context);
    engine::Matrix place_of(const engine::Node& node, const Context& context);
    void visit_content(engine::Node& node, const Context& context);
    void visit_scroll_view(engine::ScrollView& view, const Context& context);
    void order_sheets();
    void enter_lone_field();

    void add_veil(const engine::Node& node, const Context& context);
    void add_picture(engine::Node& node, const Context& context);
    void add_options(const engine::Dropdown& list, const Context& context);
    void add_scroll_bar(const engine::ScrollView& view, engine::Vec2 opening, const Context& context);
    void add_filter(const engine::CameraFilter& filter, const Context& context);
    void add_sparks(const engine::Node& node, const Context& context);
    void add_figure(const engine::Skeleton& skeleton, const Context& context);
    void add_line(const engine::Node& node, const Context& context);
    void add(const engine::Node& node, const Stamp* stamp, const engine::Matrix& place, const Context& context,
        std::optional<engine::Color> silhouette = {}, float share = 1, bool moves = false);

    void touch(const engine::Node& node, Touchable::Kind kind, const Extent& area, const Context& context);
    void touch_picture(const engine::Node& node, const Stamp& stamp, const Context& context);
    Extent control_area(const engine::Node& node, const Context& context, std::size_t first_item);
    engine::Matrix swayed(engine::Matrix place, const Context& context) const;

    Canvas& canvas_;
    Painter painter_{canvas_};
    Frame frame_;
    LivePictures pictures_;
    Flow flow_{pictures_};
    Figures figures_;
    Sparks sparks_;
    Transition transition_;
    std::vector<Extent> options_;
    engine::Link<engine::Node> scene_{nullptr};
    engine::Node* page_ = nullptr;
    const engine::Camera* camera_ = nullptr;
    engine::Matrix to_pixels_;
    double seconds_ = 0;
    std::unordered_map<const engine::Node*, std::uint64_t> opened_; // the windows in sight, and the `look` that first saw each
    std::uint64_t looks_ = 0, entered_ = 0;
    std::unordered_map<const engine::ScrollView*, ScrollBar> bars_;
    std::unordered_map<std::string, engine::Link<engine::Node>> companions_;
};

} // namespace window
