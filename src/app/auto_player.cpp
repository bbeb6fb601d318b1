#include "app/auto_player.h"

#include "engine/engine.h"

#include <chrono>
#include <thread>

#include <fmt/core.h>

namespace {

constexpr double frame_seconds = 1.0 / 30;
constexpr double between_presses = 0.5;
constexpr double patience = 300; // seconds without a press

// What a person could press now, for the report of a player who is stuck.
void list_buttons(const engine::Node& node, bool takes_input, std::string& names)
{
    takes_input = takes_input && node.takes_input;
    if (!node.active || node.alpha <= 0)
        return;
    if (node.on_click && takes_input && node.interactable)
        names += fmt::format("\n  {} in {}", node.name, node.parent ? node.parent->name : "");
    for (const engine::Node* child : node.children)
        list_buttons(*child, takes_input, names);
}

} // namespace

// What stands in the way comes first, the next step of the match last.
struct AutoPlayer::Move {
    const char* page;
    bool (AutoPlayer::*make)();
};
const AutoPlayer::Move AutoPlayer::moves[] = {
    {"connection", &AutoPlayer::send_again},
    {"guide", &AutoPlayer::follow_guide},
    {"login", &AutoPlayer::log_in},
    {"name", &AutoPlayer::name_the_player},
    {"results", &AutoPlayer::leave_match},
    {"pick", &AutoPlayer::pick_hero},
    {"wish", &AutoPlayer::make_wish},
    {"merchant", &AutoPlayer::visit_merchant},
    {"talent", &AutoPlayer::choose_talent},
    {"shop", &AutoPlayer::buy_card},
    {"fight", &AutoPlayer::ready},
    {"lobby", &AutoPlayer::start_match},
};

AutoPlayer::AutoPlayer(Scene& scene, std::function<void(double)> frame, std::function<void(const std::string&)> page)
    : scene_(scene),
      match_(scene.governor),
      frame_(std::move(frame)),
      page_(std::move(page))
{
}

bool AutoPlayer::play_match()
{
    double last_press = engine::real_now();
    bool uploaded = false;
    while (!(uploaded && in_lobby())) {
        bool pressed = false;
        for (auto& move : moves)
            if ((this->*move.make)()) {
                see(move.page);
                pressed = true;
                break;
            }
        for (double waited = 0; waited < between_presses; waited += frame_seconds) {
            wait_for_server();
            frame_(frame_seconds);
        }
        // The line closes after ten seconds of the game, which must not be over before an answer on its way arrives.
        if (!pressed && !match_.战斗中判定)
            std::this_thread::sleep_for(std::chrono::milliseconds(20));
        if (match_.当前战斗回合数 > round_ && !match_.战斗中判定) {
            round_ = match_.当前战斗回合数;
            print_standings();
        }
        if (pressed)
            last_press = engine::real_now();
        if (engine::real_now() > last_press + patience) {
            problem = fmt::format("After the page \"{}\" nothing led on for {} seconds. What could be pressed:", seen_, patience);
            list_buttons(scene_, true, problem);
            return false;
        }
        uploaded = uploaded || (playing_ && scene_.staging.结算画面.active);
    }
    return true;
}

// The server answers in real time, however fast the game runs.
void AutoPlayer::wait_for_server()
{
    using namespace std::chrono;
    const auto& request = scene_.net.网络信息传递模块.刚发送的信息内容;
    const auto end = steady_clock::now() + seconds(5);
    while ((!request.lx.empty() || (registered_ && match_.玩家登录账号ID == 0)) && steady_clock::now() < end) {
        std::this_thread::sleep_for(milliseconds(1));
        frame_(0.001);
    }
}

bool AutoPlayer::log_in()
{
    auto& page = scene_.login;
    auto& dialog = page.新的登陆设计;
    if (match_.玩家登录账号ID != 0)
        return false;
    if (press(page.进入游戏页面))
        return true;
    if (!dialog.当前同意协议判断) {
        if (dialog.显示协议内容.takes_input && dialog.显示协议内容.visible()) {
            dialog.判断滚轮.vertical = 0; // reads to the end
            return press(dialog.显示同意按钮);
        }
        return press(dialog.用户协议按钮);
    }
    if (press(dialog.账号注册按钮))
        return true;
    dialog.账号注册.text = fmt::format("auto{}", engine::random(100000, 999999));
    dialog.密码注册.text = fmt::format("puppet{}", engine::random(100000, 999999));
    return registered_ = press(dialog.注册登陆按钮);
}

