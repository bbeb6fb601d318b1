#include "server/hall.h"

#include "engine/log.h"
#include "server/tables.h"

#include <algorithm>
#include <ctime>
#include <filesystem>
#include <random>

using engine::List;

namespace {

constexpr std::size_t most_connections = 1000;
constexpr std::size_t most_waiting = 256 << 10, most_waiting_of_all = 16 << 20; // bytes
constexpr std::int64_t time_to_give_name = 2 * ticks_a_second, time_to_log_in = 5 * ticks_a_minute;
constexpr std::int64_t start_remembered = 60 * ticks_a_minute;
constexpr std::int64_t longest_silence = 60 * ticks_a_minute; // of a game in an ordinary match, which seldom connects
constexpr int no_room = -1;
// For each account: more than a player can ask for while a broken line delivers the rest. The longest ordinary answer, two
// fighters, has 6,000 letters. The newest one is always kept.
constexpr int answers_kept = 50, letters_kept = 60'000;

const RequestKind* find_kind(const std::string& name)
{
    for (const auto* kinds : {&login_requests, &match_requests, &lobby_requests, &board_requests, &arena_requests,
             &gamble_requests, &chat_requests, &room_requests})
        if (auto found = kinds->find(name); found != kinds->end())
            return &found->second;
    return nullptr;
}

void prepare(Database& database, engine::SeededRandom& dice, const engine::Date& today)
{
    Database::Transaction all(database);
    prepare_tables(database);
    constexpr unsigned highest_number = 1'000'000'000;
    database.run("CREATE TABLE IF NOT EXISTS server (number INTEGER)"); // by which the games know it again
    database.run(
        "INSERT INTO server SELECT ? WHERE NOT EXISTS (SELECT * FROM server)", 1 + std::random_device{}() % highest_number);
    Accounts accounts(database);
    MatchRecords records(database, accounts, dice);
    OwnPlayers(database, accounts, records, dice).join(today);
    all.commit();
}

// A new data base is made under another name and gets its own once it is complete. So a first start that fails leaves nothing
// behind, and if two servers start at once, the second one uses the first one's file.
std::string database_file(const std::string& folder, engine::SeededRandom& dice, const engine::Date& today)
{
    namespace fs = std::filesystem;
    if (fs::create_directories(folder))
        fs::permissions(folder, fs::perms::owner_all);
    const fs::path file = fs::path(folder) / "server.db";
    const std::string log = file.string() + "-wal";
    const bool has_log = fs::exists(log); // asked first, since another server may be making both
    if (!fs::exists(file)) {
        if (has_log) // SQLite would apply it to the new data base
            throw DatabaseError(log + " is without its data base: put a copy of the folder back, or delete it to begin anew");
        const struct Unfinished {
            std::string name;
            ~Unfinished()
            {
                std::error_code ignored;
                for (const char* ending : database_files)
                    fs::remove(name + ending, ignored);
            }
        } unfinished{file.string() + "." + std::to_string(std::random_device{}())};
        {
            Database database(unfinished.name);
            prepare(database, dice, today);
            database.run("PRAGMA wal_checkpoint(TRUNCATE)"); // only this file gets the name; it throws if the disk is full
        }
        std::error_code taken_meanwhile;
        fs::create_hard_link(unfinished.name, file, taken_meanwhile);
    }
    return file.string();
}

std::string acknowledgement(回复码 code) { return engine::write_json(制作消息("Vkr_ShouDaoShuJu", int(code))); }

// Stands for the whole request among the answers, so that a long one takes no room there.
std::int64_t fingerprint(const 消息& message) { return std::int64_t(std::hash<std::string>()(message.lx + message.xx)); }

} // namespace

std::string for_the_log(std::string_view text)
{
    constexpr std::size_t longest = 100;
    return engine::write_json(std::string(text.substr(0, longest)));
}

List<int> Request::numbers(int least) const
{
    auto numbers = read<List<int>>();
    if (numbers.size() < least)
        throw BadRequest("too few numbers");
    return numbers;
}

Account& Request::account()
{
    if (!account_)
        account_ = hall.accounts.load(id);
    return *account_;
}

void Request::reply_text(const char* kind, std::string payload)
{
    replies_.add(engine::write_json(消息{kind, std::move(payload)}));
}

void Request::acknowledge(回复码 code) { replies_.add(acknowledgement(code)); }

