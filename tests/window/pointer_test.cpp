/*
 * Plays mouse and keyboard against a scene that no real window shows. Tests spawn nodes in a
 * World, a SceneView looks at them, and the Pointer, which is given only that view, is told of
 * presses, moves, releases and typing. So the scene has to be looked at before a press, and again
 * where a test needs a change to be noticed. Button handlers append their names to one string,
 * whose content and order show what was reached and what stayed silent.
 */
#include "window/pointer.h"

#include "engine/layout.h"
#include "engine/world.h"
#include "net/typed_text.h"
#include "window/blocks.h"

#include <gtest/gtest.h>

namespace {

using engine::Vec2;

// A small window on a scene; canvas units are three to a pixel.
class Pointer : public testing::Test {
protected:
    // Canvas units count from the window's middle with y upwards, pixels from its upper left
    // corner: {900, 600} becomes {640 + 300, 360 - 200}. Looking first brings in whatever the test
    // has changed since the last click.
    void click(Vec2 canvas)
    {
        view.look(world.root(), 0);
        Vec2 pixel{640 + canvas.x / 3, 360 - canvas.y / 3};
        pointer.press(pixel);
        pointer.release(pixel);
    }
    engine::Node& button(const char* name, Vec2 at, float side = 200)
    {
        auto& node = plate(name, at, side);
        // The handler keeps the bare pointer, so a name has to outlive the node, as literals do.
        node.on_click = [this, name] { clicked += std::string(name) + ' '; };
        return node;
    }
    engine::Node& plate(const char* name, Vec2 at, float side)
    {
        auto& node = world.root().spawn<engine::Node>(name);
        node.position = at;
        node.look = &looks.emplace_back();
        looks.back().shapes.add({window::box(0, 0, side, side, 0, window::palette::paper)});
        return node;
    }

