#pragma once
// The game store that the player's account comes from. Without a store on this device, the answers are those set here.

#include "engine/containers.h"

#include <functional>
#include <map>
#include <optional>
#include <string>

namespace engine {

class Store {
public:
    struct Options {
        std::string client_id, client_token;
    };
    struct Account {
        std::string union_id;
    };
    enum class Login { success, cancelled, failed };
    using Callback = std::function<void(int code, const std::string& message)>;

    // What the store answers.
    Account account; // who logs in
    Login login = Login::success;
    int compliance = 500; // the check's result
    int age_range = 18;
    std::string notifications = "0"; // "0": no news
    bool update_accepted = true;

    // What was asked of it.
    Options options;
    List<std::string> achievements;               // unlocked
    std::map<std::string, int> achievement_steps; // towards those that count
    List<std::string> moments;                    // published texts
    int opened = 0;                               // its own pages

    void start(Options with, Callback on_compliance, Callback on_moment);
    std::optional<Account> current_account() const;
    void log_in(const std::function<void(Login result, const std::string& problem)>& done);
    void log_out();
    void check_compliance(const std::string& union_id); // the result comes to the callback
    void fetch_notifications();                         // so does the news
    void unlock_achievement(const std::string& id);
    void advance_achievement(const std::string& id, int steps = 1); // one that takes several
    void show_achievements();
    void open_moments();
    void stop_moments() { on_moment_ = nullptr; } // nobody listens to its news any more
    void publish_moment(const std::string& text, const std::string& picture);
    void update_game(const std::function<void()>& cancelled);

private:
    bool logged_in_ = false; // also known from an earlier run
    Callback on_compliance_, on_moment_;
};

// The one store of this device.
Store& store();

} // namespace engine
