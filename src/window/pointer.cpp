#include "window/pointer.h"

#include "engine/world.h"

#include <algorithm>

namespace window {

using engine::Node;
using engine::Vec2;

namespace {

constexpr float click_slack = 24; // a finger never stands still
constexpr float wheel_step = 240;

bool scrolls(const Node& node)
{
    auto* view = dynamic_cast<const engine::ScrollView*>(&node);
    return view && view->scrolls;
}

// The nearest list or wheel handler from this node up, inside its window; or none.
Node* dragged_by(Node* node)
{
    for (; node; node = node->layer >= engine::Layer::page ? nullptr : node->parent)
        if (scrolls(*node) || node->on_wheel)
            return node;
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
        view_.open_list = nullptr;
        held_ = nullptr;
        const auto& rows = view_.options();
        if (auto row = std::ranges::find_if(rows, [&](const Extent& e) { return e.holds(start_); }); row != rows.end())
            list->change(int(row - rows.begin()));
        return;
    }
    Node* node = view_.frame().hit(start_).handler;
    if (node && !node->interactable) // a list can also be dragged by what is greyed out in it
        node = dragged_by(node->parent);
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
    const Touchable* area = view_.frame().area_of(slider);
    if (!area)
        return;
    float width = std::max(slider.size.x, slider.look ? 1.0f : 760.0f);
    float share = std::clamp((area->place.inverse() * point).x / width + 0.5f, 0.0f, 1.0f);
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
    if (Node* list = dragged_by(node); list && dragged_ && !node->on_drag) {
        view_.pressed = nullptr;
        if (scrolls(*list))
            return scroll(static_cast<engine::ScrollView&>(*list), way.y);
        node = list;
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
    bool scrolled = dragged_ && dragged_by(node);
    if (!scrolled && view_.node_at(point) == node) {
        if (auto* list = dynamic_cast<engine::Dropdown*>(node); list && !list->options.empty())
            view_.open_list = node;
        node->click();
    }
}

void Pointer::wheel(Vec2 at, float notches)
{
    Node* list = dragged_by(view_.frame().hit(view_.on_canvas(at)).handler);
    if (list && scrolls(*list))
        scroll(static_cast<engine::ScrollView&>(*list), -notches * wheel_step);
    else if (list)
        call(*list, "wheel", list->on_wheel, notches);
}

// Moving the content up by so many units shows what lies below.
void Pointer::scroll(engine::ScrollView& view, float units)
{
    view.vertical = std::clamp(view.vertical - units / std::max(view_.hidden_length(view), 1.0f), 0.0f, 1.0f);
    call(view, "change", view.on_change, view.vertical);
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
