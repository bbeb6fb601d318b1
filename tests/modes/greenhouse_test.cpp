/*
 * Exercises the greenhouse, where a card's level depends on the plot it lies on. Cards and devices
 * enter at the first free plot; drags and sales then change the fertility around them, and each
 * change passes on to the card's level, the player's economy and the experience of his schools.
 * The tests read these totals after each move, because adding and taking back have to cancel out
 * exactly. The field is 8 plots wide and 5 deep, numbered row by row, so the plot below number n
 * is n + 8.
 */
#include "attributes/school_bar.h"
#include "cards/dealer.h"
#include "hud/standings_bar.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

class Greenhouse : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.governor;
    VKR_05_牛牛裁判专属玩法设计& house = scene.modes.牛牛耕地;
    VKR_发牌总控代码& dealer = *governor.玩家卡牌数据调用;
    // A reference into the player's state, so assigning to it in begin() resets the real total.
    int& economy = governor.战况(0).玩家卡牌经济;

    Greenhouse()
    {
        // The referee is set before the first frame runs, so that the scene starts under his
        // rules.
        governor.裁判模式 = 2;
        world.run(0.1);
        begin();
    }
    // Brings everything back to an empty field. Tests with several cases call it again for each,
    // because levels, experience and economy would add up otherwise.
    void begin()
    {
        dealer.初始所有玩家的卡牌字典();
        dealer.所有玩家流派等级 = {};
        governor.流派信息获取->初始设置流派状态显示({{8, 9, 10, 11, 12, 13, 14, 15}}); // 0 to 7 remain
        economy = 0;
        house.初始化牛数据();
    }
    // The levels lie in one row of 23 columns for each school: school 2, column 5 is entry 51.
    int level(int school, int column) const { return dealer.本局玩家卡牌等级判定[0][school * 23 + column].卡牌等级; }
    int experience(int school) const { return dealer.所有玩家流派等级[0][school]; }
    // As a person does it: the plots stay, their contents move.
    void drag(int from, int to)
    {
        auto& plot = house.所有耕地模块[from];
        plot.on_press({});
        engine::Vec3 way = house.所有耕地模块[to].按下时位置 - plot.按下时位置;
        // The drag is given in screen distance, so the way between two plots is multiplied by the
        // scale of the field.
        plot.on_drag({way.x * house.田地.scale.x, way.y * house.田地.scale.y});
        plot.on_release({});
    }
    void bonus(int plot, int value)
    {
        house.所有耕地模块[plot].当前土地额外提升 = value;
        // The value alone changes nothing yet; this call makes the card on the plot take its level
        // from it.
        house.所有耕地模块[plot].土地非设备原地更新(-1);
    }
};

TEST_F(Greenhouse, FertilityDecidesALevel)
{
    struct Case {
        int column, bonus, level, economy, experience;
    };
    // A plot gives 1 point plus its bonus. A level costs 1 point in column 5, 2 in column 18 and 3
    // in column 21. With a bonus of 3, column 18 has 4 points and reaches level 2. More points
    // than the highest level needs are lost: a bonus of 9 stops at level 5 in column 5 and at 3 in
    // column 18.
    for (auto [column, bonus, level, money, points] :
        {Case{5, 0, 1, 100, 1}, {5, -1, 0, 0, 0}, {5, 4, 5, 500, 5}, {5, 9, 5, 500, 5}, {18, 0, 0, 0, 0}, {18, 1, 1, 200, 2},
            {18, 3, 2, 400, 4}, {18, 9, 3, 600, 6}, {21, 1, 0, 0, 0}, {21, 2, 1, 400, 4}}) {
        begin();
        house.添加流派卡进大棚({2, column});
        this->bonus(0, bonus);
        // A card without a level may be stored below zero, which counts as 0 here.
        EXPECT_EQ(std::max(this->level(2, column), 0), level) << column << " at " << bonus;
        EXPECT_EQ(economy, money) << column << " at " << bonus;
        EXPECT_EQ(experience(2), points) << column << " at " << bonus;
        // A card in column 5 belongs to school 5 as well as to its own, so both gain.
        EXPECT_EQ(experience(5), column == 5 ? points : 0);
    }
}

TEST_F(Greenhouse, DevicesActOnWhatLiesAroundThem)
{
    house.添加耕地设备进大棚(25); // in the corner: its column loses, its row gains
    // Plot 7 ends the top row and plot 32 the first column. After the move to plot 9 the device
    // works on the second row, where plot 8 gains, and plot 7 must lose what it had.
    EXPECT_EQ(house.所有耕地模块[7].当前土地额外提升, 1);
    EXPECT_EQ(house.所有耕地模块[32].当前土地额外提升, -1);
    drag(0, 9);
    EXPECT_EQ(house.所有耕地模块[7].当前土地额外提升, 0);
    EXPECT_EQ(house.所有耕地模块[8].当前土地额外提升, 1);

    house.初始化牛数据();
    house.添加耕地设备进大棚(23); // only in the bottom row
    EXPECT_TRUE(house.所有耕地模块[0].不可用提示.active);
    // Plot 35 lies in the bottom row, which runs from 32 to 39.
    drag(0, 35);
    EXPECT_FALSE(house.所有耕地模块[35].不可用提示.active);
    EXPECT_EQ(house.所有耕地模块[32].当前土地额外提升, 1);
}

