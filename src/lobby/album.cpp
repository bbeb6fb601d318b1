/*
 * Turns a book of 28 heroes, twelve to a spread, and keeps it sorted by the player's results. A
 * sort fills 玩家编号顺序调整 with hero numbers, and 更新设置 deals them into the cells for the open page.
 * Eighteen cells serve all spreads: 0 to 5 on the left, 12 to 17 on the right, and 6 to 11 on the
 * turning leaf, which change halves with it. So 侧在左 and 当前页数 have to be set before 更新设置 is called.
 */
#include "lobby/album.h"

#include "engine/motions.h"
#include "lobby/album_card.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>
#include <numeric>

using engine::tween;

namespace {

constexpr int 英雄数 = 28, 每页 = 12, 最后一页 = 3, 按评价排序 = 2;
constexpr float 翻到右 = 5, 翻到左 = 140;

// Cells on the left half are seen from behind, so each row runs the other way.
constexpr int 反面位置[6] = {2, 1, 0, 5, 4, 3};

constexpr engine::Color 白色, 黑色{0, 0, 0}, 橙色{"#F58A11"};

engine::List<int> 全部英雄()
{
    engine::List<int> heroes = engine::List<int>::of(英雄数);
    std::iota(heroes.begin(), heroes.end(), 0);
    return heroes;
}

// The sort is stable and starts from ascending numbers, so equal scores keep hero order: 5, 9, 5
// for the first three puts them as 1, 0, 2.
engine::List<int> 获取高低分索引排序(const engine::List<int>& scores)
{
    auto heroes = 全部英雄();
    std::stable_sort(heroes.begin(), heroes.end(), [&](int a, int b) { return scores.get(a) > scores.get(b); });
    return heroes;
}

// Best places first; heroes that were never played follow.
engine::List<int> 获取排名后的索引(const engine::List<int>& places)
{
    auto heroes = 全部英雄();
    // Places of 0, 3 and 1 for heroes 0, 1 and 2 rank as 1000, 3 and 1, which gives the order 2,
    // 1, 0.
    auto rank = [&](int hero) { return places.get(hero) > 0 ? places.get(hero) : 1000; };
    std::stable_sort(heroes.begin(), heroes.end(), [&](int a, int b) { return rank(a) < rank(b); });
    return heroes;
}

void 翻动(engine::Node& leaf, float from, float to)
{
    // An earlier turn that still runs would pull the leaf away from the new start angle.
    kill_tweens(leaf);
    leaf.rotation = {0, from};
    leaf.state = "turning";
    tween(leaf).rotate({0, to}, 0.5).then([&leaf] { leaf.state.clear(); });
}

} // namespace

VKR_00_主页面角色相册总控::VKR_00_主页面角色相册总控(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    左翻页按钮.on_click = [this] { 点击左侧按钮(); };
    右翻页按钮.on_click = [this] { 点击右侧按钮(); };
    for (int i = 0; i < 页数标签.size(); ++i)
        页数标签[i].on_click = [this, i] { 玩家点击页数(i + 1); };
    for (int i = 0; i < 按钮颜色变化.size(); ++i)
        按钮颜色变化[i].on_click = [this, i] { 玩家点击类型变更(i + 1); };
}

void VKR_00_主页面角色相册总控::传入当前角色使用最高成绩情况(
    const engine::List<int>& 角色最高战绩, const engine::List<int>& 最色累计获得积分, const engine::List<int>& 角色赛季最好成绩)
{
    超初始化设置();
    auto heroes = 获取高低分索引排序(最色累计获得积分);
    for (int place = 0; place < 前三名数据.size(); ++place) {
        int hero = heroes[place], points = 最色累计获得积分.get(hero);
        // A hero without points gets no card here: when just two heroes have points, the third
        // place stays hidden.
        前三名数据[place].active = 积分text[place].active = points > 0;
        前三名累计积分[place].text = points > 0 ? std::to_string(points) : "";
        if (points > 0)
            前三名数据[place].设置卡牌本体(*总督调用, 总督调用->玩家可以选择角色名称[hero], hero, 0, 100, 角色最高战绩.get(hero),
                角色赛季最好成绩.get(hero), 1, points, 1);
    }
}

void VKR_00_主页面角色相册总控::超初始化设置()
{
    更改顺序显示变化(按评价排序);
    点亮排序按钮(按评价排序);
    详情控制.翻页强制进入隐藏();
    显示关闭当前书页显示.active = false;
    for (engine::Image& tab : 页数标签)
        tab.color = 白色;
    当前页数 = 0;
    首页.active = true; // the book may have been open
    首页.rotation = {0, 翻到右};
    更新翻页按钮();
}

