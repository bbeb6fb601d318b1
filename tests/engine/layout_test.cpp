/*
 * Checks how a layout file turns into places, sizes and shapes of nodes. The fixture writes one
 * JSON file and makes its folder the asset folder; each test then creates a Room or a Lamp and
 * reads what was applied to it. Entries are matched by owner and field, so the names of the
 * classes and members below are part of the data and have to change together with it.
 */
#include "engine/layout.h"
#include "engine/resources.h"
#include "engine/save_file.h"
#include "engine/widgets.h"
#include "engine/world.h"

#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>

// Layout data names classes as they are written in full, so these stand outside a namespace.
class Lamp : public engine::Node {
public:
    using Node::Node;
    engine::Text label{this, "label"};
};

class Room : public engine::Node {
public:
    using Node::Node;
    engine::Node shelf{this, "shelf"};
    engine::Parts<engine::Image, 3> books{&shelf, "books"};
    engine::Text title{&shelf, "title"};
    engine::Parts<engine::Image, 5> tiles{this, "tiles"};
    Lamp left{this, "left"}, right{this, "right"};
};

namespace {

class Layout : public testing::Test {
protected:
    // The file has to be there before a test creates nodes, which take their places from it.
    Layout()
    {
        const std::filesystem::path folder = engine::save_folder();
        std::filesystem::create_directories(folder / "layout");
        std::ofstream(folder / "layout/room.json") << R"({
            "Room.shelf": {"at": [[100, 0]], "scale": 2},
            "Room.books": {"at": [[120, 40], [140, 40]], "color": "coral"},
            "Room.tiles": {"at": [[0, 0], [10, 0]], "rows": [3, -20]},
            "Lamp": {"size": [50, 80], "layer": "hud"},
            "Room.right": {"at": [[-300, 5]], "size": [70, 70]},
            "Room.title": {"within": [[5, 0]]},
            "@cup": {"shapes": [{"part": "color", "width": 10}, {"y": 4, "width": 2, "color": "#0000FF"}]},
            "Room": {"shapes": [{"like": "@cup", "x": 100, "scale": 3, "color": "coral", "count": 2, "step": [50, 0]}]},
            "@hand": {"shapes": [{"y": 10}]},
            "Lamp.label": {"at": [[0, 10]], "shapes": [{"like": "@hand", "rotation": 90, "count": 2, "turn": 90, "x": 5}]},
            "right.label": {"at": [[0, -10]], "pinned": true}})";
        engine::set_asset_folder(folder);
    }

    engine::World world;
};

TEST_F(Layout, PlacesNodesByOwnerAndField)
{
    Room& room = world.create<Room>("room");
    // Places are told on the room, also for what lies on the shelf, which is twice as large there.
    EXPECT_EQ(room.books[0].position, engine::Vec3(10, 20));
    // The shelf stands at x 100 with scale 2, so 140 becomes (140 - 100) / 2 = 20 and the height
    // of 40 becomes 20.
    EXPECT_EQ(room.books[1].position, engine::Vec3(20, 20));
    EXPECT_EQ(room.books[2].position, engine::Vec3(30, 20)) << "further ones go on in the same steps";
    EXPECT_EQ(room.tiles[2].position, engine::Vec3(20, 0));
    // Rows of 3 make tile 4 the second in the next row: one step of 10 across and 20 down.
    EXPECT_EQ(room.tiles[4].position, engine::Vec3(10, -20)) << "in the second row";
    EXPECT_EQ(room.books[2].color, engine::Color("#FF5A36"));
    EXPECT_EQ(room.title.position, engine::Vec3(5, 0)) << "within the shelf, wherever that stands";
}

TEST_F(Layout, WhatIsSaidOfOneNodeGoesFirst)
{
    Room& room = world.create<Room>("room");
    EXPECT_EQ(room.left.size, (engine::Vec2{50, 80}));
    EXPECT_EQ(room.right.size, (engine::Vec2{70, 70}));
    // The size comes from the entry for this node, the layer still from that of its class: a
    // closer entry overrides only what it names.
    EXPECT_EQ(room.right.layer, engine::Layer::hud);
    EXPECT_EQ(room.left.label.position, engine::Vec3(0, 10));
    EXPECT_EQ(room.right.label.position, engine::Vec3(0, -10));

    room.right.label.position = {500, 500};
    // Gives the place from the layout even after the node has been moved.
    EXPECT_EQ(engine::laid_out(room.right.label), (engine::Vec2{0, -10}));
    EXPECT_EQ(room.spawn<engine::Text>("note").look, nullptr);
}

TEST_F(Layout, ARowOfSharedLooksTakesTheirPlaceScaleAndColour)
{
    const auto& shapes = world.create<Room>("room").look->shapes;
    // Two shapes per cup, two cups. The second cup starts at x 100 + 50, and the scale of 3 turns
    // width 10 into 30 and y 4 into 12.
    ASSERT_EQ(shapes.size(), 4);
    EXPECT_EQ(shapes[2].x, 150);
    EXPECT_EQ(shapes[2].width, 30);
    EXPECT_EQ(shapes[2].color, engine::Color("#FF5A36"));
    EXPECT_EQ(shapes[3].y, 12);
    EXPECT_EQ(shapes[3].color, engine::Color("#0000FF")) << "only what has no colour of its own takes that of the place";
}

TEST_F(Layout, ARowCanTurnAroundTheMiddle)
{
    const auto& shapes = world.create<Lamp>("lamp").label.look->shapes;
    ASSERT_EQ(shapes.size(), 2);
    // A quarter turn to the left takes (0, 10) to (-10, 0), and x 5 moves it to (-5, 0). The
    // second copy turns that place by a further 90 around the middle, to (0, -5), and its rotation
    // is 90 + 90.
    EXPECT_NEAR(shapes[0].x, -5, 0.01) << "the shared look is turned to the left around its own middle";
    EXPECT_NEAR(shapes[0].y, 0, 0.01);
    EXPECT_NEAR(shapes[1].x, 0, 0.01) << "its place is turned too";
    EXPECT_NEAR(shapes[1].y, -5, 0.01);
    EXPECT_EQ(shapes[1].rotation, 180);
}

} // namespace
