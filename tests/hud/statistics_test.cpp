// The figures of a round, and the board that compares all players.

#include "cards/dealer.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

// The tests write into one match's governor. `column` is the first of two panels of figures; the
// governor's 统计面板02 is the other and is switched along with it.
struct Statistics : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.controller();
    VKR_统计数据面板控制模块& column = *governor.统计面板01;
    Statistics() { world.frame(0.01); }
};

TEST_F(Statistics, CollectEachSourceInARowOfItsOwn)
{
    column.清空当前所有数据();
    column.添加伤害类型战斗数据(1, "普攻", "物理", 30, 0, -1, -1);
    // The same name adds to the existing row: two triggers, 30 + 12 = 42 damage. The extra 5 is
    // summed apart and later shown in brackets.
    column.添加伤害类型战斗数据(1, "普攻", "物理", 12, 5, -1, -1);
    auto& row = column.数据存储(统计类型::伤害, 1)[0];
    EXPECT_EQ(row.触发次数, 2);
    EXPECT_FLOAT_EQ(row.累计伤害, 42);
    EXPECT_FLOAT_EQ(row.额外影响伤害, 5);
    // With an empty name, the row takes the name that the codes 3 and 7 stand for. Its 58 brings
    // the total to 100, so the first row's 42 is 42%.
    column.添加伤害类型战斗数据(1, "", "法术", 58, 0, 3, 7);
    EXPECT_EQ(column.数据存储(统计类型::伤害, 1)[1].技能名称, governor.名字返回检测->_返回名称(3, 7));

    governor.当前是在场地几页面 = 2;
    column.设置获得统计内容几(1);
    EXPECT_EQ(column.伤害总统计.text, "100");
    EXPECT_EQ(column.多模块联动内容控制[0].占总伤害比率text.text, "42%");
    EXPECT_EQ(column.多模块联动内容控制[0].额外统计数值.text, "(5)");
    // Two sources have reported, so the third row stays hidden.
    EXPECT_FALSE(column.多模块联动内容控制[2].active);

    column.添加伤害类型战斗数据(1, "定金锤", "法术", 0, 0, -1, -1); // a card that reports by its name alone
    EXPECT_EQ(column.数据存储(统计类型::伤害, 1)[2].技能图片, governor.名字返回检测->_返回技能图片(12, 18)->path);

    // Figures are cut to one decimal, not rounded: 25 times 0.123 is 3.075 and reads 3.0. Twenty
    // rows alone would give 2.46.
    for (int i = 0; i < 25; ++i) // only twenty names fit; the total counts them all
        column.添加控制类型战斗数据(1, "技能" + std::to_string(i), "物理", 0.123f, -1, -1);
    column.设置获得统计内容几(3);
    EXPECT_EQ(column.控制总统计.text, "3.0秒");
    EXPECT_EQ(column.多模块联动内容控制[19].统计数值.text, "0.1s");
}

TEST_F(Statistics, StatesOfOneSideStandBesideWhatTheOtherGave)
{
    auto& tabs = scene.hud.外部统计总控制;
    tabs.数值or状态切换();
    // States are numbered above the four figures, so the fourth choice becomes 8 here and the
    // opposing column gets its counterpart, 5. Back on figures that column falls by four, to 1.
    tabs.统计点击位置几(4);
    EXPECT_EQ(column.当前点击的是位置几, 8);
    EXPECT_EQ(governor.统计面板02->当前点击的是位置几, 5);
    EXPECT_EQ(tabs.位置text[0].text, "释加冷霜");
    tabs.数值or状态切换();
    EXPECT_EQ(governor.统计面板02->当前点击的是位置几, 1);
}

TEST_F(Statistics, LogTellsEventsInWordsAndFiltersThem)
{
    auto& log = *governor.添加战斗历史内容调用;
    log.添加内容(战报::物理, "12.34", "屠夫", "你", "普攻", 120, 900, "");
    // The amount is given as -5 but told as 5, and the effect's name stands both before the verb
    // and at the end.
    log.添加内容(战报::护甲, "13.00", "你", "屠夫", "DEBUFF", -5, 900, "诅咒");
    EXPECT_EQ(log.累计内容()[0], "12.34 => 屠夫 普攻 你 造成 物理伤害： 120 | 900=>780");
    EXPECT_EQ(log.累计内容()[1], "13.00 => 你 DEBUFF 屠夫 诅咒释加 破甲： 5  诅咒");
    // What is left is the old life less the damage: 100 - 90.6 = 9.4. The next blow of 667 against
    // 10 stops at 0.
    log.添加内容(战报::法术, "13.50", "屠夫", "你", "普攻", 90.6f, 100, "");
    log.添加内容(战报::神圣, "13.60", "屠夫", "你", "普攻", 667, 10, "");
    EXPECT_TRUE(log.累计内容()[2].ends_with("100=>9.4"));
    EXPECT_TRUE(log.累计内容()[3].ends_with("10=>0"));
    auto& lines = log.创建位置.content.children;
    // A filter hides lines rather than removing them, so the physical one keeps its place at index
    // 0.
    log.点击button位置几(5);
    EXPECT_FALSE(lines[0]->active);
    EXPECT_TRUE(lines[1]->active);
    log.添加内容(战报::护甲, "14.00", "你", "屠夫", "DEBUFF", 5, 900, "");
    EXPECT_EQ(lines.size(), 4u); // it waits for the next choice
    // A new round empties the stored events, whose indices start at 0 again, but keeps the line
    // nodes. The first node, hidden by the filter before, must be switched on again.
    log.每一轮开始初始化内容();
    log.添加内容(战报::神圣, "0.10", "你", "屠夫", "普攻", 1, 900, "");
    EXPECT_EQ(lines.size(), 4u); // its lines are used again
    EXPECT_TRUE(lines[0]->active);
    log.添加内容(战报::控制, "0.20", "你", "屠夫", "对", -0.2f, 900, "音符"); // only armour break and frost lose their sign
    EXPECT_TRUE(log.累计内容()[1].ends_with("控制： -0.2"));
}

