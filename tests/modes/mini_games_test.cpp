/*
 * Plays the small games inside the full scene, moving time forward by hand between presses. The
 * fishing game has an order to keep: hold the start button, throw, hook a fish, tap to land it,
 * then fight; each phase becomes active only when the one before it is done. The board game, the
 * oracles and the tables of fish and skills are tested apart from it.
 */
#include "cards/dealer.h"
#include "engine/random.h"
#include "modes/spare/divine_realm.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

#include <set>

namespace {

class MiniGames : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
};

TEST_F(MiniGames, ItemsGoOnlyToEmptyTilesUntilNoneIsLeft)
{
    auto& page = scene.modes.魔王页面;
    auto& board = page.魔王玩法;
    page.active = true;
    world.run(0.5);
    // The page is closed while the board is still being laid out. Opening it again has to produce
    // all 56 tiles.
    page.active = false; // before the board is built
    world.run(2);
    page.active = true;
    world.run(2);
    ASSERT_EQ(board.返回当前剩余空地块(), 56);
    // Of the second throw of 4 only two find a tile, and the third finds none; the count stops at
    // 0. Asking for a tile on the full board gives -1.
    for (auto [thrown, left] : {std::pair{54, 2}, {4, 0}, {4, 0}}) {
        board.释放几个道具(thrown, 7, 2);
        world.run(1);
        EXPECT_EQ(board.返回当前剩余空地块(), left);
    }
    EXPECT_EQ(board.发送道具到空地块(0), -1);
}

TEST_F(MiniGames, EachTierHasItsOwnFish)
{
    const std::set<std::string> tiers[] = {
        {"章鱼", "小丑鱼"}, {"灯笼鱼", "河豚"}, {"鲨鱼", "鲸鱼", "章鱼2"}, {"猫鱼", "人鱼", "男人鱼"}, {""}};
    for (int tier = 0; tier < std::ssize(tiers); ++tier) {
        std::set<std::string> drawn;
        // 200 draws make it all but certain that each kind of the tier turns up, so the sets can
        // be compared for equality.
        for (int i = 0; i < 200; ++i)
            drawn.insert(UI_钓鱼代码::随机鱼种类(tier));
        EXPECT_EQ(drawn, tiers[tier]);
    }
    auto& game = scene.modes.钓鱼;
    game.设置敌人属性("鲸鱼");
    game.设置敌人属性("");
    EXPECT_EQ(game.敌人当前血量, 20) << "an unknown kind keeps the last one's values";
}

TEST_F(MiniGames, TheDivineRealmNamesItsSkillsAndBringsInItsOracles)
{
    using Skills = UI_神域技能调用;
    EXPECT_EQ(Skills::返回神域技能介绍(Skills::返回主动技能名称("法师", 3)),
        "时间：技能CD<color=#FFF100>-2</color>，CD：<color=#FFF100>3</color>");
    // A name that isn't in the table, here because of a trailing space, gives an empty text.
    EXPECT_EQ(Skills::返回神域技能介绍("时间 "), "");
    EXPECT_EQ(Skills::返回主动技能名称("法师", 4), "");

    auto& oracles = scene.spawn<UI_神谕者释放神谕技>("神谕者");
    oracles.关闭神谕者显示();
    oracles.设置神谕者释放演示(0);
    world.run(1);
    EXPECT_FALSE(oracles.神谕者图片[0].visible());
    EXPECT_FLOAT_EQ(oracles.神谕者位置动态变化[1].position.x, 2100);
}

TEST_F(MiniGames, AFishIsCaughtAndFightsBack)
{
    auto& game = scene.modes.钓鱼;
    game.active = true;
    game.开始按钮.on_press({});
    // The button has to be held for a second: 0.9 falls short and 1.1 is enough.
    world.run(0.9);
    game.开始按钮.on_release({});
    EXPECT_FALSE(game.钓鱼阶段.active) << "let go too early";
    game.开始按钮.on_press({});
    world.run(1.1);
    ASSERT_TRUE(game.钓鱼阶段.active);

    EXPECT_TRUE(game.投掷按钮.click());
    // The fish swims by a tween, which would carry it away from the place set on the next line.
    engine::kill_tweens(game.鱼[1]);
    game.鱼[1].position = game.瞄准位置.position + engine::Vec3{-250 + 40, 60};
    ASSERT_TRUE(world.run_until([&] { return bool(game.对战阶段.active); }, 20));
    int taps = 0;
    while (game.对战阶段.active && ++taps < 100)
        game.疯狂点击钓鱼();
    EXPECT_EQ(taps, 20);
    world.run(1.5);
    float life = game.敌人当前血量;
    EXPECT_TRUE(game.攻击按钮.click());
    world.run(0.3);
    // Eleven presses follow the click on the attack button, which makes twelve.
    for (int press = 1; press < 12; ++press)
        game.疯狂点击捕捉();
    world.run(4);
    EXPECT_EQ(game.敌人当前血量, life - 5) << "4 for the catch, 1 for every twelve presses";

    EXPECT_TRUE(world.run_until([&] { return game.玩家当前血量 <= 0; }, 60)) << "standing still in the middle is hit";
    EXPECT_EQ(game.state, "lost");
}

TEST_F(MiniGames, BothSidesAtOnceAreAJump)
{
    auto& game = scene.modes.钓鱼;
    game.active = true;
    world.run(0.3);
    game.点击左移动();
    world.run(0.5);
    EXPECT_FLOAT_EQ(game.角色位置.position.x, -1.8f);
    // Both presses come within one frame, so they count as a jump; a single one is a step. The
    // landing at -0.8 is one unit to the right of the start.
    game.点击左移动();
    game.点击右移动();
    world.run(0.4);
    EXPECT_GT(game.角色位置.position.y, 30);
    world.run(1);
    EXPECT_FLOAT_EQ(game.角色位置.position.x, -0.8f);
    EXPECT_EQ(game.当前状态, 钓鱼移动::站立);
}

} // namespace
