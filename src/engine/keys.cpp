#include "engine/keys.h"

#include <array>

namespace engine {

namespace {

struct State {
    bool held = false, pressed = false;
};
std::array<State, 256> states;

State& state_of(char key) { return states[static_cast<unsigned char>(key)]; }

} // namespace

bool key_held(char key) { return state_of(key).held; }
bool key_pressed(char key) { return state_of(key).pressed; }

void set_key(char key, bool down)
{
    State& state = state_of(key);
    state.pressed = state.pressed || (down && !state.held);
    state.held = down;
}

void end_key_frame()
{
    for (State& state : states)
        state.pressed = false;
}

} // namespace engine
