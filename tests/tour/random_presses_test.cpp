// A player who presses and drags without a plan meets no crash, no error, and no page from which nothing leads on.

#include "tests/tour/tour.h"

#include "engine/layout.h"
#include "engine/program.h"

namespace {

using engine::Vec2;

class Monkey {
public:
    Monkey(Hand& hand, std::uint64_t seed) : hand_(hand), chance_(seed) {}

    // Mostly on a control, since the screen between them does little.
    void act()
    {
        const int roll = chance_.between(0, 20);
        const Vec2 point = roll < 4 ? anywhere() : some_control();
        if (roll % 10 == 0)
            hand_.drag(point, anywhere());
        else
            hand_.press_at(point);
        hand_.wait(0.1 * chance_.between(0, 8));
    }

    // Whether it came true within that many presses.
    bool act_until(const std::function<bool()>& condition, int presses)
    {
        for (; presses > 0 && !condition(); --presses)
            act();
        return condition();
    }

private:
    // Each kind of control has the same chance, so that a hundred cells don't hide the one button beside them.
    Vec2 some_control()
    {
        std::map<std::string, std::vector<Vec2>> kinds;
        for (const window::Sheet& sheet : hand_.look().sheets)
            for (const window::Touchable& area : sheet.touchables)
                if (area.kind == window::Touchable::control)
                    if (auto spot = hand_.spot_of(*area.node))
                        kinds[engine::layout_key(*area.node)].push_back(*spot);
        if (kinds.empty())
            return anywhere();
        const auto& spots = std::next(kinds.begin(), chance_.between(0, int(kinds.size())))->second;
        return spots[std::size_t(chance_.between(0, int(spots.size())))];
    }

    Vec2 anywhere() { return {float(chance_.between(-1920, 1920)), float(chance_.between(-1080, 1080))}; }

    Hand& hand_;
    engine::SeededRandom chance_;
};

std::string windows_of(const window::Frame& frame)
{
    std::string names;
    for (const window::Sheet& sheet : frame.sheets)
        if (sheet.window)
            names += name_of(*sheet.window) + ' ';
    return names;
}

// Between the presses it must again and again come by a place from which the game goes on as usual.
void press_at_random(Scene& scene, Hand& hand, std::uint64_t seed)
{
    constexpr int bouts = 8, presses = 40, tries = 150;
    Monkey monkey(hand, seed);
    AutoPlayer player(scene, hand);
    auto is_at_home = [&] {
        return engine::time_scale() == 1 && (player.in_shop() || hand.spot_of(scene.lobby.匹配排位选择.开始按钮));
    };
    // Chance closes windows; a choice in several steps, such as a wish, takes somebody who knows the game.
    auto finds_home = [&] {
        for (int i = 0; i < tries && !monkey.act_until(is_at_home, 10); ++i)
            player.play_until([&, end = engine::real_now() + 2] { return is_at_home() || engine::real_now() > end; });
        return is_at_home();
    };
    for (int bout = 0; bout < bouts; ++bout) {
        monkey.act_until([] { return false; }, presses);
        if (!finds_home()) {
            const std::string picture = testing::TempDir() + "dead-end-" + std::to_string(seed) + ".png";
            hand.paint().write_png(picture);
            FAIL() << "Nothing leads back from " << windows_of(hand.look()) << "in " << picture;
        }
    }
    EXPECT_EQ(engine::program().wish, engine::Program::Wish::run) << "only an error ends the game";
}

void make_rich(账号信息& account) { account.jf = 6500, account.xn = 20000, account.ylsp = 500; }

std::uint64_t seed_for(int language) { return std::uint64_t(testing::GTEST_FLAG(random_seed) * 2 + language + 1); }

} // namespace

// Other presses: --gtest_random_seed=N.
TEST_P(Tour, RandomPressesInTheLobby)
{
    log_in(make_rich);
    press_at_random(scene(), hand(), seed_for(GetParam()));
}

TEST_P(Tour, RandomPressesInAMatch)
{
    log_in(make_rich);
    begin_match(english() ? 牛裁判 : 鸡裁判);
    press_at_random(scene(), hand(), seed_for(GetParam()));
}
