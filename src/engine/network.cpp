/*
 * Walks the system's list of network interfaces and keeps the answer in a static, so that calls
 * between two looks share one result. A value given to set_network takes precedence from then on,
 * and the device is no longer asked.
 */
#include "engine/network.h"

#include <chrono>
#include <ifaddrs.h>
#include <net/if.h>
#include <optional>
#include <string_view>

namespace engine {

namespace {

std::optional<Network> set_way;

Network way_now()
{
    ifaddrs* all = nullptr;
    if (getifaddrs(&all) != 0)
        return Network::none;
    // A local interface overrides a mobile one wherever it stands in the list: with "wwan0" and
    // then "wlan0" running, the result is local.
    Network way = Network::none;
    for (const ifaddrs* one = all; one; one = one->ifa_next) {
        if (!one->ifa_addr || !(one->ifa_flags & IFF_RUNNING) || one->ifa_flags & IFF_LOOPBACK)
            continue;
        bool mobile = std::string_view(one->ifa_name).starts_with("ww");
        if (!mobile)
            way = Network::local;
        else if (way == Network::none)
            way = Network::mobile;
    }
    freeifaddrs(all);
    return way;
}

} // namespace

Network network()
{
    using Clock = std::chrono::steady_clock;
    static Clock::time_point looked_at;
    static Network way = Network::none;
    if (set_way)
        return *set_way;
    // This may be called in every frame, but the device is asked only once a second.
    if (auto now = Clock::now(); now - looked_at > std::chrono::seconds(1)) {
        way = way_now();
        looked_at = now;
    }
    return way;
}

void set_network(Network way) { set_way = way; }

} // namespace engine
