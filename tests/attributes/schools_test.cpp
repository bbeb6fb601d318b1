// The school bar, and one of the match's schools becoming another.

#include "cards/dealer.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

// Tests here share one world, and governor, dealer and bar are references into its scene, so world
// has to stay the first member. The constructor runs a frame, then fills the card dictionary, then
// sets up the bar with the odd schools left out. Slot i of the bar therefore stands for school 2 *
// i: slot 1 is school 2.
struct Schools : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.controller();
    VKR_发牌总控代码& dealer = *governor.玩家卡牌数据调用;
    VKR_流派控制总控& bar = *governor.流派信息获取;

    Schools()
    {
        world.frame(0.01);
        dealer.初始所有玩家的卡牌字典();
        bar.初始设置流派状态显示({{1, 3, 5, 7, 9, 11, 13, 15}}); // 0, 2, 4, 6, 8, 10, 12, 14 remain
    }
    // A reference into player 0's flat card list, 23 columns to a school, so tests can both set
    // and read a level. level(2, 12) is entry 2 * 23 + 12 = 58.
    int& level(int school, int column) { return dealer.本局玩家卡牌等级判定[0][school * 23 + column].卡牌等级; }
};

TEST_F(Schools, SlotShowsTheWayToTheNextTier)
{
    auto& slot = bar.当前流派控制显示[1];
    struct Case {
        int experience;
        bool clever;
        const char* text;
        int blocks;
    };
    // One block is lit for having any experience and one more for each tier reached: 10 has passed
    // 4 and 10 and lights three. With the relic the tiers 10, 20 and 40 shrink to 8, 16 and 32, so
    // 8 also lights three. Past the last tier the text keeps its goal, as in 50/40.
    for (auto [experience, clever, text, blocks] :
        {Case{0, false, "", 0}, {3, false, "3/4", 1}, {4, false, "4/10", 2}, {10, false, "10/20", 3}, {39, false, "39/40", 4},
            {50, false, "50/40", 5}, {8, true, "8/16", 3}, {32, true, "32/32", 5}}) {
        governor.精算天才[0] = clever;
        // The setter takes a change, not a total, so each case passes the distance from the slot's
        // present value; going from 50 to 8 passes -42.
        slot.设置流派当前经验值(experience - slot.当前经验值);
        EXPECT_EQ(slot.文字显示等级.text, text);
        EXPECT_EQ(std::count_if(slot.等级块.begin(), slot.等级块.end(), [](auto& block) { return bool(block.active); }), blocks);
        EXPECT_EQ(dealer.所有玩家流派等级[0][2], experience);
    }
}

TEST_F(Schools, TheNextTierComesNearerWithItsRelic)
{
    bar.玩家获得卡牌流派等级提升(2, 9, -1);
    EXPECT_EQ(bar.当前流派控制显示[1].文字显示等级.text, "9/10");
    // No experience is added here. Taking the relic must itself redraw the slot, and since 9 has
    // already passed the lowered tier of 8, the goal jumps to 16.
    governor.玩家获得装备or遗物返回("遗物", 1, int(遗物::精算天才) % 100, false);
    EXPECT_EQ(bar.当前流派控制显示[1].文字显示等级.text, "9/16");
}

TEST_F(Schools, BarStandsInTheOrderOfExperience)
{
    // Index i is school 2 * i. The order becomes school 2 with 9, then schools 0 and 4, whose tie
    // at 5 keeps the lower number first, then school 8. Slot 3 is fifth as the first of the empty
    // ones, so it opens the second column at x = -50, while slot 2, third in order, stands 340
    // below the top of the first.
    const int experience[] = {5, 9, 5, 0, 2, 0, 0, 0};
    for (int i = 0; i < 8; ++i)
        if (experience[i] > 0)
            bar.玩家获得卡牌流派等级提升(2 * i, experience[i], -1);
    world.run(0.5);
    EXPECT_EQ(bar.当前玩家主流派, 2);
    EXPECT_EQ(bar.当前玩家副流派, 0);
    EXPECT_EQ(bar.当前流派控制显示[1].position, (engine::Vec3{350, 300}));
    EXPECT_EQ(bar.当前流派控制显示[2].position, (engine::Vec3{350, -40}));
    EXPECT_EQ(bar.当前流派控制显示[3].position, (engine::Vec3{-50, 300}));
}

