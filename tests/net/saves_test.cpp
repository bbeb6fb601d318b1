/*
 * Checks what becomes of a match, its result and an account's settings when the game is left,
 * killed, cut off from its server or given damaged files. A typical test sets up a running match,
 * saves it, builds the world anew with begin(), logs in and looks at what the lobby offers. The
 * game's own objects do the saving and loading, while the tests also cut, copy, move and rename
 * the files between two starts. Account, match identifier and results live on a real server, so a
 * step that depends on its answer is waited for with reaches().
 */
#include "engine/program.h"
#include "hud/standings_bar.h"
#include "match/curtain.h"
#include "match/hub.h"
#include "tests/match/fixture.h"
#include "tests/net/device.h"
#include "ui_text/settings/stored_settings.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

// The fixture's steps build on each other: play_match() registers the account that log_in() later
// uses again, and the helpers read the scene anew at each call, because begin() replaces it.
class Saves : public Device {
protected:
    VKR_本地数据存储调用& 存档() { return scene->net.存档读档数据调用; }
    VKR_00_记忆碎片调去界面控制& 对话() { return scene->resume_dialog; }

    // A running match that the server knows of.
    void play_match(int referee = 鸡裁判)
    {
        // The match is filled in by hand instead of being played. The wait after the new
        // identifier lets the server's answer arrive first, so that a later start finds both sides
        // agreeing on the match.
        register_account("player1", "secret1");
        auto& match = 总控();
        存档().更换标识符();
        ASSERT_TRUE(reaches([&] { return match.网络信息传递模块->刚发送的信息内容.lx.empty(); }));
        // Stage 2 is the match itself; stage 1, which some tests set afterwards, is the hero
        // selection before it.
        match.可以存档判定 = 2;
        match.本轮裁判选择编号是几 = referee;
        match.当前战斗回合数 = 5;
        match.游戏时长简化 = 3700;
        match.玩家全局信息存储 = {};
        match.玩家全局信息存储[0].wjmc = "player1";
        match.玩家全局信息存储[0].jsmc = "翼";
        match.玩家全局信息存储[0].jsjf = 1000;
        match.当前可用流派 = {0, 1, 2, 3, 4, 5, 6, 7};
    }
    // The player leaves, and comes back later.
    void come_back()
    {
        // Saves once more at the very moment of leaving, so a test that saved earlier also shows
        // that this second save does no harm.
        存档().存档触发调用();
        begin();
        log_in();
    }
    // Types no password: it relies on an account that this device has kept from an earlier
    // registration.
    void log_in()
    {
        ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
        scene->login.点击主页面任意按钮进入游戏();
        if (窗口().输入账号.text.empty()) // a server that this device has not seen at this address
            scene->login.数值变更(0);
        窗口().点击进入游戏();
        ASSERT_TRUE(reaches([&] { return 总控().玩家登录账号ID != 0; }));
        engine::show(scene->lobby.大页面); // a new account is first asked for its name
    }
    // The server is out of reach, until the game is started again.
    void lose_server()
    {
        // The changed port alone does not touch the line that is already open; the new handshake
        // drops that one and tries the dead port.
        engine::settings().set("port", "1");
        总控().网络信息传递模块->正常重新握手连接();
        // Runs for a fixed time, since no answer will come that could be waited for.
        world->run(1);
    }
    void come_back_to_server()
    {
        // The right port has to be back in the settings before the world is built anew and
        // connects.
        use_server(server.port());
        begin();
        log_in();
    }
    // The name contains the account's number, so the path means something only after a login, and
    // changes with the account.
    std::string match_file() { return save_folder() + "/" + std::to_string(总控().玩家登录账号ID) + "_ZD_save.es3"; }
    bool saved_match() { return std::filesystem::exists(match_file()); }
};

