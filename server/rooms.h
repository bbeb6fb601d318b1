#pragma once
// Online rooms: up to eight players in one match, whose first player decides for all.

#include "engine/random.h"
#include "match/records.h"
#include "net/messages.h"
#include "net/round_record.h"

#include <functional>
#include <map>

class MatchRecords;

// A connection can break at any moment. When a device comes back, it repeats its messages, and the room repeats all that the
// device may have missed. Both skip what they know already.
class Rooms {
public:
    using Tell = std::function<void(int account, const 消息& message)>;
    Rooms(Tell tell, MatchRecords& records, engine::SeededRandom& dice) : tell_(std::move(tell)), records_(records), dice_(dice)
    {
    }

    // Each of these takes the account that asks. What only the host may do is ignored when somebody else asks.
    void join(int account);
    void leave(int account);
    void walk_out(int account); // as the player wishes: his next room is another one
    bool start(int account);
    void pick(int account, 角色整局信息存储字典 record);
    void ready(int account, 网络_回合信息_数据传递 round);
    void report_lives(int account, const engine::List<int>& lives);
    void round_ended(int account, const std::string& values);
    void eliminated(int account);
    void came_back(int account); // on a new connection
    void heard(int account);     // the player is still there
    void close_all();
    void tick(std::int64_t now);

    bool playing(int account); // in a started match

private:
    struct Seat {
        int account = 0;
        std::int64_t heard_at = 0;
        bool gone = false, out = false;
        std::optional<角色整局信息存储字典> record = {};  // from the pick on
        std::optional<网络_回合信息_数据传递> round = {}; // waits for the others
        int speaks_of = -1;                               // the round of its last record
        std::size_t knows = 0;                            // how much of the room's history has certainly arrived
    };
    struct Room {
        int number = 0;
        bool started = false, matched = false;
        int rounds = 0;               // begun so far
        std::size_t round_begins = 0; // in the history
        int fighters = 0;             // of that round
        engine::List<int> banned;
        std::vector<Seat> seats;   // in the order of joining; the first is the host
        std::vector<消息> history; // since the start; of a round's life reports only the newest
    };
    struct Place {
        Room* room = nullptr;
        Seat* seat = nullptr;
        int number = -1;
        explicit operator bool() const { return room != nullptr; }
    };

    struct LastWords {
        std::vector<消息> messages;
        std::int64_t said_at = 0;
    };

    Place place_of(int account);
    Place seated(int account); // tells a device if it has no room any more
    Room& open_room(int account);
    void tell(const Room& room, int except, const 消息& message);
    void close(Room& room);
    static std::vector<消息> missed(const Room& room, const Seat& seat);
    void announce(Room& room, int except, const 消息& message);
    void tell_seat(const Room& room, int seat);
    void pass_on(int account, const 消息& message);
    void begin_match(Room& room);
    void begin_round(Room& room);

    Tell tell_;
    MatchRecords& records_;
    engine::SeededRandom& dice_;
    std::map<int, Room> rooms_;
    std::map<int, LastWords> last_words_; // by account: what the guests of closed rooms may have missed
    std::map<int, int> walked_out_of_;    // by account: the room that it left last, until it joins one again
    int newest_ = 0;
    std::int64_t now_ = 0;
};
