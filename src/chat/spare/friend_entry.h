/*
 * Holds the widgets of a friend's row beside the plain values behind them, so the online status
 * can be worked out again later without a new call of the setter.
 */
#pragma once

#include "engine/calendar.h"
#include "engine/widgets.h"

// One friend of a list.
class UI_好友框数据 : public engine::Node {
public:
    using Node::Node;

    engine::Image 角色头像{this, "角色头像"};
    engine::Text 角色名称及ID{this, "角色名称及ID"};
    engine::Text 当前积分{this, "当前积分"};
    engine::Text 当前胜场{this, "当前胜场"};
    engine::Text 当前在线状态{this, "当前在线状态"};
    std::string 玩家名字;
    int 玩家头像 = 0;
    int 排位积分 = 0;
    int 头像框 = 0;
    // Compared with `engine::today()`, so it must be in the same local time.
    engine::Date 最后登陆时间;
    int 在线状态 = 0; // 1 online
    int ID = 0;

    void 设置内容及数据(int ID, const std::string& 玩家名字, int 玩家头像, int 排位积分, int 胜场, int 头像框,
        engine::Date 最后登陆时间, int 在线状态);
    void 刷新玩家在线状态();
    void 点击好友互动() {} // no interaction yet
};
