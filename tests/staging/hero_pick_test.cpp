/*
 * Deals hero cards on the pick page and follows a pick through refreshes, the limit-break choice
 * and the draw of a referee. The tests call the page directly to start a deal and use the
 * simulated hand where it matters whether a button can be reached. What the game reports is read
 * from the last message sent, so a test empties that message before it expects silence or a new
 * report. Resuming goes through the governor, which must restore what was stored instead of
 * drawing again.
 */
#include "app/hand.h"
#include "attributes/hero.h"
#include "engine/error_watch.h"
#include "engine/random.h"
#include "net/client.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

namespace {

class HeroPick : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.governor;
    VKR_选人页面总控制& page = scene.staging.选人页面;
    消息& request = governor.网络信息传递模块->刚发送的信息内容;
    Hand hand{page, [this](double seconds) { world.frame(seconds); }};
    const engine::ErrorWatch errors;

    HeroPick()
    {
        governor.当前可用流派 = {0, 1, 2, 3, 4, 5, 6, 7};
        governor.游戏本局玩家积分 = 3000;
        engine::show(page);
    }
    // This makes every test of the fixture fail if an error was seen, even when its own checks
    // pass.
    ~HeroPick() override { EXPECT_EQ(errors.seen(), ""); }
    // Equal names fall together in the set, so a size of 3 also proves that the three cards
    // differ.
    std::set<std::string> dealt() const
    {
        std::set<std::string> names;
        for (auto& card : page.角色模块)
            if (card.active)
                names.insert(card.当前卡牌角色名称);
        return names;
    }
    void confirm(int card)
    {
        // The press fails on a card that cannot be reached, so the deal gets a second to settle
        // first.
        world.run(1);
        EXPECT_TRUE(hand.press(page.角色模块[card]));
        EXPECT_TRUE(hand.press(page.选择按钮));
    }
    // The referee panel of a confirmed pick, after its clock has stopped.
    int referee()
    {
        page.点击后开始选择裁判了();
        world.run(4);
        return governor.本轮裁判选择编号是几;
    }
};

TEST_F(HeroPick, DealsHeroesThatSuitTheSchools)
{
    for (bool wish : {false, true}) {
        governor.解锁祈福模式 = wish;
        governor.当前禁用角色编号 = {1};
        std::set<std::string> seen;
        page.开始赋与角色(false);
        // Both directions are checked below, so there must be enough deals for each suitable hero
        // to turn up: 200 deals show 600 cards.
        for (int i = 0; i < 200; ++i) {
            // Puts the free refresh back each time, or the following rounds would have to be paid
            // for.
            page.刷新次数 = 1;
            page.刷新角色选择();
            ASSERT_EQ(dealt().size(), 3u);
            seen.merge(dealt());
        }
        EXPECT_FALSE(seen.contains("翼")) << "locked";
        for (const std::string& name : governor.玩家可以选择角色名称) {
            const auto& schools = 读取角色信息(name).VKR_推荐流派代号;
            // A second school of -1 counts as fitting. Schools {3, 9} fail without the wish mode
            // and pass with it, where one fitting school is enough; {3, -1} passes in both.
            bool first = schools[0] < 8, second = schools[1] == -1 || schools[1] < 8;
            bool suits = name != "翼" && (wish ? (first || second) && name != "克苏鲁之眼" : first && second);
            EXPECT_EQ(seen.contains(name), suits) << name << (wish ? " with" : " without") << " wish mode";
        }
    }
}

TEST_F(HeroPick, AlwaysFillsTheDeal)
{
    governor.本局帐号信息.vip = 1;
    governor.当前可用流派 = {12, 12, 12, 12, 12, 12, 12, 12}; // suits almost nobody
    // Every number from 0 to 25 is locked as well, yet the deal must still find four different
    // heroes, the fourth being for vip.
    for (int locked = 0; locked < 26; ++locked)
        governor.当前禁用角色编号.add(locked);
    page.开始赋与角色(false);
    EXPECT_EQ(dealt().size(), 4u);
}

TEST_F(HeroPick, OneRefreshIsFreeAndOneIsPaid)
{
    struct Case {
        int points, cost;
    };
    // The price steps up at exactly 4000 and 6000 points, so each step is tested on both sides.
    for (auto [points, cost] : {Case{3999, 1}, {4000, 2}, {5999, 2}, {6000, 4}}) {
        governor.游戏本局玩家积分 = points;
        governor.玩家道具数量[6] = cost;
        governor.玩家登录账号ID = 77;
        // The order of the case before would otherwise pass for one sent by the free refresh.
        request = {};
        page.开始赋与角色(false);
        EXPECT_EQ(page.刷新按钮内容.text, "刷新1/1");
        page.刷新角色选择();
        EXPECT_NE(request.lx, "Vkr_DJ_XH");
        EXPECT_TRUE(page.道具消耗提示.active);
        page.刷新角色选择();
        EXPECT_EQ(request.lx, "Vkr_DJ_XH");
        engine::List<int> use; // of an item by an account
        EXPECT_TRUE(engine::read_json(request.xx, use));
        EXPECT_EQ(use, (engine::List<int>{77, 6, cost}));
        EXPECT_FALSE(page.刷新按钮.interactable);
        EXPECT_EQ(page.刷新按钮内容.text, "次数用尽");

        // One item short of the price, the button must go dead right after the free refresh.
        governor.玩家道具数量[6] = cost - 1;
        page.开始赋与角色(false);
        page.刷新角色选择();
        EXPECT_FALSE(page.刷新按钮.interactable) << "too few items";
    }
}