TEST_F(Greenhouse, OneDeviceNeedsACardBelowIt)
{
    house.添加耕地设备进大棚(14);
    drag(0, 10);
    EXPECT_EQ(house.所有耕地模块[2].当前土地额外提升, 0);
    house.添加流派卡进大棚({0, 3});
    // The card goes to plot 18, right below the device on 10, and plot 2 right above it gains 2.
    // Taking the card away ends the effect, though the device hasn't moved.
    drag(0, 18);
    EXPECT_EQ(house.所有耕地模块[2].当前土地额外提升, 2);
    drag(18, 0);
    EXPECT_EQ(house.所有耕地模块[2].当前土地额外提升, 0);
}

TEST_F(Greenhouse, ASaleTakesBackWhatTheCardWasWorth)
{
    // The limit of life is worked out from the hero, so he has to be known before the first value
    // is noted.
    governor.玩家全局信息存储[0].jsmc = "翼";
    governor.设置玩家当前场景内血量上限();
    const std::string life = governor.当前玩家血量上限.text;
    house.添加流派卡进大棚({1, 4});
    bonus(0, 4);
    world.run(0.2);
    EXPECT_NE(governor.当前玩家血量上限.text, life) << "both schools have a tier";
    int gold = dealer.玩家金币();
    // The arguments are school, column, device and plot; -1 stands for no device here, and for no
    // card where a device is sold.
    house.拖入回收站(1, 4, -1, 0);
    EXPECT_EQ(governor.当前玩家血量上限.text, life);
    EXPECT_EQ(dealer.玩家金币(), gold + 30);
    EXPECT_EQ(economy, 0);
    EXPECT_EQ(experience(1), 0);
    EXPECT_EQ(experience(4), 0);
    EXPECT_EQ(level(1, 4), 0);

    dealer.判断玩家等级及提升判定(0);
    // The preview is a reference that follows the display, while the next line keeps a copy to
    // compare with.
    const auto& preview = governor.当前玩家血量上限.text;
    const std::string without = preview;
    house.添加流派卡进大棚({3, 16}); // more life
    world.run(0.2, 0.05);
    EXPECT_NE(preview, without);
    house.拖入回收站(3, 16, -1, 0);
    EXPECT_EQ(preview, without);
}

TEST_F(Greenhouse, CopiesNeverCountTwice)
{
    // Plot 0 has 2 points and gives level 1, worth 200; plot 1 has 4 and gives level 2, worth 400.
    // Selling either copy must leave the worth of the other, and selling both must leave nothing,
    // in whichever order.
    for (int first : {0, 1}) {
        begin();
        house.添加流派卡进大棚({3, 19});
        house.添加流派卡进大棚({3, 19});
        bonus(0, 1);
        bonus(1, 3);
        house.拖入回收站(3, 19, -1, first);
        EXPECT_EQ(economy, first ? 200 : 400);
        house.拖入回收站(3, 19, -1, 1 - first);
        EXPECT_EQ(economy, 0);
        EXPECT_EQ(experience(3), 0);
    }
}

TEST_F(Greenhouse, OfTwoCopiesTheBetterPlotCounts)
{
    house.添加流派卡进大棚({3, 19});
    house.添加流派卡进大棚({3, 19});
    house.添加流派卡进大棚({1, 4});
    house.添加耕地设备进大棚(22); // two for the plots above and below it
    drag(3, 8);
    EXPECT_EQ(level(3, 19), 1) << "the first copy has 3 points, the second one";
    // Opening the page works everything out again. Doing so twice shows that the sums are replaced
    // and not added to.
    for (int times = 0; times < 2; ++times) {
        house.展开耕地页面();
        EXPECT_EQ(level(3, 19), 1);
        EXPECT_EQ(economy, 200 + 100);
    }
    drag(0, 2); // they change places with the other card
    // The copies now lie on plots with 1 point each, too few for column 19, so the card is held
    // without a level. The other card has the 3 points of plot 0 and is worth 300.
    EXPECT_EQ(level(3, 19), 温室中等级);
    EXPECT_EQ(level(1, 4), 3);
    EXPECT_EQ(economy, 300);
}

