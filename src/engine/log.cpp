/*
 * Keeps the newest log lines in memory, prints them to stderr from a chosen level on and hands
 * them to listeners. The logging functions all end in `add`, which does these three things in that
 * order on the calling thread. Lines, reported gaps and listeners live in one shared `Log` behind
 * one mutex. `ErrorWatch` is built on the same listeners and collects the text of errors while it
 * exists.
 */
#include "engine/log.h"

#include "engine/error_watch.h"
#include "engine/record.h"

#include <cstdio>
#include <deque>
#include <map>
#include <mutex>
#include <set>

namespace engine {

namespace {

constexpr std::size_t kept_lines = 2000;

struct Log {
    std::recursive_mutex mutex; // a listener may log
    std::deque<LogLine> lines;
    std::set<std::string> missing;
    std::map<int, LogListener> listeners;
    int next_listener = 0;
    Level print_from = Level::error;
    bool print = true;
};

Log& shared_log()
{
    // Built on first use, so code that logs during static initialisation finds it ready.
    static Log the_log;
    return the_log;
}

void add(Level level, std::string_view text)
{
    // Indexed by the number of the level, so the order has to match `Level`.
    static constexpr const char* marks[] = {"", "warning: ", "error: "};
    Log& log = shared_log();
    std::lock_guard lock(log.mutex);
    if (log.lines.size() == kept_lines)
        log.lines.pop_front();
    // A copy of its own: a listener that logs can push the stored line out of the deque while this
    // one is still being handed round.
    LogLine line{level, std::string(text)};
    log.lines.push_back(line);
    if (log.print && level >= log.print_from)
        std::fprintf(stderr, "%s%s\n", marks[int(level)], line.text.c_str());
    // Runs over a copy of the map, because a listener may add or remove listeners, which could
    // invalidate the iterator.
    for (auto listeners = log.listeners; auto& [id, listener] : listeners)
        listener(line);
}

} // namespace

void log(std::string_view text) { add(Level::info, text); }
void log_warning(std::string_view text) { add(Level::warning, text); }
void log_error(std::string_view text) { add(Level::error, text); }

void log_missing(std::string_view kind, std::string_view name)
{
    // The whole sentence is the key, so the same name under another kind is reported separately.
    // `clear_log` forgets the keys, and the gap is reported again.
    std::string text = std::string("The data has no ").append(kind).append(": ").append(name);
    std::lock_guard lock(shared_log().mutex);
    if (shared_log().missing.insert(text).second)
        log_error(text);
}

std::vector<LogLine> log_lines()
{
    std::lock_guard lock(shared_log().mutex);
    return {shared_log().lines.begin(), shared_log().lines.end()};
}

void clear_log()
{
    std::lock_guard lock(shared_log().mutex);
    shared_log().lines.clear();
    shared_log().missing.clear();
}

int add_log_listener(LogListener listener)
{
    std::lock_guard lock(shared_log().mutex);
    // Counts up before use, so the first id is 1 and ids are not reused after a removal.
    shared_log().listeners[++shared_log().next_listener] = std::move(listener);
    return shared_log().next_listener;
}

void remove_log_listener(int id)
{
    std::lock_guard lock(shared_log().mutex);
    shared_log().listeners.erase(id);
}

// The listener holds `this`, so the watch has to stay at its address until its destructor removes
// the listener. It runs under the log's mutex, which therefore guards `seen_` too.
ErrorWatch::ErrorWatch()
    : listener_(add_log_listener([this](const LogLine& line) {
          if (line.level == Level::error)
              seen_ += line.text + '\n';
      }))
{
}

ErrorWatch::~ErrorWatch() { remove_log_listener(listener_); }

std::string ErrorWatch::seen() const
{
    std::lock_guard lock(shared_log().mutex);
    return seen_;
}

void print_log_from(Level level)
{
    shared_log().print = true;
    shared_log().print_from = level;
}

void print_no_log() { shared_log().print = false; }

void log_bad_file(std::string_view file, std::string_view problem) { log_error(std::string(file) + ": " + std::string(problem)); }

} // namespace engine
