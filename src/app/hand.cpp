/*
 * Plays the game through the pointer: a control's drawn area is sampled for a point where the hit
 * test finds that very control, and pointer events go to the pixel there. All of this rests on the
 * view's latest frame, which step() makes stale and look() renews, so points are turned into
 * pixels after a look. Presses, drags, typing and wheel turns end in step(), which also gives the
 * server time to answer before the caller goes on.
 */
#include "app/hand.h"

#include "engine/keys.h"
#include "engine/layout.h"
#include "engine/world.h"
#include "net/client.h"

#include <chrono>
#include <thread>

using engine::Node;
using engine::Vec2;

namespace {

constexpr double frame_seconds = 1.0 / 30;
constexpr int steps_between_looks = 15;      // often enough to see in which order windows open
constexpr std::chrono::seconds patience(30); // with the server

} // namespace

std::string name_of(const Node& node)
{
    // A node named "slot[3]" gets "[3]" added to its key, so that entries of a list can be told
    // apart.
    const std::string key = engine::layout_key(node);
    return node.name.ends_with(']') ? key + node.name.substr(node.name.rfind('[')) : key;
}

std::vector<Vec2> points_in(const window::Extent& whole)
{
    const window::Extent area = whole.within(window::Extent::around(window::canvas_size));
    std::vector<Vec2> points;
    if (area.empty())
        return points;
    // An area that begins at 100 and is 200 wide gives x = 200, 160, 240, 120 and 280, at each of
    // five heights. obstacle() relies on the middle being first.
    constexpr float shares[] = {0.5f, 0.3f, 0.7f, 0.1f, 0.9f};
    for (float up : shares)
        for (float across : shares)
            points.push_back({area.left + across * area.width(), area.bottom + up * area.height()});
    return points;
}

Hand::Hand(Node& scene, std::function<void(double)> frame)
    : scene_(scene),
      client_(scene.find<KX_client>()),
      frame_(std::move(frame))
{
}

const window::Frame& Hand::look()
{
    view_.look(scene_, engine::now());
    looked_ = true;
    return view_.frame();
}

const window::Canvas& Hand::paint()
{
    view_.draw(scene_, engine::now());
    return canvas_;
}

std::optional<Vec2> Hand::spot_of(const Node& control)
{
    if (!control.visible() || !control.interactable)
        return {};
    const window::Frame& frame = looked_ ? view_.frame() : look();
    // A partly covered control can still be pressed where it shows. A hit on another handler does
    // not count, even if that one sits inside the control.
    if (const window::Touchable* area = frame.area_of(control))
        for (Vec2 point : points_in(area->on_canvas()))
            if (frame.hit(point).handler == &control)
                return point;
    return {};
}

std::optional<Vec2> Hand::reach(Node& control)
{
    auto spot = spot_of(control);
    // Ends when a turn no longer moves the control or its middle is inside the opening. Visibility
    // is asked again because each turn runs a frame, in which the control may vanish.
    while (!spot && control.visible() && scroll_towards(control))
        spot = spot_of(control);
    return spot;
}

// One turn of the wheel over the list that hides the control; false where that brings it no nearer.
bool Hand::scroll_towards(Node& control)
{
    const window::Touchable* area = view_.frame().area_of(control);
    if (!looked_ || !area || area->clip == window::everywhere)
        return false;
    const window::Extent before = area->area.mapped(area->place), opening = area->clip;
    // With its middle already in the opening, the control is hidden by something other than the
    // list's edge, and scrolling would not help.
    if (opening.holds(before.middle()))
        return false;
    const Vec2 way{before.middle().x - opening.middle().x, before.middle().y - opening.middle().y};
    // The larger distance picks the axis, and y grows upwards: a control 300 below the opening
    // gives -300 and so a turn of -1, one 300 above it +1, one far to the right -1.
    pointer_.wheel(view_.in_pixels(opening.middle()), (std::abs(way.y) > std::abs(way.x) ? way.y : -way.x) > 0 ? 1 : -1);
    step();
    area = look().area_of(control);
    return area && area->area.mapped(area->place) != before;
}

