// What heroes' skills and talents are called, and whether talents, equipment and referees say the figures of their rules.

#include "attributes/equipment_effects.h"
#include "attributes/hero.h"
#include "attributes/hero_effects.h"
#include "attributes/hero_texts_table.h"
#include "items/tables.h"
#include "match/income.h"
#include "scene/scene.h"
#include "staging/referee_table.h"
#include "ui_text/guide/referee_board.h"

#include <gtest/gtest.h>

#include <cmath>
#include <regex>
#include <set>

namespace {

std::vector<float> figures(std::string text)
{
    // Tags go first because colour codes such as #53F7FF hold digits of their own. What is left is
    // read in order and without signs: "<color=#53F7FF>164</color>+6" gives 164 and 6, and "2.5"
    // stays one figure.
    text = std::regex_replace(text, std::regex("<[^>]*>"), "");
    const std::regex number("[0-9]+(\\.[0-9]+)?");
    std::vector<float> all;
    for (std::sregex_iterator found(text.begin(), text.end(), number), end; found != end; ++found)
        all.push_back(std::stof(found->str()));
    return all;
}

// A share may be written in percent, and a time in seconds instead of hundredths.
bool names(const std::string& text, float value)
{
    // The sign is dropped because figures() reads none, so -0.3 is found in a text that says 30.
    // The tolerance absorbs float rounding, as 0.3f * 100 need not be exactly 30.
    return std::ranges::any_of(figures(text), [value](float figure) {
        return std::ranges::any_of(
            std::array{1.0f, 100.0f, 0.01f}, [&](float unit) { return std::abs(figure - std::abs(value) * unit) < 0.001f; });
    });
}

// Such effects turn something on, so their text has no figure to show. The callers skip them, and
// with them any amount of exactly 1.
bool is_switch(写入方式 way, float value) { return way == 写入方式::函数 || std::abs(value) == 1; }

} // namespace

TEST(HeroTexts, SpeakBothLanguagesAndGrowWithTheUltimate)
{
    engine::World world;
    auto& scene = world.create<Scene>("场景");
    auto& skills = scene.attributes.角色技能图标;
    auto& talents = scene.attributes.角色天赋树内容;
    // A reference to the controller's own setting: the loop below switches the language of skills
    // and talents by counting it up.
    int& language = scene.controller().当前设置语言编号;

    EXPECT_EQ(skills.技能解释返回("翼", 2, 0.37f),
        "对敌人造成<color=#53F7FF>164</color>+<color=#53F7FF>闪避*6</color>的<color=#8FFFFE>法术伤害</color>");
    EXPECT_EQ(talents.天赋树内容返回("克苏鲁之眼", -1, 3), "战斗开场,随机使对手5张卡牌失效");
    EXPECT_EQ(talents.天赋树内容返回("翼", 1, 4), "");
    // substr counts bytes, and each of these four characters takes three in UTF-8.
    EXPECT_EQ(skills.特殊召唤解释返回("翼").substr(0, 12), "普通召唤");
    for (language = 0; language < 2; ++language)
        for (const std::string& hero : scene.controller().玩家可以选择角色名称)
            for (int kind : {1, 2}) {
                SCOPED_TRACE(hero);
                EXPECT_NE(skills.返回技能名称(hero, kind), "");
                EXPECT_NE(skills.技能简介解释返回(hero, kind), "");
                EXPECT_EQ(skills.技能解释返回(hero, kind, 0).find('{'), std::string::npos);
                for (int row : {1, 2, 3})
                    EXPECT_NE(talents.天赋树内容返回(hero, kind, row), "");
            }
    // The loop has left the language at 2, one past the last, and the name must then come back
    // empty.
    EXPECT_EQ(skills.返回技能名称("翼", 2), ""); // no such language
}

TEST(HeroTexts, HaveOneEnglishName)
{
    for (const Words& row : words::解锁内容提示按顺序text) {
        // Only rows whose Chinese text is a hero's name are really compared. For the others the
        // expected value is the row's own English text, which passes by itself.
        const bool hero = std::ranges::find(英雄文字表, row.chinese, &英雄文字::英雄) != 英雄文字表.end();
        EXPECT_EQ(row.english, hero ? 读取角色信息(row.chinese).角色名称多语种[0] : row.english);
    }
}

TEST(HeroTexts, TalentsNameTheFiguresOfTheirEffects)
{
    // Those whose words give what comes of the figure, such as "doubled".
    const std::set<std::tuple<std::string_view, int, int>> worked_out = {{"克苏鲁之眼", 1, 1}, {"克苏鲁之眼", 3, 2}, {"苍", 2, 1},
        {"屠夫", 3, 2}, {"水人", 3, 2}, {"史莱姆王", 2, 2}, {"虎喵", 3, 2}, {"机统", 3, 1}, {"耀", 2, 2}, {"白夜", 3, 1}};
    for (const 英雄效果& effect : 英雄效果表) {
        // Row 0 belongs to no talent, and skipping it also keeps the index below from becoming -1.
        if (effect.行数 == 0 || is_switch(effect.方式, effect.数值)
            || worked_out.contains({effect.英雄, effect.行数, effect.左右}))
            continue;
        // The result of find is used at once, so a hero added to the effects needs a row in the
        // text table too.
        const auto& hero = *std::ranges::find(英雄文字表, effect.英雄, &英雄文字::英雄);
        for (const auto& language : hero.天赋) {
            // Rows and sides count from 1, the arrays from 0: row 3, side 2 is read from [2][1].
            const std::string text(language[std::size_t(effect.行数 - 1)][std::size_t(effect.左右 - 1)]);
            EXPECT_TRUE(names(text, effect.数值)) << effect.英雄 << " " << effect.数值 << ": " << text;
        }
    }
}

