/*
 * Measures what the engine costs without drawing: one frame of a crowded world, with the
 * allocations it makes, and one start and stop of a coroutine.
 */
#include "bench/allocations.h"
#include "engine/engine.h"

#include <benchmark/benchmark.h>

using namespace engine;

namespace {

class Sleeper : public Node {
public:
    using Node::Node;
    Routine sleep()
    {
        for (;;)
            co_await wait(3);
    }
    Routine blink() { co_await wait(0.5); }
};

void FrameWithoutAWindow(benchmark::State& state)
{
    World world;
    SkeletonData hero{.name = "hero", .clips = {{"idle", 1, {{"step", 0.5f, 1}}}}};
    Node& scene = world.create<Node>("scene");
    for (int group = 0; group < 200; ++group) {
        Node& page = scene.spawn<Node>("group");
        for (int i = 0; i < 99; ++i)
            page.spawn<Text>("label");
        page.spawn<Sleeper>("sleeper").start(&Sleeper::sleep);
    }
    // The remainder picks the group and the quotient the child, so no label gets two tweens: i =
    // 450 moves child 2 of group 50. The skeletons are spawned later because they would join the
    // same list of children.
    for (int i = 0; i < 500; ++i)
        tween(*scene.children[i % 200]->children[i / 200]).move({100, 100}, 1).yoyo();
    for (int i = 0; i < 40; ++i) {
        auto& skeleton = scene.spawn<Skeleton>("hero");
        skeleton.data = &hero;
        skeleton.play("idle", true);
    }
    // Whatever the first steps allocate is over before the count is taken, so the average covers
    // the measured frames only.
    world.run(5);
    long before = allocations();
    for (auto _ : state)
        world.frame(1.0 / 60);
    state.counters["allocations"] = double(allocations() - before) / double(state.iterations());
}
BENCHMARK(FrameWithoutAWindow)->Unit(benchmark::kMicrosecond);

void StartARoutine(benchmark::State& state)
{
    World world;
    auto& sleeper = world.create<Sleeper>("sleeper");
    for (auto _ : state) {
        sleeper.start(&Sleeper::blink);
        sleeper.stop(&Sleeper::blink);
    }
}
BENCHMARK(StartARoutine);

} // namespace
