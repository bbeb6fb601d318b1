/*
 * Lays out eight portraits in a row, either by ranking or as pairs in their arenas, and turns
 * clicks into camera switches. The portraits are not tied to players: both layouts hand them out
 * anew, so a player's portrait has to be found through the slot number stored in it. The figures
 * come from 头像数据字典整理, indexed by player slot, which must be up to date before a layout is drawn.
 * The bar also fades out by itself and hands out names from shrinking pools.
 */
#include "hud/standings_bar.h"

#include "battle/fighter.h"
#include "engine/layout.h"
#include "engine/motions.h"
#include "engine/random.h"
#include "hud/player_names.h"
#include "match/controller.h"
#include "staging/camera.h"
#include "ui_text/guide/guide.h"
#include "ui_text/language.h"

using engine::tween;

namespace {

constexpr float 对战行高 = -500, 头像间距 = 250;
constexpr float 对战靠拢 = 10; // the two of a pair move together

// Takes one name out of a pool; an empty pool is filled anew.
std::string 抽取名称(std::vector<std::string_view>& 名称池, std::span<const std::string_view> 全部名称)
{
    // Drawing without putting back means that each entry is used once before the pool starts over.
    if (名称池.empty())
        名称池.assign(全部名称.begin(), 全部名称.end());
    const auto 抽中 = 名称池.begin() + engine::random(0, int(名称池.size()));
    std::string 名称(*抽中);
    名称池.erase(抽中);
    return 名称;
}

} // namespace

VKR_角色匹配栏总控制::VKR_角色匹配栏总控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 8; ++i) {
        简化版角色头像控制[i].position.y = 对战行高;
        // A portrait acts as the button of its pair: portraits 0 and 1 open arena 1, 6 and 7 open
        // arena 4. While the ranking is shown the buttons are inactive and the click does nothing.
        简化版角色头像控制[i].on_click = [this, i] {
            if (对战连线button[i / 2].active)
                点击玩家对战button几(i / 2 + 1);
        };
    }
    for (int i = 0; i < 4; ++i)
        对战连线button[i].on_click = [this, i] { 点击玩家对战button几(i + 1); };
    点击显示按钮.on_click = [this] { 点击显示自身5秒(); };
}

void VKR_角色匹配栏总控制::created()
{
    engine::hide(点击显示按钮);
    提示点击其他场地查看.active = false;
    engine::set_short_showing(提示弹出, 3);
    当前所在场景.active = false;
    关闭点击场景按钮();
}

engine::Array<int, 8> 按血量排名(const engine::Array<对局匹配数据字典, 8>& 头像数据字典整理)
{
    std::vector<int> 存活, 出局, 血量;
    for (int 玩家几 = 0; 玩家几 < 8; ++玩家几)
        (头像数据字典整理[玩家几].出局排名第几 < 1 ? 存活 : 出局).push_back(玩家几);
    for (int 玩家几 : 存活)
        血量.push_back(头像数据字典整理[玩家几].当前玩家生命值);
    std::ranges::sort(血量, std::greater());

    // Equal lives stand in the order in which repeated walks over the slots meet them.
    engine::Array<int, 8> 排名;
    // Lives of 30, 50 and 30 in slots 0 to 2 sort to 50, 30, 30. The first walk places slot 1 and
    // then slot 2, the second places slot 0, giving 1, 2, 0. Equal lives fill neighbouring
    // positions within one turn through the slots, so nobody is placed twice.
    std::size_t 位置 = 0;
    while (位置 < 存活.size())
        for (int 玩家几 : 存活)
            if (位置 < 存活.size() && 头像数据字典整理[玩家几].当前玩家生命值 == 血量[位置])
                排名[int(位置++)] = 玩家几;

    std::ranges::stable_sort(出局, {}, [&](int 玩家几) { return 头像数据字典整理[玩家几].出局排名第几; });
    for (int 玩家几 : 出局)
        排名[int(位置++)] = 玩家几;
    return 排名;
}

void VKR_角色匹配栏总控制::初始设置()
{
    当前所在场地 = 0; // a room's match may have been left during a fight
    当前所在场景.active = false;
    for (int i = 0; i < 8; ++i) {
        auto& 头像 = 简化版角色头像控制[i];
        头像.active = true; // wherever the last match left it
        // A move left running would pull the portrait away from the position set next.
        engine::kill_tweens(头像);
        头像.position.x = 头像间距 * float(i);
        头像.对手标记.active = false;
        头像.显示聊天小表情状态(无表情);
        头像.对战时关闭显示提示UI();
        // This stores the slot in the portrait, so it has to come before 延迟准备模仿玩家, whose routine
        // reads it.
        头像.更新简化面板数据信息(头像数据字典整理[i], i, false);
        if (是真人玩家(i))
            头像.设置为战斗or准备中();
        else
            头像.延迟准备模仿玩家();
    }
}

