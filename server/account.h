#pragma once
// Accounts as the server keeps them.

#include "engine/calendar.h"
#include "engine/random.h"
#include "match/achievement_numbers.h"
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

// The challenge that was granted last. Its result can be reported once.
struct Challenge {
    int record = 0;  // the own one
    int against = 0; // the champion's reign, or the ladder rank
    bool ladder = false, conceded = false;
    std::int64_t tick = 0; // when it began
    FIELDS(record, against, ladder, conceded, tick)
};

// What only the server knows of an account.
struct AccountNotes {
    int day = 0, week = 0;                                           // of the last renewal: yyyymmdd, and that of its Monday
    std::int64_t double_points_since = 0;                            // the minute from which the next double point counts
    int matches = 0, firsts = 0, fours = 0;                          // finished so far
    engine::List<int> hero_matches = engine::List<int>::of(28);      // by hero
    engine::List<int> hero_ratings;                                  // by hero, 0: never ranked; none in an account of old
    engine::List<int> met;                                           // the records dealt for the last 20 matches
    bool match_under_way = false;                                    // has begun, and its result is not booked yet
    bool settlement_due = false;                                     // a finished match whose rewards are not booked yet
    int supported_reign = 0, supports = 0, wins_before_supports = 0; // of one champion
    engine::List<int> ladder_shown;                                  // the ranks on the ladder cards that were dealt last
    int arena_reward = 0, support_reward = 0, rewarded_supports = 0; // earned since the last login, which shows them
    engine::List<int> escapes;                                       // the points that the last matches given up have cost
    Challenge challenge;
    Bet bet;
    FIELDS(day, week, double_points_since, matches, firsts, fours, hero_matches, hero_ratings, met, match_under_way,
        settlement_due, supported_reign, supports, wins_before_supports, ladder_shown, arena_reward, support_reward,
        rewarded_supports, escapes, challenge, bet)
};

// How many achievements an account has.
inline constexpr int achievements = 成就号::状态起点 + 成就号::超大的 + 1;
// The rating with which every hero begins.
inline constexpr int first_rating = 50;
// The usual rating of heroes whose players have so many points.
constexpr int usual_rating(int points) { return 40 + points / 150; }

struct Account {
    int id = 0;
    账号信息 record;
    AccountNotes notes;

    int rating(int hero) const;
    void rate(int hero, int place); // after a match

    void add_energy(int amount);
    void add_shards(int amount);
    void add(int kind, int amount); // a reward or a good; what cannot be owned changes nothing
};

// False when it was owned already.
bool add_once(engine::List<int>& owned, int thing);

class Accounts {
public:
    explicit Accounts(Database& database) : database_(database) {}

    struct Key {
        int account = 0;
        std::string password_hash;
    };
    std::optional<Key> find(const std::string& login);
    int create(const std::string& login, const std::string& password_hash);
    void set_password(int id, const std::string& password_hash);

    std::optional<Account> look_up(int id); // none when it cannot be read
    Account load(int id);                   // throws then
    void save(const Account& account);
    // False when it is no proper name, or when somebody else has it.
    bool rename(Account& account, const std::string& name);

private:
    Database& database_;
};

// Applies what a new day and a new week bring. True on the first visit of a day.
bool renew(Account& account, const engine::Date& today, engine::SeededRandom& dice);
void renew_week(Account& account, const engine::Date& today);
void pay_daily_pool(Account& account); // and ends the day's challenge
// Brings back double points that were used. Only a login does that, so that the game always knows how many are left.
void refill_double_points(Account& account, std::int64_t minute);
// The arena is settled this many minutes after 20:00.
int settlement_minute(const engine::Date& day);
// Days before it when `days` is negative.
int days_after(const engine::Date& day, int days);  // yyyymmdd
int days_since(int day, const engine::Date& today); // yyyymmdd; negative when the clock was set back
// The Monday of a day's week, as yyyymmdd.
int monday_of(const engine::Date& day);
