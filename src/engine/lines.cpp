#include "engine/lines.h"

#include "engine/log.h"

#include <boost/asio.hpp>

#include <algorithm>
#include <atomic>
#include <deque>
#include <map>
#include <mutex>
#include <set>
#include <thread>
#include <unordered_map>

namespace engine {

namespace {

namespace asio = boost::asio;
using asio::ip::tcp;
using Error = boost::system::error_code;

// Unsent bytes that a side may pile up before it counts as gone.
constexpr std::size_t most_unsent = 64 << 20;
// While a client has this much left to read, the server handles none of its lines. The second limit is for what all connections
// together keep in memory.
constexpr std::size_t most_unread = 64 << 10, most_buffered = 16 << 20;

// If a handler throws, only its line is lost.
template <class... Parameters, class... Arguments>
void call(const std::function<void(Parameters...)>& handler, Arguments&&... arguments)
{
    if (!handler)
        return;
    try {
        handler(std::forward<Arguments>(arguments)...);
    } catch (const std::exception& problem) {
        log_error(std::string("A line could not be handled: ") + problem.what());
    }
}

// Counts the bytes that one end has sent and the other has not handled yet, plus one for each other thing that is still to be
// done. At 0 nothing is on its way.
using UnderWay = std::shared_ptr<std::atomic<std::ptrdiff_t>>;

// Gives both ends of a connection one common counter, if the server runs in this process.
class Neighbours {
public:
    void serve(int port, bool does)
    {
        std::lock_guard lock(mutex_);
        does ? void(served_.insert(port)) : void(served_.erase(port));
    }

    // Called before the socket connects, because the server may accept it at once. Returns none if the server runs elsewhere.
    UnderWay announce(tcp::socket& socket, const tcp::endpoint& server)
    {
        std::lock_guard lock(mutex_);
        Error error;
        if (!server.address().is_loopback() || !served_.contains(server.port()) || socket.open(server.protocol(), error)
            || socket.bind({server.address(), 0}, error))
            return nullptr;
        return announced_[socket.local_endpoint(error)] = std::make_shared<UnderWay::element_type>();
    }

    UnderWay meet(const tcp::endpoint& client)
    {
        std::lock_guard lock(mutex_);
        auto found = announced_.extract(client);
        return found ? found.mapped() : nullptr;
    }

private:
    std::mutex mutex_;
    std::set<int> served_;
    std::map<tcp::endpoint, UnderWay> announced_;
} neighbours;

void add(const UnderWay& under_way, std::ptrdiff_t amount)
{
    if (under_way)
        *under_way += amount;
}

// Work that waits, by the address that it is for. The addresses take turns, so that one client with much work does not hold up
// the others.
template <class Work>
class Turns {
public:
    bool empty() const { return waiting_.empty(); }
    void add(const std::string& address, int connection, Work work)
    {
        waiting_[address].emplace_back(connection, std::move(work));
    }
    // For a connection that has ended. Its turn may be far off, and until then the work would keep it in memory.
    void forget(const std::string& address, int connection)
    {
        auto found = waiting_.find(address);
        if (found == waiting_.end())
            return;
        std::erase_if(found->second, [=](const auto& one) { return one.first == connection; });
        if (found->second.empty())
            waiting_.erase(found);
    }
    Work next()
    {
        auto next = waiting_.upper_bound(last_);
        if (next == waiting_.end())
            next = waiting_.begin();
        last_ = next->first;
        Work one = std::move(next->second.front().second);
        next->second.pop_front();
        if (next->second.empty())
            waiting_.erase(next);
        return one;
    }

private:
    std::map<std::string, std::deque<std::pair<int, Work>>> waiting_; // with the connection
    std::string last_;
};

// One open socket of either side. Everything here runs on its owner's thread.
class Connection : public std::enable_shared_from_this<Connection> {
public:
    Connection(tcp::socket socket, std::size_t longest) : socket(std::move(socket)), longest_(longest) {}

