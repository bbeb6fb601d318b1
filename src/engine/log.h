#pragma once
// The log of the whole game. Tests read it, and the program prints it.

#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

enum class Level { info, warning, error };

struct LogLine {
    Level level;
    std::string text;
};

void log(std::string_view text);
void log_warning(std::string_view text);
void log_error(std::string_view text);
// Reports once that the data has nothing of this name: log_missing("picture", path).
void log_missing(std::string_view kind, std::string_view name);

// The newest lines, oldest first (bounded); the log console and tests read them.
std::vector<LogLine> log_lines();
void clear_log();

// Called for every new line, on the thread that logs; returns what takes the listener off again.
using LogListener = std::function<void(const LogLine&)>;
int add_log_listener(LogListener listener);
void remove_log_listener(int id);

// Lines of at least this level also go to the standard error stream.
void print_log_from(Level level);
void print_no_log();

} // namespace engine
