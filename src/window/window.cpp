#include "window/window.h"

#include "engine/keys.h"

#include <SDL.h>
#include <SDL_syswm.h>
#include <cstring>
#include <stdexcept>

namespace window {

using engine::Vec2;

namespace {

char game_key(SDL_Keycode key)
{
    switch (key) {
    case SDLK_LEFT: return engine::keys::left;
    case SDLK_RIGHT: return engine::keys::right;
    case SDLK_UP: return engine::keys::up;
    case SDLK_DOWN: return engine::keys::down;
    case SDLK_RETURN: return engine::keys::enter;
    case SDLK_ESCAPE: return engine::keys::escape;
    }
    if (key >= 'a' && key <= 'z')
        return char(key - 'a' + 'A');
    return key >= ' ' && key < 127 ? char(key) : '\0';
}

// On a keyboard without Latin letters, the key's place says which letter it is.
SDL_Keycode latin(const SDL_Keysym& key)
{
    const int letter = key.scancode - SDL_SCANCODE_A;
    const bool foreign = key.sym > SDLK_DELETE && !(key.sym & SDLK_SCANCODE_MASK);
    return foreign && letter >= 0 && letter < 26 ? 'a' + letter : key.sym;
}

// Held down, such a key would ask the server again after each answer, or let the window flicker.
bool counts_once(SDL_Keycode key) { return key == SDLK_RETURN || key == SDLK_KP_ENTER || key == SDLK_F11; }

bool asks_what_lies_where(const SDL_Event& event)
{
    return event.type == SDL_MOUSEBUTTONDOWN || event.type == SDL_MOUSEBUTTONUP || event.type == SDL_MOUSEWHEEL
        || event.type == SDL_KEYDOWN || (event.type == SDL_SYSWMEVENT && event.syswm.msg->msg.x11.event.type == ButtonPress);
}

} // namespace

Window::Window(int width, int height, const std::string& title) : canvas_(width, height)
{
    SDL_SetHint(SDL_HINT_IME_INTERNAL_EDITING, "1"); // an input method shows by itself what is not yet a word
    if (SDL_Init(SDL_INIT_VIDEO) != 0)
        throw std::runtime_error(std::string("There is no screen to play on: ") + SDL_GetError());
    // Where no screen answers, SDL falls back to painting a window that nobody sees.
    if (std::strcmp(SDL_GetCurrentVideoDriver(), "offscreen") == 0 && !std::getenv("SDL_VIDEODRIVER"))
        throw std::runtime_error("There is no screen to play on: none answers where DISPLAY or WAYLAND_DISPLAY leads");
    // On X11 the window is drawn without OpenGL: only the changed parts are sent. Without a graphics card, OpenGL would take
    // longer to send the whole picture than we need to paint it.
    if (std::strcmp(SDL_GetCurrentVideoDriver(), "x11") == 0)
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    window_ = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
        SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    if (!window_)
        throw std::runtime_error(std::string("The window does not open: ") + SDL_GetError());
    SDL_SetWindowMinimumSize(window_, 480, 270);
    SDL_StartTextInput();
    open_fonts_and_icons();
}

Window::~Window()
{
    SDL_DestroyWindow(window_);
    SDL_Quit();
}

void Window::fit_on_screen()
{
    SDL_Rect free;
    int top = 0, left = 0, bottom = 0, right = 0, width = 0, height = 0;
    if (SDL_GetDisplayUsableBounds(std::max(SDL_GetWindowDisplayIndex(window_), 0), &free) != 0)
        return;
    SDL_GetWindowBordersSize(window_, &top, &left, &bottom, &right);
    SDL_GetWindowSize(window_, &width, &height);
    const int widest = free.w - left - right, highest = free.h - top - bottom;
    if (width <= widest && height <= highest)
        return;
    SDL_SetWindowSize(window_, std::min(width, widest), std::min(height, highest));
    SDL_SetWindowPosition(
        window_, free.x + left + std::max(widest - width, 0) / 2, free.y + top + std::max(highest - height, 0) / 2);
}

// Looks at the scene again before each press: since the last drawing, a dialog may have opened, or the game may have gone on
// behind a hidden window.
void Window::take_events(engine::Node& scene, double seconds)
{
    engine::end_key_frame();
    SDL_Event event;
    while (SDL_PollEvent(&event)) {
        if (asks_what_lies_where(event))
            view_.look(scene, seconds);
        take(event);
    }
}

Vec2 Window::in_pixels(int x, int y) const
{
    int width = 0, height = 0;
    SDL_GetWindowSize(window_, &width, &height);
    return {float(x) * float(canvas_.width()) / float(std::max(width, 1)),
        float(y) * float(canvas_.height()) / float(std::max(height, 1))};
}

void Window::take(const SDL_Event& event)
{
    switch (event.type) {
    case SDL_QUIT: closed_ = true; break;
    case SDL_WINDOWEVENT:
        if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) { // Wayland ignores text input that was started before
            SDL_StopTextInput();
            SDL_StartTextInput();
            // SDL missed a release over another window, and would keep the next press to itself. X11 tells of it, too.
            if (SDL_GetMouseState(nullptr, nullptr) & ~SDL_GetGlobalMouseState(nullptr, nullptr) & SDL_BUTTON_LMASK)
                SDL_EventState(SDL_SYSWMEVENT, SDL_ENABLE);
        } else if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) { // it may not hear of the release
            pointer_.let_go();
            while (!engine::fingers().empty())
                engine::lift_finger(engine::fingers().front().id);
        }
        if (hidden_)
            engine::take_shots(); // nobody heard them, and now they would sound all at once
        exposed_ = true;
        hidden_ = event.window.event == SDL_WINDOWEVENT_MINIMIZED
            || (hidden_ && event.window.event != SDL_WINDOWEVENT_RESTORED && event.window.event != SDL_WINDOWEVENT_SHOWN);
        break;
    case SDL_SYSWMEVENT:
        if (const XEvent& told = event.syswm.msg->msg.x11.event; told.type == ButtonPress && told.xbutton.button == Button1) {
            if (!SDL_HasEvent(SDL_MOUSEBUTTONDOWN)) // else SDL tells of it after all
                pointer_.press(in_pixels(told.xbutton.x, told.xbutton.y));
            SDL_EventState(SDL_SYSWMEVENT, SDL_IGNORE);
        }
        break;
    case SDL_MOUSEBUTTONDOWN:
        if (event.button.button == SDL_BUTTON_LEFT)
            pointer_.press(in_pixels(event.button.x, event.button.y));
        else if (event.button.button == SDL_BUTTON_MIDDLE)
            engine::set_key(engine::keys::middle_mouse, true);
        break;
    case SDL_MOUSEMOTION: pointer_.move(in_pixels(event.motion.x, event.motion.y)); break;
    case SDL_MOUSEBUTTONUP:
        if (event.button.button == SDL_BUTTON_LEFT)
            pointer_.release(in_pixels(event.button.x, event.button.y));
        else if (event.button.button == SDL_BUTTON_MIDDLE)
            engine::set_key(engine::keys::middle_mouse, false);
        break;
    case SDL_MOUSEWHEEL: {
        int x = 0, y = 0;
        SDL_GetMouseState(&x, &y);
        pointer_.wheel(in_pixels(x, y), float(event.wheel.y));
        break;
    }
    case SDL_FINGERDOWN:
    case SDL_FINGERMOTION:
        engine::set_finger(event.tfinger.fingerId,
            view_.on_canvas({event.tfinger.x * float(canvas_.width()), event.tfinger.y * float(canvas_.height())}));
        break;
    case SDL_FINGERUP: engine::lift_finger(event.tfinger.fingerId); break;
    case SDL_TEXTINPUT:
        if (!control_) // else Ctrl+V would also type the letter of a Russian keyboard
            pointer_.type(event.text.text);
        break;
    case SDL_KEYDOWN:
        // Not the control key itself: held alone, it may make an input method hand over its text.
        control_ = event.key.keysym.mod & (KMOD_CTRL | KMOD_GUI) && event.key.keysym.scancode < SDL_SCANCODE_LCTRL;
        if (!pointer_.typing())
            engine::set_key(game_key(latin(event.key.keysym)), true);
        if (!event.key.repeat || !counts_once(event.key.keysym.sym))
            take_key(latin(event.key.keysym));
        break;
    case SDL_KEYUP:
        control_ = false;
        engine::set_key(game_key(latin(event.key.keysym)), false);
        break;
    }
}

