// Whole games in one room, on bad lines. A process holds one world, so each game is a process of its own.

#include "app/auto_player.h"
#include "battle/fighter.h"
#include "battle/opening.h"
#include "cards/dealer.h"
#include "engine/log.h"
#include "engine/save_file.h"
#include "server/database.h"
#include "tests/net/bad_line.h"
#include "tests/server/player.h"

#include <fmt/ranges.h>
#include <gtest/gtest.h>

#include <atomic>
#include <bit>
#include <fstream>
#include <random>
#include <set>
#include <sys/mman.h>
#include <sys/wait.h>
#include <thread>

namespace {

using namespace std::chrono_literals;

constexpr int never = 1000;
constexpr double longest_match = 10000, longest_wait = 600; // seconds

struct Plan {
    int points = 1000;
    double longest_delay = 2;
    std::vector<double> cuts = {}; // seconds after the room's start
    double cut_lasts = 5;
    int leaves_in_round = never; // 0: before the first fight
    double leaves_after = 0;     // seconds into that round
    bool watches = true;         // when it is out
    int lives = 50;              // fewer make a short match; the same on all devices
    int pet = 0;                 // everybody owns number 3
    bool pays = false;           // lives, for a relic, in the first fight, which it loses

    // One in each round, while the rest of the gold is saved. Without a list it buys whatever it can.
    std::vector<卡牌字典> buys = {};
    std::uint64_t seed = 1;
};

// In memory that all processes share. No game runs ahead of the others, as if they had one clock.
struct Meeting {
    std::atomic<int> port, seated;
    std::atomic<double> clocks[8];
};
constexpr double finished = 1e9;

// Tells of each fight before anything has happened in it.
class Bell : public engine::Node {
public:
    using Node::Node;
    engine::Link<VKR_角色属性总控> match;
    std::function<void()> rings;
    void created() override { each_physics_step(&Bell::listen); }

private:
    void listen()
    {
        if (!std::exchange(fighting_, match->所有玩家控制[0]->开始战斗判定) && fighting_)
            rings();
    }
    bool fighting_ = false;
};

// What a fighter begins with, but for its life. The effects of cards, items and talents are listed by their place among the
// fields.
std::string figures(const 战斗状态& fighter)
{
    std::string text = fmt::format("attack {} speed {} dodge {} critical {} damage {}", fighter.基础攻击力, fighter.攻击速度,
        fighter.闪避率, fighter.暴击率, fighter.全部伤害提升百分比);
    const 效果字段& fields = fighter;
    const auto effects = std::bit_cast<std::array<int, sizeof fields / sizeof(int)>>(fields);
    for (std::size_t i = 0; i < effects.size(); ++i)
        if (effects[i] != 0)
            text += fmt::format(" {}:{}", i, effects[i]);
    return text;
}

class Game {
public:
    Game(Meeting& meeting, int seat, int players, Plan plan, const std::string& folder)
        : meeting_(meeting),
          seat_(seat),
          players_(players),
          plan_(std::move(plan)),
          line_(meeting.port, plan_.longest_delay),
          pacer_(meeting.port),
          diary_(folder + "/diary")
    {
        engine::seed_random(plan_.seed);
        engine::set_save_folder(folder);
        use_server(line_.port());
        bell_.rings = [this] { write_fighters(); };
    }

    // What went wrong; nothing when the game is back in the lobby.
    std::string play()
    {
        if (!take_seat())
            return "never came to the hero pick";
        started_at_ = engine::real_now();
        AutoPlayer player(scene_, [this](double) { live(); });
        const auto at_home = [&] {
            return !match_.是联网() && player.in_lobby() && scene_.net.网络信息传递模块.刚发送的信息内容.lx.empty();
        };
        if (player.play_until([&] { return at_home() || only_watches(); })) {
            while (only_watches() && engine::real_now() < longest_match)
                live();
            player.play_until(at_home);
        }
        if (player.problem.empty() && (scene_.match_screen.visible() || scene_.staging.选人页面.visible() || match_.战斗中判定))
            return "the match goes on behind the lobby";
        return player.problem;
    }

private:
    void frame()
    {
        line_.pump(engine::real_now());
        world_.frame(1.0 / 30);
        const double now = meeting_.clocks[seat_] = engine::real_now();
        if (std::exchange(second_, int(now)) != int(now))
            pacer_.ask("bbhd", "", "bbhd"); // nor does any run away from a server that is held up
        while (*std::min_element(meeting_.clocks, meeting_.clocks + players_) < now - 2)
            std::this_thread::sleep_for(2ms);
    }

