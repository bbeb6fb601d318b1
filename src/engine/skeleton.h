#pragma once
// Animated figures. A clip is data: its length and its named events, also where nobody draws it.

#include "engine/node.h"
#include "engine/record.h"

namespace engine {

struct ClipEvent {
    std::string name;
    float time = 0; // seconds from the clip's start
    int number = 0;
    FIELDS(name, time, number)
};

struct Clip {
    std::string name;
    float seconds = 1;
    List<ClipEvent> events; // by time
    FIELDS(name, seconds, events)
};

struct SkeletonData {
    std::string name;                                // of its puppet
    std::string attack = "swing", ultimate = "rise"; // how it moves in these clips: gestures of window/figures.cpp
    List<Clip> clips;
    const Clip* find(std::string_view clip) const;
    FIELDS(name, attack, ultimate, clips)
};

// How a figure holds itself, whatever it plays.
struct Bearing {
    float growth = 1; // from the feet up
    float breath = 1; // how fast it idles
    float fallen = 0; // backwards: 1 lies flat
    bool dazed = false;
    Color wash{1, 1, 1, 0}; // laid over it, as strong as its alpha
};

class Skeleton : public Node {
public:
    using Node::Node;
    ~Skeleton() override;

    const SkeletonData* data = nullptr;
    float time_scale = 1; // of all that it plays
    float clip_speed = 1; // of the current clip; `play` sets it back to 1
    std::string skin;
    float white = 0; // how far it is painted over with white, as when it is hit: 0 to 1
    Bearing bearing;
    // The handler may change the number before it passes the event on.
    std::function<void(const std::string& name, int& number)> on_event;

    // Replaces what plays; events that were still to come never happen. An unknown clip shows the figure at rest.
    void play(std::string_view clip, bool loop);
    void queue(std::string_view clip, bool loop); // after the current one, which then no longer repeats
    void skip_to(float seconds);                  // of the current clip; events on the way never happen
    void stop();
    // New data, nothing playing, no event handler, no skin.
    void reset(const SkeletonData* new_data);

    std::string_view current() const { return clip_ ? std::string_view(clip_->name) : std::string_view(wanted_); }
    float clip_time() const;                         // at the present moment, so that what is drawn moves with each frame
    float clip_seconds(std::string_view clip) const; // 0 when there is none
    bool expects_event() const { return clip_ && next_event_ < clip_->events.size(); }

private:
    friend struct SkeletonPlayer;
    void set(std::string_view clip, bool loop);
    void advance(std::int64_t until);
    void end_clip();

    const Clip* clip_ = nullptr;
    std::string wanted_; // the name asked for
    std::vector<std::pair<std::string, bool>> queue_;
    double time_ = 0;
    std::int64_t seen_ = 0; // the moment up to which it has played
    int next_event_ = 0;
    std::uint32_t change_ = 0;
    bool loop_ = false, listed_ = false;
};

} // namespace engine