void Window::take_key(int key)
{
    constexpr int all = 1 << 20; // more than any text has letters or any list has pages
    const bool typing = pointer_.typing();
    switch (key) {
    case SDLK_F11: {
        const bool full = SDL_GetWindowFlags(window_) & SDL_WINDOW_FULLSCREEN_DESKTOP;
        SDL_SetWindowFullscreen(window_, full ? 0 : SDL_WINDOW_FULLSCREEN_DESKTOP);
        break;
    }
    case SDLK_BACKSPACE: pointer_.erase(); break;
    case SDLK_DELETE: pointer_.erase(-1); break;
    case SDLK_LEFT: pointer_.move_caret(-1); break;
    case SDLK_RIGHT: pointer_.move_caret(1); break;
    case SDLK_HOME: typing ? pointer_.move_caret(-all) : pointer_.read_on(-all); break;
    case SDLK_END: typing ? pointer_.move_caret(all) : pointer_.read_on(all); break;
    case SDLK_UP: pointer_.read_on(-0.2f); break;
    case SDLK_DOWN: pointer_.read_on(0.2f); break;
    case SDLK_PAGEUP: pointer_.read_on(-0.9f); break;
    case SDLK_PAGEDOWN: pointer_.read_on(0.9f); break;
    case SDLK_RETURN:
    case SDLK_KP_ENTER: pointer_.enter(); break;
    case SDLK_ESCAPE: pointer_.finish_typing(); break;
    case SDLK_TAB: pointer_.next_field(); break;
    case SDLK_v:
        if (control_) {
            char* text = SDL_GetClipboardText();
            pointer_.type(text);
            SDL_free(text);
        }
    }
}

