/*
 * Runs the season's road: a scroll whose horizontal axis stands for points, with rewards, unlock
 * markers and a walking cat placed along it. created fills in what stays fixed, and 初始展开动画效果 sets
 * up each opening: it stores the player's points in 当前分数, from which the markers, the scroll, the
 * walked stretch and the timed 展开赛季路程 work. Claiming goes through the controller's 实时更新可以获得奖励内容编号,
 * which 更新可以获得奖励内容 has to fill first. Starting a match closes the page before the mode is set.
 */
#include "lobby/season_road.h"

#include "attributes/hero.h"
#include "engine/resources.h"
#include "lobby/mode_chooser.h"
#include "lobby/navigation.h"
#include "lobby/start_page.h"
#include "lobby/things.h"
#include "match/controller.h"
#include "net/messages.h"
#include "net/profile.h"
#include "ui_text/feedback.h"
#include "ui_text/guide/guide.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

#include <span>

using engine::load;
using engine::tween;

namespace {

// What opens along the road. Its name is an entry of the text table, or its own where the table has none. Two never come by
// themselves: an item has to lock them.
struct 路标 {
    int 积分;
    const char* 图片;
    int 词条;
    Words 名称{"", ""};
    int 所需道具 = -1;
};
constexpr int 无词条 = -1;
// An unknown number makes find return the end, and reading through that is no constant expression,
// so a wrong number in the table below stops the build.
constexpr int 积分(std::span<const 解锁> 解锁表, int 编号) { return std::ranges::find(解锁表, 编号, &解锁::编号)->积分; }
// Entries are matched by index with 解锁功能调用, so both need the same count. Order matters as well:
// created compares each entry's points just with the entry before it to decide on stacking.
constexpr 路标 路标表[26] = {
    {积分(角色解锁表, 1), "角色头像/翼", 4},
    {积分(裁判解锁表, 鼠裁判), "裁判/0", 7},
    {积分(流派解锁表, 9), "RXN_JN/流派标志/9", 8},
    {积分(角色解锁表, 6), "角色头像/喷火兵", 9},
    {祈愿积分, "商人/祈愿", 10},
    {积分(流派解锁表, 8), "RXN_JN/流派标志/8", 无词条, {"冷霜", "Frost"}},
    {积分(角色解锁表, 12), "角色头像/鹿大师", 12},
    {积分(裁判解锁表, 兔裁判), "裁判/3", 14},
    {积分(流派解锁表, 11), "RXN_JN/流派标志/11", 27},
    {积分(角色解锁表, 7), "角色头像/虎喵", 15},
    {积分(流派解锁表, 10), "RXN_JN/流派标志/10", 16},
    {积分(角色解锁表, 0), "角色头像/镰刀人", 17},
    {积分(角色解锁表, 4), "角色头像/伶", 18},
    {积分(裁判解锁表, 牛裁判), "裁判/1", 19},
    {积分(流派解锁表, 12), "RXN_JN/流派标志/12", 20},
    {积分(角色解锁表, 13), "角色头像/大主教", 21},
    {积分(流派解锁表, 13), "RXN_JN/流派标志/13", 22},
    {积分(流派解锁表, 15), "RXN_JN/流派标志/15", 24},
    {积分(角色解锁表, 10), "角色头像/机统", 25},
    {积分(流派解锁表, 14), "RXN_JN/流派标志/14", 26},
    {积分(角色解锁表, 24), "角色头像/大比兜之祖", 60},
    {每日挑战积分, "道具/20", 61},
    {7000, "道具/20", 62},
    {8000, "道具/20", 63},
    {积分(裁判解锁表, 猪裁判), "裁判/11", 59, {"", ""}, 物品::天权},
    {积分(角色解锁表, 23), "角色头像/克苏鲁之眼", 无词条, {"克苏鲁之眼", "Cthulhu's Eye"}, 物品::玉衡},
};

// Schools and heroes in the order in which they open, each with its entry of the text table.
constexpr std::pair<int, int> 流派顺序[16] = {{0, 0}, {1, 31}, {3, 32}, {2, 33}, {5, 34}, {6, 35}, {7, 36}, {4, 37}, {9, 38},
    {8, 39}, {11, 40}, {10, 41}, {12, 42}, {13, 43}, {15, 44}, {14, 45}};
constexpr std::pair<const char*, int> 角色顺序[17] = {{"史莱姆王", 46}, {"屠夫", 47}, {"星月", 48}, {"苍", 49}, {"水人", 50},
    {"弗利帝", 51}, {"爱丽丝", 52}, {"骑士长", 53}, {"翼", 54}, {"喷火兵", 55}, {"鹿大师", 56}, {"虎喵", 57}, {"镰刀人", 30},
    {"伶", 29}, {"大主教", 28}, {"珂丽娜", 13}, {"机统", 1}};

// Places on the scroll, and how far it moves.
constexpr float 道路起点 = -828, 首个奖励位置 = -453, 奖励间距 = 375, 路标高度 = 190, 路标间距 = 116, 卷轴终点 = -13210;
// The two scales of 路程 meet here: (8000 - 1200) / 200 is 34. Beyond it, 10000 points lie at 34 +
// 2000 / 2000 = 35.
constexpr int 终点积分 = 8000, 终点节点 = 34; // the rewards after it lie 2000 points apart

// How far along the road, in rewards, these points lie.
float 路程(int 积分) { return 积分 <= 终点积分 ? float(积分 - 1200) / 200 : 终点节点 + float(积分 - 终点积分) / 2000; }

} // namespace

