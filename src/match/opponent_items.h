#pragma once
// What slots 1 to 7 get without a merchant or a greenhouse of their own.

class VKR_角色属性总控;

// Somebody else in the room has taken a relic.
void 联网玩家遗物生效(VKR_角色属性总控& 局, int 玩家, int 位置);
// After a match was loaded: the relics that the opponents hold, without what they gave once.
void 恢复其他玩家遗物(VKR_角色属性总控& 局);
