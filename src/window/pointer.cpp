#include "window/pointer.h"

#include "engine/world.h"

#include <algorithm>

namespace window {

using engine::Node;
using engine::Vec2;

namespace {

constexpr float click_slack = 24; // a finger never stands still
constexpr float wheel_step = 240;

engine::ScrollView* scroll_view_of(Node& node)
{
    for (Node* holder = &node; holder; holder = holder->parent)
        if (auto* view = dynamic_cast<engine::ScrollView*>(holder); view && view->scrolls)
            return view;
    return nullptr;
}

template <class Handler, class... Values>
void call(Node& node, const char* what, const Handler& handler, Values... values)
{
    if (auto copy = handler) // it may replace itself
        engine::safely(std::string(node.name) + ", " + what, [&] { copy(values...); });
}

} // namespace

void Pointer::press(Vec2 at)
{
    last_ = start_ = view_.on_canvas(at);
    dragged_ = false;
    if (auto* list = dynamic_cast<engine::Dropdown*>(view_.open_list.get())) {
        int chosen = view_.option_at(start_);
        view_.open_list = nullptr;
        held_ = nullptr;
        if (chosen >= 0)
            list->change(chosen);
        return;
    }
    Node* node = view_.node_at(start_);
    if (!node || node != field_.get())
        finish_typing();
    held_ = node;
    if (node)
        take(*node, start_);
}

void Pointer::take(Node& node, Vec2 point)
{
    view_.pressed = node.on_click ? &node : nullptr;
    if (auto* field = dynamic_cast<engine::InputField*>(&node)) {
        field_ = &node;
        view_.pictures().typing = field;
    } else if (auto* slider = dynamic_cast<engine::Slider*>(&node)) {
        slide(*slider, point);
    }
    call(node, "press", node.on_press, point);
}

void Pointer::slide(engine::Slider& slider, Vec2 point)
{
    float width = std::max(slider.size.x, slider.look ? 1.0f : 760.0f);
    float share = std::clamp(view_.on_node(slider, point).x / width + 0.5f, 0.0f, 1.0f);
    slider.change(slider.minimum + share * (slider.maximum - slider.minimum));
}

void Pointer::move(Vec2 to)
{
    Vec2 point = view_.on_canvas(to), way{point.x - last_.x, point.y - last_.y};
    last_ = point;
    Node* node = held_.get();
    if (!node || (way.x == 0 && way.y == 0))
        return;
    dragged_ = dragged_ || std::hypot(point.x - start_.x, point.y - start_.y) > click_slack;
    if (auto* slider = dynamic_cast<engine::Slider*>(node))
        return slide(*slider, point);
    if (!node->on_drag && dragged_)
        if (scroll_view_of(*node)) {
            view_.pressed = nullptr;
            scroll(*node, way.y);
        }
    call(*node, "drag", node->on_drag, way);
}

void Pointer::release(Vec2 at)
{
    Vec2 point = view_.on_canvas(at);
    Node* node = held_.get();
    held_ = nullptr;
    view_.pressed = nullptr;
    if (!node)
        return;
    call(*node, "release", node->on_release, point);
    bool scrolled = dragged_ && scroll_view_of(*node);
    if (!scrolled && view_.node_at(point) == node) {
        if (dynamic_cast<engine::Dropdown*>(node))
            view_.open_list = node;
        node->click();
    }
}

void Pointer::wheel(Vec2 at, float notches)
{
    if (Node* node = view_.node_at(view_.on_canvas(at)))
        scroll(*node, -notches * wheel_step);
}

// Moving the content up by so many units shows what lies below.
void Pointer::scroll(Node& from, float units)
{
    engine::ScrollView* view = scroll_view_of(from);
    if (!view)
        return;
    float length = std::max(view_.hidden_length(*view), 1.0f);
    view->vertical = std::clamp(view->vertical - units / length, 0.0f, 1.0f);
    call(*view, "change", view->on_change, view->vertical);
}

void Pointer::type(const std::string& text)
{
    if (auto* field = typing())
        field->change(field->text + text);
}

void Pointer::erase()
{
    auto* field = typing();
    if (!field || field->text.empty())
        return;
    std::string text = field->text;
    while (!text.empty() && (text.back() & 0xC0) == 0x80)
        text.pop_back();
    if (!text.empty())
        text.pop_back();
    field->change(std::move(text));
}

void Pointer::finish_typing()
{
    field_ = nullptr;
    view_.pictures().typing = nullptr;
}

} // namespace window