    tcp::socket socket;
    std::function<void(std::string)> on_line;
    std::function<void(const std::string& problem)> on_end;
    std::function<void(std::ptrdiff_t bytes)> on_buffered; // by how much `buffered` has changed
    std::function<void(std::function<void()> turn)> queue; // for its turn to handle a line; without it, that comes soon
    std::size_t pause_above = most_unsent;                 // unsent bytes at which its lines wait
    UnderWay under_way;
    std::string address; // of the other end, as a server sees it

    std::size_t buffered() const { return counted_; }
    bool over() const { return ended_ || closing_; } // it has ended, or does so as soon as its last line is out
    bool left()                                      // the other side has hung up, and nothing more is to come from it
    {
        char next = 0;
        return text_.empty() && ::recv(socket.native_handle(), &next, 1, MSG_PEEK | MSG_DONTWAIT) == 0;
    }

    void start()
    {
        socket.set_option(tcp::no_delay(true), ignored_);
        socket.set_option(asio::socket_base::keep_alive(true), ignored_);
        go_on();
    }

    void send(std::string bytes)
    {
        if (over())
            return;
        unsent_ += bytes.size();
        if (unsent_ > most_unsent)
            return end("the other side does not read");
        out_.push_back(std::move(bytes));
        if (out_.size() == 1)
            write();
        count();
    }

    // No line is handled until each hold has been released.
    void hold()
    {
        ++holds_;
        add(under_way, 1);
    }
    void release()
    {
        --holds_;
        add(under_way, -1);
        go_on();
    }

    void close()
    {
        closing_ = true;
        add(under_way, 1); // so that it does not count as quiet before the other end has noticed
        if (out_.empty())
            end({});
    }

    void end(const std::string& problem)
    {
        if (ended_.exchange(true))
            return;
        auto self = shared_from_this(); // `on_end` may remove the last other pointer to it
        add(under_way, 1);
        socket.shutdown(tcp::socket::shutdown_both, ignored_);
        socket.close(ignored_);
        count();
        call(std::exchange(on_end, nullptr), problem);
    }

private:
    bool takes_lines() const { return !over() && holds_ == 0 && unsent_ <= pause_above; }

    // Handles one line, then lets the other connections have their turn.
    void go_on()
    {
        if (!takes_lines() || std::exchange(busy_, true))
            return;
        auto turn = [self = shared_from_this()] {
            self->busy_ = false;
            if (self->takes_lines())
                self->next_line();
        };
        queue ? queue(std::move(turn)) : asio::post(socket.get_executor(), std::move(turn));
    }

    void next_line()
    {
        auto end_of_line = text_.find("\r\n", searched_);
        if (std::min(end_of_line, text_.size()) > longest_)
            return end("a line is too long");
        if (end_of_line == text_.npos) {
            searched_ = text_.empty() ? 0 : text_.size() - 1; // the last byte may be the CR of an unfinished line end
            return read();
        }
        std::string line = text_.substr(0, end_of_line);
        text_.erase(0, end_of_line + 2);
        if (text_.capacity() > 2 * chunk_.size())
            text_.shrink_to_fit(); // frees the memory of a long line
        searched_ = 0;
        count();
        if (!ended_)
            call(on_line, std::move(line));
        add(under_way, -std::ptrdiff_t(end_of_line + 2));
        go_on();
    }

    void read()
    {
        busy_ = true;
        socket.async_read_some(asio::buffer(chunk_), [self = shared_from_this()](Error error, std::size_t size) {
            self->busy_ = false;
            if (error)
                return self->end(error == asio::error::eof ? std::string() : error.message());
            self->text_.append(self->chunk_.data(), size);
            self->count();
            self->go_on();
        });
    }

