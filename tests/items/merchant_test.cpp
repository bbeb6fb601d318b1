/*
 * Checks the catalogue of items and the visits at which a player takes one. The catalogue turns a
 * stage and a code into texts and pictures; a visit draws three codes, waits for a choice, writes
 * it into the player's record and gives the shop back. Offers are drawn anew, so rules about what
 * may appear are checked over many visits. Windows open over time, so the world has to run between
 * opening one and pressing its buttons.
 */
#include "scene/scene.h"

#include <gtest/gtest.h>

using engine::List;

namespace {

// A match with the screen shown, a player who owns nothing and sixteen schools split in two: 0 to
// 7 can be used, 8 to 15 are disabled. Tests tell from the number alone which half an offer
// belongs to.
class Merchant : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_装备名称简介图片调用& catalogue = scene.items.装备名称;
    VKR_04_装备or遗迹商人控制& merchant = scene.items.商人;
    VKR_角色属性总控& match = scene.controller();

    void SetUp() override
    {
        engine::show(scene.match_screen);
        // An empty place holds -1, because 0 is a real code. The same goes for the two perk places
        // below.
        match.玩家全局信息存储[0].ywxz = {-1, -1, -1, -1, -1, -1};
        match.玩家全局信息存储[0].zbxz = {-1, -1, -1, -1};
        match.玩家全局信息存储[0].jsmc = "翼";
        match.成就激活设置存档[1] = match.成就激活设置存档[2] = -1;
        for (int i = 0; i < 8; ++i) {
            match.当前可用流派[i] = i;
            scene.cards.发牌总控.禁用卡组[i] = i + 8;
        }
    }
    // Collects the relics seen over many visits, checking on the way that the three offers of a
    // visit differ. More visits make it less likely that a relic is missed by chance.
    std::set<遗物> offered(int stage, int visits = 60)
    {
        std::set<遗物> relics;
        for (int i = 0; i < visits; ++i) {
            merchant.初始商人设置("遗物", stage, false);
            std::set<int> different(merchant.位置编号.begin(), merchant.位置编号.end());
            EXPECT_EQ(different.size(), 3u);
            // Codes count within a stage, so they are turned into relics before they are compared.
            for (int code : merchant.位置编号)
                relics.insert(返回遗物(stage, code));
        }
        return relics;
    }
};

TEST_F(Merchant, RepeatedRelicsKeepNameAndPictureInBothLanguages)
{
    EXPECT_EQ(catalogue.返回遗物名称(3, 4), "幸福礼盒");
    // The gift box has a code in each of the three stages, 10, 8 and 4, which must lead to one
    // shared picture. The pointer is taken before the language changes, to show that pictures do
    // not depend on it.
    const auto* picture = catalogue.遗物图片返回(1, 10);
    EXPECT_NE(picture, nullptr);
    scene.texts.翻译共用.玩家选择调整语言(1);
    for (auto [stage, code] : {std::pair{1, 10}, {2, 8}, {3, 4}}) {
        EXPECT_EQ(catalogue.返回遗物名称(stage, code), "Gift Box");
        EXPECT_EQ(catalogue.返回遗物简介(stage, code), "Learn 4 - 6 random skills");
        EXPECT_EQ(catalogue.遗物图片返回(stage, code), picture);
    }
    EXPECT_EQ(catalogue.返回鼠鼠名称(1, 0), "灵感鼠LV1");
    EXPECT_EQ(catalogue.返回装备名称(1, 4), "Doctor's Robe");
    EXPECT_EQ(catalogue.返回装备简介(3, 26), "Delay death结算 by 2s upon death");
    // The item's description joins two texts with a line break: an introduction and then the
    // effect that 返回装备简介 returns alone.
    EXPECT_EQ(catalogue.返回物品("装备", 3, 26).简介, "When killed, you fight on for 2s\nDelay death结算 by 2s upon death");
    scene.texts.翻译共用.玩家选择调整语言(0);
    EXPECT_EQ(catalogue.返回装备名称(1, 4), "医者自衣");
}

