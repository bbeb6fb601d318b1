#pragma once
// The running world: one scene, one clock. Without a window the same loop runs as fast as it can.

#include "engine/node.h"

namespace engine {

class World {
public:
    World();
    ~World();
    World(const World&) = delete;
    World& operator=(const World&) = delete;

    // The world that runs on this thread; there is one at a time.
    static World& current();

    // Builds a tree and runs its hooks. The world owns it.
    template <class T, class... Args>
    T& create(std::string name, Args&&... args)
    {
        return root().spawn<T>(std::move(name), std::forward<Args>(args)...);
    }
    Node& root();

    // One frame: the whole time slices that are due, in which the rules advance; then what follows the frame: per-frame handlers,
    // tweens, removals.
    void frame(double real_seconds);
    // Frames of `step` real seconds until that much real time has passed; `run_until` says whether the condition came true.
    void run(double seconds, double step = 1.0 / 60);
    bool run_until(const std::function<bool()>& condition, double limit_seconds, double step = 1.0 / 60);

    struct Implementation;
    Implementation& implementation() { return *implementation_; }

private:
    std::unique_ptr<Implementation> implementation_;
};

// Game time in seconds since the world began. Inside a timer it is the moment at which the timer was due, and in code that
// follows the frame it is the frame's.
double now();
double real_now();
// 1 is normal speed. Assign to it, or tween it: time_scale() = 0.1f.
float& time_scale();

// Runs a piece of game code. What it throws is logged with the name, and the game goes on.
template <class Call>
bool safely(std::string_view name, Call&& call);
bool safely_run(std::string_view name, void (*call)(void*), void* self);

template <class Call>
bool safely(std::string_view name, Call&& call)
{
    return safely_run(
        name, [](void* self) { (*static_cast<std::remove_reference_t<Call>*>(self))(); }, (void*)&call);
}

} // namespace engine