void Request::sign_in(int account)
{
    const bool only_refreshes = id == account;
    id = account;
    signed_in_ = true;
    hall.database.run("INSERT INTO sessions VALUES (?1, ?2, '') ON CONFLICT DO UPDATE SET address_before = address, address = ?2 "
                      "WHERE address != ?2",
        account, address);
    if (!only_refreshes) // a game that has just started expects no answers, and may repeat by chance what the one before has sent
        hall.database.run("DELETE FROM answers WHERE account = ?", account);
}

Hall::Hall(ServerOptions given, Line line)
    : options(std::move(given)),
      dice(options.seed.value_or(std::random_device{}())),
      database(database_file(options.folder, dice, now())),
      rooms([this](int account, const 消息& message) { tell(account, message); }, records, dice),
      line_(std::move(line))
{
    prepare(database, dice, now());
    chat_at_start = database.number(0, "SELECT max(id) FROM chat");
}

void Hall::opened(int connection, const std::string& address)
{
    if (connections_.size() >= most_connections)
        make_room();
    connections_[connection] = {.address = address, .order = ++order_, .opened_at = ticks_};
}

// Closes a connection of the address that has the most: the oldest one without an account, or else the oldest.
void Hall::make_room()
{
    std::unordered_map<std::string_view, int> counts;
    for (const auto& [number, visitor] : connections_)
        ++counts[visitor.address];
    auto first_to_go = std::ranges::max_element(
        connections_, {}, [&](const auto& one) { return std::pair(counts[one.second.address], one.second.account == 0); });
    refuse(first_to_go->first, "the server is full");
}

void Hall::closed(int connection)
{
    auto found = connections_.find(connection);
    if (found == connections_.end())
        return;
    if (auto presence = present_.find(found->second.account); presence != present_.end() && presence->second == connection) {
        newest_[found->second.account].closed_at = ticks_;
        present_.erase(presence);
    }
    forget_waiting(found->second);
    connections_.erase(found);
}

void Hall::refuse(int connection, const std::string& why)
{
    if (logins.log_lines.take(connections_.at(connection).address, ticks_))
        engine::log("Connection " + std::to_string(connection) + " refused: " + why);
    line_.drop(connection);
    closed(connection);
}

// Sends a last line and closes the connection. Until the client has read it, or its time is up, the connection stays in the list
// without an account.
void Hall::send_away(int connection, std::string_view last_line)
{
    std::string address = connections_.at(connection).address;
    closed(connection);
    connections_[connection] = {.address = address, .opened_at = ticks_};
    line_.send(connection, last_line);
    line_.close(connection);
}

void Hall::received(int connection, const std::string& line)
{
    if (!connections_.contains(connection))
        return;
    消息 message;
    if (!line.starts_with("Xx ") || !engine::read_json(std::string_view(line).substr(3), message))
        return refuse(connection, "no message");
    serve(connection, message);
}

void Hall::serve(int connection, const 消息& message)
{
    if (message.lx == "CL")
        return take_name(connection, message);
    const Connection& visitor = connections_.at(connection);
    const RequestKind* kind = find_kind(message.lx);
    if (!kind)
        refuse(connection, "unknown request " + for_the_log(message.lx));
    else if (message.xx.size() > kind->longest)
        refuse(connection, message.lx + " is too long");
    else if (visitor.account == 0 && (kind->way != RequestKind::open || visitor.contested))
        visitor.named ? send_away(connection, acknowledgement(服务器出错)) : keep_waiting(connection, message);
    else if (room_requests.contains(message.lx) && visitor.order < newest_[visitor.account].connection)
        return; // late, from a broken connection: on its newer one the game has repeated what still matters
    else
        answer(connection, message, kind->way, kind->handle);
}

// A reconnecting game sends its requests first and then its account's number ("CL"), so the requests have to wait for that.
void Hall::keep_waiting(int connection, const 消息& message)
{
    Connection& visitor = connections_.at(connection);
    if (visitor.waiting.empty())
        visitor.waiting_since = ticks_;
    visitor.waiting.push_back(message);
    visitor.waiting_size += sizeof message + message.xx.size();
    waiting_size_ += sizeof message + message.xx.size();
    if (visitor.waiting_size > most_waiting)
        return refuse(connection, "too much before its name");
    while (waiting_size_ > most_waiting_of_all)
        refuse(std::ranges::max_element(connections_, {}, [](const auto& one) { return one.second.waiting_size; })->first,
            "the most before its name");
}

