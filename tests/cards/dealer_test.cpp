/*
 * Checks how cards leave a common pool and what they do for the player who takes them: card
 * levels, experience of schools, gold and relic rewards. SetUp() fills the pool without half of
 * the schools, and a test then draws through the dealer or hands over a card with take(). The pool
 * and the experience belong to the dealer, gold and player levels to the standings, and halos,
 * relics and rules to the match controller. A draw or a payment reads them together, so tests set
 * them before the call.
 */
#include "scene/scene.h"

#include "engine/log.h"
#include "engine/random.h"
#include "engine/widgets.h"
#include "match/income.h"

#include <gtest/gtest.h>

using engine::List;

namespace {

class Dealer : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_发牌总控代码& dealer = scene.cards.发牌总控;
    VKR_角色属性总控& match = scene.controller();
    engine::Array<对局匹配数据字典, 8>& standings = scene.hud.角色匹配栏总控制.头像数据字典整理;

    // Schools 0 to 7 are in play.
    void SetUp() override
    {
        match.游戏本局玩家积分 = 3000;
        dealer.战斗最初开始初始化(false, {8, 9, 10, 11, 12, 13, 14, 15}, {});
        for (int i = 0; i < 8; ++i)
            match.当前可用流派[i] = i;
    }
    // A pair card is counted under both of its schools, at [a][b] and [b][a]. The reference lets a
    // test set a count by hand.
    int& copies(int school, int column) { return dealer.流派几技能几卡牌数量[school][column]; }
    int level(卡牌字典 card, int player = 0) { return dealer.返回玩家该张卡牌的技能等级(player, card); }
    void take(卡牌字典 card, int player = 0) { dealer.获取卡牌技能并且提升流派等级(card, "", player); }
};

TEST_F(Dealer, FillsThePoolWithoutTheBannedSchools)
{
    EXPECT_EQ(copies(2, 5), 23);
    EXPECT_EQ(copies(5, 2), 23);
    EXPECT_EQ(copies(2, 9), 0);
    EXPECT_EQ(copies(9, 2), 0);
    EXPECT_EQ(copies(9, 18), 0);
    EXPECT_EQ(copies(3, 3), 0);
    EXPECT_EQ(copies(3, 17), 23);
    EXPECT_EQ(copies(3, 20), 9);
    EXPECT_EQ(copies(3, 22), 3);
    // Seven partners in play and two single cards at 23 copies, three rare ones at 9 and two
    // legendary ones at 3, which makes 240.
    EXPECT_EQ(dealer.统计流派几卡牌数量[3], 7 * 23 + 2 * 23 + 3 * 9 + 2 * 3);
}

TEST_F(Dealer, BansEightDifferentSchoolsAndSparesTheProtectedOne)
{
    match.当前道具使用情况[4] = 104;
    // The bans are drawn by chance, so one round would prove little.
    for (int i = 0; i < 30; ++i) {
        dealer.战斗最初开始初始化(false, {7, 99}, {1});
        EXPECT_EQ(dealer.禁用卡组[0], 7);
        EXPECT_EQ(dealer.禁用卡组[1], -1); // no such school
        std::set<int> banned(dealer.禁用卡组.begin(), dealer.禁用卡组.end());
        // A set drops doubles, so eight entries mean that nothing is banned twice. The -1 left by
        // the unknown school is one of the eight.
        EXPECT_EQ(banned.size(), 8u);
        EXPECT_FALSE(banned.contains(4));
    }
    // The 1 in the last argument closes this mode and leaves the other two open.
    EXPECT_FALSE(match.解锁牛牛模式);
    EXPECT_TRUE(match.解锁鼠鼠模式);
    EXPECT_TRUE(match.解锁祈福模式);
}

TEST_F(Dealer, TakingAPairCardTeachesBothSchools)
{
    take({3, 7});
    EXPECT_EQ(copies(3, 7), 22);
    EXPECT_EQ(copies(7, 3), 22);
    // Asked in the other order on purpose: the level belongs to the pair.
    EXPECT_EQ(level({7, 3}), 1);
    EXPECT_EQ(dealer.所有玩家流派等级[0][3], 1);
    EXPECT_EQ(dealer.所有玩家流派等级[0][7], 1);
    EXPECT_EQ(standings[0].玩家卡牌经济, 100);

    take({3, 21}, 2);
    // A legendary card counts for four, in experience as in value.
    EXPECT_EQ(dealer.所有玩家流派等级[2][3], 4);
    EXPECT_EQ(standings[2].玩家卡牌经济, 400);
    dealer.退还卡牌到牌库(3, 21);
    EXPECT_EQ(copies(3, 21), 3);
}

