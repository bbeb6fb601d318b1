/*
 * Drives the challenge pages without a server: a test puts data into the controller or hands a
 * page the answer it would have received, presses a button and reads the outcome from the page,
 * the balance or the last message sent. The ladder, the arena with its rewards and the gamble
 * share one controller, so the account, the energy and the waiting message are common to all of
 * them. Many results depend on the date and hour, which the tests set before they open a page.
 */
#include "engine/calendar.h"
#include "hud/standings_bar.h"
#include "modes/challenge_fights.h"
#include "modes/spare/champion_panel.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

class Challenges : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.governor;
    VKR_08_NEW擂台数据_战斗控制& fights = scene.modes.新擂台数据;
    VKR_08_NEW天梯赛玩法总控制& window = scene.modes.天梯玩法;
    VKR_00_擂主赛总控& master = scene.modes.擂主赛;
    // A reference to the one outgoing message: it shows the latest request, and a test may empty
    // it to see whether another follows.
    消息& request = governor.网络信息传递模块->刚发送的信息内容;

    Challenges()
    {
        // The account number comes back in the requests, as the 7 in "[11,-1,2,7]" and in a bet.
        governor.玩家登录账号ID = 7;
        world.run(0.1);
    }

    // A record with the given number of picks, each with the same cost. Equipment, relics and
    // perks are all -1, which stands for an empty place.
    static 角色整局信息存储字典 record(const std::string& hero, int picks = 0, int cost = 0)
    {
        角色整局信息存储字典 r;
        r.wjmc = "玩家";
        r.jsmc = hero;
        r.hqkpxfcb = r.hqkplpj = r.hqkpjnj = engine::List<int>::of(picks, cost);
        r.hqkpsjbsz = {0};
        r.ltsj = engine::List<int>::of(14);
        r.tfsxz = r.zbxz = engine::List<int>::of(4, -1);
        r.ywxz = engine::List<int>::of(6, -1);
        return r;
    }
    // The last two numbers are the rank and the id. A challenge names the id, the report of a win
    // the rank.
    static 字体结合数字数组字典 opponent(const std::string& hero, int rank, int id)
    {
        return {{hero, "对手" + std::to_string(id), ""}, {0, 2, 0, 1, 1, 0, 0, rank, id}};
    }
};

TEST_F(Challenges, CompleteARecord)
{
    struct Case {
        int picks, cost, total;
    };
    // Short lists are filled up and long ones left alone: 37 free picks become 40, 37 picks of 50
    // become 200, no picks at all become 200, and 250 stay 250.
    for (auto [picks, cost, total] : {Case{37, 0, 40}, {37, 50, 200}, {250, 50, 250}, {0, 0, 200}}) {
        auto r = record("翼", picks, cost);
        r = 更新完善数据返回(r);
        EXPECT_EQ(r.hqkplpj.size(), total) << picks << " " << cost;
        EXPECT_EQ(r.hqkpxfcb.size(), total);
        for (int i = 0; i < 3; ++i)
            EXPECT_TRUE(r.ywxz[i] >= 1 && r.zbxz[i] >= 0 && r.tfsxz[i] >= 1);
    }
    // This hero keeps his first equipment place empty, though his relics are filled in like those
    // of others.
    auto eye = record("克苏鲁之眼");
    eye = 更新完善数据返回(eye);
    EXPECT_EQ(eye.zbxz[0], -1);
    EXPECT_NE(eye.ywxz[0], -1);
}

TEST_F(Challenges, ALadderWinReportsTheOpponentThatWasShown)
{
    window.初始化当前可以挑战选项();
    // The first answer brings two heroes of the player's own, ids 11 and 12, and opponents of rank
    // 9 and 8. The list that follows replaces those opponents.
    fights.玩家本日擂主可以使用数据及当日擂主基础数据传回(
        {{11, 12}, {"翼", "苍"}, {1, 3}, {0, 0}, {{"翼", "擂主", ""}, {-1}}, {opponent("屠夫", 9, 90), opponent("苍", 8, 80)}});
    window.更新天梯赛预制体内容({opponent("伶", 6, 60), opponent("耀", 5, 50)}, 10);
    world.run(1);
    // Two opponents came, so the third place is hidden.
    EXPECT_FALSE(window.预制体[2].active);
    // Switches from the first hero to the second. With the second opponent chosen below, the
    // request must read hero 12 against opponent 50.
    EXPECT_TRUE(fights.提示使用角色切换按钮.click());
    EXPECT_TRUE(window.预制体[1].click());
    world.run(1);
    EXPECT_TRUE(fights.天梯战斗按钮.click());
    EXPECT_EQ(request.lx, "Vkr_TT_PK");
    EXPECT_EQ(request.xx, "[12,50]");
    fights.天梯挑战胜利();
    字体结合数字数组字典 report;
    engine::read_json(request.xx, report);
    EXPECT_EQ(report.stsz[0], "苍");
    // Rank 5 belongs to the second opponent of the newer list; an 8 here would come from the list
    // that was replaced.
    EXPECT_EQ(report.intsz[5], 5);
}

