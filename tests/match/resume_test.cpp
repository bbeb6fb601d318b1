// A match that is closed and resumed goes on as the unbroken one does.

#include "tests/match/compare.h"

#include "attributes/active_relics.h"
#include "engine/resources.h"
#include "engine/save_file.h"
#include "lobby/dipper_items.h"
#include "match/setup.h"
#include "server/made_matches.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

namespace {

constexpr int identifier = 12345;
constexpr double frame_time = 0.1; // of a frame: whole slices of the rules' time

struct Case {
    const char* name;
    int referee = 鸡裁判;
    int points = 6500; // from 5000 on with a limit-break card
    bool casual = false;
    int field = -1;
    std::array<int, 3> relics{0, 0, 0}; // by stage; mice under the mouse
    std::array<int, 2> perks{-1, -1};
    int pet = 0;
    std::string hero{}; // none: the first of the deal
    int round = 0;      // the match goes on from here once the shop is reached
    int rounds = 2;
};
void PrintTo(const Case& c, std::ostream* out) { *out << c.name; }

// One run of the game, from its start until it is closed.
class Game {
public:
    explicit Game(const Case& test) : test_(test)
    {
        engine::seed_random(1);
        账号信息 account;
        account.cdbsf = identifier;
        account.ID = 7;
        account.zhm = "自己";
        account.jf = test.points;
        account.mrdl = 1;
        account.cjxt = engine::List<int>::of(33, 1); // all perks may be chosen
        account.wjtx = account.txk = 1;
        scene.profile.账号数据UI调整(account);
        run(1.5);
    }

    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    VKR_角色属性总控& match = scene.controller();

    // The dice of a frame depend on nothing but the time since the player's last action, so that what only shows something cannot
    // change them.
    void run(double seconds)
    {
        for (const double end = time_ + seconds; time_ < end; time_ += frame_time)
            frame();
    }
    void act(const std::function<void()>& action)
    {
        time_ = 0;
        engine::seed_random(99);
        action();
    }

    void begin()
    {
        test_.casual ? match.设置为匹配模式() : match.设置为排位模式();
        match.当日巅峰之旅 = test_.field;
        match.当前战斗激活宠物 = test_.pet;
        for (int i : {0, 1})
            match.成就激活设置存档[i + 1] = test_.perks[std::size_t(i)];
        match.当前道具使用情况[物品::天权] = 锁定偏移 + test_.referee;
        match.进入游戏_裁判几提示状态判定 = engine::filled<bool, 12>(true); // their notes have been read
        act([&] { match.主页面登陆UI->点击单人匹配模式(); });
        run(1);
    }
    void load()
    {
        ASSERT_TRUE(scene.resume_button.active);
        scene.resume_dialog.进入回忆碎片页面();
        run(1);
        act([&] { EXPECT_TRUE(scene.resume_dialog.载入按钮.click()); });
        run(4);
    }
    // All that the server and the player do from the deal of heroes to the first shop.
    void choose_hero()
    {
        auto& pick = scene.staging.选人页面;
        if (pick.选人内容.takes_input && !pick.破限卡下回合操作提示.是破限回合) {
            if (!test_.hero.empty())
                pick.角色模块[0].当前卡牌角色名称 = test_.hero;
            act([&] { pick.玩家选择了位置几(0); });
            act([&] { pick.玩家点击角色卡确认选择(); });
        }
    }
    void choose_limit_break()
    {
        auto& pick = scene.staging.选人页面;
        if (!pick.选人内容.takes_input || !pick.破限卡下回合操作提示.是破限回合)
            return;
        for (int school : {1, 4})
            pick.破限卡下回合操作提示.点击选人界面流派介绍解释(school);
        act([&] { pick.点击后开始选择裁判了(); });
    }
    void draw_referee()
    {
        run(5);
        if (!match.玩家全局信息存储[1].wjmc.empty())
            return;
        engine::List<角色整局信息存储字典> opponents;
        for (int i = 1; i < 8; ++i) {
            engine::SeededRandom dice{std::uint64_t(i)};
            opponents.add(made_match(dice, {{3, 5, 1, 7, 8, 9, 12, 14}}, i, 1000));
            opponents.back().wjmc = "玩家" + std::to_string(i);
        }
        match.收到匹配对手(opponents);
    }
    void confirm_referee()
    {
        act([&] { scene.staging.选人页面.进入裁判选择阶段界面.确认按钮.on_click(); });
    }
    void enter()
    {
        run(15);
        EXPECT_EQ(match.可以存档判定, 2);
        if (match.当前战斗回合数 > 0 || test_.round == 0)
            return;
        match.当前战斗回合数 = test_.round;
        for (int stage = 1; stage <= match.已有遗物阶段(); ++stage)
            act([&] {
                match.玩家获得装备or遗物返回(
                    match.鼠模式() ? "鼠鼠" : "遗物", stage, test_.relics[std::size_t(stage - 1)], false);
            });
        显示下一回合(match);
        match.玩家卡牌数据调用->刷新金币和利息(0, false);
        match.获取随机名称->显示正常血量排序状态(); // the others go shopping
        run(12);
    }

