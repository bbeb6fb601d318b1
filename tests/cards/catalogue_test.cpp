/*
 * Checks the texts shown for cards and schools: names, effects by level, the gilded numbers of a
 * limit-broken card and the marked tier of a school. The tests ask the scene's card catalogue by
 * number and compare whole strings, colour tags included. Language and limit breaks live in the
 * shared match controller, so a test sets them there first and the next lookup has to follow. Each
 * test gets its own world, which keeps such settings from reaching the next one.
 */
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

class Catalogue : public testing::Test {
protected:
    engine::World world;
    // The order of these members matters: the scene is created in the world, and the two
    // references below point into the scene.
    Scene& scene = world.create<Scene>("场景");
    VKR_卡牌名称及简介返回& cards = scene.cards.卡牌名称;
    VKR_角色属性总控& match = scene.controller();

    // Takes the way of the player's own choice. Other tests write the language number straight
    // into the controller, which is enough for lookups.
    void use_language(int language) { scene.texts.翻译共用.玩家选择调整语言(language); }
};

TEST_F(Catalogue, NamesFollowTheLanguageAndBack)
{
    // A pair card has one name in either order: (5, 0) here and (0, 5) below.
    EXPECT_EQ(cards._返回名称(5, 0), "武装召唤");
    // A school paired with itself has no card in common, so the table holds a filler there: a
    // slash for 3, a word for 12.
    EXPECT_EQ(cards._返回名称(3, 3), "/");
    EXPECT_EQ(cards._返回名称(12, 12), "自身");
    // 16 is past the last row of cards but still has a name as a school.
    EXPECT_EQ(cards._返回名称(16, 0), "");
    EXPECT_EQ(cards._返回流派名称(16), "全能流");
    use_language(1);
    EXPECT_EQ(cards._返回名称(0, 5), "Armed Summon");
    EXPECT_EQ(cards._返回流派名称(14), "CtrAtk");
    use_language(0);
    // Back in the first language the old name must return, so a translation may not overwrite the
    // only copy.
    EXPECT_EQ(cards._返回名称(0, 5), "武装召唤");
}

TEST_F(Catalogue, DescribesALevelOrAllOfThem)
{
    struct {
        // A level of -1 lists the values of all five levels with slashes, and a positive one shows
        // only its own. A level above 5 shows the fifth value, as 7 does with 18 stacks.
        int school, column, level;
        // A single level can be written differently from the list: 1 in the list becomes 1.0
        // alone. Both texts are empty for a pair of equal schools such as (4, 4) and for a row
        // past the end such as (16, 1).
        const char *chinese, *english;
    } cases[] = {
        {0, 2, -1, "每次<color=#FF676B>攻击</color>有40%概率施加3/6/9/12/18层<color=#25C601>中毒</color>",
            "Each <color=#FF676B>attack</color> has a 40% chance to apply 3/6/9/12/18 stacks of <color=#25C601>Poison</color>"},
        {2, 0, 7, "每次<color=#FF676B>攻击</color>有40%概率施加18层<color=#25C601>中毒</color>",
            "Each <color=#FF676B>attack</color> has a 40% chance to apply 18 stacks of <color=#25C601>Poison</color>"},
        {0, 12, -1,
            "每次<color=#FF676B>攻击</color>有15%/22%/29%/36%/50%概率获得1<color=#FFF109>金币</color>，本场战斗累计获得5<color=#"
            "FFF109>金币</color>，提升1/2/2/3/5攻击",
            "Each <color=#FF676B>attack</color> has a 15%/22%/29%/36%/50% chance to gain 1 <color=#FFF109>Gold</color>. "
            "Accumulating 5 <color=#FFF109>Gold</color> in this battle increases Attack by 1/2/2/3/5"},
        {2, 12, -1, "自身每拥有100<color=#FFF109>金币</color>,提升1/1.4/1.8/2.2/3点的<color=#25C601>中毒</color>结算伤害",
            "For every 100 <color=#FFF109>Gold</color> you have, increase the settled damage of <color=#25C601>Poison</color> by "
            "1/1.4/1.8/2.2/3 points"},
        {2, 12, 1, "自身每拥有100<color=#FFF109>金币</color>,提升1.0点的<color=#25C601>中毒</color>结算伤害",
            "For every 100 <color=#FFF109>Gold</color> you have, increase the settled damage of <color=#25C601>Poison</color> by "
            "1.0 points"},
        {3, 13, 1, "每累计损失400点<color=#FFF836>生命值</color>,累加<color=#ABABAB>控制</color>0.10s",
            "Every time you accumulate a loss of 400 <color=#FFF836>HP</color>, accumulate <color=#ABABAB>Control</color> for "
            "0.10s"},
        {0, 19, 4, "<color=#FF676B>攻击</color>后100%概率额外<color=#FF676B>攻击</color>一次,冷却时间0.6秒",
            "After a <color=#FF676B>attack</color>, there is a 100% chance to perform an additional "
            "<color=#FF676B>attack</color> "
            "with a cooldown of 0.6 seconds"},
        {3, 19, 1, "当前<color=#FFF836>生命值</color>每缺失10%,造成的伤害增加2%,受到伤害降低0.5%",
            "For every 10% missing current <color=#FFF836>HP</color>, increase damage by 2% and reduce received damage by 0.5%"},
        {11, 16, 5, "每过1秒,获得24层<color=#FA8C41>护甲</color>",
            "Apply 24 stacks of <color=#FA8C41>Armor</color> every 1 second."},
        {0, 22, -1, "瞬间进行5次<color=#FF676B>攻击</color>,内置CD5秒",
            "Instantly perform 5 <color=#FF676B>attacks</color> with an internal CD of 5 seconds"},
        {4, 4, 1, "", ""},
        {16, 1, 1, "", ""},
    };
    for (auto& c : cases) {
        match.当前设置语言编号 = 0;
        EXPECT_EQ(cards._返回技能介绍(c.school, c.column, c.level), c.chinese);
        match.当前设置语言编号 = 1;
        EXPECT_EQ(cards._返回技能介绍(c.school, c.column, c.level), c.english);
        // No texts are expected for language 2. It must give an empty string, not fall back to
        // another language.
        match.当前设置语言编号 = 2;
        EXPECT_EQ(cards._返回技能介绍(c.school, c.column, c.level), "");
    }
}

