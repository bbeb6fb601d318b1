// A player who tries everything that a match offers. After each of his presses his cards, his purchases, the greenhouse and the
// schools' experience agree, and he has paid what was shown, also where he has closed the game and come back. In the arena his
// record fights with the build that he had.

#include "match/shared_tables.h"
#include "modes/greenhouse.h"
#include "tests/tour/tour.h"

#include <fmt/core.h>

#include <numeric>

namespace {

constexpr int matches = 5;
constexpr int referees[] = {鼠裁判, 牛裁判, 鸡裁判, 猪裁判, 兔裁判};
constexpr const char* heroes[] = {"杜苟", "克苏鲁之眼", "翼"};

using Copies = engine::Array<int, 16 * 23>; // by a card's place

class VariedMatch : public Tour {
protected:
    VariedMatch()
    {
        server_options.seed = seed;
        engine::seed_random(seed);
    }

    // Other matches: --gtest_random_seed=N.
    const std::uint64_t seed = std::uint64_t(testing::GTEST_FLAG(random_seed) * matches + GetParam());
    const int referee = referees[seed % std::size(referees)];
    const char* const hero = heroes[seed % std::size(heroes)]; // not in a match of the pig

    VKR_发牌总控代码& dealer() { return scene().cards.发牌总控; }
    VKR_卡牌展开模块控制& row() { return dealer().卡片展开控制; }
    VKR_05_牛牛裁判专属玩法设计& greenhouse() { return scene().modes.牛牛耕地; }

    void begin()
    {
        log_in([this](账号信息& account) { account.jf = referee == 猪裁判 ? 8000 : 3000; });
        referee == 猪裁判 ? begin_with_a_locked_referee(referee) : begin_match(referee, 查找角色编号(hero));
        ASSERT_EQ(match().本轮裁判选择编号是几, referee);
    }

    // Until the match is over for him. What stands in the way comes first.
    void play()
    {
        while (match().战况(0).出局排名第几 == 0) {
            if (chance(1))
                close_and_resume();
            else if (match().战斗中判定)
                decide_fights();
            else if (!answer() && !shop())
                wait(0.5);
            check("nothing");
        }
    }

    // What he holds, by his purchases, and what stands in the greenhouse or waits for a plot there.
    Copies bought()
    {
        Copies copies;
        for (int i = 0; i < dealer().玩家本局累计获得流派几.size(); ++i)
            if (const 卡牌字典 card{dealer().玩家本局累计获得流派几[i], dealer().玩家本局累计获得技能几[i]}; 是卡牌(card))
                copies[卡牌位次(card)] += 是出售(dealer().获得卡牌消费金币数字[i]) ? -1 : 1;
        return copies;
    }
    Copies planted()
    {
        Copies copies;
        for (const auto& plot : greenhouse().所有耕地模块)
            if (plot.技能 != -1)
                ++copies[卡牌位次({plot.流派, plot.技能})];
        for (const 卡牌字典& card : greenhouse().超出大棚空间外面的卡牌统计)
            ++copies[卡牌位次(card)];
        return copies;
    }

    // Without the random cards that fill a short record up.
    void fight_in_arena(角色整局信息存储字典 record)
    {
        record.hqkpsjbsz = {0}; // or the fighter's life would follow it
        match().新擂台数据调用->擂台自身数据 = match().新擂台数据调用->擂台对手数据 = record;
        match().擂台比赛模式 = 擂主赛;
        match().进入初始界面_设置初始界面(false, 1);
    }

private:
    int draw(int count) { return dice_.between(0, count); }
    bool chance(int percent) { return draw(100) < percent; }

    void close_and_resume()
    {
        start();
        log_in_again();
        press(scene().resume_button, 2);
        press(scene().resume_dialog.载入按钮, 8);
    }

    void decide_fights()
    {
        for (auto& arena : scene().arenas)
            if (arena.clock.开始计时 && !arena.fighter(0).角色阵亡判定 && !arena.fighter(1).角色阵亡判定)
                arena.fighter(draw(2)).倒计时结束强制失败方阵亡();
        wait(0.5);
    }

