#pragma once
// A server whose every answer the test decides, and a game that talks to it.

#include "engine/lines.h"
#include "engine/settings.h"
#include "engine/world.h"
#include "net/messages.h"
#include "scene/scene.h"

#include <chrono>
#include <mutex>
#include <thread>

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
            if (line.starts_with("Xx ") && engine::read_json(line.substr(3), request))
                requests_.push_back(request);
        };
        handlers.opened = [this](int, const std::string&) {
            std::lock_guard lock(mutex_);
            ++connections_;
        };
        handlers.tick = [this] {
            std::lock_guard lock(mutex_);
            for (const auto& line : std::exchange(answers_, {}))
                server_->send(connection_, line);
        };
        server_ = std::make_unique<engine::LineServer>("127.0.0.1", 0, handlers);
        server_->run();
        engine::settings().set("server", "127.0.0.1");
        engine::settings().set("port", std::to_string(server_->port()));
    }
    ~ScriptedServer()
    {
        server_->stop();
        engine::settings().set("server", "");
    }

    // To whoever spoke last.
    void answer_line(std::string line)
    {
        std::lock_guard lock(mutex_);
        answers_.push_back(std::move(line));
    }
    void answer(const 消息& reply) { answer_line(engine::write_json(reply)); }

    std::vector<消息> requests()
    {
        std::lock_guard lock(mutex_);
        return requests_;
    }
    int count(std::string_view kind)
    {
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
    std::vector<std::string> lines_, answers_;
    std::vector<消息> requests_;
    int connection_ = 0, connections_ = 0;
    std::unique_ptr<engine::LineServer> server_;
};

// The game runs faster than the socket; between its frames it gives it a moment.
template <class Condition>
bool run_game_until(engine::World& world, Condition holds, double real_seconds = 60)
{
    auto end = std::chrono::steady_clock::now() + std::chrono::duration<double>(real_seconds);
    while (!holds()) {
        if (std::chrono::steady_clock::now() > end)
            return false;
        world.frame(1.0 / 60);
        std::this_thread::sleep_for(std::chrono::microseconds(100));
    }
    return true;
}
