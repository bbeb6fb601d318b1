/*
 * Feeds made-up match results to the closing screens and compares the texts, rewards and balances
 * that come out. The fixture writes the player's record and place straight into the governor, from
 * which the pages read them. Points and rewards are shown by timed animations, so a test runs the
 * world until they have ended before it reads a text. Rewards are also compared with the message
 * sent to the server, since both sides must book the same amounts.
 */
#include "engine/log.h"
#include "engine/store.h"
#include "net/client.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

class Results : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.governor;
    VKR_07_结算画面代码& page = scene.staging.结算画面;
    对局匹配数据字典& own = governor.战况(0);
    角色整局信息存储字典& record = governor.玩家全局信息存储[0];

    Results()
    {
        record.jsmc = "翼";
        record.zbxz = {0, 1, -1, -1};
        record.ywxz = {-1, -1, -1};
        // A hero without a win would bring an extra 100 points and spoil the plain tables.
        governor.本局帐号信息.jszgzj = engine::List<int>::of(28, 1); // has won with every hero
    }
    void settle()
    {
        auto& rewards = page.基础奖励模块;
        page.active = rewards.active = true;
        rewards.设置本局胜利奖励情况();
        // Started afresh each time, because several tests settle more than once on the same page.
        rewards.restart(&VKR_07_结算基础奖励::分别播放奖励展示);
    }
    // The text that the points end on.
    std::string points_after(int points, int place)
    {
        record.jsjf = points;
        own.出局排名第几 = place;
        page.按顺序展示本轮战况();
        // The number counts up on the screen, and reading it earlier would catch a value in
        // between.
        world.run(18);
        return page.当前积分获得展示.text;
    }
};

TEST_F(Results, ChangeThePointsByPlace)
{
    struct Case {
        int points, place;
        bool item, ox;
        const char *text, *tier;
    };
    // Two rows differ only in ox: the eighth place at 5000 points loses 150 without it and 100
    // with it. In the last row the loss ends on exactly 2000 points.
    for (const Case& c : std::initializer_list<Case>{
             {3000, 1, false, false, "积分变化：+100 (3100)", "黄金.Lv1"},
             {3000, 2, true, true, "积分变化：+125 (3125)", "黄金.Lv1"},
             {7000, 4, false, false, "积分变化：+7 (7007)", "巅峰王者.Lv1"},
             {2180, 1, false, false, "积分变化：+100 (2280)", "白银.Lv2"},
             {5000, 8, true, false, "积分变化：-150 (4850)", "钻石.Lv5"},
             {5000, 8, true, true, "积分变化：-100 (4900)", "钻石.Lv5"},
             {2000, 5, true, false, "积分变化：-10 (1990)", "青铜.Lv5"},
             {1500, 7, true, false, "积分变化：-10 (1490)", "青铜.Lv3"},
             {1500, 6, false, false, "积分变化：0 (1500)", "青铜.Lv3"},
             {2050, 8, false, false, "积分变化：-50 (2000)", "白银.Lv1"},
         }) {
        governor.当前道具使用情况[5] = c.item;
        governor.裁判模式 = c.ox ? 2 : 0;
        EXPECT_EQ(points_after(c.points, c.place), c.text);
        // The levels are 200 points wide: 2280 is 280 above the start of 白银 at 2000 and so lies in
        // its second level.
        EXPECT_EQ(page.段位评价.text, c.tier) << c.text;
    }
}

TEST_F(Results, TakeNoMoreThanThereIsAndLeaveTheBarEmpty)
{
    // The eighth place costs more than 4 points, but the balance stops at zero and the text names
    // the 4 really taken.
    EXPECT_EQ(points_after(4, 8), "积分变化：-4 (0)");
    EXPECT_EQ(page.本级积分text.text, "0/200");
    EXPECT_EQ(page.当前积分获得展示条形提升.fill, 0);
}

TEST_F(Results, AddBonusesForAFirstWinAndFromThePool)
{
    // Any value but 1 leaves the first win with hero 1, which is 翼, still open. It doubles the 100
    // points.
    governor.本局帐号信息.jszgzj[1] = 2;
    EXPECT_EQ(points_after(3000, 1), "积分变化：+200 (3200)");
    EXPECT_TRUE(page.首次第一.active);

    governor.游戏本局玩家积分 = 6100;
    // Closes the first-win bonus again, so that the 130 are 100 for the place and 30 from the
    // pool.
    governor.本局帐号信息.jszgzj[1] = 1;
    governor.本局帐号信息.ljnl = 30;
    EXPECT_EQ(points_after(6100, 1), "积分变化：+130 (6230)");
    EXPECT_EQ(governor.本局帐号信息.ljnl, 0);
    EXPECT_EQ(page.双倍积分奖励中.text, "排位双倍积分!(+30)");
}

TEST_F(Results, GrantWhatTheyReport)
{
    struct Case {
        int place, matches_today;
        std::size_t rewards;
    };
    for (auto [place, matches, rewards] : {Case{1, 0, 4}, {3, 5, 3}, {7, 0, 2}, {1, 10, 2}}) {
        own.出局排名第几 = place;
        governor.今日累计战斗次数 = matches;
        // With all balances at zero, what they hold after settling is exactly what was granted.
        governor.玩家当前星能 = governor.玩家当前英灵碎片 = 0;
        governor.玩家道具数量 = engine::List<int>::of(8);
        settle();

        engine::List<int> reported;
        engine::read_json(governor.网络信息传递模块->刚发送的信息内容.xx, reported);
        // One leading number is followed by pairs of kind and amount, so four rewards make nine
        // numbers.
        ASSERT_EQ(std::size_t(reported.size()), 1 + 2 * rewards);
        // The kind is the index: 0 to 7 are items, 8 the shards and 20 the star energy. Amounts
        // are added up because a kind may come twice.
        engine::List<int> granted = engine::List<int>::of(21);
        for (int i = 1; i < reported.size(); i += 2)
            granted[reported[i]] += reported[i + 1];
        EXPECT_EQ(governor.玩家当前星能, granted[20]);
        EXPECT_EQ(governor.玩家当前英灵碎片, granted[8]);
        for (int item = 0; item < 8; ++item)
            EXPECT_EQ(governor.玩家道具数量[item], granted[item]);
    }
    // The places were 1, 3, 7 and 1: two victories, and three finishes among the first three.
    EXPECT_EQ(governor.本局帐号信息.cj, 2);
    EXPECT_EQ(governor.本局帐号信息.sc, 3);
}