void VKR_00_主页面角色相册总控::更新翻页按钮()
{
    左翻页按钮.active = 当前页数 > 0;
    右翻页按钮.active = 当前页数 < 最后一页;
}

void VKR_00_主页面角色相册总控::更改顺序显示变化(int 变更显示顺序)
{
    const 账号信息& account = 总督调用->本局帐号信息;
    switch (变更显示顺序) {
    case 0: 玩家编号顺序调整 = 全部英雄(); break;
    case 1: 玩家编号顺序调整 = 获取排名后的索引(account.jszgzj); break;
    case 2: 玩家编号顺序调整 = 获取高低分索引排序(account.jszhcj); break;
    case 3: 玩家编号顺序调整 = 获取高低分索引排序(account.jsjf); break;
    }
}

void VKR_00_主页面角色相册总控::更新设置()
{
    for (engine::Image& tab : 页数标签)
        tab.color = 白色;
    显示关闭当前书页显示.active = 当前页数 > 0;
    if (当前页数 <= 0)
        return;
    页数标签[当前页数 - 1].color = 橙色;
    // With the leaf on the right, cells 0 to 11 show the spread; with it on the left, cells 6 to
    // 17 do.
    int first = 侧在左 ? 6 : 0;
    for (int i = 0; i < 角色相册单体.size(); ++i)
        角色相册单体[i].active = i >= first && i < first + 每页; // the others lie under the leaf
    更新半页(first, 当前页数 - 1, true);
    更新半页(first + 6, 当前页数 - 1, false);
}

void VKR_00_主页面角色相册总控::更新文字()
{
    详情控制.翻页强制进入隐藏();
    for (auto& card : 前三名数据)
        card.重新显示();
    更新设置();
}

// The cells that a turn is about to uncover.
void VKR_00_主页面角色相册总控::强制更新最左侧6个相册内容(int 更新页数) { 更新半页(0, 更新页数, true); }
void VKR_00_主页面角色相册总控::强制更新最右侧6个相册内容(int 更新页数) { 更新半页(每页, 更新页数, false); }

// Fills six cells with the left or the right half of a spread.
void VKR_00_主页面角色相册总控::更新半页(int 第一格, int 第几页, bool 左半页)
{
    for (int i = 0; i < 6; ++i) {
        // On spread 1 the right half's i = 2 takes place 12 + 6 + 2 = 20. On the last spread
        // places 28 to 35 have no hero; they pass on as their own number, and 更新格子 leaves those
        // cells blank.
        int place = 第几页 * 每页 + (左半页 ? 0 : 6) + i;
        更新格子(角色相册单体[第一格 + (左半页 ? 反面位置[i] : i)], 玩家编号顺序调整.get(place, place), 左半页 ? -1 : 1);
    }
}

void VKR_00_主页面角色相册总控::更新格子(VKR_角色收集册单例& 格子, int 角色编号, int 正反)
{
    // The leaf's cells change sides, so the sign is put on the absolute value; multiplying the old
    // x would flip it back on the next call.
    格子.position.x = float(正反) * std::abs(格子.position.x);
    格子.scale = {float(正反), 1, 1};
    set_steps(格子.动态, "bump"); // which ends on this side
    if (角色编号 >= 英雄数)
        return 格子.设置卡牌本体(*总督调用, "空", 角色编号, 999, 0, 0, 0, 正反, 0, 当前显示类型);
    const 账号信息& account = 总督调用->本局帐号信息;
    int price = !总督调用->需要购买解锁编号.contains(角色编号) ? -1 : 角色价格(角色编号);
    格子.设置卡牌本体(*总督调用, 总督调用->玩家可以选择角色名称[角色编号], 角色编号, price,
        总督调用->当前禁用角色编号.contains(角色编号) ? 0 : 100, account.jszgzj.get(角色编号), account.jszhcj.get(角色编号), 正反,
        account.jsjf.get(角色编号), 当前显示类型);
}

void VKR_00_主页面角色相册总控::点击右侧按钮() { start(&VKR_00_主页面角色相册总控::向右侧翻页调用); }
void VKR_00_主页面角色相册总控::点击左侧按钮() { start(&VKR_00_主页面角色相册总控::向左侧翻页调用); }

