/*
 * Exercises small helpers of a scene in a bare world: a log console, animation keys, a flipbook, a
 * finder, a browser opener and a clock. Most tests create a node, let the world run for a measured
 * time and then read the node's fields or the engine's log. Keys, log lines and the date go
 * through functions of the engine and not through the world, so a test has to release its keys
 * itself, and the exact counts of log lines need a log that is empty at the start.
 */
#include "engine/calendar.h"
#include "engine/keys.h"
#include "engine/log.h"
#include "engine/world.h"
#include "ui_text/log_console.h"
#include "ui_text/spare/scene_tools.h"
#include "ui_text/web_page.h"

#include <gtest/gtest.h>

#include <thread>

namespace {

TEST(LogConsole, KeepsTheLastFiftyLinesOfAHundredAndTwentyLetters)
{
    engine::World world;
    auto& console = world.create<热更新模块代码>("日志");
    console.active = true;
    std::string letters;
    for (int i = 0; i < 300; ++i)
        letters += "字";
    // The line comes from another thread, which has ended before the world runs. Its 300 letters
    // are cut into 120, 120 and 60, and the line break puts "end" on a line of its own, which
    // makes four.
    std::thread([&] { engine::log(letters + "\nend"); }).join();
    world.run(0.1);
    ASSERT_EQ(console._lines.size(), 4);
    EXPECT_EQ(engine::utf16_length(console._lines[1]), 120);
    EXPECT_EQ(engine::utf16_length(console._lines[2]), 60);
    EXPECT_EQ(console._lines[3], "end");
    for (int i = 0; i < 60; ++i)
        engine::log(std::to_string(i));
    world.run(0.1);
    // The 4 older lines and 60 new ones make 64. The first 14 go, which are the old four and 0 to
    // 9, so "10" leads.
    EXPECT_EQ(console._lines.size(), 50);
    EXPECT_EQ(console._lines[0], "10");

    console.active = false;
    engine::log("unseen");
    console.active = true;
    world.run(0.1);
    // What is logged while the console is inactive is not made up for later, so "59" stays last.
    EXPECT_EQ(console._lines[49], "59");
}

TEST(SpeedKeys, SlowAFigureDownAndSpeedItUp)
{
    engine::World world;
    auto& figure = world.create<engine::Skeleton>("figure");
    auto& keys = world.create<测试_播放速度调整代码>("keys");
    keys.测试动画内容 = figure;
    // D comes twice in a row. Releasing it and ending the key frame make the second one a press of
    // its own.
    for (char key : {'D', 'D', 'A'}) {
        engine::set_key(key, true);
        world.frame(0.02);
        engine::set_key(key, false);
        engine::end_key_frame();
    }
    EXPECT_FLOAT_EQ(figure.time_scale, 1.2f);
}

TEST(Flipbook, ShowsItsPicturesOnceInTheirOrder)
{
    engine::World world;
    auto& book = world.create<ShowCase>("book");
    // At speed 2 a picture stands for half a second: the first is seen at 0.3 seconds, the second
    // at 0.8, and none is left at 1.3.
    book.speed = 2;
    auto &first = book.spawn<engine::Image>("first"), &second = book.spawn<engine::Image>("second");
    world.run(0.3);
    EXPECT_TRUE(first.active && !second.active);
    world.run(0.5);
    EXPECT_TRUE(!first.active && second.active);
    world.run(0.5);
    EXPECT_FALSE(first.active || second.active);
}

TEST(DevelopersTools, LogWhatTheyFindAndHear)
{
    engine::World world;
    auto& finder = world.create<查找物体脚本>("finder");
    finder.查找标签内容 = "GameSettings";
    world.create<engine::Node>("page").spawn<GameSettings>("mouse");
    world.run(2.1);
    engine::set_key(engine::keys::middle_mouse, true);
    world.frame(0.02);
    engine::set_key(engine::keys::middle_mouse, false);
    engine::end_key_frame();
    const auto lines = engine::log_lines();
    ASSERT_EQ(lines.size(), 2u);
    EXPECT_EQ(lines[0].text, "按标签（多个）：  mouse");
    EXPECT_EQ(lines[1].text, "鼠标中键被点击了。");
}

TEST(WebPages, OnlyTheirAddressesReachTheBrowser)
{
    NativeUrlOpener::Open("file:///etc/passwd");
    const auto lines = engine::log_lines();
    ASSERT_EQ(lines.size(), 1u);
    EXPECT_EQ(lines[0].level, engine::Level::warning);
}

TEST(WallClock, ShowsHalfPastThree)
{
    // An angle of 0 points to three o'clock and clockwise is negative. The hour hand is at 90 -
    // 3.5 * 30 = -15, the minute hand at 90 - 30 * 6 = -90, and the second hand still points
    // straight up at 90.
    engine::set_today(2026, 5, 1, 3, 30, 0);
    engine::World world;
    auto& clock = world.create<时钟>("时钟");
    world.run(0.05);
    EXPECT_FLOAT_EQ(clock.hourHand.rotation.z, -15);
    EXPECT_FLOAT_EQ(clock.minuteHand.rotation.z, -90);
    EXPECT_FLOAT_EQ(clock.secondHand.rotation.z, 90);
}

} // namespace
