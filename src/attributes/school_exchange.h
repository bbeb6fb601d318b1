#pragma once

#include "cards/card.h"

// The card with one of its schools exchanged for another; what is no card stays as it is.
卡牌字典 换流派(卡牌字典 卡牌, int 原有流派, int 新流派);
