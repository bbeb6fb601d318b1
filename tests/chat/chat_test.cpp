/*
 * Runs the chat window by typing lines, receiving messages and letting time pass, then looks at
 * the bubbles, the four-line summary, the toasts and the send button. The window checks a typed
 * line before it becomes a bubble, so a count that stays the same means nothing was posted.
 * Sending starts a wait, which is why the tests advance the world between steps. The word filter
 * and the friend entry are checked on their own.
 */
#include "chat/chat_bubble.h"
#include "chat/spare/friend_entry.h"
#include "chat/text_filter.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

namespace {

struct Chat : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    聊天窗口脚本控制& window = scene.chat.聊天窗口;

    void SetUp() override
    {
        scene.governor.游戏本局玩家名称 = "阿满";
        show(window);
    }
    // What was said last, the prompt that answered, and whether the button waits.
    void say(const std::string& line)
    {
        window.输入框.text = line;
        window.点击发送信息();
        // Shorter than the button's wait, which is over after 5 more seconds.
        world.run(0.6);
    }
    std::string toast(int i = 0) { return scene.texts.提示书写.提示[i].提示内容.text; }
    std::string prompt(int i) { return scene.texts.翻译共用.提示窗口内容整合[i]; }
};

TEST_F(Chat, OnlyCleanAndShortLinesGoOut)
{
    for (const char* nothing : {"", "  ", "\u3000"}) {
        say(nothing);
        EXPECT_TRUE(window.发送按钮.interactable);
    }

    std::string twenty;
    // The limit counts characters, not bytes: 20 of these are 60 bytes in UTF-8 and still pass,
    // while 21 are refused. A refusal also clears the input and starts the wait.
    for (int i = 0; i < 20; ++i)
        twenty += "好";
    say(twenty);
    EXPECT_EQ(window.展开保留数字, 1);
    EXPECT_FALSE(window.发送按钮.interactable);
    world.run(5);
    EXPECT_TRUE(window.发送按钮.interactable);

    say(twenty + "好");
    EXPECT_EQ(toast(), prompt(4));
    EXPECT_EQ(window.展开保留数字, 1);
    EXPECT_EQ(window.输入框.text, "");
    EXPECT_FALSE(window.发送按钮.interactable);
    world.run(5);

    say(输入文字检测::禁用词[0] + twenty);
    EXPECT_EQ(toast(0), prompt(3));
    // Both faults are reported, so the length is checked even after the word has been found.
    EXPECT_EQ(toast(1), prompt(4));
}

TEST_F(Chat, RoomCommandsNeedTheServersRight)
{
    say("春雨新芽");
    EXPECT_EQ(window.展开保留数字, 1); // an ordinary line
    scene.governor.聊天管理员 = true;
    say("春雨新芽");
    // An unchanged count shows that the command was not posted as a line.
    EXPECT_EQ(window.展开保留数字, 1);
    EXPECT_EQ(toast(), "强制开始[慎用！]");
}

TEST_F(Chat, KeepsTwentyBubblesAndSumsUpFourLines)
{
    for (int i = 1; i <= 21; ++i)
        window.有其他玩家输入聊天信息("甲", 1, std::to_string(i), 1000, 1, "", -1);
    world.run(0.1);
    // Message 21 pushes out the first one and is found at entry 0.
    EXPECT_EQ(window.滚动条.content.children.size(), 20u);
    EXPECT_EQ(window.展开聊天窗口保留控制[0]->玩家输入内容.text, "21");
    EXPECT_EQ(window.普通聊天内容增加->text, "甲:18\n甲:19\n甲:20\n甲:21\n");
    EXPECT_EQ(scene.match_buttons.chat.text, "甲:21");
}

TEST_F(Chat, WhatIsTypedIsNoMarkup)
{
    say("<size=900>");
    // Stripping tags changes nothing, so what was typed did not become a tag.
    EXPECT_EQ(engine::without_tags(scene.match_buttons.chat.text), scene.match_buttons.chat.text);
    window.有其他玩家输入聊天信息("乙", 1, "", 1000, 1, "nobody", 60);
    EXPECT_FALSE(window.展开聊天窗口保留控制[1]->分享卡牌显示关闭.active);
}

