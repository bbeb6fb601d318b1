#pragma once
// What slots 1 to 7 get without a merchant or a greenhouse of their own.

class VKR_角色属性总控;

// After a match was loaded: the relics that the opponents hold, without what they gave once.
void 联网玩家遗物生效(VKR_角色属性总控& 局, int 玩家, int 位置); // somebody else in the room has taken it
void 恢复其他玩家遗物(VKR_角色属性总控& 局);

// The ox referee's round: each opponent's cards fall back to level 1 and rise again on a budget of points.
void 牛牛模式模拟其他玩家提升效果(VKR_角色属性总控& 局, int 提升等级数字);