bool VKR_角色匹配栏总控制::是真人玩家(int 玩家几) const
{
    const VKR_角色属性总控& 总督 = *游戏总头部数据调用;
    return 玩家几 == 0 || 总督.是联网玩家(玩家几);
}

void VKR_角色匹配栏总控制::显示正常血量排序状态(bool 是读档)
{
    当前所在场地 = 0;
    当前所在场景.active = false;
    关闭点击场景按钮();

    const auto 排名 = 按血量排名(头像数据字典整理);
    const auto 已出局 = [&](int 玩家几) { return 头像数据字典整理[玩家几].出局排名第几 >= 1; };
    const int 存活人数 = int(std::count_if(排名.begin(), 排名.end(), std::not_fn(已出局)));
    engine::Array<float, 8> 出发点; // where each player stood; a resumed match shows its order at once
    for (int i = 0; i < 8; ++i)
        出发点[排名[i]] = 头像间距 * float(i);
    // All old positions are collected before the next loop moves anything, because that loop gives
    // portraits to other players.
    for (auto& 头像 : 简化版角色头像控制)
        if (!是读档)
            出发点[头像.当前是玩家几头像] = 头像.position.x;

    for (int i = 0; i < 8; ++i) {
        const int 玩家几 = 排名[i];
        const int 位置 = 已出局(玩家几) ? 头像数据字典整理[玩家几].出局排名第几 : i + 1;
        // Portraits of the living are assigned in reverse: with 5 alive, place 1 uses portrait 4
        // and place 5 portrait 0, while a player out in place 6 uses portrait 5. The position on
        // screen depends on the place alone.
        auto& 头像 = 简化版角色头像控制[已出局(玩家几) ? 位置 - 1 : 存活人数 - 位置];
        头像.active = true;
        头像.显示聊天小表情状态(无表情);
        头像.更新简化面板数据信息(头像数据字典整理[玩家几], 玩家几, false);
        头像.position.x = 出发点[玩家几];
        tween(头像).move_x(头像间距 * float(位置 - 1), 0.2);
        头像.对手标记.active = false;
        // On a resume, a bot that has already shopped is marked as done; starting its wait again
        // would make it shop twice.
        if (已出局(玩家几))
            头像.显示当前排名(位置);
        else if (是真人玩家(玩家几))
            头像.设置为战斗or准备中();
        else if (是读档 && 已布局[玩家几])
            头像.设置自身为完成布局或对战胜利();
        else
            头像.延迟准备模仿玩家();
    }
}

void VKR_角色匹配栏总控制::设置对战组合位置(const engine::List<int>& 玩家几跟几, int 第几组, bool 位置1分身, bool 位置2分身)
{
    if (第几组 < 1 || 第几组 > 4)
        return;
    const auto 摆放 = [&](int 头像几, float 起点, float 终点, int 玩家几, bool 是分身) {
        auto& 头像 = 简化版角色头像控制[头像几];
        头像.position = {起点, 对战行高};
        tween(头像).move_x(终点, 0.2);
        头像.对战时关闭显示提示UI();
        头像.更新简化面板数据信息(头像数据字典整理[玩家几], 玩家几, 是分身);
        头像.对手标记.active = 玩家几 != 0 && (玩家几跟几[0] == 0 || 玩家几跟几[1] == 0);
    };
    // Arena 2 starts at 500: its portraits slide from 500 to 510 and from 750 to 740. The second
    // slot of the pair stands on the left, the first on the right.
    const float 左侧 = 2 * 头像间距 * float(第几组 - 1);
    摆放(2 * 第几组 - 2, 左侧, 左侧 + 对战靠拢, 玩家几跟几[1], 位置2分身);
    摆放(2 * 第几组 - 1, 左侧 + 头像间距, 左侧 + 头像间距 - 对战靠拢, 玩家几跟几[0], 位置1分身);
    对战连线button[第几组 - 1].active = true;
    对战连线button[第几组 - 1].shown = true;
    战斗中表现UI[第几组 - 1].active = true;
}

void VKR_角色匹配栏总控制::设置场景几战斗结束(int 第几组) { 战斗中表现UI[第几组].active = false; }

void VKR_角色匹配栏总控制::关闭点击场景按钮()
{
    for (int i = 0; i < 对战连线button.size(); ++i)
        对战连线button[i].active = 战斗中表现UI[i].active = false;
}

