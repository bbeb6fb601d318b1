// The two mini-games of the arena's page: the demon king's board and fishing.

#include "engine/keys.h"
#include "tests/tour/tour.h"

namespace {

// A test calls enter once, since it logs in, and then either works the board directly or goes
// through hook and land_the_fish, each of which relies on the state the one before it left.
class MiniGameTour : public Tour {
protected:
    魔王页面组& page() { return scene().modes.魔王页面; }
    MW_魔王玩法总代码控制调用& board() { return page().魔王玩法; }
    UI_钓鱼代码& fishing() { return scene().modes.钓鱼; }

    // The button comes as a pointer to member, so it is looked up in the scene only after the
    // login and the press that opens the page.
    void enter(engine::Button 玩法页面组::*button)
    {
        log_in();
        press(scene().profile.NEW_擂台按钮, 2);
        press(scene().modes.*button);
    }

    // The cards may come up some time after the press that calls for them, hence the wait. The
    // place is an index into 每日诅咒卡, and the tests use 0 to 2.
    void pick_card(int place)
    {
        wait_until([&] { return page().咒福卡牌.随机技能显示关闭.visible(); });
        press(page().咒福卡牌.每日诅咒卡[place], 0.7);
    }

    // The tiles keep the order of 魔王棋盘数量, so an index means the same tile for as long as the
    // caller holds the list. The list is a snapshot: it doesn't follow later changes of state.
    std::vector<MW_一块地*> tiles(地块状态 state)
    {
        std::vector<MW_一块地*> found;
        std::ranges::copy_if(
            board().魔王棋盘数量, std::back_inserter(found), [&](auto* tile) { return tile->当前地块是状态几 == state; });
        return found;
    }

    // The length of the press decides: 0.8 seconds leave the start page open, 1.1 seconds go on to
    // the throw. The call throws if the button can't be reached.
    void hold_start(double seconds) { hand().press_at(hand().spot_of(fishing().开始按钮).value(), seconds); }

    // From the start to the first choice.
    void hook(const std::string& kind)
    {
        auto& game = fishing();
        hold_start(1.1);
        game.设置鱼种类.fill(kind);
        stop("fishing-pond", game.投掷按钮);
        press(game.投掷按钮);
        wait_until([&] { return game.state == "reel"; });
        stop("fishing-bite", game.疯狂点击按钮);
        // The taps stop as soon as the stage is over; the limit of 30 keeps a stage that never
        // ends from hanging the test.
        for (int tap = 0; tap < 30 && game.对战阶段.active; ++tap)
            press(game.疯狂点击按钮, 0.05);
        wait(1.5);
        stop("fishing-choice-" + kind, game.攻击按钮);
    }

    // All keys go down before the wait and come up after it, so "AD" is one press of both keys and
    // none stays held for later steps.
    void hold_keys(std::string_view keys, double seconds)
    {
        for (char key : keys)
            engine::set_key(key, true);
        wait(seconds);
        for (char key : keys)
            engine::set_key(key, false);
    }

    // Does what the page calls for, as late as a person would.
    void dodge_until_the_choice(bool by_keys)
    {
        auto& game = fishing();
        const std::map<std::string, std::pair<engine::Node*, const char*>> answers{
            {"from left", {&game.右移按钮, "D"}}, {"from right", {&game.左移按钮, "A"}}, {"from both", {&game.跳跃按钮, "AD"}}};
        // Each pass waits for the state to leave "dodge". An attack found in the table is answered
        // after 0.3 seconds, and 0.6 seconds later the state should be "dodge" again for the next
        // one. Any other state, such as "choice", has no answer and ends the loop.
        while (game.state == "dodge") {
            wait_until([&] { return game.state != "dodge"; });
            if (auto answer = answers.find(game.state); answer != answers.end()) {
                wait(0.3);
                const auto [button, keys] = answer->second;
                by_keys ? hold_keys(keys, 0.1) : press(*button, 0.1);
                wait(0.6);
            }
        }
    }