void Hall::forget_waiting(Connection& visitor)
{
    visitor.waiting = {};
    waiting_size_ -= std::exchange(visitor.waiting_size, 0);
}

// Serves the requests that have waited, one at a time, so that other connections get their turn. `room` is the room that "CL"
// named.
void Hall::serve_waiting(int connection, int room)
{
    auto found = connections_.find(connection);
    if (found == connections_.end() || found->second.account == 0)
        return;
    Connection& visitor = found->second;
    if (!visitor.waiting.empty()) {
        消息 message = std::move(visitor.waiting.front());
        visitor.waiting.pop_front();
        serve(connection, message);
        return line_.later(connection, {}, [=, this] { serve_waiting(connection, room); });
    }
    forget_waiting(visitor);
    visitor.named = true;
    if (int account = visitor.account; room != no_room) {
        line_.send(connection, engine::write_json(消息{"OL_xtqr", ""}));
        rooms.came_back(account);
    }
}

// "CL": [account, room]. The number alone proves nothing, so it counts only if it comes from the address of the account's last
// login, and on a connection that was opened after it. From anywhere else the game has to log in again, and this error leads
// there.
void Hall::take_name(int connection, const 消息& message)
{
    List<int> numbers;
    if (!engine::read_json(message.xx, numbers) || numbers.size() < 2)
        return refuse(connection, "no name");
    Connection& visitor = connections_.at(connection);
    if (visitor.account == 0 && last_address(numbers[0]) != visitor.address) {
        bool moved = database.number(0, "SELECT address_before = ? FROM sessions WHERE account = ?", visitor.address, numbers[0]);
        if (!moved && numbers[1] == no_room && visitor.waiting.empty() && !present_.contains(numbers[0])) {
            visitor.named = true; // it has asked for nothing yet, and may be about to log in; `serve` refuses all else
            const auto last = newest_.find(numbers[0]);
            visitor.contested = ticks_ - (last == newest_.end() ? 0 : last->second.closed_at) < longest_silence;
            return;
        }
        return send_away(connection, acknowledgement(moved ? 别处登录 : 服务器出错));
    }
    if (visitor.account == 0 && visitor.order < newest_[numbers[0]].login)
        return send_away(connection, acknowledgement(别处登录));
    if (visitor.account == 0)
        visitor.account = numbers[0];
    // A game in the lobby that only says its name leaves the news of a room to the device that plays there.
    const bool plays_elsewhere =
        numbers[1] == no_room && visitor.waiting.empty() && rooms.playing(visitor.account) && present_.contains(visitor.account);
    if (Newest& newest = newest_[visitor.account]; visitor.order >= newest.connection && !plays_elsewhere) {
        newest.connection = visitor.order;
        present_[visitor.account] = connection;
    }
    serve_waiting(connection, numbers[1]);
}

std::string Hall::last_address(int account)
{
    auto rows = database.query("SELECT address FROM sessions WHERE account = ?", account);
    return rows.next() ? rows.text(0) : "";
}

// Called once a login is on the disk. From now on this is the account's only connection. But where a game had said its name
// before, it only refreshes its lobby, and must not replace a device that has logged in since.
void Hall::welcome(int connection, int account)
{
    if (connections_.at(connection).account == account)
        return;
    List<int> others;
    for (const auto& [number, visitor] : connections_)
        if (visitor.account == account && number != connection)
            others.add(number);
    for (int other : others)
        send_away(other, acknowledgement(别处登录));

    Connection& visitor = connections_.at(connection);
    if (auto before = present_.find(visitor.account); before != present_.end() && before->second == connection)
        present_.erase(before);
    visitor.account = account;
    visitor.order = ++order_;
    newest_[account] = {.login = order_, .connection = order_};
    present_[account] = connection;
    if (auto starts = starts_.find(visitor.address); starts != starts_.end()) {
        chat_seen[account] = 0;
        if (--starts->second.games == 0)
            starts_.erase(starts);
    }
    rooms.leave(account); // a new login leaves the room
}

