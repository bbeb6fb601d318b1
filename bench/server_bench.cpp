// What the others feel of a crowd, of a long history and of an attack. Times are those that a player waits, over the socket.

#include "bench/memory.h"
#include "server/database.h"
#include "server/server.h"
#include "tests/server/player.h"

#include <benchmark/benchmark.h>

#include <atomic>
#include <deque>
#include <sys/resource.h>
#include <thread>

namespace {

using Clock = std::chrono::steady_clock;

constexpr const char* save_identifier = R"(["账号","当前存档标识符","","","12345"])";

// As `game-server` runs it.
GameServer open(const ServerFolder& folder)
{
    keep_memory_in_reserve();
    // Port 0 lets the system pick a free port, which the players then learn from port().
    return GameServer({.port = 0, .folder = folder.path, .seed = 1});
}

// A server with real password hashes, and a player who is logged in.
struct WatchedServer {
    // The order of these three members matters: the folder must exist before the server opens it,
    // and the watcher needs the server's port. Destruction runs the other way, so the watcher
    // hangs up first and the folder goes last.
    ServerFolder folder;
    GameServer server = open(folder);
    Player watcher{server.port()};

    WatchedServer()
    {
        // Raises the soft limit on open files to the hard one, which needs no privileges. A
        // thousand connections with both ends in this process take 2000 descriptors.
        rlimit files{};
        getrlimit(RLIMIT_NOFILE, &files);
        files.rlim_cur = files.rlim_max;
        setrlimit(RLIMIT_NOFILE, &files);
        watcher.log_in("watcher");
    }

