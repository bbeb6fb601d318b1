/*
 * Checks the two kinds of notice: short toasts that share three places, and a large notice that
 * closes by itself. Both depend on how much time the world has run since a text was set, so the
 * pauses between the calls are part of each test.
 */
#include "engine/engine.h"
#include "ui_text/spare/large_notice.h"
#include "ui_text/toast.h"

#include <gtest/gtest.h>

namespace {

struct Toasts : testing::Test {
    engine::World world;
    UI_提示书写& writer = world.create<UI_提示书写>("writer");
    std::string shown() const
    {
        return writer.提示[0].提示内容.text + "|" + writer.提示[1].提示内容.text + "|" + writer.提示[2].提示内容.text;
    }
};

TEST_F(Toasts, TakeTheFirstFreePlaceAndAFourthReplacesTheFirst)
{
    for (const char* text : {"<color=#FF0000>一</color>", "二", "三"})
        writer.设置提示内容(text);
    world.run(0.3);
    // After 0.3 seconds the three places are still taken, so the fourth text goes to place 0 and
    // the others keep theirs.
    writer.设置提示内容("四");
    world.run(0.6);
    EXPECT_EQ(shown(), "四|二|三");
    world.run(0.7); // typed, but still to be seen
    writer.设置提示内容("五");
    EXPECT_FALSE(writer.提示[0].空闲());
    world.run(5);
    for (提示栏& place : writer.提示)
        EXPECT_TRUE(place.空闲());
    writer.设置提示内容("六");
    world.run(0.6);
    EXPECT_EQ(writer.提示[0].提示内容.text, "六");
}

TEST_F(Toasts, TheLargeNoticeClosesAfterItsLastOpening)
{
    auto& notice = world.create<UI_PVP提示框调用>("notice");
    notice.设置提示框("一", "", "", false);
    world.run(2);
    notice.设置提示框("二", "", "", false);
    notice.点击隐藏提示框();
    // This is 4.4 seconds after the first opening but 2.4 after the second, which counts. The
    // click before it had no effect, because the last argument was false; with true a click closes
    // at once.
    world.run(2.4);
    EXPECT_TRUE(notice.active);
    EXPECT_EQ(notice.文字内容.text, "二");
    world.run(0.2);
    EXPECT_FALSE(notice.active);
    notice.设置提示框("三", "", "", true);
    notice.click();
    EXPECT_FALSE(notice.active);
}

} // namespace
