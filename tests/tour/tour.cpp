/*
 * Drives the real game and a real server in one process for the tests of the tour. Time passes
 * only through the Hand, whose callback runs one frame of the world, reads the messages on screen
 * and passes the new date to the server's clock. log_in prepares an account on the server,
 * rewrites it while the server is down, starts the game and logs in through the page; the other
 * steps build on that. A step that cannot be done throws and ends the test, while stop() gathers
 * all faults of a page into one failure and lets the tour go on.
 */
#include "tests/tour/tour.h"

#include "match/save_check.h"
#include "match/whole_match.h"
#include "tests/tour/inspection.h"
#include "ui_text/language.h"

#include <fmt/core.h>

namespace {

// The Player in log_in and the typing in log_in_again use the same pair, so both reach the same
// account.
constexpr const char *login = "traveller", *password = "secret1";

// Nothing after a step that failed means anything.
void require(bool holds, const std::function<std::string()>& problem)
{
    // The problem is a function, so the text is put together only on failure and describes the
    // state at that moment.
    if (!holds)
        throw std::runtime_error(problem());
}

} // namespace

INSTANTIATE_TEST_SUITE_P(In, Tour, testing::Values(0, 1), language_name);

Tour::Tour()
{
    engine::seed_random(7);
    set_date(2025, 6, 11, 12);
    // Port 0 lets the system choose a free one, so the real number has to be asked of the running
    // server.
    server_options.port = 0;
    server_options.folder = folder_.path + "/server";
    server_options.seed = 7;
    server_options.quick_passwords = true;
    // The server may ask for the time while a frame is changing it, hence the lock.
    server_options.now = [this] {
        std::lock_guard lock(clock_);
        return date_;
    };
}

void Tour::TearDown()
{
    // Only errors after the last stop are left to report here, as each stop moves `reported_` past
    // those it has named.
    EXPECT_EQ(errors_.seen().substr(reported_), "");
    EXPECT_EQ(not_in_english_, "");
}

// In English, a message that is Chinese in both languages has its English before it. Only players have Chinese names.
void Tour::read_messages()
{
    if (当前语言() != 1)
        return;
    for (const 提示栏& message : scene_->texts.提示书写.提示) {
        std::string words = engine::without_tags(message.提示内容.text);
        // Names are taken out first, since a Chinese name at the start would make an English
        // message look untranslated.
        for (const auto& player : match().玩家全局信息存储)
            if (const auto name = words.find(player.wjmc); name != words.npos)
                words.erase(name, player.wjmc.size());
        // Finds the first letter of either script. In UTF-8 the lead bytes E4 to E9 cover the
        // common Chinese characters, such as E7 for 看; digits, punctuation and continuation bytes
        // are passed over. A message starting with "Gold" therefore passes even if 金币 follows.
        const auto letter = std::ranges::find_if(
            words, [](unsigned char byte) { return (byte >= 0xE4 && byte <= 0xE9) || (byte < 0x80 && std::isalpha(byte)); });
        const bool is_typed = !message.空闲() && !message.正在使用判断;
        // This runs after every frame, so a text already noted is not added again. The cast is
        // needed because a plain char may be signed and would then never reach 0x80.
        if (is_typed && letter != words.end() && static_cast<unsigned char>(*letter) >= 0x80
            && not_in_english_.find(words) == words.npos)
            not_in_english_ += words + '\n';
    }
}

void Tour::set_date(int year, int month, int day, int hour, int minute)
{
    std::lock_guard lock(clock_);
    engine::set_today(year, month, day, hour, minute);
    date_ = engine::today();
}

void Tour::start_server()
{
    // A server that is running is kept. After store_account has stopped it, a new one opens the
    // same folder, possibly on another port, so the game is told the port each time.
    if (!server_)
        server_ = std::make_unique<GameServer>(server_options);
    use_server(port());
}

void Tour::end_game()
{
    // The hand goes first because it works on the scene, and the pointer is cleared before the
    // world that owns the scene is destroyed.
    hand_.reset();
    scene_ = nullptr;
    world_.reset();
}

角色整局信息存储字典 Tour::newest_record()
{
    角色整局信息存储字典 record;
    Database data = books();
    auto newest = data.query("SELECT content FROM records ORDER BY id DESC LIMIT 1");
    EXPECT_TRUE(newest.next() && engine::read_json(newest.text(0), record));
    return record;
}

