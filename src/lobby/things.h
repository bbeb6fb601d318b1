#pragma once
// What the lobby sells and gives away: one name for each thing.

#include "match/shared_tables.h"
#include "ui_text/words_table.h"

#include <string>

class VKR_角色属性总控;

const Words& 物品名称(int 物品编号);
// What only the server books arrives with the next login.
bool 登录后到账(int 物品编号);
// Adds a reward to what the player holds on this device.
void 发放(VKR_角色属性总控& 总督, 奖励 内容);
