#pragma once
// The card key and a player's level of a card.

#include "engine/record.h"

#include <algorithm>

enum 流派号 {
    攻击流,
    恢复流,
    中毒流,
    生命流,
    大招流,
    召唤流,
    暴击流,
    闪避流,
    冷霜流,
    热火流,
    破甲流,
    护甲流,
    金币流,
    控制流,
    反击流,
    机械流
};
// A school's own common cards: one strengthens it, one weakens it in the enemy.
enum 卡牌列 { 增强卡 = 16, 削弱卡 = 17 };

// A card: school 0 to 15 and column 0 to 22. A pair card stands with its lower school first; {-1, -1} is no card.
struct 卡牌字典 {
    int 卡牌流派 = 0;
    int 卡牌技能几 = 0;
    friend bool operator==(const 卡牌字典&, const 卡牌字典&) = default;
    FIELDS(卡牌流派, 卡牌技能几)
};

inline constexpr int 温室中等级 = -100; // of a card that stands in the greenhouse and counts for nothing

// Level 0 is not owned.
struct 卡牌字典等级 {
    int 卡牌流派 = 0;
    int 卡牌技能几 = 0;
    int 卡牌等级 = 0;
    friend bool operator==(const 卡牌字典等级&, const 卡牌字典等级&) = default;
    FIELDS(卡牌流派, 卡牌技能几, 卡牌等级)
};

inline constexpr 卡牌字典 无卡牌{-1, -1};
inline constexpr 卡牌字典 消费之力卡{金币流, 19}; // it counts the gold spent since it was taken

// In place of a school, where the battle books a healing that no card gave.
inline constexpr int 非卡牌来源 = 100;

constexpr bool 是流派(int 编号) { return 编号 >= 攻击流 && 编号 <= 机械流; }

// What a card's column says of it. Pair cards are common ones.
constexpr bool 是双流派(int 技能几) { return 技能几 < 增强卡; }
constexpr bool 是普通(int 技能几) { return 技能几 <= 削弱卡; }
constexpr bool 是传说(int 技能几) { return 技能几 >= 21; }
constexpr bool 是稀有(int 技能几) { return !是普通(技能几) && !是传说(技能几); }

inline bool 是卡牌(卡牌字典 卡牌)
{
    auto [流派, 技能几] = 卡牌;
    return 是流派(流派) && 技能几 >= 0 && 技能几 <= 22 && 流派 != 技能几;
}

// The key as cards are stored; columns 16 and above are always larger than a school.
inline 卡牌字典 规范卡牌(int 流派, int 技能几) { return {std::min(流派, 技能几), std::max(流派, 技能几)}; }

// Where a stored key stands in a player's list of cards.
constexpr int 卡牌位次(卡牌字典 卡牌) { return 卡牌.卡牌流派 * 23 + 卡牌.卡牌技能几; }

// What a card's rarity decides.
struct 卡牌稀有度 {
    int 数量; // copies in the pool
    int 最高等级;
    int 流派经验, 卡牌经济; // for each copy taken
    int 价格;
    const char* 颜色; // of its name in toasts
    int 解锁经验;     // in its school, before the shop deals it

    int 所需经验(bool 精算天才) const { return 精算天才 ? 解锁经验 * 4 / 5 : 解锁经验; }
};
inline constexpr 卡牌稀有度 普通卡{23, 5, 1, 100, 100, "#5EFF39", 0}, 稀有卡{9, 3, 2, 200, 200, "#39E7FF", 10},
    传说卡{3, 1, 4, 400, 300, "#FF3A39", 20};
inline const 卡牌稀有度& 返回稀有度(int 技能几) { return 是普通(技能几) ? 普通卡 : 是稀有(技能几) ? 稀有卡 : 传说卡; }
