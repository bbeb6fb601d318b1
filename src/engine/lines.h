#pragma once
// Text over TCP in lines that end with CR LF. Each side has a thread of its own, which calls the handlers.

#include <functional>
#include <memory>
#include <string>

namespace engine {

// A line above this ends its connection.
inline constexpr std::size_t longest_line = 16 << 20;

// One connection at a time to a server; `connect` leaves the one before.
class LineClient {
public:
    using OnLine = std::function<void(std::string line)>; // without its end
    explicit LineClient(OnLine on_line, std::size_t longest = longest_line);
    ~LineClient(); // no handler runs afterwards

    enum class State { closed, connecting, connected };
    State state() const;
    std::string problem() const; // why the connection ended, empty when nothing went wrong
    // For whoever runs faster than the clock. Only of a server in this process is it known whether anything is still to come.
    bool server_is_in_process() const;
    bool is_quiet() const; // all that either side sent has been handled, or it is not known

    void connect(const std::string& address, int port);
    void send(std::string bytes); // as they are; lost when there is no connection
    void close();                 // after what was sent

private:
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

// Takes connections and numbers them from 1. They take turns, a line each. One that does not read its answers is not read either,
// and when all together hold too much memory, the one that holds the most is ended.
class LineServer {
public:
    struct Handlers {
        std::function<void(int connection, const std::string& address)> opened;
        std::function<void(int connection, std::string line)> line;
        std::function<void(int connection)> closed;
        std::function<void()> tick; // ten times a second
    };
    // Port 0 takes a free one. Throws std::runtime_error when the port is taken.
    LineServer(const std::string& address, int port, Handlers handlers, std::size_t longest = longest_line);
    ~LineServer();

    int port() const;
    void run();  // handlers are called from now on
    void stop(); // and never again

    // From handlers only.
    void send(int connection, std::string_view line); // adds the line's end
    void close(int connection);                       // after what was sent
    void drop(int connection);                        // at once
    // The connection's next lines wait until `slow_work`, if there is any, has run on another thread and `then` as a handler.
    // Neither runs for a connection that has ended. Addresses take turns with their slow work.
    void later(int connection, std::function<void()> slow_work, std::function<void()> then);

private:
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

} // namespace engine
