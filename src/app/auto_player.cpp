/*
 * Plays the game by polling. `play_until` makes at most one move in each pass, waits a little, and
 * then looks at the round, the clocks and the log. A move is a method that tries the controls of
 * its page through `press` and returns whether it got something done; the first in the table that
 * does ends the pass. Page changes and new rounds count as progress, and when presses or progress
 * stay away too long, `problem` gets a text and the loop ends.
 */
#include "app/auto_player.h"

#include "engine/engine.h"
#include "engine/error_watch.h"

#include <fmt/core.h>

namespace {

constexpr double between_presses = 0.5;
constexpr double patience = 300;        // seconds without a press
constexpr double longest_slowdown = 20; // the same while the game is slowed down

} // namespace

// What stands in the way comes first, the next step of the match last.
struct AutoPlayer::Move {
    const char* page;
    bool (AutoPlayer::*make)();
};
// The order is a priority: a move gets its turn only when those above it found nothing to do. So
// "fight" ends the shopping only once `buy_card` can buy no more.
const AutoPlayer::Move AutoPlayer::moves[] = {
    {"connection", &AutoPlayer::send_again},
    {"guide", &AutoPlayer::follow_guide},
    {"login", &AutoPlayer::log_in},
    {"name", &AutoPlayer::name_the_player},
    {"rules", &AutoPlayer::read_rules},
    {"results", &AutoPlayer::leave_match},
    {"pick", &AutoPlayer::pick_hero},
    {"wish", &AutoPlayer::make_wish},
    {"merchant", &AutoPlayer::visit_merchant},
    {"talent", &AutoPlayer::choose_talent},
    {"relic", &AutoPlayer::use_relic},
    {"shop", &AutoPlayer::buy_card},
    {"fight", &AutoPlayer::ready},
    {"lobby", &AutoPlayer::start_match},
};

// `own_hand_` is declared before `hand_` and so is made first; the reference needs it.
AutoPlayer::AutoPlayer(Scene& scene, std::function<void(double)> frame, std::function<void(const std::string&)> page)
    : scene_(scene),
      match_(scene.governor),
      own_hand_(std::make_unique<Hand>(scene, std::move(frame))),
      hand_(*own_hand_),
      page_(std::move(page))
{
}

AutoPlayer::AutoPlayer(Scene& scene, Hand& hand) : scene_(scene), match_(scene.governor), hand_(hand) {}

bool AutoPlayer::play_match()
{
    // The lobby is also there before the match, so it counts only once the results have been seen
    // during this call.
    bool uploaded = false;
    return play_until([&] {
        uploaded = uploaded || scene_.staging.结算画面.visible();
        return uploaded && in_lobby();
    });
}

bool AutoPlayer::play_until(const std::function<bool()>& done)
{
    const engine::ErrorWatch errors;
    problem.clear();
    // All three clocks start afresh, so that time between two calls does not count as being stuck.
    last_press_ = last_progress_ = last_full_speed_ = engine::real_now();
    while (problem.empty() && !done()) {
        if (make_a_move())
            last_press_ = engine::real_now();
        hand_.wait_until(done, between_presses);
        // Outside fights the round is stored even when it falls: from 3 to 4 is progress, while
        // from 12 to 1, as in a new match, only resets it.
        if (!match_.战斗中判定 && std::exchange(round_, match_.当前战斗回合数) < match_.当前战斗回合数) {
            last_progress_ = engine::real_now();
            if (after_round)
                after_round();
        }
        look_for_problems();
        // An error in the log replaces what `look_for_problems` found, and makes the result false
        // even if the condition holds by now.
        if (std::string error = errors.seen(); !error.empty())
            problem = "The log has an error: " + error;
    }
    return problem.empty();
}

bool AutoPlayer::make_a_move()
{
    missed_.clear();
    for (auto& move : moves)
        if ((this->*move.make)()) {
            see(move.page);
            return true;
        }
    return false;
}

void AutoPlayer::look_for_problems()
{
    const double now = engine::real_now();
    if (engine::time_scale() >= 1)
        last_full_speed_ = now;
    // At full speed `last_full_speed_` equals `now`, so this cannot hold. With full speed last
    // seen at 95 and a press at 100, it holds after 120.
    if (now > std::max(last_full_speed_, last_press_) + longest_slowdown)
        problem = fmt::format("After the page \"{}\" the game stays at {} of its speed.", seen_, engine::time_scale());
    else if (now > last_press_ + patience)
        problem = fmt::format("After the page \"{}\" nothing led on for {} seconds.", seen_, patience);
    else if (now > last_progress_ + 2 * patience)
        problem = fmt::format("On the page \"{}\" its presses lead nowhere.", seen_);
    if (!problem.empty())
        for (const engine::Node* control : missed_)
            problem += "\n  " + hand_.obstacle(*control);
}

