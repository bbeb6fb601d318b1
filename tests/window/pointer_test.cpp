#include "window/pointer.h"

#include "engine/world.h"

#include <gtest/gtest.h>

namespace {

using engine::Vec2;

// A small window on a scene; canvas units are three to a pixel.
class Pointer : public testing::Test {
protected:
    void click(Vec2 canvas)
    {
        view.draw(world.root(), 0);
        Vec2 pixel{640 + canvas.x / 3, 360 - canvas.y / 3};
        pointer.press(pixel);
        pointer.release(pixel);
    }
    engine::Node& button(const char* name, Vec2 at)
    {
        auto& node = world.root().spawn<engine::Node>(name);
        node.position = at;
        node.on_click = [this, name] { clicked.push_back(name); };
        return node;
    }

    engine::World world;
    window::Canvas canvas{1280, 720};
    window::SceneView view{canvas};
    window::Pointer pointer{view};
    std::vector<std::string> clicked;
};

TEST_F(Pointer, ReachesOnlyWhatLiesOnTop)
{
    button("below", {0, 0});
    auto& above = button("above", {40, 0});
    click({20, 0});
    above.takes_input = false;
    click({20, 0});
    above.takes_input = true;
    above.interactable = false;
    click({20, 0}); // it is greyed out, and still covers the other
    above.active = false;
    click({20, 0});
    click({1500, 900});
    EXPECT_EQ(clicked, (std::vector<std::string>{"above", "below", "below"}));
}

TEST_F(Pointer, AFadedOverlayMayHoldItBack)
{
    button("button", {0, 0});
    auto& overlay = world.root().spawn<engine::Node>("overlay");
    overlay.layer = engine::Layer::popup;
    overlay.alpha = 0;
    overlay.on_press = [](Vec2) {};
    click({0, 0});
    EXPECT_TRUE(clicked.empty());
    overlay.takes_input = false;
    click({0, 0});
    EXPECT_EQ(clicked.size(), 1u);
}

TEST_F(Pointer, TypesIntoTheFieldThatWasPressed)
{
    auto& field = world.root().spawn<engine::InputField>("name");
    pointer.type("lost");
    click({0, 0});
    pointer.type("阿满x");
    pointer.erase();
    pointer.erase();
    EXPECT_EQ(field.text, "阿");
    click({1500, 900});
    pointer.type("lost");
    EXPECT_EQ(field.text, "阿");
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
