#pragma once
// Routines: methods that wait. Write `engine::Routine T::method(args by value)` with `co_await wait(0.9);` and run it with
// `start(&T::method, args…)`.

#include <coroutine>
#include <cstddef>
#include <cstdint>
#include <cstring>
#include <source_location>
#include <utility>

namespace engine {

class Node;

// Which method a timer runs; timers of a node are stopped by it.
struct MethodKey {
    std::uintptr_t words[2] = {};

    MethodKey() = default;
    template <class M>
    explicit MethodKey(M method)
    {
        static_assert(sizeof(M) <= sizeof words);
        std::memcpy(words, &method, sizeof(M));
    }
    friend bool operator==(const MethodKey&, const MethodKey&) = default;
};

// A timer of the running world; stale when the timer has ended.
struct TimerId {
    std::uint32_t index = ~0u, generation = 0;
};

class [[nodiscard]] Routine {
public:
    struct promise_type {
        TimerId timer;                   // of the run itself
        std::coroutine_handle<> waiting; // the routine that waits for this one's end
        const char* function = "";       // for the log

        Routine get_return_object(std::source_location where = std::source_location::current())
        {
            function = where.function_name();
            return Routine(std::coroutine_handle<promise_type>::from_promise(*this));
        }
        std::suspend_always initial_suspend() noexcept { return {}; }
        struct End {
            bool await_ready() noexcept { return false; }
            std::coroutine_handle<> await_suspend(std::coroutine_handle<promise_type> h) noexcept
            {
                return h.promise().waiting ? h.promise().waiting : std::noop_coroutine();
            }
            void await_resume() noexcept {}
        };
        End final_suspend() noexcept { return {}; }
        void return_void() {}
        void unhandled_exception();

        // Frames come from a pool, so that starting a routine costs no allocation.
        static void* operator new(std::size_t size);
        static void operator delete(void* frame, std::size_t size);
    };
    using Handle = std::coroutine_handle<promise_type>;

    Routine(Routine&& other) noexcept : handle_(std::exchange(other.handle_, {})) {}
    Routine& operator=(Routine&&) = delete;
    ~Routine()
    {
        if (handle_)
            handle_.destroy();
    }
    Handle release() { return std::exchange(handle_, {}); }

    // `co_await other_routine()` runs it as a part of this one.
    bool await_ready() const noexcept { return false; }
    std::coroutine_handle<> await_suspend(Handle outer)
    {
        handle_.promise().timer = outer.promise().timer;
        handle_.promise().waiting = outer;
        return handle_;
    }
    void await_resume() const noexcept {}

private:
    explicit Routine(Handle handle) : handle_(handle) {}
    Handle handle_;
};

// What `wait` and its like give to co_await.
struct Wait {
    enum Kind : std::uint8_t { game_time, real_time, frame_end, condition };
    Kind kind;
    double seconds = 0;
    bool (*test)(void*) = nullptr;
    void* self = nullptr;

    bool await_ready() const noexcept { return false; }
    void await_suspend(Routine::Handle handle) const;
    void await_resume() const noexcept {}
};

template <class Condition>
struct WaitUntil : Wait {
    Condition holds;

    explicit WaitUntil(Condition c) : Wait{Wait::condition}, holds(std::move(c)) {}
    bool await_ready() { return holds(); }
    void await_suspend(Routine::Handle handle)
    {
        test = [](void* me) { return bool(static_cast<WaitUntil*>(me)->holds()); };
        self = this;
        Wait::await_suspend(handle);
    }
};

} // namespace engine