    template <class Condition>
    bool reaches(Condition holds)
    {
        for (const double end = engine::real_now() + longest_wait; !holds() && engine::real_now() < end;)
            frame();
        return holds();
    }

    bool only_watches() const
    {
        return match_.是客机() && match_.OL_自身被淘汰 && plan_.watches && match_.总局战斗出局玩家累计 < 7;
    }

    bool take_seat()
    {
        auto& client = scene_.net.网络信息传递模块;
        reaches([&] { return bool(scene_.login.takes_input); });
        scene_.login.新的登陆设计.输入账号.text = match_.当前登陆账号 = fmt::format("player{}", seat_);
        scene_.login.新的登陆设计.输入密码.text = match_.当前登陆密码 = "secret1";
        client.像服务器发送账号密码验证(match_.当前登陆账号, match_.当前登陆密码);
        reaches([&] { return match_.玩家登录账号ID != 0 && client.刚发送的信息内容.lx.empty() && meeting_.seated == seat_; });
        match_.游戏本局玩家积分 = plan_.points;
        match_.当前战斗激活宠物 = plan_.pet;
        scene_.room.玩家点击连接或创建服务器();
        reaches([&] { return match_.是联网(); });
        ++meeting_.seated;
        if (seat_ == 0 && reaches([&] { return meeting_.seated == players_; }))
            scene_.room.玩家点击确认();
        return reaches([&] { return scene_.room.对局已开始; });
    }

    // One frame of the match, with all that the plan has in store.
    void live()
    {
        frame();
        const double now = engine::real_now();
        if (std::erase_if(plan_.cuts, [&](double at) { return now >= started_at_ + at; }) > 0)
            line_.cut(now + plan_.cut_lasts);
        if (auto& again = scene_.net.信息第一时间未收到开启重连模式.从新发送按钮; again.visible())
            again.click(); // the player waits for an answer, which the line has lost
        if (!match_.是联网())
            return stop_watching();
        if (match_.当前战斗回合数 == 0 && match_.准备好了开关显示->visible())
            for (int slot = 0; slot < 8; ++slot)
                match_.战况(slot).当前玩家生命值 = plan_.lives;
        shop_by_plan();
        if (match_.所有玩家控制[0]->开始战斗判定 && std::exchange(plan_.pays, false))
            lose_and_pay();
        write_diary();
        const bool has_result = match_.OL_自身被淘汰 || match_.本场战斗胜利判定;
        if (match_.当前战斗回合数 == plan_.leaves_in_round && (plan_.leaves_after -= 1.0 / 30) < 0 && !has_result)
            return match_.恢复到主页面UI();
        if (match_.总局战斗出局玩家累计 == 7)
            stop_watching();
        else if (plan_.watches && scene_.staging.游戏失败.画面.active)
            scene_.staging.游戏失败.点击返回查看战斗信息();
    }

    void stop_watching()
    {
        if (auto& defeat = scene_.staging.游戏失败; defeat.正常战斗主页面按钮.active && !defeat.画面.active)
            defeat.点击返回主页面按钮();
    }

    void shop_by_plan()
    {
        auto& dealer = *match_.玩家卡牌数据调用;
        const int round = match_.当前战斗回合数;
        if (plan_.buys.empty() || match_.战斗中判定 || !match_.准备好了开关显示->visible())
            return;
        const 卡牌字典 card = round < int(plan_.buys.size()) ? plan_.buys[std::size_t(round)] : 无卡牌;
        const bool done = card == 无卡牌 || dealer.返回玩家该张卡牌的技能等级(0, card) > 0;
        if (dealer.锁定判定 != done)
            dealer.点击锁定当前卡牌();
        if (done || match_.当前显示出售卡牌情况[0] == card)
            return;
        for (int place = 0; place < dealer.出售张数; ++place)
            dealer.卡片展开控制.放上卡牌(place, place == 0 ? card : 无卡牌);
    }

