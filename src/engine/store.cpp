/*
 * Answers the store's requests at once, on the caller's thread, from the public fields, and
 * records what was asked. start must come first, as it sets the callbacks and reads the account
 * and the login from the save file; without callbacks, checks and news are silently dropped. The
 * login is saved whenever it changes, so the next run begins with it.
 */
#include "engine/store.h"

#include "engine/save_file.h"
#include "engine/secrets.h"

namespace engine {

namespace {

// The account of this device. It lasts as long as the save files.
std::string device_account()
{
    auto id = load_saved<std::string>("store.es3", "union_id");
    if (id.empty()) {
        // Each byte gives two digits, high half first: 0xA7 becomes a7. Twelve bytes make 24
        // digits.
        for (unsigned char byte : secret_bytes(12))
            for (int digit : {byte >> 4, byte & 15})
                id += "0123456789abcdef"[digit];
        save("store.es3", "union_id", id);
    }
    return id;
}

} // namespace

void Store::start(Options with, Callback on_compliance, Callback on_moment)
{
    options = std::move(with);
    on_compliance_ = std::move(on_compliance);
    on_moment_ = std::move(on_moment);
    // An account set before the start is kept.
    if (account.union_id.empty())
        account.union_id = device_account();
    logged_in_ = load_saved<bool>("store.es3", "logged_in");
}

std::optional<Store::Account> Store::current_account() const { return logged_in_ ? std::optional(account) : std::nullopt; }

void Store::log_in(const std::function<void(Login result, const std::string& problem)>& done)
{
    // A cancelled or failed login also ends an earlier one. The state is saved before `done` runs,
    // so current_account already agrees with the result there.
    logged_in_ = login == Login::success;
    save("store.es3", "logged_in", logged_in_);
    done(login, login == Login::failed ? "the store does not answer" : "");
}

void Store::log_out()
{
    logged_in_ = false;
    save("store.es3", "logged_in", false);
}

void Store::check_compliance(const std::string&)
{
    if (on_compliance_)
        on_compliance_(compliance, "");
}

void Store::fetch_notifications()
{
    if (on_moment_)
        on_moment_(20000, notifications);
}

void Store::unlock_achievement(const std::string& id)
{
    if (!achievements.contains(id))
        achievements.add(id);
}

// An id not seen before starts from 0.
void Store::advance_achievement(const std::string& id, int steps) { achievement_steps[id] += steps; }

void Store::show_achievements() { ++opened; }
void Store::open_moments() { ++opened; }

void Store::publish_moment(const std::string& text, const std::string&)
{
    moments.add(text);
    if (on_moment_)
        on_moment_(10000, "");
}

void Store::update_game(const std::function<void()>& cancelled)
{
    ++opened;
    if (!update_accepted)
        cancelled();
}

Store& store()
{
    static Store the_store;
    return the_store;
}

} // namespace engine
