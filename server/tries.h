#pragma once
// How often somebody may try something.

#include <cstdint>
#include <map>
#include <string>

// The server counts time in ticks.
inline constexpr std::int64_t ticks_a_second = 10, ticks_a_minute = 60 * ticks_a_second;

// Counts for each key by itself, from its first try until the period is over.
class Tries {
public:
    Tries(int most, std::int64_t period) : most_(most), period_(period) {}

    // False when none is left.
    bool take(const std::string& key, std::int64_t now)
    {
        Count& count = counts_.try_emplace(key, Count{0, now + period_}).first->second;
        if (count.tries == most_)
            return false;
        ++count.tries;
        return true;
    }
    // Takes one try back because it was right. Wrong ones still count.
    void give_back(const std::string& key)
    {
        if (auto found = counts_.find(key); found != counts_.end() && found->second.tries > 0)
            --found->second.tries;
    }
    void tick(std::int64_t now)
    {
        std::erase_if(counts_, [now](const auto& one) { return one.second.until <= now; });
    }

private:
    struct Count {
        int tries;
        std::int64_t until;
    };
    int most_;
    std::int64_t period_;
    std::map<std::string, Count> counts_;
};
