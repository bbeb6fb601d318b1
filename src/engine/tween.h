#pragma once
// Motion by code: `tween(panel).move({0, 40}, 0.2).ease(Ease::out_back).then([this] { … });`. Game time, out-quad unless said
// otherwise.

#include "engine/node.h"

namespace engine {

class Text;

// One running tween. Settings hold from the next frame on; a handle whose tween has ended does nothing.
class Tween {
public:
    Tween delay(double seconds);
    Tween ease(Ease ease);
    Tween loops(int legs); // -1: for ever. An odd number of yoyo legs ends on the target, an even one on the start.
    Tween yoyo(int legs = -1);
    Tween then(std::function<void()> done); // not called when the tween is killed
    void pause(bool on = true);             // off: it goes on from where it stands
    void kill();
    bool playing() const;

private:
    friend struct TweenStore;
    Tween(std::uint32_t index, std::uint32_t generation) : index_(index), generation_(generation) {}
    std::uint32_t index_, generation_;
};

enum class Path { straight, smooth }; // smooth: through all points, without corners

struct Shake {
    Vec3 strength{10, 10, 0};
    int vibrato = 10;
    float randomness = 90;
    bool fade_out = true;
};

namespace tweens {
enum class Property : std::uint8_t { position, rotation, scale, size, color, value };
Tween start(Node& node, Property property, unsigned axes, Vec3 target, double seconds);
Tween start_color(Node& node, Color target, double seconds);
Tween start_value(Node& node, float* field, float target, double seconds);
Tween start_value(Node& node, int* field, int target, double seconds);
Tween start_typing(Text& text, std::string content, double seconds);
Tween start_path(Node& node, std::vector<Vec3> points, double seconds, Path kind);
Tween start_shake(Node& node, Property property, Shake shake, double seconds);
} // namespace tweens

template <class T>
class TweenOf {
public:
    explicit TweenOf(T& node) : node_(node) {}

    Tween move(Vec3 to, double s) { return tweens::start(node_, tweens::Property::position, 7, to, s); }
    Tween move_x(float to, double s) { return tweens::start(node_, tweens::Property::position, 1, {to, 0}, s); }
    Tween move_y(float to, double s) { return tweens::start(node_, tweens::Property::position, 2, {0, to}, s); }
    Tween move_z(float to, double s) { return tweens::start(node_, tweens::Property::position, 4, {0, 0, to}, s); }
    Tween rotate(Vec3 to, double s) { return tweens::start(node_, tweens::Property::rotation, 7, to, s); } // full turns count
    Tween rotate(float z, double s) { return tweens::start(node_, tweens::Property::rotation, 4, {0, 0, z}, s); }
    Tween scale(Vec3 to, double s) { return tweens::start(node_, tweens::Property::scale, 7, to, s); }
    Tween scale(float to, double s) { return scale({to, to, to}, s); }
    Tween resize(Vec2 to, double s) { return tweens::start(node_, tweens::Property::size, 3, to, s); }
    Tween fade(float to, double s) { return tweens::start_value(node_, &node_.alpha, to, s); }
    Tween tint(Color to, double s) { return tweens::start_color(node_, to, s); }
    Tween fill(float to, double s) { return tweens::start_value(node_, &node_.fill, to, s); }
    // Types the whole text in that time; tags apply and are never seen as characters.
    Tween type(std::string text, double s) { return tweens::start_typing(node_, std::move(text), s); }
    // Any number that lives as long as the node.
    Tween value(float* field, float to, double s) { return tweens::start_value(node_, field, to, s); }
    Tween value(int* field, int to, double s) { return tweens::start_value(node_, field, to, s); }
    Tween path(std::vector<Vec3> points, double s, Path kind = Path::straight)
    {
        return tweens::start_path(node_, std::move(points), s, kind);
    }
    Tween shake(double s, Shake how = {}) { return tweens::start_shake(node_, tweens::Property::position, how, s); }
    Tween shake_scale(double s, Shake how = {{1, 1, 1}}) { return tweens::start_shake(node_, tweens::Property::scale, how, s); }

private:
    T& node_;
};

template <class T>
TweenOf<T> tween(T& node)
{
    return TweenOf<T>(node);
}

void kill_tweens(Node& node); // where they stand; completions do not run
bool tweening(const Node& node);
void pause_all_tweens();
void resume_all_tweens();

// A page or panel appears or goes: it fades in this time (0: at once) and takes input only while it is shown.
void show(Node& group, double seconds = 0);
void hide(Node& group, double seconds = 0);
// For what comes into the place of a thing that was pressed: the second press of a double click is not meant for it.
void ignore_double_click(Node& group, double seconds = 0.5);

// A prepared movement that code only starts and stops. It moves the node that holds it.
class Motion : public Node {
public:
    using Node::Node;

    struct Step {
        enum Kind { move, rotate, scale, fade, tint, fill } kind = fade;
        Vec3 from = {}, to = {};   // fade, fill: x; tint: red, green, blue
        bool from_current = false; // starts where the node stands
        float seconds = 0.5f, delay = 0;
        Ease ease = Ease::out_quad;
        int loops = 1;
        bool yoyo = false;
    };
    std::vector<Step> steps;   // all start together
    bool hides_at_end = false; // switches its node off when all have ended
    std::function<void()> on_end;
    int restarts = 0; // how often it began anew; tests read it

    void play(); // goes on, or begins
    void pause();
    void rewind();  // back to the start, and stands
    void restart(); // rewind and play
    void stop();    // ends it where it stands
    bool playing() const { return playing_; }

private:
    void begin();
    bool playing_ = false, begun_ = false;
    std::vector<Tween> running_;
};

} // namespace engine
