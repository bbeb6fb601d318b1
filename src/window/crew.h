#pragma once
// Spreads a piece of work over all cores. The caller takes part, and goes on when all of it is done.

#include <functional>

namespace window {

// Does the job once for each index below `count`, in any order.
void on_all_cores(std::size_t count, const std::function<void(std::size_t index)>& job);

} // namespace window
