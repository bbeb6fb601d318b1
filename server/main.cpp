// game-server: the game's server for several players.

#include "engine/log.h"
#include "engine/record.h"
#include "engine/settings.h"
#include "server/server.h"

#include <csignal>
#include <cstdio>
#include <filesystem>

namespace {

// Admins are named by their account numbers, because anybody may take a name that is free.
engine::List<int> account_numbers(const engine::List<std::string>& texts)
{
    // An empty list gives no admins. A text that does not read as a number throws, and since this
    // is called while the server's options are put together inside `main`'s try, the start ends
    // with that message and exit code 1.
    engine::List<int> numbers;
    for (const std::string& text : texts)
        if (int number = 0; engine::read_json(text, number))
            numbers.add(number);
        else
            throw std::runtime_error("\"" + text + "\" is no account number");
    return numbers;
}

} // namespace

// Exit codes: 0 after a signal or for help, 2 for unusable arguments or settings, 1 when an
// exception ends the start or the run.
int main(int count, char** arguments)
{
    engine::Settings settings({
        {"port", "NUMBER", "where players connect; 8889 unless given"},
        {"address", "IP", "of the network to listen on; only this machine unless given, 0.0.0.0 for all"},
        {"data", "DIR", "where accounts and match records are kept; server-data unless given"},
        {"settings", "FILE", "more settings, one `name = value` a line"},
        {"admins", "NUMBERS", "accounts that may close all rooms, separated by commas"},
        {"gift-codes", "CODES", "the codes of gift 1 to 5, of 8 to 30 letters, separated by commas"},
        {"privileged-names", "NAMES", "players with one more hero card, separated by commas; nobody else can take these names"},
        {"third-frame-names", "NAMES", "players to whom the games give the third avatar frame; nobody else can take these names"},
        {"help", "", "prints this"},
    });
    bool read = settings.read_arguments(count, arguments);
    // The file is looked at after the arguments because they name it, and not at all if they were
    // already wrong.
    if (const std::string file = settings.text("settings"); read && !file.empty()) {
        if (!std::filesystem::exists(file)) {
            std::fprintf(stderr, "There is no file %s\n", file.c_str());
            return 2;
        }
        read = settings.read_file(file);
    }
    // Help that was asked for goes to stdout with code 0. After a mistake the same text goes to
    // stderr with code 2, below the problem and a blank line.
    if (!read || settings.on("help")) {
        std::fprintf(read ? stdout : stderr, "%s%sgame-server [options]\n%s", settings.problem().c_str(), read ? "" : "\n",
            settings.help().c_str());
        return read ? 0 : 2;
    }

    std::signal(SIGPIPE, SIG_IGN); // whoever reads its output may go

    // Both signals are blocked and collected by `sigwait` below. Their default action would end
    // the process on the spot, without running the destructor of `server`.
    sigset_t ends;
    sigemptyset(&ends);
    for (int signal : {SIGINT, SIGTERM})
        sigaddset(&ends, signal);
    pthread_sigmask(SIG_BLOCK, &ends, nullptr); // before the server starts its thread, which inherits this

    keep_memory_in_reserve();
    engine::print_log_from(engine::Level::info);
    try {
        // Lives inside the try block, so that it is destroyed when the wait ends, and an exception
        // from its constructor is reported below.
        GameServer server({
            .address = settings.text("address", "127.0.0.1"),
            .port = settings.number("port", 8889),
            .folder = settings.text("data", "server-data"),
            .admins = account_numbers(settings.list("admins")),
            .gift_codes = gift_codes(settings),
            .privileged_names = settings.list("privileged-names"),
            .third_frame_names = settings.list("third-frame-names"),
        });
        std::printf("Listening on port %d\n", server.port());
        // Output to a pipe or file is buffered, and the next step blocks until the end, so without
        // this a waiting script would not see the line.
        std::fflush(stdout);
        int signal = 0;
        // The main thread does nothing else from here on. Once SIGINT or SIGTERM arrives, the
        // block ends, `server` is destroyed and `main` returns 0.
        sigwait(&ends, &signal);
    } catch (const std::exception& problem) {
        std::fprintf(stderr, "%s\n", problem.what());
        return 1;
    }
}