    // A deque, since nodes point into it and emplace_back leaves its elements where they are. It
    // stands before the world so that it is destroyed after the nodes.
    std::deque<engine::Look> looks; // the last one is that of the newest node
    engine::World world;
    window::Canvas canvas{1280, 720};
    window::SceneView view{canvas};
    window::Pointer pointer{view};
    std::string clicked;
};

TEST_F(Pointer, ReachesOnlyWhatLiesOnTop)
{
    button("below", {0, 0});
    auto& above = button("above", {40, 0});
    click({20, 0});
    above.takes_input = false;
    click({20, 0}); // it is still seen
    above.takes_input = true;
    above.interactable = false;
    click({20, 0}); // it is greyed out, and still covers the other
    above.active = false;
    click({20, 0});
    click({1500, 900});
    // The first click gets above, the next two stop at it without effect, and below is reached
    // only once above is inactive. The last one lands beside both.
    EXPECT_EQ(clicked, "above below ");
}

TEST_F(Pointer, WhatIsNotDrawnTakesNothing)
{
    button("seen", {0, 0});
    button("shrunk", {900, 0}).scale = {0, 0, 0};
    button("faded", {0, 0}).alpha = 0;
    button("bare", {0, 0}).size = {400, 400};
    looks.back().shapes.clear();
    click({0, 0});
    // With neither shapes nor an area, bare let the first click through to seen. Now its size
    // counts: 150 is within its half width of 200 and beyond the 100 of seen.
    looks.back().press = "area";
    click({150, 0});
    EXPECT_EQ(clicked, "seen bare ");
}

TEST_F(Pointer, ASmallControlsMarginTakesOnlyFreeSpace)
{
    button("left", {0, 0}, 37).scale = {2, 2, 1};
    button("right", {80, 0}, 74);
    // Scaled, left spans -37 to 37, and right spans 43 to 117. So 45 is on right though only 8
    // from left, -60 is 23 outside left and still taken by its margin, and -75, which is 38
    // outside, is too far.
    for (float x : {33.0f, 45.0f, -60.0f, -75.0f})
        click({x, 0});
    EXPECT_EQ(clicked, "left right left ");
}

TEST_F(Pointer, AButtonThatSinksIsStillHeldAtItsUpperEdge)
{
    button("edge", {0, 0});
    view.look(world.root(), 0);
    pointer.press(view.in_pixels({0, 96}));
    // The button reaches up to 100, so 96 is just inside. This look sees it pressed, and a release
    // at the same place must still count as on it.
    view.look(world.root(), 0);
    pointer.release(view.in_pixels({0, 96}));
    EXPECT_EQ(clicked, "edge ");
}

TEST_F(Pointer, AScrollBarsThumbFollowsIt)
{
    auto& list = world.root().spawn<engine::ScrollView>("list");
    list.size = {1000, 1000};
    list.content.size = {1000, 4000}; // so the thumb is 250 long and has 750 to go
    view.look(world.root(), 0);
    const float x = view.bar_of(list).trough.middle().x;
    pointer.press(view.in_pixels({x, 450}));
    EXPECT_NEAR(list.vertical, 1, 0.01);
    // The thumb's middle starts at 375, so 450 takes hold of it without moving it. From 450 to 75
    // is 375 of the 750 it can go, hence a half, and 300 sideways does not shake it off.
    pointer.move(view.in_pixels({x + 300, 75}));
    EXPECT_NEAR(list.vertical, 0.5, 0.01);
    pointer.release(view.in_pixels({x + 300, 75}));
    // A press in the trough far below the thumb sends it to the very end, and the value stops at
    // exactly 0.
    click({x, -480});
    EXPECT_EQ(list.vertical, 0);
}

TEST_F(Pointer, ADragMovesTheListAndPressesNothingInIt)
{
    auto& list = world.root().spawn<engine::ScrollView>("list");
    list.size = {1000, 1000};
    list.content.size = {1000, 4000};
    auto& row = list.content.spawn<engine::Node>("row");
    row.size = list.content.size;
    row.look = &looks.emplace_back(engine::Look{.press = "area"});
    row.on_click = [this] { clicked += "row "; };
    view.look(world.root(), 0);
    pointer.press(view.in_pixels({0, -200}));
    // The content has 4000 - 1000 = 3000 to go, and 300 upwards is a tenth of that. The press
    // began on the row, which must not take the release for a click.
    pointer.move(view.in_pixels({0, 100}));
    pointer.release(view.in_pixels({0, 100}));
    EXPECT_NEAR(list.vertical, 0.9, 0.01) << "its content goes up with the finger";
    EXPECT_EQ(clicked, "");
    click({0, 0});
    EXPECT_EQ(clicked, "row ");
}

TEST_F(Pointer, FindsItsWayInASceneThatBeganAnew)
{
    for (int game = 0; game < 2; ++game) {
        auto& scene = world.root().spawn<engine::Node>("scene");
        scene.spawn<engine::Node>("companion");
        auto& shown = scene.spawn<engine::Node>("shown");
        shown.on_click = [] {};
        shown.size = {200, 200};
        shown.look = &looks.emplace_back(engine::Look{.with = "companion", .press = "area"});
        view.look(scene, 0);
        // node_at takes canvas units: in pixels this would be the window's corner, which shown
        // does not reach. In the second game all nodes are new, so nothing kept from the first may
        // answer for them.
        EXPECT_EQ(view.node_at({0, 0}), &shown) << game;
        scene.remove();
        world.run(0.1);
    }
}

TEST_F(Pointer, PlatesAndVeilsStopIt)
{
    button("under the plate", {0, 0});
    button("far", {1200, 0});
    auto& cover = plate("cover", {0, 0}, 600);
    click({0, 0});
    click({1200, 0});
    cover.layer = engine::Layer::dialog;
    // The cover ends at 300, so far could be clicked beside it; the veil of a dialog stops that
    // click too.
    looks.back().veil = 0.55f;
    click({1200, 0});
    EXPECT_EQ(clicked, "far ");
}

TEST_F(Pointer, TheWindowThatOpenedLastLiesOnTop)
{
    auto &first = button("first", {0, 0}), &second = button("second", {0, 0}), &page = button("page", {0, 0});
    first.layer = second.layer = engine::Layer::dialog;
    page.layer = engine::Layer::page;
    // Each click looks anew, so the view sees the windows open one after another. Then first
    // covers second although it was spawned earlier, while page, opened last of all, stays beneath
    // because of its layer.
    first.active = page.active = false;
    click({0, 0});
    first.active = true;
    click({0, 0});
    page.active = true;
    click({0, 0});
    EXPECT_EQ(clicked, "second first first ");
}

TEST_F(Pointer, AFadedOverlayMayHoldItBack)
{
    button("button", {0, 0});
    auto& overlay = world.root().spawn<engine::Node>("overlay");
    overlay.look = &looks.emplace_back();
    looks.back().press = "screen";
    // Though invisible, it takes presses over the whole screen until takes_input is off.
    overlay.alpha = 0;
    overlay.on_press = [](Vec2) {};
    click({0, 0});
    EXPECT_TRUE(clicked.empty());
    overlay.takes_input = false;
    click({0, 0});
    EXPECT_EQ(clicked, "button ");
}

TEST_F(Pointer, TypesIntoTheFieldThatWasPressed)
{
    auto& field = world.root().spawn<engine::InputField>("name");
    pointer.type("lost");
    click({0, 0});
    pointer.type("阿满x");
    // One erase takes a whole letter, not a byte: first x, then the three bytes of 满.
    pointer.erase();
    pointer.erase();
    EXPECT_EQ(field.text, "阿");
    click({1500, 900});
    pointer.type("lost");
    EXPECT_EQ(field.text, "阿");
}

TEST_F(Pointer, TypesAndErasesAtTheCaret)
{
    auto& field = world.root().spawn<engine::InputField>("name");
    click({0, 0});
    pointer.type("ab\r\n\t\u0085\u2028阿满");
    EXPECT_EQ(field.text, "ab阿满") << "a field has one line";
    pointer.move_caret(-1);
    pointer.type("c");
    // The caret stands behind the c just typed, with 满 after it. A plain erase would take c; with
    // -1 it takes what follows.
    pointer.erase(-1);
    EXPECT_EQ(field.text, "ab阿c");
    pointer.move_caret(-100);
    pointer.erase();
    pointer.type("x");
    EXPECT_EQ(field.text, "xab阿c");
    pointer.move_caret(100);
    pointer.erase();
    click({0, 0}); // far behind the last letter
    pointer.type("!");
    click({-330, 0}); // before the first one
    pointer.type("?");
    EXPECT_EQ(field.text, "?xab阿!");
    // The text has six letters already, so none of the new ones goes in. The caret still stands
    // behind the question mark, and that is what erase takes.
    field.limit = 6;
    pointer.type("longer");
    pointer.erase();
    EXPECT_EQ(field.text, "xab阿!") << "the caret stays where nothing was typed";
}

TEST_F(Pointer, TypesNoByteThatIsNoUtf8)
{
    auto& field = world.root().spawn<engine::InputField>("name");
    click({0, 0});
    for (const std::string bytes : {"\x80", "\xFF", "\xC0\xAF", "\xE0\x80\xAF", "\xED\xA0\x80", "\xF4\x90\x80\x80", "\xE4\xB8"}) {
        field.text.clear();
        // The bytes come before, between and after good letters, since a sequence that breaks off
        // must not swallow the letter behind it.
        pointer.type(bytes + "阿" + bytes + "x🀄" + bytes);
        EXPECT_EQ(field.text, "阿x🀄") << testing::PrintToString(bytes);
    }
}

TEST_F(Pointer, TypesNothingThatTheServerRefuses)
{
    auto& field = world.root().spawn<engine::InputField>("name");
    click({0, 0});
    for (const 字符段& refused : 控制字符)
        for (std::string_view letter : {refused.首, refused.末})
            pointer.type(std::string(letter));
    EXPECT_EQ(field.text, "");
}

TEST_F(Pointer, EnterPressesTheFieldsButtonWhereAPressWouldReachIt)
{
    auto& field = world.root().spawn<engine::InputField>("name");
    field.position = {0, 500};
    field.look = &looks.emplace_back(engine::Look{.enter = "confirm"});
    auto& confirm = button("confirm", {0, 0});
    // No field has the keys yet, so this presses nothing. Neither does the last one, when the
    // button is greyed out.
    pointer.enter();
    click({0, 500});
    pointer.enter();
    confirm.interactable = false;
    pointer.enter();
    EXPECT_EQ(clicked, "confirm ");
    EXPECT_EQ(pointer.typing(), &field);
}

TEST_F(Pointer, APressOnTheFieldsButtonDoesNotEndTyping)
{
    auto& field = world.root().spawn<engine::InputField>("line");
    field.position = {0, 500};
    field.look = &looks.emplace_back(engine::Look{.enter = "send"});
    auto& send = button("send", {0, 0});
    button("other", {900, 0});
    click({0, 500});
    click({0, 0});
    send.interactable = false; // until the next line may go out
    click({0, 0});
    EXPECT_EQ(pointer.typing(), &field);
    click({900, 0});
    EXPECT_EQ(pointer.typing(), nullptr);
    EXPECT_EQ(clicked, "send other ");
}

TEST_F(Pointer, ADialogsLoneFieldTakesTheKeysWhenItOpens)
{
    auto& dialog = plate("dialog", {0, 0}, 1000);
    dialog.layer = engine::Layer::dialog;
    auto& field = dialog.spawn<engine::InputField>("name");
    for (int opened = 0; opened < 2; ++opened) {
        view.look(world.root(), 0);
        EXPECT_EQ(pointer.typing(), &field);
        // On the plate but beside the field: this ends the typing, and the next look must not hand
        // the keys back.
        click({0, 400});
        view.look(world.root(), 0);
        EXPECT_EQ(pointer.typing(), nullptr) << "the player wants no field";
        dialog.active = false;
        // The view has to see the dialog closed once, or its return would not count as opening.
        view.look(world.root(), 0);
        dialog.active = true;
    }
}

TEST_F(Pointer, KeysScrollWhatLiesOnTop)
{
    auto& list = world.root().spawn<engine::ScrollView>("list");
    list.size = {1000, 1000};
    list.content.size = {1000, 3000};
    view.look(world.root(), 0);
    // One step is the height of the view: 1000 of the 2000 there are to go.
    pointer.read_on(1);
    EXPECT_NEAR(list.vertical, 0.5, 0.01);
    pointer.read_on(100);
    EXPECT_EQ(list.vertical, 0);
    plate("cover", {0, 0}, 1200);
    view.look(world.root(), 0);
    // There is room upwards, so only the cover, larger than the list, can keep it at 0.
    pointer.read_on(-1);
    EXPECT_EQ(list.vertical, 0);
}

TEST_F(Pointer, TabGoesToTheNextFieldAndAClosedOneTakesNoKeys)
{
    std::vector<engine::InputField*> fields;
    for (float y : {400.0f, 0.0f, -400.0f}) {
        fields.push_back(&world.root().spawn<engine::InputField>("field"));
        fields.back()->position = {0, y};
    }
    fields[1]->interactable = false;
    click({0, 400});
    // Passes over the middle field, which is not interactable; the next call goes round from the
    // last to the first.
    pointer.next_field();
    EXPECT_EQ(pointer.typing(), fields[2]);
    pointer.next_field();
    EXPECT_EQ(pointer.typing(), fields[0]);
    // No look follows, so typing() itself must notice that the field is inactive.
    fields[0]->active = false;
    EXPECT_EQ(pointer.typing(), nullptr);
}

TEST_F(Pointer, SlidersFollowIt)
{
    auto& slider = world.root().spawn<engine::Slider>("volume");
    float told = -1;
    slider.on_change = [&](float value) { told = value; };
    click({0, 0});
    EXPECT_NEAR(slider.value, 0.5f, 0.01f);
    EXPECT_EQ(told, slider.value);
}

TEST_F(Pointer, AListOpensAndTakesOneOption)
{
    auto& list = world.root().spawn<engine::Dropdown>("accounts");
    list.options = {"first", "second", "third"};
    // No row has the index -1, so a handler that was not called would show.
    int told = -1;
    list.on_change = [&](int index) { told = index; };
    click({0, 0});
    click({0, -280}); // the second row below it
    EXPECT_EQ(told, 1);
    click({0, 0});
    click({1500, 900}); // beside the rows: it only closes
    EXPECT_EQ(list.index, 1);
}

} // namespace
