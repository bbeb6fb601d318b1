// How long a frame takes, from the world's step to the picture on the screen, while the real game is played by pointer: in its
// real window, with its sound and its server, on devices that nobody sees or hears. Run it on a machine that does nothing else.

#include "app/auto_player.h"
#include "bench/memory.h"
#include "engine/layout.h"
#include "engine/save_file.h"
#include "tests/server/player.h"
#include "ui_text/language.h"
#include "window/window.h"

#include <benchmark/benchmark.h>

#include <chrono>
#include <filesystem>
#include <set>
#include <unistd.h>

namespace {

using Clock = std::chrono::steady_clock;

double milliseconds_since(Clock::time_point begin)
{
    return std::chrono::duration<double, std::milli>(Clock::now() - begin).count();
}

// The game with its server and a window of the benchmark's size, at 60 frames a second.
class DrawnGame {
public:
    explicit DrawnGame(const benchmark::State& state) : window_(int(state.range(0)), int(state.range(1)), "Benchmark")
    {
        forget_peak_memory();
        window::LivePictures::painted_word = 场景文字;
        engine::set_save_folder(folder_ + "/saves");
        use_server(server_.port());
        engine::seed_random(seed);
        scene = &world_.create<Scene>("场景");
        hand.emplace(*scene, [this](double seconds) { frame(seconds / 2), frame(seconds / 2); });
        window_.draw(*scene, 0);
    }
    ~DrawnGame() { std::filesystem::remove_all(folder_); }

    void report(benchmark::State& state)
    {
        std::ranges::sort(times_);
        state.counters["frames"] = double(times_.size());
        state.counters["median_ms"] = times_[times_.size() / 2];
        state.counters["p99_ms"] = times_[times_.size() * 99 / 100];
        state.counters["worst_ms"] = times_.back();
        state.counters["peak_MB"] = peak_megabytes();
    }

    Scene* scene = nullptr;
    std::optional<Hand> hand;
    bool draws = true;

private:
    void frame(double seconds)
    {
        const auto begin = Clock::now();
        world_.frame(seconds);
        if (!draws || seconds == 0)
            return;
        window_.draw(*scene, engine::now());
        times_.push_back(milliseconds_since(begin));
    }

    static constexpr int seed = 8;
    const std::string folder_ = std::filesystem::temp_directory_path() / ("frames" + std::to_string(getpid()));
    GameServer server_{{.port = 0, .folder = folder_ + "/server", .seed = seed, .spares_memory = true}};
    engine::World world_;
    window::Window window_;
    std::vector<double> times_;
};

void FramesOfAMatch(benchmark::State& state)
{
    DrawnGame game(state);
    AutoPlayer player(*game.scene, *game.hand);
    int rounds = 0; // the lobby forgets them
    player.after_round = [&, &match = game.scene->governor] {
        rounds = match.当前战斗回合数;
        for (int slot : {0, 1}) // whatever their luck, two players reach the late fights
            if (rounds < 15)
                match.战况(slot).当前玩家生命值 = 20;
    };
    for (auto _ : state)
        if (!player.play_match())
            state.SkipWithError(player.problem.c_str());
    game.report(state);
    state.counters["rounds"] = rounds;
}

// What is in reach and was pressed least often; a list's cells count as a few controls.
engine::Node* least_known(Hand& hand, std::map<std::string, int>& presses, const std::set<const engine::Node*>& avoided)
{
    constexpr int cells_of_a_kind = 6;
    std::map<std::string, int> cells;
    engine::Node* least = nullptr;
    for (const window::Sheet& sheet : hand.look().sheets)
        for (const window::Touchable& area : sheet.touchables)
            if (area.kind == window::Touchable::control && !avoided.contains(area.node) && hand.spot_of(*area.node)
                && ++cells[engine::layout_key(*area.node)] <= cells_of_a_kind
                && (!least || presses[name_of(*area.node)] <= presses[name_of(*least)]))
                least = area.handler;
    return least;
}

// After a first match, a curious player opens whatever the lobby has, one press every two seconds.
void FramesOfTheLobby(benchmark::State& state)
{
    DrawnGame game(state);
    Scene& scene = *game.scene;
    AutoPlayer player(scene, *game.hand);
    game.draws = false;
    if (!player.play_match())
        state.SkipWithError(player.problem.c_str());
    game.draws = true;
    const auto& challenge = *scene.find<VKR_08_NEW擂台数据_战斗控制>();
    const std::set<const engine::Node*> ways_out{
        &scene.lobby.匹配排位选择.开始按钮, &challenge.擂台战斗按钮, &challenge.天梯战斗按钮};
    std::map<std::string, int> presses;
    for (auto _ : state)
        for (int turn = 0; turn < 600; ++turn) {
            if (engine::Node* control = least_known(*game.hand, presses, ways_out)) {
                ++presses[name_of(*control)];
                game.hand->press(*control);
            }
            game.hand->wait(2);
        }
    game.report(state);
    state.counters["controls"] = double(presses.size());
}

void sizes(benchmark::internal::Benchmark* frames)
{
    frames->Args({1280, 720})->Args({1920, 1080})->Args({3840, 2160})->Iterations(1)->Unit(benchmark::kSecond);
}
BENCHMARK(FramesOfAMatch)->Apply(sizes);
BENCHMARK(FramesOfTheLobby)->Apply(sizes);

} // namespace
