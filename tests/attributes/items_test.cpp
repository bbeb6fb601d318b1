// Items that the local player takes and uses.

#include "cards/dealer.h"
#include "items/relics.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

#include <numeric>

namespace {

// Gives the local player relics and mice through the governor, taps them, and checks gold, life,
// experience and the use counts on the school bar. The constructor sets up the start that the
// numbers rest on: 300 gold, 45 life, no equipment, relics or talents. Relics taken one after
// another fill the slots from 0 on, which is the index that taps and uses() take. A resumed item
// restores its state without giving its gain again.
struct Items : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.controller();
    VKR_发牌总控代码& dealer = *governor.玩家卡牌数据调用;
    VKR_流派控制总控& bar = *governor.流派信息获取;
    对局匹配数据字典& me = governor.战况(0);

    Items()
    {
        world.frame(0.01);
        auto& record = governor.玩家全局信息存储[0];
        record.jsmc = "翼";
        record.zbxz = {-1, -1, -1, -1};
        record.ywxz = record.tfsxz = {-1, -1, -1, -1, -1, -1};
        // The even schools are in play; the odd ones go to the bar below. School 4 therefore
        // stands at place 2.
        governor.当前可用流派 = {{0, 2, 4, 6, 8, 10, 12, 14}};
        dealer.初始所有玩家的卡牌字典();
        bar.初始设置流派状态显示({{1, 3, 5, 7, 9, 11, 13, 15}});
        dealer.玩家金币总额.text = "300";
        me.当前玩家生命值 = 45;
    }
    // By its first stage.
    void take(遗物 relic, bool resumed = false)
    {
        // The number holds stage and code together: 117 would be stage 1, code 17.
        governor.玩家获得装备or遗物返回("遗物", int(relic) / 100, int(relic) % 100, resumed);
    }
    int experience() const
    {
        // The sum over all schools shows a gain whichever school received it.
        auto& all = dealer.所有玩家流派等级[0];
        return std::accumulate(all.begin(), all.end(), 0);
    }
    std::string& uses(int slot) { return bar.遗物使用次数[slot]->text; }
};

TEST_F(Items, GiveTheirGainsOnceAndTheirStateAgainOnResume)
{
    take(遗物::金币袋);
    EXPECT_EQ(dealer.玩家金币(), 700);
    take(遗物::金币袋, true);
    EXPECT_EQ(dealer.玩家金币(), 700);
    // Still 1 after two calls: a resumed relic is not counted as taken again.
    EXPECT_EQ(governor.本局帐号信息.yw1cs[17], 1);

    governor.玩家0遗物当前使用次数[0] = 2;
    take(遗物::一条咸鱼, true);
    EXPECT_EQ(governor.锁定操作回合, 2);
    governor.幸运草[0] = 0; // the first school is one too
    take(遗物::幸运草, true);
    EXPECT_TRUE(bar.当前流派控制显示[0].遗物圈图片[0].active);
}

TEST_F(Items, HealUpToFiftyAndTradeLifeForExperience)
{
    take(遗物::超级药瓶);
    // Healing stops at 50, but life already above that, as the 55 below, is not cut down.
    EXPECT_EQ(me.当前玩家生命值, 50);
    me.当前玩家生命值 = 55;
    take(遗物::超级药瓶);
    EXPECT_EQ(me.当前玩家生命值, 55);
    me.当前玩家生命值 = 15;
    take(遗物::恶魔契约);
    // 7 of the 15 life are paid, and 7 experience come in return.
    EXPECT_EQ(me.当前玩家生命值, 8);
    EXPECT_EQ(experience(), 7);
}

TEST_F(Items, OnlyActiveRelicsAreUsedByATap)
{
    take(遗物::高级刷新球);
    governor.玩家点击遗物几(0);
    EXPECT_EQ(uses(0), "2"); // its free refreshes are not lost

    take(遗物::神迹耳环);
    governor.玩家点击遗物几(1);
    EXPECT_EQ(uses(1), "1");
    governor.玩家点击遗物几(1); // still active
    EXPECT_EQ(uses(1), "1");
    // 50 gold are gone in all; the second tap cost nothing.
    EXPECT_EQ(dealer.玩家金币(), 250);

    take(遗物::恶魔诱惑);
    me.当前玩家生命值 = 10;
    governor.玩家点击遗物几(2);
    EXPECT_EQ(me.当前玩家生命值, 1);
    // A relic with no use left shows an empty text, not 0.
    EXPECT_EQ(uses(2), "");
}

