/*
 * Checks everything that depends on game time: routines, repeated calls, tweens, typed text,
 * skeleton events and transitions. A Clock node offers small routines that note what happened and
 * when, while world.run() moves time on in frames whose length some tests choose. The common
 * thread is that moments are computed exactly and not rounded to the frame in which they are
 * noticed, so the expected times hold for coarse frames too.
 */
#include "engine/engine.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

class Clock : public Node {
public:
    using Node::Node;

    std::vector<std::string> events;
    std::vector<double> times;
    int ticks = 0;

    Routine say(std::string what, double first, double second)
    {
        co_await wait(first);
        events.push_back(what + "1");
        co_await wait(second);
        events.push_back(what + "2");
    }
    // Notes the time once, after the last wait, so an error in the single waits would add up and
    // show.
    Routine count_down(int count, double period)
    {
        for (int i = 0; i < count; ++i)
            co_await wait(period);
        times.push_back(now());
    }
    // stop() does not cut the routine off where it stands. It runs on to its next co_await and
    // ends there, so the first event is noted and "never" is not.
    Routine stop_myself()
    {
        co_await wait(0.1);
        stop(&Clock::stop_myself);
        events.push_back("finished the section");
        co_await wait(0.1);
        events.push_back("never");
    }
    Routine inner()
    {
        co_await wait(1);
        events.push_back("inner");
    }
    Routine outer()
    {
        co_await inner();
        co_await wait(1);
        events.push_back("outer at " + std::to_string(int(now())));
    }
    // Reads past the end of an empty list, so that an exception leaves the routine.
    Routine fails()
    {
        co_await wait(0.1);
        List<int> none;
        events.push_back(std::to_string(none[3]));
    }
    Routine waits_for_ticks()
    {
        co_await until([this] { return ticks >= 3; });
        events.push_back("three ticks");
    }
    void tick()
    {
        ++ticks;
        times.push_back(now());
    }
};

// The order of the members matters: the clock is created in the world, so the world has to be
// there first.
struct Time : testing::Test {
    World world;
    Clock& clock = world.create<Clock>("clock");
    double times_end = 0;
};

TEST_F(Time, SumsOfWaitsAreExactHoweverTheFramesFall)
{
    // 50 waits of 0.9 make 45 for each frame length. If a wait began at the frame that noticed the
    // end of the last one, frames of 2 seconds would stretch the sum to 100 and the run would end
    // too early.
    for (double step : {1.0 / 60, 1.0 / 7, 0.033, 2.0}) {
        clock.times.clear();
        // Time goes on from one frame length to the next, hence the difference.
        double begun = now();
        clock.start(&Clock::count_down, 50, 0.9);
        world.run(50, step);
        ASSERT_EQ(clock.times.size(), 1u);
        EXPECT_NEAR(clock.times[0] - begun, 45, 1e-7) << "frames of " << step;
    }
}

TEST_F(Time, WhatIsDueAtOnceRunsInTheOrderOfItsStart)
{
    clock.start(&Clock::say, "a", 1, 1);
    clock.start(&Clock::say, "b", 1, 1);
    clock.start(&Clock::say, "c", 0.5, 0.5);
    world.run(2.5, 0.8); // a frame that skips several moments keeps their order
    // "c2", "a1" and "b1" are all due at 1.0 and fall into one frame. The wait for "c2" began at
    // 0.5, after those of a and b, so it comes last of the three.
    EXPECT_EQ(clock.events, (std::vector<std::string>{"c1", "a1", "b1", "c2", "a2", "b2"}));
}

TEST_F(Time, ARoutineThatStopsItselfFinishesItsSection)
{
    clock.start(&Clock::stop_myself);
    world.run(1);
    EXPECT_EQ(clock.events, std::vector<std::string>{"finished the section"});
    EXPECT_FALSE(clock.running(&Clock::stop_myself));
}

TEST_F(Time, ANodeThatIsRemovedTakesItsRoutinesAlong)
{
    auto& child = clock.spawn<Clock>("child");
    Link<Clock> link = child;
    child.start(&Clock::say, "child", 1, 1);
    child.repeat(&Clock::tick, 0, 0.1);
    world.run(0.5);
    child.remove();
    // The link is empty right after remove(), and using it throws instead of reaching a removed
    // node.
    EXPECT_FALSE(link);
    EXPECT_THROW((void)link->ticks, std::logic_error);
    world.run(5);
    EXPECT_TRUE(clock.children.empty());
}