TEST_F(Statistics, BoardListsTheFourthPieceFromItsRound)
{
    auto& row = scene.hud.统计面板总控制.列表更新控制[0];
    governor.玩家全局信息存储[0].jsmc = "翼";
    governor.玩家全局信息存储[0].zbxz = {0, 0, 0, 1};
    governor.战斗中判定 = true;
    // For each referee the round before the fourth piece appears and the round itself are tried:
    // 15 and 16 for one, 19 and 20 for the other.
    for (auto [referee, round, shown] :
        {std::tuple{兔裁判, 15, false}, {兔裁判, 16, true}, {鸡裁判, 19, false}, {鸡裁判, 20, true}}) {
        governor.本轮裁判选择编号是几 = referee;
        governor.当前战斗回合数 = round;
        row.设置为玩家几信息(0, false);
        EXPECT_EQ(row.装备图片[3].active, shown) << "round " << round;
    }
}

TEST_F(Statistics, BoardShowsPlayersByRankAndCardsBySchool)
{
    auto& standings = governor.获取随机名称->头像数据字典整理;
    for (int slot = 0; slot < 8; ++slot) {
        governor.玩家全局信息存储[slot].jsmc = "翼";
        governor.玩家全局信息存储[slot].wjmc = std::to_string(slot);
        // Slot 7 is out with no life, so it comes last and its row shows the place, 8, where
        // others show life. Slot 6 leads with 16.
        standings[slot].当前玩家生命值 = slot == 7 ? 0 : 10 + slot;
    }
    standings[7].出局排名第几 = 8;
    auto& board = scene.hud.统计面板总控制;
    board.首次展开统计面板();
    EXPECT_EQ(board.列表更新控制[0].锁定玩家几, 6);
    EXPECT_EQ(board.列表更新控制[7].玩家血量.text, "8");
    EXPECT_TRUE(board.列表更新控制[7].玩家失败低亮显示.active);

    governor.当前可用流派 = {{0, 1, 2, 3, 4, 5, 6, 7}};
    governor.玩家卡牌数据调用->初始所有玩家的卡牌字典();
    auto& cards = governor.玩家卡牌数据调用->本局玩家卡牌等级判定[0];
    // The card store has 23 places for a school, the grid 15. Card 4 of school 1 is thus index 27
    // here and cell 19 in the grid, where it is fully opaque; a card not owned is at half.
    cards[1 * 23 + 4].卡牌等级 = 2;
    cards[1 * 23 + 21].卡牌等级 = 1;
    auto& grid = board.流派统计显示控制;
    board.点击流派显示();
    EXPECT_TRUE(grid.非VIP提示显示.active);
    governor.本局帐号信息.vip = 1;
    // The first press without membership brought up the hint; the press has to be repeated to fill
    // the grid.
    board.点击流派显示();
    EXPECT_EQ(grid.流派等级[1].text, "6");
    EXPECT_EQ(grid.流派等级[4].text, "2");
    EXPECT_FLOAT_EQ(grid.所有卡牌单例[15 * 1 + 4].alpha, 1);
    EXPECT_FLOAT_EQ(grid.所有卡牌单例[15 * 4 + 1].alpha, 0.5f);
}

TEST_F(Statistics, CoinsPayOneGoldEach)
{
    governor.玩家卡牌数据调用->玩家金币总额.text = "300";
    governor.当前战斗回合数 = 19;
    governor.获取金币时调用动态->金币增加({1000, 0}, 7);
    // The gold is read after 1.2 seconds, which gives the coins time to arrive: 300 + 7 = 307.
    world.run(1.2);
    EXPECT_EQ(governor.玩家卡牌数据调用->玩家金币(), 307);
    EXPECT_EQ(governor.擂台赛数据记录[5], 7);
}

TEST_F(Statistics, EquipmentThatTriggersAgainAddsUp)
{
    auto& popup = scene.arenas[0].beside[0].装备效果提示控制;
    popup.触发装备效果显示("短剑", "初级装备", 20, "攻击");
    world.run(0.5);
    // The first notice is still up after half a second, so the second trigger adds to it, 20 + 20
    // = 40, and takes no new row. An empty name marks a free row.
    popup.触发装备效果显示("短剑", "初级装备", 20, "攻击");
    EXPECT_EQ(popup.提示控制数量[0].装备显示数据内容.text, "40攻击");
    EXPECT_EQ(popup.提示控制数量[1].装备名称, "");
    world.run(2);
    EXPECT_EQ(popup.提示控制数量[0].装备名称, "");
}

} // namespace