TEST_F(Merchant, EveryItemHasItsTextsAndPicture)
{
    for (int language : {0, 1}) {
        scene.texts.翻译共用.玩家选择调整语言(language);
        for (int stage = 1; stage <= 3; ++stage) {
            for (int code = 0; code < 每阶装备总数; ++code) {
                EXPECT_NE(catalogue.返回装备简介(stage, code), "");
                EXPECT_NE(catalogue.装备图片返回(stage, code), nullptr) << catalogue.返回装备名称(stage, code);
                // Piece 26 of stage 3 is the one whose first attribute is empty; its worth lies in
                // the effect on death.
                EXPECT_EQ(catalogue.返回装备属性(stage, code)[0].empty(), stage == 3 && code == 26);
            }
            for (int code = 0; code < 遗物总数[stage]; ++code) {
                EXPECT_NE(catalogue.返回遗物简介(stage, code), "");
                EXPECT_NE(catalogue.遗物图片返回(stage, code), nullptr) << catalogue.返回遗物名称(stage, code);
            }
        }
    }
    EXPECT_EQ(catalogue.返回装备属性(1, 8)[1], "+3<color=#83FF69>Rec</color> effect");
    // Code -1 stands for an empty place and gives no picture or name, as stage 0 gives no name.
    // Other codes outside the table, such as -2 or 35, throw instead.
    EXPECT_EQ(catalogue.装备图片返回(1, -1), nullptr);
    EXPECT_THROW(catalogue.装备图片返回(1, -2), std::exception);
    EXPECT_EQ(catalogue.返回遗物名称(2, -1), "");
    EXPECT_EQ(catalogue.返回装备名称(0, 5), "");
    EXPECT_THROW(catalogue.返回装备名称(1, 35), std::exception);
}

TEST_F(Merchant, TheMerchantLeavesOutWhatMakesNoSense)
{
    match.玩家全局信息存储[0].ywxz[0] = 8; // 祝福法盘
    match.裁判模式 = 2;
    match.联网对战判定 = 房间主机;
    // Both sets are drawn under the same state: a relic already owned, the referee mode and the
    // role of host.
    const auto second = offered(2), third = offered(3);
    EXPECT_FALSE(second.contains(遗物::祝福法盘));
    EXPECT_FALSE(second.contains(遗物::神迹耳环));
    EXPECT_FALSE(third.contains(遗物::帝王漏斗));
    // Owning a relic normally takes it out of the offers, so this ownership must be set before the
    // next draw to show the exception.
    match.玩家全局信息存储[0].ywxz[0] = 17; // the gold bag may come again
    EXPECT_TRUE(offered(2).contains(遗物::金币袋));

    for (int i = 0; i < 60; ++i) {
        merchant.初始商人设置("装备", 4, false);
        // A visit of stage 4 draws from the equipment of stage 3, so its codes are looked up
        // there.
        for (int code : merchant.位置编号)
            EXPECT_LT(catalogue.返回装备流派(3, code), 8);
        merchant.初始商人设置("鼠鼠", 1, false);
        // Codes come in twos, and each position draws from its own: 0 or 1, then 2 or 3, then 4 or
        // 5. Halving the code gives the position.
        for (int pair = 0; pair < 3; ++pair)
            EXPECT_EQ(merchant.位置编号[pair] / 2, pair);
    }

    // School 9 was disabled in SetUp, yet after the exchange it must be offered in place of 2.
    match.本局原有流派[0] = 2, match.本局转化流派[0] = 9; // an exchange at the wish
    std::set<int> schools;
    for (int i = 0; i < 60; ++i) {
        merchant.初始商人设置("装备", 1, false);
        for (int code : merchant.位置编号)
            schools.insert(catalogue.返回装备流派(1, code));
    }
    EXPECT_FALSE(schools.contains(2));
    EXPECT_TRUE(schools.contains(9));
}

TEST_F(Merchant, AVisitEndsWithTheItemAndTheShop)
{
    auto& row = scene.cards.发牌总控.卡片展开控制;
    merchant.初始商人设置("装备", 1, false);
    // The card row stays hidden as long as the merchant is there; it is the sign that the visit
    // has ended.
    EXPECT_FALSE(row.visible());
    world.run(1.5);
    EXPECT_EQ(merchant.装备遗迹单项控制[0].装备or遗迹品级.text, "普通");
    merchant.装备遗迹单项控制[1].click();
    world.run(1);
    const int chosen = merchant.位置编号[1];
    EXPECT_EQ(merchant.装备or遗迹详细介绍.text, catalogue.返回装备简介(1, chosen));
    merchant.确认按钮.click();
    // The code goes into the first free equipment place.
    EXPECT_EQ(match.玩家全局信息存储[0].zbxz[0], chosen);
    world.run(4);
    EXPECT_TRUE(row.visible());
    EXPECT_TRUE(merchant.准备好了隐藏->active);
}