bool AutoPlayer::send_again() { return press(scene_.net.信息第一时间未收到开启重连模式.从新发送按钮); }

bool AutoPlayer::follow_guide()
{
    auto& guide = scene_.texts.新手提示;
    return press(match_.新手教程UI展示) || press(guide.卡牌按钮button) || press(guide);
}

bool AutoPlayer::name_the_player()
{
    auto& page = scene_.texts.首次改名;
    if (!page.active)
        return false;
    if (press(page.剧情开始介绍.跳过按钮隐藏))
        return true;
    page.当前输入名字.text = "木偶" + std::to_string(engine::random(100, 999));
    return press(page.确认按钮);
}

bool AutoPlayer::start_match()
{
    if (playing_)
        return false;
    return press(scene_.lobby.赛季路程.战斗button) || (in_lobby() && press(scene_.lobby.匹配排位选择.开始按钮));
}

bool AutoPlayer::pick_hero()
{
    auto& page = scene_.staging.选人页面;
    if (!page.整个登录页面隐藏.active)
        return false;
    playing_ = true;
    auto& schools = page.破限卡下回合操作提示;
    if (schools.是破限回合 && schools.累计激活数量 < 2)
        return press(page.本局可用流派显示[schools.累计激活数量]);
    return press(page.进入裁判选择阶段界面.确认按钮) || press(page.坡限卡确认) || press(page.选择按钮) || press(page.角色模块[0]);
}

bool AutoPlayer::visit_merchant()
{
    if (press(scene_.modes.牛牛设备.设备卡牌调用[0]) || press(scene_.modes.猪猪选择.接受按钮))
        return true;
    auto& page = scene_.items.商人;
    if (press(page.确认按钮))
        return true;
    for (auto& item : page.装备遗迹单项控制)
        if (press(item))
            return true;
    return press(page.商人图片);
}

bool AutoPlayer::make_wish()
{
    auto& page = scene_.items.流派选择;
    if (press(page.按钮显示))
        return true;
    for (auto& school : page.主要流派)
        if (press(school))
            return true;
    return press(page.祝福选项01);
}

bool AutoPlayer::choose_talent()
{
    auto& panel = scene_.hud.右下角角色信息控制;
    if (match_.战斗中判定 || !panel.天赋可以获取提示.visible())
        return false;
    return press(panel.对应天赋树设置.左侧技能选择button) || press(panel.命轮);
}

bool AutoPlayer::buy_card()
{
    if (match_.战斗中判定)
        return false;
    auto& dealer = scene_.cards.发牌总控;
    const int gold = dealer.玩家金币();
    for (auto& card : dealer.卡片展开控制.四张卡牌控制)
        if (!card.已售馨判定 && !card.强制不能购买 && card.当前卡牌价格 <= gold && press(card)
            && (card.已售馨判定 || dealer.玩家金币() != gold)) // a locked row sells nothing
            return true;
    return false;
}

bool AutoPlayer::ready() { return scene_.ready_button.隐藏点击UI.active && press(scene_.ready_button); }

bool AutoPlayer::leave_match()
{
    auto& pages = scene_.staging;
    return press(pages.游戏胜利.返回按钮) || press(pages.游戏失败.返回按钮) || press(pages.结算画面.返回按钮);
}

bool AutoPlayer::in_lobby() const
{
    const auto& home = scene_.lobby.大页面;
    return match_.玩家登录账号ID != 0 && home.visible() && home.takes_input && scene_.lobby.常规导航.takes_input;
}

void AutoPlayer::see(const std::string& page)
{
    if (page == seen_)
        return;
    seen_ = page;
    if (page_)
        page_(page);
}

void AutoPlayer::print_standings() const
{
    fmt::print("Round {}\n", round_);
    const auto& records = scene_.hud.角色匹配栏总控制.头像数据字典整理;
    for (int slot : 按血量排名(records)) {
        const auto& player = records[slot];
        fmt::print("  {:>3} life  {:>5} gold  level {:>2}  {:>2} : {:<2}  {} ({})\n", std::max(player.当前玩家生命值, 0),
            player.当前玩家金币, player.玩家当前等级, player.当前玩家总胜次, player.当前玩家总败次, player.当前玩家名称,
            player.当前角色名称);
    }
}
