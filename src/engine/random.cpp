/*
 * Feeds all free draws from one shared generator, which starts from the system's random device
 * until a seed replaces it. SeededDraws saves the whole generator and puts it back, so nested ones
 * must end in reverse order.
 */
#include "engine/random.h"

#include <random>

namespace engine {

namespace {

SeededRandom& source()
{
    static SeededRandom the_source(std::random_device{}());
    return the_source;
}

} // namespace

std::uint64_t SeededRandom::next()
{
    std::uint64_t z = state_ += 0x9E3779B97F4A7C15;
    z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
    z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
    return z ^ (z >> 31);
}

int SeededRandom::between(int a, int b)
{
    if (b <= a)
        return a;
    // Scales the upper 32 bits to the range: for 0 to 10, a draw of 0x80000000 gives 5. The width
    // is taken in 64 bits, where b - a cannot overflow.
    return a + int(((next() >> 32) * std::uint64_t(std::int64_t(b) - a)) >> 32);
}

int random(int a, int b) { return source().between(a, b); }

float random(float a, float b) { return a + (b - a) * float(source().next() >> 40) / float((1 << 24) - 1); }

SeededDraws::SeededDraws(std::uint64_t seed) : before_(source()) { seed_random(seed); }
SeededDraws::~SeededDraws() { source() = before_; }

void seed_random(std::uint64_t seed) { source() = SeededRandom(seed); }

} // namespace engine
