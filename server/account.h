#pragma once
// Accounts as the server keeps them.

#include "engine/calendar.h"
#include "engine/random.h"
#include "net/account_record.h"

#include <optional>

class Database;

// Six fights of a Sunday's bet.
struct Bet {
    int week = 0;   // of the bet; 0: none
    int record = 0; // the contender
    int paid = 0, units = 0, clicks = 0;
    int wins = 0, losses = 0;
    bool claimed = false;
    FIELDS(week, record, paid, units, clicks, wins, losses, claimed)
};

// The last challenge that was handed out: whoever wins it may say so once.
struct Challenge {
    int record = 0;  // the own one
    int against = 0; // the champion's reign, or the ladder rank
    bool ladder = false;
    std::int64_t second = 0; // when it began
    FIELDS(record, against, ladder, second)
};

// What only the server knows of an account.
struct AccountNotes {
    int day = 0, week = 0;                                           // of the last renewal: yyyymmdd, and that of its Monday
    std::int64_t double_points_since = 0;                            // the minute from which the next double point counts
    int matches = 0, firsts = 0, fours = 0;                          // finished so far
    engine::List<int> hero_matches = engine::List<int>::of(28);      // by hero
    bool settlement_due = false;                                     // a finished match whose rewards are not booked yet
    int supported_reign = 0, supports = 0, wins_before_supports = 0; // of one champion
    Challenge challenge;
    Bet bet;
    FIELDS(day, week, double_points_since, matches, firsts, fours, hero_matches, settlement_due, supported_reign, supports,
        wins_before_supports, challenge, bet)
};

struct Account {
    int id = 0;
    账号信息 record;
    AccountNotes notes;

    void add_energy(int amount);
    void add_shards(int amount);
    void add(int kind, int amount); // a reward: 0 to 7 a dipper item, 8 shards, 20 star energy; others change nothing
};

class Accounts {
public:
    Accounts(Database& database, bool quick_passwords) : database_(database), quick_passwords_(quick_passwords) {}

    // The account of this name when the password is right. `taken` says whether there is one at all.
    std::optional<int> find(const std::string& login, const std::string& password, bool& taken);
    int create(const std::string& login, const std::string& password);
    void set_password(int id, const std::string& password);
    std::optional<int> by_login(const std::string& login);

    Account load(int id);
    void save(const Account& account);
    // False when somebody else has the name.
    bool rename(Account& account, const std::string& name);

private:
    Database& database_;
    bool quick_passwords_;
};

// What a new day and a new week bring. True on the first visit of a day.
bool renew(Account& account, const engine::Date& today, engine::SeededRandom& dice);
// The arena is settled this many minutes after 20:00.
int settlement_minute(const engine::Date& day);
// The Monday of a day's week, as yyyymmdd.
int monday_of(const engine::Date& day);
