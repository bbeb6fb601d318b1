/*
 * Declares the leaderboard page, its players' tab and the ladder inside that tab. The page reaches
 * its five boards through links and switches the panels that hold them. The players' tab shows
 * either the ladder or the points list, each with its own request and its own reply. A node given
 * as the parent of another member has to be declared before it, as members are built in that
 * order.
 */
#pragma once

#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面常规导航;
class VKR_平衡投票代码控制;
class VKR_装备排行代码控制;
class VKR_角色属性总控;
class VKR_角色排行控制代码;
class VKR_遗物排行代码控制;
struct 字体结合数字数组字典;

// One player of the ranking.
class VKR_玩家排行单例 : public engine::Node {
public:
    using Node::Node;

    engine::Image 底部颜色{this, "底部颜色"};
    // Marks the row whose name equals the local player's name.
    engine::Node 本地玩家判定{this, "本地玩家判定"};
    engine::Text 排行名次{this, "排行名次"};
    engine::Image 头像框{this, "头像框"};
    engine::Image 玩家头像{this, "玩家头像"};
    engine::Text 玩家名称{this, "玩家名称"};
    engine::Text 积分{this, "积分"};
    engine::Text 吃鸡率{this, "吃鸡率"};
    engine::Text 前四率{this, "前四率"};
    engine::Parts<engine::Image, 3> 常用英雄头像{this, "常用英雄头像"};
    // Goes with the picture of the same index; both are hidden together when that hero is unknown
    // or unplayed.
    engine::Parts<engine::Text, 3> 常用英雄使用率{this, "常用英雄使用率"};

    void 设置玩家排行单例(const VKR_角色属性总控& 总督, int 名次, const std::string& 名称, const engine::List<int>& 数据);
};

// One player of the ladder's top three, or the player themselves.
class VKR_天梯排行榜单例 : public engine::Node {
public:
    using Node::Node;

    engine::Skeleton 角色{this, "角色"};
    engine::Image 玩家头像框{this, "玩家头像框"};
    engine::Image 玩家头像{this, "玩家头像"};
    engine::Text 玩家名称{this, "玩家名称"};
    engine::Node VIP判断显示关闭{this, "VIP判断显示关闭"};

    void 设置内容(const std::string& 名称, const std::string& 角色名称, int 头像, int 头像框, int VIP等级);
};

// The ladder's top three.
class VKR_天梯排行榜 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Parts<VKR_天梯排行榜单例, 4> 前三名{this, "前三名"}; // and the player themselves
    // Hangs on the fourth entry, the player's own, and so depends on 前三名 being built first.
    engine::Text 我的名次{&前三名[3], "我的名次"};

    void 给服务器发送获取信息();
    void 服务器信息返回_天梯排名(const 字体结合数字数组字典& 排名数据);
};

// The players with the most points, and the ladder.
class VKR_玩家排行控制代码 : public engine::Node {
public:
    VKR_玩家排行控制代码(engine::Node* parent, std::string name);

    engine::Node 表头{this, "表头"};
    engine::Text 当前玩家排名{&表头, "当前玩家排名"};
    engine::Link<VKR_角色属性总控> 总督调用;
    VKR_天梯排行榜 天梯排行{this, "天梯排行"};
    engine::ScrollView 滚动栏{this, "滚动栏"};
    engine::Node 积分排行{&滚动栏.content, "积分排行"};
    // Points to nodes owned by 积分排行; it must be cleared whenever those children are removed.
    engine::List<VKR_玩家排行单例*> 创建预制体;
    // Set by the first opening of the tab, which sends the request, and cleared by the page at the
    // next visit.
    bool 只运行一次 = false;
    engine::List<std::string> 玩家名称排序;
    engine::List<int> 玩家排名其他数据; // 12 numbers for each player
    engine::Parts<engine::Image, 2> 底色{this, "底色"};
    // One label on each of the two buttons, with the same index as the button.
    engine::Parts<engine::Text, 2> 字体颜色{底色, "字体颜色"};

    void 初始设置排行玩家();
    void 点击了榜单几(int 榜单编号);
    void 服务器信息返回_玩家名称(const 字体结合数字数组字典& 排名数据);
    void 设置排行内容展示(int 玩家显示数量);
};

// The leaderboard page with its tabs.
class VKR_排行榜总控制代码 : public engine::Node {
public:
    VKR_排行榜总控制代码(engine::Node* parent, std::string name);

    engine::Link<VKR_00_主页面常规导航> 界面外顶栏;
    engine::Link<VKR_玩家排行控制代码> 玩家排行;
    engine::Link<VKR_角色排行控制代码> 角色排行;
    engine::Link<VKR_遗物排行代码控制> 遗物排行;
    engine::Link<VKR_装备排行代码控制> 装备排行;
    engine::Link<VKR_平衡投票代码控制> 平衡投票;
    // The index is the tab number, shared with the buttons, their texts and the cases of 打开榜单.
    engine::Parts<engine::Node, 5> 隐藏显示{this, "隐藏显示"};
    engine::Node 按钮位置提示{this, "按钮位置提示"}; // lies under the open tab
    engine::Parts<engine::Image, 5> 按钮image{this, "按钮image"};
    engine::Parts<engine::Text, 5> 按钮text{按钮image, "按钮text"};
    engine::Text 标题{this, "标题"};
    engine::Parts<engine::Text, 4> 榜单标题{this, "榜单标题"}; // of the tabs after the first
    engine::Node 我的排名{this, "我的排名"};
    engine::Motion 展开动画{this, "展开动画"};
    engine::Button 关闭按钮{this, "点击关闭X", &VKR_排行榜总控制代码::点击关闭X};
    // True only between opening the page and the first tab choice, which uses it up.
    bool 首次展开 = false;
    // False when the page is opened from within a match; the cross then does nothing.
    bool 当前是游戏外点击 = false;

    void 点击展开排行榜动态(bool 在游戏外点击);
    void 点击位置几(int 位置几);
    void 点击关闭X();

private:
    // Expects the panel to be on show already; a number outside 0 to 4 does nothing.
    void 打开榜单(int 位置几);
};
