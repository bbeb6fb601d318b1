// Cards, equipment, hero passives and talents as they reach the fighter.

#include "attributes/card_effects.h"
#include "attributes/equipment_effects.h"
#include "attributes/hero_effects.h"
#include "attributes/school_patterns.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

#include <set>

namespace {

// Builds a whole scene for each test, writes player records, gold or level straight into the
// governor's fields, calls one of its update methods, and reads the result from a fighter. The
// helpers wrap those methods for cards, for equipment and for a hero with talents. No frame of the
// world runs here, so effects must be in place when the call returns. The fighter keeps its values
// between calls of one test, so later expectations build on earlier ones. The references are bound
// in the order of their declaration, so world and scene have to stay first.
struct Effects : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.controller();
    VKR_战斗UI控制角色& fighter = scene.fighter(0);
    engine::Array<对局匹配数据字典, 8>& standings = governor.获取随机名称->头像数据字典整理;

    // To take a card back, level is 0 and removed names the level it had.
    void card(int school, int column, int level, int removed = 0)
    {
        governor.根据卡牌获得角色提升(0, school, column, level, removed);
    }
    // A sign of 1 gives the piece's effect, -1 turns it round; now stands for a piece that arrives
    // during a fight.
    void equip(int tier, int code, int sign, bool now = false)
    {
        governor.更新所有玩家装备属性提升反向(tier, code, fighter, sign, now);
    }
    // Talents hold one choice for each row: 1 or 2 for the side, -1 for none. Record and level
    // must be written before the update, which works from them.
    void hero(const std::string& name, engine::List<int> talents, int level, int position = 0, int cards = 0)
    {
        scene.fighter(position).绑定玩家编号 = position;
        governor.玩家全局信息存储[position].jsmc = name;
        governor.玩家全局信息存储[position].tfsxz = talents;
        standings[position].玩家当前等级 = level;
        governor.更新所有玩家天赋树属性提升(position, position, cards);
    }
};

TEST(EffectTables, AreComplete)
{
    // Sets count a key once, however many rows of the table share it.
    std::set<std::pair<int, int>> cards, pieces;
    for (auto& row : 卡牌效果表)
        cards.insert({row.流派, row.技能几});
    for (auto& row : 装备效果表)
        pieces.insert({row.阶级, row.代号});
    std::set<std::tuple<std::string_view, int, int>> talents;
    for (auto& row : 英雄效果表)
        if (row.行数 > 0)
            talents.insert({row.英雄, row.行数, row.左右});
    EXPECT_EQ(cards.size(), 232u);
    EXPECT_EQ(pieces.size(), 105u);
    EXPECT_EQ(talents.size(), 28u * 3 * 2);
}

TEST_F(Effects, CardsWriteTheirLevelAndAreTakenBack)
{
    const 战斗状态 fresh;
    card(0, 1, 3);
    EXPECT_EQ(fighter.普攻命中40概率恢复, 30);
    card(0, 1, 0, 3);
    EXPECT_EQ(fighter.普攻命中40概率恢复, 0);
    card(0, 19, 2);
    EXPECT_FLOAT_EQ(fighter.攻击有100概率额外攻击一次, 1);
    card(6, 16, 5); // its fifth level adds nothing, yet takes away
    EXPECT_FLOAT_EQ(fighter.暴击率, fresh.暴击率 + 12);
    // Level 5 gave 12 but takes back 15, so the rate ends 3 below that of a fresh fighter.
    card(6, 16, 0, 5);
    EXPECT_FLOAT_EQ(fighter.暴击率, fresh.暴击率 - 3);
    card(14, 22, 1);
    EXPECT_EQ(fighter.受到物理伤害降低百分比, -15);
    card(14, 22, 0, 1);
    EXPECT_EQ(fighter.受到物理伤害降低百分比, 0);
    card(5, 9, 1);
    EXPECT_TRUE(fighter.有召唤技能判定);
    EXPECT_EQ(fighter.计算累计怒火流技能技能种数, 1);
}