std::string Hand::obstacle(const Node& control)
{
    const std::string name = name_of(control);
    if (!control.visible())
        return name + " is switched off or faded out";
    if (!control.interactable)
        return name + " is greyed out";
    const window::Touchable* area = look().area_of(control);
    if (!area)
        return name + " is not drawn, has no handler or takes no input";
    const auto points = points_in(area->on_canvas());
    if (points.empty())
        return name + " lies outside the screen";
    return name + " lies under " + name_of(*view_.frame().hit(points[0]).touchable->node);
}

bool Hand::press(Node& control)
{
    const auto spot = reach(control);
    if (spot)
        press_at(*spot);
    return spot.has_value();
}

void Hand::press_at(Vec2 point, double seconds)
{
    look();
    const Vec2 pixel = view_.in_pixels(point);
    pointer_.move(pixel);
    pointer_.press(pixel);
    if (seconds > 0) {
        wait(seconds);
        // The frames of the wait have made the last look stale, and the release must meet what is
        // there now.
        look();
    }
    pointer_.release(pixel);
    step();
}

bool Hand::type(engine::InputField& field, const std::string& text)
{
    if (!press(field))
        return false;
    for (const int all = engine::utf16_length(field.text); int way : {all, -all}) // from wherever the press has put the caret
        pointer_.erase(way);
    pointer_.type(text);
    pointer_.finish_typing();
    step();
    return true;
}

bool Hand::drag(Node& control, Vec2 to)
{
    const auto spot = reach(control);
    if (spot)
        drag(*spot, to);
    return spot.has_value();
}

void Hand::drag(Vec2 from, Vec2 to)
{
    constexpr int moves = 6;
    look();
    pointer_.move(view_.in_pixels(from));
    pointer_.press(view_.in_pixels(from));
    for (int i = 1; i <= moves; ++i) {
        const float share = float(i) / moves;
        pointer_.move(view_.in_pixels({from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share}));
        step();
        look();
    }
    pointer_.release(view_.in_pixels(to));
    step();
}

bool Hand::wheel(Node& control, float notches)
{
    const window::Touchable* area = look().area_of(control);
    // Unlike a press, a turn also counts on a handler inside the control, such as a row of a list.
    for (Vec2 point : area ? points_in(area->on_canvas()) : std::vector<Vec2>())
        if (window::is_within(view_.frame().hit(point).handler, &control)) {
            pointer_.wheel(view_.in_pixels(point), notches);
            step();
            return true;
        }
    return false;
}

void Hand::wait(double seconds)
{
    wait_until([] { return false; }, seconds);
}

bool Hand::wait_until(const std::function<bool()>& condition, double limit)
{
    // Starting half a frame in keeps rounding errors from adding or losing a step: a limit of 0.1
    // gives three steps of 1/30. A condition that already holds costs no frame.
    for (double waited = frame_seconds / 2; !condition(); waited += frame_seconds) {
        if (waited >= limit)
            return false;
        step();
    }
    return true;
}

void Hand::step()
{
    looked_ = false;
    frame_(frame_seconds);
    engine::end_key_frame();
    wait_for_server();
    if (++steps_ % steps_between_looks == 0)
        look();
}

// The server answers in real time, however fast the game runs. Of one in this process every answer comes before the next frame,
// however busy the machine is; of another only an acknowledgement is waited for, unless the server is away.
void Hand::wait_for_server()
{
    using namespace std::chrono;
    if (!client_)
        return;
    const auto end = steady_clock::now() + patience;
    auto is_unanswered = [&] { return !client_->刚发送的信息内容.lx.empty(); };
    while (steady_clock::now() < end) {
        if (!client_->线路().is_quiet()) {
            std::this_thread::sleep_for(50us);
            continue;
        }
        // The wait is over once nothing is left to handle, no request is open and no connection is
        // being made.
        const bool has_work = client_->当前状态 != 连接状态::未连接 && client_->有信息待处理();
        if (!has_work && !is_unanswered() && client_->当前状态 != 连接状态::连接中)
            break;
        if (!has_work || client_->当前状态 != 连接状态::已连接)
            std::this_thread::sleep_for(300us);
        // A frame of zero seconds lets the game handle messages while its own time stands still.
        frame_(0);
        // After a wait that ended without an answer, the next ones stop after one such frame
        // instead of using up the whole patience at every step. An answer clears the flag again.
        if (server_is_away_ || client_->当前状态 == 连接状态::连接失败)
            break;
    }
    server_is_away_ = is_unanswered();
}
