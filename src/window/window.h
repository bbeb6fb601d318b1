#pragma once
// The game's window: shows the scene and passes on what the player does.

#include "window/pointer.h"
#include "window/speaker.h"

struct SDL_Window;
union SDL_Event;

namespace window {

class Window {
public:
    Window(int width, int height, const std::string& title);
    ~Window();
    Window(const Window&) = delete;

    void fit_on_screen(); // makes it smaller if its edges are out of reach
    void take_events(engine::Node& scene, double seconds);
    void draw(engine::Node& scene, double seconds);
    bool closed() const { return closed_; }
    bool hidden() const { return hidden_; } // minimised: nothing needs to be drawn
    bool write_png(const std::string& file) const { return canvas_.write_png(file); }
    SceneView& view() { return view_; }

private:
    void take(const SDL_Event& event);
    void take_key(int key);
    engine::Vec2 in_pixels(int x, int y) const; // a window's own points may be coarser
    void show_where_typed();

    SDL_Window* window_;
    Canvas canvas_;
    SceneView view_{canvas_};
    Pointer pointer_{view_};
    Speaker speaker_;
    engine::Vec2 typed_at_; // in the window's own points
    bool closed_ = false, hidden_ = false;
    bool control_ = false; // is held with another key
    bool exposed_ = true;  // the screen may have lost what was there
};

} // namespace window