TEST_F(Greenhouse, AResumeLeavesACardOnAPoorPlotAsItWas)
{
    house.添加流派卡进大棚({1, 2});
    house.添加耕地设备进大棚(6); // takes a point from the plot on its left
    house.拖入回收站(1, 2, -1, 0);
    // The sale has freed plot 0, so this card lands on it, next to the device, and has 0 points.
    house.添加流派卡进大棚({3, 5});
    ASSERT_EQ(level(3, 5), 0);
    house.读档耕地内容();
    EXPECT_EQ(level(3, 5), 0) << "it would not be dealt any more";
}

TEST_F(Greenhouse, AnExchangedSchoolKeepsItsPlots)
{
    house.添加流派卡进大棚({2, 16});
    house.添加流派卡进大棚({1, 2});
    house.超出大棚空间外面的卡牌统计.add({2, 5});
    // School 2 becomes 9 wherever it occurs: as the school of the first card, as the column of the
    // second, and in the card that still waits.
    governor.玩家流派替换(2, 9);
    house.展开耕地页面();
    EXPECT_EQ(level(2, 16), 0);
    EXPECT_EQ(level(9, 16), 1);
    EXPECT_EQ(level(1, 9), 1);
    EXPECT_EQ(economy, 200);
    EXPECT_EQ(experience(9), 2);
    EXPECT_EQ(house.存档位置几流派几[0], 9);
    // The pair is kept with the lower school first, so {2, 5} turns into {5, 9} and not {9, 5}.
    EXPECT_EQ(house.超出大棚空间外面的卡牌统计[0], (卡牌字典{5, 9}));
}

TEST_F(Greenhouse, WhatFindsNoPlotWaits)
{
    // Forty devices fill the field exactly, so nothing waits until the next two arrive.
    for (int device : {0, 1})
        for (int i = 0; i < 20; ++i)
            house.添加耕地设备进大棚(device);
    EXPECT_FALSE(house.等待空地.active);
    house.添加耕地设备进大棚(2);
    house.添加流派卡进大棚({0, 3});
    EXPECT_EQ(house.等待空地.text, "2张等待空地");
    // The sale of a device frees plot 4. The waiting card takes it although the device came before
    // it, and the device gets the next plot.
    house.拖入回收站(-1, -1, 0, 4);
    EXPECT_EQ(house.所有耕地模块[4].技能, 3) << "cards come first";
    house.拖入回收站(-1, -1, 0, 5);
    EXPECT_EQ(house.所有耕地模块[5].设备编号, 2);
    EXPECT_FALSE(house.等待空地.active);

    // Copies just the part of the greenhouse that is saved. Assigning it back after a reset leaves
    // the rest, such as the bonus of each plot, to be worked out on loading.
    auto saved = static_cast<耕地存档&>(house);
    int first = house.所有耕地模块[3].当前土地额外提升;
    house.初始化牛数据();
    static_cast<耕地存档&>(house) = saved;
    house.读档耕地内容();
    EXPECT_EQ(house.所有耕地模块[3].当前土地额外提升, first);
}

TEST_F(Greenhouse, AnOfferHasThreeDevicesOfItsTier)
{
    auto& offer = scene.modes.牛牛设备;
    engine::show(*governor.游戏内UI显示关闭);
    for (int i = 0; i < 100; ++i) {
        auto devices = offer.点击随机显示卡牌(3, true);
        EXPECT_TRUE(devices[0] != devices[1] && devices[1] != devices[2] && devices[0] != devices[2]);
        // Tier 3 holds devices 10 to 28 except 26 and 27. A hundred draws give a wrong number many
        // chances to show.
        for (int device : devices)
            EXPECT_TRUE(device >= 10 && device <= 28 && device != 26 && device != 27) << device;
    }
    // The offer takes a click while the purchase is still open. Buying one sets the flag, and the
    // other cards refuse from then on.
    governor.设备购置完成判定 = false;
    world.run(1);
    EXPECT_TRUE(offer.设备卡牌调用[1].click());
    EXPECT_EQ(house.所有耕地模块[0].设备编号, offer.设备卡牌调用[1].当前是设备几);
    EXPECT_TRUE(governor.设备购置完成判定);
    EXPECT_FALSE(offer.设备卡牌调用[0].click());
}

TEST_F(Greenhouse, TheMousePaysWithEnergy)
{
    auto& gauge = scene.modes.鼠鼠刷新;
    gauge.初始化能量状态();
    gauge.设置能量数值(5);
    gauge.点击刷新();
    world.run(1);
    EXPECT_EQ(gauge.刷新能量值, 5);
    // The dial shows energy in sixths.
    EXPECT_FLOAT_EQ(gauge.能量旋转条.fill, 5 / 6.0f);
    gauge.设置能量数值(2);
    world.run(1);
    EXPECT_FLOAT_EQ(gauge.能量旋转条.fill, 1 / 6.0f);
}

} // namespace
