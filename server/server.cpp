#include "server/server.h"

#include "engine/lines.h"
#include "engine/log.h"
#include "server/hall.h"

#include <ctime>

namespace {

constexpr std::size_t longest_request = 1 << 20;

engine::Date device_clock()
{
    std::time_t moment = std::time(nullptr);
    std::tm t{};
    localtime_r(&moment, &t);
    return {t.tm_year + 1900, t.tm_mon + 1, t.tm_mday, t.tm_hour, t.tm_min, t.tm_sec, (t.tm_wday + 6) % 7};
}

} // namespace

struct GameServer::Implementation {
    std::unique_ptr<Hall> hall;
    std::unique_ptr<engine::LineServer> lines; // its thread runs the hall
};

GameServer::GameServer(ServerOptions options) : implementation_(std::make_unique<Implementation>())
{
    auto& self = *implementation_;
    if (!options.now)
        options.now = device_clock;
    if (!options.send_code)
        options.send_code = [](const std::string& phone, const std::string& code) {
            engine::log("Code for " + phone + ": " + code);
        };
    self.hall = std::make_unique<Hall>(options,
        Hall::Line{[&self](int connection, std::string_view line) { self.lines->send(connection, line); },
            [&self](int connection) { self.lines->close(connection); }});
    Hall& hall = *self.hall;
    self.lines = std::make_unique<engine::LineServer>(options.address, options.port,
        engine::LineServer::Handlers{
            .opened = [&hall](int connection, const std::string& address) { hall.opened(connection, address); },
            .line = [&hall](int connection, std::string line) { hall.received(connection, line); },
            .closed = [&hall](int connection) { hall.closed(connection); },
            .tick = [&hall] { hall.tick(); },
        },
        longest_request);
    self.lines->run();
}

GameServer::~GameServer() { implementation_->lines->stop(); }

int GameServer::port() const { return implementation_->lines->port(); }
