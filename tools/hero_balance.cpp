// hero-balance [REPEATS]: lets every hero fight every other at four stages of a match, with cards dealt at random from the
// schools that the hero recommends, and prints how often each wins, and in how many more of 100 late fights he does with the left
// talent of each row than with the right one. For whoever changes a hero's figures in assets/角色信息 or his talents.

#include "attributes/hero.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "match/shared_tables.h"
#include "scene/scene.h"

#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <map>
#include <random>

namespace {

// Heroes are indices into 可选角色. Four arenas hold eight fighters, in slots 0 to 7.
constexpr int heroes = 28, arenas = 4;

// cards is how many draws a fighter gets; those of a card that is already at its highest level are
// lost.
struct Stage {
    const char* name;
    int level, cards, round;
};
// The talent columns are printed from the last entry, so the latest stage has to stay at the end.
constexpr Stage stages[] = {{"round 2", 1, 3, 2}, {"round 6", 5, 14, 6}, {"round 11", 10, 30, 11}, {"round 16", 15, 50, 16}};

// Plain numbers without pointers, because one process fills them and another reads them through
// shared memory. Both are out of 100 fights.
struct Rates {
    float wins[heroes];
    float left_talents[heroes][3];
};

struct Pair {
    int right, left;
};

// One world is used for all the fights of a stage, so whatever a fighter carries has to be set
// anew in equip() and deal().
class Ring {
public:
    explicit Ring(const Stage& stage) : stage_(stage)
    {
        // The scene gets a frame before the rules are set, so nothing it does in that frame can
        // overwrite them.
        world_.frame(0.01);
        match_.裁判机制_伤害提升时间 = 30;
        match_.裁判机制_伤害提升百分比 = 5;
        match_.游戏本局玩家积分 = 3000;
        match_.擂台比赛模式 = 赌巅赛; // no help for anybody, and nobody plays the notes
        match_.结算判定 = true;       // and nothing follows from a fight
    }

    // Up to four fights at once; true where the right fighter won.
    std::vector<bool> fight(std::span<const Pair> pairs)
    {
        const int slots = 2 * int(pairs.size());
        match_.当前战斗回合数 = stage_.round;
        // Goes over the unused arenas too, so that no pair of an earlier call stays in them. 第几组信息
        // counts from 1, 场地战斗中判定 from 0.
        for (int i = 0; i < arenas; ++i) {
            auto& pair = match_.第几组信息(i + 1);
            pair.clear();
            if (2 * i >= slots)
                continue;
            pair = {2 * i, 2 * i + 1};
            match_.场地战斗中判定[i] = true;
            equip(2 * i, pairs[i].right);
            equip(2 * i + 1, pairs[i].left);
        }
        // Each step is done for all fighters before the next one starts, so everyone meets an
        // opponent who is just as far.
        for (int i = 0; i < slots; ++i)
            scene_.fighter(i).中间初始属性赋值(false);
        world_.run(0.02, 0.02);
        for (int i = 0; i < slots; ++i)
            scene_.fighter(i).最后属性进行调整();

        // -1 while the fight goes on, 0 if the right fighter has won, 1 if the left one has.
        std::vector<int> winner(pairs.size(), -1);
        // 2500 steps of 0.02 are 50 seconds at most; it stops earlier once each fight is decided.
        for (int step = 0; step < 50 * 50 && std::count(winner.begin(), winner.end(), -1) > 0; ++step) {
            world_.frame(0.02);
            // Set back after each frame, whatever the fights made of it, so that the steps stay
            // equally long.
            engine::time_scale() = 1;
            for (std::size_t i = 0; i < pairs.size(); ++i)
                if (winner[i] < 0)
                    for (int side : {0, 1})
                        if (scene_.fighter(int(2 * i) + side).角色阵亡判定)
                            winner[i] = 1 - side;
        }
        std::vector<bool> right_won;
        for (std::size_t i = 0; i < pairs.size(); ++i) {
            auto &right = scene_.fighter(int(2 * i)), &left = scene_.fighter(int(2 * i) + 1);
            if (winner[i] < 0) { // out of time: who has kept more of his life
                // True is 1, the left fighter; at equal shares the right one wins. The loser is
                // then made to fall.
                winner[i] = share_of_life(right) < share_of_life(left);
                (winner[i] == 0 ? left : right).倒计时结束强制失败方阵亡();
            }
            right_won.push_back(winner[i] == 0);
        }
        // Lets the fights run out before the slots are equipped again.
        world_.run(4, 0.05);
        engine::time_scale() = 1;
        return right_won;
    }

