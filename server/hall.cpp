#include "server/hall.h"

#include "engine/log.h"

#include <ctime>
#include <filesystem>
#include <random>

using engine::List;

namespace {

constexpr std::int64_t second = 10; // ticks
constexpr std::size_t most_waiting = 4 << 20, most_connections = 1000;
constexpr int most_failures = 10; // wrong passwords from one address in a minute

const RequestKind* find_kind(const std::string& name)
{
    for (const auto* kinds : {&login_requests, &match_requests, &lobby_requests, &board_requests, &arena_requests,
             &gamble_requests, &chat_requests, &room_requests})
        if (auto found = kinds->find(name); found != kinds->end())
            return &found->second;
    return nullptr;
}

std::string database_file(const std::string& folder)
{
    std::filesystem::create_directories(folder);
    return (std::filesystem::path(folder) / "server.db").string();
}

} // namespace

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
    replies_.push_back(engine::write_json(消息{kind, std::move(payload)}));
}

void Request::acknowledge(int code) { reply("Vkr_ShouDaoShuJu", code); }

Hall::Hall(ServerOptions given, Line line)
    : options(std::move(given)),
      dice(options.seed.value_or(std::random_device{}())),
      database(database_file(options.folder)),
      rooms([this](int account, const 消息& message) { tell(account, message); }, records, dice),
      line_(std::move(line))
{
    prepare_tables();
    Database::Transaction all(database);
    records.fill_up(accounts, now());
    all.commit();
}

void Hall::prepare_tables()
{
    for (const char* sql : {
             "CREATE TABLE IF NOT EXISTS accounts (id INTEGER PRIMARY KEY AUTOINCREMENT, login TEXT UNIQUE, password TEXT, name "
             "TEXT, "
             "points INTEGER, record TEXT, notes TEXT, last_request TEXT, last_replies TEXT)",
             "CREATE INDEX IF NOT EXISTS accounts_by_name ON accounts (name)",
             "CREATE INDEX IF NOT EXISTS accounts_by_points ON accounts (points)",
             "CREATE TABLE IF NOT EXISTS addresses (account INTEGER, address TEXT, PRIMARY KEY (account, address)) WITHOUT ROWID",
             "CREATE TABLE IF NOT EXISTS records (id INTEGER PRIMARY KEY AUTOINCREMENT, account INTEGER, day INTEGER, hero "
             "INTEGER, "
             "place INTEGER, points INTEGER, mouse INTEGER, used INTEGER DEFAULT 0, content TEXT)",
             "CREATE INDEX IF NOT EXISTS records_by_account ON records (account, day)",
             "CREATE INDEX IF NOT EXISTS records_by_points ON records (mouse, points)",
             // kind: 0 hero, 1 equipment, 2 relic; equipment and relics count 40 numbers for each tier or stage.
             "CREATE TABLE IF NOT EXISTS uses (kind INTEGER, number INTEGER, total INTEGER, firsts INTEGER, fours INTEGER, "
             "PRIMARY KEY (kind, number)) WITHOUT ROWID",
             "CREATE TABLE IF NOT EXISTS votes (kind INTEGER, number INTEGER, strong INTEGER, weak INTEGER, "
             "PRIMARY KEY (kind, number)) WITHOUT ROWID",
             "CREATE TABLE IF NOT EXISTS reigns (id INTEGER PRIMARY KEY AUTOINCREMENT, account INTEGER, record INTEGER, speech "
             "TEXT, "
             "day INTEGER, streak INTEGER DEFAULT 0, supports INTEGER DEFAULT 0, supporters TEXT DEFAULT '[]', over INTEGER "
             "DEFAULT 0)",
             "CREATE TABLE IF NOT EXISTS arena_rewards (account INTEGER, amount INTEGER)",
             "CREATE TABLE IF NOT EXISTS ladder (rank INTEGER PRIMARY KEY, account INTEGER UNIQUE, record INTEGER, speech TEXT)",
             "CREATE TABLE IF NOT EXISTS contenders (week INTEGER, place INTEGER, record INTEGER, PRIMARY KEY (week, place)) "
             "WITHOUT ROWID",
             "CREATE TABLE IF NOT EXISTS chat (id INTEGER PRIMARY KEY AUTOINCREMENT, content TEXT)",
         })
        database.run(sql);
}

void Hall::opened(int connection, const std::string& address)
{
    if (connections_.size() >= most_connections)
        return line_.close(connection);
    connections_[connection] = {.address = address, .opened_at = ticks_, .waiting = {}};
}

void Hall::closed(int connection)
{
    auto found = connections_.find(connection);
    if (found == connections_.end())
        return;
    if (auto presence = present_.find(found->second.account);
        presence != present_.end() && presence->second.connection == connection)
        presence->second = {0, ticks_};
    connections_.erase(found);
}

void Hall::refuse(int connection, const std::string& why)
{
    engine::log("Connection " + std::to_string(connection) + " refused: " + why);
    line_.close(connection);
    closed(connection);
}

void Hall::received(int connection, const std::string& line)
{
    消息 message;
    if (!line.starts_with("Xx ") || !engine::read_json(std::string_view(line).substr(3), message))
        return refuse(connection, "no message");
    if (connections_.contains(connection))
        serve(connection, message);
}