TEST_F(Challenges, AnArenaRewardIsPaidOnce)
{
    governor.本局帐号信息.ltjl = 300;
    governor.本局帐号信息.ltzcjl = 60;
    governor.本局帐号信息.ltzccs = 3;
    master.点击进入擂主赛();
    window.玩家点击擂台赛初始化();
    auto& rewards = window.奖励窗口判断调用;
    EXPECT_EQ(rewards.奖励数量.text, "*300");
    rewards.领取奖励确认();
    EXPECT_EQ(governor.玩家当前星能, 300);
    // Opens the second reward without paying it. The balance stays at 300 until the confirmation
    // adds 60.
    master.点击收获奖励();
    EXPECT_EQ(governor.玩家当前星能, 300);
    EXPECT_NE(rewards.奖励内容提示.text.find("20连胜"), std::string::npos);
    rewards.领取奖励确认();
    EXPECT_EQ(governor.玩家当前星能, 360);
    EXPECT_FALSE(rewards.active);
}

TEST_F(Challenges, TheDaysSettlementIsAnnouncedFromHalfPastEight)
{
    // The minute at which the settlement ends: the notice shows from 20:30 up to and including
    // 20:44.
    governor.本局帐号信息.ltjsfz = 45;
    struct Case {
        int hour, minute;
        bool shown;
    };
    for (auto [hour, minute, shown] : {Case{20, 29, false}, {20, 30, true}, {20, 44, true}, {20, 45, false}, {21, 30, false}}) {
        engine::set_today(2026, 3, 1, hour, minute);
        // The page goes back to its resting state first, so that a notice left by the case before
        // can't decide this one.
        master.恢复到主页面状态();
        master.点击进入擂主赛();
        EXPECT_EQ(master.最后结算阶段提示.active, shown) << hour << ":" << minute;
        EXPECT_TRUE(master.赌巅提示按钮.active) << "a Sunday";
    }
}

TEST_F(Challenges, ARefreshIsAskedForOnlyWhereItCanShowSomebodyNewToFight)
{
    governor.玩家当前星能 = 100;
    // Nobody is asked for at rank 5 or without a record of one's own. Rank 6 is the first that
    // asks, and -1, which is no rank, asks too.
    for (auto [records, rank, asks] : {std::tuple(1, 5, false), {1, 6, true}, {1, -1, true}, {0, 6, false}}) {
        governor.玩家自身数据数量 = records;
        governor.本局帐号信息.ttpm = rank;
        // Emptied each time, since the request of the case before would otherwise pass for a new
        // one.
        request = {};
        master.挑战窗口->玩家点击刷新天梯赛();
        EXPECT_EQ(request.lx == "Vkr_TT_SX", asks) << rank;
    }
}

TEST_F(Challenges, TheRefreshButtonIsThereWheneverARefreshCanHelp)
{
    const auto anybody = opponent("伶", 6, 60);
    // With three opponents the button is hidden at ranks 4 and 12. It shows when a fourth is
    // waiting at rank 5, and when a player without a rank has two.
    for (auto [rank, opponents, shown] : {std::tuple(4, 3, false), {5, 4, true}, {12, 3, false}, {-1, 2, true}}) {
        window.更新天梯赛预制体内容(engine::List<字体结合数字数组字典>::of(opponents, anybody), rank);
        EXPECT_EQ(window.换一批按钮显示关闭.active, shown) << rank;
    }
}

TEST_F(Challenges, TheChampionPanelConcedesOnceForEachPress)
{
    auto& panel = scene.spawn<擂主面板>("擂主面板");
    panel.擂主数据传递回来({{"翼", "", ""}, {11, 2, -1, 0, 0, 0, 0}});
    EXPECT_EQ(panel.连胜.text, "1连胜!") << "a stranger holds the empty seat";
    panel.点击了挑战(送擂);
    EXPECT_FALSE(panel.战斗button1.interactable);
    panel.服务器返回当前挑战判定();
    // The exchange reads the request and empties it in one step. A second answer from the server
    // without another press must leave it empty.
    EXPECT_EQ(std::exchange(request.xx, ""), "[11,-1,2,7]");
    panel.服务器返回当前挑战判定();
    EXPECT_EQ(request.xx, "");

    auto nobody = record("翼");
    // An opponent with this name marks an empty seat, and the panel gives him the name it already
    // shows for the champion.
    nobody.wjmc = "无";
    panel.擂台双方对战信息收到({record("翼"), nobody});
    EXPECT_EQ(panel.擂台对手数据.wjmc, panel.擂主名称.text);
}

