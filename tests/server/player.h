#pragma once
// A player without a game: speaks to a server line by line.

#include "engine/lines.h"
#include "net/account_record.h"
#include "net/messages.h"

#include <gtest/gtest.h>

#include <condition_variable>
#include <filesystem>
#include <mutex>
#include <thread>

class Player {
public:
    explicit Player(int port)
        : client_([this](std::string line) {
              std::lock_guard lock(mutex_);
              消息 message;
              if (line == "dk" || !engine::read_json(line, message))
                  message = {line, ""};
              inbox_.push_back(message);
              news_.notify_all();
          })
    {
        connect(port);
    }

    void connect(int port)
    {
        client_.connect("127.0.0.1", port);
        for (int i = 0; i < 30000 && client_.state() == engine::LineClient::State::connecting; ++i)
            std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }

    void send_bytes(std::string bytes) { client_.send(std::move(bytes)); }
    void send(const std::string& kind, std::string payload)
    {
        send_bytes("Xx " + engine::write_json(消息{kind, std::move(payload)}) + "\r\n");
    }
    template <class T>
    void say(const std::string& kind, const T& value)
    {
        send(kind, engine::write_json(value));
    }

    // The payload of the next message of this kind; earlier ones of other kinds are skipped.
    std::string wait_for(const std::string& kind)
    {
        std::unique_lock lock(mutex_);
        std::string payload = "nothing came: " + kind;
        news_.wait_for(lock, std::chrono::seconds(60), [&] {
            while (!inbox_.empty()) {
                消息 next = inbox_.front();
                inbox_.erase(inbox_.begin());
                if (next.lx == kind) {
                    payload = next.xx;
                    return true;
                }
            }
            return false;
        });
        return payload;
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
    bool gone()
    {
        for (int i = 0; i < 30000 && client_.state() != engine::LineClient::State::closed; ++i)
            std::this_thread::sleep_for(std::chrono::milliseconds(2));
        return client_.state() == engine::LineClient::State::closed;
    }

private:
    std::mutex mutex_;
    std::condition_variable news_;
    std::vector<消息> inbox_;
    engine::LineClient client_;
};

// A folder that is gone after the test.
struct ServerFolder {
    std::string path = (std::filesystem::temp_directory_path() / ("server" + std::to_string(getpid()))).string();
    ServerFolder() { std::filesystem::remove_all(path); }
    ~ServerFolder() { std::filesystem::remove_all(path); }
};
