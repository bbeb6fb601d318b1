#include "app/auto_player.h"

#include "tests/server/player.h"

#include <gtest/gtest.h>

// The whole way of a new player, through the real client, socket and server.
TEST(AutoPlayer, PlaysAMatchFromTheLoginToTheLobby)
{
    ServerFolder folder;
    GameServer server{steady_server(folder.path)};
    use_server(server.port());
    engine::seed_random(7);
    engine::World world;
    auto& scene = world.create<Scene>("场景");
    std::string pages;
    AutoPlayer player(
        scene, [&](double seconds) { world.frame(seconds); }, [&](const std::string& page) { pages += page + ' '; });
    EXPECT_TRUE(player.play_match()) << player.problem << "\nPages: " << pages;
    EXPECT_GT(scene.governor.本局帐号信息.jf, 0);
}