TEST_F(Time, StopEndsAllRunsAndRestartLeavesOne)
{
    clock.start(&Clock::say, "a", 1, 1);
    clock.start(&Clock::say, "b", 1, 1);
    world.run(0.5);
    // Ends both earlier runs of the same routine before their first wait is over, so neither "a1"
    // nor "b1" is noted.
    clock.restart(&Clock::say, "c", 1, 1);
    world.run(5);
    EXPECT_EQ(clock.events, (std::vector<std::string>{"c1", "c2"}));
}

TEST_F(Time, NothingStartsOnAnInactiveNodeButRepeatedCallsGoOn)
{
    clock.repeat(&Clock::tick, 0.1, 0.1);
    clock.active = false;
    clock.start(&Clock::say, "a", 0.1, 0.1);
    world.run(1.01);
    // Calls at 0.1, 0.2 and so on up to 1.0 are ten; the extra 0.01 of the run keeps the last one
    // clear of rounding.
    EXPECT_EQ(clock.ticks, 10);
    EXPECT_TRUE(clock.events.empty());
    clock.cancel(&Clock::tick);
    world.run(1);
    EXPECT_EQ(clock.ticks, 10);
}

TEST_F(Time, TheTimeScaleStretchesGameTimeOnly)
{
    time_scale() = 0.1f;
    clock.start(&Clock::count_down, 1, 1.0);
    // 9.9 real seconds at a tenth of the speed are 0.99 of game time, just short of the wait. The
    // 0.05 at full speed then bring it to 1.04.
    world.run(9.9);
    EXPECT_TRUE(clock.times.empty());
    time_scale() = 1;
    world.run(0.05);
    EXPECT_EQ(clock.times.size(), 1u);
    EXPECT_NEAR(real_now(), 9.95, 0.001);
}

TEST_F(Time, ARoutineCanBeAPartOfAnotherAndCanWaitForACondition)
{
    clock.start(&Clock::outer);
    clock.start(&Clock::waits_for_ticks);
    clock.repeat(&Clock::tick, 0.5, 0.5);
    world.run(2.1);
    // Ticks fall at 0.5, 1.0 and 1.5. So inner ends at 1, the third tick is seen at 1.5, and outer
    // goes on after inner for one more second.
    EXPECT_EQ(clock.events, (std::vector<std::string>{"inner", "three ticks", "outer at 2"}));
}

TEST_F(Time, AFailureIsLoggedWithItsNameAndTheGameGoesOn)
{
    clock.start(&Clock::fails);
    clock.on_click = [] { throw std::runtime_error("no such card"); };
    // The click counts as taken although its handler throws. It fails at once and so is logged
    // before the routine, which fails after 0.1.
    EXPECT_TRUE(clock.click());
    clock.start(&Clock::say, "a", 0.2, 0.2);
    world.run(1);
    EXPECT_EQ(clock.events, (std::vector<std::string>{"a1", "a2"}));
    ASSERT_EQ(log_lines().size(), 2u);
    EXPECT_NE(log_lines()[0].text.find("no such card"), std::string::npos);
    EXPECT_NE(log_lines()[1].text.find("Clock::fails"), std::string::npos);
}

TEST_F(Time, ATweenOnAMaterialOutlivesAnotherMaterial)
{
    auto& image = world.create<Image>("image");
    image.material = {"glow", {{"strength", 0.5f}}};
    // The tween keeps a pointer to the value, which has to stay valid when the material is
    // replaced. The value still arrives at 2, although the new material does not name it.
    tween(image).value(&image.material.value("strength"), 2, 1).ease(Ease::linear);
    image.material = {"rainbow", {{"speed", 3}}};
    world.run(2);
    EXPECT_EQ(image.material.value("speed"), 3);
    EXPECT_EQ(image.material.value("strength"), 2);
}

TEST_F(Time, TweensEndOnTheirTargetAndKilledOnesDoNotComplete)
{
    Node& box = world.create<Node>("box");
    int completed = 0;
    // The second move starts inside the callback of the first, at 1.0 exactly and not at the frame
    // end, which with frames of 0.3 would come later. So it ends at 2.
    tween(box).move_x(100, 1).then([&] {
        ++completed;
        tween(box).move_x(0, 1).then([&] { times_end = now(); });
    });
    world.run(2.05, 0.3);
    EXPECT_EQ(completed, 1);
    EXPECT_EQ(box.position.x, 0);
    EXPECT_NEAR(times_end, 2, 1e-7);

    box.alpha = 0;
    tween(box).fade(1, 1).then([&] { ++completed; });
    world.run(0.5);
    // Stopped halfway, alpha stays between its two ends and the callback is not called.
    kill_tweens(box);
    world.run(1);
    EXPECT_EQ(completed, 1);
    EXPECT_GT(box.alpha, 0);
    EXPECT_LT(box.alpha, 1);

    struct {
        int legs;
        float ends;
    } yoyos[] = {{7, 5}, {8, 1}}; // an odd number of legs ends on the target
    for (auto [legs, ends] : yoyos) {
        box.scale = {1, 1, 1};
        tween(box).scale(5, 0.1).yoyo(legs);
        world.run(1);
        EXPECT_EQ(box.scale.x, ends) << legs;
    }
}

