// Who is there: versions, accounts, phone codes.

#include "engine/secrets.h"
#include "net/typed_text.h"
#include "server/hall.h"

#include <sodium.h>

using engine::List;

namespace {

// Lets a game into an account by name and password, by registration, or by a code sent to a phone.
// A login first spends a try from the limits in Logins, then checks or hashes the password in a
// step handed to go_on_after. The function that this step returns finishes the request, and
// success ends in let_in, which signs in before it sends the account's data. Between the two phone
// requests, the code and the wished password wait in Logins::waiting until Logins::tick drops
// them.
constexpr const char* version = "1.1";
constexpr std::int64_t code_lives = 10 * ticks_a_minute;
constexpr std::size_t longest_name = 64, longest_password = 128;
constexpr int code_length = 6;

// How much work a password's hash takes. It is slow on purpose, so that nobody can try many passwords.
struct Effort {
    unsigned long long passes = crypto_pwhash_OPSLIMIT_INTERACTIVE;
    std::size_t memory = crypto_pwhash_MEMLIMIT_INTERACTIVE;
};

// Quick hashing wins if both options are set. Sparing memory makes four times the passes over a
// quarter of the memory, so their product stays the same.
Effort effort(const ServerOptions& options)
{
    const Effort usual;
    return options.quick_passwords ? Effort{crypto_pwhash_OPSLIMIT_MIN, crypto_pwhash_MEMLIMIT_MIN}
        : options.spares_memory    ? Effort{4 * usual.passes, usual.memory / 4}
                                   : usual;
}

std::string hashed(const std::string& password, Effort effort)
{
    // libsodium writes a zero-terminated text that also holds the salt and the effort. So opens()
    // needs no Effort, and older hashes still open after the options change.
    char hash[crypto_pwhash_STRBYTES];
    if (crypto_pwhash_str(hash, password.data(), password.size(), effort.passes, effort.memory) != 0)
        throw std::bad_alloc();
    return hash;
}

bool opens(const std::string& password, const Accounts::Key& key)
{
    return crypto_pwhash_str_verify(key.password_hash.c_str(), password.data(), password.size()) == 0;
}

// The login name of a phone's account. It begins with a space, which no chosen name does, so the two never clash.
std::string phone_login(const std::string& phone) { return " " + phone; }

// The order matters: show_account works on request.account(), which needs the sign-in.
void let_in(Request& request, int account)
{
    request.sign_in(account);
    show_account(request);
}

// An unknown name and a wrong password get the same answer, so it does not tell which names exist.
void turn_away(Request& request) { request.reply_text("zhycz", ""); }

// The step gets no request, so the effort is read from the options beforehand and everything is
// captured by value.
void with_hash(Request& request, const std::string& password, std::function<void(Request&, const std::string& hash)> then)
{
    request.go_on_after([password, effort = effort(request.hall.options), then = std::move(then)] {
        return [hash = hashed(password, effort), then](Request& request) { then(request, hash); };
    });
}

// The key under which tries at an account are counted. The address of the player's last login has a count of its own, so
// strangers who guess cannot lock the player out.
std::string tries_at(Request& request, const Accounts::Key& key)
{
    // Account 7 is counted under "home 7" from its last address and under "away 7" from elsewhere.
    bool at_home = request.hall.last_address(key.account) == request.address;
    return (at_home ? "home " : "away ") + std::to_string(key.account);
}

// The same for a phone, which may have no account yet.
std::string tries_at(Request& request, const std::string& phone)
{
    auto known = request.hall.accounts.find(phone_login(phone));
    return known ? tries_at(request, *known) : phone;
}

// There can be two keys, when a chosen name is also a phone number. A key without tries left is
// skipped, and only if none remains is the login refused, even with the right password.
void check_password(Request& request, const std::string& password, const List<Accounts::Key>& keys)
{
    List<Accounts::Key> open;
    List<std::string> guesses;
    // The try is spent before the slow check, so requests sent at the same time cannot get more
    // guesses than allowed.
    for (const auto& key : keys)
        if (std::string guess = tries_at(request, key);
            request.hall.logins.wrong_passwords.take(guess, request.address, request.hall.ticks())) {
            open.add(key);
            guesses.add(guess);
        }
    if (open.empty())
        return request.acknowledge(禁止登录);
    request.go_on_after([password, open, guesses]() -> Request::Step {
        // The first match wins, so the account with the chosen name comes before the phone's, as
        // log_in lists them.
        auto key = std::ranges::find_if(open, std::bind_front(opens, password));
        if (key == open.end())
            return turn_away;
        // Takes the account's number along, since the iterator points into the step's own list.
        // Success gives back the tries at both keys, not just at the one that matched.
        return [guesses, account = key->account](Request& request) {
            for (const auto& guess : guesses)
                request.hall.logins.wrong_passwords.give_back(guess, request.address);
            let_in(request, account);
        };
    });
}

void create_account(Request& request, const 账户密码& login)
{
    if (!request.hall.logins.new_accounts.take(request.address, request.hall.ticks()))
        return request.acknowledge(禁止登录);
    with_hash(request, login.mm, [login](Request& request, const std::string& hash) {
        // Another request may have taken the name during the hashing. Then the password has to
        // open that account.
        if (auto taken_meanwhile = request.hall.accounts.find(login.zh))
            return check_password(request, login.mm, {*taken_meanwhile});
        let_in(request, request.hall.accounts.create(login.zh, hash));
    });
}

// Sizes are in bytes, not characters.
bool fits(const std::string& text, std::size_t longest) { return !text.empty() && text.size() <= longest; }

void log_in(Request& request, bool may_create)
{
    Hall& hall = request.hall;
    auto login = request.read<账户密码>();
    // Trimmed before the size check, so a name of nothing but blanks counts as empty.
    login.zh = 去空白(login.zh);
    if (!fits(login.zh, longest_name) || !fits(login.mm, longest_password))
        return turn_away(request);
    if (!hall.logins.by_address.take(request.address, hall.ticks()))
        return request.acknowledge(禁止登录);
    List<Accounts::Key> keys;
    if (auto named = hall.accounts.find(login.zh))
        keys.add(*named);
    // Registration ignores the phone's account, so a phone number can still be registered as a
    // name.
    if (auto by_phone = hall.accounts.find(phone_login(login.zh)); by_phone && !may_create)
        keys.add(*by_phone);
    if (!keys.empty())
        check_password(request, login.mm, keys);
    else if (may_create)
        create_account(request, login);
    else
        turn_away(request);
}

// [phone, a password that the device has made up]
void send_phone_code(Request& request)
{
    Hall& hall = request.hall;
    auto texts = request.read<List<std::string>>();
    std::string phone = 去空白(texts.get(0));
    // The order saves tries: a malformed phone or password costs none. With 5 codes in ten minutes
    // from one address, Guesses allows 15 for the phone from all addresses.
    if (!是手机号(phone) || !fits(texts.get(1), longest_password) || !hall.logins.by_address.take(request.address, hall.ticks())
        || !hall.logins.codes_sent.take(tries_at(request, phone), request.address, hall.ticks()))
        return;
    std::string code = engine::secret_bytes(code_length);
    // A byte of 137 becomes '7'. Without the cast, a negative char would give a negative
    // remainder.
    for (char& c : code)
        c = char('0' + static_cast<unsigned char>(c) % 10);
    // A second request from the same address replaces the entry, so only the latest code works.
    hall.logins.waiting[{phone, request.address}] = {texts[1], code, hall.ticks() + code_lives};
    hall.options.send_code(phone, code);
}

// [phone, code]
void log_in_by_phone(Request& request)
{
    Logins& logins = request.hall.logins;
    auto texts = request.read<List<std::string>>();
    std::string phone = 去空白(texts.get(0));
    const std::string guess = tries_at(request, phone);
    auto waiting = logins.waiting.find({phone, request.address});
    // A try is spent only if a code is waiting, since otherwise there is nothing to guess.
    if (waiting != logins.waiting.end() && !logins.wrong_codes.take(guess, request.address, request.hall.ticks()))
        return request.acknowledge(禁止登录);
    if (waiting == logins.waiting.end() || waiting->second.code != texts.get(1))
        return request.reply_text("yzmcw", "");
    logins.wrong_codes.give_back(guess, request.address);
    // The device's password becomes the account's, replacing an earlier one. The account is looked
    // up only after the hashing, so one created meanwhile is found.
    with_hash(request, waiting->second.password, [login = phone_login(phone)](Request& request, const std::string& hash) {
        Accounts& accounts = request.hall.accounts;
        auto known = accounts.find(login);
        if (known)
            accounts.set_password(known->account, hash);
        let_in(request, known ? known->account : accounts.create(login, hash));
    });
    // A game that has missed the answer asks again with the same code.
    waiting->second.until = std::min(waiting->second.until, request.hall.ticks() + ticks_a_minute);
}

void tell_version(Request& request)
{
    request.hall.game_started(request.connection);
    request.reply_text("bbhd", version);
}

} // namespace