bool AutoPlayer::press(engine::Node& control)
{
    if (hand_.press(control))
        return true;
    // A hidden control is just a page that is not open. One that is visible but was not pressed
    // may explain why nothing goes on, so the report names it.
    if (control.visible())
        missed_.push_back(&control);
    return false;
}

bool AutoPlayer::log_in()
{
    auto& page = scene_.login;
    auto& dialog = page.新的登陆设计;
    if (match_.玩家登录账号ID != 0)
        return false;
    if (press(page.进入游戏页面))
        return true;
    if (!dialog.当前同意协议判断)
        return press(dialog.显示同意按钮) || hand_.wheel(dialog.判断滚轮, -10) || press(dialog.用户协议按钮);
    if (press(dialog.账号注册按钮))
        return true;
    // Each attempt draws a new name and password, so one that came to nothing is not repeated with
    // the same account.
    return hand_.type(dialog.账号注册, fmt::format("auto{}", engine::random(100000, 999999)))
        && hand_.type(dialog.密码注册, fmt::format("puppet{}", engine::random(100000, 999999))) && press(dialog.注册登陆按钮);
}

bool AutoPlayer::send_again() { return press(scene_.net.信息第一时间未收到开启重连模式.从新发送按钮); }

bool AutoPlayer::read_rules() { return press(scene_.texts.裁判简介.关闭按钮); }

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
    return hand_.type(page.当前输入名字, "木偶" + std::to_string(engine::random(100, 999))) && press(page.确认按钮);
}

bool AutoPlayer::start_match()
{
    auto& lobby = scene_.lobby;
    return press(lobby.每日登陆奖励.确认按钮) || press(lobby.排位激励.挑战按钮底) || press(lobby.巅峰之旅.战斗button)
        || press(lobby.赛季路程.战斗button) || (in_lobby() && press(lobby.匹配排位选择.开始按钮));
}

bool AutoPlayer::pick_hero()
{
    auto& page = scene_.staging.选人页面;
    if (!page.整个登录页面隐藏.active)
        return false;
    auto& schools = page.破限卡下回合操作提示;
    // The count of schools activated so far is also the index of the next: 0 takes the first, 1
    // the second, and at 2 the hero's turn comes.
    if (schools.是破限回合 && schools.累计激活数量 < 2)
        return press(page.本局可用流派显示[schools.累计激活数量]);
    // Later steps are tried first. The other way round, the first hero would be pressed again and
    // again and never confirmed.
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
    auto& tree = panel.对应天赋树设置;
    // With nothing to choose, an open tree is closed, so that it does not stay in the way of the
    // moves below.
    if (match_.战斗中判定 || !panel.天赋可以获取提示.visible())
        return press(tree.关闭按钮);
    return press(tree.左侧技能选择button) || press(panel.命轮);
}

// Each relic that waits for it, once in a round.
bool AutoPlayer::use_relic()
{
    auto& slots = scene_.cards.发牌总控.卡片展开控制.遗物位置.栏位;
    for (int i = 0; i < slots.size(); ++i)
        if (!match_.战斗中判定 && relic_used_[i] != match_.当前战斗回合数 && slots[i].主动提示.visible() && press(slots[i])) {
            // Noted only after a press that worked, so a slot that could not be reached is tried
            // again in the next pass.
            relic_used_[i] = match_.当前战斗回合数;
            return true;
        }
    return press(scene_.item_popup.关闭按钮);
}

bool AutoPlayer::buy_card()
{
    if (match_.战斗中判定)
        return false;
    auto& dealer = scene_.cards.发牌总控;
    // Still right for every card in the loop, since a change of gold ends it.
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

bool AutoPlayer::in_shop() const
{
    return !match_.战斗中判定 && scene_.ready_button.隐藏点击UI.active && hand_.spot_of(scene_.ready_button);
}

void AutoPlayer::see(const std::string& page)
{
    // Pressing on the same page again is no progress, so the clock for presses that lead nowhere
    // runs on.
    if (page == seen_)
        return;
    seen_ = page;
    last_progress_ = engine::real_now();
    if (page_)
        page_(page);
}
