#pragma once
// What slots 1 to 7 get without a merchant or a greenhouse of their own.

enum class 遗物;
class VKR_角色属性总控;

// What a relic switches on for as long as it is held, whoever holds it. The stage is that of the merchant who brought it.
void 持有遗物生效(VKR_角色属性总控& 局, int 玩家, 遗物 持有, int 阶段);
// Somebody else in the room has taken a relic.
void 联网玩家遗物生效(VKR_角色属性总控& 局, int 玩家, int 位置);
// After a match was loaded: the relics that the opponents hold, without what they gave once.
void 恢复其他玩家遗物(VKR_角色属性总控& 局);
