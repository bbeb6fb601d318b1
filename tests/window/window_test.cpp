// What the system tells the real window, on devices that nobody sees or hears.

#include "window/window.h"

#include "engine/keys.h"
#include "engine/layout.h"
#include "engine/world.h"

#include <SDL.h>
#include <SDL_syswm.h>
#include <cstring>
#include <gtest/gtest.h>

namespace {

class RealWindow : public testing::Test {
protected:
    // SDL chooses its devices when it starts, so the variables are set before the Window is made.
    // This is static because it runs while the fixture's own members are still being initialised.
    static window::Window open()
    {
        for (const char* devices : {"SDL_VIDEODRIVER", "SDL_AUDIODRIVER"})
            setenv(devices, "dummy", 1);
        return window::Window(1280, 720, "Test");
    }
    // Events that a test has pushed before are taken in the same call, as if all had come within
    // one frame.
    void tell(SDL_Event event)
    {
        SDL_PushEvent(&event);
        window.take_events(world.root(), 0);
    }
    // In pixels from the upper left corner. Press and release come in frames of their own.
    void click(int x, int y)
    {
        for (const SDL_EventType type : {SDL_MOUSEBUTTONDOWN, SDL_MOUSEBUTTONUP}) {
            SDL_Event event{.type = type};
            event.button.button = SDL_BUTTON_LEFT;
            event.button.x = x, event.button.y = y;
            tell(event);
        }
    }
    // held are the modifier keys, and again marks the repeats that the system sends while a key
    // stays down.
    void press(SDL_Keycode key, int held = KMOD_NONE, bool again = false)
    {
        SDL_Event event{.type = SDL_KEYDOWN};
        event.key.keysym.sym = key;
        event.key.keysym.mod = Uint16(held);
        event.key.repeat = again;
        tell(event);
    }
    void press_v(int held) { press(SDLK_v, held); }

