#pragma once
// The card key and a player's level of a card.

#include "engine/record.h"

// A card: school 0 to 15 and column 0 to 22. A pair card stands with its lower school first; {-1, -1} is no card.
struct 卡牌字典 {
    int 卡牌流派 = 0;
    int 卡牌技能几 = 0;
    friend bool operator==(const 卡牌字典&, const 卡牌字典&) = default;
    FIELDS(卡牌流派, 卡牌技能几)
};

// Level 0 is not owned; -100 stands in the greenhouse and counts for nothing.
struct 卡牌字典等级 {
    int 卡牌流派 = 0;
    int 卡牌技能几 = 0;
    int 卡牌等级 = 0;
    friend bool operator==(const 卡牌字典等级&, const 卡牌字典等级&) = default;
    FIELDS(卡牌流派, 卡牌技能几, 卡牌等级)
};