void Hall::answer(int connection, const 消息& message, RequestKind::Way way, const Request::Step& step)
{
    const Connection& visitor = connections_.at(connection);
    Request request(*this, connection, visitor.address, visitor.account, message);
    try {
        run(way, step, request);
    } catch (const BadRequest& problem) {
        return refuse(connection, message.lx + ": " + for_the_log(problem.what()));
    } catch (const std::out_of_range& problem) {
        return refuse(connection, message.lx + ": " + problem.what());
    } catch (const std::exception& problem) {
        engine::log_error(message.lx + " failed: " + problem.what());
        return line_.send(connection, acknowledgement(服务器出错));
    }
    if (request.signed_in_)
        welcome(connection, request.id);
    for (const auto& reply : request.replies_)
        line_.send(connection, reply);
    if (request.signed_in_)
        serve_waiting(connection, no_room);
    if (request.slow_work_)
        continue_aside(request);
}

void Hall::continue_aside(Request& request)
{
    auto next = std::make_shared<Request::Step>();
    line_.later(
        request.connection, [next, work = std::move(request.slow_work_)] { *next = work(); },
        [this, next, connection = request.connection, message = request.message] {
            answer(connection, message, RequestKind::open, *next);
        });
}

void Hall::run(RequestKind::Way way, const Request::Step& step, Request& request)
{
    if (way == RequestKind::looks)
        return step(request);
    if (way == RequestKind::books && repeat_answer(request))
        return;
    Database::Transaction all(database);
    step(request);
    if (request.account_)
        accounts.save(*request.account_);
    if (way == RequestKind::books) {
        database.run("INSERT OR REPLACE INTO answers (account, request, replies) VALUES (?, ?, ?)", request.id,
            fingerprint(request.message), engine::write_json(request.replies_));
        database.run("DELETE FROM answers WHERE id IN (SELECT id FROM (SELECT id, row_number() OVER newer AS place, "
                     "sum(length(replies)) OVER newer AS letters FROM answers WHERE account = ?1 "
                     "WINDOW newer AS (ORDER BY id DESC)) WHERE place > ?2 OR (letters > ?3 AND place > 1))",
            request.id, answers_kept, letters_kept);
    }
    all.commit();
}

// Whether the request is a repeated one; then it gets its first answer again. A game that has missed an answer repeats the
// request on a new connection before it sends "CL", and the first copy may still arrive on the old one, however late. Anywhere
// else an equal request is another wish.
bool Hall::repeat_answer(Request& request)
{
    const Connection& visitor = connections_.at(request.connection);
    if (visitor.named && visitor.order >= newest_[request.id].connection)
        return false;
    auto rows =
        database.query("SELECT replies FROM answers WHERE account = ? AND request = ?", request.id, fingerprint(request.message));
    return rows.next() && engine::read_json(rows.text(0), request.replies_);
}

void Hall::game_started(int connection)
{
    if (const int account = connections_.at(connection).account) { // the player logged in before the game said that it has begun
        chat_seen[account] = 0;
        return;
    }
    auto& [latest, games] = starts_[connections_.at(connection).address];
    latest = ticks_;
    ++games;
}

std::int64_t Hall::seconds() const
{
    engine::Date date = now();
    std::tm parts{};
    parts.tm_year = date.year - 1900;
    parts.tm_mon = date.month - 1;
    parts.tm_mday = date.day;
    parts.tm_hour = date.hour;
    parts.tm_min = date.minute;
    parts.tm_sec = date.second;
    return timegm(&parts);
}

List<int> Hall::present() const
{
    List<int> accounts;
    for (const auto& [account, connection] : present_)
        accounts.add(account);
    return accounts;
}

void Hall::tell(int account, const 消息& message)
{
    if (auto found = present_.find(account); found != present_.end())
        line_.send(found->second, engine::write_json(message));
}

void Hall::tick()
{
    ticks_ = options.ticks ? options.ticks() : ticks_ + 1;
    rooms.tick(ticks_);
    logins.tick(ticks_);
    chat_spoken.tick(ticks_);
    std::erase_if(starts_, [this](const auto& one) { return ticks_ - one.second.latest > start_remembered; });
    List<int> unknown, silent;
    for (const auto& [number, visitor] : connections_) {
        if (visitor.account != 0)
            continue;
        if (ticks_ - visitor.opened_at > time_to_log_in)
            silent.add(number);
        else if (!visitor.waiting.empty() && ticks_ - visitor.waiting_since > time_to_give_name)
            unknown.add(number);
    }
    for (int number : unknown)
        send_away(number, "dk");
    for (int number : silent)
        refuse(number, "nobody there");
}
