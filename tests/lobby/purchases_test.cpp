/*
 * Buys, draws, switches on and gives back things in the lobby, pressing the buttons a player would
 * press. Each test sets the balance in the governor first, opens the page, and then compares the
 * governor with what the page shows. Some also read the last request to the server. The pauses
 * matter: several results and pages are ready only after the world has run on.
 */
#include "lobby.h"

#include "match/shared_tables.h"

namespace {

TEST_F(Lobby, AStallSellsItsOfferOnce)
{
    governor.玩家当前星能 = 1000;
    governor.玩家道具数量 = List<int>::of(8, 0);
    // Read in pairs, a count and a price in tenths: {3, 5} is three items at 5/10, so 3 * 50 * 0.5
    // = 75. The pair {0, 10} has nothing to sell, which keeps stall 1 closed.
    governor.当前店铺售卖内容 = {3, 5, 0, 10, 1, 10, 1, 10, 1, 10, 1, 10, 1, 10, 1, 10};
    open(shop);
    auto& stalls = lobby.店铺.单例显示关闭控制;
    EXPECT_EQ(stalls[0].售价, 75); // three at half price
    EXPECT_FALSE(stalls[1].active);

    ASSERT_TRUE(stalls[0].click());
    ASSERT_TRUE(lobby.道具购买.确认按钮.click());
    EXPECT_EQ(governor.玩家当前星能, 925);
    EXPECT_EQ(governor.玩家道具数量[0], 3);
    EXPECT_EQ(request().substr(0, 12), "Vkr_SD_GM[0,");
    EXPECT_FALSE(stalls[0].active);
    EXPECT_FALSE(lobby.道具购买.active);
    world.run(1);
    EXPECT_EQ(lobby.店铺.老板娘经验.alpha, 1); // shows what was spent
    world.run(2);
    EXPECT_EQ(lobby.店铺.老板娘经验.alpha, 0);

    for (int item = 6; item >= 2; --item) {
        ASSERT_TRUE(stalls[item].click());
        ASSERT_TRUE(lobby.道具购买.确认按钮.click());
        EXPECT_FALSE(stalls[item].active) << item;
    }
}

TEST_F(Lobby, AStallRefusesWhoCannotPay)
{
    governor.玩家当前星能 = 99;
    open(shop);
    // The click itself is accepted; the lack of money shows in the dialog that stays shut.
    ASSERT_TRUE(lobby.店铺.单例显示关闭控制[7].click());
    EXPECT_FALSE(lobby.道具购买.active);
    ASSERT_TRUE(lobby.店铺.单例显示关闭控制[0].click());
    EXPECT_TRUE(lobby.道具购买.active);
    ASSERT_TRUE(lobby.道具购买.取消按钮.click());
    EXPECT_EQ(governor.玩家当前星能, 99);
}

TEST_F(Lobby, AnEscapeIsForgivenOnlyToWhoHasOne)
{
    governor.玩家当前星能 = 5000;
    open(shop);
    // Without an escape on record the confirmation takes nothing and leaves the dialog open, so
    // the same button works once there is one: 5000 - 600 = 4400, and 2 becomes 1.
    ASSERT_TRUE(lobby.店铺.单例显示关闭控制[8].click());
    ASSERT_TRUE(lobby.道具购买.确认按钮.click());
    EXPECT_EQ(governor.玩家当前星能, 5000);
    governor.玩家当前逃跑次数 = 2;
    ASSERT_TRUE(lobby.道具购买.确认按钮.click());
    EXPECT_EQ(governor.玩家当前星能, 4400);
    EXPECT_EQ(governor.玩家当前逃跑次数, 1);
}

TEST_F(Lobby, ATicketGivesWhatTheServerDrew)
{
    governor.玩家道具数量 = List<int>::of(8, 0);
    governor.需要购买解锁编号 = governor.当前禁用角色编号 = {20};
    // The first number tells the kind of prize: {1, 4} brings ten of item 4, {3, 20, 0} unlocks
    // hero 20. Once he is owned, {3, 20, 26} brings 26 shards in his place.
    lobby.抽奖.点击确认抽奖({1, 4});
    world.run(10);
    EXPECT_EQ(governor.玩家道具数量[4], 10);
    lobby.抽奖.点击确认抽奖({3, 20, 0});
    world.run(10);
    EXPECT_TRUE(governor.当前禁用角色编号.empty());
    EXPECT_FALSE(lobby.抽奖.抽到角色已拥有.active);
    lobby.抽奖.点击确认抽奖({3, 20, 26});
    world.run(10);
    EXPECT_TRUE(lobby.抽奖.抽到角色已拥有.active);
    EXPECT_EQ(governor.玩家当前英灵碎片, 26);
    EXPECT_EQ(lobby.抽奖.转化成抽奖名字(0, -1), ""); // nothing drawn, nothing given
}

TEST_F(Lobby, DipperItemsAreSwitchedOnForTheNextMatch)
{
    points(4500); // twice the price
    governor.玩家道具数量 = {9, 9, 9, 1, 9, 9, 9, 9};
    auto& items = lobby.道具;
    items.玩家登录更新内容();
    open(Tab::items);
    auto& cells = items.预制体更新;

    ASSERT_TRUE(cells[5].click());
    EXPECT_EQ(governor.当前道具使用情况[5], 1);
    EXPECT_EQ(cells[5].道具数量.text, "7");
    EXPECT_EQ(bar.累计激活数量, 4); // the three that are used during the match always come along
    ASSERT_TRUE(cells[3].click());  // too few of them
    EXPECT_EQ(governor.当前道具使用情况[3], 0);

    // Item 2 needs a hero to go with it, so the click opens a choice. Hero 3 is locked and
    // refuses; hero 4 is stored as 100 + 4, which keeps the choice apart from a plain 1.
    ASSERT_TRUE(cells[2].click());
    ASSERT_TRUE(lobby.道具锁定.active);
    governor.当前禁用角色编号 = {3};
    items.激活锁定显示(0);
    world.run(1);
    EXPECT_FALSE(lobby.道具锁定.创建内容[3]->click());
    ASSERT_TRUE(lobby.道具锁定.创建内容[4]->click());
    EXPECT_EQ(governor.当前道具使用情况[2], 104);
    EXPECT_FALSE(lobby.道具锁定.active);

    world.run(1);
    // A second click switches the item off again, while item 5 stays on and keeps the count at 4.
    ASSERT_TRUE(cells[2].click());
    EXPECT_EQ(governor.当前道具使用情况[2], 0);
    EXPECT_EQ(bar.累计激活数量, 4);
}

TEST_F(Lobby, LimitBreakLevelsCostShardsAndGiveNineTenthsBack)
{
    auto& page = lobby.破限;
    governor.玩家当前英灵碎片 = 12;
    governor.本局帐号信息.pxdj = List<int>::of(16, 1);
    points(5000);
    open(limit_break);
    ASSERT_TRUE(page.破限单例[2].提升等级button.click());
    world.run(1); // to read the price
    ASSERT_TRUE(page.确认按钮.click());
    EXPECT_EQ(request(), "Vkr_PXTS[7,2]");
    world.run(4);
    EXPECT_EQ(governor.玩家当前英灵碎片, 7);
    EXPECT_EQ(governor.本局帐号信息.pxdj[2], 2);
    EXPECT_FALSE(page.破限单例[2].提升等级button.click()); // the next level costs 10
    EXPECT_EQ(page.破限单例[2].需要碎片数量.text, "*10");

    // The levels are written directly and the page is told to read them again. Level 10 is the
    // top; 860 + 50 = 910, of which nine tenths are 819, and every level falls back to 1.
    governor.本局帐号信息.pxdj[0] = 10;
    governor.本局帐号信息.pxdj[2] = 5;
    page.玩家初始化破限情况();
    EXPECT_EQ(page.破限单例[0].需要碎片数量.text, "MAX");
    ASSERT_TRUE(page.退回按钮.click());
    world.run(1);
    ASSERT_TRUE(page.确认按钮.click());
    EXPECT_EQ(governor.玩家当前英灵碎片, 7 + 819); // of 860 + 50
    EXPECT_EQ(governor.本局帐号信息.pxdj, List<int>::of(16, 1));
}

TEST_F(Lobby, TheAlbumShowsItsCoverExactlyWhileItIsClosed)
{
    auto& album = lobby.角色相册;
    ASSERT_TRUE(album.首页.active);
    album.玩家点击页数(2);
    EXPECT_FALSE(album.首页.active);
    album.传入当前角色使用最高成绩情况({}, {}, {});
    EXPECT_TRUE(album.首页.active);
}

TEST_F(Lobby, AHeroIsBoughtFromTheAlbumOnce)
{
    governor.玩家当前英灵碎片 = 100;
    governor.需要购买解锁编号 = governor.当前禁用角色编号 = {19, 23};
    auto& album = lobby.角色相册;
    album.玩家点击类型变更(1);
    album.传入当前角色使用最高成绩情况({}, {}, {});
    for (int page = 0; page < 2; ++page) {
        album.点击右侧按钮();
        world.run(1);
    }
    VKR_角色收集册单例* card = nullptr;
    // The card is looked up by its hero's number, as its place on the page is not fixed here.
    for (auto& each : album.角色相册单体)
        if (each.当前角色名称编号 == 19)
            card = &each;
    ASSERT_TRUE(card);
    EXPECT_EQ(card->当前需要解锁碎片, 52);
    card->点击了自身();
    // The second click follows at once, before the world runs. The price must be taken a single
    // time, 100 - 52 = 48, and only 19 leaves the list.
    card->点击了自身();
    world.run(2);
    EXPECT_EQ(governor.玩家当前英灵碎片, 48);
    EXPECT_EQ(governor.当前禁用角色编号, List<int>{23});
    EXPECT_EQ(request(), "Vkr_HDJS[7,19]");
}

} // namespace