// come_back() saves in the middle of the fight. That save must not replace the state from before
// it, so round 5 and 100 gold are expected rather than 6 and 107.
TEST_F(Saves, AFightThatWasLeftIsFoughtAgain)
{
    play_match();
    总控().战况(0).当前玩家金币 = 100;
    存档().存档触发调用(); // as the player is ready
    总控().战斗中判定 = true;
    总控().当前战斗回合数 = 6;
    总控().战况(0).当前玩家金币 = 107; // of the fight
    come_back();
    EXPECT_TRUE(scene->resume_button.active);
    EXPECT_EQ(对话().碎片.战局.当前战斗回合数, 5);
    EXPECT_FALSE(对话().碎片.战局.战斗中判定);
    EXPECT_EQ(对话().碎片.战况[0].当前玩家金币, 100);
    // 3700 seconds are 1 hour (3600), 1 minute (60) and 40 seconds. The stored round 5 is shown as
    // the sixth, as counting starts at 0.
    EXPECT_EQ(对话().碎片存储内容.text, "玩家积分：1000\n裁判：鸡总裁\n战斗时间：1时1分40秒\n当前回合：第6回合");
    EXPECT_TRUE(对话().二阶段记忆碎片显示.active);
    EXPECT_FALSE(对话().一阶段几亿碎片显示.active);
}

// No save is called for after the achievements and the world is dropped without a goodbye, so
// unlocking must itself bring them into the stored match, during a fight and outside one.
TEST_F(Saves, AnAchievementOfAShopOrAFightThatWasLeftIsStillTold)
{
    play_match();
    存档().存档触发调用(); // as the player is ready
    总控().战斗中判定 = true;
    总控().解锁成就(成就号::连环杀手, "连环杀手", "亲自淘汰5名对手～！");
    总控().战斗中判定 = false;
    总控().解锁成就(成就号::装备大师, "装备大师", "所有装备都至少穿戴一次！～");
    begin(); // the game was killed
    log_in();
    // The list holds pairs, a name followed by its text, in the order of unlocking.
    EXPECT_EQ(对话().碎片.战局.判断本局解锁的新成就编号内容及名称,
        (List<std::string>{"连环杀手", "亲自淘汰5名对手～！", "装备大师", "所有装备都至少穿戴一次！～"}));
}

// Looks both ways: the match's rules and hero must not show in the lobby, and a save called from
// the lobby, with another mode's page open, must not spoil the stored match.
TEST_F(Saves, TheLobbyAndASavedMatchKnowNothingOfEachOther)
{
    play_match(鼠裁判);
    总控().裁判模式 = 对局规则::鼠规则;
    come_back();
    EXPECT_FALSE(总控().鼠模式());
    EXPECT_EQ(总控().玩家全局信息存储[0].jsmc, "");
    scene->modes.魔王页面.active = true; // plays with schools and cards of its own
    run_game(*world, 1);
    存档().存档触发调用();
    对话().进入回忆碎片页面();
    run_game(*world, 1);
    EXPECT_TRUE(对话().载入按钮.click());
    EXPECT_EQ(总控().玩家全局信息存储[0].jsmc, "翼");
    EXPECT_EQ(总控().当前可用流派[7], 7);
    // Loading passes through a transition; only after these seconds has the match screen taken
    // over from the lobby.
    run_game(*world, 3.1);
    EXPECT_FALSE(scene->lobby_screen.active);
    EXPECT_TRUE(scene->match_screen.takes_input);
}

// An arena fight runs on the same match object, so its beginning, its end and the save on leaving
// could each overwrite the waiting match.
TEST_F(Saves, ASavedMatchWaitsThroughAFightInTheArena)
{
    play_match();
    come_back();
    auto& match = 总控();
    match.新擂台数据调用->擂台自身数据 = match.新擂台数据调用->擂台对手数据 = ghost(1);
    match.擂台比赛模式 = 擂主赛;
    match.进入初始界面_设置初始界面(false, 1);
    run_game(*world, 1);
    Link<对局落幕>()->落幕();
    come_back();
    EXPECT_EQ(对话().碎片.战局.当前战斗回合数, 5);
}