// Adds the gamble to the arena pages: seven contenders on a Sunday at noon, with the page open for
// bets.
class GamblePeak : public Challenges {
protected:
    VKR_00_主页面狂赌之癫总控代码& page = master.狂赌之癫;

    GamblePeak()
    {
        engine::set_today(2026, 3, 1, 12);
        // The day's data is optional and has to exist before the reference below is bound to its
        // contenders.
        governor.存档读档数据调用->当日重复数据存储.emplace();
        auto& contenders = governor.存档读档数据调用->当日重复数据存储->赌巅数据;
        for (int i = 0; i < 7; ++i) {
            // The id follows from the place, so a bet on place 4 has to name 104.
            contenders[i].数据编号 = 100 + i;
            contenders[i].角色名称 = governor.玩家可以选择角色名称[i];
        }
        master.点击进入擂主赛();
        master.展开赌巅UI页面();
    }
};

TEST_F(GamblePeak, TakesBetsOnOneContender)
{
    governor.玩家当前星能 = 1900;
    auto& dark = page.选项变化[4];
    EXPECT_EQ(dark.玩家名称.text, "神秘人？");
    // Each press stakes 500: 1900 - 3 * 500 = 400, which is too little for a fourth. The bar
    // stands at 1500 of 5000, or 0.3.
    for (int i = 0; i < 3; ++i)
        dark.点击星能注入();
    EXPECT_EQ(governor.玩家当前星能, 400);
    EXPECT_EQ(dark.星能数字.text, "1500");
    EXPECT_FLOAT_EQ(dark.星能注入百分比.fill, 0.3f);
    engine::List<int> bet; // account, contender, stake
    EXPECT_TRUE(engine::read_json(request.xx, bet));
    // The request holds the stake of one press and not the sum so far.
    EXPECT_EQ(bet, (engine::List<int>{7, 104, 500}));
    dark.点击星能注入();
    EXPECT_EQ(governor.玩家当前星能, 400) << "too little";
    // Once a stake lies on one contender, the others can't be voted for.
    EXPECT_FALSE(page.选项变化[0].投票button.active);
}

TEST_F(GamblePeak, PaysByWins)
{
    struct Case {
        int wins, losses, bet;
        const char* payout;
    };
    // Six wins double the stake, two return 70 percent of it and none return nothing. Four wins
    // return 130 percent less one: 3899 for 3000.
    for (auto [wins, losses, bet, payout] :
        {Case{6, 0, 1000, "2000"}, {4, 2, 3000, "3899"}, {4, 2, 1500, "1949"}, {2, 4, 1000, "700"}, {0, 6, 5000, "0"}}) {
        master.设置成结算页面显示({wins, losses, 103, bet});
        EXPECT_EQ(page.当前投注金额.text, payout);
        EXPECT_TRUE(page.领取奖励UI.active);
    }
    // Two wins and one defeat make three fights, so places 0 to 2 are done, the next opponent is
    // number 3, and the remaining contenders move up to fill the row.
    master.设置成结算页面显示({2, 1, 105, 2000});
    EXPECT_FALSE(page.选项变化[2].active);
    EXPECT_FLOAT_EQ(page.选项变化[3].position.x, 540);
    EXPECT_FLOAT_EQ(page.选项变化[6].position.x, 940);
    EXPECT_EQ(governor.当前赌巅的对手索引是, 3);
    EXPECT_EQ(governor.赌巅胜利次数, 2);
}

TEST_F(GamblePeak, ClosesAtNineInTheEvening)
{
    // Two seconds before closing. After one second the page is still open; the test compares the
    // countdown without its last digit, which depends on the frame.
    engine::set_today(2026, 3, 1, 20, 59, 58);
    master.投注阶段画面显示(0, 0);
    world.run(1);
    EXPECT_TRUE(master.已展开);
    EXPECT_TRUE(page.时间提示倒计时.text.starts_with("投票倒计时：\n00:00:0")) << page.时间提示倒计时.text;
    world.run(1.5);
    EXPECT_FALSE(master.已展开);

    // The late answer must not leave the page in a state that closes the arena when it is entered
    // afterwards.
    master.投注阶段画面显示(0, 0); // an answer that comes late
    world.run(2);
    master.点击进入擂主赛();
    world.run(2);
    EXPECT_TRUE(master.已展开) << "the arena stays open in the evening";
}

} // namespace
