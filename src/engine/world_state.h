#pragma once
// Inside the running world; only the engine includes this.

#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/world.h"

#include <deque>
#include <unordered_map>

namespace engine {

using Nanoseconds = std::int64_t; // whole numbers, so that sums of waits are exact

inline Nanoseconds nanoseconds(double seconds) { return std::llround(seconds * 1e9); }
inline double seconds(Nanoseconds time) { return double(time) / 1e9; }

inline constexpr std::uint32_t none = ~0u;

// A running routine, or a call that is due later or again and again.
struct Timer {
    Node* owner = nullptr; // none while free
    MethodKey key;
    std::uint32_t generation = 0;
    std::uint32_t next = none, previous = none; // of the owner; `next` also chains the free ones
    std::uint64_t order = 0;                    // in which they were started
    Routine::Handle routine;                    // the run itself
    std::coroutine_handle<> resume;             // where it goes on: the run, or a routine that it waits for
    std::function<void()> call;
    Nanoseconds period = -1; // -1: once
    bool inside = false;     // its code is running right now
    bool stopped = false;    // ends as soon as it is no longer inside
};

class Timers {
public:
    explicit Timers(World::Implementation& world) : world_(world) {}
    ~Timers()
    {
        for (Timer& timer : timers_) // routines that still waited when the world ended
            if (timer.routine)
                timer.routine.destroy();
    }

    TimerId add(Node& owner, MethodKey key);
    Timer* find(TimerId id);
    Timer& at(std::uint32_t index) { return timers_[index]; }
    void end(std::uint32_t index);
    void end_all(); // while their nodes still stand
    void sleep(TimerId id, const Wait& wait);
    void schedule(TimerId id, Nanoseconds due);
    void resume(TimerId id);

    void run_slice(); // what is due in it, in the order of the moments, then of their start
    void run_frame(); // waits for real time and for conditions
    void run_frame_end();

private:
    struct Due {
        Nanoseconds at;
        std::uint64_t order;
        TimerId id;
        bool next_slice = false; // its moment is the end of the slice that runs it
        friend bool operator>(const Due& a, const Due& b) { return a.at != b.at ? a.at > b.at : a.order > b.order; }
    };
    static void push(std::vector<Due>& heap, Due due);
    static Due pop(std::vector<Due>& heap);

    World::Implementation& world_;
    std::deque<Timer> timers_;
    std::uint32_t free_ = none;
    std::uint64_t started_ = 0;
    std::vector<Due> due_, due_real_; // heaps
    std::vector<Due> next_slice_;
    struct Condition {
        TimerId id;
        Wait wait;
    };
    std::vector<Condition> conditions_;
    std::vector<TimerId> frame_end_, frame_end_now_;
};

struct TweenRecord {
    enum Kind : std::uint8_t { floats, whole, typing, path, shake };
    Node* node = nullptr; // none while free
    std::uint32_t generation = 0;
    Kind kind = floats;
    Ease ease = Ease::out_quad;
    bool yoyo = false, begun = false, paused = false;
    std::uint8_t axes = 1; // which of the four values move
    int loops = 1;
    float* field = nullptr;
    float from[4] = {}, to[4] = {};
    Nanoseconds start = 0, duration = 0;
    std::function<void()> done;
    struct Extra { // for the rarer kinds
        int* whole = nullptr;
        std::string text;
        int letters = 0;
        std::vector<Vec3> points;
        Path path = Path::straight;
        Shake shake;
    };
    std::unique_ptr<Extra> extra;
};

struct TweenStore {
    explicit TweenStore(World::Implementation& world) : world(world) {}

    World::Implementation& world;
    std::deque<TweenRecord> records;
    std::vector<std::uint32_t> running, free;

    Tween add(Node& node, float* field, unsigned axes, double seconds);
    static TweenRecord* find(const Tween& tween);
    static bool moves(const Node& node) { return node.tweens_ > 0; }
    void end(TweenRecord& record);
    void kill(Node& node);
    void update();

private:
    void begin(TweenRecord& record);
    static void show(TweenRecord& record, float way);
};

struct SkeletonPlayer {
    std::vector<Skeleton*> playing; // holes are filled at the end of a slice
    void add(Skeleton& skeleton);
    void remove(Skeleton& skeleton);
    void update(Nanoseconds until);
};

struct World::Implementation {
    Implementation() : timers(*this), tweens(*this) {}

    // The rules advance in slices of this length, each with one physics step.
    static constexpr Nanoseconds slice = 20'000'000;

    Nanoseconds frame_time = 0, real_time = 0; // at which the current frame stands
    Nanoseconds slice_time = 0;                // up to which the rules have advanced: less than a slice behind the frame
    Nanoseconds moment = 0, real_moment = 0;   // at which the running piece of code was due
    bool in_slice = false;
    Nanoseconds tween_time = 0; // up to which tweens have run
    float time_scale = 1;
    bool ending = false;

    Timers timers;
    TweenStore tweens;
    SkeletonPlayer skeletons;

    struct Step {
        Node* node;
        std::function<void()> call;
    };
    std::deque<Step> frame_steps, physics_steps;
    void run_steps(std::deque<Step>& steps);
    void run_slice();
    // The moment from which new waits and clips count. For code that follows the frame and for presses, this is the end of the
    // last slice, so that results do not depend on when frames are drawn.
    Nanoseconds begins() const { return in_slice ? moment : slice_time; }

    struct Kin { // all nodes of one class: their number, and the xor of their addresses, so that a single one is known
        int count = 0;
        std::uintptr_t folded = 0;
    };
    std::unordered_map<const std::type_info*, Kin> classes;
    std::vector<Node*> to_start, removed;

    void enroll(Node& node);
    void awaken(Node& node);
    void enable(Node& node);
    void disable(Node& node);
    void retire(Node& node); // it and all below: timers, tweens and links end
    void start_new();

    std::unique_ptr<Node> root; // last, so that it goes first
};

// None outside a running world.
World::Implementation* running_world();

// Logs the exception that is being handled, with the node and what it was doing.
void log_failure(const Node& node, const char* what);

// Runs a node's code and logs what it throws.
template <class Call>
bool guard(const Node& node, const char* what, Call&& call)
{
    try {
        call();
        return true;
    } catch (...) {
        log_failure(node, what);
        return false;
    }
}

} // namespace engine