// The hero on offer is saved as confirmed at stage 1, while the points change after the save. The
// resumed match must take the account's 1100 points, not the stored 1000, and still hand out the
// same hero.
TEST_F(Saves, AConfirmedHeroStaysConfirmed)
{
    play_match();
    总控().可以存档判定 = 1;
    总控().当前选人角色名称是 = {{"苍"}};
    come_back();
    scene->profile.积分变更(1100); // he buys back an escape
    对话().进入回忆碎片页面();
    run_game(*world, 1);
    对话().载入按钮.click();
    run_game(*world, 3.1);
    EXPECT_EQ(总控().玩家全局信息存储[0].jsjf, 1100);
    EXPECT_EQ(scene->staging.选人页面.alpha, 1);
    scene->staging.选人页面.玩家点击确定选择角色();
    EXPECT_EQ(总控().玩家全局信息存储[0].jsmc, "苍");
}

// The server is given another identifier than the one in this device's file, as if a match had
// begun on a second device. The next login has to drop the file.
TEST_F(Saves, AMatchThatWasReplacedElsewhereIsForgotten)
{
    play_match();
    存档().存档触发调用();
    EXPECT_TRUE(saved_match());
    const std::string set_apart = "0/" + std::to_string(总控().玩家登录账号ID) + "_ZD_save.es3";
    std::filesystem::create_directories(save_folder() + "/0");
    // This file has the same name and an identifier that does not fit either, but lies in another
    // server's folder, so the clean-up has to leave it alone.
    saves::write(set_apart, {{"可能的标识符", "[7]"}});
    总控().网络信息传递模块->更新存档标识符(54321);
    ASSERT_TRUE(reaches([&] { return 总控().网络信息传递模块->刚发送的信息内容.lx.empty(); }));
    begin();
    log_in();
    EXPECT_FALSE(saved_match());
    EXPECT_FALSE(scene->resume_button.active);
    EXPECT_EQ(存档().基础信息存读档->当前存档判定, 0);
    EXPECT_EQ(load_saved<List<int>>(set_apart, "可能的标识符"), (List<int>{7})) << "another server's match was overwritten";
}

// Two servers number their accounts independently, so the same account number turns up on both.
// Round 5 with volume -20 belongs to the first server, round 9 with volume 30 to the second, and
// each must return only there.
TEST_F(Saves, TheFilesOfEachServerAreItsOwn)
{
    // Does not log in: the callers do that, or register a new account first.
    const auto visit = [&](int port) {
        use_server(port);
        settings().set("guest", port == server.port() ? "off" : "on");
        begin();
    };
    const auto expect_match = [&](int round, int volume) {
        EXPECT_TRUE(scene->resume_button.active);
        EXPECT_EQ(对话().碎片.战局.当前战斗回合数, round);
        EXPECT_EQ(总控().设置按钮[设置项::音效音量], volume);
    };
    play_match();
    const int account = 总控().玩家登录账号ID;
    总控().设置按钮[设置项::音效音量] = -20;
    存档().存档触发调用();

    const std::string friends_folder = folder.path + "/friend";
    auto friends = std::make_unique<GameServer>(steady_server(friends_folder, 2));
    visit(friends->port());
    play_match();
    // The test rests on this: with different account numbers the file names would differ anyway
    // and prove nothing.
    EXPECT_EQ(总控().玩家登录账号ID, account);
    EXPECT_FALSE(scene->resume_button.active);
    EXPECT_EQ(总控().设置按钮[设置项::音效音量], 0);
    总控().当前战斗回合数 = 9;
    总控().设置按钮[设置项::音效音量] = 30;
    存档().存档触发调用();

    for (const char* guest : {"off", "on"}) { // the game's own server can also run by itself
        visit(server.port());
        settings().set("guest", guest);
        log_in();
        expect_match(5, -20);
    }

    // The old server must be gone before another one opens the same folder. The folder keeps its
    // accounts, while the port may change, so the files cannot be told apart by address.
    friends.reset();
    friends = std::make_unique<GameServer>(steady_server(friends_folder, 2));
    visit(friends->port()); // another one than before
    log_in();
    expect_match(9, 30);

    // Older versions kept all files in one place.
    const std::string friends_files = save_folder() + "/" + std::to_string(存档().服务器编号);
    using Copy = std::filesystem::copy_options;
    // Rebuilds the old layout: the second server's files overwrite those at the top, and their own
    // folder disappears.
    std::filesystem::copy(friends_files, save_folder(), Copy::recursive | Copy::overwrite_existing);
    std::filesystem::remove_all(friends_files);
    visit(server.port());
    log_in();
    EXPECT_FALSE(scene->resume_button.active);
    visit(friends->port());
    log_in();
    expect_match(9, 30);

    // Servers of older versions have no number.
    总控().设置按钮[设置项::音效音量] = 40;
    存档().存档触发调用();
    // Moves the files to the folder for number 0, where the login has to find them although the
    // server does have a number.
    std::filesystem::rename(friends_files, save_folder() + "/0");
    visit(friends->port());
    log_in();
    expect_match(9, 40);
}

