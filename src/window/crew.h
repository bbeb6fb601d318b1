#pragma once
// Threads that share out a piece of work among all cores, while whoever asked for it takes part and waits.

#include <functional>

namespace window {

// Does the job once for each index below `count`, in any order.
void on_all_cores(std::size_t count, const std::function<void(std::size_t index)>& job);

} // namespace window