TEST_F(Dealer, OpensRarerCardsWithExperience)
{
    struct {
        // Experience goes to every school alike. At 9 the columns end at 17, from 10 on the rare
        // ones up to 20 open, and from 20 on the legendary ones up to 22.
        int experience, highest;
    } cases[] = {{9, 17}, {10, 20}, {20, 22}};
    for (auto [experience, highest] : cases) {
        dealer.所有玩家流派等级[1].fill(experience);
        int seen = 0;
        // Enough draws to meet the highest open column almost surely. The comparison fails both
        // when a closed column turns up and when an open one does not.
        for (int i = 0; i < 3000; ++i)
            seen = std::max(seen, dealer.获取当前随机卡(false, 1, 0, false).卡牌技能几);
        EXPECT_EQ(seen, highest) << experience;
    }
    dealer.所有玩家流派等级[1].fill(9);
    // With true as the last argument the plain cards do not count, and at 9 nothing rarer is open.
    EXPECT_EQ(dealer.获取当前随机卡(false, 1, 0, true), 无卡牌);
}

TEST_F(Dealer, DrawsEachRarityAsOftenAsItsRulesSay)
{
    // A fixed seed keeps the shares the same on each run.
    engine::seed_random(1);
    dealer.所有玩家流派等级[1].fill(20);
    // Copies, not references, because they are used to restore the state after a draw.
    const auto pool = dealer.流派几技能几卡牌数量;
    const auto owned = dealer.本局玩家卡牌等级判定[1];
    constexpr int draws = 40000;
    // 28 is the number of pairs among eight schools. That makes 1012 plain, 216 rare and 48
    // legendary copies.
    constexpr double normal = 28 * 23 + 8 * 2 * 23, rare = 8 * 3 * 9, legendary = 8 * 2 * 3; // copies in the pool
    const struct {
        int supporting, leading; // the halos
        bool random;             // a random card, not one of the row
        // Multiplies the weight of each copy. With no halo the rare share is 216 / 1276, about
        // 0.17; the supporting halo makes it 432 / 1492, about 0.29.
        double rare, legendary;  // how much likelier each copy is
    } cases[] = {{0, 0, false, 1, 1}, {1, 0, false, 2, 1}, {0, 1, false, 1, 5 / 3.0}, {0, 0, true, 0.75, 0.75}};
    for (const auto& c : cases) {
        match.配角光环[1] = c.supporting;
        match.主角光环[1] = c.leading;
        double rares = 0, legends = 0;
        for (int i = 0; i < draws; ++i) {
            const int column = dealer.获取当前随机卡(c.random, 1, 0, false).卡牌技能几;
            rares += 是稀有(column);
            legends += 是传说(column);
            // A random card is taken at once, with its copy and its experience. Left alone, 40000
            // draws would empty the pool and change the odds.
            dealer.流派几技能几卡牌数量 = pool;
            dealer.本局玩家卡牌等级判定[1] = owned;
            dealer.所有玩家流派等级[1].fill(20);
        }
        const double all = normal + rare * c.rare + legendary * c.legendary;
        // The tolerance is about five times the spread that chance gives over so many draws.
        EXPECT_NEAR(rares / draws, rare * c.rare / all, 0.01) << c.supporting << c.leading << c.random;
        EXPECT_NEAR(legends / draws, legendary * c.legendary / all, 0.005) << c.supporting << c.leading << c.random;
    }
}

TEST_F(Dealer, NeverDealsACardThatCannotRise)
{
    dealer.流派几技能几卡牌数量 = {};
    copies(0, 1) = copies(1, 0) = copies(0, 2) = 5;
    for (int i = 0; i < 5; ++i)
        take({0, 1}, 1);
    // Copies are put back after five takings have used them up, so that only the full level keeps
    // this card from being dealt.
    copies(0, 1) = 5;
    // Fifty draws from five copies also show that a card laid out in the row does not leave the
    // pool yet.
    for (int i = 0; i < 50; ++i)
        EXPECT_EQ(dealer.获取当前随机卡(false, 1, 0, false), (卡牌字典{0, 2}));
    copies(0, 2) = 0;
    EXPECT_EQ(dealer.获取当前随机卡(false, 1, 0, false), 无卡牌);
}