// The match is saved with the guest setting on and must be offered with it off as well, while the
// foreign file at the top is neither offered nor changed.
TEST_F(Saves, AMatchIsOfferedAtHomeWhenItsServerFirstRanByItself)
{
    settings().set("guest", "on");
    play_match();
    总控().设置按钮[设置项::音效音量] = -20;
    存档().存档触发调用();
    // Older versions kept the matches of all servers in one place. This is one of another server.
    const std::string other_match = std::to_string(总控().玩家登录账号ID) + "_ZD_save.es3";
    saves::write(other_match, {{"可能的标识符", "[7]"}});
    for (const char* guest : {"off", "on"}) {
        settings().set("guest", guest);
        begin();
        log_in();
        EXPECT_TRUE(scene->resume_button.active) << guest;
        EXPECT_EQ(总控().设置按钮[设置项::音效音量], -20) << guest;
    }
    EXPECT_EQ(load_saved<List<int>>(other_match, "可能的标识符"), (List<int>{7}));
}

// Cuts the settings file to 10 bytes and saves one list empty. The match must still be offered,
// with the list back at its usual length instead of leaving later accesses out of range.
TEST_F(Saves, AMatchOutlivesDamageToItsSettingsAndToItsLists)
{
    play_match();
    const int 记录长度 = 总控().擂台赛数据记录.size();
    总控().擂台赛数据记录.clear();
    存档().存档触发调用();
    std::filesystem::resize_file(save_folder() + "/" + std::to_string(总控().玩家登录账号ID) + "VKR_SZ_save.es3", 10);
    begin();
    log_in();
    EXPECT_TRUE(scene->resume_button.active);
    EXPECT_EQ(对话().碎片.战局.当前战斗回合数, 5);
    EXPECT_EQ(对话().碎片.战局.擂台赛数据记录.size(), 记录长度);
}

TEST_F(Saves, AMatchThatGoesOnWhileNothingCanBeWrittenIsStillThereAfterwards)
{
    play_match();
    come_back();
    const std::string obstacle = match_file() + ".new"; // the file's next content would lie there
    // A directory under this name makes it impossible to write the new file, and so the save
    // fails.
    std::filesystem::create_directory(obstacle);
    // The server now knows a newer identifier than the file on disk, which could not follow. The
    // match must not be taken for a replaced one on that account.
    存档().更换标识符(); // the match goes on
    存档().存档触发调用();
    ASSERT_TRUE(reaches([&] { return 总控().网络信息传递模块->刚发送的信息内容.lx.empty(); }));
    std::filesystem::remove(obstacle);
    begin();
    log_in();
    EXPECT_TRUE(scene->resume_button.active);
}