// Whether the home page shows what the server has booked.
bool Tour::shows_what_is_booked()
{
    // There is nothing to compare outside the lobby, or while the content of a sent message is
    // still set, so both count as agreeing.
    if (!AutoPlayer(scene(), hand()).in_lobby() || !match().网络信息传递模块->刚发送的信息内容.lx.empty())
        return true;
    账号信息 account;
    Database data = books();
    auto rows = data.query("SELECT record FROM accounts WHERE id = ?", match().玩家登录账号ID);
    return rows.next() && engine::read_json(rows.text(0), account) && match().玩家当前星能 == account.xn
        && match().玩家当前英灵碎片 == account.ylsp && match().玩家道具数量 == account.djcs
        && match().游戏本局玩家积分 == account.jf && match().游戏本局玩家名称 == account.zhm;
}

void Tour::start()
{
    // A game that is still running saves before it is torn down, so the new one finds its state.
    if (scene_)
        scene_->net.存档读档数据调用.存档触发调用();
    end_game();
    start_server();
    world_ = std::make_unique<engine::World>();
    // `date_` follows the game after each frame, so the new world goes on from the date the last
    // one had reached.
    set_date(date_.year, date_.month, date_.day, date_.hour, date_.minute);
    scene_ = &world_->create<Scene>("场景");
    hand_ = std::make_unique<Hand>(*scene_, [this](double seconds) {
        // With fixed dice each frame gets its own seed, but a frame of no duration does not use
        // one up. At 5, a timed frame seeds 5 and leaves 6; an untimed one then seeds 6 and leaves
        // 6. Extra looks at the page thus do not shift later luck.
        if (dice_)
            engine::seed_random(seconds > 0 ? (*dice_)++ : *dice_);
        world_->frame(seconds);
        read_messages();
        std::lock_guard lock(clock_);
        date_ = engine::today();
    });
    wait(4);
}

void Tour::store_account(const 账号信息& account)
{
    // The server is stopped before its database is written, so it can neither overwrite the record
    // nor go on with an old copy. Name and points have columns of their own and must match the
    // JSON. The caller has to start a server again.
    server_.reset();
    books().run("UPDATE accounts SET record = ?, name = ?, points = ? WHERE id = ?", engine::write_json(account), account.zhm,
        account.jf, account.ID);
}

void Tour::log_in(const std::function<void(账号信息&)>& change)
{
    start_server();
    // This login over the network makes sure that the account exists, as store_account only
    // updates a row.
    账号信息 account = Player(port()).log_in(login, password);
    account.zhm = "阿满", account.jf = 3000, account.mrdl = 1;
    if (change)
        change(account);
    store_account(account);
    start();
    log_in_again();
    // The language is changed after the login, so the front page is used in its initial language
    // in both runs.
    if (english()) {
        scene().texts.翻译共用.玩家选择调整语言(1);
        wait(0.1);
    }
}

void Tour::log_in_again()
{
    auto& dialog = scene().login.新的登陆设计;
    play_until([&] { return dialog.当前同意协议判断 && hand().spot_of(dialog.输入账号); });
    type(dialog.输入账号, login);
    type(dialog.输入密码, password);
    press(dialog.进入游戏按钮, 0);
    wait_until([&] { return match().玩家登录账号ID != 0; });
    wait(4);
}

void Tour::begin_match(int referee, int hero)
{
    auto& chooser = scene().lobby.匹配排位选择;
    auto& setup = scene().lobby.匹配模式;
    play_until([&] { return hand().spot_of(chooser.开始按钮).has_value(); });
    // Each arrow is pressed at most once, and only while the mode is not yet 1.
    for (engine::Node* card : {&chooser.左按钮, &chooser.右按钮})
        if (chooser.当前模式 != 1 && hand().press(*card))
            wait(1);
    press(chooser.开始按钮);
    // Row 2 locks the referee and row 1 the hero; a choice of -1 leaves that row alone.
    for (auto [row, choice] : {std::pair(2, referee), {1, hero}})
        if (choice >= 0) {
            press(setup.锁定类型图片[row]);
            press(setup.显示内容数量[choice]);
        }
    press(setup.战斗按钮);
    play_rounds(0);
    wait(1);
    // Pressed directly on the hand, without retries: if the introduction is not there, that is no
    // failure.
    if (hand().press(scene().texts.裁判简介.关闭按钮)) // it comes a moment after the shop
        wait(1);
}

void Tour::begin_with_a_locked_referee(int referee)
{
    constexpr int referee_lock = 3;
    auto& lobby = scene().lobby;
    match().玩家道具数量[referee_lock] = 4;
    press(tab(growth_tab), 2);
    press(lobby.道具.预制体更新[referee_lock]);
    press(*lobby.道具锁定.创建内容[referee]);
    press(tab(home_tab));
    play_rounds(0);
}

void Tour::play_until(const std::function<bool()>& done)
{
    AutoPlayer player(scene(), hand());
    require(player.play_until(done), [&] { return player.problem; });
}