// Input methods, such as those for Chinese, open their list of words below the field.
void Window::show_where_typed()
{
    const engine::InputField* field = pointer_.typing();
    const Touchable* area = field ? view_.frame().area_of(*field) : nullptr;
    if (!area)
        return;
    const Vec2 corner = view_.in_pixels({area->on_canvas().left, area->on_canvas().bottom}), point = in_pixels(1, 1);
    const Vec2 place{std::round(corner.x / point.x), std::round(corner.y / point.y)};
    if (std::exchange(typed_at_, place) == place)
        return;
    const SDL_Rect line{int(place.x), int(place.y), 1, 1};
    SDL_SetTextInputRect(&line);
}

void Window::draw(engine::Node& scene, double seconds)
{
    SDL_Surface* screen = SDL_GetWindowSurface(window_);
    if (!screen)
        return;
    canvas_.resize(screen->w, screen->h);
    view_.draw(scene, seconds);
    show_where_typed();
    speaker_.play();
    SDL_Surface* picture = SDL_CreateRGBSurfaceWithFormatFrom(
        canvas_.row(0), canvas_.width(), canvas_.height(), 32, canvas_.width() * int(sizeof(Pixel)), SDL_PIXELFORMAT_RGB888);
    std::vector<SDL_Rect> changed;
    for (const Area& area : std::exchange(exposed_, false) ? std::vector{canvas_.area()} : view_.changed()) {
        SDL_Rect rect = changed.emplace_back(SDL_Rect{area.left, area.top, area.width(), area.height()});
        SDL_BlitSurface(picture, &rect, screen, &rect);
    }
    SDL_FreeSurface(picture);
    if (!changed.empty())
        SDL_UpdateWindowSurfaceRects(window_, changed.data(), int(changed.size()));
}

} // namespace window
