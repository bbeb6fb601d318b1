#include "window/pointer.h"

#include "engine/layout.h"
#include "engine/world.h"

#include <algorithm>
#include <ranges>

namespace window {

using engine::Node;
using engine::Vec2;

namespace {

constexpr float click_slack = 24; // a press may move this far and still count as a click, since no finger holds still
constexpr float wheel_step = 240;

bool scrolls(const Node& node)
{
    auto* view = dynamic_cast<const engine::ScrollView*>(&node);
    return view && view->scrolls;
}

// The nearest node from this one upwards that scrolls or has a wheel handler, within the same window; or none.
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
    if (auto copy = handler) // a copy, because the handler may replace itself
        engine::safely(std::string(node.name) + ", " + what, [&] { copy(values...); });
}

} // namespace

void Pointer::press(Vec2 at)
{
    last_ = start_ = view_.on_canvas(at);
    dragged_ = false;
    grip_.reset();
    if (auto* list = dynamic_cast<engine::Dropdown*>(view_.open_list.get())) {
        view_.open_list = nullptr;
        held_ = nullptr;
        const auto& rows = view_.options();
        if (auto row = std::ranges::find_if(rows, [&](const Extent& e) { return e.holds(start_); }); row != rows.end())
            list->change(int(row - rows.begin()));
        return;
    }
    Node* node = view_.frame().hit(start_).handler;
    const bool sends = node && node == button_of_field(); // the next line may follow at once
    if (node && !node->interactable)                      // a list can also be dragged by a disabled control in it
        node = dragged_by(node->parent);
    if (!sends && (!node || node != typing()))
        finish_typing();
    held_ = node;
    if (node)
        take(*node, start_);
}

void Pointer::take(Node& node, Vec2 point)
{
    view_.pressed = node.on_click ? &node : nullptr;
    if (auto* field = dynamic_cast<engine::InputField*>(&node)) {
        view_.typing.into(field, view_.letters_before(*field, point));
    } else if (auto* slider = dynamic_cast<engine::Slider*>(&node)) {
        slide(*slider, point);
    } else if (scrolls(node)) {
        grip_bar(static_cast<engine::ScrollView&>(node), point);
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

// Takes hold of the scroll bar. A press beside its thumb moves the thumb there first.
void Pointer::grip_bar(engine::ScrollView& view, Vec2 point)
{
    const ScrollBar bar = view_.bar_of(view);
    if (!bar.trough.holds(point))
        return;
    const float above = point.y - bar.trough.middle().y - (view.vertical - 0.5f) * (bar.trough.height() - bar.thumb);
    grip_ = std::abs(above) <= bar.thumb / 2 ? above : 0;
    move_thumb(view, point);
}

void Pointer::move_thumb(engine::ScrollView& view, Vec2 point)
{
    const ScrollBar bar = view_.bar_of(view);
    if (const float travel = bar.trough.height() - bar.thumb; travel > 0)
        scroll_to(view, 0.5f + (point.y - *grip_ - bar.trough.middle().y) / travel);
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
    if (grip_)
        return move_thumb(static_cast<engine::ScrollView&>(*node), point);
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

// What could be dropped goes back to where it was picked up.
void Pointer::let_go()
{
    Node* node = held_.get();
    held_ = nullptr;
    view_.pressed = nullptr;
    if (!node || !node->on_release)
        return;
    call(*node, "drag", node->on_drag, Vec2{start_.x - last_.x, start_.y - last_.y});
    call(*node, "release", node->on_release, start_);
}

void Pointer::wheel(Vec2 at, float notches)
{
    Node* list = dragged_by(view_.frame().hit(view_.on_canvas(at)).handler);
    if (list && scrolls(*list))
        scroll(static_cast<engine::ScrollView&>(*list), -notches * wheel_step);
    else if (list)
        call(*list, "wheel", list->on_wheel, notches);
}

// Moves the content up by so many units.
void Pointer::scroll(engine::ScrollView& view, float units)
{
    scroll_to(view, view.vertical - units / std::max(view_.bar_of(view).hidden, 1.0f));
}

void Pointer::scroll_to(engine::ScrollView& view, float vertical)
{
    view.vertical = std::clamp(vertical, 0.0f, 1.0f);
    call(view, "change", view.on_change, view.vertical);
}

void Pointer::enter()
{
    if (Node* button = button_of_field())
        button->click();
}

// The button that belongs to the field that takes the keys, or none where a press would not reach it.
Node* Pointer::button_of_field() const
{
    const Node* field = typing();
    if (!field || !field->look)
        return nullptr;
    auto is_button = [&](const Touchable& t) {
        return t.kind == Touchable::control && t.node->name == field->look->enter
            && view_.frame().hit(t.on_canvas().middle()).handler == t.node;
    };
    for (const Sheet& sheet : view_.frame().sheets)
        if (const auto button = std::ranges::find_if(sheet.touchables, is_button); button != sheet.touchables.end())
            return button->handler;
    return nullptr;
}

// Goes to the next input field, and from the last one to the first.
void Pointer::next_field()
{
    for (const Sheet& sheet : view_.frame().sheets) {
        const auto fields = view_.fields(sheet);
        if (auto now = std::ranges::find(fields, typing()); now != fields.end()) {
            view_.typing.into(++now == fields.end() ? fields.front() : *now);
            return;
        }
    }
}

void Pointer::read_on(float openings)
{
    for (const Sheet& sheet : view_.frame().sheets | std::views::reverse)
        for (const Touchable& t : sheet.touchables)
            if (t.kind == Touchable::control && scrolls(*t.node)) {
                auto& list = static_cast<engine::ScrollView&>(*t.handler);
                if (view_.bar_of(list).hidden > 1 && is_within(view_.frame().hit(t.on_canvas().middle()).handler, &list))
                    return scroll(list, openings * t.area.height());
            }
}

} // namespace window
