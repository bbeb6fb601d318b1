#pragma once
// What all accounts of a device share for a day.

#include "cards/card.h"

#include <string>

// A contender of the gamble peak.
struct 赌巅存储数据 {
    int 数据编号 = 0; // the match record that fights
    std::string 玩家名称;
    std::string 角色名称;
    int 累计流派经验 = 0;
    int 流派1累计经验 = 0;
    int 流派2累计经验 = 0;
    int 主流派编号1 = 0;
    int 主流派编号2 = 0;
    卡牌字典 彩卡1;
    卡牌字典 彩卡2;

    FIELDS(数据编号, 玩家名称, 角色名称, 累计流派经验, 流派1累计经验, 流派2累计经验, 主流派编号1, 主流派编号2, 彩卡1, 彩卡2)
};

struct 当日通用数据存储调用 {
    engine::List<int> 本周获取前七名编号;
    int 当前日期 = -1; // day of the month
    engine::Array<赌巅存储数据, 8> 赌巅数据;

    FIELDS(本周获取前七名编号, 当前日期, 赌巅数据)
};
