#pragma once
// The points that a place in a ranked match brings or costs: the server books them, the game shows them.

struct 积分规则 {
    double 倍率 = 1; // with 天璇
    bool 牛裁判 = false;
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
    return int(本名次.扣除 * 规则.倍率 - (规则.牛裁判 ? 本名次.减免 : 0));
}

// A match that is given up counts as a last place.
constexpr int 放弃失分(int 积分)
{
    const int 失分 = 排位失分(8, 积分);
    return 失分 < 积分 ? 失分 : 积分;
}
