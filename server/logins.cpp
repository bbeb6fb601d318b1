// Who is there: versions, accounts, phone codes.

#include "engine/secrets.h"
#include "server/hall.h"

using engine::List;

namespace {

constexpr const char* version = "1.1";
constexpr std::int64_t code_lives = 6000; // ticks: ten minutes
constexpr std::size_t longest_name = 64, longest_password = 128;

std::string trimmed(const std::string& text)
{
    auto first = text.find_first_not_of(" \t\r\n");
    return first == text.npos ? std::string() : text.substr(first, text.find_last_not_of(" \t\r\n") - first + 1);
}

void let_in(Request& request, int account)
{
    request.hall.sign_in(request, account);
    bool new_day = renew(request.account(), request.hall.now(), request.hall.dice);
    deliver(request.hall, request.account(), new_day);
    std::string record = engine::write_json(request.account().record);
    if (request.hall.options.admins.contains(request.account().record.zhm))
        record.insert(1, "\"ltgl\":1,");
    request.reply_text("zhmm", record);
}

账户密码 credentials(const Request& request)
{
    auto login = request.read<账户密码>();
    login.zh = trimmed(login.zh);
    if (login.zh.empty() || login.mm.empty() || login.zh.size() > longest_name || login.mm.size() > longest_password)
        return {};
    return login;
}

void log_in(Request& request, bool may_create)
{
    auto login = credentials(request);
    bool taken = false;
    if (login.zh.empty() || !request.hall.may_try_password(request.connection))
        return request.reply_text("zhycz", "");
    auto account = request.hall.accounts.find(login.zh, login.mm, taken);
    if (!account && !taken && may_create)
        account = request.hall.accounts.create(login.zh, login.mm);
    if (account)
        let_in(request, *account);
    else
        request.reply_text("zhycz", "");
}

// The new password counts only once the code has come back.
void send_phone_code(Request& request)
{
    auto texts = request.read<List<std::string>>();
    std::string phone = trimmed(texts.get(0));
    if (phone.size() != 11 || texts.get(1).empty() || texts.get(1).size() > longest_password
        || !request.hall.may_try_password(request.connection))
        return;
    std::string code = engine::secret_bytes(6);
    for (char& c : code)
        c = char('0' + static_cast<unsigned char>(c) % 10);
    request.hall.phone_logins[phone] = {texts[1], code, request.hall.ticks() + code_lives};
    request.hall.options.send_code(phone, code);
}

void log_in_by_phone(Request& request)
{
    auto texts = request.read<List<std::string>>();
    std::string phone = trimmed(texts.get(0));
    auto& hall = request.hall;
    auto waiting = hall.phone_logins.find(phone);
    bool right = waiting != hall.phone_logins.end() && hall.ticks() < waiting->second.until && ++waiting->second.tries <= 5
        && waiting->second.code == texts.get(1);
    if (!right)
        return request.reply_text("yzmcw", "");
    std::string password = waiting->second.password;
    hall.phone_logins.erase(waiting);
    auto account = hall.accounts.by_login(phone);
    if (account)
        hall.accounts.set_password(*account, password);
    else
        account = hall.accounts.create(phone, password);
    let_in(request, *account);
}

} // namespace

const RequestKinds login_requests{
    {"bbhd",
        {[](Request& request) {
             request.hall.game_started(request.connection);
             request.reply_text("bbhd", version);
         },
            RequestKind::open}},
    {"zhzc", {[](Request& request) { log_in(request, true); }, RequestKind::open}},
    {"zhmm", {[](Request& request) { log_in(request, false); }, RequestKind::open}},
    {"sjzc_dl", {send_phone_code, RequestKind::open}},
    {"sjyzm", {log_in_by_phone, RequestKind::open}},
};
