/*
 * Plays clips by the world's clock, without drawing them. set picks a clip and enters the skeleton
 * in the player's list, update carries the listed skeletons to a given moment, and advance stops
 * at events on the way until end_clip turns to the queue, a repeat or rest. time_ is the place in
 * the clip and seen_ the moment it belongs to; clip_time reckons from both between updates. The
 * list holds bare pointers, so a skeleton leaves it in its destructor.
 */
#include "engine/skeleton.h"

#include "engine/log.h"
#include "engine/world_state.h"

namespace engine {

const Clip* SkeletonData::find(std::string_view clip) const
{
    for (const Clip& candidate : clips)
        if (candidate.name == clip)
            return &candidate;
    return nullptr;
}

Skeleton::~Skeleton()
{
    if (auto* world = running_world())
        world->skeletons.remove(*this);
}

void Skeleton::play(std::string_view clip, bool loop)
{
    queue_.clear();
    set(clip, loop);
}

void Skeleton::queue(std::string_view clip, bool loop)
{
    if (clip_)
        queue_.emplace_back(clip, loop);
    else
        set(clip, loop);
}

void Skeleton::skip_to(float seconds)
{
    if (!clip_)
        return;
    time_ = double(std::min(seconds, clip_->seconds));
    // An event exactly at `seconds` is not skipped and still happens.
    while (next_event_ < clip_->events.size() && clip_->events[next_event_].time < seconds)
        ++next_event_;
}

void Skeleton::stop()
{
    queue_.clear();
    clip_ = nullptr;
    wanted_.clear();
    ++change_;
    if (auto* world = running_world())
        world->skeletons.remove(*this); // so that its turn in a slice does not depend on what it played before
}

void Skeleton::reset(const SkeletonData* new_data)
{
    stop();
    data = new_data;
    on_event = nullptr;
    skin.clear();
    white = 0;
    bearing = {};
    clip_speed = 1;
}

float Skeleton::clip_time() const
{
    if (!clip_)
        return float(time_);
    const double since = seconds(World::current().implementation().moment - seen_);
    return float(std::min(time_ + std::max(since, 0.0) * double(time_scale) * double(clip_speed), double(clip_->seconds)));
}

float Skeleton::clip_seconds(std::string_view clip) const
{
    const Clip* found = data ? data->find(clip) : nullptr;
    return found ? found->seconds : 0;
}

void Skeleton::set(std::string_view clip, bool loop)
{
    clip_ = data ? data->find(clip) : nullptr;
    wanted_ = clip;
    loop_ = loop;
    time_ = 0;
    next_event_ = 0;
    clip_speed = 1;
    ++change_;
    if (auto* world = running_world(); world && clip_) {
        seen_ = world->begins();
        world->skeletons.add(*this);
    }
}

// Plays up to that moment and stops at each event on the way, so that whatever an event starts begins at the event's own time.
void Skeleton::advance(std::int64_t until)
{
    auto& world = World::current().implementation();
    // A handler may stop or replace the clip, so clip_ is checked anew each round. The cap ends a
    // very short loop that would fit too often into the time.
    for (int step = 0; clip_ && step < 1000; ++step) {
        double speed = double(time_scale) * double(clip_speed);
        double left = seconds(until - seen_) * speed;
        bool event = next_event_ < clip_->events.size();
        double boundary = event ? double(clip_->events[next_event_].time) : double(clip_->seconds);
        // With 0.2 s left, time_ at 0.4 and an event at 0.5, the first round plays 0.1 s and fires
        // it, the next plays the rest. A speed of 0 or less leaves here, before the division.
        if (time_ + left < boundary || speed <= 0) {
            time_ += std::max(left, 0.0);
            break;
        }
        seen_ += nanoseconds(std::max(0.0, boundary - time_) / speed);
        time_ = boundary;
        world.moment = std::min(seen_, until);
        if (event) {
            // The index moves on before the handler runs, because a play in the handler sets it
            // back to 0.
            const ClipEvent& happened = clip_->events[next_event_++];
            if (on_event) {
                auto handler = on_event; // a copy, because the handler may set another one
                int number = happened.number;
                guard(*this, "animation event", [&] { handler(happened.name, number); });
            }
        } else {
            end_clip();
        }
    }
    seen_ = until;
}

void Skeleton::end_clip()
{
    if (!queue_.empty()) {
        // Copied out, because erase destroys the queue's first entry.
        auto [clip, loop] = queue_.front();
        queue_.erase(queue_.begin());
        set(clip, loop);
    } else if (loop_ && clip_->seconds > 0) {
        time_ = 0;
        next_event_ = 0;
    } else {
        clip_ = nullptr; // it rests in its last pose, and `current` still gives its name
    }
}

void SkeletonPlayer::add(Skeleton& skeleton)
{
    if (!std::exchange(skeleton.listed_, true))
        playing.push_back(&skeleton);
}

void SkeletonPlayer::remove(Skeleton& skeleton)
{
    // The slot is only emptied, since update may be walking the list; update erases the gaps when
    // it is through.
    if (std::exchange(skeleton.listed_, false))
        std::replace(playing.begin(), playing.end(), &skeleton, static_cast<Skeleton*>(nullptr));
}

void SkeletonPlayer::update(Nanoseconds until)
{
    // By index, because handlers can add skeletons to the list during the walk.
    for (std::size_t i = 0; i < playing.size(); ++i) {
        Skeleton* skeleton = playing[i];
        if (!skeleton)
            continue;
        // An inactive skeleton stands still: seen_ moves on without time_, so there is nothing to
        // catch up later.
        if (skeleton->active_in_scene())
            skeleton->advance(until);
        else
            skeleton->seen_ = until;
        if (playing[i] && !skeleton->clip_)
            remove(*skeleton);
    }
    std::erase(playing, nullptr);
}

} // namespace engine