TEST_F(Results, PayTheDailyChallengeOnce)
{
    governor.游戏本局玩家积分 = 8000;
    governor.本局帐号信息.pwjlcs = 1;
    own.出局排名第几 = 2;
    for (int match = 1; match <= 5; ++match) {
        governor.玩家当前星能 = 0;
        settle();
        // The ordinary rewards are paid in star energy too, so the check is for at least 6400 and
        // not for an exact sum.
        EXPECT_EQ(governor.玩家当前星能 >= 6400, match == 5) << match;
    }
    EXPECT_EQ(governor.本局帐号信息.pwjlcs, 0);
}

TEST_F(Results, RollTheDigitsOfAReward)
{
    struct Case {
        int amount, factor;
        const char* digits;
    };
    auto& cell = page.基础奖励模块.获奖预制体[0];
    page.active = true;
    // Doubling may add a digit, as 55 becomes 110, so the cell must switch on the right number of
    // digits. The 6400 stay as they are despite the factor.
    for (auto [amount, factor, digits] : {Case{7, 1, "7"}, {7, 2, "14"}, {55, 2, "110"}, {120, 2, "240"}, {6400, 2, "6400"}}) {
        cell.设置获得奖励内容(20, amount, 0, factor);
        world.run(6);
        std::string shown;
        for (auto& digit : cell.随机数字移动)
            if (digit.active)
                shown += digit.text;
        EXPECT_EQ(shown, digits);
    }
}

TEST_F(Results, ThePreviewShowsAMadeUpMatch)
{
    page.测试展开效果模拟();
    world.run(25);
    EXPECT_EQ(page.当前积分获得展示.text, "积分变化：0 (1000)");
    EXPECT_TRUE(page.成就结算位置.成就预制体[2].visible());
    EXPECT_TRUE(page.遗物设置[2].visible());
}

TEST_F(Results, ShowOnlyWhatBroughtACard)
{
    // The three lists run in parallel, one entry for each purchase. Of these three entries just
    // one may get a row.
    record.hqkplpj = {0, 3, 3};
    record.hqkpjnj = {0, 16, 16};
    record.hqkpxfcb = {赌空花费, 100, -30};
    own.出局排名第几 = 1;
    page.按顺序展示本轮战况();
    world.run(25);
    EXPECT_EQ(page.本局拿卡展示位置.content.children.size(), 1);
}

TEST_F(Results, AVictoryTellsTheTimeAndHowManyPlayersAreBehind)
{
    auto& screen = scene.staging.游戏胜利;
    // Rank 1 of 100 is ahead of 99%. No rank at all and a rank beyond the total both end at the
    // lowest share, 1. The 3725 seconds are 3600 + 2 * 60 + 5.
    for (auto [rank, share] : {std::pair(0, "1"), {1, "99"}, {250, "1"}}) {
        screen.设置VKR胜利数据(3725, rank, 100, "黄金");
        EXPECT_EQ(screen.外部常规显示数据.text,
            std::string("战斗时间：1时2分5秒\n大吉大利，恭喜吃鸡\n当前段位：【黄金】（已超越") + share + "%玩家）");
    }
}

TEST_F(Results, AChallengeEndsWithTheWordsOfItsOutcome)
{
    struct Case {
        int outcome;
        const char *won, *lost;
    };
    // The order matters: 7 is no known outcome, so the defeat screen still shows the text that the
    // row with 100 put there.
    for (auto [outcome, won, lost] : {
             Case{1, "挑战擂主成功！\n挑战用时：9秒", "挑战失败！\n挑战用时：9秒"},
             {3, "测试模拟结束\n用时：9秒", "挑战超时！(超过180秒)\n挑战用时：9秒"},
             {100, "支持者胜利！\n挑战用时：9秒", "支持者失败！\n挑战用时：9秒"},
             {7, "测试模拟结束\n用时：9秒", "支持者失败！\n挑战用时：9秒"}, // a defeat keeps its last words
         }) {
        scene.staging.游戏胜利.设置VKR擂主胜利显示(outcome, 9);
        scene.staging.游戏失败.设置VKR擂主失败显示(outcome, 9);
        EXPECT_EQ(scene.staging.游戏胜利.外部常规显示数据.text, won);
        EXPECT_EQ(scene.staging.游戏失败.外部常规显示数据.text, lost);
    }
}

TEST_F(Results, ADefeatNamesThePlaceHoweverManyHaveFallenSince)
{
    // The two numbers differ on purpose: the text must take the player's own place, not the count
    // of the fallen.
    own.出局排名第几 = 7;
    governor.总局战斗出局玩家累计 = 3;
    governor.所有数据传输结束调用于此();
    EXPECT_NE(scene.staging.游戏失败.外部常规显示数据.text.find("最终排名：7"), std::string::npos);
}

} // namespace