// A save writes two files, and a kill can fall between them. Both mixtures of an old and a new
// file are laid out, and each must still give a match.
TEST_F(Saves, AMatchOutlivesAKillBetweenItsTwoFiles)
{
    play_match();
    const std::string settings_file = save_folder() + "/" + std::to_string(总控().玩家登录账号ID) + "VKR_SZ_save.es3";
    const std::string files[] = {match_file(), settings_file};
    const auto copy = [](const std::string& from, const std::string& to) {
        std::filesystem::copy_file(from, to, std::filesystem::copy_options::overwrite_existing);
    };
    for (int stage : {1, 2}) { // the match begins after the selection
        总控().可以存档判定 = stage;
        存档().更换标识符();
        存档().存档触发调用();
        // Keeps a copy of both files for each stage, with the stage as the last character of the
        // name.
        for (const std::string& file : files)
            copy(file, file + std::to_string(stage));
    }
    // With 0 the match file is new and the settings file old, so stage 2 is read; with 1 it is the
    // reverse, and stage 1 is read. The match file decides.
    for (int written : {0, 1}) {
        copy(files[written] + "2", files[written]);
        copy(files[1 - written] + "1", files[1 - written]);
        begin();
        log_in();
        EXPECT_TRUE(scene->resume_button.active) << written;
        EXPECT_EQ(对话().当前读取的碎片是阶段几, written == 0 ? 2 : 1);
    }
}

// Each damage puts a single number out of range in a file that can otherwise be read. Loading has
// to notice it before the number is used, and move the file aside rather than offer it.
TEST_F(Saves, AMatchWithANumberOutsideItsTableIsSetAside)
{
    using Match = VKR_角色属性总控;
    const std::function<void(Match&)> damages[] = {
        [](Match& match) { match.当前可用流派[3] = -9; },             // hung
        [](Match& match) { match.主机随机数 = -9; },                  // never came to an end
        [](Match& match) { match.装备or遗迹控制->当前商店等级 = 9; }, // crashed
        [](Match& match) { match.战况(0).出局排名第几 = 99; },        // was a victory
    };
    for (const auto& damage : damages) {
        begin();
        play_match();
        damage(总控());
        come_back();
        EXPECT_FALSE(scene->resume_button.active);
        EXPECT_FALSE(saved_match());
        // Returns true only if the file was there, and clears it away so that the next damage must
        // produce its own.
        EXPECT_TRUE(std::filesystem::remove(match_file() + ".damaged"));
    }
}

// Here the file itself is broken off after 10 bytes. Besides the message, the pet must stay at 0,
// so nothing of the damaged match may reach the lobby.
TEST_F(Saves, ThePlayerIsToldOfADamagedMatch)
{
    play_match();
    总控().当前战斗激活宠物 = 9; // there is none
    存档().存档触发调用();
    std::filesystem::resize_file(match_file(), 10);
    begin();
    log_in();
    EXPECT_FALSE(scene->resume_button.active);
    EXPECT_TRUE(reaches([&] { return scene->texts.提示书写.提示[0].提示内容.text == "保存的对局已损坏，不能继续。"; }));
    EXPECT_EQ(总控().当前战斗激活宠物, 0);
}