void Hall::serve(int connection, const 消息& message)
{
    if (message.lx == "CL")
        return take_name(connection, message);
    const RequestKind* kind = find_kind(message.lx);
    if (!kind)
        return engine::log("Unknown request " + message.lx.substr(0, 40));
    auto& visitor = connections_.at(connection);
    if (visitor.account == 0 && kind->way != RequestKind::open) {
        // The client says who it is after what it wants.
        if (visitor.waiting.empty())
            visitor.waiting_since = ticks_;
        visitor.waiting_size += message.xx.size() + 100;
        if (visitor.waiting_size > most_waiting)
            return refuse(connection, "too much before its name");
        visitor.waiting.push_back(message);
        return;
    }
    Request request(*this, connection, visitor.account, message);
    try {
        run(*kind, request);
    } catch (const BadRequest& problem) {
        return refuse(connection, message.lx.substr(0, 40) + ": " + problem.what());
    } catch (const std::out_of_range& problem) {
        return refuse(connection, message.lx.substr(0, 40) + ": " + problem.what());
    } catch (const std::exception& problem) {
        engine::log_error(message.lx + " failed: " + problem.what());
        request.replies_.clear();
        request.acknowledge(17);
    }
    for (const auto& reply : request.replies_)
        line_.send(connection, reply);
    serve_waiting(connection);
}

void Hall::run(const RequestKind& kind, Request& request)
{
    if (kind.way == RequestKind::looks)
        return kind.handle(request);
    if (kind.way == RequestKind::books && answered_before(request)) {
        auto rows = database.query("SELECT last_replies FROM accounts WHERE id = ?", request.id);
        rows.next();
        List<std::string> replies;
        engine::read_json(rows.text(0), replies);
        request.replies_ = {replies.begin(), replies.end()};
        return;
    }
    Database::Transaction all(database);
    kind.handle(request);
    if (request.account_)
        accounts.save(*request.account_);
    if (kind.way == RequestKind::books)
        database.run("UPDATE accounts SET last_request = ?, last_replies = ? WHERE id = ?", engine::write_json(request.message),
            engine::write_json(List<std::string>(request.replies_.begin(), request.replies_.end())), request.id);
    all.commit();
}

// A client that missed its answer connects anew and asks the same again; that must not be booked twice. The same request after a
// pause is a new one.
bool Hall::answered_before(const Request& request)
{
    const auto& visitor = connections_.at(request.connection);
    if (visitor.named)
        return false; // sent by an open page, not by a new connection
    const auto& presence = present_[request.id];
    bool away_for_a_while = presence.left_at >= 0 && visitor.opened_at - presence.left_at > 3;
    if (away_for_a_while)
        return false;
    auto rows = database.query("SELECT last_request FROM accounts WHERE id = ?", request.id);
    return rows.next() && rows.text(0) == engine::write_json(request.message);
}

void Hall::take_name(int connection, const 消息& message)
{
    List<int> numbers;
    if (!engine::read_json(message.xx, numbers) || numbers.size() < 2)
        return refuse(connection, "no name");
    auto& visitor = connections_.at(connection);
    int account = numbers[0], room = numbers[1];
    if (visitor.account == 0) {
        // A name alone proves nothing: somebody must have logged in with it from there.
        if (database.number(0, "SELECT count(*) FROM addresses WHERE account = ? AND address = ?", account, visitor.address)
            == 0) {
            visitor.waiting.clear();
            return line_.send(connection, "dk");
        }
        visitor.account = account;
    }
    present_[visitor.account].connection = connection; // some requests are not answered but told to the player
    serve_waiting(connection);
    if (auto still = connections_.find(connection); still != connections_.end()) {
        still->second.named = true;
        present_[still->second.account] = {connection, -1};
        if (room != -1) {
            line_.send(connection, engine::write_json(消息{"OL_xtqr", ""}));
            rooms.came_back(still->second.account);
        }
    }
}

void Hall::serve_waiting(int connection)
{
    auto found = connections_.find(connection);
    if (found == connections_.end() || found->second.account == 0)
        return;
    for (const 消息& message : std::exchange(found->second.waiting, {})) {
        if (!connections_.contains(connection))
            return;
        serve(connection, message);
    }
}

void Hall::sign_in(Request& request, int account)
{
    auto& visitor = connections_.at(request.connection);
    rooms.leave(account); // whoever logs in sits in no room
    visitor.account = request.id = account;
    visitor.named = true;
    present_[account] = {request.connection, -1};
    failures_.erase(visitor.address);
    database.run("INSERT OR IGNORE INTO addresses VALUES (?, ?)", account, visitor.address);
    if (started_at_.erase(visitor.address) > 0)
        chat_seen.erase(account);
}

bool Hall::may_try_password(int connection)
{
    auto& failures = failures_[connections_.at(connection).address];
    if (ticks_ - failures.since > 60 * second)
        failures = {0, ticks_};
    return ++failures.count <= most_failures;
}

void Hall::game_started(int connection) { started_at_.insert(connections_.at(connection).address); }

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
    for (const auto& [account, presence] : present_)
        if (presence.connection != 0)
            accounts.add(account);
    return accounts;
}

void Hall::tell(int account, const 消息& message)
{
    if (auto found = present_.find(account); found != present_.end() && found->second.connection != 0)
        line_.send(found->second.connection, engine::write_json(message));
}

void Hall::tick()
{
    ++ticks_;
    rooms.tick(ticks_);
    std::vector<int> unknown, silent;
    for (auto& [number, visitor] : connections_) {
        if (visitor.account == 0 && !visitor.waiting.empty() && ticks_ - visitor.waiting_since > 2 * second) {
            visitor.waiting.clear();
            unknown.push_back(number);
        }
        if (visitor.account == 0 && ticks_ - visitor.opened_at > 300 * second)
            silent.push_back(number);
    }
    for (int number : unknown)
        line_.send(number, "dk");
    for (int number : silent)
        refuse(number, "nobody there");
}