TEST_F(Dealer, AnExchangedSchoolDrawsFromTheOldPool)
{
    // Player 1 plays school 9 in place of school 2. The card is shown and learnt as {5, 9}, while
    // the copy is taken from {2, 5}.
    match.本局原有流派[1] = 2;
    match.本局转化流派[1] = 9;
    dealer.流派几技能几卡牌数量 = {};
    copies(2, 5) = copies(5, 2) = 2;
    for (int left = 1; left >= 0; --left) {
        EXPECT_EQ(dealer.获取当前随机卡(true, 1, 0, false), (卡牌字典{5, 9}));
        EXPECT_EQ(copies(2, 5), left);
        EXPECT_EQ(copies(5, 2), left);
    }
    EXPECT_EQ(level({5, 9}, 1), 2);
    EXPECT_EQ(dealer.所有玩家流派等级[1][9], 2);
    // The old school must gain nothing, although its copies are the ones used.
    EXPECT_EQ(dealer.所有玩家流派等级[1][2], 0);
    EXPECT_EQ(dealer.牌库的卡牌(1, {5, 9}), (卡牌字典{2, 5}));
}

TEST_F(Dealer, RelicsPayForNewCards)
{
    match.好奇帽衫[1] = match.短小精悍[1] = match.强迫症诊断书[1] = 1;
    match.传家宝[0] = 1;
    for (int i = 0; i < 3; ++i)
        take({0, 1}, 1);
    // Three copies would give level 3.
    EXPECT_EQ(level({0, 1}, 1), 4); // the third copy skips a level
    EXPECT_EQ(standings[1].当前玩家金币, 20 + 50);

    take({5, 9});
    // The player still has the 300 of the start: a card of school 9, which is not in play, pays
    // nothing.
    EXPECT_EQ(dealer.玩家金币(), 300);
    take({2, 5});
    EXPECT_EQ(dealer.玩家金币(), 320);
    take({2, 5});
    // The second copy pays 40 after the 20 of the first.
    EXPECT_EQ(dealer.玩家金币(), 360);
}

TEST_F(Dealer, LevelFollowsExperience)
{
    struct {
        // Experience in a second school counts as well: 10 alone gives level 3, but 10 and 10 give
        // 5.
        int first, second, level;
    } cases[] = {{4, 0, 2}, {9, 0, 2}, {10, 0, 3}, {20, 0, 4}, {40, 0, 5}, {10, 10, 5}};
    for (auto [first, second, level] : cases) {
        // Put back for each row, because a level never falls and would carry over.
        standings[0].玩家当前等级 = 1;
        dealer.所有玩家流派等级[0] = {first, second};
        dealer.判断玩家等级及提升判定(0);
        EXPECT_EQ(standings[0].玩家当前等级, level);
    }
    dealer.所有玩家流派等级[0] = {};
    dealer.判断玩家等级及提升判定(0);
    EXPECT_EQ(standings[0].玩家当前等级, 5); // never falls
}

TEST_F(Dealer, TheCharacterPanelShowsANewLevelAtOnce)
{
    // Gives 4 experience to each of two schools. 4 in only one would stop at level 2.
    for (int i = 0; i < 4; ++i)
        take({0, 1});
    EXPECT_EQ(scene.hud.右下角角色信息控制.玩家等级.text, "3");
}

TEST_F(Dealer, GoldShowsItsInterest)
{
    auto interest = [&](int gold) {
        // The dealer takes a change, not a total, so the wanted sum is turned into a difference.
        dealer.刷新金币和利息(gold - dealer.玩家金币(), false);
        return dealer.玩家利息提示显示.text;
    };
    // 10 for each full hundred: 950 holds nine. The next line meets the cap of 100, which 理财秘籍
    // lifts to 200.
    EXPECT_EQ(interest(950), "(+90)");
    EXPECT_EQ(interest(2500), "(+100)");
    EXPECT_EQ(standings[0].当前玩家金币, 2500);
    match.理财秘籍[0] = 1;
    EXPECT_EQ(interest(2500), "(+200)");
    match.香槟[0] = 1;
    // 香槟 pays 10 for each full fifty, and 450 holds nine.
    EXPECT_EQ(interest(450), "(+90)");
    match.当日巅峰之旅 = 8;
    match.当前战斗回合数 = 3;
    EXPECT_EQ(interest(450), "<color=#FF6E6E>(0)</color>");
}

