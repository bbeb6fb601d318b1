/*
 * Builds the scene once for each lobby test and leaves the player on the first page, with helpers
 * to open pages and read what was shown or sent. The helpers let a second run after opening, so
 * fades are over when they return.
 */
#pragma once
// A player who looks around in the lobby.

#include "scene/scene.h"

#include <gtest/gtest.h>

using engine::List;

struct Lobby : testing::Test {
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& governor = scene.governor;
    大厅页面组& lobby = scene.lobby;
    VKR_00_主页面常规导航& bar = lobby.常规导航;

    void SetUp() override
    {
        governor.玩家登录账号ID = 7;
        bar.点击了位置几(0);
        show(bar);
        world.run(1);
    }
    // The values are tab positions on the bar, hence the gap before the shop.
    enum Page { leaderboard = 1, album, growth, shop = 5, activities };
    void open(Page page)
    {
        bar.点击了位置几(page);
        world.run(1);
    }
    enum Tab { pets, items, perks, limit_break };
    void open(Tab tab)
    {
        open(growth);
        lobby.局外控制.点击激活页面几(tab);
        world.run(1);
    }
    std::string toast() const { return scene.texts.提示书写.提示[0].提示内容.text; }
    // Points are kept in two places, which must agree.
    void points(int value) { governor.游戏本局玩家积分 = governor.本局帐号信息.jf = value; }
    // The request that waits for its answer.
    std::string request() const
    {
        return scene.net.网络信息传递模块.刚发送的信息内容.lx + scene.net.网络信息传递模块.刚发送的信息内容.xx;
    }
};
