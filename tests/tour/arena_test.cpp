// The arena's page, from the lobby's button through the fights to the rewards and back.

#include "tests/tour/tour.h"
#include "ui_text/settings/stored_settings.h"

namespace {

class ArenaTour : public Tour {
protected:
    VKR_00_擂主赛总控& page() { return scene().modes.擂主赛; }
    VKR_08_NEW天梯赛玩法总控制& window() { return scene().modes.天梯玩法; }
    VKR_08_NEW擂台数据_战斗控制& fights() { return scene().modes.新擂台数据; }
    VKR_00_主页面狂赌之癫总控代码& gamble() { return page().狂赌之癫; }
    engine::Node& back() { return page().返回按钮显示关闭; }
    engine::Node& statistics_arrow() { return scene().cards.发牌总控.卡片展开控制.隐藏显示按钮图标; }
    int balance() { return page().余额.数量.number(); }

    void open_page() { press(match().头像框选择状态恢复调用->NEW_擂台按钮, 1.5); }

    // The tour's account has played that many matches today.
    void log_in_with_records(int count, const std::function<void(账号信息&)>& change)
    {
        // The account has to exist before a second client can log in to it and add matches with
        // the places 1 to count. The game loaded its data before that, so it is started again to
        // see them.
        log_in(change);
        Player same(port());
        same.log_in(match().当前登陆账号, match().当前登陆密码, "zhmm");
        for (int place = 1; place <= count; ++place)
            same.play(finished_match(place));
        start();
        log_in_again();
    }

    void decide_fight(bool won, const std::string& name = "")
    {
        auto& loser = scene().fighter(won ? 1 : 0);
        // In a series of fights the loser of the last one may still lie there, so a running clock
        // alone does not mean that the next fight has begun.
        wait_until([&] { return scene().arenas[0].clock.开始计时 && !loser.角色阵亡判定; });
        EXPECT_FALSE(hand().spot_of(scene().cards.发牌总控.卡片展开控制.四张卡牌控制[0])) << "nobody shops during a challenge";
        const auto named_you = [&](int side) { return scene().arenas[0].beside[side].名牌.自己标记.visible(); };
        EXPECT_EQ(named_you(0), match().擂台比赛模式 != 赌巅赛) << "there he backs a stranger";
        EXPECT_FALSE(named_you(1));
        if (!name.empty())
            stop(name, statistics_arrow());
        // Ends the fight at once through the rule for running out of time, so its outcome does not
        // depend on the heroes.
        loser.倒计时结束强制失败方阵亡();
        wait(1);
    }

    void return_from(结束画面& screen, const std::string& name)
    {
        // The button can be pressed before the show on the screen is over. The further wait gives
        // the pictures a settled screen, and the long one after the press covers the way back to
        // the arena.
        wait_until([&] { return hand().spot_of(screen.返回按钮).has_value(); });
        wait(4);
        stop(name, screen.返回按钮);
        press(screen.返回按钮, 6);
    }

    void win_and_return(const std::string& name)
    {
        decide_fight(true, name);
        return_from(*match().游戏胜利调用, name + " won");
    }

    // The record with which somebody else has a challenge under way.
    static int challenge_by(Player& rival, const std::string& name = "rival")
    {
        const int account = rival.log_in(name).ID;
        // A challenge is fought with a record of today, so the rival needs one match first.
        rival.play(finished_match(1));
        新版本挑战及擂主天梯数据返回 today;
        engine::read_json(rival.ask("Vkr_LT_SJ", "\"\"", "Vkr_GXLZSJ"), today);
        rival.ask("Vkr_LT_PK", engine::write_json(engine::List<int>{today.zj_sjbh[0], -1, 1, account}), "Vkr_LT_SJFH");
        // The number of the record is returned because the challenge stays open until somebody
        // reports its end with it.
        return today.zj_sjbh[0];
    }

    static void take_the_seat(Player& rival, const std::string& name, const std::string& speech)
    {
        // The seat goes to the one who reports a win, and a win needs a challenge under way.
        challenge_by(rival, name);
        rival.ask("Vkr_LT_Win", engine::write_json(字体结合数字数组字典{{"翼", "", speech}, {}}));
    }

    void challenge_champion()
    {
        press(fights().擂台战斗按钮);
        // The server has to agree to the challenge first. The mode changes when the fight is
        // really set up.
        wait_until([&] { return match().擂台比赛模式 == 擂主赛; });
    }

