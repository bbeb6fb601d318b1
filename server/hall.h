#pragma once
// Where players come in: who is behind each connection, and what each request does. It knows no sockets.

#include "net/messages.h"
#include "server/account.h"
#include "server/database.h"
#include "server/records.h"
#include "server/rooms.h"
#include "server/server.h"

#include <functional>
#include <map>
#include <set>
#include <unordered_map>

class Hall;

// A payload that no client of ours sends; it costs its sender the connection.
class BadRequest : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// One request on its way through its handler. What it answers leaves only when all that it booked is on the disk.
class Request {
public:
    Request(Hall& hall, int connection, int id, const 消息& message)
        : hall(hall),
          connection(connection),
          id(id),
          message(message)
    {
    }

    Hall& hall;
    const int connection;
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

    Account& account(); // the sender's own; what a booking request changes in it is kept

    template <class T>
    void reply(const char* kind, const T& value)
    {
        reply_text(kind, engine::write_json(value));
    }
    void reply_text(const char* kind, std::string payload);
    void acknowledge(int code = 0);

private:
    friend class Hall;
    std::optional<Account> account_;
    std::vector<std::string> replies_;
};

struct RequestKind {
    void (*handle)(Request&);
    enum Way {
        open,  // also for those who have not logged in
        looks, // changes nothing that is kept
        books, // changes the account or what all share
    } way;
};
using RequestKinds = std::map<std::string_view, RequestKind>;
// What the arena, the ladder and the season owe an account when it comes in.
void deliver(Hall& hall, Account& account, bool new_day);

extern const RequestKinds login_requests, match_requests, lobby_requests, board_requests, arena_requests, gamble_requests,
    chat_requests, room_requests;

class Hall {
public:
    struct Line {
        std::function<void(int connection, std::string_view line)> send;
        std::function<void(int connection)> close;
    };
    Hall(ServerOptions options, Line line);

    void opened(int connection, const std::string& address);
    void received(int connection, const std::string& line);
    void closed(int connection);
    void tick(); // ten times a second

    // For the handlers.
    ServerOptions options;
    engine::SeededRandom dice; // all that the server leaves to chance, but for secrets
    Database database;
    Accounts accounts{database, options.quick_passwords};
    MatchRecords records{database, dice};
    Rooms rooms;
    void sign_in(Request& request, int account);
    bool may_try_password(int connection);
    void tell(int account, const 消息& message); // when that player is connected
    engine::Date now() const { return options.now(); }
    std::int64_t ticks() const { return ticks_; }
    std::int64_t seconds() const;      // of the server's clock
    void game_started(int connection); // its chat window is empty
    engine::List<int> present() const;

    struct PhoneLogin {
        std::string password, code;
        std::int64_t until = 0;
        int tries = 0;
    };
    std::map<std::string, PhoneLogin> phone_logins;
    std::int64_t champion_busy_until = 0;                         // a challenge is under way
    std::unordered_map<int, std::int64_t> chat_seen, chat_spoken; // by account: the newest line it has, the tick of its last one

private:
    struct Connection {
        std::string address;
        int account = 0;
        std::int64_t opened_at = 0, waiting_since = 0;
        std::vector<消息> waiting; // came before anybody said who is there
        std::size_t waiting_size = 0;
        bool named = false; // "CL" or a login has come
    };
    struct Presence {
        int connection = 0;        // 0: away
        std::int64_t left_at = -1; // -1: not seen since the server began
    };

    void prepare_tables();
    void serve(int connection, const 消息& message);
    void take_name(int connection, const 消息& message);
    void serve_waiting(int connection);
    void run(const RequestKind& kind, Request& request);
    bool answered_before(const Request& request);
    void refuse(int connection, const std::string& why);

    Line line_;
    std::unordered_map<int, Connection> connections_;
    std::unordered_map<int, Presence> present_;
    struct Failures {
        int count = 0;
        std::int64_t since = 0;
    };
    std::map<std::string, Failures> failures_; // by address
    std::set<std::string> started_at_;         // addresses of games that have just begun
    std::int64_t ticks_ = 0;
};
