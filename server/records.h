#pragma once
// Finished matches: the opponents that others meet, and the fighters of arena, ladder and gamble.

#include "engine/calendar.h"
#include "engine/random.h"
#include "match/records.h"

#include <optional>

class Accounts;
class Database;
struct Account;

class MatchRecords {
public:
    MatchRecords(Database& database, Accounts& accounts, engine::SeededRandom& dice)
        : database_(database),
          accounts_(accounts),
          dice_(dice)
    {
    }

    int add(const Account& owner, 角色整局信息存储字典 record, const engine::Date& day);

    // In the rankings, and among its player's own matches.
    void count(Account& player, const 角色整局信息存储字典& match, int place, bool mouse);

    // Up to `count` records of real players near these points that this one has not met lately, each with another hero.
    engine::List<角色整局信息存储字典> opponents(const Account& player, int points, bool mouse, int count);
    // For a fight of two records; none when it is gone or cannot be read.
    std::optional<角色整局信息存储字典> fighter(int id);
    角色整局信息存储字典 fighter_or_stand_in(int id); // for bets: a lost record always gets the same stand-in

    // Seats without a player, in an online room: complete, so that no device has to draw anything, and as good as these points.
    engine::List<角色整局信息存储字典> room_fillers(
        const engine::List<int>& schools, const engine::List<std::string>& names, int points, int count);

private:
    std::optional<角色整局信息存储字典> load(int id);
    void forget_old(int account);

    Database& database_;
    Accounts& accounts_;
    engine::SeededRandom& dice_;
};
