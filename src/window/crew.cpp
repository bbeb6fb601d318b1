/*
 * Keeps a few helper threads asleep between pieces of work. `on_all_cores` wraps the job in a
 * `Work`, shows it to the crew and takes part itself; everyone draws indices from one counter
 * until none are left. The caller returns once the count of finished jobs is full, whether or not
 * all helpers woke.
 */
#include "window/crew.h"

#include "window/paint.h"

#include <atomic>
#include <condition_variable>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

namespace window {

namespace {

struct Work {
    const std::function<void(std::size_t)>& job; // the caller's own, which lives until the work is done
    const std::size_t count;
    std::atomic<std::size_t> begun = 0, done = 0;

    void take_part()
    {
        // The atomic counter gives each index to one thread. A helper that comes late draws a
        // number past the end and does not touch `job`, whose owner may be gone by then.
        for (std::size_t i; (i = begun++) < count;) {
            job(i);
            if (++done == count)
                done.notify_all();
        }
    }
    void wait() const
    {
        for (std::size_t now; (now = done) < count;)
            done.wait(now);
    }
};

class Crew {
public:
    Crew()
    {
        constexpr unsigned most = 4; // each thread loads its own fonts
        // The caller counts as one, so eight cores give three helpers, and a single or unknown
        // core count gives none.
        for (unsigned i = 1; i < std::min(std::thread::hardware_concurrency(), most); ++i)
            threads_.emplace_back([this](std::stop_token leave) { help(leave); });
    }

    void share(const std::shared_ptr<Work>& work)
    {
        {
            std::lock_guard lock(mutex_);
            // Shared ownership keeps the counters alive for a helper that wakes after the caller
            // has left.
            work_ = work;
        }
        wake_.notify_all();
    }

private:
    void help(std::stop_token leave)
    {
        open_fonts_and_icons();
        std::shared_ptr<Work> last;
        // Holding on to `last` keeps its address taken, so new work cannot be mistaken for it. The
        // lock is released while jobs run.
        for (std::unique_lock lock(mutex_); wake_.wait(lock, leave, [&] { return work_ != last; }); lock.lock()) {
            last = work_;
            lock.unlock();
            last->take_part();
        }
    }

    std::mutex mutex_;
    std::condition_variable_any wake_;
    std::shared_ptr<Work> work_;
    std::vector<std::jthread> threads_; // they end first
};

} // namespace

void on_all_cores(std::size_t count, const std::function<void(std::size_t)>& job)
{
    static Crew crew;
    const auto work = std::make_shared<Work>(job, count);
    if (count > 1)
        crew.share(work);
    work->take_part();
    work->wait();
}

} // namespace window