    void answer_offers()
    {
        if (match.变化待选)
            act([&] { scene.modes.猪猪选择.点击按钮选择结束(1); });
        run(2);
        auto& merchant = *match.装备or遗迹控制;
        if (merchant.等待选择 && merchant.当前商店类型 == "祈愿") {
            act([&] {
                merchant.确定获得祝福效果();
                match.玩家点击遗物使用流派几(match.当前可用流派[3], "祈愿流派", -1);
            });
            run(4);
        } else if (merchant.等待选择) {
            const bool relic = merchant.当前商店类型 == "遗物" || merchant.当前商店类型 == "鼠鼠";
            if (relic)
                merchant.位置编号[0] = test_.relics[std::size_t(merchant.当前商店等级 - 1)];
            act([&] {
                merchant.装备位置几(0);
                merchant.点击确认获得装备();
            });
            run(4);
        }
        if (!match.设备购置完成判定)
            act([&] { EXPECT_TRUE(scene.modes.牛牛设备.稍后按钮.click()); });
        run(1);
    }
    void shop()
    {
        if (!match.设备购置完成判定) { // it was put off
            act([&] { EXPECT_TRUE(scene.modes.牛牛设备.查看按钮.click()); });
            run(1);
            act([&] { EXPECT_TRUE(scene.modes.牛牛设备.设备卡牌调用[0].click()); });
        }
        for (int slot : {0, 1, 2})
            if (是主动遗物(match.持有遗物(0, slot)) && match.玩家0遗物当前使用次数[slot] > 0)
                act([&] { match.玩家点击遗物几(slot); });
        run(1);
        auto& school = scene.items.流派选择;
        if (school.visible()) {
            school.单一流派选择了位置几(2);
            act([&] { school.点击确认(); });
            run(1);
        }
        for (int place : {0, 1}) {
            act([&] { scene.cards.发牌总控.卡片展开控制.四张卡牌控制[place].点击卡牌获得技能(); });
            run(1);
        }
    }
    void fight()
    {
        if (match.战斗中判定)
            return;
        act([&] { match.玩家点击准备好了(); });
        run(5.2);
    }
    void end_fight()
    {
        if (!match.战斗中判定) { // the game was closed in it
            fight();
            run(9);
        }
        act([&] {
            for (int arena = 1; arena <= 4; ++arena)
                if (!match.第几组信息(arena).empty())
                    scene.fighter(2 * arena - 1 - (match.当前战斗回合数 % 3 == 0)).倒计时结束强制失败方阵亡();
        });
        while (match.战斗中判定 && time_ < 20)
            frame();
        ASSERT_FALSE(match.战斗中判定);
    }

private:
    void frame()
    {
        engine::seed_random(std::uint64_t(time_ * 100));
        world.frame(frame_time);
    }

