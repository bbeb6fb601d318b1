// The effect widgets that no fight uses.

#include "staging/spare/dice_show.h"
#include "staging/spare/effect_widgets.h"
#include "staging/spare/followers.h"
#include "staging/spare/lightning.h"

#include <gtest/gtest.h>

namespace {

struct SpareEffects : testing::Test {
    engine::World world;
    engine::Node& stage = world.create<engine::Node>("stage");

    // Each widget becomes a child of the stage and is owned by it. Tests that outlive a widget
    // hold it by a link instead of a reference.
    template <class T>
    T& make()
    {
        return stage.spawn<T>("widget");
    }
};

} // namespace

TEST_F(SpareEffects, LightningStrikesBetweenTwoPositions)
{
    auto& lightning = make<UI_技能特效控制>();
    auto& line = lightning.闪电线[0];
    lightning.技能开启("闪电", 2, 5);
    world.run(0.4);
    // The line waits at first: it is still hidden after 0.4 seconds, shows at 0.7, and the whole
    // widget is off at 1.4.
    EXPECT_FALSE(line.visible());
    ASSERT_EQ(line.points.size(), 6 + 3);
    EXPECT_EQ(line.points[0], line.点列表[0]); // its ends hold still, and the rest does not
    EXPECT_NE(line.points[3], line.点列表[3]);
    world.run(0.3);
    EXPECT_TRUE(line.visible());
    // The far end lies at 11.5 - 13 + 0.4 = -1.1.
    EXPECT_NEAR(line.points[8].x, 2.3 * 5 - 13 + 0.4, 0.001);
    world.run(0.7);
    EXPECT_FALSE(lightning.active);
}

TEST_F(SpareEffects, FollowersGoWithTheirOwner)
{
    auto& owner = make<engine::Node>();
    auto& shadow = make<跟随主角移动的影子>();
    // A link turns false once its node is gone, which the last check needs. A reference would
    // dangle there.
    const engine::Link<镰刀移动跟随主人> scythe = make<镰刀移动跟随主人>();
    shadow.绑定角色 = scythe->跟随主人角色 = &owner;
    owner.position = {-5, 0, 2};
    world.run(4);
    // The shadow takes x and z from its owner and keeps its own height just below the ground.
    EXPECT_EQ(shadow.position, engine::Vec3(-5, -0.15f, 2));
    EXPECT_EQ(scythe->position.x, -5);

    scythe->蓄力02();
    scythe->释放02();
    EXPECT_TRUE(scythe->瀑布特效.active && !scythe->火焰特效.active && scythe->动画控制["释放02"]);
    world.run(1);
    // The scythe's picture is hidden during the throw and returns about two seconds after the
    // release.
    EXPECT_FALSE(scythe->图片.shown || scythe->动画控制["释放02"]);
    world.run(1.1);
    EXPECT_TRUE(scythe->图片.shown);
    owner.remove();
    world.run(0.1);
    EXPECT_FALSE(scythe);
}

TEST_F(SpareEffects, TheDieShowsItsFaceAndFades)
{
    auto& die = make<骰子动画控制>();
    die.骰子动画入场(4, 1, 6);
    EXPECT_EQ(die.数字随机范围.text, "1~6");
    EXPECT_EQ(die.骰子投掷数字.text, "123456123456123456");
    world.run(2.8);
    EXPECT_EQ(die.alpha, 0);
    // The same die is used again after fading to zero, so a new throw has to make it visible.
    // Without a range the 4 appears as another sign and the dark ground stays off.
    die.骰子动画入场(4, 0, 0);
    EXPECT_EQ(die.骰子投掷数字.text, "123Æ56123456123456");
    EXPECT_TRUE(die.visible() && !die.黑底特效.active);
}

TEST_F(SpareEffects, FloorFiresBurnOutOneByOneOrTogether)
{
    auto& floor = make<UI_地面火焰灼烧>();
    floor.设置地面火焰灼烧关闭(1);
    floor.设置地面火焰灼烧关闭(2);
    // The relighting must cancel the running fade, or fire 2 would go out together with fire 1.
    floor.设置地面火焰灼烧开启(2); // lit again as it fades
    world.run(0.6);
    EXPECT_TRUE(!floor.地面火焰灼烧[1].active && floor.地面火焰灼烧[2].active);
    floor.地面火焰全部关闭();
    // Fire 0 stays lit even when all are put out.
    EXPECT_TRUE(floor.地面火焰灼烧[0].active && !floor.地面火焰灼烧[2].active);
}

TEST_F(SpareEffects, TimedWidgetsEndInTheirTime)
{
    // Links, because a known effect removes its own widget between the two checks, while one with
    // an unknown name remains.
    const engine::Link<UI_BUFF特效代码控制> known = make<UI_BUFF特效代码控制>(), unknown = make<UI_BUFF特效代码控制>();
    auto& badge = make<UI_基础属性提升>();
    auto& map = make<UI_地图场景切换>();
    auto& scroll = make<UVscroll>();
    known->特效展示("时间回溯");
    unknown->特效展示("绿色");
    badge.UI_基础属性提升特效展示();
    map.地图切换();
    world.run(2.05);
    EXPECT_TRUE(known && !badge.active);
    EXPECT_NEAR(map.场景跟随.position.x, 7, 0.4);
    // The texture moves half a unit a second: 2.05 seconds give 1.025.
    EXPECT_NEAR(scroll.material.value("_MainTex.x"), 1.025, 0.02);
    world.run(1);
    EXPECT_TRUE(!known && unknown);
    EXPECT_FLOAT_EQ(map.游戏背景地图.material.value("GuoChang"), 0.41f);
}
