// The game: options, the window and the frame loop.

#include "engine/log.h"
#include "engine/program.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/settings.h"
#include "engine/world.h"
#include "scene/scene.h"
#include "window/window.h"

#include <chrono>
#include <cstdio>
#include <filesystem>
#include <thread>

namespace {

using Clock = std::chrono::steady_clock;

constexpr double longest_frame = 0.1; // after a pause the game goes on where it was

// "1280x720"
bool read_size(const std::string& text, int& width, int& height)
{
    return std::sscanf(text.c_str(), "%dx%d", &width, &height) == 2 && width >= 160 && height >= 90 && width <= 7680
        && height <= 4320;
}

engine::Node* find_page(engine::Node& node, std::string_view name)
{
    if (node.name == name || node.class_name() == name)
        return &node;
    for (engine::Node* child : node.children)
        if (engine::Node* found = find_page(*child, name))
            return found;
    return nullptr;
}

// Shows one page, with all that holds it.
bool open_page(engine::Node& scene, window::Window& window, const std::string& name)
{
    engine::Node* page = find_page(scene, name);
    for (engine::Node* node = page; node; node = node->parent)
        node->active = true;
    window.view().show_only(page);
    return page != nullptr;
}

// Plays until the player leaves, or until the game asks for a new beginning.
engine::Program::Wish play(window::Window& window)
{
    engine::World world;
    auto& scene = world.create<Scene>("场景");
    engine::program().wish = engine::Program::Wish::run;
    std::string page = engine::settings().text("page"), picture = engine::settings().text("screenshot");
    double after = engine::settings().number("after", 2);
    if (!page.empty() && !open_page(scene, window, page)) {
        std::fprintf(stderr, "There is no page %s.\n", page.c_str());
        return engine::Program::Wish::quit;
    }
    auto last = Clock::now();
    while (!window.closed() && engine::program().wish == engine::Program::Wish::run) {
        window.take_events();
        auto now = Clock::now();
        world.frame(std::min(std::chrono::duration<double>(now - last).count(), longest_frame));
        last = now;
        if (!window.hidden())
            window.draw(scene, engine::now());
        if (!picture.empty() && engine::real_now() >= after) {
            window.write_png(picture);
            return engine::Program::Wish::quit;
        }
        std::this_thread::sleep_until(
            now + std::chrono::microseconds(1'000'000 / std::clamp(engine::program().frame_rate, 10, 240)));
    }
    scene.net.存档读档数据调用.存档触发调用();
    return window.closed() ? engine::Program::Wish::quit : engine::program().wish;
}

} // namespace

int main(int count, char** arguments)
{
    engine::settings() = engine::Settings({{"size", "WxH", "the window's size, 1280x720 unless said otherwise"},
        {"seed", "N", "chance begins here, so that a game can be repeated"},
        {"server", "ADDRESS", "plays against others on this server"}, {"port", "N", "the server's port"},
        {"page", "NAME", "opens one page for looking"}, {"screenshot", "FILE", "writes a picture of the window and ends"},
        {"after", "SECONDS", "when the picture is taken"},
        {"combat-log-workbook", "FILE", "an .xlsx file that the combat log can be written into"}, {"help", "", "shows this"}});
    std::string folder = std::filesystem::path(ASSET_FOLDER).parent_path();
    if (!engine::settings().read_file(folder + "/settings.ini") || !engine::settings().read_arguments(count, arguments)) {
        std::fprintf(stderr, "%s\nOptions:\n%s", engine::settings().problem().c_str(), engine::settings().help().c_str());
        return 2;
    }
    if (engine::settings().on("help")) {
        std::printf(
            "纸偶擂台 (Puppet Arena), an automatic battle of eight players.\n\nOptions:\n%s", engine::settings().help().c_str());
        return 0;
    }
    int width = 1280, height = 720;
    if (!read_size(engine::settings().text("size", "1280x720"), width, height)) {
        std::fprintf(stderr, "--size needs WIDTHxHEIGHT, such as 1280x720\n");
        return 2;
    }
    engine::set_asset_folder(ASSET_FOLDER);
    if (int seed = engine::settings().number("seed", 0))
        engine::seed_random(std::uint64_t(seed));
    try {
        window::Window window(width, height, "纸偶擂台");
        while (play(window) == engine::Program::Wish::restart) {
        }
    } catch (const std::exception& problem) {
        std::fprintf(stderr, "%s\n", problem.what());
        return 1;
    }
}