void VKR_角色匹配栏总控制::点击玩家对战button几(int 场地几)
{
    VKR_角色属性总控& 总督 = *游戏总头部数据调用;
    if (总督.操作战斗锁定切场判定 || 总督.特殊展示战斗情况不允许切换判定)
        return;
    // Set before the check below, so pressing the arena already on screen also restores normal
    // speed.
    engine::time_scale() = 1;
    当前所在场景.active = true;
    if (场地几 < 1 || 场地几 > 4 || 场地几 == 当前所在场地)
        return;
    总督.点击了场地几切换界面(场地几);
    当前所在场地 = 场地几;
    tween(当前所在场景).move_x(float(500 * 场地几 - 380), 0.2);
    镜头调控->切换到竞技场(场地几);
}

// A clone's entry is never found, and no name counts: two players may have the same.
VKR_匹配对手栏角色button* VKR_角色匹配栏总控制::查找玩家头像(int 玩家几)
{
    for (auto& 头像 : 简化版角色头像控制)
        if (头像.当前是玩家几头像 == 玩家几 && 头像.角色头像.state != "clone")
            return &头像;
    return nullptr;
}

void VKR_角色匹配栏总控制::更新金币数据(int 玩家几)
{
    if (auto* 头像 = 查找玩家头像(玩家几))
        头像->仅更新头像金币数据(头像数据字典整理[玩家几].当前玩家金币);
}

void VKR_角色匹配栏总控制::更新玩家几的数据信息更新(int 玩家几)
{
    if (auto* 头像 = 查找玩家头像(玩家几))
        头像->更新简化面板数据信息(头像数据字典整理[玩家几], 玩家几, false);
}

void VKR_角色匹配栏总控制::更新玩家几掉血显示(int 玩家几, int 血量变化)
{
    点击显示自身5秒();
    start(&VKR_角色匹配栏总控制::延迟一点判断显示血量, 玩家几, 血量变化);
}

engine::Routine VKR_角色匹配栏总控制::延迟一点判断显示血量(int 玩家几, int 血量变化)
{
    // The portrait is looked up after the wait, because it may have passed to another player by
    // then.
    co_await wait(0.1);
    auto* 头像 = 查找玩家头像(玩家几);
    if (!头像)
        co_return;
    头像->血量变化提升.血量变化控制(血量变化);
    // For a player who is out, the same text field shows the mark of his placing and must not be
    // overwritten with a life figure.
    if (const auto& 战况 = 头像数据字典整理[玩家几]; 战况.出局排名第几 < 1)
        头像->显示生命(战况.当前玩家生命值);
}

void VKR_角色匹配栏总控制::点击显示自身5秒()
{
    const double 渐变时间 = 0.25 * double(engine::time_scale()); // as quick while the guide slows the match
    engine::hide(点击显示按钮, 渐变时间);
    engine::show(栏, 渐变时间);
    // Each call starts the waiting time afresh, so repeated presses keep the bar visible.
    restart(&VKR_角色匹配栏总控制::N秒后隐藏);
    for (auto& 头像 : 简化版角色头像控制)
        头像.玩家主动点击了显示();
}

engine::Routine VKR_角色匹配栏总控制::N秒后隐藏()
{
    co_await wait(6);
    co_await until([this] { return !游戏总头部数据调用->调用出新手提示星月->takes_input; }); // the lesson may be pointing at it
    const double 渐变时间 = 0.5 * double(engine::time_scale());                              // half a real second
    engine::hide(栏, 渐变时间);
    点击显示按钮.takes_input = true;
    tween(点击显示按钮).fade(0.7f, 渐变时间);
}

void VKR_角色匹配栏总控制::自身胜利还有其他场地未结束战斗()
{
    constexpr float 两侧血条距离 = 1392; // it lies where the bars of whoever fell were
    const bool 左侧倒下 = 游戏总头部数据调用->所有玩家控制[1]->当前生命值 <= 0;
    提示点击其他场地查看.position.x = engine::laid_out(提示点击其他场地查看).x + (左侧倒下 ? 0 : 两侧血条距离);
    提示点击其他场地查看.active = true;
    提示弹出.restart();
    写(提示内容, {"点击头像，可跳转至对方场地观战..", "Press a portrait to watch that fight."});
}

void VKR_角色匹配栏总控制::左上角设置为擂台显示状态()
{
    // Left running, the routine would later fade the button in again.
    stop(&VKR_角色匹配栏总控制::N秒后隐藏);
    engine::hide(栏);
    engine::hide(点击显示按钮);
}

std::string VKR_角色匹配栏总控制::获取随机游戏名称()
{
    std::string 名称 = 抽取名称(前缀, 名称前缀);
    return 名称 + 抽取名称(后缀, 名称后缀);
}

std::string VKR_角色匹配栏总控制::模仿玩家游戏名称() { return 抽取名称(模拟英文名称, 模仿名称); }
