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
    void let_go(); // without a click: the window has lost the pointer
    void wheel(engine::Vec2 at, float notches);

    // The keys go to the field that was pressed, or to a dialog's only one.
    void type(const std::string& text) { view_.typing.type(text); }
    void erase(int letters = 1) { view_.typing.erase(letters); } // before the caret; below 0: behind it
    void move_caret(int letters) { view_.typing.move(letters); }
    void enter();                                                       // presses the button that belongs to the field
    void finish_typing() { view_.typing.into(nullptr); }                // escape
    void next_field();                                                  // tab
    engine::InputField* typing() const { return view_.typing.field(); } // or none
    void read_on(float openings);                                       // scrolls what lies on top

private:
    engine::Node* button_of_field() const;
    void take(engine::Node& node, engine::Vec2 point);
    void slide(engine::Slider& slider, engine::Vec2 point);
    void grip_bar(engine::ScrollView& view, engine::Vec2 point);
    void move_thumb(engine::ScrollView& view, engine::Vec2 point);
    void scroll(engine::ScrollView& view, float units);
    void scroll_to(engine::ScrollView& view, float vertical);

    SceneView& view_;
    engine::Link<engine::Node> held_{nullptr};
    engine::Vec2 start_, last_;
    bool dragged_ = false;
    std::optional<float> grip_; // while a scroll bar is held: how far above the middle of its thumb
};

} // namespace window
