#pragma once
// How the device reaches the network.

namespace engine {

enum class Network { none, mobile, local };

Network network();
void set_network(Network way); // from now on, for tests

} // namespace engine
