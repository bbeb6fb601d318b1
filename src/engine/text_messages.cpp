/*
 * Holds one message under a lock: a newer one replaces an unread one, and taking it empties the
 * place.
 */
#include "engine/text_messages.h"

#include <mutex>
#include <utility>

namespace engine {

namespace {

std::mutex inbox;
std::string waiting;

} // namespace

void deliver_text_message(std::string text)
{
    std::lock_guard lock(inbox);
    waiting = std::move(text);
}

std::string take_text_message()
{
    std::lock_guard lock(inbox);
    return std::exchange(waiting, {});
}

} // namespace engine
