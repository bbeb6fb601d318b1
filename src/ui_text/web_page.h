#pragma once

#include <string>

// Opens a web page in the system's browser.
class NativeUrlOpener {
public:
    static void Open(const std::string& url);
};