void Tour::play_rounds(int count)
{
    const AutoPlayer player(scene(), hand());
    // For 0 any shop will do, so a round count left from an earlier match cannot delay it.
    // Otherwise the count is relative: in round 3, a count of 2 waits for the shop of round 5.
    const int round = count > 0 ? match().当前战斗回合数 + count : 0;
    play_until([&] { return match().当前战斗回合数 >= round && player.in_shop(); });
    wait(1);
}

void Tour::wait_for_results()
{
    wait_until([&] { return scene().staging.结算画面.返回按钮.visible(); });
    wait(6);
}

void Tour::leave_results()
{
    wait_for_results();
    press(scene().staging.结算画面.返回按钮, 8);
    EXPECT_TRUE(AutoPlayer(scene(), hand()).in_lobby());
}

void Tour::press(engine::Node& control, double settle)
{
    // Up to 21 attempts with 20 waits of 0.25 seconds between them, so a control has 5 seconds to
    // come within reach before the test ends with what stands in the way.
    for (int tries = 0; !hand().press(control); ++tries) {
        require(tries < 20, [&] { return hand().obstacle(control); });
        wait(0.25);
    }
    wait(settle);
}

void Tour::double_click(engine::Node& control)
{
    wait_until([&] { return hand().spot_of(control).has_value(); });
    // The spot is found once, so the second press lands there even if the first has moved the
    // control.
    double_click(*hand().spot_of(control));
}

void Tour::double_click(engine::Vec2 spot)
{
    hand().press_at(spot);
    wait(0.2);
    hand().press_at(spot);
    wait(1);
}

void Tour::type(engine::InputField& field, const std::string& text)
{
    press(field, 0);
    hand().type(field, text);
}

void Tour::enter(engine::InputField& field)
{
    press(field, 0);
    hand().pointer().move_caret(100);
    hand().pointer().enter();
    hand().pointer().type("1");
    wait(1);
}

void Tour::wait_until(const std::function<bool()>& condition, double limit)
{
    require(hand().wait_until(condition, limit), [&] { return fmt::format("It did not happen within {} seconds.", limit); });
}

std::vector<window::Item> Tour::painted(const engine::Node& node)
{
    std::vector<window::Item> items;
    // The order of sheets and items is kept, and parts below the node count as its own. The result
    // is never empty, so callers may take the first item.
    for (const window::Sheet& sheet : hand().look().sheets)
        std::ranges::copy_if(sheet.items, std::back_inserter(items),
            [&](const window::Item& item) { return window::is_within(item.node, &node); });
    require(!items.empty(), [&] { return name_of(node) + " is not drawn"; });
    return items;
}

void Tour::change_layout()
{
    auto& panel = scene().texts.战斗设置;
    press(scene().match_buttons.settings);
    press(match().简化模式 ? panel.常规字体 : panel.简化字体);
    press(panel.关闭按钮);
}

流派等级栏位& Tour::main_school()
{
    // Of equal schools the first is taken. The list must not be empty, as the result is
    // dereferenced at once.
    return *std::ranges::max_element(scene().attributes.流派控制总控.当前流派控制显示, {}, &流派等级栏位::当前经验值);
}

void Tour::stop(const std::string& name, const engine::Node& way_on)
{
    // One language is always painted, since a fault there may show in nothing but the log.
    if (const char* folder = std::getenv("TOUR_PICTURES")) {
        std::filesystem::create_directories(folder);
        hand().paint().write_png(fmt::format("{}/{}-{}.png", folder, name, english() ? "en" : "zh"));
    } else if (english()) {
        hand().paint();
    }
    std::string faults;
    for (const std::string& fault : inspect(hand().look()))
        faults += fault + '\n';
    if (!hand().spot_of(way_on))
        faults += "Nothing leads on: " + hand().obstacle(way_on) + '\n';
    // The save is only tested where one could be made: in an ordinary match that is not online and
    // has reached the state that allows it.
    const bool can_be_saved = match().可以存档判定 == 2 && match().擂台比赛模式 == 普通对局 && !match().是联网();
    if (can_be_saved && !号码有效(取出全貌(match())))
        faults += "A save of this moment would count as damaged.\n";
    if (!shows_what_is_booked())
        faults += "The server has booked something else than the home page shows.\n";
    const std::string errors = errors_.seen();
    // Takes the errors since the last stop and moves the mark in one step: with the mark at 40 and
    // 55 characters of text, the last 15 are added and the next stop begins at 55.
    faults += errors.substr(std::exchange(reported_, errors.size()));
    if (!faults.empty())
        ADD_FAILURE() << "At the stop \"" << name << "\":\n" << faults;
}
