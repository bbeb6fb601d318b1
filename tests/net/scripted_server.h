/*
 * Runs a line server on a loopback port in the test's own process, and steps a world by whole
 * frames until a condition holds. What the game sends is recorded by the server's handlers; what
 * the test wants sent waits in a queue that the tick handler empties. One mutex guards both, and
 * the getters hand out copies. Make the server before the game connects, since its constructor is
 * what points the game at the port.
 */
#pragma once
// A server whose every answer the test decides, and a game that talks to it.

#include "engine/lines.h"
#include "engine/log.h"
#include "engine/world.h"
#include "scene/scene.h"
#include "tests/eventually.h"
#include "tests/server/player.h"

#include <condition_variable>
#include <mutex>

// The game's time stands still while a line is on its way, so that a busy machine changes nothing. False after two minutes of it.
template <class Condition>
bool run_game_until(engine::World& world, Condition holds)
{
    const engine::LineClient& line = world.root().find<KX_client>()->线路();
    // 7200 frames of 1/60 s make the two minutes. The condition is looked at before each frame, so
    // one that holds already costs no frame.
    for (int frames = 0; frames < 120 * 60; ++frames) {
        if (!eventually([&] { return line.is_quiet(); }))
            return false;
        if (holds())
            return true;
        world.frame(1.0 / 60);
    }
    return false;
}

inline bool logged(std::string_view text)
{
    return std::ranges::any_of(
        engine::log_lines(), [&](const engine::LogLine& line) { return line.text.find(text) != line.text.npos; });
}

inline void run_game(engine::World& world, double seconds)
{
    const double end = engine::real_now() + seconds;
    // The end is measured on the real clock, while each frame still advances the game by 1/60 s.
    run_game_until(world, [&] { return engine::real_now() >= end; });
}

class ScriptedServer {
public:
    ScriptedServer()
    {
        engine::LineServer::Handlers handlers;
        handlers.line = [this](int connection, std::string line) {
            std::lock_guard lock(mutex_);
            lines_.push_back(line);
            connection_ = connection;
            消息 request;
            // Such a line lands in both lists if its JSON can be read; any other line only in
            // lines_.
            if (line.starts_with("Xx ") && engine::read_json(line.substr(3), request))
                requests_.push_back(request);
        };
        handlers.opened = [this](int, const std::string&) {
            std::lock_guard lock(mutex_);
            ++connections_;
        };
        handlers.tick = [this] {
            std::lock_guard lock(mutex_);
            // Emptying answers_ is what answer_lines() waits for; the mutex is held until every
            // line has been handed to send().
            for (const auto& line : std::exchange(answers_, {}))
                server_->send(connection_, line);
            sent_.notify_all();
        };
        server_ = std::make_unique<engine::LineServer>("127.0.0.1", 0, handlers);
        server_->run();
        use_server(server_->port());
    }
    ~ScriptedServer() { server_->stop(); }

    // To whoever spoke last. They are on their way when this returns.
    void answer_lines(std::vector<std::string> lines)
    {
        std::unique_lock lock(mutex_);
        answers_ = std::move(lines);
        // The wait gives up the mutex, so that the tick can take it. It has no time limit.
        sent_.wait(lock, [this] { return answers_.empty(); });
    }
    void answer(const 消息& reply) { answer_lines({engine::write_json(reply)}); }

    std::vector<消息> requests()
    {
        std::lock_guard lock(mutex_);
        return requests_;
    }
    int count(std::string_view kind)
    {
        // requests() locks by itself; holding the mutex here as well would lock it twice.
        auto all = requests();
        return int(std::count_if(all.begin(), all.end(), [&](const 消息& one) { return one.lx == kind; }));
    }
    std::vector<std::string> lines()
    {
        std::lock_guard lock(mutex_);
        return lines_;
    }
    int connections()
    {
        std::lock_guard lock(mutex_);
        return connections_;
    }

private:
    std::mutex mutex_;
    std::condition_variable sent_;
    std::vector<std::string> lines_, answers_;
    std::vector<消息> requests_;
    int connection_ = 0, connections_ = 0;
    std::unique_ptr<engine::LineServer> server_;
};