    void open_gamble()
    {
        press(page().选项底部[2]);
        // The state is empty until the server has answered, and the options mean nothing before
        // that.
        wait_until([&] { return gamble().active && !gamble().state.empty(); });
        wait(1);
    }

    // A second client on the same account plays the player's other device. The game under test
    // learns of its deeds only from the server.
    void log_in_elsewhere(Player& device) { device.log_in(match().当前登陆账号, match().当前登陆密码, "zhmm"); }

    void bet_on_sunday()
    {
        // A Sunday, the day on which bets are taken. The week of the bet ends with the start of
        // the next Sunday, March 8.
        set_date(2026, 3, 1, 12);
        log_in([](账号信息& account) { account.xn = 5000; });
        open_page();
        open_gamble();
        // One press stakes 1000 star energy.
        press(gamble().选项变化[1].投票button);
    }

    void come_back_before_the_week_ends()
    {
        // Ten minutes before that end: the prize can still be claimed, and a test can let midnight
        // pass with the page open.
        set_date(2026, 3, 7, 23, 50);
        start();
        log_in_again();
        // The reward for the daily login lies over the lobby and would take the press on the
        // arena's button.
        press(scene().lobby.每日登陆奖励.确认按钮);
        open_page();
        open_gamble();
    }

    // All six fights were won on another device.
    void open_prize()
    {
        Player device(port());
        log_in_elsewhere(device);
        for (int fight = 0; fight < 6; ++fight)
            device.ask("Vkr_DD_Save", "[1,1]");
        // The game starts only after the six results are stored, so it finds the prize waiting.
        come_back_before_the_week_ends();
    }
};

INSTANTIATE_TEST_SUITE_P(In, ArenaTour, testing::Values(0, 1), language_name);

TEST_P(ArenaTour, ANewcomerReadsThePageAndClaimsRewards)
{
    set_date(2025, 6, 11, 20, 30);
    log_in([](账号信息& account) {
        account.xn = 50, account.ttjsjl = 20, account.ltjl = 1000, account.ltzcjl = 6, account.ltzccs = 2;
    });
    open_page();
    auto& claim = window().奖励窗口判断调用.领取按钮;
    stop("ladder reward", claim);
    press(claim, 0.3);
    EXPECT_EQ(page().余额.变化.text, "+20");
    wait(1);
    stop("ladder without a record", back());
    press(window().换一批按钮显示关闭);
    // 50 at the start and 20 claimed make 70, while a refresh costs 100.
    EXPECT_EQ(balance(), 70) << "too little for a refresh";

    press(page().提示按钮);
    stop("arena help", page().关闭提示按钮);
    press(page().关闭提示按钮);
    press(page().排行按钮);
    stop("arena ranking", page().关闭排行按钮);
    press(page().关闭排行按钮);
    press(window().按钮颜色变化擂台赛);
    stop("champion's reward", claim);
    press(claim);
    // The button that announces rewards goes away with this claim, although the window still
    // offers the backer's reward.
    EXPECT_FALSE(page().擂台奖励按钮.active);
    stop("backer's reward", claim);
    press(claim);
    press(back(), 2);

    start();
    log_in_again();
    // 50 + 20 + 1000 + 6: each of the three rewards was booked by the server exactly once.
    EXPECT_EQ(match().玩家当前星能, 1076);
}

TEST_P(ArenaTour, ALadderWinTakesTheRankOfTheChosenCard)
{
    log_in_with_records(2, [](账号信息& account) { account.xn = 500; });
    open_page();
    const int before = balance();
    press(window().换一批按钮显示关闭);
    EXPECT_EQ(balance(), before - 100);
    press(fights().提示使用角色切换按钮);
    EXPECT_EQ(fights().玩家显示自身数据.当前天梯排名.text, english() ? "unranked" : "未上榜")
        << "each record has the player's own rank";
    stop("ladder", back());

    // Chooses a card, goes back and changes the tabs twice before the real choice, so that nothing
    // of the first choice may remain.
    press(window().预制体[0]);
    press(window().返回选项按钮);
    press(window().按钮颜色变化擂台赛);
    press(window().按钮颜色变化天梯赛);
    // Copied before the fight, because the cards are filled anew after it.
    const std::string rank = window().预制体[1].当前天梯排名.text;
    press(window().预制体[1]);
    stop("ladder opponent", fights().天梯战斗按钮);
    EXPECT_FALSE(hand().spot_of(window().换一批按钮显示关闭)) << "the chosen card must stay who it is";
    press(fights().天梯战斗按钮);
    EXPECT_FALSE(hand().spot_of(back())) << "the fight is on its way";
    press(statistics_arrow());
    press(statistics_arrow(), 0);
    win_and_return("ladder fight");
    stop("ladder after a win", back());
    // The winner takes over the rank that the beaten opponent had on his card.
    EXPECT_EQ(fights().玩家显示自身数据.当前天梯排名.text, rank);
    EXPECT_EQ(match().游戏胜利调用->名次.text, 名次文字(match().本局帐号信息.ttpm)) << "the podium told the new rank";

    press(back(), 2);
    press(tab(boards_tab), 2);
    EXPECT_TRUE(scene().lobby.玩家排行.天梯排行.前三名[3].visible()) << "the own hero stands beside the podium";
    stop("ladder board with an own place", scene().lobby.排行榜.关闭按钮);
}

TEST_P(ArenaTour, ALadderDefeatLeadsBackToTheLadder)
{
    log_in_with_records(1, {});
    open_page();
    // There is one record only, so the second round also proves that a defeat on the ladder does
    // not use it up.
    for (const char* name : {"ladder fight lost", "ladder fight lost again"}) {
        press(window().预制体[0]);
        press(fights().天梯战斗按钮);
        decide_fight(false);
        return_from(*match().游戏失败调用, name);
    }
    EXPECT_TRUE(match().游戏失败调用->外部常规显示数据.text.starts_with(english() ? "No step up this time!" : "登梯失败！"));
    EXPECT_LT(match().本局帐号信息.ttpm, 1) << "still not on the ladder";
    stop("ladder after a defeat", back());
    press(back(), 2);
    // The arena's mode and its borrowed data must not reach an ordinary match that follows.
    expect_next_match_as_new();
}

TEST_P(ArenaTour, AFighterBringsHisMiceAndHisPet)
{
    log_in([](账号信息& account) {
        account.cw = {1};
        account.jf = 1500; // so that there are always spectators
    });
    press(tab(growth_tab));
    press(scene().lobby.局外控制.按钮文字[VKR_主页面_局外控制调用::宠物页]);
    press(scene().lobby.宠物.当前宠物数量[0].底部按钮);
    // The pet is chosen on the account, but the fighter is built from the record. This record has
    // no pet, so none may show in the arena.
    Player same(port());
    same.log_in(match().当前登陆账号, match().当前登陆密码, "zhmm");
    auto record = finished_match(1); // under the mouse, without a pet
    record.hqkpxfcb = {0, 0};
    record.ywxz = {0, 1, 2, -1, -1, -1};
    same.play(record);
    // The record was played by another client, so the game has to log in again to know it.
    start();
    log_in_again();

    open_page();
    press(window().预制体[0]);
    press(fights().天梯战斗按钮);
    wait_until([&] { return bool(scene().arenas[0].clock.开始计时); });
    // The result is not used: the call is there to have each spectator's figure painted.
    for (auto& seat : scene().arenas[0].scenery.古罗马场景.场外观众控制)
        painted(seat.角色);
    EXPECT_FALSE(scene().fighter(0).宠物调用显示关闭等->玩家几宠物显示关闭[0].visible());
    auto& panel = *match().右下角角色信息控制;
    press(panel.底板, 0.5);
    EXPECT_EQ(panel.遗物名称[0].text, match().装备遗物名称内容调用->鼠鼠显示名称(1, 0));
    press(panel.遗物图片[0], 0.5);
    const int votes = match().每日剩余建议次数;
    press(scene().item_popup.太强按钮, 0.5);
    EXPECT_EQ(match().每日剩余建议次数, votes) << "it would count for a relic";
    stop("mouse item in the arena", scene().item_popup.关闭按钮);
}

TEST_P(ArenaTour, TheEmptySeatIsWonBackedAndPaid)
{
    log_in_with_records(2, [](账号信息& account) { account.xn = 500; });
    open_page();
    press(window().按钮颜色变化擂台赛);
    stop("empty seat", fights().擂台战斗按钮);
    type(fights().胜利宣言, "Mine!");
    challenge_champion();
    win_and_return("champion fight");

    press(window().按钮颜色变化擂台赛);
    auto& champion = window().擂台赛唯一预制体;
    EXPECT_EQ(champion.对玩家说的话窗口.text, "Mine!");
    EXPECT_TRUE(window().自己是擂主提示.visible());
    EXPECT_FALSE(hand().spot_of(fights().擂台战斗按钮)) << "nobody challenges himself";
    // One more than the free supports that are left. With 3 of them it would be 4 presses, of
    // which the last costs 10.
    const int before = balance(), supports = match().本局帐号信息.ttmfcs + 1;
    for (int i = 0; i < supports; ++i)
        press(window().支持按钮, 0.4);
    EXPECT_EQ(balance(), before - 10) << "only the last one was not free";
    EXPECT_TRUE(champion.玩家支持次数.text.starts_with(std::to_string(supports)));
    stop("champion", back());
    EXPECT_EQ(scene().profile.擂主名称.text, match().游戏本局玩家名称);
    // Before the restart the name could come from the fight itself; afterwards the login must have
    // brought it.
    start();
    log_in_again();
    EXPECT_EQ(scene().profile.擂主名称.text, match().游戏本局玩家名称) << "it comes with the login, too";
    stop("home with a champion", scene().profile.NEW_擂台按钮);

    // Keeps the day and moves only the hour. At 22 the seat has closed, its holder is paid and the
    // seat is empty again.
    const engine::Date today = engine::today();
    set_date(today.year, today.month, today.day, 22);
    start();
    log_in_again();
    open_page();
    // Read again after the login, so that the difference below is the champion's 1000 and nothing
    // else.
    const int unpaid = balance();
    press(page().擂台奖励按钮);
    EXPECT_EQ(balance(), unpaid + 1000);
    press(window().按钮颜色变化擂台赛);
    EXPECT_FALSE(window().擂台赛唯一预制体.active);
}

TEST_P(ArenaTour, ABusyChampionIsWaitedForAndALostRecordIsUsedUp)
{
    log_in_with_records(1, {});
    Player rival(port());
    // The rival's challenge stays open and blocks the seat until its end is reported below.
    const int record = challenge_by(rival);

    open_page();
    press(window().按钮颜色变化擂台赛);
    press(fights().擂台战斗按钮);
    EXPECT_FALSE(fights().擂台战斗按钮.interactable);
    // The button is dead while the game asks. After three seconds there must still be no fight,
    // only the news that somebody else is at it.
    wait(3);
    EXPECT_EQ(match().擂台比赛模式, 0);
    stop("busy champion", fights().擂台战斗按钮);

    // The rival's defeat frees the seat, and the same press now leads into the fight.
    rival.ask("Vkr_LT_Lose", std::to_string(record));
    challenge_champion();
    decide_fight(false);
    auto& defeat = *match().游戏失败调用;
    wait_until([&] { return hand().spot_of(defeat.返回按钮).has_value(); });
    wait(4);
    stop("champion fight lost", defeat.返回按钮);
    press(defeat.查看战斗按钮);
    stop("champion fight's field", defeat.擂主回到主页面按钮);
    press(defeat.擂主回到主页面按钮, 6);
    // The only record was used up by the lost challenge, unlike on the ladder, so the page has
    // nothing left to fight with.
    EXPECT_TRUE(fights().没有数据提示.visible());
    stop("arena after a defeat", back());
    press(back(), 2);
    expect_next_match_as_new();
}

TEST_P(ArenaTour, WhoConcedesToTheChampionLosesAndIsPaid)
{
    log_in_with_records(1, {});
    open_page();
    press(window().按钮颜色变化擂台赛);
    EXPECT_FALSE(hand().spot_of(fights().送擂按钮)) << "the seat is empty";
    // The page is left and opened again to fetch the champion who takes the seat in the meantime.
    press(back(), 2);
    Player rival(port());
    take_the_seat(rival, "rival", "你们一个一个来，还是一起上？反正我今天哪儿也不去。");

    open_page();
    press(window().按钮颜色变化擂台赛);
    stop("champion without backers", fights().送擂按钮);
    const int before = balance();
    press(fights().送擂按钮);
    // The arena's page disappears when the conceded fight begins. Nobody decides this one by
    // force: it has to end in a defeat by itself.
    wait_until([&] { return !hand().spot_of(back()); });
    return_from(*match().游戏失败调用, "champion fight conceded");
    press(page().擂台奖励按钮);
    // Conceding brings 50, and they wait behind the reward button like other rewards.
    EXPECT_EQ(balance(), before + 50);
}

TEST_P(ArenaTour, WhoBacksAChampionWhoHasGoneKeepsHisSupportAndSeesWhoIsThere)
{
    log_in();
    Player first(port()), second(port());
    take_the_seat(first, "first", "First!");
    open_page();
    press(window().按钮颜色变化擂台赛);
    const int free = match().本局帐号信息.ttmfcs;
    const std::string label = window().支持次数.text;
    auto& champion = window().擂台赛唯一预制体;
    // The page still shows the first champion while the server already has the second.
    take_the_seat(second, "second", "Second!");
    // This support was meant for somebody who is gone. It must not count for the new champion,
    // only bring him onto the page, and the label with the free supports stays the same.
    press(window().支持按钮);
    EXPECT_EQ(champion.对玩家说的话窗口.text, "Second!");
    EXPECT_EQ(window().支持次数.text, label);
    stop("another champion", window().支持按钮);
    press(window().支持按钮);
    EXPECT_TRUE(champion.玩家支持次数.text.starts_with("1"));

    const engine::Date today = engine::today();
    set_date(today.year, today.month, today.day, 22);
    press(window().支持按钮);
    stop("champion gone", back());
    EXPECT_TRUE(window().席位空缺.visible());
    // Of the three presses just the second was accepted, so one free support is gone.
    EXPECT_EQ(match().本局帐号信息.ttmfcs, free - 1);
    start();
    log_in_again();
    // The server must have counted the same, or a new login would bring back another number.
    EXPECT_EQ(match().本局帐号信息.ttmfcs, free - 1);
}

TEST_P(ArenaTour, AnOldPageSaysThatItIsOldAndRenewsItself)
{
    log_in_with_records(1, {});
    open_page();
    press(window().预制体[0]);
    // Changes the database behind the game's back: the page still offers a fight with a record
    // that the server no longer accepts.
    books().run("UPDATE records SET used = 1");
    press(fights().天梯战斗按钮);
    EXPECT_EQ(match().擂台比赛模式, 0);
    // The refused press makes the page load itself anew, and without an unused record it shows the
    // notice.
    wait_until([&] { return fights().没有数据提示.visible(); });
    stop("arena renewed", back());
}

TEST_P(ArenaTour, ARefreshAfterMidnightRenewsThePageAndCostsNothing)
{
    log_in_with_records(1, [](账号信息& account) { account.xn = 500; });
    open_page();
    const int before = balance();
    set_date(2025, 6, 12, 0, 1);
    // The records of the day before no longer count, so the server has no opponents to sell and
    // must not take the 100 either.
    press(window().换一批按钮显示关闭);
    wait_until([&] { return fights().没有数据提示.visible(); });
    EXPECT_EQ(balance(), before);
    stop("ladder after midnight", back());
}

TEST_P(ArenaTour, ABetWhoseWeekHasJustEndedIsNotFoughtAnyMore)
{
    bet_on_sunday();
    come_back_before_the_week_ends();
    // Midnight passes with the page open. The button is still there, but the server knows that the
    // week is over.
    set_date(2026, 3, 8, 0);
    press(gamble().战斗button);
    EXPECT_FALSE(gamble().active);
    stop("gamble too late", back());
    open_gamble();
    // It is Sunday again, so the reopened page belongs to the next round.
    EXPECT_EQ(gamble().state, "betting");
}

TEST_P(ArenaTour, TheGambleLeftOpenOverMidnightTakesNoBetsAndStillPaysItsPrize)
{
    bet_on_sunday();
    // Monday morning: the page on the screen is still the one of Sunday, and it has to close by
    // itself.
    set_date(2026, 3, 2, 8);
    wait(2);
    EXPECT_FALSE(gamble().visible()) << "the device has slept until Monday";

    open_prize();
    const int before = balance();
    set_date(2026, 3, 8, 0);
    press(gamble().领取按钮);
    // A stake of 1000 with six wins brings 2000, even though the claim comes after the end of the
    // week.
    EXPECT_EQ(balance(), before + 2000);
    start();
    log_in_again();
    EXPECT_EQ(match().玩家当前星能, before + 2000);
    // Nothing may be left over for the arena's reward button, or the prize could be claimed twice.
    EXPECT_EQ(match().本局帐号信息.ltjl, 0);
}

TEST_P(ArenaTour, APrizeThatALoginHasSettledWaitsInTheArena)
{
    bet_on_sunday();
    set_date(2026, 3, 1, 22);
    open_prize();
    press(back(), 2);
    press(tab(settings_tab));
    // Changes a setting first, to see whether the data of a later login overwrites it.
    press(scene().texts.界面设置.帧数按钮颜色[1]);
    press(tab(home_tab));
    open_page();
    open_gamble();
    const int before = balance();
    wait(12); // its connection closes, so the game does not hear of the login
    set_date(2026, 3, 8, 0);
    Player device(port());
    // This login is the first after the week's end, so the server settles the bet with it and
    // moves the prize to the arena's rewards.
    log_in_elsewhere(device);
    // The claim comes too late. The game takes over the account's new data instead, which brings
    // the daily reward and closes the page.
    press(gamble().领取按钮);
    EXPECT_EQ(match().设置按钮[设置项::帧数], 1) << "the settings are those of a moment ago";
    press(scene().lobby.每日登陆奖励.确认按钮);
    const int stars = match().玩家当前星能;
    // The daily reward has been added, but not the 2000.
    EXPECT_LT(stars, before + 2000);
    open_page();
    EXPECT_FALSE(gamble().visible());
    press(page().擂台奖励按钮);
    EXPECT_EQ(balance(), stars + 2000);
}

TEST_P(ArenaTour, ABetIsPlacedFoughtAndPaidOnce)
{
    set_date(2026, 3, 1, 12);
    log_in([](账号信息& account) { account.xn = 5000; });
    open_page();
    open_gamble();
    stop("gamble", back());
    press(page().赌巅提示按钮);
    stop("gamble help", page().关闭豪赌之巅提示按钮);
    press(page().关闭豪赌之巅提示按钮);
    press(gamble().选项变化[1].投票button);
    // A second press on the same option raises the stake to 2000.
    press(gamble().选项变化[1].投票button);
    press(gamble().选项变化[4], 1.5);
    stop("gamble after a bet", back());

    start();
    log_in_again();
    open_page();
    open_gamble();
    EXPECT_EQ(gamble().选项变化[1].星能数字.text, "2000") << "the bet is restored";
    // The options of the restored bet must be closed as they were, not just show the right number.
    EXPECT_FALSE(hand().spot_of(gamble().选项变化[3].投票button));

    set_date(2026, 3, 4, 12); // until the next Sunday
    start();
    log_in_again();
    press(scene().lobby.每日登陆奖励.确认按钮);
    open_page();
    open_gamble();
    // 5000 less the stake of 2000, plus 300 for the daily login.
    EXPECT_EQ(balance(), 3300);
    stop("gamble settlement", gamble().战斗button);
    press(gamble().战斗button);
    EXPECT_FALSE(hand().spot_of(gamble().战斗button)) << "a second press would set the fight up twice";
    for (int fight = 0; fight < 6; ++fight) {
        // The index tells which of the six fights has been set up. Without this wait a fight could
        // be decided twice.
        wait_until([&] { return match().当前赌巅的对手索引是 == fight; });
        // The second fight is lost on purpose: the series must go on after a defeat and the prize
        // is worked out from five wins.
        decide_fight(fight != 1, fight == 3 ? "gamble fight" : "");
    }
    wait_until([&] { return bool(page().调用赌巅结算.active); });
    wait(2);
    stop("gamble result", page().调用赌巅结算.返回按钮);
    press(page().调用赌巅结算.返回按钮, 6);

    open_gamble();
    stop("gamble prize", gamble().领取按钮);
    press(gamble().领取按钮);
    stop("gamble prize claimed", back());
    // Five wins on a stake of 2000 bring 3400.
    EXPECT_EQ(balance(), 3300 + 3400);
    press(back(), 2);
    expect_next_match_as_new();
    start();
    log_in_again();

    set_date(2026, 3, 8, 12);
    open_page();
    open_gamble();
    EXPECT_EQ(gamble().state, "betting") << "the same page takes the next bets";
    press(gamble().选项变化[3].投票button);
    stop("gamble a week later", back());
    start();
    log_in_again();
    press(scene().lobby.每日登陆奖励.确认按钮);
    // The new stake of 1000 is gone and the daily 300 have come. The old prize is in the sum once.
    EXPECT_EQ(match().玩家当前星能, 3300 + 3400 - 1000 + 300);
}

} // namespace