// The match is decided while the server is out of reach, so the result has to be kept on the
// device, delivered at the next login, shown once on the results page, and not booked again
// afterwards.
TEST_F(Saves, ADecidedMatchIsNeverPlayedOnAndItsResultCountsOnce)
{
    for (auto [place, hero] : {std::pair(8, "翼"), {1, "翼"}, {1, ""}}) { // the last one is of an older version
        begin();
        play_match();
        auto& match = 总控();
        match.玩家全局信息存储[0].jsmc = hero;
        // Read anew in each round of the loop, because the result before has already changed the
        // account's points.
        const int points = match.本局帐号信息.jf;
        lose_server();
        match.战况(0).出局排名第几 = place;
        match.战况(0).当前玩家生命值 = place == 1 ? 20 : 0;
        match.游戏本局玩家积分 = 3000; // as the match began
        match.胜利调用传递数据使用(place);
        EXPECT_EQ(match.玩家全局信息存储[0].jsjf, points) << "the results page counts from there";
        match.玩家全局信息存储[0].jsjf -= 100; // he buys back an escape on another device
        world->run(5);
        存档().存档触发调用(); // the player gives up waiting
        come_back_to_server();
        EXPECT_FALSE(scene->resume_button.active);
        auto& pages = scene->staging;
        结束画面& page = place == 1 ? static_cast<结束画面&>(pages.游戏胜利) : pages.游戏失败;
        ASSERT_TRUE(reaches([&] { return bool(page.画面.active); })) << place;
        EXPECT_EQ(总控().玩家全局信息存储[0].jsjf, points);
        EXPECT_EQ(page.名次.text, 名次文字(place));
        EXPECT_FALSE(page.查看战斗按钮.active) << "there is no fight behind the lobby";
        EXPECT_FALSE(saved_match());
        // The first login after the results page could still deliver the result a second time; two
        // of them show that the points stay put.
        for (int login = 0; login < 2; ++login) {
            begin();
            log_in();
            // First place brings 200 and eighth costs 10, so 1000 points would become 1200 or 990,
            // however often the player logs in.
            EXPECT_EQ(总控().本局帐号信息.jf - points, place == 1 ? 200 : -10);
            EXPECT_FALSE(saved_match());
        }
    }
}

// With the day's login not yet marked, the same dialog is left by either button: back to the
// lobby, where the reward must come, or into the match, where it must not.
TEST_F(Saves, TheDaysRewardComesInTheLobbyAndNotOverAResumedMatch)
{
    for (bool goes_on : {false, true}) {
        begin();
        play_match();
        come_back();
        总控().本局帐号信息.mrdl = 0;
        对话().进入回忆碎片页面();
        run_game(*world, 1);
        EXPECT_TRUE((goes_on ? 对话().载入按钮 : 对话().返回按钮).click());
        bool has_come = false;
        // Looks 50 times at steps of 0.1 seconds, so that a reward seen only briefly within these
        // 5 seconds is noticed too.
        for (int moment = 0; moment < 50; ++moment) {
            run_game(*world, 0.1);
            has_come = has_come || scene->lobby.每日登陆奖励.visible();
        }
        EXPECT_EQ(has_come, !goes_on);
    }
}

// Resuming on a dead line must not use up the saved match, nor may the save that follows spoil it.
// This holds for the selection and for the match itself.
TEST_F(Saves, AMatchOutlivesAResumeThatTheServerNeverHeardOf)
{
    for (int stage : {1, 2}) {
        begin();
        play_match();
        总控().可以存档判定 = stage;
        总控().当前选人角色名称是 = {{"翼", "苍", "伶"}};
        come_back();
        lose_server();
        对话().载入存档信息();
        world->run(8);
        存档().存档触发调用();
        come_back_to_server();
        EXPECT_TRUE(saved_match()) << stage;
        EXPECT_TRUE(scene->resume_button.active) << stage;
    }
}

TEST_F(Saves, TheLobbyIsNoMatch)
{
    register_account("player1", "secret1");
    存档().存档触发调用();
    EXPECT_FALSE(saved_match());
}

// The three saves differ only in the kind of match. The last one, offline and ordinary, does write
// a file, which shows that the kind held back the first two.
TEST_F(Saves, ArenaAndOnlineMatchesAreNotSaved)
{
    play_match();
    总控().擂台比赛模式 = 擂主赛;
    存档().存档触发调用();
    EXPECT_FALSE(saved_match());
    总控().擂台比赛模式 = 普通对局;
    总控().联网对战判定 = 房间客机;
    存档().存档触发调用();
    EXPECT_FALSE(saved_match());
    总控().联网对战判定 = 离线;
    存档().存档触发调用();
    EXPECT_TRUE(saved_match());
}

