#pragma once
// The engine's random numbers, for whatever needs no particular sequence. The match has generators of its own, since they are
// part of its rules.

#include <cstdint>
#include <iterator>

namespace engine {

// A whole number from a to b, b excluded (a when the range is empty).
int random(int a, int b);
// A number from a to b, both included.
float random(float a, float b);
// One of its elements, by exactly one draw; the range must not be empty.
template <class Range>
auto pick(Range& range) -> decltype(range[0])
{
    return range[random(0, int(std::size(range)))];
}
void seed_random(std::uint64_t seed);

// A small generator with the same sequence on every platform, for draws that must agree between devices.
class SeededRandom {
public:
    explicit SeededRandom(std::uint64_t seed) : state_(seed) {}
    std::uint64_t next();
    int between(int a, int b); // b excluded

private:
    std::uint64_t state_;
};

// While it lives, `random` draws from this seed; afterwards the sequence before it goes on.
class SeededDraws {
public:
    explicit SeededDraws(std::uint64_t seed);
    ~SeededDraws();
    SeededDraws(const SeededDraws&) = delete;

private:
    SeededRandom before_;
};

} // namespace engine
