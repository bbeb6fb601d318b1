#pragma once

class VKR_角色属性总控;

// The gold that a living player earns with a round, and the life that his next victory costs the loser.
void 发放回合收入(VKR_角色属性总控& 局, int 玩家几);
// What the holder of a 收租令 gets in place of the base income.
int 租金(const VKR_角色属性总控& 局);
// What the end of a round pays for the gold in hand, and how often: a daily rule skips or doubles it.
int 金币利息(const VKR_角色属性总控& 局, int 玩家几, int 金币);
int 利息倍数(const VKR_角色属性总控& 局, int 回合);

// School experience outside the shop, with all that follows from it.
void 获得流派经验(VKR_角色属性总控& 局, int 玩家几, int 流派, int 经验);
// One of the schools in play, or what the player exchanged it for.
int 随机可用流派(const VKR_角色属性总控& 局, int 玩家几);
