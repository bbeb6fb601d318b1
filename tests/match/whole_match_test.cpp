// Whole matches, from the hero pick to the uploaded record.

#include "tests/match/fixture.h"

#include "match/save_check.h"
#include "match/whole_match.h"
#include "net/client.h"

#include <set>

namespace {

// Pairs a referee's number with the method that sets his rules; begin() needs both.
struct Referee {
    int number;
    void (VKR_角色属性总控::*set)();
};

// Plays the same match under each referee and checks the books after every round, so that a fault
// shows in the round that caused it.
struct WholeMatch : Match, testing::WithParamInterface<Referee> {
    // A set, because a placed player is seen again in each later round and must count once.
    std::set<int> places; // given so far

    void check_round()
    {
        ASSERT_TRUE(号码有效(取出全貌(match))) << "a save of this moment would be set aside";
        auto& dealer = *match.玩家卡牌数据调用;
        for (int school = 0; school < 16; ++school) {
            for (int column = 0; column < 23; ++column) {
                const int left = dealer.流派几技能几卡牌数量[school][column];
                ASSERT_TRUE(left >= 0 || match.鼠模式()) << school << ", " << column; // the mouse lends what the pool lacks
                // The upper bound catches a card that is returned to the pool twice.
                ASSERT_LE(left, 返回稀有度(column).数量) << school << ", " << column;
            }
        }
        // The local player's gold is held by the dealer and by his state, and the two must agree.
        ASSERT_EQ(dealer.玩家金币(), match.战况(0).当前玩家金币);
        for (int slot = 0; slot < 8; ++slot) {
            auto& state = match.战况(slot);
            ASSERT_LE(state.当前玩家金币, state.玩家总经济) << slot;
            // A credit card is the one excuse for a debt.
            ASSERT_TRUE(state.当前玩家金币 >= 0 || match.信用卡[slot] >= 1) << slot;
            // Rank 0 means still playing and rank 1 is the winner, who is alive too.
            ASSERT_EQ(match.存活(slot), state.出局排名第几 == 0 || state.出局排名第几 == 1) << slot;
            if (state.出局排名第几 > 0)
                places.insert(state.出局排名第几);
        }
    }

    // Valid between start_round() and finish_round(), while the pairs stand.
    void check_pairs()
    {
        std::array<int, 8> fights{};
        for (int arena = 1; arena <= 4; ++arena)
            for (int slot : match.第几组信息(arena))
                ++fights[std::size_t(slot)];
        int alive = 0, twice = 0;
        for (int slot = 0; slot < 8; ++slot) {
            ASSERT_EQ(fights[std::size_t(slot)] > 0, match.存活(slot)) << slot;
            ASSERT_LE(fights[std::size_t(slot)], 2);
            alive += match.存活(slot);
            twice += fights[std::size_t(slot)] == 2;
        }
        // An odd number of players leaves one without a partner, so somebody fights twice: with 7
        // alive, four arenas have 8 places. With an even number nobody does.
        ASSERT_EQ(twice, alive % 2);
    }

    // Reads the last message sent, so it has to be called before anything else is sent.
    角色整局信息存储字典 uploaded()
    {
        角色整局信息存储字典 record;
        auto& waiting = match.网络信息传递模块->刚发送的信息内容;
        EXPECT_EQ(waiting.lx, "Vkr_XinXiChuanShu");
        EXPECT_TRUE(engine::read_json(waiting.xx, record));
        return record;
    }
};

// The suite runs once for each of these five referees.
INSTANTIATE_TEST_SUITE_P(Referees, WholeMatch,
    testing::Values(Referee{鼠裁判, &VKR_角色属性总控::设置为鼠鼠模式相关设置},
        Referee{牛裁判, &VKR_角色属性总控::设置为牛牛模式}, Referee{兔裁判, &VKR_角色属性总控::设置为兔兔模式},
        Referee{鸡裁判, &VKR_角色属性总控::设置为鸡总裁模式}, Referee{猪裁判, &VKR_角色属性总控::设置为猪猪模式}));

TEST_P(WholeMatch, HoldsTogetherUntilItsRecordIsUploaded)
{
    for (int seed = 0; seed < 2; ++seed) {
        SCOPED_TRACE("seed " + std::to_string(seed));
        engine::seed_random(std::uint64_t(seed));
        places.clear();
        const bool wins = seed % 2 == 0; // the local player, every fight
        begin(GetParam().set, GetParam().number);
        check_round();
        // A failed ASSERT in a helper leaves only that helper, so the loop has to look for fatal
        // failures itself.
        while (!HasFatalFailure() && match.战况(0).出局排名第几 == 0) {
            // Ends a match that would never be decided.
            ASSERT_LT(match.当前战斗回合数, 60);
            start_round();
            check_pairs();
            // The result names the losing side: a 2 in arena 1 lets the local player win.
            finish_round([&](int arena) { return arena == 1 && wins ? 2 : engine::random(1, 3); });
            ASSERT_FALSE(match.战斗中判定);
            check_round();
        }
        if (HasFatalFailure())
            return;

        const int place = match.战况(0).出局排名第几;
        // Ranks run from 8 upward as players drop out. Whoever ends fourth has seen 8, 7, 6, 5 and
        // 4 given, which is 9 - 4 = 5 different places.
        EXPECT_EQ(places.size(), std::size_t(9 - place)) << "places are given once, from the last up";
        EXPECT_EQ(place == 1, match.本场战斗胜利判定);
        EXPECT_TRUE(!wins || place == 1);
        const auto record = uploaded();
        EXPECT_EQ(record.wjmc, "自己");
        EXPECT_EQ(record.bjpm, place);
        EXPECT_EQ(record.jshh, match.当前战斗回合数);
        EXPECT_FALSE(match.每场战斗只反馈一次BUG) << "a sound record was reported to the server";
    }
}

} // namespace
