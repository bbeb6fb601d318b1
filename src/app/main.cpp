// The game: options, the window and the frame loop.

#include "app/auto_player.h"
#include "engine/layout.h"
#include "engine/log.h"
#include "engine/program.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/save_file.h"
#include "engine/settings.h"
#include "engine/text_messages.h"
#include "engine/world.h"
#include "scene/scene.h"
#include "server/server.h"
#include "ui_text/language.h"
#include "window/window.h"

#include <fmt/ranges.h>

#include <chrono>
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <fcntl.h>
#include <filesystem>
#include <fstream>
#include <netdb.h>
#include <set>
#include <sys/file.h>
#include <thread>

namespace {

using Clock = std::chrono::steady_clock;

constexpr double longest_frame = 0.1; // after a pause the game goes on where it was

// The two lists are separate for the sake of the help text; main() joins them into one set of
// settings.
const std::vector<engine::Option> player_options = {
    {"size", "WxH", "the window's size, 1280x720 unless said otherwise"},
    {"server", "HOST:PORT", "plays with others on this server; without it the game brings its own"},
    {"port", "N", "the port where --server names none, 8889 unless said otherwise"},
    {"data", "DIR", "where accounts and saved matches lie; each running game needs its own"},
    {"auto", "", "plays a whole match by itself; so does a game without a display"},
    {"help", "", "shows this"},
};
const std::vector<engine::Option> other_options = {
    {"seed", "N", "chance begins here, so that a game can be repeated"},
    {"speed", "N", "plays by itself N times as fast"},
    {"screenshots", "DIR", "keeps a picture of every page that it comes to by itself"},
    {"page", "NAME", "opens one page for looking"},
    {"sights", "FILE", "keeps a list there of what is in sight, and where in the window, for a test that plays from outside"},
    {"screenshot", "FILE", "writes a picture of the window and ends"},
    {"after", "N", "takes it N seconds after the start"},
    {"combat-log-workbook", "FILE", "an .xlsx file that the combat log can be written into"},
    {"store-client-id", "TEXT", "the app store's name for this game"},
    {"store-client-token", "TEXT", "its token"},
    {"store-password", "TEXT", "the password of accounts that the store vouches for"},
    {"share-text", "TEXT", "what a shared moment says"},
    {"privileged-names", "NAMES",
        "names, already taken, to which the game's own server gives one more hero card, separated by commas"},
    {"third-frame-names", "NAMES", "names, already taken, that get the third avatar frame, separated by commas"},
    {"save-check-exempt", "NUMBERS", "accounts whose saves are not checked, separated by commas"},
    {"gift-codes", "CODES", "the codes of the server's five gifts, of 8 to 30 letters, separated by commas"},
    {"gift-code-a", "CODE", "the first gift code that needs no server"},
    {"gift-code-b", "CODE", "the second one"},
    {"event-page", "URL", "where the event's gifts are claimed"},
    {"reservation-page", "URL", "where the game can be reserved"},
    {"statistics-workbook", "FILE", "an .xlsx file for the developers' hero statistics"},
    {"test-build", "", "shows the developers' buttons, and keeps unreleased content back"},
    {"log-console", "", "shows the log over the game"},
};

std::string help()
{
    return "Options:\n" + engine::Settings(player_options).help() + "\nFor developers and for whoever runs a server or a store:\n"
        + engine::Settings(other_options).help();
}

// Set by a signal: a game that plays by itself then ends in good order.
volatile std::sig_atomic_t interrupted = 0;

// "1280x720"
bool read_size(const std::string& text, int& width, int& height)
{
    // Both numbers must be there, and the size must lie from 160x90 to 7680x4320, limits included.
    // After a failure width and height may already be overwritten.
    return std::sscanf(text.c_str(), "%dx%d", &width, &height) == 2 && width >= 160 && height >= 90 && width <= 7680
        && height <= 4320;
}

// Where accounts, settings and saved matches of this player lie.
std::string data_folder()
{
    if (std::string given = engine::settings().text("data"); !given.empty())
        return given;
    // An empty XDG_DATA_HOME counts as unset. Without HOME as well, the folder lies below the
    // current one.
    const char *shared = std::getenv("XDG_DATA_HOME"), *home = std::getenv("HOME");
    return shared && *shared ? std::string(shared) + "/puppet-arena"
                             : std::string(home ? home : ".") + "/.local/share/puppet-arena";
}

// Beside the program where it was installed, above build/game where the whole folder was copied, else where it was built.
std::string asset_folder()
{
    std::error_code unreadable;
    // If the link cannot be read, the path is empty and the loop looks from the current folder,
    // before the built-in path is taken.
    const auto program = std::filesystem::read_symlink("/proc/self/exe", unreadable).parent_path();
    // For a program in /a/build/game the second place is /a/assets. The file pictures.json is what
    // marks a folder as the right one.
    for (const char* place : {"assets", "../../assets"})
        if (std::filesystem::exists(program / place / "pictures.json", unreadable))
            return program / place;
    return ASSET_FOLDER;
}

// Whether no other game plays with this folder. Two would overwrite each other's saves. The lock ends with the process.
bool lock_folder(const std::string& folder)
{
    // The descriptor stays open when the function returns, since closing it would give up the
    // lock. O_CLOEXEC keeps a program started from this one from holding the lock on.
    const int file = ::open((folder + "/lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
    for (int tries = 0; ::flock(file, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK; ++tries) {
        // Thirty pauses of a tenth of a second give the other game about three seconds to close.
        if (tries == 30)
            return false;
        std::this_thread::sleep_for(std::chrono::milliseconds(100)); // the other one may be closing
    }
    return true;
}

// Looks up "HOST:PORT" or "HOST", since the game connects to numbers only.
void look_up_server(const std::string& name)
{
    // "host:9000" is split at its last colon; a bare "host" takes its port from --port, or else
    // 8889.
    const auto colon = name.rfind(':');
    const std::string port = colon == name.npos ? engine::settings().text("port", "8889") : name.substr(colon + 1);
    // Text that is no number becomes 0, which the range check below turns down before anything is
    // looked up.
    const long port_number = std::strtol(port.c_str(), nullptr, 10);
    addrinfo wanted{}, *found = nullptr;
    wanted.ai_family = AF_INET;
    if (port_number < 1 || port_number > 65535 || getaddrinfo(name.substr(0, colon).c_str(), port.c_str(), &wanted, &found) != 0)
        throw std::runtime_error("Nobody knows the server " + name + ". --server needs HOST:PORT, such as 192.168.1.5:8889");
    char address[NI_MAXHOST], number[NI_MAXSERV];
    // Writes the first address found as digits into local buffers, so the list can be freed right
    // after.
    getnameinfo(
        found->ai_addr, found->ai_addrlen, address, sizeof address, number, sizeof number, NI_NUMERICHOST | NI_NUMERICSERV);
    freeaddrinfo(found);
    // The settings now hold the numeric address in place of the name. This has to happen before
    // the world is created, as main() does it.
    engine::settings().set("server", address);
    engine::settings().set("port", number);
    engine::settings().set("guest", "on"); // the server keeps accounts of its own
}

// Without an address the game brings its own server, which only this device reaches.
std::unique_ptr<GameServer> find_server(const std::string& folder)
{
    // A null result means that somebody else runs the server. Otherwise the caller owns the server
    // and must keep it for as long as the game plays.
    if (const std::string name = engine::settings().text("server"); !name.empty()) {
        look_up_server(name);
        return nullptr;
    }
    ServerOptions options;
    // Port 0 lets the system choose a free one, so several games can run on one device. The chosen
    // port is read back from the server below.
    options.port = 0;
    options.folder = folder + "/server";
    options.spares_memory = true;
    options.gift_codes = gift_codes(engine::settings());
    options.privileged_names = engine::settings().list("privileged-names");
    options.third_frame_names = engine::settings().list("third-frame-names");
    // A seed of 0 is the same as none and leaves the server's own default in place.
    if (int seed = engine::settings().number("seed", 0))
        options.seed = seed;
    // The number that the code is meant for is dropped: the code arrives as a text message within
    // this game.
    options.send_code = [](const std::string&, const std::string& code) { engine::deliver_text_message(code); };
    auto server = std::make_unique<GameServer>(std::move(options));
    engine::settings().set("server", "127.0.0.1");
    engine::settings().set("port", std::to_string(server->port()));
    return server;
}

engine::Node* find_page(engine::Node& node, std::string_view name)
{
    // Matches the node's name or its class, and looks at a node before its children, so the
    // outermost match on the first branch wins.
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
    // For an unknown name the loop does nothing and the result is false, on which play() gives up
    // with an error.
    for (engine::Node* node = page; node; node = node->parent)
        node->active = true;
    window.view().show_only(page);
    return page != nullptr;
}

// The name of each thing in sight, and behind that of a control that can be pressed now, the pixel to press.
void write_sights(const window::SceneView& view, const std::string& file)
{
    // A set sorts the lines and drops repeats, so a thing that is drawn in several places has its
    // bare name listed once.
    std::set<std::string> lines;
    for (const window::Sheet& sheet : view.frame().sheets)
        for (const window::Touchable& area : sheet.touchables) {
            const auto points = points_in(area.on_canvas());
            if (points.empty())
                continue;
            lines.insert(name_of(*area.node));
            // The bare name is listed even for what is covered. A second line, such as "shop.buy
            // 640 360", follows if a sampled point reaches the control itself.
            const auto spot = std::ranges::find_if(points, [&](engine::Vec2 point) {
                return area.kind == window::Touchable::control && area.node->interactable
                    && view.frame().hit(point).handler == area.node;
            });
            if (spot != points.end())
                lines.insert(
                    fmt::format("{} {:.0f} {:.0f}", name_of(*area.node), view.in_pixels(*spot).x, view.in_pixels(*spot).y));
        }
    // The temporary stream closes at the end of this statement, so the rename below moves a
    // finished file into place in one step.
    std::ofstream(file + ".new") << fmt::format("{}\n", fmt::join(lines, "\n"));
    std::filesystem::rename(file + ".new", file); // whoever reads it finds a whole list
}

// Plays until the player leaves, or until the game asks for a new beginning.
engine::Program::Wish play(window::Window& window, bool has_folder)
{
    engine::World world;
    auto& scene = world.create<Scene>("场景");
    // After a restart the old wish is still set, and without this the loop below would end before
    // its first frame.
    engine::program().wish = engine::Program::Wish::run;
    // Without the folder's lock the scene still opens, but is told at once that a game is already
    // running.
    if (!has_folder)
        scene.net.重要错误返回调用.返回服务器错误(VKR_000_发生网络错误返回提示::已在运行);
    std::string page = engine::settings().text("page"), picture = engine::settings().text("screenshot");
    const std::string sights = engine::settings().text("sights");
    double after = engine::settings().number("after", 2);
    if (!page.empty() && !open_page(scene, window, page))
        throw std::runtime_error("There is no page " + page + ".");
    auto last = Clock::now();
    while (!window.closed() && engine::program().wish == engine::Program::Wish::run) {
        // Remembered before the events are taken, so that the save is triggered when the window
        // becomes hidden and not again in every hidden frame.
        bool was_hidden = window.hidden();
        window.take_events(scene, engine::now());
        if (window.hidden() && !was_hidden) // a game that is put away may never be closed properly
            scene.net.存档读档数据调用.存档触发调用();
        auto now = Clock::now();
        // After a pause of five seconds the world moves on by 0.1 seconds. It also runs while the
        // window is hidden; just the drawing is left out.
        world.frame(std::min(std::chrono::duration<double>(now - last).count(), longest_frame));
        last = now;
        if (!window.hidden())
            window.draw(scene, engine::now());
        if (!sights.empty())
            write_sights(window.view(), sights);
        // Comes after the drawing, so the picture shows the frame that was just run.
        if (!picture.empty() && engine::real_now() >= after) {
            if (!window.write_png(picture))
                throw std::runtime_error(picture + " could not be written.");
            return engine::Program::Wish::quit;
        }
        // Counted from the start of the frame, so the work done is part of the interval: at 60
        // frames a second it is 16666 microseconds. A frame that took longer is followed by no
        // pause.
        std::this_thread::sleep_until(
            now + std::chrono::microseconds(1'000'000 / std::clamp(engine::program().frame_rate, 10, 240)));
    }
    scene.net.存档读档数据调用.存档触发调用();
    // A closed window wins over a restart that was asked for in the same frame.
    return window.closed() ? engine::Program::Wish::quit : engine::program().wish;
}

// A folder that lives as long as this object. The path stays empty where none is wanted or none
// could be made, and then nothing is removed at the end.
struct TemporaryFolder {
    std::string path;
    explicit TemporaryFolder(bool wanted)
    {
        std::string name = (std::filesystem::temp_directory_path() / "puppet-arena-XXXXXX").string();
        // mkdtemp writes the final name over the six X in place, which is why it needs the
        // string's own buffer.
        if (wanted && mkdtemp(name.data()))
            path = name;
    }
    ~TemporaryFolder()
    {
        std::error_code ignored;
        if (!path.empty())
            std::filesystem::remove_all(path, ignored);
    }
};

void print_standings(const Scene& scene)
{
    fmt::print("Round {}\n", scene.governor.当前战斗回合数);
    const auto& records = scene.hud.角色匹配栏总控制.头像数据字典整理;
    // The ranking yields slots, in the order in which the players are printed; life below zero is
    // shown as 0.
    for (int slot : 按血量排名(records)) {
        const auto& player = records[slot];
        fmt::print("  {:>3} life  {:>5} gold  level {:>2}  {:>2} : {:<2}  {} ({})\n", std::max(player.当前玩家生命值, 0),
            player.当前玩家金币, player.玩家当前等级, player.当前玩家总胜次, player.当前玩家总败次, player.当前玩家名称,
            player.当前角色名称);
    }
}

// Without a window the game runs as fast as it can; with one, `speed` times as fast as usual.
int play_by_itself(window::Window* window)
{
    // The handler just sets a flag, and the next frame throws. The stack then unwinds to main(),
    // so the server is shut down and a temporary folder removed, which a plain death by signal
    // would skip.
    for (int signal : {SIGINT, SIGTERM})
        std::signal(signal, [](int) { interrupted = 1; });
    engine::World world;
    auto& scene = world.create<Scene>("场景");
    const std::string folder = engine::settings().text("screenshots");
    const double speed = std::max(engine::settings().number("speed", 1), 1);
    std::unique_ptr<window::Canvas> canvas;
    std::unique_ptr<window::SceneView> view;
    // The pictures have a canvas of their own, so they can be taken without a window and do not
    // depend on its size.
    if (!folder.empty()) {
        std::filesystem::create_directories(folder);
        canvas = std::make_unique<window::Canvas>(1280, 720);
        view = std::make_unique<window::SceneView>(*canvas);
    }
    auto frame = [&](double seconds) {
        auto begin = Clock::now();
        world.frame(seconds);
        if (interrupted)
            throw std::runtime_error("The match was interrupted.");
        if (!window)
            return;
        window->take_events(scene, engine::now());
        if (window->closed())
            throw std::runtime_error("The window was closed before the match ended.");
        window->draw(scene, engine::now());
        // At speed 2 a frame of 1/30 second takes 1/60 second of real time. A frame of zero
        // seconds does not wait at all.
        std::this_thread::sleep_until(
            begin + std::chrono::duration_cast<Clock::duration>(std::chrono::duration<double>(seconds / speed)));
    };
    int pictures = 0;
    AutoPlayer player(scene, frame, [&](const std::string& page) {
        if (!view)
            return;
        view->draw(scene, engine::now());
        // The running number keeps the files in the order of the visits: 001 for the first page,
        // 002 for the next.
        canvas->write_png(fmt::format("{}/{:03}-{}.png", folder, ++pictures, page));
    });
    player.after_round = [&] { print_standings(scene); };
    if (!player.play_match()) {
        std::fprintf(stderr, "%s\n", player.problem.c_str());
        return 1;
    }
    std::puts("The match was uploaded and the lobby is back.");
    return 0;
}

} // namespace

// Returns 2 for options it cannot use, 1 for a failure and 0 otherwise. The order matters:
// settings come first because all the rest asks them, then chance and assets, then the save folder
// and the server, and last the world that uses them.
int main(int count, char** arguments)
{
    // A closed terminal or a logout ends the game in good order, too. `nohup` ignores both.
    if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN)
        std::signal(SIGHUP, SIG_IGN);
    std::vector<engine::Option> options = player_options;
    options.insert(options.end(), other_options.begin(), other_options.end());
    engine::settings() = engine::Settings(std::move(options));
    // The arguments must be read first, because data_folder() asks for --data to find the settings
    // file.
    if (!engine::settings().read_arguments(count, arguments) || !engine::settings().read_file(data_folder() + "/settings")) {
        std::fprintf(stderr, "%s\n%s", engine::settings().problem().c_str(), help().c_str());
        return 2;
    }
    if (engine::settings().on("help")) {
        std::printf("纸偶擂台 (Puppet Arena)\n\n%s", help().c_str());
        return 0;
    }
    int width = 0, height = 0;
    if (!read_size(engine::settings().text("size", "1280x720"), width, height)) {
        std::fprintf(stderr, "--size needs WIDTHxHEIGHT, such as 1280x720\n");
        return 2;
    }
    if (int seed = engine::settings().number("seed", 0))
        engine::seed_random(std::uint64_t(seed));
    engine::set_asset_folder(asset_folder());
    // Loading something right away turns a missing asset folder into a clear message here instead
    // of a failure somewhere in the scene.
    if (!engine::load_text("pictures.json") || engine::layout_files().empty()) {
        std::fprintf(stderr, "The game's assets are neither beside the program nor in %s.\n", ASSET_FOLDER);
        return 1;
    }
    window::LivePictures::painted_word = 场景文字;
    try {
        // A chosen SDL driver counts as a display because SDL has drivers that need neither X11
        // nor Wayland.
        const bool display = std::getenv("DISPLAY") || std::getenv("WAYLAND_DISPLAY") || std::getenv("SDL_VIDEODRIVER");
        const bool by_itself = engine::settings().on("auto") || !display;
        // Its accounts are nobody's, so they don't stay.
        TemporaryFolder temporary(by_itself && engine::settings().text("data").empty());
        const std::string folder = temporary.path.empty() ? data_folder() : temporary.path;
        std::filesystem::create_directories(folder);
        const bool only_looks = !engine::settings().text("page").empty() || !engine::settings().text("screenshot").empty();
        // Opening one page or taking a picture does without the lock, so both work while a game is
        // running in the same folder.
        const bool has_folder = only_looks || lock_folder(folder);
        // A match without a player has nobody to read a message in the window, so it ends here; a
        // person's game goes on and shows the message.
        if (!has_folder && by_itself)
            throw std::runtime_error(
                "A game is already running in " + folder + "; --data DIR gives this one a folder of its own.");
        engine::set_save_folder(folder + "/saves");
        // Declared after the temporary folder and before the window, so it outlives the window and
        // every restart, and is gone before its files are removed.
        std::unique_ptr<GameServer> server;
        if (has_folder)
            server = find_server(folder);
        else
            engine::settings().set("server", "");
        if (!display) {
            std::puts("There is no display, so the game plays a match by itself. To play yourself, start it on a desktop.");
            return play_by_itself(nullptr);
        }
        window::Window window(width, height, "纸偶擂台");
        if (engine::settings().text("size").empty())
            window.fit_on_screen();
        if (by_itself)
            return play_by_itself(&window);
        // Each turn builds a new world, while window and server stay.
        while (play(window, has_folder) == engine::Program::Wish::restart) {
        }
    } catch (const std::exception& problem) {
        std::fprintf(stderr, "%s\n", problem.what());
        return 1;
    }
}
