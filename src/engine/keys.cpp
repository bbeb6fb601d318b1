/*
 * Holds the state of keys and fingers between the reports that change it and the game's questions.
 * The marks for what is new last until end_key_frame, so that has to come after the game has
 * looked.
 */
#include "engine/keys.h"

#include <algorithm>
#include <array>

namespace engine {

namespace {

struct State {
    bool held = false, pressed = false;
};
std::array<State, 256> states;
std::vector<Finger> touching;

State& state_of(char key) { return states[static_cast<unsigned char>(key)]; }

} // namespace

bool key_held(char key) { return state_of(key).held; }
bool key_pressed(char key) { return state_of(key).pressed; }

void set_key(char key, bool down)
{
    State& state = state_of(key);
    // A repeated report of a held key is no new press, and a press survives a release within the
    // same frame.
    state.pressed = state.pressed || (down && !state.held);
    state.held = down;
}

const std::vector<Finger>& fingers() { return touching; }

void set_finger(long long id, Vec2 place)
{
    if (auto known = std::ranges::find(touching, id, &Finger::id); known != touching.end())
        known->place = place;
    else
        touching.push_back({id, place, true});
}

void lift_finger(long long id)
{
    std::erase_if(touching, [id](const Finger& finger) { return finger.id == id; });
}

void end_key_frame()
{
    for (Finger& finger : touching)
        finger.is_new = false;
    for (State& state : states)
        state.pressed = false;
}

} // namespace engine
