#pragma once
// The server's own players. They are there from the first start on, and play whenever somebody needs opponents.

#include "engine/calendar.h"
#include "engine/random.h"
#include "match/records.h"

class Accounts;
class Database;
class MatchRecords;
struct Account;
struct Setting;

class OwnPlayers {
public:
    OwnPlayers(Database& database, Accounts& accounts, MatchRecords& records, engine::SeededRandom& dice)
        : database_(database),
          accounts_(accounts),
          records_(records),
          dice_(dice)
    {
    }

    // Adds those who are missing.
    void join(const engine::Date& today);

    // Matches that some with about so many points have just finished, each with a hero that is not taken.
    struct Played {
        int account;
        角色整局信息存储字典 match;
    };
    engine::List<Played> play(int count, int points, const Setting& setting, const engine::List<int>& taken_heroes = {});

    static const engine::List<std::string>& names();

private:
    角色整局信息存储字典 play(Account& player, const Setting& setting, int hero);

    Database& database_;
    Accounts& accounts_;
    MatchRecords& records_;
    engine::SeededRandom& dice_;
};