void VKR_00_主页面解锁功能通用::设置自身状态(int 玩家积分)
{
    bool open = 玩家积分 >= 当前解锁积分数字;
    已激活判定.active = open;
    所需积分.active = !open;
    画布隐藏.alpha = open ? 0.5f : 1;
    state = open ? "open" : "";
    写(已解锁, {"已解锁", "Unlocked", 85, 55});
}

void VKR_00_旅程奖励解锁内容::设置初始化奖励内容(int 编号, int 数量)
{
    获取状态.sprite = 解锁内容图片.sprite = 道具图片(编号);
    写(名称, 物品名称(编号));
    解锁内容text.text = 双语("数量:", "x") + std::to_string(数量);
}

void VKR_00_旅程奖励解锁内容::设置为靠近奖励状态() { 获取状态.alpha = 0.2f; }

// Sets the alpha of 获取状态 outright, so 设置为靠近奖励状态 has a lasting effect only when it is called after
// this.
void VKR_00_旅程奖励解锁内容::设置解锁内容显示状态(bool 已获得)
{
    已获得判定.active = 已获得;
    获取状态.alpha = 已获得 ? 0.5f : 1;
    获取状态.takes_input = !已获得;
}

bool VKR_00_旅程奖励解锁内容::显示状态(int 节点, int 积分, bool 已领取)
{
    constexpr int 靠近积分 = 100;
    int 开放积分 = 赛季奖励积分(节点);
    bool open = 积分 >= 开放积分, claimed = open && 已领取;
    所需积分.text = std::to_string(开放积分);
    开放状态.alpha = open ? 1 : 0.35f;
    开放状态.takes_input = open;
    state = claimed ? "claimed" : open ? "open" : "";
    设置解锁内容显示状态(claimed);
    // Up to 终点节点 the icon is dimmed within 100 points on either side of the threshold, so a reward
    // at 3000 is dim from 2900 to 3100. Beyond it, claimed rewards are dimmed instead.
    if (节点 > 终点节点 ? claimed : std::abs(积分 - 开放积分) <= 靠近积分)
        设置为靠近奖励状态();
    return open && !claimed;
}

VKR_00_主页面赛季路程控制::VKR_00_主页面赛季路程控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    战斗button.on_click = [this] { 点击战斗(); };
    道路窗口.on_drag = [this](engine::Vec2 way) { 拖动道路(way.x); };
    道路窗口.on_wheel = [this](float notches) { 拖动道路(notches * 奖励间距); };
    // The slider gives an absolute share while 拖动道路 wants a distance, so the present position is
    // taken off: a share of 0.5 leads to -6605 from anywhere.
    道路滑块.on_change = [this](float share) { 拖动道路(share * 卷轴终点 - 卷轴移动.position.x); };
    each_frame(&VKR_00_主页面赛季路程控制::移动滑块);
    active = false;
}

