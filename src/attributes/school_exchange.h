#pragma once

#include "cards/card.h"

class VKR_发牌总控代码;

// The card with one of its schools exchanged for another; what is no card stays as it is.
卡牌字典 换流派(卡牌字典 卡牌, int 原有流派, int 新流派);
// Out of the match for the local player: an exchange changes the school that he gave away for the one that he got.
bool 对玩家禁用(const VKR_发牌总控代码& 发牌, int 流派);
