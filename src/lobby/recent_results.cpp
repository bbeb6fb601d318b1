/*
 * Fills the row of recent match results from a flat list of numbers sent by the server. The panel
 * cuts the list into records and hands each to a cell, which shows the hero's head and the place
 * and remembers the record's number for a click.
 */
#include "lobby/recent_results.h"

#include "engine/log.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

VKR_00_主页面近期表现总控::VKR_00_主页面近期表现总控(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (auto& result : 头像单例控制)
        result.active = false;
}

void VKR_00_主页面近期表现总控::设置显示状态和内容(const engine::List<int>& 服务器返回编号)
{
    // Whole division drops an incomplete record at the end: 7 numbers count as 2 records.
    获取的数据数量 = 服务器返回编号.size() / 3; // record, hero, place
    // An empty reply leaves cells and state as they were.
    if (获取的数据数量 == 0)
        return;
    state = "filled";
    for (int i = 0; i < 头像单例控制.size(); ++i) {
        头像单例控制[i].active = i < 获取的数据数量;
        // The list's order differs from the method's: for i = 1 the hero is at 4, the place at 5
        // and the record at 3. The hero's number must be a valid index of 玩家可以选择角色名称.
        if (i < 获取的数据数量)
            头像单例控制[i].设置显示内容(
                总督调用->玩家可以选择角色名称[服务器返回编号[3 * i + 1]], 服务器返回编号[3 * i + 2], 服务器返回编号[3 * i]);
    }
}

void VKR_00_主页面近期表现单例::设置显示内容(const std::string& 角色名称, int 成绩排名, int 数据编号)
{
    当前数据编号 = 数据编号;
    角色.sprite = 英雄头像(角色名称);
    排名text.text = 调用脚本::翻译共用->擂台赛用到的词语整合[0];
    排名.text = std::to_string(成绩排名);
    // Places 1 to 4 are green, from 5 on red.
    排名.color = 成绩排名 > 4 ? engine::Color{"#FF3232"} : engine::Color{"#7CFF7C"};
    编号.text = "Rank";
    动态变化.restart();
}

void VKR_00_主页面近期表现单例::点击自身()
{
    // 0 is the value before a cell was filled, so such a click does nothing.
    if (当前数据编号 != 0)
        engine::log("点击了自身:编号是:" + std::to_string(当前数据编号));
}