TEST_F(Saves, GivingUpARankedMatchIsAnEscape)
{
    play_match();
    // False is the ranked case here: giving up then costs an escape, while the unranked test sets
    // true and expects none.
    总控().匹配模式 = false;
    come_back();
    int escapes = 总控().玩家当前逃跑次数;
    对话().进入回忆碎片页面();
    run_game(*world, 1);
    EXPECT_TRUE(对话().放弃按钮.click());
    EXPECT_TRUE(saved_match()) << "it asks first";
    EXPECT_TRUE(对话().确认放弃按钮.click());
    EXPECT_EQ(总控().玩家当前逃跑次数, escapes + 1);
    // The file goes only after a while, unlike the screen's answer to the click, hence the wait;
    // on a dead line it has to stay.
    EXPECT_TRUE(reaches([&] { return !saved_match(); }));
    EXPECT_FALSE(scene->resume_button.active);
    run_game(*world, 1);
    EXPECT_TRUE(scene->lobby.常规导航.takes_input);
    begin();
    log_in();
    EXPECT_EQ(总控().本局帐号信息.tpcs, escapes + 1);
}

// The same clicks as for an escape, but the server cannot confirm them. The match must then be
// offered again, at its old round 5.
TEST_F(Saves, AMatchGivenUpOnADeadLineIsNotGone)
{
    play_match();
    总控().匹配模式 = false;
    come_back();
    lose_server();
    对话().进入回忆碎片页面();
    world->run(1);
    EXPECT_TRUE(对话().放弃按钮.click());
    EXPECT_TRUE(对话().确认放弃按钮.click());
    world->run(5);
    存档().存档触发调用(); // the player closes the game
    come_back_to_server();
    EXPECT_TRUE(scene->resume_button.active);
    EXPECT_EQ(对话().碎片.战局.当前战斗回合数, 5);
}

TEST_F(Saves, AnUnrankedMatchGoesWithoutAWarning)
{
    play_match(2);
    总控().匹配模式 = true;
    come_back();
    EXPECT_NE(对话().碎片存储内容.text.find("\n裁判：\n"), std::string::npos) << "a referee without rules of his own";
    int escapes = 总控().玩家当前逃跑次数;
    // No confirmation is clicked: for an unranked match this one call removes the file at once.
    对话().扣分提示();
    EXPECT_FALSE(saved_match());
    EXPECT_EQ(总控().玩家当前逃跑次数, escapes);
}

// The empty third name hides its card, and the remaining three close the gap: spaced 500 apart
// around the middle, they stand at -500, 0 and 500.
TEST_F(Saves, ASelectionShowsTheHeroesThatWereOffered)
{
    play_match();
    总控().可以存档判定 = 1;
    总控().当前选人角色名称是 = {{"翼", "苍", "", "伶"}};
    come_back();
    EXPECT_TRUE(对话().一阶段几亿碎片显示.active);
    auto& cards = 对话().一阶四个卡牌设置;
    EXPECT_FALSE(cards[2].active);
    EXPECT_EQ(cards[0].position.x, -500);
    EXPECT_EQ(cards[1].position.x, 0);
    EXPECT_EQ(cards[3].position.x, 500);
}

// The second account saves its own settings in between. Logging in as the first one must bring its
// values back and also apply them, which is why the program's frame rate and the sound volume in
// use are checked.
TEST_F(Saves, SettingsBelongToTheirAccount)
{
    register_account("player1", "secret1");
    int first = 总控().玩家登录账号ID;
    总控().设置按钮 = {{0, 1, -50}};
    存档().存档触发调用();
    begin();
    ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
    register_account("player2", "secret2");
    EXPECT_EQ(总控().设置按钮[设置项::音效音量], 0);
    存档().存档触发调用();
    begin();
    ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
    scene->login.点击主页面任意按钮进入游戏();
    窗口().输入账号.text = "player1";
    窗口().输入密码.text = "secret1";
    窗口().点击进入游戏();
    ASSERT_TRUE(reaches([&] { return 总控().玩家登录账号ID == first; }));
    EXPECT_EQ(program().frame_rate, 30);
    EXPECT_EQ(调用脚本::音效声音大小, 0);
}

} // namespace
