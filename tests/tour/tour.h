#pragma once
// The tour: the whole game against its real server, used through the pointer, once in each language.
//
//     TEST_P(Tour, Shop)
//     {
//         log_in([](账号信息& account) { account.xn = 5000; });
//         press(tab(shop_tab));
//         stop("shop", tab(home_tab));
//     }
//
// With a folder in TOUR_PICTURES it keeps a picture of every stop there.

#include "app/auto_player.h"
#include "engine/error_watch.h"
#include "server/database.h"
#include "server/server.h"
#include "tests/server/player.h"

#include <gtest/gtest.h>

inline std::string language_name(const testing::TestParamInfo<int>& info) { return info.param == 1 ? "English" : "Chinese"; }

class Tour : public testing::TestWithParam<int> { // the language
protected:
    Tour();
    void TearDown() override;

    // The game on its front page, anew where it ran already; the server and what is saved stay.
    void start();
    // The lobby of an account with a name, 3000 points and today's reward taken, in the tour's language. The change comes first.
    void log_in(const std::function<void(账号信息&)>& change = {});
    void log_in_again(); // after `start`, or after the front page has come back
    // From the lobby to the first shop of a match without points, under that referee and, where given, with that hero.
    void begin_match(int referee = 鸡裁判, int hero = -1);
    // The same of a ranked match. Only there, and only a dipper item, brings the pig.
    void begin_with_a_locked_referee(int referee);
    // The self-playing player goes on.
    void play_until(const std::function<bool()>& done);
    void play_rounds(int count); // up to the shop that many rounds on
    void wait_for_results();     // until all of the page is there
    void leave_results();        // and on to the lobby

    // Each waits a while for the control, ends the test where it stays out of reach, and lets what it set off settle.
    void press(engine::Node& control, double settle = 1);
    void double_click(engine::Node& control); // the second press meets whatever has come to that place
    void double_click(engine::Vec2 spot);
    void type(engine::InputField& field, const std::string& text);
    void enter(engine::InputField& field); // and one more key, before the answer is there
    void wait(double seconds) { hand().wait(seconds); }
    void wait_until(const std::function<bool()>& condition, double limit = 30);

    // The check that holds on every page. `way_on` is the control that leads back or on from here.
    void stop(const std::string& name, const engine::Node& way_on);

    // Back in the lobby, whatever was played: the next match is the same as in a game that has just been started. It is
    // compared in one language, and the game starts anew for it.
    void expect_next_match_as_new();

    Scene& scene() { return *scene_; }
    VKR_角色属性总控& match() { return scene_->governor; }
    Hand& hand() { return *hand_; }
    bool english() const { return GetParam() == 1; }
    enum Tab { home_tab, boards_tab, album_tab, growth_tab, shop_tab, settings_tab, events_tab }; // of the lobby
    void change_layout(); // of the battle settings, to the other one
    engine::Node& tab(Tab which) { return scene().lobby.常规导航.点击按钮字体[which]; }
    std::vector<window::Item> painted(const engine::Node& node);                // what is seen of it and its parts, back to front
    流派等级栏位& main_school();                                                // the one with the most experience
    int port() const { return server_->port(); }                                // for a second `Player`
    Database books() { return Database(server_options.folder + "/server.db"); } // of the server
    角色整局信息存储字典 newest_record();                                       // that the server keeps of a match
    void set_date(int year, int month, int day, int hour, int minute = 0);      // of game and server; at first a Wednesday noon

    ServerOptions server_options; // may be changed before the first start

private:
    struct Moments;
    Moments play_fixed_match();
    void start_server();
    void end_game();
    void store_account(const 账号信息& account);
    bool shows_what_is_booked();
    void read_messages();

    ServerFolder folder_;
    engine::ErrorWatch errors_;
    std::size_t reported_ = 0; // of the errors' text
    std::string not_in_english_;
    std::mutex clock_;
    engine::Date date_{};
    std::unique_ptr<GameServer> server_;
    std::unique_ptr<engine::World> world_;
    Scene* scene_ = nullptr;
    std::unique_ptr<Hand> hand_;
    std::optional<std::uint64_t> dice_; // of the next frame, where they are fixed
};