    // Milliseconds of the slowest answer that the watcher gets while `crowd` runs.
    double longest_wait_during(const std::function<void()>& crowd)
    {
        // Declared before the thread that sets it, so it outlives that thread: the jthread joins
        // when it is destroyed, also when the loop below throws.
        std::atomic<bool> done = false;
        std::jthread others([&] {
            crowd();
            done = true;
        });
        std::chrono::duration<double, std::milli> longest{};
        // The flag is looked at only between two questions, so an answer still pending when the
        // crowd finishes is measured too.
        while (!done) {
            auto asked = Clock::now();
            if (watcher.ask("Vkr_JQPM", "\"\"", "Vkr_JQPM_FH") != "[]")
                throw std::runtime_error("the watcher lost its connection");
            // std::max needs both arguments in one type, so the clock's own duration is converted
            // to fractional milliseconds.
            longest = std::max<decltype(longest)>(longest, Clock::now() - asked);
            std::this_thread::sleep_for(std::chrono::milliseconds(5));
        }
        return longest.count();
    }
};

std::string repeated(const std::string& text, int times)
{
    std::string all;
    while (times-- > 0)
        all += text;
    return all;
}

void ServerWhileAHundredLogIn(benchmark::State& state)
{
    WatchedServer hall;
    for (auto _ : state)
        state.counters["longest_wait_ms"] = hall.longest_wait_during([&] {
            // A deque leaves its elements in place as it grows, so the open connections never have
            // to be moved.
            std::deque<Player> crowd;
            for (int i = 0; i < 100; ++i)
                crowd.emplace_back(hall.server.port()).say("zhzc", 账户密码{"player" + std::to_string(i), "secret1"});
            // Answers are read only after all hundred logins have been sent, so the server has
            // them to deal with together.
            for (Player& player : crowd)
                if (player.next().value().lx != "zhmm")
                    throw std::runtime_error("a login was refused");
        });
}
// The work happens on other threads, which the CPU time of the benchmark's own thread would miss.
BENCHMARK(ServerWhileAHundredLogIn)->Iterations(1)->UseRealTime()->Unit(benchmark::kMillisecond);

// 100,000 matches of 10,000 players, each as long as the server's own.
void ServerStartsAMatchAmongManyStored(benchmark::State& state)
{
    ServerFolder folder;
    // This server is gone again at the end of the statement. It leaves the database file behind,
    // and the insert below takes its content from record 1 there.
    open(folder);
    {
        // The inner block closes this connection before the next server opens the same file.
        Database database(folder.path + "/server.db");
        // Accounts 100 to 10099 get ten records each. 7919 and 8000 share no factor, so the points
        // run through all values from 0 to 7999 before one repeats: i = 1 gives 7919, i = 2 gives
        // 7838.
        database.run(
            "WITH RECURSIVE n(i) AS (SELECT 0 UNION ALL SELECT i + 1 FROM n WHERE i < 99999) "
            "INSERT INTO records (account, day, hero, place, points, mouse, content) "
            "SELECT 100 + i % 10000, 20260101, 1, 1, i * 7919 % 8000, 0, (SELECT content FROM records WHERE id = 1) FROM n");
        database.run("DELETE FROM newest_records"); // the next start fills it anew
    }
    GameServer server = open(folder);
    Player player(server.port());
    player.log_in("player1");
    for (auto _ : state) {
        // Only the start of the match is timed; the upload and the pick that precede it are not.
        state.PauseTiming();
        player.ask("Vkr_XinXiChuanShu", engine::write_json(finished_match(4)));
        player.ask("Vkr_GX_TongYi_int", save_identifier); // as the hero pick does
        state.ResumeTiming();
        benchmark::DoNotOptimize(player.begin_match());
    }
}
BENCHMARK(ServerStartsAMatchAmongManyStored)->Iterations(200)->UseRealTime()->Unit(benchmark::kMillisecond);

// What one connection can send, each in one piece and without ever reading an answer.
std::vector<std::string> floods(int account)
{
    std::string name = Player::line("CL", engine::write_json(engine::List<int>{account, -1}));
    std::string start = Player::line("Vkr_KaiShiLiuPai", "[0,1,2,3,4,5,6,7,0,1000,1,0]");
    std::string upload = Player::line("Vkr_XinXiChuanShu", engine::write_json(finished_match(1)));
    // 60,001 numbers in 120,003 characters.
    std::string long_list = "[" + repeated("1,", 60000) + "1]";
    // The first two hold the same requests and differ in whether the name comes before or after
    // them. The last two are no requests at all, just 122,880 and 1,048,576 equal characters.
    return {
        name + repeated(start, 2000),
        repeated(start, 2000) + name,
        name + repeated(Player::line("Vkr_GX_TongYi_int", save_identifier) + upload, 1000),
        name + repeated(Player::line("Vkr_WanJiaPaiMing", "15") + Player::line("Vkr_LT_SJ", "\"\""), 1000),
        name + repeated(Player::line("Vkr_SJJL", long_list), 20),
        repeated(Player::line("Vkr_SJJL", long_list), 2),
        repeated(Player::line("zhzc", R"({"zh":"flooder","mm":"secret1"})"), 150),
        repeated(Player::line("unknown", ""), 50000),
        std::string(120 << 10, 'x'),
        std::string(1 << 20, 'x'),
    };
}

void ServerUnderOneHostileConnection(benchmark::State& state)
{
    WatchedServer hall;
    auto all = floods(Player(hall.server.port(), 1).log_in("villain").ID);
    for (auto _ : state)
        state.counters["longest_wait_ms"] = hall.longest_wait_during([&] {
            // The ten floods come one after another, each over a new connection that stays open
            // for a second with its answers unread, so a run takes at least ten seconds.
            for (const std::string& flood : all) {
                Player villain(hall.server.port(), 1);
                villain.send_bytes(flood);
                std::this_thread::sleep_for(std::chrono::seconds(1));
            }
        });
}
BENCHMARK(ServerUnderOneHostileConnection)->Iterations(1)->UseRealTime()->Unit(benchmark::kMillisecond);

void ServerUnderAThousandHostileConnections(benchmark::State& state)
{
    // Must come before the server opens, so that the peak includes what this server takes.
    forget_peak_memory();
    WatchedServer hall;
    auto all = floods(Player(hall.server.port(), 1).log_in("villain").ID);
    for (auto _ : state)
        state.counters["longest_wait_ms"] = hall.longest_wait_during([&] {
            std::deque<Player> villains;
            // The remainder deals each of the ten floods to a hundred connections. MSG_DONTWAIT
            // sends what the socket takes at once, because a blocking send to one full connection
            // would hold up all that follow.
            for (std::size_t i = 0; i < 1000; ++i)
                villains.emplace_back(hall.server.port(), 1).send_bytes(all[i % all.size()], MSG_DONTWAIT);
            // The deque keeps all thousand connections open together for this time.
            std::this_thread::sleep_for(std::chrono::seconds(10));
        });
    state.counters["peak_MB"] = peak_megabytes(); // the attackers' included
}
BENCHMARK(ServerUnderAThousandHostileConnections)->Iterations(1)->UseRealTime()->Unit(benchmark::kMillisecond);

} // namespace
