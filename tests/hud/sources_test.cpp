// Whatever a fight reports can be recognised in the statistics and the log.

#include "tests/battle/late_fights.h"

#include <fmt/ranges.h>

#include <set>

namespace {

// Faults are gathered in a set, so a name that turns up in many fights is reported once.
struct Sources : LateFights {
    std::set<std::string> faults;

    void expect_english(const std::string& text)
    {
        // In UTF-8 the bytes E4 to E9 begin the characters U+4000 to U+9FFF, where the common
        // Chinese ones are. They must be compared as unsigned, since char may be signed.
        if (std::ranges::any_of(text, [](unsigned char byte) { return byte >= 0xE4 && byte <= 0xE9; }))
            faults.insert("not English: " + text.substr(text.rfind('[') + 1));
    }

    void inspect(const VKR_统计数据面板控制模块& column)
    {
        for (int kind = int(统计类型::伤害); kind <= int(统计类型::释加破甲); ++kind)
            for (int arena = 0; arena < 4; ++arena)
                for (const 传输数据组合& row : column.数据存储(统计类型(kind), arena)) {
                    expect_english(row.技能名称);
                    if (row.技能图片.empty())
                        faults.insert("no picture: " + row.技能名称);
                }
    }
};

TEST_F(Sources, HaveAPictureAndAnEnglishName)
{
    governor.当前设置语言编号 = 1;
    // Builds the card names anew after the language was set, before the first fight uses them.
    governor.名字返回检测->初始化卡牌名称();
    for (int seed = 1; seed <= 12; ++seed) {
        fight(seed);
        inspect(*governor.统计面板01);
        inspect(*governor.统计面板02);
        for (engine::Node* line : governor.添加战斗历史内容调用->创建位置.content.children)
            expect_english(line->find<engine::Text>()->text);
    }
    // Comparing the joined text makes a failure print all faults at once.
    EXPECT_EQ(fmt::format("{}", fmt::join(faults, "; ")), "");
}

} // namespace
