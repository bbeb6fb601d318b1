#pragma once
// Online rooms: up to eight players in one match, whose first player decides for all.

#include "engine/random.h"
#include "match/records.h"
#include "net/messages.h"
#include "net/round_record.h"

#include <functional>
#include <map>
#include <memory>

class MatchRecords;

class Rooms {
public:
    using Tell = std::function<void(int account, const 消息& message)>;
    Rooms(Tell tell, MatchRecords& records, engine::SeededRandom& dice) : tell_(std::move(tell)), records_(records), dice_(dice)
    {
    }

    // Each of these takes the account that asks. What only the host may do is ignored when somebody else asks.
    void join(int account);
    void leave(int account);
    bool start(int account);
    void pick(int account, const 字体结合数字数组字典& choice);
    void ready(int account, 网络_回合信息_数据传递 round);
    void report_lives(int account, const engine::List<int>& lives);
    void round_ended(int account, const std::string& values);
    void eliminated(int account);
    void confirmed(int account); // has taken in what the server last sent to all
    void came_back(int account); // on a new connection
    void heard(int account);     // still there
    void close_all();
    void tick(std::int64_t now);

    bool playing(int account); // in a started match

private:
    struct Seat {
        int account = 0;
        bool gone = false, out = false, picked = false, waits_for_confirmation = false;
        字体结合数字数组字典 choice;
        std::optional<网络_回合信息_数据传递> round;
        std::int64_t heard_at = 0;
    };
    struct Room {
        int number = 0;
        bool started = false, matched = false;
        engine::List<int> banned;
        std::vector<Seat> seats; // in the order of joining; the first is the host
        消息 last;
    };

    Room* room_of(int account);
    Seat* seat_of(Room& room, int account);
    int number_of(const Room& room, int account) const;
    template <class T>
    void tell(const Room& room, int except, const char* kind, const T& value);
    void tell_to_confirm(Room& room, 消息 message);
    void begin_match(Room& room);
    void begin_round(Room& room);
    void drop(int number);

    Tell tell_;
    MatchRecords& records_;
    engine::SeededRandom& dice_;
    std::map<int, Room> rooms_;
    int newest_ = 0;
    std::int64_t now_ = 0;
};
