#pragma once
// Uses the game as a person does: only through the pointer, and only where a thing is drawn. It needs no window.

#include "window/pointer.h"

#include <optional>

class KX_client;

class Hand {
public:
    // `frame` runs one frame of that many seconds.
    Hand(engine::Node& scene, std::function<void(double)> frame);

    // Each is false where the pointer cannot get at the control; `obstacle` then says why. A list is scrolled to what it hides.
    bool press(engine::Node& control);
    bool type(engine::InputField& field, const std::string& text); // instead of what stood there
    bool drag(engine::Node& control, engine::Vec2 to);
    bool wheel(engine::Node& control, float notches);
    std::string obstacle(const engine::Node& control);

    // All places on the canvas.
    void press_at(engine::Vec2 point, double seconds = 0);
    void drag(engine::Vec2 from, engine::Vec2 to);
    std::optional<engine::Vec2> spot_of(const engine::Node& control); // where a press reaches it

    // In seconds of the person's own time, which stands still while the server answers.
    void wait(double seconds);
    bool wait_until(const std::function<bool()>& condition, double limit);

    const window::Frame& look();
    const window::Canvas& paint();
    window::Pointer& pointer() { return pointer_; }
    window::SceneView& view() { return view_; }

private:
    void step();
    void wait_for_server();
    std::optional<engine::Vec2> reach(engine::Node& control);
    bool scroll_towards(engine::Node& control);

    engine::Node& scene_;
    KX_client* client_; // or none
    std::function<void(double)> frame_;
    window::Canvas canvas_{1280, 720};
    window::SceneView view_{canvas_};
    window::Pointer pointer_{view_};
    bool looked_ = false;         // since the last frame
    bool server_is_away_ = false; // a request stayed without its answer, so time goes on
    int steps_ = 0;
};

// "owner.field", for reports.
std::string name_of(const engine::Node& node);
// Points spread over the area, its middle first.
std::vector<engine::Vec2> points_in(const window::Extent& area);