TEST_F(Items, MiceLieInTheRelicSlotsButAreNoRelics)
{
    governor.裁判模式 = 1;
    // The slot comes from the number passed: 2 means index 1, even though index 0 is empty.
    governor.玩家获得装备or遗物返回("鼠鼠", 2, int(鼠鼠::无敌鼠), false);
    EXPECT_EQ(governor.古代披风[0], 2);
    EXPECT_EQ(uses(1), "2");
    governor.玩家点击遗物几(1);
    EXPECT_EQ(uses(1), "2");
    governor.玩家获得装备or遗物返回("鼠鼠", 3, int(鼠鼠::囤囤鼠), false);
    EXPECT_EQ(me.当前玩家生命值, 60);

    governor.玩家0遗物当前使用次数[2] = 0; // a used-up mouse takes nothing from the other
    governor.玩家获得装备or遗物返回("鼠鼠", 2, int(鼠鼠::无敌鼠), true);
    governor.玩家获得装备or遗物返回("鼠鼠", 3, int(鼠鼠::无敌鼠), true);
    EXPECT_EQ(governor.古代披风[0], 2);
}

TEST_F(Items, ManualTeachesABlessedSchoolTwiceAsMuch)
{
    take(遗物::流派秘笈);
    governor.祝福法盘[0] = 4;
    governor.玩家点击遗物使用流派几(4, "流派秘笈", 0);
    // The blessing lies on school 4, so the manual gives 16 instead of 8.
    EXPECT_EQ(dealer.所有玩家流派等级[0][4], 16);
    EXPECT_EQ(governor.擂台赛数据记录[8], 16);
    EXPECT_EQ(governor.玩家全局信息存储[0].ywxz[3], 4);
    EXPECT_EQ(uses(0), "");
}

TEST_F(Items, BlessingOfAnExchangedSchoolIsRecordedInTheOldOnesPlace)
{
    // Read before the exchange, which puts the new school in this place.
    const int old_school = governor.当前可用流派[2], new_school = 恢复流;
    governor.玩家流派替换(old_school, new_school);
    governor.祝福法盘[0] = new_school;
    dealer.获取卡牌技能并且提升流派等级({new_school, 增强卡}, "", 0);
    EXPECT_EQ(dealer.所有玩家流派等级[0][new_school], 2);
    // One of the two points is the blessing's share, recorded under place 2, where the old school
    // stood.
    EXPECT_EQ(governor.擂台赛数据记录[擂台数据::流派经验 + 2], 1);
}

TEST_F(Items, GiftBoxGivesACardEachSecond)
{
    dealer.初始化卡牌数量({{1, 3, 5, 7, 9, 11, 13, 15}});
    take(遗物::幸福礼盒);
    EXPECT_EQ(experience() > 0, true);
    // Copied before time runs on, as the list keeps growing: one card comes at once, the others
    // later.
    const int first = dealer.玩家本局累计获得流派几.size();
    world.run(8);
    EXPECT_EQ(first, 1);
    EXPECT_GE(dealer.玩家本局累计获得流派几.size(), 4);
    EXPECT_LE(dealer.玩家本局累计获得流派几.size(), 6);
}

TEST_F(Items, BaseShowsWhatTheFighterWillBe)
{
    auto shown = [&] {
        governor.设置玩家当前场景内血量上限();
        return governor.当前玩家血量上限.number();
    };
    const int plain = shown();
    // 3 experience is just short of the first stage; 4 reaches it and brings 60 life.
    dealer.所有玩家流派等级[0][4] = 3;
    EXPECT_EQ(shown(), plain);
    dealer.所有玩家流派等级[0][4] = 4;
    EXPECT_EQ(shown(), plain + 60);
    governor.玩家全局信息存储[0].zbxz = {8, 8, -1, -1};
    EXPECT_EQ(shown(), plain + 60); // not worn yet
    governor.当前战斗回合数 = 10;
    EXPECT_EQ(shown(), plain + 60 + 270);
    governor.当日巅峰之旅 = 4;
    EXPECT_EQ(shown(), plain + 60 + 270);
}

} // namespace