    void lose_and_pay()
    {
        match_.所有玩家控制[0]->倒计时结束强制失败方阵亡();
        auto& relic = match_.玩家全局信息存储[0].ywxz[2];
        relic = int(遗物::恶魔诱惑) % 100;
        match_.玩家卡牌数据调用->设置遗物次数(2, 1);
        match_.玩家点击遗物几(2);
        relic = -1;
    }

    // Cards are known to all from a fight's start; life, gold and places from its end.
    void write_diary()
    {
        const bool fighting = match_.战斗中判定 && match_.活跃场地数字 > 0;
        const int round = match_.当前战斗回合数;
        if (fighting && fought_ != round) {
            fought_ = round;
            write("cards", true);
        } else if (!match_.战斗中判定 && fought_ == round && std::exchange(settled_, round) != round) {
            write("result", false);
        }
    }

    // A copy of somebody who also fights elsewhere comes last, and is known by its opponent.
    void write_fighters()
    {
        for (int place = 0; place < (match_.本轮战斗匹配玩家数量 + 1) / 2 * 2; ++place) {
            const auto& fighter = *match_.所有玩家控制[place];
            const bool copy = fighter.当前数据是分身判定;
            const auto& known = copy ? *match_.所有玩家控制[place - 1] : fighter;
            const auto whose = fmt::format("round {} {} of seat {}", match_.当前战斗回合数,
                copy ? "copy against fighter" : "fighter", match_.座位兑换(known.绑定玩家编号));
            diary_ << whose << ": " << figures(fighter) << '\n';
            // Once the host has reported, a fighter may have the life that it has there by now. A slime's maximum falls with the
            // first hit.
            if (fighter.服务器更新当前生命 == 战斗状态::未收到 && fighter.粘液体质 == 0)
                diary_ << whose << " begins with life: " << fighter.生命上限 << '\n';
        }
        diary_ << std::flush;
        if (参战宠物(match_, 0) != plan_.pet)
            engine::log_error("the pet has stayed at home");
    }

    void write(const char* what, bool cards)
    {
        for (int seat = 0; seat < 8; ++seat) {
            const int slot = match_.座位兑换(seat);
            const auto& standing = match_.战况(slot);
            diary_ << fmt::format(
                "round {} {} of seat {}: life {} place {}", fought_, what, seat, standing.当前玩家生命值, standing.出局排名第几);
            if (!cards)
                diary_ << " gold " << standing.当前玩家金币 - (slot == 0 ? scene_.net.房间.独知金币 : 0) << how_it_fell(slot);
            for (const auto& card : match_.玩家卡牌数据调用->本局玩家卡牌等级判定[slot])
                if (cards && card.卡牌等级 > 0 && match_.存活(slot))
                    diary_ << fmt::format(" {}/{}x{}", card.卡牌流派, card.卡牌技能几, card.卡牌等级);
            diary_ << std::endl;
        }
    }

    std::string how_it_fell(int slot) const
    {
        for (int place = 0; place < (match_.本轮战斗匹配玩家数量 + 1) / 2 * 2; ++place)
            if (const auto& fighter = *match_.所有玩家控制[place];
                fighter.绑定玩家编号 == slot && !fighter.当前数据是分身判定 && fighter.角色阵亡判定)
                return fmt::format(" fell {}", fighter.阵亡方式);
        return "";
    }