TEST_F(Chat, EmotesAndSharedHeroesHaveTheirLook)
{
    auto& bubble = world.create<聊天窗口内容脚本>("bubble");
    bubble.设置聊天内容及数据("甲", 1, "失误，失误～～", 8000, 1, true, "", -1);
    EXPECT_EQ(bubble.玩家输入内容.position, (engine::Vec3{160, 0}));
    EXPECT_EQ(bubble.深色底.position, (engine::Vec3{-5, -22}));
    EXPECT_EQ(bubble.深色底.size, (engine::Vec2{580, 100}));
    EXPECT_EQ(bubble.判断等级, 7);

    scene.governor.当前设置语言编号 = 1;
    bubble.设置聊天内容及数据("甲", 1, "赞～", 1999, 1, false, "", -1);
    EXPECT_EQ(bubble.玩家输入内容.text, "Great~");
    EXPECT_EQ(bubble.玩家输入内容.position, (engine::Vec3{185, 0}));
    EXPECT_EQ(bubble.判断等级, 0);

    scene.governor.当前设置语言编号 = 0;
    bubble.设置聊天内容及数据("甲", 1, "", 2000, 1, false, "翼", 51);
    EXPECT_EQ(bubble.玩家输入内容.text, "我的[<color=#FF676B>翼</color>]评分");
    EXPECT_EQ(bubble.分享角色卡牌图片.material.name, "评分2");
}

TEST_F(Chat, AHeroIsSharedWithItsRating)
{
    scene.governor.本局帐号信息.jszhcj = engine::List<int>::of(28, 60);
    window.点击卡牌分享();
    EXPECT_EQ(window.所有单例[1].设置角色当前积分.text, "60");
    // Stops the test on failure, because the next line follows a pointer to the bubble this click
    // should fill.
    ASSERT_TRUE(window.所有单例[1].click());
    EXPECT_TRUE(window.展开聊天窗口保留控制[0]->分享卡牌显示关闭.active);
    window.所有单例[2].click(); // too soon
    EXPECT_EQ(window.展开保留数字, 1);
}

TEST(TextFilter, FindsItsWordsAnywhere)
{
    EXPECT_TRUE(输入文字检测::包含特殊符号判定("a_b"));
    EXPECT_FALSE(输入文字检测::包含特殊符号判定("甲 乙－丙。。。"));
    EXPECT_TRUE(输入文字检测::包含禁用词判定("我要出售枪支啦"));
    EXPECT_FALSE(输入文字检测::包含禁用词判定("我要出售 枪支"));
    EXPECT_FALSE(输入文字检测::包含禁用词判定(""));
    // An empty word would be found in any line, and every message would be refused.
    for (const std::string& word : 输入文字检测::禁用词)
        ASSERT_FALSE(word.empty());
}

TEST_F(Chat, AFriendsLastLoginIsNamedByTheTimeBeyondWhichItLies)
{
    engine::set_today(2026, 12, 26, 12, 0);
    auto& entry = world.create<UI_好友框数据>("friend");
    struct Row {
        engine::Date login;
        const char* text;
    };
    // The text names the largest limit passed, not the time itself: 60 minutes read as 30 minutes,
    // 23 hours as 6 hours, three days as one. A login ahead of the clock counts as just now, an
    // empty date as the longest.
    for (const Row& row :
        {Row{{2026, 12, 26, 12, 30}, "刚刚离开"}, Row{{2026, 12, 26, 11, 55}, "刚刚离开"}, Row{{2026, 12, 26, 11, 0}, "30分钟前"},
            Row{{2026, 12, 25, 13, 0}, "6小时前"}, Row{{2026, 12, 23, 12, 0}, "1天前"}, Row{{}, "7天前"}}) {
        entry.设置内容及数据(5, "甲", 1, 1000, 3, 1, row.login, 0);
        EXPECT_EQ(entry.当前在线状态.text, row.text);
    }
    EXPECT_EQ(entry.角色名称及ID.text, "甲 (ID:10005)");
}

} // namespace