    // 1 is the left talent of a row and 2 the right one. They hold until the next fight() draws
    // new ones.
    const engine::List<int>& talents(int slot) const { return match_.玩家全局信息存储[slot].tfsxz; }

private:
    static float share_of_life(const VKR_战斗UI控制角色& unit) { return float(unit.当前生命值) / float(unit.生命上限); }

    void equip(int slot, int hero)
    {
        const std::string name(可选角色[hero]);
        auto& record = match_.玩家全局信息存储[slot];
        record.jsmc = name;
        record.wjmc = std::to_string(slot);
        record.zbxz = {-1, -1, -1, -1};
        record.ywxz = {-1, -1, -1, -1, -1, -1};
        record.tssj = {};
        // The upper bound is not drawn, so each row gets 1 or 2.
        record.tfsxz = {engine::random(1, 3), engine::random(1, 3), engine::random(1, 3)};
        match_.战况(slot).玩家当前等级 = stage_.level;
        match_.战况(slot).当前玩家金币 = 200;
        engine::List<int> chances;
        for (int i = 0; i < 32; ++i)
            chances.add(engine::random(0, 100));
        scene_.fighter(slot).初始状态设置({}, chances, name, slot, 2000, false);
        // The cards have to be dealt before the two updates, and the second of these needs the
        // number of different cards.
        const int kinds = deal(slot, name);
        match_.更新所有玩家装备属性信息(slot, slot);
        match_.更新所有玩家天赋树属性提升(slot, slot, kinds);
    }

    // Mostly from the hero's two schools, some from two others. Returns how many different cards.
    int deal(int slot, const std::string& hero)
    {
        auto& dealer = *match_.玩家卡牌数据调用;
        auto& experience = dealer.所有玩家流派等级[slot];
        dealer.本局玩家卡牌等级判定[slot] = {};
        experience = {};
        std::vector<int> schools;
        for (int school : 读取角色信息(hero).VKR_推荐流派代号)
            if (是流派(school)) // else all-round
                schools.push_back(school);
        // Fills up to four different schools by drawing again on a repeat. The hero's own stay in
        // front, which the draw below relies on.
        while (schools.size() < 4)
            if (int school = engine::random(0, 16); std::find(schools.begin(), schools.end(), school) == schools.end())
                schools.push_back(school);

        std::map<std::pair<int, int>, int> levels;
        for (int i = 0; i < stage_.cards; ++i) {
            // Six times in ten one of the first two schools, else any of the four: together the
            // first two get 60 + 20 = 80 of 100 draws.
            const int school = schools[engine::random(0, engine::random(0, 10) < 6 ? 2 : 4)], kind = engine::random(0, 100);
            int column = engine::random(16, 18); // the school's own common cards
            if (kind < 55) {
                // If the same school comes up again, the card stays one of its own common ones.
                if (int other = schools[engine::random(0, 4)]; other != school)
                    column = other;
            } else if (kind >= 97 && stage_.round >= 6) {
                // Before round 6 a kind of 97 or more falls through to the next branch and takes a
                // column from 18 to 20.
                column = engine::random(21, 23);
            } else if (kind >= 88) {
                column = engine::random(18, 21);
            }
            // In order, so that schools 7 and 3 give the same card as 3 and 7. The pair refers to
            // school and column instead of copying them, so neither may change from here on.
            const std::pair card = std::minmax(school, column);
            const 卡牌稀有度& rarity = 返回稀有度(card.second);
            if (levels[card] >= rarity.最高等级)
                continue;
            ++levels[card];
            // A card of two schools gives experience to both, one from a school's own columns only
            // to that school.
            for (int gains : {card.first, card.second})
                if (是流派(gains))
                    experience[gains] += rarity.流派经验;
        }
        // Emptied for each fighter, or the cards of the one before would count for this one. Each
        // card is then applied once, at its final level.
        match_.当前流派几累计卡牌数量 = {};
        for (auto& [card, level] : levels)
            match_.根据卡牌获得角色提升(slot, card.first, card.second, level, 0);
        return int(levels.size());
    }