    engine::World world;
    window::Window window = open();
};

TEST_F(RealWindow, PastesIntoTheFieldThatWasClickedWhateverItsSize)
{
    auto& field = world.root().spawn<engine::InputField>("field");
    field.position = {900, 600};
    SDL_SetClipboardText("松风竹影");
    // Three canvas units to a pixel put {900, 600} 300 to the right of the middle and 200 above
    // it.
    click(640 + 300, 360 - 200);
    press_v(KMOD_NONE);
    EXPECT_EQ(field.text, "");
    press_v(KMOD_LCTRL);
    EXPECT_EQ(field.text, "松风竹影");

    field.text.clear();
    SDL_SetWindowSize(SDL_GetWindowFromID(1), 640, 360);
    // At half the size a pixel is six units, so the field now lies 150 and 100 from the middle.
    // Drawing lets the window take up its new size before the next click.
    window.draw(world.root(), 0);
    click(10, 10); // beside it
    press_v(KMOD_LCTRL);
    EXPECT_EQ(field.text, "");
    click(320 + 150, 180 - 100);
    press_v(KMOD_LCTRL);
    EXPECT_EQ(field.text, "松风竹影");

    // A Russian keyboard has another letter there, and types it even now. What comes next within the same frame stays, also what
    // an input method hands over because of the control key.
    SDL_Event key{.type = SDL_KEYDOWN}, letter{.type = SDL_TEXTINPUT}, released{.type = SDL_KEYUP}, control{.type = SDL_KEYDOWN};
    // The sym is not SDLK_v, so the paste has to be recognised by the key's place, the scancode.
    key.key.keysym = {.scancode = SDL_SCANCODE_V, .sym = 0x43C, .mod = KMOD_LCTRL};
    control.key.keysym = {.scancode = SDL_SCANCODE_LCTRL, .sym = SDLK_LCTRL, .mod = KMOD_LCTRL};
    std::strcpy(letter.text.text, "м");
    field.text.clear();
    for (SDL_Event* event : {&key, &letter, &released, &control})
        SDL_PushEvent(event);
    // Five events in one frame: the first м belongs to the shortcut and is dropped. This second
    // one comes after the key's release and has to stay, although Ctrl was pressed again in
    // between.
    tell(letter);
    EXPECT_EQ(field.text, "松风竹影м");
}

TEST_F(RealWindow, WhatIsDraggedGoesBackWhenAnotherWindowTakesTheFocus)
{
    const engine::Look look{.press = "area"};
    auto& card = world.root().spawn<engine::Node>("card");
    card.look = &look;
    card.size = {400, 400};
    std::string dropped;
    // The card adds up its ways, so it is at home in on_release only if they cancel out by then,
    // and the order of the two calls matters.
    card.on_drag = [&](engine::Vec2 way) { card.position = card.position + engine::Vec3(way); };
    card.on_release = [&](engine::Vec2) { dropped += card.position == engine::Vec3() ? "at home " : "elsewhere "; };
    card.on_click = [&] { dropped += "clicked "; };

    SDL_Event press{.type = SDL_MOUSEBUTTONDOWN}, motion{.type = SDL_MOUSEMOTION}, focus{.type = SDL_WINDOWEVENT},
        finger{.type = SDL_FINGERDOWN};
    press.button.button = SDL_BUTTON_LEFT;
    press.button.x = motion.motion.x = 640, press.button.y = 360;
    focus.window.event = SDL_WINDOWEVENT_FOCUS_LOST;
    // motion.y is still 0, so the card is dragged from the middle to the upper edge. Losing the
    // focus must then bring it back, release it without a click and forget the finger.
    for (const SDL_Event& event : {press, motion, finger, focus})
        tell(event);
    EXPECT_EQ(dropped, "at home ");
    EXPECT_TRUE(engine::fingers().empty());
    press.type = SDL_MOUSEBUTTONUP; // it may come all the same
    tell(press);
    EXPECT_EQ(dropped, "at home ");
    click(640, 360);
    EXPECT_EQ(dropped, "at home at home clicked ");

    SDL_SysWMmsg x11{}; // a press that SDL keeps to itself, and one that it does not
    x11.msg.x11.event.type = ButtonPress;
    x11.msg.x11.event.xbutton = {.type = ButtonPress, .x = 640, .y = 360, .button = Button1};
    SDL_Event told{.type = SDL_SYSWMEVENT};
    // The event only points to x11, which has to live until the event has been taken.
    told.syswm.msg = &x11;
    int presses = 0;
    card.on_press = [&](engine::Vec2) { ++presses; };
    tell(told);
    // press has been a button-up since above, so it ends the press that only the X11 message told
    // of, and the two make one click.
    tell(press);
    EXPECT_EQ(presses, 1);
    EXPECT_EQ(dropped, "at home at home clicked at home clicked ");
    // Here the same press comes twice in one frame, from X11 and from SDL, and may count only
    // once: 2 in all, not 3.
    SDL_PushEvent(&told);
    click(640, 360);
    EXPECT_EQ(presses, 2);
}

TEST_F(RealWindow, OfAHeldKeyEnterAndFullScreenCountOnce)
{
    const engine::Look looks[] = {{.enter = "send"}, {.press = "area"}};
    auto& field = world.root().spawn<engine::InputField>("field");
    field.look = &looks[0];
    field.text = "secret";
    auto& send = world.root().spawn<engine::Node>("send");
    send.look = &looks[1];
    send.position = {900, 0};
    send.size = {200, 200};
    int sent = 0;
    send.on_click = [&] { ++sent; };
    click(640, 360);
    // Each key goes down once and repeats three times. The two Enter keys send once each, F11
    // would be back in a window after four switches, and Backspace does count four times, from
    // "secret" to "se".
    for (const SDL_Keycode key : {SDLK_RETURN, SDLK_KP_ENTER, SDLK_F11, SDLK_BACKSPACE})
        for (const bool again : {false, true, true, true})
            press(key, KMOD_NONE, again);
    EXPECT_EQ(sent, 2);
    EXPECT_TRUE(SDL_GetWindowFlags(SDL_GetWindowFromID(1)) & SDL_WINDOW_FULLSCREEN_DESKTOP);
    EXPECT_EQ(field.text, "se");
}

TEST_F(RealWindow, KnowsWhenItIsPutAwayAndClosed)
{
    const engine::AudioClip clip{"音效/点击"};
    SDL_Event event{.type = SDL_WINDOWEVENT};
    // The order matters: the focus goes while the window is still minimised, and that must not
    // make it visible again.
    for (const auto& [change, hidden] :
        {std::pair(SDL_WINDOWEVENT_MINIMIZED, true), {SDL_WINDOWEVENT_FOCUS_LOST, true}, {SDL_WINDOWEVENT_RESTORED, false}}) {
        // Played before the event is told, so in the last round too the window was still put away.
        engine::play_at(&clip, 1);
        event.window.event = Uint8(change);
        tell(event);
        EXPECT_EQ(window.hidden(), hidden) << change;
    }
    EXPECT_TRUE(engine::shots().empty()) << "what was played meanwhile would be heard at once";
    EXPECT_FALSE(window.closed());
    tell({.type = SDL_QUIT});
    EXPECT_TRUE(window.closed());
}

} // namespace
