/*
 * Collects log lines from any thread and shows them as one block of text. The listener only
 * appends to 新内容 under the lock; once a frame 显示新内容 takes the batch and hands it to Log, which
 * splits, wraps and trims the lines and rebuilds the label. The listener is registered while the
 * node is enabled.
 */
#include "ui_text/log_console.h"

#include "engine/log.h"
#include "engine/settings.h"
#include "net/typed_text.h"

#include <fmt/ranges.h>

namespace {

// Where the first `letters` letters of the text end.
std::size_t 字符结尾(std::string_view text, int letters)
{
    // Counts UTF-8 characters, not bytes, so a cut never splits one: bytes of the form 10xxxxxx
    // belong to the character before them. For "签A" and one letter the end is 3, as 签 takes three
    // bytes.
    std::size_t end = 0;
    for (; end < text.size() && letters > 0; --letters)
        do
            ++end;
        while (end < text.size() && (text[end] & 0xC0) == 0x80);
    return end;
}

} // namespace

热更新模块代码::热更新模块代码(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = engine::settings().on("log-console");
    each_frame(&热更新模块代码::显示新内容);
}

热更新模块代码::~热更新模块代码()
{
    // disabled sets 监听 to 0, so a listener already removed there isn't removed again.
    if (监听)
        engine::remove_log_listener(监听);
}

void 热更新模块代码::enabled()
{
    监听 = engine::add_log_listener([this](const engine::LogLine& line) {
        // May run on the thread that logs, so it leaves the label and _lines alone.
        std::lock_guard lock(写入锁);
        新内容.push_back(line.text);
    });
}

void 热更新模块代码::disabled() { engine::remove_log_listener(std::exchange(监听, 0)); }

void 热更新模块代码::显示新内容()
{
    std::vector<std::string> lines;
    {
        std::lock_guard lock(写入锁);
        // Swapping keeps the lock short; the slower work on the text happens after it is released.
        lines.swap(新内容);
    }
    for (const std::string& line : lines)
        Log(line);
}

void 热更新模块代码::Log(std::string_view logString)
{
    for (bool more = true; more;) {
        std::string_view line = logString.substr(0, logString.find('\n'));
        // A line shorter than the rest ended at a newline, which is removed with it. "A\n"
        // therefore gives "A" and then an empty line.
        more = line.size() < logString.size();
        logString.remove_prefix(line.size() + more);
        // Runs at least once, so an empty line still takes a row. A line of 250 letters becomes
        // rows of 120, 120 and 10.
        do {
            std::size_t end = 字符结尾(line, maxLineLength);
            _lines.add(原样显示(line.substr(0, end)));
            line.remove_prefix(end);
        } while (!line.empty());
    }
    while (_lines.size() > maxLines)
        _lines.remove_at(0);
    // The lines go in as an argument, not as the format string, so braces in them are printed as
    // they are.
    _logStr.text = fmt::format("{}", fmt::join(_lines.begin(), _lines.end(), "\n"));
}