    void write()
    {
        asio::async_write(socket, asio::buffer(out_.front()), [self = shared_from_this()](Error error, std::size_t size) {
            if (self->ended_)
                return;
            if (error)
                return self->end(error.message());
            self->unsent_ -= size;
            self->out_.pop_front();
            if (!self->out_.empty())
                self->write();
            else if (self->closing_)
                self->end({});
            self->count();
            self->go_on();
        });
    }

    void count()
    {
        std::size_t before = std::exchange(counted_, ended_ ? 0 : text_.capacity() + unsent_);
        call(on_buffered, std::ptrdiff_t(counted_) - std::ptrdiff_t(before));
    }

    std::array<char, 8192> chunk_;
    std::string text_; // received, but not handled yet
    std::size_t longest_, searched_ = 0, unsent_ = 0, counted_ = 0;
    std::deque<std::string> out_;
    int holds_ = 0;
    bool busy_ = false;                                 // a read or a posted `next_line` is pending
    std::atomic<bool> closing_ = false, ended_ = false; // also read by the thread for slow work
    Error ignored_;
};

// A thread that runs an event loop until it is stopped.
class LoopThread {
public:
    asio::io_context loop;

    void run()
    {
        if (!thread_.joinable())
            thread_ = std::thread([this] { loop.run(); });
    }
    void stop()
    {
        loop.stop();
        if (thread_.joinable())
            thread_.join();
    }

private:
    asio::executor_work_guard<asio::io_context::executor_type> work_ = asio::make_work_guard(loop);
    std::thread thread_;
};

} // namespace

struct LineClient::Implementation {
    // The state of one connection, shared by the game's thread and the network thread. Each connection has its own, so a late
    // message about an old one cannot change the present one.
    struct Link {
        std::atomic<State> state = State::connecting;
        std::mutex mutex;
        std::string problem;
        std::shared_ptr<Connection> connection; // used only by the network thread
        UnderWay under_way;

        void end(const std::string& why)
        {
            std::lock_guard lock(mutex);
            problem = why;
            state = State::closed;
        }
    };

    LoopThread thread;
    OnLine on_line;
    std::size_t longest;
    std::shared_ptr<Link> link;

