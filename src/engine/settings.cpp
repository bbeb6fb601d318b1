/*
 * Collects named settings from a file and from the command line and answers questions about them.
 * Both readers accept only names found in options_, check numbers through fits and leave the
 * reason for a failure in problem_. Values from the command line and from set go into given_,
 * those of the file into from_file_. As text looks into given_ first, the two readers may run in
 * either order. on, number and list interpret what text returns.
 */
#include "engine/settings.h"

#include <algorithm>
#include <charconv>
#include <fstream>
#include <optional>

namespace engine {

namespace {

// The result points into the given text, so it must not outlive it.
std::string_view trimmed(std::string_view text)
{
    auto first = text.find_first_not_of(" \t\r\n");
    return first == text.npos ? std::string_view() : text.substr(first, text.find_last_not_of(" \t\r\n") - first + 1);
}

// from_chars takes a minus but no plus sign or leading space. The test of the end refuses "12px",
// and a number beyond int gives none as well.
std::optional<int> whole_number(std::string_view text)
{
    int number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc() && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

} // namespace

// Only options whose value is described as N or NUMBER are checked. An empty value fails for them.
bool Settings::fits(const Option& option, std::string_view value, const std::string& where)
{
    if ((option.value != "N" && option.value != "NUMBER") || whole_number(value))
        return true;
    problem_ = where + " needs a whole number, not \"" + std::string(value) + '"';
    return false;
}

// Goes on after a bad line, so the good ones still count and problem_ tells of the last bad one. A
// file that cannot be opened has no lines and therefore gives true.
bool Settings::read_file(const std::string& path)
{
    problem_.clear();
    std::ifstream in(path);
    std::string line;
    for (int number = 1; std::getline(in, line); ++number) {
        auto text = trimmed(line);
        if (text.empty() || text[0] == '#')
            continue;
        std::string where = path + ", line " + std::to_string(number);
        // The first equals sign splits the line, so "a = b=c" sets a to "b=c". Without one, the
        // name is the whole line, and that case is tested before the unknown name.
        const auto equals = text.find('=');
        const std::string name(trimmed(text.substr(0, equals)));
        const auto option = std::ranges::find(options_, name, &Option::name);
        if (equals == text.npos)
            problem_ = where + ": expected name = value";
        else if (option == options_.end())
            problem_ = where + ": unknown setting \"" + name + '"';
        else if (const auto value = trimmed(text.substr(equals + 1)); fits(*option, value, where + ": " + name))
            from_file_[name] = value;
    }
    return problem_.empty();
}

// Stops at the first problem, but keeps the values taken before it. An option that needs a value
// takes the next argument whatever it looks like, even if it starts with two dashes.
bool Settings::read_arguments(int count, char** arguments)
{
    problem_.clear();
    for (int i = 1; i < count; ++i) {
        std::string_view argument = arguments[i];
        // The prefix is tested first because substr(2) throws on an argument shorter than two
        // characters.
        auto option = std::find_if(options_.begin(), options_.end(),
            [&](const Option& option) { return argument.starts_with("--") && argument.substr(2) == option.name; });
        if (option == options_.end())
            problem_ = "unknown option " + std::string(argument);
        else if (option->value.empty())
            given_[option->name] = "on";
        else if (++i == count)
            problem_ = "--" + option->name + " needs " + option->value;
        else if (fits(*option, arguments[i], "--" + option->name))
            given_[option->name] = arguments[i];
        if (!problem_.empty())
            return false;
    }
    return true;
}

std::string Settings::help() const
{
    std::size_t width = 0;
    // The 1 is for the space before the value. It is added for options without a value too, which
    // only widens the column, so the padding below cannot go under 2.
    for (const Option& option : options_)
        width = std::max(width, option.name.size() + 1 + option.value.size());
    std::string text;
    for (const Option& option : options_) {
        std::string left = option.value.empty() ? option.name : option.name + ' ' + option.value;
        text += "  --" + left + std::string(width - left.size() + 2, ' ') + option.help + '\n';
    }
    return text;
}

// The name is not checked against the options, and an earlier value is replaced.
void Settings::set(std::string_view name, std::string value) { given_[std::string(name)] = std::move(value); }

std::string Settings::text(std::string_view name, std::string otherwise) const
{
    // An empty value in given_ still hides the one from the file.
    for (const auto* values : {&given_, &from_file_})
        if (auto found = values->find(name); found != values->end())
            return found->second;
    return otherwise;
}

// An unset name counts as off. The comparison is exact, so "OFF" in capitals counts as on.
bool Settings::on(std::string_view name) const
{
    std::string value = text(name);
    return !value.empty() && value != "off" && value != "no" && value != "0";
}

// A text that is no whole number gives the same result as an unset name.
int Settings::number(std::string_view name, int otherwise) const { return whole_number(text(name)).value_or(otherwise); }

List<std::string> Settings::list(std::string_view name) const
{
    List<std::string> entries;
    std::string value = text(name);
    for (std::size_t begin = 0; begin < value.size();) {
        // After the last comma find gives npos, which min turns into the end of the text. begin
        // then passes the size and the loop ends. "a, b,,c" gives a, b and c, as blank entries are
        // dropped.
        auto end = std::min(value.find(',', begin), value.size());
        if (auto entry = trimmed(std::string_view(value).substr(begin, end - begin)); !entry.empty())
            entries.add(std::string(entry));
        begin = end + 1;
    }
    return entries;
}

Settings& settings()
{
    // Made at the first call, and all callers share it through the reference.
    static Settings own({});
    return own;
}

} // namespace engine
