/*
 * Ties two objects to each other: `Hall` handles what arrives, and `LineServer` carries it over
 * the socket. The constructor fills in missing options, builds the hall, then the line server, and
 * calls `run` last. Lines then reach the hall through the handlers, and it answers through the
 * `Hall::Line` callbacks.
 */
#include "server/server.h"

#include "engine/lines.h"
#include "engine/log.h"
#include "net/typed_text.h"
#include "server/hall.h"

#include <fstream>
#include <malloc.h>

namespace {

constexpr std::size_t longest_request = 64 << 10; // twice the longest match, since JSON may need more for a text

// Writes a phone's login code to a file, for whoever runs the server to pass on. The log would show it to too many people.
void write_code_down(const std::string& folder, const std::string& phone, const std::string& code)
{
    std::string path = folder + "/phone-codes.txt";
    std::ofstream file(path, std::ios::app);
    keep_private(path);
    // `std::endl` flushes, so a failed write shows in this condition, as does a file that did not
    // open.
    if (!(file << phone << ' ' << code << std::endl))
        throw std::runtime_error(path + " cannot be written");
}

} // namespace

engine::List<std::string> gift_codes(const engine::Settings& settings)
{
    const std::string text = settings.text("gift-codes");
    const auto codes = settings.list("gift-codes");
    const auto is_code = [](const std::string& code) {
        const int length = engine::utf16_length(code);
        return 最短兑换码 <= length && length <= 兑换码框字数;
    };
    // With "A,,B", two commas call for three codes: a list without the empty entry fails the
    // count, and one that keeps it fails the length.
    if (!text.empty() && (codes.size() != std::ranges::count(text, ',') + 1 || !std::ranges::all_of(codes, is_code)))
        engine::log_warning(
            "--gift-codes needs codes of 8 to 30 letters, separated by commas: the game takes no others, and after an "
            "empty one, the codes stand for the wrong gifts");
    return codes;
}

void keep_memory_in_reserve()
{
    constexpr int reserve = 8 << 20;
    mallopt(M_TOP_PAD, reserve);
    // A block from this size up gets its own mapping, which goes back to the system as soon as it
    // is freed.
    mallopt(M_MMAP_THRESHOLD, reserve);
    mallopt(M_TRIM_THRESHOLD, 4 * reserve);
}

struct GameServer::Implementation {
    std::unique_ptr<Hall> hall;
    std::unique_ptr<engine::LineServer> lines; // all calls to `Hall` come from its thread
};

GameServer::GameServer(ServerOptions options) : implementation_(std::make_unique<Implementation>())
{
    auto& self = *implementation_;
    if (!options.now)
        options.now = engine::device_clock;
    if (!options.send_code)
        options.send_code = std::bind_front(write_code_down, options.folder);
    // The callbacks use `self.lines`, which is still null here, so the hall must not call them
    // before the line server is made.
    self.hall = std::make_unique<Hall>(options,
        Hall::Line{
            .send = [&self](int connection, std::string_view line) { self.lines->send(connection, line); },
            .close = [&self](int connection) { self.lines->close(connection); },
            .drop = [&self](int connection) { self.lines->drop(connection); },
            .later = [&self](int connection, Hall::Work slow_work,
                         Hall::Work then) { self.lines->later(connection, std::move(slow_work), std::move(then)); },
        });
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

// Stops the lines while the hall still exists, since their handlers hold a reference to it.
GameServer::~GameServer() { implementation_->lines->stop(); }

// Asks the line server, not the options, where 0 stands for a free port.
int GameServer::port() const { return implementation_->lines->port(); }
