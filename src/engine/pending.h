#pragma once
// What is declared but not built yet stands in its folder's pending.cpp, one line each: `void T::f() { pending("T::f"); }`.

#include <string_view>

namespace engine {

// Logs the name once.
void pending(std::string_view name);

} // namespace engine
