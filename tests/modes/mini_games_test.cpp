#include "cards/dealer.h"
#include "engine/random.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

#include <set>

namespace {

class MiniGames : public testing::Test {
protected:
    engine::World world;
    Scene& scene = world.create<Scene>("场景");
};

TEST_F(MiniGames, HeroesWalkToTheDemonKing)
{
    auto& page = scene.modes.魔王页面;
    auto& board = page.魔王玩法;
    world.run(2);
    EXPECT_TRUE(board.魔王棋盘数量.empty()) << "nothing starts before the page is opened";
    page.打开页面();
    world.run(2);
    ASSERT_EQ(board.魔王棋盘数量.size(), 81);

    for (int round = 1; round <= 6; ++round) {
        board.前进一回合();
        std::set<int> paths;
        for (auto* tile : board.魔王棋盘数量)
            if (tile->当前地块是状态几 == 地块状态::出发位置 && tile->当前是己方当前排第几个 == round)
                paths.insert(tile->当前地块是方向几);
        EXPECT_EQ(paths.size(), round < 6 ? 4u : 0u) << round;
    }
    for (int path = 0; path < 4; ++path) {
        auto away = board.角色控制调整[path + 1].position - board.角色控制调整[0].position;
        EXPECT_FLOAT_EQ(std::abs(away.x), board.方块大小);
        EXPECT_FLOAT_EQ(std::abs(away.y), board.方块大小);
    }
    board.前进一回合();
    EXPECT_EQ(board.当前回合数, 0);
}

TEST_F(MiniGames, TwoTilesExchangeTheirContents)
{
    auto& page = scene.modes.魔王页面;
    auto& board = page.魔王玩法;
    page.打开页面();
    world.run(2);
    engine::List<MW_一块地*> next;
    for (auto* tile : board.魔王棋盘数量)
        if (tile->当前地块是状态几 == 地块状态::即将行动)
            next.add(tile);
    ASSERT_EQ(next.size(), 8);
    next[0]->地块流派 = 3;
    next[1]->地块流派 = 5;
    next[2]->点击自身();
    next[2]->点击自身(); // takes its mark back
    next[0]->点击自身();
    next[1]->点击自身();
    next[3]->点击自身();
    EXPECT_FALSE(next[3]->当前激活);
    board.点击确认交换();
    EXPECT_EQ(next[0]->地块流派, 5);
    EXPECT_EQ(next[1]->地块流派, 3);

    int empty = board.返回当前剩余空地块();
    world.run(3);
    EXPECT_TRUE(page.咒福卡牌.每日诅咒卡[1].click());
    world.run(1);
    EXPECT_EQ(board.返回当前剩余空地块(), empty - 4);
}

TEST_F(MiniGames, AFishIsCaughtAndFightsBack)
{
    auto& game = scene.modes.钓鱼;
    game.打开();
    game.开始按钮.on_press({});
    world.run(0.9);
    game.开始按钮.on_release({});
    EXPECT_FALSE(game.钓鱼阶段.active) << "let go too early";
    game.开始按钮.on_press({});
    world.run(1.1);
    ASSERT_TRUE(game.钓鱼阶段.active);

    EXPECT_TRUE(game.投掷按钮.click());
    engine::kill_tweens(game.鱼[1]);
    game.鱼[1].position = game.瞄准位置.position + engine::Vec3{-250 + 40, 60};
    ASSERT_TRUE(world.run_until([&] { return bool(game.对战阶段.active); }, 20));
    int taps = 0;
    while (game.对战阶段.active && ++taps < 100)
        game.疯狂点击钓鱼();
    EXPECT_EQ(taps, 20);
    world.run(1.5);
    float life = game.敌人当前血量;
    EXPECT_TRUE(game.攻击按钮.click());
    world.run(0.3);
    for (int press = 1; press < 12; ++press)
        game.疯狂点击捕捉();
    world.run(4);
    EXPECT_EQ(game.敌人当前血量, life - 5) << "4 for the catch, 1 for every twelve presses";

    EXPECT_TRUE(world.run_until([&] { return game.玩家当前血量 <= 0; }, 60)) << "standing still in the middle is hit";
    EXPECT_TRUE(game.结果.active);
}

TEST_F(MiniGames, OnlyAJumpEscapesEveryAttack)
{
    auto& game = scene.modes.钓鱼;
    game.打开();
    world.run(0.3);
    game.点击左移动();
    world.run(0.5);
    EXPECT_FLOAT_EQ(game.角色位置.position.x, -1.8f);
    game.点击左移动();
    game.点击右移动();
    world.run(0.4);
    EXPECT_GT(game.角色位置.position.y, 30);
    world.run(1);
    EXPECT_FLOAT_EQ(game.角色位置.position.x, -0.8f);
    EXPECT_EQ(game.当前状态, 钓鱼移动::站立);
}

} // namespace
