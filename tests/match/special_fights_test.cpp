// Fights between stored records, and a match that goes on after it was saved.

#include "tests/match/fixture.h"

#include "attributes/card_effects.h"
#include "battle/opening.h"
#include "engine/calendar.h"
#include "match/old_saves.h"
#include "net/client.h"

namespace {

// Fights against stored records instead of live players. Tests that use fighter() place the
// records in the controller first, set the mode and then open the arena. The clock of arena 0
// tells when blows begin.
struct StoredFights : Match {
    角色整局信息存储字典 fighter(int number)
    {
        // The first of the 14 entries in ltsj carries the bonus to life, so it tells the fighters
        // apart: number 1 brings 100 and number 2 brings 200, which is the sum the opponent's slot
        // has to show.
        auto record = ghost(number);
        record.hqkpsjbsz = {0};
        record.ltsj = engine::List<int>::of(14);
        record.ltsj[0] = 100 * number;
        return record;
    }
    bool fighting() { return scene.arenas[0].clock.开始计时; }
};

TEST_F(StoredFights, OneDefeatDecidesAnArenaFight)
{
    match.新擂台数据调用->擂台自身数据 = fighter(1);
    match.新擂台数据调用->擂台对手数据 = fighter(2);
    match.擂台比赛模式 = 擂主赛;
    match.进入初始界面_设置初始界面(false, 1);
    EXPECT_EQ(match.玩家几累计增加生命上限[1], 200);
    // One point of life is what makes a single defeat decisive.
    EXPECT_EQ(match.战况(0).当前玩家生命值, 1);
    int cards = 0;
    for (auto& card : match.玩家卡牌数据调用->本局玩家卡牌等级判定[0])
        cards += card.卡牌等级 > 0;
    EXPECT_GT(cards, 20) << "a fighter owns what his record buys for 10000 gold";
    // The clock has to start between 3.0 and 3.1 seconds after the arena opens, hence a check on
    // either side of that moment.
    world.run(3, 0.05);
    EXPECT_FALSE(fighting());
    world.run(0.1, 0.05);
    EXPECT_TRUE(fighting());
}

TEST_F(StoredFights, AFighterIsWhoHisRecordSaysWhateverTheAccountHas)
{
    // The record and the account disagree in every value tested here: the record says pet 1 and
    // level 3, while the account says pet 2 and 10 throughout. A fighter built from the account
    // would show at once.
    auto own = fighter(1);
    own.cw = 1;
    // The pair of schools is stored with the lower number first and the level last; the level is
    // asked for below with the pair in this same order.
    own.pxk = {std::min(own.hx1, own.hx2), std::max(own.hx1, own.hx2), 3};
    match.新擂台数据调用->擂台自身数据 = match.擂台恢复到主页状态调用->擂台自身数据 = own;
    match.新擂台数据调用->擂台对手数据 = match.擂台恢复到主页状态调用->擂台对手数据 = fighter(2);
    match.游戏本局玩家积分 = 6000;
    match.本局帐号信息.pxdj = engine::List<int>::of(16, 10);
    match.当前战斗激活宠物 = 2;
    match.成就激活设置存档[1] = 成就号::均衡大师;
    for (int mode : {擂主赛, 天梯赛, 赌巅赛}) {
        match.擂台比赛模式 = mode;
        match.进入初始界面_设置初始界面(false, mode == 赌巅赛 ? 2 : 1);
        // Nine cards are set by hand so that the next one is the tenth. The strength is read
        // before that card and must be unchanged after it, or the account's perk would have paid
        // in a fight between records.
        match.当前流派几累计卡牌数量[3] = 9;
        const float strength = float(scene.fighter(0).造成物理伤害百分比增加);
        match.根据卡牌获得角色提升(0, 3, 16, 1, 0); // the tenth card, for which the perk pays
        EXPECT_EQ(float(scene.fighter(0).造成物理伤害百分比增加), strength) << mode;
        EXPECT_EQ(破限等级(match, 0, own.pxk[0], own.pxk[1]), 3) << mode;
        EXPECT_EQ(参战宠物(match, 0), 1) << mode;
    }
}

TEST_F(StoredFights, TheGambleIsSixFightsWithOneResultEach)
{
    auto& page = *match.擂台恢复到主页状态调用;
    page.擂台自身数据 = fighter(1);
    // Six opponents, numbers 2 to 7, one for each fight.
    for (int i = 2; i < 8; ++i)
        match.赌巅剩余对手信息.add(fighter(i));
    page.擂台对手数据 = match.赌巅剩余对手信息[0];
    // The local player takes the name of the second opponent, so in fight 1 he meets his own
    // record. The marker for his own name plate must stay off even then.
    match.游戏本局玩家名称 = match.赌巅剩余对手信息[1].wjmc;
    match.擂台比赛模式 = 赌巅赛;
    match.进入初始界面_设置初始界面(false, 2);
    for (int fight = 0; fight < 6; ++fight) {
        ASSERT_TRUE(world.run_until([&] { return fighting(); }, 12, 0.05)) << fight;
        EXPECT_EQ(match.玩家全局信息存储[1].wjmc, "玩家" + std::to_string(fight + 2));
        EXPECT_FALSE(scene.arenas[0].beside[1].名牌.自己标记.active) << "he backs the other side, also against himself";
        // Side 1 falls in fights 0 and 3, side 2 in the other four, which gives the 4 wins counted
        // at the end.
        const int loser = fight % 3 == 0 ? 1 : 2;
        scene.fighter(loser - 1).倒计时结束强制失败方阵亡();
        world.run(0.5, 0.05);
        // The other side is reported as fallen half a second after the first. The position may
        // still advance by one only, and the first result stands.
        match.收到场地几玩家几失败(1, 3 - loser); // both may fall in the same moment
        EXPECT_EQ(match.巅峰赛战斗到第几个位置, fight + 1);
        // 15 seconds is longer than the 12 allowed for a start above, so the silence means waiting
        // for the server and not a slow opening. The answer below releases the next fight.
        EXPECT_FALSE(world.run_until([&] { return fighting(); }, 15, 0.05)) << "the next result would replace this one";
        EXPECT_EQ(match.网络信息传递模块->刚发送的信息内容.lx, "Vkr_DD_Save");
        match.收到服务器信息(已收到);
    }
    EXPECT_EQ(match.赌巅胜利次数, 4);
    EXPECT_FALSE(world.run_until([&] { return fighting(); }, 15, 0.05));

    // Leaving for the arena page also waits for the server: the page stays shut for 10 seconds and
    // opens on the login's answer.
    match.直接跳转至擂台赛界面();
    EXPECT_FALSE(world.run_until([&] { return page.已展开; }, 10, 0.05)) << "the login would close it again";
    match.收到服务器信息(已答复);
    world.run(0.1, 0.05);
    EXPECT_TRUE(page.已展开);
}

// Otherwise whoever leaves a losing fight could try again until he wins.
TEST_F(StoredFights, AGambleEndsTheSameHoweverOftenItIsFought)
{
    engine::List<角色整局信息存储字典> contenders;
    for (const char* hero : {"白夜", "黛丝", "莉莉嗒", "白夜", "星月", "屠夫", "苍"}) {
        auto record = fighter(查找角色编号(hero));
        for (auto* list : {&record.hqkpxfcb, &record.hqkplpj, &record.hqkpjnj})
            list->resize(40); // a short match: what it lacks is drawn
        record.ywxz[2] = record.zbxz[2] = -1;
        contenders.add(record);
    }
    // Plays the fights from first to last, both included, and returns two lives for each: side 0,
    // then side 1. Starting at a later position stands for a player who left and came back.
    const auto fight = [&](int first, int last) {
        match.擂台比赛模式 = 赌巅赛;
        // Both counters have to name the same fight, since one picks the opponent and the other
        // counts the results that the loop waits for.
        match.当前赌巅的对手索引是 = match.巅峰赛战斗到第几个位置 = first;
        match.擂台恢复到主页状态调用->active = true;
        match.擂台恢复到主页状态调用->赌巅7组数据信息返回(contenders);
        std::vector<float> lives; // left at the end of each fight
        for (int done = first; done <= last; ++done) {
            EXPECT_TRUE(world.run_until([&] { return match.巅峰赛战斗到第几个位置 > done; }, 200, 0.05));
            match.收到服务器信息(已收到);
            for (int side : {0, 1})
                lives.push_back(scene.fighter(side).当前生命值);
        }
        // The match is taken down before the next call builds it again, and the lives have been
        // read by then.
        match.恢复到主页面UI();
        world.run(5, 0.05);
        return lives;
    };
    const auto series = fight(0, 5);
    // Each fight is played again alone and compared with its two places in the series: fight 2
    // owns entries 4 and 5. Dice that depended on the fights before it would differ here.
    for (int number = 0; number < 6; ++number)
        EXPECT_EQ(fight(number, number), std::vector(series.begin() + 2 * number, series.begin() + 2 * number + 2)) << number;
    engine::set_today(2026, 3, 2);
    const auto monday = fight(0, 2);
    engine::set_today(2026, 3, 3);
    EXPECT_NE(fight(0, 2), monday) << "another day has other dice";
}

TEST_F(StoredFights, AResumedMatchKeepsWhatEverybodyHad)
{
    begin();
    match.玩家全局信息存储[2].ywxz[0] = 17; // a purse: 400 gold, once
    match.玩家全局信息存储[3].ywxz[0] = 25; // the victor's sword
    match.玩家全局信息存储[4].ywxz[0] = 27; // a loan, paid back over 8 rounds
    // All arenas get the same result in each of three rounds, so the effects of the relics can be
    // foretold.
    for (int round = 0; round < 3; ++round) {
        start_round();
        finish_round([](int) { return 2; });
    }
    ASSERT_EQ(match.当前战斗回合数, 3);
    // These are copies, taken before the resume overwrites the live state; references would
    // compare the match with itself.
    const auto states = match.获取随机名称->头像数据字典整理;
    const auto history = match.玩家几匹配上几局对手信息;
    const int generator = match.总控伪随机数通用, loan = match.贷款协议剩余次数[4];
    EXPECT_EQ(match.胜利者之剑[3], 1);
    EXPECT_EQ(loan, 7);

    // Both calls carry true for a resume. The first brings back the saved match and the second
    // builds the screen from it.
    match.玩家点击进入游戏(true);
    match.进入初始界面_设置初始界面(true, 0);
    for (int slot = 0; slot < 8; ++slot)
        EXPECT_EQ(match.战况(slot), states[slot]) << slot;
    EXPECT_EQ(match.玩家几匹配上几局对手信息, history);
    EXPECT_EQ(match.总控伪随机数通用, generator);
    EXPECT_EQ(match.胜利者之剑[3], 1);
    EXPECT_EQ(match.贷款协议剩余次数[4], loan);
    // Playing on shows that the resumed state is usable: round 4 follows round 3, and arena 1 gets
    // a full pair.
    start_round();
    EXPECT_EQ(match.当前战斗回合数, 4);
    EXPECT_EQ(match.第1组信息.size(), 2);
}

TEST_F(StoredFights, AnOldSaveBringsTheFourthPieceOfEquipment)
{
    begin();
    auto& me = match.玩家全局信息存储[0];
    me.ywxz = {0, 0, 29, -1, -1, -1}; // the last relic is the master of arms
    // The fourth place is still empty, although the relic above entitles its owner to fill it.
    me.zbxz = {0, 0, 0, -1};
    match.当前战斗回合数 = 19;
    match.本局遗物编号 = {1, 2, 3};
    // The old save is completed before the screen is built, because the screen opens the shop from
    // what the save holds. The three numbers stored above must come back as the offer, at tier 4.
    补全旧对局(match);
    match.进入初始界面_设置初始界面(true, 0);
    EXPECT_EQ(match.装备or遗迹控制->当前商店类型, "装备");
    EXPECT_EQ(match.装备or遗迹控制->当前商店等级, 4);
    EXPECT_EQ(match.装备or遗迹控制->位置编号, (engine::List<int>{1, 2, 3}));
}

} // namespace
