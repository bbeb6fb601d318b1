#pragma once
// The program's settings: named values from a file and from the command line, which wins.

#include "engine/containers.h"

#include <map>
#include <string>
#include <string_view>

namespace engine {

struct Option {
    std::string name;  // as in --name VALUE and in the file
    std::string value; // what stands for the value in the help; empty: a switch, N or NUMBER: a whole number
    std::string help;
};

class Settings {
public:
    explicit Settings(std::vector<Option> options) : options_(std::move(options)) {}

    // Lines `name = value`; # begins a comment. A missing file is empty. False when a line is no setting or its value no number.
    bool read_file(const std::string& path);
    // False when an argument is unknown, or lacks its value or a number.
    bool read_arguments(int count, char** arguments);
    const std::string& problem() const { return problem_; } // of the last read
    std::string help() const;

    void set(std::string_view name, std::string value);
    bool on(std::string_view name) const;
    std::string text(std::string_view name, std::string otherwise = {}) const;
    int number(std::string_view name, int otherwise) const;
    List<std::string> list(std::string_view name) const; // separated by commas

private:
    bool fits(const Option& option, std::string_view value, const std::string& where);

    std::vector<Option> options_;
    std::map<std::string, std::string, std::less<>> from_file_, given_;
    std::string problem_;
};

// The program's own, for all to read. The program fills them at its start; tests set what they need.
Settings& settings();

} // namespace engine
