#pragma once

#include <chrono>
#include <thread>

// Waits for another thread. The limit is there to end a test that has failed; no machine is that slow.
template <class Condition>
bool eventually(Condition holds)
{
    using namespace std::chrono;
    for (const auto end = steady_clock::now() + 2min; !holds(); std::this_thread::sleep_for(50us))
        if (steady_clock::now() > end)
            return false;
    return true;
}