    // Must be called in the state "choice". A turn is an attack, the taps of the pull and the
    // dodging that follows, until the state is no longer "choice" or ten turns are over. Full
    // health at the end shows that the dodging worked.
    void land_the_fish(bool by_keys)
    {
        auto& game = fishing();
        std::optional<engine::Vec2> spot;
        for (int turn = 0; turn < 10 && game.state == "choice"; ++turn) {
            press(game.攻击按钮, 0.3);
            for (int tap = 0; tap < 24 && game.state == "pull"; ++tap) {
                // The spot is noted before each tap, because the tap may end the pull and take the
                // button away; the extra tap after the fight needs the place.
                spot = hand().spot_of(game.捕捉按钮);
                press(game.捕捉按钮, 0.05);
            }
            wait_until([&] { return game.state != "pull"; });
            dodge_until_the_choice(by_keys);
        }
        hand().press_at(spot.value()); // a tap too many, as people do
        wait(0.2);
        EXPECT_EQ(game.state, "won");
        EXPECT_EQ(game.玩家当前血量, game.玩家最大血量);
    }
};

TEST_P(MiniGameTour, HeroesWalkOverSwappedTilesToTheDemonKing)
{
    enter(&玩法页面组::魔王按钮);
    wait(2);
    stop("demon-cards", page().关闭按钮);
    const int empty = board().返回当前剩余空地块();
    pick_card(1);
    EXPECT_EQ(board().返回当前剩余空地块(), empty - 4);
    stop("demon-items-thrown", page().关闭按钮);

    const auto next = tiles(地块状态::即将行动);
    // An assertion rather than an expectation, because the lines below index into the list.
    ASSERT_EQ(next.size(), 8u);
    next[0]->地块流派 = 3, next[1]->地块流派 = 5;
    for (int tile : {2, 2, 0, 1, 3}) // the first takes its mark back, the last is one too many
        press(*next[std::size_t(tile)], 0.3);
    EXPECT_FALSE(next[3]->当前激活);
    stop("demon-marked", board().转化按钮变化);
    // The two marked tiles, 0 and 1, exchange their 地块流派. They were given 3 and 5 beforehand so
    // that the swap shows as 5 and 3.
    press(board().转化按钮变化);
    EXPECT_EQ(std::pair(next[0]->地块流派, next[1]->地块流派), std::pair(5, 3));

    press(board().翻转按钮);
    press(board().倾斜按钮);
    stop("demon-backs-from-above", board().前进按钮);
    // Both views are switched back, so the steps below are played and pictured from the usual
    // side.
    press(board().翻转按钮);
    press(board().倾斜按钮);

    // Steps 1 to 5 each leave four tiles in 出发位置, and step 6 leaves none. After steps 1 to 4 a
    // card is due, at places 1, 2, 0 and 1; without the pick the walk would not go on as expected.
    for (int step = 1; step <= 6; ++step) {
        if (const auto ahead = tiles(地块状态::即将行动); step > 1 && !ahead.empty())
            for (int tile : {0, 1}) {
                press(*ahead[std::size_t(tile)], 0.3);
                EXPECT_TRUE(ahead[std::size_t(tile)]->显示激活状态.visible()) << "each step has two marks, " << step;
            }
        press(board().前进按钮, 0.9);
        EXPECT_TRUE(std::ranges::none_of(board().魔王棋盘数量, [](auto* tile) { return tile->显示激活状态.visible(); })) << step;
        EXPECT_EQ(tiles(地块状态::出发位置).size(), step < 6 ? 4u : 0u) << step;
        if (step == 1 || step == 6)
            stop("demon-step-" + std::to_string(step), page().关闭按钮);
        if (step <= 4)
            pick_card(step % 3);
    }
    for (int hero = 1; hero <= 4; ++hero) {
        // The distance is counted along the two axes of the board, so two tiles straight ahead and
        // one tile each way both pass. Height is left out.
        const engine::Vec3 away = board().角色控制调整[hero].position - board().角色控制调整[0].position;
        EXPECT_EQ(std::abs(away.x) + std::abs(away.y), 2 * board().方块大小);
    }
    press(board().后退按钮);
    EXPECT_EQ(tiles(地块状态::出发位置).size(), 4u) << "they stand on their last tiles again";
    // The first press repeats the sixth step, which was just taken back; the second goes beyond
    // it, and the round counter is at 0 again.
    press(board().前进按钮);
    press(board().前进按钮);
    EXPECT_EQ(board().角色控制调整[0].角色.current(), "VKR_DaZhao");
    EXPECT_EQ(board().当前回合数, 0);
    for (MW_一块地* tile : board().魔王棋盘数量)
        EXPECT_TRUE(!tile->当前是否显示内容 || tile->显示内容.active) << "no tile is blank on the second lap";
    pick_card(0);
    press(page().关闭按钮);
    EXPECT_TRUE(hand().spot_of(scene().modes.魔王按钮));
}

TEST_P(MiniGameTour, AFishIsLandedByWhoeverFollowsThePage)
{
    enter(&玩法页面组::钓鱼按钮);
    auto& game = fishing();
    hold_start(0.8);
    stop("fishing-start", game.开始按钮); // it was let go too early
    // The test runs once per language, so a different fish in each covers two kinds.
    hook(english() ? "鲨鱼" : "章鱼2");
    land_the_fish(false);
    wait(1);
    stop("fishing-won", game.重新开始按钮);
    press(game.离开按钮);
    EXPECT_EQ(game.背景音乐->clip, scene().lobby.常规导航.常规背景音乐变化);
    EXPECT_TRUE(hand().spot_of(scene().modes.钓鱼按钮));
}

TEST_P(MiniGameTour, TheWhaleIsDodgedWithTheKeys)
{
    enter(&玩法页面组::钓鱼按钮);
    hook("鲸鱼");
    land_the_fish(true);
}

TEST_P(MiniGameTour, WhoStandsStillSeesTheAttacksAndIsDraggedUnder)
{
    enter(&玩法页面组::钓鱼按钮);
    auto& game = fishing();
    hook(english() ? "鲸鱼" : "鲨鱼");
    press(game.防御按钮);
    // Defending leads to "dodge" without a pull, and the next change of state is the attack to be
    // pictured.
    wait_until([&] { return game.state != "dodge"; });
    wait(0.3);
    stop("fishing-attack", game.跳跃按钮);
    // The origin of each shot, taken to the canvas, must lie less than 1000 from the middle in
    // height.
    for (const engine::Node* shot : game.创建攻击弹幕位置.children)
        EXPECT_LT(std::abs((engine::matrix_on_canvas(*shot) * engine::Vec2{}).y), 1000);
    // Nothing is pressed from here on, so the attacks wear the player down until the fight is
    // lost.
    wait_until([&] { return game.state == "lost"; });
    wait(1);
    stop("fishing-lost", game.重新开始按钮);
    press(game.重新开始按钮);
    EXPECT_EQ(game.玩家当前血量, game.玩家最大血量);

    scene().profile.强归显示(); // as the start of a room's match does
    wait(2);
    EXPECT_FALSE(game.active);
}

INSTANTIATE_TEST_SUITE_P(In, MiniGameTour, testing::Values(0, 1), language_name);

} // namespace
