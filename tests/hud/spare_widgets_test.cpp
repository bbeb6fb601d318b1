// Widgets that no page holds at present.

#include "hud/spare/widgets.h"

#include "engine/world.h"

#include <gtest/gtest.h>

namespace {

TEST(SpareWidgets, TheStopwatchCountsMinutes)
{
    engine::World world;
    auto& watch = world.create<时间脚本>("时间");
    watch.开始计时();
    // After 59.5 seconds the text still reads 00:59 because whole seconds are shown. One more
    // second makes 60.5, which crosses into the next minute.
    world.run(59.5);
    EXPECT_EQ(watch.text, "00:59");
    world.run(1);
    EXPECT_EQ(watch.text, "01:00");
    watch.关闭计时();
    // Had the watch gone on, 63.5 seconds would read 01:03, so the unchanged text shows that
    // stopping holds it.
    world.run(3);
    EXPECT_EQ(watch.text, "01:00");
}

TEST(SpareWidgets, ArrowsTakeTheirElementByChance)
{
    engine::World world;
    auto& bar = world.create<JZ_特殊弓手机制>("弓手");
    bar.用毒高手 = 10;
    // The chances stand on both sides of the limits: 15 still gives fire, 16 and 40 both give
    // frost, 41 gives poison, and 101 leaves the count at four.
    for (int chance : {15, 16, 40, 41, 101})
        bar.填装特殊子弹(chance);
    EXPECT_EQ(bar.当前子弹数量, 4);
    EXPECT_EQ(bar.子弹数[0].属性, "火焰");
    EXPECT_EQ(bar.子弹数[1].属性, "冰冻");
    EXPECT_EQ(bar.子弹数[2].属性, "冰冻");
    EXPECT_EQ(bar.子弹数[3].属性, "毒");

    bar.最大子弹数 = 5;
    bar.填装普通子弹();
    bar.大招快速填装特殊子弹(25); // poison, fire, frost: the full bar's plain arrow changes
    EXPECT_EQ(bar.当前子弹数量, 5);
    EXPECT_EQ(bar.子弹数[4].属性, "毒");
    bar.消耗一颗属性子弹();
    EXPECT_EQ(bar.当前消耗的子弹属性, "毒");
    // The plain arrow refills the place just emptied, index 4, so the next spending has to pass
    // over the last arrow to reach a special one.
    bar.填装普通子弹();
    bar.消耗一颗属性子弹();
    EXPECT_TRUE(bar.子弹数[4].active) << "special arrows go first";
}

TEST(SpareWidgets, TheFlameBarLoadsFromTheFrontAndSpendsFromTheEnd)
{
    engine::World world;
    auto& bar = world.create<JZ_喷火兵机制>("喷火兵");
    bar.最大子弹数 = 2;
    // One load more than the bar holds: with a maximum of two, the third is dropped.
    for (int i = 0; i < 3; ++i)
        bar.填装普通子弹();
    EXPECT_EQ(bar.当前子弹数量, 2);
    bar.消耗一颗子弹();
    EXPECT_TRUE(bar.子弹数[0].active);
    EXPECT_FALSE(bar.子弹数[1].active);
    bar.消耗一颗子弹();
    // Spending from an empty bar leaves the count at 0 and does not take it to -1.
    bar.消耗一颗子弹();
    EXPECT_EQ(bar.当前子弹数量, 0);
}

TEST(SpareWidgets, TheFingerPointsUntilItsWindowHasComeIn)
{
    engine::World world;
    auto& window = world.create<UI_放弃游戏进入窗口>("窗口");
    window.进入窗口(1);
    world.run(1.5);
    EXPECT_TRUE(window.手指头.active);
    world.run(1);
    EXPECT_FALSE(window.手指头.active);
    EXPECT_EQ(window.position.y, 0);
    // Leaving moves the window at once; no time runs before the position is read.
    window.退出窗口();
    EXPECT_EQ(window.position.y, 25);
}

TEST(SpareWidgets, AUnitThatChoosesItsTargetTakesNoPress)
{
    engine::World world;
    auto& sign = world.create<完成部署显示调用>("部署");
    sign.部署类型展示(3);
    EXPECT_EQ(sign.部署类型.text, "战斗");
    EXPECT_TRUE(sign.interactable);
    sign.部署类型展示(10);
    EXPECT_EQ(sign.部署类型.text, "选择目标");
    EXPECT_FALSE(sign.interactable);
    sign.取消显示();
    world.run(0.3);
    EXPECT_FALSE(sign.visible());
}

TEST(SpareWidgets, TextsStayUpright)
{
    engine::World world;
    auto& keeper = world.create<Vexo字体方向一直朝上>("朝上");
    auto& turning = keeper.spawn<engine::Node>("转动");
    auto& text = turning.spawn<engine::Text>("文字");
    keeper.Vexo文档.push_back(text);
    // The text is a child of the turning node, so its own angle must be -70 to cancel the parent's
    // 70.
    turning.rotation = {0, 0, 70};
    world.frame(0.02);
    world.frame(0.02);
    EXPECT_FLOAT_EQ(text.rotation.z, -70);
}

TEST(SpareWidgets, APressedPassiveRestsTenSeconds)
{
    engine::World world;
    auto& passive = world.create<被动技能被点击脚本>("被动");
    EXPECT_TRUE(passive.click());
    // The second press comes 9 seconds after the first and is refused; the third comes after 10.5.
    world.run(9);
    EXPECT_FALSE(passive.click());
    world.run(1.5);
    EXPECT_TRUE(passive.click());
}

} // namespace
