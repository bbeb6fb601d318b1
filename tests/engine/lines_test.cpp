/*
 * Lines are sent over loopback between a LineServer and either LineClients or bare Player
 * connections, to check how they are cut, in what order they are worked on and what is dropped
 * when a connection ends. Handlers run while the test body goes on, so both sides meet through an
 * Inbox or atomics, and the body waits on these before it looks at a result. Whatever a handler
 * writes to is declared before the server, so that it is destroyed after it. Handlers that answer
 * reach the server through a pointer that is filled in before run(), since the server itself is
 * built from those handlers.
 */
#include "engine/lines.h"
#include "engine/log.h"
#include "tests/eventually.h"
#include "tests/server/player.h"

#include <fmt/core.h>
#include <gtest/gtest.h>

#include <atomic>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>
#include <unistd.h>
#include <vector>

using namespace engine;

namespace {

// Lines that arrived, from whatever thread.
class Inbox {
public:
    // Pushes and notifies under the lock, so a waiter either sees the line in its first check or
    // is woken for it.
    void add(std::string line)
    {
        std::lock_guard lock(mutex_);
        lines_.push_back(std::move(line));
        news_.notify_all();
    }
    // Returns a copy of all lines so far, which may be more than count. The condition is checked
    // before sleeping, so lines that came before the call count as well. After two minutes it
    // gives back what there is, and the caller's comparison fails instead of the test hanging.
    std::vector<std::string> wait_for(std::size_t count)
    {
        std::unique_lock lock(mutex_);
        news_.wait_for(lock, std::chrono::minutes(2), [&] { return lines_.size() >= count; });
        return lines_;
    }

private:
    std::mutex mutex_;
    std::condition_variable news_;
    std::vector<std::string> lines_;
};

// The state changes behind the caller's back, so it is polled. The result is false if the state
// was not seen within the limit of eventually().
bool reaches(const LineClient& client, LineClient::State state)
{
    return eventually([&] { return client.state() == state; });
}

TEST(Lines, AreCutAtTheirEndHoweverTheyArrive)
{
    Inbox at_server, at_client;
    std::unique_ptr<LineServer> server;
    LineServer::Handlers handlers;
    // Captures the pointer by reference: it is still null here and is read when a line comes,
    // which is after run().
    handlers.line = [&](int connection, std::string line) {
        at_server.add(line);
        server->send(connection, "echo " + line);
    };
    // Port 0 lets the system pick a free port, which port() then tells, so tests do not fight over
    // a fixed one.
    server = std::make_unique<LineServer>("127.0.0.1", 0, handlers);
    server->run();
    LineClient client([&](std::string line) { at_client.add(line); });
    client.connect("127.0.0.1", server->port());
    ASSERT_TRUE(reaches(client, LineClient::State::connected));
    // The first piece completes "one" and leaves "two\r" waiting; the second begins with the
    // missing "\n" and then holds an empty line. A lone "\n" or "\r" does not end a line, so
    // "a\nb\rc" stays whole. The last line is split between its two characters.
    for (const char* piece : {"one\r\ntwo\r", "\n\r\n", "a\nb\rc", "\r\n密", "码\r\n"}) {
        client.send(piece);
        // Gives each piece the time to arrive by itself. Pieces that are merged on the way must
        // give the same lines.
        std::this_thread::sleep_for(std::chrono::milliseconds(20));
    }
    EXPECT_EQ(at_server.wait_for(5), (std::vector<std::string>{"one", "two", "", "a\nb\rc", "密码"}));
    EXPECT_EQ(at_client.wait_for(5).back(), "echo 密码");
}

TEST(Lines, AreNotQuietBeforeTheLastAnswerOfAServerInThisProcessHasCome)
{
    std::atomic<int> answers = 0;
    std::unique_ptr<LineServer> server;
    LineServer::Handlers handlers;
    // Each line gets one answer at once and one after 30 ms of slow work, so the two lines below
    // make four answers.
    handlers.line = [&](int connection, std::string) {
        server->send(connection, "got it");
        server->later(
            connection, [] { std::this_thread::sleep_for(std::chrono::milliseconds(30)); },
            [&, connection] { server->send(connection, "done"); });
    };
    server = std::make_unique<LineServer>("127.0.0.1", 0, handlers);
    server->run();
    LineClient client([&](std::string) { ++answers; });
    client.connect("127.0.0.1", server->port());
    ASSERT_TRUE(reaches(client, LineClient::State::connected));
    ASSERT_TRUE(client.server_is_in_process());
    client.send("one\r\ntwo\r\n");
    // During the slow work nothing is on its way, yet the client must not count as quiet. If it
    // did, fewer than four answers would have been counted by the next line.
    EXPECT_TRUE(eventually([&] { return client.is_quiet(); }));
    EXPECT_EQ(answers, 4);
}

TEST(Lines, SlowWorkForOneAddressHoldsUpNoOther)
{
    Inbox worked;
    std::atomic<int> arrived = 0;
    std::unique_ptr<LineServer> server;
    LineServer::Handlers handlers;
    // Every piece of work waits until all five lines have arrived, so none can finish before "one"
    // is in the queue too. The line is captured by value because the work outlives this call.
    handlers.line = [&](int connection, std::string line) {
        ++arrived;
        const auto work = [&, line] {
            eventually([&] { return arrived == 5; });
            worked.add(line);
        };
        server->later(connection, work, {});
    };
    server = std::make_unique<LineServer>("127.0.0.1", 0, handlers);
    server->run();
    // The second argument tells the two senders apart: four connections share 1, the last has 2. A
    // deque builds each Player in place and never moves it.
    std::deque<Player> many;
    for (int i = 0; i < 4; ++i)
        many.emplace_back(server->port(), 1).send_bytes("many\r\n");
    Player one(server->port(), 2);
    one.send_bytes("one\r\n");
    const auto order = worked.wait_for(5);
    // Served in order of arrival, "one" could be at index 4. One "many" may be ahead of it, as
    // that could have been under way already. If "one" is missing, find gives the end and the
    // check fails as well.
    EXPECT_LE(std::ranges::find(order, "one") - order.begin(), 1);
}

TEST(Lines, ManyConnectionsOfOneAddressHoldUpNoOther)
{
    constexpr std::size_t connections = 30;
    Inbox handled;
    std::atomic<std::size_t> open = 0;
    std::atomic<bool> all_sent = false;
    LineServer::Handlers handlers;
    handlers.opened = [&](int, const std::string&) { ++open; };
    // Here the handler itself blocks, so that the lines of all connections pile up until
    // everything is sent.
    handlers.line = [&](int, std::string line) {
        eventually([&] { return bool(all_sent); });
        handled.add(line);
    };
    LineServer server("127.0.0.1", 0, handlers);
    server.run();
    std::deque<Player> many;
    for (std::size_t i = 0; i < connections; ++i)
        many.emplace_back(server.port(), 1);
    Player one(server.port(), 2);
    // All 31 connections must be open before the first line is sent, so that the lines compete
    // with each other and not with connections still being made.
    ASSERT_TRUE(eventually([&] { return open == connections + 1; }));
    for (Player& player : many)
        player.send_bytes("many\r\nmany\r\n");
    one.send_bytes("one\r\n");
    all_sent = true;
    const auto order = handled.wait_for(2 * connections + 1);
    // Of the 60 other lines, at most three may be handled before "one".
    EXPECT_LE(std::ranges::find(order, "one") - order.begin(), 3);
}

TEST(Lines, SlowWorkIsForgottenOnceItsConnectionIsBeingClosed)
{
    Inbox finished;
    std::atomic<int> arrived = 0;
    std::unique_ptr<LineServer> server;
    LineServer::Handlers handlers;
    // The slow part of both lines ends when the second has arrived. By then the connection of
    // "goes" is being closed, so what should follow its slow part must not run.
    handlers.line = [&](int connection, std::string line) {
        server->later(
            connection, [&] { eventually([&] { return arrived == 2; }); }, [&, line] { finished.add(line); });
        if (line == "goes") {
            server->send(connection, std::string(12 << 20, 'x')); // keeps it open, since nobody reads that
            server->close(connection);
        }
        // Counted last, so the work for "goes" cannot end before close() has been called.
        ++arrived;
    };
    server = std::make_unique<LineServer>("127.0.0.1", 0, handlers);
    server->run();
    Player first(server->port(), 1), second(server->port(), 2);
    first.send_bytes("goes\r\n");
    // Makes sure that "goes" is handled before "stays" is sent.
    ASSERT_TRUE(eventually([&] { return arrived == 1; }));
    second.send_bytes("stays\r\n");
    EXPECT_EQ(finished.wait_for(1), std::vector<std::string>{"stays"});
}

TEST(Lines, WorkThatWaitsForAConnectionIsForgottenTogetherWithIt)
{
    Inbox finished;
    std::atomic<long> kept = 0;
    std::unique_ptr<LineServer> server;
    LineServer::Handlers handlers;
    // The "slow" line is busy until kept is set. The other line queues work that shares ownership
    // of a string, drops its own connection and then counts the owners that are left.
    handlers.line = [&](int connection, std::string line) {
        if (line == "slow")
            return server->later(
                connection, [&] { eventually([&] { return kept != 0; }); }, [&, line] { finished.add(line); });
        const auto memory = std::make_shared<std::string>(line);
        server->later(connection, {}, [memory] {});
        server->later(
            connection, [memory] {}, [memory] {});
        server->drop(connection);
        // The handler still holds one reference itself, so this is at least 1 and also ends the
        // wait of "slow". More than 1 would mean that queued work survived the drop.
        kept = memory.use_count();
    };
    server = std::make_unique<LineServer>("127.0.0.1", 0, handlers);
    server->run();
    Player first(server->port(), 1), second(server->port(), 2);
    first.send_bytes("slow\r\n");
    second.send_bytes("leaves\r\n");
    EXPECT_EQ(finished.wait_for(1), std::vector<std::string>{"slow"});
    EXPECT_EQ(kept, 1) << "only the handler itself still has it";
}

TEST(Lines, ATooLongOneCostsItsSenderTheConnectionAndNobodyElseAnything)
{
    Inbox at_server;
    LineServer::Handlers handlers;
    handlers.line = [&](int, std::string line) { at_server.add(line); };
    // The last argument limits the length of a line; here it is 1000.
    LineServer server("127.0.0.1", 0, handlers, 1000);
    server.run();
    LineClient bad({}), good({});
    bad.connect("127.0.0.1", server.port());
    good.connect("127.0.0.1", server.port());
    ASSERT_TRUE(reaches(bad, LineClient::State::connected) && reaches(good, LineClient::State::connected));
    // 100 MiB without a line end, far more than the limit, so the connection has to end while the
    // sending is still going on or soon after.
    bad.send(std::string(100 << 20, 'x'));
    EXPECT_TRUE(reaches(bad, LineClient::State::closed));
    good.send("still here\r\n");
    EXPECT_EQ(at_server.wait_for(1), std::vector<std::string>{"still here"});
}

TEST(Lines, ManyBrokenConnectionsDoNotFillTheLog)
{
    std::atomic<int> ticks = 0;
    LineServer::Handlers handlers;
    handlers.tick = [&] { ++ticks; };
    LineServer server("127.0.0.1", 0, handlers, 10);
    // Cleared before run(), so the count at the end covers the whole life of the running server.
    clear_log();
    server.run();
    // Keeps breaking connections, with 23 characters against a limit of 10, until five ticks have
    // passed. However many that makes, one log line is expected.
    while (ticks < 5) {
        Player breaks(server.port());
        breaks.send_bytes("a line that is too long");
        EXPECT_TRUE(breaks.gone());
    }
    EXPECT_EQ(log_lines().size(), 1u);
}

TEST(Lines, MemoryIsTakenFromTheAddressThatUsesTheMostAndNotFromTheLongestAnswer)
{
    Inbox ended;
    std::atomic<bool> answered = false;
    std::unique_ptr<LineServer> server;
    LineServer::Handlers handlers;
    // The answer of 7 MiB is never read, so it remains the longest single item that is held for a
    // connection.
    handlers.line = [&](int connection, std::string) {
        server->send(connection, std::string(7 << 20, 'x')); // more than the system takes off its hands
        answered = true;
    };
    handlers.closed = [&](int connection) { ended.add(std::to_string(connection)); };
    server = std::make_unique<LineServer>("127.0.0.1", 0, handlers);
    server->run();
    Player one(server->port(), 2);
    one.send_bytes("a question\r\n");
    // The long answer must be in place before the others start to use memory.
    ASSERT_TRUE(eventually([&] { return bool(answered); }));
    std::deque<Player> many;
    // Twelve unfinished lines of 1 MiB come to 12 MiB for one address, against 7 MiB for the
    // other, though each alone is smaller.
    for (int i = 0; i < 12; ++i)
        many.emplace_back(server->port(), 1).send_bytes(std::string(1 << 20, 'x')); // half a line
    // The Player called one connected first, and its connection is taken to have the number 1. It
    // must not be the first to be closed.
    EXPECT_NE(ended.wait_for(1).front(), "1");
}

TEST(Lines, AConnectionSaysWhyItEndedAndCanBeMadeAgain)
{
    Inbox at_client;
    LineClient client([&](std::string line) { at_client.add(line); });
    // Text that is no address fails within the call, so the state can be read without waiting.
    client.connect("not an address", 1);
    EXPECT_EQ(client.state(), LineClient::State::closed);
    EXPECT_FALSE(client.problem().empty());

    // An address of its own, where nobody else takes the port while it is free.
    const std::string address = fmt::format("127.1.{}.{}", getpid() / 250 % 250, getpid() % 250 + 1);
    // Two servers take turns behind the same handlers. The pointer is set before each run(), so a
    // handler finds the server that is alive.
    LineServer* running = nullptr;
    LineServer::Handlers handlers;
    // Closing right after sending must still deliver the line.
    handlers.line = [&](int connection, std::string line) {
        running->send(connection, line);
        running->close(connection);
    };
    int port = 0;
    {
        LineServer server(address, 0, handlers);
        running = &server;
        server.run();
        port = server.port();
        client.connect(address, port);
        ASSERT_TRUE(reaches(client, LineClient::State::connected));
        client.send("bye\r\n");
        EXPECT_EQ(at_client.wait_for(1), std::vector<std::string>{"bye"});
        EXPECT_TRUE(reaches(client, LineClient::State::closed));
        // An orderly end by the server is no problem to report, unlike the failed connect below,
        // where nobody listens any more.
        EXPECT_EQ(client.problem(), "");
    }
    client.connect(address, port);
    EXPECT_TRUE(reaches(client, LineClient::State::closed));
    EXPECT_NE(client.problem(), "");

    // Takes the port again soon after the first server has gone. While this one holds it, a
    // further server on the same port must throw from its constructor.
    LineServer again(address, port, handlers);
    running = &again;
    again.run();
    EXPECT_THROW(LineServer(address, port, handlers), std::runtime_error);
    client.connect(address, port);
    ASSERT_TRUE(reaches(client, LineClient::State::connected));
    client.send("hello\r\n");
    // The inbox still holds "bye", so "hello" is the second line.
    EXPECT_EQ(at_client.wait_for(2).back(), "hello");
}

} // namespace