TEST_F(Effects, GoldFeedsCardsAndEquipment)
{
    // Only full hundreds count: 1234 gold is 12, and the last 34 give nothing. The cut comes
    // before the factor, as 12.34 x 1.4 would end as 17 below, not 16.
    standings[0].当前玩家金币 = 1234;
    card(8, 12, 5);
    EXPECT_EQ(fighter.寒霜层数增加百分比, 30);
    card(8, 12, 4);
    EXPECT_EQ(fighter.寒霜层数增加百分比, 78);
    card(2, 12, 2); // 12 x 1.4
    EXPECT_EQ(fighter.中毒结算伤害增加, 16);
    equip(2, 28, 1);
    EXPECT_EQ(fighter.造成魔法伤害百分比增加, 24);

    governor.累计消费提升效果计算[0] = 2000;
    const float attack = fighter.基础攻击力;
    card(12, 19, 3);
    EXPECT_EQ(governor.金币累计提升数值[0], 4);
    EXPECT_FLOAT_EQ(fighter.基础攻击力, attack + 4);
}

TEST_F(Effects, LimitBreakStrengthensOnePairCardOfStrongPlayers)
{
    governor.破限卡流派[0] = 0;
    governor.破限卡技能几[0] = 1;
    governor.本局帐号信息.pxdj = {1, 2};
    // One point short of 5000, so the card keeps its plain 20.
    governor.游戏本局玩家积分 = 4999;
    card(0, 1, 2);
    EXPECT_EQ(fighter.普攻命中40概率恢复, 20);
    // Either way in is enough by itself: the mode with 4999 points, or 5000 points without it. The
    // second pass again gives 23, not 46, because this card writes its value instead of adding it.
    for (bool training : {true, false}) {
        governor.匹配模式 = training;
        governor.游戏本局玩家积分 = training ? 4999 : 5000;
        card(0, 1, 2);
        EXPECT_EQ(fighter.普攻命中40概率恢复, 23);
    }
    card(0, 2, 2);
    EXPECT_EQ(fighter.普攻命中40概率中毒, 6);
}

TEST_F(Effects, CursedEquipmentTurnsAgainstItsHolder)
{
    equip(1, 0, 1);
    equip(1, 0, -1);
    equip(1, 0, -1);
    // 5 - 5 - 5: the value is not held at zero.
    EXPECT_EQ(fighter.固定护甲减伤效果, -5);
    equip(1, 23, -1); // its gold bonus stays
    EXPECT_EQ(fighter.童铃, -1);
    EXPECT_EQ(fighter.金币获取提升百分比, 10);

    equip(3, 15, 1, true); // in the middle of a fight it strikes at once
    EXPECT_EQ(fighter.恶魔交易, 0);
    equip(3, 15, 1);
    EXPECT_EQ(fighter.恶魔交易, 1);
}

TEST_F(Effects, EquipmentWaitsForItsRound)
{
    governor.玩家全局信息存储[0].zbxz = {0, -1, 20}; // a record may lack the fourth slot
    governor.当前战斗回合数 = 4;
    governor.战斗中判定 = true;
    governor.更新所有玩家装备属性信息(0, 0);
    EXPECT_EQ(fighter.固定护甲减伤效果, 0);
    // Round and record stay as they were; this referee alone lets the first piece count in round
    // 4.
    governor.本轮裁判选择编号是几 = 兔裁判;
    // A loss far greater than the attack shows the lower limit: base attack stops at 1.
    governor.玩家几累计增加攻击[0] = -500;
    governor.更新所有玩家装备属性信息(0, 0);
    EXPECT_EQ(fighter.固定护甲减伤效果, 5);
    EXPECT_FLOAT_EQ(fighter.基础攻击力, 1);
}

TEST_F(Effects, TalentsOpenWithTheLevel)
{
    hero("屠夫", {1, 1, 2}, 9);
    EXPECT_EQ(fighter.屠夫中毒嗜取生命, 20);
    EXPECT_EQ(fighter.屠夫腐烂, 40);
    // Cleared so that the 80 below can only come from the next call. There the second row is
    // empty, and the third, still closed at level 9, is open.
    fighter.屠夫腐烂 = 0;
    hero("屠夫", {1, -1, 2}, 15);
    EXPECT_EQ(fighter.屠夫腐烂, 80);

    governor.游戏本局玩家积分 = 1399; // opponents of beginners have none
    hero("屠夫", {1, 1, 1}, 15, 3);
    EXPECT_EQ(scene.fighter(3).屠夫中毒嗜取生命, 0);
    governor.游戏本局玩家积分 = 1400;
    hero("屠夫", {1, 1, 1}, 15, 3);
    EXPECT_EQ(scene.fighter(3).屠夫中毒嗜取生命, 20);
}

