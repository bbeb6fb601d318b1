/*
 * Checks the settings, the naming of a new account and the guides against a whole scene. The
 * stored choices lie in the governor, the pages change them, and separate calls carry them on to
 * the layout, the frame rate and the sound. Texts that are typed out and pages that close need
 * time, so the tests let the world run between an action and its result. Frame rate, sound volume
 * and time scale are global to the program and are not reset by the fixture shown here.
 */
#include "engine/program.h"
#include "scene/scene.h"
#include "ui_text/player_name.h"
#include "ui_text/settings/stored_settings.h"

#include <gtest/gtest.h>

using engine::program;

namespace {

// The order of the members counts: the scene is created in the world, and governor and table refer
// to parts of the scene.
struct Texts : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.governor;
    ALL_所有需要翻译在这里调用& table = scene.texts.翻译共用;
    std::string toast() const { return scene.texts.提示书写.提示[0].提示内容.text; }
};

TEST_F(Texts, TheLanguageReachesTablesLabelsAndPages)
{
    EXPECT_EQ(table.提示窗口内容整合[16], "该名字已存在，请更换名称！");
    EXPECT_EQ(scene.lobby.常规导航.点击按钮字体[0].text, "主页");
    auto& page = scene.texts.界面设置;
    page.主页面初始化();
    page.设置语言种类(1);
    EXPECT_EQ(governor.当前设置语言编号, 1);
    EXPECT_EQ(table.提示窗口内容整合[16], "Name already exists");
    EXPECT_EQ(table.提示窗口内容整合[49], "");
    EXPECT_EQ(scene.lobby.常规导航.点击按钮字体[0].text, "Main");
    // The way back is tested with another table, so a language that was set once must not stick.
    page.设置语言种类(0);
    EXPECT_EQ(table.擂台赛用到的词语整合[16], "最终成绩");
}

TEST_F(Texts, VolumesAreCutTowardZero)
{
    // A volume from 0 to 1 is stored as -50 to 50. 0.257 gives -24.3 and is cut to -24, where
    // rounding down would give -25; 0.743 gives 24.3 and so 24.
    EXPECT_EQ(存储音量(0.257f), -24);
    EXPECT_EQ(存储音量(0.743f), 24);
    // Reading and storing again must give the same number, or a volume would drift each time its
    // slider is shown.
    for (int stored : {-50, -24, 0, 24, 50})
        EXPECT_EQ(存储音量(读取音量(stored)), stored);

    auto& page = scene.texts.界面设置;
    page.背景音效调整.change(1);
    EXPECT_EQ(governor.设置按钮[设置项::音乐音量], 50);
    EXPECT_EQ(scene.places.镜头控制切换.背景音乐.volume, 1);
    page.主页面初始化(); // showing the sliders changes nothing
    EXPECT_EQ(governor.设置按钮[设置项::音乐音量], 50);
}

TEST_F(Texts, AMatchBeginsWithTheRegularLayoutAndThePlayersChoices)
{
    governor.设置按钮 = {{1, 0, 0, 1, 1, 0, 0}};
    // This sets the regular layout whatever is stored. The stored choice takes effect with the
    // second call, so the order of the two matters.
    scene.texts.战斗设置.开局常规显示();
    EXPECT_FALSE(governor.简化模式);
    scene.texts.显示关闭总控.检测到是非新手数据玩家();
    EXPECT_TRUE(governor.简化模式);
}

TEST_F(Texts, TheBattlefieldFollowsTheSettings)
{
    auto& pieces = scene.texts.显示关闭总控;
    governor.设置按钮 = {{1, 1, 25, 0, 0, -50, 0}};
    pieces.检测到是非新手数据玩家();
    EXPECT_TRUE(governor.简化模式);
    EXPECT_EQ(program().frame_rate, 30);
    // The stored 25 lies 25 above the middle of the scale, which is (25 + 50) / 100 = 0.75.
    EXPECT_FLOAT_EQ(调用脚本::音效声音大小, 0.75f);
    // The toast is written while the world runs, so right after the call there is nothing to see
    // yet.
    EXPECT_EQ(toast(), "");
    world.run(0.6);
    EXPECT_EQ(toast(), table.提示窗口内容整合[42]);
    EXPECT_EQ(governor.设置按钮[设置项::数据面板], 1); // the simplified layout closes both panels

    scene.texts.战斗设置.点击常规or简化设置();
    EXPECT_FALSE(governor.简化模式);
    EXPECT_EQ(governor.设置按钮[设置项::数据面板], 0);
    governor.设置按钮[设置项::帧数] = 0;
    // A changed number in the settings does nothing by itself. This call applies it.
    pieces.检测到是非新手数据玩家();
    EXPECT_EQ(program().frame_rate, 60);
}

