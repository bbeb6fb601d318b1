#pragma once
// The game's server behind a socket. A game embeds it for one player; the program `game-server` runs it for many.

#include "engine/calendar.h"
#include "engine/containers.h"
#include "engine/settings.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>

struct ServerOptions {
    std::string address = "127.0.0.1";
    int port = 8889; // 0: a free one
    std::string folder;
    engine::List<int> admins = {};             // accounts that may close all rooms
    engine::List<std::string> gift_codes = {}; // of gift 1 to 5
    // Sends a text message. Without it, codes go to phone-codes.txt in the folder.
    std::function<void(const std::string& phone, const std::string& code)> send_code = {};
    std::function<engine::Date()> now = {}; // the device's clock when there is none
    // Tenths of a second, by which seats and limits run out. Without it, real ones.
    std::function<std::int64_t()> ticks = {};
    // The same seed and the same requests give the same opponents, offers and prizes.
    std::optional<std::uint64_t> seed = {};
    engine::List<std::string> privileged_names = {};  // players who get what VIP gives, and see the boards as they are
    engine::List<std::string> third_frame_names = {}; // the games give these players a frame; the server only keeps the names
    bool quick_passwords = false;                     // for tests: hashes that cost next to nothing
    bool spares_memory = false;                       // for a server inside a game: hashes as slowly in a quarter of the memory
};

// The codes that the setting of this name gives the gifts. The log warns of those that the game would refuse, and of an empty
// entry, which gives the later gifts each other's codes. Neither is worth a server that does not start.
engine::List<std::string> gift_codes(const engine::Settings& settings);

// `ticks` for a game that does not keep to the clock.
inline std::int64_t time_stands_still() { return 0; }

// For a program that is only a server. While a password is hashed, the system makes everybody wait who asks it for memory or
// gives some back; from here on the heap keeps a reserve and seldom does either.
void keep_memory_in_reserve();

class GameServer {
public:
    // Throws when the port is taken or the folder cannot be used.
    explicit GameServer(ServerOptions options);
    ~GameServer();
    int port() const;

private:
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};
