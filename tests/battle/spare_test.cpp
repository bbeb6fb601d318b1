// The music game's widgets and the barrage, which no fight uses.

#include "battle/spare/barrage.h"
#include "battle/spare/note_widgets.h"

#include <gtest/gtest.h>

namespace {

struct SpareBattleParts : testing::Test {
    engine::World world;
    engine::Node& stage = world.create<engine::Node>("stage");
};

} // namespace

TEST_F(SpareBattleParts, TheNoteMarkStaysBetweenOneAndThree)
{
    auto& mark = stage.spawn<UI_乐符机制标记特效>("mark");
    std::string shown;
    // The first raise gives 1, so the mark starts below its lowest shown level. The fourth raise
    // stays at 3 and the last lowering at 1.
    for (bool raise : {true, true, true, true, false, false, false}) {
        raise ? mark.设置目标乐符等级() : mark.抽出目标乐符();
        shown += mark.等级数字.text;
    }
    EXPECT_EQ(shown, "1233211");
}

TEST_F(SpareBattleParts, ASecondBeatOnOnePlaceIsAMiss)
{
    auto& bar = stage.spawn<节奏音符脚本控制>("bar");
    for (float x : {-290.0f, 10.0f, 70.0f, 300.0f})
        bar.敲击(x);
    // The beat at -290 falls on place 0, those at 10 and 70 both on place 4, and 300 on none. The
    // note at place 4 stays lit, and its miss is played once.
    for (int i = 0; i < 8; ++i) {
        EXPECT_EQ(bar.音符[i].active, i == 0 || i == 4) << i;
        EXPECT_EQ(bar.音符[i].失误动画.restarts, i == 4) << i;
    }
}

TEST_F(SpareBattleParts, TheBlockPushesItsHeroesOut)
{
    stage.spawn<音乐小方块与玩家碰撞体>("block").size = {2, 2};
    auto &pushed = stage.spawn<engine::Node>("星月(Clone)"), &other = stage.spawn<engine::Node>("苍(Clone)");
    pushed.position = other.position = {-0.55f, 0, 0.25f};
    world.run(1);
    // In one second the hero moves 0.5 along both axes, which takes x beyond the block's half
    // width of 1. The node with the other name stays.
    EXPECT_NEAR(pushed.position.x, -1.05, 0.001);
    EXPECT_NEAR(pushed.position.z, 0.75, 0.001);
    EXPECT_EQ(other.position.x, -0.55f);
}

TEST_F(SpareBattleParts, ABarrageLeavesItsMarkAndGoesBackToThePool)
{
    auto& barrage = stage.spawn<技能弹幕攻击脚本>("barrage");
    barrage.position = {30, 40, 0};
    barrage.碰撞创建 = [](engine::Node& scene) -> engine::Node& { return scene.spawn<engine::Node>("mark"); };
    barrage.粒子攻击开始();
    barrage.碰撞创建物体();
    world.run(2.1);
    EXPECT_FALSE(barrage.active);
    // The mark hangs on the root and not on the barrage, so it is still there when the barrage has
    // been switched off.
    EXPECT_EQ(world.root().children.back()->name, "mark");
    EXPECT_EQ(world.root().children.back()->position, barrage.position);
}
