/*
 * Gives a test a real game server with a folder of its own and a game that begin() can throw away
 * and build anew, like a restart of the program, while the server keeps its accounts.
 */
#pragma once
#include "engine/save_file.h"
#include "tests/net/scripted_server.h"

#include <gtest/gtest.h>

// A game and its server on one device.
class Device : public testing::Test {
protected:
    ServerFolder folder;
    GameServer server{steady_server(folder.path)};
    std::unique_ptr<engine::World> world;
    Scene* scene = nullptr;

    Device()
    {
        use_server(server.port());
        begin();
    }
    void begin()
    {
        // Ends the old world before the new one is built; the assignment alone would have both
        // alive for a moment.
        world.reset();
        world = std::make_unique<engine::World>();
        scene = &world->create<Scene>("场景");
    }
    VKR_角色属性总控& 总控() { return scene->governor; }
    VKR_新登陆窗口& 窗口() { return scene->login.新的登陆设计; }
    template <class Condition>
    bool reaches(Condition holds)
    {
        return run_game_until(*world, holds);
    }
    void register_account(const std::string& name, const std::string& password)
    {
        ASSERT_TRUE(reaches([&] { return bool(scene->login.takes_input); }));
        scene->login.点击主页面任意按钮进入游戏();
        窗口().玩家点击了同意协议();
        窗口().账号注册.text = name;
        窗口().密码注册.text = password;
        窗口().点击账号密码注册登陆();
        ASSERT_TRUE(reaches([&] { return 总控().玩家登录账号ID != 0; }));
    }
};
