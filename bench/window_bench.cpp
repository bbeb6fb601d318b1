// What a frame costs on one core, from the world's step to the finished picture, while the real game is played by pointer.

#include "app/auto_player.h"
#include "bench/memory.h"
#include "engine/layout.h"
#include "engine/save_file.h"
#include "engine/settings.h"
#include "server/server.h"
#include "ui_text/language.h"

#include <benchmark/benchmark.h>

#include <filesystem>
#include <set>
#include <unistd.h>

namespace {

double thread_milliseconds()
{
    timespec time;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}

// The game with its server and a picture of the benchmark's size, at 60 frames a second.
class DrawnGame {
public:
    explicit DrawnGame(const benchmark::State& state) : canvas_(int(state.range(0)), int(state.range(1)))
    {
        forget_peak_memory();
        window::LivePictures::painted_word = 场景文字;
        engine::set_save_folder(folder_ + "/saves");
        engine::settings().set("server", "127.0.0.1");
        engine::settings().set("port", std::to_string(server_.port()));
        engine::seed_random(seed);
        scene = &world_.create<Scene>("场景");
        hand.emplace(*scene, [this](double seconds) { frame(seconds / 2), frame(seconds / 2); });
        view_.draw_in_real_time();
        view_.draw(*scene, 0);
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
        state.counters["copy_ms"] = copy_time();
    }

    Scene* scene = nullptr;
    std::optional<Hand> hand;
    bool draws = true;

private:
    void frame(double seconds)
    {
        const double begin = thread_milliseconds();
        world_.frame(seconds);
        if (!draws || seconds == 0)
            return;
        view_.draw(*scene, engine::now());
        times_.push_back(thread_milliseconds() - begin);
    }

    // One copy of the whole picture: the yardstick between machines.
    double copy_time() const
    {
        constexpr int copies = 100;
        window::Canvas other = canvas_;
        const double begin = thread_milliseconds();
        for (int i = 0; i < copies; ++i) {
            other = canvas_;
            benchmark::DoNotOptimize(other.row(0));
        }
        return (thread_milliseconds() - begin) / copies;
    }

    static constexpr int seed = 8;
    const std::string folder_ = std::filesystem::temp_directory_path() / ("frames" + std::to_string(getpid()));
    GameServer server_{{.port = 0, .folder = folder_ + "/server", .seed = seed, .quick_passwords = true}};
    engine::World world_;
    window::Canvas canvas_;
    window::SceneView view_{canvas_};
    std::vector<double> times_;
};

void FramesOfAMatch(benchmark::State& state)
{
    DrawnGame game(state);
    AutoPlayer player(*game.scene, *game.hand);
    player.after_round = [&match = game.scene->governor] { // whatever their luck, two players reach the late fights
        for (int slot : {0, 1})
            if (match.当前战斗回合数 < 15)
                match.战况(slot).当前玩家生命值 = 20;
    };
    for (auto _ : state)
        if (!player.play_match())
            state.SkipWithError(player.problem.c_str());
    game.report(state);
    state.counters["rounds"] = game.scene->governor.当前战斗回合数;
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