    void open(const std::shared_ptr<Link>& link, tcp::socket socket, const tcp::endpoint& server)
    {
        auto connection = std::make_shared<Connection>(std::move(socket), longest);
        link->connection = connection;
        connection->under_way = link->under_way;
        connection->on_line = on_line;
        connection->on_end = [weak = std::weak_ptr(link)](const std::string& problem) {
            if (auto link = weak.lock()) {
                link->connection = nullptr;
                link->end(problem);
            }
        };
        connection->socket.async_connect(server, [link, connection](Error error) {
            if (error)
                return connection->end(error.message());
            if (link->connection != connection)
                return;
            link->state = State::connected;
            connection->start();
        });
    }
};

LineClient::LineClient(OnLine on_line, std::size_t longest) : implementation_(std::make_unique<Implementation>())
{
    implementation_->on_line = std::move(on_line);
    implementation_->longest = longest;
}

LineClient::~LineClient() { implementation_->thread.stop(); }

LineClient::State LineClient::state() const
{
    return implementation_->link ? implementation_->link->state.load() : State::closed;
}

std::string LineClient::problem() const
{
    if (!implementation_->link)
        return {};
    std::lock_guard lock(implementation_->link->mutex);
    return implementation_->link->problem;
}

bool LineClient::server_is_in_process() const { return state() != State::closed && implementation_->link->under_way; }

bool LineClient::is_quiet() const
{
    return !server_is_in_process() || (state() == State::connected && *implementation_->link->under_way == 0);
}

void LineClient::connect(const std::string& address, int port)
{
    close();
    auto& self = *implementation_;
    self.link = std::make_shared<Implementation::Link>();
    Error error;
    auto ip = asio::ip::make_address(address, error);
    if (error || port < 1 || port > 65535)
        return self.link->end("no server address: " + address + ":" + std::to_string(port));
    self.thread.run();
    const tcp::endpoint server(ip, std::uint16_t(port));
    tcp::socket socket(self.thread.loop);
    self.link->under_way = neighbours.announce(socket, server);
    asio::post(self.thread.loop,
        [&self, link = self.link, socket = std::move(socket), server]() mutable { self.open(link, std::move(socket), server); });
}

void LineClient::send(std::string bytes)
{
    auto& self = *implementation_;
    if (self.link)
        add(self.link->under_way, std::ssize(bytes));
    asio::post(self.thread.loop, [link = self.link, bytes = std::move(bytes)]() mutable {
        if (link && link->connection)
            link->connection->send(std::move(bytes));
    });
}

void LineClient::close()
{
    auto& self = *implementation_;
    if (!self.link)
        return;
    self.link->state = State::closed;
    asio::post(self.thread.loop, [link = std::move(self.link)] {
        if (link->connection)
            link->connection->close();
    });
    self.link = nullptr;
}

struct LineServer::Implementation {
    LoopThread thread;
    LoopThread helper; // for slow work; it refers to connections, so it has to end before their loop does
    tcp::acceptor acceptor{thread.loop};
    asio::steady_timer timer{thread.loop};
    Handlers handlers;
    std::size_t longest;
    std::unordered_map<int, std::shared_ptr<Connection>> connections;
    std::size_t buffered = 0; // by all connections
    int newest = 0;
    struct SlowWork {
        std::function<void()> work, then;
    };
    Turns<SlowWork> slow_work;          // for the helper thread
    Turns<std::function<void()>> turns; // for this one
    bool helping = false, taking_turns = false;
    int quiet_ticks = 0;  // until the log hears of a broken connection again, so that many of them cannot fill it
    bool refused = false; // the last connection could not be accepted, for example for want of file descriptors

    void accept()
    {
        acceptor.async_accept([this](Error error, tcp::socket socket) {
            if (error == asio::error::operation_aborted)
                return;
            refused = bool(error);
            if (refused)
                return; // the next tick tries again
            take(std::move(socket));
            accept();
        });
    }

    void take(tcp::socket socket)
    {
        Error error;
        auto peer = socket.remote_endpoint(error);
        if (error)
            return;
        int number = ++newest;
        auto connection = std::make_shared<Connection>(std::move(socket), longest);
        connections[number] = connection;
        connection->address = peer.address().to_string();
        connection->pause_above = most_unread;
        connection->under_way = neighbours.meet(peer);
        connection->on_buffered = [this](std::ptrdiff_t bytes) {
            buffered += std::size_t(bytes);
            if (bytes > 0 && buffered > most_buffered)
                asio::post(thread.loop, [this] { make_room(); });
        };
        connection->queue = [this, number, address = connection->address](std::function<void()> turn) {
            turns.add(address, number, std::move(turn));
            take_turns();
        };
        connection->on_line = [this, number](std::string line) { handlers.line(number, std::move(line)); };
        connection->on_end = [this, number, address = connection->address](const std::string& problem) {
            if (!problem.empty() && quiet_ticks == 0) {
                quiet_ticks = 30;
                log("Connection " + std::to_string(number) + " ended: " + problem);
            }
            connections.erase(number);
            turns.forget(address, number);
            slow_work.forget(address, number);
            call(handlers.closed, number);
        };
        call(handlers.opened, number, connection->address);
        connection->start();
    }

    // One turn at a time, so that what arrives meanwhile is seen before the next.
    void take_turns()
    {
        if (turns.empty() || std::exchange(taking_turns, true))
            return;
        asio::post(thread.loop, [this] {
            taking_turns = false;
            if (!turns.empty()) // else the connection has ended meanwhile
                turns.next()();
            take_turns();
        });
    }

