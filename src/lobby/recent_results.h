/*
 * Declares a panel of ten result cells, hidden until the first reply with data fills them. The
 * panel passes the values on, and each cell handles its own clicks with the record number it was
 * given.
 */
#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

// The place of one of the last matches.
class VKR_00_主页面近期表现单例 : public engine::Node {
public:
    VKR_00_主页面近期表现单例(engine::Node* parent, std::string name) : Node(parent, std::move(name))
    {
        on_click = [this] { 点击自身(); };
    }

    engine::Image 角色{this, "角色"};
    engine::Text 排名text{this, "排名text"};
    engine::Text 排名{this, "排名"};
    engine::Text 编号{this, "编号"};
    engine::Motion 动态变化{this, "动态变化"};
    // 0 means that no record has been set.
    int 当前数据编号 = 0;

    void 设置显示内容(const std::string& 角色名称, int 成绩排名, int 数据编号);
    void 点击自身();
};

// The places of the last matches.
class VKR_00_主页面近期表现总控 : public engine::Node {
public:
    VKR_00_主页面近期表现总控(engine::Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Text 标题text{this, "标题text"};
    engine::Parts<VKR_00_主页面近期表现单例, 10> 头像单例控制{this, "头像单例控制"};
    // Counts the records received, which can be more than the ten cells that show them.
    int 获取的数据数量 = 0;

    // Three numbers a record: record number, hero, place.
    void 设置显示状态和内容(const engine::List<int>& 服务器返回编号);
};