TEST_F(Time, AGroupThatIsHiddenWhileItAppearsStaysHidden)
{
    auto& page = world.create<Node>("page");
    hide(page);
    EXPECT_EQ(page.alpha, 0);
    show(page, 1);
    EXPECT_TRUE(page.takes_input);
    world.run(0.5);
    // Takes over from show() at half time. If show() went on, its remaining half second would
    // bring the page back after the shorter hide had ended. Input is switched within the call,
    // without waiting for the fade.
    hide(page, 0.2);
    EXPECT_FALSE(page.takes_input);
    world.run(2);
    EXPECT_EQ(page.alpha, 0);
}

TEST_F(Time, TypedTextNeverShowsItsTags)
{
    Text& label = world.create<Text>("label");
    const std::string whole = "得到<color=#FF0000>三十</color>金币";
    tween(label).type(whole, 1);
    for (int i = 0; i < 70; ++i) {
        world.frame(1.0 / 60);
        // The text has six visible characters. The 70 frames last longer than the one second of
        // typing, so the end is covered too.
        EXPECT_LE(utf16_length(without_tags(label.text)), 6);
        // The opening tag must not be there without its closing one, at whatever point the typing
        // has got to.
        EXPECT_EQ(label.text.find("color") == std::string::npos, label.text.find("</color>") == std::string::npos);
    }
    EXPECT_EQ(label.text, whole);
}

TEST_F(Time, AnimationEventsHappenAtTheirOwnTimeAndAReplacedClipLosesTheRest)
{
    SkeletonData data{.name = "hero", .clips = {{"attack", 1, {{"hit", 0.45f, 1}, {"end", 1, 0}}}, {"idle", 1, {}}}};
    Skeleton& hero = world.create<Skeleton>("hero");
    std::vector<std::pair<std::string, double>> events;
    // Plays the clip again from within its own last event, at 1.0 exactly, so the second "hit" is
    // due at 1.45 even with frames of 0.7.
    auto attack_again = [&](const std::string& name, int&) {
        events.emplace_back(name, std::round(now() * 1000) / 1000);
        if (name == "end")
            hero.play("attack", false);
    };
    hero.reset(&data);
    hero.on_event = attack_again;
    hero.play("attack", false);
    world.run(2.2, 0.7);
    EXPECT_EQ(events, (std::vector<std::pair<std::string, double>>{{"hit", 0.45}, {"end", 1}, {"hit", 1.45}, {"end", 2}}));
    // The third attack began at 2.0 and its "hit" would come at 2.45. The run stopped at 2.2, so
    // the new clip replaces it first and no fifth event appears.
    hero.play("idle", true);
    world.run(3);
    EXPECT_EQ(events.size(), 4u);
    EXPECT_EQ(hero.current(), "idle");
}

TEST_F(Time, ATransitionWaitsForNobody)
{
    show_transition("smear");
    world.run(0.1);
    EXPECT_EQ(take_transition(), "smear");
    show_transition("smear");
    // Nobody took the transition for a second, so it has lapsed; after 0.1 it was still there.
    world.run(1); // behind a window that was put away
    EXPECT_EQ(take_transition(), "");
}

TEST_F(Time, InSlowMotionWhatIsSeenStillMovesWithEachFrame)
{
    SkeletonData data{.name = "hero", .clips = {{"attack", 1, {}}}};
    Skeleton& hero = world.create<Skeleton>("hero");
    hero.reset(&data);
    hero.play("attack", false);
    tween(hero).move_x(100, 1).ease(Ease::linear);
    time_scale() = 0.1f;
    for (int frame = 1; frame <= 60; ++frame) {
        world.frame(1 / 60.0);
        // Each frame is 1/600 of a second in game time, and at 100 units per second the node moves
        // 1/6. Both must advance in every frame and not in jumps.
        EXPECT_NEAR(hero.clip_time(), frame / 600.0, 0.001);
        EXPECT_NEAR(hero.position.x, frame / 6.0, 0.01);
    }
}

} // namespace
