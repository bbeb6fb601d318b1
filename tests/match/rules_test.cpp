// The rules of a match, one by one.

#include "tests/match/fixture.h"

#include "engine/calendar.h"
#include "match/income.h"
#include "staging/thrown_skill.h"

#include <fmt/format.h>

#include <numeric>

using engine::List;

namespace {

using Rules = Match;

TEST_F(Rules, TheGeneratorsGiveTheirExactSequences)
{
    match.总控伪随机数通用 = 100;
    EXPECT_EQ(match.获取伪随机数值(), 38);
    match.总控伪随机数通用 = 0;
    // Each value follows from the last as (state * 4525 + 12643) % 101. From 0 that is 12643 % 101
    // = 18, then (18 * 4525 + 12643) % 101 = 62, so one changed constant breaks the whole row.
    for (int expected : {18, 62, 91, 16, 1, 99})
        EXPECT_EQ(match.获取伪随机数值(), expected);

    // The pairing's own generator shifts by 30 with every draw of a pairing.
    match.主机随机数 = 0;
    match.随机数出现次数 = 0;
    int state = 0;
    for (int draw = 0; draw < 8; ++draw) {
        // The expected state is worked out here independently of the match. The first draw shifts
        // by 0 and gives 18 like the general generator; the second adds 30 and gives 92 instead of
        // 62. This needs the counter of draws to start at 0 together with the state.
        state = (state * 4525 + 30 * draw + 12643) % 101;
        // A remainder of 101 can be 100. The test stops there, so the comparison below covers
        // states from 0 to 99 only.
        ASSERT_NE(state, 100);
        EXPECT_EQ(match.主机使用随机数(), state);
    }

    engine::set_today(2026, 3, 14);
    const int today = match.今日固定随机数(0, 1000);
    EXPECT_EQ(match.今日固定随机数(0, 1000), today);
    engine::set_today(2026, 3, 15);
    // The clock is set by hand, so this compares two fixed days and does not depend on when the
    // test runs. Equality on one day is checked above; a new day has to change the number.
    EXPECT_NE(match.今日固定随机数(0, 1000), today);
}

TEST_F(Rules, NobodyMeetsARecentOpponentWhileThereIsAnother)
{
    begin();
    const List<int> eight{0, 1, 2, 3, 4, 5, 6, 7};
    int again = 0;
    for (int round = 0; round < 200; ++round) {
        match.主机随机数 = round;
        const auto pairs = match.OL_返回匹配信息组合();
        ASSERT_EQ(pairs.size(), 8);
        ASSERT_EQ(pairs[0], 0);
        // The pairs lie flat in one list, neighbours fighting each other, so the opponent of the
        // local player is pairs[1]. With eight alive every slot must occur exactly once.
        ASSERT_TRUE(std::is_permutation(pairs.begin(), pairs.end(), eight.begin()));
        for (auto& row : match.玩家几匹配上几局对手信息)
            again += row[0] == pairs[1];
        // The history that the pairing left aside becomes the current one, so that the count above
        // compares the next draw with rows that include this one.
        match.玩家几匹配上几局对手信息 = match.结束前存储匹配信息;
    }
    EXPECT_LT(again, 5); // eight draws in a row can all hit the history

    for (int alive = 7; alive >= 2; --alive) {
        // The counter of those who are out also serves as the slot to kill, so the players die in
        // the order 0, 1, 2 and so on. This is why the first pair must then begin with slot 8 -
        // alive.
        match.战况(match.总局战斗出局玩家累计++).当前玩家生命值 = 0;
        const auto pairs = match.OL_返回匹配信息组合();
        ASSERT_EQ(pairs.size(), alive + alive % 2);
        EXPECT_EQ(pairs[0], 8 - alive);
        // With five alive the list has six entries: 0 to 3 are two full pairs, 4 is the player
        // left over and 5 is the copy he fights. The copied player must therefore first occur
        // before index 4.
        if (alive % 2 == 1) {
            EXPECT_NE(pairs.back(), pairs[alive - 1]); // the copy is somebody else
            EXPECT_LT(pairs.index_of(pairs.back()), alive - 1);
        }
    }
}

TEST_F(Rules, HowManyOpponentsAreGeneratedDependsOnThePoints)
{
    struct Case {
        int points;
        bool casual;
        int generated;
    };
    for (auto [points, casual, generated] : {Case{900, false, 6}, Case{1500, false, 5}, Case{2000, false, 4},
             Case{2500, false, 3}, Case{3000, false, 2}, Case{3500, false, 0}, Case{3500, true, 4}}) {
        // Mode and points have to be in place before the match begins, because the opponents
        // counted below are already there when begin returns. The same 3500 points give no
        // generated opponent in ranked play and four in casual play.
        match.匹配模式 = casual;
        begin(&VKR_角色属性总控::设置为鸡总裁模式, 鸡裁判, points);
        int made = 0;
        for (int slot = 1; slot < 8; ++slot)
            made += match.玩家全局信息存储[slot].sjbh == -1;
        EXPECT_EQ(made, generated) << points;
        EXPECT_NE(match.玩家全局信息存储[7].sjbh, -1); // the lowest slots are replaced first
    }
}

TEST_F(Rules, ARecordFitsTheMatchWhateverItHeld)
{
    match.游戏本局玩家名称 = "Self";
    match.游戏本局玩家积分 = 6000;
    match.解锁祈福模式 = true;
    match.玩家点击进入游戏(false);
    List<角色整局信息存储字典> records;
    for (int i = 1; i < 8; ++i)
        records.add(ghost(i));
    // records[i] ends up in slot i + 1. This name differs from the local player's in case alone
    // and still has to be replaced.
    records[0].wjmc = "SELF";
    records[0].pxk = {12, 14, 4};
    records[1].hqkpjnj.remove_at(0);
    records[2].hqkplpj[0] = 99;
    // One index is too high, one is negative, and the third stage is missing altogether; the
    // relics are absent as a whole. The loop below reads all three stages of each record, so every
    // gap must have been filled with a usable value.
    records[2].zbxz = {400, -7};
    records[2].ywxz = engine::absent;
    records[3].bjlpxx = {1, 2, 3};
    records[4].jsmc = "没有这个人";
    records[5].jsjf = 90000;
    records[6] = {};
    // The numbers 102 to 105 belong to records[1] to records[4]. The doubled name, the excessive
    // points and the empty record are put right without a message here.
    expected_errors = "流派与技能数据不匹配!~\n传递数据存在问题!~该数据编号:102\n无效卡牌1张!~该数据编号:103\n"
                      "本局流派有误!~该数据编号:104\n不存在的角色没有这个人!~该数据编号:105\n";
    match.收到匹配对手(records);
    match.玩家全局信息存储[0].jsmc = "翼";
    match.随机AI_NPC设定();

    EXPECT_NE(match.玩家全局信息存储[1].wjmc, "SELF");
    EXPECT_EQ(match.玩家全局信息存储[2].sjbh, -1) << "a generated opponent takes its place";
    EXPECT_LE(match.玩家全局信息存储[6].jsjf, 6185);
    for (int slot = 1; slot < 8; ++slot) {
        SCOPED_TRACE(slot);
        const auto& record = match.玩家全局信息存储[slot];
        EXPECT_GE(match.返回角色编号(record.jsmc), 0);
        ASSERT_GE(record.hqkplpj.size(), 200);
        ASSERT_EQ(record.hqkplpj.size(), record.hqkpxfcb.size());
        for (int i = 0; i < record.hqkplpj.size(); ++i) {
            const 卡牌字典 card{record.hqkplpj[i], record.hqkpjnj[i]};
            ASSERT_TRUE(card == 无卡牌 || 是卡牌(card)) << card.卡牌流派 << ", " << card.卡牌技能几;
            // Slot 4 holds records[3], whose list of schools was broken, so its cards may belong
            // to schools outside this match. They still have to be real cards, as the line above
            // demands.
            ASSERT_TRUE(slot == 4 || card == 无卡牌 || std::ranges::count(match.当前可用流派, card.卡牌流派)) << card.卡牌流派;
        }
        for (int i = 0; i < 3; ++i) {
            EXPECT_TRUE(record.zbxz[i] >= 0 && record.zbxz[i] < 每阶装备总数);
            EXPECT_NE(返回遗物(i + 1, record.ywxz[i]), 遗物::无);
            EXPECT_TRUE(record.tfsxz[i] == 1 || record.tfsxz[i] == 2);
        }
        const auto in_play = [&](int school) { return std::ranges::count(match.当前可用流派, school) > 0; };
        const int first = match.破限卡流派[slot], second = match.破限卡技能几[slot];
        // Both fields are checked as schools, although the second is named after a skill. They
        // must be two different schools in rising order; a slot without the bonus levels may hold
        // anything.
        EXPECT_TRUE(match.破限卡增加等级[slot] == 0 || (in_play(first) && in_play(second) && first < second));
        EXPECT_TRUE(match.祈愿流派[slot] == -1 || in_play(match.祈愿流派[slot])) << match.祈愿流派[slot];
        // A conversion is either wholly absent, with -1 on both sides, or complete. Half a
        // conversion would leave a school without a source or a target.
        const int from = match.本局原有流派[slot], to = match.本局转化流派[slot];
        EXPECT_TRUE((from == -1 && to == -1) || (from >= 0 && to >= 0));
    }
}

TEST_F(Rules, NoTwoOpponentsPlayTheSameHero)
{
    for (int i = 0; i < 20; ++i) {
        begin(&VKR_角色属性总控::设置为鸡总裁模式, 鸡裁判, 2200); // some of them are generated, the others were dealt
        // The set is new for every deal and slot 0 is left out, so an opponent may still share the
        // hero of the local player.
        std::set<std::string> heroes;
        for (int slot = 1; slot < 8; ++slot)
            EXPECT_TRUE(heroes.insert(match.玩家全局信息存储[slot].jsmc).second) << match.玩家全局信息存储[slot].jsmc;
    }
}

TEST_F(Rules, WeakerPlayersMeetOpponentsWithLessLife)
{
    struct Case {
        int points, perk, field;
        int own, others;
    };
    for (auto [points, perk, field, own, others] : {Case{1200, 0, -1, 50, 30}, Case{1800, 0, -1, 50, 40},
             Case{3500, 0, -1, 50, 50}, Case{1200, 13, -1, 50, 49}, Case{9000, 15, 2, 48, 43}}) {
        // The loop sets perk and field anew for each case, since they are chosen before the match
        // begins. At 1200 points the others start with 30 life without a perk, but with 49 under
        // perk 13.
        match.成就激活设置存档[1] = perk;
        match.当日巅峰之旅 = field;
        begin(&VKR_角色属性总控::设置为鼠鼠模式相关设置, 鼠裁判, points);
        EXPECT_EQ(match.战况(0).当前玩家生命值, own) << points;
        for (int slot = 1; slot < 8; ++slot)
            EXPECT_EQ(match.战况(slot).当前玩家生命值, others) << points;
    }
}

TEST_F(Rules, OnlyBothFightersOfAnArenaMakeADraw)
{
    begin();
    start_round();
    const int leader = match.第1组信息[0], opponent = match.第1组信息[1];
    const int owed = match.战况(opponent).当前玩家攻击力;
    // The second number is the side that lost: 1 for the first fighter, 2 for the other. The same
    // report is sent twice, and the second must neither add damage nor lower the count of running
    // arenas from 3 again.
    match.收到场地几玩家几失败(1, 1);
    match.收到场地几玩家几失败(1, 1);
    EXPECT_EQ(match.玩家几结算掉血计算[leader], owed);
    EXPECT_EQ(match.活跃场地数字, 3);
    // Now the other side has fallen too, which makes the fight a draw: the leader's damage is
    // taken back, and the arena, already counted as finished, is not counted again.
    match.收到场地几玩家几失败(1, 2);
    EXPECT_EQ(match.玩家几结算掉血计算[leader], 0);
    EXPECT_EQ(match.活跃场地数字, 3);
}

TEST_F(Rules, OnlyHisOwnFightCostsACopiedPlayerLife)
{
    for (int loser : {1, 2}) {
        begin();
        match.战况(7).当前玩家生命值 = 0;
        match.战况(7).出局排名第几 = 8;
        match.总局战斗出局玩家累计 = 1;
        start_round();
        ASSERT_EQ(match.判断当前第几组有分身, 4);
        const int leader = match.第4组信息[0], copied = match.第4组信息[1];
        // This debt must outlive the fight of the copy. If side 1 loses, the leader pays; if the
        // copy loses, nobody does, and the 5 stays as it is in both cases.
        match.玩家几结算掉血计算[copied] = 5; // as his own fight has ended
        match.收到场地几玩家几失败(4, loser);
        EXPECT_EQ(match.玩家几结算掉血计算[leader] > 0, loser == 1);
        EXPECT_EQ(match.玩家几结算掉血计算[copied], 5);
    }
}

TEST_F(Rules, AFightIsDecidedByTheShareOfLifeAtTheTimeLimit)
{
    begin();
    match.第2组信息 = {2, 3};
    match.四个场地战斗开始(false); // they are never let go: the clock alone decides
    auto &right = scene.fighter(2), &left = scene.fighter(3);
    right.生命上限 = 500;
    left.生命上限 = 1000;
    // 300 of 500 is 60 percent and 500 of 1000 is 50 percent, so slot 2 wins with less life in
    // absolute numbers. A comparison of plain life would turn the result round.
    right.当前生命值 = 300;
    left.当前生命值 = 500;
    auto& clock = scene.arenas[1].clock;
    clock.竞技场开始计时();
    // The clock still shows 1 after 44.8 seconds, so the fight must be open here; the next second
    // crosses the limit and settles it.
    world.run(44.8, 0.1);
    EXPECT_EQ(clock.小鸡倒计时.text, "1");
    EXPECT_EQ(match.活跃场地数字, 1);
    world.run(1, 0.1);
    EXPECT_EQ(match.活跃场地数字, 0);
    EXPECT_EQ(match.玩家几结算掉血计算[2], 0);
    EXPECT_GT(match.玩家几结算掉血计算[3], 0);
}

TEST_F(Rules, AQuickKillCountsHoweverLongItIsWatched)
{
    begin();
    start_round();
    ASSERT_EQ(match.当前是在场地几页面, 1);
    // So much life keeps both fighters standing until the blow dealt below, which takes ten times
    // as much and ends the fight at a known moment.
    for (int side : {0, 1})
        scene.fighter(side).更改生命值并刷新生命上限(100000);
    ASSERT_TRUE(world.run_until([&] { return scene.arenas[0].clock.时间 == 2; }, 5, 0.05));
    // The blow falls late within the second that the clock shows, and the arena closes later
    // still. The achievement is looked up only after that, so the delay must not cost it.
    world.run(0.7, 0.05);
    scene.fighter(1).通用角色_损失生命值(1000000, true, "");
    ASSERT_TRUE(world.run_until([&] { return !match.场地战斗中判定[0]; }, 5, 0.05));
    EXPECT_TRUE(match.判断本局解锁的新成就编号内容及名称.contains("快速收割"));
}

TEST_F(Rules, BlowsUnderWayHurtNobodyOnceThePlayerHasLeftTheFight)
{
    begin();
    start_round();
    match.恢复到主页面UI();
    auto& fighter = scene.fighter(0);
    // With one point of life left, any damage that still gets through would kill him and show in
    // the last check.
    fighter.当前生命值 = 1;
    int number = 0;
    scene.arenas[0].clock.斗技场裁判.on_event("VKR_ZhenShe", number);
    fighter.角色受伤(100, 伤害::神圣, "测试", -1, -1);
    EXPECT_FALSE(fighter.有人阵亡());
}

TEST_F(Rules, WhatFliesAsThePlayerLeavesTheFightIsGoneBeforeTheNext)
{
    begin();
    match.玩家全局信息存储[0].jsmc = "星月";
    start_round();
    const auto flying = [&] { return scene.arenas[0].ring.弹道控制.find<UI_投掷技能特效>() != nullptr; };
    // Something has to be in the air before the player leaves; otherwise the final check would
    // pass without testing anything.
    ASSERT_TRUE(world.run_until(flying, 5, 0.05));
    match.恢复到主页面UI();
    world.run(5, 0.05);
    EXPECT_FALSE(flying());
}

TEST_F(Rules, NoBulletOfTheLastMatchHangsInTheNext)
{
    begin();
    match.玩家全局信息存储[0].jsmc = "翼";
    start_round();
    auto& gun = scene.fighter(0).机械枪属性调用;
    gun.机械初始化();
    const auto flying = [&] {
        // Bullets are looked up in the gun's own list, so one counts as flying only if it is both
        // active and playing.
        return std::ranges::any_of(gun.子弹发射特效编号, [](auto& bullet) { return bullet.active && bullet.playing(); });
    };
    ASSERT_TRUE(world.run_until(flying, 5, 0.05));
    match.恢复到主页面UI();
    world.run(5, 0.05);
    EXPECT_FALSE(flying());
}

TEST_F(Rules, ATycoonTakesARareCardOfHisOpponentForTheFight)
{
    begin();
    auto& cards = match.玩家卡牌数据调用->本局玩家卡牌等级判定;
    // An index is 23 times a block plus a place within it: 12 * 23 + 22 = 298 is the tycoon's
    // card, and 18 lies in block 0. All seven opponents get the card because the pairing is not
    // known until the round starts.
    cards[0][12 * 23 + 22].卡牌等级 = 1;
    for (int slot = 1; slot < 8; ++slot)
        cards[slot][18].卡牌等级 = 2;
    start_round();
    EXPECT_EQ(scene.fighter(0).每次攻击提升攻击力上限, 24);
    EXPECT_EQ(scene.fighter(1).每次攻击提升攻击力上限, 0);
    // The card is taken for the fight alone: the fighter loses its effect, but the level in the
    // owner's list stays 2.
    EXPECT_EQ(cards[match.第1组信息[1]][18].卡牌等级, 2);
}

TEST_F(Rules, ACardThatATycoonHasTakenIsNotDestroyedOnceMore)
{
    begin();
    auto& cards = match.玩家卡牌数据调用->本局玩家卡牌等级判定;
    cards[0][12 * 23 + 22].卡牌等级 = 1;
    for (int slot = 1; slot < 8; ++slot)
        cards[slot][11 * 23 + 19].卡牌等级 = 2;
    start_round();
    auto& eater = scene.fighter(0);
    eater.克苏鲁之眼攻击概率废掉对手技能卡 = 1;
    // Chance and luck are raised so that the hits below have every opportunity to destroy a card.
    // The taken card has already lost its effect; removing it again could push the armour below 0.
    eater.运气值 = 100;
    for (int hit = 0; hit < 20; ++hit)
        eater.攻击目标触发效果(1, false);
    EXPECT_EQ(scene.fighter(1).固定护甲减伤效果, 0);
}

TEST_F(Rules, OfTwoTycoonsBothTakeACard)
{
    begin();
    for (auto& cards : match.玩家卡牌数据调用->本局玩家卡牌等级判定) {
        cards[12 * 23 + 22].卡牌等级 = 1;
        cards[11 * 23 + 19].卡牌等级 = 2;
    }
    match.发放金币(0, 2000); // the rich one takes the other's legendary card, which is that of the tycoon
    start_round();
    // The poorer one has taken the armour card from slot 0, whose own copy therefore gives nothing
    // in this fight, although both lists started out equal.
    EXPECT_EQ(scene.fighter(0).固定护甲减伤效果, 0);
    EXPECT_EQ(scene.fighter(1).固定护甲减伤效果, 60);
}

TEST_F(Rules, SpendingGoesOnCountingWhenItsCardIsGoneForAFight)
{
    begin();
    auto& cards = match.玩家卡牌数据调用->本局玩家卡牌等级判定;
    cards[0][卡牌位次(消费之力卡)].卡牌等级 = 2;
    for (int slot = 1; slot < 8; ++slot)
        cards[slot][12 * 23 + 22].卡牌等级 = 1; // a tycoon takes it
    start_round();
    EXPECT_EQ(match.金币累计提升数值[match.第1组信息[1]], 0);
    // The card is now gone in two ways, taken by the tycoon and destroyed by a hero. Spending 100
    // gold must still put 200 into the tally of the owner, whose card had level 2.
    match.根据卡牌获得角色提升(0, 12, 19, 0, 2); // a hero destroys his cards
    match.玩家卡牌数据调用->刷新金币和利息(-100, false);
    EXPECT_EQ(match.累计消费提升效果计算[0], 200);
}

TEST_F(Rules, TheRoundEndTakesLivesAndGivesPlaces)
{
    begin();
    match.当前战斗回合数 = 6;
    match.总局战斗出局玩家累计 = 1;
    match.战况(1).当前玩家生命值 = 0;
    match.战况(1).出局排名第几 = 8;
    match.第1组信息 = {0, 2};
    match.第2组信息 = {3, 4};
    match.第3组信息 = {5, 6};
    match.第4组信息 = {7, 2}; // a copy of 2
    match.判断当前第几组有分身 = 4;
    // Five players owe 8 life. Slots 2, 4 and 5 have exactly 8 left, so without help all three
    // would go out; slot 7 ends at 50 - (8 - 3) = 45.
    for (int slot : {2, 4, 5, 6, 7})
        match.玩家几结算掉血计算[slot] = 8;
    match.战况(2).当前玩家生命值 = match.战况(5).当前玩家生命值 = match.战况(4).当前玩家生命值 = 8;
    match.绝命稻草[4] = 1;
    match.保护伞[6] = 1;
    match.金刚罩[7] = 1;
    match.骨灰盒[0] = 1;
    match.战况(0).当前玩家生命值 = 40;
    match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();

    EXPECT_EQ(match.战况(2).出局排名第几, 7);
    EXPECT_EQ(match.战况(5).出局排名第几, 6);
    EXPECT_EQ(match.战况(4).当前玩家生命值, 1) << "the last straw";
    EXPECT_EQ(match.战况(6).当前玩家生命值, 50) << "the umbrella";
    EXPECT_EQ(match.保护伞触发间隔[6], 4);
    EXPECT_EQ(match.战况(7).当前玩家生命值, 45) << "the shield takes 3";
    EXPECT_EQ(match.战况(0).当前玩家生命值, 50) << "the urn gives 5 for each who is out";
    // Two players go out in this round, but only slot 2 fought the local player, so one
    // elimination is counted for him.
    EXPECT_EQ(match.玩家累计淘汰玩家次数, 1);
    EXPECT_EQ(match.战况(3).当前连胜状态, 1);
    EXPECT_EQ(match.战况(7).当前连胜状态, -1);
}

TEST_F(Rules, AHostWhoIsOutStaysOutWhenHisCopyWins)
{
    begin();
    match.联网对战判定 = 房间主机;
    match.成就激活设置存档[1] = 19; // life for every player whom he eliminates
    match.当前战斗回合数 = 6;
    match.总局战斗出局玩家累计 = 1;
    match.战况(1).当前玩家生命值 = 0;
    match.第1组信息 = {0, 2};
    match.第2组信息 = {3, 4};
    match.第3组信息 = {5, 6};
    // The copy of slot 0 beats slot 7, who goes out with 3 life against a debt of 5. Slot 0 goes
    // out in the same round, so this win must bring him neither an elimination nor life from the
    // perk.
    match.第4组信息 = {7, 0};
    match.判断当前第几组有分身 = 4;
    for (int slot : {0, 7}) {
        match.战况(slot).当前玩家生命值 = 3;
        match.玩家几结算掉血计算[slot] = 5;
    }
    match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    EXPECT_EQ(match.战况(0).出局排名第几, 7);
    EXPECT_EQ(match.战况(7).出局排名第几, 6);
    EXPECT_EQ(match.战况(0).当前玩家生命值, 0);
    EXPECT_EQ(match.玩家累计淘汰玩家次数, 0);
}

struct Income {
    int streak, gold;  // before the round's income
    int points, field; // of the account; daily field
    int expected;
};

TEST_F(Rules, IncomeIsBaseStreakWinInterestAndCompensation)
{
    begin();
    match.当前战斗回合数 = 1;
    for (auto [streak, gold, points, field, expected] : {
             Income{2, 0, 3500, -1, 300 + 20 + 50},      // second win in a row
             Income{9, 0, 3500, -1, 300 + 100 + 50},     // no more than 100 for a streak
             Income{-2, 0, 3500, -1, 300 + 15 + 20 * 4}, // second loss, 4 life lost
             Income{1, 990, 3500, -1, 300 + 50 + 90},    // ten for each hundred
             Income{1, 5000, 3500, -1, 300 + 50 + 100},  // up to 100
             Income{1, 0, 1500, -1, 300 + 50 + 80},      // beginners get at least 80
             Income{3, 0, 3500, 0, 300 + 2 * 30 + 50},   // the day of streaks
             Income{1, 990, 3500, 8, 300 + 50},          // the day without early interest
         }) {
        match.游戏本局玩家积分 = points;
        match.当日巅峰之旅 = field;
        // The streak already includes the fight just ended: 1 is a first win and pays 50 without a
        // bonus, 2 adds 20, and 9 stops at 100.
        match.玩家胜利累计状态[3] = streak;
        // Damage is owed in the losing case alone, where 4 life at 20 gold each make 80. A
        // leftover value would add compensation to a win.
        match.玩家几结算掉血计算[3] = streak < 0 ? 4 : 0;
        match.战况(3).当前玩家金币 = gold;
        发放回合收入(match, 3);
        // The difference is compared, so the gold held before matters through interest only: 990
        // holds nine full hundreds and yields 90, while 5000 is cut to 100.
        EXPECT_EQ(match.战况(3).当前玩家金币 - gold, expected) << streak << ", " << gold;
    }
}

TEST_F(Rules, ThePerksAreTheLocalPlayersAlone)
{
    begin();
    match.当前战斗回合数 = 5;
    match.成就激活设置存档[1] = 成就号::孤胆英雄;
    match.命悬一线已触发 = true;
    for (int slot : {0, 1}) {
        match.玩家胜利累计状态[slot] = 1;
        match.战况(slot).当前玩家生命值 = 30;
        // A record keeps the last two digits of a relic's number; the place in the list gives the
        // stage, here the first. Both slots get the same relic, so what differs between them comes
        // from the perks.
        match.玩家全局信息存储[slot].ywxz[0] = int(遗物::招财猫) % 100;
        发放回合收入(match, slot);
        EXPECT_EQ(match.玩家连胜累计伤害[slot], slot == 0 ? 2 : 1);
        EXPECT_EQ(match.战况(slot).当前玩家生命值, slot == 0 ? 32 : 30);
    }
}

TEST_F(Rules, OpponentsGetTheirRelicsWhoeverThePlayerIs)
{
    for (const char* hero : {"翼", "克苏鲁之眼"}) {
        begin();
        match.玩家全局信息存储[0].jsmc = hero;
        match.玩家全局信息存储[1].ywxz[0] = int(遗物::胜利者之剑) % 100;
        // Relics are handed out at the end of a merchant's round, so the test jumps to the first
        // of these. The opponent must receive his whichever hero the local player has.
        match.当前战斗回合数 = match.商人回合()[0];
        match.第1组信息 = {0, 1};
        match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
        EXPECT_EQ(match.胜利者之剑[1], 1) << hero;
    }
}

TEST_F(Rules, EachMerchantComesAtTheEndOfHisRound)
{
    // Each entry reads as round, kind of shop and its stage. The blessing shop joins at 2400
    // points but not at 2300, and the extra relic adds a fourth weapon visit in round 19.
    const std::string regular = "2 遗物1, 4 装备1, 7 遗物2, 9 装备2, 12 遗物3, 14 装备3, ";
    for (auto [points, master_of_arms, expected] :
        {std::tuple{2300, false, regular}, {2400, false, "1 祈愿1, " + regular}, {2300, true, regular + "19 装备4, "}}) {
        begin(&VKR_角色属性总控::设置为鸡总裁模式, 鸡裁判, points);
        if (master_of_arms)
            match.玩家获得装备or遗物返回("遗物", 3, int(遗物::武器大师) % 100, false);
        match.第1组信息 = {0, 1};
        auto& merchant = scene.items.商人;
        std::string visits;
        for (int round = 1; round <= 20; ++round) {
            // Nobody answers the merchant here, so the flag is cleared before each round;
            // otherwise one visit would be noted again in all later rounds.
            merchant.等待选择 = false;
            match.当前战斗回合数 = round;
            match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
            if (merchant.等待选择)
                visits += fmt::format("{} {}{}, ", round, merchant.当前商店类型, merchant.当前商店等级);
        }
        EXPECT_EQ(visits, expected);
    }
}

TEST_F(Rules, AnOfferOfDevicesWaitsOnlyForAMerchantWhoComes)
{
    for (const char* hero : {"翼", "克苏鲁之眼"}) {
        begin(&VKR_角色属性总控::设置为牛牛模式, 牛裁判);
        match.玩家全局信息存储[0].jsmc = hero;
        match.当前战斗回合数 = match.商人回合()[0];
        match.第1组信息 = {0, 1};
        match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
        EXPECT_EQ(scene.modes.牛牛设备.设备页面.takes_input, !有商人来访(hero)) << hero;
    }
}

TEST_F(Rules, FifteenLossesInARowAreRemembered)
{
    begin();
    match.第1组信息 = {0, 1};
    for (int losses : {14, 15}) {
        // The streak starts one loss short, at -13 or -14, and the round end adds the last one.
        // The mark must appear at 15 losses and not yet at 14.
        match.玩家胜利累计状态[0] = 1 - losses;
        match.玩家几结算掉血计算[0] = 1;
        match.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
        EXPECT_EQ(match.当前连败状态成就前提完成, losses == 15);
    }
}

TEST_F(Rules, AnOpponentBuysWhatTheRecordedPlayerCouldAfford)
{
    begin();
    auto& record = match.玩家全局信息存储[2];
    auto& state = match.战况(2);
    record.hqkpsjbsz = {30, 35, -5};
    // These are tens of gold that the recorded player held when buying. The first card is bought
    // at 300 and leaves 200, which is below the 350 for the second, so buying stops there.
    record.hqkpxfcb = {100, 100, 100};
    // The pair -1, -1 stands for no card. A purchase then has to draw one and write it back into
    // the record, so that it stays the same afterwards.
    record.hqkplpj = record.hqkpjnj = {-1, -1, -1};
    match.玩家及AI消费判定执行(2);
    EXPECT_EQ(match.AI获得卡牌位次[2], 1) << "the second card was bought with 350 gold";
    EXPECT_EQ(state.当前玩家金币, 200);
    EXPECT_TRUE(是卡牌({record.hqkplpj[0], record.hqkpjnj[0]})) << "the record keeps the card that was drawn";
    // At this life the recorded amounts no longer hold him back: the remaining 200 gold pays for
    // both other cards at 100 each.
    state.当前玩家生命值 = 11; // close to the end everything is spent
    match.玩家及AI消费判定执行(2);
    EXPECT_EQ(match.AI获得卡牌位次[2], 3);
    EXPECT_EQ(state.当前玩家金币, 0);
    state.当前玩家生命值 = 50;
    match.AI获得卡牌位次[2] = 2; // what was bought on credit
    // The recorded amount of -5 would allow a purchase at any balance, so the price of 100 is the
    // real bound: 99 gold buys nothing and leaves the same card waiting for the next pass.
    for (int gold : {99, 100}) {
        state.当前玩家金币 = gold;
        match.玩家及AI消费判定执行(2);
        EXPECT_EQ(state.当前玩家金币, gold == 100 ? 0 : gold);
    }
    state.当前玩家金币 = 1000;
    state.当前玩家生命值 = 0; // and nobody buys who is out
    // All four lists grow together because they are read by the same index. The new card is free,
    // so nothing but the lost life can keep him from taking it.
    record.hqkpsjbsz.add(0), record.hqkpxfcb.add(0), record.hqkplpj.add(-1), record.hqkpjnj.add(-1);
    match.玩家及AI消费判定执行(2);
    EXPECT_EQ(match.AI获得卡牌位次[2], 3);
}

TEST_F(Rules, RoundNumbersInChinese)
{
    // Zero gives an empty text, ten and the teens carry no leading one, and 31 lies past the last
    // numbered round and gets a fixed word.
    for (auto [number, text] :
        {std::pair{0, ""}, {1, "壹"}, {10, "拾"}, {19, "拾玖"}, {25, "贰拾伍"}, {30, "叁拾"}, {31, "终末"}})
        EXPECT_EQ(match.翻译数字为繁体字(number), text);
    // The language is switched last, since the texts above hold for the default one; here the
    // number stays in plain digits.
    match.当前设置语言编号 = 1;
    EXPECT_EQ(match.翻译数字为繁体字(7), "7");
}

} // namespace
