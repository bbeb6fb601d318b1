#pragma once

#include <string>

namespace engine {

// Collects the errors that are logged while it lives.
class ErrorWatch {
public:
    ErrorWatch();
    ~ErrorWatch();
    ErrorWatch(const ErrorWatch&) = delete;
    std::string seen() const; // one in each line

private:
    std::string seen_;
    int listener_;
};

} // namespace engine
