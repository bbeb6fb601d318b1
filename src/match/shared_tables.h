#pragma once
// What the game and its server must agree on.

#include <string_view>

// A hero's number is its place here.
inline constexpr std::string_view 可选角色[28] = {"镰刀人", "翼", "苍", "屠夫", "伶", "史莱姆王", "喷火兵", "虎喵", "星月",
    "水人", "机统", "耀", "鹿大师", "大主教", "珂丽娜", "诅咒勇者", "弗利帝", "爱丽丝", "骑士长", "莉莉嗒", "醉酒仙", "杜苟",
    "黛丝", "克苏鲁之眼", "大比兜之祖", "白夜", "恶将", "灵敏"};

struct 奖励 {
    int 内容; // 0 to 7 a dipper item, 8 hero shards, 20 star energy, 21 to 23 special rewards
    int 数量;
};

// The season road's nodes, and the points at which each opens.
inline constexpr 奖励 赛季奖励表[39] = {{20, 100}, {0, 5}, {1, 5}, {5, 5}, {20, 150}, {6, 5}, {2, 5}, {3, 5}, {4, 5}, {8, 5},
    {20, 200}, {0, 7}, {1, 7}, {2, 7}, {8, 5}, {20, 300}, {3, 10}, {4, 10}, {5, 10}, {8, 10}, {20, 400}, {6, 10}, {0, 10},
    {1, 10}, {22, 1}, {20, 500}, {20, 500}, {20, 500}, {20, 500}, {23, 1}, {20, 500}, {20, 500}, {20, 500}, {20, 500}, {21, 1},
    {20, 500}, {20, 500}, {20, 500}, {20, 500}};
constexpr int 赛季奖励积分(int 节点) { return 节点 < 35 ? 1200 + 200 * 节点 : 10000 + 2000 * (节点 - 35); }

// The weekly sign-in, Monday first.
inline constexpr 奖励 周签到奖励表[7] = {{20, 100}, {0, 2}, {1, 2}, {2, 2}, {4, 2}, {6, 4}, {8, 5}};

// Shards that a school's next limit-break level costs, by its level from 1 to 9, and what all levels so far have cost.
inline constexpr int 破限价格表[10] = {0, 5, 10, 15, 20, 30, 50, 100, 180, 450};
inline constexpr int 破限累计表[11] = {0, 0, 5, 15, 30, 50, 80, 130, 230, 410, 860};

// Star energy for one of each good of the lobby shop, at full price.
inline constexpr int 商店单价表[12] = {50, 50, 50, 50, 50, 50, 50, 50, 100, 600, 300, 2000};

// Star energy for other ladder opponents, for a support of the champion, and for one bet at the gamble peak.
inline constexpr int 天梯刷新价格 = 100, 支持擂主价格 = 10, 单次投注 = 1000;
// Single precision decides the last point.
constexpr int 赌巅奖励(int 胜场, int 投注)
{
    constexpr float 赔率[] = {0, 0.3f, 0.7f, 1, 1.3f, 1.7f, 2};
    return 胜场 < 1 || 胜场 > 6 ? 0 : int(赔率[胜场] * float(投注));
}

// The star energy that a daily challenge has piled up.
constexpr int 每日挑战星能池(int 连胜, int 积分)
{
    int 次方 = 连胜 + (积分 >= 8000 ? 2 : 积分 >= 7000 ? 1 : 0);
    return 次方 >= 7 ? 6400 : 50 << 次方;
}
