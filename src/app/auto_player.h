#pragma once
// Plays a whole match by itself, from the login to the lobby, by pressing what a person would press.

#include "scene/scene.h"

#include <functional>

class AutoPlayer {
public:
    // `frame` runs one frame of that many seconds; `page` is told each page that it comes to.
    AutoPlayer(Scene& scene, std::function<void(double)> frame, std::function<void(const std::string&)> page = {});

    // True when the match was uploaded and the lobby is back. Otherwise `problem` says what it waited for.
    bool play_match();
    std::string problem;

private:
    struct Move;
    static const Move moves[];

    bool press(engine::Node& node) { return node.visible() && node.click(); }
    bool send_again();
    bool follow_guide();
    bool log_in();
    bool name_the_player();
    bool start_match();
    bool pick_hero();
    bool visit_merchant();
    bool make_wish();
    bool choose_talent();
    bool buy_card();
    bool ready();
    bool leave_match();

    void wait_for_server();
    void see(const std::string& page);
    void print_standings() const;
    bool in_lobby() const;

    Scene& scene_;
    VKR_角色属性总控& match_;
    std::function<void(double)> frame_;
    std::function<void(const std::string&)> page_;
    std::string seen_;
    int round_ = 0;
    bool registered_ = false, playing_ = false;
};