void VKR_00_主页面赛季路程控制::created()
{
    开始出现音效 = load<engine::AudioClip>("音效/战斗按钮出现");
    滑动音效 = load<engine::AudioClip>("音效/卷轴滑动");
    小猫咪动画.data = &读取角色信息("虎喵").角色Spine;
    控制当前延展位置.scale.y = 0.05f; // of its whole height, only a stripe along the track is painted
    for (int i = 0; i < 所有段位激活控制.size(); ++i)
        所有段位激活控制[i].sprite = 段位徽记(i);
    for (int i = 0; i < 可以使用流派显示控制.size(); ++i)
        可以使用流派显示控制[i].sprite = 流派标志图片(流派顺序[i].first);
    for (int i = 0; i < 可以使用角色显示控制.size(); ++i)
        可以使用角色显示控制[i].sprite = 英雄头像(角色顺序[i].first);

    // A gap of less than one reward puts a marker one layer above its predecessor. Markers at
    // 3000, 3100 and 3200 points lie 0.5 apart and get heights 190, 306 and 422; after a full gap
    // the height starts again at 190.
    for (int i = 0, 层 = 0; i < 解锁功能调用.size(); ++i) {
        auto& marker = 解锁功能调用[i];
        int 积分 = marker.当前解锁积分数字 = 路标表[i].积分;
        层 = i > 0 && 路程(积分) - 路程(路标表[i - 1].积分) < 1 ? 层 + 1 : 0; // neighbours are stacked
        marker.position = {首个奖励位置 + 奖励间距 * 路程(积分), 路标高度 + 路标间距 * float(层)};
        marker.图片.sprite = load<engine::Sprite>(路标表[i].图片);
        marker.所需积分.text = std::to_string(积分);
    }
}

void VKR_00_主页面赛季路程控制::连接文字(ALL_所有需要翻译在这里调用& 文字表)
{
    // Entries are filled by position: the tiers take 0 to 7 and the five labels after them 8 to
    // 12, so a change in either order would tie labels to other entries.
    auto& 卷轴 = 文字表.主页面卷轴内容text;
    int 词条 = 0;
    for (engine::Text& label : 段位text)
        卷轴[词条++] = label;
    for (engine::Text* label : {&终焉之眼text, &首领战text, &领取text, &战斗text, &你在这里text})
        卷轴[词条++] = label;

    auto& 名称 = 文字表.解锁内容提示按顺序text;
    for (int i = 0; i < 解锁功能调用.size(); ++i)
        if (路标表[i].词条 != 无词条)
            名称[路标表[i].词条] = 解锁功能调用[i].名称;
    for (int i = 0; i < 可以使用流派显示控制.size(); ++i)
        名称[流派顺序[i].second] = 可以使用流派显示控制[i].名称;
    for (int i = 0; i < 可以使用角色显示控制.size(); ++i)
        名称[角色顺序[i].second] = 可以使用角色显示控制[i].名称;
}

bool VKR_00_主页面赛季路程控制::可以每日挑战() const
{
    return 总督调用->游戏本局玩家积分 >= 每日挑战积分 && 总督调用->本局帐号信息.pwjlcs >= 1;
}

void VKR_00_主页面赛季路程控制::显示视图(视图 打开)
{
    排位之旅.active = 打开 == 赛季之路;
    排位激励提示->active = 打开 == 每日挑战;
    巅峰之旅->active = 打开 == 巅峰之路;
    for (int i = 0; i < 排位激励显示关闭三个.size(); ++i)
        排位激励显示关闭三个[i].active = 打开 == 赛季之路 && i >= 2;
    for (int i = 0; i < 视图按钮.size(); ++i)
        视图按钮[i].state = i == 打开 ? "chosen" : "";
    视图按钮[每日挑战].interactable = 可以每日挑战();
    if (!可以每日挑战() && 总督调用->游戏本局玩家积分 >= 每日挑战积分)
        视图按钮[每日挑战].state = "done";
    视图按钮[巅峰之路].interactable = 总督调用->游戏本局玩家积分 >= 巅峰之路积分;
    stop(&VKR_00_主页面赛季路程控制::展开赛季路程);
}

void VKR_00_主页面赛季路程控制::初始展开动画效果()
{
    测试版本显示内容.active = 总督调用->测试BATE版本;
    总督调用->当日巅峰之旅 = -1;
    // Must come before the start below, because 显示视图 stops 展开赛季路程.
    显示视图(赛季之路);
    显示列表(0);
    当前分数 = 总督调用->游戏本局玩家积分;
    更新可以获得奖励内容();
    显示段位和解锁();

    展开动画.restart();
    战斗button.active = false;
    激励提示.active = false;
    start(&VKR_00_主页面赛季路程控制::展开赛季路程);
    滚动到当前位置();
    延展道路();
}

