#pragma once
// Text messages that reach this device. The game's own server sends its phone codes here, from its own thread.

#include <string>

namespace engine {

void deliver_text_message(std::string text);
std::string take_text_message(); // the newest one; empty when none waits

} // namespace engine
