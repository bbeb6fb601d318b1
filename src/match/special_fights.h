#pragma once
// Fights between stored records, and what they share with the setup of a match.

class VKR_角色属性总控;

// Seeds the match's generator and draws the round's seeds from it.
void 设置本轮种子(VKR_角色属性总控& 局, int 起始值);
void 重置物品效果(VKR_角色属性总控& 局);
void 重置商店价格(VKR_角色属性总控& 局);

// 擂台赛类型: 1 arena champion or ladder, 2 gamble peak.
void 布置首场擂台(VKR_角色属性总控& 局, int 擂台赛类型);
