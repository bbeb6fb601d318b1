#pragma once
// Matches saved by older versions of the game, whose files lack a part of the state.

class VKR_角色属性总控;

// Works out what the file of a running match did not hold.
void 补全旧对局(VKR_角色属性总控& 局);
// The same for a match that was left in the hero selection.
void 补全旧选人(VKR_角色属性总控& 局);
