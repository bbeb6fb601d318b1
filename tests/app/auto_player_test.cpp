#include "app/auto_player.h"

#include "engine/log.h"
#include "engine/save_file.h"
#include "engine/settings.h"
#include "server/server.h"
#include "tests/server/player.h"

#include <gtest/gtest.h>

// The whole way of a new player, through the real client, socket and server.
TEST(AutoPlayer, PlaysAMatchFromTheLoginToTheLobby)
{
    ServerFolder folder;
    const std::string usual_saves = engine::save_folder();
    engine::set_save_folder(folder.path + "/saves");
    GameServer server{{.port = 0, .folder = folder.path + "/server", .admins = {}, .gift_codes = {}, .send_code = {}, .now = {}}};
    engine::settings().set("server", "127.0.0.1");
    engine::settings().set("port", std::to_string(server.port()));
    engine::seed_random(7);
    {
        engine::World world;
        auto& scene = world.create<Scene>("场景");
        std::string pages;
        AutoPlayer player(
            scene, [&](double seconds) { world.frame(seconds); }, [&](const std::string& page) { pages += page + ' '; });
        EXPECT_TRUE(player.play_match()) << player.problem << "\nPages: " << pages;
        EXPECT_GT(scene.governor.本局帐号信息.jf, 0);
    }
    engine::settings().set("server", "");
    engine::set_save_folder(usual_saves);
}
