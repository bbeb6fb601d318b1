#pragma once
// Everything that only shows something: particles, lines, the camera and its filters, transitions, haptic taps.

#include "engine/node.h"

namespace engine {

class Particles : public Node {
public:
    using Node::Node;
    std::string style; // of assets/particles; none: the one that its look names
    float rate = 10;   // how many there are, if the style does not say it
    int plays = 0;
    void play(); // from the beginning
    void stop(); // ends a style that repeats; a single burst runs to its end
    bool playing() const { return playing_; }
    double age() const; // seconds since it was last played

private:
    double began_ = -1e9;
    bool playing_ = false;
};

class Line : public Node {
public:
    using Node::Node;
    List<Vec3> points;
    float width = 8;
};

class Trail : public Node {
public:
    using Node::Node;
    float seconds = 0.5f, width = 8;
    bool emitting = true;
};

// A film that fills its node. Without a file it shows and plays nothing.
class Video : public Node {
public:
    using Node::Node;
    std::string clip;
    float seconds = 3;
    std::function<void()> on_end;
    void play();
    void stop();
    bool playing() const { return playing_; }

private:
    void end();
    bool playing_ = false;
};

// The only camera. It shows the places of the world; pages lie over its picture.
class Camera : public Node {
public:
    using Node::Node;
    float near_plane = 0.3f, far_plane = 10000;
};

// A stage of the world, such as an arena. Its origin is in the middle of the canvas when the camera stands before it.
class Place : public Node {
public:
    using Node::Node;
    float reach = 500; // how far to the side the camera may stand and still show it
    float lift = 0;    // how much higher its stage is drawn; the scenery stays
};

// An effect over the whole picture, such as "TV noise" or "radial blur".
class CameraFilter : public Node {
public:
    using Node::Node;
    bool on = false;
    float strength = 0;
};

// Starts a transition by its name, such as "star cartoon". It ends by itself.
void show_transition(std::string_view name);
std::string take_transition(); // for the window; empty when none waits

enum class Tap { light, medium };
void haptic(Tap tap);
int haptic_taps(Tap tap); // how often so far

} // namespace engine
