#pragma once
// The centre of the server: it knows which account is behind each connection, and passes each request to its handler. It knows no
// sockets.

#include "net/messages.h"
#include "server/account.h"
#include "server/database.h"
#include "server/logins.h"
#include "server/own_players.h"
#include "server/records.h"
#include "server/rooms.h"
#include "server/server.h"

#include <deque>
#include <functional>
#include <map>
#include <unordered_map>

class Hall;

// Thrown for a payload that our own game never sends. It ends the connection.
class BadRequest : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// A request while it is being handled. Its answers are sent only once everything that it has changed is on the disk.
class Request {
public:
    using Step = std::function<void(Request&)>;

    Request(Hall& hall, int connection, std::string address, int id, const 消息& message)
        : hall(hall),
          connection(connection),
          address(std::move(address)),
          id(id),
          message(message)
    {
    }

    Hall& hall;
    const int connection;
    const std::string address;
    int id; // the account of the connection, never one from a payload
    const 消息& message;

    template <class T>
    T read() const
    {
        T value{};
        std::string problem;
        if (!engine::read_json(message.xx, value, &problem))
            throw BadRequest(problem);
        return value;
    }
    // A list with at least this many numbers.
    engine::List<int> numbers(int least) const;

    Account& account(); // the sender's own; changes are kept, unless the request only looks

    template <class T>
    void reply(const char* kind, const T& value)
    {
        reply_text(kind, engine::write_json(value));
    }
    void reply_text(const char* kind, std::string payload);
    void acknowledge(回复码 code = 已收到);

    // For logins. The connection becomes this account's once all is on the disk.
    void sign_in(int account);
    // `slow_work` runs on another thread, where it must touch nothing of the hall, and returns the request's next step.
    void go_on_after(std::function<Step()> slow_work) { slow_work_ = std::move(slow_work); }

private:
    friend class Hall;
    std::optional<Account> account_;
    engine::List<std::string> replies_;
    std::function<Step()> slow_work_;
    bool signed_in_ = false;
};

struct RequestKind {
    void (*handle)(Request&);
    enum Way {
        open,  // also for those who have not logged in
        looks, // changes nothing that is kept
        notes, // changes what is kept, but is never sent again, or does no harm when it is
        books, // changes what is kept; sent again, it gets its first answer and changes nothing
    } way;
    std::size_t longest = 4096; // bytes; a game makes a request longer by one each time that it means it anew
};
using RequestKinds = std::map<std::string_view, RequestKind>;
// Gives an account what the arena, the ladder and the season owe it, at a login.
void deliver(Hall& hall, Account& account, bool new_day);
// Answers as a login does, so that the game shows its lobby anew, with all that the account has.
void show_account(Request& request);
// The card of the arena's champion. Its texts are empty if there is none.
字体结合数字数组字典 champion_card(Hall& hall);
// A bet of an earlier Sunday pays for the fights that it has won; one that was never fought gives back its stake.
void close_old_bet(Account& account, const engine::Date& today);
// How many players have more points, and one.
int season_rank(Hall& hall, int points);
// How many matches the player has given up, and the points that are left.
void tell_escapes(Request& request);
// The beginning of a player's text, on one line.
std::string for_the_log(std::string_view text);

extern const RequestKinds login_requests, match_requests, lobby_requests, board_requests, arena_requests, gamble_requests,
    chat_requests, room_requests;

class Hall {
public:
    using Work = std::function<void()>;
    // As those of engine::LineServer.
    struct Line {
        std::function<void(int connection, std::string_view line)> send;
        std::function<void(int connection)> close, drop;
        std::function<void(int connection, Work slow_work, Work then)> later;
    };
    Hall(ServerOptions options, Line line);

    void opened(int connection, const std::string& address);
    void received(int connection, const std::string& line);
    void closed(int connection);
    void tick(); // ten times a second

    // For the handlers.
    ServerOptions options;
    engine::SeededRandom dice; // for all random numbers but secrets
    Database database;
    Accounts accounts{database};
    MatchRecords records{database, accounts, dice};
    OwnPlayers own_players{database, accounts, records, dice};
    Rooms rooms;
    Logins logins;
    void tell(int account, const 消息& message); // when that player is connected
    engine::Date now() const { return options.now(); }
    std::int64_t ticks() const { return ticks_; }
    std::int64_t seconds() const;      // of the server's clock
    void game_started(int connection); // its chat window is empty
    engine::List<int> present() const;
    std::string last_address(int account); // of its last login

    struct {
        int account = 0;
        std::int64_t until = 0;
    } challenger;                                    // who fights the champion just now
    std::unordered_map<int, std::int64_t> chat_seen; // by account: the newest line it has
    Tries chat_spoken{30, ticks_a_minute};           // by account: a game sends 12 lines a minute, and more after an outage
    std::int64_t chat_at_start = 0; // the newest line of all; games that have been running since before then have it

private:
    struct Connection {
        std::string address;
        int account = 0;
        std::int64_t order = 0; // of its opening, or of the login on it, among those of all connections
        bool named = false;     // "CL" or a login has come, and all before it is served
        bool contested = false; // another device may play with the account that it has named
        std::int64_t opened_at = 0, waiting_since = 0;
        std::deque<消息> waiting = {}; // requests that came before the account was known
        std::size_t waiting_size = 0;
    };

    void make_room();
    void refuse(int connection, const std::string& why);
    void send_away(int connection, std::string_view last_line);

    void serve(int connection, const 消息& message);
    void keep_waiting(int connection, const 消息& message);
    void forget_waiting(Connection& visitor);
    void serve_waiting(int connection, int room);
    void take_name(int connection, const 消息& message);
    void welcome(int connection, int account);

    void answer(int connection, const 消息& message, RequestKind::Way way, const Request::Step& step);
    void run(RequestKind::Way way, const Request::Step& step, Request& request);
    bool repeat_answer(Request& request);
    void continue_aside(Request& request);

    Line line_;
    std::map<int, Connection> connections_; // the oldest first
    std::unordered_map<int, int> present_;  // by account: its newest connection, while that is open
    // By account, also after they have closed: an older connection may still deliver what its game has long sent again.
    struct Newest {
        std::int64_t login = 0, connection = 0; // their order
        std::int64_t closed_at = 0;             // the tick at which the last one did
    };
    std::unordered_map<int, Newest> newest_;
    std::int64_t order_ = 0;
    struct Starts {
        std::int64_t latest = 0;
        int games = 0;
    };
    std::map<std::string, Starts> starts_; // by address: games that have begun there and not logged in yet
    std::size_t waiting_size_ = 0;         // of all connections
    std::int64_t ticks_ = 0;
};