void VKR_00_主页面赛季路程控制::显示段位和解锁()
{
    我的积分.text = std::to_string(当前分数);
    // One tier per 1000 points, with the first one below 2000: 3400 gives 3 - 1 = 2. The clamp
    // keeps very low and very high points on a valid emblem.
    int tier = std::clamp(当前分数 / 1000 - 1, 0, 所有段位激活控制.size() - 1);
    for (int i = 0; i < 所有段位激活控制.size(); ++i)
        所有段位激活控制[i].material = i == tier ? engine::Material{"彩虹"} : engine::Material{};
    for (int i = 0; i < 解锁功能调用.size(); ++i) {
        解锁功能调用[i].设置自身状态(当前分数);
        if (路标表[i].所需道具 != -1)
            解锁功能调用[i].已解锁.text = 双语("需", "Needs ") + std::string(双语(物品名称(路标表[i].所需道具)));
        if (路标表[i].词条 == 无词条)
            写(解锁功能调用[i].名称, 路标表[i].名称);
    }
}

bool VKR_00_主页面赛季路程控制::显示奖励()
{
    bool 有奖励 = false;
    for (int i = 0; i < 解锁内容显示控制.size(); ++i) {
        auto& cell = 解锁内容显示控制[i];
        cell.设置初始化奖励内容(总督调用->本赛季奖励内容.get(i), 总督调用->本赛季奖励数量.get(i));
        cell.position = {首个奖励位置 + 奖励间距 * float(i), -42};
        有奖励 |= cell.显示状态(i, 总督调用->游戏本局玩家积分, 总督调用->本局帐号信息.sjjl.get(i) != 0);
    }
    return 有奖励;
}

void VKR_00_主页面赛季路程控制::滚动到当前位置()
{
    bool 到终点 = 当前分数 > 终点积分;
    终焉之眼按钮.active = 到终点;
    卷轴移动.position.x = 0;
    kill_tweens(卷轴移动);
    // Each point moves the scroll by 1.75, so 3000 leads to -3500; below 1000 the result would be
    // positive and is held at 0. Beyond 8000 the scroll goes straight to its end.
    tween(卷轴移动).move_x(到终点 ? 卷轴终点 : float(std::min(7 * (1000 - 当前分数) / 4, 0)), 1).delay(0.25);
}

void VKR_00_主页面赛季路程控制::拖动道路(float 距离)
{
    kill_tweens(卷轴移动);
    卷轴移动.position.x = std::clamp(卷轴移动.position.x + 距离, 卷轴终点, 0.0f);
}

void VKR_00_主页面赛季路程控制::移动滑块() { 道路滑块.value = 卷轴移动.position.x / 卷轴终点; }

// The walked part grows from the road's beginning, and the cat walks at its end.
void VKR_00_主页面赛季路程控制::延展道路()
{
    constexpr engine::Vec2 起始尺寸{110, 800};
    bool 到终点 = 当前分数 > 终点积分;
    // Up to 8000 points the width ends 10 short of the place that belongs to the points: 3000 give
    // 3740, which ends at 2912, while a marker for 3000 sits at 2922. At 8000 it is 13115, where
    // the slower second formula takes over without a jump; 12000 points add 745.
    auto width = float(
        到终点 ? 13115 + std::min(1491 * (当前分数 - 终点积分) / 8000, 1735) : std::max(375 * (当前分数 - 1000) / 200, 125) - 10);
    double seconds = std::min(当前分数 / 2000.0, 2.0);
    auto walk = [](engine::Tween step) { return step.delay(0.25).ease(engine::Ease::out_back); };

    测试版本提示内容.active = false;
    控制当前延展位置.size = 起始尺寸;
    控制当前延展位置.position.x = 道路起点 + 起始尺寸.x / 2;
    小猫咪动画.position.x = 道路起点 + 起始尺寸.x;
    kill_tweens(控制当前延展位置);
    kill_tweens(小猫咪动画);
    // The node is placed by its centre, so it moves by half the width while it grows by the whole;
    // with equal time, delay and easing the left edge stays at 道路起点.
    walk(tween(控制当前延展位置).move_x(道路起点 + width / 2, seconds));
    walk(tween(小猫咪动画).move_x(道路起点 + width, seconds));
    walk(tween(控制当前延展位置).resize({width, 起始尺寸.y}, seconds)).then([this] {
        测试版本提示内容.active = 总督调用->测试BATE版本 && 当前分数 > 4000;
    });
}