engine::Routine VKR_00_主页面角色相册总控::向右侧翻页调用()
{
    左翻页按钮.interactable = 右翻页按钮.interactable = false;
    当前页数 = std::min(当前页数 + 1, 最后一页);
    详情控制.翻页强制进入隐藏();
    播放界面音效("音效/翻页右");
    engine::Node &cover = 翻页张数[0], &leaf = 翻页张数[1];
    if (当前页数 == 1) {
        侧在左 = false;
        leaf.rotation = {0, -5};
        cover.active = false;
        首页.active = true;
        翻动(cover, 翻到右, 翻到左);
        // Cover and front page turn through the same angles, so one can take over from the other
        // midway.
        翻动(首页, 翻到右, 翻到左);
        co_await wait(0.01);
        更新设置();
        co_await wait(0.15);
        cover.active = true;
        首页.active = false;
    } else {
        // Going to page 3 the leaf starts again from the right, so cells 0 to 5 take over the left
        // half of page 2, which the leaf may have shown until now.
        if (当前页数 > 2)
            强制更新最左侧6个相册内容(1);
        强制更新最右侧6个相册内容(当前页数 - 1);
        翻动(leaf, -5, 翻到左);
        co_await wait(0.2);
        侧在左 = true;
        更新设置();
    }
    更新翻页按钮();
    co_await wait(0.31);
    左翻页按钮.interactable = 右翻页按钮.interactable = true;
}

engine::Routine VKR_00_主页面角色相册总控::向左侧翻页调用()
{
    左翻页按钮.interactable = 右翻页按钮.interactable = false;
    当前页数 = std::max(当前页数 - 1, 0);
    播放界面音效("音效/翻页左");
    engine::Node &cover = 翻页张数[0], &leaf = 翻页张数[1];
    if (当前页数 == 0) {
        tween(leaf).rotate({0, -5}, 0.5);
        翻动(cover, 翻到左, 翻到右);
        翻动(首页, 翻到左, 翻到右);
        co_await wait(0.2);
        cover.active = false;
        首页.active = true;
        侧在左 = true;
    } else {
        if (当前页数 == 1) {
            强制更新最左侧6个相册内容(0);
            // After a turn from 3 to 2 the leaf lies on the right; it now restarts from the left,
            // so cells 12 to 17 take over the right half of page 2.
            if (!侧在左)
                强制更新最右侧6个相册内容(1);
        }
        翻动(leaf, 翻到左, -5);
        co_await wait(0.2);
        侧在左 = false;
    }
    更新设置();
    更新翻页按钮();
    // With the 0.2 s above this makes 0.51 s, just past the 0.5 s turn, so the arrow buttons
    // cannot start a second turn midway.
    co_await wait(0.31);
    左翻页按钮.interactable = 右翻页按钮.interactable = true;
}

void VKR_00_主页面角色相册总控::玩家点击页数(int 页数)
{
    if (页数 > 最后一页) {
        错误声();
        return 弹出提示(双语("还没有这些内容！～", "Nothing here yet!"));
    }
    点击声();
    侧在左 = 页数 != 1;
    kill_tweens(翻页张数[1]);
    // A turn clears its state only at its end, so one cut short is cleared here.
    翻页张数[1].state.clear();
    翻页张数[1].rotation = {0, 侧在左 ? 翻到左 : 0};
    首页.active = false;
    当前页数 = 页数;
    更新翻页按钮();
    更新设置();
}

void VKR_00_主页面角色相册总控::玩家点击类型变更(int 类型按钮编号)
{
    constexpr Words orders[3] = {{"按着最高成绩排序", "Sorted by best place"}, {"按着服务器最高评价排序", "Sorted by best score"},
        {"按着赛季累计获得积分排序", "Sorted by season points"}};
    点击声();
    当前显示类型 = 类型按钮编号;
    弹出提示(双语(orders[类型按钮编号 - 1]));
    点亮排序按钮(类型按钮编号);
    更改顺序显示变化(类型按钮编号);
    // Needs the new type and order first, as the visible cells are filled from both.
    更新设置();
}

void VKR_00_主页面角色相册总控::点亮排序按钮(int 类型按钮编号)
{
    for (int i = 0; i < 按钮颜色变化.size(); ++i) {
        按钮内容颜色变化[i].state = i == 类型按钮编号 - 1 ? "chosen" : "";
        按钮颜色变化[i].color = i == 类型按钮编号 - 1 ? 黑色 : 白色;
        按钮内容颜色变化[i].color = i == 类型按钮编号 - 1 ? 白色 : 黑色;
    }
}