    // The purse loses what was shown. Whatever else it gains meanwhile is booked as earned.
    bool act(const std::string& name, int price, const std::function<bool()>& action)
    {
        const auto purse = [this] {
            return dealer().玩家金币() - match().战况(0).玩家总经济 - match().传家宝累计获得金币[0]
                - 200 * match().随机装置累计获得个数;
        };
        const int before = purse();
        if (!action())
            return false;
        EXPECT_EQ(before - purse(), price) << name << " in round " << match().当前战斗回合数 << ", seed " << seed;
        check(name);
        wait(0.1 * draw(10));
        return true;
    }
    bool act(const std::string& name, engine::Node& control, int price = 0)
    {
        return act(name, price, [&] { return hand().press(control); });
    }

    // What has to be answered before the shop goes on.
    bool answer()
    {
        auto& pig = scene().modes.猪猪选择;
        if (hand().press(scene().texts.裁判简介.关闭按钮) || hand().press(scene().item_popup.关闭按钮))
            return true;
        return (chance(70) ? act("another hero", pig.接受按钮, -200) : act("the same hero", pig.拒绝按钮, 200)) || choose_school()
            || visit_merchant() || choose_talent() || act("device", scene().modes.牛牛设备.设备卡牌调用[draw(3)]);
    }

    bool choose_school()
    {
        auto& page = scene().items.流派选择;
        if (act("school chosen", page.按钮显示))
            return true;
        if (!hand().spot_of(page.主要流派[0]))
            return act("wish or exchange", chance(50) ? page.祝福选项01 : page.祝福选项02);
        act("school to have", page.禁用流派[draw(8)]); // in an exchange
        return act("school", page.主要流派[draw(8)]);
    }

    bool visit_merchant()
    {
        auto& merchant = scene().items.商人;
        return act("item taken", merchant.确认按钮) || act("item", merchant.装备遗迹单项控制[draw(3)])
            || act("merchant", merchant.商人图片);
    }

    bool choose_talent()
    {
        auto& panel = scene().hud.右下角角色信息控制;
        auto& tree = panel.对应天赋树设置;
        if (!panel.天赋可以获取提示.visible())
            return act("talents closed", tree.关闭按钮);
        return act("talent", chance(50) ? tree.左侧技能选择button : tree.右侧技能选择button) || act("talents", panel.命轮);
    }

    bool shop()
    {
        const int roll = draw(100);
        if (dealer().锁定判定 && chance(50))
            return act("unlock", dealer().锁定按钮);
        if (roll < 50)
            return buy(row().四张卡牌控制[draw(4)]);
        if (roll < 60)
            return match().鼠模式() ? act("refresh for energy", scene().modes.鼠鼠刷新)
                                    : act("refresh", dealer().刷新按钮, price(dealer().刷新_text));
        if (roll < 68)
            return act("random card", dealer().随机按钮, price(dealer().随机100_text));
        if (roll < 70)
            return act("lock", dealer().锁定按钮);
        if (roll < 78)
            return use_relic(draw(3));
        if (roll < 88)
            return match().牛模式() && tend_greenhouse();
        return act("ready", scene().ready_button);
    }

    // What a press will cost: a free thing has no number, and nothing is sold that is too dear or in a locked row.
    int price(const engine::Text& label)
    {
        const int shown = label.number(0);
        return dealer().锁定判定 || match().锁定操作回合 >= 1 || !dealer().买得起(shown) ? 0 : shown;
    }

    bool buy(VKR_获得技能卡牌控制& card)
    {
        const 卡牌字典 key = 规范卡牌(card.当前卡牌流派代号, card.当前卡牌流派技能代号);
        const bool sells = !card.已售馨判定 && !card.强制不能购买 && !dealer().不发给玩家(0, key, false);
        return act("card", card, sells ? price(card.卡牌费用) : 0);
    }

    bool use_relic(int place)
    {
        auto& slot = row().遗物位置.栏位[place];
        const 遗物 relic = match().持有遗物(0, place);
        const bool works = slot.次数.number(0) >= 1;
        const int cost = relic == 遗物::短暂时光机 ? 70 : relic == 遗物::神迹耳环 && match().神迹耳环 == 0 ? 50 : 0;
        return act(fmt::format("relic {}", int(relic)), slot, works && dealer().买得起(cost) ? cost : 0);
    }