engine::Routine VKR_00_主页面赛季路程控制::展开赛季路程()
{
    播放界面音效(滑动音效);
    小猫咪动画.play("GongJi02", true);
    // At 3000 points the walk lasts 1.5 seconds after its delay of 0.25. This wait and the next
    // one together end with it, and then the battle button appears.
    co_await wait(std::min(当前分数 / 2000.0, 2.25));
    小猫咪动画.play("DaiJi", true);
    co_await wait(0.25);
    战斗button.active = true;
    播放界面音效(开始出现音效);
    co_await wait(0.25);
    激励提示.展开(总督调用->本局帐号信息, 当前分数);
    // The page may have been closed during the waits, so active is tested before the tip comes up.
    if (active && 当前分数 <= 新手积分 && 提示页面判定->当前主页面内容 == "排位提示")
        提示页面判定->主页状态更新提示内容("首次进入排位");
}

void VKR_00_主页面赛季路程控制::更新可以获得奖励内容()
{
    int 积分 = 总督调用->游戏本局玩家积分;
    auto& claimable = 总督调用->实时更新可以获得奖励内容编号;
    claimable.clear();
    for (int i = 0; i < 解锁内容显示控制.size(); ++i) {
        if (积分 >= 赛季奖励积分(i) && 总督调用->本局帐号信息.sjjl.get(i) == 0)
            claimable.add(i);
    }
}

void VKR_00_主页面赛季路程控制::点击获取所有可以获取的奖励()
{
    engine::List<int> open; // what an earlier click has claimed must not be asked for again
    for (int node : 总督调用->实时更新可以获得奖励内容编号)
        if (总督调用->本局帐号信息.sjjl.get(node) == 0)
            open.add(node);
    if (open.empty())
        return;
    // Stored before the account number goes in at the front: 点击更新当前赛季奖励数据 marks everything in the
    // stored list as claimed, so it must hold nodes only. For account 52 and nodes 3 and 4 the
    // message carries 52, 3, 4.
    总督调用->实时更新可以获得奖励内容编号 = open;
    open.insert(0, 总督调用->玩家登录账号ID);
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_SJJL", open));
    点击更新当前赛季奖励数据();
    模式选择->更新预览();
}

void VKR_00_主页面赛季路程控制::点击更新当前赛季奖励数据()
{
    for (int node : 总督调用->实时更新可以获得奖励内容编号)
        总督调用->本局帐号信息.sjjl.put(node, 1);
}

void VKR_00_主页面赛季路程控制::点击排位模式开始了()
{
    点击X关闭了排位模式();
    总督调用->设置为排位模式();
}

void VKR_00_主页面赛季路程控制::点击战斗()
{
    点击排位模式开始了();
    开始页面->点击单人匹配模式();
}

void VKR_00_主页面赛季路程控制::点击X关闭了排位模式()
{
    总督调用->头像框选择状态恢复调用->退出聊天室或战绩显示();
    show(*常规导航, 0.5);
    active = false;
    点击声();
}

void VKR_00_主页面赛季路程控制::点击显示隐藏流派可用角色()
{
    点击声();
    // Cycles through 0, 1, 2 and back to 0.
    显示列表((当前显示隐藏状态 + 1) % 3);
}

void VKR_00_主页面赛季路程控制::显示列表(int 状态)
{
    constexpr Words 标题[] = {{"", ""}, {"流派", "Schools"}, {"角色", "Heroes"}};
    constexpr const char* 按钮状态[] = {"", "schools", "heroes"};
    当前显示隐藏状态 = 状态;
    列表按钮.state = 按钮状态[状态];
    tween(移动段位目标).move_y(当前显示隐藏状态 ? -110 : 0, 0.5);
    当前可用流派.active = 当前显示隐藏状态 == 1;
    当前可用角色.active = 当前显示隐藏状态 == 2;
    写(提示词, 标题[状态]);
}

void VKR_00_主页面赛季路程控制::点击终焉之眼() { 弹出提示(提示语::暂未开放); }

void VKR_00_主页面赛季路程控制::初始化每日挑战界面()
{
    显示视图(每日挑战);
    排位激励提示->玩家每日挑战大于0点击排位激活();
}

void VKR_00_主页面赛季路程控制::初始展开巅峰之路()
{
    显示视图(巅峰之路);
    巅峰之旅->初始化巅峰之旅();
}