TEST_F(Merchant, ARefreshIsPaidOnceAndForgetsTheChoice)
{
    // The perk pays for the first refresh; the second costs two of the five items put into stock
    // here.
    match.成就激活设置存档[1] = 3; // one free refresh
    match.玩家道具数量 = List<int>::of(8, 5);
    match.游戏本局玩家积分 = 4500;
    merchant.初始商人设置("装备", 1, false);
    world.run(1.5);
    EXPECT_EQ(merchant.刷新内容显示.text, "刷新(1/1)");
    merchant.装备位置几(0);
    merchant.刷新按钮.click();
    // A refresh replaces the goods, so the old choice is dropped; otherwise confirming would take
    // something no longer on show.
    EXPECT_EQ(merchant.当前选择装备or遗物编号, -1);
    EXPECT_EQ(merchant.刷新数字.text, "X2 <size=25><color=#83FF69>(5)</color></size>");
    EXPECT_FALSE(merchant.刷新按钮.interactable) << "a second press would pay before the new goods are seen";
    world.run(1);
    merchant.刷新按钮.click();
    // Just the refresh paid with items is counted, not the free one.
    EXPECT_EQ(match.装备_道具刷新次数, 1);
    EXPECT_EQ(merchant.刷新内容显示.text, "次数用尽");
    EXPECT_FALSE(merchant.刷新按钮.interactable);

    const List<int> offers = merchant.位置编号;
    // The last argument reopens the earlier visit, which must bring the same offers instead of
    // drawing new ones.
    merchant.初始商人设置("装备", 1, true);
    EXPECT_EQ(merchant.位置编号, offers);
}

TEST_F(Merchant, ThirtyClicksSendHimAwayButLeaveTheOffers)
{
    merchant.初始商人设置("装备", 1, false);
    const int gold = scene.cards.发牌总控.玩家金币();
    for (int i = 0; i < 32; ++i) {
        // Three seconds pass between rounds so that he has finished speaking, and the first of the
        // two clicks counts.
        world.run(3, 0.25);
        merchant.点击商人();
        merchant.点击商人(); // not counted while he speaks
    }
    EXPECT_EQ(scene.cards.发牌总控.玩家金币(), gold + 1);
    EXPECT_FALSE(merchant.商人图片.visible());
    EXPECT_TRUE(merchant.装备遗迹单项控制[0].visible());
}

TEST_F(Merchant, AWishNamesOneSchool)
{
    auto& choice = scene.items.流派选择;
    merchant.初始商人设置("祈愿", 1, true);
    world.run(1.6);
    merchant.商人图片.click();
    world.run(0.6);
    choice.祝福选项01.click();
    world.run(0.6);
    // The confirm button stays away until a school is named, since there would be nothing to
    // store.
    EXPECT_FALSE(choice.按钮显示.active);
    choice.主要流派[3].click();
    choice.按钮显示.click();
    EXPECT_EQ(match.祈愿流派[0], 3);
    world.run(4);
    EXPECT_TRUE(scene.cards.发牌总控.卡片展开控制.visible());
}

TEST_F(Merchant, ASwapNeedsBothSchools)
{
    auto& choice = scene.items.流派选择;
    choice.出现白桦树给出选择();
    choice.祝福选项02.click();
    world.run(0.6);
    choice.禁用流派[2].click();
    EXPECT_FALSE(choice.按钮显示.active);
    choice.主要流派[5].click();
    choice.按钮显示.click();
    // The disabled list starts at 8, so its entry 2 is school 10, while entry 5 of the usable list
    // is school 5.
    EXPECT_EQ(match.本局原有流派[0], 5);
    EXPECT_EQ(match.本局转化流派[0], 10);
}

TEST_F(Merchant, ThePopupShowsAnItemAndTakesVotes)
{
    auto& popup = scene.item_popup;
    popup.点击设置装备或遗物内容("装备", 2, 7, "累计", 0);
    // The number is built from 40 for each stage before the item's own, plus its code: 40 + 7 =
    // 47, and for the relic 80 + 0 = 80.
    EXPECT_EQ(popup.传递编号, 47);
    EXPECT_EQ(popup.size.y, 750 + 3 * 150);
    EXPECT_EQ(popup.底子[3].内容.text, "累计");
    popup.点击设置装备或遗物内容("遗物", 3, 0, "", 900);
    EXPECT_EQ(popup.传递类型, 2);
    EXPECT_EQ(popup.传递编号, 80);
    EXPECT_EQ(popup.size, (engine::Vec2{900, 750}));

    match.每日剩余建议次数 = 1;
    popup.点击提交建议(1);
    // One vote is left, so the second call must leave the count at 0 and not take it below.
    popup.点击提交建议(1);
    EXPECT_EQ(match.每日剩余建议次数, 0);
}

} // namespace