    Meeting& meeting_;
    const int seat_, players_;
    Plan plan_;
    BadLine line_;
    Player pacer_;
    std::ofstream diary_;
    engine::World world_;
    Scene& scene_ = world_.create<Scene>("场景");
    VKR_角色属性总控& match_ = scene_.governor;
    Bell& bell_ = world_.create<Bell>("bell");
    double started_at_ = 0;
    int second_ = 0, fought_ = -1, settled_ = -1;
};

[[noreturn]] void run_game(Meeting& meeting, int seat, int players, const Plan& plan, const std::string& folder)
{
    while (meeting.port == 0)
        std::this_thread::sleep_for(1ms);
    std::filesystem::create_directories(folder);
    const bool quiet = std::freopen((folder + "/standings").c_str(), "w", stdout);
    std::ofstream problems(folder + "/problems");
    engine::add_log_listener([&](const engine::LogLine& line) {
        if (line.level == engine::Level::error)
            problems << line.text << std::endl;
    });
    problems << Game(meeting, seat, players, plan, folder).play() << std::flush;
    meeting.clocks[seat] = finished;
    _exit(quiet ? 0 : 1);
}

void make_account(int port, int seat)
{
    Player player(port);
    const std::string name = fmt::format("player{}", seat);
    const int id = player.log_in(name).ID;
    player.ask("yhm_xg", engine::write_json(字体结合数字数组字典{{name}, {id}}), "yhmbcz");
    player.ask("Vkr_DLJL", std::to_string(id));
    player.ask("VKR_YCXDHM", engine::write_json(字体结合数字数组字典{{礼包表[4].默认兑换码}, {id}}), "Vkr_dhm_fh");
}

struct Outcome {
    int rounds = 0; // seen to their end
    int last = 0;   // the last round whose fight was seen; its end may come together with the next fight
    int place = 0;  // that the server has booked
};

std::vector<Outcome> play_room(const std::vector<Plan>& plans)
{
    const int players = int(plans.size());
    ServerFolder folder;
    const auto folder_of = [&](int seat) { return fmt::format("{}/game{}", folder.path, seat); };
    auto& meeting = *new (mmap(nullptr, sizeof(Meeting), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0)) Meeting{};
    std::fflush(stdout);
    std::map<pid_t, int> games;
    for (int seat = 0; seat < players; ++seat) {
        const pid_t game = fork(); // before the server has a thread
        if (game == 0)
            run_game(meeting, seat, players, plans[std::size_t(seat)], folder_of(seat));
        games[game] = seat;
    }
    GameServer server(steady_server(folder.path + "/server", plans[0].seed));
    for (int seat = 0; seat < players; ++seat)
        make_account(server.port(), seat);
    meeting.port = server.port();
    for (int ended = 0, status = 0; ended < players; ++ended) {
        const int seat = games[wait(&status)];
        meeting.clocks[seat] = finished;
        EXPECT_EQ(status, 0) << "game " << seat;
    }
    munmap(&meeting, sizeof(Meeting));

    std::map<std::string, std::string> agreed;
    std::vector<Outcome> outcomes(plans.size());
    std::array<int, 8> places{};
    Database data(folder.path + "/server/server.db");
    for (int seat = 0; seat < players; ++seat) {
        outcomes[std::size_t(seat)].place =
            int(data.number(0, "SELECT place FROM records JOIN accounts ON accounts.id = records.account WHERE login = ?",
                fmt::format("player{}", seat)));
        std::ifstream problems(folder_of(seat) + "/problems"), diary(folder_of(seat) + "/diary");
        const std::string problem(std::istreambuf_iterator<char>(problems), {});
        EXPECT_TRUE(problem.empty()) << "game " << seat << ": " << problem;
        for (std::string topic, values; std::getline(diary, topic, ':') && std::getline(diary, values);) {
            outcomes[std::size_t(seat)].rounds += topic.ends_with("result of seat 0");
            std::sscanf(topic.c_str(), "round %d", &outcomes[std::size_t(seat)].last);
            int whose = 0, life = 0, place = 0;
            if (std::sscanf(topic.c_str(), "round %*d result of seat %d", &whose) == 1
                && std::sscanf(values.c_str(), " life %d place %d", &life, &place) == 2)
                places[std::size_t(whose)] = std::max(places[std::size_t(whose)], place); // a room may close before all know
            if (const std::string& others = agreed.emplace(topic, values).first->second; values != others) {
                ADD_FAILURE() << "game " << seat << ", " << topic << ":\n" << values << "\nthe others have\n" << others;
                break;
            }
        }
    }
    for (int seat = 0; seat < players; ++seat)
        if (outcomes[std::size_t(seat)].place != 0) {
            EXPECT_EQ(outcomes[std::size_t(seat)].place, places[std::size_t(seat)]) << "seat " << seat;
        }
    return outcomes;
}

// This name makes the suite run first: a text that is measured gives the fonts a thread, for which a forked game waits in vain.
TEST(RoomMatchDeathTest, ThreeGamesAgreeThroughDelaysAndCutsUntilTheHostLeaves)
{
    const auto outcomes = play_room({
        {.points = 1000, .cuts = {60}, .leaves_in_round = 3, .leaves_after = 8, .seed = 1},
        {.points = 6500, .cuts = {1, 45}, .cut_lasts = 40, .seed = 2},
        {.points = 2200, .seed = 3},
    });
    for (const auto& [rounds, last, place] : outcomes) {
        EXPECT_EQ(rounds, 2);
        EXPECT_EQ(place, 0) << "nobody has a result";
    }
}

TEST(RoomMatchDeathTest, AShortMatchIsPlayedToItsEndAndEverybodyGetsHisPlace)
{
    const auto outcomes = play_room({{.lives = 12, .pays = true, .seed = 1}, {.lives = 12, .seed = 2}, {.lives = 12, .seed = 3}});
    std::set<int> places;
    for (const auto& [rounds, last, place] : outcomes) {
        EXPECT_GE(last, outcomes[0].last - 1) << "the last one may close together with the room";
        EXPECT_GT(place, 0);
        places.insert(place);
    }
    EXPECT_EQ(places.size(), outcomes.size());
}

// Cards that count gold, or take a card of the opponent.
TEST(RoomMatchDeathTest, AllDevicesKnowHowStrongEverybodyIs)
{
    const std::vector<卡牌字典> buys{消费之力卡, {金币流, 22}, {金币流, 21}, {金币流, 20}, {金币流, 18}};
    const auto outcomes = play_room({{.lives = 25, .buys = buys, .seed = 1}, {.lives = 25, .pet = 3, .buys = buys, .seed = 2},
        {.lives = 25, .buys = buys, .seed = 3}});
    for (const auto& [rounds, last, place] : outcomes)
        EXPECT_GT(last, int(buys.size()));
}

// Takes minutes; `--gtest_also_run_disabled_tests --gtest_repeat=100` plays a hundred different rooms, and ROOM_SEED=n one of
// them again.
TEST(RoomTrial, DISABLED_AWholeMatchOfTwoToEightGames)
{
    using engine::random;
    const char* given = std::getenv("ROOM_SEED");
    const std::uint64_t seed = given ? std::stoull(given) : std::random_device{}();
    engine::seed_random(seed);
    std::vector<Plan> plans(std::size_t(random(2, 9)));
    for (Plan& plan : plans) {
        plan.seed = std::uint64_t(random(0, 1'000'000));
        plan.points = random(1000, 9000);
        plan.longest_delay = random(0, 3);
        plan.cut_lasts = random(0, 40);
        for (int cuts = random(0, 6); cuts > 0; --cuts)
            plan.cuts.push_back(random(0, 2) == 0 ? random(0, 60) : random(0, 1200));
        plan.leaves_in_round = random(0, 6) == 0 ? random(0, 15) : never;
        plan.leaves_after = random(0, 30);
        plan.watches = &plan == &plans[0] || random(0, 2) == 0;
    }
    fmt::print("Seed {}:", seed);
    const auto outcomes = play_room(plans);
    for (const auto& [rounds, last, place] : outcomes)
        fmt::print(" {} rounds, place {};", rounds, place);
    fmt::print("\n");
    EXPECT_TRUE(plans[0].leaves_in_round < 2 || outcomes[0].rounds > 0) << "no round was played";
}

} // namespace