    const Case& test_;
    double time_ = 0;
};

class Resume : public testing::Test {
protected:
    const std::string folder = engine::save_folder(); // each test has an empty one
    const std::string match_file = folder + "/7_ZD_save.es3", settings_file = folder + "/7VKR_SZ_save.es3";

    static std::string content(const std::string& file)
    {
        std::ifstream in(file);
        return {std::istreambuf_iterator<char>(in), {}};
    }
};

struct Step {
    const char* name;
    void (Game::*play)();
};

const Step pick[] = {{"the pick", &Game::choose_hero}, {"the limit break", &Game::choose_limit_break},
    {"the draw", &Game::draw_referee}, {"the referee", &Game::confirm_referee}, {"the entrance", &Game::enter}};
const Step round_steps[] = {{"the offers", &Game::answer_offers}, {"the shop", &Game::shop}, {"the fight", &Game::fight},
    {"the end of the fight", &Game::end_fight}};

// What is meant to differ, and why.
bool expected(const std::string& line)
{
    for (const char* part : {
             "游戏时长简化", // counts every five seconds from the moment at which a game began
             "玩家读档次数", // counts the resumes
         })
        if (line.find(part) != line.npos)
            return true;
    return false;
}

// A moment of the unbroken match: what its device holds, and what is seen.
struct Moment {
    std::string name;
    std::string match, settings; // files
    Lines state, texts;
};

class AnyMatch : public Resume, public testing::WithParamInterface<Case> {
protected:
    static void compare(const Moment& unbroken, Game& resumed, const char* when)
    {
        const std::string report = differences(unbroken.state, match_of(resumed.scene), expected)
            + differences(unbroken.texts, texts_of(resumed.scene), expected);
        EXPECT_TRUE(report.empty()) << when << ", against " << unbroken.name << ":\n" << report;
    }
};

TEST_P(AnyMatch, ClosedAndResumedGoesOnAsTheUnbrokenOne)
{
    const Case& test = GetParam();
    std::vector<Moment> moments;
    const auto play = [&](Game& game, const Step& step) {
        (game.*step.play)();
        game.run(9); // what moves comes to rest
    };
    const auto keep = [&](Game& game, const std::string& name) {
        game.match.存档标识符 = identifier; // as far as the server knows
        game.scene.net.存档读档数据调用.存档触发调用();
        moments.push_back({name, content(match_file), content(settings_file), match_of(game.scene), texts_of(game.scene)});
    };
    {
        Game game(test);
        game.begin();
        keep(game, "the deal");
        for (const Step& step : pick) {
            play(game, step);
            keep(game, step.name);
        }
        for (int round = 1; round <= test.rounds; ++round)
            for (const Step& step : round_steps) {
                play(game, step);
                keep(game, step.name + std::string(" of round ") + std::to_string(round));
            }
    }

    const std::size_t first_shop = std::size(pick);
    for (std::size_t i = test.round == 0 ? 0 : first_shop; i + 1 < moments.size() && !HasFatalFailure(); ++i) {
        SCOPED_TRACE("closed after " + moments[i].name);
        engine::write_whole_file(match_file, moments[i].match);
        engine::write_whole_file(settings_file, moments[i].settings);
        Game game(test);
        game.load();
        game.run(9);
        std::size_t now = i;
        if (i < first_shop) {
            for (const Step& step : pick)
                play(game, step);
            now = first_shop;
        } else {
            if (!game.match.战斗中判定 && moments[i].name.starts_with("the fight"))
                --now; // it is fought again
            compare(moments[now], game, "at once");
            play(game, round_steps[(i + 1 - first_shop - 1) % std::size(round_steps)]);
            now = i + 1;
        }
        if (!game.match.战斗中判定) // fights have a comparison of their own
            compare(moments[now], game, "later");
    }
}

// Between them they have all referees, every kind of offer, and relics that are marked, counted, used or still owe something.
const Case cases[] = {
    {.name = "FromThePick", .perks = {成就号::命悬一线, 成就号::孤胆英雄}, .pet = 1},
    {.name = "Mouse", .referee = 鼠裁判, .relics = {4, 2, 0}, .round = 1},
    {.name = "Ox", .referee = 牛裁判, .points = 8500, .field = 冬泳领域, .relics = {8, 0, 0}, .round = 2},
    {.name = "Rabbit", .referee = 兔裁判, .relics = {30, 26, 0}, .round = 4},
    {.name = "Pig", .referee = 猪裁判, .casual = true, .relics = {5, 0, 0}, .round = 2},
    {.name = "LateRelics", .relics = {24, 25, 31}, .hero = "杜苟", .round = 11},
};
INSTANTIATE_TEST_SUITE_P(
    Matches, AnyMatch, testing::ValuesIn(cases), [](const auto& info) { return std::string(info.param.name); });

// A killed game cannot save any more: the next one has only what was saved on the way.
TEST_F(Resume, AKilledGameLosesNoRound)
{
    const Case test{.name = "killed", .points = 1000};
    std::optional<Game> game(test);
    const auto kill_and_resume = [&](int stage) {
        const Lines played = match_of(game->scene);
        game.emplace(test);
        ASSERT_EQ(game->match.可以存档判定, stage);
        Lines offered;
        write_fields(offered, "对局", game->scene.resume_dialog.碎片);
        const std::string report = differences(played, offered, expected);
        EXPECT_TRUE(report.empty()) << report;
        game->load();
    };
    game->begin();
    kill_and_resume(1);
    for (int refresh = 0; refresh < 2; ++refresh) { // an item pays for the second one
        game->act([&] { EXPECT_TRUE(game->scene.staging.选人页面.刷新按钮.click()); });
        game->run(1);
    }
    EXPECT_EQ(game->match.选择角色道具刷新次数, 1);
    kill_and_resume(1);
    for (const Step& step : pick)
        if (step.play != &Game::enter)
            ((*game).*step.play)();
    for (int wait = 0; wait < 300 && game->match.可以存档判定 != 2; ++wait) // until the very moment at which the shop opens
        game->run(0.1);
    kill_and_resume(2);
    for (int round : {1, 2}) {
        game->fight();
        game->end_fight();
        EXPECT_EQ(game->match.当前战斗回合数, round);
        kill_and_resume(2);
    }
    game->act([&] { EXPECT_TRUE(game->scene.items.商人.刷新按钮.click()); });
    EXPECT_EQ(game->match.遗物_道具刷新次数, 1);
    kill_and_resume(2);
}

// Files as the game wrote them before it kept the whole state.
class OldSave : public Resume {
protected:
    void resume(const std::string& name)
    {
        std::filesystem::create_directories(folder);
        std::filesystem::copy_file(engine::asset_folder() + "/../tests/match/old_saves/" + name, match_file);
        game.emplace(test);
        game->load();
    }
    const Case test{.name = "old"};
    std::optional<Game> game;
};

TEST_F(OldSave, OfAFightGoesOn)
{
    resume("fight.es3");
    auto& match = game->match;
    EXPECT_EQ(match.当前战斗回合数, 7);
    EXPECT_EQ(match.胜利者之剑[0], 1);
    EXPECT_EQ(match.祈愿流派[0], match.当前可用流派[3]);
    EXPECT_EQ(match.裁判机制_基础生命值, 50);
    game->fight();
    game->end_fight();
    EXPECT_EQ(match.当前战斗回合数, 8);
}

TEST_F(OldSave, OfAPickGoesOn)
{
    resume("pick.es3");
    EXPECT_EQ(game->match.当前选人角色名称是[0], "大主教");
    for (const Step& step : pick)
        ((*game).*step.play)();
    EXPECT_EQ(game->match.玩家全局信息存储[0].jsmc, "大主教");
    EXPECT_EQ(game->match.本轮裁判选择编号是几, 鸡裁判);
}

} // namespace