    // The order of these members matters, since each of the last two is initialised from the one
    // before it.
    const Stage& stage_;
    engine::World world_;
    Scene& scene_ = world_.create<Scene>("场景");
    VKR_角色属性总控& match_ = scene_.controller();
};

void measure(const Stage& stage, int repeats, Rates& rates)
{
    std::vector<Pair> pairs;
    // Runs through all 28 * 28 pairs, repeats times over, without a hero against himself. That
    // leaves 756 fights for each repeat, 54 for each hero, half of them on either side.
    for (int i = 0; i < heroes * heroes * repeats; ++i)
        if (Pair pair{i % heroes, i / heroes % heroes}; pair.right != pair.left)
            pairs.push_back(pair);
    // Fixed seeds make a run repeatable, so that a difference after a change comes from the
    // change. They are set before the Ring, whose first frame may draw numbers already.
    engine::seed_random(std::uint64_t(stage.round));
    std::shuffle(pairs.begin(), pairs.end(), std::mt19937(1));
    Ring ring(stage);
    int won[heroes] = {}, won_with_left[heroes][3] = {};
    for (std::size_t i = 0; i < pairs.size(); i += arenas) {
        std::span group(&pairs[i], std::min<std::size_t>(arenas, pairs.size() - i));
        auto right_won = ring.fight(group);
        for (int slot = 0; slot < 2 * int(group.size()); ++slot) {
            const auto [right, left] = group[slot / 2];
            const int hero = slot % 2 == 0 ? right : left;
            const bool has_won = right_won[slot / 2] == (slot % 2 == 0);
            won[hero] += has_won;
            // Winning with the left talent and losing with the right one both speak for the left.
            // With 27 fights each, 18 wins against 9 give 9 + 9 = 18, and 18 * 100 / 54 is 33,
            // just the gap between 67 and 33 per cent.
            for (int row = 0; row < 3; ++row)
                won_with_left[hero][row] += has_won == (ring.talents(slot)[row] == 1) ? 1 : -1;
        }
    }
    for (int i = 0; i < heroes; ++i) {
        const float share = 100.0f / float(2 * (heroes - 1) * repeats);
        rates.wins[i] = share * float(won[i]);
        for (int row = 0; row < 3; ++row)
            rates.left_talents[i][row] = share * float(won_with_left[i][row]);
    }
}

} // namespace

int main(int count, char** arguments)
{
    // Anything that is no number counts as 0 and so becomes 1.
    const int repeats = count > 1 ? std::max(std::atoi(arguments[1]), 1) : 1;
    engine::set_asset_folder(ASSET_FOLDER);
    engine::print_no_log();
    // A process for each stage: the game's world is one for each process.
    void* shared = mmap(nullptr, sizeof(Rates) * std::size(stages), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
    if (shared == MAP_FAILED)
        return 1;
    // The mapping starts out as zeros and is made before the fork, so what the children write
    // there reaches the parent.
    const std::span rates(static_cast<Rates*>(shared), std::size(stages));
    for (std::size_t i = 0; i < std::size(stages); ++i)
        if (fork() == 0) {
            measure(stages[i], repeats, rates[i]);
            // Leaves without the exit handlers and buffers that the child has inherited from the
            // parent.
            _exit(0);
        }
    // wait() gives -1 once no child is left. If one has failed, no table is printed, as its zeros
    // would look like results.
    for (int status = 0; wait(&status) > 0;)
        if (status != 0)
            return 1;
    std::printf("wins in %%, by stage:");
    for (auto& stage : stages)
        std::printf("  %s", stage.name);
    std::puts("  left talents");
    for (int i = 0; i < heroes; ++i) {
        // First the mean over the stages, then each stage, then the three talent rows of the last
        // one.
        float sum = 0;
        for (auto& stage : rates)
            sum += stage.wins[i];
        std::printf("%3.0f ", sum / float(std::size(stages)));
        for (auto& stage : rates)
            std::printf("%5.0f", stage.wins[i]);
        for (float more : rates.back().left_talents[i])
            std::printf("%+5.0f", more);
        std::printf("  %s\n", std::string(可选角色[i]).c_str());
    }
}
