#pragma once
// What the server remembers of logins, and of other guesses, while it runs.

#include "server/tries.h"

// Tries at an account. An address that guesses runs out of them before the account does, so the owner gets in from elsewhere.
class Guesses {
public:
    Guesses(int most_from_an_address, std::int64_t period)
        : by_address_(most_from_an_address, period),
          of_all_(3 * most_from_an_address, period)
    {
    }
    bool take(const std::string& account, const std::string& address, std::int64_t now)
    {
        return by_address_.take(account + ' ' + address, now) && of_all_.take(account, now);
    }
    void give_back(const std::string& account, const std::string& address)
    {
        by_address_.give_back(account + ' ' + address);
        of_all_.give_back(account);
    }
    void tick(std::int64_t now)
    {
        by_address_.tick(now);
        of_all_.tick(now);
    }

private:
    Tries by_address_, of_all_;
};

struct Logins {
    Tries by_address{120, ticks_a_minute};             // right passwords count too, since each costs the server time
    Tries new_accounts{200, 24 * 60 * ticks_a_minute}; // by address: more than several school classes need
    Guesses wrong_passwords{10, ticks_a_minute};       // by account
    Guesses codes_sent{5, 10 * ticks_a_minute};        // by the phone's account, or by the phone until it has one
    Guesses wrong_codes{10, 60 * ticks_a_minute};      // likewise
    Tries wrong_gift_codes{20, ticks_a_minute};        // by address
    Tries log_lines{20, ticks_a_minute};               // by address: what its games can write into the log
    Tries joins{30, ticks_a_minute};                   // by account: the others in the room hear of each one

    // The password counts only once the code has come back from the address that asked for it.
    struct PhoneLogin {
        std::string password, code;
        std::int64_t until = 0;
    };
    std::map<std::pair<std::string, std::string>, PhoneLogin> waiting; // by phone and address

    void tick(std::int64_t now);
};
