/*
 * Follows a player through the first hour, in both languages: registering and logging in, the
 * guide's tips in the lobby and the first match, resuming a match that was left, the help pages
 * and the settings. The fixture supplies the steps that the tests share. Its hear() is the core of
 * the guided ones: it waits until the guide takes input, checks what she points at and presses on,
 * so the calls have to follow the order of her tips. Tests about coming back call start(), log in
 * again and then choose the language anew.
 */
#include "engine/program.h"
#include "engine/settings.h"
#include "engine/store.h"
#include "engine/text_messages.h"
#include "tests/tour/inspection.h"
#include "tests/tour/tour.h"
#include "ui_text/settings/stored_settings.h"

#include <fmt/core.h>

namespace {

constexpr double guard = 1.7; // the guide takes no press sooner

// The position is taken as the frame's middle, so a point is inside if it lies less than half the
// scaled size away on both axes. A frame 200 wide at scale 0.5 reaches 50 to either side; its edge
// is outside.
bool holds(const engine::Node& frame, engine::Vec2 point)
{
    return std::abs(point.x - frame.position.x) < frame.size.x * frame.scale.x / 2
        && std::abs(point.y - frame.position.y) < frame.size.y * frame.scale.y / 2;
}

// The accessors ask scene() anew at each call and keep no reference, so a test can use them before
// and after a start().
class FirstHourTour : public Tour {
protected:
    VKR_新登陆窗口& dialog() { return scene().login.新的登陆设计; }
    VKR_UI提示模块控制& guide() { return scene().texts.新手提示; }
    void speak() { scene().texts.翻译共用.玩家选择调整语言(GetParam()); } // every login brings the account's own language

    // Fits where a press on the front page brings up the dialog. After a login with the store's
    // account the same press leads straight into the lobby.
    void open_dialog()
    {
        start();
        speak();
        press(scene().login.进入游戏页面);
    }
    // Needs the open dialog. The text is wheeled down to its end before the button that agrees is
    // pressed.
    void agree()
    {
        press(dialog().用户协议按钮);
        hand().wheel(dialog().判断滚轮, -100);
        press(dialog().显示同意按钮);
    }
    void register_as(const std::string& account, const std::string& password = "secret1")
    {
        press(dialog().账号注册按钮);
        type(dialog().账号注册, account);
        type(dialog().密码注册, password);
        press(dialog().注册登陆按钮, 0.5);
    }
    // The look comes after the press so that options() describes the opened menu. The first entry
    // is taken, so an account must have been saved before.
    void choose_saved_account()
    {
        press(scene().login.账号下拉菜单);
        hand().look();
        hand().press_at(hand().view().options().at(0).middle());
    }
    // Ends with the invitation to the lesson on the screen and unanswered. A press on it starts
    // the lesson; a press on the ready button goes on without.
    void enter_first_match()
    {
        log_in([](账号信息& account) { account.jf = 1000; });
        play_until([&] { return bool(match().新手教程UI展示.active); });
        wait(4);
    }

    // Takes the middle of what was really painted, mapped to the screen, and not the node's own
    // position, which is relative to its parent. The node has to be painted, since its first item
    // is used.
    engine::Vec2 drawn_at(const engine::Node& node)
    {
        const window::Item first = painted(node)[0];
        return first.stamp->extents[0].mapped(first.place).middle();
    }