TEST_F(Dealer, InterestIsPaidAsItIsShown)
{
    match.裁判模式 = 对局规则::鼠规则; // whose rounds pay nothing else
    struct Case {
        int points, gold, rule, round;
        遗物 relic;
        const char* shown;
        int paid;
    };
    for (const Case& c : std::initializer_list<Case>{
             {1500, 300, -1, 0, 遗物::无, "(+80)", 80},
             {3000, -450, -1, 0, 遗物::无, "(-90)", -90},
             {3000, 1700, -1, 0, 遗物::理财秘籍, "(+170)", 170},
             {3000, 1200, -1, 0, 遗物::死士徽章, "(+0)", 0},
             {3000, 300, 冬泳领域, 4, 遗物::无, "(0)", 0},
             {3000, 300, 冬泳领域, 5, 遗物::无, "(+30) X 2", 60},
             {3000, 300, 冬泳领域, 15, 遗物::无, "(+30)", 30},
         }) {
        match.游戏本局玩家积分 = c.points;
        match.当日巅峰之旅 = c.rule;
        match.当前战斗回合数 = c.round;
        match.理财秘籍[0] = match.死士徽章伤害[0] = 0;
        // Empties the relic slots, so that the relic of the last row neither works on nor takes up
        // room.
        match.玩家全局信息存储[0].ywxz = {-1, -1, -1};
        dealer.刷新金币和利息(c.gold - dealer.玩家金币(), false);
        // Comes after the gold has been shown, so the relic itself has to bring the text up to
        // date. Its number is split into the two parts that the call expects.
        if (c.relic != 遗物::无)
            match.玩家获得装备or遗物返回("遗物", int(c.relic) / 100, int(c.relic) % 100, false);
        EXPECT_EQ(engine::without_tags(dealer.玩家利息提示显示.text), c.shown);
        // Interest shown during one round is paid once the count has moved on. Paying without this
        // step would apply the rule of the wrong round.
        ++match.当前战斗回合数;
        发放回合收入(match, 0);
        // Compares what was really paid with the text: (+30) X 2 has to bring 60.
        EXPECT_EQ(dealer.玩家金币() - c.gold, c.paid) << c.shown;
    }
}

TEST_F(Dealer, RefreshCostsGoldOrACharge)
{
    dealer.点击20刷新卡牌();
    EXPECT_EQ(dealer.玩家金币(), 280);
    EXPECT_EQ(dealer.获得下一张卡前浪费金币, 20);

    match.玩家全局信息存储[0].ywxz = {7, 22, -1}; // free tickets and the advanced ball
    // One charge each, so that it can be seen which slot a refresh uses up.
    dealer.设置遗物次数(0, 1);
    dealer.设置遗物次数(1, 1);
    dealer.刷新状态调整();
    EXPECT_EQ(dealer.刷新_text.text, "免费");
    dealer.点击20刷新卡牌();
    // The ball in slot 1 went first and the ticket is still there. The second refresh takes the
    // ticket.
    EXPECT_EQ(match.玩家0遗物当前使用次数[0], 1);
    dealer.点击20刷新卡牌();
    EXPECT_EQ(match.玩家0遗物当前使用次数[0], 0);
    EXPECT_EQ(dealer.玩家金币(), 280);
    // With both charges gone the price is back at once.
    EXPECT_EQ(dealer.刷新金币数值, 20);

    // A locked row ignores the refresh and takes no gold.
    dealer.点击锁定当前卡牌();
    dealer.点击20刷新卡牌();
    EXPECT_EQ(dealer.玩家金币(), 280);
}

TEST_F(Dealer, CreditHasAFloor)
{
    // Takes the starting 300 down to -980. Without the credit card the next refresh is refused and
    // the gold stays as it is.
    dealer.刷新金币和利息(-300 - 980, false);
    dealer.点击20刷新卡牌();
    EXPECT_EQ(dealer.玩家金币(), -980);
    match.信用卡[0] = 1;
    dealer.点击20刷新卡牌();
    dealer.点击20刷新卡牌();
    // The first refresh reaches -1000 exactly, which is allowed. The second would pass it and is
    // refused.
    EXPECT_EQ(dealer.玩家金币(), -1000);
}

TEST_F(Dealer, TheTreasureCardBringsSevenMore)
{
    match.七星遗宝2 = 1;
    match.七星遗宝2卡是 = {2, 5};
    take({2, 5});
    // The cards come one after another, so the world has to run before they are counted.
    world.run(6.5);
    EXPECT_EQ(dealer.玩家本局累计获得流派几.size(), 7);
    // Used up, or another copy of the card would bring seven more.
    EXPECT_EQ(match.七星遗宝2, 0);
    // Each gained card is written with one opening bracket, so the brackets count the cards.
    EXPECT_EQ(std::count(match.七星遗宝2累计获得技能.begin(), match.七星遗宝2累计获得技能.end(), '['), 7);
}

} // namespace