TEST(ItemTexts, EquipmentNamesTheFiguresOfItsEffects)
{
    for (const 装备效果& effect : 装备效果表) {
        const 装备行& piece = 装备表[effect.阶级 - 1][effect.代号];
        // The names are plain character pointers, so one side has to be a string_view for the
        // characters to be compared and not the addresses.
        const bool in_words = piece.名称.chinese == std::string_view("血斧") && effect.数值 == 100; // as much as the damage
        if (is_switch(effect.方式, effect.数值) || in_words)
            continue;
        for (auto language : {&Words::chinese, &Words::english}) {
            std::string text = piece.介绍.*language;
            // The separator keeps the digits at the end of one line from joining those at the
            // start of the next. An unused line may be a null pointer, which must not reach
            // std::string, so it counts as empty.
            for (const Words& line : piece.属性)
                text += std::string("; ") + (line.*language ? line.*language : "");
            EXPECT_TRUE(names(text, effect.数值)) << piece.名称.chinese << " " << effect.数值 << ": " << text;
        }
    }
}

TEST(RefereeTexts, NameTheFiguresOfTheirRules)
{
    engine::World world;
    auto& match = world.create<Scene>("场景").controller();
    auto& board = *match.显示裁判简介判断控制;
    match.游戏本局玩家积分 = 3000;
    // The rule function of each referee writes its figures into the match. The page text, the paid
    // income and the rule's own wording are then all held against that state, so the rule has to
    // be set first.
    for (const 裁判资料& referee : 裁判资料表) {
        SCOPED_TRACE(referee.规则.chinese);
        (match.*referee.设置规则)();
        board.当前裁判编号 = referee.生肖;
        board.当前是第几页 = -1;
        board.设置简介内容(2);
        // The order of the figures on the page matters: total time, start of the damage rise, its
        // percentage and the base income, then four figures for wins and four for losses.
        std::vector<float> said = figures(board.每页介绍文字[2].text);
        ASSERT_GE(said.size(), 3u);
        EXPECT_EQ(said[0], match.裁判机制_裁判总时间);
        EXPECT_EQ(said[1], match.裁判机制_伤害提升时间);
        EXPECT_EQ(said[2], match.裁判机制_伤害提升百分比);

        // The places added by resize are 0, so the income formula below still works and expects
        // nothing from them.
        said.resize(12); // the mouse pays nothing, and says so in fewer figures
        match.本轮裁判选择编号是几 = referee.生肖;
        for (int streak : {-9, -2, -1, 1, 2, 9}) { // below 0: losses, each of 4 life
            match.玩家胜利累计状态[3] = streak;
            match.玩家几结算掉血计算[3] = streak < 0 ? 4 : 0;
            // Emptied before each payment, so that the gold read afterwards is this round's income
            // alone.
            match.战况(3).当前玩家金币 = 0;
            发放回合收入(match, 3);
            // The four figures are the pay, the streak it starts from, the pay for each further
            // round and its limit. Were they 2, 1, 1 and 3, a streak of -9 would expect 2 * 4 +
            // min(8 * 1, 3) = 11 on top of the base income.
            const float* pay = &said[streak < 0 ? 8 : 4];
            const float further = std::min((std::abs(streak) - pay[1]) * pay[2], pay[3]);
            EXPECT_EQ(match.战况(3).当前玩家金币, said[3] + pay[0] * (streak < 0 ? 4 : 1) + further) << streak;
        }

        std::smatch chinese, english;
        // The matches keep iterators into the searched text, so the rules are held in named
        // strings that outlive them; a temporary would leave the matches dangling.
        const std::string rules[] = {referee.规则.chinese, referee.规则.english};
        if (!std::regex_search(rules[0], chinese, std::regex("([0-9]+)秒后每秒玩家伤害提升([0-9]+)%")))
            continue; // the ox doesn't speak of it
        ASSERT_TRUE(
            std::regex_search(rules[1], english, std::regex("increases by ([0-9]+)% every second after ([0-9]+) seconds")));
        EXPECT_EQ(chinese[1], std::to_string(match.裁判机制_伤害提升时间));
        // The English sentence names the percentage first and the seconds second, so its groups
        // are crossed against the Chinese ones.
        EXPECT_EQ(english[2], chinese[1]);
        EXPECT_EQ(chinese[2], std::to_string(match.裁判机制_伤害提升百分比));
        EXPECT_EQ(english[1], chinese[2]);
    }
}

TEST(ArenaTexts, NameTheChallengersHandicap)
{
    engine::World world;
    auto& scene = world.create<Scene>("场景");
    // The mode has to be set before the attributes are refreshed, since that call gives fighter 0
    // the handicap the text is compared with.
    scene.controller().擂台比赛模式 = 擂主赛;
    scene.controller().更新所有玩家天赋树属性提升(0, 0, 0);
    const Words& rules = words::擂台赛用到的词语整合[7];
    for (const char* text : {rules.chinese, rules.english})
        EXPECT_TRUE(names(text, scene.fighter(0).全部伤害提升百分比)) << text;
}
