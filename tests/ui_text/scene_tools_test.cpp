#include "engine/calendar.h"
#include "engine/keys.h"
#include "engine/log.h"
#include "engine/world.h"
#include "ui_text/log_console.h"
#include "ui_text/spare/scene_tools.h"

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
    std::thread([&] { engine::log(letters + "\nend"); }).join();
    world.run(0.1);
    ASSERT_EQ(console._lines.size(), 4);
    EXPECT_EQ(engine::utf16_length(console._lines[1]), 120);
    EXPECT_EQ(engine::utf16_length(console._lines[2]), 60);
    EXPECT_EQ(console._lines[3], "end");
    for (int i = 0; i < 60; ++i)
        engine::log(std::to_string(i));
    world.run(0.1);
    EXPECT_EQ(console._lines.size(), 50);
    EXPECT_EQ(console._lines[0], "10");

    console.active = false;
    engine::log("unseen");
    console.active = true;
    world.run(0.1);
    EXPECT_EQ(console._lines[49], "59");
}

TEST(SpeedKeys, SlowAFigureDownAndSpeedItUp)
{
    engine::World world;
    auto& figure = world.create<engine::Skeleton>("figure");
    auto& keys = world.create<测试_播放速度调整代码>("keys");
    keys.测试动画内容 = figure;
    for (char key : {'D', 'D', 'A'}) {
        engine::set_key(key, true);
        world.frame(0.02);
        engine::set_key(key, false);
        engine::end_key_frame();
    }
    EXPECT_FLOAT_EQ(figure.time_scale, 1.2f);
}

TEST(WallClock, ShowsHalfPastThree)
{
    engine::set_today(2026, 5, 1, 3, 30, 0);
    engine::World world;
    auto& clock = world.create<时钟>("时钟");
    world.run(0.05);
    EXPECT_FLOAT_EQ(clock.hourHand.rotation.z, -15);
    EXPECT_FLOAT_EQ(clock.minuteHand.rotation.z, -90);
    EXPECT_FLOAT_EQ(clock.secondHand.rotation.z, 90);
    engine::use_device_clock();
}

} // namespace