TEST_F(Texts, NamesHaveAWidthAndDecentWords)
{
    struct Row {
        const char* name;
        std::optional<提示语> prompt = {};
    };
    using enum 提示语;
    // A Chinese character counts as two letters, and a width of 4 to 12 is allowed: "二字" has 4,
    // six characters have 12, seven have 14. The last name has 14 as well and is refused for its
    // length before its words matter. A row without a prompt is a name that is accepted.
    for (Row row : {Row{"", 名字为空}, Row{"a_", 名字有特殊字符}, Row{"abc", 名字过短}, Row{"abcd"}, Row{"二字"},
             Row{"六个汉字的名"}, Row{"七个汉字的名字", 名字过长}, Row{"abcdefghijkl"}, Row{"abcdefghijklm", 名字过长},
             Row{"出售枪支", 名字不合适}, Row{"我要出售枪支啦", 名字过长}})
        EXPECT_EQ(名字拒绝提示(row.name), row.prompt) << row.name;
}

TEST_F(Texts, ANewAccountHearsTheStoryAndGetsItsName)
{
    engine::AudioClip lobby_music{"lobby"};
    auto& music = scene.places.镜头控制切换.背景音乐;
    music.clip = &lobby_music;
    auto& page = scene.texts.首次改名;
    governor.玩家登录账号ID = 7;
    page.初始化();
    world.run(0.5);
    page.剧情开始介绍.播放下一个阶段内容(); // still speaking
    EXPECT_EQ(page.剧情开始介绍.当前播放阶段, 1);
    // The name cannot be confirmed until the story has been skipped or told.
    EXPECT_FALSE(page.确认按钮.click());
    ASSERT_TRUE(page.剧情开始介绍.跳过按钮隐藏.click());
    world.run(2);
    EXPECT_EQ(page.剧情开始介绍.说话内容.text, "输入你的名字确认身份");

    page.当前输入名字.change("阿满");
    ASSERT_TRUE(page.确认按钮.click());
    EXPECT_EQ(scene.net.网络信息传递模块.刚发送的信息内容, (消息{"yhm_xg", R"({"stsz":["阿满"],"intsz":[7]})"}));
    // The server's two answers are played by hand. A name that is taken leaves the page open for
    // another try; the name is adopted and the page closes only after the consent.
    page.服务器返回该名字已存在();
    EXPECT_TRUE(page.active);
    page.服务器数据返回可以更改();
    world.run(2);
    EXPECT_EQ(governor.游戏本局玩家名称, "阿满");
    EXPECT_EQ(music.clip, &lobby_music);
    EXPECT_FALSE(page.active);
    EXPECT_EQ(scene.texts.新手提示.当前主页面内容, "新手小课堂提示");
}

TEST_F(Texts, TheGuideSlowsTheGameAndGivesItBack)
{
    auto& guide = scene.texts.新手提示;
    governor.新手教程UI展示.active = true;
    for (int run = 0; run < 2; ++run) { // also in the second tutorial match
        ASSERT_TRUE(governor.新手教程UI展示.click());
        EXPECT_FLOAT_EQ(engine::time_scale(), 0.1f);
        guide.玩家点击提示模块(); // too soon
        EXPECT_EQ(guide.当前是提示几模块, 1);
        // The first two clicks lead from 1 to 3, and the third changes nothing there. The card
        // leads on to 4, and the two clicks after it to 6, where the game has its normal speed
        // again.
        for (int click = 0; click < 3; ++click) {
            world.run(2);
            guide.玩家点击提示模块();
        }
        EXPECT_EQ(guide.当前是提示几模块, 3); // waits for the card
        guide.玩家点击卡牌();
        for (int click = 0; click < 2; ++click) {
            world.run(2);
            guide.玩家点击提示模块();
        }
        EXPECT_EQ(guide.当前是提示几模块, 6);
        EXPECT_EQ(engine::time_scale(), 1);
        EXPECT_FALSE(guide.takes_input);
        world.run(2);
        governor.新手教程UI展示.active = true;
    }
}

TEST_F(Texts, TheRefereeBoardHasAsManyPagesAsItsReferee)
{
    auto& board = scene.texts.裁判简介;
    for (int referee : {0, 3}) {
        board.初始化最初状态(referee);
        world.run(3);
        EXPECT_EQ(board.当前是第几页, 0);
        EXPECT_EQ(board.按钮底色[3].active, referee == 0);
        EXPECT_FALSE(board.每页介绍文字[0].text.empty());
    }
    ASSERT_TRUE(board.不再显示按钮.click());
    // The button works for the referee that was shown last, here 3, and leaves the mark of referee
    // 0 alone.
    EXPECT_TRUE(governor.进入游戏_裁判几提示状态判定[3]);
    EXPECT_FALSE(governor.进入游戏_裁判几提示状态判定[0]);
}

} // namespace
