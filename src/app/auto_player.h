#pragma once
// Plays a whole match by itself, from the login to the lobby, through the pointer, as a person would.

#include "app/hand.h"
#include "scene/scene.h"

#include <functional>

class AutoPlayer {
public:
    // `frame` runs one frame of that many seconds; `page` is told each page that it comes to.
    AutoPlayer(Scene& scene, std::function<void(double)> frame, std::function<void(const std::string&)> page = {});

    AutoPlayer(Scene& scene, Hand& hand);

    // Plays on until the condition holds. False where it is stuck, the game stays slowed down or the log has an error: `problem`
    // says which.
    bool play_until(const std::function<bool()>& done);
    bool play_match(); // until the match is uploaded and the lobby is back
    std::string problem;

    bool in_lobby() const;
    bool in_shop() const; // with nothing open that asks for a choice first
    std::function<void()> after_round;

private:
    struct Move;
    static const Move moves[];

    bool make_a_move();
    void look_for_problems();
    bool press(engine::Node& control);
    bool send_again();
    bool follow_guide();
    bool read_rules();
    bool log_in();
    bool name_the_player();
    bool start_match();
    bool pick_hero();
    bool visit_merchant();
    bool make_wish();
    bool choose_talent();
    bool use_relic();
    bool buy_card();
    bool ready();
    bool leave_match();

    void see(const std::string& page);

    Scene& scene_;
    VKR_角色属性总控& match_;
    std::unique_ptr<Hand> own_hand_;
    Hand& hand_;
    std::function<void(const std::string&)> page_;
    std::string seen_;
    std::vector<const engine::Node*> missed_; // what it wanted to press in this move and could not reach
    double last_press_ = 0, last_progress_ = 0, last_full_speed_ = 0;
    int round_ = 0;
    engine::Array<int, 3> relic_used_; // the round in which each slot was last pressed
};
