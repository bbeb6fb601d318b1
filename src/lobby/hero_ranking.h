/*
 * Declares the hero board of the leaderboard page. The control node holds the server's numbers and
 * the rows made for them, and a row shows one hero's rates as text and bars. The leaderboard page
 * clears 只运行一次 on opening and calls 设置初始化 when the second tab is chosen.
 */
#pragma once

#include "lobby/item_rankings.h"

class VKR_强弱建议设置窗口;
class VKR_角色属性总控;

// One hero's rates among all players.
class VKR_角色排行单例 : public engine::Node {
public:
    VKR_角色排行单例(engine::Node* parent, std::string name);

    engine::Image 角色立绘{this, "角色立绘"};
    engine::Text 排名编号{this, "排名编号"};
    engine::Text 角色名称{this, "角色名称"};
    engine::Image 吃鸡条{this, "吃鸡条"}, 前四条{this, "前四条"}, 使用条{this, "使用条"};
    engine::Text 吃鸡率{this, "吃鸡率"};
    engine::Text 前四率{this, "前四率"};
    engine::Text 使用率{this, "使用率"};
    engine::Parts<VKR_流派设置通用, 2> 推荐流派{this, "推荐流派"};
    int 当前使用率调用 = 0; // percent
    std::string 当前角色名称;
    int 当前角色编号 = 0;
    // A link to a window that lives elsewhere in the lobby tree; the row does not own it.
    engine::Link<VKR_强弱建议设置窗口> 弹出强弱窗口;

    void 设置角色(
        VKR_角色属性总控& 总督调用, const std::string& _角色名称, int 使用次数, int 吃鸡次数, int 前四次数, int 总次数, int 编号);
    void 设置流派显示状态(int 第一推荐流派, int 第二推荐流派);
    void 点击了角色头像反馈();
};

// How the heroes fare among all players.
class VKR_角色排行控制代码 : public engine::Node {
public:
    using Node::Node;

    流派图例 流派分类{this, "流派分类"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::ScrollView 滚动栏{this, "滚动栏"};
    // Built on 滚动栏.content, so 滚动栏 has to stay declared above it.
    engine::Node 创建位置{&滚动栏.content, "创建位置"};
    engine::List<VKR_角色排行单例*> 创建预制体;
    bool 只运行一次 = false;
    engine::List<int> 收到的角色数据信息;

    void 设置初始化();
    void 服务器信息返回_角色排名(const engine::List<int>& 角色排名数据);
    void 收到信息初始化();
};
