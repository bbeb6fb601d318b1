#pragma once
// What the server remembers of logins, and of other guesses, while it runs.

#include "server/tries.h"

struct Logins {
    Tries by_address{120, ticks_a_minute};      // right passwords count too, since each costs the server time
    Tries wrong_passwords{10, ticks_a_minute};  // by account
    Tries codes_sent{5, 10 * ticks_a_minute};   // by the phone's account, or by the phone until it has one
    Tries wrong_codes{10, 60 * ticks_a_minute}; // likewise
    Tries wrong_gift_codes{20, ticks_a_minute}; // by address
    Tries log_lines{20, ticks_a_minute};        // by address: what its games can write into the log

    // The password counts only once the code has come back from the address that asked for it.
    struct PhoneLogin {
        std::string password, code;
        std::int64_t until = 0;
    };
    std::map<std::pair<std::string, std::string>, PhoneLogin> waiting; // by phone and address

    void tick(std::int64_t now);
};
