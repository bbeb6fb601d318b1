#pragma once
// What a hand does: pointer, wheel and typed text, handed to the node that lies on top there.

#include "engine/widgets.h"
#include "window/scene_view.h"

namespace window {

class Pointer {
public:
    explicit Pointer(SceneView& view) : view_(view) {}

    // All places in pixels.
    void press(engine::Vec2 at);
    void move(engine::Vec2 to);
    void release(engine::Vec2 at);
    void wheel(engine::Vec2 at, float notches);

    void type(const std::string& text);
    void erase();                       // the last letter
    void finish_typing();               // enter or escape
    void next_field();                  // tab
    engine::InputField* typing() const; // or none

private:
    void take(engine::Node& node, engine::Vec2 point);
    void slide(engine::Slider& slider, engine::Vec2 point);
    void grip_bar(engine::ScrollView& view, engine::Vec2 point);
    void move_thumb(engine::ScrollView& view, engine::Vec2 point);
    void scroll(engine::ScrollView& view, float units);
    void scroll_to(engine::ScrollView& view, float vertical);
    void focus(engine::InputField* field);

    SceneView& view_;
    engine::Link<engine::Node> held_{nullptr}, field_{nullptr};
    engine::Vec2 start_, last_;
    bool dragged_ = false;
    std::optional<float> grip_; // while a scroll bar is held: how far above the middle of its thumb
};

} // namespace window
