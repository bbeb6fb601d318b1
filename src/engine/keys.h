#pragma once
// The keyboard as the game sees it: capital letters, digits, a space, and the keys named here.

namespace engine {

namespace keys {
inline constexpr char left = 1, right = 2, up = 3, down = 4, middle_mouse = 5, enter = '\n', escape = 27;
}

bool key_held(char key);
bool key_pressed(char key); // it went down since the last frame

// The window reports them; tests may too.
void set_key(char key, bool down);
void end_key_frame();

} // namespace engine
