#pragma once
// The most memory that this whole process has held, as the system counts it.

#include <fstream>
#include <malloc.h>
#include <string>

// What earlier benchmarks left does not count.
inline void forget_peak_memory()
{
    malloc_trim(0);
    std::ofstream("/proc/self/clear_refs") << 5;
}

inline double peak_megabytes()
{
    std::ifstream status("/proc/self/status");
    std::string word;
    while (status >> word && word != "VmHWM:") {
    }
    double kilobytes = 0;
    status >> kilobytes;
    return kilobytes / 1024;
}