TEST_F(Schools, GoldenTrianglePaysTheThirdCardInARow)
{
    governor.黄金三角 = 1;
    dealer.玩家金币总额.text = "300";
    // School 6 breaks the row, so the count starts again and the two cards of school 4 after it
    // pay nothing yet. The next card of school 4 is the third in a row and brings 50, from 300 to
    // 350.
    for (int school : {4, 4, 6, 4, 4})
        bar.玩家获得卡牌流派等级提升(school, 1, 0);
    EXPECT_EQ(governor.黄金三角累计获得金币, 0);
    bar.玩家获得卡牌流派等级提升(4, 1, 0);
    EXPECT_EQ(governor.黄金三角累计获得金币, 50);
    EXPECT_EQ(dealer.玩家金币(), 350);
    for (auto& slot : bar.当前流派控制显示)
        for (auto& ring : slot.遗物圈图片)
            EXPECT_FALSE(ring.active);
}

TEST_F(Schools, ExchangeMovesCardsExperienceAndHistoryAndCanBeUndone)
{
    // School 2 appears both as a row and as a column, because a card is found by a pair of
    // numbers. The exchange has to rewrite both places: (2, 12) becomes (9, 12) and (0, 2) becomes
    // (0, 9), while the 18 stays.
    level(2, 12) = 3;
    level(0, 2) = 4;
    level(2, 18) = 1;
    bar.玩家获得卡牌流派等级提升(2, 8, -1);
    dealer.玩家本局累计获得流派几 = {2, 0};
    dealer.玩家本局累计获得技能几 = {18, 2};
    governor.玩家流派替换(2, 9);
    governor.幸运草[0] = 9; // the relic came later
    EXPECT_EQ(level(9, 12), 3);
    EXPECT_EQ(level(0, 9), 4);
    EXPECT_EQ(level(9, 18), 1);
    EXPECT_EQ(level(2, 12), 0);
    EXPECT_EQ(dealer.所有玩家流派等级[0][9], 8);
    EXPECT_EQ(dealer.所有玩家流派等级[0][2], 0);
    EXPECT_EQ(dealer.玩家本局累计获得流派几, (engine::List<int>{9, 0}));
    EXPECT_EQ(dealer.玩家本局累计获得技能几, (engine::List<int>{18, 9}));

    // The undo also turns the 9 written into 幸运草 after the exchange back to 2, and leaves -1 as
    // the sign that no school is exchanged.
    governor.清除当前的祈福属性(0);
    EXPECT_EQ(level(2, 12), 3);
    EXPECT_EQ(level(0, 2), 4);
    EXPECT_EQ(dealer.所有玩家流派等级[0][2], 8);
    EXPECT_EQ(dealer.玩家本局累计获得流派几, (engine::List<int>{2, 0}));
    EXPECT_EQ(dealer.玩家本局累计获得技能几, (engine::List<int>{18, 2}));
    EXPECT_EQ(governor.幸运草[0], 2);
    EXPECT_EQ(governor.本局转化流派[0], -1);
}

TEST_F(Schools, CardLeavesTheGreenhouseOnce)
{
    // A level of -100 makes the correction by 100 land on exactly 0, which takes the card away.
    // Each of its two schools then loses one experience, 9 to 8 and 5 to 4, and both mirrored
    // counts gain one.
    level(2, 12) = -100;
    bar.玩家获得卡牌流派等级提升(2, 9, -1);
    bar.玩家获得卡牌流派等级提升(12, 5, -1);
    const int left = dealer.流派几技能几卡牌数量[2][12], other = dealer.流派几技能几卡牌数量[12][2];
    governor.修正玩家卡牌的技能等级(2, 12, 100);
    EXPECT_EQ(dealer.所有玩家流派等级[0][2], 8);
    EXPECT_EQ(dealer.所有玩家流派等级[0][12], 4);
    EXPECT_EQ(dealer.流派几技能几卡牌数量[2][12], left + 1);
    EXPECT_EQ(dealer.流派几技能几卡牌数量[12][2], other + 1);
    EXPECT_EQ(level(2, 12), 0);
}

TEST_F(Schools, CardsOfTheListStayUnderTheFinger)
{
    auto& strip = world.create<VKR_流派技能滑动控制模块>("strip");
    strip.最小值 = -300;
    strip.on_press({});
    strip.on_drag({-400, 0}); // beyond the end
    EXPECT_EQ(strip.移动部位.position.x, -300);
    // The overrun beyond the end is kept, not cut off. The first 150 back is used up by it and the
    // strip stays at -300; the next 150 moves it to -150.
    strip.on_drag({150, 0});
    EXPECT_EQ(strip.移动部位.position.x, -300);
    strip.on_drag({150, 0});
    EXPECT_EQ(strip.移动部位.position.x, -150);
}

} // namespace
