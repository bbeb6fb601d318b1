#pragma once
// A server whose clock the test sets.

#include "server/database.h"
#include "server/server.h"
#include "server/tries.h"
#include "tests/eventually.h"
#include "tests/server/player.h"

#include <gtest/gtest.h>

#include <atomic>

class TestServer : public testing::Test {
protected:
    static constexpr int admin = 207; // the first account after the server's own players
    ServerFolder folder;
    engine::Date date{2026, 3, 4, 12, 0, 0, 2}; // a Wednesday
    std::atomic<std::int64_t> ticks = 0, ticks_read = 0;
    std::vector<std::string> codes;
    std::unique_ptr<GameServer> server = open();

    std::unique_ptr<GameServer> open()
    {
        return std::make_unique<GameServer>(ServerOptions{.port = 0,
            .folder = folder.path,
            .admins = {admin},
            .gift_codes = {"WELCOME1", "GIFT2", "GIFT3", "GIFT4", "WILDCAT3"},
            .send_code = [this](const std::string&, const std::string& code) { codes.push_back(code); },
            .now = [this] { return date; },
            .ticks = [this] { return ticks_read = ticks.load(); },
            .seed = 1,
            .privileged_names = {"Chief"},
            .third_frame_names = {"Framed"},
            .quick_passwords = true});
    }
    // Nothing runs out by itself. What is sent after this comes after the server's tick.
    void let_pass(int seconds)
    {
        ticks += seconds * ticks_a_second;
        ASSERT_TRUE(eventually([this] { return ticks_read == ticks; }));
    }
    Database books() { return Database(folder.path + "/server.db"); } // behind the server's back

    template <class T>
    static T read(const std::string& payload)
    {
        T value{};
        EXPECT_TRUE(engine::read_json(payload, value)) << payload;
        return value;
    }
};