    // Waits for the guide to speak, looks at what she shows, and presses on. `subject` has to lie in her frame.
    void hear(const std::string& name, const engine::Node* subject = nullptr)
    {
        wait_until([&] { return guide().takes_input; }, 120);
        // The guard runs from the moment she takes input. A press before its end would be lost,
        // and the next hear() would meet the same tip again.
        wait(guard);
        stop(name, guide());
        if (subject) {
            const engine::Node& frame = guide().提示位置及范围;
            EXPECT_TRUE(frame.active && holds(frame, drawn_at(*subject))) << name;
            EXPECT_FALSE(holds(guide().讲解位置, drawn_at(*subject))) << name;
        }
        // Some tips bring a button of their own, and then the press has to go there; otherwise
        // anywhere on the guide will do.
        press(guide().卡牌按钮button.active ? guide().卡牌按钮button : guide(), 0.2);
    }
    void close_rules()
    {
        wait(3);
        hand().press(scene().texts.裁判简介.关闭按钮);
        wait(1);
    }
    void play_until_guide()
    {
        play_until([&] { return guide().takes_input; });
    }
};

// GoogleTest ties parameters to the fixture's name, so the instances of Tour don't serve this
// class and it needs its own.
INSTANTIATE_TEST_SUITE_P(In, FirstHourTour, testing::Values(0, 1), language_name);

TEST_P(FirstHourTour, ANewcomerRegistersHearsTheStoryAndIsLedToTheHeroes)
{
    start();
    speak();
    stop("front page", scene().login.进入游戏页面);
    hand().press_at({-1850, 0}); // anywhere
    wait(1);
    stop("login", dialog().取消按钮);
    press(dialog().用户协议按钮);
    stop("agreement", dialog().拒绝按钮);
    press(dialog().拒绝按钮);
    agree();
    press(dialog().账号注册按钮);
    stop("registration", dialog().返回按钮);
    press(dialog().返回按钮);
    register_as("newcomer");
    speak();

    auto& naming = scene().texts.首次改名;
    auto& story = naming.剧情开始介绍;
    for (int line = 0; line < 9; ++line) {
        wait(2.2);
        stop("prologue " + std::to_string(line), story.跳过按钮隐藏);
        press(story.遮挡页面按钮关闭控制, 0);
    }
    wait(2);
    stop("naming", naming.确认按钮);
    // The line break has to be dropped, and the 1 typed after Enter must not reach the name, which
    // stays at two characters.
    hand().pointer().type("阿\n满"); // a dialog's lone field has the keys, and it has one line
    hand().pointer().enter();
    hand().pointer().type("1"); // before the answer is there
    wait(1);
    EXPECT_EQ(match().游戏本局玩家名称, "阿满");

    hear("tip lessons", &scene().lobby.小课堂按钮);
    hear("tip start", &scene().lobby.匹配排位选择.开始按钮);
    play_until_guide();
    hear("tip road");
    play_until_guide();
    hear("tip heroes", &scene().staging.选人页面.角色模块[1]);
    EXPECT_EQ(engine::time_scale(), 1);
}

TEST_P(FirstHourTour, WhoIsFasterThanATipOfTheLobbyGoesOnWithoutIt)
{
    log_in([](账号信息& account) { account.jf = 1000; });
    // The two languages start from different last tips, so between them both of the next ones are
    // outrun.
    guide().当前主页面内容 = english() ? "首次进入排位" : "排位提示"; // the last one heard: the heroes' or the road's is next
    auto& heroes = scene().staging.选人页面;
    // Without a wait the player has left the page before its tip can open. It must not turn up
    // later over the heroes or the match.
    press(scene().lobby.匹配排位选择.开始按钮, 0);
    press(scene().lobby.赛季路程.战斗button, 0);
    press(heroes.角色模块[0], 0.1);
    press(heroes.选择按钮);
    EXPECT_FALSE(guide().takes_input);
}

TEST_P(FirstHourTour, ATakenAccountIsCalledSoAndASkippedNameIsNotAskedForAfterAMatchHasBegun)
{
    open_dialog();
    agree();
    register_as("newcomer");
    press(scene().texts.首次改名.剧情开始介绍.跳过按钮隐藏);
    press(scene().texts.首次改名.跳过按钮);
    play_until([&] { return bool(match().新手教程UI展示.active); });

    open_dialog();
    stop("remembered login", dialog().取消按钮);
    // The wrong password is tried in a registration and then in a login. Both must fail without
    // replacing the saved one, which the last dialog has to show again.
    register_as("newcomer", "another1");
    EXPECT_EQ(dialog().注册提示窗口text.text, english() ? "That account exists already." : "注册失败，存在重复账号。");
    press(dialog().返回按钮);
    type(dialog().输入密码, "another1");
    press(dialog().进入游戏按钮, 4);
    EXPECT_EQ(match().玩家登录账号ID, 0);
    choose_saved_account();
    EXPECT_NE(dialog().输入密码.text, "another1") << "its own password comes back";
    // Another name is typed first, so that the choice from the menu has to put the right one back.
    type(dialog().输入账号, "somebody");
    choose_saved_account();
    enter(dialog().输入密码);
    wait(3);
    EXPECT_NE(match().玩家登录账号ID, 0);
    EXPECT_FALSE(scene().texts.首次改名.active);
    open_dialog();
    EXPECT_EQ(dialog().输入密码.text, "secret1");
}

TEST_P(FirstHourTour, TheGamesOwnServerShowsThePhoneCode)
{
    // Has to be set before the program starts; the server then hands its code to the game, which
    // shows it as a text message.
    server_options.send_code = [](const std::string&, const std::string& code) { engine::deliver_text_message(code); };
    // The first round creates the account and has to agree to the terms; the second logs in with
    // the same number and is not asked again.
    for (const bool first : {true, false}) {
        open_dialog();
        if (first)
            agree();
        press(dialog().手机注册按钮);
        // The blanks around the number have to be cut off: the account is compared without them
        // below.
        type(dialog().手机输入账号, " 13800000000 ");
        type(dialog().手机输入验证码, "123456"); // asked for before the game was closed
        press(dialog().手机登陆按钮);
        EXPECT_EQ(match().当前登陆账号, "");
        press(dialog().获取验证码按钮, 0);
        wait_until([&] { return !dialog().短信.text.empty(); }, 300);
        stop("phone login", dialog().返回按钮);
        const std::string message = engine::without_tags(dialog().短信.text);
        // The code is the last six characters of the message, once its markup is gone.
        type(dialog().手机输入验证码, message.substr(message.size() - 6));
        enter(dialog().手机输入账号);
        EXPECT_NE(match().玩家登录账号ID, 0);
        EXPECT_EQ(match().当前登陆账号, "13800000000") << "the game logs in with it after each match";
    }
    open_dialog();
    type(dialog().输入账号, "somebody");
    choose_saved_account();
    press(dialog().进入游戏按钮, 4);
    EXPECT_NE(match().玩家登录账号ID, 0) << "with the password of the second login";
}

TEST_P(FirstHourTour, TheStoresAccountLogsInAndOutAndARefusalBringsTheDialogBack)
{
    // Set before the login, so that the lobby shows its news mark until the community button is
    // pressed.
    engine::store().notifications = "3";
    open_dialog();
    agree();
    press(dialog().taptap按钮, 3);
    press(scene().texts.首次改名.剧情开始介绍.跳过按钮隐藏);
    press(scene().texts.首次改名.跳过按钮);
    hear("store tip lessons");
    hear("store tip start");
    EXPECT_TRUE(scene().community_news.visible());
    press(scene().lobby.社区按钮);
    EXPECT_FALSE(scene().community_news.active);

    engine::store() = {}; // the program has ended
    start();
    speak();
    stop("front page with a store account", scene().login.注销taptap账号提示);
    press(scene().login.进入游戏页面, 3);
    EXPECT_NE(match().玩家登录账号ID, 0) << "one press leads into the lobby";

    start();
    // A changed password makes the server refuse the store's account. It is put back as soon as
    // the refusal shows, because the store logs in once more further down.
    engine::settings().set("store-password", "another");
    press(scene().login.进入游戏页面, 0);
    wait_until([&] { return bool(dialog().注册提示窗口.active); }, 300);
    engine::settings().set("store-password", "");
    wait(1);
    stop("store account refused", dialog().取消按钮);
    press(dialog().取消按钮);
    press(scene().login.注销taptap账号提示);
    EXPECT_FALSE(engine::store().current_account());

    press(scene().login.进入游戏页面);
    agree();
    register_as("newcomer");
    engine::store().log_in([](auto...) {}); // on another server
    open_dialog();
    EXPECT_EQ(dialog().输入账号.text, "newcomer");
    // The mistyped password must neither hinder the store's login nor be saved: the last line
    // finds the right one again.
    type(dialog().输入密码, "mistyped");
    press(dialog().taptap按钮, 3);
    EXPECT_NE(match().玩家登录账号ID, 0);
    start();
    press(scene().login.注销taptap账号提示);
    press(scene().login.进入游戏页面);
    EXPECT_EQ(dialog().输入密码.text, "secret1");
}

TEST_P(FirstHourTour, WaitingAndErrorsLieOverTheLoginDialog)
{
    open_dialog();
    auto& error = scene().net.重要错误返回调用;
    error.返回服务器错误(服务器连接失败); // it leaves nothing to press
    wait(1);
    EXPECT_TRUE(error.退出提示.visible());
    EXPECT_EQ(inspect(hand().look()), std::vector<std::string>{});
    error.返回服务器错误(禁止登录);
    wait(1);
    stop("longest network error", error.确认按钮);
    error.返回服务器错误(error.未连接);
    wait(1);
    stop("network error", error.确认按钮);
    press(error.确认按钮);
    auto& waiting = scene().net.信息第一时间未收到开启重连模式;
    // The setting is on for this one call, which has to pick up the address at once; the text is
    // read 6 seconds later, when the setting is empty again.
    engine::settings().set("guest", "on");
    waiting.延迟等待服务器信息();
    engine::settings().set("guest", "");
    wait(6);
    EXPECT_TRUE(waiting.服务器地址.text.ends_with(":" + std::to_string(port())));
    stop("waiting", waiting.从新发送按钮);
    EXPECT_FALSE(hand().spot_of(dialog().取消按钮));
}

TEST_P(FirstHourTour, AnErrorsButtonDoesWhatHelpsAgainstIt)
{
    using Wish = engine::Program::Wish;
    start();
    auto& error = scene().net.重要错误返回调用;
    engine::store().update_accepted = false;
    for (auto [code, wish] :
        {std::pair<int, Wish>(error.未知错误, Wish::restart), {别处登录, Wish::quit}, {error.版本过旧, Wish::quit}}) {
        // Reset before each case, or the wish to quit left by one error would let the next pass
        // without a press that works.
        engine::program().wish = Wish::run;
        error.返回服务器错误(code);
        wait(1);
        press(error.确认按钮);
        EXPECT_EQ(engine::program().wish, wish) << code;
    }
}

TEST_P(FirstHourTour, TheLessonLeadsThroughTheFirstMatchIntoTheSecond)
{
    enter_first_match();
    auto& shop = scene().cards.发牌总控;
    auto& card = shop.卡片展开控制.四张卡牌控制[0];
    stop("invitation", match().新手教程UI展示);
    press(match().新手教程UI展示, 0);
    hear("lesson 00", &card);
    hear("lesson 01", &shop.金币模块开关);
    hear("lesson 02", &card);
    EXPECT_TRUE(card.已售馨判定);
    hear("lesson 03");
    hear("lesson 04", &scene().ready_button);

    const engine::Node *offer = &scene().items.商人.装备遗迹单项控制[1],
                       *standings = &scene().hud.角色匹配栏总控制.简化版角色头像控制[3];
    auto& buttons = scene().match_buttons;
    // Pairs a tip's number with the thing that must lie in her frame; null means that nothing is
    // checked. The numbers have gaps, and the order is that in which she speaks.
    const std::pair<int, const engine::Node*> steps[] = {{6, &scene().hud.右下角角色信息控制},
        {7, &scene().arenas[0].clock.小鸡倒计时}, {8, &scene().fighter(1).角色_spine动画}, {9, standings}, {11, &shop.刷新按钮},
        {12, &shop.随机按钮}, {13, &shop.锁定按钮}, {15, offer}, {17, &scene().items.商人.商人名称}, {18, &buttons.statistics},
        {19, standings}, {20, &buttons.codex}, {21, &buttons.statistics}, {22, &buttons.hints}, {24, nullptr}};
    auto& hero = scene().hud.右下角角色信息控制;
    // These three tips don't come by themselves: step 11 follows when the player opens a page
    // after the fight of round 1, step 15 after round 2, step 17 after round 4. Where two pages
    // will do, each language tries another.
    const std::map<int, std::pair<int, engine::Node*>> tips_after_round{{11, {1, english() ? &hero.命轮 : &buttons.statistics}},
        {15, {2, english() ? &buttons.codex : &hero.底板}}, {17, {4, &buttons.chat}}};
    for (auto [step, subject] : steps) {
        if (auto after = tips_after_round.find(step); after != tips_after_round.end()) {
            const auto [round, page] = after->second;
            play_until([&] { return match().当前战斗回合数 == round; }); // and then reads and waits, as a newcomer would
            wait_until([&] { return !match().战斗中判定; }, 120);
            press(*page);
        } else {
            play_until_guide();
        }
        wait_until([&] { return guide().takes_input; }, 120);
        // The guide's counter is one ahead of the tip's number. A wrong one ends the test here,
        // since the later steps would all be compared with the wrong subject.
        ASSERT_EQ(guide().当前是提示几模块, step + 1);
        wait(0.5);
        EXPECT_FALSE(engine::tweening(hero.被动技能)) << "it glides over the match";
        EXPECT_TRUE(!subject || scene().texts.提示书写.当前场合() != 提示场合::页面) << "a page lies under tip " << step;
        hear(fmt::format("lesson {:02}", step), subject);
        EXPECT_TRUE(step != 8 || shop.卡片展开控制.隐藏) << "the statistics cover the fighters";
        // Gives the check at step 8 something to do: the raised row has to be folded away again by
        // then.
        if (step == 6)
            shop.卡片展开控制.显示卡牌获取显示(); // as if the stall had been raised just before the tips
        if (step == 9)
            press(shop.卡片展开控制.右侧数据显示按钮控制); // and it stays open
    }
    EXPECT_EQ(engine::time_scale(), 1);
    // Plays the first match to its end and begins another, which has to run without the lesson.
    play_until([&] { return hand().spot_of(scene().lobby.匹配排位选择.开始按钮).has_value(); });
    play_rounds(0);
}

TEST_P(FirstHourTour, WhoIsFasterThanATipGetsItsButtonsWithoutIt)
{
    enter_first_match();
    press(match().新手教程UI展示, 0);
    // The tips up to the one before the refresh button. The first fight has to be started between
    // 4 and 6, where the guide falls silent.
    for (int step : {0, 1, 2, 3, 4, 6, 7, 8, 9}) {
        if (step == 6)
            press(scene().ready_button);
        hear(fmt::format("lesson {:02}", step));
    }
    const engine::Node& refresh = *scene().texts.显示关闭总控.非鼠鼠模式刷新模块;
    wait_until([&] { return !match().战斗中判定; }, 120);
    EXPECT_FALSE(refresh.active);
    // Starts the next fight before the tip that would bring the button. The button must then
    // appear by itself, and the tip must stay away.
    press(scene().ready_button, 0);
    wait_until([&] { return bool(refresh.active); }, 5);
    EXPECT_FALSE(guide().takes_input);
}

TEST_P(FirstHourTour, TheLessonPointsAtTheGoldWhereItIsSpent)
{
    enter_first_match();
    auto& shop = scene().cards.发牌总控;
    auto& card = shop.卡片展开控制.四张卡牌控制[0];
    // Takes away exactly what the player has, which leaves 0. The third tip can't end in a
    // purchase, so she points at the gold before she goes on to the ready button.
    shop.刷新金币和利息(-shop.玩家金币(), false);
    press(match().新手教程UI展示, 0);
    for (int step = 0; step < 3; ++step)
        hear(fmt::format("lesson {:02} without gold", step));
    EXPECT_FALSE(card.已售馨判定);
    hear("lesson without a card", &shop.金币模块开关);
    hear("lesson 04", &scene().ready_button);
}

TEST_P(FirstHourTour, ADoubleClickSkipsNothingOfTheLesson)
{
    enter_first_match();
    press(match().新手教程UI展示, 0);
    // After the guard the first click takes the tip, and the second falls within the guard of the
    // next one. The counter may therefore rise by just one a round, from 1 to 5.
    for (int step = 1; step <= 5; ++step) {
        EXPECT_EQ(guide().当前是提示几模块, step);
        wait(guard);
        double_click(drawn_at(scene().cards.发牌总控.卡片展开控制.四张卡牌控制[0]));
    }
}

TEST_P(FirstHourTour, TheGuideConsolesWhoLosesTheFirstMatch)
{
    enter_first_match();
    play_rounds(5); // past the lesson's last tip
    match().战况(0).当前玩家生命值 = 1;
    // The condition also acts: whenever the clock runs and the own fighter still stands, it is
    // struck down. With 1 life left a lost fight puts the player out, and the final place becomes
    // greater than 0.
    play_until([&] {
        if (auto& own = scene().fighter(0); scene().arenas[0].clock.开始计时 && !own.角色阵亡判定)
            own.倒计时结束强制失败方阵亡();
        return match().战况(0).出局排名第几 > 0;
    });
    wait_until([&] { return guide().takes_input; });
    EXPECT_FALSE(guide().胜利提示);
    hear("lesson 24 after a defeat");
    EXPECT_EQ(engine::time_scale(), 1);
    wait(6);
    stop("first defeat", scene().staging.游戏失败.返回按钮);
}

TEST_P(FirstHourTour, WhoFightsWithoutTheLessonGetsTheWholeHudAlsoAfterAResume)
{
    log_in([](账号信息& account) { account.jf = 1000; });
    scene().texts.显示关闭总控.设置显示状态初始(); // as the lobby's tips leave it
    play_until([&] { return bool(match().新手教程UI展示.active); });
    wait(4);
    stop("before the first fight", scene().match_buttons.hints);
    EXPECT_TRUE(scene().hud.右下角角色信息控制.visible());
    press(scene().ready_button);
    EXPECT_FALSE(match().新手教程UI展示.active);
    play_rounds(1);

    start();
    log_in_again();
    speak();
    press(scene().resume_button, 2);
    auto& resume = scene().resume_dialog;
    stop("resume", resume.返回按钮);
    // Giving up is asked for and taken back, so the match must still be there to load.
    press(resume.放弃按钮);
    stop("give up", resume.取消放弃按钮);
    press(resume.取消放弃按钮);
    press(resume.载入按钮, 6);
    EXPECT_TRUE(match().新手教程判定);
    EXPECT_FALSE(match().新手教程UI展示.active);

    press(scene().cards.发牌总控.卡片展开控制.右侧数据显示按钮控制); // the last fight can still be looked at
    EXPECT_EQ(scene().hud.统计面板01.玩家名称.text, match().玩家全局信息存储[0].wjmc);
    EXPECT_NE(scene().hud.统计面板01.伤害总统计.text, "");
    auto& board = scene().hud.统计面板总控制;
    press(scene().match_buttons.statistics);
    press(board.按钮几image[2]);
    EXPECT_FALSE(board.历史信息内容控制.创建位置.content.children.empty());
    stop("log after a resume", board.关闭按钮);
}

TEST_P(FirstHourTour, AMerchantOfTheFirstMatchWaitsThroughAResume)
{
    enter_first_match();
    scene().ready_button.active = true; // without the lesson
    press(scene().ready_button);
    // The program ends while the merchant waits for a choice. After the resume he or his offers
    // must be within reach again.
    play_until([&] { return match().当前战斗回合数 == 2 && scene().items.商人.等待选择; });
    start();
    log_in_again();
    speak();
    press(scene().resume_button, 2);
    press(scene().resume_dialog.载入按钮, 8);
    auto& merchant = scene().items.商人;
    EXPECT_TRUE(hand().spot_of(merchant.商人图片) || hand().spot_of(merchant.装备遗迹单项控制[0]));
    EXPECT_FALSE(hand().spot_of(scene().ready_button)) << "the relic would be lost";
}

TEST_P(FirstHourTour, AHeroPickThatWasLeftIsOfferedAgain)
{
    log_in();
    // Asks for the scene each time it runs, so it serves on both sides of the restart.
    auto can_pick = [&] { return hand().spot_of(scene().staging.选人页面.角色模块[0]).has_value(); };
    play_until(can_pick);
    wait(2);
    start();
    log_in_again();
    speak();
    press(scene().resume_button, 2);
    stop("resume pick", scene().resume_dialog.返回按钮);
    press(scene().resume_dialog.载入按钮, 6);
    EXPECT_TRUE(can_pick());
}

TEST_P(FirstHourTour, EveryHelpTopicLeadsBackToTheMatch)
{
    log_in();
    begin_match();
    close_rules();
    auto& hints = scene().texts.提示线;
    auto& lecture = scene().texts.详细讲台;
    press(scene().match_buttons.hints);
    stop("hints", hints.提示按钮1);
    EXPECT_TRUE(holds(hints.提示标记[hints.淘汰], drawn_at(scene().hud.角色匹配栏总控制.简化版角色头像控制[0])));
    // One turn more than there are marks: the last presses the second button instead. The schools'
    // page gets 9 rather than 1.5 to finish what it shows.
    for (int mark = 0; mark <= hints.标记数; ++mark) {
        press(mark < hints.标记数 ? hints.提示标记[mark] : hints.提示按钮2, mark == hints.流派 ? 9 : 1.5);
        stop("help " + std::to_string(mark), lecture.关闭按钮);
        press(lecture.关闭按钮);
    }
    EXPECT_EQ(lecture.角色等级提升.text, "5");
    press(hints.提示按钮1);
    EXPECT_EQ(engine::time_scale(), 1);

    press(scene().ready_button, 9);
    press(scene().match_buttons.hints);
    stop("hints in a fight", hints.提示按钮1);
    EXPECT_FALSE(hints.提示标记[hints.卡牌].active);
}

TEST_P(FirstHourTour, UnderTheMouseTheRefreshHintExplainsHisEnergy)
{
    log_in();
    begin_match(鼠裁判);
    close_rules();
    auto& hints = scene().texts.提示线;
    press(scene().match_buttons.hints);
    stop("hints under the mouse", hints.提示按钮1);
    press(hints.提示标记[hints.刷新]);
    EXPECT_TRUE(scene().texts.详细讲台.鼠模式刷新卡介绍展示.visible());
}

TEST_P(FirstHourTour, ALectureOpensAgainWhileItFades)
{
    log_in();
    begin_match();
    close_rules();
    auto& hints = scene().texts.提示线;
    auto& lecture = scene().texts.详细讲台;
    press(scene().match_buttons.hints);
    engine::time_scale() = 1; // as in a room
    press(hints.提示标记[hints.金币]);
    // The presses follow without a pause, so the lecture is opened again while it still fades. The
    // old fade must not close the new page.
    press(lecture.关闭按钮, 0);
    press(hints.提示按钮1, 0);
    press(scene().match_buttons.hints, 0);
    press(hints.提示标记[hints.金币]);
    stop("lecture opened again", lecture.关闭按钮);
}

TEST_P(FirstHourTour, MusicThatIsMutedWhileItFadesStaysSilent)
{
    log_in();
    auto& music = scene().places.镜头控制切换.背景音乐;
    press(tab(shop_tab), 3);
    // Moves the slider once while the old music fades out and once while the new one fades in.
    // After 2 seconds the fade is over and must not have raised the volume from 0.
    for (double fading : {0.1, 0.6}) { // out, and in again
        press(tab(settings_tab), fading);
        EXPECT_TRUE(engine::tweening(music));
        ASSERT_TRUE(hand().drag(scene().texts.界面设置.背景音效调整, {-1900, 0}));
        wait(2);
        EXPECT_EQ(music.volume, 0);
        ASSERT_TRUE(hand().drag(scene().texts.界面设置.背景音效调整, {1900, 0}));
        press(tab(shop_tab), 3);
        EXPECT_EQ(music.volume, 1);
    }
    press(tab(home_tab));
    begin_match();
    close_rules();
    press(scene().ready_button, 0);
    wait_until([&] { return engine::tweening(music); });
    press(scene().match_buttons.settings, 0.1);
    ASSERT_TRUE(hand().drag(scene().texts.战斗设置.背景音效调整, {-1900, 0}));
    wait(3);
    EXPECT_EQ(music.volume, 0);
}

TEST_P(FirstHourTour, TheBattleSettingsHoldThroughAFight)
{
    log_in();
    begin_match();
    close_rules();
    auto& panel = scene().texts.战斗设置;
    auto& schools = scene().attributes.流派控制总控.当前流派控制显示[0];
    press(scene().match_buttons.settings);
    stop("battle settings", panel.关闭按钮);
    press(panel.简化字体);
    EXPECT_TRUE(match().简化模式);
    stop("simplified", panel.关闭按钮);
    // The relic's left edge, its middle less half its width, has to stay on the screen in the
    // simplified layout.
    const engine::Node& relic = scene().cards.发牌总控.卡片展开控制.遗物位置.栏位[0];
    EXPECT_GT(drawn_at(relic).x - relic.size.x / 2, engine::screen.low.x);
    press(panel.关闭按钮);
    stop("simplified shop", scene().ready_button);
    press(scene().match_buttons.settings);
    press(panel.常规字体);
    EXPECT_TRUE(schools.visible());
    press(panel.关闭按钮);
    auto& row = scene().cards.发牌总控.卡片展开控制;
    press(row.右侧数据显示按钮控制);
    press(scene().match_buttons.settings);
    press(panel.开关流派面板按钮颜色[1]);
    press(panel.开关数据面板按钮颜色[1]);
    press(panel.反击反白按钮颜色[1]);
    press(panel.关闭按钮);
    EXPECT_TRUE(hand().spot_of(row.四张卡牌控制[0])) << "the closed statistics left an empty page";
    EXPECT_FALSE(row.右侧数据显示按钮控制.visible());
    press(scene().ready_button, 9);
    press(scene().fighter(1).角色_spine动画);
    EXPECT_TRUE(scene().fighter(1).角色阵亡信息关闭->visible());
    // The next round rebuilds the shop, and the panels that were switched off must not come back
    // with it.
    play_rounds(1);
    EXPECT_FALSE(row.右侧数据显示按钮控制.visible());
    EXPECT_FALSE(schools.visible());
    EXPECT_FALSE(scene().texts.显示关闭总控.数据统计UI->active);
    EXPECT_EQ(match().设置按钮[设置项::反击闪白], 1);
}

TEST_P(FirstHourTour, TheLobbysSettingsAndGlossary)
{
    log_in();
    // The store has to know a player, or the achievement pressed for at the end couldn't reach it.
    engine::store().log_in([](auto...) {});
    auto& page = scene().texts.界面设置;
    press(tab(settings_tab));
    // Counts down so that page 0 is open at the end, where the presses below find their buttons.
    for (int terms : {2, 1, 0}) {
        press(page.设置解析按钮[terms]);
        stop("settings " + std::to_string(terms), tab(home_tab));
    }
    press(page.帧数按钮颜色[1]);
    EXPECT_EQ(match().设置按钮[设置项::帧数], 1);
    press(page.帧数按钮颜色[0]);
    ASSERT_TRUE(hand().drag(page.背景音效调整, {-1900, 0}));
    ASSERT_TRUE(hand().drag(page.音效声音调整, {1900, 0}));
    EXPECT_EQ(page.设置背景音乐状态->volume, 0);
    EXPECT_EQ(match().设置按钮[设置项::音效音量], 存储音量(1));
    // 1 less the parameter is the other language, so the English run has to read Chinese
    // afterwards and the other way round.
    press(page.语言按钮颜色[1 - GetParam()]);
    EXPECT_EQ(page.设置text.text, english() ? "设置" : "Settings");
    match().当前成就状态情况[12] = 1;
    press(page.商店成就);
    EXPECT_TRUE(engine::store().achievements.contains("KL_CJ_LV2_000"));
}

TEST_P(FirstHourTour, TheMentorsShowEveryLesson)
{
    log_in();
    auto& page = scene().texts.白夜引导;
    press(scene().lobby.小课堂按钮, 2);
    stop("mentor", page.关闭按钮);
    for (int lesson = 0; lesson < page.下方UI.size(); ++lesson) {
        press(page.下方UI[lesson]);
        press(page.播放按钮);
        for (int picture = 0; picture < 课程影片::每课画面; ++picture) {
            // The pictures of all lessons lie in one row: with n to a lesson, picture 1 of lesson
            // 2 has index 2n + 1. The music is silent while they run and must return after the
            // last.
            EXPECT_TRUE(page.视频播放.画面[lesson * 课程影片::每课画面 + picture].active);
            EXPECT_EQ(page.背景音乐调整->volume, 0);
            stop(fmt::format("mentor {} {}", lesson, picture), page.关闭按钮);
            wait(课程影片::每幅秒数);
        }
        EXPECT_FALSE(page.教学内容详情.text.empty());
        EXPECT_GT(page.背景音乐调整->volume, 0);
    }
    stop("mentor summary", page.关闭按钮);
    press(page.关闭按钮);
    EXPECT_FALSE(page.active);
}

TEST_P(FirstHourTour, TheBackstoryIsToldOverTheEventsPage)
{
    log_in();
    auto& story = scene().texts.开场动画;
    press(tab(events_tab));
    press(scene().lobby.多活动.故事按钮);
    // Each press turns one of the 18 lines; the last has to close the story without its close
    // button.
    for (int line = 0; line < 18; ++line) {
        wait(2);
        stop(fmt::format("story {:02}", line), story.关闭按钮);
        press(story);
    }
    wait(1);
    EXPECT_FALSE(story.visible());
}

} // namespace