TEST_F(HeroPick, AnItemLocksTheFirstHero)
{
    // The item stores its hero as 100 plus the number, here 123. It wins over the lock on hero 23
    // set in the next line.
    governor.当前道具使用情况[2] = 100 + 23; // 克苏鲁之眼
    governor.当前禁用角色编号 = {23};
    page.开始赋与角色(false);
    EXPECT_EQ(page.角色模块[0].当前卡牌角色名称, "克苏鲁之眼");
    EXPECT_EQ(dealt().size(), 3u);
}

TEST_F(HeroPick, DetailsLeftOpenMakeWayForTheNextDeal)
{
    page.开始赋与角色(false);
    world.run(1);
    EXPECT_TRUE(hand.press(page.角色模块[1]) && hand.press(page.详情按钮));
    world.run(1);
    governor.本局帐号信息.vip = 1;
    page.开始赋与角色(false);
    world.run(1);
    for (int card = 0; card < 4; ++card) {
        // The places are -850, -300, 250 and 800. The first deal had three cards, so the fourth is
        // new, and the open details must not have left any card displaced or covered.
        EXPECT_EQ(page.角色模块[card].position.x, -850 + 550 * card);
        EXPECT_TRUE(hand.press(page.角色模块[card]));
    }
}

TEST_F(HeroPick, AConfirmedHeroSurvivesAResume)
{
    page.开始赋与角色(false);
    // A copy, to compare with after the resume.
    std::string hero = page.角色模块[1].当前卡牌角色名称;
    confirm(1);
    EXPECT_EQ(governor.玩家全局信息存储[0].jsmc, hero);
    world.run(4);
    int referee = governor.存档确定了裁判了;
    EXPECT_EQ(request.lx, "Vkr_KaiShiLiuPai");

    request = {};
    governor.玩家全局信息存储[1].wjmc = "对手"; // the server's answer
    governor.玩家进入选人画面读档();
    EXPECT_TRUE(governor.玩家卡牌数据调用->买得起(100)) << "the limit-break card's price would be red";
    world.run(4);
    EXPECT_EQ(governor.本轮裁判选择编号是几, referee);
    EXPECT_EQ(governor.当前选人角色名称是[0], hero);
    EXPECT_NE(request.lx, "Vkr_KaiShiLiuPai") << "reported only once";
}

TEST_F(HeroPick, AResumedDealStaysAsItWasWhenVipBeginsOrEnds)
{
    for (int vip : {0, 1}) {
        // Three cards are dealt without vip and four with it. The resume has to show the stored
        // number, not the one that the changed vip would give.
        governor.本局帐号信息.vip = vip;
        page.开始赋与角色(false);
        const std::set<std::string> heroes = dealt();
        governor.本局帐号信息.vip = 1 - vip;
        governor.玩家进入选人画面读档();
        EXPECT_EQ(dealt(), heroes);
    }
}

TEST_F(HeroPick, ALimitBreakCardNeedsTwoSchools)
{
    governor.破限玩法 = true;
    governor.本局帐号信息.pxdj = engine::List<int>::of(16, 1);
    page.开始赋与角色(false);
    confirm(0);
    EXPECT_FALSE(hand.press(page.坡限卡确认));
    EXPECT_TRUE(hand.press(page.本局可用流派显示[5]));
    EXPECT_TRUE(hand.press(page.本局可用流派显示[3]));
    EXPECT_TRUE(hand.press(page.本局可用流派显示[1])) << "refused with a message";
    // The lower school comes first although 5 was pressed before 3.
    EXPECT_EQ(governor.破限卡流派[0], 3);
    EXPECT_EQ(governor.破限卡技能几[0], 5);
    EXPECT_EQ(governor.破限卡增加等级[0], 2);
    // A second press takes a school back. Only 5 is left, so confirming is impossible until 7
    // completes the pair.
    EXPECT_TRUE(hand.press(page.本局可用流派显示[3]));
    EXPECT_FALSE(hand.press(page.坡限卡确认));
    EXPECT_TRUE(hand.press(page.本局可用流派显示[7]));
    EXPECT_TRUE(hand.press(page.坡限卡确认));
    EXPECT_EQ(governor.破限卡技能几[0], 7);
}

TEST_F(HeroPick, DrawsAReferee)
{
    page.开始赋与角色(false);
    EXPECT_EQ(referee(), 鸡裁判) << "the only one that needs no unlocking";

    // Forgets the stored referee, which a new draw would otherwise return again.
    governor.存档确定了裁判了 = -1;
    governor.当前道具使用情况[物品::天权] = 100 + 猪裁判;
    EXPECT_EQ(referee(), 猪裁判);
    EXPECT_EQ(governor.裁判模式, 3);
    EXPECT_TRUE(request.xx.starts_with("[0,1,2,3,4,5,6,7,0,")) << "the pig's mode is not reported: " << request.xx;

    request = {};
    // The host of a room takes another way to the draw, and nothing may be sent from it.
    governor.联网对战判定 = 房间主机;
    page.OL_所有玩家都确认了角色选择和破限卡选择();
    world.run(4);
    EXPECT_EQ(governor.本轮裁判选择编号是几, 鸡裁判);
    EXPECT_EQ(request.lx, "");
}

} // namespace
