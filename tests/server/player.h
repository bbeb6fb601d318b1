#pragma once
// A player without a game: speaks to a server line by line.

#include "engine/settings.h"
#include "match/records.h"
#include "net/account_record.h"
#include "net/messages.h"
#include "server/server.h"

#include <arpa/inet.h>
#include <filesystem>
#include <netinet/tcp.h>
#include <optional>
#include <unistd.h>

inline 角色整局信息存储字典 finished_match(int place)
{
    角色整局信息存储字典 match;
    match.jsmc = "翼";
    match.hqkpsjbsz = {30, 20};
    match.hqkpxfcb = {100, 100};
    match.hqkplpj = {1, 2};
    match.hqkpjnj = {16, 5};
    match.tfsxz = {1, 2, -1};
    match.zbxz = {3, -1, -1, -1};
    match.ywxz = {19, -1, -1, -1, -1, -1};
    match.bjlpxx = {0, 1, 2, 3, 4, 5, 6, 7};
    match.bjpm = place;
    match.jshh = 20;
    return match;
}

class Player {
public:
    // Each `home` is another address of this machine.
    explicit Player(int port, int home = 0) : home_(home) { connect(port); }
    ~Player() { ::close(socket_); }
    Player(const Player&) = delete;
    Player& operator=(const Player&) = delete;

    // Leaves the connection before, and all that came on it.
    void connect(int port)
    {
        ::close(std::exchange(socket_, ::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0)));
        unread_.clear();
        const timeval patience{120, 0};
        const int yes = 1;
        for (int way : {SO_RCVTIMEO, SO_SNDTIMEO})
            setsockopt(socket_, SOL_SOCKET, way, &patience, sizeof patience);
        setsockopt(socket_, IPPROTO_TCP, TCP_NODELAY, &yes, sizeof yes);
        sockaddr_in from{AF_INET, 0, {htonl(INADDR_LOOPBACK + unsigned(home_))}, {}};
        sockaddr_in to{AF_INET, htons(std::uint16_t(port)), {htonl(INADDR_LOOPBACK)}, {}};
        if (::bind(socket_, reinterpret_cast<sockaddr*>(&from), sizeof from) != 0
            || ::connect(socket_, reinterpret_cast<sockaddr*>(&to), sizeof to) != 0)
            throw std::system_error(errno, std::generic_category(), "no connection");
    }

    void send_bytes(std::string_view bytes, int flags = 0) { ::send(socket_, bytes.data(), bytes.size(), flags | MSG_NOSIGNAL); }
    static std::string line(const std::string& kind, std::string payload)
    {
        return "Xx " + engine::write_json(消息{kind, std::move(payload)}) + "\r\n";
    }
    void send(const std::string& kind, std::string payload) { send_bytes(line(kind, std::move(payload))); }
    template <class T>
    void say(const std::string& kind, const T& value)
    {
        send(kind, engine::write_json(value));
    }

    // None when the connection has ended, or when nothing comes.
    std::optional<消息> next()
    {
        while (unread_.find("\r\n") == unread_.npos) {
            char chunk[16384];
            auto size = ::recv(socket_, chunk, sizeof chunk, 0);
            silent_ = size < 0 && errno == EAGAIN;
            if (size <= 0)
                return std::nullopt;
            unread_.append(chunk, std::size_t(size));
        }
        std::string text = unread_.substr(0, unread_.find("\r\n"));
        unread_.erase(0, text.size() + 2);
        消息 message;
        return engine::read_json(text, message) ? message : 消息{text, ""};
    }
    // The payload of the next message of this kind; earlier ones of other kinds are skipped.
    std::string wait_for(const std::string& kind)
    {
        while (auto message = next())
            if (message->lx == kind)
                return message->xx;
        return "nothing came: " + kind;
    }
    std::string ask(const std::string& kind, std::string payload, const std::string& answer = "Vkr_ShouDaoShuJu")
    {
        send(kind, std::move(payload));
        return wait_for(answer);
    }
    账号信息 log_in(const std::string& name, const std::string& password = "secret1", const std::string& kind = "zhzc")
    {
        账号信息 account;
        engine::read_json(ask(kind, engine::write_json(账户密码{name, password}), "zhmm"), account);
        return account;
    }
    // Begins a match and reports its end; the acknowledgement of that.
    std::string play(const 角色整局信息存储字典& match)
    {
        begin_match();
        return ask("Vkr_XinXiChuanShu", engine::write_json(match));
    }
    std::string begin_match() { return ask("Vkr_KaiShiLiuPai", "[0,1,2,3,4,5,6,7,0,1000,1,0]", "Vkr_PiPeiShuJu"); }
    void catch_up() { ask("bbhd", "", "bbhd"); } // the server has had all that was sent, and what it said is skipped
    bool gone()
    {
        while (next()) {
        }
        return !silent_;
    }

private:
    int home_, socket_ = -1;
    std::string unread_;
    bool silent_ = false;
};

// A folder that is gone after the test.
struct ServerFolder {
    std::string path = (std::filesystem::temp_directory_path() / ("server" + std::to_string(getpid()))).string();
    ServerFolder() { std::filesystem::remove_all(path); }
    ~ServerFolder() { std::filesystem::remove_all(path); }
};

// For a server that is the same whenever and wherever the test runs.
inline ServerOptions steady_server(std::string folder, std::uint64_t seed = 1)
{
    return {.port = 0,
        .folder = std::move(folder),
        .now =
            [] {
                return engine::Date{2026, 3, 2, 12};
            }, // when each test begins
        .ticks = time_stands_still,
        .seed = seed,
        .quick_passwords = true};
}

// The games that start from now on in this process play on that server of this device.
inline void use_server(int port)
{
    engine::settings().set("server", "127.0.0.1");
    engine::settings().set("port", std::to_string(port));
}