TEST_F(Effects, GamblerPlaysTheSchoolExperience)
{
    auto& experience = governor.玩家卡牌数据调用->所有玩家流派等级[0];
    // Holds a pair of 2, three of 5 and the straight 5, 6, 7, so each kind of hand is there at
    // once.
    experience = {{0, 2, 2, 5, 5, 5, 6, 7}};
    governor.杜苟基础概率和叠加概率 = 9;
    hero("杜苟", {2, 2, 2}, 15);
    EXPECT_EQ(fighter.杜苟大招增加伤害, 370);
    EXPECT_EQ(fighter.杜苟起手破甲, 105);
    EXPECT_EQ(fighter.杜苟起手冷霜, 210);
    EXPECT_EQ(fighter.杜苟起手法伤, 500);
    hero("杜苟", {-1, 1, -1}, 15);
    EXPECT_EQ(fighter.杜苟起手热火, 0); // only without a straight

    // With fewer points an opponent's talents would not count at all, and the check below would
    // prove nothing.
    governor.游戏本局玩家积分 = 1400;
    hero("杜苟", {1, 1, 1}, 15, 2); // somebody else's gambler leaves the local shop alone
    EXPECT_EQ(governor.杜苟基础概率和叠加概率, 9);
    // No three numbers follow each other here, which gives -1; fewer than three numbers are
    // refused with an exception.
    EXPECT_EQ(返回三顺最高数(std::array{1, 3, 5}), -1);
    EXPECT_THROW(返回三顺最高数(std::array{1, 2}), std::invalid_argument);
}

TEST_F(Effects, TheCopyOfTheLocalBardMissesNotesLikeAnyOpponent)
{
    hero("黛丝", {-1, -1, -1}, 1);
    EXPECT_EQ(fighter.黛丝失误概率, 0); // the player hits or misses them himself

    auto& copy = scene.fighter(3);
    // The copy stands at position 3 but is bound to player 0, so the update takes that player's
    // record, written above, and position 3 needs none.
    copy.绑定玩家编号 = 0;
    copy.当前数据是分身判定 = true;
    governor.更新所有玩家天赋树属性提升(3, 0, 0);
    EXPECT_EQ(copy.黛丝失误概率, 30);
    EXPECT_EQ(copy.NPC黛丝Good概率, 80);
}

TEST_F(Effects, MatchModifiersFavourBeginnersAndChallengeOthers)
{
    struct Case {
        int round;
        bool casual, tutorial;
        int difficulty, mode;
        int luck, reduction;
    };
    for (auto [round, casual, tutorial, difficulty, mode, luck, reduction] :
        {Case{5, true, false, 8, 0, 0, 0}, {6, true, false, 8, 0, -1, -10}, {6, true, false, 0, 0, 3, 0},
            {6, true, false, 5, 0, 0, 0}, {5, false, true, 0, 0, 10, 30}, {6, false, true, 0, 0, 0, 10},
            {6, false, false, 0, 1, 3, 20}, {6, false, false, 0, 2, 0, -10}}) {
        // Resets only the fight values, the base part of the fighter. Without it, the luck and
        // reduction of one case would leak into the next.
        static_cast<战斗状态&>(fighter) = {};
        governor.当前战斗回合数 = round;
        governor.匹配模式 = casual;
        governor.新手教程判定 = tutorial;
        governor.匹配模式更改了难度编号 = difficulty;
        governor.游戏模式 = mode;
        hero("翼", {-1, -1, -1}, 1);
        EXPECT_EQ(fighter.运气值, luck) << round << ' ' << difficulty << ' ' << mode;
        EXPECT_EQ(fighter.受到物理伤害降低百分比, reduction) << round << ' ' << difficulty << ' ' << mode;
    }
}

} // namespace
