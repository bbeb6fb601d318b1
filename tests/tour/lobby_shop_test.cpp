// The lobby's shop and its events. A new login shows that the server has booked what the game has shown.

#include "tests/tour/tour.h"

using engine::List;

namespace {

// Buys, draws and renames in one go, notes what the game then shows, and compares it with what a
// fresh login brings back.
TEST_P(Tour, TheLobbysShopSellsDrawsAndRenames)
{
    set_date(2025, 6, 11, english() ? 21 : 12); // one of the two tours comes by night
    log_in([](账号信息& account) { account.xn = 5000; });
    auto& lobby = scene().lobby;
    auto& stalls = lobby.店铺.单例显示关闭控制;
    constexpr int shards = 7, ticket = 9, rename_card = 10;
    press(tab(shop_tab));
    EXPECT_FALSE(hand().spot_of(scene().profile.NEW_擂台按钮));
    press(stalls[0]);
    stop("lobby-shop-purchase-0", lobby.道具购买.取消按钮);
    press(lobby.道具购买.确认按钮, 0.1);
    EXPECT_TRUE(hand().press(stalls[shards])) << "a quick buyer has to wait";
    wait(1);
    stop("lobby-shop-purchase-7", lobby.道具购买.取消按钮);
    // The second click must not buy again. The sum of the energy and the number of shards below
    // would both give it away.
    double_click(lobby.道具购买.确认按钮);
    stop("lobby-shop", tab(home_tab));

    press(stalls[ticket], 3);
    stop("lottery", lobby.抽奖.放弃按钮);
    press(lobby.抽奖.抽奖按钮, 7);
    stop("lottery-prize", lobby.抽奖.放弃按钮);
    press(lobby.抽奖.放弃按钮);

    press(stalls[rename_card]);
    type(lobby.改名.当前输入名字, "Puppet");
    stop("rename", lobby.改名.取消按钮);
    double_click(lobby.改名.确认按钮);
    stop("renamed", tab(home_tab));
    // Stall 10 leads to the renaming, stall 1 to an ordinary purchase. The second click lands
    // where the dialog was just closed, and the home tab still has to be within reach afterwards.
    for (engine::Button* back : {&lobby.道具购买.取消按钮, &lobby.改名.取消按钮}) {
        press(stalls[back == &lobby.改名.取消按钮 ? rename_card : 1]);
        double_click(*back);
        EXPECT_TRUE(hand().spot_of(tab(home_tab))) << name_of(*back);
    }

    // These are copies taken before the restart, because match() holds the server's answer after
    // the new login.
    const int energy = match().玩家当前星能;
    const List<int> items = match().玩家道具数量;
    const int earned = match().本局帐号信息.ljxn;
    EXPECT_EQ(earned, 5000 - 500) << "spending takes nothing off it";
    EXPECT_EQ(match().本局帐号信息.ljcj, 1);
    // Each price is taken off exactly once, although the purchase of the shards and the renaming
    // were both confirmed by a double click.
    EXPECT_EQ(energy, 5000 - stalls[0].售价 - 500 - 抽奖价格 - 改名价格);
    start();
    log_in_again();
    EXPECT_EQ(match().玩家当前星能, energy);
    EXPECT_EQ(match().玩家道具数量, items);
    EXPECT_EQ(match().玩家当前英灵碎片, 每份碎片数量);
    EXPECT_EQ(match().游戏本局玩家名称, "Puppet");
    EXPECT_EQ(match().本局帐号信息.ljcj, 1);
    EXPECT_EQ(match().本局帐号信息.ljxn, earned);
}

TEST_P(Tour, TheEventsGiveVipAPetAndTheDaysReward)
{
    log_in();
    auto& lobby = scene().lobby;
    auto& events = lobby.多活动;
    // Both hints are lit until the day's reward is taken, and the one press on the sign-in button
    // has to put out both.
    EXPECT_TRUE(lobby.常规导航.活动提示.active && lobby.大页面.签到提示.active);
    press(lobby.大页面.签到按钮, 2);
    EXPECT_FALSE(lobby.常规导航.活动提示.active || lobby.大页面.签到提示.active);
    stop("sign-in", tab(home_tab));
    press(lobby.周登录.牌子内容更新[2]);
    press(lobby.周登录.功能详情button);
    stop("vip-perks", lobby.周登录.VIP关闭按钮);
    press(lobby.周登录.VIP关闭按钮);

    press(events.按钮颜色[events.新角色介绍], 4);
    // The code is set in capitals and typed in small letters, so the comparison must not depend on
    // case. The double click must neither bring up the message about an invalid code nor book it
    // more than once.
    engine::settings().set("gift-code-b", "A-LONG-GIFT-CODE-FOR-SUMMER-26"); // as long as they get
    type(lobby.兑换码.输入的内容更新, "a-long-gift-code-for-summer-26");
    stop("new-heroes", tab(home_tab));
    double_click(lobby.兑换码.确认按钮);
    for (const 提示栏& message : scene().texts.提示书写.提示)
        EXPECT_EQ(message.提示内容.text.find(english() ? "not valid" : "无效"), std::string::npos);
    EXPECT_EQ(match().本局帐号信息.dhm[7], 1);
    wait(3);
    press(events.按钮颜色[events.预约]);
    stop("reservation", tab(home_tab));
    press(events.按钮颜色[events.合作]);
    stop("event-gifts", tab(home_tab));
    engine::settings().set("gift-codes", "WELCOME1"); // a server's own, and none for the last gift
    press(lobby.合作页面.奖励是否领取[4]);
    EXPECT_EQ(lobby.兑换码.输入的内容更新.text, "");
    // With no codes left in the settings, each gift is pressed and confirmed in turn, and the
    // input has to show the same text every time.
    engine::settings().set("gift-codes", "");
    for (engine::Node& gift : lobby.合作页面.奖励是否领取) {
        press(gift, 0.1);
        enter(lobby.兑换码.输入的内容更新);
        EXPECT_EQ(lobby.兑换码.输入的内容更新.text, "1") << "the next code was begun";
    }
    press(lobby.合作页面.跳转按钮);
    EXPECT_TRUE(hand().spot_of(lobby.周登录.功能详情button));

    const int energy = match().玩家当前星能;
    const List<int> items = match().玩家道具数量;
    // The sum is 4053. A reward that was booked twice or left out would change it, and the
    // comparison after the new login shows that the server has the same amount.
    EXPECT_EQ(energy, 500 + 666 + 1888 + 999);
    start();
    log_in_again();
    EXPECT_EQ(match().玩家当前星能, energy);
    EXPECT_EQ(match().玩家道具数量, items);
    EXPECT_EQ(match().玩家当前英灵碎片, 100);
    EXPECT_EQ(match().本局帐号信息.cw, List<int>{3});
    EXPECT_TRUE(scene().profile.VIP标识.active);
    EXPECT_FALSE(scene().lobby.常规导航.活动提示.active || scene().lobby.大页面.签到提示.active);
    press(tab(events_tab));
    EXPECT_EQ(scene().lobby_ground.state, "rose");
}

// The day changes while the page with the gifts is open, and only then is the gift taken. The week
// must count from the new day, not from the day of the login.
TEST_P(Tour, AVipWeekFromEventsThatWereLeftOpenIsWhole)
{
    log_in();
    auto& lobby = scene().lobby;
    press(lobby.大页面.签到按钮, 2);
    press(lobby.多活动.按钮颜色[lobby.多活动.合作]);
    set_date(2025, 6, 14, 12);
    press(lobby.合作页面.奖励是否领取[1]);
    press(lobby.兑换码.确认按钮, 4);
    press(tab(home_tab));
    // Kept as a copy, because the label may be written again when the lobby notices the new day.
    // The daily reward's window is the sign that this has happened, and the count must still be
    // the same then.
    const std::string shown = scene().profile.VIP剩余天数.text;
    EXPECT_TRUE(shown.starts_with("7"));
    wait_until([&] { return hand().spot_of(lobby.每日登陆奖励.确认按钮).has_value(); }, 90);
    EXPECT_EQ(scene().profile.VIP剩余天数.text, shown);
}

} // namespace