    void help_next()
    {
        if (slow_work.empty() || std::exchange(helping, true))
            return;
        asio::post(helper.loop, [this, one = slow_work.next()]() mutable {
            call(one.work);
            asio::post(thread.loop, [this, then = std::move(one.then)] {
                helping = false;
                help_next();
                then();
            });
        });
    }

    // Ends connections of the address that uses the most memory, the largest first. Whoever spreads over many small ones could
    // otherwise end everybody's long answers.
    void make_room()
    {
        while (buffered > most_buffered) {
            std::unordered_map<std::string_view, std::size_t> used;
            for (const auto& [number, connection] : connections)
                used[connection->address] += connection->buffered();
            const auto largest = std::ranges::max_element(
                connections, {}, [&](auto& one) { return std::pair(used[one.second->address], one.second->buffered()); });
            find(largest->first)->end("it takes too much memory");
        }
    }

    // Returns a copy of the pointer, because a connection that ends removes itself from the list.
    std::shared_ptr<Connection> find(int number)
    {
        auto found = connections.find(number);
        return found == connections.end() ? nullptr : found->second;
    }

    void tick()
    {
        timer.expires_after(std::chrono::milliseconds(100));
        timer.async_wait([this](Error error) {
            if (error)
                return;
            quiet_ticks = std::max(0, quiet_ticks - 1);
            if (std::exchange(refused, false))
                accept();
            call(handlers.tick);
            tick();
        });
    }
};

LineServer::LineServer(const std::string& address, int port, Handlers handlers, std::size_t longest)
    : implementation_(std::make_unique<Implementation>())
{
    auto& self = *implementation_;
    self.handlers = std::move(handlers);
    self.longest = longest;
    const std::string where = address + ":" + std::to_string(port);
    if (port < 0 || port > 65535)
        throw std::runtime_error(where + ": there is no such port");
    try {
        tcp::endpoint endpoint(asio::ip::make_address(address), std::uint16_t(port));
        self.acceptor.open(endpoint.protocol());
        self.acceptor.set_option(tcp::acceptor::reuse_address(true));
        self.acceptor.bind(endpoint);
        self.acceptor.listen();
    } catch (const boost::system::system_error& problem) {
        throw std::runtime_error(where + ": " + problem.code().message());
    }
}

LineServer::~LineServer() { stop(); }

void LineServer::run()
{
    neighbours.serve(port(), true);
    implementation_->accept();
    implementation_->tick();
    implementation_->helper.run();
    implementation_->thread.run();
}

void LineServer::stop()
{
    neighbours.serve(port(), false);
    implementation_->helper.stop();
    implementation_->thread.stop();
}

int LineServer::port() const { return implementation_->acceptor.local_endpoint().port(); }

void LineServer::send(int connection, std::string_view line)
{
    std::string bytes;
    bytes.reserve(line.size() + 2);
    bytes.append(line).append("\r\n");
    if (auto open = implementation_->find(connection)) {
        add(open->under_way, std::ssize(bytes));
        open->send(std::move(bytes));
    }
}

void LineServer::close(int connection)
{
    if (auto open = implementation_->find(connection))
        open->close();
}

void LineServer::drop(int connection)
{
    if (auto open = implementation_->find(connection))
        open->end({});
}

void LineServer::later(int connection, std::function<void()> slow_work, std::function<void()> then)
{
    auto& self = *implementation_;
    auto open = self.find(connection);
    if (!open)
        return;
    open->hold();
    auto finish = [open, then = std::move(then), waits = bool(slow_work)] {
        if (!open->over() && !(waits && open->left()))
            call(then);
        open->release();
    };
    if (!slow_work)
        return open->queue(std::move(finish));
    auto work = [&open = *open, slow_work = std::move(slow_work)] { // `finish` keeps the connection alive until then
        if (!open.over())
            call(slow_work);
    };
    self.slow_work.add(open->address, connection, {std::move(work), std::move(finish)});
    self.help_next();
}

} // namespace engine