    bool tend_greenhouse()
    {
        if (!act("greenhouse", greenhouse().展开按钮))
            return false;
        wait(1);
        for (int moves = draw(8); moves > 0; --moves) {
            auto& plot = greenhouse().所有耕地模块[draw(chance(80) ? 16 : 40)]; // most cards stand in the first rows
            const bool sells = !plot.是空地() && chance(15);
            const int money = sells ? VKR_05_回收站::计算回收金额(plot.技能, plot.设备编号) : 0;
            const engine::Vec3 to =
                sells ? greenhouse().回收站调用.world_position() : greenhouse().所有耕地模块[draw(40)].world_position();
            act(sells ? "sale" : "move", -money, [&] { return hand().drag(plot, {to.x, to.y}); });
        }
        return act("greenhouse closed", greenhouse().关闭按钮);
    }

    void check(const std::string& after)
    {
        std::string faults;
        if (dealer().玩家金币() != match().战况(0).当前玩家金币)
            faults += fmt::format("{} gold, but {} in the standings\n", dealer().玩家金币(), match().战况(0).当前玩家金币);
        check_cards(faults);
        if (faults != std::exchange(known_faults_, faults) && !faults.empty())
            ADD_FAILURE() << "After \"" << after << "\" in round " << match().当前战斗回合数 << ", seed " << seed << ":\n"
                          << faults;
    }

    void check_cards(std::string& faults)
    {
        const Copies copies = bought();
        if (match().牛模式() && planted() != copies)
            faults += "The greenhouse has other cards than he bought\n";
        engine::Array<int, 16> learned;
        for (const auto& [school, column, level] : dealer().本局玩家卡牌等级判定[0]) {
            const int count = copies[卡牌位次({school, column})], expected = level_of({school, column}, count);
            const bool leaps = match().短小精悍[0] >= 1 && 是普通(column) && level == 4 && count == 3; // without a card for it
            if (std::max(level, 0) != expected + leaps)
                faults += fmt::format("({}, {}), bought {} times, has level {}\n", school, column, count, level);
            for (int taught : {school, column})
                if (是流派(taught))
                    learned[taught] += expected * 返回稀有度(column).流派经验;
        }
        for (int place = 0; place < 8; ++place) {
            const int school = match().转化后流派(0, match().当前可用流派[place]), has = dealer().所有玩家流派等级[0][school];
            const int from_elsewhere = match().擂台赛数据记录[擂台数据::流派经验 + place]; // booked for twenty rounds
            const int expected = learned[school] + from_elsewhere;
            if (match().当前战斗回合数 <= 20 ? has != expected : has < expected)
                faults += fmt::format("School {} has {} points and not {}\n", school, has, expected);
        }
    }

    int level_of(卡牌字典 card, int copies)
    {
        if (!match().牛模式())
            return match().鼠模式() ? copies * 返回稀有度(card.卡牌技能几).最高等级 : copies;
        int level = 0;
        for (const auto& plot : greenhouse().所有耕地模块)
            if (卡牌字典{plot.流派, plot.技能} == card)
                level = std::max(level, 返回耕地卡牌等级(card.卡牌技能几, plot.当前土地额外提升 + 1));
        return level;
    }

    engine::SeededRandom dice_{seed};
    std::string known_faults_; // each is told once
};

INSTANTIATE_TEST_SUITE_P(Seeds, VariedMatch, testing::Range(0, matches));

TEST_P(VariedMatch, HoldsTogetherAndFightsOnInTheArena)
{
    begin();
    play();
    const auto levels = dealer().本局玩家卡牌等级判定[0];
    const Copies copies = match().牛模式() ? planted() : Copies();
    const bool mouse = match().鼠模式();
    const AutoPlayer player(scene(), hand());
    play_until([&] { return player.in_lobby(); });
    if (match().玩家全局信息存储[0].hqkplpj.empty())
        return; // no record is kept of somebody without a card

    const auto record = newest_record();
    fight_in_arena(record);
    // There a fighter has twenty rounds of the mouse's cards, or 10000 gold.
    const bool is_whole = mouse ? record.jshh <= 20 : std::accumulate(record.hqkpxfcb.begin(), record.hqkpxfcb.end(), 0) <= 10000;
    for (const auto& [school, column, level] : levels) {
        // No card is weakened there, and without a greenhouse each copy brings its level.
        const int place = 卡牌位次({school, column}), expected = column == 削弱卡 ? 0 : std::max(level, copies[place]);
        const int fights_with = dealer().本局玩家卡牌等级判定[0][place].卡牌等级;
        EXPECT_TRUE(fights_with == expected || (!is_whole && fights_with < expected))
            << "(" << school << ", " << column << ") has level " << fights_with << " and not " << expected << ", seed " << seed;
    }
}

} // namespace
