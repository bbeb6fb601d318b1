/*
 * Builds small trees of nodes in a World and checks hooks, links, placement, clicks and removal.
 * Lamps write their hooks into one shared list, which the fixture empties before each test. Some
 * effects show at once, such as a changed active flag or a removed child; others, such as timed
 * calls, need the world to run frames.
 */
#include "engine/engine.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

// Shared by all lamps, so it shows the order between nodes and not just within one.
std::vector<std::string> calls;

class Lamp : public Node {
public:
    using Node::Node;
    void created() override { calls.push_back("created " + name); }
    void enabled() override { calls.push_back("enabled " + name); }
    void disabled() override { calls.push_back("disabled " + name); }
    void started() override { calls.push_back("started " + name); }
};

class Referee : public Node {
public:
    using Node::Node;
    int round = 7;
};

class Arena : public Node {
public:
    using Node::Node;
    // The parts are named after their index, "lamp[0]" and "lamp[1]", which is how they appear in
    // the calls.
    Parts<Lamp, 2> lamps{this, "lamp"};
    Link<Referee> referee;
};

struct Nodes : testing::Test {
    World world;
    Nodes() { calls.clear(); }
};

TEST_F(Nodes, RunTheirHooksInOrder)
{
    auto& arena = world.create<Arena>("arena");
    world.frame(0.01);
    arena.active = false;
    // The arena is off, so this lamp was told of being disabled already and hears nothing now.
    // When the arena comes back, only lamp[1] is enabled, and started is not called a second time.
    arena.lamps[0].active = false; // hidden already
    arena.active = true;
    EXPECT_EQ(calls,
        (std::vector<std::string>{"created lamp[0]", "created lamp[1]", "enabled lamp[0]", "enabled lamp[1]", "started lamp[0]",
            "started lamp[1]", "disabled lamp[0]", "disabled lamp[1]", "enabled lamp[1]"}));
    EXPECT_THROW(arena.lamps[2], std::out_of_range);
}

TEST_F(Nodes, LinksFindTheOneOfTheirKindAndNeverGuess)
{
    auto& arena = world.create<Arena>("arena");
    EXPECT_FALSE(arena.referee);
    auto& first = world.create<Referee>("first");
    auto& other = world.create<Arena>("other");
    // The link looks when it is used: it was empty above, and now finds the single Referee.
    // other.referee is not used until there are two, and so stays empty.
    EXPECT_EQ(arena.referee->round, 7);
    auto& second = world.create<Referee>("second");
    EXPECT_FALSE(other.referee); // two now
    other.referee = second;
    EXPECT_EQ(other.referee, &second);
    EXPECT_EQ(arena.referee, &first); // found before, and kept
    first.remove();
    EXPECT_FALSE(arena.referee); // what was lost is not replaced
}

TEST_F(Nodes, KnowTheirPlaceInTheWorld)
{
    auto& stage = world.create<Node>("stage");
    auto& hero = stage.spawn<Node>("hero");
    stage.position = {1000, 0};
    stage.scale = {-2, 2, 1};
    stage.rotation = {0, 0, 90};
    hero.position = {10, 20};
    // Scale comes first, then rotation, then position: (10, 20) becomes (-20, 40), turned by 90
    // degrees (-40, -20), and moved by 1000 (960, -20).
    EXPECT_NEAR(hero.world_position().x, 960, 1e-3);
    EXPECT_NEAR(hero.world_position().y, -20, 1e-3);
    hero.set_world_position({960, -20});
    EXPECT_NEAR(hero.position.x, 10, 1e-3);
    EXPECT_NEAR(hero.position.y, 20, 1e-3);
}

TEST_F(Nodes, TakeAClickOnlyWhereAPersonCouldPress)
{
    auto& page = world.create<Node>("page");
    auto& button = page.spawn<Node>("button");
    int clicks = 0;
    button.on_click = [&] { ++clicks; };
    EXPECT_TRUE(button.click());
    page.takes_input = false;
    EXPECT_FALSE(button.click());
    page.takes_input = true;
    button.interactable = false;
    EXPECT_FALSE(button.click());
    button.interactable = true;
    page.active = false;
    EXPECT_FALSE(button.click());
    // Of the four presses the first one alone came through; a parent that takes no input or is
    // inactive blocks its children too.
    EXPECT_EQ(clicks, 1);
}

TEST_F(Nodes, RemovedOnesLeaveAtOnceButLiveToTheEndOfTheFrame)
{
    auto& list = world.create<Node>("list");
    for (int i = 0; i < 3; ++i)
        list.spawn<Lamp>(std::to_string(i));
    Node* middle = list.children[1];
    // The timer belongs to the node that it removes. The callback must still be able to use the
    // node after remove(), although the list has let go of it.
    middle->after(0.1, [&] {
        middle->remove();
        EXPECT_EQ(list.children.size(), 2u);
        EXPECT_EQ(middle->name, "1");
    });
    world.run(0.2);
    // The list now holds "0" and "2". Sending "2" to the back makes it the first child, bringing
    // it to the front the last.
    list.children[1]->send_to_back();
    EXPECT_EQ(list.children[0]->name, "2");
    list.children[0]->bring_to_front();
    EXPECT_EQ(list.children[1]->name, "2");
}

} // namespace
