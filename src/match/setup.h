#pragma once
// Steps that a match, a round or a special fight begins with.

class VKR_角色属性总控;
struct 对局规则;
struct 对局匹配数据字典;

// Nothing is known any more of what was played before, in the lobby or on the way to it.
void 全新开局(VKR_角色属性总控& 局, const 对局规则& 规则);
// Seeds the match's generator and draws the round's seeds from it.
void 设置本轮种子(VKR_角色属性总控& 局, int 起始值);
void 显示下一回合(VKR_角色属性总控& 局);   // on the sign at the base
void 设置杜苟赌运(VKR_角色属性总控& 局);   // one hero gambles in the shop, with chances of his own
void 重置各玩家记录(VKR_角色属性总控& 局); // only the local player is there
// A saved match takes over the name and the pictures that the account has now.
void 更新自身外观(const VKR_角色属性总控& 局, 对局匹配数据字典& 自己);
