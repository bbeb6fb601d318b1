/*
 * Runs the leaderboard page, its players' tab and the ladder. Opening the page marks the boards as
 * not yet fetched and selects the first tab; choosing a tab shows its panel and lets that board
 * ask the server if it still has to. Replies come back later through the 服务器信息返回 methods, which
 * fill the rows from flat lists of texts and numbers. The offsets into those lists are fixed here,
 * so they must agree with what the server sends.
 */
#include "lobby/leaderboards.h"

#include "attributes/hero.h"
#include "engine/resources.h"
#include "lobby/balance_vote.h"
#include "lobby/hero_ranking.h"
#include "lobby/item_rankings.h"
#include "lobby/navigation.h"
#include "match/controller.h"
#include "match/hub.h"
#include "net/messages.h"
#include "staging/end_screens.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/words_table.h"

using engine::load;
using engine::tween;

namespace {

constexpr int 显示人数 = 20, 每人数据 = 12;
constexpr engine::Color 白色, 黑色{0, 0, 0}, 标签灰{"#A9A9A9"}, 标签橙{"#FFB123"}, 名次金{"#F1BC13"}, 榜单黄{"#E9AF00"};

// Behind the first three.
constexpr engine::Color 前三底色[3] = {"#B78E009B", "#7D50009B", "#4B32009B"};
constexpr const char* 前三状态[3] = {"first", "second", "third"};

// Uses the plain rounded percentage, without the compression that the item boards apply.
std::string 占比(int part, int whole) { return std::to_string(百分比(part, whole)) + "%"; }

} // namespace

void VKR_玩家排行单例::设置玩家排行单例(
    const VKR_角色属性总控& 总督, int 名次, const std::string& 名称, const engine::List<int>& 数据)
{
    // Offsets inside one player's twelve numbers. Six single values come first, then three pairs
    // of hero and times played, at 6, 8 and 10.
    enum { 头像, 头像框编号, 玩家积分, 吃鸡, 前四, 总场次, 第一英雄 };
    // Rank index 2 and offset 玩家积分 read number 2 * 12 + 2 = 26.
    auto value = [&](int offset) { return 数据.get(名次 * 每人数据 + offset); };
    本地玩家判定.active = 名称 == 总督.游戏本局玩家名称;
    bool 前三 = 名次 < 3;
    // Other rows keep the colour they were created with, which works because 设置排行内容展示 makes new
    // rows for each fill.
    if (前三)
        底部颜色.color = 前三底色[名次];
    排行名次.text = std::to_string(名次 + 1) + (前三 ? "." : "");
    state = 前三 ? 前三状态[名次] : "";
    排行名次.color = 前三 ? 名次金 : 白色;
    玩家头像.sprite = 头像图片(value(头像));
    头像框.sprite = 头像框图片(value(头像框编号));
    玩家名称.text = 名称;
    int points = value(玩家积分);
    // The cap of 5000 changes only the text in the test version; the order comes from the server's
    // list.
    积分.text = std::to_string(总督.测试BATE版本 ? std::min(points, 5000) : points);
    吃鸡率.text = 占比(value(吃鸡), value(总场次));
    前四率.text = 占比(value(前四), value(总场次));
    for (int i = 0; i < 常用英雄头像.size(); ++i) {
        int hero = value(第一英雄 + 2 * i), count = value(第一英雄 + 2 * i + 1);
        // A pair without games, or with a hero number outside the name list, hides its picture and
        // rate. The range test also protects the lookup below.
        bool known = count > 0 && hero >= 0 && hero < 总督.玩家可以选择角色名称.size();
        常用英雄头像[i].active = 常用英雄使用率[i].active = known;
        if (known) {
            常用英雄头像[i].sprite = 英雄头像(总督.玩家可以选择角色名称[hero]);
            常用英雄使用率[i].text = 占比(count, value(总场次));
        }
    }
}

