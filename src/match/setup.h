#pragma once
// Steps that a match, a round or a special fight begins with.

class VKR_角色属性总控;

// Seeds the match's generator and draws the round's seeds from it.
void 设置本轮种子(VKR_角色属性总控& 局, int 起始值);
void 显示下一回合(VKR_角色属性总控& 局);   // on the sign at the base
void 重置各玩家记录(VKR_角色属性总控& 局); // only the local player is there
void 重置物品效果(VKR_角色属性总控& 局);
void 重置商店价格(VKR_角色属性总控& 局);