void Logins::tick(std::int64_t now)
{
    // Takes Tries and Guesses alike. A new limit in Logins must be added to this list, or its tick
    // is not called.
    const auto tick_all = [now](auto&... tries) { (tries.tick(now), ...); };
    tick_all(by_address, new_accounts, wrong_passwords, codes_sent, wrong_codes, wrong_gift_codes, log_lines, joins);
    // This is what ends a code: log_in_by_phone does not look at the time itself.
    std::erase_if(waiting, [now](const auto& one) { return one.second.until <= now; });
}

void show_account(Request& request)
{
    // Renewal and delivery come before the record is written out, so the reply already shows their
    // changes.
    bool new_day = renew(request.account(), request.hall.now(), request.hall.dice);
    deliver(request.hall, request.account(), new_day);
    const ServerOptions& options = request.hall.options;
    const auto& record = request.account().record;
    const 登录权限 rights{.ltgl = options.admins.contains(request.id),
        .tqzh = options.privileged_names.contains(record.zhm),
        .lzsj = champion_card(request.hall),
        .fwqbh = int(request.hall.database.number(0, "SELECT number FROM server"))};
    // For example, {"a":1} and {"b":2} become {"a":1,"b":2}: the first loses its closing brace to
    // a comma, the second its opening one.
    std::string reply = engine::write_json(rights); // one object holds the fields of both
    reply.back() = ',';
    reply += engine::write_json(record).substr(1);
    request.reply_text("zhmm", reply);
}

const RequestKinds login_requests{
    {"bbhd", {tell_version, RequestKind::open}},
    {"zhzc", {[](Request& request) { log_in(request, true); }, RequestKind::open}},
    {"zhmm", {[](Request& request) { log_in(request, false); }, RequestKind::open}},
    {"sjzc_dl", {send_phone_code, RequestKind::open}},
    {"sjyzm", {log_in_by_phone, RequestKind::open}},
};
