#pragma once
// What a ranked match brings or costs: the server books it, the game shows it.

#include "match/shared_tables.h"
#include "net/account_record.h"

#include <optional>

struct 积分规则 {
    bool 天璇 = false, 牛裁判 = false;
    constexpr double 倍率() const { return 天璇 ? 1.5 : 1; }
};

// Places 1 to 4.
constexpr int 排位得分(int 名次, int 积分)
{
    constexpr int 常规[] = {100, 50, 30, 15}, 高段[] = {50, 25, 15, 7};
    return 名次 < 1 || 名次 > 4 ? 0 : (积分 < 7000 ? 常规 : 高段)[名次 - 1];
}

// Places 5 to 8. Beginners lose the same whatever is in use.
constexpr int 排位失分(int 名次, int 积分, 积分规则 规则 = {})
{
    struct 失分 {
        int 扣除, 减免; // what the ox referee gives back
    };
    constexpr 失分 中段[] = {{7, 3}, {15, 7}, {25, 12}, {50, 25}}, 高段[] = {{15, 7}, {30, 15}, {50, 25}, {100, 50}};
    if (积分 <= 1500)
        return 名次 >= 7 ? 10 : 0;
    const 失分& 本名次 = (积分 < 4000 ? 中段 : 高段)[名次 - 5];
    return int(本名次.扣除 * 规则.倍率() - (规则.牛裁判 ? 本名次.减免 : 0));
}

// A match that is given up counts as a last place.
constexpr int 放弃失分(int 积分, 积分规则 规则 = {})
{
    const int 失分 = 排位失分(8, 积分, 规则);
    return 失分 < 积分 ? 失分 : 积分;
}

struct 排位结算 {
    int 变化 = 0;
    bool 首次第一 = false;   // the first win with this hero
    std::optional<int> 双倍; // the part that came from the account's double points, if it had any
};

// Takes the double points that it uses from the account, whose points themselves the caller changes.
inline 排位结算 结算排位(账号信息& 帐号, int 名次, int 积分, int 角色, 积分规则 规则)
{
    if (名次 > 4)
        return {名次 > 8 ? 0 : -std::min(排位失分(名次, 积分, 规则), 积分)};
    const int 得分 = 排位得分(名次, 积分);
    排位结算 结果{int(得分 * 规则.倍率() + (规则.牛裁判 ? 得分 : 0))};
    if (名次 == 1 && 角色 >= 0 && 帐号.jszgzj.get(角色) != 1) {
        结果.首次第一 = true;
        结果.变化 += 100;
    }
    if (积分 >= 每日挑战积分 && 帐号.ljnl >= 1) {
        结果.双倍 = std::min(得分, 帐号.ljnl);
        帐号.ljnl -= *结果.双倍;
        结果.变化 += *结果.双倍;
    }
    return 结果;
}

// A streak of good places doubles a pool of energy; a full pool is paid out and ends the day's challenge. Returns what is paid.
inline int 推进每日挑战(账号信息& 帐号, int 名次, int 积分)
{
    int 星能 = 0;
    if (名次 <= 4) {
        if (积分 < 每日挑战积分 || 帐号.pwjlcs < 1)
            return 0;
        星能 = 每日挑战星能池(++帐号.pwlscs, 积分);
        if (星能 < 6400)
            return 0;
    }
    帐号.pwjlcs = 帐号.pwlscs = 0;
    return 星能;
}
