/*
 * Drives the login window against a real server: registering, being remembered after a restart,
 * refusals, the checks made before anything is sent, the store's age rules, and the locks that
 * depend on points and purchases. Tests work through the window's own handlers and then wait for
 * the account number to become nonzero, which marks a finished login. Calling begin() again stands
 * for restarting the game: the scene is new, while saved files, settings and the server's accounts
 * stay.
 */
#include "engine/calendar.h"
#include "tests/net/device.h"

#include <fstream>

using namespace engine;

namespace {

using Login = Device;

TEST_F(Login, ANewAccountComesIntoTheLobbyAndIsRemembered)
{
    register_account("player1", "secret1");
    EXPECT_EQ(总控().当前登陆账号, "player1");
    EXPECT_TRUE(总控().新手教程判定);
    EXPECT_EQ(总控().玩家道具数量.size(), 8);
    EXPECT_EQ(scene->profile.数据更新内容[0].text, "1000");
    EXPECT_EQ(scene->profile.天梯排行.text, "我的排名：未上榜");
    EXPECT_TRUE(reaches([&] { return !scene->login.takes_input && scene->lobby.常规导航.takes_input; }));

    // No saved file may hold the password as plain text, whatever its name is.
    for (const auto& file : std::filesystem::directory_iterator(save_folder())) {
        std::ifstream in(file.path());
        std::string content(std::istreambuf_iterator<char>(in), {});
        EXPECT_EQ(content.find("secret1"), content.npos) << file.path();
    }
    begin();
    ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
    scene->login.点击主页面任意按钮进入游戏();
    EXPECT_EQ(scene->login.账号下拉菜单.label(), "player1");
    EXPECT_TRUE(窗口().当前同意协议判断) << "accepted before";
    EXPECT_TRUE(窗口().进入游戏按钮.click());
    EXPECT_TRUE(reaches([&] { return 总控().玩家登录账号ID != 0; }));

    settings().set("guest", "on"); // with a friend
    begin();
    ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
    // With this setting on, the remembered name is still offered, but the password field stays
    // empty.
    EXPECT_EQ(scene->login.账号下拉菜单.options, (List<std::string>{"player1"}));
    scene->login.点击主页面任意按钮进入游戏();
    EXPECT_EQ(窗口().输入密码.text, "") << "the password for the server at home";
    EXPECT_TRUE(窗口().当前同意协议判断) << "accepted at home";

    scene->login.点击清除已存储账号();
    // The restart shows that the account was removed from storage and not just from the menu.
    begin();
    ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
    EXPECT_TRUE(scene->login.账号下拉菜单.options.empty());
}

TEST_F(Login, AWrongPasswordIsRefusedAndInputComesBack)
{
    register_account("player1", "secret1");
    begin();
    ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
    scene->login.点击主页面任意按钮进入游戏();
    窗口().输入密码.text = "wrong11";
    窗口().点击进入游戏();
    ASSERT_TRUE(reaches([&] { return 窗口().注册提示窗口text.text.find("无法登陆") != std::string::npos; }));
    EXPECT_EQ(总控().玩家登录账号ID, 0);
    EXPECT_FALSE(scene->net.信息第一时间未收到开启重连模式.takes_input);
}

TEST_F(Login, TheDialogChecksWhatWasTypedBeforeItAsks)
{
    ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
    scene->login.点击主页面任意按钮进入游戏();
    窗口().点击进入游戏();
    run_game(*world, 0.5);
    EXPECT_EQ(窗口().注册提示窗口text.text, "请确认<color=#FFFF00>用户协议</color>内容。");
    窗口().玩家点击了同意协议();
    // Emptiness is checked before length: 13 letters with no password complain about the password.
    // Five letters are too short, while three Chinese characters pass further down and seven are
    // too long, so one of those counts for more than one letter.
    const struct {
        const char *account, *password, *prompt;
    } cases[] = {
        {"", "", "<size=60><color=#FFF000>账号、密码</color></size>不能为空～"},
        {"abcdefghijklm", "", "密码不能为<size=60><color=#FFF000>空</color></size>呀～"},
        {"abcde", "123456", "账号不能少于<size=60><color=#FFF000>6位字符</color></size>～"},
        {"七个汉字的账号", "123456", "账号<size=60><color=#FFF000>字符</color></size>过长～"},
    };
    for (auto [account, password, prompt] : cases) {
        窗口().输入账号.text = account;
        窗口().输入密码.text = password;
        窗口().点击进入游戏();
        run_game(*world, 0.5);
        EXPECT_EQ(窗口().注册提示窗口text.text, prompt);
        // The prompt moves next to the field at fault, which is the password field just for an
        // account without a password.
        EXPECT_EQ(窗口().注册提示窗口.position.y, (*account && !*password ? 窗口().输入密码 : 窗口().输入账号).position.y);
    }
    窗口().输入账号.text = "三个字";
    窗口().点击进入游戏();
    EXPECT_TRUE(reaches([&] { return 窗口().注册提示窗口text.text.find("无法登陆") != std::string::npos; })) << "it was sent";
    for (auto [number, valid] : std::initializer_list<std::pair<const char*, bool>>{
             {" 13800001111 ", true}, {"12800001111", false}, {"1380000111", false}, {"1380000111a", false}, {"", false}})
        EXPECT_EQ(VKR_新登陆窗口::判断手机号是否正确(number), valid) << number;
}

TEST_F(Login, TheStoreLetsMinorsInOnWeekendEveningsOnly)
{
    // Day 6 is a Friday. Age 16 gets in at 20:30 but not at 21:30, age 11 is refused even at
    // 20:30, and so is age 12 on the Thursday. Age 18 gets in at noon, but not with a compliance
    // of 1100.
    const struct {
        int age, compliance, day, hour; // of March 2026; the 5th is a Thursday
        bool admitted;
    } cases[] = {{18, 500, 5, 12, true}, {18, 1100, 5, 12, false}, {11, 500, 6, 20, false}, {16, 500, 6, 20, true},
        {16, 500, 6, 21, false}, {12, 500, 5, 20, false}};
    for (auto [age, compliance, day, hour, admitted] : cases) {
        store().log_out();
        // A fresh store for each case, so that nothing carries over from the one before.
        store() = {};
        store().age_range = age;
        store().compliance = compliance;
        begin();
        ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
        set_today(2026, 3, day, hour, 30);
        scene->login.玩家点击tap登录();
        EXPECT_EQ(scene->login.返回TAP数据内容.has_value(), admitted) << age << ' ' << compliance << ' ' << day << ' ' << hour;
        EXPECT_TRUE(!admitted || reaches([&] { return 总控().玩家登录账号ID != 0; }));
    }
}

TEST_F(Login, LocksFollowPointsAndPurchases)
{
    register_account("player1", "secret1");
    auto& profile = scene->profile;
    // Takes the list by reference, so contains() looks at it after the three checks have run.
    auto locked = [&](const List<int>& list, int number, int points) {
        profile.裁判解锁判断(points);
        profile.角色解锁判断(points);
        profile.流派解锁判断(points);
        return list.contains(number);
    };
    const struct {
        const List<int>& list;
        int number, opens_at;
    } cases[] = {{总控().当前禁用角色编号, 1, 1200}, {总控().当前禁用角色编号, 4, 3600}, {总控().当前禁用角色编号, 23, 9000},
        {总控().当前禁用裁判编号, 11, 8000}, {总控().当前禁用卡组编号, 14, 5600}};
    for (const auto& [list, number, opens_at] : cases) {
        // One point short is still locked and the exact number opens: 1199 and 1200 for the first
        // case.
        EXPECT_TRUE(locked(list, number, opens_at - 1)) << number;
        EXPECT_FALSE(locked(list, number, opens_at)) << number;
    }
    EXPECT_TRUE(locked(总控().当前禁用裁判编号, 2, 99999));

    auto account = 总控().本局帐号信息;
    account.yyjs = {15, 23};
    // The second round must leave the same lists as the first: a repeated login adds nothing
    // twice.
    for (int login = 0; login < 2; ++login) {
        profile.账号数据UI调整(account);
        EXPECT_EQ(总控().需要购买解锁编号, (List<int>{11, 19, 20, 21, 22}));
        EXPECT_FALSE(总控().当前禁用角色编号.contains(15));
        EXPECT_TRUE(总控().当前禁用角色编号.contains(23)) << "locked by points as well";
    }
    auto damaged = 总控().本局帐号信息;
    // Lists that are too short are filled up, to 33 and 8 entries, keeping what was there.
    damaged.cjxt = {1, 2};
    damaged.djcs = {};
    scene->profile.账号数据UI调整(damaged);
    EXPECT_EQ(总控().当前成就状态情况.size(), 33);
    EXPECT_EQ(总控().当前成就状态情况[1], 2);
    EXPECT_EQ(总控().玩家道具数量, List<int>::of(8, 2));
}

} // namespace