void VKR_天梯排行榜单例::设置内容(const std::string& 名称, const std::string& 角色名称, int 头像, int 头像框, int VIP等级)
{
    active = true;
    玩家名称.text = 名称;
    玩家头像.sprite = 头像图片(头像);
    玩家头像框.sprite = 头像框图片(头像框);
    VIP判断显示关闭.active = VIP等级 > 0;
    // The record may not be found, so the pointer is tested before its skeleton is taken. The
    // skeleton has to be set before its animation is started.
    const auto* hero = load<角色信息>("角色信息/" + 角色名称);
    角色.reset(hero ? &hero->角色Spine : nullptr);
    角色.play("DaiJi", true);
}

void VKR_天梯排行榜::给服务器发送获取信息()
{
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_TTPMN", 总督调用->玩家登录账号ID));
}

void VKR_天梯排行榜::服务器信息返回_天梯排名(const 字体结合数字数组字典& 排名数据)
{
    const auto& [texts, numbers] = 排名数据;
    // Each player takes two texts and three numbers: the third one reads texts 4 and 5 and numbers
    // 6 to 8. Text 6 is then the player's own hero.
    for (int i = 0; i < 3; ++i)
        前三名[i].设置内容(
            texts.get(2 * i), texts.get(2 * i + 1), numbers.get(3 * i), numbers.get(3 * i + 1), numbers.get(3 * i + 2));
    轻点击声();
    const 账号信息& account = 总督调用->本局帐号信息;
    const std::string hero = texts.get(6);
    // An empty own hero stands for a player without a place on the ladder, whose entry is hidden
    // below.
    state = hero.empty() ? "unranked" : "";
    // A place of 0 or less gives no text.
    我的名次.text = account.ttpm > 0 ? 名次文字(account.ttpm) : "";
    if (hero.empty())
        前三名[3].active = false;
    else
        前三名[3].设置内容(总督调用->游戏本局玩家名称, hero, account.wjtx, account.txk, account.vip);
}

VKR_玩家排行控制代码::VKR_玩家排行控制代码(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 底色.size(); ++i)
        底色[i].on_click = [this, i] { 点击了榜单几(i); };
}

void VKR_玩家排行控制代码::初始设置排行玩家()
{
    // Later openings of the tab during the same visit stop here and keep the list and the chosen
    // view.
    if (std::exchange(只运行一次, true))
        return;
    总督调用->需要一定收到信息的服务器反馈({"Vkr_WanJiaPaiMing", "15"});
    点击了榜单几(0);
}

void VKR_玩家排行控制代码::点击了榜单几(int 榜单编号)
{
    // The ladder is asked for again on each click of its button, while the points list comes once
    // a visit.
    if (榜单编号 == 0)
        天梯排行.给服务器发送获取信息();
    写(字体颜色[0], {"天梯", "Ladder"});
    写(字体颜色[1], {"积分", "Points"});
    for (int i = 0; i < 底色.size(); ++i) {
        底色[i].color = i == 榜单编号 ? 榜单黄 : 黑色;
        字体颜色[i].color = i == 榜单编号 ? 黑色 : 白色;
    }
    天梯排行.active = 榜单编号 == 0;
    表头.active = 滚动栏.active = 积分排行.active = 榜单编号 == 1;
}

void VKR_玩家排行控制代码::服务器信息返回_玩家名称(const 字体结合数字数组字典& 排名数据)
{
    // Names and numbers are kept in matching order: name i belongs to the twelve numbers from i *
    // 12 on.
    玩家名称排序 = 排名数据.stsz;
    玩家排名其他数据 = 排名数据.intsz;
    int& 自身排名 = 总督调用->游戏玩家赛季服务器排名;
    // The player's own place follows the twenty blocks, at index 240. Without it the value known
    // so far is kept.
    自身排名 = 玩家排名其他数据.get(显示人数 * 每人数据, 自身排名); // older servers do not send it
    设置排行内容展示(显示人数);
}

