#include "engine/settings.h"

#include <algorithm>
#include <charconv>
#include <fstream>

namespace engine {

namespace {

std::string_view trimmed(std::string_view text)
{
    auto first = text.find_first_not_of(" \t\r\n");
    return first == text.npos ? std::string_view() : text.substr(first, text.find_last_not_of(" \t\r\n") - first + 1);
}

} // namespace

bool Settings::take(std::string_view name, std::string value, const std::string& where)
{
    bool known = std::any_of(options_.begin(), options_.end(), [&](const Option& option) { return option.name == name; });
    if (!known)
        problem_ = where + ": unknown setting \"" + std::string(name) + '"';
    else
        from_file_[std::string(name)] = std::move(value);
    return known;
}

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
        auto equals = text.find('=');
        if (equals == text.npos)
            problem_ = where + ": expected name = value";
        else
            take(trimmed(text.substr(0, equals)), std::string(trimmed(text.substr(equals + 1))), where);
    }
    return problem_.empty();
}

bool Settings::read_arguments(int count, char** arguments)
{
    problem_.clear();
    for (int i = 1; i < count; ++i) {
        std::string_view argument = arguments[i];
        auto option = std::find_if(options_.begin(), options_.end(),
            [&](const Option& option) { return argument.starts_with("--") && argument.substr(2) == option.name; });
        if (option == options_.end())
            problem_ = "unknown option " + std::string(argument);
        else if (option->value.empty())
            given_[option->name] = "on";
        else if (i + 1 < count)
            given_[option->name] = arguments[++i];
        else
            problem_ = "--" + option->name + " needs " + option->value;
        if (!problem_.empty())
            return false;
    }
    return true;
}

std::string Settings::help() const
{
    std::size_t width = 0;
    for (const Option& option : options_)
        width = std::max(width, option.name.size() + 1 + option.value.size());
    std::string text;
    for (const Option& option : options_) {
        std::string left = option.value.empty() ? option.name : option.name + ' ' + option.value;
        text += "  --" + left + std::string(width - left.size() + 2, ' ') + option.help + '\n';
    }
    return text;
}

void Settings::set(std::string_view name, std::string value) { given_[std::string(name)] = std::move(value); }

std::string Settings::text(std::string_view name, std::string otherwise) const
{
    for (const auto* values : {&given_, &from_file_})
        if (auto found = values->find(name); found != values->end())
            return found->second;
    return otherwise;
}

bool Settings::on(std::string_view name) const
{
    std::string value = text(name);
    return !value.empty() && value != "off" && value != "no" && value != "0";
}

int Settings::number(std::string_view name, int otherwise) const
{
    std::string value = text(name);
    int number = 0;
    auto [end, error] = std::from_chars(value.data(), value.data() + value.size(), number);
    return error == std::errc() && end == value.data() + value.size() ? number : otherwise;
}

List<std::string> Settings::list(std::string_view name) const
{
    List<std::string> entries;
    std::string value = text(name);
    for (std::size_t begin = 0; begin < value.size();) {
        auto end = std::min(value.find(',', begin), value.size());
        if (auto entry = trimmed(std::string_view(value).substr(begin, end - begin)); !entry.empty())
            entries.add(std::string(entry));
        begin = end + 1;
    }
    return entries;
}

Settings& settings()
{
    static Settings own({});
    return own;
}

} // namespace engine
