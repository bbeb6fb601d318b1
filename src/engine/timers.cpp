/*
 * Runs timed calls and coroutines for nodes. add takes a slot and links it to its owner, sleep and
 * schedule put its id into the queue that suits the wait, and run_slice, run_frame and
 * run_frame_end take ids out again and resume them. An id carries its slot's generation, which end
 * raises, so ids of ended timers may stay queued: find no longer knows them. Freed coroutine
 * frames are kept per thread for reuse.
 */
#include "engine/log.h"
#include "engine/world_state.h"

namespace engine {

namespace {

// Sizes are rounded up to whole grains: a frame of 100 bytes is of class 2 and takes 128. Above
// 1984 bytes a frame goes back to the heap when freed.
constexpr std::size_t frame_grain = 64, frame_classes = 32;

// Written into the freed frame itself, so the list needs no memory of its own.
struct FreeFrame {
    FreeFrame* next;
};
thread_local FreeFrame* free_frames[frame_classes];

} // namespace

void* Routine::promise_type::operator new(std::size_t size)
{
    std::size_t i = (size + frame_grain - 1) / frame_grain;
    if (i < frame_classes && free_frames[i])
        return std::exchange(free_frames[i], free_frames[i]->next);
    return ::operator new(i* frame_grain);
}

void Routine::promise_type::operator delete(void* frame, std::size_t size)
{
    std::size_t i = (size + frame_grain - 1) / frame_grain;
    if (i < frame_classes)
        free_frames[i] = new (frame) FreeFrame{free_frames[i]};
    else
        ::operator delete(frame);
}

void Routine::promise_type::unhandled_exception()
{
    safely(function, [] { throw; });
}

// If the timer was stopped while its routine ran, nothing is queued, and resume ends it
// afterwards.
void Wait::await_suspend(Routine::Handle handle) const
{
    auto& timers = World::current().implementation().timers;
    TimerId id = handle.promise().timer;
    if (Timer* timer = timers.find(id); timer && !timer->stopped) {
        timer->resume = handle;
        timers.sleep(id, *this);
    }
}

TimerId Timers::add(Node& owner, MethodKey key)
{
    if (free_ == none) {
        free_ = std::uint32_t(timers_.size());
        timers_.emplace_back();
    }
    std::uint32_t index = free_;
    Timer& timer = timers_[index];
    free_ = timer.next;
    timer.owner = &owner;
    timer.key = key;
    timer.order = ++started_;
    timer.period = -1;
    timer.inside = timer.stopped = false;
    timer.previous = none;
    timer.next = owner.first_timer_;
    if (timer.next != none)
        timers_[timer.next].previous = index;
    owner.first_timer_ = index;
    return {index, timer.generation};
}

Timer* Timers::find(TimerId id)
{
    if (id.index >= timers_.size() || timers_[id.index].generation != id.generation)
        return nullptr;
    return &timers_[id.index];
}

void Timers::end(std::uint32_t index)
{
    Timer& timer = timers_[index];
    if (timer.owner) {
        (timer.previous == none ? timer.owner->first_timer_ : timers_[timer.previous].next) = timer.next;
        if (timer.next != none)
            timers_[timer.next].previous = timer.previous;
        timer.owner = nullptr;
    }
    // Its call or routine is still running and must not be destroyed under itself. It is only
    // marked; resume calls end again once it is back.
    if (timer.inside) {
        timer.stopped = true;
        return;
    }
    ++timer.generation;
    timer.next = std::exchange(free_, index);
    timer.call = nullptr;
    timer.resume = nullptr;
    if (auto routine = std::exchange(timer.routine, {}))
        routine.destroy();
}

void Timers::end_all()
{
    for (std::uint32_t index = 0; index < timers_.size(); ++index)
        if (timers_[index].owner)
            end(index);
}

void Timers::push(std::vector<Due>& heap, Due due)
{
    heap.push_back(due);
    // std::greater turns the heap around, so that the earliest entry is in front.
    std::push_heap(heap.begin(), heap.end(), std::greater<>());
}

Timers::Due Timers::pop(std::vector<Due>& heap)
{
    std::pop_heap(heap.begin(), heap.end(), std::greater<>());
    Due due = heap.back();
    heap.pop_back();
    return due;
}

void Timers::schedule(TimerId id, Nanoseconds due)
{
    // A time that is not later than begins() waits for the next slice. Otherwise a routine that
    // keeps waiting 0 seconds would hold run_slice in its loop.
    if (due <= world_.begins())
        next_slice_.push_back({due, timers_[id.index].order, id, true});
    else
        push(due_, {due, timers_[id.index].order, id});
}

void Timers::sleep(TimerId id, const Wait& wait)
{
    switch (wait.kind) {
    case Wait::game_time: schedule(id, world_.begins() + nanoseconds(wait.seconds)); break;
    // Counted from real_moment, which is the due time of the timer now running: one due at 1.0 s
    // that waits 0.5 s is next due at 1.5 s, even when the frame came late.
    case Wait::real_time: push(due_real_, {world_.real_moment + nanoseconds(wait.seconds), timers_[id.index].order, id}); break;
    case Wait::frame_end: frame_end_.push_back(id); break;
    case Wait::condition: conditions_.push_back({id, wait}); break;
    }
}

void Timers::resume(TimerId id)
{
    Timer* timer = find(id);
    if (!timer)
        return;
    timer->inside = true;
    if (timer->routine) {
        timer->resume.resume();
        timer->inside = false;
        if (timer->stopped || timer->routine.done())
            end(id.index);
        return;
    }
    guard(*timer->owner, "timed call", timer->call);
    timer->inside = false;
    if (timer->stopped || timer->period < 0)
        end(id.index);
    else
        schedule(id, world_.begins() + timer->period);
}

void Timers::run_slice()
{
    for (const Due& entry : next_slice_)
        push(due_, entry);
    next_slice_.clear();
    while (!due_.empty() && due_.front().at <= world_.slice_time) {
        Due due = pop(due_);
        // A timer runs at its own due time rather than at the slice's end; one held over from the
        // last slice has no such time left and gets the slice's.
        world_.moment = due.next_slice ? world_.slice_time : due.at;
        resume(due.id);
    }
}

void Timers::run_frame()
{
    while (!due_real_.empty() && due_real_.front().at <= world_.real_time) {
        Due due = pop(due_real_);
        world_.real_moment = due.at;
        resume(due.id);
    }
    world_.real_moment = world_.real_time;

    // Conditions added during the loop are first tested in the next frame. The entry is copied,
    // because the list may grow while a routine runs.
    for (std::size_t i = 0, count = conditions_.size(); i < count; ++i) {
        Condition condition = conditions_[i];
        Timer* timer = find(condition.id);
        if (!timer)
            continue;
        bool holds = false;
        if (!guard(*timer->owner, "until", [&] { holds = condition.wait.test(condition.wait.self); }))
            end(condition.id.index);
        if (holds) {
            // The timer keeps its id when its routine waits again, so without this the old
            // condition would stay in the list beside the new wait.
            conditions_[i].id = {};
            resume(condition.id);
        }
    }
    std::erase_if(conditions_, [this](const Condition& condition) { return !find(condition.id); });
}

void Timers::run_frame_end()
{
    // Routines that wait for the frame's end again go into the other list and run a frame later,
    // not in this loop.
    std::swap(frame_end_, frame_end_now_);
    for (TimerId id : frame_end_now_)
        resume(id);
    frame_end_now_.clear();
}

} // namespace engine