void VKR_玩家排行控制代码::设置排行内容展示(int 玩家显示数量)
{
    int rank = 总督调用->游戏玩家赛季服务器排名;
    当前玩家排名.text = 双语("我的排名：", "My Rank：") + (rank <= 1000 ? std::to_string(rank) : "1000+");
    // The rows are removed and the list of their pointers cleared together, so that no pointer to
    // a removed row stays behind.
    积分排行.remove_spawned_children();
    创建预制体.clear();
    // The server may send fewer names than places, so the shorter count wins.
    for (int i = 0; i < std::min(玩家显示数量, 玩家名称排序.size()); ++i) {
        auto& row = 积分排行.spawn<VKR_玩家排行单例>("名次[" + std::to_string(i) + "]");
        row.设置玩家排行单例(*总督调用, i, 玩家名称排序[i], 玩家排名其他数据);
        创建预制体.add(&row);
    }
}

VKR_排行榜总控制代码::VKR_排行榜总控制代码(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 按钮image.size(); ++i)
        按钮image[i].on_click = [this, i] { 点击位置几(i); };
}

void VKR_排行榜总控制代码::点击展开排行榜动态(bool 在游戏外点击)
{
    // Every board is fetched once a visit: since the last one, matches, names and the language may have changed.
    玩家排行->只运行一次 = 角色排行->只运行一次 = 平衡投票->只运行一次 = false;
    // Back to not asked, so the next opening of either tab sends a request. The rows already made
    // stay and are filled again.
    遗物排行->判断是否收到服务器信息 = 装备排行->判断是否收到服务器信息 = 0;
    当前是游戏外点击 = 在游戏外点击;
    // Makes 点击位置几 skip its click sound once, as the tab is then chosen by code and the opening
    // sound is already playing.
    首次展开 = true;
    播放场景音效(调用脚本::UI_模块UI点开音效共用);
    我的排名.alpha = 1;
    active = true;
    // Stops a swing left from an earlier opening before a new one starts to turn the same node.
    kill_tweens(*this);
    展开动画.restart();
    rotation = {-2, 0};
    // Swings to 2 and back, then settles at exactly 0 so the page does not stay tilted.
    tween(*this).rotate({2, 0}, 0.25).yoyo(2).then([this] { tween(*this).rotate({0, 0}, 0.25).ease(engine::Ease::out_back); });
    点击位置几(0);
}

void VKR_排行榜总控制代码::点击位置几(int 位置几)
{
    if (!std::exchange(首次展开, false))
        轻点击声();
    // All five lists return to the same end, so a tab does not open where it was last left.
    for (engine::ScrollView* list :
        {&玩家排行->滚动栏, &角色排行->滚动栏, &遗物排行->滚动栏, &装备排行->滚动栏, &平衡投票->滚动栏})
        list->vertical = 1;
    // Tabs lie 550 apart: the marker goes to -975 for the first and 1225 for the fifth.
    tween(按钮位置提示).move_x(550 * float(位置几) - 975, 0.5);
    // All panels are hidden first, the chosen one included, and only that one is shown again
    // below.
    for (int i = 0; i < 隐藏显示.size(); ++i) {
        hide(隐藏显示[i]);
        按钮text[i].color = i == 位置几 ? 标签橙 : 标签灰;
        按钮image[i].color = i == 位置几 ? 标签橙 : 黑色;
    }
    // The first tab has no title here, so title i belongs to tab i + 1.
    for (int i = 0; i < 榜单标题.size(); ++i)
        榜单标题[i].active = i + 1 == 位置几;
    show(隐藏显示[位置几], 0.5);
    打开榜单(位置几);
}

void VKR_排行榜总控制代码::打开榜单(int 位置几)
{
    // Runs on each click of a tab; the first four boards decide for themselves whether a request
    // is still needed. Items open at stage 1.
    switch (位置几) {
    case 0: return 玩家排行->初始设置排行玩家();
    case 1: return 角色排行->设置初始化();
    case 2: return 遗物排行->初始设置遗物(1);
    case 3: return 装备排行->初始设置装备(1);
    case 4: return 平衡投票->设置当前建议内容();
    }
}

void VKR_排行榜总控制代码::点击关闭X()
{
    // The cross acts only on a page opened from outside a match, since it hands control back to
    // the lobby's navigation.
    if (!当前是游戏外点击)
        return;
    active = false;
    界面外顶栏->排行榜点击了返回();
}
