/*
 * Checks spare parts of the interface that live by a timer or a click, each in a small world with
 * just the nodes it needs. The tests hang these nodes into the part by hand, where the part refers
 * to others. The times are chosen to lie shortly before and after the moment of a change, so a
 * changed delay in a part shows up here.
 */
#include "engine/world.h"
#include "match/hub.h"
#include "ui_text/spare/intro.h"
#include "ui_text/spare/scroll_settings.h"
#include "ui_text/spare/small_utilities.h"

#include <gtest/gtest.h>

namespace {

TEST(TimedRemoval, LeavesItsFollowUpJustBeforeItGoes)
{
    engine::World world;
    auto& ground = world.create<engine::Node>("ground");
    auto& coin = ground.spawn<N秒后删除自己>("coin");
    // The coin lives for one second. At 0.85 seconds there is no follow-up, at 0.97 there is one,
    // and at 1.17 the coin is gone and the dust stays in its parent.
    coin.几秒后删除自己 = 1;
    coin.删除自己后创建某物体 = [](engine::Node& parent) -> engine::Node& {
        auto& dust = parent.spawn<engine::Node>("dust");
        // This place is set to be overruled: the coin puts what it creates at its own position,
        // which is zero here.
        dust.position = {5, 5};
        return dust;
    };
    world.run(0.85);
    EXPECT_FALSE(coin.死亡创建物);
    world.run(0.12);
    ASSERT_TRUE(coin.死亡创建物);
    EXPECT_EQ(coin.死亡创建物->position, engine::Vec3{});
    world.run(0.2);
    ASSERT_EQ(ground.children.size(), 1u);
    EXPECT_EQ(ground.children[0]->name, "dust");
}

TEST(SelectionBoxes, TheOpponentsBoxesAreRedAndSayWhoseTheyAre)
{
    engine::World world;
    auto& row = world.create<CS_控制选择框闪烁>("row");
    row.闪烁动画.steps = {{}};
    // A box and its label belong together by their index, so both lists are filled in the same
    // turn.
    for (int i = 0; i < 6; ++i) {
        row.控制闪烁.add(row.spawn<engine::Image>("box"));
        row.对手选择text.add(row.spawn<engine::Text>("label"));
    }
    row.控制闪烁几(2, 4);
    EXPECT_FALSE(row.控制闪烁[1]->active);
    EXPECT_EQ(row.控制闪烁[2]->color, (engine::Color{1, 1, 0}));
    EXPECT_EQ(row.控制闪烁[4]->color, (engine::Color{1, 0, 0}));
    EXPECT_EQ(row.对手选择text[4]->text, "对手选择");
    row.控制关闭闪烁();
    // Closing does not simply hide the row: box 0 is active afterwards, and the opponent's box 4
    // is not.
    EXPECT_TRUE(row.控制闪烁[0]->active);
    EXPECT_FALSE(row.控制闪烁[4]->active);
}

TEST(IntroFilm, HandsOverToTheWorldFourSecondsAfterEntering)
{
    engine::World world;
    auto& music = world.create<engine::AudioSource>("music");
    auto& pages = world.create<engine::Node>("pages");
    auto& intro = world.create<片头视频控制>("intro");
    intro.背景音乐开关 = music;
    intro.世界ui = pages;
    intro.进入房间动画.steps = {{}};
    pages.active = false;
    world.run(0.5);
    EXPECT_TRUE(intro.视频控制.playing());
    intro.切换到房间();
    // After 3.5 seconds the music has begun but the pages are still hidden. The second that
    // follows passes the mark of four.
    world.run(3.5);
    EXPECT_EQ(music.plays, 1);
    EXPECT_FALSE(pages.active);
    world.run(1);
    EXPECT_TRUE(pages.active);
    EXPECT_FALSE(intro.active);
}

TEST(SpareSettings, ShowTheVolumesAndTiltTheCameraAway)
{
    engine::World world;
    auto& scroll = world.create<UI_卷轴脚本控制>("scroll");
    scroll.点击设置();
    EXPECT_TRUE(scroll.设置面板.active);
    EXPECT_EQ(scroll.音效条.value, 调用脚本::音效声音大小);
    scroll.点击设置();
    EXPECT_FALSE(scroll.设置面板.active);

    auto& button = world.create<UI_设置按钮功能显示>("button");
    auto &camera = world.create<engine::Node>("camera"), &others = world.create<engine::Node>("others");
    button.镜头调整 = camera, button.其他UI显示 = others, button.镜头闪屏控制 = world.create<engine::Node>("flash");
    button.底板动画.steps = {{}};
    // The same click opens and closes. On the second pass the camera has to be back exactly where
    // it was, as the comparison has no tolerance.
    for (bool open : {true, false}) {
        button.文字.click();
        world.run(0.5);
        EXPECT_EQ(button.底板.active, open);
        EXPECT_EQ(others.visible(), !open);
        EXPECT_EQ(camera.position == engine::Vec3{}, !open);
    }
}

TEST(TypedBubble, GoesFourSecondsAfterItsLastLine)
{
    engine::World world;
    auto& bubble = world.create<对话框打字text>("bubble");
    bubble.对话框输入("one");
    world.run(2);
    bubble.对话框输入("two");
    // By now 5.5 seconds have passed since the first line but 3.5 since the second, which began
    // the wait anew. One more second makes 4.5, and the box closes.
    world.run(3.5);
    EXPECT_EQ(bubble.文字.text, "two");
    world.run(1);
    EXPECT_FALSE(bubble.文本框.shown);
}

} // namespace