TEST_F(Catalogue, GildsTheLimitBrokenCard)
{
    auto limit_break = [&](int school, int column, int levels) {
        // Index 0 is the player whose cards are described. Each call replaces the last limit
        // break, so one card at a time is raised.
        match.破限卡流派[0] = school;
        match.破限卡技能几[0] = column;
        match.破限卡增加等级[0] = levels;
    };
    limit_break(0, 2, 2);
    // The break is recorded for (0, 2) and asked for as (2, 0), which must be recognised as the
    // same card.
    EXPECT_EQ(cards._返回技能介绍(2, 0, 3),
        "每次<color=#FF676B>攻击</color>有40%概率施加<color=#FFCF00>9</color>层<color=#25C601>中毒</color>");
    // The list of all levels stays plain even for the raised card.
    EXPECT_EQ(
        cards._返回技能介绍(0, 2, -1), "每次<color=#FF676B>攻击</color>有40%概率施加3/6/9/12/18层<color=#25C601>中毒</color>");
    limit_break(0, 12, 2); // the fight cuts a tenth of the raised chance, 31%
    // The same card without a break shows 29 and 2 at level 3.
    EXPECT_EQ(cards._返回技能介绍(0, 12, 3),
        "每次<color=#FF676B>攻击</color>有<color=#FFCF00>31</color>%概率获得1<color=#FFF109>金币</color>，"
        "本场战斗累计获得5<color=#FFF109>金币</color>，提升<color=#FFCF00>3</color>攻击");
    limit_break(10, 12, 6); // and applies five stacks for each piece of the raised gold, 3
    EXPECT_EQ(cards._返回技能介绍(10, 12, 3),
        "每累计施加400层<color=#C08CFA>破甲</color>,获得<color=#FFCF00>3</color><color=#FFF109>金币</color>。"
        "本场战斗每累计获得5<color=#FFF109>金币</color>,施加<color=#FFCF00>15</color>层<color=#C08CFA>破甲</color>");
    limit_break(2, 12, 4); // 3.6 is cut at the top
    // Level 5 of this card already stands at 3 without the break, so the raise changes only the
    // colour.
    EXPECT_EQ(cards._返回技能介绍(2, 12, 5),
        "自身每拥有100<color=#FFF109>金币</color>,提升<color=#FFCF00>3</color>点的<color=#25C601>中毒</color>结算伤害");
}

TEST_F(Catalogue, PicksOutTheSchoolsTier)
{
    // The second argument counts tiers from 1: the fourth value is white and the others are grey.
    EXPECT_EQ(cards.返回流派整体内容(5, 4),
        "首发召唤单位附加生命值提升<color=#726F6F>10%/17%/25%/<color=#FFFFFF>40%</color></"
        "color>，召唤单位攻击间隔降低<color=#726F6F>"
        "0.06/0.12/0.18/<color=#FFFFFF>0.3</color></color>秒。");
    // A text with two lists marks the same place in both, here the third: 10 in the first and 20
    // in the second.
    EXPECT_EQ(cards.返回流派整体内容(14, 3),
        "反击流：  "
        "受到普通攻击时，获得6/8/<color=#726F6F><color=#FFFFFF>10</color>/14</color>点反击能量,受伤<color=#726F6F>10/15/"
        "<color=#FFFFFF>20</color>/30</color>%转化为反击增伤");
    // There are four tiers, so a fifth gives an empty text.
    EXPECT_EQ(cards.返回流派整体内容(3, 5), "");
    match.当前设置语言编号 = 1;
    // The card book names no tier, so the whole list stays in one colour.
    EXPECT_EQ(cards.返回图鉴流派提示词(6),
        "Crit：   <color=#72AFD9><size=50>Inc crit dmg multiplier <color=#726F6F>20%/30%/40%/70%</color>, crit chance <color=#"
        "726F6F>3/5/7/10</color>.</size></color>");
    EXPECT_EQ(cards.返回图鉴第二提示词(7), "(Can't evade when stunned)");
    // A school without a second hint gives an empty string.
    EXPECT_EQ(cards.返回图鉴第二提示词(12), "");
}

} // namespace
