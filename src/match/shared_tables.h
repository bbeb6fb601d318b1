#pragma once
// What the game and its server must agree on.

#include <algorithm>
#include <string_view>

// A hero's number is its place here.
inline constexpr std::string_view 可选角色[28] = {"镰刀人", "翼", "苍", "屠夫", "伶", "史莱姆王", "喷火兵", "虎喵", "星月",
    "水人", "机统", "耀", "鹿大师", "大主教", "珂丽娜", "诅咒勇者", "弗利帝", "爱丽丝", "骑士长", "莉莉嗒", "醉酒仙", "杜苟",
    "黛丝", "克苏鲁之眼", "大比兜之祖", "白夜", "恶将", "灵敏"};

// -1: no such hero.
constexpr int 查找角色编号(std::string_view 角色)
{
    const auto* 位置 = std::ranges::find(可选角色, 角色);
    return 位置 == std::end(可选角色) ? -1 : int(位置 - 可选角色);
}

// A referee's number is its place in the zodiac.
enum 裁判 { 鼠裁判 = 0, 牛裁判 = 1, 兔裁判 = 3, 鸡裁判 = 9, 猪裁判 = 11 };

// Heroes that are bought with hero shards.
inline constexpr int 出售角色[7] = {11, 15, 19, 20, 21, 22, 23};
constexpr int 角色价格(int 角色) { return 角色 == 23 ? 188 : 52; }

// What opens only at so many points: heroes, schools and referees by their numbers, and the wish for a school.
struct 解锁 {
    int 积分, 编号;
};
inline constexpr 解锁 角色解锁表[] = {
    {1200, 1}, {2200, 6}, {2600, 12}, {3200, 7}, {3600, 0}, {3600, 4}, {4200, 13}, {5200, 10}, {5600, 24}, {9000, 23}};
inline constexpr 解锁 流派解锁表[] = {
    {2200, 9}, {2600, 8}, {3200, 11}, {3600, 10}, {4200, 12}, {4600, 13}, {5200, 15}, {5600, 14}};
inline constexpr 解锁 裁判解锁表[] = {{2000, 鼠裁判}, {3000, 兔裁判}, {4000, 牛裁判}, {8000, 猪裁判}};
inline constexpr int 祈愿积分 = 2400;

// Everybody has the first avatar; the lottery gives the others.
inline constexpr int 头像数量 = 61, 头像框数量 = 4;

// What the shop sells and rewards give. 0 to 7 are the dipper items; the last three only the server books.
namespace 物品 {
enum : int { 摇光, 开阳, 玉衡, 天权, 天玑, 天璇, 天枢, 北极星, 英灵碎片, 荀, 抽奖卷, 改名卡, 星能 = 20, 桂冠头像框, 白鸭, 黑鸭 };
// Used during the match and paid only then, so they are on from the login.
constexpr bool 局内消耗(int 道具) { return 道具 == 摇光 || 道具 == 开阳 || 道具 == 天枢; }
}

// How many of a dipper item one use takes from a player with these points.
constexpr int 道具用量(int 积分) { return 积分 >= 6000 ? 4 : 积分 >= 4000 ? 2 : 1; }

struct 奖励 {
    int 内容; // a 物品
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

inline constexpr int 每日登录星能 = 300;

// What the gift codes 1 to 5 give, and the codes of a server that was given none.
struct 礼包 {
    const char* 默认兑换码;
    int 星能 = 0, 英灵碎片 = 0, VIP天数 = 0, 宠物 = 0;
};
inline constexpr 礼包 礼包表[5] = {{.默认兑换码 = "STARS666", .星能 = 666},
    {.默认兑换码 = "VIPWEEK7", .星能 = 1888, .VIP天数 = 7}, {.默认兑换码 = "STARS999", .星能 = 999},
    {.默认兑换码 = "SHARD100", .英灵碎片 = 100}, {.默认兑换码 = "WILDCAT3", .宠物 = 3}};

// The server's answers beside a gift's number.
inline constexpr int 兑换码无效 = -1, 兑换码已用 = -2;

// The two gifts whose codes the game knows by itself; `标记` is their place among the claimed gifts.
struct 本地礼包 {
    int 标记, 道具[3], 数量;
};
inline constexpr 本地礼包 本地礼包表[2] = {{6, {0, 1, 6}, 8}, {7, {2, 3, 4}, 6}};

// What a balance vote says of its subject.
enum 投票 : int { 太强, 太弱 };

// Shards that a school's next limit-break level costs, by its level from 1 to 9, and what all levels so far have cost.
inline constexpr int 破限价格表[10] = {0, 5, 10, 15, 20, 30, 50, 100, 180, 450};
inline constexpr int 破限累计表[11] = {0, 0, 5, 15, 30, 50, 80, 130, 230, 410, 860};

// Star energy for one of each good of the lobby shop, at full price.
inline constexpr int 商店单价表[12] = {50, 50, 50, 50, 50, 50, 50, 50, 100, 600, 300, 2000};
inline constexpr int 抽奖价格 = 商店单价表[物品::抽奖卷], 改名价格 = 商店单价表[物品::改名卡];
inline constexpr int 每份碎片数量 = 5;
// A discount is in tenths of the full price.
constexpr int 商店售价(int 商品, int 数量, int 折扣) { return 数量 * (折扣 < 10 ? 折扣 : 10) * 商店单价表[商品] / 10; }

// What a lottery ticket holds: ten of a dipper item, an avatar, or one of four heroes.
namespace 奖品 {
enum : int { 道具 = 1, 头像, 角色 };
inline constexpr int 道具种类 = 7, 道具数量 = 10, 首个角色 = 19, 角色种类 = 4;
} // namespace 奖品

// The points from which a player has double points and the daily challenge, and those of the peak road.
inline constexpr int 每日挑战积分 = 6000, 巅峰之路积分 = 8000;
inline constexpr int 双倍积分上限 = 50;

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
