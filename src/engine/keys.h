#pragma once
// The keyboard as the game sees it: capital letters, digits, a space, and the keys named here. And the fingers on the screen.

#include "engine/math.h"

#include <vector>

namespace engine {

namespace keys {
inline constexpr char left = 1, right = 2, up = 3, down = 4, middle_mouse = 5, enter = '\n', escape = 27;
}

bool key_held(char key);
bool key_pressed(char key); // it went down since the last frame

struct Finger {
    long long id;
    Vec2 place;  // on the canvas
    bool is_new; // it came down since the last frame
};
const std::vector<Finger>& fingers(); // in the order in which they came down

// The window reports them; tests may too.
void set_finger(long long id, Vec2 place);
void lift_finger(long long id);
void set_key(char key, bool down);
void end_key_frame();

} // namespace engine
