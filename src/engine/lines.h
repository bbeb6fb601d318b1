#pragma once
// Text over TCP in lines that end with CR LF. Each side has a thread of its own, which calls the handlers.

#include <functional>
#include <memory>
#include <string>

namespace engine {

// A connection that sends a longer line is closed.
inline constexpr std::size_t longest_line = 16 << 20;

// One connection at a time to a server; `connect` closes the former one.
class LineClient {
public:
    using OnLine = std::function<void(std::string line)>; // without its end
    explicit LineClient(OnLine on_line, std::size_t longest = longest_line);
    ~LineClient(); // no handler runs afterwards

    enum class State { closed, connecting, connected };
    State state() const;
    std::string problem() const; // why the connection ended, empty when nothing went wrong
    // For games that run faster than real time and have to wait until everything is answered. That is known only if the server
    // runs in this process.
    bool server_is_in_process() const;
    bool is_quiet() const; // everything that either side has sent is handled, or it is not known

    void connect(const std::string& address, int port);
    void send(std::string bytes); // as they are; lost when there is no connection
    void close();                 // after what was sent

private:
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

// Accepts connections and numbers them from 1. The addresses that they come from take turns, one line each. While a client does
// not read its answers, its lines wait. If all connections together need too much memory, the address that uses the most loses
// its largest.
class LineServer {
public:
    struct Handlers {
        std::function<void(int connection, const std::string& address)> opened;
        std::function<void(int connection, std::string line)> line;
        std::function<void(int connection)> closed;
        std::function<void()> tick; // ten times a second
    };
    // Port 0 takes a free one. Throws std::runtime_error when the address cannot be used.
    LineServer(const std::string& address, int port, Handlers handlers, std::size_t longest = longest_line);
    ~LineServer();

    int port() const;
    void run();  // handlers are called from now on
    void stop(); // and never again

    // To be called only from handlers.
    void send(int connection, std::string_view line); // adds the line's end
    void close(int connection);                       // after what was sent
    void drop(int connection);                        // at once
    // Runs `slow_work`, if there is any, on another thread, and then `then` as a handler. The connection's next lines wait for
    // both. Neither runs for a connection that has ended or is being closed, nor `then` for one whose client did not wait for the
    // slow work. That is done for one address after the other.
    void later(int connection, std::function<void()> slow_work, std::function<void()> then);

private:
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

} // namespace engine
