#pragma once
// Date and time of day.

#include <string>

namespace engine {

struct Date {
    int year = 0, month = 0, day = 0;
    int hour = 0, minute = 0, second = 0;
    int weekday = 0; // Monday is 0

    int number() const { return year * 10000 + month * 100 + day; } // yyyymmdd
    friend bool operator==(const Date&, const Date&) = default;
};

// The device's local date and time.
Date device_clock();

// The same for the game, unless a test has set it.
Date today();
// From now on `today()` starts at this moment and goes on with the game's real time.
void set_today(int year, int month, int day, int hour = 12, int minute = 0, int second = 0);

} // namespace engine
