/*
 * Supplies the date from the device's clock or, once `set_today` was called, from a set moment
 * that advances with the world's real time.
 */
#include "engine/calendar.h"

#include "engine/world_state.h"

#include <ctime>
#include <optional>

namespace engine {

namespace {

struct SetClock {
    std::time_t moment;
    double set_at; // real time of the world
};
std::optional<SetClock> set_clock;

double world_seconds() { return running_world() ? real_now() : 0; }

Date date_of(const std::tm& t)
{
    // `tm` counts from Sunday as 0: Sunday becomes (0 + 6) % 7 = 6 and Monday 0.
    return {t.tm_year + 1900, t.tm_mon + 1, t.tm_mday, t.tm_hour, t.tm_min, t.tm_sec, (t.tm_wday + 6) % 7};
}

} // namespace

Date device_clock()
{
    std::tm parts{};
    const std::time_t moment = std::time(nullptr);
    localtime_r(&moment, &parts);
    return date_of(parts);
}

Date today()
{
    if (!set_clock)
        return device_clock();
    std::tm parts{};
    // Never falls before the set moment, even if the world's clock reads less than it did then.
    const std::time_t moment = set_clock->moment + std::time_t(std::max(0.0, world_seconds() - set_clock->set_at));
    gmtime_r(&moment, &parts);
    return date_of(parts);
}

void set_today(int year, int month, int day, int hour, int minute, int second)
{
    std::tm parts{};
    parts.tm_year = year - 1900;
    parts.tm_mon = month - 1;
    parts.tm_mday = day;
    parts.tm_hour = hour;
    parts.tm_min = minute;
    parts.tm_sec = second;
    // `timegm` here and `gmtime_r` in `today` belong together: no time zone shifts the set hour.
    set_clock = {timegm(&parts), world_seconds()};
}

} // namespace engine
